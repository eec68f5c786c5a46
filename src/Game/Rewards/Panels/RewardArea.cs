using System.Collections;
using Velmora.Game.Cards;

namespace Velmora.Game.Rewards;

/// <summary>
/// Holds the icons of a show, one for each kind of item: lays them out, lets them appear in turn, and sends them on their way.
/// </summary>
public class RewardArea : Node
{
    const float Stagger = 0.2f, LastPop = 0.27f, Growing = 0.7f, Doubling = 1.3f;

    readonly List<FlyReward> rewardFlyObjects = [];
    readonly List<Steps> flights = [];
    bool hasToGrow;

    public RewardArea() => BlocksTaps = false;

    /// <summary>Places the icons by their number, in world units, in place of the layout; for one show.</summary>
    public Func<int, Vector2>? GetRewardWorldPositionFunc { get; set; }

    /// <summary>Runs once, when the icons begin to appear.</summary>
    public Action? onRewardAreaShow { get; set; }

    public int RewardTypeCount { get; private set; }

    /// <summary>The icons in the order in which they stand and fly.</summary>
    public IReadOnlyList<FlyReward> Rewards => rewardFlyObjects;

    /// <summary>They are opened before the rest flies.</summary>
    public bool HasCardPacks => rewardFlyObjects.Exists(reward => reward.IsCardPack);

    /// <summary>A theme's own page follows at once: nothing flies home, so nothing there needs to be seen.</summary>
    public bool HasOnlyThemes => rewardFlyObjects.TrueForAll(reward => reward is BgOrTileFlyReward);

    public bool HasCoins => rewardFlyObjects.Exists(reward => reward.RewardType == TotalItemData.Coin);

    /// <summary>The icons that stand in the layout: what a feature owns stays where it is.</summary>
    protected List<FlyReward> LaidOut => rewardFlyObjects.FindAll(reward => !reward.IsLocked);

    public void AddRewardFlyObject(FlyReward reward) => rewardFlyObjects.Add(reward);

    public void OnInit(IReadOnlyList<ItemData> items, bool autoGetReward)
    {
        RewardTypeCount = items.Count;
        foreach (var item in items)
        {
            if (item.type == TotalItemData.None || rewardFlyObjects.Exists(reward => reward.RewardType == item.type)) continue;
            var reward = Add(MakeFlyReward(item.type));
            reward.OnInit(item.type, item.num, RewardTypeCount, autoGetReward);
            rewardFlyObjects.Add(reward);
        }
        FlyReward[] sorted = [.. rewardFlyObjects.OrderByDescending(reward => reward.SortPriority)];
        rewardFlyObjects.Clear();
        rewardFlyObjects.AddRange(sorted);
    }

    /// <param name="callback">All icons are there, and have grown if an advert has doubled them.</param>
    public virtual void OnShow(Action? callback) => PopInTurn(callback);

    public virtual Vector2 GetRewardLocalPosition(int index) => RewardLayout.PlaceOf(index, LaidOut.Count);

    /// <summary>An advert has doubled the rewards.</summary>
    /// <param name="isInBack">They were queued doubled: show the halves first, and don't call back.</param>
    public void DoubleNumberText(bool isInBack, Action? callback = null)
    {
        foreach (var reward in rewardFlyObjects)
        {
            if (isInBack) reward.RewardNum /= 2;
            else reward.DoubleNumberText();
        }
        hasToGrow |= isInBack;
        if (isInBack) return;
        Tween.Delay(Growing, () => hasToGrow = false, this);
        Tween.Delay(Doubling, () => callback?.Invoke(), this);
    }

    /// <summary>They go with the dark behind them, or they would stand on other words.</summary>
    public void HideAmounts()
    {
        foreach (var reward in LaidOut) reward.HideAmount();
    }

    /// <summary>Card packs are opened first, then the rest flies off, one after another. It ends when everything has arrived.</summary>
    /// <param name="stepAside">A form is about to open and needs the player's taps.</param>
    /// <param name="comeBack">It has closed, and the rest flies.</param>
    public IEnumerator ShowGetRewardAnim(Action stepAside, Action comeBack)
    {
        yield return OpenCardPacks(stepAside, comeBack);
        foreach (var reward in rewardFlyObjects.FindAll(reward => !reward.IsCardPack))
        {
            yield return WaitForTurnOf(reward);
            Launch(reward);
            yield return Wait.Seconds(PauseAfter(reward));
        }
        yield return Wait.Until(() => !flights.Exists(flight => flight.IsRunning));
        if (rewardFlyObjects.FindLast(reward => reward is BgOrTileFlyReward) is not { } theme) yield break;
        stepAside();
        yield return Present(theme);
    }

