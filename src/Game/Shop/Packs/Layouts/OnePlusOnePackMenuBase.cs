/*
 * Sells a package in the first column and gives its twin in the second for free. TwinGift knows
 * whether a twin is owed, and Refresh derives the product, the taken mark and the lock from that.
 * A purchase refreshes with springs on, a claimed gift without.
 */
using System.Collections;

namespace Velmora.Game.Shop;

/// <summary>Buy one, and the lock on its free twin springs open.</summary>
public abstract class OnePlusOnePackMenuBase : SeasonPackMenu
{
    /// <summary>
    /// Half a swell: growing and shrinking take 0.3 seconds, but the next good starts after 0.15,
    /// so neighbours overlap.
    /// </summary>
    const float PulseSeconds = 0.15f;

    readonly ProductNameType lower, higher;
    readonly PackageColumn[] columns;
    readonly FreeGift twin;
    Steps? pulse;

    protected OnePlusOnePackMenuBase(SeasonalPack pack, ProductNameType lower, ProductNameType higher) : base(pack)
    {
        (this.lower, this.higher) = (lower, higher);
        columns = AddColumns(2, gap: 44);
        twin = new(columns[1], "Free", OnFreeButtonClicked);
        AddBetween(columns, () => new Sprite("Sign[Plus]", 116, 116));
    }

    /// <summary>
    /// An unclaimed twin of the lower package keeps that package on show even when OneTimePackExist
    /// is false, so the gift isn't swapped for the higher one.
    /// </summary>
    ProductNameType Product => OneTimePackExist || TwinGift.IsDueFor(UIFormName, lower) ? lower : higher;

    bool IsTwinDue => TwinGift.IsDueFor(UIFormName, Product);

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        // Showing the menu again would otherwise leave two pulses working on the same goods.
        pulse?.Stop();
        if (ActiveInTree) pulse = Run(Pulse());
    }

    protected override void RefreshDisplay() => Refresh(springs: false);

    protected override void OnCountdownOver() => HideSelf();

    void Refresh(bool springs)
    {
        columns[0].Sell(ShopOrders.OnePlusOne(Product, Season), () => ShowGoodsAndReturn(() => Refresh(springs: true)));
        columns[0].IsTaken = IsTwinDue;
        twin.Show(Product, isLocked: !IsTwinDue, isTaken: false, springs);
    }

    void OnFreeButtonClicked()
    {
        if (!IsTwinDue)
        {
            // While the twin is locked, its button starts the purchase in the first column.
            columns[0].BuyButton.Clicked?.Invoke();
            return;
        }
        TwinGift.Give();
        ShowGoodsAndReturn(RefreshDisplay);
    }

    /// <summary>The goods swell one after another, again and again.</summary>
    IEnumerator Pulse()
    {
        while (true)
        {
            yield return Wait.Seconds(1);
            // Collected anew each round, so goods changed by a refresh are picked up. The copy
            // keeps the loop valid across its waits.
            foreach (var good in columns.SelectMany(column => column.Goods).ToList())
            {
                good.KillTweens();
                good.Scale = 1;
                good.ScaleTo(1.2f, PulseSeconds).SetLoops(2, yoyo: true);
                yield return Wait.Seconds(PulseSeconds);
            }
            yield return Wait.Seconds(2);
        }
    }
}
