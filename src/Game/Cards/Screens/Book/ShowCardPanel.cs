/*
 * Flies a card from its place in the book to the middle of the screen, enlarged, and back again on
 * a tap or the escape key. OnInit reads the LiftedCard and puts a fresh CardItem at its start
 * place, OnShow plays the way in, and LayBack plays the way out and then hides the form. takesTap
 * holds LayBack off until the way in has ended. OnReset clears the card and the tweens, so the
 * same form can be filled again.
 */
namespace Velmora.Game.Cards;

/// <summary>A card of the book, and where on the canvas it lies.</summary>
public sealed record LiftedCard(CardInfo Card, Vector2 StartPos);

/// <summary>Holds one card up close; a tap lays it back. Its user data is a <see cref="LiftedCard"/>.</summary>
public sealed class ShowCardPanel : UIForm, ICustomOnEscapeBtnClicked
{
    const float Beat = 0.2f, HeldScale = 2.1f, TextsY = -470, TextsAway = -1300;

    static readonly Vector2 HeldPlace = new(0, 170);

    readonly CardAlbum album = CardAlbum.Current;
    readonly BlackBgManager blackBg;
    readonly RewardLight light;
    readonly Node holder, textArea, notOwnDes;
    readonly Ribbon cardName;
    readonly RichTextLocalize setName;
    /// <summary>
    /// Set by OnInit and read by LayBack, which can rely on it because takesTap only becomes true
    /// after a show.
    /// </summary>
    LiftedCard? lifted;
    bool takesTap;

    public ShowCardPanel()
    {
        UIType = UIFormType.PopupUI;
        Children =
        [
            blackBg = new BlackBgManager { Name = "LayBack", Clicked = LayBack },
            light = new RewardLight { Position = HeldPlace, Active = false },
            holder = new Node(),
            textArea = new Node
            {
                Children =
                [
                    cardName = new Ribbon(700, 140, album.Accent) { Y = 60 },
                    setName = new RichTextLocalize("", TextLooks.Gold, 58) { Y = -80, Size = new(900, 80) },
                    notOwnDes = new RichTextLocalize("Card.NotOwned", TextLook.White, 46) { Y = -200, Size = new(860, 130) },
                ],
            },
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Without a LiftedCard the panel falls back on the first one-star card, starting from the
        // canvas origin.
        lifted = userData as LiftedCard ?? new(CardModel.Instance.StarCardDict[1][0], Vector2.Zero);
        var card = lifted.Card;
        // The note for a missing card is the reverse of the new item's IsOwned, and OnShow reads
        // it again to decide on the light.
        notOwnDes.Active = !holder.Add(new CardItem(album, card, CardUtil.IsCollected(card))).IsOwned;
        (cardName.Text, cardName.Skin) = (album.NameOf(card), album.DyeOf(card.CardSetID));
        setName.SetTerm(album.PageOf(card.CardSetID).Name);
        (holder.CanvasPosition, holder.Scale, textArea.Y) = (lifted.StartPos, 1, TextsAway);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        blackBg.OnShow(Beat);
        // Only an owned card gets the light.
        if (!notOwnDes.Active) light.Show(Beat);
        // The card overshoots to 2.352 and settles at 2.1, while the texts rise to -410 and sink
        // to -470. Taps count after both steps, 0.3 seconds in all.
        Tween.Sequence(this)
            .Append(holder.MoveTo(HeldPlace, Beat))
            .Join(holder.ScaleTo(1.12f * HeldScale, Beat))
            .Join(textArea.MoveYTo(TextsY + 60, Beat))
            .Append(holder.ScaleTo(HeldScale, Beat / 2))
            .Join(textArea.MoveYTo(TextsY, Beat / 2))
            .Call(() => takesTap = true);
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnReset()
    {
        // Stops a sequence that is still running, whose callback could otherwise set takesTap
        // after it is cleared below.
        this.KillTweens();
        blackBg.OnHide();
        light.Hide(0);
        // OnInit adds a card each time, so one left here would lie under the next.
        holder.DestroyChildren();
        takesTap = false;
        base.OnReset();
    }

    public void OnEscapeBtnClicked() => LayBack();

    void LayBack()
    {
        if (!takesTap) return;
        // Cleared at once, so a second tap during the way back can't start another sequence.
        takesTap = false;
        CardUtil.RemoveNew(lifted!.Card);
        blackBg.OnHide(Beat);
        light.Hide(Beat);
        // The start place was taken in canvas coordinates, hence MoveToCanvas here, where the way
        // in uses a plain MoveTo. The form hides only when the card has landed.
        Tween.Sequence(this)
            .Append(holder.MoveToCanvas(lifted.StartPos, Beat))
            .Join(holder.ScaleTo(1, Beat))
            .Join(textArea.MoveYTo(TextsAway, Beat))
            .OnComplete(HideSelf);
    }
}
