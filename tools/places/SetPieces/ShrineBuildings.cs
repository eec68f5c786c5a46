/*
 * Draws a petal-roofed tower, a gate standing in water, a stone lantern and a bell house. Each
 * public method moves the canvas to the point it is given and then paints from back to front in
 * fixed units of its own, so the order of calls decides what covers what. The tower and the bell
 * house share the petal roof, which fills its outline with rows of petals. The gate paints one
 * frame twice, first squashed as a reflection and then upright. The flags for lit, old and silent
 * choose between a cared-for and a neglected look.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Wooden buildings with petals for tiles.</summary>
static class ShrineBuildings
{
    public static readonly SKColor Vermilion = Hex("F2503C"), Plum = Hex("5A2458");

    static readonly SKColor Gold = Hex("FFCE62"), Plaster = Hex("FFF1DC");

    /// <summary>A roof whose eaves turn up; (x, y) is the middle of its lower edge.</summary>
    static void PetalRoof(this SKCanvas canvas, float x, float y, float width, float height, SKColor petals)
    {
        using var place = canvas.At(x, y);
        // The outlines below are 200 wide and 100 high, so a roof of 370 by 62 stretches them by
        // 1.85 and 0.62. Petals and line widths are stretched along with them.
        canvas.Scale(width / 200, height / 100);
        using var rafters = Svg("M-94-18Q-66 14-40 14H40Q66 14 94-18L58 30H-58Z");
        using var roof = Svg("M-100-30Q-74 4-44 4H44Q74 4 100-30Q60-48 45-100H-45Q-60-48-100-30Z");
        using var eaves = Svg("M-100-30Q-74 4-44 4H44Q74 4 100-30");
        canvas.Shape(rafters, Plum, Hex("B8486A"));
        canvas.Body(roof, petals);
        // The petals overshoot the outline at the eaves and sides, so they are clipped to it. The
        // plain body beneath shows in any gaps.
        using (canvas.Inside(roof)) Petals(canvas, petals);
        canvas.ShapeLine(eaves, 9, Hex("C9743A"));
        // The gold line is thinner and sits 2 higher, which leaves a darker edge of the brown one
        // below it.
        using (canvas.At(0, -2)) canvas.ShapeLine(eaves, 5, Gold);
    }

    static void Petals(SKCanvas canvas, SKColor color)
    {
        const int rows = 6;
        // The lowest row comes first, so that each row above overlaps it as tiles do.
        for (var row = rows; row >= 0; row--)
        {
            // Half the width of the row, from 46 at the ridge to 100 at the eaves. The power keeps
            // the upper rows narrow: row 3 gets about 64 instead of 73. Without the cast the
            // division would give 0 for every row but the last.
            var half = float.Lerp(46, 100, MathF.Pow(row / (float)rows, 1.6f));
            for (var i = -6; i <= 6; i++)
            {
                // Odd rows move sideways by half a petal. The last term lifts the ends to follow
                // the upturned eaves: nothing in the middle, about 5 at x = 50 and 28 at x = 100.
                float x = (i + row % 2 * 0.5f) * half / 6, y = -98 + row * 15 - MathF.Pow(MathF.Abs(x) / 100, 2.4f) * 28;
                // Petals darken towards the right. The clamp matters on the left, where x = -100
                // would give -0.2.
                var shade = color.Lighter(0.3f).Mix(color.Mix(Plum, 0.6f), Math.Clamp(0.3f + x / 200, 0, 1));
                canvas.Box(Around(x, y, half / 6 - 1, 26), half / 13, shade.Mix(Plum, 0.26f), shade, shade.Lighter(0.3f));
            }
        }
    }

    /// <summary>Four storeys under petals, 470 high; its windows shine once somebody is at home.</summary>
    public static void PetalTower(this SKCanvas canvas, float x, float foot, SKColor petals, bool isLit)
    {
        using var place = canvas.At(x, foot);
        using var steps = Svg("M-132 0L-118-24H118L132 0Z");
        canvas.Body(steps, Hex("D8BFB8"));
        // Up is negative. The steps end at -24, so the ground storey stands slightly sunk into
        // them.
        var floor = -22f;
        for (var storey = 0; storey < 4; storey++)
        {
            var size = 1 - storey * 0.13f;
            // Each storey sits 3 further right than the one below, and in the dark tower the top
            // one also leans.
            using (canvas.At(storey * 3, floor, turn: isLit || storey < 3 ? 0 : 9))
            {
                Storey(canvas, 0, size, isDoor: storey == 0, isLit);
                canvas.PetalRoof(0, -60 * size, 370 * size, 62 * size, petals);
            }
            // The sizes 1, 0.87, 0.74 and 0.61 bring the floor to about -389 after the loop. The
            // spire and its blossom add 81, which makes the 470 in the summary; a change here
            // moves them too.
            floor -= 114 * size;
        }
        // A dark tower gets holes in its roofs and ends here, without spire or blossom.
        if (!isLit)
        {
            canvas.RoofHole(74, -108);
            canvas.RoofHole(-52, -210);
            return;
        }
        canvas.Rod(0, floor + 8, 0, floor - 56, 8, Gold);
        for (var ring = 0; ring < 4; ring++) canvas.Box(Around(0, floor - ring * 12, 34 - ring * 6, 7), 4, Gold.Lighter(0.4f), Hex("D88A3C"));
        if (isLit) canvas.Blossom(0, floor - 62, 19, Hex("FF9AC0"));
    }

    static void Storey(SKCanvas canvas, float floor, float size, bool isDoor, bool isLit)
    {
        using var place = canvas.At(0, floor, scale: size);
        canvas.Box(new(-88, -70, 88, 0), 3, Hex("D9A2A8"), Plaster, Hex("F0CFC4"));
        foreach (var middle in (int[])[-56, 0, 56])
        {
            // The door is 50 high around -25 and so reaches the floor, while a window ends 17
            // above it.
            var window = Around(middle, middle == 0 && isDoor ? -25 : -33, 42, middle == 0 && isDoor ? 50 : 32);
            if (isLit) canvas.BoxGlow(window, 4, 9, Hex("FFB03E", 210));
            canvas.Box(window, 4, isLit ? Colors("FFFBD0 FFD45E FF9F45") : Colors("6A4A78 4C3262"));
            for (var bar = -1; bar <= 1; bar++) canvas.Straight(middle + bar * 9, window.Top, middle + bar * 9, window.Bottom, 2, Hex("A8443C"));
        }
        foreach (var post in (int[])[-86, -28, 28, 86]) canvas.Rod(post, -64, post, -2, 9, Vermilion);
        // The ground storey has no railing, which would run across the door.
        if (isDoor) return;
        canvas.Rod(-104, -3, 104, -3, 7, Vermilion);
        canvas.Rod(-104, -15, 104, -15, 4, Vermilion);
    }

    /// <summary>A gate of two posts and two beams, 340 wide, that stands in the water at (x, y). An old one has lost its grip.</summary>
    public static void ShrineWaterGate(this SKCanvas canvas, float x, float y, bool isOld)
    {
        using var place = canvas.At(x, y, scale: 1.5f);
        using (canvas.At(0, 0))
        {
            // The negative scale flips the frame below the waterline and flattens it: a post top
            // at -150 lands at 39. The enclosing block keeps the scale away from the real gate.
            canvas.Scale(1, -0.26f);
            using var pale = new SKPaint { Color = White.WithAlpha(140), ImageFilter = SKImageFilter.CreateBlur(2, 1) };
            // The frame is painted into a layer, so that blur and transparency apply to it as a
            // whole and overlapping beams don't show through each other.
            canvas.SaveLayer(new(-130, -200, 130, 10), pale);
            Beams(canvas, isOld);
            // DstIn keeps the layer only as far as the gradient is opaque, so the reflection fades
            // away from the waterline. It has to be drawn before the layer is restored, or it
            // would act on the picture behind.
            using var fade = new SKPaint { BlendMode = SKBlendMode.DstIn, Shader = Gradients.Down(-150, 0, [White.WithAlpha(40), White]) };
            canvas.DrawRect(new(-130, -200, 130, 10), fade);
            canvas.Restore();
        }
        Beams(canvas, isOld);
        foreach (var post in (int[])[-66, 66])
        {
            canvas.OvalLine(post, 1, 20, 4, 2, White.WithAlpha(190));
            canvas.OvalLine(post, 3, 31, 7, 1.5f, White.WithAlpha(100));
        }
    }

    static void Beams(SKCanvas canvas, bool isOld)
    {
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 66, -2, side * 57, -150, 17, Vermilion);
            canvas.Rod(side * 66, -2, side * 65, -18, 21, Plum);
        }
        if (isOld) // one end has slipped into the water
        {
            // The slipped beam runs down from the left post, and the next rod is the stump left on
            // the right one.
            canvas.Rod(-80, -116, 34, -28, 12, Vermilion);
            canvas.Rod(58, -116, 84, -116, 12, Vermilion);
        }
        else canvas.Rod(-82, -116, 82, -116, 12, Vermilion);
        // This tilt lasts to the end of the method, so the plaque, both top beams and the ivy lean
        // together.
        using var fallen = canvas.At(0, -146, isOld ? 9 : 0);
        canvas.Box(new(-13, -8, 13, 34), 3, Gold, Hex("D07A3A"));
        canvas.Box(new(-9, -2, 9, 30), 2, Plum);
        canvas.Body("M-102-22Q0-2 102-22L98 2Q0 18-98 2Z", Vermilion);
        canvas.Body("M-114-38Q0-12 114-38L107-18Q0 2-107-18Z", Plum.Lighter(0.12f));
        if (isOld) canvas.Climber("M-66 140Q-80 80-58 30T-84-14Q-40-34 6-8", 13, LeafageArt.Ivy);
    }

    /// <summary>An old light of mossy stone.</summary>
    public static void ShrineStoneLantern(this SKCanvas canvas, float x, float foot, float height)
    {
        // The lantern is drawn 200 high, up to the top of its ball at -188 - 12, and scaled from
        // there.
        using var place = canvas.At(x, foot, scale: height / 200);
        canvas.GroundShadow(0, 0, 52);
        var stone = Hex("B8A4C0");
        canvas.Body("M-44 4L-34-20H34L44 4Z", stone);
        canvas.Body("M-16-18L-13-92H13L16-18Z", stone);
        canvas.Body("M-36-106L-26-86H26L36-106Z", stone);
        canvas.Box(new(-26, -146, 26, -104), 4, stone.Lighter(0.2f), stone.Mix(Plum, 0.3f));
        canvas.Box(new(-13, -140, 13, -110), 6, Colors("FFF6C0 FFB85A"));
        canvas.Body("M-60-140Q-26-150-12-180H12Q26-150 60-140L54-130H-54Z", stone);
        canvas.Body("M-48-146Q-24-154-12-180H12Q16-164 28-152Q10-160 0-150Q-16-160-24-146Q-36-140-48-146Z", Hex("8CC46A"));
        canvas.Ball(0, -188, 12, stone.Lighter(0.3f), stone.Mix(Plum, 0.4f));
    }

    /// <summary>A roof on posts over a great bell, 230 wide.</summary>
    public static void ShrineBellHouse(this SKCanvas canvas, float x, float foot, SKColor petals, bool isSilent)
    {
        using var place = canvas.At(x, foot);
        using var floor = Svg("M-104 0L-92-22H92L104 0Z");
        canvas.Body(floor, Hex("D8BFB8"));
        // These darker posts are the rear ones. Glow and bell follow, then the front posts, so the
        // bell hangs between them.
        foreach (var post in (int[])[-54, 54]) canvas.Rod(post, -30, post, -160, 9, Vermilion.Mix(Plum, 0.45f));
        if (!isSilent) canvas.BoxGlow(new(-66, -150, 66, -26), 20, 14, Hex("FFD878", 230));
        canvas.Rod(0, -160, 0, -130, 7, Plum);
        Bell(canvas, isSilent);
        foreach (var post in (int[])[-78, 78]) canvas.Rod(post, -14, post, -162, 13, Vermilion);
        canvas.Rod(-90, -146, 90, -146, 9, Vermilion);
        // The roof comes last to cover the post tops, which reach 6 above its lower edge.
        canvas.PetalRoof(0, -156, 232, 84, petals);
    }

    /// <summary>The moss in its mouth is what keeps it silent.</summary>
    static void Bell(SKCanvas canvas, bool isSilent)
    {
        using var place = canvas.At(0, -20);
        canvas.Scale(1.12f, 1.04f);
        // Silence shows in the colours alone; the outline stays the same.
        var bronze = isSilent ? Hex("B4DCC4") : Hex("F2A93C");
        canvas.Body("M-42-16Q-38-32-37-66Q-36-114 0-116Q36-114 37-66Q38-32 42-16Q0-6-42-16Z", bronze);
        foreach (var band in (int[])[-82, -40])
        {
            using var ring = Svg($"M-37 {band}Q0 {band + 9} 37 {band}");
            canvas.ShapeLine(ring, 4, isSilent ? Hex("5C8478") : Hex("FFE79A"));
        }
        canvas.Body("M-47-22Q0-8 47-22L46-10Q0 4-46-10Z", bronze.Mix(isSilent ? Plum : Hex("FFE070"), 0.3f));
    }
}
