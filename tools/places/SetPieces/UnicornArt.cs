using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class UnicornArt
{
    static readonly SKColor Gold = Hex("FFC94E");

    /// <summary>A unicorn, 250 high with its horn and 180 wide, that turns its head to us. It stands on (0, 0).</summary>
    public static void Unicorn(this SKCanvas canvas, SKColor[] mane) =>
        FriendlyHorse(canvas, Hex("FBF4FF"), mane, Gold, Hex("FFD3E2"), hasHorn: true);

    /// <summary>A horse of the same kind, without a horn.</summary>
    public static void FriendlyHorse(this SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor hoof, SKColor muzzle, bool hasHorn = false)
    {
        canvas.GroundShadow(0, 0, 76);
        foreach (var (i, color) in mane.Index())
            canvas.Limb($"M-50-112Q{-96 + i * 7}-{122 - i * 3} {-88 + i * 6}-66Q{-84 + i * 4}-40 {-104 + i * 9}-{20 - i * 2}", 13, color);
        foreach (var way in new[] { "M-30-70V-8", "M34-70V-8" }) Leg(canvas, way, coat.Mix(Sunlight.Plum, 0.2f), hoof);
        canvas.Limb("M36-96Q56-124 52-152", 46, coat);
        canvas.Soft("M-62-92Q-64-130-28-130Q8-122 44-134Q68-124 62-90Q54-56 18-58Q-20-52-48-58Q-62-70-62-92Z", coat, 13);
        foreach (var way in new[] { "M-46-76V-6", "M48-78V-6" }) Leg(canvas, way, coat, hoof);
        foreach (var (i, color) in mane.Index())
            canvas.Limb($"M{30 - i * 3}-{206 - i * 13}Q{4 - i * 2}-{186 - i * 14} {12 + i}-{158 - i * 13}", 15, color);
        using var head = canvas.At(56, -168);
        Head(canvas, coat, mane, muzzle, hasHorn);
    }

    static void Leg(SKCanvas canvas, string way, SKColor coat, SKColor hoof)
    {
        canvas.Limb(way, 19, coat);
        using var leg = Svg(way);
        canvas.SoftBox(Around(leg.LastPoint.X, -7, 23, 14), 5, hoof, 4);
    }

    static void Head(SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor muzzle, bool hasHorn)
    {
        if (hasHorn)
        {
            canvas.Soft("M-9-46L0-98L9-46Z", Gold, 4);
            using var grooves = Svg("M-7-58L6-64M-5-70L4-75");
            canvas.ShapeLine(grooves, 3, Hex("E8963E"));
        }
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Soft($"M{side * 14}-46Q{side * 20}-74 {side * 32}-72Q{side * 38}-54 {side * 28}-34Z", coat, 5);
            canvas.Soft($"M{side * 20}-48Q{side * 24}-62 {side * 30}-62Q{side * 32}-52 {side * 27}-42Z", Hex("FFB4D0"), 3);
        }
        canvas.Soft("M-31-18Q-33-52 0-53Q33-52 31-18Q27 4 30 20Q28 40 0 40Q-28 40-30 20Q-27 4-31-18Z", coat, 10);
        canvas.Soft("M-30 20Q-26 6 0 6Q26 6 30 20Q28 40 0 40Q-28 40-30 20Z", muzzle, 6);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Oval(side * 17, -16, 7.5f, 9.5f, Hex("4A2E7A"));
            canvas.Disc(side * 17 - 2.4f, -19.5f, 3, White);
            canvas.Oval(side * 25, 0, 7, 5, Hex("FF8FB8", 150), blur: 1);
            canvas.Oval(side * 11, 18, 3, 4, Hex("C86A94"));
            using var lash = Svg($"M{side * 23}-21L{side * 29}-26M{side * 24}-16L{side * 31}-18");
            canvas.ShapeLine(lash, 3, Hex("4A2E7A"));
        }
        using (var smile = Svg("M-9 28Q0 35 9 28")) canvas.ShapeLine(smile, 3.5f, Hex("C86A94"));
        foreach (var (i, color) in mane.Take(4).Index())
            canvas.Limb($"M{-4 + i * 3}-54Q{-22 + i * 8}-{48 - i} {-24 + i * 11}-{30 - i * 2}", 11, color);
    }
}
