namespace Velmora.Game.Merge;

/// <summary>The time is up, but boxes are left: they can still be used.</summary>
public sealed class MergeLastChanceMenu : MergePopup
{
    /// <summary>Who has seen this popup is asked about giving up next.</summary>
    public const string ShownKey = $"Showed{nameof(MergeLastChanceMenu)}";

    readonly RichText count;

    public MergeLastChanceMenu(MergeLook look) : base(look, "Merge.LastChance", 1020) => Hold(
        Banner(new Sprite(look.Box, 280, 280) { X = -20 }, count = new RichText(TextLooks.Gold, 96) { Position = new(120, -110) }),
        Paragraph("Merge.LastChanceText", -110),
        new CandyButton(520, 160, Skin.Green, "Merge.Merge") { Name = "KeepMerging", Y = -336, Clicked = ReturnToBoard });

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        count.Text = $"x {MergeManager.PlayerData.MergeEnergyBoxNum}";
        GameManager.DataNode.SetData(ShownKey, true);
    }

    public override void OnClose() => AskInEnd(nameof(MergeGiveUpMenu));
}
