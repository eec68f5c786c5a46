/*
 * Paints a teapot in two states and a bowl to go with it. GoldSeamTeapot draws handle, belly and
 * lid for both states; the flag then decides between gold seams with a spout and dark cracks with
 * holes and the spout on the ground. The whole pot leaves the method early, so what follows the
 * return belongs to the broken one. Spout and BrokenSpout draw around an origin of their own,
 * which the caller places.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Things for tea that is served outdoors.</summary>
static class GoldSeamTeapotArt
{
    public static readonly SKColor Tea = Hex("B7D84A");

    static readonly SKColor Glaze = Hex("3F62D4"), Clay = Hex("F0A878"), Gold = Hex("FFD868");

    /// <summary>A broken pot that was mended with gold and has never been empty since; (x, y) is the middle of its foot, 180 wide.</summary>
    public static void GoldSeamTeapot(this SKCanvas canvas, float x, float y, bool isBroken)
    {
        using var place = canvas.At(x, y);
        using var faded = canvas.Weathered(isBroken);
        using var handle = Svg("M-62-116Q-70-206 0-208Q70-206 62-116");
        using var belly = Svg("M-88-70Q-88-134 0-136Q88-134 88-70Q82-10 42 0H-42Q-82-10-88-70Z");
        canvas.Rod(handle, 13, Hex("D89858"));
        // The spout goes before the belly, which then hides where it is joined on. Its inner end
        // reaches about 44 to the left of the middle, well inside the belly.
        if (!isBroken) using (canvas.At(-74, -66)) Spout(canvas);
        canvas.Body(belly, Glaze);
        // The bare clay is drawn wider than the pot, from -100 to 100, and the clip cuts it along
        // the curve of the belly.
        using (canvas.Inside(belly))
        {
            canvas.Body("M-100 10V-46Q-70-22-48-42T0-36T44-40T100-50V10Z", Clay);
            canvas.Oval(-38, -100, 24, 13, White.WithAlpha(120), blur: 6);
        }
        canvas.Body("M-46-130Q-40-152 0-154Q40-152 46-130Q0-118-46-130Z", Glaze.Lighter(0.12f));
        canvas.Ball(0, -160, 12, Gold, Hex("C87838"));
        // One path serves both states, so the gold runs exactly where the cracks were.
        using var seams = Svg("M-20-134L-6-104L-30-78L-10-46L-22-2M-6-104L34-92L50-56L84-48M34-92L52-126");
        canvas.ShapeLine(seams, 6, isBroken ? Sunlight.Plum : Hex("D08A30"));
        if (!isBroken)
        {
            // The lighter line is thinner, 3.5 on 6, and lies up and to the left by 1, so the seam
            // looks raised.
            using var shine = canvas.At(-1, -1);
            canvas.ShapeLine(seams, 3.5f, Gold.Lighter(0.3f));
            return;
        }
        // Its upper edge is the seam from (-6, -104) to (34, -92), so this hole looks like a shard
        // that fell out between the cracks.
        canvas.Body("M-6-104L34-92L16-58L-10-66Z", Sunlight.Plum);
        canvas.Body("M-84-88L-68-98L-56-80L-62-62L-52-46L-68-34L-84-42L-78-64Z", Clay); // here it has broken off
        // Smaller than the clay below it: the rim that stays visible is the thickness of the
        // broken wall. BrokenSpout does the same at its open end.
        canvas.Body("M-81-80L-69-88L-62-78L-68-62L-60-48L-69-42L-80-48L-75-64Z", Sunlight.Plum);
        // Last of all, because the spout lies before the foot of the pot, from about -97 to 11.
        using var lying = canvas.At(-14, 20, 4, 0.9f);
        BrokenSpout(canvas);
    }

    /// <summary>It lies on its side, and one sees into it.</summary>
    static void BrokenSpout(SKCanvas canvas)
    {
        canvas.Oval(-40, 2, 56, 8, Shadow.WithAlpha(140), blur: 5);
        canvas.Body("M0-52Q-30-46-44-30Q-58-18-74-30Q-86-38-92-28Q-88-2-58 2Q-24 8 0 2Z", Glaze.Lighter(0.3f));
        canvas.Oval(-34, -32, 16, 5, White.WithAlpha(150), blur: 3);
        canvas.Body("M-4-58L8-50L20-52L18-38L28-28L18-18L22-4L8-6L-2 6L-10-6L-14-26L-10-46Z", Clay);
        canvas.Body("M0-46L8-41L12-40L10-32L16-26L10-18L12-10L4-11L-1-6L-5-16L-7-28L-4-40Z", Sunlight.Plum);
    }

    static void Spout(SKCanvas canvas) => canvas.Soft("M30 44Q-22 40-36-4Q-42-40-58-58Q-50-74-30-74Q-24-48-10-40Q6-34 30-46Z", Glaze, 8);

    /// <summary>A bowl without a handle; (x, y) is the middle of its foot.</summary>
    public static void TeaBowl(this SKCanvas canvas, float x, float y, float width, SKColor glaze, bool isFull)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.GroundShadow(0, 0, 36);
        canvas.Body("M-50-62Q-46-10-20-6V0H20V-6Q46-10 50-62Z", glaze);
        canvas.Oval(0, -62, 50, 11, glaze.Lighter(0.6f));
        // Tea or the dark inside lies 2 lower than the rim and is 7 shorter at each end, which
        // leaves the lip of the bowl visible.
        canvas.Oval(0, -60, 43, 8, isFull ? Tea : Sunlight.Plum);
    }
}
