/*
 * Renders the level backgrounds to image files. Themes maps a theme's number to its Background
 * values; Make and MakeAll write each one as a large and a small WebP into the content folder,
 * while Preview puts one theme on a PNG sheet for looking at. Each picture comes from Picture.Draw
 * and is then saved, or drawn twice on the sheet at a smaller scale. Level sketches a board over
 * the sheet's lower row only, so nothing of it reaches the saved backgrounds.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The hundred backgrounds that levels bring: twenty themes of five, "BG_1" to "BG_100".</summary>
static class Backgrounds
{
    /// <summary>
    /// InTheme is both the number of columns on the sheet and the step between the themes' file
    /// numbers, so a longer array would run into the next theme's names.
    /// </summary>
    const int InTheme = 5, Quality = 80;
    const string Folder = "out/places";

    /// <summary>By the number of their theme in the sources' themes.tsv. Each has a folder of its own here.</summary>
    static readonly Dictionary<int, Background[]> Themes = new()
    {
        [1] = SunnyMeadow.All,
        [2] = SeasideDays.All,
        [3] = AutumnLane.All,
        [4] = SugarHills.All,
        [5] = BlossomGarden.All,
        [6] = SnowyPeaks.All,
        [7] = FireflyForest.All,
        [8] = GoldenDesert.All,
        [9] = CoralSea.All,
        [10] = LavenderDusk.All,
        [11] = CloudIslands.All,
        [12] = CityLights.All,
        [13] = ParrotTreetops.All,
        [14] = CrystalCave.All,
        [15] = CosyRooms.All,
        [16] = StarrySpace.All,
        [17] = IslandBreeze.All,
        [18] = WinterStories.All,
        [19] = HarvestTime.All,
        [20] = RainbowCountry.All,
    };

    /// <summary>The five of a theme as they are, and below them behind a level.</summary>
    public static void Preview(int theme)
    {
        Directory.CreateDirectory(Folder);
        const float scale = 0.4f, width = Stage.CanvasWidth * scale, tall = SceneFrame.Height * scale, usual = Stage.CanvasHeight * scale;
        using var surface = SKSurface.Create(new SKImageInfo((int)(InTheme * width), (int)(tall + usual)));
        foreach (var (i, background) in Themes[theme].Index())
        {
            using var picture = Picture.Draw(SceneFrame.Whole, background.Draw, SKColors.Black);
            // The scene begins at SceneFrame.Top, so moving it by the negative of that brings its
            // upper edge to the sheet's y = 0.
            using (surface.Canvas.At(i * width, -SceneFrame.Top * scale, scale: scale)) surface.Canvas.Picture(picture);
            // Here the same tall picture is placed by its own y = 0. The clip cuts what lies
            // beyond a usual canvas, which would otherwise run over the row above.
            using var below = surface.Canvas.Inside(SKRect.Create(i * width, tall, width, usual));
            using var place = surface.Canvas.At(i * width, tall, scale: scale);
            surface.Canvas.Picture(picture);
            Level(surface.Canvas);
        }
        using var image = surface.Snapshot();
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        File.WriteAllBytes($"{Folder}/backgrounds-{theme}.png", data.ToArray());
    }

    /// <summary>All, and the one behind the calendar's puzzles.</summary>
    public static void MakeAll()
    {
        foreach (var theme in Themes.Keys) Make(theme);
        Make(CalendarDay.Picture, "BackgroundCalendar");
    }

    public static void Make(int theme)
    {
        // Theme 5 with i = 2 gives (5 - 1) * 5 + 2 + 1 = 23: the order within a theme's array
        // decides the file names. A theme that is not in the dictionary throws at the lookup.
        foreach (var (i, background) in Themes[theme].Index()) Make(background, $"Background{(theme - 1) * InTheme + i + 1}");
    }

    static void Make(Background background, string name)
    {
        var file = Path.Combine(Assets.FindContent(), AreaPictures.Folder, name);
        using var large = Picture.Draw(SceneFrame.Whole, background.Draw, SKColors.Black);
        large.Save($"{file}.webp", Quality);
        // Rounds down to whole pixels: at a density of 1.5, a width of 100.5 would be 150.75
        // pixels, is cut to 150 and comes back as 100.
        var width = MathF.Floor(AreaPictures.SmallBackground.X * Picture.Density) / Picture.Density; // a pixel covered in part would be a dark line
        using var small = Picture.Draw(SKRect.Create(width, AreaPictures.SmallBackground.Y), background.DrawSmall, SKColors.Black);
        small.Save($"{file}Small.webp", Quality);
    }

    /// <summary>Tiles, covered ones, the rack and the props, about as a level has them.</summary>
    static void Level(SKCanvas canvas)
    {
        for (var row = 0; row < 6; row++)
        {
            for (var column = 0; column < 6; column++)
            {
                // Leaves five gaps, at row and column (0, 0), (1, 2), (2, 4), (4, 1) and (5, 3);
                // row 3 stays full.
                if ((row + column * 3) % 7 == 0) continue;
                var tile = Around(182 + column * 143, 480 + row * 143, 132, 140);
                // Row times column leaves 1 when divided by 3 for seven of the 31 tiles, such as
                // (1, 1) and (2, 5); those get the darker colour of covered ones.
                using var ivory = new SKPaint { Color = (row * column) % 3 == 1 ? Hex("8A7CA8") : Hex("FFF6E2"), IsAntialias = true };
                canvas.DrawRoundRect(tile, 26, 26, ivory);
            }
        }
        using var velvet = new SKPaint { Color = Hex("4A2A7A"), IsAntialias = true };
        canvas.DrawRoundRect(Around(540, 1460, 1000, 170), 40, 40, velvet);
        canvas.DrawRoundRect(Around(540, 90, 390, 110), 40, 40, velvet);
        using var candy = new SKPaint { Color = Hex("3F8CF0"), IsAntialias = true };
        for (var i = 0; i < 4; i++) canvas.DrawRoundRect(Around(180 + i * 240, 1700, 190, 190), 46, 46, candy);
    }
}
