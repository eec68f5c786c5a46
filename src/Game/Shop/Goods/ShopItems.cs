namespace Velmora.Game.Shop;

/// <summary>A good that has the stage to itself: a large picture in a glow, and its number at its foot.</summary>
public abstract class ShopItem : Node
{
    protected ShopItem(float size) => Children =
    [
        new Sprite("Sign[Glow]", size * 1.15f, size * 1.15f),
        Picture = new Sprite("Shop[Coins1]", size, size) { Y = size * 0.06f },
        Number = new RichText(TextLooks.Gold, size * 0.27f) { Y = -size * 0.4f, Size = new(size * 1.2f, size * 0.34f), Wrap = false },
    ];

    protected Sprite Picture { get; }

    protected RichText Number { get; }
}

/// <summary>A heap that grows with the coins.</summary>
public sealed class DisplayCoinArea(float size) : ShopItem(size)
{
    /// <summary>From how many coins on each of the heaps is shown.</summary>
    static readonly int[] HeapSizes = [0, 2000, 7000, 13_000, 40_000, 80_000];

    /// <param name="container">A picture to show instead of the heap.</param>
    public void Show(int coins, string? container = null)
    {
        Picture.Key = container ?? $"Shop[Coins{HeapSizes.Count(least => coins >= least)}]";
        Number.Text = EngineExtension.GroupDigits(coins);
    }
}

/// <summary>Something that a season pass brings: its picture, how much of it, and what it is called.</summary>
public sealed class ShopTilePassItem : Node
{
    public ShopTilePassItem(string picture, string amount, string caption)
    {
        Size = new(208, 250);
        Children =
        [
            new ItemSlotFrame(164) { Y = 44, Item = picture, Amount = amount },
            new RichTextLocalize(caption, TextLooks.Reading, 33) { Y = -84, Size = new(200, 80), Reading = true },
        ];
    }
}
