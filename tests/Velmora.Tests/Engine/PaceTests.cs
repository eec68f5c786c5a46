namespace Velmora.Tests;

public class PaceTests
{
    const int Minutes = 5;

    /// <summary>A screen is never exactly as fast as it says, and drivers take one to three pictures before they make the game wait.</summary>
    [Theory]
    [InlineData(60, 60, 38), InlineData(60, 59.94, 38), InlineData(75, 75.003, 32), InlineData(120, 119.99, 22), InlineData(144, 144.01, 19)]
    public void EachPictureOfAScreenShowsOneStepMoreThanTheLast(double said, double real, int mostMillisecondsFromTapToPicture)
    {
        for (var room = 1; room <= 3; room++)
        {
            var play = new Play(new Pace(said, followsScreen: true), real, room);
            while (play.Now < Minutes * 60) play.Frame();
            Assert.InRange(play.UnevenPictures, 0, 4 * Minutes);
            Assert.InRange(play.Steps / said, Minutes * 60 * 0.995, Minutes * 60 * 1.005);
            Assert.InRange(play.LongestLag * 1000, 0, mostMillisecondsFromTapToPicture);
        }

        var unbound = new Play(new Pace(said, followsScreen: false), real, room: 0);
        while (unbound.Now < Minutes * 60) unbound.Frame();
        Assert.InRange(unbound.LongestLag * 1000, 0, mostMillisecondsFromTapToPicture);
    }

    [Theory]
    [InlineData(60), InlineData(144)]
    public void WithoutWaitingForTheScreenTheGameIsNoFaster(double stepsPerSecond)
    {
        foreach (var followsScreen in (bool[])[true, false])
        {
            var play = new Play(new Pace(stepsPerSecond, followsScreen), hertz: 10_000, room: 1);
            while (play.Now < Minutes * 60) play.Frame();
            Assert.InRange(play.Steps / stepsPerSecond, Minutes * 60 * 0.99, Minutes * 60 * 1.01);
        }
    }

    [Fact]
    public void AfterAHitchTheGameCatchesUpALittleAndNeverHurries()
    {
        foreach (var followsScreen in (bool[])[true, false])
        {
            var pace = new Pace(60, followsScreen);
            pace.TakeSteps(10);
            Assert.Equal(3, pace.TakeSteps(10.051));
            Assert.Equal(1, pace.TakeSteps(10.156));
            Assert.Equal(0, pace.TakeSteps(10.157));
            Assert.Equal(1, pace.TakeSteps(20));
        }
    }

    [Fact]
    public void AHitchIsNotTakenForASlowerScreen()
    {
        var (pace, now) = (new Pace(60, followsScreen: true), 10.0);
        for (var picture = 1; picture < 1000; picture++)
        {
            pace.TakeSteps(now);
            now += (picture % 250 == 0 ? 2 : 1) / 60.0;
            Assert.Equal(0, pace.SecondsToRest(now));
        }
    }

    /// <summary>
    /// The window's loop, before a screen whose driver has room for so many pictures that wait. Where it has none, nobody waits, and the
    /// screen takes the newest.
    /// </summary>
    sealed class Play(Pace pace, double hertz, int room)
    {
        readonly Random random = new(1);
        readonly Queue<long> waiting = []; // the beats at which the screen will take them
        long taken;
        double asked;

        public double Now { get; private set; }

        public long Steps { get; private set; }

        public int UnevenPictures { get; private set; }

        /// <summary>
        /// From a tap that the game has just missed until the screen shows what it did, once the game has had a minute to learn how fast
        /// the screen really is.
        /// </summary>
        public double LongestLag { get; private set; }

        public void Frame()
        {
            var (start, steps) = (Now, pace.TakeSteps(Now));
            if (steps > 0)
            {
                Now += 0.001 + random.NextDouble() * 0.003; // the game's own work
                var beat = Math.Max(room > 0 ? taken + 1 : 0, (long)Math.Ceiling(Now * hertz));
                if (Now > 2 && (beat != taken + 1 || steps != 1)) UnevenPictures++;
                if (Now > 60) LongestLag = Math.Max(LongestLag, beat / hertz - asked);
                (taken, asked) = (beat, start);
                waiting.Enqueue(beat);
                while (waiting.Count > 0 && waiting.Peek() <= Now * hertz) waiting.Dequeue();
                while (room > 0 && waiting.Count >= room) Now = Math.Max(Now, waiting.Dequeue() / hertz);
                Steps += steps;
            }
            if (pace.SecondsToRest(Now) is > 0 and var rest) Now += rest + random.NextDouble() * 0.0005;
        }
    }
}
