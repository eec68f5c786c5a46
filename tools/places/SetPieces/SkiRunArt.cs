using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a mountain needs so that one can ski down it.</summary>
static class SkiRunArt
{
    static readonly SKColor[] Groove = [Hex("5B8FE6", 20), Hex("5B8FE6", 110), Hex("5B8FE6", 80), Hex("5B8FE6", 40)], Bank = [Hex("4A6AD0", 120)];

    /// <summary>A broad ribbon of snow. Groomed, it is bright and has the fine ribs that the machine leaves.</summary>
    public static void SkiRun(this SKCanvas canvas, LaneStop[] stops, bool isGroomed)
    {
        const float rib = 0.03f;
        var way = LaneArt.Smooth(stops);
        using var run = Band(-0.5f, 0.5f);
        canvas.ShapeLine(run, isGroomed ? 16 : 8, White.WithAlpha(190), blur: 5);
        canvas.Shape(run, Colors(isGroomed ? "FFFFFF FFFFFF F6FCFF E0F2FF B4DAFF 74AEF4" : "E6F2FF D8EAFF C6DEFC B4D2F8 9CC0F2 82ACEA"));
        using var inside = canvas.Inside(run);
        Fill(-0.5f, -0.44f, Bank, blur: 6);
        for (var side = -0.46f; isGroomed && side < 0.46f; side += rib) Fill(side, side + rib * 0.36f, Groove, blur: 0);

        void Fill(float from, float to, SKColor[] colors, float blur)
        {
            using var band = Band(from, to);
            using var paint = Strokes.Fill(run.Bounds.Top, run.Bounds.Bottom, colors);
            if (blur > 0) paint.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, blur);
            canvas.DrawPath(band, paint);
        }

        SKPath Band(float from, float to) => Polygon([.. Along(from), .. Along(to).Reverse()]);

        IEnumerable<SKPoint> Along(float side) => way.Select(stop => new SKPoint(stop.X + stop.Width * side, stop.Y));
    }

    /// <summary>One gate of the race; the cloth points to the right.</summary>
    public static void SlalomFlag(this SKCanvas canvas, float x, float foot, float height, SKColor color)
    {
        using var place = canvas.At(x, foot, scale: height / 100);
        canvas.Oval(14, 1, 20, 4, Hex("3A4AB0", 90), blur: 3);
        canvas.Rod(0, 0, 0, -98, 6, color);
        using var cloth = Svg("M2-98Q22-106 40-96T72-92Q66-74 72-56Q54-64 38-58T2-56Z");
        canvas.Shape(cloth, color.Lighter(0.35f), color, color.Mix(Shadow, 0.15f));
        using (canvas.Inside(cloth))
        {
            canvas.Straight(34, -100, 34, -50, 12, White.WithAlpha(235));
            canvas.Oval(56, -74, 7, 30, Shadow.WithAlpha(50), blur: 4);
            canvas.Oval(16, -80, 7, 30, White.WithAlpha(70), blur: 4);
        }
        canvas.SnowHeap(0, 3, 30, 9);
    }

    /// <summary>The print of an enormous foot with four toes, seen from above; size is its length.</summary>
    /// <param name="ground">Its lit rim, its depth and its floor.</param>
    public static void GiantFootprint(this SKCanvas canvas, float x, float y, float size, float turn, string ground = "FFFFFF 4E78DC 8CB6F6")
    {
        var colors = Colors(ground);
        using var flat = canvas.At(x, y, scale: size / 100);
        canvas.Scale(1, 0.5f);
        using var place = canvas.At(0, 0, turn);
        Press(4, 6, colors[0], 3);
        Press(0, 0, colors[1], 0);
        Press(4, 9, colors[2], 4);

        void Press(float right, float down, SKColor color, float blur)
        {
            canvas.Oval(right, 14 + down, 29, 38, color, blur);
            foreach (var (toeX, toeY, radius) in ((int, int, int)[])[(-30, -30, 11), (-11, -42, 13), (11, -42, 13), (30, -30, 11)])
                canvas.Oval(toeX + right, toeY + down, radius, radius * 1.25f, color, blur);
        }
    }
}
