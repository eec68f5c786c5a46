namespace Velmora.Game.Shop;

/// <summary>
/// The one button for all seasons, with the hero and the dye of the pack that is on sale.
/// </summary>
public sealed class SeasonPackEntrance() : ShopEntrance("Pack.OnMap", "", StickerCut.Burst, Skin.Yellow)
{
    PackSeason? season;

    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockPackLevel && Seasons.OnSale != null;

    public override void OnButtonClick() => OpenPack(season!.FormName);

    protected override void ShowOffer()
    {
        season = Seasons.OnSale!;
        var look = PackLook.Of(season.Pack);
        ShowGoods(look.HeroKey, StickerCut.Burst, look.Skin);
        ShowTime(season.EndTimeDT, () =>
        {
            Hide();
            MapSteps.OnceMapIsFree(ShowOverdueGifts);
        });
    }

    /// <summary>A season has ended while the game runs.</summary>
    static void ShowOverdueGifts()
    {
        if (Seasons.GiveOverdueGifts()) RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.TilePassRewardPanel, false, null);
    }
}

/// <summary>The picnic, from Friday to Sunday. Not its basket: that is the harvest's sign on the map.</summary>
public sealed class WeekendPicnicPackEntrance() : ShopEntrance("Pack.PicnicOnMap", "Things[sandwich]", StickerCut.Cloth, Skin.Red)
{
    public override bool IsOnMap => WeekendPicnic.IsOnSale;

    public override void OnButtonClick() => OpenPack(nameof(WeekendPicnicPackMenu));

    protected override void ShowOffer() => ShowTime(WeekendPicnic.EndTime, Hide);
}
