/*
 * Draws the league's trophies from paths and registers them as pictures under the keys that the
 * menus look up. Register ties each key to a size and a drawing method; Cup and the medals then
 * build their picture from smaller parts, many of them through Cast. Coordinates are centred on
 * 0,0, with negative y upwards. Everything is painted from back to front, so the order of the
 * calls decides what covers what.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.League;

/// <summary>Cups, medals and chests. Each league's cup is grander than the one before.</summary>
static class TrophyArt
{
    public static void Register()
    {
        foreach (var metal in Metal.All)
        {
            Pictures.Add(metal.Cup, 400, 400, canvas => canvas.Cup(metal), margin: 20);
            Pictures.Add(metal.Medal, 300, 300, canvas => LeagueMedal(canvas, metal), margin: 20);
        }
        // The index makes the rank: Gold becomes Rank1, Silver Rank2 and Bronze Rank3, so the
        // order of the array matters.
        foreach (var (i, metal) in new[] { Metal.Gold, Metal.Silver, Metal.Bronze }.Index())
            Pictures.Add($"LeaderBoard[Rank{i + 1}]", 110, 130, canvas => RankMedal(canvas, metal), margin: 8);
        foreach (var (i, skin) in new[] { Skin.Red, Skin.Violet, Skin.Blue, Skin.Green }.Index())
            Pictures.Add($"LeaderBoard[Chest{i + 1}]", 120, 120, canvas => canvas.Chest(0, 0, 120, skin), margin: 12);
        Pictures.Add("LeaderBoard[Up]", 100, 100, UpArrow, margin: 8);
    }

    /// <summary>In a square of 400.</summary>
    public static void Cup(this SKCanvas canvas, Metal metal)
    {
        // The shadow and the handles come first, since the stem, foot and bowl have to cover their
        // ends. The rim, gem and spark come last, on top of the bowl.
        canvas.Oval(0, 192, 130, 14, Shadow.WithAlpha(110), blur: 8);
        foreach (var side in (int[])[-1, 1]) Handle(canvas, metal, side);
        Cast(canvas, metal, "M-20 30H20C14 80 24 104 62 124H-62C-24 104-14 80-20 30Z");
        canvas.Box(Around(0, 158, 214, 72), 18, metal.Edge);
        canvas.Box(Around(0, 156, 200, 56), 13, metal.Cloth, metal.Wall);
        canvas.Box(Around(0, 157, 110, 30), 8, metal.Light, metal.Shade);
        canvas.Box(Around(0, 62, 84, 32), 16, metal.Edge);
        canvas.Box(Around(0, 61, 72, 20), 10, metal.Light, metal.Shade);
        // Drawn before the bowl and the rim: the crown's lower edge lies at -140, and the rim,
        // reaching from -157 to -115, hides it.
        if (metal.League >= PersonRankLevel.Gold) Crown(canvas, metal);
        Bowl(canvas, metal);
        canvas.Box(Around(0, -136, 276, 42), 21, metal.Edge);
        canvas.Box(Around(0, -137, 262, 28), 14, metal.Light, metal.Body, metal.Shade);
        Gem(canvas, metal, 0, -48, 46);
        canvas.Spark(96, -140, 34, White);
    }

    static void Bowl(SKCanvas canvas, Metal metal)
    {
        using var bowl = Svg("M-118-130H118C120-30 84 48 0 52C-84 48-120-30-118-130Z");
        // The outline is drawn before the clip below, so its outer half stays visible; the fill
        // then covers the inner half.
        canvas.ShapeLine(bowl, 14, metal.Edge);
        // Keeps the blurred ovals, the shine and the facets within the bowl until the method
        // returns.
        using var inside = canvas.Inside(bowl);
        canvas.Shape(bowl, metal.Body, metal.Body, metal.Shade);
        canvas.Oval(118, -30, 48, 130, metal.Shade, blur: 14);
        canvas.Oval(-58, -70, 34, 100, metal.Light, blur: 14);
        canvas.Oval(0, -118, 130, 14, metal.Edge.WithAlpha(90), blur: 5);
        using var shine = Svg("M-90-96C-88-56-78-22-58 2");
        canvas.ShapeLine(shine, 11, White.WithAlpha(220));
        // Records compare by value, so a copy with equal colours would get the facets too.
        if (metal != Metal.Crystal) return;
        using var facets = Svg("M-118-110L-60-40L0-120L60-40L118-110M-96-10L-60-40L0 52L60-40L96-10M-60-40H60");
        canvas.ShapeLine(facets, 4, White.WithAlpha(150));
    }

    static void Handle(SKCanvas canvas, Metal metal, int side)
    {
        // Keeps the scale and the shift below to this handle; without it the next parts of the cup
        // would be mirrored and moved as well.
        using var turned = canvas.At(0, 0);
        // A side of -1 mirrors x, so one set of paths serves both handles.
        canvas.Scale(side, 1);
        // From Silver upwards a wing sits behind the handle.
        if (metal.League >= PersonRankLevel.Silver)
            Cast(canvas, metal, "M120-96C128-150 160-176 194-180C196-158 188-146 176-140C188-132 182-112 166-108Z");
        using var handle = Svg("M108-100C196-128 200-10 72 12");
        // One path in three widths: 36 under 22 leaves an edge of 7 on either side, and the line
        // of 6, moved up by 4, is the gleam.
        canvas.ShapeLine(handle, 36, metal.Edge);
        canvas.ShapeLine(handle, 22, metal.Body);
        canvas.Translate(0, -4);
        canvas.ShapeLine(handle, 6, metal.Light);
    }

    static void Crown(SKCanvas canvas, Metal metal)
    {
        // The crown is gold in each league that has one; only its pearls, set on the three tips,
        // take the league's cloth colour.
        Cast(canvas, Metal.Gold, "M-76-140L-88-190L-42-168L0-202L42-168L88-190L76-140Z");
        foreach (var (x, y) in ((int, int)[])[(-88, -192), (0, -203), (88, -192)])
        {
            canvas.Disc(x, y, 14, Metal.Gold.Edge);
            canvas.Disc(x, y, 9, White, metal.Cloth);
        }
    }

    static void Gem(SKCanvas canvas, Metal metal, float x, float y, float radius)
    {
        using var star = Star(x, y, radius, 0.52f);
        canvas.ShapeLine(star, 18, metal.Edge);
        canvas.RoundedShape(star, 6, metal.Cloth.Lighter(0.6f), metal.Cloth, metal.Wall);
        // The gleam scales with the gem: a radius of 46 puts it about 7 to the left and 11.5 above
        // the centre.
        canvas.Oval(x - radius * 0.15f, y - radius * 0.25f, radius * 0.14f, radius * 0.2f, White.WithAlpha(200));
    }

    static void Cast(SKCanvas canvas, Metal metal, string outline)
    {
        using var path = Svg(outline);
        // The line goes under the fill, which leaves about half of its 13 as a border outside the
        // shape.
        canvas.ShapeLine(path, 13, metal.Edge);
        canvas.Shape(path, metal.Light, metal.Body, metal.Shade);
    }

    /// <summary>A shield between laurels.</summary>
    static void LeagueMedal(SKCanvas canvas, Metal metal)
    {
        for (var leaf = 0; leaf < 12; leaf++)
        {
            // Even and odd leaves form six mirrored pairs around 90 degrees, 21 apart: leaves 0
            // and 1 stand at -32 and 212, leaves 10 and 11 at 73 and 107. The division is a
            // whole-number one, so both leaves of a pair get the same step.
            var angle = 90 + (leaf % 2 * 2 - 1) * (122 - leaf / 2 * 21);
            var at = OnCircle(0, 4, 124, angle);
            // Each leaf leans 25 degrees further to its own side. The transform ends with each
            // pass, so the turns don't add up.
            using var turned = canvas.At(at.X, at.Y, angle + (leaf % 2 * 2 - 1) * 25);
            canvas.Oval(0, 0, 19, 33, metal.Edge);
            canvas.Oval(0, 0, 13, 27, metal.Body);
        }
        Cast(canvas, metal, "M0-134C36-112 70-108 102-108C108 20 74 92 0 128C-74 92-108 20-102-108C-70-108-36-112 0-134Z");
        using var field = Svg("M0-108C28-92 54-88 80-87C82 14 56 72 0 102C-56 72-82 14-80-87C-54-88-28-92 0-108Z");
        canvas.ShapeLine(field, 7, metal.Edge);
        canvas.Shape(field, metal.Cloth, metal.Wall);
        // Reuses the whole cup at 0.35, about 140 wide, so a change to Cup shows on the medals
        // too.
        using var small = canvas.At(0, -10, scale: 0.35f);
        canvas.Cup(metal);
    }

    static void RankMedal(SKCanvas canvas, Metal metal)
    {
        // The ribbon comes first, because the discs cover its upper end.
        using var tails = Svg("M-26 20L-42 62L-20 56L-8 68L0 36L8 68L20 56L42 62L26 20Z");
        canvas.ShapeLine(tails, 6, Skin.Red.Rim);
        canvas.Shape(tails, Skin.Red.Top, Skin.Red.Bottom);
        canvas.Disc(0, -4, 52, metal.Edge);
        canvas.Disc(0, -5, 47, metal.Light, metal.Shade);
        // The colours run from dark to bright here, against the disc below it, which makes the
        // middle look sunken.
        canvas.Disc(0, -5, 37, metal.Shade, metal.Body);
    }

    static void UpArrow(SKCanvas canvas)
    {
        using var arrow = Svg("M0-40L38 4H17V38H-17V4H-38Z");
        // Widest first: the white of 20 shows 5 beyond the green rim of 10, which itself shows 5
        // around the arrow.
        canvas.ShapeLine(arrow, 20, White);
        canvas.ShapeLine(arrow, 10, Skin.Green.Rim);
        canvas.Shape(arrow, Skin.Green.Top, Skin.Green.Bottom);
    }
}
