/*
 * Paints a clump of irises in two passes: five blades for each flower, then the flowers over them.
 * The entry method places, turns and scales each piece, while the helper draws one bloom around
 * the origin of whatever frame is set.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Water irises, as painters of folding screens loved them.</summary>
static class ScreenIrisArt
{
    /// <summary>A clump that stands at (x, foot); each flower is a little lower than the one before.</summary>
    public static void ScreenIrises(this SKCanvas canvas, float x, float foot, float height, int flowers)
    {
        // The same x gives the same clump at each redraw; blades and flowers share this sequence,
        // so one more draw from it moves what follows.
        var chance = new Random((int)x);
        using var blade = Svg("M-5 0Q-9-60 7-100Q10-50 6 0Z");
        for (var i = 0; i < flowers * 5; i++)
        {
            var aside = (i / (flowers * 5f) - 0.5f) * height * 0.5f;
            using var place = canvas.At(x + aside, foot, chance.Next(-16, 17), height / 100 * chance.Between(0.6f, 1));
            canvas.Shape(blade, Hex("8ADCA0").Mix(Hex("3FA58C"), chance.NextSingle()), Hex("1F6A78"));
        }
        for (var i = 0; i < flowers; i++)
        {
            // Three flowers stand at 1.04, 0.89 and 0.73 of the height, stepping left, right, left
            // and further out each time.
            var top = height * (1.04f - 0.46f * i / flowers);
            using var place = canvas.At(x + (i % 2 * 2 - 1) * height * (0.04f + 0.06f * i), foot - top, chance.Next(-12, 13), height / 420);
            Flower(canvas);
        }
    }

    static void Flower(SKCanvas canvas)
    {
        canvas.Body("M-16 0Q-40-66-8-86Q14-60 8 0Z", Hex("7A86F4"));
        canvas.Body("M16 0Q44-62 16-84Q-10-56-8 0Z", Hex("6A74EA"));
        canvas.Body("M-6-8Q-78-34-92 18Q-80 60-46 40Q-12 26-2 0Z", Hex("5058DC"));
        canvas.Body("M6-8Q78-34 92 18Q80 60 46 40Q12 26 2 0Z", Hex("4A4ECC"));
        canvas.Body("M0-14Q-42 20-24 66Q0 92 24 66Q42 20 0-14Z", Hex("5A62E4"));
        canvas.Body("M0-8Q-12 14 0 44Q12 14 0-8Z", Hex("FFE27A"));
    }
}
