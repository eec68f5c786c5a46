/*
 * Paints a one-horse carousel in SVG coordinates, with each later shape covering the earlier ones.
 * Carousel sets the scale, lays down floor and pole, then calls CarouselHorse and, when awake,
 * Parasol. CarouselHorse is public, so the horse can also stand without a carousel; it works from
 * the far legs forward to the harness. The asleep or bare flag picks colours and pose and decides
 * which parts are left out.
 */
using static Velmora.Game.Art.Palette;
using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>A carousel for one child: a painted horse under a parasol. Asleep, it is bare wood and has slid down its broken pole.</summary>
static class CarouselArt
{
    /// <summary>(x, y) is the middle of its round floor.</summary>
    public static void Carousel(this SKCanvas canvas, float x, float y, float width, bool isAsleep)
    {
        // The floor ovals reach 92 to each side, so 184 is the drawn width: a width of 368 doubles
        // everything below.
        using var place = canvas.At(x, y, scale: width / 184);
        canvas.GroundShadow(0, 4, 98);
        canvas.Sunlit(new(-100, -240, 100, 24), isAsleep, () =>
        {
            canvas.Oval(0, 4, 92, 22, Hex("B8567E"));
            canvas.Oval(0, -4, 92, 22, Hex("FFD77A"));
            canvas.Oval(0, -4, 82, 18, Hex("F0A878"));
            // Awake, the pole ends at -216, behind the canopy that Parasol draws later. Asleep
            // there is no canopy to hide the end, and it stops at -128.
            canvas.Straight(0, -8, 0, isAsleep ? -128 : -216, 9, Hex("E8962C"));
            canvas.Straight(-1.5f, -8, -1.5f, isAsleep ? -128 : -216, 4, Hex("FFE98A"));
            canvas.CarouselHorse(isAsleep, Colors("FF8FB8 E23E86"));
            if (!isAsleep) Parasol(canvas);
        });
        // The ivy ends at -126, just under the top of the broken pole, so its last point must
        // follow if the pole's -128 changes.
        if (isAsleep) canvas.Climber("M-54 2Q-30-6 0-40Q14-80 0-126", 10, LeafageArt.Ivy);
    }

    /// <summary>A painted horse, 190 wide, whose pole is at 0. A bare one has lost its colours and its balance.</summary>
    public static void CarouselHorse(this SKCanvas canvas, bool isBare, SKColor[] hair, bool keepsHair = false)
    {
        // Shift and tilt apply to the whole horse, but not to the pole, which the caller has
        // already drawn upright.
        using var place = canvas.At(isBare ? 14 : 0, isBare ? 10 : 0, isBare ? -17 : 0);
        var coat = isBare ? Colors("F2C08C C08450") : Colors("FFFFFF FFF3EC EFCBE0");
        // The far pair of legs comes before the body, which hides their upper ends, and is tinted
        // with plum; the near pair follows after the body in a lighter mix.
        Legs(canvas, coat[^1].Mix(Sunlight.Plum, 0.18f), "M-18-64L-40-44L-28-20", "M36-66L42-42L66-26");
        using var tail = Svg("M50-98Q72-124 90-100Q104-74 82-56Q76-44 88-32Q58-34 62-60Q66-78 50-82Z");
        if (!isBare || keepsHair) canvas.RoundedShape(tail, 4, hair);
        using var body = Svg("""
            M-84-122Q-86-134-76-138Q-66-150-58-160L-50-174L-42-160Q-20-150-14-120Q-8-106 12-106Q36-112 52-100
            Q68-84 56-66Q46-52 26-58Q0-50-26-56Q-48-64-48-88Q-48-106-52-118Q-60-114-70-112Q-80-112-84-122Z
            """);
        canvas.RoundedShape(body, 4, coat);
        Legs(canvas, coat[^1].Mix(coat[0], 0.35f), "M-34-70L-62-66L-66-42", "M46-74L56-50L42-24");
        canvas.Disc(-60, -139, 4.6f, Ink);
        canvas.Disc(-61.5f, -141, 1.6f, White);
        // A bare horse stops here unless keepsHair is set; then it gets its mane but still no
        // harness.
        if (isBare && !keepsHair) return;
        foreach (var (x, y, size) in new[] { (-54, -162, 9), (-36, -160, 13), (-22, -146, 14), (-13, -129, 14), (-10, -113, 11) })
            canvas.Disc(x, y, size, hair);
        if (!isBare) Harness(canvas);
    }

    static void Legs(SKCanvas canvas, SKColor coat, params string[] ways)
    {
        foreach (var way in ways)
        {
            using var leg = Svg(way);
            canvas.ShapeLine(leg, 17, coat);
            // The hoof sits at the path's last point, so every way must be written from hip to
            // foot: one ending at -28, -20 gets its hoof at -28, -16.
            var hoof = leg.LastPoint;
            canvas.Oval(hoof.X, hoof.Y + 4, 10, 7, Hex("F2A93C"));
        }
    }

    static void Harness(SKCanvas canvas)
    {
        using var cloth = Svg("M-14-108Q8-100 34-109Q44-86 36-68Q10-60-16-68Q-22-90-14-108Z");
        using var saddle = Svg("M-12-118Q-4-104 12-104Q26-104 34-116Q38-92 24-86Q8-82-4-88Q-16-96-12-118Z");
        using var reins = Svg("M-70-114L-74-138M-70-126Q-40-116-12-106M-46-86Q-30-78-18-84");
        canvas.ShapeLine(reins, 4.5f, Hex("F2A93C"));
        canvas.RoundedShape(cloth, 5, Colors("5CC8F8 2F7FE0"));
        canvas.Stitch(cloth, 3, Hex("FFF3B0"));
        canvas.RoundedShape(saddle, 4, Colors("B98AF5 7A3FD0"));
    }

    static void Parasol(SKCanvas canvas)
    {
        using var place = canvas.At(0, -18);
        using var top = Svg("M-92-168Q-64-212 0-226Q64-212 92-168Q0-150-92-168Z");
        canvas.RoundedShape(top, 6, Colors("FFF8E8 F2D0C8"));
        canvas.Disc(0, -230, 7, Colors("FFF0A0 E8962C"));
        // The stripes run down to -150, past the curved hem, and the clip trims them to the
        // canopy. The knob is drawn before it because it rises above the canopy.
        using var clip = canvas.Inside(top);
        foreach (var hem in new[] { -66, 0, 66 })
        {
            using var stripe = Svg($"M-3-228L{hem - 17}-150H{hem + 17}L3-228Z");
            canvas.Shape(stripe, Hex("57C8F0"), Hex("3F8FE0"));
        }
    }
}
