using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>
/// Stars: a small fan of them, which whirl into the star bar one by one. They are there to be counted; only more than fit have a number.
/// </summary>
public sealed class StarFlyReward : FlyReward
{
    const int MostStars = 5;
    const float Spacing = 50, Gap = 0.2f, FlightSeconds = 0.46f;

    readonly List<StarFlyObject> stars = [];

    public override int SortPriority => 9;

    public override void OnInit(TotalItemData rewardType, int rewardNum, int rewardTypeCount, bool autoGetReward)
    {
        base.OnInit(rewardType, rewardNum, rewardTypeCount, autoGetReward);
        var inPanel = RewardManager.Instance.RewardPanel != null;
        (rewardImage.Active, rewardBgEffect.Active, numText.Active) = (false, inPanel, inPanel && rewardNum > MostStars);
        var count = Math.Clamp(rewardNum, 1, MostStars);
        var size = count == 1 ? IconSize : IconSize - 14 * count;
        for (var i = 0; i < count; i++)
        {
            var place = new Vector2(((count - 1) / 2f - i) * Spacing, rewardImage.Y);
            stars.Add(body.Add(new StarFlyObject(rewardImage.Key, size) { Position = place }, index: 1));
        }
    }

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
    {
        Undress();
        yield return Wait.Seconds(0.25f);
        foreach (var (i, star) in stars.Index()) Whirl(star, targetPos * WorldUnit, i * Gap, isLast: i == stars.Count - 1);
        yield return Wait.Seconds((stars.Count - 1) * Gap + FlightSeconds);
        Land();
    }

    void Whirl(StarFlyObject star, Vector2 target, float delay, bool isLast)
    {
        Tween.Sequence(star).Interval(delay)
            .Call(star.ShowTrail)
            .Append(star.MoveToCanvas(AwayFrom(target, star, 0.2f), 0.1f))
            .Append(star.MoveToCanvas(target, 0.36f).SetEase(Ease.InOutQuad))
            .Join(star.ScaleTo(0.5f, 0.33f).SetEase(Ease.InOutQuad))
            .Call(() =>
            {
                star.Active = false;
                if (!isLast) FlyTargets.Hit(RewardType);
            });
        star.RotateTo(-720, FlightSeconds).SetEase(Ease.Linear).SetDelay(delay);
    }
}

/// <summary>One star of a reward. In flight it draws a tail of light, which lies below it.</summary>
public sealed class StarFlyObject(string key, float size) : Sprite(key, size, size)
{
    public void ShowTrail() => Parent!.Add(new Trail(this, Width / 4, Palette.GoldThread.WithAlpha(150)), index: 0);
}
