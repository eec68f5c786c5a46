namespace Velmora.Engine;

/// <summary>
/// Draws a stage into memory that still holds its last frame. The frame is recorded once and played, band by band, only where it
/// has changed; much of that is shared among all cores, unless the stage dozes: nobody waits then, and waking them costs a third more.
/// </summary>
public sealed class BandedPicture : IDisposable
{
    /// <summary>For fewer pixels, waking the other cores costs more than it saves.</summary>
    const int PixelsForOneCore = 120_000;

    readonly FrameRecorder recorder = new();
    readonly FrameMarks marks;
    readonly SKSurface?[] bands = new SKSurface?[FrameMarks.Rows];
    readonly List<SKRectI> changed = [];
    readonly Crew crew;
    (int Width, int Height, nint Pixels, int RowBytes) memory;
    SKPicture? frame;

    public BandedPicture() => (marks, crew) = (recorder.Marks, new(bands.Length, PlayBand));

    /// <summary>What the last frame drew anew; each part lies within one band.</summary>
    public IReadOnlyList<SKRectI> Changed => changed;

    /// <summary>Into blue, green, red, alpha pixels with so many bytes a row.</summary>
    public void Draw(Stage stage, int width, int height, nint pixels, int rowBytes)
    {
        var isOtherMemory = memory != (width, height, pixels, rowBytes);
        if (isOtherMemory) Forget();
        memory = (width, height, pixels, rowBytes);
        using (frame = recorder.Record(stage, width, height, isOtherMemory))
        {
            if (marks.FindChanges(changed) > PixelsForOneCore && !stage.IsDozing) crew.DoAll();
            else for (var band = 0; band < bands.Length; band++) PlayBand(band);
        }
    }

    /// <summary>The memory may no longer hold the last frame: the next one is drawn whole.</summary>
    public void Forget()
    {
        foreach (var band in bands) band?.Dispose();
        Array.Clear(bands);
        memory = default;
    }

    public void Dispose()
    {
        Forget();
        recorder.Dispose();
        crew.Dispose();
    }

    void PlayBand(int band)
    {
        foreach (var run in changed)
        {
            if (run.Top != band * marks.CellHeight) continue;
            var info = new SKImageInfo(memory.Width, run.Height, SKColorType.Bgra8888, SKAlphaType.Premul);
            var canvas = (bands[band] ??= SKSurface.Create(info, memory.Pixels + run.Top * memory.RowBytes, memory.RowBytes)).Canvas;
            canvas.Save();
            canvas.Translate(0, -run.Top);
            canvas.ClipRect(run);
            canvas.DrawPicture(frame);
            canvas.Restore();
        }
    }
}
