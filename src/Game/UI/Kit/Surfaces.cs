namespace Velmora.Game.UI;

/// <summary>Velvet without paper, for short titles and cards.</summary>
public class Plaque : KitPart
{
    float radius = 48;

    public Plaque(float width, float height) => Size = new(width, height);

    public float Radius { get => radius; set => Change(ref radius, value); }

    protected override float Reach => 50;

    protected override object LookKey => (typeof(Plaque), radius);

    protected override void Paint(SKCanvas canvas) => canvas.Plaque(Box, MathF.Min(radius, Height / 2));
}

/// <summary>A sunk area on paper, for the one thing a popup is about.</summary>
public class Well : KitPart
{
    float radius = 48;

    public Well(float width, float height) => Size = new(width, height);

    public float Radius { get => radius; set => Change(ref radius, value); }

    protected override object LookKey => (typeof(Well), radius);

    protected override void Paint(SKCanvas canvas) => canvas.Well(Box, MathF.Min(radius, Height / 2));
}

/// <summary>A light card on paper: a row of a list, a choice.</summary>
public class Card : KitPart
{
    float radius = 44;
    bool isLit;
    Skin skin = Skin.Ivory;

    public Card(float width, float height, Skin? skin = null)
    {
        Size = new(width, height);
        Skin = skin ?? Skin.Ivory;
    }

    public Skin Skin { get => skin; set => Change(ref skin, value); }

    public float Radius { get => radius; set => Change(ref radius, value); }

    /// <summary>Glows, for what can be claimed or is chosen.</summary>
    public bool Lit { get => isLit; set => Change(ref isLit, value); }

    protected override float Reach => 40;

    protected override object LookKey => (typeof(Card), skin, radius, isLit);

    protected override void Paint(SKCanvas canvas) => canvas.Card(Box, MathF.Min(radius, Height / 2), skin, isLit);
}
