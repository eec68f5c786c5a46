/*
 * Draws one stage's progress and prize for the menu and the lose panel, both of which fill it
 * through ShowStage.
 */
namespace Velmora.Game.GoldCollection;

/// <summary>A stage at a glance: a gold tile, the bar, and the prize at its end.</summary>
public class StageBar : Node
{
    protected static readonly Vector2 PrizePlace = new(270, 0);

    public StageBar() => Children =
    [
        new Plaque(740, 150) { Radius = 60 },
        Slider = new SimpleSlider(460, 62, Skin.Yellow),
        new Sprite("ElementGuide[3]", 130, 130) { X = -275, Rotation = 8 },
        new Node { Position = PrizePlace, Scale = 1.3f, Children = [Prize = new TaskFlyReward()] },
    ];

    public SimpleSlider Slider { get; }

    public TaskFlyReward Prize { get; }

    /// <summary>
    /// Gold beyond the target is cut to it, so 70 towards 50 shows as 50 of 50 and the slider never
    /// overruns.
    /// </summary>
    public void ShowStage(RewardTask task, int gold)
    {
        (Slider.TotalNum, Slider.CurrentNum) = (task.TargetNum, Math.Min(gold, task.TargetNum));
        if (task.Reward.Count > 0) Prize.Init(task.Reward, task.RewardNum, autoGetReward: false);
    }
}
