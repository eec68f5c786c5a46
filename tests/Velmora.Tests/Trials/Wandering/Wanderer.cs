using Velmora.Game.Activities;
using Velmora.Game.Decoration;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>
/// Plays the whole game through real taps, and knows no screen by heart: it plays the <see cref="Boards"/>, runs the map's
/// <see cref="Errands"/>, and anywhere else tries what it hasn't tried yet, until that brings nothing any more.
/// </summary>
sealed class Wanderer : IDisposable
{
    /// <summary>Taps on one screen that bring nothing, before the way out is taken.</summary>
    const int Patience = 8;

    /// <summary>A board that takes this many moves without a change of belongings is left.</summary>
    const int LongestGame = 300;

    static readonly string[] WaysOn = ["Claim", "Collect", "Play", "Start", "Free", "Cook", "Decorate", "Home", "Go", "Skip", "OK"];
    static readonly string[] WaysOut = ["Close", "close", "Quit", "quit", "Back", "Leave", "Cancel", "GiveUp", "Decline"];

    /// <summary>These would throw away what it has reached.</summary>
    static readonly string[] Shunned = ["DeleteAccount_Btn", "NewAccount"];

    readonly LevelGame game;
    readonly Habits habits;
    readonly Rng random;
    readonly Errands errands;
    readonly Dictionary<Node, int> tried = [];
    readonly Dictionary<Node, int> idleTaps = [];
    int stock, moves;
    bool playsOn, accepts, watches, wasIdle;

    public Wanderer(StageOptions options, Habits habits)
    {
        (game, this.habits, random) = (new(options), habits, new(options.Seed ?? 0));
        (Boards, errands) = (new(Driver, habits, random), new(habits, random));
    }

    public StageDriver Driver => game.Driver;

    public Boards Boards { get; }

    /// <summary>The form that the last step was taken on.</summary>
    public UIForm? Front { get; private set; }

    /// <summary>False: it stays on the map once its errands are done.</summary>
    public bool WantsToPlay { get; set; } = true;

    /// <summary>The last step found it on the map with nothing to do but to play.</summary>
    public bool IsIdle { get; private set; }

    /// <summary>The last things that it pressed, to tell how it came to a fault.</summary>
    public Queue<string> Trail { get; } = [];

    static PlayerDataComponent Player => GameManager.PlayerData;

    public void Dispose() => game.Dispose();

    /// <summary>Does one thing that the screen offers, or waits a moment.</summary>
    public void Step()
    {
        IsIdle = false;
        if (GameManager.Procedure.CurrentProcedure == null || GameManager.UI.GetUIGroup(UIFormType.PopupUI) == null)
        {
            Driver.Advance(0.2f);
            return;
        }
        var front = Sight.Front;
        if (front != Front) (accepts, watches) = (WantsToPlay && (wasIdle || random.Chance(0.2)), random.Chance(0.3));
        if (front != Front && Front is DavoZuzadPanel) playsOn = random.Chance(0.5);
        Front = front;
        if (front is DavoZuzadPanel) (wasIdle, moves) = (false, 0);
        else NoticeGains();
        if (moves++ < LongestGame && Boards.Move(front)) return;
        if (front is MapTopPanelManager map && LevelGame.IsOnMap && Sight.SpotOf(map.Find("LevelButton")!) != null) LeaveMap(map);
        else Explore(front ?? Driver.Stage.Root); // an advert is no form
        Driver.Advance(random.Float(0.3f, 0.6f));
    }

    /// <summary>A screen that gives or takes something is worth staying on.</summary>
    void NoticeGains()
    {
        var now = Purse.Count(_ => true);
        if (now == stock) return;
        (stock, moves) = (now, 0);
        idleTaps.Clear();
    }

    void LeaveMap(MapTopPanelManager map)
    {
        tried.Clear();
        idleTaps.Clear();
        (moves, wasIdle) = (0, false);
        if (errands.Next(map) is { } errand)
        {
            Press(errand);
            return;
        }
        IsIdle = wasIdle = true;
        if (!WantsToPlay) return;
        if (Player.LifeNum == 0 && random.Chance(0.5)) Driver.Stage.Clock.Skip(TimeSpan.FromMinutes(30));
        Press(map.Find("LevelButton")!);
    }

