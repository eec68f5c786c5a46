using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Drawn things that fill the gaps of a scene.</summary>
static class FurnishingArt
{
    static readonly SKColor DarkWood = Hex("7A4322");
    static readonly SKColor Iron = Hex("3B2A5C");

    public static void Lamp(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(0, 0, 12, 3, Hex("123A3A", 90), blur: 3);
        canvas.Straight(0, 0, 0, -78, 6, Iron);
        canvas.Straight(-0.8f, 0, -0.8f, -78, 2.5f, Hex("7B62B0"));
        canvas.Glow(0, -87, 36, Hex("FFF0A0", 190), Hex("FFD860", 0));
        canvas.Box(Around(0, -87, 17, 22), 4, Iron);
        canvas.Box(Around(0, -98.5f, 21, 4.5f), 2, Iron);
        canvas.Box(Around(0, 0, 14, 5), 2, Iron);
        canvas.Box(Around(0, -87, 11.5f, 16.5f), 3, Colors("FFFBD8 FFC94A"));
    }

    /// <summary>White pickets from left to right, their feet on the ridge.</summary>
    public static void Fence(this SKCanvas canvas, float left, float right, Ridge ground, float height)
    {
        var pitch = height * 0.62f;
        foreach (var rail in new[] { 0.33f, 0.66f })
        {
            float leftY = ground.At(left) - height * rail, rightY = ground.At(right) - height * rail;
            canvas.Straight(left, leftY, right, rightY, height * 0.15f, Hex("B98A62"));
            canvas.Straight(left, leftY - 1, right, rightY - 1, height * 0.1f, Hex("FFF6E4"));
        }
        for (var x = left; x <= right; x += pitch)
        {
            using var place = canvas.At(x, ground.At(x), scale: height / 100);
            using var picket = Svg("M-11 0V-82L0-100L11-82V0Z");
            canvas.ShapeLine(picket, 7, Hex("A87950"));
            canvas.Shape(picket, White, Hex("EBD3B2"));
        }
    }

    /// <summary>A table with a cloth; small things are never laid on the ground.</summary>
    public static void Table(this SKCanvas canvas, float x, float y, float width, float height, SKColor cloth)
    {
        float half = width / 2, top = y - height;
        canvas.Oval(x, y, half * 1.05f, 14, Hex("123A3A", 95), blur: 8);
        foreach (var legX in new[] { x - half + 18, x + half - 18 })
        {
            canvas.Straight(legX, top, legX, y - 6, 20, DarkWood);
            canvas.Straight(legX, top, legX, y - 6, 12, Hex("C98541"));
        }
        canvas.Box(new(x - half, top - 12, x + half, top + 14), 12, DarkWood);
        canvas.Box(new(x - half + 4, top - 9, x + half - 4, top + 9), 9, Colors("F0B873 C98541"));
        Cloth(canvas, x, top, width * 0.86f, height * 0.48f, cloth);
    }

    /// <summary>An arched wooden bridge over a river; (x, y) is the middle between its ends.</summary>
    public static void Bridge(this SKCanvas canvas, float x, float y, float width)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        Rail(canvas, -13);
        const int boards = 16;
        for (var i = 0; i < boards; i++)
        {
            float boardX = -50 + 100f * i / (boards - 1), boardY = ArchAt(boardX);
            canvas.Box(Around(boardX, boardY - 4, 7.4f, 17), 1, DarkWood);
            canvas.Box(Around(boardX, boardY - 4.6f, 6, 15), 1, Colors("F2BE7C D08C48"));
        }
        for (var postX = -50; postX <= 50; postX += 25)
        {
            canvas.Straight(postX, ArchAt(postX) + 4, postX, ArchAt(postX) - 9, 5, DarkWood);
            canvas.Straight(postX, ArchAt(postX) + 4, postX, ArchAt(postX) - 9, 3, Hex("E8A75E"));
        }
        Rail(canvas, -8);
    }

    static float ArchAt(float x) => -16 * (1 - x * x / 2500);

    static void Rail(SKCanvas canvas, float lift)
    {
        using var rail = Svg($"M-50 {lift}Q0 {lift - 32} 50 {lift}");
        canvas.ShapeLine(rail, 5.4f, DarkWood);
        canvas.ShapeLine(rail, 3.2f, Hex("F0B873"));
    }

    /// <summary>Hangs over the front edge in scallops.</summary>
    static void Cloth(SKCanvas canvas, float x, float top, float width, float drop, SKColor color)
    {
        var scallops = (int)MathF.Round(width / 44);
        var pitch = width / scallops;
        canvas.Box(new(x - width / 2, top - 9, x + width / 2, top + drop - 8), 6, color.Lighter(0.25f), color);
        for (var i = 0; i < scallops; i++)
        {
            var middle = x - width / 2 + (i + 0.5f) * pitch;
            canvas.Disc(middle, top + drop - 8, pitch / 2, i % 2 == 0 ? color : color.Lighter(0.7f));
        }
    }
}
