/*
 * Asks whether to end the period although something is still at stake. The red button and the
 * window's close button both arrive at OnClose, which ends the activity, while the green one
 * returns to the board. A derived popup can name another stake through Ask.
 */
namespace Velmora.Game.Merge;

/// <summary>The last question before boxes are left behind for good.</summary>
public class MergeGiveUpMenu : MergePopup
{
    readonly Sprite stake;
    readonly SymbolPicture cross;
    readonly RichTextLocalize text;
    readonly CandyButton leave;

    public MergeGiveUpMenu(MergeLook look) : base(look, "Merge.GiveUpTitle", 1020)
    {
        Hold(
            Banner(stake = new Sprite(look.Box, 280, 280), cross = new SymbolPicture(Symbol.Cross, Skin.Red, 150)
            {
                Position = new(100, -80), Tint = Skin.Red.Bottom,
            }),
            text = Paragraph("Merge.GiveUpText", -110),
            leave = new CandyButton(360, 150, Skin.Red, "Merge.GiveUp")
            {
                Name = "GiveUpBoard", IsFinal = true, Position = new(-200, -336), Clicked = OnClose,
            },
            new CandyButton(360, 150, Skin.Green, "Merge.Merge") { Name = "KeepMerging", Position = new(200, -336), Clicked = ReturnToBoard });
        Window.CloseButton!.IsFinal = true;
    }

    /// <summary>
    /// Replaces the base's way out: Next isn't looked at, so every call ends the activity. That is
    /// why the back key is overridden below.
    /// </summary>
    public override void OnClose() => LeadTo(MergeManager.Instance.EndActivity);

    /// <summary>It never costs the boxes.</summary>
    public override void OnEscapeBtnClicked() => leave.ShowItself();

    /// <summary>Names something else that stands there, and whether leaving costs it.</summary>
    protected void Ask(string picture, string term, string button, bool isLost)
    {
        // Picture, term and button text are used as they come, without Look.Picture or Look.Term;
        // any lookup in the theme is up to the caller.
        cross.Active = isLost;
        (stake.Key, leave.Text) = (picture, button);
        text.SetTerm(term);
    }
}
