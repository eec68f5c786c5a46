/*
 * Paints the fan in layers around its rivet at (0, 0): blurred shadow, dark underside, leaf,
 * printed paper, golden hems, sticks and guards. Turn divides the opening into pleats, and folds,
 * sticks and hem take their angles from it, so they stay in line when Pleats, From or To change.
 * Shapes may run past their edges, because clips to the paper, the leaf and the collar cut them
 * off.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A folding fan as large as a square, open on the water. A whole market stands on it.</summary>
static class GiantFanArt
{
    const float CollarHalf = 322, Reach = 850, From = 8, To = 172;
    const int Pleats = 26;

    static readonly SKColor Gold = Hex("FFD27A"), Plum = Hex("4A1C5C"), Lacquer = Hex("B23A5C");
    static readonly SKColor[] Paper = Colors("FFE2A4 FFB488 F4807E C85A8C 8A4A9C");

    /// <summary>(x, y) is its rivet; it opens towards whoever looks.</summary>
    public static void GiantFan(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using SKPath leaf = Leaf(0, Reach), paper = Leaf(60, Reach), collar = Collar();
        using (canvas.At(0, 34)) canvas.ShapeLine(leaf, 30, Hex("0A1840", 190), blur: 16);
        using (canvas.At(0, 16)) canvas.Shape(leaf, Plum.Mix(Shadow, 0.4f));
        canvas.Shape(leaf, Lacquer.Mix(Plum, 0.5f));
        // The clip trims waves and folds to the zigzag hem. That hem reaches 861 at its outer
        // corners, so the folds are drawn out to 880 to leave no bare tips.
        using (canvas.Inside(paper))
        {
            canvas.Glow(0, 0, Reach, [Paper[0], .. Paper]);
            Waves(canvas);
            for (var i = 0; i < Pleats; i++)
            {
                using var fold = Wedge(Turn(i), Turn(i + 1), 60, Reach + 30);
                canvas.Shape(fold, i % 2 == 0 ? Hex("FFF2C8", 44) : Plum.WithAlpha(58));
                SKPoint near = OnCircle(0, 0, 60, Turn(i)), far = OnCircle(0, 0, Reach, Turn(i));
                canvas.Straight(near.X, near.Y, far.X, far.Y, 3, i % 2 == 0 ? Hex("FFF2D0", 130) : Plum.WithAlpha(90));
            }
        }
        foreach (var (inset, width) in ((int, int)[])[(8, 15), (30, 4)])
        {
            using var hem = Rim(Reach - inset);
            canvas.ShapeLine(hem, width, Gold);
        }
        using (canvas.Inside(leaf))
        {
            // Two clips work together here: the leaf keeps the sticks between the guards, the
            // collar cuts them to a flat ellipse. Straight below the rivet they end at about 129
            // instead of 322.
            using (canvas.Inside(collar))
                for (var i = 0; i < Pleats; i++) Stick(canvas, Turn(i), Turn(i + 1));
            canvas.ShapeLine(collar, 7, Gold.Mix(Lacquer, 0.25f));
        }
        foreach (var turn in (float[])[From, To]) // its guards
        {
            var end = OnCircle(0, 0, Reach + 8, turn);
            canvas.Rod(0, 0, end.X, end.Y, 26, Lacquer.Lighter(0.1f));
        }
    }

    /// <summary>
    /// An angle in degrees for the edge of a pleat, from 0 up to and including Pleats: 0 gives 8,
    /// 13 gives 90, 26 gives 172.
    /// </summary>
    static float Turn(int pleat) => From + (To - From) * pleat / Pleats;

    static void Stick(SKCanvas canvas, float from, float to)
    {
        // A pleat spans about 6.3 degrees; 0.7 off either side leaves a narrow gap where the paper
        // shows between sticks.
        using var stick = Wedge(from + 0.7f, to - 0.7f, 60, CollarHalf);
        canvas.Shape(stick, Lacquer.Lighter(0.2f), Lacquer, Lacquer.Mix(Plum, 0.5f));
    }

    /// <summary>The sticks show around whatever stands on the rivet, and lie as flat as its foot.</summary>
    static SKPath Collar() => Polygon([.. Enumerable.Range(0, 90).Select(i => OnCircle(0, 0, CollarHalf, i * 4)).Select(spot => new SKPoint(spot.X, 32 + spot.Y * 0.3f))]);

    /// <summary>The old pattern of the sea, which grows towards the hem.</summary>
    static void Waves(SKCanvas canvas)
    {
        for (var row = 0; row < 7; row++)
        {
            // The size is just under half the distance between neighbours, so discs in a row
            // almost touch: about 26 at radius 600, about 36 at 828. Rows are 38 apart, so the
            // next one overlaps the last like scales.
            float along = Reach - 250 + row * 38, apart = 5.2f, size = along * apart * MathF.PI / 360 * 0.96f;
            for (var turn = From + row % 2 * apart / 2; turn < To + apart; turn += apart)
            {
                var spot = OnCircle(0, 0, along, turn);
                using var wave = canvas.At(spot.X, spot.Y, turn + 90);
                canvas.Disc(0, 0, size, Hex("6A3C96").Mix(Hex("E0688C"), 0.75f - row * 0.09f));
                foreach (var (share, width) in ((float, float)[])[(0.95f, 3), (0.62f, 2.4f), (0.3f, 2)])
                    canvas.OvalLine(0, 0, size * share, size * share, width, Gold.WithAlpha(150));
            }
        }
    }

    /// <summary>Its hem is as pleated as the paper.</summary>
    static SKPath Leaf(float inner, float outer) =>
        Polygon([.. Hem(outer), .. Enumerable.Range(0, 31).Select(i => OnCircle(0, 0, inner, float.Lerp(To, From, i / 30f)))]);

    /// <summary>
    /// Even edges lie 11 inside the radius and odd ones 11 outside. The points run from From to To,
    /// so Leaf has to come back along its inner arc the other way, or its outline would cross
    /// itself.
    /// </summary>
    static IEnumerable<SKPoint> Hem(float radius) => Enumerable.Range(0, Pleats + 1).Select(i => OnCircle(0, 0, radius + i % 2 * 22 - 11, Turn(i)));

    static SKPath Wedge(float from, float to, float inner, float outer) =>
        Polygon(OnCircle(0, 0, outer, from), OnCircle(0, 0, outer, to), OnCircle(0, 0, inner, to), OnCircle(0, 0, inner, from));

    static SKPath Rim(float radius) => Polyline([.. Hem(radius)]);
}
