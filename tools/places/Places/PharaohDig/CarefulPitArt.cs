using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A hole that was dug with spoons and patience. Steps of sand go down on three sides, the fourth one is under the viewer.</summary>
static class CarefulPitArt
{
    public const int Terraces = 3;

    const float Step = 0.062f, Inset = 0.05f, Near = 0.4f;

    static readonly SKColor[] Sand = Colors("FFD688 FFC268 F29A4C"), Lit = Colors("FFD290 F09A58 C86A52"), Shaded = Colors("D88858 A85458 7C3C62");

    /// <summary>Side is -1 at the left rim and 1 at the right one, away is 1 at the far rim.</summary>
    static SKPoint InPit(float side, float away, float depth) => new(540 + 440 * side / away, -170 + 870 * (1 + depth) / away);

    /// <summary>On the far wall of a step. Down is 0 at its rim and 1 at its foot.</summary>
    public static SKPoint OnStep(int step, float side, float down) => InPit(side * HalfOf(step), 1 - step * Inset, (step + down) * Step);

    public static SKPath PitFloor()
    {
        const float floor = Terraces * Step;
        float half = HalfOf(Terraces - 1), far = 1 - (Terraces - 1) * Inset;
        return Polygon(InPit(-half, far, floor), InPit(half, far, floor), InPit(half, Near, floor), InPit(-half, Near, floor));
    }

    static float HalfOf(int step) => 1 - step * Inset * 1.6f;

    public static void CarefulPit(this SKCanvas canvas)
    {
        for (var step = 0; step < Terraces; step++)
        {
            float half = HalfOf(step), far = 1 - step * Inset, top = step * Step, foot = top + Step;
            Wall(canvas, new(-half, far), new(half, far), top, Lit);
            Wall(canvas, new(-half, Near), new(-half, far), top, Shaded);
            Wall(canvas, new(half, far), new(half, Near), top, Lit);
            using var ground = Polygon(InPit(-half, far, foot), InPit(half, far, foot), InPit(half, Near, foot), InPit(-half, Near, foot));
            canvas.Shape(ground, Sand);
            using var corner = Polyline(InPit(-half, Near, foot), InPit(-half, far, foot), InPit(half, far, foot), InPit(half, Near, foot));
            using (canvas.Inside(ground)) canvas.ShapeLine(corner, 26, Sunlight.Plum.WithAlpha(90), blur: 8);
            using var rim = Polyline(InPit(-half, Near, top), InPit(-half, far, top), InPit(half, far, top), InPit(half, Near, top));
            canvas.ShapeLine(rim, 9, Hex("FFF0C0"));
        }
    }

    /// <summary>Strings from peg to peg, so that everybody knows where something lay.</summary>
    public static void PegStrings(this SKCanvas canvas, float[] sides, float[] aways)
    {
        const float floor = Terraces * Step;
        foreach (var side in sides) String(canvas, InPit(side, aways[0], floor), InPit(side, aways[^1], floor));
        foreach (var away in aways) String(canvas, InPit(sides[0], away, floor), InPit(sides[^1], away, floor));
        foreach (var away in aways)
            foreach (var side in sides)
            {
                var peg = InPit(side, away, floor);
                canvas.Rod(peg.X, peg.Y + 2, peg.X, peg.Y - 12 / away, 6 / away, Hex("D8784E"));
            }
    }

    static void String(SKCanvas canvas, SKPoint from, SKPoint to)
    {
        canvas.Straight(from.X + 3, from.Y + 4, to.X + 3, to.Y + 4, 4, Sunlight.Plum.WithAlpha(60));
        canvas.Straight(from.X, from.Y - 6, to.X, to.Y - 6, 3, Hex("FFF6E0"));
    }

    /// <summary>From one (side, away) to another, in layers as the wind left them.</summary>
    static void Wall(SKCanvas canvas, SKPoint from, SKPoint to, float top, SKColor[] colors)
    {
        const int layers = 5;
        for (var i = 0; i < layers; i++)
        {
            float share = i / (float)layers, high = top + Step * share;
            using var layer = Polygon(
                InPit(from.X, from.Y, high), InPit(to.X, to.Y, high), InPit(to.X, to.Y, top + Step), InPit(from.X, from.Y, top + Step));
            var color = share < 0.5f ? colors[0].Mix(colors[1], share * 2) : colors[1].Mix(colors[2], share * 2 - 1);
            canvas.Shape(layer, i % 2 == 0 ? color : color.Lighter(0.14f));
        }
    }
}
