/*
 * Registers the pictures of the dig under text keys, and paints the smaller ones itself. Register
 * goes through the temple plans and the chest skins, then adds the single pictures; walls, doors
 * and slabs are passed on to TempleArt and PitArt. Chest, Slab and Scene build the keys that
 * sprites ask for, so they must agree with the keys registered here. The painters draw around (0,
 * 0) as the middle of the picture, with y running down.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Dig;

/// <summary>The dig's pictures, by key.</summary>
static class DigPainters
{
    public const string Pickaxe = "TotalItemAtlas[Pickaxe]";

    /// <summary>
    /// The order matters: the first skin belongs to stage 1, the fifth to stage 5.
    /// </summary>
    static readonly Skin[] ChestSkins = [Skin.Green, Skin.Blue, Skin.Pink, Skin.Violet, Skin.Red];

    /// <summary>
    /// Chest(3, true) gives "Dig[Chest3Open]". Register uses this method too, which keeps both
    /// sides in agreement.
    /// </summary>
    public static string Chest(int stage, bool isOpen = false) => $"Dig[Chest{stage}{(isOpen ? "Open" : "")}]";

    /// <summary>
    /// A hard slab ignores its look: Slab(2, 1, true) gives "Dig[Slab2_Hard]", the one hard picture
    /// of that stage.
    /// </summary>
    public static string Slab(int stage, int look, bool isHard) => $"Dig[Slab{stage}_{(isHard ? "Hard" : look)}]";

    /// <summary>A wall or a passage, placed so that its door is at the parent's origin.</summary>
    public static Sprite Scene(string part, int stage) => new($"Dig[{part}{stage}]") { Y = -TempleArt.Wall.MidY };

    public static void Register()
    {
        foreach (var plan in TemplePlan.All) AddTemple(plan);
        foreach (var (i, skin) in ChestSkins.Index())
        {
            foreach (var isOpen in new[] { false, true })
                Pictures.Add(Chest(i + 1, isOpen), 200, 200, canvas => canvas.Chest(0, 0, 200, skin, isOpen), margin: 56);
        }
        Scenes.Add("Dig[Yard]", PitArt.Yard);
        Pictures.Add("Dig[Ledge]", 1080, 132, PitArt.Ledge, margin: 36);
        Pictures.Add("Dig[Entrance]", 100, 100, Entrance);
        Pictures.Add("Dig[Flame]", 90, 130, Flame, margin: 10);
        Pictures.Add("Dig[Shard]", 44, 44, Shard);
        Pictures.Add("Dig[Shade]", 460, 460, canvas => canvas.Disc(0, 0, TempleArt.DoorRadius, SKColors.Black));
        Pictures.Add("Dig[Altar]", 420, 150, Altar, margin: 20);
        Pictures.Add("Dig[Tablet]", 680, 140, Tablet, margin: 24);
    }

    static void AddTemple(TemplePlan plan)
    {
        // Walls are registered with the doorway as their hole, except in the hall of gold, which
        // passes none.
        AddScene("Wall", TempleArt.PaintWall, plan.Stage == TemplePlan.HallOfGold ? null : TempleArt.Doorway);
        AddScene("Passage", TempleArt.PaintPassage);
        Pictures.Add($"Dig[Door{plan.Stage}]", 460, 460, canvas => TempleArt.PaintDoor(canvas, plan));
        Pictures.Add(Slab(plan.Stage, 0, isHard: true), 122, 122, canvas => PitArt.Slab(canvas, plan, 0, isHard: true), margin: 14);
        // Each pass has its own look variable, so a painter that runs later still draws the look
        // of its key.
        foreach (var look in Enumerable.Range(0, PitArt.SlabLooks))
            Pictures.Add(Slab(plan.Stage, look, isHard: false), 122, 122, canvas => PitArt.Slab(canvas, plan, look, isHard: false), 14);

        void AddScene(string part, Action<SKCanvas, TemplePlan> paint, SKRect? hole = null) =>
            ScenePictures.Add($"Dig[{part}{plan.Stage}]", TempleArt.Wall.Width, TempleArt.Wall.Height, canvas =>
            {
                // The painters take the door as their origin, while a picture's origin is its
                // middle. This shift bridges the two, and Scene shifts the sprite to match: with a
                // MidY of -50 the door is painted 50 below the middle, and the sprite stands 50
                // higher.
                using var place = canvas.At(0, -TempleArt.Wall.MidY);
                paint(canvas, plan);
            }, hole);
    }

    /// <summary>A pale temple and its emerald: the league's cup, often of bronze, stands on violet as well.</summary>
    static void Entrance(SKCanvas canvas)
    {
        var (stone, edge) = (Colors("FFFBEA D2C49C"), Hex("3A2A4E"));
        (float Y, float Width)[] tiers = [(3, 56), (21, 78), (39, 100)];
        // All the dark edges come before any stone, or the edge of one tier would cover the face
        // of its neighbour. Tiers lie 18 apart with faces 16 high, which leaves a dark joint of 2.
        foreach (var (y, width) in tiers) canvas.Box(Around(0, y, width, 24), 6, edge);
        foreach (var (y, width) in tiers) canvas.Box(Around(0, y, width - 8, 16), 3, stone);
        canvas.Box(Around(0, 33, 26, 36), 10, edge);
        canvas.Glow(0, -26, 40, Hex("9CFFC0", 150), Hex("9CFFC0", 0));
        using var emerald = Svg("M-14-46H14L26-31L0-6L-26-31Z");
        canvas.RoundedShape(emerald, 10, edge);
        canvas.RoundedShape(emerald, 3, Colors("D8FFD8 2EDC78 0A9A50"));
        using var facets = Svg("M-24-31H24M-9-31L0-8L9-31L0-45Z");
        canvas.ShapeLine(facets, 2, White.WithAlpha(170));
    }

    static void Flame(SKCanvas canvas)
    {
        using var tongue = Svg("M0 62C-52 58-48 8-26-16C-24-4-18 0-14 2C-20-26-6-46 8-64C10-36 44-16 42 24C40 48 24 60 0 62Z");
        canvas.Shape(tongue, Colors("FF5A1E FF9A1E"));
        // The same outline at 0.6 and 24 lower: its foot lands at 24 + 62 * 0.6 = 61.2, almost on
        // the outer foot at 62, so the bright core grows from the same base.
        using var core = canvas.At(0, 24, scale: 0.6f);
        canvas.Shape(tongue, Colors("FFD23E FFFBD0"));
    }

    /// <summary>White, to be tinted like the slab that it flew from.</summary>
    static void Shard(SKCanvas canvas)
    {
        using var chip = Svg("M-18-8L-2-19L18-9L14 13L-10 18Z");
        // Drawn first, so that the fill covers the inner half of the line and only the outer rim
        // stays dark.
        canvas.ShapeLine(chip, 5, Hex("4A4048"));
        canvas.Shape(chip, Colors("FFFFFF F0F0F0 9A9AA0"));
    }

    static void Altar(SKCanvas canvas)
    {
        // The fixed seed gives the same pores and marks at each painting.
        var (plan, chance) = (TemplePlan.Of(2), new Random(2));
        // From the bottom up: base, shaft, cap. Blocks 54 high stand 46 apart, so each covers the
        // upper 8 of the one before.
        foreach (var (y, width) in new[] { (46, 420), (0, 330), (-46, 370) })
            canvas.Block(Around(0, y, width, 54), plan.Stone.Lighter(0.2f), plan.Dark, chance);
        canvas.Meander(-150, 150, -2, 36, plan.Dark);
    }

    static void Tablet(SKCanvas canvas)
    {
        var (plan, box) = (TemplePlan.Of(2), Around(0, 0, 680, 140));
        canvas.BoxShadow(box, 26, 9, 7, 170);
        canvas.Block(box, plan.Stone, plan.Dark, new(4), 28);
        canvas.Box(Around(0, -3, 590, 100), 20, plan.Dark.Darker(0.3f), plan.Dark);
        // The studs sit in the rim: they reach from 304 to 328, between the hollow's end at 295
        // and the tablet's at 340.
        foreach (var x in new[] { -316, 316 }) canvas.Disc(x, -3, 12, plan.Inlay.Lighter(0.5f), plan.Inlay.Darker(0.2f));
    }
}
