namespace Velmora.Game.Rewards;

/// <summary>What all bars do alike.</summary>
public static class BarTouches
{
    /// <summary>Something has landed: the bar gives way, and its picture throws sparks.</summary>
    public static void Punch(this ResourceBar bar)
    {
        bar.Icon.KillTweens(complete: true);
        bar.Icon.PunchScale(0.28f, 0.2f, 1);
        RewardEffects.Hit(bar, bar.Icon.Position);
    }

    /// <summary>The whole bar is the button, not only its plus.</summary>
    public static void OpenOnTap(this ResourceBar bar, string name, Action open) =>
        bar.Add(new DelayButton { Name = name, Size = new(bar.Width + 24, 110), Body = bar, Clicked = open });
}
