/*
 * Asks for the chest's spot only when the flight starts, jumps there, fades, and calls back after
 * 0.62 s in all.
 */
using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>The harvest kitchen's key: it jumps into the chest that is being filled, wherever it was told to fly.</summary>
public sealed class HarvestKitchenKeyFlyReward(Func<Node?> keySpot, Action landed) : FlyReward
{
    const float Jump = 0.32f;

    public override int SortPriority => 3;

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
    {
        // With no spot, or a hidden one, the key just vanishes and the callback is not called.
        if (keySpot() is not { ActiveInTree: true } spot)
        {
            Active = false;
            yield break;
        }
        Undress();
        // A sibling at the key's own index lies beneath it and does not turn or fade with it.
        var trail = Parent!.Add(new Trail(this, 60, Palette.GoldThread), SiblingIndex);
        Tween.Delay(2 * Jump, trail.Destroy, trail);
        // The picture sits above the node's origin; lowering it to 0 lets the picture itself meet
        // the spot.
        rewardImage.MoveYTo(0, Jump);
        this.JumpTo(Parent.FromCanvas(spot.CanvasPosition), 0.2f * WorldUnit, Jump).SetEase(Ease.InQuad);
        this.ScaleTo(0.5f, Jump).SetEase(Ease.InQuad);
        yield return Wait.Seconds(Jump);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
        RewardEffects.Pop(Parent, Position);
        this.RotateTo(-90, 0.3f);
        this.FadeTo(0, 0.3f).SetEase(Ease.InCubic);
        yield return Wait.Seconds(0.3f);
        Active = false;
        landed();
    }
}
