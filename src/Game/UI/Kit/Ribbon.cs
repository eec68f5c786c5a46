namespace Velmora.Game.UI;

/// <summary>A title on a band with two folded tails. Its size is that of the band.</summary>
public sealed class Ribbon : KitPart
{
    readonly RichTextLocalize title;
    Skin skin = Skin.Violet;
    float tail = 74;

    public Ribbon(float width, float height, Skin? skin = null, string text = "")
    {
        title = Add(new RichTextLocalize { Y = 2 });
        Size = new(width, height);
        Skin = skin ?? Skin.Violet;
        Text = text;
    }

    public Skin Skin { get => skin; set => Change(ref skin, value); }

    /// <summary>How far the tails stand out.</summary>
    public float Tail { get => tail; set => Change(ref tail, value); }

    /// <summary>A term, or words as they are.</summary>
    public string Text { get => title.Term; set => title.Term = value; }

    public RichTextLocalize Title => title;

    protected override float Reach => tail + 40;

    protected override object LookKey => (typeof(Ribbon), skin, tail);

    protected override void Paint(SKCanvas canvas) => canvas.Ribbon(0, 0, Width, Height, skin, tail);

    protected override void Arrange()
    {
        title.Look = skin.Text;
        title.FontSize = Height * 0.62f;
        title.Size = new(Width - 80, Height * 0.86f);
    }
}
