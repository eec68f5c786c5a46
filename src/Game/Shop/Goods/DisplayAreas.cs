namespace Velmora.Game.Shop;

/// <summary>Items side by side, each in a slot of its own: the slots are filled in turn, and then laid out.</summary>
public abstract class DisplayAreaBase : Grid
{
    readonly int mostColumns;

    protected DisplayAreaBase(int columns, float cell) => (mostColumns, Cell) = (columns, new(cell, cell));

    public bool IsTight { get; init; } = true;

    protected IEnumerable<ShopItemSlot> Slots => Children.Cast<ShopItemSlot>();

    public ShopItemSlot? GetItemSlot(TotalItemData item) => Slots.FirstOrDefault(slot => slot.ItemType == item);

    /// <summary>Into the first empty slot; where there is none, into a new one.</summary>
    public void SetItemNum(TotalItemData item, int count) =>
        (Slots.FirstOrDefault(slot => !slot.IsInit) ?? Add(new ShopItemSlot(Cell.X) { IsTight = IsTight })).OnInit(item, count);

    /// <summary>Unlimited lives, in minutes or in whole hours.</summary>
    public void SetTimeAreaText(int minutes)
    {
        SetItemNum(TotalItemData.InfiniteLifeTime, minutes);
        GetItemSlot(TotalItemData.InfiniteLifeTime)!.Amount = minutes < TimeSpan.MinutesPerHour
            ? GameManager.Localization.GetString("Unit.MinutesInShop", $"{minutes}")
            : GameManager.Localization.GetString("Unit.Hours", $"{minutes / TimeSpan.MinutesPerHour}");
    }

    /// <summary>Shows the slots that hold something, in even rows: two and two, not three and one.</summary>
    public void RefreshLayout()
    {
        foreach (var slot in Slots) slot.Active = slot.ItemNum != 0;
        var shown = Slots.Count(slot => slot.Active);
        var rows = Math.Max(1, (shown + mostColumns - 1) / mostColumns);
        Columns = (shown + rows - 1) / rows;
        ArrangeNow();
    }

    public void OnReset()
    {
        foreach (var slot in Slots) slot.OnReset();
    }
}

/// <summary>What a package holds, in the order of its row.</summary>
public sealed class PackageDisplayArea(int columns, float cell) : DisplayAreaBase(columns, cell)
{
    public void OnInit(IReadOnlyList<ItemData> items)
    {
        OnReset();
        foreach (var item in items)
        {
            if (item.type == TotalItemData.InfiniteLifeTime) SetTimeAreaText(item.num);
            else SetItemNum(item.type, item.num);
        }
        RefreshLayout();
    }

    /// <summary>The look of all amounts.</summary>
    public void SetFontPresetMaterial(TextLook look)
    {
        foreach (var slot in Slots) slot.AmountLook = look;
    }
}
