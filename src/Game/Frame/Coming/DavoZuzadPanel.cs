namespace Velmora.Game;

/// <summary>Stands where the level will be played: for now there is only the way back.</summary>
public sealed class DavoZuzadPanel : CenterForm
{
    public DavoZuzadPanel() => Children = [new CandyButton(480, 160, Skin.Yellow, "Common.Home") { Name = "HomeButton", Clicked = ProcedureUtil.ProcedureGameToMap }];

    public override bool IsGuide => true;
}
