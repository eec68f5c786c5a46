namespace Velmora.Benchmarks;

interface ITarget : IDisposable
{
    string Name { get; }

    void Draw(Stage stage);
}

/// <summary>As the window does it without a graphics card, into memory.</summary>
sealed class ProcessorTarget(int width, int height) : ITarget
{
    readonly SKBitmap pixels = new(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Premul));
    readonly BandedPicture bands = new();

    public string Name => "processor";

    public void Draw(Stage stage) => bands.Draw(stage, width, height, pixels.GetPixels(), pixels.RowBytes);

    public void Dispose()
    {
        bands.Dispose();
        pixels.Dispose();
    }
}

/// <summary>Through OpenGL in a hidden window, where there is a display; also when only software plays the card.</summary>
sealed class CardTarget : ITarget
{
    readonly HiddenCard card;

    CardTarget(HiddenCard card) => this.card = card;

    public string Name => card.IsSoftware ? "soft GL" : "OpenGL";

    /// <param name="fillsPixels">False: the card gets all its orders and pictures, but draws none. That is the game's part, ten times sooner.</param>
    public static CardTarget? TryOpen(int width, int height, bool fillsPixels = true)
    {
        if (HiddenCard.TryOpen(width, height, DriverMeter.Wrap) is not { } card) return null;
        if (!fillsPixels) HiddenCard.FillNothing();
        return new(card);
    }

    public void Draw(Stage stage) => card.Draw(stage);

    public void Dispose() => card.Dispose();
}
