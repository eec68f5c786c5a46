namespace Velmora.Game.Puzzle;

/// <summary>A free place of the holding row.</summary>
public sealed class HoldingPlace : KitPart
{
    public HoldingPlace() => Size = new(132, 134);

    protected override object LookKey => typeof(HoldingPlace);

    protected override void Paint(SKCanvas canvas) => canvas.HoldingPlace();
}

/// <summary>The level's sign, which hangs from the upper edge on two cords.</summary>
public sealed class LevelSign : KitPart
{
    const float CordLength = 200;

    readonly Badge mark;
    int hardness;

    public LevelSign()
    {
        Size = new(372, 112);
        Add(new Plaque(372, 112) { Radius = 40 });
        Text = Add(new RichTextLocalize { Size = new(320, 84), FontSize = 60, Look = Skin.Violet.Text });
        mark = Add(new Badge("", 50) { Y = -62 });
    }

    public RichTextLocalize Text { get; }

    /// <summary>Hard and super hard levels say so below their number.</summary>
    public int Hardness
    {
        get => hardness;
        set
        {
            hardness = value;
            mark.Active = value > 0;
            mark.Skin = value > 1 ? Skin.Red : Skin.Pink;
            if (value > 0) mark.Text = value > 1 ? "Game.Super hard" : "Game.Hard";
        }
    }

    /// <summary>The cords go on above the screen's edge: the sign swings a little low when it comes in.</summary>
    protected override SKRect PaintArea => new(-Width / 2, -CordLength, Width / 2, Height / 2);

    protected override object LookKey => typeof(LevelSign);

    protected override void Paint(SKCanvas canvas) => canvas.SignCords(-CordLength);
}
