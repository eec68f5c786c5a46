/*
 * Shows one drawn card through the steps that GetCardPackPanel calls in turn: FlipCard,
 * ConvertToStar, HideSlider and FlyTo. Movements are spread over nested nodes so that they don't
 * disturb each other: turning is squeezed for the flip, card leaps or shrinks, and the item itself
 * is moved by its owner. IsNew chooses the course: a new card leaps and shows the progress of its
 * set, while a double gives way to its star.
 */
namespace Velmora.Game.Cards;

/// <summary>A card out of a pack: it lies face down, turns, and if it is a double becomes its stars.</summary>
public sealed class SkeletonCardItem : Node
{
    const float RestScale = 1.08f, HalfTurn = 0.12f;

    readonly Node card, turning, back, star, glow;
    readonly CardItem face;
    readonly SimpleSlider simpleSlider;

    public SkeletonCardItem(CardAlbum album, DrawnCard drawn)
    {
        var set = CardUtil.SetOf(drawn.Card);
        (IsNew, CompletesSet) = (drawn.IsNew, drawn.IsNew && CardUtil.IsComplete(set));
        face = new CardItem(album, drawn.Card, isOwned: true) { IsMarkedNew = IsNew, Active = false };
        Children =
        [
            glow = new Sprite("Sign[Glow]", 640, 760) { Alpha = 0, Tint = Palette.Hex("FFD860") },
            card = new Node
            {
                Scale = RestScale,
                Children = [turning = new Node { Children = [back = new CardBack(album, isGold: drawn.Card.CardStar == 5), face] }],
            },
            simpleSlider = new SimpleSlider(190, 38) { Y = -222, Alpha = 0 },
            star = new Sprite("Cards[Star]", 170, 170)
            {
                Scale = 0, Children = [new RichText(TextLooks.Gold, 80, $"+{drawn.Card.CardStar}") { Y = -120 }],
            },
        ];
        // The numbers are read once, after the draw; the slider stays invisible until Land fades
        // it in.
        simpleSlider.Show(CardUtil.CardSetCollectNum(set), set.CardDict.Count);
    }

    public bool IsNew { get; }

    /// <summary>
    /// Needs a new card as well as a complete set, so a double from a finished set doesn't count.
    /// Two new cards that finish one set in the same pack both have it true.
    /// </summary>
    public bool CompletesSet { get; }

    /// <summary>A double just turns. A new card rises as it turns, hangs a beat, and lands in sparks.</summary>
    public void FlipCard(bool playVibrator)
    {
        // Back and face are swapped while the width is 0, where the change can't be seen.
        Tween.Sequence(turning)
            .Append(turning.ScaleTo(new Vector2(0, 1.08f), HalfTurn).SetEase(Ease.InSine))
            .Call(() => (back.Active, face.Active) = (false, true))
            .Append(turning.ScaleTo(1, HalfTurn).SetEase(Ease.OutSine))
            .SetDelay(IsNew ? 0.12f : 0);
        if (!IsNew) return;
        // Runs beside the turn. A new card's faces swap at 0.12 + 0.12 = 0.24 seconds, in the
        // middle of the rise from 0.08 to 0.48.
        Tween.Sequence(card)
            .Append(card.ScaleTo(0.92f * RestScale, 0.08f))
            .Append(card.ScaleTo(1.18f * RestScale, 0.4f))
            .Interval(0.1f)
            .Append(card.ScaleTo(1.3f * RestScale, 0.08f))
            .Call(() => Land(playVibrator))
            .Append(card.ScaleTo(0.9f * RestScale, 0.04f))
            .Append(card.ScaleTo(RestScale, 0.06f));
    }

    public void ConvertToStar()
    {
        if (IsNew) return;
        // The star is a sibling of card, not its child, so it can grow while card stays at scale
        // 0.
        Tween.Sequence(card)
            .Append(card.ScaleTo(0, 0.2f))
            .Call(() => RewardEffects.Pop(this, Vector2.Zero))
            .Append(star.ScaleTo(1, 0.2f).SetEase(Ease.OutBack));
    }

    public void HideSlider() => simpleSlider.FadeTo(0, 0.2f);

    /// <summary>
    /// Returns the sequence so that the caller can count the landing. Only card is rotated, so a
    /// double's star flies upright.
    /// </summary>
    public Sequence FlyTo(Vector2 canvasPlace, float seconds) => Tween.Sequence(this)
        .Append(this.MoveToCanvas(canvasPlace, seconds).SetEase(Ease.InCubic))
        .Join(this.ScaleTo(0, seconds).SetEase(Ease.InCubic))
        .Join(card.RotateTo(-30, seconds).SetEase(Ease.InCubic));

    void Land(bool playVibrator)
    {
        if (playVibrator)
        {
            EngineUtility.PlayerVibrator(EVibatorType.Medium);
            GameManager.Sound.PlayAudio("Card_Collection_Show_New_Cards");
        }
        CardEffects.Sparks(this);
        face.Shine();
        simpleSlider.FadeTo(1, 0.2f);
        glow.FadeTo(0.8f, 0.7f);
    }
}
