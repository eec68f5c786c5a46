/*
 * Paints and registers the pictures of which the pass's route is built, along with a chest and two
 * crowns. AddCard and AddMilestone each serve two colours with one painter, and Crown draws both
 * crowns, told apart by a flag. The screens ask for the pictures by the same text, so a name has
 * to change in both places at once.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.TilePass;

/// <summary>The cards and milestones of the route, and the two crowns.</summary>
static class TilePassPainters
{
    /// <summary>
    /// The card on the screen takes its own size and that of its shade from here, so picture and
    /// node stay equal.
    /// </summary>
    public const float CardWidth = 416, CardHeight = 196;

    public static void Register()
    {
        AddCard("FreeCard", Skin.Blue);
        AddCard("VipCard", Skin.Yellow);
        AddMilestone("Milestone", Skin.Yellow);
        AddMilestone("FarMilestone", Skin.Blue);
        Pictures.Add("TilePass[Crown]", 300, 260, canvas => Crown(canvas, isJewelled: false), margin: 24);
        Pictures.Add("TilePass[SuperCrown]", 300, 260, canvas => Crown(canvas, isJewelled: true), margin: 24);
        Pictures.Add("TilePass[FarRoute]", 30, 170, canvas =>
        {
            // Four dashes, centred at y -60, -20, 20 and 60.
            for (var y = -60; y <= 60; y += 40) canvas.Straight(0, y - 8, 0, y + 8, 12, White);
        });
        Pictures.Add("TilePass[Route]", 30, 170, canvas =>
        {
            // Full height and square corners let pieces set end to end join into one line.
            canvas.Box(Around(0, 0, 28, 170), 0, Skin.Yellow.Rim);
            canvas.Box(Around(0, 0, 19, 170), 0, Skin.Yellow.Bottom, Skin.Yellow.Top, Skin.Yellow.Bottom);
        });
        Pictures.Add("TilePass[Front]", 500, 30, canvas =>
        {
            canvas.Straight(-240, 0, 240, 0, 12, Skin.Pink.Rim);
            canvas.Straight(-240, 0, 240, 0, 6, Skin.Pink.Top);
            for (var x = -200; x <= 200; x += 80) canvas.Spark(x, 0, 17, White);
        }, margin: 10);
        Pictures.Add("TotalItemAtlas[decorationChestSmall]", 160, 160, canvas => canvas.Chest(0, 0, 156, Skin.Violet), margin: 12);
    }

    /// <summary>Each card rests on a small island of its own.</summary>
    static void AddCard(string name, Skin skin) => Pictures.Add($"TilePass[{name}]", CardWidth, CardHeight, canvas =>
    {
        var box = Around(0, 0, CardWidth, CardHeight);
        using (canvas.At(0, box.Bottom))
        {
            // Flattens the island alone, as the block ends before the card is drawn. The rock is
            // 98 deep, so at a width of 406 it ends about (4 + 98 * 2.03) * 0.3 = 61 below the
            // card, within the margin of 70.
            canvas.Scale(1, 0.3f);
            SkyRouteArt.Island(canvas, 0, 4, CardWidth - 10);
        }
        canvas.Box(box, 40, skin.Rim);
        canvas.Box(box.Inset(5), 36, White, skin.Top.Lighter(0.55f), skin.Top.Lighter(0.15f));
        canvas.Stitches(box.Inset(14), 28, skin.Bottom.WithAlpha(130));
    }, margin: 70);

    static void AddMilestone(string name, Skin skin) => Pictures.Add($"TilePass[{name}]", 112, 112, canvas =>
    {
        // Set 4 lower than the white disc to leave a lip below. It reaches y 60, past the
        // picture's half height of 56, which the margin makes up for.
        canvas.Disc(0, 4, 56, skin.Rim);
        canvas.Disc(0, 0, 55, White);
        canvas.Disc(0, 0, 48, skin.Top, skin.Bottom);
        canvas.Arc(39, 205, 70, 6, White.WithAlpha(170));
    }, margin: 8);

    static void Crown(SKCanvas canvas, bool isJewelled)
    {
        var gold = Skin.Yellow;
        if (isJewelled)
        {
            canvas.Disc(0, 0, 100, Skin.Violet.Rim);
            canvas.Disc(0, 0, 93, Skin.Violet.Top, Skin.Violet.Lip);
        }
        // Five points with jewels, three without. The tips further down repeat these peaks, 2 to 4
        // higher, so a moved peak needs its bead moved too.
        using var outline = Svg(isJewelled
            ? "M-108 90L-132-44L-88 6L-68-74L-32-6L0-100L32-6L68-74L88 6L132-44L108 90Z"
            : "M-108 90L-128-56L-58 6L0-92L58 6L128-56L108 90Z");
        canvas.ShapeLine(outline, 16, gold.Rim);
        canvas.Shape(outline, Hex("FFF9C4"), gold.Top, gold.Bottom);
        // Spans y 68 to 120 and so covers the lower edge of the outline, which ends at y 90.
        var band = Around(0, 94, 240, 52);
        canvas.Box(band, 24, gold.Rim);
        canvas.Box(band.Inset(7), 18, Hex("FFF7B0"), gold.Bottom);
        SKPoint[] tips = isJewelled
            ? [new(-132, -46), new(-68, -76), new(0, -104), new(68, -76), new(132, -46)]
            : [new(-128, -58), new(0, -96), new(128, -58)];
        foreach (var tip in tips) Bead(canvas, tip.X, tip.Y, 20, isJewelled ? Skin.Ivory : gold);
        if (!isJewelled)
        {
            canvas.Symbol(new(0, "", "M0-40L12-13L41-10L19 9L25 38L0 23L-25 38L-19 9L-41-10L-12-13Z"), 0, 22, 76, gold);
            return;
        }
        Bead(canvas, 0, 26, 33, Skin.Red);
        foreach (var side in (int[])[-1, 1]) Bead(canvas, side * 70, 40, 21, Skin.Blue);
        // Five beads from x -88 to 88, green at the ends and in the middle. The remainder of -1 is
        // -1 and not 0, so the left side mirrors the right.
        for (var i = -2; i <= 2; i++) Bead(canvas, i * 44, 94, 13, i % 2 == 0 ? Skin.Green : Skin.Pink);
        canvas.Spark(104, -96, 28, White);
    }

    static void Bead(SKCanvas canvas, float x, float y, float radius, Skin skin)
    {
        canvas.Disc(x, y, radius, skin.Rim);
        canvas.Disc(x, y, radius * 0.78f, skin.Top, skin.Bottom);
        // The shine sits up and to the left in proportion to the radius, so small and large beads
        // look lit alike.
        canvas.Disc(x - radius * 0.26f, y - radius * 0.3f, radius * 0.22f, White);
    }
}
