/*
 * Paints the strawberry house from back to front, in coordinates whose origin is the doorstep.
 * BerryHouse opens a layer, lets Chimney, Seeds, Roof and Door draw into it around the wall, adds
 * four plants and closes the layer, which mutes the colours of a worn house in one go. The same
 * flag goes to each helper, where it puts out lights, drops a leaf or darkens the door.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A house that is a strawberry: its seeds are windows, its leaves the roof, and its stalk the chimney.</summary>
static class BerryHouseArt
{
    static readonly SKColor Cream = Hex("FFF0D8"), Leaf = Hex("58B868"), Wood = Hex("C98A5E");
    /// <summary>
    /// BerryPlant uses the position in this array to pick a set of leaves, and a plant has four
    /// sets, so a fifth tone would run out of range.
    /// </summary>
    static readonly SKColor[] Greens = Colors("2E7E78 48A078 7CC480 C4E492");
    static readonly SKPath Walls = Svg("M0-352C120-366 212-326 212-232C212-140 158-58 122 0H-122C-158-58-212-140-212-232C-212-326-120-366 0-352Z");
    static readonly SKPath Seed = Svg("M0-30C13-22 21-8 21 7A21 21 0 0 1-21 7C-21-8-13-22 0-30Z");

    /// <summary>(x, y) is its doorstep. It is 450 wide and 470 high.</summary>
    public static void BerryHouse(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(8, 0, 160);
        using var dusty = new SKPaint { ColorFilter = isWorn ? ColorChange.Mute(0.52f, 0.94f, 0.86f, 0.86f) : null }; // still a strawberry
        // Without a filter this layer changes nothing. Whatever is drawn after its Restore, such
        // as the nest and the cobweb, keeps its full colours.
        canvas.SaveLayer(dusty);
        // The stalk starts at -330, below the top of the wall at -352, so the wall has to come
        // later to cover its root.
        Chimney(canvas, isWorn);
        using (var paint = new SKPaint { IsAntialias = true })
        {
            paint.Shader = SKShader.CreateRadialGradient(new(-90, -250), 400, Colors("FFA08A FF5560 E52C50 A81A52 6A1650"), SKShaderTileMode.Clamp);
            canvas.DrawPath(Walls, paint);
        }
        canvas.Oval(-132, -236, 22, 46, White.WithAlpha(110), blur: 10);
        Seeds(canvas, isWorn);
        Roof(canvas, isWorn);
        Door(canvas, isWorn);
        // Outer plants come first and the inner ones stand 2 lower, in front of them. Adding 80
        // keeps the sort positive, since a negative remainder can't index the plants: -106 gives
        // 27.
        foreach (var side in (int[])[-150, 146, -106, 108]) canvas.BerryPlant(side, 8 - Math.Abs(side) / 20, 74, side / 2 + 80, Greens, Hex("F0324E"));
        canvas.Restore();
        if (!isWorn) return;
        canvas.Thing("nest-with-eggs", 24, -440, 62);
        canvas.Cobweb(-98, -120, 64, 20);
    }

    static void Chimney(SKCanvas canvas, bool isCold)
    {
        using var stalk = Svg("M0-330Q-4-390 22-424");
        canvas.Rod(stalk, 40, Leaf.Mix(Hex("2A8060"), 0.3f));
        canvas.Oval(25, -432, 23, 9, Hex("2E4A50"));
        if (isCold) return;
        foreach (var (x, y, radius) in ((int, int, int)[])[(28, -446, 14), (44, -462, 19)])
            canvas.Glow(x, y, radius, White, White.WithAlpha(200), White.Clear());
    }

    /// <summary>In rows that give way to each other. The wall is round: towards its sides one sees them ever narrower.</summary>
    static void Seeds(SKCanvas canvas, bool isDark)
    {
        // Keeps the glow of the outer windows from spilling over the edge of the wall.
        using var clip = canvas.Inside(Walls);
        foreach (var (y, reach, angles) in ((int, int, int[])[])
            [(-250, 214, [-73, 73]), (-190, 205, [-50, -17, 17, 50]), (-128, 178, [-68, -34, 0, 34, 68]), (-62, 140, [-53, 53])])
            foreach (var angle in angles)
            {
                // The sine places a seed across the wall and the cosine narrows it: 50 degrees at
                // a reach of 205 lands at about 157, with 0.68 of the full width. The added 0.1
                // stops seeds near the rim from vanishing.
                var (side, width) = MathF.SinCos(float.DegreesToRadians(angle));
                using var place = canvas.At(side * reach, y, side * 9);
                canvas.Scale(width * 0.9f + 0.1f, 1);
                // The outermost seeds are too narrow for windows, and a window at angle 0 would
                // reach into the door frame.
                if (angle is 0 or 68 or -68 or 73 or -73) Dimple(canvas);
                else SeedWindow(canvas, isDark);
            }
    }

    static void Dimple(SKCanvas canvas)
    {
        canvas.Oval(1, 3, 12, 18, Hex("8A1048", 110), blur: 2);
        canvas.Oval(0, 1, 7, 12, Hex("FFD87A"));
        canvas.Oval(-2, -2, 3, 6, Hex("FFF6C8"));
    }

    static void SeedWindow(SKCanvas canvas, bool isDark)
    {
        if (!isDark) canvas.Glow(0, 0, 62, Hex("FFD870", 200));
        canvas.RoundedShape(Seed, 17, Hex("A81A4E"), Hex("FF8A80"));
        canvas.RoundedShape(Seed, 8, Cream, Hex("E8A878"));
        canvas.Shape(Seed, isDark ? Colors("3A2A5C 5A4A78") : Colors("FFFCE0 FFE080 FFB440"));
        canvas.Straight(0, -26, 0, 26, 3.4f, Wood);
        canvas.Straight(-19, 6, 19, 6, 3.4f, Wood);
    }

    static void Roof(SKCanvas canvas, bool isWilted)
    {
        using var leaf = Svg("M-26-6C-62 30-62 110 0 168C62 110 62 30 26-6Z");
        using var rib = Svg("M0 4Q5 80 0 146M0 44L-26 62M0 44L26 62M0 82L-24 98M0 82L24 98");
        // The flattest leaves come first, so the steeper ones lie on top. Positive turns swing to
        // the left, where the lighter green goes.
        foreach (var (turn, length) in ((int, float)[])[(82, 1.18f), (-82, 1.18f), (50, 1.1f), (-50, 1.1f), (17, 0.8f), (-18, 0.86f)])
        {
            // Losing this one leaves a gap just left of the middle.
            if (isWilted && turn == 17) continue;
            using var place = canvas.At(0, -352, turn);
            canvas.Scale(isWilted ? 0.7f : 1, length);
            canvas.ShapeLine(leaf, 7, Sunlight.Plum.WithAlpha(90), blur: 4);
            canvas.Shape(leaf, Leaf.Mix(Hex("F4FF9C"), turn > 0 ? 0.5f : 0.15f), Leaf, Hex("2A8068"));
            canvas.ShapeLine(rib, 4, Hex("E8FFB0", 130));
        }
    }

    static void Door(SKCanvas canvas, bool isClosed)
    {
        canvas.Box(new(-76, -9, 76, 9), 8, Cream, Hex("C898A8"));
        using var frame = Svg("M-44-6V-62A44 44 0 0 1 44-62V-6Z");
        canvas.RoundedShape(frame, 14, Cream, Hex("E0A890"));
        canvas.Shape(frame, isClosed ? Colors("6A4A68 4A3458") : Colors("6FD0A0 2E9A80"));
        canvas.Straight(0, -104, 0, -8, 3, Hex("1E6A68", 120));
        canvas.Disc(0, -72, 16, isClosed ? Colors("3A2A5C") : Colors("FFFCE0 FFC84A"));
        canvas.Disc(30, -42, 5, Hex("FFE08A"));
    }
}
