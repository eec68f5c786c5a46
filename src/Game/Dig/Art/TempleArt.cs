/*
 * Paints a temple's front in three pictures that share one origin: the wall, the door and the
 * passage. PaintWall runs its helpers from back to front and hands them one Random seeded with the
 * stage, so a temple looks the same each time, but adding, dropping or moving a random draw
 * changes the stones and vines after it. PaintPassage has its own Random from the same seed, and
 * PaintDoor uses none. Colours come from the TemplePlan; the measures below tie the pictures
 * together, with y growing downwards.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Dig;

/// <summary>A temple's wall, its round door and the passage that leads to it. The middle of the door is the origin.</summary>
static class TempleArt
{
    /// <summary>
    /// The door's radius is 9 more than Opening, so a shut door overlaps the edge of the hole. The
    /// pillars stand at TorchX on both sides and carry their bowls at TorchY.
    /// </summary>
    public const float DoorRadius = 228, TorchX = 400, TorchY = -40;

    /// <summary>
    /// Opening and Arch are radii, Floor is the y where the steps begin. Doorway below is worked
    /// out from Wall and must stay declared after it, because static fields are set in the order
    /// they are written. Wall's middle is at y = -130, so the doorway's centre lies 130 below it.
    /// </summary>
    const float Opening = 219, Arch = 284, Floor = 262;

    /// <summary>It reaches above the canvas, for taller windows.</summary>
    public static readonly SKRect Wall = new(-540, -710, 540, 450);

    /// <summary>Seen from the middle of the wall.</summary>
    public static readonly SKRect Doorway = Around(0, -Wall.MidY, 2 * Opening, 2 * Opening);

    public static void PaintWall(SKCanvas canvas, TemplePlan plan)
    {
        var chance = new Random(plan.Stage);
        canvas.Blocks(Wall, 82, plan.Stone.Mix(plan.Dark, 0.25f), plan.Dark, chance);
        canvas.Box(Wall, 0, Shadow.WithAlpha(215), Shadow.WithAlpha(70), Shadow.WithAlpha(20), Shadow.WithAlpha(70));
        Gable(canvas, plan, chance);
        foreach (var side in new[] { -1, 1 }) Pillar(canvas, side * TorchX, plan, chance);
        Steps(canvas, plan, chance);
        // The arch reaches down to y = 284, past Floor at 262, so it has to come after the steps
        // or they would cut off its foot.
        ArchStones(canvas, plan, chance);
        // The hoard fills the opening over the dark disc from ArchStones, and would vanish under
        // it if painted earlier.
        if (plan.Stage == TemplePlan.HallOfGold) Hoard(canvas);
        canvas.Glow(0, -335, 190, plan.Flame.WithAlpha(190));
        canvas.Thing(plan.Creature, 0, -338, 232, shadow: 10);
        foreach (var side in new[] { -1, 1 }) Jungle(canvas, side, plan, chance);
    }

    public static void PaintDoor(SKCanvas canvas, TemplePlan plan)
    {
        // Each disc covers the middle of the one before and leaves a ring: 12 of dark, 13 of
        // inlay, 4 of dark, then the face with a radius of 199.
        canvas.Disc(0, 0, DoorRadius, plan.Dark);
        canvas.Disc(0, 0, DoorRadius - 12, plan.Inlay.Lighter(0.3f), plan.Inlay.Darker(0.35f));
        canvas.Disc(0, 0, DoorRadius - 25, plan.Dark);
        canvas.Disc(0, 0, DoorRadius - 29, plan.Light, plan.Stone);
        using var ray = Svg("M-15-186L0-150L15-186");
        for (var i = 0; i < 20; i++)
        {
            // The turn is undone at the end of each pass, so angles don't add up; 20 turns of 18
            // degrees close the circle. The studs sit 209.5 from the middle, halfway across the
            // inlay ring between 203 and 216.
            using var turned = canvas.At(0, 0, i * 18);
            canvas.Carve(ray, 4, plan.Dark.WithAlpha(80));
            canvas.Disc(0, 18.5f - DoorRadius, 4, plan.Dark.WithAlpha(170));
        }
        foreach (var radius in new[] { 136, 70 }) canvas.OvalLine(0, 0, radius, radius, 5, plan.Dark.WithAlpha(55));
    }

    /// <summary>Arches, one behind the other, and darkness at their end.</summary>
    public static void PaintPassage(SKCanvas canvas, TemplePlan plan)
    {
        var chance = new Random(plan.Stage);
        var isGold = plan.Stage == TemplePlan.HallOfGold;
        // Seven walls, from scale 1.3 down to about 0.34, each painted over the middle of the
        // larger one before it. Gloom grows as they shrink: from 0 to about 0.77, or 0.48 in the
        // hall of gold.
        for (var scale = 1.3f; scale > 0.3f; scale *= 0.8f)
        {
            using var deeper = canvas.At(0, 0, scale: scale);
            var gloom = Math.Min(1, 1.3f - scale) * (isGold ? 0.5f : 0.8f);
            canvas.BoxGlow(Wall.Inset(-26), 20, 22, Shadow.WithAlpha(170));
            canvas.Blocks(Wall, 116, plan.Stone.Mix(plan.Dark, gloom), plan.Dark.Darker(0.4f), chance);
        }
        // The ground's far edge at y = 100 lies above the foot of the smallest wall, 450 * 0.34 =
        // 153, so no gap shows between them.
        using var ground = Polygon(new(-130, 100), new(130, 100), new(600, 450), new(-600, 450));
        canvas.Shape(ground, plan.Dark, plan.Stone);
        for (var i = -3; i <= 3; i++) canvas.Straight(i * 40, 100, i * 180, 450, 4, plan.Dark.WithAlpha(150));
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Glow(side * 420, -60, 300, plan.Flame.WithAlpha(120));
            canvas.Vine(side * 470, -710, 640, plan.Growth, chance);
            canvas.Vine(side * 350, -710, 400, plan.Growth.Darker(0.2f), chance);
            if (!isGold) continue;
            canvas.Thing(side < 0 ? "amphora" : "trophy", side * 410, 90, 220, shadow: 10);
            canvas.CoinHeap(side * 420, 230, 280, 3);
        }
    }

    static void Gable(SKCanvas canvas, TemplePlan plan, Random chance)
    {
        // From the narrow top beam to the wide bottom one. Beams are 78 high and 74 apart, so each
        // covers the lower 4 of the one above. Only the widest passes the test for 400 and gets
        // the inlay colour.
        foreach (var (half, top) in new[] { (170, -520), (270, -446), (490, -372) })
        {
            var beam = new SKRect(-half, top, half, top + 78);
            canvas.BoxShadow(beam, 10, 16, 12, 150);
            canvas.Block(beam, plan.Stone, plan.Dark, chance);
            canvas.Meander(-half + 16, half - 16, top + 35, 54, half > 400 ? plan.Inlay.Darker(0.15f) : plan.Dark.WithAlpha(170));
        }
    }

    static void Pillar(SKCanvas canvas, float x, TemplePlan plan, Random chance)
    {
        var stone = plan.Stone.Mix(plan.Light, 0.35f);
        canvas.BoxGlow(new(x - 84, -300, x + 84, Floor), 10, 18, Shadow.WithAlpha(170));
        using var sign = Svg("M0-24L26 0L0 24L-26 0ZM-48-18V18M48-18V18");
        // Five drums, at -262, -166, -70, 26 and 122. The last ends at 220, under the base that
        // starts at 214; base and capital are painted afterwards to hide the ends of the column.
        for (var y = -262f; y < Floor - 50; y += 96)
        {
            canvas.Block(new(x - 70, y, x + 70, y + 98), stone, plan.Dark, chance, 18);
            using var middle = canvas.At(x, y + 45);
            canvas.Carve(sign, 5, plan.Dark.WithAlpha(150));
            canvas.Disc(0, 0, 9, plan.Inlay);
        }
        foreach (var y in new[] { -300, Floor - 48 }) canvas.Block(new(x - 92, y, x + 92, y + 50), plan.Light, plan.Dark, chance);
        canvas.Glow(x, TorchY - 40, 290, plan.Flame.WithAlpha(165), plan.Flame.WithAlpha(50), plan.Flame.Clear());

        // From here on the origin is the torch's place, so the bowl's path and its lip are given
        // relative to it.
        using var place = canvas.At(x, TorchY);
        using var bowl = Svg("M-48 0H48Q44 38 12 44L7 104H-7L-12 44Q-44 38-48 0Z");
        canvas.ShapeLine(bowl, 9, Hex("3A1A0C"));
        canvas.Shape(bowl, Colors("F5C050 A8672C 5A2F1A"));
        canvas.Box(new(-54, -7, 54, 9), 8, GoldThread, Bronze);
    }

    static void Steps(SKCanvas canvas, TemplePlan plan, Random chance)
    {
        canvas.Blocks(new(-540, Floor, 540, 450), 64, plan.Stone.Mix(plan.Dark, 0.45f), plan.Dark, chance);
        // The lowest and widest step comes first, so each higher one overlaps it. Steps are 54
        // high and 48 apart, and run from 860 wide at the bottom to 470 at the top.
        for (var i = 3; i >= 0; i--)
            canvas.Block(Around(0, Floor + 10 + i * 48, 470 + i * 130, 54), plan.Stone.Mix(plan.Dark, i * 0.15f), plan.Dark, chance);
    }

    static void ArchStones(SKCanvas canvas, TemplePlan plan, Random chance)
    {
        // The wedge path spans nearly 20 of the 22.5 degrees each stone has, so another count
        // needs another path. An even count also lets marks and studs alternate all the way round.
        const int stones = 16;
        canvas.Oval(0, 10, Arch + 10, Arch + 10, Shadow.WithAlpha(190), blur: 16);
        canvas.Disc(0, 0, Arch, plan.Dark);
        using var wedge = Svg("M-47-270Q0-278 47-270L38-228Q0-233-38-228Z");
        using var mark = Svg("M-14-244L0-262L14-244");
        for (var i = 0; i < stones; i++)
        {
            using var turned = canvas.At(0, 0, i * 360f / stones);
            // The sine is 0 for the top stone and 1 for the bottom one (i = 8), so the arch
            // darkens downwards: the top takes 0 to 0.3 of the wall's stone, the bottom 0.6 to
            // 0.9.
            var stone = plan.Light.Mix(plan.Stone, chance.Between(0, 0.3f) + 0.6f * MathF.Sin(i * MathF.PI / stones));
            canvas.RoundedShape(wedge, 8, stone.Lighter(0.2f), stone.Mix(plan.Dark, 0.2f));
            if (i % 2 == 0) canvas.Carve(mark, 5, plan.Dark.WithAlpha(170));
            else canvas.Disc(0, -251, 11, plan.Inlay.Lighter(0.4f), plan.Inlay.Darker(0.3f));
        }
    }

    static void Hoard(SKCanvas canvas)
    {
        canvas.Disc(0, 0, Opening, White, LampLight);
        canvas.Rays(0, 0, 420, 16, GoldThread);
        // The middle heap comes last in the list so that it lies in front of the other two.
        foreach (var x in new[] { -210, 210, 0 }) canvas.CoinHeap(x, x == 0 ? 120 : 220, x == 0 ? 380 : 280, 3);
    }

    static void Jungle(SKCanvas canvas, int side, TemplePlan plan, Random chance)
    {
        // Vines hang from the top of the wall, longest at the outer edge: one of 860 from y = -710
        // ends near 150, give or take 40.
        foreach (var (x, length) in new[] { (518, 860), (300, 470), (215, 300), (440, 380) })
            canvas.Vine(side * x, Wall.Top, length + chance.Between(-40, 40), plan.Growth, chance);
        canvas.Fronds(side * 545, -490, 220, 90 + side * 50, plan.Growth.Darker(0.15f), chance);
        canvas.Fronds(side * 535, 320, 200, 270 - side * 28, plan.Growth, chance);
        if (plan.Stage <= 3) canvas.Thing("hibiscus", side * 498, 235, 84, side * 20, shadow: 5);
    }
}
