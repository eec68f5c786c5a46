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

    public static CardTarget? TryOpen(int width, int height) => HiddenCard.TryOpen(width, height) is { } card ? new(card) : null;

    public void Draw(Stage stage) => card.Draw(stage);

    public void Dispose() => card.Dispose();
}
