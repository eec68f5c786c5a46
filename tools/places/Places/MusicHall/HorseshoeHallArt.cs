using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>An opera house as its singers see it: golden boxes in a horseshoe. The eye is the point where they look.</summary>
static class HorseshoeHallArt
{
    const int Tiers = 3, Farthest = 6;
    const float Lens = 760, Radius = 0.78f, Step = 11.5f, Unit = 0.00156f;

    /// <summary>The height of a storey, if a box is 100 wide.</summary>
    const float Storey = 196;

    static readonly SKColor Ivory = Hex("FFE9BE"), Gold = Hex("F2B04A"), Umber = Hex("9A4A34"), Velvet = Hex("C93A55");

    /// <summary>The boxes of all tiers, from the farthest to the nearest.</summary>
    public static void HorseshoeHall(this SKCanvas canvas, SKPoint eye, bool isLit) =>
        ForEachBox(canvas, eye, (tier, number) =>
        {
            if (isLit) BoxLight(canvas);
            else EmptyBox(canvas, tier, number);
        });

    /// <summary>A single one, in a hall that is dark otherwise.</summary>
    public static void LampInBox(this SKCanvas canvas, SKPoint eye, int tier, int number) =>
        ForEachBox(canvas, eye, (ownTier, own) =>
        {
            if ((ownTier, own) != (tier, number)) return;
            canvas.Glow(50, -110, 420, Hex("FFA850", 200), Hex("FF8048", 80), Hex("F06050", 0));
            canvas.Glow(50, -110, 84, Hex("FFF4C8"), Hex("FFD070", 190), Hex("FFB050", 0));
            canvas.Disc(50, -110, 15, White, Hex("FFE9A0"));
        });

    /// <summary>They lean over the parapet of the lowest tier: more small faces would draw the eye away from the stage.</summary>
    public static void HorseshoeGuests(this SKCanvas canvas, SKPoint eye, Cast.Bust[] guests) =>
        ForEachBox(canvas, eye, (tier, number) =>
        {
            if (tier > 0) return;
            var guest = number * 5 + 100;
            using (canvas.At(50, -30, guest % 5 * 4 - 8, guest % 3 == 0 ? 0.46f : 0.5f)) guests[guest % guests.Length].Draw(canvas);
            Parapet(canvas, tier);
        });

    /// <summary>In each box one draws upright: it is 100 wide, and its floor lies at 0.</summary>
    static void ForEachBox(SKCanvas canvas, SKPoint eye, Action<int, int> draw)
    {
        for (var aside = 0; aside <= Farthest; aside++)
            foreach (var number in aside == 0 ? [0] : new[] { -aside, aside })
                for (var tier = Tiers - 1; tier >= 0; tier--)
                {
                    using var restore = new SKAutoCanvasRestore(canvas);
                    canvas.Concat(OnWall(eye, (number - 0.5f) * Step, (number + 0.5f) * Step));
                    canvas.Translate(0, -tier * Storey);
                    draw(tier, number);
                }
    }

    /// <summary>How a piece of the round wall looks from the stage, which is 1 away from the middle of the hall.</summary>
    static SKMatrix OnWall(SKPoint eye, float from, float to)
    {
        SKPoint start = OnCircle(1, 0, Radius, from), end = OnCircle(1, 0, Radius, to); // X leads away from the stage
        float aside = (end.Y - start.Y) / 100, away = (end.X - start.X) / 100;
        return new(
            Lens * aside + eye.X * away, 0, Lens * start.Y + eye.X * start.X,
            eye.Y * away, Lens * Unit, eye.Y * start.X,
            away, 0, start.X);
    }

    static void EmptyBox(SKCanvas canvas, int tier, int number)
    {
        canvas.Box(new(-2, -Storey, 102, 2), 0, Ivory, Gold.Lighter(0.2f), Gold.Mix(Umber, 0.4f));
        using var opening = Svg("M13-40V-132Q13-178 50-178T87-132V-40Z");
        canvas.ShapeLine(opening, 9, Gold.Mix(Umber, 0.35f));
        canvas.ShapeLine(opening, 4, Ivory);
        canvas.Shape(opening, Hex("5A1C40"), Hex("8E2C4C"), Hex("C24A50"));
        using SKPath drapes = Svg("M13-130Q13-178 50-178Q44-120 16-84L13-60ZM87-130Q87-178 50-178Q56-120 84-84L87-60Z");
        canvas.Shape(drapes, Velvet.Lighter(0.25f), Velvet, Velvet.Mix(Shadow, 0.45f));
        Parapet(canvas, tier);
        foreach (var x in (int[])[0, 93])
        {
            canvas.Box(new(x, -Storey, x + 7, 0), 0, Ivory.Lighter(0.5f), Gold.Lighter(0.2f), Gold.Mix(Umber, 0.5f));
            canvas.Box(new(x - 2, -Storey, x + 9, -Storey + 14), 3, Ivory, Gold);
        }
    }

    static void Parapet(SKCanvas canvas, int tier)
    {
        canvas.Box(new(-2, -66, 102, 2), 0, Ivory.Lighter(0.5f), Ivory, Gold.Lighter(0.1f), Gold.Mix(Umber, 0.55f));
        canvas.Box(new(-2, -70, 102, -60), 0, Velvet.Lighter(0.35f), Velvet);
        using var garland = Svg("M8-50Q50-8 92-50");
        canvas.ShapeLine(garland, 7, Gold.Mix(Umber, 0.35f));
        canvas.ShapeLine(garland, 3.5f, Ivory.Lighter(0.4f));
        canvas.Disc(50, -30, 13, Ivory, Gold, Umber);
        canvas.Disc(50, -31, 8, tier == 1 ? Colors("7FD8C0 1F8A84") : Colors("FF9A9A C93A55"));
        canvas.Box(new(-2, -8, 102, 4), 0, Ivory, Gold.Mix(Umber, 0.4f));
    }

    /// <summary>A lamp on each column, and one in the box.</summary>
    static void BoxLight(SKCanvas canvas)
    {
        canvas.Glow(50, -118, 54, Hex("FFE08A", 200), Hex("FFB050", 90), Hex("FF9A50", 0));
        canvas.Glow(0, -96, 46, Hex("FFF6C8"), Hex("FFD870", 120), Hex("FFC050", 0));
        canvas.Disc(0, -96, 9, White, Hex("FFF0B0"));
    }
}
