/*
 * Draws one house on the canvas, whole or broken. ScrewPressHouse moves the origin to the
 * doorstep, so the parts measure from there, with negative y going up. They are painted from back
 * to front: screw and staves, the apples, then hoops, roof, frame, basin and door, and the later
 * ones hide the ends of the earlier ones. Nothing is remembered between calls; isBroken alone
 * decides what is dark, missing or tilted.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A house that is a cider press: its roof hangs on the great screw, and presses what is heaped under it.</summary>
static class ScrewPressHouseArt
{
    /// <summary>
    /// Radius is half the width of the ring of staves and Eaves the height of its top; Post is how
    /// far a post stands from the middle, Beam the height of the beam. The posts are 38 thick, so
    /// their inner sides are at 178 - 19 = 159, clear of the hoops, whose lines end at 151.
    /// </summary>
    const float Radius = 148, Eaves = -174, Post = 178, Beam = -394;

    static readonly SKColor Wood = Hex("EC8C48"), Teal = Hex("2FA8A0"), Stone = Hex("F2DCC0"), Juice = Hex("FFB62E");
    static readonly SKColor[] Copper = Colors("FFD9A8 E8875A 94485E"), Night = Colors("5A4680 34205A");

    /// <summary>It is 430 wide and 480 high; (x, y) is its doorstep.</summary>
    public static void ScrewPressHouse(this SKCanvas canvas, float x, float y, bool isBroken)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(10, -6, 200);
        using (canvas.Fading(isBroken))
        {
            Screw(canvas, isBroken);
            Staves(canvas, isBroken);
        }
        // The apples must follow the staves and precede the roof: they lie on the rim, and the
        // roof's edge hides the top of the heap.
        if (!isBroken) Harvest(canvas);
        using var faded = canvas.Fading(isBroken);
        Hoops(canvas);
        // Roof draws the middle of its front edge at -207. The whole roof hangs 10 lower, at -197;
        // the broken one slips by 42 and turns about the doorstep, which brings that point to
        // about -163, below the eaves at -174.
        using (canvas.At(isBroken ? 10 : 0, isBroken ? 42 : 10, isBroken ? 8 : 0)) Roof(canvas, isBroken);
        Frame(canvas, isBroken);
        Basin(canvas, isBroken);
        Door(canvas, isBroken);
    }

    /// <summary>It goes through the beam; whoever turns its bar lowers the roof.</summary>
    static void Screw(SKCanvas canvas, bool isBroken)
    {
        // In the whole house both cut ends are covered later: the beam crosses 66 above this
        // origin, and the copper cap of the roof hides the foot. So Screw has to run before Roof
        // and Frame.
        using var place = canvas.At(0, -328, isBroken ? 7 : 0);
        canvas.Box(new(-20, -102, 20, 20), 8, Wood.Lighter(0.45f), Wood.Lighter(0.1f));
        canvas.Box(new(3, -102, 20, 20), 8, Sunlight.Plum.WithAlpha(70));
        for (var thread = -90; thread < 20; thread += 15) canvas.Straight(-21, thread + 8, 21, thread, 6, Copper[2].WithAlpha(190));
        foreach (var side in new[] { -1, 1 })
        {
            // The broken press has lost its right arm, knob included.
            if (isBroken && side > 0) continue;
            canvas.Rod(0, -102, side * 84, -102, 15, Wood.Lighter(0.2f));
            canvas.Ball(side * 88, -102, 13, Copper[1]);
        }
        canvas.Box(Around(0, -102, 52, 26), 10, Copper);
        if (!isBroken) canvas.CiderApple(0, -128, 22, 8, Hex("F0324A"));
    }

    /// <summary>Two posts and a beam hold against the screw. By evening somebody hangs up the lanterns.</summary>
    static void Frame(SKCanvas canvas, bool isBroken)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Rod(side * Post, -40, side * Post, Beam, 38, Wood);
            canvas.Rod(side * (Post - 6), Beam + 62, side * (Post - 62), Beam + 8, 15, Wood.Lighter(0.1f));
            foreach (var y in new[] { -76, -330 }) canvas.Box(Around(side * Post, y, 46, 16), 6, Copper);
            if (!isBroken) canvas.FoxWoodsLantern(side * 118, Beam + 84, 54, isLit: true);
        }
        // The beam is 60 thick in the middle, where the screw goes through, and 24 at its ends. T
        // mirrors the last control point, which rounds the left end with little text; moving the Q
        // before it reshapes both halves of that end.
        using var beam = Svg($"M-196 {Beam + 14}Q-208 {Beam + 14}-208 {Beam + 2}T-196 {Beam - 10}Q-120 {Beam - 12}-56 {Beam - 30}H56Q120 {Beam - 12} 196 {Beam - 10}Q208 {Beam - 10} 208 {Beam + 2}T196 {Beam + 14}Q120 {Beam + 16} 50 {Beam + 30}H-50Q-120 {Beam + 16}-196 {Beam + 14}Z");
        using (canvas.At(3, 9)) canvas.ShapeLine(beam, 6, Sunlight.Plum.WithAlpha(110), blur: 6);
        canvas.Soft(beam, Wood.Lighter(0.12f), 12);
        canvas.Box(Around(0, Beam, 60, 70), 10, Copper);
        foreach (var x in new[] { -Post, Post }) canvas.Ball(x, Beam + 2, 9, Copper[1]);
    }

    /// <summary>More than fits in: they swell out under the roof.</summary>
    static void Harvest(SKCanvas canvas)
    {
        canvas.Oval(0, Eaves, Radius, 26, Sunlight.Plum.WithAlpha(150));
        // The back row comes first, so that nearer apples overlap it.
        foreach (var (row, count) in new[] { (2, 7), (1, 8), (0, 7) })
            for (var i = 0; i < count; i++)
            {
                // This spreads the apples evenly between -1 and 1: with seven, the first gets 0.5
                // / 7 * 2 - 1 = -0.86 and the last 0.86. Below, 14 * (1 - share * share) lowers
                // the middle by 14 and the outermost by about 4, so each row follows the round
                // front of the rim.
                var share = (i + 0.5f) / count * 2 - 1;
                // Since i * 3 drops out of sort % 3, the colour goes by row: the middle row is
                // orange, the other two red. The test with 7 comes first and turns one apple green
                // in each row, at i = 1, 3 and 5 for rows 0, 1 and 2.
                var sort = i * 3 + row;
                canvas.CiderApple(share * (Radius + 2 - row * 10), Eaves - 5 - row * 19 + 14 * (1 - share * share), 23, sort * 37 % 60 - 30, sort % 7 == 3 ? Hex("A8CC4A") : sort % 3 == 1 ? Hex("F4603E") : Hex("F0324A"));
            }
    }

    /// <summary>They stand in a circle, so those at the sides look narrower.</summary>
    static void Staves(SKCanvas canvas, bool isBroken)
    {
        // This is the inside, seen through the gaps: glowing, or dark when broken.
        canvas.Box(new(-Radius, Eaves, Radius, -30), 12, isBroken ? Night : Colors("FFFBD8 FFE27A FFB23E"));
        const int step = 12;
        for (var angle = -84; angle <= 84; angle += step)
        {
            // These two staves are missing. Both angles must be among those the loop visits, -84
            // plus multiples of step; with another step they may never match.
            if (isBroken && angle is 48 or -72) continue;
            var (sin, cos) = MathF.SinCos(float.DegreesToRadians(angle));
            var tone = Wood.Mix(Hex("FFF0C0"), Math.Max(0, -sin * 0.45f + 0.12f)).Mix(Sunlight.Plum, Math.Max(0, sin * 0.45f));
            // The half width shrinks with the cosine, from about 13 in front to about 2 at 84
            // degrees. The extra 0.6 keeps the outermost staves from vanishing.
            var half = Radius * 0.085f * cos + 0.6f;
            canvas.Box(new(Radius * sin - half, Eaves, Radius * sin + half, -34), 4, tone.Mix(Sunlight.Plum, 0.25f), tone, tone, tone.Mix(Sunlight.Plum, 0.15f));
        }
        using (var round = new SKPaint())
        {
            // One gradient across the ring makes the flat staves look round: brightest a fifth of
            // the way in, darkest at the right. Colours and positions belong together in pairs,
            // five of each.
            round.Shader = SKShader.CreateLinearGradient(new(-Radius, 0), new(Radius, 0),
                [Sunlight.Plum.WithAlpha(70), Hex("FFF0B0", 60), Hex("FFF0B0", 0), Sunlight.Plum.WithAlpha(60), Sunlight.Plum.WithAlpha(170)], [0, 0.2f, 0.45f, 0.7f, 1], SKShaderTileMode.Clamp);
            canvas.DrawRect(-Radius, Eaves, 2 * Radius, -34 - Eaves, round);
        }
    }

    static void Hoops(SKCanvas canvas)
    {
        foreach (var y in new[] { -162, -78 })
        {
            // The control point is 26 lower, so the hoop sags by 13 in the middle and seems to
            // pass in front of the barrel.
            using var hoop = Svg($"M{-Radius - 3} {y}Q0 {y + 26} {Radius + 3} {y}");
            using (canvas.At(2, 6)) canvas.ShapeLine(hoop, 18, Sunlight.Plum.WithAlpha(90), blur: 3);
            canvas.ShapeLine(hoop, 18, Copper[1]);
            using (canvas.At(0, -4)) canvas.ShapeLine(hoop, 5, Copper[0]);
        }
    }

    static void Roof(SKCanvas canvas, bool isBroken)
    {
        using var slope = Svg("M-152-230Q-100-284-26-326H26Q100-284 152-230Q0-184-152-230Z");
        using (canvas.At(2, 12)) canvas.ShapeLine(slope, 8, Sunlight.Plum.WithAlpha(120), blur: 7);
        canvas.Shingles(slope, 21, Teal);
        // The glows are wider than the roof, so they are clipped to its outline.
        using (canvas.Inside(slope))
        {
            canvas.Glow(-60, -290, 120, Hex("FFF6B0", 150));
            canvas.Glow(150, -220, 130, Sunlight.Plum.WithAlpha(95));
        }
        using var rim = Svg("M-152-228Q0-182 152-228");
        canvas.Rod(rim, 13, Copper[1]);
        canvas.Box(Around(0, -326, 66, 18), 8, Copper);
        if (isBroken) canvas.Oval(62, -240, 24, 15, Night[1]);
        canvas.GardenWindow(Around(0, -256, 42, 42), 21, !isBroken);
    }

    /// <summary>What is pressed gathers here and runs out at the right.</summary>
    static void Basin(SKCanvas canvas, bool isBroken)
    {
        canvas.Box(new(-186, -50, 186, 2), 16, Stone.Lighter(0.3f), Stone, Stone.Mix(Sunlight.Plum, 0.35f));
        for (var x = -150; x < 180; x += 48) canvas.Straight(x, -34, x, -4, 3, Sunlight.Plum.WithAlpha(50));
        canvas.Box(new(-194, -58, 194, -36), 11, White, Stone, Stone.Mix(Sunlight.Plum, 0.2f));
        canvas.Box(new(-180, -54, 180, -46), 4, isBroken ? Night : [Juice.Lighter(0.5f), Juice]);
        // The juice falls before its spout and bowl are drawn; these two then cover its upper and
        // lower end.
        if (!isBroken) canvas.Box(new(195, -48, 208, 2), 5, Juice.Lighter(0.3f), Juice, Hex("F08A2E"));
        canvas.Box(new(176, -58, 212, -44), 6, Copper);
        canvas.Box(new(180, -12, 222, 6), 8, Copper);
    }

    static void Door(SKCanvas canvas, bool isBroken)
    {
        canvas.Box(new(-52, -152, 52, 2), 50, White, Stone.Mix(Sunlight.Plum, 0.2f));
        canvas.Box(new(-41, -141, 41, 2), 40, isBroken ? Night : [Teal.Lighter(0.35f), Teal, Teal.Mix(Sunlight.Plum, 0.3f)]);
        foreach (var x in new[] { -14, 14 }) canvas.Straight(x, -130, x, -2, 3, Sunlight.Plum.WithAlpha(70));
        canvas.Disc(28, -62, 6, Copper);
        canvas.CiderApple(0, -100, 17, 0, Hex("F0324A"));
        // The step comes after the door and covers its foot.
        canvas.Box(new(-66, -4, 66, 12), 7, White, Stone.Mix(Sunlight.Plum, 0.3f));
        foreach (var x in new[] { -97, 97 }) canvas.GardenWindow(Around(x, -119, 42, 42), 23, !isBroken);
    }
}
