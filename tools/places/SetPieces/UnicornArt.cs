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
            canvas.Limb($"M-56-112Q{-96 + i * 7}-{122 - i * 3} {-88 + i * 6}-66Q{-84 + i * 4}-40 {-104 + i * 9}-{20 - i * 2}", 13, color);
        using (var farLegs = JointedBodyArt.Coat(
            [(-20, -84, 20), (-12, -60, 12), (-22, -36, 8), (-17, -12, 7)], [(32, -84, 19), (33, -60, 11), (32, -36, 8.5f), (32, -12, 7)]))
            canvas.Soft(farLegs, coat.Mix(Sunlight.Plum, 0.2f), 6);
        foreach (var x in new[] { -16, 33 }) canvas.Hoof(x, 0, 0, hoof.Mix(Sunlight.Plum, 0.15f));
        using (var body = JointedBodyArt.Coat(
            [(-38, -100, 31), (-4, -94, 30), (34, -100, 31), (48, -128, 24), (54, -158, 20)],
            [(-42, -94, 27), (-38, -64, 15), (-51, -38, 8.5f), (-46, -12, 7.5f)],
            [(44, -92, 24), (66, -64, 12), (73, -54, 9.5f), (66, -33, 7.5f)]))
        {
            canvas.Soft(body, coat, 9);
            using var clip = canvas.Inside(body);
            canvas.Oval(6, -62, 34, 9, coat.Mix(Sunlight.Plum, 0.35f).WithAlpha(150), blur: 7);
            canvas.Oval(-40, -116, 20, 9, White.WithAlpha(90), blur: 6);
        }
        canvas.Hoof(-45, 2, 0, hoof);
        canvas.Hoof(61, -20, 26, hoof);
        foreach (var (i, color) in mane.Index())
            canvas.Limb($"M{30 - i * 3}-{206 - i * 13}Q{4 - i * 2}-{186 - i * 14} {12 + i}-{158 - i * 13}", 15, color);
        using var head = canvas.At(56, -168);
        canvas.FriendlyHorseHead(coat, mane, muzzle, hasHorn);
    }

    /// <summary>It looks at you, 66 wide and 112 high; between its cheeks is the origin.</summary>
    public static void FriendlyHorseHead(this SKCanvas canvas, SKColor coat, SKColor[] mane, SKColor muzzle, bool hasHorn = false)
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
