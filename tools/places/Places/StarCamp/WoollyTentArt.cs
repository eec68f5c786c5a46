/*
 * Draws a knitted tent at the canvas origin, either standing or collapsed. WoollyTent lays the
 * shadow, then hands over to Fallen or draws ropes, cloth, door, bobble and mittens itself. Both
 * routes send their own outline through Cloth, which clips to it and has Stitches fill it row by
 * row, so the knitting takes the shape of the tent.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A knitted tent, 240 wide, whose guy ropes serve as a washing line. The middle of its foot is the origin.</summary>
static class WoollyTentArt
{
    static readonly SKColor[] Wool = Colors("FF7A6A FFE2B4 FFB43C FFE2B4 F0588C FFE2B4");

    public static void WoollyTent(this SKCanvas canvas, bool isAbandoned, params SKColor[] mittens)
    {
        canvas.Oval(6, 0, 122, 14, Shadow.WithAlpha(130), blur: 8);
        if (isAbandoned)
        {
            Fallen(canvas);
            return;
        }
        const int top = -232;
        foreach (var side in (int[])[-1, 1]) canvas.Straight(0, top + 6, side * 124, 0, 4, Hex("F8E0B8"));
        Cloth(canvas, $"M0 {top}Q30-110 106-10Q0 26-106-10Q-30-110 0 {top}Z");
        canvas.Body("M0-136Q22-60 50 8Q0 18-50 8Q-22-60 0-136Z", Wool[4].Mix(Shadow, 0.2f));
        using (var door = Svg("M0-116Q16-50 38 8Q0 15-38 8Q-16-50 0-116Z"))
            canvas.Shape(door, Colors("FF9A3E FFD870 FFFBD8"));
        canvas.Ball(0, top - 6, 20, Wool[1]);
        for (var i = 0; i < mittens.Length; i++)
        {
            // Mittens alternate left and right, and each pair hangs further down: index 2 gives
            // side -1 and down 0.7, so x is -86.8 and y is -63.8, just under the left rope. A
            // fifth would already touch the ground.
            var (side, down) = (i % 2 * 2 - 1, 0.4f + i / 2 * 0.3f);
            canvas.LostMitten(side * 124 * down, (top + 6) * (1 - down) + 4, 54, mittens[i], side * 6);
        }
    }

    /// <summary>One more storm, and it lies flat.</summary>
    static void Fallen(SKCanvas canvas)
    {
        using (new SKAutoCanvasRestore(canvas))
        {
            // The scale acts on the points before the skew does, so the tip at -232 sinks to about
            // -176 and leans some 70 to the right.
            canvas.Skew(-0.4f, 0);
            canvas.Scale(1, 0.76f);
            foreach (var foot in (int[])[-30, 26]) canvas.Rod(foot, -180, foot * -0.7f, -262, 11, Hex("D08C54")); // its poles show
            Cloth(canvas, "M0-232Q12-150 44-118Q62-56 106-10Q0 26-106-10Q-78-46-70-92Q-22-136 0-232Z");
            canvas.Body("M-8-132Q22-60 42 8Q0 18-58 8Q-30-60-8-132Z", Wool[4].Mix(Shadow, 0.4f));
            canvas.Soft("M-8-112Q14-50 30 8Q0 15-46 8Q-24-50-8-112Z", Hex("3A2458"), 4);
            canvas.Cobweb(-34, -60, 50);
        }
        using var loose = Svg("M60-150Q112-96 96-40T124 0");
        canvas.ShapeLine(loose, 4, Hex("F8E0B8"));
        canvas.Ball(-108, -6, 20, Wool[1]);
    }

    static void Cloth(SKCanvas canvas, string outline)
    {
        using var cloth = Svg(outline);
        canvas.Body(cloth, Wool[0]);
        using var inside = canvas.Inside(cloth);
        // Rows climb from 8 to -232, three to a colour. Six colours last for 18 rows, so the top
        // three begin again with the first.
        for (var row = 0; row < 21; row++) Stitches(canvas, 8 - row * 12, Wool[row / 3 % Wool.Length]);
        using var shade = new SKPaint();
        shade.Shader = SKShader.CreateLinearGradient(
            new(-80, -60), new(90, -20), [Hex("FFF2B0", 60), Hex("FFF2B0", 0), Hex("5A1A60", 130)], SKShaderTileMode.Clamp);
        canvas.DrawPaint(shade);
    }

    /// <summary>One row of knitting, from its foot.</summary>
    static void Stitches(SKCanvas canvas, float y, SKColor wool)
    {
        for (var x = -108; x < 110; x += 9)
        {
            foreach (var side in (int[])[-1, 1])
            {
                // The square of x bends the row like the hem: 10 below y in the middle, almost 9
                // above it at either end.
                using var loop = canvas.At(x + side * 2.3f, y + 10 - x * x * 0.0016f, side * 26);
                canvas.Oval(0, 0, 3.4f, 7, wool.Mix(Shadow, 0.13f));
                canvas.Oval(-0.6f, -0.6f, 2.5f, 6, wool);
            }
        }
    }
}
