using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Two dogs who know that one looks at them. They stand on (0, 0); their tails are drawn apart, to wag.</summary>
static class DogsOnShowArt
{
    static readonly SKColor Wool = Hex("FFE6F2"), Skin = Hex("F4A8C4"), Caramel = Hex("F0A258"), Cocoa = Hex("9A5238"), Milk = Hex("FFF3E0");

    /// <summary>A poodle, 210 wide and 230 high, who presents her better side, the right one.</summary>
    public static void StarPoodle(this SKCanvas canvas)
    {
        canvas.GroundShadow(0, 0, 70);
        foreach (var (foot, way) in new[] { (-30, "M-38-70L-30-12"), (46, "M40-80L46-12") }) Leg(canvas, foot, way, Skin.Mix(Sunlight.Plum, 0.2f));
        canvas.Soft("M-64-92Q-62-122-28-118L34-128Q62-120 58-86Q40-66 8-78Q-30-62-64-92Z", Skin, 10);
        foreach (var (foot, way) in new[] { (-56, "M-54-80L-56-12"), (22, "M24-86L22-12") }) Leg(canvas, foot, way, Skin);
        Fluff(canvas, -46, -98, 35);
        Fluff(canvas, 30, -108, 45);
        PoodlesHead(canvas, isPleased: true);
    }

    /// <summary>From (-58, -104) on the poodle.</summary>
    public static void PoodlesTail(this SKCanvas canvas)
    {
        canvas.Limb("M0 0L-18-34", 10, Skin);
        Fluff(canvas, -23, -48, 22);
    }

    /// <summary>All that shows above the rim of a trunk, 150 wide, at (0, -116): she isn't amused.</summary>
    public static void PoodlePeeking(this SKCanvas canvas)
    {
        using (canvas.Inside(new SKRect(-90, -300, 90, -116)))
        using (canvas.At(-64, 4))
        {
            Fluff(canvas, 38, -106, 42);
            PoodlesHead(canvas, isPleased: false);
        }
        foreach (var x in (int[])[-52, 46])
        {
            canvas.SoftOval(x, -112, 14, 11, Skin, 4);
        }
    }

    /// <summary>Its neck is at (48, -146).</summary>
    static void PoodlesHead(SKCanvas canvas, bool isPleased)
    {
        Fluff(canvas, 48, -146, 27);
        canvas.SoftOval(68, -169, 31, 29, Skin, 8);
        canvas.SoftOval(92, -156, 19, 14, Skin.Lighter(0.25f), 5);
        canvas.SoftOval(107, -162, 7.5f, 6.5f, Ink, 3);
        using SKPath smile = Svg(isPleased ? "M102-151Q94-143 82-149" : "M102-146Q93-152 84-145"), lashes = Svg("M64-175L56-179M66-180L60-186");
        canvas.ShapeLine(smile, 3.5f, Hex("5A1A4E"));
        canvas.ShapeLine(lashes, 3.5f, Ink);
        foreach (var (x, half) in new[] { (72, 8.5f), (93, 6f) })
        {
            canvas.Oval(x, -171, half, 10.5f, Ink);
            canvas.Disc(x - 2, isPleased ? -175 : -169, half * 0.42f, White);
            if (isPleased) continue;
            canvas.Oval(x, -180, half + 2, 8, Skin.Mix(Sunlight.Plum, 0.08f)); // she has seen enough
            canvas.Straight(x - half, -174, x + half, -173, 3, Ink);
        }
        canvas.Oval(66, -153, 9, 5.5f, Hex("FF5E92", 150), blur: 1.5f);
        Fluff(canvas, 62, -209, 26);
        Fluff(canvas, 35, -178, 16);
        Fluff(canvas, 31, -154, 19);
    }