    /// <summary>Ready for another show. What a feature owns goes back to it untouched.</summary>
    public virtual void OnReset()
    {
        this.KillTweens();
        foreach (var flight in flights) flight.Stop();
        foreach (var reward in LaidOut) reward.Destroy();
        flights.Clear();
        rewardFlyObjects.Clear();
        (RewardTypeCount, GetRewardWorldPositionFunc, hasToGrow) = (0, null, false);
    }

    protected void PopInTurn(Action? callback)
    {
        var rewards = LaidOut;
        foreach (var (i, reward) in rewards.Index())
        {
            if (GetRewardWorldPositionFunc is { } place) reward.WorldPosition = place(i);
            else reward.Position = GetRewardLocalPosition(i);
            if (i == 0) reward.OnShow();
            else Tween.Delay(i * Stagger, reward.OnShow, this);
        }
        Tween.Delay(Math.Max(rewards.Count - 1, 0) * Stagger + LastPop, OnAllThere, this);
        var shown = onRewardAreaShow;
        onRewardAreaShow = null;
        shown?.Invoke();

        void OnAllThere()
        {
            if (hasToGrow) Tween.Delay(0.05f, OnAllThere, this);
            else callback?.Invoke();
        }
    }

    protected virtual FlyReward MakeFlyReward(TotalItemData item) => item.TotalItemType switch
    {
        TotalItemType.Coin => new CoinFlyReward(),
        TotalItemType.Life or TotalItemType.InfiniteLife => new LifeFlyReward(),
        TotalItemType.Star => new StarFlyReward(),
        TotalItemType.Item_BgID or TotalItemType.Item_TileID => new BgOrTileFlyReward(),
        TotalItemType.Gasoline => new GasolineFlyReward(),
        TotalItemType.PkItem => new PkItemFlyReward(),
        >= TotalItemType.CardPack1 and <= TotalItemType.CardPack5 => new CardPackFlyReward(),
        _ => new DefaultFlyReward(),
    };

    /// <summary>An icon that comes late has time to appear before it leaves.</summary>
    protected virtual IEnumerator WaitForTurnOf(FlyReward reward)
    {
        if (reward.Active || reward.IsLocked) yield break;
        if (GetRewardWorldPositionFunc == null) reward.Position = GetRewardLocalPosition(LaidOut.IndexOf(reward));
        reward.OnShow();
        yield return Wait.Seconds(Stagger);
    }

    protected virtual float PauseAfter(FlyReward reward) => reward is CoinFlyReward or LifeFlyReward or BgOrTileFlyReward ? 0.1f : 0.15f;

    /// <summary>Flights run on the reward layer, so they end even if the screen that holds this area closes.</summary>
    Steps Launch(FlyReward reward)
    {
        flights.Add(RewardManager.Instance.Layer.Run(Flight()));
        return flights[^1];

        IEnumerator Flight()
        {
            yield return reward.ShowGetRewardAnim(FlyTargets.Prepare(reward.RewardType));
        }
    }

    IEnumerator OpenCardPacks(Action stepAside, Action comeBack)
    {
        var packs = rewardFlyObjects.FindAll(reward => reward.IsCardPack);
        if (packs.Count == 0) yield break;
        var waiting = LaidOut.FindAll(reward => reward != packs[0]);
        foreach (var reward in waiting) reward.ScaleTo(0, Stagger);
        yield return Wait.Seconds(Stagger);
        stepAside();
        foreach (var pack in packs)
        {
            pack.KillTweens();
            pack.Scale = 1;
            var flight = Launch(pack);
            yield return Wait.Until(() => !flight.IsRunning);
        }
        GameManager.UI.HideUIForm("GetCardPackPanel");
        comeBack();
        waiting.RemoveAll(packs.Contains);
        if (waiting.Count == 0) yield break; // what follows comes before the dark has gone
        foreach (var reward in waiting) reward.ScaleTo(1, Stagger);
        yield return Wait.Seconds(Stagger);
    }

    /// <summary>A background or a set of tiles has a page of its own, and the show lasts until that is closed.</summary>
    IEnumerator Present(FlyReward theme)
    {
        const string Page = "GetBGOrTileItemPanel";
        if (!FormCatalog.Instance.Has(Page) || GameManager.UI.IsLoadingUIForm(Page)) yield break;
        var isClosed = false;
        GameManager.UI.ShowUIForm(Page, form =>
        {
            GameManager.Sound.PlayAudio(nameof(SoundType.SFX_ShowBGPanel));
            form.SetHideAction(() => isClosed = true);
            foreach (var reward in LaidOut) reward.Active = false;
        }, () => isClosed = true, theme);
        yield return Wait.Until(() => isClosed);
    }
}
