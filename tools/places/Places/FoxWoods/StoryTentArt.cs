/*
 * Paints the tent around its foot, glowing when whole, grey and torn when worn. StoryTent lays the
 * ropes, then Side, then Front, so the cloth covers the upper ends of the ropes. Side and Front
 * share the seam from (62, -250) to (10, 8), with the same curve in both outlines; a change to one
 * needs the other. The sag bends only the ridge between its fixed ends, so Front fits both states.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A tent whose lit side shows the shadows of what is told inside. Its foot is the origin.</summary>
static class StoryTentArt
{
    static readonly SKColor Dusk = Hex("8A1F5C");

    public static void StoryTent(this SKCanvas canvas, bool isWorn)
    {
        canvas.Oval(0, 2, 170, 20, Shadow.WithAlpha(130), blur: 10);
        foreach (var (x1, y1, x2, y2) in ((int, int, int, int)[])[(-80, -226, -176, -4), (64, -244, 172, -2)])
            canvas.Straight(x1, y1, x2, y2, 4, Hex("F0D0A0"));
        // It moves the curve's control point, so the cloth follows by half: the middle of the
        // ridge lies at -237.5 when whole and at -199.5 when worn.
        var sag = isWorn ? 84 : 8; // of the ridge, whose pole is broken
        using var side = Svg($"M-84-236Q0 {-240 + sag} 62-250Q50-100 10 8Q-70 14-158-6Q-106-110-84-236Z");
        Side(canvas, side, isWorn);
        Front(canvas, isWorn);
    }

    static void Side(SKCanvas canvas, SKPath side, bool isWorn)
    {
        canvas.Shape(side, Colors(isWorn ? "A08AA8 7C6490" : "D83E7E F0645A FF9A4A"));
        using var clip = canvas.Inside(side);
        if (isWorn)
        {
            Patch(canvas, -70, -70, 12);
            using var tear = Svg("M-20-150L10-120L-4-96L22-60L-30-88L-18-112Z");
            canvas.Shape(tear, Hex("3A2458"));
            return;
        }
        canvas.Glow(-44, -70, 150, Hex("FFF6B0"), Hex("FFE07A", 220), Hex("FFB04A", 0));
        // SrcIn keeps the picture's shape but swaps its colours for Dusk, which turns it into a
        // shadow. At alpha 210 some of the glow painted before still comes through.
        using var shadow = SKColorFilter.CreateBlendMode(Dusk.WithAlpha(210), SKBlendMode.SrcIn);
        using (var onCloth = new SKPaint { ColorFilter = shadow })
        {
            canvas.SaveLayer(onCloth);
            canvas.Thing("t-rex", -40, -92, 122);
            canvas.Restore();
        }
        // The discs sit on the hem from x -158 to 18, and the side's clip cuts off what hangs
        // below it.
        for (var i = 0; i < 9; i++) canvas.Disc(-158 + i * 22, 4, 14, i % 2 == 0 ? Hex("FFE9B4") : Hex("E8467A"));
    }

    static void Front(SKCanvas canvas, bool isWorn)
    {
        using var front = Svg("M62-250Q92-110 158-6Q90 10 10 8Q50-100 62-250Z");
        canvas.Shape(front, Colors(isWorn ? "8A7498 6A5480" : "F0645A FFB25A"));
        using var inside = Svg("M66-206Q72-80 118 2Q80 8 40 7Q66-90 66-206Z");
        canvas.Shape(inside, Colors(isWorn ? "3A2458 54407C" : "FF9A3E FFE07A FFFBD8"));
        if (!isWorn)
        {
            using var clip = canvas.Inside(inside);
            canvas.Oval(80, 0, 36, 14, Hex("C8408A"));
            canvas.Thing("open-book", 80, -22, 52);
        }
        // The flaps follow the opening and cover its edges. The clip for the book has ended with
        // its block, so they are not cut.
        canvas.Body("M66-206Q64-80 24 8L50 9Q62-70 66-206Z", isWorn ? Hex("8C789C") : Hex("FFE0A8"));
        canvas.Body("M66-206Q80-90 138 0L112 4Q82-70 66-206Z", isWorn ? Hex("8C789C") : Hex("FFE0A8"));
        canvas.Ball(62, -252, 9, isWorn ? Hex("8C789C") : GoldThread);
    }

    static void Patch(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Box(Around(0, 0, 48, 44), 4, Hex("C4A0A8"));
        canvas.DashedBox(Around(0, 0, 42, 38), 3, 2.5f, Hex("5C4070"));
    }
}
