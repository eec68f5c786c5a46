/*
 * Draws two small animals straight onto a canvas as layers of vector shapes. Each shape covers
 * what was painted before it, so the order of the statements runs from back to front: shadow,
 * spines or tail, feet, body, head, face. No state is kept between calls, and both animals share
 * Face, which needs the head beneath it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Small neighbours from the woods, each upright on (0, 0) and some 150 high.</summary>
static class WoodlandFolkArt
{
    static readonly SKColor Cream = Hex("FFE8CA"), Rosy = Hex("FF8F9C"), Lips = Hex("7A3444");

    /// <summary>What it wears covers its belly; the right hand is raised or rests.</summary>
    public static void Hedgehog(this SKCanvas canvas, Action<SKCanvas>? clothes = null, SKColor? sleeve = null, bool isWaving = false)
    {
        SKColor spines = Hex("9A6450"), skin = Hex("F0C49C");
        canvas.GroundShadow(2, 0, 58);
        // The darker coat is larger and has 21 spikes against 19, so its tips show behind and
        // between the lighter ones; it has to come first.
        Spines(canvas, -84, 74, 21, spines.Mix(Sunlight.Plum, 0.25f));
        Spines(canvas, -86, 62, 19, spines);
        foreach (var x in new[] { -18, 18 }) canvas.SoftOval(x, -5, 17, 8, skin, 5);
        canvas.Soft("M-38-12Q-46-74 0-76Q46-74 38-12Q0 2-38-12Z", Cream, 9);
        // Comes after the belly and before arms and head, which therefore lie over the clothes.
        // The callback draws in the hedgehog's own coordinates.
        clothes?.Invoke(canvas);
        canvas.Limb("M-33-62Q-52-48-38-36", 15, sleeve ?? skin);
        canvas.SoftOval(-33, -35, 8, 8, skin, 4);
        // Arm and paw must change together: the waving arm ends at (57, -80) below its paw at (57,
        // -88), the resting one at (38, -36) beside its paw at (33, -35).
        canvas.Limb(isWaving ? "M33-62Q56-58 57-80" : "M33-62Q52-48 38-36", 15, sleeve ?? skin);
        canvas.SoftOval(isWaving ? 57 : 33, isWaving ? -88 : -35, 8, 8, skin, 4);
        foreach (var x in new[] { -36, 36 })
        {
            canvas.SoftOval(x, -130, 12, 12, skin, 4);
            canvas.Oval(x, -128, 6, 6, Rosy.WithAlpha(150));
        }
        canvas.Soft("M-46-98Q-46-130-20-128L-12-138L-2-128L10-139L16-128Q46-130 46-98Q44-66 0-66Q-44-66-46-98Z", Cream, 9);
        canvas.Face(-104, 20);
        canvas.SoftOval(0, -92, 16, 11, Cream.Lighter(0.4f), 3);
        canvas.SoftOval(0, -98, 9.5f, 7.5f, Hex("4A2A40"), 3);
        using var smile = Svg("M-9-82Q0-73 9-82");
        canvas.ShapeLine(smile, 3.5f, Lips);
    }

    static void Spines(SKCanvas canvas, float middle, float reach, int count, SKColor color)
    {
        // Even points lie at the full reach, odd ones at 0.8 of it. With 21 spikes and a reach of
        // 74, 42 points some 8.6 degrees apart alternate between 74 and 59.2.
        using var coat = Polygon([.. Enumerable.Range(0, count * 2).Select(i => OnCircle(0, middle, i % 2 == 0 ? reach : reach * 0.8f, i * 180f / count - 90))]);
        canvas.Soft(coat, color, 12);
    }

    /// <summary>Striped from its forehead to its tail, with full cheeks and an acorn for later.</summary>
    public static void Chipmunk(this SKCanvas canvas)
    {
        SKColor fur = Hex("F08E42"), stripe = Hex("74323C");
        // One path serves the tail and both its stripes, so they stay in its middle if the curve
        // changes.
        const string tail = "M10-22Q64-12 60-62Q57-98 76-112";
        canvas.GroundShadow(2, 0, 44);
        canvas.Limb(tail, 46, fur);
        using (var way = Svg(tail))
        {
            canvas.ShapeLine(way, 20, Cream.Mix(fur, 0.4f), blur: 2);
            canvas.ShapeLine(way, 9, stripe);
        }
        foreach (var x in new[] { -18, 18 }) canvas.SoftOval(x, -5, 17, 8, fur, 5);
        canvas.Soft("M-36-10Q-42-72 0-76Q42-72 36-10Q0 4-36-10Z", fur, 9);
        canvas.Soft("M-22-10Q-26-60 0-62Q26-60 22-10Q0 0-22-10Z", Cream, 5);
        foreach (var x in new[] { -29, 29 })
        {
            canvas.SoftOval(x, -140, 14, 15, fur, 5);
            canvas.Oval(x, -138, 7, 8, Rosy.WithAlpha(190));
        }
        canvas.Soft("M0-148Q38-148 44-114Q64-96 50-78Q30-60 0-62Q-30-60-50-78Q-64-96-44-114Q-38-148 0-148Z", fur, 10);
        using (var crown = Svg("M0-145V-122M-15-143L-10-126M15-143L10-126")) canvas.ShapeLine(crown, 6, stripe);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.SoftOval(side * 28, -83, 25, 16, Cream, 5);
            using var flash = Svg($"M{side * 30}-109L{side * 47}-103");
            canvas.ShapeLine(flash, 13, Cream);
            canvas.ShapeLine(flash, 6, stripe);
        }
        canvas.Face(-106, 19);
        canvas.SoftOval(0, -92, 8, 6, Hex("5A2A3A"), 3);
        canvas.Box(Around(0, -77, 11, 10), 2.5f, White);
        using var smile = Svg("M-12-84Q-6-76 0-84Q6-76 12-84");
        canvas.ShapeLine(smile, 3.5f, Lips);
        // The nut comes first, then the cap over its upper edge, then the paws over both sides, as
        // if they held it.
        canvas.Soft("M-14-42H14Q15-20 0-12Q-15-20-14-42Z", Hex("E8A04E"), 5);
        canvas.Soft("M-18-40Q-18-54 0-54Q18-54 18-40Q0-36-18-40Z", Hex("8A5040"), 4);
        foreach (var x in new[] { -19, 19 }) canvas.SoftOval(x, -32, 9, 8, fur, 4);
    }

    /// <summary>Two shining eyes above red cheeks.</summary>
    static void Face(this SKCanvas canvas, float y, float apart)
    {
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * apart * 1.55f, y + 15, 9, 6, Rosy.WithAlpha(150), blur: 1.5f);
            canvas.Oval(side * apart, y, 7.5f, 9, Ink);
            // Unlike eyes and cheeks, the glint's offset isn't mirrored by side: both eyes catch
            // the light at their upper left.
            canvas.Disc(side * apart - 2.4f, y - 3.2f, 2.9f, White);
        }
    }
}
