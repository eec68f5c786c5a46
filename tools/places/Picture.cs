namespace Velmora.Places;

/// <summary>A drawing as a file: sharp in a window of 1440 pixels, and without the see-through margins.</summary>
sealed class Picture : IDisposable
{
    /// <summary>Pixels in a unit of the canvas.</summary>
    public const float Density = 4 / 3f;

    /// <summary>What is fainter than this is nothing but a longer file.</summary>
    const byte Faintest = 3;

    Picture(SKBitmap pixels, SKPointI corner) => (Pixels, Corner) = (pixels, corner);

    public SKBitmap Pixels { get; private init; }

    SKPointI Corner { get; }

    /// <summary>On the canvas that was drawn on.</summary>
    public SKRect Box => SKRect.Create(
        Corner.X / Density, Corner.Y / Density, Pixels.Width / Density, Pixels.Height / Density);

    public static Picture Draw(SKRect area, Action<SKCanvas> draw, SKColor? ground = null)
    {
        var corner = new SKPointI((int)MathF.Floor(area.Left * Density), (int)MathF.Floor(area.Top * Density));
        int right = (int)MathF.Ceiling(area.Right * Density), bottom = (int)MathF.Ceiling(area.Bottom * Density);
        var pixels = new SKBitmap(new SKImageInfo(
            right - corner.X, bottom - corner.Y, SKColorType.Rgba8888, ground == null ? SKAlphaType.Premul : SKAlphaType.Opaque));
        using var canvas = new SKCanvas(pixels);
        canvas.Clear(ground ?? SKColors.Transparent);
        canvas.Translate(-corner.X, -corner.Y);
        canvas.Scale(Density);
        draw(canvas);
        return new(pixels, corner);
    }

    /// <summary>Without the margins that are fainter than that. Null where nothing is left.</summary>
    public Picture? Cropped(byte faintest = Faintest)
    {
        var solid = SKRectI.Empty;
        var bytes = Pixels.GetPixelSpan();
        for (var y = 0; y < Pixels.Height; y++)
        {
            var row = bytes.Slice(y * Pixels.RowBytes, Pixels.Width * 4);
            int left = 0, right = Pixels.Width - 1;
            while (left <= right && row[left * 4 + 3] <= faintest) left++;
            if (left > right) continue;
            while (row[right * 4 + 3] <= faintest) right--;
            var found = new SKRectI(left, y, right + 1, y + 1);
            solid = solid.IsEmpty ? found : SKRectI.Union(solid, found);
        }
        if (solid.IsEmpty) return null;
        var part = new SKBitmap(Pixels.Info.WithSize(solid.Size));
        using (var canvas = new SKCanvas(part)) canvas.DrawBitmap(Pixels, -solid.Left, -solid.Top, SKSamplingOptions.Default);
        return new(part, new(Corner.X + solid.Left, Corner.Y + solid.Top));
    }

    /// <summary>
    /// What has to lie on the ground to make it look like this picture, whatever else lies between. Light that was mixed with the
    /// ground's own colours becomes a veil as thin as possible.
    /// </summary>
    /// <param name="alone">The same drawing without any ground.</param>
    public Picture Over(Picture ground, Picture alone)
    {
        const int rounding = 2;
        var veil = new SKBitmap(Pixels.Info.WithAlphaType(SKAlphaType.Unpremul));
        ReadOnlySpan<byte> wanted = Pixels.GetPixelSpan(), below = ground.Pixels.GetPixelSpan(), paint = alone.Pixels.GetPixelSpan();
        var result = veil.GetPixelSpan();
        Span<float> colors = stackalloc float[3];
        for (var i = 0; i < wanted.Length; i += 4)
        {
            var (alpha, isPaint) = (0f, true);
            for (var c = 0; c < 3; c++)
            {
                int to = wanted[i + c], from = below[i + c];
                alpha = MathF.Max(alpha, to > from ? (to - from) / (255f - from) : to < from ? (from - to) / (float)from : 0);
                isPaint &= MathF.Abs(paint[i + c] + from * (1 - paint[i + 3] / 255f) - to) <= rounding;
            }
            if (isPaint) alpha = MathF.Max(alpha, paint[i + 3] / 255f);
            if (alpha * 255 <= Faintest) continue;
            for (var c = 0; c < 3; c++) colors[c] = (wanted[i + c] - below[i + c] * (1 - alpha)) / alpha;
            for (var c = 0; c < 3; c++) result[i + c] = (byte)Math.Clamp(colors[c] + 0.5f, 0, 255);
            result[i + 3] = (byte)MathF.Ceiling(alpha * 255);
        }
        return new(veil, Corner);
    }

    /// <returns>The file's size in bytes.</returns>
    public long Save(string file, int quality)
    {
        using var map = Pixels.PeekPixels()!;
        using var data = map.Encode(new SKWebpEncoderOptions(SKWebpEncoderCompression.Lossy, quality))!;
        using var stream = File.Create(file);
        data.SaveTo(stream);
        return data.Size;
    }

    public void Dispose() => Pixels.Dispose();
}

static class PictureArt
{
    /// <summary>Where it was drawn.</summary>
    public static void Picture(this SKCanvas canvas, Picture picture) => canvas.DrawBitmap(picture.Pixels, picture.Box, SKSamplingOptions.Default);
}
