/*
 * Shows the scene that belongs to the season of a month and paints the four scenes it chooses
 * from. Setting the month finds its season and swaps the child scene only if the season has
 * changed. The scenes are found by the season's key, so they must have been registered before a
 * month is set. Each season is a record of colours and growth, and one painter turns it into
 * cloth, boughs, leaves or needles, and drifting spots.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The wall behind the calendar, with boughs of the month's season.</summary>
public sealed class CalendarWall : Node
{
    const int SummerBegins = 6, AutumnBegins = 9, WinterBegins = 12, SpringBegins = 3;

    /// <summary>
    /// Growth is drawn from by chance with equal weight for each entry, so the maple leaf, listed
    /// twice, makes up about two thirds of autumn's leaves.
    /// </summary>
    static readonly Season
        Spring = new("BlossomWall", Colors("FFE3EE FFBBD8 F08CC0"), Hex("7A4438"), ["cherry-blossom"], White.WithAlpha(190)),
        Summer = new("HibiscusWall", Colors("E0FFF4 A4EEDC 5CC8CE"), Hex("3F7A3A"), ["hibiscus", "herb", "lemon"], White.WithAlpha(150)),
        Autumn = new("MapleWall", Colors("FFF3D6 FFD596 F2A65C"), Hex("6E4426"), ["maple-leaf", "maple-leaf", "fallen-leaf"], Hex("D9652B", 150)),
        Winter = new("SnowWall", Colors("F0F8FF C2E0FF 86B6EE"), Hex("6A5A5E"), ["snowflake"], White.WithAlpha(230)) { HasNeedles = true };

    string shown = "";

    public DateTime Month
    {
        set
        {
            var key = SeasonOf(value).Key;
            // Going from March to April keeps the scene as it is, since both months give the same
            // key.
            if (key == shown) return;
            shown = key;
            this.DestroyChildren();
            Add(Scenes.Show(key));
        }
    }

    public static void Register()
    {
        foreach (var season in (Season[])[Spring, Summer, Autumn, Winter]) Scenes.Add(season.Key, season.Paint);
    }

    /// <summary>
    /// Winter spans the turn of the year, so it needs two conditions and is tested first; after
    /// that each upper bound is enough. Month 5 gives spring, 8 summer, 11 autumn, and 12 or 1
    /// winter.
    /// </summary>
    static Season SeasonOf(DateTime month) => month.Month switch
    {
        < SpringBegins or >= WinterBegins => Winter,
        < SummerBegins => Spring,
        < AutumnBegins => Summer,
        _ => Autumn,
    };

    sealed record Season(string Key, SKColor[] Cloth, SKColor Wood, string[] Growth, SKColor Drift)
    {
        const float Step = 26;

        /// <summary>
        /// Each bough starts at x 1120 or -40, outside the 0 to 1080 of the stripes, so its cut end
        /// stays out of sight.
        /// </summary>
        static readonly string[] Boughs =
            ["M1120 250Q860 40 420 60", "M-40 330Q120 260 220 130", "M-40 1560Q60 1800 330 1910", "M1120 1520Q1020 1800 760 1920"];

        /// <summary>Firs under snow in the place of leaves.</summary>
        public bool HasNeedles { get; init; }

        public void Paint(SKCanvas canvas)
        {
            // The fixed seed paints a season alike each time. All the steps draw from this one
            // sequence, so an added or moved draw changes everything painted after it.
            var random = new Random(4);
            canvas.Backcloth(0, SceneFrame.Bottom, Cloth);
            for (var x = 0; x < 1080; x += 120) canvas.Box(new(x, SceneFrame.Top, x + 60, SceneFrame.Bottom), 0, White.WithAlpha(26));
            for (var i = 0; i < 60; i++) canvas.Glow(random.Next(1080), random.Next(-200, 2100), random.Next(30, 110), White.WithAlpha(80));
            foreach (var bough in Boughs)
            {
                using var path = Svg(bough);
                using var measure = new SKPathMeasure(path);
                canvas.ShapeLine(path, 22, Wood);
                if (HasNeedles) PaintNeedles(canvas, measure, random);
                for (var along = 0f; along < measure.Length; along += HasNeedles ? 4 * Step : Step)
                {
                    var point = measure.GetPosition(along);
                    var (x, y) = (point.X + random.Next(-56, 56), point.Y + random.Next(-56, 56));
                    canvas.Thing(Growth[random.Next(Growth.Length)], x, y, random.Next(56, 116), turn: random.Next(70), shadow: 5);
                }
            }
            for (var i = 0; i < 70; i++)
            {
                // Undone at the end of each pass, or the shifts would add up from spot to spot.
                using var place = canvas.At(random.Next(1080), random.Next(-200, 2100), random.Next(180));
                canvas.Oval(0, 0, HasNeedles ? 9 : 14, HasNeedles ? 9 : 8, Drift);
            }
        }

        static void PaintNeedles(SKCanvas canvas, SKPathMeasure bough, Random random)
        {
            SKColor[] greens = Colors("1F6B4A 2F8A58 4AA86A");
            for (var along = 0f; along < bough.Length; along += 7)
            {
                var (point, way) = (bough.GetPosition(along), bough.GetTangent(along));
                foreach (var side in (int[])[-1, 1])
                {
                    var (length, lean) = (random.Next(52, 86), random.Next(18, 44));
                    // The tip lies forward along the bough by lean and out to one side by length.
                    // Where the bough runs right, a lean of 30 and a length of 60 put the two tips
                    // at (30, 60) and (30, -60) from the point.
                    var tip = new SKPoint(point.X + way.X * lean - side * way.Y * length, point.Y + way.Y * lean + side * way.X * length);
                    canvas.Straight(point.X, point.Y, tip.X, tip.Y, 9, greens[random.Next(greens.Length)]);
                }
            }
            // A second walk along the bough, so that the snow lies on top of all its needles.
            // White goes 5 higher than the pale blue, which leaves a shaded lower edge.
            for (var along = 0f; along < bough.Length; along += 46)
            {
                var point = bough.GetPosition(along);
                canvas.Oval(point.X + random.Next(-14, 14), point.Y - 16, random.Next(30, 46), random.Next(13, 20), Hex("DCEBFF"));
                canvas.Oval(point.X + random.Next(-14, 14), point.Y - 21, random.Next(28, 42), random.Next(10, 16), White);
            }
        }
    }
}
