/*
 * Maps a helper to the name, text and coin price under which it is sold. SkillPropPurchaseMenu
 * reads all three through Of, while PurchaseBanner takes only Count, for the helpers it adds to a
 * pack. The texts for undo and crane follow a remote flag that is read at each call.
 */
namespace Velmora.Game.Shop;

/// <summary>What players read about a helper, and what three of it cost.</summary>
public sealed record PropPack(string Name, string Text, int Price)
{
    /// <summary>
    /// Sets both the amounts granted and the labels that show them. The prices in Of are fixed
    /// numbers and don't follow it.
    /// </summary>
    public const int Count = 3;

    /// <summary>
    /// An item without a case throws, so a new helper needs one before SkillPropPurchaseMenu can
    /// open for it.
    /// </summary>
    public static PropPack Of(TotalItemData item) => item.TotalItemType switch
    {
        TotalItemType.Prop_Back => new(
            "Shop.Glove",
            ActsOnBoard ? "Skill.Undo the last placed tile on the board" : "Skill.Undo the last tile in the rack",
            Price: 1900),
        TotalItemType.Prop_ChangePos => new("Shop.Fan", "Skill.Shuffle all tiles on the board", Price: 3900),
        TotalItemType.Prop_Absorb => new("Shop.Magnet", "Skill.Make an auto-match", Price: 2900),
        TotalItemType.Prop_Grab => new(
            "Shop.Crane",
            ActsOnBoard ? "Common.Remove up to 2 types of tiles from the rack" : "Common.Move 3 surface tiles away",
            Price: 3900),
        TotalItemType.Prop_AddOneStep => new("Shop.Extra Slot", "Skill.Add a slot to the rack", Price: 3900),
        TotalItemType.FireworkBoost => new("Game.Mega Firework", "Game.MegaFireworkGuide", Price: 2900),
        TotalItemType.MagnifierBoost => new("Game.Magnifier", "Game.MagnifierGuide", Price: 1900),
        _ => throw new ArgumentOutOfRangeException(nameof(item), item, "This item isn't sold in packs."),
    };

    /// <summary>Undo and crane put tiles back onto the board instead of the holding row.</summary>
    public static bool ActsOnBoard => GameManager.Firebase.GetBool(Constant.RemoteConfig.ItemFunction_Change_Scale, false);
}
