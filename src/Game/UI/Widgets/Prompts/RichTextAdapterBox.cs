/*
 * Fits the height of a card of fixed width to its text. SetText calls Refresh itself, but setting
 * BottomPadding doesn't, so Refresh has to follow it.
 */
namespace Velmora.Game.UI;

/// <summary>A card that grows and shrinks around its text, within limits.</summary>
public sealed class RichTextAdapterBox : Card
{
    const float BoxWidth = 600, MinHeight = 190, MaxHeight = 1000, SidePadding = 10, TopPadding = 50, TextRise = 9;

    readonly RichTextLocalize text;

    public RichTextAdapterBox() : base(BoxWidth, MinHeight) =>
        text = Add(new RichTextLocalize("", TextLooks.Reading, 44) { Y = TextRise, Reading = true });

    /// <summary>More of it leaves room for a button.</summary>
    public float BottomPadding { get; set; } = 50;

    public void SetText(string term)
    {
        text.Term = term;
        Refresh();
    }

    public void Refresh()
    {
        const float TextWidth = BoxWidth - 2 * SidePadding;
        var padding = TopPadding + BottomPadding;
        text.Size = new(TextWidth, Math.Min(text.HeightAt(TextWidth), MaxHeight - padding));
        Height = Math.Max(text.Height + padding, MinHeight);
        // With 50 below, a text of 300 makes a card of 400 and Y stays 9; with 150 below, the card
        // is 500 and Y becomes 59, which keeps 50 above the text. A short text in a card of least
        // height stays centred.
        var fillsIt = Height <= text.Height + padding + 5;
        text.Y = TextRise + (fillsIt ? (Height - text.Height) / 2 - TopPadding : 0);
    }
}
