/*
 * Paints the harvest kitchen's scenes and pictures in code and registers each painter under the
 * key by which it is asked for. Register has to run before such a key is used. Scenes are painted
 * from the top left in a space 1080 wide, pictures around their own centre. Every painter works
 * from back to front, so the order of its calls decides what covers what. Orchard, Lanterns,
 * Planks and Cloth are the shared pieces, which take their place and size from the caller.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Kitchen;

/// <summary>Bruno's long table in the autumn orchard: amber light, lanterns, planks and a checked cloth.</summary>
static class OrchardArt
{
    static readonly SKColor[] Oak = Colors("E0A25E B8732F"), Walnut = Colors("8E5428 6E3C1C");

    public static void Register()
    {
        Scenes.Add("HarvestKitchenCommon[Level]", PaintTable);
        Scenes.Add("HarvestKitchenCommon[Hub]", PaintHub);
        // The margin is room beyond the given size for what spills over the edge: the belt's rim
        // needs its 2, and the bar's upper shadow starts 36 above the picture, within its 40.
        Pictures.Add("HarvestKitchenCommon[Belt]", BeltView.BeltWidth, Belt.RowHeight, PaintBelt, margin: 2);
        Pictures.Add("HarvestKitchenCommon[Counter]", 1080, 110, PaintCounter, margin: 60);
        Pictures.Add("HarvestKitchenCommon[Bar]", 1080, 560, PaintBar, margin: 40);
        Pictures.Add("HarvestKitchenCommon[Book]", 1000, 560, PaintBook, margin: 50);
    }

    static void PaintTable(SKCanvas canvas)
    {
        Orchard(canvas, horizon: 330, ground: 560); // the trunks, and what grows around them, stay behind the counter
        Lanterns(canvas, 130);
        Cloth(canvas, new(0, 1863, 1080, SceneFrame.Bottom)); // goes on below the bar's in a tall window
        foreach (var x in (float[])[30, 1050])
        {
            canvas.Box(Around(x, 1140, 60, 1000), 0, Oak);
            // A dark line down the edge that faces the table: the left post spans 0 to 60 and gets
            // it at 58, the right one 1020 to 1080 and gets it at 1022.
            canvas.Straight(x < 540 ? 58 : 1022, 640, x < 540 ? 58 : 1022, 1640, 6, Walnut[1]);
            // Six leaves from 760 to 1510, of two kinds in turn. Adding x to the angle keeps the
            // two posts from looking alike.
            for (var i = 0; i < 6; i++)
                canvas.Thing(i % 2 == 0 ? "maple-leaf" : "fallen-leaf", x, 760 + 150 * i, 56, i * 70 + x, shadow: 3);
        }
    }

    static void PaintHub(SKCanvas canvas)
    {
        Orchard(canvas, horizon: 520, ground: 720);
        Lanterns(canvas, 330);
        Planks(canvas, new(0, 1130, 1080, SceneFrame.Bottom), 150, Oak);
        canvas.Box(new(0, 1130, 1080, 1146), 0, Hex("FFD9A0"), Oak[0]);
        Cloth(canvas, new(0, 1640, 1080, SceneFrame.Bottom));
        canvas.Thing("basket", 105, 1770, 190, -8, shadow: 8);
        canvas.Thing("red-apple", 940, 1800, 110, 10, shadow: 6);
        canvas.Thing("pear", 1010, 1750, 120, 14, shadow: 6);
    }

    static void Orchard(SKCanvas canvas, float horizon, float ground)
    {
        canvas.AutumnLand(horizon, ground);
        foreach (var x in (float[])[40, 1040])
        {
            canvas.Stand("deciduous-tree@autumn", x, ground + 130, 620, mirrored: x > 540);
            // Offsets from the trunk and heights above the ground; they aren't mirrored with the
            // right tree. With the ground at 560, the apples hang between 230 and 410.
            foreach (var (right, up) in ((float, float)[])[(-110, 200), (-30, 330), (60, 240), (130, 180), (20, 150)])
                canvas.Thing("red-apple", x + right, ground - up, 56, shadow: 3);
        }
        // Comes last so that the light also lies over the trees and apples.
        canvas.Glow(540, horizon, 760, Hex("FFD27A", 120), Hex("FFB24A").Clear());
    }

    static void Lanterns(SKCanvas canvas, float top)
    {
        const float Sag = 70;
        // A quadratic curve gets only half way to its control point, so that point lies 2 * Sag
        // down for a cord that hangs Sag at its middle. The invariant format keeps a decimal point
        // in the path whatever the device's language.
        using var cord = Svg(FormattableString.Invariant($"M0 {top}Q540 {top + 2 * Sag} 1080 {top}"));
        canvas.ShapeLine(cord, 5, Walnut[1]);
        for (var x = 60f; x < 1080; x += 160)
        {
            // The cord's own parabola, plus 38 to hang the lantern below it. At x = 60 the cord is
            // about 15 below the top, at 540 the full 70, so the middle lantern sits at top + 108.
            // A change to the curve above has to be made here too.
            var y = top + 4 * Sag * x / 1080 * (1 - x / 1080) + 38;
            canvas.Glow(x, y, 100, LampLight.WithAlpha(200), LampLight.Clear());
            canvas.Box(Around(x, y, 54, 62), 26, Hex("FFF6C0"), Hex("FF9E2E"));
            canvas.OvalLine(x, y, 12, 30, 2, Hex("D9741A", 150));
            foreach (var cap in (float[])[-32, 32]) canvas.Box(Around(x, y + cap, 26, 9), 4, Walnut);
        }
    }

    static void Planks(SKCanvas canvas, SKRect area, float breadth, SKColor[] wood)
    {
        using var inside = canvas.Inside(area);
        // The fixed seed gives the same grain each time the wood is painted.
        var random = new Random(3);
        canvas.Box(area, 0, wood[1].Darker(0.45f));
        // Each plank leaves 2 free above and below, where the dark ground shows as a gap of 4. The
        // last may reach past the area; the clip cuts it off.
        for (var y = area.Top; y < area.Bottom; y += breadth)
        {
            canvas.Box(new(area.Left, y + 2, area.Right, y + breadth - 2), 0, wood);
            for (var i = 0; i < 9; i++)
            {
                // Lines may start up to 100 left of the area, so that some come in cut at the
                // edge. They keep 10 away from a plank's edges, which needs a breadth of at least
                // 20: below that, Next gets a negative bound and throws.
                var (x, grain) = (area.Left + random.Next((int)area.Width) - 100, y + 10 + random.Next((int)breadth - 20));
                canvas.Straight(x, grain, x + random.Next(90, 280), grain, 3, wood[1].Darker(0.3f).WithAlpha(60));
            }
        }
    }

    static void Cloth(SKCanvas canvas, SKRect area)
    {
        const float Check = 54;
        // Has to come before the clip, which would cut off the shadow outside the cloth.
        canvas.BoxShadow(area, 0, 0, 8, 120);
        using var inside = canvas.Inside(area);
        var dye = Hex("E2482E", 120);
        canvas.Box(area, 0, Hex("FFF6E2"));
        // Stripes 54 wide with gaps as wide, first upright, then across. The dye is half clear, so
        // it is deeper where two stripes cross, and that makes the check.
        for (var x = area.Left; x < area.Right; x += 2 * Check) canvas.Box(new(x, area.Top, x + Check, area.Bottom), 0, dye);
        for (var y = area.Top; y < area.Bottom; y += 2 * Check) canvas.Box(new(area.Left, y, area.Right, y + Check), 0, dye);
    }

    static void PaintBelt(SKCanvas canvas)
    {
        var row = Around(0, 0, BeltView.BeltWidth, Belt.RowHeight);
        canvas.Box(row.Inset(-2), 0, Walnut[1].Darker(0.45f));
        // Half the row's height as breadth gives exactly two planks.
        Planks(canvas, row, Belt.RowHeight / 2, Walnut);
    }

    static void PaintCounter(SKCanvas canvas)
    {
        canvas.Box(new(-540, 50, 540, 76), 0, Shadow.WithAlpha(140), Shadow.Clear());
        Cloth(canvas, new(-540, -55, 540, 24));
        canvas.Box(new(-540, 22, 540, 55), 0, Oak);
        canvas.Thing("sunflower", -495, -52, 100, shadow: 3);
        canvas.Thing("honey-pot", 495, -38, 80, shadow: 3);
    }

    static void PaintBar(SKCanvas canvas)
    {
        canvas.Box(new(-540, -316, 540, -276), 0, Shadow.Clear(), Shadow.WithAlpha(150));
        // Three planks: they start at -280, -186 and -92, and the next would start at 2, below the
        // area.
        Planks(canvas, new(-540, -280, 540, 0), 94, Oak);
        canvas.Box(new(-540, -280, 540, -262), 0, Hex("FFD9A0"), Oak[0]);
        Cloth(canvas, new(-540, -17, 540, 340)); // its shadow falls out of the picture
        var basket = Around(0, -145, 950, 170);
        canvas.BoxShadow(basket, 54, 8, 6);
        canvas.Box(basket, 54, Hex("F7DA9A"), Hex("D9A050"));
        canvas.DashedBox(basket.Inset(8), 46, 7, Hex("A8672C"));
        canvas.Box(basket.Inset(17), 40, Hex("5A2F1A"), Hex("84502A"));
        // The wells take their places from BarView and their number from ChosenBar, so they follow
        // when either changes.
        for (var slot = 0; slot < ChosenBar.Slots; slot++)
            canvas.Box(Around(BarView.SlotX(slot), -145, 108, 108), 30, Hex("46220F"), Hex("96623A"));
    }

    static void PaintBook(SKCanvas canvas)
    {
        var cover = Around(0, 8, 1000, 544);
        canvas.BoxShadow(cover, 34, 16, 14, 140);
        canvas.Box(cover, 34, Hex("3E9A5C"), Hex("1E6A42"));
        canvas.Stitches(cover.Inset(11), 26, GoldThread);
        foreach (var side in (float[])[-1, 1])
        {
            // Moves nothing, but keeps the mirroring below to one half. Without it the first
            // turn's scale of -1 would still hold in the second, and both pages would land on the
            // left.
            using var half = canvas.At(0, 0);
            canvas.Scale(side, 1);
            using var page = Svg("M0-236Q130-296 466-256V228Q150 196 0 240Z");
            // From the lowest leaf up: two darker ones, shifted by 8, 18 and 4, 9, peep out from
            // under the light page at 0.
            for (var leaf = 2; leaf >= 0; leaf--)
            {
                using var below = canvas.At(leaf * 4, leaf * 9);
                canvas.Shape(page, leaf == 0 ? Colors("FFFDF2 FFEFCB") : Colors("F2DDB0 EBD09A"));
                canvas.ShapeLine(page, 2, Bronze.WithAlpha(110));
            }
            // Keeps the blurred shade of the fold on the paper.
            using var inside = canvas.Inside(page);
            canvas.Oval(0, 0, 26, 320, Bronze.WithAlpha(110), blur: 16);
        }
        using var bookmark = Svg("M-14-238H14V300L0 284L-14 300Z");
        canvas.Shape(bookmark, Hex("F2584A"), Hex("BF2548"));
        // A warm patch on the left page, under the spot where HarvestKitchenMainMenu puts the
        // dish.
        canvas.Oval(-236, 20, 186, 176, Hex("FFD98A", 150), blur: 22);
    }
}
