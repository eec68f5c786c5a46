namespace Velmora.Game.Merge;

static class PeriodClock
{
    /// <summary>Counts down to the end of a period, and from then on says that it is finished.</summary>
    public static void CountTo(this ClockBar clock, MergeActivityBase activity, Action? over = null)
    {
        clock.OnReset();
        if (activity.IsOver)
        {
            clock.SetFinishState();
            return;
        }
        clock.CountdownOver = () =>
        {
            clock.SetFinishState();
            over?.Invoke();
        };
        clock.StartCountdown(activity.EndTime);
    }
}
