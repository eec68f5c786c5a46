/*
 * Paints a sitting cat around the canvas's current origin, from the body outwards to patches, face
 * and collar. It takes no place or size, so the caller moves and scales the canvas first.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class MochiArt
{
    /// <summary>A white cat, 130 wide, who sits on the origin like a rice cake.</summary>
    public static void MochiCat(this SKCanvas canvas)
    {
        SKColor fur = Hex("FFF6EE"), patch = Hex("F6A45C");
        using var body = Svg("M-62-24Q-76-74-48-96L-46-128L-20-108Q0-112 20-108L46-128L48-96Q76-74 62-24Q0-8-62-24Z");
        canvas.Body(body, fur);
        // Both patches reach past the outline, so they are clipped to the body. The clip ends
        // here, before the face and collar are drawn.
        using (canvas.Inside(body))
        {
            canvas.Oval(44, -112, 34, 30, patch);
            canvas.Oval(-64, -38, 26, 26, patch);
        }
        using var face = Svg("M-34-80Q-25-70-16-80M16-80Q25-70 34-80M0-70V-66M0-66Q-6-58-12-63M0-66Q6-58 12-63");
        canvas.ShapeLine(face, 4, Hex("5A2A4A"));
        canvas.Oval(0, -72, 5, 3.5f, Hex("F0688A"));
        foreach (var x in (int[])[-38, 38]) canvas.Oval(x, -66, 10, 6, Hex("FF8FA8", 150), blur: 2);
        using var collar = Svg("M-48-50Q0-30 48-50");
        canvas.ShapeLine(collar, 8, ShrineBuildings.Vermilion);
        canvas.Ball(0, -36, 10, Hex("FFF0A0"), Hex("E08A2C"));
    }
}
