/*
 * Shows the player's name, level and coins from GameManager.PlayerData. The constructor lays out
 * the fields without values, and OnInit(true) copies the values in. Nothing here follows later
 * changes, so OnInit must be called again once the data has changed.
 */
using System.Globalization;

namespace Velmora.Game.Data;

/// <summary>Whose game is on this device, and how far it is.</summary>
public sealed class LocalDataPanelManager : Node
{
    readonly RichText userName, levelNum, coinNum;

    public LocalDataPanelManager()
    {
        Size = new(740, 176);
        Children =
        [
            userName = new RichText(TextLooks.Reading, 54)
            {
                Name = "UserName", HasTags = false, Y = 56, Size = new(700, 64), Wrap = false, Reading = true,
            },
            new Well(740, 110)
            {
                Radius = 40, Y = -33, Children =
                [
                    new RichTextLocalize("Account.Level", TextLooks.Reading, 40) { X = -250, Size = new(190, 80), Reading = true },
                    levelNum = new RichText(TextLooks.Gold, 60) { X = -80, Size = new(150, 90), Wrap = false },
                    new Sprite("Sign[Coin]", 76, 76) { X = 60 },
                    coinNum = new RichText(Skin.Violet.Text, 60) { X = 220, Size = new(230, 90), Wrap = false },
                ],
            },
        ];
    }

    public void OnInit(bool flag)
    {
        // With false, the texts stay as the last call left them.
        if (!flag) return;
        var coins = GameManager.PlayerData.CoinNum;
        userName.Text = GameManager.PlayerData.UserName ?? "";
        levelNum.Text = GameManager.PlayerData.NowLevel.ToString(CultureInfo.InvariantCulture);
        coinNum.Text = coins.ToString(CultureInfo.InvariantCulture);
        coinNum.FontSize = FontSizeFor(coins);
    }

    /// <summary>
    /// The coin field is 230 wide and doesn't wrap, so a longer number gets smaller letters: 99,999
    /// is written at 60, 100,000 at 50 and 10,000,000 at 36.
    /// </summary>
    internal static float FontSizeFor(int coins) => coins switch { < 100_000 => 60, < 1_000_000 => 50, < 10_000_000 => 42, _ => 36 };
}
