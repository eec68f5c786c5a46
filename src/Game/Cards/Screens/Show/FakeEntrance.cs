/*
 * Plays the album's part in a pack show through calls from outside: OnOpen pops it up and opens
 * the book, OnPunch jolts it, ShowStripOut slides out the news of a completed set, and Close
 * reverses it all. It starts at scale 0, so nothing is seen before OnOpen. The strip exists just
 * when a completed set was passed in, and isStripOut tells Close whether it has to be drawn back.
 */
using System.Collections;

namespace Velmora.Game.Cards;

/// <summary>
/// The album inside a pack show, on the side where its entrance is on the map: it opens for the cards, and a strip beside it tells of a
/// set that they complete.
/// </summary>
sealed class FakeEntrance : Node
{
    const float StripIn = 80, StripOut = -450;

    readonly BookFigure book;
    readonly Node? strip;
    bool isStripOut;

    public FakeEntrance(CardAlbum album, int completedSet)
    {
        Scale = 0;
        // Zero or less means no set was completed; strip stays null, and both ShowStripOut and
        // Close pass over it.
        if (completedSet > 0) strip = Add(MakeStrip(album, completedSet));
        book = Add(new BookFigure(album));
        Add(new ClockBar(48) { Y = -128 }).StartCountdown(CardModel.Instance.CardEndTime);
    }

    public void OnOpen()
    {
        this.PopUp();
        // PopUp takes 0.4 seconds, so the book begins to open 0.1 before the album has settled.
        book.SwingTo(isOpen: true).SetDelay(0.3f);
    }

    public void OnPunch()
    {
        GameManager.Sound.PlayAudio("Card_Collection_Recycle_Cards");
        Tween.Sequence(book).Append(book.ScaleTo(0.87f, 0.08f)).Append(book.ScaleTo(1, 0.1f));
        RewardEffects.Hit(this, Vector2.Zero);
    }

    public void ShowStripOut()
    {
        // Repeated calls do nothing, so the slide, sound and confetti happen once.
        if (strip == null || isStripOut) return;
        isStripOut = true;
        // Overshoots to -490 while growing, then settles back at -450; the sound and confetti fall
        // on the turning point.
        Tween.Sequence(strip)
            .Append(strip.MoveXTo(StripOut - 40, 0.2f))
            .Join(strip.ScaleTo(1, 0.2f))
            .Call(() =>
            {
                EngineUtility.PlayerVibrator(EVibatorType.Medium);
                GameManager.Sound.PlayAudio("Card_Collection_Set_Completed_Shrink_Tips");
                CardEffects.Confetti(this, strip.Position);
            })
            .Append(strip.MoveXTo(StripOut, 0.1f));
    }

    /// <summary>The strip goes back in, the book closes and leaves.</summary>
    public IEnumerator Close()
    {
        if (strip != null && isStripOut)
        {
            // The flag is set when the slide begins, and the slide lasts 0.3 seconds. Even if
            // Close follows at once, this wait lets it finish and leaves the strip readable for
            // about 0.9.
            yield return Wait.Seconds(1.2f);
            yield return Tween.Sequence(strip).Append(strip.MoveXTo(StripIn, 0.3f).SetEase(Ease.InBack)).Join(strip.ScaleTo(0, 0.3f));
        }
        yield return book.SwingTo(isOpen: false);
        yield return this.ScaleTo(0, 0.3f).SetEase(Ease.InBack);
    }

    /// <summary>
    /// Made at scale 0 near the book, the same state to which Close returns it.
    /// </summary>
    static Ribbon MakeStrip(CardAlbum album, int set) => new(540, 130, album.DyeOf(set))
    {
        Name = "CompletedStrip", X = StripIn, Scale = 0, Tail = 30,
        Children =
        [
            new SetEmblem(album, set) { Position = new(-150, 10), Scale = 0.72f },
            new RichTextLocalize("Card.SetComplete", album.DyeOf(set).Text, 44) { X = 106, Size = new(272, 96) },
        ],
    };
}
