namespace Velmora.Engine;

/// <summary>
/// Says how many steps of the game are due at a moment, and how long to rest until the next one. Where drawing waits for the screen, the
/// screen sets the pace: each of its pictures shows one step more than the last.
/// </summary>
/// <param name="stepsPerSecond">As many as the screen shows pictures.</param>
/// <param name="followsScreen">Drawing waits for the screen, or at least until the driver takes one more picture.</param>
sealed class Pace(double stepsPerSecond, bool followsScreen)
{
    /// <summary>After a longer hitch the game goes on where it stood: nobody wants to see it hurry.</summary>
    const double LongestHitch = 5 / 60.0;

    /// <summary>
    /// A hair slower than the screen. A picture is shown twice now and then; a hair faster, pictures would queue up in the driver, and
    /// every tap would wait behind them.
    /// </summary>
    const double Hair = 0.0004;

    /// <summary>No two clocks agree. Each time the screen has made it wait, the game's gives way by this share of a step.</summary>
    const double Leeway = 0.005;

    /// <summary>
    /// Many systems say 60 and mean 59.94, and then pictures queue up after all. So where the screen has made the game wait for this many
    /// in a row, the game takes over their beat, and rests until the driver has shown those that it has too many.
    /// </summary>
    const int PicturesToLearnFrom = 300, MostTooMany = 2;

    /// <summary>No screen is slower than it says by a larger share. Then it is the machine that can't keep up.</summary>
    const double LargestError = 0.005;

    double step = (1 + (followsScreen ? Hair : 0)) / stepsPerSecond;
    double played; // the moment up to which the game has been played
    bool hasRested;
    int waits; // in a row
    double firstWait; // when it was over

    /// <param name="now">All moments are seconds of the same clock.</param>
    public int TakeSteps(double now)
    {
        var behind = now - played;
        if (behind > LongestHitch)
        {
            played = now;
            return 1;
        }
        var steps = (int)Math.Max(0, behind / step + (followsScreen ? 0.5 : 0));
        played += steps * step;
        if (steps != 1) waits = 0; // a hitch of the game's own says nothing about the screen
        if (followsScreen && !hasRested) played += Math.Clamp(now - played, -Leeway * step, Leeway * step);
        return steps;
    }

    /// <summary>None where the screen has already made the game wait.</summary>
    public double SecondsToRest(double now)
    {
        if (followsScreen && LearnSlowerBeat(now)) played += MostTooMany * step;
        var rest = played + step - now;
        hasRested = rest > (followsScreen ? step / 4 : 0);
        if (hasRested) waits = 0;
        return hasRested ? rest : 0;
    }

    bool LearnSlowerBeat(double now)
    {
        if (waits++ == 0) firstWait = now;
        if (waits <= PicturesToLearnFrom) return false;
        var beat = (now - firstWait) / PicturesToLearnFrom;
        waits = 0;
        if (beat < step || beat * stepsPerSecond > 1 + LargestError) return false;
        step = beat * (1 + Hair);
        return true;
    }
}
