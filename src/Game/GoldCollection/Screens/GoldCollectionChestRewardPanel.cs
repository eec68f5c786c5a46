namespace Velmora.Game.GoldCollection;

/// <summary>A stage with several prizes: its chest leaps from the bar, and opens.</summary>
public sealed class GoldCollectionChestRewardPanel() : ChestPanel(new ChestFigure(Skin.Pink), new ChestRewardArea { DelayTime = 0.95f })
{
    /// <summary>In world units.</summary>
    public Vector2 From { get; set; }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete) =>
        LeapAndOpen(From, scale: 0.3f, power: 0.5f, onShowComplete);
}
