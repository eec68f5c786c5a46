using System.Globalization;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>
/// What is counted beside a level's sign. Its gold and its drums, where it has any, stand to the right, because in the left corner
/// somebody looks on. Coins and lives have a bar there only while they fly in, and the counts go for so long.
/// </summary>
public sealed class LevelBars : Node
{
    /// <summary>Two counts stand as close as their pictures let them: tall boards reach up to the second one.</summary>
    const float RowStep = 88;

    const float CoinsX = -370, CountsX = 297;

    readonly Node counts;
    readonly GameCoinBar coins;
    readonly GameLifeBar lives;

    public LevelBars() => Children =
    [
        counts = new Node { X = CountsX, Children = [Gold = new GameGoldBar(), Fuel = new GameGasolineBar()] },
        lives = new GameLifeBar(this) { X = CoinsX, Alpha = 0 },
        coins = new GameCoinBar(this) { X = CoinsX, Alpha = 0 },
    ];

    public GameGoldBar Gold { get; }

    public GameGasolineBar Fuel { get; }

    public void Begin(int gold, int drums)
    {
        (Gold.Active, Fuel.Active) = (gold > 0, drums > 0);
        Gold.Begin(gold);
        Fuel.Begin(drums);
        Gold.Y = Gold.Active && Fuel.Active ? RowStep / 2 : 0;
        Fuel.Y = -Gold.Y;
        Present(counts);
    }

    /// <summary>Coins push lives aside, but not the other way round.</summary>
    internal void MakeWayFor(ResourceBar bar)
    {
        if (bar == coins || coins.Alpha == 0) Present(bar);
    }

    internal void Withdraw(ResourceBar bar, float delay)
    {
        if (bar.Alpha > 0) Tween.Delay(delay, () => Present(counts), this);
    }

    void Present(Node shown)
    {
        this.KillTweens();
        foreach (var part in Children) part.Alpha = part == shown ? 1 : 0;
    }
}

/// <summary>How many of a level's special tiles have been collected: "3/12".</summary>
public abstract class LevelCountBar : ResourceBar
{
    int total;

    protected LevelCountBar(string icon) : base(156, icon) => CanBuy = false;

    public void Begin(int all)
    {
        total = all;
        Write(0);
    }

    public void Count(int current)
    {
        Write(current);
        this.Punch();
    }

    void Write(int current) => Text = string.Create(CultureInfo.InvariantCulture, $"{current}/{total}");
}

public sealed class GameGoldBar() : LevelCountBar("ElementGuide[3]"), IItemFlyReceiver
{
    public ReceiverType ReceiverType => ReceiverType.Gold;

    public Node GetReceiverSceneObject => this;

    public Vector2 GetItemTargetPos(TotalItemData type) => Icon.WorldPosition;

    public void OnFlyHit(TotalItemData type) => this.Punch();

    public void OnFlyEnd(TotalItemData type) => Count(LevelAttempt.Current.Gold);
}

public sealed class GameGasolineBar() : LevelCountBar("Tile[OilMark]");

sealed class GameCoinBar(LevelBars corner) : CoinBarManager(240, opensShop: false)
{
    public override void Show() => corner.MakeWayFor(this);

    public override void OnCoinFlyEnd()
    {
        RefreshCoinText();
        corner.Withdraw(this, 1);
    }
}

sealed class GameLifeBar(LevelBars corner) : LifeBar(240, opensShop: false)
{
    /// <summary>The offer to play on has a bar of its own in this corner.</summary>
    public override void Show()
    {
        if (!GameManager.UI.HasUIForm("ShopBuyItemPanel")) corner.MakeWayFor(this);
    }

    public override void OnLifeFlyEnd()
    {
        base.OnLifeFlyEnd();
        corner.Withdraw(this, 1.5f);
    }
}
