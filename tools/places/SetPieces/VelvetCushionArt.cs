/*
 * Draws a cushion from back to front: rear corner balls, dark underside, lighter top with its
 * folds, golden piping and the front tassels. Shapes are laid out for a half width of 100 and
 * scaled to the one that is asked for.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class VelvetCushionArt
{
    /// <summary>A plump cushion on (0, 0), seen a little from above. Whoever sits on it sinks in to <paramref name="half"/> * -0.34.</summary>
    public static void VelvetCushion(this SKCanvas canvas, float half, SKColor velvet)
    {
        using var size = canvas.At(0, 0, scale: half / 100);
        SKColor gold = Hex("FFD45E"), bronze = Hex("C4742E");
        foreach (var side in new[] { -1, 1 }) canvas.Ball(side * 82, -57, 6, gold, bronze);
        canvas.Soft("M-99-17Q-94 4-70 7Q0 17 70 7Q94 4 99-17Q0-30-99-17Z", velvet.Mix(Shadow, 0.22f), 9);
        using var top = Svg("M-101-20Q-84-36-83-58Q-44-70 0-66Q44-70 83-58Q84-36 101-20Q58-2 0-4Q-58-2-101-20Z");
        canvas.Soft(top, velvet.Lighter(0.08f), 13);
        // Clipped, as the blurred light, hollow and folds would otherwise spread past the top. The
        // dark oval spans -43 to -17 and so holds the sitting depth of -34.
        using (canvas.Inside(top))
        {
            canvas.Oval(-30, -50, 44, 8, White.WithAlpha(80), blur: 7);
            canvas.Oval(4, -30, 50, 13, velvet.Mix(Shadow, 0.55f).WithAlpha(170), blur: 9);
            using var folds = Svg("M-96-22Q-74-26-58-24M96-22Q74-26 60-24M-80-55Q-68-48-56-46M80-55Q68-48 58-46");
            canvas.ShapeLine(folds, 4, velvet.Mix(Shadow, 0.5f).WithAlpha(130), blur: 2);
        }
        using var piping = Svg("M-101-19Q-58-1 0-3Q58-1 101-19");
        canvas.ShapeLine(piping, 5, bronze);
        // The same curve again, thinner and 1 higher, leaves bronze showing along the lower edge.
        using (canvas.At(0, -1)) canvas.ShapeLine(piping, 3, gold);
        foreach (var side in new[] { -1, 1 })
        {
            foreach (var strand in new[] { -4, 0, 4 }) canvas.Straight(side * 103, -12, side * 104 + strand, 5, 3.5f, strand == 0 ? gold : bronze);
            canvas.Ball(side * 102, -17, 7, gold.Lighter(0.4f), bronze);
        }
    }
}
