namespace Velmora.Engine;

/// <summary>
/// Draws picture files. Unpacking one takes up to a whole frame, so the oven has it done on another core, and hardly larger than it
/// shows. The small ones that were used last are kept: a scene with thirty trees reads one.
/// A damaged file is named once, and counts as missing from then on.
/// </summary>
public sealed class PictureFiles : IDisposable
{
    const int Budget = 8_000_000; // bytes
    const int PixelsOfALargeFile = 1_000_000;

    /// <summary>At its full size, so many cores share it.</summary>
    const int PartsOfALargeFile = 4;

    /// <summary>Shown larger than this, a large file is unpacked whole: only then can the cores share it.</summary>
    const float LargestShrunkShare = 0.55f;

    /// <summary>Shown this small, a large file is kept as the small ones are.</summary>
    const float SmallShare = 0.3f;

    readonly Stage stage = Stage.Current;
    readonly Oven oven = Stage.Current.Pictures.Oven;
    readonly Dictionary<string, SKSizeI> sizes = [];
    readonly HashSet<string> damaged = [];
    readonly List<Unpacked> kept = []; // the last used last
    int keptBytes;

    public static PictureFiles Current => Stage.Current.Single<PictureFiles>();

    /// <summary>In pixels. Null where there is no such file, or it is no picture.</summary>
    public SKSizeI? SizeOf(string file)
    {
        if (damaged.Contains(file)) return null;
        if (sizes.TryGetValue(file, out var known)) return known;
        using var codec = Open(file);
        return codec == null ? null : sizes[file] = codec.Info.Size;
    }

    /// <returns>False where there is no such file, or it is no picture.</returns>
    public bool Draw(SKCanvas canvas, string file, SKRect box, SKPaint? paint = null)
    {
        if (SizeOf(file) is not { } size) return false;
        var isLarge = size.Width * size.Height > PixelsOfALargeFile;
        var share = ShareShown(canvas.TotalMatrix, box, size);
        if (isLarge && share > LargestShrunkShare) share = 1;
        if (!isLarge) share = MathF.Pow(2, MathF.Ceiling(MathF.Log2(share))); // in halves, so that near sizes share their pixels
        if ((TakeKept(file, share) ?? Unpack(file, share)) is not { } picture) return false;

        oven.WaitFor(picture.Filling, canvas);
        canvas.DrawImage(picture.Image, box, new SKSamplingOptions(SKFilterMode.Linear), paint);
        if (isLarge && share > SmallShare) picture.Image.Dispose();
        else Keep(picture);
        return true;
    }

    public void Dispose()
    {
        foreach (var picture in kept) picture.Image.Dispose();
        kept.Clear();
    }

    static float ShareShown(SKMatrix toPixels, SKRect box, SKSizeI size)
    {
        var across = box.Width * new Vector2(toPixels.ScaleX, toPixels.SkewY).Length() / size.Width;
        var down = box.Height * new Vector2(toPixels.SkewX, toPixels.ScaleY).Length() / size.Height;
        var share = MathF.Max(across, down);
        return share > 0.98f ? 1 : MathF.Max(share, 0.05f);
    }

    SKCodec? Open(string file)
    {
        if (stage.Assets.ReadBytes(file) is not { } bytes) return null;
        using var data = SKData.CreateCopy(bytes);
        var codec = SKCodec.Create(data);
        if (codec == null) GiveUp(file);
        return codec;
    }

    /// <returns>False where that was known.</returns>
    bool GiveUp(string file)
    {
        if (!damaged.Add(file)) return false;
        Log.Error($"\"{file}\" is damaged.");
        return true;
    }

    /// <summary>Damage behind a sound beginning shows only while unpacking, when the paintings have already counted on the file.</summary>
    void PaintAgainWithout(string file) => stage.Post(() =>
    {
        if (GiveUp(file)) stage.PaintAllAgain();
    });

    Unpacked? Unpack(string file, float share)
    {
        if (Open(file) is not { } codec) return null;
        var size = codec.GetScaledDimensions(share);
        var pixels = PixelMemory.Take(new(size.Width, size.Height, SKImageInfo.PlatformColorType, SKAlphaType.Premul));
        pixels.SetImmutable(); // so that the image shares them
        var image = SKImage.FromBitmap(pixels);
        // how see-through a row is may be told by the one above it, which a part that begins here doesn't know
        var canBeSplit = share == 1 && codec.EncodedFormat == SKEncodedImageFormat.Webp && codec.Info.IsOpaque;
        var parts = canBeSplit && size.Width * size.Height > PixelsOfALargeFile ? PartsOfALargeFile : 1;
        var rows = (size.Height / parts + 2) & ~1; // a part begins on an even row
        var filling = Enumerable.Range(0, parts).Select(part =>
        {
            var own = part == 0 ? codec : Open(file)!;
            var strip = SKRectI.Intersect(pixels.Info.Rect, SKRectI.Create(0, part * rows, size.Width, rows));
            return oven.Prepare(() =>
            {
                if (!Fill(pixels, strip, own, isWhole: parts == 1)) PaintAgainWithout(file);
            });
        });
        return new(
            file, share, image, Task.WhenAll(filling).ContinueWith(_ => pixels.Dispose(), TaskContinuationOptions.ExecuteSynchronously));
    }

    /// <returns>False where the file is damaged: the strip is empty then.</returns>
    static bool Fill(SKBitmap pixels, SKRectI strip, SKCodec codec, bool isWhole)
    {
        using var reading = codec;
        var (info, start) = (pixels.Info.WithSize(strip.Size), pixels.GetPixels() + strip.Top * pixels.RowBytes);
        var result = codec.GetPixels(info, start, pixels.RowBytes, isWhole ? SKCodecOptions.Default : new(strip));
        if (result == SKCodecResult.Success) return true;
        using var spoilt = new SKPixmap(info, start, pixels.RowBytes);
        spoilt.Erase(SKColors.Transparent);
        return false;
    }

    Unpacked? TakeKept(string file, float share)
    {
        var place = kept.FindLastIndex(picture => picture.Share == share && picture.File == file);
        return place < 0 ? null : TakeAt(place);
    }

    Unpacked TakeAt(int place)
    {
        var picture = kept[place];
        kept.RemoveAt(place);
        keptBytes -= picture.Image.Info.BytesSize;
        return picture;
    }

    /// <summary>A recorded painting holds on to the pixels that it needs.</summary>
    void Keep(Unpacked picture)
    {
        kept.Add(picture);
        keptBytes += picture.Image.Info.BytesSize;
        while (keptBytes > Budget) TakeAt(0).Image.Dispose();
    }

    /// <param name="Filling">Until it has ended, the image has no pixels.</param>
    sealed record Unpacked(string File, float Share, SKImage Image, Task Filling);
}
