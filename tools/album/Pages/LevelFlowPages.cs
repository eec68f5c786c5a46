using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Album.Pages;

/// <summary>Into a level and out again. What activities add is made up.</summary>
public sealed class LevelFlowPages : AlbumPages
{
    static readonly ObjectiveData Goal = new()
    {
        Type = ObjectiveType.Clear_Tiles, TargetNum = 500, RewardType = TotalItemType.Coin, RewardNum = 120,
    };

    public override IEnumerable<Page> Pages =>
    [
        new("flow-menu", driver => Menu(driver, 12)),
        new("flow-menu-unlock", driver => Menu(driver, 10)) { Seconds = 2 },
        new("flow-menu-hard", driver => Menu(driver, 30, new()
        {
            Tag = new(TokenKind.MergeEnergy, 3, IsFirstTry: true, "Halloween"), Banner = Objective(320),
        })),
        new("flow-menu-superhard", driver => Menu(driver, FirstOf(driver, hardness: 2), new()
        {
            Tag = new(TokenKind.KitchenChefHat, 1, IsFirstTry: false), Banner = Objective(500), PickaxeStreak = Streak,
        })),
        new("flow-menu-race-start", driver => Menu(driver, 52, new() { Banner = Race })),
        new("flow-menu-race", driver =>
        {
            Menu(driver, 52, new() { Banner = Race });
            driver.Advance(1);
            driver.Tap("StartRace");
        }),
        new("flow-tags", Tags),
        new("flow-retry", driver => Over(driver, 12, nameof(LevelPlayMenu), LevelPlayType.Retry)),
        new("flow-buy-booster", driver =>
        {
            Menu(driver, 31);
            GameManager.UI.ShowUIForm(nameof(BoostPurchaseMenu), userData: TotalItemData.FireworkBoost);
        }),
        new("flow-lose-general", driver => Over(driver, 12, nameof(GameLoseLifePanel))),
        new("flow-lose-life", driver => SecondWarning(driver, 12)),
        new("flow-lose-stars", driver => SecondWarning(driver, 30)),
        new("flow-lose-pickaxes", driver => SecondWarning(driver, 12, new() { PickaxeStreak = Streak })),
        new("flow-lose-duel", driver =>
        {
            Over(driver, 12, nameof(TotalGamePausePanel));
            GameManager.UI.GetUIForm<TotalGamePausePanel>()!.ShowPkSorce(own: 14, rival: 9);
        }),
        new("flow-guide-ok", driver =>
        {
            ReachMap(driver);
            CommonGuideMenu.Show(new Guide("Game.Guide rack", driver.Find("LevelButton")) { HasOkButton = true });
        }),
        new("flow-guide-finger", driver =>
        {
            ReachMap(driver);
            FingerGuideMenu.Show(new Guide("Element.Try", driver.Find("LevelButton")));
        }) { Seconds = 3.5f },
    ];

    static PickaxeStreak Streak => new(3, 5, () => { }, () => { });

    static LevelBannerOffer Race => new(LevelBannerType.BalloonRiseBanner, () => new LevelBanner_BalloonRise());

    static LevelBannerOffer Objective(int progress) => new(
        LevelBannerType.ObjectiveLevelBanner,
        () => new LevelBanner_Objective(() => new(Goal, true, progress, "Clear 500 tiles", () => { })));

    static int FirstOf(StageDriver driver, int hardness)
    {
        ReachMap(driver);
        return Enumerable.Range(1, 200).First(level => DTLevelUtil.GetLevelHard(level) == hardness);
    }

    static void Menu(StageDriver driver, int level, Guest? guest = null)
    {
        if (GameManager.Procedure.CurrentProcedure == null) ReachMap(driver);
        LevelGuests.Invite(guest ?? new());
        GameManager.PlayerData.NowLevel = level;
        if (level == 30) GameManager.PlayerData.AddInfiniteBoostTime(TotalItemType.FireworkBoost, 30);
        if (level > 31) GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
        LevelPlayMenu.Open();
        driver.Advance(0.2f);
    }

    static void Tags(StageDriver driver)
    {
        ReachMap(driver);
        string[] themes = ["Halloween", "Christmas", "StPatricks", "LoveGiftBattle", "DigTreasure", "Cinderella"];
        LevelTagOffer[] offers =
        [
            .. themes.Select(theme => new LevelTagOffer(TokenKind.MergeEnergy, 3, IsFirstTry: true, theme)),
            new(TokenKind.KitchenChefHat, 3, IsFirstTry: true), new(TokenKind.HarvestKitchenChefHat, 1, IsFirstTry: false),
        ];
        Node[] tags =
        [
            .. Row(500, 250, offers[..4], offer => new LevelTag(offer)), .. Row(50, 250, offers[4..], offer => new LevelTag(offer)),
        ];
        driver.Stage.Root.Add(new Backdrop { Children = tags });
    }

    static void Over(StageDriver driver, int level, string form, object? data = null, Guest? guest = null)
    {
        var panel = PuzzlePages.Open(driver, level);
        LevelGuests.Invite(guest ?? new());
        for (var i = 0; i < 4; i++)
        {
            panel.Play.Absorb();
            driver.Advance(1);
        }
        GameManager.UI.ShowUIForm(form, userData: data);
        driver.Advance(0.6f);
    }

    static void SecondWarning(StageDriver driver, int level, Guest? guest = null)
    {
        Over(driver, level, nameof(GameLoseLifePanel), guest: guest);
        driver.Tap("Quit");
    }

    sealed class Guest : ILevelGuest
    {
        public LevelTagOffer? Tag { get; init; }

        public LevelBannerOffer? Banner { get; init; }

        public PickaxeStreak? PickaxeStreak { get; init; }

        public int? WinStreak { get; init; }

        public FinishedObjective? FinishedObjective { get; init; }

        public WinToken? Token { get; init; }

        public WinToken? TokenOf(int hardness) => Token;
    }
}
