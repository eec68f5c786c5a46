using Velmora.Game.Ads;
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Album.Pages;

/// <summary>Into a level and out again. What activities add is made up.</summary>
public sealed class LevelFlowPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("flow-menu", driver => Menu(driver, 12)),
        new("flow-menu-unlock", driver => Menu(driver, 10)) { Seconds = 2 },
        new("flow-menu-hard", driver => Menu(driver, 30, new()
        {
            Tag = new(TokenKind.MergeEnergy, 3, IsFirstTry: true, "Halloween"),
        })),
        new("flow-menu-superhard", driver => Menu(driver, 60, new()
        {
            Tag = new(TokenKind.KitchenChefHat, 1, IsFirstTry: false), PickaxeStreak = Streak,
        })),
        new("flow-menu-race-start", driver => Menu(driver, 52, new() { Banner = Race })),
        new("flow-menu-race", driver =>
        {
            Menu(driver, 52, new() { Banner = Race });
            driver.Advance(1);
            driver.Tap("StartRace");
        }),
        new("flow-menu-advert", driver => Menu(driver, 34, hasAdverts: true)),
        new("flow-tags", Tags),
        new("flow-boosters", driver =>
        {
            Menu(driver, 12);
            GameManager.UI.ShowUIForm(nameof(BoostDescriptionMenuManager));
        }),
        new("flow-roulette", driver => Over(driver, 34, nameof(AdShowBoostPanel), TotalItemType.FireworkBoost)) { Seconds = 0.38f },
        new("flow-victory-whirl", driver => Win(driver, 12, nameof(GameWinPanel))) { Seconds = 0.72f },
        new("flow-victory", driver => Win(driver, 12, nameof(GameWinPanel))) { Seconds = 2.55f },
        new("flow-welldone-leap", driver => Win(driver, 3, nameof(GameWellDonePanel))) { Seconds = 2.05f },
        new("flow-welldone-advert", driver => Win(driver, 31, nameof(GameWellDonePanel), hasAdverts: true)) { Seconds = 4 },
        new("flow-welldone-hard", driver => Win(driver, 35, nameof(GameWellDonePanel), new()
        {
            Tokens =
            [
                new(TokenKind.MergeEnergy, "TotalItemAtlas[MergeEnergyBox]", 1, 3),
                new(TokenKind.HiddenTemplePickaxe, "TotalItemAtlas[Pickaxe]", 2),
            ],
            WinStreak = 4,
        })) { Seconds = 4 },
        new("flow-welldone-superhard", driver =>
        {
            Win(driver, 60, nameof(GameWellDonePanel));
            driver.Advance(4);
            driver.Tap("Present");
        }),
        new("flow-welldone-gift", driver => Win(driver, 4, nameof(GameWellDonePanel))) { Seconds = 4.8f },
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

    static PickaxeStreak Streak => new(3, 3, () => { });

    static LevelBannerOffer Race => new(LevelBannerType.BalloonRiseBanner, () => new LevelBanner_BalloonRise());

    static void Menu(StageDriver driver, int level, Guest? guest = null, bool hasAdverts = false)
    {
        ReachMap(driver);
        LevelGuests.Invite(guest ?? new());
        GameManager.PlayerData.NowLevel = level;
        if (level == 30) GameManager.PlayerData.AddInfiniteBoostTime(TotalItemType.FireworkBoost, 30);
        if (level > 31) GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
        if (hasAdverts) driver.FillAdverts();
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
        var inTurns = new ObjectSwitchAnim { Y = -400, Children = [.. offers[^2..].Select(offer => new LevelTag(offer))] };
        driver.Stage.Root.Add(new Backdrop { Children = [.. tags, inTurns] });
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

    static void Win(StageDriver driver, int level, string form, Guest? guest = null, bool hasAdverts = false)
    {
        var panel = PuzzlePages.Open(driver, level);
        driver.Stage.Settings.SetInt($"PlayerData.LevelFailTime{level}", 0);
        LevelGuests.Invite(guest ?? new());
        foreach (var token in guest?.Tokens ?? []) LevelGuests.Invite(new TokenGiver(token));
        if (hasAdverts) driver.FillAdverts();
        if (level == 60) GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Clear_Tiles, 5000);
        panel.CheckWin(isForce: true);
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm(form));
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

        public WinToken[] Tokens { get; init; } = [];
    }

    sealed class TokenGiver(WinToken token) : ILevelGuest
    {
        public WinToken TokenOf(int hardness) => token;
    }
}
