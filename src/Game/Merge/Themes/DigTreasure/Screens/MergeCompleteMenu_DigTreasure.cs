/*
 * A plain popup that the mine's screen opens after a payment when no further stage is left; its
 * one button only closes it.
 */
namespace Velmora.Game.Merge;

/// <summary>Every stage is paid; the mine goes on.</summary>
public sealed class MergeCompleteMenu_DigTreasure : MergePopup
{
    public MergeCompleteMenu_DigTreasure(MergeLook look) : base(look, "Story.Finished", 1020) => Hold(
        Banner(new Sprite(look.Picture("Gems"), 300, 300), new Sprite("Sign[Tick]", 130, 130) { Position = new(120, -100) }),
        Paragraph("DigMerge.Complete", -110),
        new CandyButton(520, 160, Skin.Green, "Common.Continue") { Name = "DigOn", Y = -336, Clicked = OnClose });
}
