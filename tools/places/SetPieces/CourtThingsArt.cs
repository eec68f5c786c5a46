/*
 * Draws the furniture of an undersea court straight onto the canvas: an anchor, a coral bench, a
 * podium, a clerk's desk and a speech bubble. The public methods are extensions that first move
 * the canvas to (x, y), and all but the podium also scale it, so that the numbers after that are
 * in the drawing's own units with y below zero pointing up. Later shapes cover earlier ones, so
 * the order of calls is the order of depth: shadow, back parts, front parts. Label, Winding and
 * BackBranch rely on the place their caller has set up.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a court under the sea needs. Everything stands with its foot at (x, y).</summary>
static class CourtThingsArt
{
    static readonly SKColor Gold = Hex("FFCB4F"), Stone = Hex("FFCFBA"), Deep = Hex("2C1A6E");

    /// <summary>Half sunk into the sand; bound with thread, if it is evidence.</summary>
    public static void SunkenAnchor(this SKCanvas canvas, float x, float y, float height, SKColor iron, bool isBound, SKColor? ground = null)
    {
        // The anchor is drawn 250 units high and scaled to fit: a height of 125 halves every
        // number below, widths of lines and blurs included.
        using var place = canvas.At(x, y, scale: height / 250);
        canvas.Oval(14, -6, 118, 22, Deep.WithAlpha(110), blur: 10);
        // The tilt of 9 degrees holds for the iron and its thread alone; the shadow, the label and
        // the sand lie outside this block and stay level.
        using (canvas.At(0, 0, turn: 9))
        {
            using (canvas.At(0, -226)) canvas.Hoop(18, 12, isBound ? Gold : iron);
            canvas.Rod(-56, -176, 56, -176, 20, Hex("C77B52"));
            foreach (var end in (int[])[-60, 60]) canvas.Ball(end, -176, 14, isBound ? Gold : Hex("D8A878"));
            canvas.Rod(0, -204, 0, 0, 28, iron);
            using var arms = Svg("M-98-72Q-80 6 0 6T98-72");
            canvas.BentRod(arms, 28, iron);
            foreach (var side in (int[])[-1, 1])
            {
                // Multiplying by side mirrors the fluke: its tip lies at x = 106 on the right and
                // -106 on the left. The minus signs of the fixed y values also part them from the
                // number before, so a positive y would need a space.
                using var fluke = Svg($"M{side * 106}-122L{side * 136}-56Q{side * 100}-66 {side * 66}-48Z");
                canvas.RoundedShape(fluke, 8, iron.Lighter(0.45f), iron, iron.Mix(Shadow, 0.3f));
            }
            // Seven turns of thread, 11 apart, from y = -132 down to -66, which leaves the top of
            // the shank and the arms bare.
            if (isBound) for (var i = 0; i < 7; i++) Winding(canvas, -132 + i * 11);
        }
        if (isBound) Label(canvas);
        // The sand comes after the iron because it has to cover the foot of the shank and the bend
        // of the arms; only then does the anchor look sunken.
        using var sand = Svg("M-132 12Q-92-24-50-20T20-30T84-18T140 12Q60 30 0 28T-132 12Z");
        var (lit, shaded) = (ground?.Lighter(0.3f) ?? Hex("FFF6DA"), ground ?? Hex("F3D9B0"));
        canvas.Shape(sand, lit, shaded);
        // A fully transparent ground ends here, without blurred rim, light or grains. Null does
        // not match this pattern, so the default sand gets them all.
        if (ground is { Alpha: 0 }) return;
        canvas.ShapeLine(sand, 13, shaded, blur: 5); // it thins out
        canvas.Oval(-8, -10, 70, 8, lit, blur: 5);
        // The fixed seed gives the same grains at each drawing. An added or reordered draw from it
        // changes all grains that follow.
        var chance = new Random(5);
        for (var i = 0; i < 60; i++)
        {
            // A point on a flattened ring: x reaches up to 1.3 * 130 = 169 to either side, and Abs
            // keeps y between 10 and about 41, so the grains scatter in front of the anchor and
            // not across it.
            var grain = OnCircle(0, 0, chance.Between(0.75f, 1.3f), chance.Next(180));
            canvas.Disc(grain.X * 130, 10 + MathF.Abs(grain.Y) * 24, chance.Between(1, 2.4f), lit.Mix(shaded, chance.NextSingle()));
        }
    }

    /// <summary>Every court numbers its evidence.</summary>
    static void Label(SKCanvas canvas)
    {
        using var place = canvas.At(28, -118, turn: 22, scale: 0.84f);
        canvas.Straight(0, 0, 24, 16, 4, Gold);
        using var card = Svg("M20 14L34 0H82V56H34L20 42Z");
        using (canvas.At(4, 7)) canvas.RoundedShape(card, 8, Deep.WithAlpha(70));
        canvas.RoundedShape(card, 8, White, Hex("FFE9BE"));
        canvas.Disc(32, 28, 4.5f, Hex("C8742A"));
        using var one = Svg("M50 20L60 12V44");
        canvas.ShapeLine(one, 8, Hex("F0457E"));
    }

    /// <summary>
    /// One slanting turn, 9 units higher on its right. The dark stroke is wider and lies 2 lower
    /// than the gold one, so it shows as the thread's shaded underside.
    /// </summary>
    static void Winding(SKCanvas canvas, float y)
    {
        canvas.Straight(-15, y + 5, 15, y - 4, 10, Hex("C8742A"));
        canvas.Straight(-15, y + 3, 15, y - 6, 7, Gold);
        canvas.Straight(-10, y, 4, y - 4, 2.5f, White.WithAlpha(210));
    }

    /// <summary>A seat of smooth coral, bent around the court, with a back of grown-together branches.</summary>
    public static void CoralBench(this SKCanvas canvas, float x, float y, float width, SKColor coral, SKColor? cushions)
    {
        using var place = canvas.At(x, y, scale: width / 200);
        canvas.Oval(8, 0, 104, 14, Deep.WithAlpha(110), blur: 8);
        // The heights follow the rail drawn next: the middle branch ends at -50 - 66 = -116, where
        // the rail's curve passes at -113, and the outermost end at -90, where it passes near -93.
        // Whoever bends the rail must change the heights too, or the tips part from it.
        foreach (var (branch, height) in ((int, int)[])[(-84, 40), (-42, 56), (0, 66), (42, 56), (84, 40)]) BackBranch(canvas, branch, height, coral);
        using var rail = Svg("M-94-88Q0-138 94-88");
        canvas.BentRod(rail, 17, coral);
        canvas.Rod(0, -56, 0, -26, 22, coral.Mix(Deep, 0.2f));
        foreach (var leg in (int[])[-80, 80]) canvas.Rod(leg, -36, leg * 1.06f, -4, 24, coral);
        using var seat = Svg("M-108-50Q-110-64-94-69Q0-94 94-69Q110-64 108-50L104-32Q100-22 88-26Q0-50-88-26Q-100-22-104-32Z");
        canvas.RoundedShape(seat, 6, coral.Lighter(0.5f), coral, coral.Mix(Deep, 0.3f));
        // Null means a bare bench. The cushions come last, as they lie on the seat, and the outer
        // two turn 9 degrees to follow its curve.
        if (cushions is not { } color) return;
        foreach (var (middle, up, turn) in ((int, int, int)[])[(-62, -70, -9), (0, -79, 0), (62, -70, 9)])
        {
            using var cushion = canvas.At(middle, up, turn);
            canvas.Box(Around(0, 0, 58, 25), 11, color.Lighter(0.45f), color, color.Mix(Deep, 0.2f));
            canvas.Ball(0, -5, 4, Gold.Lighter(0.5f), Gold);
        }
    }

    /// <summary>
    /// A stem with a fork: the left arm ends at 0.86 of the height, the right at 0.66, and both
    /// meet the stem near 0.4. The stem is drawn second to cover that joint.
    /// </summary>
    static void BackBranch(SKCanvas canvas, float x, float height, SKColor coral)
    {
        using SKPath stem = Svg($"M{x}-50V{-50 - height}"), arms = Svg($"M{x - 15} {-44 - height * 0.86f}Q{x - 15} {-48 - height * 0.46f} {x} {-48 - height * 0.4f}" +
            $"Q{x + 15} {-46 - height * 0.34f} {x + 15} {-44 - height * 0.66f}");
        canvas.BentRod(arms, 12, coral);
        canvas.BentRod(stem, 15, coral);
    }

    /// <summary>A round step to stand on; (x, y) is the foot of its front.</summary>
    public static void ShellPodium(this SKCanvas canvas, float x, float y, float half, float height, SKColor rim)
    {
        // There is no scale here: half and height are used as they come, while the 16 and 18 below
        // stay fixed at any size.
        using var place = canvas.At(x, y);
        canvas.Oval(8, -8, half * 1.06f, half * 0.24f, Deep.WithAlpha(110), blur: 8);
        // The lower edge starts at y = -18 on both sides, and its control point at +18 brings the
        // middle of the curve to exactly 0, so the front touches (x, y) whatever the size.
        using var drum = Svg($"M{-half} {-height - 16}V-18Q0 18 {half}-18V{-height - 16}Z");
        canvas.Body(drum, Stone, slant: 0.2f);
        // Seven pearls out to 0.81 of the half width. Each step from the middle lifts them by 3,
        // in keeping with the curved front.
        for (var i = -3; i <= 3; i++) canvas.Ball(i * half * 0.27f, -height * 0.36f - MathF.Abs(i) * 3 + 2, height * 0.17f, White, rim);
        canvas.Oval(0, -height - 16, half, half * 0.2f, rim);
        canvas.Oval(-2, -height - 19, half * 0.94f, half * 0.17f, Hex("FFF8EA"));
    }

    /// <summary>A desk with a slip of paper that has no end, or with all that still waits for its clerk.</summary>
    public static void ClerksDesk(this SKCanvas canvas, float x, float y, float width, bool isAtWork)
    {
        using var place = canvas.At(x, y, scale: width / 180);
        canvas.Oval(8, 0, 96, 13, Deep.WithAlpha(110), blur: 8);
        canvas.Box(new(-78, -56, 78, 0), 12, Hex("4FC4B4"), Hex("2A8EA0"), Hex("2C5C94"));
        canvas.Box(new(-90, -68, 90, -48), 10, Hex("B8F4E0"), Hex("4FC4B4"));
        using var paper = Svg("M-34-70H22Q26-50 20-30T26 4Q0 12-30 4Q-24-14-30-34T-34-70Z");
        canvas.Shape(paper, White, Hex("FFF0D0"), Hex("E8C8B8"));
        // The test of isAtWork in the loop's condition leaves the paper blank when nobody works.
        // The ends alternate between x = 12 and x = 2, like lines of uneven length.
        for (var line = 0; line < 5 && isAtWork; line++) canvas.Straight(-22, -56 + line * 11, 12 - line % 2 * 10, -56 + line * 11, 3.5f, Hex("8A5CB8", 190));
        if (isAtWork)
        {
            canvas.Box(new(44, -88, 70, -64), 7, Hex("8A6CE0"), Hex("4A3090"));
            canvas.Thing("feather", 72, -112, 62, turn: 10);
            return;
        }
        for (var i = 0; i < 9; i++) // nobody has written a word for long
        {
            // Remainders stand in for chance, so the pile is the same each time: x runs -8, -5,
            // -2, 1, 4, 7, -7 and so on, the turn -4, -2, 0, 2, 4, -3. A step of 11 under files 12
            // high lets them overlap by one.
            using var file = canvas.At(-8 + i * 37 % 17, -67 - i * 11, turn: i * 29 % 9 - 4);
            canvas.Box(new(-44, -11, 44, 1), 3, i % 3 == 1 ? Colors("FFC890 C87850") : Colors("FFFFFF D8C4C0"));
        }
    }

    /// <summary>What somebody says, with its tip towards (x, y).</summary>
    public static void SpeechPuff(this SKCanvas canvas, float x, float y, float width, Action<SKCanvas> draw, bool mirrored = false)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        var side = mirrored ? -1 : 1;
        using var tip = Svg($"M0 0Q{side * 6}-20 {side * 12}-26H{side * 40}Q{side * 20}-8 0 0Z");
        // The bubble reaches down to y = -18 and the tip up to -26. As the bubble is drawn after
        // the tip, it hides the seam between them.
        var cloud = Around(side * 34, -54, 100, 72);
        canvas.BoxShadow(cloud, 34, 5, 5, 70);
        canvas.Shape(tip, Hex("E4F4F8"));
        canvas.Box(cloud, 34, White, Hex("E4F4F8"));
        // The callback draws around the middle of the bubble at 0.44 of its scale, so about 227 by
        // 164 of its units fill the cloud. Mirroring only moves the bubble to the other side; what
        // the callback draws is not flipped.
        using var thought = canvas.At(cloud.MidX, cloud.MidY + 2, scale: 0.44f);
        draw(canvas);
    }
}
