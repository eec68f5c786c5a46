/*
 * Draws a striped party tent in two looks, both laid out for a size of 245 and scaled to the size
 * asked for. PartyTent picks Fallen or Pitched; PartyFlag is separate, so that the caller can move
 * it, and needs the same x, y and size to meet the pole drawn by Pitched. Striped clips its
 * stripes to the cloth it is given and serves walls and roof.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class PartyTentArt
{
    /// <summary>A striped tent; (x, y) is the middle of its foot. Asleep, it has slid down its pole.</summary>
    public static void PartyTent(this SKCanvas canvas, float x, float y, float size, bool isAsleep)
    {
        if (isAsleep) Fallen(canvas, x, y, size);
        else Pitched(canvas, x, y, size);
    }

    /// <summary>It flies over the tent that stands.</summary>
    public static void PartyFlag(this SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 245);
        using var flag = Svg("M2-222L44-208L2-194Z");
        canvas.RoundedShape(flag, 4, Colors("FF7FA6 E83E78"));
    }

    static void Pitched(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 245);
        canvas.GroundShadow(0, 0, 108);
        canvas.Sunlit(new(-112, -230, 112, 10), isAsleep: false, () =>
        {
            canvas.Straight(0, -180, 0, -222, 6, Hex("E8962C"));
            using var walls = Svg("M-86-104L-100 0Q0 14 100 0L86-104Z");
            // An apex at -700, far above the tent, makes the stripes on the walls almost parallel;
            // the roof passes its own tip at -196, so there they fan out from it.
            Striped(canvas, walls, -700, 12);
            Door(canvas);
            // Nine balls along the hem, rising by up to 11 units at the ends (16 * 0.7). The roof
            // is drawn after them and covers their tops, which leaves a scalloped edge.
            for (var i = -4; i <= 4; i++) canvas.Disc(i * 23, -92 - i * i * 0.7f, 15, i % 2 == 0 ? Colors("FF7FA6 D8346E") : Colors("FFFFFF F2D8E4"));
            using var roof = Svg("M0-196Q-24-138-106-104Q0-84 106-104Q24-138 0-196Z");
            Striped(canvas, roof, -196, -90);
        });
    }

    static void Striped(SKCanvas canvas, SKPath cloth, float top, float bottom)
    {
        canvas.RoundedShape(cloth, 5, Colors("FFFDF0 F6E2D8"));
        using var clip = canvas.Inside(cloth);
        for (var hem = -84; hem <= 84; hem += 42)
        {
            using var stripe = Svg($"M0 {top}L{hem - 11} {bottom}H{hem + 11}Z");
            canvas.Shape(stripe, Colors("FFD84A FFA928"));
        }
    }

    /// <summary>The party's light falls out of it.</summary>
    static void Door(SKCanvas canvas)
    {
        using var opening = Svg("M-40 6Q-38-62 0-86Q38-62 40 6Z");
        canvas.Shape(opening, Colors("8E3F86 E8668A FFD78A"));
        canvas.Glow(0, -36, 34, Hex("FFF6C0", 230));
        foreach (var side in new[] { -1, 1 })
        {
            // side is -1 or 1 and mirrors the curtain about the middle; both hang from (0, -88).
            using var curtain = Svg($"M0-88Q{side * 22}-50 {side * 28}-30Q{side * 22}-14 {side * 30} 6H{side * 46}Q{side * 44}-64 0-88Z");
            canvas.Shape(curtain, Colors("FF8FB0 D8346E"));
            canvas.Disc(side * 31, -29, 5, Hex("FFE27A"));
        }
    }

    static void Fallen(SKCanvas canvas, float x, float y, float size)
    {
        using var place = canvas.At(x, y, scale: size / 245);
        canvas.GroundShadow(0, 0, 112);
        canvas.Sunlit(new(-120, -190, 120, 10), isAsleep: true, () =>
        {
            canvas.Straight(-18, -20, 22, -172, 9, Hex("FFC24A"));
            using var flag = Svg("M22-170L70-146L14-138Z");
            canvas.RoundedShape(flag, 4, Hex("FF5F8A"));
            using var cloth = Svg("""
                M-112 0Q-100-52-62-50Q-30-58-4-128Q10-142 18-124Q34-58 62-66Q98-60 110 0
                Q84 8 60 0Q30 10 0 0Q-30 10-58 0Q-84 8-112 0Z
                """);
            canvas.RoundedShape(cloth, 6, Hex("FFF2F0"), Hex("E2C2D8"));
            // The stripes run to y 20, past the cloth's hem, so the clip has to trim them. Pole
            // and flag are drawn before it and keep their full shape.
            using var clip = canvas.Inside(cloth);
            foreach (var hem in new[] { -96, -44, 14, 70 })
            {
                using var stripe = Svg($"M6-140Q{hem * 0.5f}-60 {hem - 14} 20H{hem + 16}Q{hem * 0.5f + 22}-60 12-140Z");
                canvas.Shape(stripe, Colors("FFD84A F09A28"));
            }
        });
        canvas.Climber("M-92 2Q-64-10-50-40Q-30-80-16-90", 12, LeafageArt.Ivy);
    }
}
