/*
 * Draws a rock in the shape of an elephant from a few fixed outlines, in the coordinates of the
 * whole picture. ElephantRock puts it together from back to front: far legs, tail and cactus, then
 * body, head and ear, each with a shadow on the rock behind it, and at last tusk and eye. Rock
 * fills any of the outlines with the same bands of stone, whose heights depend on the picture and
 * not on the part, so the strata run on from one part to the next.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Red rock in the shape of an elephant, with an arch under its trunk.</summary>
static class ElephantRockArt
{
    const string
        Body = "M1004 1220C1010 1080 1050 960 1034 850C1014 700 910 630 780 622C690 618 620 640 560 680L440 900C480 960 520 1000 530 1060C536 1120 530 1170 524 1220H664"
            + "C664 1150 670 1090 690 1050C750 1024 810 1024 862 1050C876 1110 872 1170 866 1220Z",
        Head = "M110 1220C96 1140 112 1070 156 990C210 900 246 830 256 730C268 630 320 560 416 540C520 524 610 570 640 680C660 800 600 930 500 960C470 960 440 930 400 925"
            + "C350 930 320 970 262 1040C208 1100 176 1150 184 1220Z",
        Ear = "M500 628C610 580 722 640 726 750C728 860 662 970 586 960C506 944 476 820 470 734C468 680 476 644 500 628Z";

    static readonly SKColor[] Strata = Colors("FFB47C F89064 FFC08C F08058 FFA470 E87458");
    static readonly SKColor Shade = Hex("6C2464"), Evening = Hex("FFE8A0");

    /// <summary>It stands from y = 540 to 1220.</summary>
    public static void ElephantRock(this SKCanvas canvas)
    {
        // The far legs. A shade of 0.5 sets them well behind the near ones.
        canvas.Rock("M470 960H600V1220H470Q490 1100 470 960ZM790 1000H900V1220H786Q796 1100 780 1000Z", 0.5f);
        canvas.Curve("M1020 790Q1070 880 1050 990", 16, Hex("B84C60"));
        // Before the body, whose back passes at about y = 635 here and so hides the cactus's foot
        // at 650.
        canvas.Saguaro(850, 650, 130, isThirsty: false);
        using var body = Svg(Body);
        // The clip is set before the shift, so it stays on the body while the shadow moves. The
        // body's own shadow vanishes under its fill, only those of head and ear remain.
        foreach (var part in (string[])[Body, Head, Ear])
        {
            using (var shape = Svg(part))
            using (canvas.Inside(body)) // no shadow falls on the sky
            using (canvas.At(16, 12)) canvas.ShapeLine(shape, 50, Shade.WithAlpha(170), blur: 22);
            canvas.WithLitEdge(new(-8, -2), Evening, () => canvas.Rock(part, part == Ear ? -0.1f : 0));
        }
        canvas.Soft("M392 880C376 950 310 1020 214 1030C282 986 320 930 326 868Z", Hex("FFF4DC"), 8);
        canvas.Curve("M324 750Q366 790 410 750", 17, Shade);
    }

    /// <summary>Layer upon layer, the lower the darker.</summary>
    static void Rock(this SKCanvas canvas, string outline, float shade)
    {
        using var rock = Svg(outline);
        using var inside = canvas.Inside(rock);
        canvas.SaveLayer(); // one by one, they would add up to a jagged edge
        // The steps repeat as 22, 38, 54, 30 and 46, while the colours repeat after six, so no
        // pairing recurs within the 20 layers. Each layer reaches down to 1240 and the next one
        // covers its lower part, which leaves no gaps.
        for (var (y, i) = (500, 0); y < 1240; y += 22 + i * 7 % 5 * 8, i++)
        {
            using var layer = Svg($"M0 {y}Q270 {y - 26} 540 {y}T1080 {y - 10}V1240H0Z");
            // With a shade of 0 the darkening starts at y = 640 and reaches 0.3 at the lowest
            // layer. The ear's -0.1 delays it to y = 830, and the clamp keeps the mix from going
            // below 0.
            canvas.Shape(layer, Strata[i % Strata.Length].Mix(Shade, Math.Clamp(shade + (y - 640) / 1900f, 0, 1)));
        }
        canvas.ShapeLine(rock, 60, Shade.WithAlpha(80), blur: 26);
    }
}
