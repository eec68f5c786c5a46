/*
 * Paints a lamp and its smoke with two extension methods that don't call each other. Both work
 * from back to front, so a later call covers an earlier one, and both hold ornaments inside an
 * outline by a clip that ends with its using scope. BrassLamp draws around (0, 0) and leaves its
 * place to the caller, while NightSmoke has fixed scene coordinates.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>An old brass lamp, and what comes out of it.</summary>
static class NightLampArt
{
    static readonly SKColor Light = Hex("FFF4B8"), Brass = Hex("FFBE48"), Copper = Hex("D8743C"), Dark = Hex("7C2C58");

    /// <summary>It stands on (0, 0), 980 wide; the tip of its spout is at (-520, -355).</summary>
    public static void BrassLamp(this SKCanvas canvas)
    {
        canvas.Oval(20, 0, 330, 34, Dark.WithAlpha(170), blur: 22);
        using (var handle = Svg("M250-210C350-350 470-290 440-190S320-90 220-110")) canvas.Rod(handle, 38, Brass);
        Cast("M-130 4Q-120-40-60-60H60Q120-40 130 4Q0 30-130 4Z");
        Cast("M-214-236C-340-226-410-262-466-336Q-490-366-536-366Q-530-340-508-316C-440-214-380-110-220-88Z");
        const string bowl = "M-300-196C-262-70-120-44 0-44S262-70 300-196C230-250 120-262 0-262S-230-250-300-196Z";
        Cast(bowl);
        using (var inside = Svg(bowl))
        using (canvas.Inside(inside))
        {
            // The light band goes first and the narrower red one over it, which leaves a light rim
            // of (62 - 50) / 2 = 6 on both sides.
            foreach (var (height, width) in ((int, int)[])[(-196, 62), (-196, 50)])
                using (var band = Svg($"M-320 {height}Q0 {height + 80} 320 {height}")) canvas.ShapeLine(band, width, width > 55 ? Light : Hex("B84858"));
            for (var i = -4; i <= 4; i++)
            {
                var x = i * 62;
                // The beads follow the sag of the band, whose curve passes through y = -156 at x =
                // 0; i = 4 gives y = -190.6 at x = 248.
                var y = -157 - i * i * 2.1f;
                canvas.Ball(x, y, i % 2 == 0 ? 19 : 11, i % 2 == 0 ? Hex("A8FFF0") : Light, i % 2 == 0 ? Hex("1890A8") : Copper);
            }
            canvas.Curve("M-222-120Q-150-76-40-68", 10, Light.WithAlpha(170));
        }
        Cast("M-150-250Q-120-340 0-356Q120-340 150-250Q0-220-150-250Z");
        canvas.Ball(0, -376, 28, Light, Copper);
        canvas.Curve("M-96-282Q-70-324-10-334", 9, White.WithAlpha(170));

        void Cast(string outline)
        {
            using var part = Svg(outline);
            canvas.Shape(part, Light, Brass, Copper, Dark);
            // The stroke is centred on the outline, so the clip leaves the inner 5 of its 10 as a
            // gleam along the edge.
            using var clip = canvas.Inside(part);
            canvas.ShapeLine(part, 10, Hex("FFE8A0", 190), blur: 3);
        }
    }

    /// <summary>Smoke that rises from (150, 950), and is a starry sky when it has spread.</summary>
    public static void NightSmoke(this SKCanvas canvas)
    {
        using var night = Svg("M146 952C110 850 210 790 330 740C440 690 450 640 380 600C240 590 60 540-60 430V-300H1140V400C1010 420 880 500 850 610C800 780 500 790 340 850C230 890 180 900 158 952Z");
        using var edge = new SKPathMeasure(night);
        // The widest puffs go first, so their colours stay visible as rims around the smaller
        // ones. The night shape then hides the inner parts.
        foreach (var (wider, lit, shaded) in ((float, string, string)[])[(1.5f, "F890B8", "C060B0"), (1.15f, "A868D0", "6C40B0"), (0.8f, "5440A8", "2C2880")])
            for (var (along, i) = (0f, 0); along < edge.Length; along += 16, i++)
            {
                edge.GetPosition(along, out var spot);
                // 4 at the foot, where Y is 940 or more, and 59 at Y = 440.
                var size = 4 + 0.11f * MathF.Max(0, 940 - spot.Y);
                if (spot.Y > 300) canvas.Ball(spot.X, spot.Y, wider * size * (0.8f + i * 7 % 5 * 0.1f), Hex(lit), Hex(shaded));
            }
        canvas.Shape(night, Colors("101450 1C2070 34309C 6C44B4"));
        using var inside = canvas.Inside(night);
        canvas.Stars(new(0, SceneFrame.Top, 1080, 800), 190);
        canvas.Glow(640, 290, 230, Hex("FFF0B8", 130), Hex("FFF0B8", 0));
        using var moon = Svg("M668 211A84 84 0 1 0 719 318A76 76 0 0 1 668 211Z");
        canvas.Shape(moon, Hex("FFFBDC"), Hex("FFD878"));
    }
}
