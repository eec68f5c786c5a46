/*
 * Draws vines and two kinds of barrel. VineStock strews VineLeaf calls around a trunk and adds two
 * GrapeBunch calls if it is given grapes; leaves and bunches can also be placed alone. JuiceBarrel
 * is seen almost from the side, while HouseBarrel shows its top and calls PaintedBand between
 * staves and hoops. Leaves share the static paths Blade and Veins, which must stay undisposed.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Vines, the grapes on them, and the barrels for their juice.</summary>
static class VineyardArt
{
    public static readonly SKColor RipeGrape = Hex("8A45C8"), SourGrape = Hex("C4D86A");

    static readonly SKColor Sun = Hex("FFF59A"), Shade = Hex("1F5470"), Wood = Hex("B47C5A");

    /// <summary>Kept, as a hill has thousands of them.</summary>
    static readonly SKPath
        Blade = Svg(
            "M0-10Q-16 8-34 0Q-54-4-46-26Q-66-44-42-60Q-40-84-18-78Q-8-100 0-102" +
            "Q8-100 18-78Q40-84 42-60Q66-44 46-26Q54-4 34 0Q16 8 0-10Z"),
        Veins = Svg("M0-8V-84M0-12Q-16-30-34-34M0-12Q16-30 34-34M0-20Q-12-50-26-62M0-20Q12-50 26-62");

    /// <summary>A leaf that grows upwards from (x, y) unless it is turned.</summary>
    public static void VineLeaf(this SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn, size / 100);
        canvas.Shape(Blade, color.Mix(Sun, 0.4f), color, color.Mix(Shade, 0.35f));
        // Small leaves go without veins. In VineStock a leaf has 0.34 to 0.46 of the plant's
        // height, so plants lower than about 74 show none.
        if (size < 34) return;
        canvas.ShapeLine(Veins, 3, color.Mix(Sun, 0.6f).WithAlpha(170));
    }

    /// <summary>It hangs from (x, y).</summary>
    public static void GrapeBunch(this SKCanvas canvas, float x, float y, float height, SKColor color)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        // A low bunch gets 6 large grapes, one from 50 upwards 18 smaller ones. Both fit into 100
        // units: the last small grape lies at 5.6 * 15.5 = 87 and reaches to 97.
        var (rows, pitch) = height < 50 ? (new[] { 3, 2, 1 }, 25f) : ([3, 5, 4, 3, 2, 1], 15.5f);
        canvas.Straight(0, -8, 0, pitch, 5, Wood);
        foreach (var (row, count) in rows.Index())
        {
            for (var i = 0; i < count; i++)
            {
                float grapeX = (i - (count - 1) / 2f) * pitch, grapeY = (row + 0.6f) * pitch + i % 2 * 4;
                // Darker to the right and further down. The row of five gives 0.03 on its left and
                // 0.41 on its right; a row of six would push the share below 0.
                var shade = color.Mix(Sunlight.Plum, 0.2f + grapeX / 160 + row * 0.02f);
                canvas.Ball(grapeX, grapeY, pitch * 0.66f, shade.Lighter(0.5f), shade.Mix(Sunlight.Plum, 0.3f));
                if (height > 50) canvas.Oval(grapeX - 3, grapeY - 4, 2.8f, 2, White.WithAlpha(200));
            }
        }
    }

    /// <summary>One plant of a row, as broad as it is high; (x, y) is its foot. Without fruit it is thirsty.</summary>
    public static void VineStock(this SKCanvas canvas, float x, float y, float height, SKColor leaves, SKColor? grapes)
    {
        // Seeded by the place, so a plant looks the same whenever it is drawn there. One more call
        // to random in between would change what follows it.
        var random = new Random((int)(x * 3 + y));
        canvas.Oval(x + height * 0.16f, y, height * 0.6f, height * 0.1f, Sunlight.Plum.WithAlpha(50), blur: 3);
        canvas.Rod(x, y, x + random.Next(-2, 3), y - height * 0.7f, height * 0.07f, Wood);
        var count = grapes == null ? 9 : 18;
        for (var i = 0; i < count; i++)
        {
            var rise = i / (float)count; // from the shaded underside to the sunny top
            var side = random.Between(-0.55f, 0.55f);
            // The right side lies in shade. The lowest leaf at side 0.5 takes 0.42 + 0.15 of Shade
            // and no Sun; the topmost of 18 at side -0.5 takes hardly any Shade and about 0.37 of
            // Sun.
            var tone = leaves.Mix(Shade, 0.42f * (1 - rise) + Math.Max(0, side) * 0.3f).Mix(Sun, Math.Max(0, rise - side) * 0.26f);
            var size = height * random.Between(0.34f, 0.46f);
            canvas.VineLeaf(x + side * height, y - height * (0.3f + 0.5f * rise), size, random.Next(-70, 70) + side * 90, tone);
            // Both indices are reached because a plant with grapes has 18 leaves. They put the
            // bunches 0.27 of the height to the left and right, and later leaves can cover them in
            // part.
            if (grapes is { } color && (i is 9 or 15)) canvas.GrapeBunch(x + (i - 12) * height * 0.09f, y - height * 0.62f, height * 0.54f, color);
        }
    }

    /// <summary>It stands on (x, y), and is 1.15 times as high as wide.</summary>
    public static void JuiceBarrel(this SKCanvas canvas, float x, float y, float width)
    {
        canvas.GroundShadow(x, y, width * 0.5f);
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Across("M-40-108Q-60-54-40 0Q0 12 40 0Q60-54 40-108Z", "FFD49A E0965C B06A50 6E3C58");
        foreach (var stave in new[] { -24, -8, 8, 24 })
        {
            using var joint = Svg($"M{stave}-106Q{stave * 1.4f}-54 {stave} 4");
            canvas.ShapeLine(joint, 1.6f, Sunlight.Plum.WithAlpha(80));
        }
        foreach (var (hoopY, half) in new[] { (-88, 44), (-22, 45) })
        {
            using var hoop = Svg($"M{-half} {hoopY}Q0 {hoopY + 13} {half} {hoopY}");
            canvas.BentRod(hoop, 7, Hex("B89AC0"));
        }
        canvas.Oval(0, -108, 41, 11, Hex("8A5050"));
        canvas.Oval(-1, -109, 37, 9, Hex("F4C48C"));
    }

    /// <summary>Between a barrel's first two hoops, with a golden bunch on every other stave.</summary>
    static void PaintedBand(SKCanvas canvas, float down, float flat, SKColor paint)
    {
        const float wide = 104;
        // The ends are one full width of the ellipse apart, so the arc is exactly half of it, and
        // the sweep of 0 takes the half that faces us. Invariant keeps the decimal point in any
        // culture.
        using (var band = Svg(FormattableString.Invariant($"M{-wide} {down}A{wide} {wide * flat} 0 0 0 {wide} {down}")))
            canvas.ShapeLine(band, 25, paint.WithAlpha(205));
        SKColor gold = Hex("FFD890");
        for (var turn = 20; turn < 180; turn += 20)
        {
            // Walks round the front from left to right, with 90 in the middle. At 20, x is -97.7
            // and the scale by sin narrows the motif to 0.34, as the barrel curves away there.
            var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
            using var motif = canvas.At(-cos * wide, down + sin * wide * flat - 1);
            canvas.Scale(sin, 1);
            foreach (var side in (int[])[-1, 1])
                using (canvas.At(0, -4.5f, side * 62)) canvas.Oval(0, -4, 1.9f, 4, gold);
            foreach (var (x, y) in ((float, float)[])[(-4, -1.5f), (0, -1.5f), (4, -1.5f), (-2, 2), (2, 2), (0, 5.5f)]) canvas.Disc(x, y, 2, gold);
        }
    }

    /// <summary>A barrel that one can walk on. (x, y) is the middle of its top.</summary>
    public static void HouseBarrel(this SKCanvas canvas, float x, float y, float half, float height, SKColor paint)
    {
        const float flat = 0.27f;
        using var place = canvas.At(x, y, scale: half / 100);
        var deep = height / half * 100;
        canvas.Oval(6, deep * 0.1f, 116, 50, Sunlight.Plum.WithAlpha(120), blur: 12);
        var staves = $"M-100 0Q-116 {deep * 0.5f}-100 {deep}Q0 {deep + 36} 100 {deep}Q116 {deep * 0.5f} 100 0Z";
        using var side = Svg(staves);
        canvas.Across(staves, "B4705A F0B078 FFD8A0 E8A068 A86458 683C60");
        using (canvas.Inside(side))
        {
            for (var i = 1; i < 16; i++)
            {
                // Equal angles, not equal distances: joints lie at -98, -92 and -83 on the left
                // and are almost 20 apart in the middle, which makes the wall look round.
                float turn = i * MathF.PI / 16, aside = -MathF.Cos(turn) * 100, down = MathF.Sin(turn) * 100 * flat;
                using var joint = Svg($"M{aside} {down}Q{aside * 1.15f} {deep * 0.5f + down} {aside} {deep + down}");
                canvas.ShapeLine(joint, 0.9f, Sunlight.Plum.WithAlpha(120));
                using var shine = Svg($"M{aside + 1} {down}Q{aside * 1.15f + 1} {deep * 0.5f + down} {aside + 1} {deep + down}");
                canvas.ShapeLine(shine, 0.6f, Hex("FFF0C8", 110));
            }
            PaintedBand(canvas, 33, flat, paint);
            // Hoops lie at 16, 50, 84, 146 and so on, as far as deep allows. The first two cover
            // the edges of the painted band, which spans 20.5 to 45.5 at its ends and must be
            // drawn before them.
            for (var hoop = 16f; hoop < deep; hoop += hoop < 60 ? 34 : 62)
            {
                var wide = 101 + 8 * MathF.Sin(MathF.Min(1, hoop / deep) * MathF.PI);
                using var band = Svg(FormattableString.Invariant($"M{-wide} {hoop}A{wide} {wide * flat} 0 0 0 {wide} {hoop}"));
                canvas.ShapeLine(band, 11, Sunlight.Plum.WithAlpha(110), blur: 2);
                canvas.ShapeLine(band, 9, Hex("8A4E50"));
                canvas.ShapeLine(band, 6, Hex("D08A6C"));
                using var light = Svg(FormattableString.Invariant($"M{-wide} {hoop - 2.6f}A{wide} {wide * flat} 0 0 0 {wide} {hoop - 2.6f}"));
                canvas.ShapeLine(light, 1, Hex("FFE4C0", 190));
            }
        }
        // From here on circles become the ellipses of the top. The wall has to be finished before,
        // as it works out its own flattening with flat.
        canvas.Scale(1, flat);
        canvas.Disc(0, 0, 101, Hex("FFE2B0"));
        canvas.Disc(0, 1, 95, Hex("8A5058"));
        using var lid = Svg("M-93 3A93 93 0 0 1 93 3A93 93 0 0 1-93 3Z");
        canvas.Shape(lid, Colors("D89468 F4C088 FFD49C"));
        using var boards = canvas.Inside(lid);
        for (var (board, i) = (-92f, 0); board < 93; board += 23, i++)
        {
            if (i % 2 == 0) canvas.Box(new(board, -100, board + 23, 100), 0, Hex("B06C50", 46));
            canvas.Straight(board, -100, board, 100, 0.8f, Sunlight.Plum.WithAlpha(100));
        }
        // The lid's clip is still active and the ring lies 3 lower than the lid, so it shows as a
        // shadow below the far rim.
        canvas.OvalLine(0, 6, 94, 94, 7, Sunlight.Plum.WithAlpha(60));
    }
}
