namespace Velmora.Engine;

/// <summary>Something whose text a player can read; a driver finds it by that text.</summary>
public interface IShowsText
{
    string ShownText { get; }
}

/// <summary>
/// Plays the game without a window, for tests and tools: time passes at once, taps go where a player would tap.
/// What can't be done, because the node isn't there or something covers it, throws and says so.
/// </summary>
public sealed class StageDriver : IDisposable
{
    readonly string? temporaryData;

    /// <summary>
    /// An empty text as data folder gives the game a new one, deleted at the end; options that name none use the player's own.
    /// </summary>
    public StageDriver(StageOptions? options = null)
    {
        options ??= new StageOptions { Now = new DateTime(2026, 5, 4, 10, 0, 0), Seed = 1 };
        if (options.Data == "") options = options with { Data = temporaryData = Directory.CreateTempSubdirectory("velmora-").FullName };
        Stage = new(options) { IsDriven = true };
        Stage.LineLogged += Lines.Add;
    }

    /// <summary>After every frame.</summary>
    public event Action? Stepped;

    public Stage Stage { get; }

    /// <summary>Everything logged so far.</summary>
    public List<LogLine> Lines { get; } = [];

    public IEnumerable<string> Errors => Lines.Where(line => line.Level == LogLevel.Error).Select(line => line.Text);

    public void Advance(float seconds)
    {
        for (var frames = MathF.Round(seconds * 60); frames > 0; frames -= Stage.Clock.Stride) Step();
    }

    public void AdvanceFrames(int count = 1)
    {
        for (; count > 0; count--) Step();
    }

    /// <summary>Until the condition holds, at most so many seconds of the game.</summary>
    public void AdvanceUntil(Func<bool> condition, float limit = 30, string what = "the condition")
    {
        for (var frames = limit * 60; frames > 0; frames -= Stage.Clock.Stride)
        {
            if (condition()) return;
            Step();
        }
        if (!condition()) throw new DriverException($"{what} did not come true within {limit} s. On stage: {Describe()}");
    }

    public Node Find(string name) =>
        Active().FirstOrDefault(node => node.Name == name)
            ?? throw new DriverException($"No active node is named \"{name}\". On stage: {Describe()}");

    public Node FindText(string text) =>
        Active().FirstOrDefault(node => node is IShowsText shows && shows.ShownText.Contains(text, StringComparison.Ordinal))
        ?? throw new DriverException(
            $"Nothing shows \"{text}\". On stage: {string.Join(" | ", Active().OfType<IShowsText>().Select(shows => shows.ShownText))}");

    public bool Shows(string text) =>
        Active().Any(node => node is IShowsText shows && shows.ShownText.Contains(text, StringComparison.Ordinal));

    public void Tap(string name) => Tap(Find(name));

    public void TapText(string text) => Tap(FindText(text));

    /// <summary>Taps the middle of a node, which must be what a finger there would hit, as soon as that counts.</summary>
    public void Tap(Node node)
    {
        var place = node.ToCanvas(node.BoxCenter);
        var hit = Stage.Input.HitTest(place);
        if (hit == null || !(hit.IsBelow(node) || node.IsBelow(hit)))
            throw new DriverException(
                $"{node.Name} can't be tapped at {place}: {(hit == null ? "nothing takes taps there" : $"{hit.Name} covers it")}.");
        var pressed = hit.SelfAndAncestors().FirstOrDefault(part => part is IPressable);
        AdvanceUntil(() => pressed == null || Stage.Input.Counts(pressed), 1, $"{node.Name} being in reach long enough");
        Tap(place);
    }

    public void Tap(Vector2 canvasPoint)
    {
        Stage.Input.Press(canvasPoint);
        Step();
        Stage.Input.Release(canvasPoint);
        Step();
    }

    public void Drag(Vector2 from, Vector2 to, float seconds = 0.2f)
    {
        Stage.Input.Press(from);
        Step();
        var frames = Math.Max(2, (int)(seconds * 60));
        for (var i = 1; i <= frames; i++)
        {
            Stage.Input.Move(Vector2.Lerp(from, to, i / (float)frames));
            Step();
        }
        Stage.Input.Release(to);
        Step();
    }

    public void Type(string text)
    {
        Stage.Input.Text(text);
        Step();
    }

    public void Press(Key key, bool shift = false, bool control = false)
    {
        Stage.Input.PressKey(key, shift, control);
        Step();
    }

    public void Escape() => Press(Key.Escape);

    /// <summary>What the player would see, at the size of the window.</summary>
    public SKImage TakePicture()
    {
        var info = new SKImageInfo((int)Stage.WindowSize.X, (int)Stage.WindowSize.Y, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        using var surface = SKSurface.Create(info);
        // a few times, because pictures are drawn anew when they have come to rest
        for (var i = 0; i < 6; i++) Stage.Draw(surface.Canvas);
        return surface.Snapshot();
    }

    public void SavePicture(string path)
    {
        using var image = TakePicture();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        using var file = File.Create(path);
        data.SaveTo(file);
    }

    public void Dispose()
    {
        Stage.Dispose();
        if (temporaryData != null) Directory.Delete(temporaryData, recursive: true);
    }

    void Step()
    {
        Stage.Assets.WaitForReads();
        Stage.Step();
        Stepped?.Invoke();
    }

    IEnumerable<Node> Active() => Stage.Root.Descendants().Where(node => node.ActiveInTree);

    string Describe() => string.Join(", ", Active().Select(node => node.Name).Distinct().Take(60));
}

public sealed class DriverException(string message) : Exception(message);
