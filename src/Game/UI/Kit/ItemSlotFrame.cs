/*
 * Draws a slot with an item's picture and an amount, and derives the measures of both from the
 * slot's own size. A new size, look or item leads to Arrange, which fits the picture again; a new
 * amount only replaces the text.
 */
namespace Velmora.Game.UI;

/// <summary>The framed square for a reward or a good, with its picture and, over the lower right corner, its amount.</summary>
public class ItemSlotFrame : KitPart
{
    readonly Sprite picture;
    readonly RichText amount;
    SlotLook look;

    public ItemSlotFrame(float size = 158)
    {
        picture = Add(new Sprite());
        amount = Add(new RichText { Look = Skin.Violet.Text, Align = TextAlign.Right });
        Size = new(size, size);
    }

    public SlotLook Look { get => look; set => Change(ref look, value); }

    /// <summary>The key of the item's picture.</summary>
    public string Item
    {
        get => picture.Key;
        set
        {
            // Another picture can have other proportions, so it has to be fitted anew though the
            // slot keeps its size.
            picture.Key = value;
            Arrange();
        }
    }

    public string Amount { get => amount.Text; set => amount.Text = value; }

    public TextLook AmountLook { set => amount.Look = value; }

    protected override object LookKey => (typeof(ItemSlotFrame), look);

    protected override void Paint(SKCanvas canvas)
    {
        if (look != SlotLook.Bare) canvas.ItemSlot(Box, look);
    }

    protected override void Arrange()
    {
        // Going back to the native size first keeps the scale from building on the last one. In a
        // framed slot of 158 the longer side becomes 158 * 0.72, about 114, so a 200 by 100
        // picture ends at about 114 by 57. The inner Max with 1 prevents a division by zero when
        // the picture has no size.
        picture.SetNativeSize();
        picture.Size *= Height * (look == SlotLook.Bare ? 0.84f : 0.72f) / MathF.Max(1, MathF.Max(picture.Width, picture.Height));
        picture.Y = Height * 0.07f;
        picture.Gray = look == SlotLook.GreyedOut ? 1 : 0;
        amount.FontSize = Height * 0.27f;
        amount.Size = new(Width * 0.84f, Height * 0.32f);
        amount.Position = new(0, -Height * 0.31f);
    }
}
