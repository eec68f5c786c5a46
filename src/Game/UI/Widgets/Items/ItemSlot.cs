namespace Velmora.Game.UI;

/// <summary>An item and how many of it. Several items are a chest.</summary>
public class ItemSlot(float size = 158) : ItemSlotFrame(size)
{
    IReadOnlyList<ItemData> items = [];

    public IReadOnlyList<ItemData> Items => items;

    public TotalItemData ItemType => items.Count == 0 ? TotalItemData.None : items[0].type;

    public int ItemNum => items.Count == 0 ? 0 : items[0].num;

    public bool IsInit => items.Count > 0;

    /// <summary>The chest that stands for several items.</summary>
    public string ChestKey { get; init; } = "TotalItemAtlas[Chest1]";

    /// <summary>"x3"; where there is room, "x 3".</summary>
    public bool IsTight { get; init; } = true;

    public virtual void OnInit(TotalItemData type, int num) => OnInit([new(type, num)]);

    public virtual void OnInit(IReadOnlyList<ItemData> content)
    {
        items = content;
        (Item, Amount) = content switch
        {
            [] or [{ type.TotalItemType: TotalItemType.None }] => ("", ""),
            [var one] => (one.type.PictureKey(one.num), Write(one.num, one.type)),
            _ => (ChestKey, ""),
        };
    }

    public virtual void OnReset() => OnInit([]);

    public virtual void OnRelease() => OnReset();

    public virtual void OnShow() => Active = true;

    public virtual void OnHide() => Active = false;

    protected virtual string Write(int num, TotalItemData type) =>
        type.TotalItemType is TotalItemType.Item_BgID or TotalItemType.Item_TileID or TotalItemType.Item_PortraitID
            or TotalItemType.RemoveAds
            ? "" // there is only one
            : EngineExtension.ItemText(num, type, IsTight);
}

/// <summary>Lies on paper, without a frame of its own, and counts whole hours.</summary>
public sealed class PromptItemSlot : ItemSlot
{
    const int Hour = 60;

    public PromptItemSlot(float size = 150) : base(size) => Look = SlotLook.Bare;

    protected override string Write(int num, TotalItemData type) =>
        base.Write(type.IsEndless() && num > Hour ? num - num % Hour : num, type);
}

/// <summary>What is being added: "+5".</summary>
public sealed class AddItemSlot : ItemSlot
{
    public AddItemSlot(float size = 150) : base(size) => Look = SlotLook.Bare;

    protected override string Write(int num, TotalItemData type) => EngineExtension.ItemAddText(num, type);
}

/// <summary>A good in the shop; many coins are easier to read in groups, and what can't be counted has words.</summary>
public sealed class ShopItemSlot : ItemSlot
{
    public ShopItemSlot(float size = 180) : base(size) => Look = SlotLook.Bare;

    protected override string Write(int num, TotalItemData type) => type.TotalItemType switch
    {
        TotalItemType.Coin => EngineExtension.GroupDigits(num),
        TotalItemType.RemoveAds => GameManager.Localization.GetString("Shop.Remove Pop-up Ads"),
        _ => base.Write(num, type),
    };
}
