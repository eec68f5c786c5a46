/*
 * Paints the word held in Name as stacked layers of outlines with a golden fill on top. GameName
 * has Letters turn the glyphs into centred paths with places on an arc, then goes through that
 * list once per layer. A pass moves the canvas to each letter in turn and runs the layer's drawing
 * on its path. Gold comes last because it covers the middle of the layers below.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The game's name in golden letters, sewn onto plum velvet.</summary>
static class NameArt
{
    const string Name = "Velmora!";
    const float Size = 205, CurveRadius = 2300, Spacing = 9;

    static readonly SKColor Plum = Hex("4A1F92"), DeepPlum = Hex("24093F"), Bark = Hex("7A3206");

    public static void GameName(this SKCanvas canvas)
    {
        using var font = LoadFont();
        var letters = Letters(font);

        // each layer goes under all letters before the next one begins
        DrawAll(letters, shape => canvas.ShapeLine(shape, 84, Shadow.WithAlpha(130), blur: 16), down: 34);
        DrawAll(letters, shape => canvas.ShapeLine(shape, 80, DeepPlum), down: 16);
        DrawAll(letters, shape => canvas.ShapeLine(shape, 80, Plum));
        DrawAll(letters, shape => canvas.ShapeLine(shape, 63, Hex("9A5BE8")), down: -3);
        DrawAll(letters, shape => canvas.ShapeLine(shape, 57, Plum));
        DrawAll(letters, shape => canvas.ShapeLine(shape, 32, Bark.Darker(0.3f)), down: 12);
        DrawAll(letters, shape => canvas.ShapeLine(shape, 32, Bark));
        DrawAll(letters, shape => Gold(canvas, shape));

        // The shift is added to Y before the canvas turns, so shades fall straight down, whatever
        // the tilt or scale of the letter.
        void DrawAll(List<Letter> all, Action<SKPath> draw, float down = 0)
        {
            foreach (var letter in all)
            {
                using var place = canvas.At(letter.X, letter.Y + down, letter.Turn, letter.Scale);
                draw(letter.Shape);
            }
        }
    }

    /// <summary>A rim of light, honey that darkens downwards, and a gloss over the upper part.</summary>
    static void Gold(SKCanvas canvas, SKPath shape)
    {
        canvas.RoundedShape(shape, 11, Hex("FFF9C8"), Hex("E07A10"));
        canvas.RoundedShape(shape, 3, Colors("FFF3A0 FFD84A FFB020 F08A12"));
        var box = shape.Bounds;
        using var inside = canvas.Inside(shape);
        canvas.Oval(box.MidX, box.Top + box.Height * 0.08f, box.Width * 0.8f, box.Height * 0.34f, White.WithAlpha(105));
    }

    /// <summary>Side by side on a wide arc; the first letter and the last sign are a little larger.</summary>
    static List<Letter> Letters(SKFont font)
    {
        var glyphs = font.GetGlyphs(Name);
        var widths = font.GetGlyphWidths(Name);
        float ScaleOf(int i) => i == 0 ? 1.16f : i == Name.Length - 1 ? 1.08f : 1;
        // This sum must add up the same terms as own in the loop below, or the word would no
        // longer be centred.
        var width = widths.Select((one, i) => one * ScaleOf(i) + Spacing).Sum();

        List<Letter> letters = [];
        var left = -width / 2;
        for (var i = 0; i < glyphs.Length; i++)
        {
            var own = widths[i] * ScaleOf(i) + Spacing;
            // Arc length divided by radius gives radians. A letter whose middle lies 230 right of
            // the centre gets 0.1, so X is about 229.6, Y about 11.5 and the turn about 5.7
            // degrees.
            var angle = (left + own / 2) / CurveRadius;
            left += own;
            using var outline = font.GetGlyphPath(glyphs[i]) ?? new SKPath(); // a stand-in font may lack it
            using var centered = new SKPathBuilder();
            // Moves the glyph's middle to the origin, since turn and scale work around that point.
            // The width stays unscaled here because the scale is applied when drawing.
            centered.AddPath(outline, -widths[i] / 2, Size * 0.36f);
            letters.Add(new(
                centered.Detach(), MathF.Sin(angle) * CurveRadius, CurveRadius - MathF.Cos(angle) * CurveRadius, angle * 180 / MathF.PI,
                ScaleOf(i)));
        }
        return letters;
    }

    static SKFont LoadFont()
    {
        using var file = Stage.Current.Assets.Open("fonts/LilitaOne_400Regular.ttf");
        // A missing file and a font that cannot be read both end at the default typeface, so the
        // name still appears.
        return new((file == null ? null : SKTypeface.FromStream(file)) ?? SKTypeface.Default, Size);
    }

    sealed record Letter(SKPath Shape, float X, float Y, float Turn, float Scale);
}
