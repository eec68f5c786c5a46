namespace Velmora.Game.Rewards;

/// <summary>
/// A large chest, about 480 wide, whose origin is its mouth. Each of its clips gathers itself, throws the lid back and lets the light out;
/// they differ in how long the chest keeps the player guessing. <see cref="Openings.Opened"/> is heard when the content may fly.
/// </summary>
public sealed class ChestFigure : Puppet
{
    const float Upright = 90, ThrownBack = 170;

    readonly Node hinge, body;
    Node lid = null!, lining = null!, coins = null!, cushion = null!;

    public ChestFigure(Skin dye) : this(new ChestLook(dye)) { }

    public ChestFigure(ChestLook look)
    {
        Name = "Chest";
        Motions = new Dictionary<string, Motion>
        {
            ["idle"] = Recipes.Breathe("Whole"),
            ["open"] = Opening(0.78f),
            ["red"] = Opening(0.78f),
            ["OpenBox"] = Opening(0.55f),
            ["active"] = Opening(2),
            ["01"] = Opening(1.3f), ["02"] = Opening(1.3f), ["03"] = Opening(1.3f), ["04"] = Opening(1.3f),
        };
        Children =
        [
            FigurePart.Shadow(236, 250),
            hinge = new Node { Name = "Hinge" },
            new Node { Name = "Whole", Y = -236, Children = [body = new Node { Y = 236 }] },
        ];
        Dress(look);
    }

    /// <summary>Whether coins lie in it, or something else on a cushion. To be told before it opens.</summary>
    public bool HoldsCoins { get; set; } = true;

    /// <summary>Before it plays.</summary>
    public void Dress(ChestLook look)
    {
        body.DestroyChildren();
        lining = body.Add(new FigurePart("Lining", look, new(-260, -256, 260, 0), new(0, -14), look.PaintLining) { Active = false });
        body.Add(FigurePart.Light());
        coins = body.Add(new FigurePart("Treasure", "coins", new(-240, -120, 240, 50), new(0, 0), ChestLook.PaintTreasure) { Active = false });
        cushion = body.Add(new FigurePart("Cushion", look, new(-240, -120, 240, 50), new(0, 0), look.PaintCushion) { Active = false });
        lid = body.Add(new FigurePart("Lid", look, new(-256, -200, 256, 14), new(0, -10), look.PaintLid));
        body.Add(new FigurePart("Body", look, new(-256, -36, 256, 254), new(0, 0), look.PaintBody));
    }

    /// <summary>The lid swings away from the player: its outside flattens, then its lining rises.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        var height = MathF.Cos(float.DegreesToRadians(hinge.Rotation));
        lid.Active = hinge.Rotation < Upright;
        lining.Active = !lid.Active;
        (coins.Active, cushion.Active) = (lining.Active && HoldsCoins, lining.Active && !HoldsCoins);
        (lid.Active ? lid : lining).ScaleY = MathF.Abs(height);
    }

    static Motion Opening(float at) => Openings.Burst(at)
        .Turn("Hinge", (0, 0), (at - 0.08f, 0), (at + 0.1f, 180), (at + 0.24f, 148), (at + 0.42f, ThrownBack));
}

/// <summary>What all things that open have in common.</summary>
public static class Openings
{
    public const string Opened = "opened";

    /// <summary>The part "Whole" rattles if there is time, squats and springs up; the part "Light" flares.</summary>
    public static Motion Burst(float at)
    {
        const float Squat = 0.3f, Swing = 0.07f;
        var swings = (int)(Math.Clamp(at - Squat - 0.25f, 0, 0.9f) / Swing);
        var from = at - Squat - swings * Swing;
        var rattle = Enumerable.Range(0, swings + 1)
            .Select(i => (from + i * Swing, i == 0 || i == swings ? 0 : (i % 2 * 2 - 1) * (2 + 0.3f * i)));
        return new Motion(at + 0.7f)
            .Turn("Whole", [.. rattle])
            .Squash("Whole", (at - Squat, 1), (at - 0.1f, 1.14f), (at + 0.04f, 0.9f), (at + 0.2f, 1.05f), (at + 0.36f, 1))
            .MoveY("Whole", (at - 0.1f, 0), (at + 0.06f, 44), (at + 0.22f, 0))
            .Fade("Light", (at - 0.02f, 0), (at + 0.1f, 1), (at + 0.7f, 0.75f))
            .Grow("Light", (at - 0.02f, 0.4f), (at + 0.2f, 1.15f), (at + 0.7f, 1))
            .Event(at, Opened);
    }
}
