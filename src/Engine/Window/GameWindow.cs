using System.Diagnostics;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using SDL;
using static SDL.SDL3;

namespace Velmora.Engine;

/// <summary>The game's window: reports what happens to it, runs the stage sixty times a second, and shows what changed.</summary>
public sealed unsafe class GameWindow : IDesktop, IDisposable
{
    const float Share = 0.92f; // of the screen's height, at most
    const float UsualPace = 60;
    const double SecondsDozedThrough = 2 / 60.0;
    const SDL_WindowFlags Unseen =
        SDL_WindowFlags.SDL_WINDOW_MINIMIZED | SDL_WindowFlags.SDL_WINDOW_OCCLUDED | SDL_WindowFlags.SDL_WINDOW_HIDDEN;

    /// <summary>The computer has slept when the date has moved on so far between two steps.</summary>
    static readonly TimeSpan Sleep = TimeSpan.FromSeconds(5);

    readonly Stage stage;
    readonly string title;
    readonly SKImage? icon;
    readonly Stopwatch watch = Stopwatch.StartNew();
    Surface surface;
    Pace pace;
    DateTime lastLook;
    bool isOpen = true, cardRefuses;

    /// <summary>Throws <see cref="NoDisplayException"/> where no window can be opened.</summary>
    /// <param name="takesAnyCard">Draws through OpenGL even where the processor plays the card, to try that way without one.</param>
    public GameWindow(Stage stage, string title, SKImage? icon = null, bool takesAnyCard = false)
        : this(stage, title, icon, size => Surface.Open(title, size, takesAnyCard)) { }

    internal GameWindow(Stage stage, string title, SKImage? icon, Func<(int Width, int Height), Surface> open)
    {
        (this.stage, this.title, this.icon) = (stage, title, icon);
        if (OperatingSystem.IsLinux()) SetTextToUnicode();
        SystemMemory.ReturnWhatIsFree();
        if (!SDL_Init(SDL_InitFlags.SDL_INIT_VIDEO)) throw new NoDisplayException(SDL_GetError() ?? "no reason given");
        surface = open(StartSize());
        surface.BeganAnew = () => pace = FollowScreen();
        SetIcon();
        pace = FollowScreen();
        stage.Desktop = this;
        stage.Sound.TendCard();
        FitStage();
    }

    /// <summary>Is asked all the time, and says when the window shall come to the front.</summary>
    public Func<bool> IsCalled { get; init; } = () => false;

    /// <summary>"OpenGL" or "processor".</summary>
    public string DrawsWith => surface.Name;

    public string Clipboard
    {
        get => SDL_GetClipboardText() ?? "";
        set => SDL_SetClipboardText(value);
    }

    public string Locale
    {
        get
        {
            int count;
            var locales = SDL_GetPreferredLocales(&count);
            if (locales == null) return "en_US";
            var locale = count == 0 ? "en_US" : $"{ReadText(locales[0]->language)}_{ReadText(locales[0]->country)}".TrimEnd('_');
            SDL_free(locales);
            return locale;
        }
    }

    public bool OpenLink(string address) => SDL_OpenURL(address);

    public void StartTyping() => SDL_StartTextInput(Window);

    public void StopTyping() => SDL_StopTextInput(Window);

    public void Quit() => isOpen = false;

    SDL_Window* Window => surface.Window;

    /// <summary>Nobody takes the pictures of a window that isn't, and some drivers wait until somebody does.</summary>
    bool IsSeen => (SDL_GetWindowFlags(Window) & Unseen) == 0;

    /// <summary>Shows the stage as it is, without letting time pass.</summary>
    public void Draw()
    {
        if (IsSeen) cardRefuses = !surface.Draw(stage);
    }

    /// <summary>Until the player closes the window.</summary>
    public void Run()
    {
        lastLook = stage.Clock.UtcNow;
        var self = GCHandle.Alloc(this);
        SDL_AddEventWatch(&OnHeld, GCHandle.ToIntPtr(self));
        while (isOpen)
        {
            TakeEvents();
            LookForSleep();
            if (isOpen && IsCalled()) ComeForward();
            if (stage.IsPaused)
            {
                SDL_WaitEventTimeout(null, 200);
                continue;
            }

            if (cardRefuses && IsSeen) DrawWithoutCard();
            GoOn();
            var rest = pace.SecondsToRest(watch.Elapsed.TotalSeconds);
            if (stage.IsDozing) SDL_WaitEventTimeout(null, (int)((rest + SecondsDozedThrough) * 1000) + 1);
            else if (rest > 0) SDL_DelayNS((ulong)(rest * 1e9));
        }
        SDL_RemoveEventWatch(&OnHeld, GCHandle.ToIntPtr(self));
        self.Free();
        stage.SayQuitting();
    }

