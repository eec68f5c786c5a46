/*
 * Paints a trumpet and a saxophone as layers of shapes on a canvas, each around (0, 0), so the
 * caller moves, turns and scales the canvas first. Nothing is kept between calls except the shared
 * colours. Later shapes cover earlier ones, so the order of the calls decides what lies in front.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What is blown and shines, each around (0, 0).</summary>
static class BrassArt
{
    static readonly SKColor Brass = Hex("FFBE3A"), Deep = Hex("9A4A38"), Pearl = Hex("FFF6E4");

    /// <summary>224 wide; its bell looks to the right.</summary>
    public static void Trumpet(this SKCanvas canvas)
    {
        using SKPath pipe = Svg("M-96-20H60"), loop = Svg("M40-20H52Q78-20 78 5T52 30H-34Q-60 30-60 5T-34-20"), rim = Svg("M108-66Q118-20 108 26");
        // Loop and pipe come first: the bell then covers their right ends, and the valves cross
        // over both.
        canvas.BentRod(loop, 13, Brass);
        canvas.BentRod(pipe, 12, Brass);
        canvas.Body("M-114-29Q-108-24-94-25V-15Q-108-16-114-11Z", Pearl.Mix(Shadow, 0.15f));
        using (var bell = Svg("M30-28Q84-28 108-68V28Q84-12 30-12Z")) canvas.Shape(bell, Brass.Lighter(0.65f), Brass, Deep);
        canvas.ShapeLine(rim, 8, Brass.Mix(Deep, 0.3f));
        using (canvas.At(-1.5f, -1)) canvas.ShapeLine(rim, 4, Brass.Lighter(0.6f));
        foreach (var x in (int[])[-26, 0, 26])
        {
            canvas.Rod(x, -48, x, -62, 6, Pearl.Mix(Shadow, 0.2f));
            canvas.Across($"M{x - 10}-46H{x + 10}V44H{x - 10}Z", "FFF0B0 FFBE3A A85A34");
            foreach (var y in (int[])[-46, 42]) canvas.Box(Around(x, y, 25, 10), 5, Brass.Lighter(0.5f), Brass.Mix(Deep, 0.4f));
            canvas.Ball(x, -66, 9, White, Hex("D8B8D8"));
        }
    }

    /// <summary>200 high; its bell looks up at the left.</summary>
    public static void Saxophone(this SKCanvas canvas)
    {
        using var way = Svg("M66-92Q46-116 36-82L16 42Q6 84-26 80Q-58 74-60 16");
        using var measure = new SKPathMeasure(way);
        // Each pass runs the whole tube in one colour, from the full dark width to a thin light
        // streak. With the two loops swapped, the dark disc of the next spot would cover the
        // streak of the last one.
        foreach (var (share, aside, color) in new[] { (1, 0, Deep), (0.86f, 0.1f, Brass.Mix(Deep, 0.3f)), (0.66f, 0.22f, Brass), (0.36f, 0.36f, Brass.Lighter(0.35f)), (0.12f, 0.44f, Brass.Lighter(0.8f)) })
            for (var along = 0f; along < measure.Length; along += 2)
            {
                measure.GetPosition(along, out var spot);
                // Half the width grows from 6 at the mouth to 25 at the bell. There the last pass
                // has radius 3 and sits 11 to the left and 5.5 up.
                var half = float.Lerp(6, 25, MathF.Pow(along / measure.Length, 1.2f));
                canvas.Disc(spot.X - half * aside, spot.Y - half * aside * 0.5f, half * share, color);
            }
        canvas.Across("M-84 44Q-86 14-104-8H-16Q-34 14-35 44Q-60 54-84 44Z", "FFE9A0 FFBE3A 9A4A38");
        canvas.Oval(-60, -8, 45, 14, Brass.Lighter(0.6f));
        canvas.Oval(-60, -6, 37, 10, Deep.Mix(Shadow, 0.4f));
        canvas.Rod(66, -92, 92, -78, 13, Hex("4A2C5C"));
        using (var rod = Svg("M48-66L30 44")) canvas.BentRod(rod, 5, Brass);
        // Six keys, at 62, 87, 112, 137, 162 and 187 along the tube.
        for (var along = 62f; along < 190; along += 25)
        {
            measure.GetPosition(along, out var key);
            canvas.Ball(key.X + 2, key.Y, 10, Brass.Lighter(0.5f), Deep);
            canvas.Ball(key.X + 1, key.Y - 1, 6, White, Hex("E8C0C8"));
        }
    }
}
