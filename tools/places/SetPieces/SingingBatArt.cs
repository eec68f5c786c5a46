/*
 * Draws a bat facing the viewer, back to front: wings, ears and feet, then the body, the head over
 * it and the face last. Wings and ears are described for the right side only and mirrored for the
 * left. The caller places and scales the canvas beforehand.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A round little bat with a large voice, 230 wide around the origin.</summary>
static class SingingBatArt
{
    static readonly SKColor Fur = Hex("C8648C"), Skin = Hex("8C48B0"), Night = Hex("32124C"), Cream = Hex("FFDCC8");

    public static void SingingBat(this SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // Each pass must undo its own scale; otherwise the flip from the first would carry
            // over and put both wings on the left.
            using var mirrored = new SKAutoCanvasRestore(canvas);
            canvas.Scale(side, 1);
            Wing(canvas);
            canvas.Body("M10-46Q20-102 54-104Q64-70 44-32Z", Fur);
            canvas.Body("M24-50Q32-82 49-88Q53-66 40-42Z", Hex("FF9CB4"));
            canvas.Ball(16, 52, 11, Fur.Lighter(0.1f));
        }
        canvas.Body("M-44-6Q-50 54 0 58T44-6Z", Fur);
        canvas.Oval(0, 32, 25, 22, Cream, blur: 3);
        // The shadow of the head, which is painted over it next.
        canvas.Oval(2, 8, 46, 24, Night.WithAlpha(90), blur: 6);
        canvas.Body("M-54-18Q-54-62 0-62T54-18Q50 20 0 20T-54-18Z", Fur.Lighter(0.08f));
        Face(canvas);
    }

    static void Wing(SKCanvas canvas)
    {
        using SKPath wing = Svg("M34 12Q58-58 116-54Q102-30 112 2Q92-8 82 18Q66 8 54 36Q44 24 34 30Z"), bones = Svg("M40 10Q66-34 112-50M52 0L82 14M62-16L108-2");
        canvas.Body(wing, Skin);
        canvas.ShapeLine(bones, 5, Fur.Mix(Skin, 0.3f));
    }

    static void Face(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 23, -22, 16, 18, White);
            canvas.Oval(side * 21, -20, 11.5f, 14, Night);
            // The eyes are mirrored but their highlights are not: both shift left by 4, as if lit
            // from one side.
            canvas.Disc(side * 21 - 4, -27, 5, White);
            canvas.Disc(side * 21 + 4, -14, 2.4f, White.WithAlpha(190));
            canvas.Oval(side * 40, -2, 9, 6, Hex("FF7CA0", 190), blur: 2);
        }
        canvas.Oval(0, -10, 6, 4, Night);
        canvas.Body("M-12-2H12Q12 15 0 15T-12-2Z", Hex("7C1C48"));
        canvas.Oval(0, 10, 7, 4, Hex("FF7C94"));
        foreach (var side in (int[])[-1, 1])
        {
            using var tooth = Svg($"M{side * 9}-2H{side * 3}L{side * 6} 5Z");
            canvas.Shape(tooth, White);
        }
    }
}
