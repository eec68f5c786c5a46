namespace Velmora.Game;

/// <summary>
/// The body of a popup: velvet with gold stitches, paper inside, the title ribbon over its upper edge.
/// What it holds is added as its children; the paper begins 36 inside the frame.
/// </summary>
public class PopupWindow : KitPart
{
    readonly Velvet velvet;
    Node? close;

    public PopupWindow(float width, float height, string title = "", Velvet? velvet = null, Skin? ribbon = null)
    {
        this.velvet = velvet ?? Velvet.Hard;
        Size = new(width, height);
        if (title == "") return;
        Ribbon = Add(new Ribbon(MathF.Min(width * 0.74f, 760), 150, ribbon ?? this.velvet.Ribbon, title)
        {
            Name = "Title", Anchor = Anchors.Top, Y = -12, Tail = MathF.Min(92, width * 0.09f),
        });
    }

    public Ribbon? Ribbon { get; }

    /// <summary>A button that this window puts on its upper right corner.</summary>
    public Node? Close
    {
        get => close;
        init
        {
            close = value;
            if (close == null) return;
            Add(close);
            close.Anchor = Anchors.TopRight;
            close.Position = new(-64, -50);
        }
    }

    protected override float Reach => 110;

    protected override object LookKey => (typeof(PopupWindow), velvet);

    protected override void Paint(SKCanvas canvas) => canvas.Panel(Box, velvet, MathF.Min(84, Height * 0.22f));
}
