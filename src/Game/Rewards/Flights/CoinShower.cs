/*
 * Plays the flight of coins to the coin bar and reports them as they land. Pour's steps shrink the
 * heap, make a short-lived node for the amount and the coins, and throw one coin per gap. Each
 * coin then runs on its own tween and reports its share itself, so the waits in Pour must stay in
 * step with the times in Throw.
 */
using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>
/// The flight of coins: their heap bursts, the amount floats up, and a few of them spin to the coin bar, each with its share.
/// </summary>
public static class CoinShower
{
    const float Gap = 0.12f, Settling = 0.3f, Flying = 0.6f;

    /// <param name="source">The coins and the amount appear in it.</param>
    /// <param name="heap">Vanishes first, if it is shown.</param>
    /// <param name="targetPos">In world units.</param>
    public static IEnumerator Pour(Node source, Node heap, int amount, int coins, Vector2 targetPos)
    {
        if (heap.Active)
        {
            // Ends a pop-up that is still running, so that the scale read next is the heap's full
            // one, not one from midway.
            heap.KillTweens(complete: true);
            Tween.Sequence(heap).Append(heap.ScaleTo(1.1f * heap.Scale, 0.15f)).Append(heap.ScaleTo(0, 0.2f));
            yield return Wait.Seconds(0.35f);
            heap.Active = false;
        }
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_GetCoin));
        var shower = RewardManager.Instance.Layer.Add(new Node { Name = "CoinShower", BlocksTaps = false });
        shower.CanvasPosition = source.CanvasPosition;
        var floating = FloatUp(shower, amount);
        // With five coins the node goes after 1.8 s, 0.1 s after the amount has faded out.
        Tween.Delay(coins * Gap + 1.2f, shower.Destroy, shower);
        for (var i = 0; i < coins; i++)
        {
            // Whole-number division: 50 over five coins gives 51 / 5 = 10 for each.
            Throw(shower, i, (amount + 1) / coins, targetPos * Node.WorldUnit);
            yield return Wait.Seconds(Gap);
        }
        yield return Wait.Seconds(0.6f);
        floating.FadeTo(0, 0.5f);
        // The last coin lands about 0.9 s after the loop ends; 0.6 + 0.32 s puts the closing call
        // just behind it.
        yield return Wait.Seconds(0.32f);
        EngineUtility.InvokeSafely(() => RewardManager.Instance.CoinFlyReceiver?.OnCoinFlyEnd());
        yield return Wait.Seconds(0.18f);
    }

    static RichText FloatUp(Node shower, int amount)
    {
        var text = shower.Add(new RichText(TextLooks.Gold, 104, EngineExtension.ItemAddText(amount, TotalItemData.Coin))
        {
            Y = 90, Scale = 0,
        });
        Tween.Sequence(text)
            .Append(text.ScaleTo(1, 0.34f).SetEase(Ease.OutBack))
            .Append(text.MoveYTo(text.Y + 250, 2.5f).SetEase(Ease.Linear));
        return text;
    }

    static void Throw(Node shower, int index, int share, Vector2 target)
    {
        // Columns at -57, -19, 19 and 57, then over again: a fifth coin starts in the first one's
        // column.
        var start = new Vector2(index % 4 * 38 - 57, Stage.Current.Random.Float(0, 77));
        var coin = shower.Add(new RotateCoin(phase: index * 0.6f) { Position = start, Scale = 0.6f, Alpha = 0 }, index: 0);
        coin.FadeTo(1, 0.15f);
        coin.ScaleTo(1, 0.4f).SetEase(Ease.OutBack);
        Tween.Sequence(coin).Interval(Gap)
            .Append(coin.MoveYTo(start.Y - 77, Settling).SetEase(Ease.OutSine))
            .Append(coin.MoveToCanvas(target, Flying).SetEase(Ease.InCubic))
            .Join(coin.ScaleTo(0.7f, Flying).SetEase(Ease.InCubic))
            .Call(() =>
            {
                coin.Active = false;
                // Looked up on landing, since the receiver may change during the flight; the event
                // is fired even without one.
                var bar = RewardManager.Instance.CoinFlyReceiver;
                GameManager.Event.Fire(coin, CoinNumChangeEventArgs.Create(share, bar));
                bar?.OnCoinFlyHit();
                EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
            });
    }
}

/// <summary>A coin that spins around its upright axis: face, edge, face.</summary>
public sealed class RotateCoin(float phase = 0) : Sprite(RewardPainters.SpinningCoin(0), 130, 130)
{
    const float HalfTurnsASecond = 3;

    protected override void OnUpdate()
    {
        // Phase counts half turns, so a full turn takes two thirds of a second.
        phase += HalfTurnsASecond * Stage.Current.Clock.DeltaTime;
        Key = RewardPainters.SpinningCoin(phase);
    }
}
