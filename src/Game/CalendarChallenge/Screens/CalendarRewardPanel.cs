namespace Velmora.Game.CalendarChallenge;

/// <summary>A monthly chest jumps down from its place on the bar, and opens.</summary>
/// <param name="from">In world units.</param>
public sealed class CalendarRewardPanel(MonthlyChest monthly, Vector2 from)
    : ChestPanel(monthly.MakeFigure(), new ChestRewardArea { DelayTime = 0.95f })
{
    public CalendarRewardPanel() : this(new(CalendarChallengeManager.Today, 0), Vector2.Zero) { }

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        (chest.WorldPosition, chest.Scale) = (from, 0.32f);
        chest.Play("01");
        JumpIn(power: 0.4f);
        ShowTitleThenItems(0.2f, onShowComplete);
        After(1.3f, () => Sound(nameof(SoundType.SFX_magic_pop_open_02)));
    }
}
