/*
 * Builds the pages of the goals, the wheel, the day's gift and the season pass as ids paired with
 * lambdas, so the game isn't touched until a lambda gets its driver. Arrive brings the player to
 * the map with fixed progress, and Open and OpenPass build on it by showing one form. The goals
 * guide alone goes round Arrive, as it has to stop inside the start sequence. The state lives in
 * shared singletons, so a page sets its values before it shows the form that is to open with them.
 */
using Velmora.Game.Activities;
using Velmora.Game.Ads;
using Velmora.Game.LoginGift;
using Velmora.Game.Objectives;
using Velmora.Game.TilePass;
using Velmora.Game.Turntable;

namespace Velmora.Album.Pages;

/// <summary>The reasons to come back: goals, the season pass, the wheel, the day's gift.</summary>
public sealed class DailyPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("daily-map", driver => Arrive(driver, fuel: 15)),
        new("daily-goals-guide", driver =>
        {
            // The level is set before StartGame, so the start runs as for a player who has just
            // reached the unlock level.
            GameManager.PlayerData.NowLevel = Constant.Objective.UnlockLevel;
            GameManager.StartGame();
            driver.PassMapSteps(until: ProcessType.ShowObjectiveGuide);
            driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(CommonGuideMenu)));
        }),
        new("daily-goals", driver => Open(driver, nameof(ObjectivePanel))),
        new("daily-goals-seal", driver => Open(driver, nameof(ObjectivePanel), "AllTime", "Claim")) { Seconds = 0.5f },
        new("daily-wheel", driver => Open(driver, nameof(NormalTurntable))),
        new("daily-wheel-turning", driver => Open(driver, nameof(NormalTurntable), "FreeSpin")),
        new("daily-wheel-landed", driver => Open(driver, nameof(NormalTurntable), "FreeSpin")) { Seconds = 7.35f },
        new("daily-wheel-chest", driver => Open(driver, nameof(NormalTurntable), "FreeSpin")) { Seconds = 10.8f },
        new("daily-wheel-prize", driver => Open(driver, nameof(NormalTurntable), "FreeSpin")) { Seconds = 13.5f },
        new("daily-gift", driver => Open(driver, nameof(LoginGiftPanel))),
        new("daily-coins", driver => Open(driver, nameof(WatchDaliyCoinAdsPanel))),
        new("daily-pass-start", driver => Open(driver, nameof(TilePassStartMenu))),
        new("daily-pass-guide", driver => OpenPass(driver, fuel: 0, isGuided: false)),
        new("daily-pass-flight", driver => OpenPass(driver, fuel: 40)) { Seconds = 4.2f },
        new("daily-pass-route", driver =>
        {
            OpenPass(driver, fuel: 15);
            // The menu gets five seconds before the first tap, and the second reward is tapped 1.5
            // seconds after the first.
            driver.Advance(5);
            driver.Tap("Free1");
            driver.Advance(1.5f);
            driver.Tap("Vip3");
        }),
        new("daily-pass-claimed", driver =>
        {
            OpenPass(driver, fuel: 15);
            driver.Advance(5);
            driver.Tap("ClaimAll");
            driver.Advance(2);
            // This taps a point, not a named node, two seconds after the claim.
            driver.Tap(Vector2.Zero);
        }) { Seconds = 1.5f },
        new("daily-pass-rules", driver => Open(driver, nameof(TilePassRules))) { Seconds = 1.5f },
        new("daily-pass-offer", driver => Open(driver, nameof(TilePassActivateMenu))),
        new("daily-pass-upgrade", driver =>
        {
            Arrive(driver);
            // Set before the form is shown, so the menu opens for a player who already holds the
            // first tier.
            TilePassModel.Instance.IsVIP = true;
            GameManager.UI.ShowUIForm(nameof(TilePassActivateMenu));
        }),
        new("daily-pass-unlocked", driver =>
        {
            OpenPass(driver, fuel: 0);
            TilePassModel.Instance.IsVIP = TilePassModel.Instance.IsSuperVIP = true;
            GameManager.UI.ShowUIForm(nameof(TilePassVIPUnlockMenu));
        }) { Seconds = 2 },
        new("daily-pass-last-chance", driver => Open(driver, nameof(TilePassLastChanceMenu))),
        new("daily-pass-sure", driver => Open(driver, nameof(TilePassEnsureMenu))),
        new("daily-pass-end", driver => Open(driver, nameof(TilePassEndMenu))),
    ];

    /// <summary>
    /// The map is reached at level 10, and only then does the level rise to 34, so what opens later
    /// sees the higher one. The refresh comes after all the data is written, and one second passes
    /// for the map to take it in.
    /// </summary>
    static void Arrive(StageDriver driver, int fuel = 0)
    {
        GameManager.PlayerData.NowLevel = 10;
        ReachMap(driver);
        GameManager.PlayerData.NowLevel = 34;
        GameManager.PlayerData.AccumulatedLoginDays = 2;
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Pass_Levels, 4);
        GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Clear_Tiles, 620);
        SeasonPass.Join();
        TilePassModel.Instance.TotalTargetNum = fuel;
        driver.FillAdverts();
        GameManager.UI.RefreshUIByFirebaseLogin();
        driver.Advance(1);
    }

    /// <summary>
    /// Each tap comes one second after the form or the previous tap, and no time passes after the
    /// last. With "AllTime", "Claim" the taps fall at one and two seconds.
    /// </summary>
    static void Open(StageDriver driver, string form, params string[] taps)
    {
        Arrive(driver);
        GameManager.UI.ShowUIForm(form);
        foreach (var name in taps)
        {
            driver.Advance(1);
            driver.Tap(name);
        }
    }

    /// <summary>
    /// The fuel goes in through Arrive, and the guide flag is written before the menu is shown;
    /// false leaves the guide still to come.
    /// </summary>
    static void OpenPass(StageDriver driver, int fuel, bool isGuided = true)
    {
        Arrive(driver, fuel);
        TilePassModel.Instance.ShowedGuide = isGuided;
        GameManager.UI.ShowUIForm(nameof(TilePassMainMenu));
    }
}
