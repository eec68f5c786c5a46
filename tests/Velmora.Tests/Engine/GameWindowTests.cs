/*
 * Runs the real GameWindow loop under SDL's dummy video and audio drivers, with a Card as the
 * drawing surface that counts pictures and wake-ups. A test hands Play a sequence of steps; Play
 * posts GoOn to the stage, which advances the sequence by one and posts itself again until the
 * sequence ends and the window quits. Tell feeds the loop with SDL events. Dispose closes the
 * window before the driver whose stage it uses.
 */
using SDL;
using static SDL.SDL3;

namespace Velmora.Tests;

/// <summary>The window's own loop, on a screen that nobody sees.</summary>
[Collection(OneAtATime)]
public sealed unsafe class GameWindowTests : IDisposable
{
    /// <summary>A window that closes takes the sound card with it.</summary>
    public const string OneAtATime = "window and sound card";

    readonly StageDriver driver = new();
    readonly Card card;
    readonly SDL_WindowID cardsWindow;
    readonly GameWindow window;

    public GameWindowTests()
    {
        // SDL reads these hints when video and audio start, so they have to be set before the
        // window is made.
        SDL_SetHint(SDL_HINT_VIDEO_DRIVER, "dummy"u8);
        SDL_SetHint(SDL_HINT_AUDIO_DRIVER, "dummy"u8);
        Card? opened = null;
        // The factory runs inside the constructor, so opened is filled by the time the next line
        // reads it.
        window = new(driver.Stage, "", icon: null, _ => opened = new());
        card = opened!;
        // Kept as an id because a test still sends events to this window after the card is
        // disposed.
        cardsWindow = SDL_GetWindowID(card.Window);
    }

    [Fact]
    public void AfterASleepAStillScreenIsDrawnAgain()
    {
        Assert.True(Play(Wait()));
        Assert.Equal(1, card.Beginnings);

        IEnumerable<bool> Wait()
        {
            while (driver.Stage.NeedsDraw) yield return true;
            // Counted once nothing is left to draw, so that the next picture can be put down to
            // the skipped hour.
            var drawn = card.Pictures;
            driver.Stage.Clock.Skip(TimeSpan.FromHours(1));
            while (card.Pictures == drawn) yield return true;
        }
    }

    [Fact]
    public void ACardThatRefusesLeavesTheWindowInThePlayersHandAndTheGameGoesOnWithoutIt()
    {
        var wasLeft = false;
        // Runs from Forget, in the midst of the window's event handling. SDL_PushEvent calls event
        // watchers before it returns, so a window that draws from a watcher has met the refusal by
        // the time wasLeft is read.
        card.Exposed = () =>
        {
            card.Refuses = true;
            Tell(SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, cardsWindow, isHeld: true);
            wasLeft = !card.IsGone;
        };
        Assert.True(Play(Wait()));
        // The window is disposed of after the test, so IsGone is true here because the loop gave
        // the card up.
        Assert.Equal((true, true), (wasLeft, card.IsGone));

        IEnumerable<bool> Wait()
        {
            Tell(SDL_EventType.SDL_EVENT_WINDOW_EXPOSED, cardsWindow);
            while (window.DrawsWith != "processor") yield return true;
            Tell(SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED, cardsWindow);
            // If the loop stood still once the old window was reported minimized, these steps
            // would not run out and Play would return false.
            for (var frames = 20; frames > 0; frames--) yield return true;
        }
    }

    [Fact]
    public void TheGameTakesOverThePaceOfAnotherScreenAndOfANewConnection()
    {
        Assert.True(Play(Wait()));
        Assert.Equal(60 / 75f, driver.Stage.Clock.Stride);

        IEnumerable<bool> Wait()
        {
            // Stride is 60 over the screen's rate: 60 / 120 = 0.5 after the display change, 60 /
            // 75 = 0.8 after the new connection.
            card.PicturesPerSecond = 120;
            Tell(SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED, cardsWindow);
            while (driver.Stage.Clock.Stride > 60 / 120f) yield return true;
            card.PicturesPerSecond = 75;
            card.BeganAnew!();
        }
    }

    public void Dispose()
    {
        window.Dispose();
        driver.Dispose();
    }

    /// <returns>False where it hasn't come to its end after a minute.</returns>
    bool Play(IEnumerable<bool> frames)
    {
        var isOver = false;
        using var steps = frames.GetEnumerator();
        // A sequence that never ends is cut off by a quit event: Run returns with isOver still
        // false, and the test fails instead of hanging.
        using var patience = new Timer(_ => Tell(SDL_EventType.SDL_EVENT_QUIT, default), null, TimeSpan.FromMinutes(1), Timeout.InfiniteTimeSpan);
        driver.Stage.Post(GoOn);
        window.Run();
        return isOver;

        void GoOn()
        {
            // The yielded values are not read; what counts is whether MoveNext finds another step.
            isOver = !steps.MoveNext();
            if (isOver) window.Quit();
            else driver.Stage.Post(GoOn);
        }
    }

    static void Tell(SDL_EventType type, SDL_WindowID window, bool isHeld = false)
    {
        var happened = new SDL_Event { window = new() { type = type, windowID = window, data1 = isHeld ? 1 : 0 } };
        SDL_PushEvent(&happened);
    }

    sealed class Card : Surface
    {
        public Card() => Window = SDL_CreateWindow("", 540, 960, 0);

        public override string Name => "card";

        /// <summary>Is called once, while the window takes its events.</summary>
        public Action? Exposed { get; set; }

        public bool Refuses { get; set; }

        public bool IsGone { get; private set; }

        public int Pictures { get; private set; }

        public int Beginnings { get; private set; }

        public float PicturesPerSecond { get; set; } = 60;

        public override bool Draw(Stage stage)
        {
            // A refusal leaves NeedsDraw set and Pictures unchanged, so the stage still wants its
            // picture.
            if (Refuses) return false;
            stage.NeedsDraw = false;
            Pictures++;
            return true;
        }

        public override void Forget()
        {
            // Cleared before the call, because the callback pushes another exposed event that may
            // lead back here.
            var exposed = Exposed;
            Exposed = null;
            exposed?.Invoke();
        }

        public override void WakeUp() => Beginnings++;

        public override float? FollowScreen() => PicturesPerSecond;

        public override void Dispose()
        {
            IsGone = true;
            base.Dispose();
        }
    }
}
