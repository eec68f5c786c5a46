namespace Velmora.Platform;

/// <summary>
/// The game as the outside world sees it. <paramref name="Post"/> runs an action on the game's thread in its next frame,
/// <paramref name="Seconds"/> counts from its start, <paramref name="Report"/> takes what went wrong.
/// </summary>
public sealed record GameHost(Action<Action> Post, Func<double> Seconds, Func<DateTime> Now, string Folder, Action<string> Report)
{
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
}
