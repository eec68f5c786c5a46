using static Velmora.Game.Art.Palette;

namespace Velmora.Game.UI;

/// <summary>The paper of a full-screen page: it begins at its upper edge and runs past the foot of the window.</summary>
public sealed class PageBody : KitPart
{
    const float EdgeWidth = 12, Radius = 64, Spare = 300;

    /// <param name="top">The height on the canvas at which the paper begins.</param>
    public PageBody(float top)
    {
        Size = new(1032, top + Stage.CanvasHeight / 2 + Spare);
        Y = top - Height / 2;
        TakesTaps = true;
    }

    protected override float Reach => 40;

    protected override object LookKey => typeof(PageBody);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.BoxShadow(Box, Radius, -4, 14, 70);
        canvas.Box(Box, Radius, Velvet.Hard.Bottom);
        canvas.Box(Box.Inset(EdgeWidth), Radius - EdgeWidth, Colors("FFF4DE FFF4DE FBDDB2"));
    }
}

/// <summary>A tab on a page's paper. The open one is part of the paper: add it after the body, the others before.</summary>
public sealed class TabFace : KitPart
{
    readonly RichTextLocalize label;
    bool isOpen;

    /// <param name="paperTop">Where the page's body begins.</param>
    public TabFace(string text, float x, float paperTop, bool isOpen = false, float width = 318)
    {
        label = Add(new RichTextLocalize(text, Skin.Violet.Text, 52) { Size = new(width - 50, 76), Y = -2 });
        this.isOpen = isOpen;
        Size = new(width, 128);
        Position = new(x, paperTop + 42);
        Arrange();
    }

    public bool IsOpen { get => isOpen; set => Change(ref isOpen, value); }

    protected override object LookKey => (typeof(TabFace), isOpen);

    protected override void Paint(SKCanvas canvas)
    {
        var tab = Box;
        tab.Top += isOpen ? 0 : 14;
        var paperTop = 42f;
        using (canvas.Inside(new SKRect(tab.Left - 20, tab.Top - 20, tab.Right + 20, paperTop + 1)))
            canvas.Box(new(tab.Left, tab.Top, tab.Right, tab.Bottom + 80), 44, isOpen ? Velvet.Hard.Bottom : Ink);
        using (canvas.Inside(new SKRect(tab.Left, tab.Top, tab.Right, paperTop + (isOpen ? 14 : 1))))
            canvas.Box(
                new(tab.Left + 9, tab.Top + 9, tab.Right - 9, tab.Bottom + 80),
                36,
                isOpen ? Colors("FFFCF2 FFF4DE FFF4DE") : Colors("A97BE8 5F34A0"));
    }

    protected override void Arrange()
    {
        label.Look = isOpen ? Skin.Pink.Text : Skin.Violet.Text;
        label.Y = isOpen ? 10 : 2;
    }
}
