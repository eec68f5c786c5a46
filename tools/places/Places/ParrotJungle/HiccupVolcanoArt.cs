using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A volcano with good manners. Its water has to reach its crater, see <see cref="Decoration.DecorationObjectTemplate_15_11"/>.</summary>
static class HiccupVolcanoArt
{
    const float Rim = -344;

    static readonly SKColor Night = Hex("46206C");

    /// <summary>(x, y) is the middle of its foot. It is 480 wide.</summary>
    public static void HiccupVolcano(this SKCanvas canvas, float x, float y, bool hasHiccups, float size = 1)
    {
        using var place = canvas.At(x, y, scale: size);
        using var mountain = Svg("M-240 0Q-184-70-146-180Q-112-270-92-344Q0-318 92-344Q112-270 146-180Q184-70 240 0Q0 24-240 0Z");
        canvas.Oval(0, Rim, 93, 23, hasHiccups ? Hex("6C2C6C") : Hex("B05A78"));
        if (hasHiccups) Fire(canvas);
        else canvas.Oval(0, Rim + 5, 82, 17, Hex("48C8F0"));
        canvas.Body(mountain, hasHiccups ? Hex("9070AC") : Hex("FFAC74"), slant: 0.5f);
        using (canvas.Inside(mountain)) Slopes(canvas, hasHiccups);
        using var drips = Svg("M-94-345Q0-318 94-345Q112-306 100-286Q88-276 82-302Q70-318 62-296Q58-268 46-268Q34-268 28-292Q16-308 4-292Q-4-276-16-292" +
            "Q-28-308-36-270Q-44-262-54-264Q-66-266-66-290Q-74-312-84-288Q-96-272-104-290Q-106-316-94-345Z");
        using (canvas.At(3, 7)) canvas.Shape(drips, Night.WithAlpha(90));
        canvas.RoundedShape(drips, 3, hasHiccups ? Colors("D89078 8C5464 5C4058") : Colors("E4F870 6CD058 209C70"));
        if (hasHiccups) Hiccup(canvas);
        else
        {
            Smile(canvas);
            Overflow(canvas);
        }
    }

    static void Slopes(SKCanvas canvas, bool hasHiccups)
    {
        var green = hasHiccups ? Hex("70687C") : Hex("58C070");
        var (sunny, shady) = hasHiccups ? (Hex("C8A0D0"), Hex("5C4490")) : (Hex("FFDCA0"), Hex("C8586C"));
        for (var rib = -5; rib <= 4; rib++) // of old lava, each with a sunny and a shady side; they leave its face alone
        {
            var strength = rib is > -3 and < 2 ? 0.45f : 1;
            SKPoint[] crest = Crest(rib + 0.1f), gully = Crest(rib + 0.62f), next = Crest(rib + 1.1f);
            using SKPath shaded = Polygon([.. crest, .. gully.Reverse()]), lit = Polygon([.. gully, .. next.Reverse()]), edge = Polyline(crest);
            canvas.Shape(shaded, shady.WithAlpha((byte)(60 * strength)), shady.WithAlpha((byte)(150 * strength)));
            canvas.Shape(lit, sunny.WithAlpha((byte)(20 * strength)), sunny.WithAlpha((byte)(90 * strength)));
            canvas.ShapeLine(edge, 3, sunny.WithAlpha((byte)(170 * strength)));
        }
        if (hasHiccups)
            foreach (var crack in (string[])["M-84-262L-98-226L-92-204L-116-164L-108-140L-134-100", "M-116-164L-134-150", "M88-256L104-214L96-190L122-150L116-124L146-84", "M96-190L84-170", "M-24-118L-14-96L-26-76L-10-46", "M40-112L52-88L44-66"])
            {
                using var glowing = Svg(crack);
                canvas.ShapeLine(glowing, 12, Hex("FF6A3C", 130), blur: 5);
                canvas.ShapeLine(glowing, 4.5f, Hex("FFD060"));
            }
        if (!hasHiccups)
            foreach (var (x, y, width) in ((int, int, int)[])[(-112, -212, 44), (-70, -104, 62), (34, -92, 54), (-20, -70, 40)])
            {
                canvas.Leafage(Around(x, y, width, width * 0.56f), 9, green);
                canvas.Blossom(x + width * 0.2f, y - width * 0.1f, 6, Hex("FF7CB4"));
                canvas.Blossom(x - width * 0.22f, y + 2, 5, Hex("FFF0A0"));
            }
        foreach (var (x, y, width) in ((int, int, int)[])[(-190, -56, 120), (200, -70, 130), (-120, -24, 150), (130, -24, 160), (0, 6, 190)])
            canvas.Leafage(Around(x, y, width, 84), 17, green);

        static SKPoint[] Crest(float rib) => [.. Enumerable.Range(0, 9).Select(step =>
        {
            float down = step / 8f, rough = ((int)(rib * 10) * 7 + step * 13 + 700) % 9 - 4;
            return new SKPoint(rib * float.Lerp(24, 56, MathF.Pow(down, 1.5f)) + rough * (0.6f + down * 1.4f), float.Lerp(Rim + 20, 10, down));
        })];
    }

