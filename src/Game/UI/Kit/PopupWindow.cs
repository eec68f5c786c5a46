namespace Velmora.Game.UI;

/// <summary>
/// The body of a popup: velvet with gold stitches, paper inside, the title ribbon over its upper edge.
/// What it holds is added as its children; the paper begins 36 inside the frame.
/// </summary>
public class PopupWindow : KitPart
{
    Velvet velvet;

    public PopupWindow(float width, float height, string title = "", Velvet? velvet = null, Skin? ribbon = null)
    {
        this.velvet = velvet ?? Velvet.Hard;
        TakesTaps = true; // a tap on the paper is not one on the backdrop
        Size = new(width, height);
        if (title == "") return;
        Ribbon = Add(new Ribbon(MathF.Min(width * 0.74f, 760), 150, ribbon ?? this.velvet.Ribbon, title)
        {
            Name = "Title", Anchor = Anchors.Top, Y = -12, Tail = MathF.Min(92, width * 0.09f),
        });
    }

    public Ribbon? Ribbon { get; }

    /// <summary>The colour of the frame, and the title's with it.</summary>
    public Velvet Velvet
    {
        get => velvet;
        set
        {
            Change(ref velvet, value);
            Ribbon?.Skin = value.Ribbon;
        }
    }

    /// <summary>What the close button does; without it there is none.</summary>
    public Action? Closed
    {
        get => CloseButton?.Clicked;
        set
        {
            CloseButton ??= Add(new CloseButton { Anchor = Anchors.TopRight, Position = new(-64, -50) });
            CloseButton.Clicked = value;
            CloseButton.Active = value != null;
        }
    }

    public CloseButton? CloseButton { get; private set; }

    protected override float Reach => 110;

    protected override object LookKey => (typeof(PopupWindow), velvet);

    protected override void Paint(SKCanvas canvas) => canvas.Panel(Box, velvet, MathF.Min(84, Height * 0.22f));
}
