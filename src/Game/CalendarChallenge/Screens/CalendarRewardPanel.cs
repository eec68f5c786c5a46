namespace Velmora.Game.CalendarChallenge;

/// <summary>A monthly chest jumps down from its place on the bar, and opens.</summary>
/// <param name="from">In world units.</param>
public sealed class CalendarRewardPanel(MonthlyChest monthly, Vector2 from)
    : ChestPanel(monthly.MakeFigure(), new ChestRewardArea { DelayTime = 0.95f })
{
    public CalendarRewardPanel() : this(new(CalendarChallengeManager.Today, 0), Vector2.Zero) { }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        LeapAndOpen(from, scale: 0.32f, power: 0.4f, onShowComplete);
        After(1.3f, () => Sound(nameof(SoundType.SFX_magic_pop_open_02)));
    }
}
