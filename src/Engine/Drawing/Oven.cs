namespace Velmora.Engine;

/// <summary>
/// Bakes pictures. A screen that opens needs a hundred at once: where the frame is only being recorded, so is their painting,
/// and the other cores fill in their pixels. Whatever shows such a picture waits for it only when it is played itself.
/// </summary>
sealed class Oven
{
    const int LargestSide = 4096;

    /// <summary>A picture of more pixels is shared among cores in strips.</summary>
    const int PixelsOfAStrip = 100_000;

    const int LeastWorkers = 4;

    readonly Recording frame = new();
    Recording? recording;

    /// <summary>The pool has a worker for each core. With one or two, a frame's pictures would wait until the music is unpacked.</summary>
    static Oven()
    {
        ThreadPool.GetMinThreads(out var workers, out var ports);
        ThreadPool.SetMinThreads(Math.Max(workers, LeastWorkers), ports);
    }

    /// <summary>From now on pictures are baked aside.</summary>
    /// <param name="recorder">What they are drawn on; null for pictures that nobody shows yet.</param>
    public void BeginFrame(SKCanvas? recorder) => (frame.Canvas, recording) = (recorder, frame);

    /// <summary>Waits for the pictures that the frame shows.</summary>
    public void FinishFrame()
    {
        recording = null;
        foreach (var ingredient in frame.Ingredients) ingredient.Wait();
        frame.Ingredients.Clear();
    }

    public BakedPicture Bake(SKRect area, Vector2 scale, Action<SKCanvas> paint)
    {
        // too large a picture is stretched a little, not cut off; rounding adds a pixel at each end
        scale = Vector2.Min(scale, new Vector2(LargestSide - 2) / new Vector2(area.Width, area.Height));
        // whole pixels, so that a resting picture is copied without being resampled
        float left = MathF.Floor(area.Left * scale.X), top = MathF.Floor(area.Top * scale.Y);
        var width = Math.Max(1, (int)MathF.Ceiling(area.Right * scale.X - left));
        var height = Math.Max(1, (int)MathF.Ceiling(area.Bottom * scale.Y - top));
        var (image, baking) = Bake(width, height, canvas =>
        {
            canvas.Translate(-left, -top);
            canvas.Scale(scale.X, scale.Y);
            paint(canvas);
        });
        return new(image, baking, new(left / scale.X, top / scale.Y, (left + width) / scale.X, (top + height) / scale.Y), scale);
    }

    public (SKImage Image, Task Baking) Bake(int width, int height, Action<SKCanvas> paint)
    {
        var info = new SKImageInfo(width, height, SKImageInfo.PlatformColorType, SKAlphaType.Premul);
        if (recording == null)
        {
            using var surface = SKSurface.Create(info);
            surface.Canvas.Clear(SKColors.Transparent);
            paint(surface.Canvas);
            return (surface.Snapshot(), Task.CompletedTask);
        }

        using var recorder = new SKPictureRecorder();
        var (outer, own) = (recording, new Recording { Canvas = recorder.BeginRecording(info.Rect) });
        recording = own;
        paint(own.Canvas);
        recording = outer;
        var pixels = PixelMemory.Take(info);
        pixels.SetImmutable(); // so that the image shares them
        return (SKImage.FromBitmap(pixels), BakeAside(pixels, recorder.EndRecording(), Task.WhenAll(own.Ingredients)));
    }

    /// <summary>Does work that a painting needs: on another core while paintings are only recorded, otherwise at once.</summary>
    public Task Prepare(Action ingredient)
    {
        if (recording != null) return Task.Run(ingredient);
        ingredient();
        return Task.CompletedTask;
    }

    /// <summary>What is drawn on this canvas next needs that work done.</summary>
    public void WaitFor(Task ingredient, SKCanvas canvas)
    {
        if (ingredient.IsCompleted) return;
        if (recording?.Canvas == canvas) recording.Ingredients.Add(ingredient);
        else ingredient.Wait();
    }

    static Task BakeAside(SKBitmap pixels, SKPicture painting, Task ingredients)
    {
        var (info, start, rowBytes) = (pixels.Info, pixels.GetPixels(), pixels.RowBytes);
        var rows = Math.Max(1, PixelsOfAStrip / info.Width);
        var strips = new Task[(info.Height + rows - 1) / rows];
        for (var i = 0; i < strips.Length; i++)
        {
            var top = i * rows;
            strips[i] = ingredients.ContinueWith(_ => BakeStrip(top), TaskScheduler.Default);
        }
        return Task.WhenAll(strips).ContinueWith(_ => Tidy(), TaskContinuationOptions.ExecuteSynchronously);

        void BakeStrip(int top)
        {
            var strip = info.WithSize(info.Width, Math.Min(rows, info.Height - top));
            using var surface = SKSurface.Create(strip, start + top * rowBytes, rowBytes);
            surface.Canvas.Clear(SKColors.Transparent);
            surface.Canvas.Translate(0, -top);
            surface.Canvas.DrawPicture(painting);
        }

        void Tidy()
        {
            pixels.Dispose();
            painting.Dispose();
        }
    }

    /// <summary>A canvas that only records, and what must be done before that can be played.</summary>
    sealed class Recording
    {
        public SKCanvas? Canvas { get; set; }

        public List<Task> Ingredients { get; } = [];
    }
}
