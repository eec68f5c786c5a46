/*
 * Paints the cider press house from back to front, in a frame whose origin is the doorstep, so
 * heights are negative. The entry method sets the frame and the fading, then hands the canvas to
 * one painter for each part: screw, wall, roof, basin, door. The order matters, since later parts
 * hide the ends of earlier ones. The broken state is passed to each painter and changes colours,
 * tilts pieces or leaves them out.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A house that is a cider press: light falls between its staves, and its screw goes through the roof.</summary>
static class ScrewPressHouseArt
{
    const float Radius = 158, Eaves = -236;

    static readonly SKColor Wood = Hex("EC8C48"), Teal = Hex("2FA8A0"), Stone = Hex("F2DCC0"), Juice = Hex("FFB62E");
    static readonly SKColor[] Copper = Colors("FFD9A8 E8875A 94485E"), Night = Colors("5A4680 34205A");

    /// <summary>It is 430 wide and 480 high; (x, y) is its doorstep.</summary>
    public static void ScrewPressHouse(this SKCanvas canvas, float x, float y, bool isBroken)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(10, -6, 200);
        // The fading starts after the ground shadow and lasts to the end of the method, so it
        // takes in the parts below but not the shadow.
        using var faded = canvas.Fading(isBroken);
        // The shaft reaches down to about -302 while the roof's top is at about -356, so the roof
        // must come later to hide its foot.
        Screw(canvas, isBroken);
        Staves(canvas, isBroken);
        using (canvas.At(0, 0, isBroken ? -3 : 0)) Roof(canvas, isBroken);
        Basin(canvas, isBroken);
        Door(canvas, isBroken);
    }

    /// <summary>Two lanterns hang from its bar, and the prize apple sits on top.</summary>
    static void Screw(SKCanvas canvas, bool isBroken)
    {
        using var place = canvas.At(0, -322, isBroken ? 9 : 0);
        canvas.Box(new(-19, -108, 19, 20), 8, Wood.Lighter(0.3f), Wood);
        canvas.Box(new(2, -108, 19, 20), 8, Sunlight.Plum.WithAlpha(70));
        for (var thread = -90; thread < 10; thread += 15) canvas.Straight(-20, thread + 8, 20, thread, 6, Copper[2].WithAlpha(170));
        foreach (var side in new[] { -1, 1 })
        {
            // Both arms turn about the collar; when broken, the right one drops by 52 degrees, and
            // no lantern is hung.
            using var arm = canvas.At(0, -94, isBroken && side > 0 ? 52 : 0);
            canvas.Straight(0, 2, side * 104, 2, 17, Copper[2]);
            canvas.Straight(0, 0, side * 104, 0, 12, Wood.Lighter(0.2f));
            canvas.Disc(side * 106, 0, 12, Copper);
            if (!isBroken) canvas.FoxWoodsLantern(side * 94, 62, 52, isLit: true);
        }
        canvas.Box(Around(0, -94, 56, 28), 10, Copper);
        if (!isBroken) canvas.CiderApple(0, -127, 25, 8, Hex("F0324A"));
    }

    /// <summary>They stand in a circle, so those at the sides look narrower.</summary>
    static void Staves(SKCanvas canvas, bool isBroken)
    {
        // This is the light itself: it shows through where the staves leave gaps, about 5 wide in
        // the middle and almost none at the sides.
        canvas.Box(new(-Radius, Eaves, Radius, -30), 12, isBroken ? Night : Colors("FFFBD8 FFE27A FFB23E"));
        const int step = 12;
        for (var angle = -84; angle <= 84; angle += step)
        {
            // The two missing staves; both angles must stay values that the loop reaches in steps
            // of 12 from -84, or nothing is left out.
            if (isBroken && angle is 48 or -72) continue;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            // Light comes from the left, where the sine is negative: at -84 degrees the pale share
            // is 0.57, at 0 it is 0.12, and at 84 the plum share is 0.45.
            var tone = Wood.Mix(Hex("FFF0C0"), Math.Max(0, -sin * 0.45f + 0.12f)).Mix(Sunlight.Plum, Math.Max(0, sin * 0.45f));
            var half = Radius * 0.085f * cos + 0.6f;
            canvas.Box(new(Radius * sin - half, Eaves, Radius * sin + half, -34), 4, tone.Mix(Sunlight.Plum, 0.25f), tone, tone, tone.Mix(Sunlight.Plum, 0.15f));
        }
        using (var round = new SKPaint())
        {
            round.Shader = SKShader.CreateLinearGradient(new(-Radius, 0), new(Radius, 0),
                [Sunlight.Plum.WithAlpha(70), Hex("FFF0B0", 60), Hex("FFF0B0", 0), Sunlight.Plum.WithAlpha(60), Sunlight.Plum.WithAlpha(170)], [0, 0.2f, 0.45f, 0.7f, 1], SKShaderTileMode.Clamp);
            canvas.DrawRect(-Radius, Eaves, 2 * Radius, -34 - Eaves, round);
        }
        foreach (var y in new[] { -196, -88 })
        {
            // The control point lies 26 lower than the ends, so the hoop sags by 13 in the middle
            // and seems to go round the wall.
            using var hoop = Svg($"M{-Radius - 3} {y}Q0 {y + 26} {Radius + 3} {y}");
            using (canvas.At(2, 6)) canvas.ShapeLine(hoop, 18, Sunlight.Plum.WithAlpha(90), blur: 3);
            canvas.ShapeLine(hoop, 18, Copper[1]);
            using (canvas.At(0, -4)) canvas.ShapeLine(hoop, 5, Copper[0]);
        }
    }

    static void Roof(SKCanvas canvas, bool isBroken)
    {
        using var slope = Svg($"M-192 {Eaves}Q-186-340-40-356H40Q186-340 192 {Eaves}Q0 {Eaves + 48}-192 {Eaves}Z");
        using (canvas.At(4, 14)) canvas.ShapeLine(slope, 8, Sunlight.Plum.WithAlpha(120), blur: 8);
        canvas.Shingles(slope, 27, Teal);
        // The glows are wider than the roof, so they are clipped to it.
        using (canvas.Inside(slope))
        {
            canvas.Glow(-90, -304, 170, Hex("FFF6B0", 150));
            canvas.Glow(200, -214, 190, Sunlight.Plum.WithAlpha(95));
        }
        canvas.Box(Around(0, -354, 96, 22), 10, Copper);
        if (isBroken) canvas.Oval(92, -268, 28, 17, Night[1]);
        canvas.GardenWindow(Around(0, -280, 50, 50), 25, !isBroken);
    }

    /// <summary>What is pressed gathers here and runs out at the right.</summary>
    static void Basin(SKCanvas canvas, bool isBroken)
    {
        canvas.Box(new(-186, -50, 186, 2), 16, Stone.Lighter(0.3f), Stone, Stone.Mix(Sunlight.Plum, 0.35f));
        for (var x = -150; x < 180; x += 48) canvas.Straight(x, -34, x, -4, 3, Sunlight.Plum.WithAlpha(50));
        canvas.Box(new(-194, -58, 194, -36), 11, White, Stone, Stone.Mix(Sunlight.Plum, 0.2f));
        canvas.Box(new(-180, -54, 180, -46), 4, isBroken ? Night : [Juice.Lighter(0.5f), Juice]);
        // The stream goes before the spout and the dish, which cover its top and its foot.
        if (!isBroken) canvas.Box(new(195, -48, 208, 2), 5, Juice.Lighter(0.3f), Juice, Hex("F08A2E"));
        canvas.Box(new(176, -58, 212, -44), 6, Copper);
        canvas.Box(new(180, -12, 222, 6), 8, Copper);
    }

    static void Door(SKCanvas canvas, bool isBroken)
    {
        canvas.Box(new(-52, -166, 52, 2), 50, White, Stone.Mix(Sunlight.Plum, 0.2f));
        canvas.Box(new(-41, -155, 41, 2), 40, isBroken ? Night : [Teal.Lighter(0.35f), Teal, Teal.Mix(Sunlight.Plum, 0.3f)]);
        foreach (var x in new[] { -14, 14 }) canvas.Straight(x, -144, x, -2, 3, Sunlight.Plum.WithAlpha(70));
        canvas.Disc(28, -62, 6, Copper);
        canvas.CiderApple(0, -112, 17, 0, Hex("F0324A"));
        canvas.Box(new(-66, -4, 66, 12), 7, White, Stone.Mix(Sunlight.Plum, 0.3f));
        foreach (var x in new[] { -102, 102 }) canvas.GardenWindow(Around(x, -142, 50, 50), 25, !isBroken);
    }
}
