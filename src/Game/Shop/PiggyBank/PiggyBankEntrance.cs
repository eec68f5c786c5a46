using Velmora.Game.Map;

namespace Velmora.Game.Shop;

/// <summary>The pig on the map: the coins of a won level hop into it, and it calls when it is full.</summary>
public sealed class PiggyBankEntrance : ShopEntrance, IMapEntrance
{
    const int FlyPriority = 21;
    const float DipSeconds = 0.15f;

    readonly Pig pig;

    public PiggyBankEntrance() : base("", Skin.Blue) => pig = EntranceBtn.Add(new Pig { Y = 18, Scale = 0.2f });

    public override bool IsOnMap => Bank.IsCanShow;

    public bool HasTokens => Bank.Data.AddCoinByCurLevel > 0 && !Bank.IsPiggyBankFull;

    static PiggyBankModel Bank => PiggyBankModel.Instance;

    public override void OnButtonClick() => GameManager.UI.ShowUIForm(nameof(PiggyBankMenu));

    public void FlyReward() => EntranceFlyObjectManager.Instance.RegisterEntranceFlyEvent(
        "TotalItemAtlas[Coin]", Bank.Data.AddCoinByCurLevel, FlyPriority, new(-250, 0), Vector2.Zero, this,
        Bank.RecordAddCoinToTotalCoin, TakeCoinsIn);

    public override void Refresh()
    {
        pig.Fill = Bank.CurSliderNum;
        pig.Play($"idle{Bank.GetBankStatus()}", loop: true);
        ShowCaption(Bank.IsPiggyBankFull ? "Common.Full" : $"{Bank.Data.PigTotalCoins}");
        SetWarningSign(Bank.IsPiggyBankFull);
    }

    void TakeCoinsIn()
    {
        pig.Glitter();
        Tween.Sequence(this)
            .Append(this.ScaleTo(0.85f, DipSeconds).SetEase(Ease.OutCubic))
            .Call(Refresh)
            .Call(EntranceFlyObjectManager.Instance.EndEntranceFlyEvent)
            .Append(this.ScaleTo(1, DipSeconds));
    }
}
