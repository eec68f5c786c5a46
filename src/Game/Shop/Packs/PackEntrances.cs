namespace Velmora.Game.Shop;

/// <summary>The one button for all seasons: it wears the hero of the pack that is on sale.</summary>
public sealed class SeasonPackEntrance() : ShopEntrance("", Skin.Pink)
{
    PackSeason? season;

    public override bool IsOnMap => GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockPackLevel && Seasons.OnSale != null;

    public override void OnButtonClick() => OpenPack(season!.FormName);

    protected override void ShowOffer()
    {
        season = Seasons.OnSale!;
        var look = PackLook.Of(season.Pack);
        (EntranceBtn.Icon, EntranceBtn.Skin) = (look.HeroKey, look.Skin);
        ShowTime(season.EndTimeDT, () =>
        {
            Hide();
            MapSteps.OnceMapIsFree(Seasons.Settle);
        });
    }
}

/// <summary>The picnic, from Friday to Sunday. Not its basket: that is the harvest's sign on the map.</summary>
public sealed class WeekendPicnicPackEntrance() : ShopEntrance("Things[sandwich]", Skin.Green)
{
    public override bool IsOnMap => WeekendPicnic.IsOnSale;

    public override void OnButtonClick() => OpenPack(nameof(WeekendPicnicPackMenu));

    protected override void ShowOffer() => ShowTime(WeekendPicnic.EndTime, Hide);
}
