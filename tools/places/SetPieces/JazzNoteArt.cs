using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Music that one can see.</summary>
static class JazzNoteArt
{
    const string Single = "M-30 34Q-34 16-14 14Q0 14 4 22V-56Q30-50 34-18Q26-34 14-32V36Q8 54-10 54Q-28 52-30 34Z";
    const string Pair =
        "M-48 40Q-52 24-34 22Q-24 22-20 28V-46L42-60V24Q38 42 20 42Q4 40 4 26Q4 12 20 10Q28 10 32 16V-32L-10-22V38Q-14 56-32 56Q-46 54-48 40Z";

    /// <summary>About 110 high; every second one is a pair.</summary>
    public static SKPath Outline(int number) => Svg(number % 2 == 0 ? Pair : Single);

    /// <summary>A note that hangs in the air, as high as its size.</summary>
    public static void JazzNote(this SKCanvas canvas, float x, float y, float size, int number, SKColor color)
    {
        using var place = canvas.At(x, y, turn: number % 3 * 9 - 9, scale: size / 110);
        using var note = Outline(number);
        canvas.Glow(0, 0, 96, color.WithAlpha(110));
        using (canvas.At(3, 5)) canvas.RoundedShape(note, 8, Shadow.WithAlpha(90));
        canvas.RoundedShape(note, 8, color.Lighter(0.7f), color, color.Mix(Shadow, 0.12f));
    }

    /// <summary>
    /// A zebra crossing that can be played, from the middle of its far end down to the player; growth is how much wider it gets per
    /// unit. Light is the colour of a key that sounds.
    /// </summary>
    public static void PianoCrossing(this SKCanvas canvas, SKPoint far, float half, float growth, Func<int, SKColor?> light)
    {
        const int octave = 7;
        var (y, height) = (far.Y, 34f);
        List<(float Y, float Height)> sharps = [];
        for (var i = 0; y < SceneFrame.Bottom; i++, y += height, height *= 1.055f)
        {
            using var key = Key(y, y + height - 5, 1);
            var ivory = light(i) ?? Hex("FFEBCB");
            if (light(i) != null) canvas.ShapeLine(key, 16, ivory.WithAlpha(150), blur: 12);
            canvas.RoundedShape(key, 7, ivory.Lighter(0.4f), ivory, ivory.Mix(Hex("C87A78"), 0.4f));
            if (i % octave is not (2 or 6)) sharps.Add((y + height - 2.5f, height));
        }
        foreach (var (middle, size) in sharps)
        {
            using var shade = Key(middle - size * 0.2f, middle + size * 0.42f, 0.6f);
            using var key = Key(middle - size * 0.28f, middle + size * 0.26f, 0.58f);
            canvas.RoundedShape(shade, 8, Hex("8A4468", 110));
            canvas.RoundedShape(key, 7, Hex("4C6C94"), Hex("23406A"), Hex("152A50"));
        }

        SKPath Key(float top, float bottom, float share) =>
            Polygon(Edge(top, 0), Edge(top, share), Edge(bottom, share), Edge(bottom, 0));

        SKPoint Edge(float at, float share) => new(far.X + (half + (at - far.Y) * growth) * (2 * share - 1), at);
    }
}
