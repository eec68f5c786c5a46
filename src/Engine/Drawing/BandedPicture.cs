namespace Velmora.Engine;

/// <summary>Draws a stage into memory with all cores: the frame is recorded once, then each core plays its own band of it.</summary>
public sealed class BandedPicture : IDisposable
{
    static readonly int Bands = Math.Clamp(Environment.ProcessorCount, 1, 16);

    readonly SKPictureRecorder recorder = new();

    /// <summary>Into blue, green, red, alpha pixels with so many bytes a row.</summary>
    public void Draw(Stage stage, int width, int height, nint pixels, int rowBytes)
    {
        stage.Draw(recorder.BeginRecording(new(0, 0, width, height), true));
        using var frame = recorder.EndRecording();

        // a little more bands than cores, so that a busy band doesn't leave the others waiting
        var bandHeight = (height + Bands * 2 - 1) / (Bands * 2);
        Parallel.For(0, Bands * 2, band =>
        {
            var top = band * bandHeight;
            var rows = Math.Min(bandHeight, height - top);
            if (rows <= 0) return;
            var info = new SKImageInfo(width, rows, SKColorType.Bgra8888, SKAlphaType.Premul);
            using var surface = SKSurface.Create(info, pixels + top * rowBytes, rowBytes);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(frame);
        });
    }

    public void Dispose() => recorder.Dispose();
}
