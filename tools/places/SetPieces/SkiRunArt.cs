using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a mountain needs so that one can ski down it.</summary>
static class SkiRunArt
{
    static readonly SKColor[] Groove = [Hex("5B8FE6", 40), Hex("5B8FE6", 120), Hex("5B8FE6", 90), Hex("5B8FE6", 50)];

    /// <summary>A broad ribbon of snow between the edges that <see cref="LaneArt.Edges"/> finds. Groomed, it is bright and has the fine ribs that the machine leaves.</summary>
    public static void SkiRun(this SKCanvas canvas, (SKPoint[] Left, SKPoint[] Right) edges, bool isGroomed)
    {
        using var run = edges.Strip();
        using (canvas.At(16, 26)) canvas.ShapeLine(run, 30, Hex("2450C4", 70), blur: 14);
        Bank(canvas, edges, edges.Left);
        Bank(canvas, edges, edges.Right);
        canvas.ShapeLine(run, isGroomed ? 12 : 8, White);
        canvas.Shape(run, Colors(isGroomed ? "FFFFFF FFFFFF FFFDF4 F4F8FF D8ECFF A8D0FC" : "E6F2FF D8EAFF C6DEFC B4D2F8 9CC0F2 82ACEA"));
        using var inside = canvas.Inside(run);
        foreach (var side in (float[])[0, 1])
        foreach (var (part, width) in ((Range, int)[])[(..62, 8), (60.., 26)]) // high up it is narrow
        {
            using var edge = Polyline([.. edges.Along(side).Take(part)]);
            canvas.ShapeLine(edge, width, Hex("4A78E0", 60), blur: width / 3f);
        }
        if (!isGroomed) return;
        using var ribs = new SKPathBuilder();
        for (var i = 0; i < 31; i++) ribs.AddPoly([.. edges.Along(0.05f + i * 0.03f).Skip(i % 5 == 0 ? 0 : 42 + i * 13 % 7 * 6)], false); // high up there's no room for all
        using var grooves = ribs.Detach();
        using var paint = Strokes.Fill(run.Bounds.Top, run.Bounds.Bottom, Groove);
        paint.Style = SKPaintStyle.Stroke;
        paint.StrokeWidth = 2.4f;
        canvas.DrawPath(grooves, paint);
    }

    /// <summary>What a groomer pushes aside holds the run up on its lower side.</summary>
    static void Bank(SKCanvas canvas, (SKPoint[] Left, SKPoint[] Right) edges, SKPoint[] edge)
    {
        using var wall = Polygon([.. edge, .. edge.Select((spot, i) => new SKPoint(spot.X, spot.Y + SKPoint.Distance(edges.Left[i], edges.Right[i]) * 0.17f + 3)).Reverse()]);
        canvas.RoundedShape(wall, 5, Hex("7CB0F8"), Hex("4C7CE4"));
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
