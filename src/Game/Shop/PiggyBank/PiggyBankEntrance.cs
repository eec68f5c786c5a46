/*
 * Shows the state of the piggy bank as a button on the map and opens its menu on a tap. ShowOffer
 * reads everything afresh from PiggyBankModel. FlyReward hands FlyTokens the won coins, the
 * model's method that books them, and TakeCoinsIn, which glitters and then repaints the button
 * through ShowOffer.
 */
namespace Velmora.Game.Shop;

/// <summary>The pig on the map: the coins of a won level hop into it, and it calls when it is full.</summary>
public sealed class PiggyBankEntrance : ShopEntrance
{
    readonly Pig pig;

    public PiggyBankEntrance() : base("PiggyBank.Title", "", StickerCut.Coin, Skin.Blue) =>
        pig = Picture.Add(new Pig { Y = 18, Scale = 0.2f });

    public override bool IsOnMap => Bank.IsCanShow;

    /// <summary>
    /// A full bank has no coins flown to it, even when the level has earned some.
    /// </summary>
    public override bool HasTokens => Bank.Data.AddCoinByCurLevel > 0 && !Bank.IsPiggyBankFull;

    public override TokenTurn TokenTurn => TokenTurn.PiggyBank;

    static PiggyBankModel Bank => PiggyBankModel.Instance;

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(PiggyBankMenu));

    public override void FlyReward() =>
        FlyTokens("TotalItemAtlas[Coin]", Bank.Data.AddCoinByCurLevel, Bank.RecordAddCoinToTotalCoin, TakeCoinsIn);

    protected override void ShowOffer()
    {
        pig.Fill = Bank.CurSliderNum;
        // The status picks one of the pig's motions idle1 to idle3.
        pig.Play($"idle{Bank.GetBankStatus()}", loop: true);
        ShowCaption(Bank.IsPiggyBankFull ? "Common.Full" : $"{Bank.Data.PigTotalCoins}");
        SetWarningSign(Bank.IsPiggyBankFull);
    }

    void TakeCoinsIn()
    {
        pig.Glitter();
        ShowOffer();
    }
}
