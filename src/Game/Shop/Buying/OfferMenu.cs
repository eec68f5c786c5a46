namespace Velmora.Game.Shop;

/// <summary>
/// A popup that sells. It stays open, out of sight, while what was bought is shown: whoever waits for it to close,
/// a step of the map or a level, goes on only after the goods have landed.
/// </summary>
public abstract class OfferMenu : PopupMenuForm
{
    bool isShowingGoods;

    public override void OnReset()
    {
        isShowingGoods = false;
        base.OnReset();
    }

    /// <summary>A popup over the goods, such as a pack of cards, doesn't bring it back when it closes.</summary>
    public override void OnReveal()
    {
        if (!isShowingGoods) base.OnReveal();
    }

    protected void ShowGoodsAndClose() => ShowGoodsAndClose(RewardPanelType.DefaultRewardPanel, autoGetReward: false);

    protected void ShowGoodsAndClose(RewardPanelType panel, bool autoGetReward) => ShowGoods(panel, autoGetReward, HideSelf);

    protected void ShowGoodsAndReturn(Action returned) => ShowGoods(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () =>
    {
        IsAvailable = false; // swells in again
        OnShow();
        returned();
    });

    void ShowGoods(RewardPanelType panel, bool autoGetReward, Action shown)
    {
        Active = false;
        isShowingGoods = GameManager.UI.GetUIForm(UIFormName) == this; // its time may have run out under the store's question
        RewardManager.Instance.ShowNeedGetRewards(panel, autoGetReward, () =>
        {
            if (!isShowingGoods) return; // it was closed meanwhile
            isShowingGoods = false;
            shown();
        });
    }
}