    /// <summary>Some systems let no window take the keyboard by itself: then it at least lies on top, and its button blinks.</summary>
    void ComeForward()
    {
        if ((SDL_GetWindowFlags(Window) & SDL_WindowFlags.SDL_WINDOW_MINIMIZED) != 0) SDL_RestoreWindow(Window);
        SDL_SetWindowAlwaysOnTop(Window, true);
        SDL_SetWindowAlwaysOnTop(Window, false);
        SDL_RaiseWindow(Window);
        if ((SDL_GetWindowFlags(Window) & SDL_WindowFlags.SDL_WINDOW_INPUT_FOCUS) == 0)
            SDL_FlashWindow(Window, SDL_FlashOperation.SDL_FLASH_UNTIL_FOCUSED);
    }

    void LookForSleep()
    {
        var now = stage.Clock.UtcNow;
        // a computer that wakes in another country may learn so only minutes later
        if (now.Minute != lastLook.Minute) TimeZoneInfo.ClearCachedData();
        if (now - lastLook > Sleep)
        {
            surface.WakeUp();
            stage.NeedsDraw = true;
        }
        lastLook = now;
    }

    void GoOn()
    {
        for (var steps = pace.TakeSteps(watch.Elapsed.TotalSeconds); steps > 0 && isOpen; steps--) stage.Step();
        if (stage is { NeedsDraw: true, HoldsPicture: false }) Draw();
    }

    /// <summary>
    /// While the player holds the window by its title or an edge, Windows keeps the loop waiting: the game goes on from here. Where the
    /// card refuses meanwhile, the game stands still: the window can't be replaced in the player's hand.
    /// </summary>
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static SDLBool OnHeld(nint window, SDL_Event* happened)
    {
        if (happened->Type != SDL_EventType.SDL_EVENT_WINDOW_EXPOSED || happened->window.data1 != 1) return true;
        if (GCHandle.FromIntPtr(window).Target is not GameWindow { stage.IsPaused: false, cardRefuses: false } held) return true;
        held.LookForSleep();
        held.FitStage();
        held.GoOn();
        return true;
    }

    public void Dispose()
    {
        stage.Sound.CloseCard();
        surface.Dispose();
        SDL_Quit();
    }

    /// <summary>Half the canvas, or as much of it as the screen can show.</summary>
    static (int Width, int Height) StartSize()
    {
        SDL_Rect screen;
        var height = 960f;
        if (SDL_GetDisplayUsableBounds(SDL_GetPrimaryDisplay(), &screen))
        {
            height = MathF.Min(screen.h * Share, MathF.Max(960, screen.h * 0.8f));
            height = MathF.Min(height, screen.w * Share * 16 / 9);
        }

        // exactly 9:16: one pixel more makes it a tall screen, on which boards grow into room that isn't there
        var step = (int)(height / 16);
        return (9 * step, 16 * step);
    }

