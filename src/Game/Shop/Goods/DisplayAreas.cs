namespace Velmora.Game.Shop;

/// <summary>Items side by side, each in a slot of its own.</summary>
public sealed class PackageDisplayArea : Grid
{
    readonly int mostColumns;

    public PackageDisplayArea(int columns, float cell) => (mostColumns, Cell) = (columns, new(cell, cell));

    public void OnInit(IReadOnlyList<ItemData> items)
    {
        var rows = Math.Max(1, (items.Count + mostColumns - 1) / mostColumns);
        Columns = (items.Count + rows - 1) / rows; // two and two, not three and one
        EngineUtility.AddChild(this, () => new ShopItemSlot(Cell.X), items.Count, (i, slot) => slot.OnInit(items[i].type, items[i].num));
        ArrangeNow();
    }
}

/// <summary>A heap that grows with the coins, and their number at its foot.</summary>
public sealed class DisplayCoinArea : Node
{
    /// <summary>From how many coins on each of the heaps is shown.</summary>
    static readonly int[] HeapSizes = [0, 2000, 7000, 13_000, 40_000, 80_000];

    readonly Sprite heap;
    readonly RichText number;

    public DisplayCoinArea(float size) => Children =
    [
        new Sprite("Sign[Glow]", size * 1.15f, size * 1.15f),
        heap = new Sprite("Shop[Coins1]", size, size) { Y = size * 0.06f },
        number = new RichText(TextLooks.Gold, size * 0.27f) { Y = -size * 0.4f, Size = new(size * 1.2f, size * 0.34f), Wrap = false },
    ];

    /// <param name="container">A picture to show instead of the heap.</param>
    public void Show(int coins, string? container = null)
    {
        heap.Key = container ?? $"Shop[Coins{HeapSizes.Count(least => coins >= least)}]";
        number.Text = EngineExtension.GroupDigits(coins);
    }
}
