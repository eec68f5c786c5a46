/*
 * Scatters small things over a finished scene, as the flags in the family's air ask. The flags are
 * tested one by one, so a family with two of them gets both kinds at the same spots.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

static class AirArt
{
    /// <summary>Snow, petals, leaves or fireflies.</summary>
    public static void DrawAirParticles(this SKCanvas canvas, SceneFamily family, Random random, int count = 40)
    {
        for (var i = 0; i < count; i++)
        {
            // All four numbers are drawn even if a kind ignores some, so the spots for a given
            // seed do not depend on the flags. Size runs from 6 to 15.
            float x = random.Next(1080), y = random.Next((int)SceneFrame.Top, 1800), size = 6 + random.Next(10), turn = random.Next(360);
            if (family.Air.HasFlag(SceneAir.Snowfall)) canvas.Oval(x, y, size * 0.8f, size * 0.8f, White.WithAlpha(210), blur: 1.5f);
            if (family.Air.HasFlag(SceneAir.Fireflies)) Firefly(canvas, x, y, size);
            if (family.Air.HasFlag(SceneAir.Petals)) Leaf(canvas, x, y, size, turn, Hex("FFA8CC"));
            if (family.Air.HasFlag(SceneAir.Leaves)) Leaf(canvas, x, y, size, turn, i % 2 == 0 ? Hex("FF8A3E") : Hex("E8503E"));
        }
    }

    static void Firefly(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Glow(x, y, size * 3, Hex("FFF3A0", 170));
        canvas.Disc(x, y, size * 0.4f, Hex("FFFCE0"));
    }

    static void Leaf(SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Oval(0, 0, size * 1.3f, size * 0.6f, color);
    }
}
