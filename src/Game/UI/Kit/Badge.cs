using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>A count or a short word in a white ring, for the upper right corner of other things. Without a text it is gone.</summary>
public sealed class Badge : KitPart
{
    readonly RichTextLocalize label;
    Skin skin = Skin.Red;

    public Badge(string text = "", float height = 58, Skin? skin = null)
    {
        label = Add(new RichTextLocalize { Y = 1, Wrap = false });
        Height = height;
        Skin = skin ?? Skin.Red;
        Text = text;
    }

    public Skin Skin { get => skin; set => Change(ref skin, value); }

    public string Text
    {
        get => label.Text;
        set
        {
            label.Text = "";
            label.Term = value;
            Active = value != "";
            Arrange();
        }
    }

    public int Count { set => Text = value > 0 ? value.ToString(CultureInfo.InvariantCulture) : ""; }

    protected override object LookKey => (typeof(Badge), skin);

    protected override void Paint(SKCanvas canvas) => canvas.BadgePill(Box, skin);

    protected override void Arrange()
    {
        label.Look = skin.Text with { Outline = 0.15f };
        label.FontSize = Height * 0.6f;
        if (label.Text != "") Width = MathF.Max(Height, label.PreferredSize.X + Height * 0.5f);
    }
}
