namespace Velmora.Game;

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
    public LevelSign()
    {
        Size = new(372, 112);
        Add(new Plaque(372, 112) { Radius = 40 });
        Text = Add(new RichTextLocalize { Size = new(320, 84), FontSize = 60, Look = Skin.Violet.Text });
    }

    public RichTextLocalize Text { get; }

    protected override float Reach => 60;

    protected override object LookKey => typeof(LevelSign);

    protected override void Paint(SKCanvas canvas) => canvas.SignCords();
}
