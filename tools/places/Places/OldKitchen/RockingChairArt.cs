/*
 * Paints a rocking chair from back to front: far side, back, seat, cushion, near side, so that
 * each part covers what lies behind it. The far side is the near one moved by Depth and darkened,
 * and the seat and back stretch along the same offset. The flag wornOut tilts the chair and takes
 * away the cushion, the blanket, two bars and part of the near rocker.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class RockingChairArt
{
    static readonly SKColor Wood = Hex("C8743C");
    static readonly SKPoint Depth = new(62, -20);

    /// <summary>It looks to the right and is 290 wide; (x, y) is where it stands. Worn out, it has lost half a rocker.</summary>
    public static void RockingChair(this SKCanvas canvas, float x, float y, bool wornOut)
    {
        canvas.Oval(x + 14, y, 116, 13, Shadow.WithAlpha(120), blur: 7);
        using var place = canvas.At(x - 20, y - 8, turn: wornOut ? 5 : 0);
        using (canvas.Dusty(wornOut))
        {
            // The far rocker stays whole in both states; only the near one, drawn last, is cut
            // short.
            using (canvas.At(Depth.X, Depth.Y)) Side(canvas, Wood.Mix(Shadow, 0.25f), "M-104-16Q0 24 112-14");
            Back(canvas, wornOut);
            using var seat = Polygon(new(-64, -98), new(66, -92), new(66 + Depth.X, -92 + Depth.Y), new(-64 + Depth.X, -98 + Depth.Y));
            canvas.RoundedShape(seat, 14, Wood.Lighter(0.3f), Wood);
            if (!wornOut) canvas.Body("M-58-104Q-40-128 10-134H96Q122-126 104-112L70-98Q0-90-58-104Z", Hex("F06A7A"));
            Side(canvas, Wood, wornOut ? "M-104-16Q-60 6-10 6" : "M-104-16Q0 24 112-14");
        }
        // The dust has ended here but the tilt hasn't, so the web leans with the chair and keeps
        // its own colours.
        if (wornOut) canvas.Cobweb(-60, -210, 80, 20);
    }

    static void Side(SKCanvas canvas, SKColor wood, string rocker)
    {
        canvas.Rod(-54, -94, -68, -6, 12, wood);
        canvas.Rod(58, -90, 66, -2, 12, wood);
        canvas.Rod(56, -92, 64, -158, 11, wood);
        using var arm = Svg("M-84-170Q0-176 76-160");
        canvas.Rod(arm, 14, wood);
        using var curve = Svg(rocker);
        canvas.Rod(curve, 14, wood);
    }

    static void Back(SKCanvas canvas, bool wornOut)
    {
        for (var i = 0; i <= 4; i++)
        {
            // The pattern takes in both numbers, so a worn chair keeps bars 0, 3 and 4.
            if (wornOut && i is 1 or 2) continue;
            // Bar 2 stands halfway along Depth: 62 * 2 / 4 = 31 to the right and 10 up.
            float right = Depth.X * i / 4, up = Depth.Y * i / 4;
            canvas.Rod(-62 + right, -96 + up, -104 + right, -256 + up, i % 4 == 0 ? 12 : 7, Wood);
        }
        canvas.Rod(-108, -256, -100 + Depth.X, -260 + Depth.Y, 22, Wood);
        if (!wornOut) Blanket(canvas);
    }

    /// <summary>Crocheted squares over the back.</summary>
    static void Blanket(SKCanvas canvas)
    {
        var wool = Colors("FFD25A 5AB8B0 F07A8A FFF0D8 7A8AD8");
        for (var row = 0; row < 4; row++)
            for (var column = 0; column < 3; column++)
            {
                using var place = new SKAutoCanvasRestore(canvas);
                canvas.Concat(new SKMatrix(0.95f, 0.26f, -112 + column * 24 + row * 8, -0.34f, 1, -262 - column * 7 + row * 31, 0, 0, 1));
                // The index grows by 1 along a row and by 2 down a column, so touching squares
                // never share a colour: row 0 starts with colour 0, row 1 with colour 2.
                canvas.Box(new(0, 0, 25, 31), 4, wool[(row * 2 + column) % 5].Lighter(0.2f), wool[(row * 2 + column) % 5]);
                canvas.Disc(12, 15, 6, wool[(row * 2 + column + 3) % 5]);
            }
    }
}
