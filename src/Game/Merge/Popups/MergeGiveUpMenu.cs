namespace Velmora.Game.Merge;

/// <summary>The last question before boxes are left behind for good.</summary>
public class MergeGiveUpMenu : MergePopup
{
    public MergeGiveUpMenu(MergeLook look) : base(look, "Merge.GiveUpTitle", 1020) => Hold(
        Banner(new Sprite(look.Box, 280, 280), new SymbolPicture(Symbol.Cross, Skin.Red, 150)
        {
            Position = new(100, -80), Tint = Skin.Red.Bottom,
        }),
        Paragraph("Merge.GiveUpText", -110),
        new CandyButton(360, 150, Skin.Red, "Merge.GiveUp") { Name = "GiveUpBoard", Position = new(-200, -336), Clicked = OnClose },
        new CandyButton(360, 150, Skin.Green, "Merge.Merge") { Name = "KeepMerging", Position = new(200, -336), Clicked = ReturnToBoard });

    public override void OnClose() => LeadTo(MergeManager.Instance.EndActivity);
}
