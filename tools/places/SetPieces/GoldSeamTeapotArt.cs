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
        if (!isBroken) using (canvas.At(-74, -66)) Spout(canvas);
        canvas.Body(belly, Glaze);
        using (canvas.Inside(belly))
        {
            canvas.Body("M-100 10V-46Q-70-22-48-42T0-36T44-40T100-50V10Z", Clay);
            canvas.Oval(-38, -100, 24, 13, White.WithAlpha(120), blur: 6);
        }
        canvas.Body("M-46-130Q-40-152 0-154Q40-152 46-130Q0-118-46-130Z", Glaze.Lighter(0.12f));
        canvas.Ball(0, -160, 12, Gold, Hex("C87838"));
        using var seams = Svg("M-20-134L-6-104L-30-78L-10-46L-22-2M-6-104L34-92L50-56L84-48M34-92L52-126");
        canvas.ShapeLine(seams, 6, isBroken ? Sunlight.Plum : Hex("D08A30"));
        if (!isBroken)
        {
            using var shine = canvas.At(-1, -1);
            canvas.ShapeLine(seams, 3.5f, Gold.Lighter(0.3f));
            return;
        }
        canvas.Body("M-6-104L34-92L16-58L-10-66Z", Sunlight.Plum);
        canvas.GroundShadow(-30, 6, 46);
        using (canvas.At(-62, 2, 100)) Spout(canvas);
    }

    static void Spout(SKCanvas canvas) => canvas.Soft("M30 44Q-22 40-36-4Q-42-40-58-58Q-50-74-30-74Q-24-48-10-40Q6-34 30-46Z", Glaze, 8);

    /// <summary>A bowl without a handle; (x, y) is the middle of its foot.</summary>
    public static void TeaBowl(this SKCanvas canvas, float x, float y, float width, SKColor glaze, bool isFull)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.GroundShadow(0, 0, 36);
        canvas.Body("M-50-62Q-46-10-20-6V0H20V-6Q46-10 50-62Z", glaze);
        canvas.Oval(0, -62, 50, 11, glaze.Lighter(0.6f));
        canvas.Oval(0, -60, 43, 8, isFull ? Tea : Sunlight.Plum);
    }
}
