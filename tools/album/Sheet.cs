/*
 * Thumbnail fits a screen into a cell of 270 by 480, and Save lays such cells out under their
 * names in one PNG grid, drawing them unscaled, so that a larger picture would run over its
 * neighbours.
 */
namespace Velmora.Album;

/// <summary>All screens side by side, small.</summary>
static class Sheet
{
    const int Width = 270, Height = 480, Label = 30, Gap = 12, Columns = 8;

    public static SKImage Thumbnail(SKImage image)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Width, Height));
        // The smaller ratio keeps the whole image visible: 1080 by 2400 gives min(0.25, 0.2), so
        // 216 by 480 with 27 free on either side.
        var scale = MathF.Min(Width / (float)image.Width, Height / (float)image.Height);
        float width = image.Width * scale, height = image.Height * scale;
        var place = SKRect.Create((Width - width) / 2, (Height - height) / 2, width, height);
        surface.Canvas.DrawImage(image, place, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return surface.Snapshot();
    }

    public static void Save(string file, (string Name, SKImage? Picture)[] pages)
    {
        // At least one column, since an empty list would otherwise divide by zero below.
        var columns = Math.Max(1, Math.Min(Columns, pages.Length));
        // Rounds up: 17 pages in 8 columns take 3 rows.
        var rows = (pages.Length + columns - 1) / columns;
        using var surface = SKSurface.Create(new SKImageInfo(
            columns * (Width + Gap) + Gap, Math.Max(1, rows) * (Height + Label + Gap) + Gap));
        var canvas = surface.Canvas;
        canvas.Clear(new(0x2A, 0x1E, 0x3A));
        using var face = SKTypeface.FromFile(Path.Combine(Assets.FindContent(), "fonts", "Baloo2_800ExtraBold.ttf"));
        using var font = new SKFont(face, 19);
        using var ink = new SKPaint { Color = SKColors.White, IsAntialias = true };
        for (var i = 0; i < pages.Length; i++)
        {
            float x = Gap + i % columns * (Width + Gap), y = Gap + i / columns * (Height + Label + Gap);
            canvas.Save();
            // Cuts a long name off at its cell; the clip has to be lifted before the picture is
            // drawn beneath.
            canvas.ClipRect(SKRect.Create(x, y, Width, Label));
            canvas.DrawText(pages[i].Name, x, y + 20, SKTextAlign.Left, font, ink);
            canvas.Restore();
            if (pages[i].Picture is { } picture) canvas.DrawImage(picture, x, y + Label, SKSamplingOptions.Default);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }
}