    void TakeEvents()
    {
        stage.Sound.TendCard();
        SDL_Event happened;
        while (SDL_PollEvent(&happened))
        {
            if (IsOfReplacedWindow(happened)) continue;
            var input = stage.Input;
            switch ((SDL_EventType)happened.type)
            {
                case SDL_EventType.SDL_EVENT_QUIT: isOpen = false; break;
                case SDL_EventType.SDL_EVENT_LOW_MEMORY: stage.SayMemoryLow(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_PIXEL_SIZE_CHANGED: FitStage(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_EXPOSED: DrawAllAgain(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_DISPLAY_CHANGED:
                case SDL_EventType.SDL_EVENT_DISPLAY_CURRENT_MODE_CHANGED: pace = FollowScreen(); break;
                case SDL_EventType.SDL_EVENT_WINDOW_MINIMIZED: stage.SetPaused(true); break;
                case SDL_EventType.SDL_EVENT_WINDOW_RESTORED: stage.SetPaused(false); break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_GAINED: stage.SetFocus(true); break;
                case SDL_EventType.SDL_EVENT_WINDOW_FOCUS_LOST: stage.SetFocus(false); break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.button == 1:
                    input.Press(Place(happened.button.x, happened.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.button == 1:
                    input.Release(Place(happened.button.x, happened.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_DOWN when happened.button.button == 3:
                    input.PressRight(Place(happened.button.x, happened.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_BUTTON_UP when happened.button.button == 3:
                    input.ReleaseRight(Place(happened.button.x, happened.button.y));
                    break;
                case SDL_EventType.SDL_EVENT_MOUSE_MOTION: input.Move(Place(happened.motion.x, happened.motion.y)); break;
                case SDL_EventType.SDL_EVENT_MOUSE_WHEEL: input.Scroll(happened.wheel.y); break;
                case SDL_EventType.SDL_EVENT_TEXT_INPUT: input.Text(ReadText(happened.text.text)); break;
                case SDL_EventType.SDL_EVENT_KEY_DOWN: TakeKey(happened.key); break;
            }
        }
    }

    /// <summary>Its last words are that it is hidden or has lost the keyboard: the game would stand still in the new one.</summary>
    bool IsOfReplacedWindow(SDL_Event happened) =>
        (SDL_EventType)happened.type is >= SDL_EventType.SDL_EVENT_WINDOW_FIRST and <= SDL_EventType.SDL_EVENT_WINDOW_LAST
            && happened.window.windowID != SDL_GetWindowID(Window);

    void TakeKey(SDL_KeyboardEvent press)
    {
        if (KeyOf(press.key) is not { } key) return;
        var shift = (press.mod & SDL_Keymod.SDL_KMOD_SHIFT) != 0;
        var control = (press.mod & (SDL_Keymod.SDL_KMOD_CTRL | SDL_Keymod.SDL_KMOD_GUI)) != 0;
        if (key != Key.Escape || !press.repeat) stage.Input.PressKey(key, shift, control);
    }

    static Key? KeyOf(SDL_Keycode code) => code switch
    {
        SDL_Keycode.SDLK_ESCAPE => Key.Escape,
        SDL_Keycode.SDLK_AC_BACK => Key.Escape,
        SDL_Keycode.SDLK_RETURN => Key.Enter,
        SDL_Keycode.SDLK_KP_ENTER => Key.Enter,
        SDL_Keycode.SDLK_BACKSPACE => Key.Backspace,
        SDL_Keycode.SDLK_DELETE => Key.Delete,
        SDL_Keycode.SDLK_LEFT => Key.Left,
        SDL_Keycode.SDLK_RIGHT => Key.Right,
        SDL_Keycode.SDLK_UP => Key.Up,
        SDL_Keycode.SDLK_DOWN => Key.Down,
        SDL_Keycode.SDLK_HOME => Key.Home,
        SDL_Keycode.SDLK_END => Key.End,
        SDL_Keycode.SDLK_PAGEUP => Key.PageUp,
        SDL_Keycode.SDLK_PAGEDOWN => Key.PageDown,
        SDL_Keycode.SDLK_TAB => Key.Tab,
        SDL_Keycode.SDLK_A => Key.A,
        SDL_Keycode.SDLK_C => Key.C,
        SDL_Keycode.SDLK_Q => Key.Q,
        SDL_Keycode.SDLK_S => Key.S,
        SDL_Keycode.SDLK_V => Key.V,
        SDL_Keycode.SDLK_X => Key.X,
        SDL_Keycode.SDLK_Y => Key.Y,
        SDL_Keycode.SDLK_Z => Key.Z,
        SDL_Keycode.SDLK_F1 => Key.F1,
        SDL_Keycode.SDLK_F2 => Key.F2,
        SDL_Keycode.SDLK_F3 => Key.F3,
        SDL_Keycode.SDLK_F4 => Key.F4,
        SDL_Keycode.SDLK_F5 => Key.F5,
        SDL_Keycode.SDLK_F12 => Key.F12,
        _ => null,
    };

    /// <summary>On high-density screens the window's units are larger than its pixels.</summary>
    Vector2 Place(float x, float y)
    {
        var density = SDL_GetWindowPixelDensity(Window);
        return stage.Input.FromPixels(x * density, y * density);
    }

    void FitStage()
    {
        int width, height;
        if (SDL_GetWindowSizeInPixels(Window, &width, &height)) stage.Resize(width, height);
        DrawAllAgain();
    }

    void DrawAllAgain()
    {
        surface.Forget();
        stage.NeedsDraw = true;
    }

    Pace FollowScreen()
    {
        var screens = surface.FollowScreen();
        var stepsPerSecond = screens ?? UsualPace;
        stage.Clock.Stride = UsualPace / stepsPerSecond;
        return new(stepsPerSecond, followsScreen: screens != null);
    }

    /// <summary>The card refuses: a new window takes the place of the old one, which can't be drawn into in any other way.</summary>
    void DrawWithoutCard()
    {
        int x, y, width, height;
        SDL_GetWindowPosition(Window, &x, &y);
        SDL_GetWindowSize(Window, &width, &height);
        var state = SDL_GetWindowFlags(Window) & (SDL_WindowFlags.SDL_WINDOW_MAXIMIZED | SDL_WindowFlags.SDL_WINDOW_FULLSCREEN);
        var isTyping = SDL_TextInputActive(Window);
        var refused = surface;
        surface = Surface.OpenWithoutCard(title, state == 0 ? (width, height) : StartSize(), state);
        if (state == 0) SDL_SetWindowPosition(Window, x, y);
        SetIcon();
        if (isTyping) StartTyping();
        refused.Dispose();
        cardRefuses = false;
        pace = FollowScreen();
        FitStage();
    }

    void SetIcon()
    {
        if (icon == null) return;
        using var bitmap = new SKBitmap(new SKImageInfo(icon.Width, icon.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul));
        if (!icon.ReadPixels(bitmap.Info, bitmap.GetPixels(), bitmap.RowBytes, 0, 0)) return;
        var pixels = SDL_CreateSurfaceFrom(
            icon.Width, icon.Height, SDL_PixelFormat.SDL_PIXELFORMAT_ARGB8888, bitmap.GetPixels(), bitmap.RowBytes);
        SDL_SetWindowIcon(Window, pixels);
        SDL_DestroySurface(pixels);
    }

    static string ReadText(byte* text) => Marshal.PtrToStringUTF8((nint)text) ?? "";

    /// <summary>Without it, a title with other than plain letters stays unset.</summary>
    static void SetTextToUnicode() => setlocale(0, "C.UTF-8");

    [DllImport("libc")]
    static extern nint setlocale(int category, string locale);
}

public sealed class NoDisplayException(string reason) : Exception(reason);
