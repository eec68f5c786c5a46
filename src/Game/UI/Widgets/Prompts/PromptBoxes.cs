/*
 * Three boxes around one child each, which the constructor passes to Hold. The child is filled
 * later through SetText or Init, except that a text box may start with a term. Arrange measures
 * the child and returns its size plus a margin, so the content decides how big the box is.
 */
namespace Velmora.Game.UI;

/// <summary>Says something about what was tapped.</summary>
public sealed class TextPromptBox : PromptBox
{
    const float Padding = 40, SmallestWidth = 200;

    readonly RichTextLocalize promptText;

    public TextPromptBox(string term = "")
    {
        promptText = Hold(new RichTextLocalize(term, TextLooks.Reading, 44) { Reading = true });
        CenterOffset = 110;
    }

    public float TextMaxWidth { get; init; } = 600;

    public void SetText(string term, params string[] values)
    {
        // Values are named by position: values[0] becomes parameter 0. A call with fewer values
        // doesn't touch the higher ones set before.
        for (var i = 0; i < values.Length; i++) promptText.SetParameterValue($"{i}", values[i], localize: false);
        promptText.SetTerm(term);
    }

    protected override Vector2 Arrange()
    {
        // A text wider than TextMaxWidth has to wrap, so its height is asked for at the capped
        // width.
        var width = MathF.Min(promptText.PreferredSize.X + 4, TextMaxWidth);
        promptText.Size = new(width, promptText.HeightAt(width));
        return new(MathF.Max(width + 2 * Padding, SmallestWidth), promptText.Height + 1.5f * Padding);
    }
}

/// <summary>Shows what a chest holds, without opening it.</summary>
public sealed class ItemPromptBox : PromptBox
{
    const float Padding = 28;

    readonly Grid grid;

    public ItemPromptBox() => grid = Hold(new Grid { Cell = new(150, 150), Spacing = 12, RowSpacing = 12, FitsContent = true });

    public int MaxColumns { get; init; } = 5;

    public void Init(IReadOnlyList<TotalItemData> items, IReadOnlyList<int> nums) =>
        Init([.. items.Select((item, i) => new ItemData(item, nums[i]))]);

    public void Init(IReadOnlyList<ItemData> items)
    {
        // seven in a box for five stand as four and three
        var rows = Math.Max(1, (items.Count + MaxColumns - 1) / MaxColumns);
        // Both divisions round up: 11 items in a box for five give 3 rows, then (11 + 2) / 3 = 4
        // columns. With no items, the floor of one row prevents a division by zero.
        grid.Columns = (items.Count + rows - 1) / rows;
        EngineUtility.AddChild(grid, () => new PromptItemSlot(), items.Count, (i, slot) => slot.OnInit([items[i]]));
    }

    protected override Vector2 Arrange()
    {
        // The size read next has to include the items just added.
        grid.ArrangeNow();
        return grid.Size + new Vector2(2 * Padding);
    }
}

/// <summary>Offers one thing to do with what was tapped.</summary>
public sealed class ButtonPromptBox : PromptBox
{
    readonly CandyButton kickButton;

    public ButtonPromptBox(string text, Skin? skin = null) => kickButton = Hold(new CandyButton(300, 120, skin, text));

    public void Init(Action action) => kickButton.OnInit(action);

    protected override Vector2 Arrange() => kickButton.Size + new Vector2(60);
}
