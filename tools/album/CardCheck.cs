namespace Velmora.Album;

/// <summary>
/// Draws pages both ways: frame by frame through OpenGL, as a window with a graphics card does, and once by the processor. Names those that
/// differ by more than how the two smooth an edge, and keeps both their pictures.
/// </summary>
static class CardCheck
{
    const int Width = 540, Height = 960;

    /// <summary>Pictures are drawn anew when they have come to rest.</summary>
    const int FramesToRest = 6;

    /// <summary>Where a square of the page differs by more shades on average, a picture is missing or stands elsewhere.</summary>
    const int Side = 30, MostShades = 4;

    /// <summary>Everything that is drawn in a way of its own: long lists, clips, particles, turned and grey pictures, texts of all scripts.</summary>
    static readonly string[] Usual =
    [
        "hud-everything", "level-elements", "level-fireworks", "popup-buy-prop", "shop-scrolling", "cards-single", "league-list",
        "merge-busy", "dig-temple-1", "kitchen-rush", "progress-garden", "story-dialogue", "text-languages-1", "stage-shapes",
    ];

    public static int Run(string[] names, string folder)
    {
        Directory.CreateDirectory(folder);
        var pages = AlbumPages.Named(names.Length > 0 ? names : Usual);
        if (names.Length == 0) pages = Array.FindAll(pages, page => Usual.Contains(page.Name));
        var differing = 0;
        foreach (var page in pages)
        {
            using var card = HiddenCard.TryOpen(Width, Height) ?? throw new NoDisplayException("OpenGL can't be had here");
            using var driver = new StageDriver();
            driver.Stage.Resize(Width, Height);
            driver.Stepped += () =>
            {
                if (driver.Stage.NeedsDraw) card.Draw(driver.Stage);
            };
            page.Show(driver);
            driver.Advance(page.Seconds);
            for (var i = 0; i < FramesToRest; i++) card.Draw(driver.Stage);
            using var byCard = card.TakePicture(Width, Height);
            using var image = driver.TakePicture();
            using var byProcessor = SKBitmap.FromImage(image);
            var worst = WorstPart(byCard, byProcessor);
            Console.WriteLine($"{page.Name,-30} {worst,5:0.0}");
            if (worst <= MostShades) continue;
            differing++;
            Save(byCard, Path.Combine(folder, $"{page.Name}-card.png"));
            Save(byProcessor, Path.Combine(folder, $"{page.Name}-processor.png"));
        }
        Console.WriteLine($"{differing} of {pages.Length} pages look otherwise when a graphics card draws them{(differing > 0 ? $": see {folder}" : "")}");
        return differing == 0 ? 0 : 1;
    }

    /// <summary>By how many shades the two differ on average, where they differ most.</summary>
    static double WorstPart(SKBitmap first, SKBitmap second)
    {
        ReadOnlySpan<byte> one = first.GetPixelSpan(), other = second.GetPixelSpan();
        var sums = new long[Width / Side * (Height / Side)];
        for (var i = 0; i < one.Length; i++)
        {
            int x = i / 4 % Width, y = i / 4 / Width;
            sums[y / Side * (Width / Side) + x / Side] += Math.Abs(one[i] - other[i]);
        }
        return sums.Max() / (Side * Side * 3.0); // the fourth byte is always full
    }

    static void Save(SKBitmap picture, string file)
    {
        using var data = picture.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes(file, data.ToArray());
    }
}
