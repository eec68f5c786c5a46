namespace Velmora.Engine;

/// <summary>
/// Bakes pictures. A screen that opens needs a hundred at once: where the frame is only being recorded, so is their painting,
/// and the other cores fill in their pixels until the frame is played.
/// </summary>
sealed class Oven : IDisposable
{
    const int LargestSide = 4096;

    /// <summary>A picture of more pixels is shared among cores in strips.</summary>
    const int PixelsOfAStrip = 100_000;

    readonly List<(SKBitmap Pixels, SKPicture Painting)> baking = [];
    readonly List<Task> strips = [];
    Recording? recording;

    /// <summary>While set, a picture has its pixels only after <see cref="Finish"/>.</summary>
    public bool BakesAside { get; set; }

    public BakedPicture Bake(SKRect area, Vector2 scale, Action<SKCanvas> paint)
    {
        // whole pixels, so that a resting picture is copied without being resampled
        float left = MathF.Floor(area.Left * scale.X), top = MathF.Floor(area.Top * scale.Y);
        var width = Math.Clamp((int)MathF.Ceiling(area.Right * scale.X - left), 1, LargestSide);
        var height = Math.Clamp((int)MathF.Ceiling(area.Bottom * scale.Y - top), 1, LargestSide);
        var image = Bake(width, height, canvas =>
        {
            canvas.Translate(-left, -top);
            canvas.Scale(scale.X, scale.Y);
            paint(canvas);
        });
        return new(image, new(left / scale.X, top / scale.Y, (left + width) / scale.X, (top + height) / scale.Y), scale);
    }

    /// <param name="showsOthers">It draws pictures that may still be baking.</param>
    public SKImage Bake(int width, int height, Action<SKCanvas> paint, bool showsOthers = false)
    {
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        if (!BakesAside)
        {
            using var surface = SKSurface.Create(info);
            surface.Canvas.Clear(SKColors.Transparent);
            paint(surface.Canvas);
            return surface.Snapshot();
        }

        using var recorder = new SKPictureRecorder();
        var (outer, own) = (recording, new Recording(recorder.BeginRecording(info.Rect), []));
        recording = own;
        paint(own.Canvas);
        recording = outer;
        var (pixels, painting) = (new SKBitmap(info), recorder.EndRecording());
        if (showsOthers) Finish();
        baking.Add((pixels, painting));
        var rows = Math.Max(1, PixelsOfAStrip / width);
        var ingredients = Task.WhenAll(own.Ingredients);
        for (var top = 0; top < height; top += rows) BakeStrip(pixels, painting, top, Math.Min(rows, height - top), ingredients);
        pixels.SetImmutable(); // so that the image shares them
        return SKImage.FromBitmap(pixels);
    }

    /// <summary>Does work that a painting needs: on another core while paintings are only recorded, otherwise at once.</summary>
    public Task Prepare(Action ingredient)
    {
        if (recording != null) return Task.Run(ingredient);
        ingredient();
        return Task.CompletedTask;
    }

    /// <summary>What is drawn on this canvas next needs that work done. A recorded painting waits only when it is baked.</summary>
    public void WaitFor(Task ingredient, SKCanvas canvas)
    {
        if (recording?.Canvas == canvas) recording.Ingredients.Add(ingredient);
        else ingredient.Wait();
    }

    public void Finish()
    {
        if (baking.Count == 0) return;
        Task.WaitAll(strips);
        strips.Clear();
        foreach (var (pixels, painting) in baking)
        {
            pixels.Dispose();
            painting.Dispose();
        }
        baking.Clear();
    }

    public void Dispose() => Finish();

    void BakeStrip(SKBitmap pixels, SKPicture painting, int top, int rows, Task ingredients)
    {
        var (info, start, rowBytes) = (pixels.Info.WithSize(pixels.Width, rows), pixels.GetPixels(), pixels.RowBytes);
        strips.Add(ingredients.ContinueWith(_ =>
        {
            using var surface = SKSurface.Create(info, start + top * rowBytes, rowBytes);
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(painting);
        }, TaskScheduler.Default));
    }

    sealed record Recording(SKCanvas Canvas, List<Task> Ingredients);
}
