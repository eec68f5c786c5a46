/*
 * Draws notes that float in the air and a piano's keyboard seen in perspective. JazzNote takes its
 * shape from Outline and varies shape and tilt by a running number, so a row of notes needs no
 * chance. PianoFront paints the case, then the white keys, then the black ones over them, and asks
 * its callback for the colour of each white key; its local functions Key and Edge bend all keys to
 * one perspective.
 */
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
        // The tilt is -9, 0 or 9 as the number's remainder by 3 is 0, 1 or 2. With the two shapes
        // in turn, the look repeats after six: 3 is a single note at -9, 4 an upright pair.
        using var place = canvas.At(x, y, turn: number % 3 * 9 - 9, scale: size / 110);
        using var note = Outline(number);
        canvas.Glow(0, 0, 96, color.WithAlpha(110));
        using (canvas.At(3, 5)) canvas.RoundedShape(note, 8, Shadow.WithAlpha(90));
        canvas.RoundedShape(note, 8, color.Lighter(0.7f), color, color.Mix(Shadow, 0.12f));
    }

    /// <summary>A piano as broad as the street, from whose keys one looks up to the stage; top is where they come out of it. Light is the colour of a key that sounds.</summary>
    public static void PianoFront(this SKCanvas canvas, float top, Func<int, SKColor?> light)
    {
        const float wide = 96, sharpLength = 190;
        const int octave = 7, half = 7;
        canvas.Box(new(-40, top - 44, 1120, SceneFrame.Bottom + 40), 0, Colors("7C4C98 3C2470 24184C"));
        canvas.Straight(-20, top - 42, 1100, top - 42, 5, Hex("E8B8F0"));
        canvas.Straight(-20, top - 20, 1100, top - 20, 3, Hex("FFD07A"));
        canvas.Box(new(-40, top - 8, 1120, top + 8), 0, Hex("F0587A"), Hex("8A2450")); // felt
        for (var i = -half; i < half; i++)
        {
            // The callback gets 0 to 13, counted from the left, and null means a key at rest. It
            // is asked twice for each key, so it must give the same answer both times.
            var (tone, down) = (light(i + half), light(i + half) == null ? 0 : 8);
            var ivory = tone ?? Hex("FFF0DC");
            using SKPath key = Key(i + 0.03f, i + 0.97f, top + 8, SceneFrame.Bottom), shine = Key(i + 0.06f, i + 0.13f, top + 8, SceneFrame.Bottom), shade = Key(i + 0.86f, i + 0.97f, top + 8, SceneFrame.Bottom);
            canvas.Shape(key, ivory.Mix(Hex("5A3070"), 0.55f), ivory, ivory.Lighter(0.3f), ivory, ivory.Mix(Hex("A87098"), 0.4f));
            canvas.Shape(shade, Hex("7A3C78", 110));
            canvas.Shape(shine, White.WithAlpha(170));
            if (down == 0) continue;
            using var wall = Key(i + 0.03f, i + 0.16f, top + 8, SceneFrame.Bottom); // its neighbour stands higher
            canvas.Shape(wall, Hex("4A1C58", 120));
        }
        // Needs a pass of its own: a black key straddles the seam at i + 1, and the next white key
        // would otherwise paint over its right half.
        for (var i = -half; i < half; i++)
        {
            // White keys count from C, so 2 and 6 are E and B, which have no black key after them.
            // This also keeps one from hanging over the last seam, as 13 leaves 6.
            if ((i + half) % octave is 2 or 6) continue;
            using SKPath fall = Key(i + 0.76f, i + 1.46f, top + 8, top + sharpLength + 22), side = Key(i + 0.7f, i + 1.3f, top + 2, top + sharpLength),
                face = Key(i + 0.76f, i + 1.24f, top - 4, top + sharpLength - 26), gleam = Key(i + 0.82f, i + 0.9f, top + 30, top + sharpLength - 44);
            canvas.ShapeLine(fall, 6, Hex("3A1458", 70), blur: 6);
            canvas.Shape(fall, Hex("3A1458", 100));
            canvas.RoundedShape(side, 8, Hex("1C1438"), Hex("120C2C"));
            canvas.RoundedShape(face, 8, Hex("2C2454"), Hex("54508C"), Hex("7C7CC0"));
            canvas.RoundedShape(gleam, 4, White.WithAlpha(20), White.WithAlpha(170));
        }

        SKPath Key(float left, float right, float far, float near) => Polygon(Edge(left, far), Edge(right, far), Edge(right, near), Edge(left, near));

        // A key is 80.6 wide at top and spreads towards the viewer: 400 lower the factor is 1.28
        // and the width 122.9. Number 0 stays at 540, so the keys fan out from the middle.
        SKPoint Edge(float number, float y) => new(540 + number * wide * (0.84f + (y - top) * 0.0011f), y);
    }
}
