/*
 * Paints one building, fresh or worn, on the canvas it is handed. StorkDome moves the origin to
 * the foot and works from back to front: towers, hall, the drum with its small arches, then the
 * cupola. The worn flag goes down to the helpers, which pick colours or leave details out by it.
 * Arch and Cupola draw around a local origin, so they serve at several sizes.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A market hall under a golden dome. Without its gold, storks live on it.</summary>
static class StorkDomeArt
{
    const string Onion = "M-92 0C-140-50-124-118-66-146Q-18-168 0-214Q18-168 66-146C124-118 140-50 92 0Z";

    static readonly SKColor Wall = Hex("FFE3CC"), Tile = Hex("22A7AE");

    /// <summary>It is 430 wide and 478 high; (x, y) is the middle of its foot.</summary>
    public static void StorkDome(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        using (canvas.Weathered(isWorn))
        {
            // Towers go first: their bands reach inwards to 186 - 26 = 160, and the hall's wall,
            // 164 to each side, covers that edge.
            foreach (var side in new[] { -1, 1 }) Tower(canvas, side * 186, isWorn);
            Hall(canvas, isWorn);
            canvas.Box(new(-88, -268, 88, -218), 8, Wall.Lighter(0.3f), Wall.Mix(Sunlight.Plum, 0.2f));
            for (var i = -3; i <= 3; i++) Arch(canvas, i * 23, -224, 13, 28, isWorn);
            canvas.Box(new(-100, -276, 100, -262), 7, Tile.Lighter(0.4f), Tile);
            using (canvas.At(0, -272)) Cupola(canvas, isWorn);
        }
        if (!isWorn)
        {
            canvas.Spark(-46, -392, 34, White);
            return;
        }
        canvas.Thing("dove", 4, -484, 54);
        canvas.Hay(0, -446, 66);
    }

    static void Hall(SKCanvas canvas, bool isWorn)
    {
        canvas.Box(new(-164, -196, 164, 0), 6, Wall.Lighter(0.4f), Wall, Hex("F0A898"));
        canvas.Box(new(60, -196, 164, 0), 6, Sunlight.Plum.WithAlpha(26));
        // These stand 18 apart and are 13 wide, which leaves gaps of 5. The cornice comes after
        // them and covers their feet.
        for (var x = -162; x <= 162; x += 18) canvas.Box(Around(x, -208, 13, 24), 6, Wall.Lighter(0.4f), Hex("F0A898"));
        canvas.Box(new(-172, -202, 172, -186), 8, Tile.Lighter(0.45f), Tile);
        foreach (var x in new[] { -124, 124 })
        {
            Arch(canvas, x, -96, 40, 62, isWorn);
            Arch(canvas, x, 0, 46, 76, isWorn);
        }
        canvas.Box(new(-86, -226, 86, 0), 8, Tile.Lighter(0.35f), Tile, Tile.Mix(Sunlight.Plum, 0.3f));
        // The tiles overrun the panel, so they are clipped to it; the frame after them is not.
        using (canvas.Inside(new SKRect(-86, -226, 86, 0), 8))
            canvas.EightStarTiles(new(-75, -214, 90, 10), 25, Tile, Hex("FFE3A8"));
        canvas.BoxLine(new(-86, -226, 86, 4), 8, 5, Hex("FFE9B8"));
        Arch(canvas, 0, 0, 116, 186, isWorn);
        if (!isWorn) InnerHall(canvas);
        canvas.Box(new(-104, -8, 104, 9), 4, White, Hex("F0B8A0"));
    }

    /// <summary>Behind the first arch there is another, and a lamp between them.</summary>
    static void InnerHall(SKCanvas canvas)
    {
        // The lamp hangs clear of the inner arch: its ball, around -134, reaches down to -126, and
        // the arch's tip is at -6 - 112 = -118.
        canvas.Glow(0, -84, 62, Hex("FFFBE0"), Hex("FFF0B0", 0));
        Arch(canvas, 0, -6, 62, 112, isDark: false);
        canvas.Straight(0, -176, 0, -140, 2.5f, Hex("A8503C"));
        canvas.Ball(0, -134, 8, White, Hex("FF9A3E"));
        canvas.Body("M-14-8L-30 0H30L14-8Z", Hex("D83E62"));
    }

    /// <summary>
    /// The sides rise straight to 0.56 of the height, then two mirrored curves meet in a point at
    /// the top. At 116 by 186 the straight part ends at 104, and the control points bulge to 64,
    /// past the half width of 58. The fill comes after the line and covers its inner part.
    /// </summary>
    static void Arch(SKCanvas canvas, float x, float foot, float width, float height, bool isDark)
    {
        using var place = canvas.At(x, foot);
        var (half, spring) = (width / 2, -height * 0.56f);
        using var arch = Svg($"M{-half} 0V{spring}C{-half * 1.1f} {-height * 0.8f} {-half * 0.3f} {-height * 0.84f} 0 {-height}" +
            $"C{half * 0.3f} {-height * 0.84f} {half * 1.1f} {-height * 0.8f} {half} {spring}V0Z");
        canvas.ShapeLine(arch, width * 0.12f, White.WithAlpha(190));
        canvas.Shape(arch, isDark ? Colors("3A2458 6A4A78") : Colors("FF9A4A FFC85A FFF3B4"));
    }

    static void Tower(SKCanvas canvas, float x, bool isWorn)
    {
        using var place = canvas.At(x, 0);
        canvas.Box(new(-19, -296, 19, 0), 4, Wall.Lighter(0.5f), Wall, Hex("EFA596"));
        canvas.Box(new(5, -296, 19, 0), 4, Sunlight.Plum.WithAlpha(44));
        foreach (var y in new[] { -300, -214 }) canvas.Box(new(-26, y, 26, y + 13), 6, Tile.Lighter(0.45f), Tile);
        Arch(canvas, 0, -230, 18, 44, isWorn);
        using var top = canvas.At(0, -298, scale: 0.24f);
        Cupola(canvas, isWorn);
    }

    static void Cupola(SKCanvas canvas, bool isWorn)
    {
        using var onion = Svg(Onion);
        canvas.Shape(onion, isWorn ? Colors("FFE0C8 E0A898") : Colors("FFF6B8 FFD650 FFB02E E67A3A"));
        // The clip lets the ribs start below the foot, at y 4, and the shade spill past the side
        // without leaving the onion. The ball sits across the tip, so it has to wait until the
        // clip has ended.
        using (canvas.Inside(onion))
        {
            foreach (var bend in new[] { -150, -78, 0, 78, 150 })
            {
                using var rib = Svg($"M{bend * 0.55f} 4C{bend * 0.9f}-60 {bend * 0.7f}-130 0-200");
                canvas.ShapeLine(rib, 5, isWorn ? Hex("A87080") : Hex("B8502C", 110));
            }
            if (!isWorn) canvas.Glow(-48, -96, 74, Hex("FFFFE8", 230));
            canvas.Oval(118, -60, 50, 110, Hex("B8305A", 110), blur: 22);
        }
        if (isWorn) return;
        canvas.Ball(0, -212, 9, GoldThread.Lighter(0.4f), Hex("E08A28"));
    }
}
