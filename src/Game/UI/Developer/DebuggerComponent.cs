using System.Globalization;
using Velmora.Game.Puzzle;

namespace Velmora.Game.UI;

/// <summary>Where the developers' window opens by itself when the game starts.</summary>
public enum DebuggerActiveWindowType { AlwaysOpen, OnlyOpenWhenDevelopment, OnlyOpenInEditor, AlwaysClose }

/// <summary>
/// The developers' window: what the game logs, what it runs on, and a page of operations that bring about what somebody wants to try.
/// Collapsed it shows the frames of a second. In a developer build F1 opens and closes it, and so do enough taps on the version in the
/// settings.
/// </summary>
public sealed class DebuggerComponent : FrameworkComponent
{
#if DEVELOPER
    public static bool IsDeveloperBuild => true;
#else
    public static bool IsDeveloperBuild => false;
#endif

    const DebuggerActiveWindowType ActiveWindowType = DebuggerActiveWindowType.AlwaysClose;
    const int AboveEverything = 30_000, LinesKept = 200;

    readonly List<(string Path, Func<Node> Make)> pages = [];
    readonly Queue<LogLine> lines = new();
    readonly FrameCounter counter = new();
    DeveloperButton? icon;
    DebuggerWindow? window;
    bool isActive;

    public DebuggerComponent()
    {
        Stretch = true;
        SortOrder = AboveEverything;
        RegisterDebuggerWindow("Console", () => new ConsoleWindow(lines));
        RegisterDebuggerWindow("Information/System", () => new InformationWindow(InformationWindow.System));
        RegisterDebuggerWindow("Information/Environment", () => new InformationWindow(InformationWindow.Environment));
        RegisterDebuggerWindow("Other/Operations", () => new OperationsWindow());
        ActiveWindow = ActiveWindowType switch
        {
            DebuggerActiveWindowType.AlwaysOpen => true,
            DebuggerActiveWindowType.OnlyOpenWhenDevelopment or DebuggerActiveWindowType.OnlyOpenInEditor => IsDeveloperBuild,
            _ => false,
        };
        Stage.Current.LineLogged += Remember;
        if (IsDeveloperBuild) Stage.Current.Input.KeyPressed += OnKey;
    }

    /// <summary>On screen, collapsed or not.</summary>
    public bool ActiveWindow
    {
        get => isActive;
        set
        {
            isActive = value;
            Show();
        }
    }

    /// <summary>The window itself, not only the button that opens it.</summary>
    public bool ShowFullWindow
    {
        get => window != null;
        set
        {
            if (value == ShowFullWindow) return;
            window?.Destroy();
            window = value ? Add(new DebuggerWindow(pages, () => ShowFullWindow = false)) : null;
            Show();
        }
    }

    /// <summary>Features may bring pages of their own; each is made when it is first looked at.</summary>
    public void RegisterDebuggerWindow(string path, Func<Node> make) => pages.Add((path, make));

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (isActive) counter.Count();
    }

    public override void Shutdown() => Stage.Current.LineLogged -= Remember;

    void Show()
    {
        if (isActive) icon ??= Add(MakeIcon());
        if (icon != null) icon.Active = isActive && window == null;
        if (window != null) window.Active = isActive;
    }

    DeveloperButton MakeIcon() => new(() => counter.Rate.ToString("0.00", CultureInfo.InvariantCulture), () => ShowFullWindow = true)
    {
        Name = "DeveloperIcon", Size = new(150, 100), Anchor = Anchors.TopLeft, Position = new(175, -250),
    };

    void OnKey(Key key)
    {
        if (key == Key.F2) DavoZuzad_LevelTypePanel.Open();
        if (key != Key.F1) return;
        ShowFullWindow = !(isActive && ShowFullWindow);
        ActiveWindow = ShowFullWindow;
    }

    void Remember(LogLine line)
    {
        if (lines.Count == LinesKept) lines.Dequeue();
        lines.Enqueue(line);
    }

    /// <summary>Twice a second, so that the number can be read.</summary>
    sealed class FrameCounter
    {
        DateTime since;
        int frames;

        public double Rate { get; private set; }

        public void Count()
        {
            frames++;
            var now = Stage.Current.Clock.UtcNow;
            var seconds = (now - since).TotalSeconds;
            if (seconds < 0.5) return;
            Rate = frames / seconds;
            (since, frames) = (now, 0);
        }
    }
}
