/*
 * Paints the hut around its doorstep, either whole or worn, by one flag that ForestHut hands on to
 * its helpers. The parts go on from back to front: the chimney before the thatch, which hides its
 * foot, and the walls before the windows and the door that sit on them. The round window comes
 * last because it lies on the straw. Coordinates count from the doorstep with y negative upwards,
 * so the caller moves the canvas there first.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A small house under a large hat of thatch. The middle of its doorstep is the origin.</summary>
static class ForestHutArt
{
    static readonly SKColor Timber = Hex("9A5A38");

    public static void ForestHut(this SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(0, 0, 190, 24, Shadow.WithAlpha(130), blur: 12);
        Chimney(canvas, isWorn);
        Walls(canvas);
        foreach (var x in (int[])[-92, 92]) FlowerWindow(canvas, x, isWorn);
        Door(canvas, isWorn);
        Thatch(canvas, isWorn);
        canvas.ForestWindow(Around(4, -236, 54, 54), 27, !isWorn);
    }

    static void Chimney(SKCanvas canvas, bool isWorn)
    {
        using var place = canvas.At(108, -300, 5);
        canvas.Body("M-26 60V-50H26V60Z", Hex("B0A0C4"));
        canvas.Body("M-34-46Q-36-68-30-68H30Q36-68 34-46Z", Hex("C4B4D4"));
        if (isWorn) canvas.Leaves(2, -92, 84, 60, 26, Hex("6CBC50")); // a young tree has moved in
    }

    static void Walls(SKCanvas canvas)
    {
        canvas.Body("M-140-4Q-152-100-132-190H132Q152-100 140-4Z", Hex("F8DDA8"));
        foreach (var x in (int[])[-134, -54, 54, 134]) canvas.Body($"M{x - 8}-190H{x + 8}L{x + 9} 0H{x - 9}Z", Timber);
        canvas.Box(new(-140, -176, 140, -104), 0, Hex("5C2450", 150), Hex("5C2450", 0)); // the roof's shadow
        // The square keeps the remainder from being negative left of the door: for x = -134, 17956
        // % 7 is 1, so the stone gets 35. Stones come after the timbers and cover the feet of
        // those at the corners.
        foreach (var x in (int[])[-134, -104, -78, 78, 106, 136]) canvas.FoxWoodsStone(x, -6, 34 + x * x % 7, Hex("B4A4CC"));
    }

    static void FlowerWindow(SKCanvas canvas, float x, bool isWorn)
    {
        canvas.ForestWindow(Around(x, -84, 46, 54), 10, !isWorn);
        if (isWorn)
        {
            using var shutter = canvas.At(x + 20, -66, 16);
            canvas.Body("M-14-30H14V30H-14Z", Hex("9A7C88"));
            return;
        }
        canvas.Box(Around(x, -44, 66, 14), 5, Hex("D0783E"), Hex("8A4030"));
        // Even steps give pink balls at -54, odd ones green balls 5 higher. In C# -3 % 2 is -1, so
        // without Abs the left side would sink instead.
        for (var i = -3; i <= 3; i++) canvas.Ball(x + i * 9, -54 - Math.Abs(i % 2) * 5, 7, i % 2 == 0 ? Hex("FF6F9E") : Hex("6CC04E"));
    }

    static void Door(SKCanvas canvas, bool isWorn)
    {
        canvas.Body("M-58 12Q-62-2-46-4H46Q62-2 58 12Q0 20-58 12Z", Hex("C4B4D8"));
        canvas.Body("M-42-2V-88Q-40-130 0-132Q40-130 42-88V-2Z", Hex("8A4A34"));
        canvas.Body("M-33-2V-84Q-32-120 0-122Q32-120 33-84V-2Z", isWorn ? Hex("7A5C70") : Hex("E8583E"));
        foreach (var x in (int[])[-11, 11]) canvas.Straight(x, -112, x, -6, 2.5f, Hex("6A2038", 120));
        if (isWorn) canvas.BoardedUp(0, 10, 90, 250);
        else canvas.ForestWindow(Around(0, -88, 20, 24), 10, true);
        canvas.Disc(21, -50, 5, GoldThread);
    }

    static void Thatch(SKCanvas canvas, bool isWorn)
    {
        using var roof = Svg("M-8-418Q18-442 44-414Q66-300 212-176Q232-142 198-132Q150-150 106-126Q60-152 0-130Q-60-152-108-126Q-150-150-198-132Q-232-142-212-176Q-76-290-8-418Z");
        canvas.Body(roof, isWorn ? Hex("A89080") : Hex("F2A43A"));
        using var clip = canvas.Inside(roof);
        var random = new Random(6);
        for (var i = 0; i < 620; i++)
        {
            float x = random.Next(-220, 220), y = -430 + i * 0.5f;
            // Each straw points at (16, -560), above the ridge, so together they spread like a
            // fan. At i = 180 y is -340; with x = -204 both arguments are 220 and the turn is 45
            // degrees.
            using var straw = canvas.At(x, y, float.RadiansToDegrees(MathF.Atan2(16 - x, y + 560)));
            canvas.Oval(0, 0, 2.4f, 26, Hex(i % 3 > 0 ? "FFE79A" : "A04A34", 100));
        }
        canvas.ShapeLine(roof, 16, Hex("8A3A3C", 120), blur: 7);
        foreach (var (x, y, width) in ((int, int, int)[])[(-150, -172, 110), (-112, -216, 70), (168, -164, 90)])
            canvas.Leaves(x, y, width, width * 0.45f, 17, Hex("6CBC50")); // ivy
        // The roof's clip still holds here, so the hole and its rafters cannot stick out of the
        // thatch.
        if (isWorn) Hole(canvas);
    }

    static void Hole(SKCanvas canvas)
    {
        canvas.Body("M60-290L96-268L128-226L104-200L70-214L44-250Z", Hex("3A2458"));
        foreach (var x in (int[])[66, 96]) canvas.Straight(x, -300, x + 26, -190, 8, Timber);
    }
}
