/*
 * Paints one rose lying on the ground in two passes: stem and bloom as a blurred shadow, then the
 * coloured flower. Lying sets up the canvas for either pass, and Part fills a petal or leaf and
 * lines its edge. Later shapes cover earlier ones, so the green cup has to come last to hide where
 * stem and petals meet.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a singer gets from the best seats.</summary>
static class ThrownRoseArt
{
    static readonly SKColor Petal = Hex("F0405E"), Deep = Hex("9C1440"), Green = Hex("48A85C");

    /// <summary>It lies on the ground around (x, y); size is its length.</summary>
    public static void ThrownRose(this SKCanvas canvas, float x, float y, float size, float turn)
    {
        using SKPath stem = Svg("M0-14Q10 20-2 52"), bloom = Svg("M-25-40Q-30-8-12 0Q0 6 12 0Q30-8 25-40Q14-54 0-53Q-14-54-25-40Z");
        // The shift of 4 by 6 is added outside the turn and the size, so the shadow falls to the
        // same side however the rose lies.
        using (Lying(4, 6))
        {
            canvas.ShapeLine(stem, 8, Shadow.WithAlpha(120), blur: 1.5f);
            canvas.ShapeLine(bloom, 4, Shadow.WithAlpha(120), blur: 1.5f);
        }
        using var place = Lying(0, 0);
        canvas.ShapeLine(stem, 7, Green.Mix(Shadow, 0.3f));
        canvas.ShapeLine(stem, 3, Green.Lighter(0.3f));
        Part("M5 20Q14-2 36 2Q32 24 5 20Z", Green.Lighter(0.3f), Green);
        Part("M3 34Q-8 14-28 22Q-22 42 3 34Z", Green.Lighter(0.2f), Green.Mix(Shadow, 0.2f));
        canvas.Shape(bloom, Petal, Deep);
        canvas.Oval(0, -41, 17, 8, Deep);
        using (var heart = Svg("M-11-41Q-2-49 9-43Q10-36 1-37")) canvas.ShapeLine(heart, 3.5f, Petal.Lighter(0.3f));
        Part("M25-42Q33-8 12 1Q0 6-8 0Q-2-24 10-31Q18-34 25-42Z", Petal.Lighter(0.1f), Petal.Mix(Deep, 0.45f));
        Part("M-25-42Q-33-8-12 1Q2 6 10 0Q6-22-8-30Q-18-34-25-42Z", Petal.Lighter(0.35f), Petal);
        Part("M-16-4Q0 2 16-4L9 7L0 12L-9 7Z", Green.Lighter(0.2f), Green);

        SKAutoCanvasRestore Lying(float aside, float down)
        {
            var ground = canvas.At(x + aside, y + down, scale: size / 100);
            // Called before the turn, this squashes along the scene's height: at turn 0 the rose
            // gets shorter, at turn 90 thinner.
            canvas.Scale(1, 0.86f);
            canvas.RotateDegrees(turn);
            return ground;
        }

        void Part(string outline, SKColor upper, SKColor lower)
        {
            using var part = Svg(outline);
            canvas.Shape(part, upper, lower);
            canvas.ShapeLine(part, 1.6f, lower.Mix(Shadow, 0.35f));
        }
    }
}
