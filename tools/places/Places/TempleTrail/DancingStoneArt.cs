/*
 * Draws round stones lying in perspective, and the large dance floor that is built on one. A
 * circle on the ground becomes an ellipse 0.46 times as high as it is wide; OnDancingStone puts
 * that squash on the canvas, so callers can work with plain circles. DanceFloor lays the stone
 * first, then the frieze on its side, then slabs and inlaid feet inside the squash. Slab tones are
 * random but seeded from the slab's place, so repeated drawings agree.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Round stones in a pool, for feet that know the steps.</summary>
static class DancingStoneArt
{
    /// <summary>
    /// Hollow is mixed from the two colours before it and must stay behind them, as static fields
    /// are set in the order they are written.
    /// </summary>
    static readonly SKColor Sandstone = Hex("EDA27E"), Plum = Hex("5A2048"), Hollow = Sandstone.Mix(Plum, 0.45f);
    static readonly SKPath Sole = Svg("M-18-10Q-18-28 0-28T18-10Q17 4 14 18Q12 36 0 36T-14 18Q-17 4-18-10Z");
    static readonly string[] Dancers = ["elephant", "peacock", "tiger", "monkey"];

    /// <summary>(x, y) is the middle of its top, half the radius.</summary>
    public static void DancingStone(this SKCanvas canvas, float x, float y, float half, float height)
    {
        using var place = canvas.At(x, y);
        var flat = half * 0.46f;
        canvas.Oval(half * 0.03f, height + flat * 0.1f, half * 1.03f, flat, Hex("062838", 170), blur: 5 + half * 0.02f);
        // The arc bulges downwards and makes the front of the stone; the top is drawn later and
        // covers the straight upper edge.
        canvas.Body($"M{-half} 0V{height}A{half} {flat} 0 0 0 {half} {height}V0Z", Sandstone.Mix(Plum, 0.25f), slant: 0.2f);
        using var top = Svg($"M{-half} 0A{half} {flat} 0 0 1 {half} 0A{half} {flat} 0 0 1 {-half} 0Z");
        canvas.Shape(top, Hex("FFF0CC"), Sandstone.Lighter(0.3f));
    }

    /// <summary>Until the returned value is disposed, all is drawn on the ground, as seen from above.</summary>
    public static SKAutoCanvasRestore OnDancingStone(this SKCanvas canvas, float x, float y)
    {
        // Disposing this one value also undoes the squash, because Scale comes after At has saved
        // the canvas.
        var restore = canvas.At(x, y);
        canvas.Scale(1, 0.46f);
        return restore;
    }

    /// <summary>A floor of slabs in four rings, with the steps in it and everybody who ever danced there around its rim.</summary>
    public static void DanceFloor(this SKCanvas canvas, float x, float y, float half)
    {
        canvas.DancingStone(x, y, half, half * 0.2f);
        Frieze(canvas, x, y, half);
        using var ground = canvas.OnDancingStone(x, y);
        canvas.Disc(0, 0, half - 16, Sandstone.Mix(Plum, 0.3f));
        for (var ring = 0; ring < 4; ring++)
        {
            var slabs = 36 - ring * 8;
            // A ring is 0.187 of the radius deep but starts 0.196 farther in than the last, so at
            // half = 470 a joint of about 4 units shows the darker disc.
            for (var i = 0; i < slabs; i++) Slab(canvas, half * (0.96f - ring * 0.196f), half * 0.187f, i * 360f / slabs, 360f / slabs, ring);
        }
        DanceSteps(canvas, half);
    }

    /// <summary>Left, right, turn, stamp: all around the second ring.</summary>
    static void DanceSteps(SKCanvas canvas, float half)
    {
        const int beats = 18;
        for (var beat = 0; beat < beats; beat++)
        {
            // Both radii, 0.74 and 0.62, fall inside the second ring, which spans 0.764 to 0.577.
            var spot = OnCircle(0, 0, half * (beat % 2 == 0 ? 0.74f : 0.62f), beat * 360f / beats + 10);
            canvas.BareFoot(spot.X, spot.Y, half / 5, beat * 360f / beats + 190, Hex("FFF4D4", 150)); // inlaid
        }
    }

    public static void BareFoot(this SKCanvas canvas, float x, float y, float length, float turn, SKColor? color = null)
    {
        // Sole and toes together are about 80 units long, hence the division.
        using var place = canvas.At(x, y, turn, length / 80);
        canvas.Shape(Sole, color ?? Hollow);
        for (var toe = -1; toe <= 1; toe++) canvas.Oval(toe * 14, -38 + Math.Abs(toe) * 6, 7, 8, color ?? Hollow);
    }

    static void Frieze(SKCanvas canvas, float x, float y, float half)
    {
        const int count = 13;
        using SKColorFilter shade = Relief(Sandstone.Mix(Plum, 0.75f)), light = Relief(Sandstone.Lighter(0.08f));
        for (var i = 0; i < count; i++)
        {
            var spot = OnCircle(0, 0, half, 24 + i * 132f / (count - 1));
            // Only the position is squashed, by hand, so the figures stay upright halfway up the
            // side.
            using var place = canvas.At(x + spot.X, y + spot.Y * 0.46f + half * 0.1f);
            canvas.Scale(0.35f + 0.65f * spot.Y / half, 1);
            // The dark silhouette goes first, 4 units down and right, and the light one on top of
            // it, which makes a relief.
            foreach (var (down, filter) in ((int, SKColorFilter)[])[(4, shade), (0, light)])
                using (canvas.At(down, down, i % 2 * 20 - 10)) canvas.Thing(Dancers[i % 4], 0, 0, half * 0.145f, filter: filter);
        }
    }

    static SKColorFilter Relief(SKColor color) => SKColorFilter.CreateBlendMode(color, SKBlendMode.SrcIn);

    static void Slab(SKCanvas canvas, float outer, float depth, float from, float sweep, int ring)
    {
        var chance = new Random((int)from * 5 + ring);
        var tone = Sandstone.Mix(ring % 2 == 0 ? Hex("FFDCA4") : Hex("E88C74"), chance.Between(0.3f, 0.7f));
        // The inner edge runs backwards so that the outline doesn't cross itself.
        using var slab = Polygon(
        [
            .. Enumerable.Range(0, 6).Select(i => OnCircle(0, 0, outer, from + 0.6f + (sweep - 1.2f) * i / 5)),
            .. Enumerable.Range(0, 6).Select(i => OnCircle(0, 0, outer - depth, from + sweep - 0.8f - (sweep - 1.6f) * i / 5)),
        ]);
        canvas.RoundedShape(slab, 6, tone.Lighter(0.2f), tone);
    }
}