    static void Fire(SKCanvas canvas)
    {
        canvas.Glow(0, Rim, 92, Hex("6C5870", 230));
        canvas.Oval(0, Rim + 5, 82, 17, Hex("FF7A3C"));
        foreach (var (x, y, radius) in ((int, int, int)[])[(-48, -24, 9), (6, -40, 13), (52, -20, 8), (-16, -14, 15), (28, -8, 13)])
            canvas.Ball(x, Rim + y, radius, Hex("B8A4AC"), Hex("5C4C64"));
    }

    /// <summary>It has held its breath for a while.</summary>
    static void Hiccup(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 66, -172, 34, 30, Hex("E07C98", 170), blur: 9);
            canvas.Oval(side * 66 - 10, -184, 11, 8, White.WithAlpha(90), blur: 4);
            canvas.Ball(side * 36, -222, 25, White, Hex("E0D0F4"));
            canvas.Disc(side * 30, -220, 11, Night);
            canvas.Disc(side * 30 - 4, -225, 4, White);
            canvas.Straight(side * 26, -262, side * 54, -254, 8, Night);
        }
        canvas.Oval(0, -164, 15, 18, Night);
        canvas.Oval(0, -158, 8, 8, Hex("F0507C"));
    }

    static void Smile(SKCanvas canvas)
    {
        using var face = canvas.At(-5, -22, scale: 0.94f); // it turns away from the water
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 64, -180, 22, 15, Hex("FF5C84", 130), blur: 5);
            using var lid = Svg($"M{side * 38 - 19}-214q19 19 38 0");
            canvas.ShapeLine(lid, 8, Night);
        }
        using var mouth = Svg("M-27-184Q0-172 27-184Q22-148 0-148Q-22-148-27-184Z");
        canvas.RoundedShape(mouth, 5, Night);
        canvas.Oval(0, -157, 13, 7, Hex("FF7C94"));
    }

    /// <summary>It has worn a bed for itself, and goes on behind the trees.</summary>
    static void Overflow(SKCanvas canvas)
    {
        foreach (var side in (int[])[0, 1])
        {
            using var bank = Polyline([.. Enumerable.Range(1, 24).Select(step => Water(side, step / 24f))]);
            using (canvas.At(side * 6 - 3, 2)) canvas.ShapeLine(bank, 12, Night.WithAlpha(90), blur: 5); // wet rock
        }
        canvas.SoftFall(Water, 13, Colors("2CB0E4 48C8F0 7CDCF4 B4F0F8 F0FFFF"));
        canvas.FallsFoam(146, -52, 64);
        foreach (var (x, width) in new[] { (98, 96), (210, 110) }) canvas.Leafage(Around(x, -26, width, 52), 16, Hex("58C070"));

        // over the rim, then down the slope, ever wider
        static SKPoint Water(float aside, float down)
        {
            float left = 40 + 30 * down + 28 * down * down + 4 * MathF.Sin(down * 8), right = 78 + 62 * down + 30 * down * down + 4 * MathF.Sin(down * 11 + 3);
            return new(float.Lerp(left, right, aside), float.Lerp(-336 - aside * 7 - 5 * MathF.Sin(aside * MathF.PI), -48, down));
        }
    }
}
