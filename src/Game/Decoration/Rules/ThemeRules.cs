namespace Velmora.Game.Decoration;

/// <summary>What a background or a tile skin is to the player.</summary>
public enum Offer { Locked, ForSale, Owned, InUse }

/// <summary>Which backgrounds and tile skins the player has, may buy and uses.</summary>
public static class ThemeRules
{
    /// <summary>A story background's id is this and its area; those of events begin after <see cref="LastStoryId"/>.</summary>
    public const int StoryIds = AreaPictures.BackgroundIds, LastStoryId = 2000;

    public const int EventTheme = 0;

    const int Default = 1;

    public static DTBGID Backgrounds => GameManager.DataTable.Get<DTBGID>();

    public static DTTileID Skins => GameManager.DataTable.Get<DTTileID>();

    public static int ChosenBackground => Existing(Player.BGImageIndex);

    public static int ChosenSkin => Skins.TileDataDict.ContainsKey(Player.TileImageIndex) ? Player.TileImageIndex : Default;

    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>A background that doesn't exist counts as the first.</summary>
    public static int Existing(int id) => Pictures.Has(PlayDataUtil.GetBigBgImageName(id)) ? id : Default;

    public static string SmallPicture(int id) => $"BGSmall[{(Pictures.Has($"BGSmall[{id}]") ? id : Default)}]";

    /// <summary>What was bought stays the player's, whatever the level and the date say.</summary>
    public static Offer OfferOf(BGItemData background)
    {
        if (background.ID == ChosenBackground) return Offer.InUse;
        if (Player.IsOwnBGID(background.ID)) return Offer.Owned;
        if (Dates.Now < background.StartSellTimeDT || Player.NowLevel < background.BGUnlockLevel) return Offer.Locked;
        return background.BGPrice > 0 ? Offer.ForSale : Offer.Owned;
    }

    public static Offer OfferOfStory(int area)
    {
        if (StoryIds + area == ChosenBackground) return Offer.InUse;
        return area <= Player.GetHighestFinishedDecorationAreaID() ? Offer.Owned : Offer.Locked;
    }

    /// <summary>A skin that only an event gives is locked.</summary>
    public static Offer OfferOf(TileData skin)
    {
        if (skin.ID == ChosenSkin) return Offer.InUse;
        if (Skins.IsOwn(skin.ID) || Player.IsOwnTileID(skin.ID)) return Offer.Owned;
        return EventSkins.IsLimited(skin.ID) ? Offer.Locked : Offer.ForSale;
    }

    public static bool HasMedal(int theme) => Backgrounds.BGThemeDict[theme]
        .All(row => row.BGPrice > 0 ? Player.IsOwnBGID(row.ID) : Player.NowLevel >= row.BGUnlockLevel);

    public static List<int> ListedSkins() => [.. Skins.TileDataDict.Keys.Where(EventSkins.IsListed)];

    /// <summary>Who buys a background wants to see it: it is chosen too.</summary>
    public static bool TryBuyBackground(BGItemData background)
    {
        if (OfferOf(background) != Offer.ForSale || !Pay(background.BGPrice)) return false;
        Player.BuyBGID(background.ID);
        Player.BGImageIndex = background.ID;
        GameManager.Firebase.RecordMessageByEvent("Theme_Background_Purchase", ("BgId", background.ID));
        return true;
    }

    public static bool TryBuySkin(TileData skin)
    {
        if (OfferOf(skin) != Offer.ForSale || !Pay(skin.TilePrice)) return false;
        Player.BuyTileID(skin.ID);
        GameManager.Firebase.RecordMessageByEvent("Theme_Tile_Buy", ("TileId", skin.ID));
        return true;
    }

    /// <summary>Where the list of backgrounds opens, from 1 at its top to 0: near the chosen one.</summary>
    public static float ScrollTarget(int chosenId, int themeCount, bool isFirstTime)
    {
        const int perTheme = 5;
        if (isFirstTime) return 1 - 1f / (themeCount + 2);
        if (chosenId > LastStoryId) return 1 - 1f / (themeCount + 1);
        return chosenId > StoryIds ? 1 : 1 - (chosenId / perTheme + 1f) / (themeCount + 1);
    }

    static bool Pay(int price)
    {
        if (!Player.UseItem(TotalItemData.Coin, price, isPlayCoinAudio: true)) return false;
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.Objective));
        return true;
    }
}
