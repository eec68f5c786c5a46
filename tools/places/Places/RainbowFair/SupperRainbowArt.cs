/*
 * Draws the set pieces of a rainbow supper on an SKCanvas: the arch in the sky, the laid table,
 * the tiered cake and a single slice. The arch, table and cake use scene coordinates around one
 * vertical axis, while the slice is drawn around its own plate at (0, 0). Bands supplies the
 * colours of arch, cake and slice, and Arch and Table turn shares and angles into points for the
 * outlines. Where a method takes isPale, true picks the faded look and false the full one. Inside
 * each method, later calls paint over earlier ones, so their order is part of the picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A table for everybody, a cake as large as a fair, and the rainbow that pours down to both its sides.</summary>
static class SupperRainbowArt
{
    /// <summary>Where the rainbow's legs end, and where they begin to bend.</summary>
    public const float Foot = 902, Shoulder = 640;

    /// <summary>
    /// Arch, table and cake plate hang on this axis. The two cake tiers below carry their own 540,
    /// so moving the scene sideways means changing both.
    /// </summary>
    const float Middle = 540;

    /// <summary>The table's top.</summary>
    const float Level = 1170, Wide = 486, Deep = 168;

    public static readonly CakeTier Fairground = new(540, 902, 388, 92, 184), HighGround = new(540, 806, 262, 54, 64);

    /// <summary>
    /// The first colour is the outermost band of the arch and the top layer of the slice. Both
    /// divide by a literal 6, so a seventh colour would run past the arch's inner edge and below
    /// the plate.
    /// </summary>
    public static readonly SKColor[] Bands = Colors("FF5468 FF9440 FFD640 5FD870 38B8F4 9468F0");

    static readonly SKColor Cloth = Hex("FFF8EA"), Fold = Hex("E0B0D0"), Silver = Hex("C4C4EC");

    /// <summary>Before supper it has run out of colours.</summary>
    public static void SupperRainbow(this SKCanvas canvas, bool isPale)
    {
        // Each band is a ring segment: its outer arch from left to right, then its inner arch back
        // again. The 0.01 on either side lets neighbours overlap by about two units, so no sky
        // shows at the seams. Band 0 runs from radius 375.95 down to about 358.2.
        foreach (var (i, band) in Bands.Index())
        {
            using var strip = Polygon([.. Arch(i / 6f - 0.01f), .. Arch((i + 1) / 6f + 0.01f).Reverse()]);
            if (isPale) canvas.Shape(strip, Silver.WithAlpha(70), Silver.Mix(band, 0.25f).WithAlpha(110), Silver.Mix(band, 0.45f).WithAlpha(190), Plain(band));
            else canvas.Shape(strip, band.Lighter(0.3f), band.Lighter(0.1f), band.Lighter(0.06f));
        }
        // Multiplying by side mirrors the offsets as well: x = -28 gives 834 on the right and 246
        // on the left. The swirls come after the bands because they have to cover the cut ends at
        // Foot.
        foreach (var side in new[] { -1, 1 }) // it lands in whipped cream
            foreach (var (x, y, size) in new[] { (-28, -2, 66), (26, -6, 62), (0, 20, 78) })
                canvas.IcingSwirl(Middle + side * (322 + x), Foot + y + 14, size, size * 0.86f, isPale ? Hex("C4C8E4") : Hex("FFF6E4"), 3);
        // A pale rainbow gets its two outlines and stops here, without sugar or shine.
        if (isPale)
        {
            foreach (var across in new[] { 0, 1 }) // the moon still finds its edges
            {
                using var edge = Polyline([.. Arch(across)]);
                canvas.ShapeLine(edge, 4, Hex("F4F0FF", 150), blur: 1);
            }
            return;
        }
        // The fixed seed puts the grains in the same places on each drawing. Adding or reordering
        // a draw from chance moves the grains that follow.
        var chance = new Random(6);
        for (var i = 0; i < 420; i++) // it's sour, and rolled in sugar
        {
            // The radius keeps 4 units inside the band edges at 280 and 375. The turn goes 45
            // degrees beyond the half circle at both ends, and that surplus is spread over the
            // straight legs.
            float radius = chance.Between(284, 371), turn = chance.Between(135, 405);
            // Above the shoulder a grain lies on the circle; otherwise its surplus degrees become
            // a distance down the leg. Turn 135 or 405 gives 45 * 5.6 = 252, so y = 892, just
            // above Foot.
            var grain = turn is > 180 and < 360 ? OnCircle(Middle, Shoulder, radius, turn)
                : new(Middle + (turn < 270 ? -radius : radius), Shoulder + MathF.Min(MathF.Abs(turn - 180), MathF.Abs(turn - 360)) * 5.6f);
            canvas.Disc(grain.X, grain.Y, chance.Between(1.2f, 2.6f), White.WithAlpha((byte)chance.Next(110, 220)));
        }
        // Arch yields the left foot first and then a point every 2 degrees, so these 34 points run
        // from 206 to 272 degrees: up the left side and just over the top.
        using var shine = Polyline([.. Arch(0.2f).Skip(14).Take(34)]);
        canvas.ShapeLine(shine, 9, White.WithAlpha(170), blur: 2.5f);
    }

    /// <summary>What the rain has left of a colour.</summary>
    static SKColor Plain(SKColor band) => band.Mix(Hex("B8A8BC"), 0.56f);

    /// <summary>From its left foot over the sky to its right one.</summary>
    static IEnumerable<SKPoint> Arch(float across)
    {
        // The radius is 375 for 0 and 280 for 1, and Lerp goes on beyond both, which the
        // overlapping bands rely on. Foot and shoulder share one x, so the legs stand upright.
        yield return new(Middle - float.Lerp(375, 280, across), Foot);
        const int steps = 90;
        for (var i = 0; i <= steps; i++) yield return OnCircle(Middle, Shoulder, float.Lerp(375, 280, across), 180 + i * 180f / steps);
        yield return new(Middle + float.Lerp(375, 280, across), Foot);
    }

    /// <summary>A spot on the table. Clockwise from the right; 90 degrees are nearest, and 1 is the edge.</summary>
    public static SKPoint Table(float turn, float share)
    {
        // The angle is in degrees and y grows downwards. Table(0, 1) is (1026, 1170) at the right,
        // and Table(90, 1) is (540, 1338) at the front.
        var (sin, cos) = MathF.SinCos(turn * MathF.PI / 180);
        return new(Middle + Wide * share * cos, Level + Deep * share * sin);
    }

    /// <summary>
    /// A new path on each call, which the caller has to dispose.
    /// </summary>
    public static SKPath TableTop() => Polygon([.. Enumerable.Range(0, 180).Select(i => Table(i * 2, 1))]);

    public static void SupperTable(this SKCanvas canvas)
    {
        const float drop = 108;
        canvas.Oval(Middle + 40, Level + drop + 34, Wide * 1.06f, Deep * 1.05f, Sunlight.Plum.WithAlpha(130), blur: 22);
        // The cloth hangs 54 at the sides and the full 108 from 30 to 150 degrees. The sine adds a
        // ripple that is 0 at multiples of 12 degrees and 12 units deep halfway between them.
        SKPoint Hem(int turn) => Table(turn, 1.02f) + new SKPoint(0, drop * MathF.Min(1, 0.5f + MathF.Sin(turn * MathF.PI / 180)) + 12 * MathF.Abs(MathF.Sin(turn * MathF.PI / 12)));
        using SKPath top = TableTop(),
            hanging = Polygon([.. Enumerable.Range(0, 181).Select(turn => Table(turn, 1)), .. Enumerable.Range(0, 181).Reverse().Select(Hem)]);
        canvas.Shape(hanging, Fold.Lighter(0.5f), Fold.Lighter(0.25f), Fold);
        using (canvas.Inside(hanging))
        {
            // Starting at 6 and stepping by 12 puts each fold where the ripple of Hem hangs
            // lowest. Change the two together.
            for (var turn = 6; turn < 180; turn += 12)
            {
                SKPoint from = Table(turn, 1), to = Hem(turn);
                using var fold = Svg($"M{from.X - 4} {from.Y}L{to.X - 15} {to.Y + 4}H{to.X + 13}Z");
                canvas.Shape(fold, Fold.Mix(Sunlight.Plum, 0.1f).WithAlpha(20), Fold.Mix(Sunlight.Plum, 0.3f).WithAlpha(130));
            }
            using var hem = Polyline([.. Enumerable.Range(0, 181).Select(turn => Hem(turn) - new SKPoint(0, 12))]);
            canvas.ShapeLine(hem, 8, Hex("FF7A9A", 200));
        }
        // The top comes last, so that it covers the upper ends of the folds.
        canvas.Shape(top, Cloth, Cloth.Mix(Hex("FFD9B0"), 0.5f));
        canvas.ShapeLine(top, 5, White.WithAlpha(220));
    }

    /// <summary>All colours are in it. Before it stops raining, nobody feels like icing.</summary>
    public static void RainbowCake(this SKCanvas canvas, bool isPale)
    {
        // The same oval, 8 lower and darker, leaves a rim showing under the white plate.
        canvas.Oval(Middle, Fairground.Y + Fairground.Height + 8, Fairground.Half + 46, Fairground.Deep + 22, Hex("C8A4C8"));
        canvas.Oval(Middle, Fairground.Y + Fairground.Height, Fairground.Half + 46, Fairground.Deep + 22, Hex("FFFFFF"));
        // The lower tier shows the six bands in both looks. The upper one borrows them only when
        // pale, and has four layers of its own otherwise.
        SKColor[] layers = isPale ? [.. Bands.Select(Plain)] : Bands;
        canvas.CakeTier(Fairground, isPale ? Colors("F4ECE8 E4D8DC") : Colors("FFFFFF FFF0F6 FFE0EC"), isPale ? Hex("E8DCE0") : Hex("FFF4D8"), layers);
        canvas.CakeTier(HighGround, isPale ? Colors("F4ECE8 E4D8DC") : Colors("E4FCF4 B8F0E0 94E4D4"), isPale ? Hex("E8DCE0") : Hex("FFB4CC"), isPale ? layers : Colors("FFEFD0 FFBFD4 FFEFD0 FFBFD4"));
    }

    /// <summary>One for whoever did all the work, 260 wide, on a plate whose middle is (0, 0).</summary>
    public static void SliceOfRainbow(this SKCanvas canvas)
    {
        const float height = 104;
        SKPoint tip = new(-128, -6), near = new(72, 34), far = new(124, -30);
        canvas.Oval(8, 18, 140, 34, Sunlight.Plum.WithAlpha(110), blur: 10);
        foreach (var (i, band) in Bands.Index())
        {
            // Share 0 is the top of the slice, 104 above the corner, and 6 is the corner itself,
            // so a layer is about 17.3 high. Cutting to 1.04 lets the next layer paint over the
            // seam.
            SKPoint Down(SKPoint corner, float share) => corner - new SKPoint(0, height * (1 - share / 6));
            using SKPath cut = Polygon(Down(tip, i), Down(near, i), Down(near, i + 1.04f), Down(tip, i + 1.04f)),
                cream = Polygon(Down(tip, i + 0.86f), Down(near, i + 0.86f), Down(near, i + 1.04f), Down(tip, i + 1.04f));
            canvas.Shape(cut, band.Lighter(0.3f), band.Lighter(0.08f));
            canvas.Shape(cream, Hex("FFF8EA"));
        }
        canvas.Soft($"M{near.X} {near.Y}V{near.Y - height}L{far.X} {far.Y - height}V{far.Y}Q{far.X - 6} {far.Y + 30} {near.X} {near.Y}Z", Hex("FFC4DC"), 5);
        using var icing = Svg($"M{tip.X - 5} {tip.Y - height + 4}Q{tip.X - 8} {tip.Y - height - 8} {tip.X + 10} {tip.Y - height - 10}L{far.X - 16} {far.Y - height - 16}" +
            $"Q{far.X + 10} {far.Y - height - 14} {far.X + 3} {far.Y - height + 14}Q{far.X - 8} {far.Y - height + 46} {far.X - 18} {far.Y - height + 34}" +
            $"L{near.X + 8} {near.Y - height + 14}Q{near.X} {near.Y - height + 58} {near.X - 20} {near.Y - height + 16}" +
            $"Q{near.X - 52} {near.Y - height} {near.X - 70} {near.Y - height + 24}Q{near.X - 92} {near.Y - height + 22} {near.X - 100} {near.Y - height - 12}Z");
        // Drawn before the icing, so only the outer half of this line remains, as a soft shadow.
        canvas.ShapeLine(icing, 4, Hex("D890B8", 110), blur: 3);
        canvas.Shape(icing, White, Hex("FFF4F8"), Hex("FFDCEA"));
        canvas.IcingSwirl(58, -height - 2, 70, 34, Hex("FFB8D4"), 2);
        canvas.Thing("strawberry", 58, -height - 44, 56, shadow: 3);
    }
}
