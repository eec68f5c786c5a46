/*
 * Builds the frame its subclasses share: backdrop, window, card fan, message and green button. The
 * base constructor runs first, so a subclass can add its own blocks to the window in its
 * constructor, and it supplies the message's term and the button's text. The button, the window's
 * closing and Escape meet in Answer, which passes them to the subclass's OnButtonClick.
 */
namespace Velmora.Game.Cards;

/// <summary>A popup at the start or the end of a season. Its button, its cross and Escape all do the same, once.</summary>
public abstract class SeasonPopup : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    protected readonly CardAlbum album = CardAlbum.Current;
    protected readonly PopupWindow window;
    protected readonly CandyButton greenButton;
    protected readonly RichTextLocalize message;

    protected SeasonPopup()
    {
        Children = [new Backdrop(), window = album.Window(1400, album.Title)];
        window.Closed = Answer;
        window.Add(new Clip
        {
            Y = 310, Size = new(860, 540), Radius = 48,
            Children =
            [
                new Shape(860, 540, album.Cloth.Top, album.Cloth.Lip),
                new Sprite("Sign[Rays]", 1100, 1100),
                new CardFan(album) { Y = 14, Scale = 1.02f },
            ],
        });
        window.Add(new Sprite($"Things[{album.Sticker}]", 130, 130) { Position = new(-396, 62), Rotation = 12 });
        window.Add(new ParrotFigure(170) { Position = new(384, 30) }).Play("idle", loop: true);
        message = window.Add(new RichTextLocalize("", TextLooks.Reading, 48) { Y = -80, Size = new(800, 150), Reading = true });
        greenButton = window.Add(new CandyButton(540, 170, Skin.Green) { Name = "SeasonButton", Y = -540, Clicked = Answer });
    }

    protected static CardModel Cards => CardModel.Instance;

    public void OnEscapeBtnClicked() => Answer();

    protected abstract void OnButtonClick();

    void Answer()
    {
        // An answer that comes while the popup is not active in the tree is dropped, so it cannot
        // trigger a second claim.
        if (ActiveInTree) OnButtonClick();
    }
}
