/*
 * Draws one giant pumpkin in two states, which SoupGiant picks by isSecret: hidden under patched
 * quilts on the ground, or bare, glowing and asleep on a wagon. Everything is painted from back to
 * front in coordinates whose zero is the ground below its middle, so up is negative and the order
 * of calls decides what covers what. Ribs gives both the outline of the body and its swellings,
 * which Bulges paints once as skin and once more under the cloth. Seams and OnPumpkin bend flat
 * quilt patches over the same round shape.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A pumpkin as large as a house, asleep on its own wagon. It dreams of soup.</summary>
static class SoupGiantArt
{
    static readonly SKColor Plum = Sunlight.Plum, Oak = Hex("C98252"), Iron = Hex("FFC24A");
    static readonly SKColor[] Skin = Colors("FFDF86 FFA93C F8752A C8423E"), Quilt = Colors("A8486C 3C6498 D0804C 6C4898 4C8480");

    /// <summary>Its ribs from the outermost to the one in front: middle, half width, height.</summary>
    static readonly (int X, int Half, int Height)[] Ribs =
        [(-176, 54, 236), (176, 54, 236), (-134, 68, 284), (134, 68, 284), (-73, 74, 314), (73, 74, 314), (0, 72, 324)];

    /// <summary>Where one rib ends and the next begins, from the left edge to the right.</summary>
    static readonly float[] Seams = [-1, -0.76f, -0.46f, -0.15f, 0.15f, 0.46f, 0.76f, 1];

    /// <summary>(x, y) is the ground below its middle; it is 470 wide. As long as it is a secret, it hides below all of Bruno's quilts.</summary>
    public static void SoupGiant(this SKCanvas canvas, float x, float y, bool isSecret)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(12, -4, 218, 20, Plum.WithAlpha(170), blur: 9);
        if (!isSecret) Wagon(canvas);
        // On the wagon its foot is at -52, within the box from -92 to -50 that Wagon has just
        // painted, so no gap shows between them.
        using (canvas.At(0, isSecret ? -2 : -52))
        {
            Pumpkin(canvas, isSecret);
            if (isSecret) Quilts(canvas);
            else Face(canvas);
        }
        if (isSecret) return;
        Ladder(canvas);
        foreach (var (hay, width) in ((int, int)[])[(-172, 96), (92, 80), (176, 84)]) canvas.Hay(hay, -76, width);
        SideBoard(canvas);
        foreach (var side in (int[])[-138, 138]) canvas.SpokedWheel(side, 50);
    }

    static void Pumpkin(SKCanvas canvas, bool isSecret)
    {
        Stem(canvas);
        using var outline = new SKPathBuilder();
        foreach (var (x, half, height) in Ribs) outline.AddOval(new(x - half, -height, x + half, 0));
        using var body = outline.Detach();
        // The stem is painted before this clip because it rises to -412, while the highest rib
        // ends at -324. The blurred grooves and the glow that follow must not spill over the
        // outline.
        using var clip = canvas.Inside(body);
        Bulges(canvas, Skin, Hex("8E2440", 150));
        if (!isSecret) canvas.Glow(0, -120, 220, Hex("FFE060", 190), Hex("FFB028", 90), Hex("FF9A2C", 0)); // a light as large as a room burns in it
        StandingArt.Over(canvas, body.Bounds, SKShader.CreateLinearGradient(
            new(-190, -300), new(230, 0), [Hex("FFF2B0", 60), Hex("FFF2B0", 0), Plum.WithAlpha(150)], SKShaderTileMode.Clamp));
    }

    static void Bulges(SKCanvas canvas, SKColor[] colors, SKColor groove)
    {
        // The order in Ribs matters: each rib first lays a blurred dark rim, 4 wider than itself,
        // on the neighbours painted before it, then covers the rest of that rim with its own skin.
        // The middle rib must therefore come last.
        foreach (var (x, half, height) in Ribs)
        {
            canvas.Oval(x, height / -2f, half + 4, height / 2f, groove, blur: 7);
            using var skin = new SKPaint { IsAntialias = true };
            skin.Shader = SKShader.CreateRadialGradient(new(x - half * 0.4f, height * -0.72f), height * 0.78f, colors, SKShaderTileMode.Clamp);
            canvas.DrawOval(x, height / -2f, half, height / 2f, skin);
            canvas.Oval(x - half * 0.36f, height * -0.74f, half * 0.17f, height * 0.13f, Hex("FFFBD8", 150), blur: 7);
        }
    }

    static void Stem(SKCanvas canvas)
    {
        using var stem = Svg("M-34-306Q-16-336-22-366Q-30-384-52-384L-44-404Q-4-412 10-382Q16-346 38-306Z");
        canvas.Shape(stem, Colors("DCE88A 86B060 3E7A62"));
        using var ridges = Svg("M-12-312Q-2-350-14-382Q-22-394-42-394M14-312Q8-350 0-380");
        canvas.ShapeLine(ridges, 4, Hex("2E6A5C", 120));
        using var tendril = Svg("M30-312Q62-346 80-322T60-306Q54-322 72-324");
        canvas.Rod(tendril, 6, Hex("8CC05A"));
        canvas.PumpkinLeaf(-62, -316, 92, -20, Hex("4FA86A"));
    }

    /// <summary>Its eyes are closed: it has its afternoon nap until late in the evening.</summary>
    static void Face(SKCanvas canvas)
    {
        using var eyes = Svg("M-122-186Q-86-144-50-186M122-186Q86-144 50-186");
        using var mouth = Svg("M-66-118Q-40-104-22-102L-18-84H4L8-101Q44-104 66-118Q54-56 0-54Q-54-56-66-118Z");
        foreach (var opening in (SKPath[])[mouth, eyes]) canvas.ShapeLine(opening, 44, Hex("FFF08A", 190), blur: 13);
        canvas.ShapeLine(mouth, 10, Hex("B63C28"));
        canvas.Shape(mouth, Colors("FFFFF0 FFF6A0 FFD850"));
        // The same lines twice: 12 pale over 22 red leaves a red rim of 5 on either side.
        foreach (var (width, color) in ((int, SKColor)[])[(22, Hex("B63C28")), (12, Hex("FFF3A0"))]) canvas.ShapeLine(eyes, width, color);
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 140, -136, 27, 17, Hex("FF4F5E", 120), blur: 8);
    }

    static void Wagon(SKCanvas canvas)
    {
        canvas.Box(new(-218, -92, 218, -50), 9, Oak.Mix(Plum, 0.5f));
    }

    static void SideBoard(SKCanvas canvas)
    {
        canvas.Rod(-236, -50, 228, -50, 18, Oak.Mix(Plum, 0.2f));
        canvas.Box(new(-222, -84, 222, -52), 9, Oak.Lighter(0.45f), Oak, Oak.Mix(Plum, 0.4f));
        for (var x = -186; x < 220; x += 62) canvas.Ball(x, -68, 5, Iron.Lighter(0.4f), Iron.Mix(Plum, 0.4f));
    }

    /// <summary>From here Bruno measured it.</summary>
    static void Ladder(SKCanvas canvas)
    {
        using var place = canvas.At(196, -80, -14);
        canvas.Straight(10, 4, 10, -218, 26, Plum.WithAlpha(50));
        // Nine rungs, from -18 to -218, just below the top of the rails at -226. The rails come
        // afterwards and hide the ends of the rungs.
        for (var y = -18; y > -220; y -= 25) canvas.Rod(-15, y, 15, y, 6, Iron);
        foreach (var x in (int[])[-16, 16]) canvas.Rod(x, 0, x, -226, 8, Hex("FFD99A"));
    }

    /// <summary>One patch of the quilts, smaller by a share on each side.</summary>
    static SKPath Patch(int column, int row, float inset)
    {
        // Column may run from 0 to 6, as the seam after it is read too. For column 3 an inset of
        // 0.02 gives -0.144 to 0.144, and 0.1 gives -0.12 to 0.12.
        float left = float.Lerp(Seams[column], Seams[column + 1], inset), right = float.Lerp(Seams[column + 1], Seams[column], inset);
        float[] steps = [0, 0.25f, 0.5f, 0.75f, 1];
        var (top, bottom) = (row + inset, row + 1 - inset);
        // The four edges go round in one direction: top, right, bottom, left. Each has five points
        // because OnPumpkin bends it, and a straight line between corners would cut across the
        // curve.
        return Polygon([
            .. steps.Select(share => OnPumpkin(float.Lerp(left, right, share), top)), .. steps.Select(share => OnPumpkin(right, float.Lerp(top, bottom, share))),
            .. steps.Select(share => OnPumpkin(float.Lerp(right, left, share), bottom)), .. steps.Select(share => OnPumpkin(left, float.Lerp(bottom, top, share))),
        ]);
    }

    /// <summary>How its skin bends away: across from -1 to 1, down in rows of patches from 0 to 6.</summary>
    static SKPoint OnPumpkin(float across, float row)
    {
        // The sine is 0.59 at row 0, 1 between rows 2 and 3, and 0.43 at row 6, so the half width
        // goes from 148 to 252 and back to 107.
        var bulge = MathF.Sin((0.2f + row / 6 * 0.66f) * MathF.PI);
        return new(across * 252 * bulge, -364 + row * 58 + across * across * 66 * (1 - row / 6));
    }

    static void Quilts(SKCanvas canvas)
    {
        using var cloth = Svg("""
            M-238-86Q-258-210-192-248Q-172-302-120-294Q-88-332-34-324Q-20-352 4-352Q26-350 36-326Q92-334 122-296Q176-302 194-248Q256-206 238-86
            Q232 4 176 2Q150 10 104-4Q74 8 40-2Q0 10-44-2Q-90 8-128-6Q-156 10-182 2Q-232 4-238-86Z
            """);
        canvas.ShapeLine(cloth, 10, Plum.WithAlpha(70), blur: 6);
        canvas.Shape(cloth, Quilt[0], Quilt[3]);
        using var clip = canvas.Inside(cloth);
        // The ribs are enlarged to fill the wider cloth and painted in dull colours. The patches
        // above are half transparent, so this shading is what makes them look round.
        using (canvas.At(0, 4, scale: 1.06f)) Bulges(canvas, Colors("DCCCC8 B8A4AC 8A7490 5E4A70"), Plum.WithAlpha(130));
        var number = 0;
        for (var row = 0; row < 6; row++)
        for (var column = 0; column < Seams.Length - 1; column++)
        {
            using SKPath patch = Patch(column, row, 0.02f), hem = Patch(column, row, 0.1f);
            // The colours run 3, 1, 4, 2, 0. Side by side they differ by three places, and one
            // below the other by 7 * 3 = 21, which is one place, so neighbours never match.
            canvas.Shape(patch, Quilt[(number += 3) % 5].WithAlpha(165));
            canvas.Stitch(hem, 1.8f, Hex("FFF6E8", 130));
        }
        foreach (var seam in Seams) // the cloth sinks in between the ribs
        {
            using var groove = Polyline([.. Enumerable.Range(0, 13).Select(i => OnPumpkin(seam, i / 2f))]);
            canvas.ShapeLine(groove, 15, Plum.WithAlpha(120), blur: 6);
            using (canvas.At(-13, 0)) canvas.ShapeLine(groove, 8, Hex("FFF6E8", 60), blur: 4);
        }
        canvas.Cobweb(112, -262, 120);
        foreach (var way in (string[])["M-216-6C-236-90-160-110-176-190S-120-240-128-276", "M-170-4C-140-70-176-90-122-132", "M196-4C216-70 150-80 168-150"])
            canvas.Climber(way, 22, LeafageArt.Ivy);
    }
}
