/*
 * Draws a striped tent in a space 460 wide, with its foot on y = 0, and scales it to the wanted
 * width. FairMarquee paints walls, door and roof in that order, so that the eaves cover the top of
 * the walls; then come the crown if it is open and the damage if it is torn. Walls and roof both
 * take their stripes from Across, which keeps them in line and makes the tent look round.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The round tent of a travelling show.</summary>
static class FairMarqueeArt
{
    /// <summary>
    /// Odd, so that the first and the last stripe both have the colour of the cloth.
    /// </summary>
    const int Stripes = 13;

    static readonly SKColor Cream = Hex("FFF4E0"), Plum = Sunlight.Plum, Dusk = Hex("9A2A74");

    /// <summary>(x, y) is the middle of its foot; it is as high as wide. Without a show its roof sags and its door is dark.</summary>
    public static void FairMarquee(this SKCanvas canvas, float x, float y, float width, SKColor cloth, bool isOpen, bool isTorn = false)
    {
        using var place = canvas.At(x, y, scale: width / 460);
        canvas.Oval(10, 0, 220, 20, Plum.WithAlpha(150), blur: 10);
        Walls(canvas, cloth, isOpen);
        Door(canvas, cloth, isOpen);
        var sag = isOpen ? 0 : 60;
        Roof(canvas, cloth, new(isOpen ? 0 : 26, -376 + sag), sag);
        // The crown is drawn for a top at (0, -376); a sagging roof has its top at (26, -316),
        // where it wouldn't fit.
        if (isOpen) Crown(canvas, cloth);
        if (isTorn) Tears(canvas, cloth);
    }

    /// <summary>The wind has been in it, and somebody nailed up the door.</summary>
    static void Tears(SKCanvas canvas, SKColor cloth)
    {
        foreach (var hole in new[] { "M-62-222L-40-250L-26-234L-4-246L-12-210L-34-200L-52-208Z", "M62-234L84-230L106-206L88-196L66-206Z" })
        {
            using var tear = Svg(hole);
            canvas.RoundedShape(tear, 3, Hex("2A1248"), Hex("4A2A68"));
        }
        // The rag shares the points (-62, -222), (-52, -208) and (-34, -200) with the first hole,
        // so it hangs from its edge. Change them together.
        using (var rag = Svg("M-62-222Q-72-190-60-162T-66-122L-46-132L-36-116Q-28-150-40-174T-34-200L-52-208Z")) canvas.RoundedShape(rag, 3, Cream, cloth.Mix(Plum, 0.2f));
        // The heights of a plank's two ends; the nails use them too, so they follow its slant.
        foreach (var (left, right) in new[] { (-112, -82), (-34, -58) })
        {
            canvas.Soft($"M-98 {left - 11}L96 {right - 10}L94 {right + 12}L-94 {left + 12}Z", Hex("C08A62"), 4);
            foreach (var (x, y) in new[] { (-84, left), (82, right) }) canvas.Disc(x, y, 4, Hex("5A3A58"));
        }
    }

    static void Walls(SKCanvas canvas, SKColor cloth, bool isOpen)
    {
        using var wall = Svg("M-196-190L-208-4Q0 34 208-4L196-190Z");
        canvas.Shape(wall, Cream);
        // Holds until the method ends: stripes, glow and shading all reach beyond the wall and are
        // cut to it.
        using var clip = canvas.Inside(wall);
        // Only every other stripe is painted; the cream wall shows between them.
        for (var i = 0; i < Stripes; i += 2)
        {
            float left = Across(i), right = Across(i + 1);
            using var stripe = Polygon(new(left * 198, -200), new(right * 198, -200), new(right * 210, 20), new(left * 210, 20));
            canvas.Shape(stripe, cloth);
        }
        if (isOpen) canvas.Glow(0, -10, 250, Hex("FFD878", 210), Hex("FFB060", 90), Hex("FFB060", 0));
        Round(canvas, new(-212, -200, 212, 20));
        canvas.Box(new(-212, -194, 212, -120), 0, Dusk.WithAlpha(190), Dusk.Clear());
    }

    /// <summary>Where a stripe begins on something round: from -1 to 1, narrower at the sides.</summary>
    static float Across(int stripe) => MathF.Sin((stripe / (float)Stripes - 0.5f) * MathF.PI);

    /// <summary>Warm at the left, plum at the right.</summary>
    static void Round(SKCanvas canvas, SKRect box)
    {
        using var shade = new SKPaint();
        // Four colours without positions are spread evenly, so the warm one lies a third of the
        // way across, at x = -71 for the wall.
        shade.Shader = SKShader.CreateLinearGradient(new(box.Left, 0), new(box.Right, 0),
            [Dusk.WithAlpha(60), Hex("FFF2B0", 70), Dusk.Clear(), Dusk.WithAlpha(160)], SKShaderTileMode.Clamp);
        canvas.DrawRect(box, shade);
    }

    static void Door(SKCanvas canvas, SKColor cloth, bool isOpen)
    {
        using var door = Svg("M-74 14V-100Q-70-152 0-160Q70-152 74-100V14Q0 20-74 14Z");
        // Painted before the door, which then covers the inner half of this line and leaves a halo
        // outside.
        if (isOpen) canvas.ShapeLine(door, 26, Hex("FFD070", 150), blur: 12);
        canvas.Shape(door, isOpen ? Colors("FFB050 FFE07A FFFCE0") : Colors("2A1248 4A2A68"));
        // The curtains reach x = 84 but the door only 74, so they are clipped to it.
        using (canvas.Inside(door))
            foreach (var side in new[] { -1, 1 })
            {
                using var curtain = Svg($"M{side * 80}-170H{side * 4}Q{side * 30}-80 {side * 66}-58Q{side * 44}-30 {side * 50} 24H{side * 84}Z");
                canvas.Shape(curtain, cloth.Lighter(0.3f), cloth, cloth.Mix(Plum, 0.3f));
                canvas.Straight(side * 50, -60, side * 80, -60, 9, GoldThread);
            }
        canvas.ShapeLine(door, 7, GoldThread.Mix(Plum, isOpen ? 0 : 0.3f));
    }

    static void Roof(SKCanvas canvas, SKColor cloth, SKPoint top, float sag)
    {
        for (var i = 0; i < Stripes; i++)
        {
            float left = Across(i) * 230, right = Across(i + 1) * 230, middle = (left + right) / 2;
            var color = i % 2 == 0 ? cloth : Cream;
            // 52900 is 230 squared, half the roof's breadth: the eaves hang 12 lower in the middle
            // and almost 0 at the sides, like a round rim seen from above. The sag moves top and
            // bend, but not the eaves.
            float bend = -262 + sag, drop = 12 * (1 - middle * middle / 52900);
            using var gore = Svg($"M{top.X} {top.Y}Q{left * 0.34f} {bend} {left} {-196 + drop}V{-176 + drop}" +
                $"Q{middle} {-140 + drop} {right} {-176 + drop}V{-196 + drop}Q{right * 0.34f} {bend} {top.X} {top.Y}Z");
            // More plum with each gore, from 0.1 at the left to 0.4 at the right.
            canvas.RoundedShape(gore, 1.5f, color.Lighter(0.3f), color, color.Mix(Plum, 0.1f + 0.025f * i));
            if (sag == 0) canvas.Glow(right, -182 + drop, 13, Hex("FFF6C0"), Hex("FFD870", 120), Hex("FFD870", 0));
        }
    }

    /// <summary>Its little roof on the roof. Applause may lift it.</summary>
    static void Crown(SKCanvas canvas, SKColor cloth)
    {
        canvas.Rod(0, -440, 0, -360, 7, GoldThread);
        using var flag = Svg("M4-456Q24-470 40-456T74-454Q60-440 66-424Q48-432 34-424T4-426Z");
        canvas.Shape(flag, Hex("FF8FB4"), Hex("E8386E"));
        canvas.Box(new(-27, -372, 27, -340), 6, Hex("FFFBD8"), Hex("FFC050"));
        using var cap = Svg("M0-412Q-12-382-44-366Q0-350 44-366Q12-382 0-412Z");
        canvas.Shape(cap, cloth.Lighter(0.4f), cloth, cloth.Mix(Plum, 0.3f));
        canvas.Ball(0, -448, 8, Hex("FFF6C0"), Hex("E8962C"));
    }
}
