using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who feels well in the sun.</summary>
static class DesertFolkArt
{
    static readonly SKColor Cream = Hex("FFE6C0"), Lips = Hex("8A3E3C");

    /// <summary>A camel on (0, 0), 250 wide and 265 high, that looks at us as if it knew something. Its hump is at (-28, -140).</summary>
    public static void Camel(this SKCanvas canvas, SKColor coat)
    {
        canvas.GroundShadow(0, 0, 112);
        canvas.Limb("M-98-126Q-116-108-108-82", 9, coat);
        canvas.SoftOval(-107, -76, 8, 13, coat.Mix(Shadow, 0.35f), 4);
        foreach (var way in new[] { "M-62-90L-58-48L-62-6", "M46-88L42-46L46-6" }) Leg(canvas, way, coat.Mix(Sunlight.Plum, 0.24f));
        canvas.Limb("M62-112Q102-84 102-138Q100-166 98-188", 40, coat);
        canvas.Soft("M-100-112Q-104-146-76-152Q-56-204-26-204Q4-204 22-156Q70-160 84-126Q88-84 40-78Q-20-66-68-78Q-96-86-100-112Z", coat, 14);
        foreach (var way in new[] { "M-82-98L-86-50L-80-6", "M66-100L70-50L64-6" }) Leg(canvas, way, coat);
        using var head = canvas.At(98, -208);
        Head(canvas, coat);
    }

    static void Leg(SKCanvas canvas, string way, SKColor coat)
    {
        canvas.Limb(way, 19, coat);
        using var leg = Svg(way);
        canvas.SoftOval(leg.LastPoint.X + 2, -6, 15, 7, coat.Mix(Shadow, 0.3f), 4);
    }

    static void Head(SKCanvas canvas, SKColor coat)
    {
        foreach (var side in new[] { -1, 1 })
        {
            using var ear = canvas.At(side * 30, -24, side * -32);
            canvas.SoftOval(0, 0, 9, 14, coat, 4);
        }
        canvas.Soft("M-14-36Q-20-58-6-50Q-2-66 6-50Q20-58 14-36Z", coat.Mix(Shadow, 0.3f), 4);
        canvas.Soft("M-29-12Q-30-42 0-43Q30-42 29-12Q26 4 0 6Q-26 4-29-12Z", coat, 9);
        canvas.Soft("M-34 14Q-34-8 0-9Q34-8 34 14Q32 36 0 37Q-32 36-34 14Z", coat.Mix(Cream, 0.6f), 8);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 15, -17, 8, 9.5f, White);
            canvas.Oval(side * 15 + 1, -14, 5, 6.5f, Ink);
            using var lid = Svg($"M{side * 15 - 10}-16Q{side * 15}-32 {side * 15 + 10}-16Z");
            canvas.Shape(lid, coat.Mix(Shadow, 0.22f));
            canvas.Oval(side * 8, 6, 3, 4, Lips);
            canvas.Oval(side * 25, 8, 7, 5, Hex("FF8F8A", 150), blur: 1);
        }
        using var smile = Svg("M-17 19Q-6 28 0 20Q6 28 17 17");
        canvas.ShapeLine(smile, 3.8f, Lips);
    }

    /// <summary>A lizard, 180 wide, that lies on its belly on whatever is at y = 0, with its chin on its hands and its tail hanging down.</summary>
    public static void BaskingLizard(this SKCanvas canvas, SKColor skin)
    {
        canvas.Limb("M44-14Q92-16 88 34Q86 66 66 70Q50 68 58 54", 17, skin);
        canvas.Limb("M34-14Q62-2 52 14", 13, skin);
        canvas.Soft("M-44-8Q-40-46 6-42Q58-42 66-14Q56 4 6 2Q-34 4-44-8Z", skin, 11);
        for (var i = 0; i < 5; i++) canvas.Soft($"M{-10 + i * 15}-41L{-2 + i * 15}-{54 - i * 2}L{6 + i * 15}-{41 - i * 2}Z", Hex("FFB84A"), 3);
        foreach (var x in new[] { -74, -16 }) canvas.Limb($"M-44-6Q{x}-2 {x} 10", 12, skin);
        canvas.Soft("M-88-28Q-86-64-46-64Q-6-64-4-28Q-8 0-46 1Q-84 0-88-28Z", skin, 11);
        canvas.Soft("M-84-20Q-46-2-8-20Q-12 0-46 1Q-80 0-84-20Z", Hex("FFF0A8"), 5);
        using var smile = Svg("M-70-20Q-46-6-22-20");
        canvas.ShapeLine(smile, 4, Hex("1E6A5A"));
        canvas.Straight(-78, -44, -14, -44, 5, Hex("3A2458"));
        foreach (var x in new[] { -62, -30 })
        {
            canvas.SoftBox(Around(x, -40, 28, 21), 9, Hex("3A2458"), 4);
            canvas.Straight(x - 6, -44, x - 1, -47, 3.5f, White.WithAlpha(190));
        }
    }
}
