/*
 * Stages the completion of the current set in timed steps: the emblem jumps from its place on the
 * page to the middle, the backdrop and title follow, then confetti and the prize. The panel
 * supplies its own reward area, whose rewards fade on the spot instead of flying. On hiding, the
 * completion callback runs first and the emblem leaves afterwards.
 */
using System.Collections;

namespace Velmora.Game.Cards;

/// <summary>A set is complete: its cover jumps out of the book, and its prize appears below.</summary>
public sealed class CardSetRewardPanel : RewardPanel
{
    const float Jump = 0.3f, Lingering = 0.6f;

    readonly SetEmblem emblem;
    readonly CardSetRewardArea rewardArea;

    public CardSetRewardPanel()
    {
        titleText.Term = "Card.SetComplete";
        titleText.Y = 700;
        light.Y = 235;
        tipText.Y = -760;
        // Starts at the page's own cover place, so that the jump seems to lift the cover from the
        // book.
        emblem = Add(new SetEmblem(CardAlbum.Current, CardModel.Instance.CurrentCardSet) { Position = CardSetPage.CoverPlace });
        rewardArea = Add(new CardSetRewardArea { Y = -380 });
    }

    public override RewardArea CustomRewardArea => rewardArea;

    public override void OnShow(RewardArea area, Action onShowComplete)
    {
        emblem.JumpTo(new(0, 235), 300, Jump).SetEase(Ease.InCubic);
        emblem.ScaleTo(1.8f, Jump);
        // The backdrop waits until the jump has ended, leaving the book uncovered while the emblem
        // rises from it.
        After(Jump, () =>
        {
            EngineUtility.PlayerVibrator(EVibatorType.Medium);
            ShowBackdrop(fadeSeconds: 0.2f);
            PopIn(titleText, delay: 0.2f);
        });
        After(0.9f, () =>
        {
            CardEffects.Confetti(this, new(-340, 200));
            CardEffects.Confetti(this, new(340, 200));
            ShowItems(area, onShowComplete);
        });
    }

    /// <summary>The prize goes at once; the rest stays a moment longer.</summary>
    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        onHideComplete?.Invoke();
        // Normally 0.4 seconds of waiting plus 0.2 of shrinking make up Lingering; a quick hide
        // skips the wait. The base gets null because the callback has already run above.
        After(quickHide ? 0 : Lingering - 0.2f, () =>
        {
            emblem.ScaleTo(0, 0.2f);
            base.OnHide(quickHide, null);
        });
    }
}

/// <summary>The book has no bars to fly to: its prizes swell and fade where they stand.</summary>
public sealed class CardSetRewardArea : RewardArea
{
    protected override FlyReward MakeFlyReward(TotalItemData item) => new FadingReward();

    protected override float PauseAfter(FlyReward reward) => 0;

    sealed class FadingReward : FlyReward
    {
        public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
        {
            // No coin flies to a bar here, so the change of the coin number is announced from this
            // animation.
            if (RewardType == TotalItemData.Coin) GameManager.Event.Fire(this, CoinNumChangeEventArgs.Create(RewardNum, null));
            Tween.Sequence(this).Append(this.ScaleTo(1.15f, 0.2f)).Append(this.ScaleTo(0, 0.2f)).Join(this.FadeTo(0, 0.2f));
            // Swelling and shrinking take 0.4 seconds together; the other 0.4 is a pause after the
            // prize has gone.
            yield return Wait.Seconds(0.8f);
        }
    }
}
