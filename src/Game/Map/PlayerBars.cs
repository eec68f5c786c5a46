/*
 * Shows coins, lives and stars by polling the player data, so whatever changes them needn't tell
 * the bars. Each look packs the values into one tuple and compares it with the last one shown; the
 * texts are rewritten only when they differ. Enabling forgets that tuple and so forces a full
 * rewrite.
 */
using System.Globalization;

namespace Velmora.Game.Map;

/// <summary>What the player owns, along the map's upper edge: coins, lives and stars.</summary>
sealed class PlayerBars : Node
{
    /// <summary>
    /// A change may show up to this many frames late.
    /// </summary>
    const int FramesBetweenLooks = 20;

    readonly ResourceBar coins, lives, stars;
    readonly RichText lifeCount;
    (int Coins, int Stars, int Lives, int Seconds)? shown;

    public PlayerBars()
    {
        Anchor = Anchors.Top;
        Pivot = Anchors.Top;
        Size = new(1080, 200);
        Children =
        [
            coins = new ResourceBar(290, "TotalItemAtlas[Coin]") { X = -340, Y = 2, CanBuy = false },
            new DelayButton
            {
                Name = "LifeBar", Size = new(300, 100), X = 10, Clicked = () => GameManager.UI.ShowUIForm("LifeShopPanel"),
                Children = [lives = new ResourceBar(280, "Things[red-heart]", 96), lifeCount = new RichText(Skin.Red.Text, 44) { X = -118, Y = 2 }],
            },
            stars = new ResourceBar(230, "TotalItemAtlas[Star]") { X = 345, Y = 2, CanBuy = false },
        ];
    }

    protected override void OnEnable()
    {
        shown = null; // the language may have changed
        Refresh();
    }

    protected override void OnUpdate()
    {
        if (Stage.Current.Clock.Frame % FramesBetweenLooks == 0) Refresh();
    }

    void Refresh()
    {
        var player = GameManager.PlayerData;
        var endless = player.GetInfiniteLifeTime();
        // Both times are in minutes: 1.5 becomes 90 seconds. Endless life goes first, and the cut
        // to whole seconds lets a running countdown rewrite the bar once a second at most.
        var seconds = (int)((endless > 0 ? endless : player.GetRecoverLifeTime()) * 60);
        var now = (player.CoinNum, player.StarNum, player.LifeNum, seconds);
        if (now == shown) return; // an idle map makes no garbage
        shown = now;
        coins.Text = Number(player.CoinNum);
        stars.Text = Number(player.StarNum);
        lifeCount.Text = endless > 0 ? "∞" : Number(player.LifeNum);
        // Endless life shows its time left and sells nothing; missing lives show the wait and can
        // be bought; otherwise the bar says it is full.
        lives.CanBuy = endless <= 0 && player.LifeNum < player.FullLifeNum;
        lives.Text = endless > 0 || lives.CanBuy ? Time(seconds) : GameManager.Localization.GetString("Common.Full");
    }

    static string Number(int number) => number.ToString(CultureInfo.InvariantCulture);

    static string Time(int seconds)
    {
        var left = TimeSpan.FromSeconds(seconds);
        // Hours aren't wrapped into days: 90000 seconds read 25:00:00, and 65 seconds read 01:05.
        return left.TotalHours >= 1 ? $"{(int)left.TotalHours}:{left:mm\\:ss}" : left.ToString(@"mm\:ss", CultureInfo.InvariantCulture);
    }
}
