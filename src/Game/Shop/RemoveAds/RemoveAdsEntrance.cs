namespace Velmora.Game.Shop;

/// <summary>
/// Sells the end of the adverts straight from the map, in a player's first three days. Before there are any, only its sign and its time
/// are seen.
/// </summary>
public sealed class RemoveAdsEntrance : ShopEntrance
{
    const string Goods = "Shop[NoAds]", Caption = "Shop.NoAdsOnMap";

    readonly Sprite sign;

    public RemoveAdsEntrance() : base(Caption, Goods, StickerCut.Stop, Skin.Violet) =>
        sign = Add(new Sprite(Goods, 104, 104)
        {
            Y = -2, Active = false,
            Children = [new RichTextLocalize(Caption, MaterialPresetName.Text_Black_Outline_Underlay, 31) { Y = -46, Size = new(148, 44), Wrap = false }],
        });

    public override bool IsOnMap => !GameManager.PlayerData.IsRemoveAds && AdsModel.Instance.EndDateTime > Dates.Now;

    public override void OnButtonClick() => GameManager.Purchase.BuyProduct(RemoveAdsMenu.Product, SayThanks);

    protected override void ShowOffer()
    {
        EntranceBtn.Active = GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockRemoveAdsButtonLevel;
        sign.Active = !EntranceBtn.Active;
        ShowTime(AdsModel.Instance.EndDateTime, Hide);
    }

    static void SayThanks() =>
        GameManager.UI.ShowUIForm(nameof(RemovePopupAdsBuySuccessMenu), form => form.SetHideAction(ShowCoins), ShowCoins);

    static void ShowCoins() => RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, false, () => { });
}
