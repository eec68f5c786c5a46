/*
 * Shows the sun asleep in an open shell, in three layers: the fan of ribs behind, the sun with its
 * nightcap, and the front half of the shell. SleepingSun calls them in that order, because the
 * front half must cover the foot of the ribs and the sun's lower edge. Headboard and Blanket work
 * from the hinge, whereas Sun and its Nightcap draw around the sun's own middle, which the caller
 * has moved 300 above the hinge.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Where the sun lies by night: in a shell, below its frilled edge. (0, 0) is the shell's hinge; it is 900 wide.</summary>
static class SleepingSunArt
{
    static readonly SKColor Plum = Hex("5A1C68");

    public static void SleepingSun(this SKCanvas canvas)
    {
        Headboard(canvas);
        using (canvas.At(0, -300)) Sun(canvas);
        Blanket(canvas);
    }

    /// <summary>The farther from the sleeper, the deeper its ribs.</summary>
    static void Headboard(SKCanvas canvas)
    {
        const int side = 5;
        // It goes from the outermost pair to the middle, so that inner ribs overlap outer ones.
        // The middle rib has no twin and is drawn once; a second pass would double its
        // half-transparent edge. The fan spans 72 degrees to either side.
        for (var i = side; i >= 0; i--)
            foreach (var way in i == 0 ? (int[])[1] : [-1, 1])
            {
                // The middle rib is 660 long, the outermost 660 - 125 = 535. As half follows the
                // length, shorter ribs are also narrower.
                float length = 660 - 5 * i * i, half = length * 0.118f;
                using var turned = canvas.At(0, 0, way * i * 14.4f);
                // The sides stop at half - length and a half circle of radius half sits on top, so
                // the rib's tip lies exactly at -length.
                using var rib = Svg($"M-12 20L{-half} {half - length}A{half} {half} 0 0 1 {half} {half - length}L12 20Z");
                canvas.ShapeLine(rib, 10, Plum.WithAlpha(150));
                canvas.Shape(rib, Hex("FFD8C0"), Hex("FF9CA4"), Hex("F47898"), Hex("FFA078"), Hex("FFC870"));
                using var inside = canvas.Inside(rib);
                canvas.Straight(half * 0.9f, half - length, 8, 0, half * 0.7f, Hex("A0409C", (byte)(50 + i * 14)));
                canvas.Straight(-half * 0.5f, half - length, -4, -40, half * 0.34f, Hex("FFF0D0", 120));
                for (var ring = 0; ring < 6; ring++) canvas.OvalLine(0, -length + half * 1.1f + ring * 74, half * 1.2f, half * 0.5f, 5, Hex("FFF0E0", 70));
            }
    }

    static void Sun(SKCanvas canvas)
    {
        const float radius = 216;
        canvas.Glow(0, 0, 640, Hex("FFD878", 230), Hex("FFA850", 130), Hex("FF7858", 40), Hex("FF7858", 0));
        for (var ray = 0; ray < 18; ray++)
            using (canvas.At(0, 0, ray * 20))
            {
                // The foot of a flame lies 8 inside the disc, where the ball, painted afterwards,
                // hides it. Even flames end 260 from the middle, odd ones 282.
                using var flame = Svg($"M-30 {-radius + 8}Q-18 {-radius - 30} 0 {-radius - 44 - ray % 2 * 22}Q18 {-radius - 30} 30 {-radius + 8}Z");
                canvas.Shape(flame, Hex("FFE48C"), Hex("FFB040"));
            }
        canvas.Ball(0, 0, radius, Hex("FFE88C"), Hex("FF9A3C"));
        foreach (var side in (int[])[-1, 1])
        {
            // Each x is multiplied by side, so one description serves both eyes, mirrored.
            using var lid = Svg($"M{side * 40} 4Q{side * 78} 46 {side * 118} 4M{side * 56} 24L{side * 46} 42M{side * 80} 34V54M{side * 104} 22L{side * 116} 40");
            canvas.ShapeLine(lid, 9, Hex("A8443C"));
            canvas.Oval(side * 120, 66, 34, 21, Hex("FF7068", 150), blur: 7);
        }
        using (var smile = Svg("M-30 66Q0 96 30 66")) canvas.ShapeLine(smile, 9, Hex("A8443C"));
        Nightcap(canvas);
    }

    static void Nightcap(SKCanvas canvas)
    {
        using var place = canvas.At(14, -150, 10);
        using var cap = Svg("M-160 6Q-120-150 40-200Q190-230 262-90Q276-40 262-14Q230-40 214-76Q190-110 160-100Q168-50 150 14Q0-40-160 6Z");
        canvas.Soft(cap, Hex("5CC8D8"), 24);
        // The stripes run past the cap on purpose, and the clip ends them at its edge.
        using (canvas.Inside(cap))
            foreach (var stripe in (string[])["M-150-90Q0-110 170-30", "M-90-190Q60-170 190-80", "M60-240Q180-190 230-60"])
                using (var band = Svg(stripe)) canvas.ShapeLine(band, 24, Hex("FFF0DC", 230));
        canvas.SoftOval(262, 8, 36, 36, Hex("FFF0DC"), 12);
        using var brim = Svg("M-156 6Q0-64 154 10");
        // The brim comes last and hides the cap's lower edge and the stripes' ends.
        canvas.BentRod(brim, 52, Hex("FFECD4"));
    }

    /// <summary>The shell's other half: it is lit from within.</summary>
    static void Blanket(SKCanvas canvas)
    {
        using SKPath dish = Svg("M-450-196Q-390-250-320-200T-190-190T-60-178T70-178T200-190T330-200T450-196Q440 60 0 96Q-440 60-450-196Z"), hem = Svg("M-450-196Q-390-250-320-200T-190-190T-60-178T70-178T200-190T330-200T450-196");
        canvas.ShapeLine(dish, 40, Plum.WithAlpha(110), blur: 18);
        canvas.Shape(dish, Hex("FFC0A0"), Hex("F07C98"), Hex("B04C9C"), Hex("6C2C84"));
        // The grooves lie 72 apart at the top and only 12 at the foot, so they gather towards the
        // hinge.
        using (canvas.Inside(dish))
            for (var rib = -6; rib <= 6; rib++)
            {
                using var groove = Svg($"M{rib * 72}-220Q{rib * 62}-60 {rib * 12} 100");
                canvas.ShapeLine(groove, 16, Plum.WithAlpha(60), blur: 5);
                using (canvas.At(-16, 0)) canvas.ShapeLine(groove, 8, Hex("FFE0C8", 110), blur: 2);
            }
        // The hem repeats the upper edge of the dish, so a change to one path must be made in the
        // other too.
        canvas.ShapeLine(hem, 30, Hex("FFE8C8"));
        using (canvas.At(0, 7)) canvas.ShapeLine(hem, 8, Hex("F0A090", 190));
    }
}
