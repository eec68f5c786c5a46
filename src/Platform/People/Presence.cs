namespace Velmora.Platform;

/// <summary>Which games run on the store. They share nothing else, so each leaves the time in one document, again and again.</summary>
sealed class Presence(DocumentStore store, Town town)
{
    const string Path = "Simulated/Games";
    const long SecondsBetweenSigns = 20, SecondsUntilGone = 50;

    long lastSign;

    /// <summary>A sign that gets lost in an outage would put off the one that tells of the return.</summary>
    public void Keep()
    {
        if (store.IsReachable && Math.Abs(town.Seconds - lastSign) >= SecondsBetweenSigns) Sign(lastSign = town.Seconds);
    }

    public void Leave()
    {
        if (lastSign != 0) Sign(0);
    }

    public void AskForOthers(Action<bool> answer) => store.Read(Path, games => answer(
        games.Values?.Keys.Any(player => player != town.Player && IsRecent(games.Values.Whole(player))) == true));

    bool IsRecent(long sign) => sign > town.Seconds - SecondsUntilGone && sign < town.Seconds + SecondsUntilGone;

    void Sign(long time) => store.Commit([DocumentChange.Merge(Path, new Dictionary<string, object> { [town.Player] = time })]);
}
