/*
 * Builds a temple from towers, a hall with gates, and steps, all from a few small parts in one
 * sandstone palette. SunriseTemple paints back to front: rear towers, middle tower, front towers,
 * hall, plinth, and the stairs last. Its isWorn flag leaves out the finials and darkens the gates,
 * but moves nothing, so both states fit the same place. BudTower also stands alone, for towers
 * elsewhere in a picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A temple of warm sandstone that was built for dancers: carved towers around a gate for the rising sun.</summary>
static class SunriseTempleArt
{
    static readonly SKColor Sandstone = Hex("F2986C"), Gold = Hex("FFC43C"), Glaze = Hex("2CA89C"), Dark = Hex("5A2048");

    /// <summary>A tower of carved courses, ribbed like a bud; (x, foot) is the middle of its foot. Glaze colours each third course.</summary>
    public static void BudTower(
        this SKCanvas canvas, float x, float foot, float width, float height, SKColor stone, bool hasFinial = true, SKColor? glaze = null)
    {
        const int courses = 11;
        using var place = canvas.At(x, foot);
        // The tower is designed 100 wide and 200 high. Its cap ends at 188, but a finial reaches
        // 216, so it rises 8 per cent above the height that was asked for.
        canvas.Scale(width / 100, height / 200);
        for (var i = 0; i < courses; i++)
        {
            var tone = i % 3 == 2 ? glaze ?? stone : stone;
            // The power keeps the lower courses nearly equal and draws in the upper ones: half is
            // 50 at the foot and about 22 at the eleventh course.
            float up = i / (float)courses, half = 50 * (1 - 0.68f * MathF.Pow(up, 2.1f)), bottom = -168 * up, top = bottom - 168f / courses;
            // Three ever narrower, ever lighter layers make the course look rounded. A negative
            // light means mixing with Dark instead of lightening.
            foreach (var (share, light) in ((float, float)[])[(1, -0.22f), (0.72f, 0), (0.36f, 0.16f)])
                Course(canvas, half * share, top, bottom, light < 0 ? tone.Mix(Dark, -light) : tone.Lighter(light));
            // Niches go into courses 0, 2, 4, 6 and 8; the top one stays plain.
            if (i % 2 == 0 && i < courses - 2) Niche(canvas, top + 3, bottom, half * 0.2f, stone);
        }
        canvas.Body("M-12-168H12V-175H-12Z", stone.Mix(Dark, 0.3f));
        canvas.Body("M-24-180Q-24-188 0-188T24-180Q24-172 0-172T-24-180Z", stone.Lighter(0.2f), slant: 0);
        for (var rib = -18; rib <= 18; rib += 6) canvas.Straight(rib, -184, rib, -176, 1.6f, Dark.WithAlpha(90));
        if (hasFinial) canvas.Body("M-9-188Q-14-197-4-201Q-6-206 0-216Q6-206 4-201Q14-197 9-188Z", Gold, slant: 0);
    }

    static void Course(SKCanvas canvas, float half, float top, float bottom, SKColor stone)
    {
        // The upper corners swell 3 units beyond half, which gives the ribbed outline.
        canvas.Body(
            $"M{-half} {bottom}V{top + 6}Q{-half - 3} {top + 1} {-half + 2} {top}H{half - 2}Q{half + 3} {top + 1} {half} {top + 6}V{bottom}Z",
            stone, slant: 0);
        canvas.Straight(-half + 1, bottom - 1, half - 1, bottom - 1, 2, Dark.WithAlpha(80));
    }

    static void Niche(SKCanvas canvas, float top, float bottom, float half, SKColor stone)
    {
        canvas.Body($"M{-half} {bottom - 2}V{top + 4}Q{-half} {top} 0 {top - 2}Q{half} {top} {half} {top + 4}V{bottom - 2}Z", stone.Mix(Gold, 0.5f));
        canvas.Oval(0, (top + bottom) / 2 + 1, half * 0.5f, 4, Dark.WithAlpha(190));
    }

    /// <summary>(x, y) is the middle of its lowest step.</summary>
    public static void SunriseTemple(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        foreach (var side in (int[])[-1, 1]) canvas.BudTower(side * 98, -150, 96, 190, Sandstone.Mix(Dark, 0.1f), !isWorn, Glaze);
        canvas.BudTower(0, -196, 164, 252, Sandstone, !isWorn, Glaze);
        foreach (var side in (int[])[-1, 1]) canvas.BudTower(side * 172, -62, 76, 172, Sandstone, !isWorn, Glaze);
        Hall(canvas, isWorn);
        for (var step = 0; step < 4; step++)
        {
            // Each step is 17 high but only 16 below the last, so they overlap by one unit and no
            // gap shows. The first begins at -64 and so covers the foot of the hall at -62.
            float half = 170 + step * 17, top = -64 + step * 16;
            canvas.Body(
                $"M{-half} {top + 17}V{top + 4}Q{-half} {top} {-half + 6} {top}H{half - 6}Q{half} {top} {half} {top + 4}V{top + 17}Z",
                Sandstone.Mix(Dark, step * 0.06f), slant: 0.3f);
            canvas.Straight(-half + 4, top + 2, half - 20, top + 2, 3, Hex("FFE9B4", 190));
        }
        for (var step = 0; step < 6; step++) canvas.Box(Around(0, -59 + step * 11, 104 + step * 6, 11), 3, Hex("FFE0B0"), Sandstone.Mix(Dark, 0.3f));
    }

    static void Hall(SKCanvas canvas, bool isWorn)
    {
        canvas.Body("M-146-62V-150H146V-62Z", Sandstone.Mix(Dark, 0.16f), slant: 0.2f);
        canvas.Body("M-84-62V-204H84V-62Z", Sandstone, slant: 0.2f);
        foreach (var (top, half) in ((int, int)[])[(-164, 156), (-214, 96)])
        {
            canvas.Body($"M{-half} {top + 18}L{-half + 12} {top}H{half - 12}L{half} {top + 18}Z", Sandstone.Lighter(0.2f), slant: 0.3f);
            // Beads hang along the eave every 12 units: 25 on the lower roof, 15 on the upper.
            for (var x = -half + 10; x < half - 4; x += 12) canvas.Ball(x, top + 19, 5, Sandstone.Lighter(0.3f), Dark);
        }
        foreach (var side in (int[])[-1, 1])
        {
            // The pillars at 94 and 136 flank the side door, whose middle is at 115.
            foreach (var x in (int[])[94, 136]) Pillar(canvas, side * x, -62, 84);
            Door(canvas, side * 115, 13, 60, isWorn);
        }
        Door(canvas, 0, 44, 116, isWorn);
        // These come after the great door, and stand just clear of its frame: that ends at about
        // 54, they begin at 56.
        foreach (var side in (int[])[-1, 1]) Pillar(canvas, side * 64, -62, 132);
    }

    static void Pillar(SKCanvas canvas, float x, float foot, float height)
    {
        canvas.Body($"M{x - 8} {foot}V{foot - height}H{x + 8}V{foot}Z", Sandstone.Lighter(0.1f), slant: 0);
        foreach (var y in (float[])[foot - 5, foot - height * 0.5f, foot - height + 5])
            canvas.Box(Around(x, y, 24, 10), 4, Hex("FFDCA0"), Sandstone.Mix(Dark, 0.35f));
    }

    /// <summary>A pointed gate; the morning shines through it, unless it is asleep.</summary>
    static void Door(SKCanvas canvas, float x, float half, float height, bool isWorn)
    {
        using var place = canvas.At(x, -62);
        // Frame and gate share one foot line, so the larger frame shows only at the sides and
        // above.
        using var frame = Arch(half + half * 0.22f, height * 1.1f);
        using var gate = Arch(half, height);
        canvas.Shape(frame, Hex("FFD888"), Sandstone.Mix(Dark, 0.2f));
        canvas.Shape(gate, Colors(isWorn ? "2E1844 4A2454" : "FFFDE0 FFE878 FFA63C"));
    }

    /// <summary>
    /// The foot is at y = 0 and the tip at -height; the sides are straight for the first 0.6 of it.
    /// </summary>
    static SKPath Arch(float half, float height) => Svg(
        $"M{-half} 0V{-height * 0.6f}Q{-half} {-height * 0.86f} {-half * 0.4f} {-height * 0.9f}Q{-half * 0.1f} {-height * 0.93f} 0 {-height}" +
        $"Q{half * 0.1f} {-height * 0.93f} {half * 0.4f} {-height * 0.9f}Q{half} {-height * 0.86f} {half} {-height * 0.6f}V0Z");
}
