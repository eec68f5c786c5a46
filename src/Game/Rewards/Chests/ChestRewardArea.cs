namespace Velmora.Game.Rewards;

/// <summary>Its icons all spring out of a chest's mouth at once, and settle above it.</summary>
public class ChestRewardArea : RewardArea
{
    const float Overshoot = 35, Settling = 0.6f;

    /// <summary>What they come out of.</summary>
    public Node? StartPos { get; set; }

    /// <summary>From the moment the area is shown until they spring.</summary>
    public float DelayTime { get; set; } = 0.4f;

    /// <summary>How far the layout is raised.</summary>
    public float DeltaY { get; set; } = 200;

    public override void OnShow(Action? callback)
    {
        Tween.Delay(DelayTime, Spill, this);
        Tween.Delay(DelayTime + Settling, () => callback?.Invoke(), this);
    }

    public override Vector2 GetRewardLocalPosition(int index) => base.GetRewardLocalPosition(index) + new Vector2(0, DeltaY);

    void Spill()
    {
        var mouth = FromCanvas((StartPos ?? this).CanvasPosition);
        foreach (var (i, reward) in LaidOut.Index())
        {
            if (!reward.Appear()) continue;
            var target = GetRewardLocalPosition(i);
            var beyond = target + (target == mouth ? Vector2.Zero : Vector2.Normalize(target - mouth) * Overshoot);
            (reward.Position, reward.Scale) = (mouth, 0.5f);
            reward.ScaleTo(1, 0.15f);
            Tween.Sequence(reward).Append(reward.MoveTo(beyond, 0.2f)).Append(reward.MoveTo(target, 0.2f));
        }
    }
}

/// <summary>A few icons stand in an arch over the chest.</summary>
public sealed class DecorationChestRewardArea : ChestRewardArea
{
    static readonly Vector2[][] Templates =
    [
        [new(0, 220)],
        [new(-170, 220), new(170, 220)],
        [new(-300, 130), new(0, 290), new(300, 130)],
        [new(-370, 40), new(-150, 310), new(150, 310), new(370, 40)],
        [new(-380, -10), new(-260, 280), new(0, 390), new(260, 280), new(380, -10)],
    ];

    public override Vector2 GetRewardLocalPosition(int index) =>
        LaidOut.Count <= Templates.Length ? Templates[LaidOut.Count - 1][index] : base.GetRewardLocalPosition(index);
}