    /// <summary>Margot herself, as she receives: 180 wide and 280 high, with her paws on (0, 0).</summary>
    public static void SittingMargot(this SKCanvas canvas)
    {
        SKColor wool = Hex("F2E6FC"), skin = Hex("CDB6EA");
        canvas.GroundShadow(0, 0, 74);
        canvas.Limb("M40-16Q74-18 78-48", 11, skin);
        canvas.Curls(82, -64, 15, 14, wool);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Curls(side * 38, -26, 19, 15, wool);
            canvas.SoftOval(side * 46, -5, 19, 9, skin, 5);
        }
        foreach (var x in (int[])[-15, 15])
        {
            canvas.Limb($"M{x}-70V-10", 18, skin);
            canvas.SoftOval(x, -4, 16, 9, skin.Lighter(0.2f), 5);
            canvas.Curls(x, -24, 9, 7, wool);
        }
        using var chest = canvas.At(0, -46);
        Callers.Margot(canvas);
    }

    static void Leg(SKCanvas canvas, float foot, string way, SKColor skin)
    {
        canvas.Limb(way, 17, skin);
        canvas.SoftOval(foot + 4, -6, 14, 8, skin, 4);
        Fluff(canvas, foot, -28, 17);
    }

    /// <summary>Curls that were cut into a ball.</summary>
    static void Fluff(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Disc(x, y, radius, Wool.Mix(Sunlight.Plum, 0.2f));
        for (var i = 26; i >= 0; i--)
        {
            var curl = OnCircle(x, y, radius * MathF.Sqrt(i / 26f) * 0.86f, i * 137.5f);
            var shade = Math.Clamp((curl.X - x + (curl.Y - y) * 1.4f) / radius * 0.16f + 0.08f, 0, 0.3f);
            canvas.Ball(curl.X, curl.Y, radius * 0.3f, Wool.Lighter(0.3f).Mix(Sunlight.Plum, shade), Wool.Mix(Sunlight.Plum, 0.06f + shade));
        }
    }

    /// <summary>A puppy, 160 wide and high, with one dark spot and a red scarf.</summary>
    public static void WaffleThePuppy(this SKCanvas canvas)
    {
        canvas.GroundShadow(4, 0, 70);
        foreach (var x in new[] { -16, 48 }) Paw(canvas, x, Caramel.Mix(Sunlight.Plum, 0.2f));
        using var body = Svg("M-52-54Q-54-94-14-96H42Q74-94 72-56Q68-28 30-30H-24Q-50-32-52-54Z");
        canvas.Soft(body, Caramel, 10);
        using (canvas.Inside(body))
        {
            canvas.Oval(44, -92, 27, 23, Cocoa);
            canvas.Oval(4, -28, 50, 12, Milk, blur: 3);
        }
        foreach (var x in new[] { -36, 62 }) Paw(canvas, x, Caramel);
        canvas.Soft("M-68-80Q-36-60-2-82L4-70Q-12-58-22-56L-36-36L-48-56Q-64-60-72-70Z", Hex("E8455E"), 5);
        using var head = canvas.At(-36, -108);
        canvas.SoftOval(0, 0, 43, 39, Caramel, 10);
        canvas.Soft("M-8-39Q0-10-10 4Q0 14 10 4Q0-10 8-39Z", Milk, 4);
        canvas.SoftOval(0, 17, 23, 16, Milk, 6);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Soft($"M{side * 24}-36Q{side * 60}-40 {side * 58} 6Q{side * 54} 30 {side * 40} 20Q{side * 34}-2 {side * 24}-36Z", Cocoa, 7);
            canvas.Oval(side * 18, -5, 8, 9.5f, Ink);
            canvas.Disc(side * 18 - 3, -9, 3.2f, White);
            canvas.Oval(side * 28, 10, 7, 4.5f, Hex("FF7A70", 130), blur: 1.5f);
        }
        canvas.Soft("M-7 24H7Q9 42 0 42Q-9 42-7 24Z", Hex("FF7A90"), 4);
        using var mouth = Svg("M-12 20Q-6 28 0 20Q6 28 12 20");
        canvas.ShapeLine(mouth, 3.5f, Ink);
        canvas.SoftOval(0, 10, 9, 6.5f, Ink, 3);
    }

    /// <summary>From (64, -78) on the puppy.</summary>
    public static void PuppysTail(this SKCanvas canvas) => canvas.Limb("M0 0Q24-6 24-34", 15, Caramel);

    static void Paw(SKCanvas canvas, float x, SKColor coat)
    {
        canvas.Limb($"M{x}-46V-12", 22, coat);
        canvas.SoftOval(x - 3, -7, 15, 8, Milk, 4);
    }
}
