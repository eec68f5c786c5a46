/*
 * Draws a trader's tent, a carpet on the ground and a sack of spice. TraderTent paints from back
 * to front: inner wall, Wares, Curtain and pole on both sides, Patch, and Roof last, which hides
 * their upper ends. Its flag isWorn decides between an open tent with goods and a closed, patched
 * one with a lowered peak. CarpetRoll and BrassBead draw small parts for goods and roof.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What traders of the desert unpack: a tent, carpets, heaps of spice.</summary>
static class TraderTentArt
{
    static readonly SKColor Cream = Hex("FFF0D0"), Wood = Hex("C98250");

    /// <summary>An open tent, 340 wide and 320 high. While nobody trades, its cloth sags and its curtain is drawn.</summary>
    public static void TraderTent(this SKCanvas canvas, float x, float y, SKColor cloth, bool isWorn)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(16, 2, 164, 16, Sunlight.Plum.WithAlpha(120), blur: 9);
        // Opened after the ground shadow, which therefore stays outside of it; what follows, roof
        // included, is drawn inside.
        using var faded = canvas.Weathered(isWorn);
        canvas.Box(new(-142, -182, 142, 0), 8, isWorn ? Colors("4A3064 6A4874") : Colors("6A2458 A8385E D8604E"));
        if (!isWorn) Wares(canvas);
        foreach (var side in new[] { -1, 1 })
        {
            Curtain(canvas, side, cloth, isWorn);
            canvas.Rod(side * 146, -206, side * 146, 0, 11, Wood);
        }
        if (isWorn)
        {
            Patch(canvas, -70, -66, 10);
            Patch(canvas, 48, -112, -8);
        }
        Roof(canvas, cloth, isWorn ? 46 : 0);
    }

    static void Patch(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Box(Around(0, 0, 50, 46), 4, Hex("F7C98E"));
        canvas.DashedBox(Around(0, 0, 42, 38), 3, 3, Hex("8A3C5C"));
    }

    static void Wares(SKCanvas canvas)
    {
        canvas.Glow(0, -130, 110, Hex("FFE79A", 240), Hex("FFC060", 0));
        foreach (var y in new[] { -112, -8 }) canvas.Box(new(-116, y, 116, y + 10), 4, Wood.Lighter(0.3f), Wood.Mix(Sunlight.Plum, 0.3f));
        foreach (var (ware, left) in new[] { ("teapot", -66), ("mantelpiece-clock", -14), ("violin", 38), ("top-hat", 78) })
            canvas.Thing(ware, left, -138, 50);
        SKColor[] dyes = [Hex("E8466A"), Hex("2FA7B4"), Hex("F5A83A"), Hex("8A5CD0"), Hex("3FB07A")];
        for (var i = 0; i < 4; i++) canvas.CarpetRoll(-66 + i * 44, -64, 22, dyes[i]);
        // This row starts half a roll further left, so its rolls sit below the gaps of the upper
        // one. The dyes are shifted by two, 2 3 4 0 1 against 0 1 2 3, so that rolls that touch
        // differ in colour.
        for (var i = 0; i < 5; i++) canvas.CarpetRoll(-88 + i * 44, -28, 22, dyes[(i + 2) % 5]);
    }

    /// <summary>
    /// Drawn for the right half; a side of -1 mirrors it to the left through the scale. A drawn
    /// curtain reaches x = 0, where both halves meet; an open one is gathered to a waist at (128,
    /// -84).
    /// </summary>
    static void Curtain(SKCanvas canvas, int side, SKColor cloth, bool isDrawn)
    {
        using var place = canvas.At(0, 0);
        canvas.Scale(side, 1);
        using var fall = Svg(isDrawn ? "M150-182H0V-6Q70 8 150-2Z" : "M150-200H62Q84-110 128-84Q112-40 118 0H152Z");
        canvas.Shape(fall, cloth.Lighter(0.3f), cloth, cloth.Mix(Sunlight.Plum, 0.25f));
        using var clip = canvas.Inside(fall);
        for (var fold = 10; fold < 150; fold += 28) canvas.Straight(fold, -180, 90 + fold * 0.4f, 0, 6, Sunlight.Plum.WithAlpha(60));
        // The strap starts at 112, but the clip is still active and cuts it off at the cloth's
        // edge, at 128.
        if (!isDrawn) canvas.Straight(112, -84, 156, -84, 10, GoldThread);
    }

    /// <summary>
    /// Sag lowers the peak and the slopes but not the eaves: with 46 the peak goes from -312 to
    /// -266, while the edge stays at -200.
    /// </summary>
    static void Roof(SKCanvas canvas, SKColor cloth, float sag)
    {
        const int stripes = 9;
        canvas.Box(new(-150, -196, 150, -160), 0, Sunlight.Plum.WithAlpha(120), Sunlight.Plum.Clear());
        for (var i = 0; i < stripes; i++)
        {
            // As nine is odd, both outer stripes take the tent's own colour. Neighbours compute
            // their common edge from the same x, so the seams close.
            float left = -170 + i * 340f / stripes, right = left + 340f / stripes, middle = (left + right) / 2;
            var color = i % 2 == 0 ? cloth : Cream;
            using var stripe = Svg($"M0 {-312 + sag}Q{left * 0.32f} {-232 + sag} {left} -200V-180" +
                $"Q{middle} -152 {right} -180V-200Q{right * 0.32f} {-232 + sag} 0 {-312 + sag}Z");
            canvas.Shape(stripe, color.Lighter(0.3f), color, color.Mix(Sunlight.Plum, 0.1f + 0.03f * i));
            // The scallop has its ends at -180 and its control point at -152, so its lowest point
            // is -166, just where the bead hangs.
            canvas.BrassBead(middle, -166, 6);
        }
        canvas.BrassBead(0, -312 + sag, 11);
    }

    public static void BrassBead(this SKCanvas canvas, float x, float y, float radius) =>
        canvas.Ball(x, y, radius, GoldThread.Lighter(0.4f), Hex("E08A28"));

    /// <summary>The end of a rolled carpet.</summary>
    static void CarpetRoll(this SKCanvas canvas, float x, float y, float radius, SKColor dye)
    {
        canvas.Ball(x, y, radius, dye.Lighter(0.35f), dye.Mix(Sunlight.Plum, 0.35f));
        foreach (var share in new[] { 0.72f, 0.4f, 0.12f })
            canvas.OvalLine(x, y, radius * share, radius * share, 2.5f, Cream.WithAlpha(210));
    }

    /// <summary>A carpet on the ground; turn it by a few degrees, as nobody lays them straight.</summary>
    public static void Kilim(this SKCanvas canvas, float x, float y, float width, float turn, SKColor dye, SKColor second)
    {
        using var flat = canvas.At(x, y);
        // Scale before turn: the carpet turns in its own plane and is flattened afterwards, as a
        // thing on the ground looks. The other way round, a flattened picture would be tilted.
        canvas.Scale(width / 200, width / 200 * 0.42f);
        canvas.RotateDegrees(turn);
        canvas.Box(new(-98, -58, 106, 70), 6, Sunlight.Plum.WithAlpha(110));
        for (var fringe = -60; fringe <= 60; fringe += 8) canvas.Straight(-110, fringe, 110, fringe, 3, Cream);
        canvas.Box(Around(0, 0, 204, 128), 4, dye.Lighter(0.2f), dye);
        canvas.BoxLine(Around(0, 0, 180, 104), 2, 8, second);
        canvas.BoxLine(Around(0, 0, 162, 86), 2, 3, Cream);
        foreach (var (left, size) in new[] { (-48, 44), (0, 58), (48, 44) })
        {
            using var diamond = canvas.At(left, 0, 45);
            canvas.Box(Around(0, 0, size * 0.8f, size * 0.8f), 2, Cream);
            canvas.Box(Around(0, 0, size * 0.62f, size * 0.62f), 2, second);
            canvas.Box(Around(0, 0, size * 0.26f, size * 0.26f), 2, GoldThread);
        }
    }

    /// <summary>A sack with a cone of spice, taller than the trader dares to sneeze at.</summary>
    public static void SpiceSack(this SKCanvas canvas, float x, float y, float width, SKColor spice)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(8, 0, 56, 10, Sunlight.Plum.WithAlpha(130), blur: 6);
        canvas.Body("M-44-52Q-60-4-34 2Q0 10 34 2Q60-4 44-52Z", Hex("D8A27C"));
        canvas.Body("M-43-56Q-26-78-9-106Q0-118 9-106Q26-78 43-56Q0-34-43-56Z", spice);
        // Seeded by x, so a sack keeps its grains whenever it is drawn again in the same place.
        var chance = new Random((int)x);
        for (var i = 0; i < 40; i++)
        {
            // The root makes up for the cone's growing width; without it the grains would crowd at
            // the tip. A random 0.25 gives down = 0.5, so y = -77 and at most 18 to either side.
            var down = MathF.Sqrt(chance.NextSingle());
            var grain = i % 2 == 0 ? spice.Lighter(0.5f) : spice.Mix(Sunlight.Plum, 0.4f);
            canvas.Disc((chance.NextSingle() * 2 - 1) * 36 * down, -106 + 58 * down, 1.6f, grain);
        }
        using SKPath rim = Svg("M-46-56Q0-32 46-56"), stripe = Svg("M-49-24Q0-4 49-24");
        canvas.ShapeLine(stripe, 7, spice.Mix(Hex("D8A27C"), 0.3f));
        canvas.ShapeLine(rim, 13, Hex("B87A62"));
        using (canvas.At(-1, -3)) canvas.ShapeLine(rim, 8, Hex("F2C89C"));
    }
}
