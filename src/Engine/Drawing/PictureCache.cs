namespace Velmora.Engine;

/// <summary>Something drawn once: the image, the part of the node's space it covers, and its pixels per unit.</summary>
sealed class BakedPicture(SKImage image, Task baking, SKRect area, Vector2 scale)
{
    public SKImage Image { get; } = image;

    /// <summary>Until it has ended, the image has no pixels.</summary>
    public Task Baking { get; } = baking;

    /// <summary>No other picture has it.</summary>
    public uint Number { get; } = image.UniqueId;

    /// <summary>With y down and the origin in the middle of the box.</summary>
    public SKRect Area { get; } = area;

    public Vector2 Scale { get; } = scale;

    public long LastUsed { get; set; }

    int users;
    bool isForgotten;

    public void Take() => users++;

    /// <summary>The last user of a picture that the cache has forgotten frees it; a recorded frame keeps the pixels it needs.</summary>
    public void GiveBack()
    {
        users--;
        FreeIfUnwanted();
    }

    public void Forget()
    {
        isForgotten = true;
        FreeIfUnwanted();
    }

    void FreeIfUnwanted()
    {
        if (isForgotten && users <= 0) Image.Dispose();
    }

    public long Bytes => (long)Image.Width * Image.Height * 4;
}

/// <summary>Keeps what was drawn, by its looks, and lets go of what nobody has shown for a while.</summary>
sealed class PictureCache(Clock clock) : IDisposable
{
    const long Budget = 64_000_000;
    const int FramesKept = 120;

    readonly Dictionary<PictureKey, BakedPicture> pictures = [];
    long bytes, sortedInFrame = -1;

    public Oven Oven { get; } = new();

    public BakedPicture Get(in PictureKey key, SKRect area, Action<SKCanvas> paint)
    {
        if (!pictures.TryGetValue(key, out var picture))
        {
            picture = Oven.Bake(area, new(key.ScaleX, key.ScaleY), paint);
            picture.LastUsed = clock.Frame; // or it would be the first to go
            pictures[key] = picture;
            bytes += picture.Bytes;
            if (bytes > Budget && sortedInFrame != clock.Frame) LetGo();
        }
        picture.LastUsed = clock.Frame;
        return picture;
    }

    public void ForgetAll()
    {
        foreach (var picture in pictures.Values) picture.Forget();
        pictures.Clear();
        bytes = 0;
    }

    public void Dispose()
    {
        foreach (var picture in pictures.Values) picture.Image.Dispose();
        pictures.Clear();
    }

    /// <summary>Once in a frame is enough, however many pictures it makes: none grows old meanwhile.</summary>
    void LetGo()
    {
        sortedInFrame = clock.Frame;
        foreach (var (key, picture) in pictures.OrderBy(pair => pair.Value.LastUsed).ToArray())
        {
            if (bytes < Budget * 3 / 4 || picture.LastUsed > clock.Frame - FramesKept) return;
            pictures.Remove(key);
            bytes -= picture.Bytes;
            picture.Forget();
        }
    }
}

/// <summary>What makes two kept pictures the same.</summary>
readonly record struct PictureKey(object Look, float Width, float Height, float ScaleX, float ScaleY, float Gray, bool IsTurned);
