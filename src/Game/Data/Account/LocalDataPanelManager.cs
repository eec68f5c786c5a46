using System.Globalization;

namespace Velmora.Game;

/// <summary>How far the game on this device is.</summary>
public sealed class LocalDataPanelManager : Node
{
    readonly RichText levelNum, coinNum;

    public LocalDataPanelManager()
    {
        Size = new(740, 110);
        Children =
        [
            new Well(740, 110) { Radius = 40 },
            new RichTextLocalize("Account.Level", TextLooks.Reading, 40) { X = -250, Size = new(190, 80), Reading = true },
            levelNum = new RichText(TextLooks.Gold, 60) { X = -80, Size = new(150, 90), Wrap = false },
            new Sprite("Sign[Coin]", 76, 76) { X = 60 },
            coinNum = new RichText(Skin.Violet.Text, 60) { X = 220, Size = new(230, 90), Wrap = false },
        ];
    }

    public void OnInit(bool flag)
    {
        if (!flag) return;
        var coins = GameManager.PlayerData.CoinNum;
        levelNum.Text = GameManager.PlayerData.NowLevel.ToString(CultureInfo.InvariantCulture);
        coinNum.Text = coins.ToString(CultureInfo.InvariantCulture);
        coinNum.FontSize = FontSizeFor(coins);
    }

    internal static float FontSizeFor(int coins) => coins switch { < 100_000 => 60, < 1_000_000 => 50, < 10_000_000 => 42, _ => 36 };
}
