/*
 * Draws pictures for the shop's packs in code and registers them under the keys by which sprites
 * ask for them. Register hands over one painter per picture, and both toolboxes share a painter
 * that takes its colours from a Velvet. Painters work around a middle at 0, 0 with Y growing
 * downwards, and what is painted later covers what came before, so the order of calls is part of
 * each picture. Plate and Outlined give the parts their common dark edge.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Shop;

/// <summary>What the packs have that no ready-made picture shows.</summary>
static class PackArt
{
    static readonly SKColor[] Gold = Colors("FFF08A F5A21C"), Steel = Colors("F4F2FA A9A3BC");
    static readonly SKColor GoldEdge = Hex("A85408"), SteelEdge = Hex("4E4766");

    public static void Register()
    {
        Pictures.Add("Shop[Medal]", 520, 520, Medal);
        Pictures.Add("Shop[Firework]", 480, 480, Firework);
        Pictures.Add("Shop[Sheaf]", 480, 480, Sheaf);
        Pictures.Add("Shop[Blanket]", 940, 860, Blanket);
        Pictures.Add("Shop[ChainLink]", 60, 90, ChainLink);
        AreaPictures.Add("Shop[Pumpkin]", new(480, 480), "Area38_1_4"); // the prize pumpkin of the story's fair
        // The grip on the handle reaches up to -668, which is 148 beyond the picture's upper edge
        // at -520; the margin of 150 makes room for it.
        Pictures.Add("Shop[Toolbox1]", 960, 1040, canvas => Toolbox(canvas, Velvet.Hard), margin: 150);
        Pictures.Add("Shop[Toolbox2]", 960, 1040, canvas => Toolbox(canvas, Velvet.SuperHard), margin: 150);
    }

    /// <summary>A golden disc in a laurel wreath; its face stays free for a number.</summary>
    static void Medal(SKCanvas canvas)
    {
        using var tail = Svg("M-46 0H46V170L0 134L-46 170Z");
        using var leaf = Svg("M0 0C-30-24-26-66 0-88C26-66 30-24 0 0Z");
        foreach (var side in new[] { -1, 1 })
        {
            using (canvas.At(side * 50, 76, turn: side * -18)) Outlined(canvas, tail, Skin.Red.Rim, Skin.Red.Top, Skin.Red.Bottom);
            // Counts down so that the larger leaves near the tails lie over the smaller ones. On
            // side 1 the angles run from 56 at i = 0 to -52 at i = 6, on side -1 from 124 to 232,
            // while the scale falls from 1 to 0.76.
            for (var i = 6; i >= 0; i--)
            {
                var degrees = 90 - side * (34 + i * 18);
                var stem = OnCircle(0, 0, 178, degrees);
                using var place = canvas.At(stem.X, stem.Y, turn: degrees + 90 - side * 56, scale: 1 - i * 0.04f);
                Outlined(canvas, leaf, Skin.Green.Rim, Skin.Green.Top, Skin.Green.Bottom);
            }
        }
        // Larger by 6 but 10 lower than the gold, so the edge shows as a lip 16 deep at the bottom
        // and not at all at the top.
        canvas.Disc(0, 10, 168, GoldEdge);
        canvas.Disc(0, 0, 162, Gold);
        for (var i = 0; i < 24; i++)
        {
            var bead = OnCircle(0, 0, 146, i * 15);
            canvas.Disc(bead.X, bead.Y, 6, Hex("FFF9D0"));
        }
        // The ring between this disc and the next is 9 wide at the top and 3 at the bottom, which
        // makes the face look sunken.
        canvas.Disc(0, 0, 130, Hex("C4700C"));
        canvas.Disc(0, 3, 124, Colors("FFB81E FFE772"));
        canvas.GoldStar(0, -168, 52);
        canvas.Spark(104, -96, 34, White);
    }

    /// <summary>A striped rocket before its own burst.</summary>
    static void Firework(SKCanvas canvas)
    {
        var lights = Colors("FFE45C FF8AC8 74D8FF");
        // 18 rays of 20 degrees close the circle, and 18 divides by both 2 and 3, so neither the
        // change of length nor that of colour breaks at the seam.
        for (var i = 0; i < 18; i++)
        {
            var (from, to, end) = (
                OnCircle(0, 0, 110, i * 20), OnCircle(0, 0, 190 - i % 2 * 36, i * 20), OnCircle(0, 0, 220 - i % 2 * 36, i * 20));
            canvas.Straight(from.X, from.Y, to.X, to.Y, 13, lights[i % 3]);
            canvas.Disc(end.X, end.Y, 9, lights[i % 3].Lighter(0.5f));
        }
        // Tilts everything from here to the end of the method; the burst is already painted and
        // stays upright.
        using var tilted = canvas.At(0, 0, turn: 28);
        // The stick begins at 65 and the body ends at 116, so the body, painted next, hides the
        // joint.
        Plate(canvas, Around(0, 150, 26, 170), 12, GoldEdge, Gold);
        Plate(canvas, Around(0, 6, 136, 220), 26, Skin.Red.Rim, Skin.Red.Top, Skin.Red.Bottom);
        foreach (var y in new[] { -62, 72 }) canvas.Box(Around(0, y, 122, 26), 0, White, Hex("FFE4DC"));
        canvas.GoldStar(0, 4, 44);
        using var cone = Svg("M-92-96Q0-76 92-96Q50-170 0-218Q-50-170-92-96Z");
        Outlined(canvas, cone, GoldEdge, Gold);
    }

    /// <summary>Ears of wheat, tied with a red band.</summary>
    static void Sheaf(SKCanvas canvas)
    {
        using var grain = Svg("M0 0C-20-12-18-40 0-56C18-40 20-12 0 0Z");
        // From the outside in, so that the upright ear lies on top.
        foreach (var lean in new[] { -36, 36, -18, 18, 0 })
        {
            using var stalk = canvas.At(0, 110, turn: lean);
            canvas.Straight(0, 108, 0, -270, 20, GoldEdge);
            canvas.Straight(0, 108, 0, -270, 11, Gold[0]);
            using (canvas.At(0, -284)) Outlined(canvas, grain, GoldEdge, Gold);
            // Whole division makes pairs: i = 0 and 1 sit at -256, 2 and 3 at -222, down to -154,
            // with one grain leaning to each side.
            for (var i = 0; i < 8; i++)
            {
                using var pair = canvas.At(0, -256 + i / 2 * 34, turn: i % 2 == 0 ? -36 : 36);
                Outlined(canvas, grain, GoldEdge, Gold);
            }
        }
        // Covers the point at 0, 110 around which the stalks turn, and so has to come last.
        Plate(canvas, Around(0, 106, 108, 56), 22, Skin.Red.Rim, Skin.Red.Top, Skin.Red.Bottom);
    }

    static void Blanket(SKCanvas canvas)
    {
        const float square = 66;
        using var turned = canvas.At(0, 0, turn: -3);
        var cloth = Around(0, 0, 880, 800);
        canvas.Box(cloth.Moved(0, 10), 36, Shadow.WithAlpha(70));
        canvas.Box(cloth, 36, Hex("FFF8EE"));
        // Set after the shadow, which would else be cut off. It rounds the checks' corners and
        // trims the first and last horizontal stripes, which run from -440 and up to 418 on a
        // cloth that ends at 400 either way.
        using var clip = canvas.Inside(cloth, 36);
        for (var from = -440f; from < 440; from += square * 2)
        {
            // Half transparent, so the squares where two stripes cross come out darker.
            canvas.Box(new(from, -400, from + square, 400), 0, Hex("E8403E", 140));
            canvas.Box(new(-440, from, 440, from + square), 0, Hex("E8403E", 140));
        }
    }

    /// <summary>Two links, one through the other.</summary>
    static void ChainLink(SKCanvas canvas)
    {
        Link(14);
        Link(-14);
        // The second link now lies over the first at both crossings. Painting the first again,
        // only within this piece on the right, brings it to the front there and makes the links
        // interlock.
        using var crossing = canvas.Inside(new SKRect(0, -20, 30, 14));
        Link(14);

        void Link(float y)
        {
            canvas.BoxLine(Around(0, y, 30, 42), 15, 13, GoldEdge);
            canvas.BoxLine(Around(0, y, 30, 42), 15, 7, Gold[0]);
        }
    }

    static void Toolbox(SKCanvas canvas, Velvet velvet)
    {
        var edge = velvet.Bottom.Darker(0.45f);
        // The handle comes first because the lid, from -510 to -286, has to hide its lower end.
        canvas.BoxLine(Around(0, -520, 340, 220), 70, 58, SteelEdge);
        canvas.BoxLine(Around(0, -523, 340, 220), 70, 40, Steel[0]);
        Plate(canvas, Around(0, -632, 210, 72), 30, edge, velvet.Top, velvet.Bottom);
        Plate(canvas, new(-456, -330, 456, 524), 60, edge, velvet.Top.Mix(velvet.Bottom, 0.5f), velvet.Bottom);
        Plate(canvas, new(-480, -510, 480, -286), 64, edge, velvet.Top, velvet.Top.Mix(velvet.Bottom, 0.6f));
        canvas.Box(new(-440, -492, 440, -456), 18, White.WithAlpha(70));
        foreach (var side in new[] { -1, 1 })
        {
            Plate(canvas, Around(side * 396, -300, 76, 116), 18, SteelEdge, Steel);
            canvas.Disc(side * 396, -280, 12, SteelEdge);
            Plate(canvas, Around(side * 408, 480, 104, 96), 34, SteelEdge, Steel);
        }
    }

    /// <summary>
    /// The edge shows 7 wide around the face and 14 below it. The radius has to stay above 6, as
    /// the face's corners are rounded by 6 less; the smallest in use is 12.
    /// </summary>
    static void Plate(SKCanvas canvas, SKRect box, float radius, SKColor edge, params SKColor[] colors)
    {
        canvas.Box(box.Moved(0, 7), radius, edge);
        canvas.Box(box, radius, edge);
        canvas.Box(box.Inset(7), radius - 6, colors);
    }

    /// <summary>
    /// The line is centred on the path and the filling covers its inner half, so about 5 of the 10
    /// remain visible.
    /// </summary>
    static void Outlined(SKCanvas canvas, SKPath path, SKColor edge, params SKColor[] colors)
    {
        canvas.ShapeLine(path, 10, edge);
        canvas.Shape(path, colors);
    }
}
