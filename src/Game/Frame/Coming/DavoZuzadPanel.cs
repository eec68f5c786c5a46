namespace Velmora.Game;

/// <summary>Stands where the level will be played: for now there is only the way back.</summary>
public sealed class DavoZuzadPanel : CenterForm
{
    public DavoZuzadPanel() => Children =
    [
        new DelayButton
        {
            Name = "HomeButton",
            Size = new(480, 160),
            Clicked = ProcedureUtil.ProcedureGameToMap,
            Children =
            [
                new Shape { Stretch = true, Radius = 60, Colors = [new(0xFF, 0xEC, 0x6B), new(0xFF, 0xB2, 0x24)], Shadow = 14 },
                new RichTextLocalize("Common.Home", MaterialPresetName.Btn_Yellow, 76),
            ],
        },
    ];

    public override bool IsGuide => true;
}
