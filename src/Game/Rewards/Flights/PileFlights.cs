/*
 * Turns an amount into that many sprites, then sends them off at fixed gaps. Each landing goes
 * through OnPieceLanded, where a subclass decides what the receiver hears.
 */
using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>A reward that falls apart into its pieces, which fly one after another and are counted one by one.</summary>
public abstract class PileFlyReward : FlyReward
{
    const float Gap = 0.1f, FlightSeconds = 1;
    const int Scatter = 20;

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
    {
        rewardBgEffect.FadeTo(0, Gap);
        // The count is kept because the loop runs RewardNum down to 0, which also makes the shown
        // number fall.
        var (count, random) = (RewardNum, Stage.Current.Random);
        List<Sprite> pieces = [];
        while (RewardNum > 0)
        {
            // Taking the number's index puts the piece above the picture but below the number.
            var piece = body.Add(new Sprite(rewardImage.Key, IconSize, IconSize) { Position = rewardImage.Position }, numText.SiblingIndex);
            piece.MoveTo(piece.Position + new Vector2(random.Next(-Scatter, Scatter), random.Next(-Scatter, Scatter)), 0.2f)
                .SetEase(Ease.InOutSine);
            pieces.Add(piece);
            RewardNum--;
            // One piece a frame: 30 pieces take 30 frames before the first flies.
            yield return null;
        }
        (rewardImage.Active, numText.Active) = (false, false);
        foreach (var (i, piece) in pieces.Index())
        {
            Tween.Sequence(piece).Interval(i * Gap)
                .Append(piece.MoveToCanvas(targetPos * WorldUnit, FlightSeconds).SetEase(Ease.InBack))
                .Join(piece.ScaleTo(0.45f, FlightSeconds).SetEase(Ease.InCubic))
                .Call(() =>
                {
                    piece.Active = false;
                    OnPieceLanded(isLast: i == count - 1);
                });
        }
        // Three pieces land at 1, 1.1 and 1.2 s, and the wait is 1.6 s. For a count of 0, Max
        // keeps the gaps from going negative.
        yield return Wait.Seconds(Math.Max(count - 1, 0) * Gap + 1.4f);
    }

    protected virtual void OnPieceLanded(bool isLast) => FlyTargets.Hit(RewardType);
}

/// <summary>
/// The last piece reports the arrival instead of a hit: three pieces give two hits and one end.
/// </summary>
public sealed class GasolineFlyReward : PileFlyReward
{
    protected override void OnPieceLanded(bool isLast)
    {
        if (isLast) FlyTargets.Arrive(RewardType);
        else base.OnPieceLanded(isLast);
    }
}

/// <summary>The points of a duel: the score counts every piece, and needs no word at the end.</summary>
public sealed class PkItemFlyReward : PileFlyReward;