    void Explore(Node front)
    {
        var choices = Sight.Pressables().Where(node => IsWanted(node, front)).ToList();
        if (choices.Count == 0 && front is MapTopPanelManager or DavoZuzadPanel or not UIForm)
        {
            FollowHand();
            return;
        }
        if (!choices.Exists(node => node is DelayButton) && random.Chance(0.5) && FollowHand()) return;
        var idle = idleTaps[front] = idleTaps.GetValueOrDefault(front) + 1;
        if (idle > Patience && idle % 3 == 0) Driver.Escape();
        else if (choices.Count > 0) Press(choices.MaxBy(node => Appeal(node, front, isTired: idle > Patience) * random.Float(0.3f, 1))!);
    }

    /// <summary>A guide's hand shows where to tap.</summary>
    bool FollowHand()
    {
        if (GameManager.UI.GetUIGroup(UIFormType.GuideUI)?.CurrentUIForm is not { ActiveInTree: true } guide) return false;
        Driver.Tap(guide.Find<GuideHand>() is { ActiveInTree: true } hand ? hand.CanvasPosition : new(0, 800));
        return true;
    }

    bool IsWanted(Node node, Node front)
    {
        if (node is DebuggerTrigger or GlobalMaskPanel or TextField || Shunned.Contains(node.Name)) return false;
        // the map and the level aren't explored while they are busy, but a guide may have lifted one of their buttons
        if (front is MapTopPanelManager or DavoZuzadPanel && node.IsBelow(front) && !HasGuide) return false;
        if (node.SelfAndAncestors().Any(above => above is SceneForm) && front is MapTopPanelManager) return false;
        // many screens invite to the next level: who always accepted would never see the map again
        if (front is LevelPlayMenu && node.Name == "Play" && GameManager.Scene.SceneType == SceneType.Map && !accepts) return false;
        if (habits.IsRash) return true;
        if (front is BoostPurchaseMenu && Sight.ShowsPrice(node)) return false;
        if (front is StoreSheet) return node.Name != "Pay";
        if (front is ShopBuyItemPanel && node.Name == "Continue") return playsOn && Player.CoinNum >= ((PriceButton)node).Price;
        if (front is ShopBuyItemPanel && node.Name == "Watch") return playsOn && watches;
        if (node is AdvertButton) return watches;
        if (node is CommonBuyButton || node.SelfAndAncestors().Any(above => above is CoinBarManager)) return random.Chance(0.05);
        if (!Sight.ShowsPrice(node)) return true;
        if (Trial.RoomOf(front) is "Duel" or "CalendarChallenge") return Player.CoinNum > habits.KeptCoins / 2; // a fee
        return front is SkillPropPurchaseMenu ? habits.IsRich : habits.AffordsLuxury;
    }

    static bool HasGuide => GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI));

    float Appeal(Node node, Node front, bool isTired)
    {
        var appeal = node switch
        {
            _ when WaysOut.Any(node.Name.Contains) => isTired ? 20 : 0.4f,
            _ when front is ShopBuyItemPanel or LevelPlayMenu or GameWellDonePanel => node.Name switch
            {
                "Continue" or "Play" or "Home" => 20,
                "Multiply" or "Watch" => random.Chance(0.1) ? 100 : 0,
                _ => random.Chance(habits.IsRash ? 0.1 : 0.02) ? 100 : 0.1f,
            },
            _ when front is ChangeImagePanel or BuyBGPanel or SkillPropPurchaseMenu && habits.IsRich && Sight.ShowsCoin(node) => 20,
            _ when random.Chance(0.02) => 100, // curiosity
            _ when WaysOn.Any(node.Name.Contains) => 8,
            CandyButton => 2,
            DelayButton => 1,
            _ => 0.3f,
        };
        return appeal / (1 + 2 * tried.GetValueOrDefault(node));
    }

    void Press(Node node)
    {
        if (Sight.SpotOf(node) is not { } place) return;
        tried[node] = tried.GetValueOrDefault(node) + 1;
        Trail.Enqueue($"{node.SelfAndAncestors().OfType<UIForm>().FirstOrDefault()?.Name}.{node.Name}");
        if (Trail.Count > 12) Trail.Dequeue();
        Driver.Tap(place);
    }
}
