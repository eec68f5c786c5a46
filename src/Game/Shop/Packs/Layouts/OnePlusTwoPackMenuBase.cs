/*
 * Sells one paid column and shows two gift columns beside it, all refreshed from the state saved
 * in TwoGifts. A purchase refreshes with springing locks, a taken gift without them. Once the
 * second gift is taken the saved state is 0, so the locks close and the paid column sells again.
 */
namespace Velmora.Game.Shop;

/// <summary>Buy one, and two free gifts can be taken, in any order. Then it can be bought again.</summary>
public abstract class OnePlusTwoPackMenuBase : SeasonPackMenu
{
    readonly PackageColumn[] columns;
    readonly FreeGift[] gifts;

    protected OnePlusTwoPackMenuBase(SeasonalPack pack) : base(pack)
    {
        columns = AddColumns(1 + TwoGifts.Count, gap: 30);
        // The slice restarts the index, so gift 0 is Free1 in columns[1].
        gifts = [.. columns[1..].Select((column, gift) => new FreeGift(column, $"Free{gift + 1}", () => OnFreeButtonClicked(gift)))];
        AddBetween(columns, () => new Sprite("Sign[Plus]", 76, 76));
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        for (var i = 0; i < columns.Length; i++)
        {
            columns[i].KillTweens();
            columns[i].Alpha = 0;
            columns[i].FadeTo(1, 0.3f).SetDelay(i * 0.1f);
        }
    }

    protected override void RefreshDisplay() => Refresh(springs: false);

    protected override void OnCountdownOver() => HideSelf();

    void Refresh(bool springs)
    {
        columns[0].Sell(ShopOrders.OnePlusTwo(TwoGifts.Product), () => ShowGoodsAndReturn(() => Refresh(springs: true)));
        columns[0].IsTaken = TwoGifts.IsBought;
        for (var gift = 0; gift < gifts.Length; gift++)
            gifts[gift].Show(TwoGifts.Gift(gift), isLocked: !TwoGifts.IsBought, TwoGifts.IsTaken(gift), springs);
    }

    void OnFreeButtonClicked(int gift)
    {
        // A tap on a locked gift acts as a tap on the paid column's price, and nothing is granted.
        if (!TwoGifts.IsBought)
        {
            columns[0].BuyButton.Clicked?.Invoke();
            return;
        }
        TwoGifts.Give(gift);
        ShowGoodsAndReturn(RefreshDisplay);
    }
}
