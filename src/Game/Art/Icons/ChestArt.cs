/*
 * Draws a chest in a frame 200 units wide, scaled to the size asked for. The flags choose between
 * a closed lid, a raised lid over coins and a raised lid over a dark hollow. The lid and contents
 * are painted first and the body last, so the body's front hides their lower edges. Lid and body
 * share the straps and take their colours from the skin, while the gold stays the same.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The treasure chest; its skin tells how precious it is.</summary>
static class ChestArt
{
    static readonly SKColor[] Gold = Colors("FFF08A F5A21C");
    static readonly SKColor GoldEdge = Hex("A85408");

    public static void Chest(this SKCanvas canvas, float x, float y, float size, Skin skin, bool open = false, bool empty = false)
    {
        using var place = canvas.At(x, y, scale: size / 200);
        canvas.Oval(0, 74, 92, 16, Shadow.WithAlpha(110), blur: 9);
        // Empty is tested first, so it wins whatever open says.
        if (empty)
        {
            using (canvas.At(0, -46)) Lid(canvas, skin);
            canvas.Box(new(-84, -50, 84, 20), 12, Hex("4A2A2E"), Ink);
        }
        else if (open)
        {
            canvas.Glow(0, -20, 130, Hex("FFF6B0", 230), Hex("FFD860", 90), Hex("FFD860", 0));
            using (canvas.At(0, -46)) Lid(canvas, skin);
            Treasure(canvas);
        }
        else
        {
            Lid(canvas, skin);
        }
        Body(canvas, skin);
    }

    static void Lid(SKCanvas canvas, Skin skin)
    {
        using var lid = Svg("M-86 0V-22C-86-88 86-88 86-22V0Z");
        canvas.ShapeLine(lid, 12, skin.Rim);
        canvas.Shape(lid, skin.Top, skin.Bottom);
        // The straps run past the curved lid on purpose; the clip trims them to its outline.
        using var clip = canvas.Inside(lid);
        Straps(canvas, -80, 10);
        canvas.Oval(0, -66, 66, 12, White.WithAlpha(110));
    }

    static void Treasure(SKCanvas canvas)
    {
        canvas.Box(new(-84, -22, 84, 20), 12, Ink);
        for (var i = 0; i < 9; i++)
        {
            // Coins 3 to 5 are lifted by 10 to make a hump. Coin 4 lands at x 0 and y -16 - 11 -
            // 10 = -37.
            var heap = i is > 2 and < 6 ? 10 : 0;
            canvas.Coin(-62 + i * 15.5f, -16 - i % 3 * 11 - heap, 44);
        }
    }

    static void Body(SKCanvas canvas, Skin skin)
    {
        Plate(canvas, new(-90, -6, 90, 78), 18, skin.Rim, skin.Top, skin.Lip);
        Straps(canvas, 1, 71);
        Plate(canvas, new(-94, -14, 94, 12), 10, GoldEdge, Gold);
        Plate(canvas, Around(0, 12, 46, 54), 14, GoldEdge, Gold);
        canvas.Disc(0, 6, 8, Hex("7A3206")); // keyhole
        canvas.Box(new(-4, 6, 4, 26), 3, Hex("7A3206"));
    }

    static void Straps(SKCanvas canvas, float top, float bottom)
    {
        foreach (var x in new[] { -55, 55 })
        {
            canvas.Box(new(x - 11, top, x + 11, bottom), 0, Gold);
            canvas.Straight(x - 13, top, x - 13, bottom, 4, GoldEdge.WithAlpha(130));
            canvas.Straight(x + 13, top, x + 13, bottom, 4, GoldEdge.WithAlpha(130));
        }
    }

    static void Plate(SKCanvas canvas, SKRect box, float radius, SKColor edge, params SKColor[] colors)
    {
        canvas.Box(box, radius, edge);
        // The inset leaves 6 units of the edge colour showing as a frame, and the smaller radius
        // keeps the corners roughly parallel.
        canvas.Box(box.Inset(6), radius - 5, colors);
    }
}
