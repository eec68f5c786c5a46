using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>How the whole game writes and pictures an amount of something.</summary>
public static class EngineExtension
{
    /// <summary>What the player has or gets: 1500 coins, "x3", "45m" without limits.</summary>
    public static void SetItemText(this RichText text, int num, TotalItemData type, bool tight = true) =>
        text.Text = ItemText(num, type, tight);

    /// <summary>What is added: "+5".</summary>
    public static void SetItemAddText(this RichText text, int num, TotalItemData type, bool tight = true) =>
        text.Text = ItemAddText(num, type, tight);

    public static string ItemText(int num, TotalItemData type, bool tight = true)
    {
        var gap = tight ? "" : " ";
        if (IsEndless(type)) return EndlessTime(num, gap);
        return type == TotalItemData.Coin ? Invariant($"{num}") : Invariant($"x{gap}{num}");
    }

    public static string ItemAddText(int num, TotalItemData type, bool tight = true) =>
        IsEndless(type) ? EndlessTime(num, " ") : Invariant($"+{(tight ? "" : " ")}{num}");

    /// <summary>Large prices and stocks: "12 500".</summary>
    public static string GroupDigits(int num) => num.ToString("#,0", CultureInfo.InvariantCulture).Replace(',', ' ');

    /// <summary>The item's picture, for a <see cref="Sprite"/>.</summary>
    public static string PictureKey(this TotalItemData item, int num = 1)
    {
        var id = item.RefID == 0 ? item.ID : item.RefID;
        return item.TotalItemType switch
        {
            TotalItemType.Item_BgID => $"BGSmall[{id}]",
            TotalItemType.Item_TileID => $"TileIcons{id}[2]",
            TotalItemType.Item_PortraitID => $"HeadPortrait_{id}",
            _ => EngineUtility.GetSpriteKey(EngineUtility.GetRewardSpriteKey(item, num)),
        };
    }

    public static bool IsCardPack(this TotalItemData item) =>
        item.TotalItemType is >= TotalItemType.CardPack1 and <= TotalItemType.CardPack5;

    /// <summary>Its amount is minutes without a limit.</summary>
    public static bool IsEndless(this TotalItemData type) => type.TotalItemType
        is TotalItemType.InfiniteLife or TotalItemType.InfiniteMagnifierBoost or TotalItemType.InfiniteAddOneStepBoost
            or TotalItemType.InfiniteFireworkBoost;

    /// <summary>Counted in minutes; 75 are "1.25h".</summary>
    static string EndlessTime(int minutes, string gap) => minutes < 60
        ? GameManager.Localization.GetString("Unit.Minutes", $"{minutes}{gap}")
        : GameManager.Localization.GetString("Unit.Hours", Invariant($"{minutes / 60f:0.##}{gap}"));

    static string Invariant(FormattableString text) => FormattableString.Invariant(text);
}
