namespace Velmora.Game.UI;

/// <summary>What the player owns: the picture covers the left end, a plus the right one where more can be had.</summary>
public class ResourceBar : KitPart
{
    const float BarHeight = 76, IconRoom = 66, PlusRoom = 62;

    readonly RichText amount;
    bool canBuy = true;

    public ResourceBar(float width, string icon, float iconSize = 88)
    {
        amount = Add(new RichText { FontSize = 44, Look = Skin.Violet.Text with { Outline = 0.15f }, Y = 1 });
        Icon = Add(new Sprite(icon, iconSize, iconSize) { Name = "Icon" });
        Size = new(width, BarHeight);
    }

    /// <summary>Where flying rewards land.</summary>
    public Sprite Icon { get; }

    public string Text { get => amount.Text; set => amount.Text = value; }

    public bool CanBuy { get => canBuy; set => Change(ref canBuy, value); }

    /// <summary>Where the amount stands, for bars that show something else there.</summary>
    protected Vector2 AmountPlace => amount.Position;

    protected Vector2 AmountRoom => amount.Size;

    protected override bool PointsAside => true;

    protected override object LookKey => (typeof(ResourceBar), canBuy);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.ResourcePill(Box);
        if (!canBuy) return;
        var face = canvas.Button(Outlines.Around(Width / 2 - 30, 0, 64, 64), Skin.Green, radius: 26, shadow: false);
        canvas.Symbol(Symbol.Plus, face.MidX, face.MidY, 40, Skin.Green);
    }

    protected override void Arrange()
    {
        float left = -Width / 2 + IconRoom, right = Width / 2 - (canBuy ? PlusRoom : 14);
        Icon.X = -Width / 2 + 22;
        amount.X = (left + right) / 2;
        amount.Size = new(right - left, BarHeight);
    }
}
