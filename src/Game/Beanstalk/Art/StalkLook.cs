/*
 * Describes the two skins of the beanstalk and draws the pictures that its screens are put
 * together from. Register hands the drawing methods to Pictures under names made by Key, and the
 * screens ask for sprites by the same names, so a part that is renamed here must be renamed there
 * too. Current chooses between the skins by setting and month, while MakeChest, ChestOf and EggOf
 * turn a chest's type into a figure that suits the skin.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Beanstalk;

/// <summary>One skin of the beanstalk: its colours and its company, and the pictures made of them.</summary>
public sealed record StalkLook(
    string Name, Skin Ribbon, SKColor[] Green, SKColor[] Grass, string[] Flowers, string[] Visitors, bool HasEggs)
{
    /// <summary>
    /// One win on the ladder and one full wave of the stems. The menu spaces its rows by it too,
    /// which is why the lengths of stalk join up.
    /// </summary>
    public const float StepHeight = 360;

    /// <summary>
    /// Green runs from light to dark and needs three entries, for highlight, body and rim. Grass
    /// needs two.
    /// </summary>
    public static readonly StalkLook Meadow = new(
        "Meadow", Skin.Green, Colors("A6EE5A 43BC4C 1E7139"), Colors("9BE060 3FA648"), ["sunflower", "mushroom", "tulip"],
        ["lady-beetle", "honeybee", "bird"], HasEggs: false);

    public static readonly StalkLook SkyGarden = new(
        "Garden", Skin.Pink, Colors("C4F8DC 62D2AE 2A8478"), Colors("D2F6C0 7ED6A8"), ["tulip", "cherry-blossom", "tulip"],
        ["butterfly", "baby-chick", "cherry-blossom"], HasEggs: true);

    /// <summary>Eggs are for spring.</summary>
    public static StalkLook Current =>
        ClimbBeanstalkManager.Instance.ActivityTypeIndex == 1 && Dates.Now.Month is 3 or 4 ? SkyGarden : Meadow;

    public string Title => HasEggs ? "ClimbBeanstalk.Sky garden" : "ClimbBeanstalk.Title";

    public string Sky => $"{Name}Sky";

    /// <summary>
    /// Type 4 has no case of its own and comes out red, like any other number outside 1 to 3.
    /// </summary>
    public static ChestLook ChestOf(int type) =>
        new(type switch { 1 => Skin.Green, 2 => Skin.Blue, 3 => Skin.Violet, _ => Skin.Red }, ChestTrim.Leaves);

    /// <summary>
    /// Types count from 1 and eggs from 0: type 1 gives egg 0, type 3 gives egg 2, and type 4 is
    /// held at 2 as well.
    /// </summary>
    public static int EggOf(int type) => Math.Clamp(type - 1, 0, 2);

    /// <summary>
    /// The skin's name keeps the two sets apart: Stalk[MeadowLeaf] and Stalk[GardenLeaf].
    /// </summary>
    public string Key(string part) => $"Stalk[{Name}{part}]";

    /// <summary>About 230 wide, around its middle.</summary>
    public Puppet MakeChest(int type)
    {
        Puppet figure = HasEggs
            ? new EggFigure { Kind = EggOf(type), Scale = 0.46f }
            : new ChestFigure(ChestOf(type)) { Scale = 0.46f, Y = 10 };
        figure.Find("Shadow")?.Active = false;
        figure.Play(HasEggs ? "idle1" : "idle", loop: true);
        return figure;
    }

    public void Register()
    {
        // Four units taller than a step, so that neighbouring lengths overlap a little.
        Pictures.Add(Key("Stalk"), 220, StepHeight + 4, Stalk);
        Pictures.Add(Key("Leaf"), 440, 240, Leaf);
        Pictures.Add(Key("Foot"), 1080, 760, Foot);
        Pictures.Add(Key("Crown"), 1080, 900, Crown, margin: 90);
        Pictures.Add(Key("Icon"), 200, 200, canvas =>
        {
            using (canvas.At(48, -20, -10, 0.26f)) Leaf(canvas);
            using (canvas.At(-48, 20, 200, 0.26f)) Leaf(canvas);
            using (canvas.At(0, 0, 0, 0.46f)) Stalk(canvas);
            if (HasEggs) canvas.Thing("cherry-blossom", 0, -62, 80);
            canvas.Cloud(0, 84, 150, White);
        });
    }

    /// <summary>Two stems wind around each other once, so that one length joins the next.</summary>
    void Stalk(SKCanvas canvas)
    {
        // The stems run on past this edge, which cuts off their round or blunt ends.
        canvas.ClipRect(Around(0, 0, 220, StepHeight + 4));
        Stem(canvas, 1, -240, 240);
        Stem(canvas, -1, -240, 240);
        // The second stem lies on top where they cross at the upper and lower edge. Drawing the
        // first again within 90 of the middle puts it in front at y = 0, and that makes them wind.
        // The cut falls where the stems are furthest apart, at x = 50 and -50.
        canvas.ClipRect(Around(0, 0, 220, StepHeight / 2)); // a soft edge would let the rim shine through as a hairline
        Stem(canvas, 1, -240, 240);
    }

    void Stem(SKCanvas canvas, int side, int from, int to)
    {
        using var stem = Polyline(
            [.. Enumerable.Range(0, (to - from) / 6).Select(i => from + i * 6f)
                .Select(y => new SKPoint(side * 50 * MathF.Sin(y / StepHeight * MathF.Tau), y))]);
        canvas.ShapeLine(stem, 96, Green[2]);
        canvas.ShapeLine(stem, 84, Green[1]);
        using (canvas.At(-12, 0)) canvas.ShapeLine(stem, 36, Green[0], blur: 8);
        using (canvas.At(-20, 0)) canvas.ShapeLine(stem, 7, White.WithAlpha(130));
    }

    void Leaf(SKCanvas canvas)
    {
        using var blade = Svg("M-130 20C-110-130 110-110 206-20C120 10 60 110-50 90C-100 80-126 56-130 20Z");
        using var veins = Svg("M-212 70Q-110-10 170-20M-70 12Q-50-40-10-60M10-8Q40-46 76-56M-60 12Q-30 50 6 62M20-6Q50 24 76 28");
        canvas.RoundedShape(blade, 12, Green[2]);
        canvas.Shape(blade, Green[0], Green[1]);
        canvas.ShapeLine(veins, 9, Green[2].WithAlpha(170));
        canvas.Oval(-30, -48, 56, 12, White.WithAlpha(90), blur: 6);
    }

    void Foot(SKCanvas canvas)
    {
        // A fixed seed gives the same meadow at each drawing. Tufts and flowers share it, so
        // another number of tufts also moves the flowers.
        var random = new Random(2);
        using var hill = Svg("M-560-60Q-300-40-150-110Q0-160 150-110Q330-40 560-90V400H-560Z");
        canvas.RoundedShape(hill, 14, Grass[0].Lighter(0.4f));
        canvas.Shape(hill, Grass);
        canvas.Stand(HasEggs ? "rabbit" : "house-with-garden", -370, -10, HasEggs ? 220 : 300);
        canvas.Bush(390, -30, 260, Green[1], Hex("FF7AB0"));
        for (var i = 0; i < 46; i++) canvas.GrassTuft(random.Next(-540, 540), -30 + i * 8, 50, Grass[1], random);
        // Even flowers go left and odd ones right, at least 190 from the middle, which leaves room
        // for the stalk. Later ones stand lower and larger, as if nearer.
        for (var i = 0; i < 12; i++)
            canvas.Stand(Flowers[i % Flowers.Length], (i % 2 * 2 - 1) * random.Next(190 + i * 12, 510), 10 + i * 26, 90 + i * 3);
    }

    void Crown(SKCanvas canvas)
    {
        canvas.Glow(0, -20, 430, Hex("FFF6C8", 220));
        if (HasEggs) canvas.Thing("rainbow", -230, 10, 440);
        canvas.Cloud(-270, 270, 460, Hex("EAF0FF"));
        canvas.Cloud(280, 260, 440, Hex("EAF0FF"));
        AreaPictures.Draw(canvas, nameof(AreaPictures.SkyCastle), AreaPictures.SkyCastle.Moved(0, 300));
        foreach (var (x, y, width) in ((int, int, int)[])[(-220, 330, 380), (230, 330, 400), (0, 380, 460)])
            canvas.Cloud(x, y, width, White);
    }
}
