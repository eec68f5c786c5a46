namespace Velmora.Tests;

/// <summary>
/// One player's history with one pastime: when it opened, and how many of its rounds they entered, were paid in and saw end.
/// </summary>
sealed class Career(Pastime pastime)
{
    /// <summary>In so many days even the slowest pastime has had two rounds.</summary>
    public const int DaysToRecur = 100;

    int? openedAt;
    int entered, paid, ended, lastEntered;
    bool wasOpen, isInRound, hasPaid;

    public Pastime Pastime => pastime;

    /// <summary>Whenever the map is at rest.</summary>
    public void LookAtEntrance()
    {
        var isOpen = pastime.IsOpen;
        if (isOpen) openedAt ??= GameManager.PlayerData.NowLevel;
        else if (wasOpen) EndRound();
        wasOpen = isOpen;
    }

    public void See(UIForm form, int day)
    {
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
