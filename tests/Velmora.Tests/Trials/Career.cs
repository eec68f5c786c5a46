namespace Velmora.Tests;

/// <summary>
/// One player's history with one pastime: when it opened, and how many of its rounds they entered, were paid in and saw end.
/// </summary>
sealed class Career(Pastime pastime)
{
    /// <summary>In so many days even the slowest pastime has had two rounds.</summary>
    public const int DaysToRecur = 100;

    /// <summary>What is due comes at the next arrival, or at the one after it where the player has gone elsewhere.</summary>
    const int LatestGreeting = 3;

    int? openedAt, greetingDueAt;
    int entered, paid, ended, lastEntered;
    bool wasOpen, isGreeted, isInRound, hasPaid;
    readonly List<int> openings = [], unannounced = [];

    public Pastime Pastime => pastime;

    /// <summary>Whenever the map is at rest.</summary>
    public void LookAtEntrance()
    {
        var isOpen = pastime.IsOpen;
        var level = GameManager.PlayerData.NowLevel;
        if (isOpen) openedAt ??= level;
        else if (wasOpen) EndRound();
        if (!isOpen) greetingDueAt = null;
        else if (!wasOpen && pastime.Greeting != null)
        {
            openings.Add(level);
            if (!isGreeted) greetingDueAt = level;
        }
        if (greetingDueAt is { } due && level > due + LatestGreeting)
        {
            unannounced.Add(due);
            greetingDueAt = null;
        }
        isGreeted &= isOpen;
        wasOpen = isOpen;
    }

    public void See(UIForm form, int day)
    {
        if (pastime.Greeting?.IsInstanceOfType(form) == true) (isGreeted, greetingDueAt) = (true, null);
        if (pastime.Farewell?.IsInstanceOfType(form) == true) EndRound();
        if (isInRound || !pastime.IsPlayedOn(form)) return;
        openedAt ??= GameManager.PlayerData.NowLevel;
        (isInRound, hasPaid, lastEntered) = (true, false, day);
        entered++;
    }

    public void Pay()
    {
        if (!hasPaid && entered > 0) paid++;
        hasPaid = true;
    }

    public void EndRound()
    {
        if (isInRound) ended++;
        isInRound = false;
    }

    /// <summary>Nobody enters every round, or is paid in each; but half of them must have been played, and up to the end.</summary>
    public IEnumerable<string> BrokenPromises(int days)
    {
        if (openedAt < pastime.Level) yield return "opened too early";
        // who has joined a later round before its page could come doesn't see that
        if (unannounced.Contains(openings.FirstOrDefault()) || 2 * unannounced.Count > openings.Count)
            yield return $"never announced what opened at level {string.Join(", ", unannounced)}";
        if (days < DaysToRecur) yield break;
        if (openedAt == null) yield return "never opened";
        if (paid == 0) yield return "never paid";
        if (ended == 0) yield return "never ended";
        if (pastime.Rhythm == Pastime.Once) yield break;
        if (paid == 1) yield return "paid in one round only";
        if (ended < days / pastime.Rhythm / 2) yield return "seldom ended";
        if (entered < 2 || days - lastEntered > 2 * pastime.Rhythm + 1) yield return "didn't come back";
    }

    public override string ToString() =>
        $"{pastime.Room}: open at level {openedAt}; {entered} rounds entered, the last on day {lastEntered}; {paid} paid, {ended} ended";
}
