namespace Velmora.Platform;

/// <summary>
/// The game as the outside world sees it. <paramref name="Post"/> runs an action on the game's thread in its next frame,
/// <paramref name="Seconds"/> counts from its start, <paramref name="Report"/> takes what went wrong.
/// </summary>
public sealed record GameHost(Action<Action> Post, Func<double> Seconds, Func<DateTime> Now, string Folder, Action<string> Report)
{
    /// <summary>
    /// A test or a trial lets the time pass, as fast as it can: what is on this machine must not answer by the real clock.
    /// </summary>
    public bool IsDriven { get; init; }

    /// <summary>Runs an action in the first frame after so many seconds.</summary>
    public void After(double seconds, Action action)
    {
        double due = Seconds() + seconds;
        Post(Look);

        void Look()
        {
            if (Seconds() < due) Post(Look);
            else action();
        }
    }

    /// <summary>Keeps a damaged file under another name, so that nothing writes over what it may still tell.</summary>
    public void SetAside(string file, string reason)
    {
        var aside = $"{file}.damaged-{Now():yyyyMMdd-HHmmss}";
        File.Move(file, aside, overwrite: true);
        Report($"{file} can't be read ({reason}): it is kept as {aside}, and a new one begins.");
    }
}
