/*
 * Paints the tree as layers of one size: the bare fir, one layer for each of the first five
 * ornaments, and the lights. Laid over each other they give the dressed tree; Little paints the
 * same layers onto one canvas for the small pictures. The origin is the middle of the picture and
 * y grows downwards. The sixth ornament, the star, has no layer of its own: Little sets it on the
 * tip. Register gives each picture its name, and the numbers in those names follow
 * ChristmasTree.LastStage.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The tall fir, its six ornaments, and the layer that each of them hangs on it.</summary>
static class TreeArt
{
    /// <summary>The tip, above the middle of the picture.</summary>
    public const float TopY = 490;

    const float Width = 840, Height = 1100, FootY = 420, HalfFoot = 370;
    const int Tiers = 5;

    static readonly SKColor[] Glass = Colors("FF4A5A FFC83E 58B4FF C77BFF");

    /// <summary>Each in a square of 160; the number tells one of a kind from the next.</summary>
    static readonly Action<SKCanvas, int>[] Ornaments =
    [
        (canvas, i) => Bauble(canvas, Glass[i % Glass.Length]),
        (canvas, _) => canvas.Piece("ribbon", 0, 0, 160),
        (canvas, _) => Cane(canvas),
        (canvas, _) => canvas.Piece("bell", 0, 0, 140),
        (canvas, _) => Candle(canvas),
        (canvas, _) => canvas.GoldStar(0, 4, 78),
    ];

    /// <summary>
    /// Numbers run from 1 to 6, one above the index in Ornaments.
    /// </summary>
    public static string Ornament(this MergeLook look, int number) => look.Picture($"Christmas_{number}");

    /// <summary>The whole tree in small, with so many of its ornaments.</summary>
    public static string LittleTree(this MergeLook look, int stage) => look.Picture($"LittleTree_{stage}");

    public static void Register(MergeLook look)
    {
        foreach (var (i, ornament) in Ornaments.Index()) PropArt.Add(look, $"Christmas_{i + 1}", canvas => ornament(canvas, 0));
        Add("Tree_0", Fir);
        // Tree_1 to Tree_5: layer n holds only ornament n, not those before it.
        foreach (var stage in Enumerable.Range(1, ChristmasTree.LastStage - 1)) Add($"Tree_{stage}", canvas => Hang(canvas, stage - 1));
        Add("TreeLights", Lights);
        Pictures.Add(look.Picture("TreeBubble"), 200, 200, Bubble, margin: 12);
        foreach (var stage in Enumerable.Range(0, ChristmasTree.LastStage + 1))
            Pictures.Add(look.LittleTree(stage), 200, 246, canvas => Little(canvas, stage), margin: 10);

        void Add(string name, Action<SKCanvas> paint) => Pictures.Add(look.Picture(name), Width, Height, paint);
    }

    static void Little(SKCanvas canvas, int stage)
    {
        using var small = canvas.At(0, 8, scale: 0.225f);
        Fir(canvas);
        // At stage 6 the loop still stops after five kinds; the lights and the star stand for the
        // sixth.
        for (var kind = 0; kind < Math.Min(stage, ChristmasTree.LastStage - 1); kind++) Hang(canvas, kind);
        if (stage < ChristmasTree.LastStage) return;
        Lights(canvas);
        canvas.GoldStar(0, -TopY, 110);
    }

    static void Fir(SKCanvas canvas)
    {
        canvas.Box(new(-36, FootY - 40, 36, 500), 10, Colors("4A2410 8A4E26"));
        canvas.Box(new(-96, 466, 96, 546), 22, Colors("FFD86A D98E1E"));
        canvas.Box(new(-110, 456, 110, 486), 14, Colors("FFF3A0 F2AE34"));
        // The same seed for each painting, so the needles of the little trees match those of the
        // tall one.
        var random = new Random(12);
        // From the bottom up, so that each tier overlaps the one below it.
        for (var tier = Tiers; tier > 0; tier--)
        {
            // Tier 5 has its hem at 420 and a half width of 390; tier 1 has its hem at -276 and a
            // half width of 118.
            var (hem, half) = (float.Lerp(-TopY + 40, FootY, (float)tier / Tiers), 50 + (HalfFoot - 30f) * tier / Tiers);
            // Only the top tier runs to a point. The others begin 270 above their hem with a
            // cut-off waist, which the next tier covers.
            using var bough = tier == 1
                ? Bough((int)-TopY, (int)hem, (int)half, waist: 0, lobes: 3)
                : Bough((int)hem - 270, (int)hem, (int)half, waist: (int)(half * 0.34f), lobes: tier + 2);
            using (canvas.At(0, 16)) canvas.ShapeLine(bough, 16, Hex("04301C", 150), blur: 10);
            canvas.RoundedShape(bough, 14, Colors("0C6A3C 22A050 62D870"));
            // Needles are strewn over the full width of the tier, and the clip cuts those beside
            // it. It ends with the pass, or the next tier would be cut to this one's shape.
            using var clip = canvas.Inside(bough);
            for (var needle = 0; needle < tier * 46; needle++)
            {
                var (x, y) = (random.Next((int)-half, (int)half), hem + 20 - random.Next(190));
                canvas.Straight(x, y, x + x * 0.06f, y + 24, 5, needle % 2 == 0 ? Hex("B4FFA8", 70) : Hex("04502C", 70));
            }
        }
    }

    /// <summary>One tier: a skirt with a scalloped hem.</summary>
    static SKPath Bough(int top, int hem, int half, int waist, int lobes)
    {
        // The hem runs from the right corner to the left. With half 390 and 7 lobes the first
        // curve ends at 279; the last ends at exactly -390, since the division leaves no remainder
        // there.
        var scallops = Enumerable.Range(1, lobes)
            .Select(lobe => $"Q{half - (2 * lobe - 1) * half / lobes} {hem + 48} {half - 2 * lobe * half / lobes} {hem - 16}");
        // The text begins with x, so the minus set before it below mirrors the bend to the left
        // side.
        var bend = $"{half * 55 / 100} {hem - 80}";
        return Svg($"M-{waist} {top}H{waist}Q{bend} {half} {hem - 16}{string.Concat(scallops)}Q-{bend} -{waist} {top}Z");
    }

    /// <summary>The places lie in rows that widen downwards; the kinds take turns on them.</summary>
    static void Hang(SKCanvas canvas, int kind)
    {
        // The number of kinds must stay LastStage - 1: a kind of 5 or more would match no place.
        const int rows = 8, kinds = 5;
        for (var row = 0; row < rows; row++)
        {
            for (var place = 0; place <= row; place++)
            {
                // Neighbours in a row differ by 2, so the same kind never hangs side by side. Row
                // 2 has the kinds 3, 0 and 2.
                if ((place * 2 + row * 4) % kinds != kind) continue;
                // Centres each row: the last has eight places from -315 to 315. Every second one
                // hangs 16 lower.
                var (x, y) = ((place - row / 2f) * 90, -340 + row * 102 + place % 2 * 16);
                using var spot = canvas.At(x, y, turn: (place % 3 - 1) * 9, scale: 0.54f);
                canvas.Oval(4, 22, 56, 60, Hex("04301C", 90), blur: 12);
                Ornaments[kind](canvas, place + row);
            }
        }
    }

    static void Lights(SKCanvas canvas)
    {
        for (var loop = 0; loop < 6; loop++)
        {
            var (y, half) = (-330 + loop * 140, 70 + loop * 55);
            for (var (lamp, lamps) = (0, 4 + loop * 2); lamp < lamps; lamp++)
            {
                // Runs from -1 to 1; four lamps stand at -1, -1/3, 1/3 and 1. Below, the linear
                // part tilts the string down to the right by 26 either way, and the squared part
                // lets its middle sag by 34.
                var along = 2f * lamp / (lamps - 1) - 1;
                var color = lamp % 2 == 0 ? Hex("FFE98A") : Glass[(lamp / 2 + loop) % Glass.Length];
                canvas.Bulb(along * half, y + along * 26 + (1 - along * along) * 34, 12, color);
            }
        }
    }

    static void Bauble(SKCanvas canvas, SKColor color)
    {
        canvas.OvalLine(0, -66, 10, 10, 5, GoldThread);
        canvas.Box(Around(0, -50, 34, 22), 5, Colors("FFF3A0 D98E1E"));
        canvas.Disc(0, 14, 62, color.Lighter(0.35f), color, color.Darker(0.3f));
        canvas.Curve("M-58 20L-39 6L-20 26L0 8L20 26L39 6L58 20", 7, White.WithAlpha(210));
        canvas.Oval(-24, -20, 16, 11, White.WithAlpha(190), blur: 3);
    }

    static void Cane(SKCanvas canvas)
    {
        using var cane = Svg("M18 70V-32C18-76-40-76-40-30");
        // One path is stroked three times: this wider stroke leaves a dark rim of 3 on each side
        // of the white.
        canvas.ShapeLine(cane, 32, Hex("A8203A"));
        canvas.ShapeLine(cane, 26, White);
        // Butt ends keep each stripe to its 16; rounded ones would run into the white gaps.
        using var stripes = Strokes.Line(26, Hex("F2384E"));
        (stripes.StrokeCap, stripes.PathEffect) = (SKStrokeCap.Butt, SKPathEffect.CreateDash([16, 16], 0));
        canvas.DrawPath(cane, stripes);
    }

    static void Candle(SKCanvas canvas)
    {
        canvas.Glow(0, -46, 70, Hex("FFE98A", 220), Hex("FFE98A", 0));
        canvas.Piece("candle", 0, 0, 166);
    }

    static void Bubble(SKCanvas canvas)
    {
        canvas.Glow(0, 0, 96, Hex("FFFFFF", 170), Hex("DFF3FF", 150), Hex("BFE6FF", 170), Hex("FFFFFF", 240));
        canvas.OvalLine(0, 0, 95, 95, 4, White);
        canvas.Arc(85, 10, 70, 7, Hex("FF9AE0", 190));
        canvas.Arc(80, 195, 50, 10, White);
    }
}
