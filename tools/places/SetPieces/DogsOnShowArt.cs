/*
 * Draws two dogs in layers from back to front, so the order of calls decides what covers what.
 * Paws rest on y = 0 and up is negative. Leg and Paw serve the far limbs, tinted with plum before
 * the body, and the near ones in plain colour after it. The poodle's head and front come from
 * Callers, whose wool and skin colours are shared here. Each tail starts at its own (0, 0), so the
 * caller moves the canvas to its root first.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Two dogs who know that one looks at them. They stand on (0, 0); their tails are drawn apart, to wag.</summary>
static class DogsOnShowArt
{
    static readonly SKColor Wool = Callers.MargotsWool, Skin = Callers.MargotsSkin, Caramel = Hex("F0A258"), Cocoa = Hex("9A5238"), Milk = Hex("FFF3E0");

    /// <summary>Margot on a stage, 190 wide and 265 high: from the side, but she looks at her audience.</summary>
    public static void StarPoodle(this SKCanvas canvas)
    {
        canvas.GroundShadow(0, 0, 70);
        foreach (var (foot, way) in new[] { (-30, "M-38-70L-30-12"), (46, "M40-80L46-12") }) Leg(canvas, foot, way, Skin.Mix(Sunlight.Plum, 0.2f));
        canvas.Soft("M-64-92Q-62-122-28-118L34-128Q62-120 58-86Q40-66 8-78Q-30-62-64-92Z", Skin, 10);
        foreach (var (foot, way) in new[] { (-56, "M-54-80L-56-12"), (22, "M24-86L22-12") }) Leg(canvas, foot, way, Skin);
        canvas.Curls(-46, -98, 33, 31, Wool);
        canvas.Curls(30, -98, 40, 34, Wool);
        // Moves and shrinks all that follows until the method ends, so anything in the dog's own
        // measure must be drawn before this.
        using var chest = canvas.At(32, -64, scale: 0.88f);
        Callers.Margot(canvas);
    }

    /// <summary>From (-58, -104) on the poodle.</summary>
    public static void PoodlesTail(this SKCanvas canvas)
    {
        canvas.Limb("M0 0L-18-34", 10, Skin);
        canvas.Curls(-23, -48, 17, 16, Wool);
    }

    /// <summary>All that shows above the rim of a trunk, 150 wide, at (0, -116): she isn't amused.</summary>
    public static void PoodlePeeking(this SKCanvas canvas)
    {
        // The clip ends at the rim, y = -116, and lasts for the head only; whatever of the head
        // reaches lower is cut off.
        using (canvas.Inside(new SKRect(-90, -300, 90, -116)))
        using (canvas.At(0, -152, turn: 4, scale: 0.9f)) canvas.MargotsHead(isOffended: true);
        // Drawn after the clip is gone: the paws span y -123 to -101, so they hang over the rim.
        foreach (var x in (int[])[-56, 56]) canvas.SoftOval(x, -112, 14, 11, Skin, 4);
    }

    /// <summary>Margot herself, as she receives: 180 wide and 280 high, with her paws on (0, 0).</summary>
    public static void SittingMargot(this SKCanvas canvas)
    {
        canvas.GroundShadow(0, 0, 74);
        canvas.Limb("M40-16Q74-18 78-48", 11, Skin);
        canvas.Curls(82, -64, 15, 14, Wool);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Curls(side * 38, -26, 19, 15, Wool);
            canvas.SoftOval(side * 46, -5, 19, 9, Skin, 5);
        }
        foreach (var x in (int[])[-15, 15])
        {
            canvas.Limb($"M{x}-70V-10", 18, Skin);
            canvas.SoftOval(x, -4, 16, 9, Skin.Lighter(0.2f), 5);
            canvas.Curls(x, -24, 9, 7, Wool);
        }
        using var chest = canvas.At(0, -46);
        Callers.Margot(canvas);
    }

    /// <summary>
    /// The foot must be the x at which the way ends, as 46 for "M40-80L46-12", or paw and cuff come
    /// off the leg.
    /// </summary>
    static void Leg(SKCanvas canvas, float foot, string way, SKColor skin)
    {
        canvas.Limb(way, 17, skin);
        canvas.SoftOval(foot + 4, -6, 14, 8, skin, 4);
        canvas.Curls(foot, -28, 13, 11, Wool);
    }

    /// <summary>A puppy, 160 wide and high, with one dark spot and a red scarf.</summary>
    public static void WaffleThePuppy(this SKCanvas canvas)
    {
        canvas.GroundShadow(4, 0, 70);
        foreach (var x in new[] { -16, 48 }) Paw(canvas, x, Caramel.Mix(Sunlight.Plum, 0.2f));
        // One outline serves as coat and as clip: the spot reaches up to y = -115 but the back
        // lies at -96, so the rest is cut away.
        using var body = Svg("M-52-54Q-54-94-14-96H42Q74-94 72-56Q68-28 30-30H-24Q-50-32-52-54Z");
        canvas.Soft(body, Caramel, 10);
        using (canvas.Inside(body))
        {
            canvas.Oval(44, -92, 27, 23, Cocoa);
            canvas.Oval(4, -28, 50, 12, Milk, blur: 3);
        }
        foreach (var x in new[] { -36, 62 }) Paw(canvas, x, Caramel);
        canvas.Soft("M-68-80Q-36-60-2-82L4-70Q-12-58-22-56L-36-36L-48-56Q-64-60-72-70Z", Hex("E8455E"), 5);
        // From here on (0, 0) is the middle of the head, until the method ends.
        using var head = canvas.At(-36, -108);
        canvas.SoftOval(0, 0, 43, 39, Caramel, 10);
        canvas.Soft("M-8-39Q0-10-10 4Q0 14 10 4Q0-10 8-39Z", Milk, 4);
        canvas.SoftOval(0, 17, 23, 16, Milk, 6);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Soft($"M{side * 24}-36Q{side * 60}-40 {side * 58} 6Q{side * 54} 30 {side * 40} 20Q{side * 34}-2 {side * 24}-36Z", Cocoa, 7);
            canvas.Oval(side * 18, -5, 8, 9.5f, Ink);
            // The -3 isn't multiplied by side: the glints lie at -21 and 15, left of the middle in
            // both eyes, as from one light.
            canvas.Disc(side * 18 - 3, -9, 3.2f, White);
            canvas.Oval(side * 28, 10, 7, 4.5f, Hex("FF7A70", 130), blur: 1.5f);
        }
        // Drawn before the mouth, whose line dips to y = 24 and so covers the tongue's upper edge.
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
