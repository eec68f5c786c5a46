using System.Globalization;

namespace Velmora.Game;

/// <summary>The rack is full: play on for coins, or give the level up.</summary>
public sealed class ShopBuyItemPanel : LevelPopup
{
    readonly CandyButton play;
    readonly RichText coins;
    ContinueOffer offer = null!;

    public ShopBuyItemPanel()
    {
        Children =
        [
            new Backdrop(),
            new PopupWindow(900, 940, "Shop.No More Space!")
            {
                Closed = GiveUp,
                Children =
                [
                    new Well(720, 380) { Y = 130 },
                    new SlotBarFrame { Size = new(850, 139), Y = 200, Scale = 0.74f },
                    new RichTextLocalize("Game.Continue text", TextLooks.Reading, 46) { Y = 30, Size = new(640, 130), Reading = true },
                    play = new CandyButton(600, 180, Skin.Green) { Name = "Continue", Y = -190 },
                    new RichTextLocalize("Game.Play on", Skin.Green.Text, 60) { Y = -158, Size = new(520, 70) },
                    new Sprite("TotalItemAtlas[Coin]", 70, 70) { X = -80, Y = -222 },
                    coins = new RichText(Skin.Green.Text, 56) { X = 30, Y = -224 },
                    new CandyButton(360, 110, Skin.Blue, "Game.Retry") { Name = "Retry", Y = -350, Clicked = Retry },
                ],
            },
        ];
        play.Clicked = Pay;
    }

    /// <summary>The back key doesn't give a level up.</summary>
    public override bool IsGuide => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        offer = (ContinueOffer)userData!;
        coins.Text = offer.NeedCoin.ToString(CultureInfo.InvariantCulture);
        base.OnInit(group, completeAction, userData);
    }

    void Pay()
    {
        if (!GameManager.PlayerData.UseItem(TotalItemData.Coin, offer.NeedCoin, true))
        {
            GameManager.UI.ShowWeakHint("Shop.Not enough coins");
            return;
        }
        HideSelf();
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.UseCoinToAddThreeBack));
    }

    void Retry() => LevelExit.TryAgain(this);

    void GiveUp()
    {
        GameManager.DataNode.SetData("GameSettingQuit", false);
        LevelExit.GiveUp(this);
    }
}
