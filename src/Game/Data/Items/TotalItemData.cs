/*
 * Holds the fixed items that the code refers to by name and turns plain item numbers into items.
 * On first use of the type, the static properties create one object per built-in item, and
 * IndexBuiltIn then files them in an array by ID. FromInt looks in that array first and asks the
 * DTTotalItemType table only when the number is outside it or its slot is empty, so a built-in
 * item wins over a table row of the same number. Exists searches the same two places, but turns
 * down 0 and negative numbers at once.
 */
namespace Velmora.Game.Data;

/// <summary>Names one item: what rewards, prices and stocks are counted in. Equal by value, so it serves as a key.</summary>
/// <param name="ID">The item's own number: for a built-in item that of its type, else its row in the item table.</param>
/// <param name="RefID">The background, tile skin or portrait that the item stands for; 0 for others.</param>
public sealed record TotalItemData(int ID, int RefID, int TotalItemTypeInt)
{
    public static TotalItemData None { get; } = BuiltIn(TotalItemType.None);
    public static TotalItemData Coin { get; } = BuiltIn(TotalItemType.Coin);
    public static TotalItemData Prop_Back { get; } = BuiltIn(TotalItemType.Prop_Back);
    public static TotalItemData Prop_ChangePos { get; } = BuiltIn(TotalItemType.Prop_ChangePos);
    public static TotalItemData Prop_Absorb { get; } = BuiltIn(TotalItemType.Prop_Absorb);
    public static TotalItemData Prop_AddOneStep { get; } = BuiltIn(TotalItemType.Prop_AddOneStep);
    public static TotalItemData Prop_Grab { get; } = BuiltIn(TotalItemType.Prop_Grab);
    public static TotalItemData Star { get; } = BuiltIn(TotalItemType.Star);
    public static TotalItemData Gasoline { get; } = BuiltIn(TotalItemType.Gasoline);
    public static TotalItemData RemoveAds { get; } = BuiltIn(TotalItemType.RemoveAds);
    public static TotalItemData Life { get; } = BuiltIn(TotalItemType.Life);
    public static TotalItemData InfiniteLifeTime { get; } = BuiltIn(TotalItemType.InfiniteLife);
    public static TotalItemData MagnifierBoost { get; } = BuiltIn(TotalItemType.MagnifierBoost);
    public static TotalItemData FireworkBoost { get; } = BuiltIn(TotalItemType.FireworkBoost);
    public static TotalItemData InfiniteMagnifierBoost { get; } = BuiltIn(TotalItemType.InfiniteMagnifierBoost);
    public static TotalItemData InfiniteAddOneStepBoost { get; } = BuiltIn(TotalItemType.InfiniteAddOneStepBoost);
    public static TotalItemData InfiniteFireworkBoost { get; } = BuiltIn(TotalItemType.InfiniteFireworkBoost);
    public static TotalItemData Pickaxe { get; } = BuiltIn(TotalItemType.Pickaxe);
    public static TotalItemData MergeEnergyBox { get; } = BuiltIn(TotalItemType.MergeEnergyBox);
    public static TotalItemData KitchenChefHat { get; } = BuiltIn(TotalItemType.ChefHat);
    public static TotalItemData Pk { get; } = BuiltIn(TotalItemType.PkItem);
    public static TotalItemData KitchenBasket { get; } = BuiltIn(TotalItemType.Basket);
    public static TotalItemData KitchenKey { get; } = BuiltIn(TotalItemType.KitchenKey);
    public static TotalItemData CardPack1 { get; } = BuiltIn(TotalItemType.CardPack1);
    public static TotalItemData CardPack2 { get; } = BuiltIn(TotalItemType.CardPack2);
    public static TotalItemData CardPack3 { get; } = BuiltIn(TotalItemType.CardPack3);
    public static TotalItemData CardPack4 { get; } = BuiltIn(TotalItemType.CardPack4);
    public static TotalItemData CardPack5 { get; } = BuiltIn(TotalItemType.CardPack5);

    /// <summary>
    /// Must stay below the properties above: static initializers run from top to bottom, and
    /// IndexBuiltIn reads those properties. Placed higher, it would find them null, and the type
    /// would fail to initialize.
    /// </summary>
    static readonly TotalItemData?[] builtIn = IndexBuiltIn();

    public TotalItemData() : this(0, 0, 0) { }

    /// <summary>
    /// The cast checks nothing: a number without a name in the enum still comes through as an
    /// unnamed value.
    /// </summary>
    public TotalItemType TotalItemType => (TotalItemType)TotalItemTypeInt;

    /// <summary>The item of a number: a built-in one, else the item table's row. Fails for a number that is neither.</summary>
    public static TotalItemData FromInt(int inputInt) =>
        (uint)inputInt < builtIn.Length && builtIn[inputInt] is { } item
            ? item
            : GameManager.DataTable.Get<DTTotalItemType>().GetData(inputInt);

    /// <summary>Whether <see cref="FromInt"/> knows an item of this number.</summary>
    public static bool Exists(int id) =>
        id > 0 && (builtIn.ElementAtOrDefault(id) != null || GameManager.DataTable.Get<DTTotalItemType>().ContainData(id));

    /// <summary>
    /// Sums the same three numbers that the record's equality compares, so equal items hash alike.
    /// Different items may collide, as 1, 2, 3 and 3, 2, 1 both give 6; equality then tells them
    /// apart. A sum that is too large wraps round instead of throwing.
    /// </summary>
    public override int GetHashCode() => unchecked(ID + RefID + TotalItemTypeInt);

    /// <summary>
    /// Replaces the record's usual text: a built-in item of type number 5 reads "5_0_5".
    /// </summary>
    public override string ToString() => $"{ID}_{RefID}_{TotalItemTypeInt}";

    static TotalItemData BuiltIn(TotalItemType type) => new((int)type, 0, (int)type);

    /// <summary>
    /// A new built-in item needs a place in this list as well as its property, or FromInt would
    /// look for it in the item table.
    /// </summary>
    static TotalItemData?[] IndexBuiltIn()
    {
        TotalItemData[] items =
        [
            None, Coin, Prop_Back, Prop_ChangePos, Prop_Absorb, Prop_AddOneStep, Prop_Grab, Star, Gasoline, RemoveAds,
            Life, InfiniteLifeTime, MagnifierBoost, FireworkBoost, InfiniteMagnifierBoost, InfiniteAddOneStepBoost,
            InfiniteFireworkBoost, Pickaxe, MergeEnergyBox, KitchenChefHat, Pk, KitchenBasket, KitchenKey,
            CardPack1, CardPack2, CardPack3, CardPack4, CardPack5,
        ];
        // One slot more than the highest ID, so that each ID is its own index. With IDs 0, 1 and 4
        // there are five slots, and 2 and 3 stay null, which sends FromInt to the table.
        var index = new TotalItemData?[items.Max(item => item.ID) + 1];
        foreach (var item in items) index[item.ID] = item;
        return index;
    }
}
