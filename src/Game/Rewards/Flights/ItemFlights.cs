using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>Every item without a flight of its own.</summary>
public class DefaultFlyReward : FlyReward
{
    public override void OnInit(TotalItemData rewardType, int rewardNum, int rewardTypeCount, bool autoGetReward)
    {
        base.OnInit(rewardType, rewardNum, rewardTypeCount, autoGetReward);
        var isBooster = rewardType.TotalItemType is TotalItemType.MagnifierBoost or TotalItemType.Prop_AddOneStep
            or TotalItemType.FireworkBoost;
        rewardBgEffect.Active = !(autoGetReward && isBooster);
        numText.Active = rewardType != TotalItemData.RemoveAds;
    }

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos) => Dive(targetPos);
}

/// <summary>Lives, and time without their limit: the heart beats once and goes to the life bar.</summary>
public class LifeFlyReward : FlyReward
{
    public override int SortPriority => 8;

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
    {
        Undress();
        Tween.Sequence(this)
            .Append(this.ScaleTo(1.05f, 0.1f))
            .Append(this.ScaleTo(0.62f, 0.1f).SetEase(Ease.InQuad))
            .Append(this.MoveToCanvas(targetPos * WorldUnit, 0.5f).SetEase(Ease.InCubic))
            .Join(this.ScaleTo(0.7f, 0.1f))
            .Insert(0.4f, this.ScaleTo(0.4f, 0.3f).SetEase(Ease.InQuad));
        yield return Wait.Seconds(0.7f);
        Land();
        yield return Wait.Seconds(0.25f);
    }
}

/// <summary>A higher limit of lives: flies as lives do, whatever its item.</summary>
public sealed class IncreaseLifeLimitFlyReward : LifeFlyReward
{
    public override int SortPriority => 5;

    public override void OnInit(TotalItemData rewardType, int rewardNum, int rewardTypeCount, bool autoGetReward) =>
        base.OnInit(TotalItemData.Life, rewardNum, rewardTypeCount, autoGetReward);

    protected override void RefreshAmountText() => numText.SetItemAddText(RewardNum, RewardType);
}

/// <summary>A picture without an amount, which lands gently.</summary>
public sealed class RoyalPassTeamFlyReward : FlyReward
{
    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos) => Dive(targetPos, stepBack: 0.1f, endScale: 0.7f);

    protected override void RefreshAmountText() { }
}

/// <summary>A background or a set of tiles: it rises to where its own page will grow out of it.</summary>
public sealed class BgOrTileFlyReward : FlyReward
{
    public override int SortPriority => 1;

    public override void OnInit(TotalItemData rewardType, int rewardNum, int rewardTypeCount, bool autoGetReward)
    {
        base.OnInit(rewardType, rewardNum, rewardTypeCount, autoGetReward);
        var id = rewardType.RefID == 0 ? rewardType.ID : rewardType.RefID;
        var prize = ItemPainters.PrizeKey(rewardType.TotalItemType, id);
        if (Pictures.Has(prize)) rewardImage.Key = prize;
        rewardImage.Size = new(310, 310);
        numText.Y = -160;
    }

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
    {
        numText.Active = false;
        this.MoveToCanvas(new(0, 139), 0.3f).SetEase(Ease.OutQuart);
        yield return Wait.Seconds(0.3f);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
    }
}
