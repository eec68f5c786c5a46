namespace Velmora.Game.Shop;

/// <summary>Sells the end of the adverts straight from the map, in a player's first three days.</summary>
public sealed class RemoveAdsEntrance() : ShopEntrance("Shop.NoAdsOnMap", "Shop[NoAds]", StickerCut.Stop, Skin.Violet)
{
    public override bool IsOnMap => !GameManager.PlayerData.IsRemoveAds && AdsModel.Instance.EndDateTime > Stage.Current.Clock.Now
        && GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockRemoveAdsButtonLevel;

    public override void OnButtonClick() => GameManager.Purchase.BuyProduct(RemoveAdsMenu.Product, SayThanks);

    protected override void ShowOffer() => ShowTime(AdsModel.Instance.EndDateTime, Hide);

    static void SayThanks() =>
        GameManager.UI.ShowUIForm(nameof(RemovePopupAdsBuySuccessMenu), form => form.SetHideAction(ShowCoins), ShowCoins);

    static void ShowCoins() => RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, false, () => { });
}
