/*
 * Shows the duel's panels at chosen scores. Arrive reaches the map and gives the player a name and
 * coins, Begin adds a running duel against a fixed rival, and Open shows a panel over it. Search
 * goes the player's own way instead, through the greeting and its button. The duel is one shared
 * model, so scores are set before a panel or a level reads them.
 */
using Velmora.Game.Duel;

namespace Velmora.Album.Pages;

/// <summary>A duel, from Zuri's greeting to its three ends.</summary>
public sealed class DuelPages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("duel-greeting", driver => Arrive(driver, nameof(PkGameStartPanel))) { Seconds = 4 },
        new("duel-reel", Search) { Seconds = 2.1f },
        new("duel-found", Search) { Seconds = 11 },
        new("duel-intro", driver => Open(driver, nameof(PkReadyGoPanel), 20, 15)) { Seconds = 1.2f },
        new("duel-taunt", driver => Open(driver, nameof(PkGameShowPkScorePanel), 20, 25, Taunt.StillBehind)) { Seconds = 2.5f },
        new("duel-won", driver => Open(driver, nameof(PkGameWinPanel), 45, 32)) { Seconds = 1.2f },
        new("duel-drawn", driver => Open(driver, nameof(PkGameDeucePanel), 30, 30)),
        new("duel-lost", driver => Open(driver, nameof(PkGameFailPanel), 12, 40)),
        new("duel-lost-at-last", driver =>
        {
            Begin(driver, 12, 40);
            // Skips exactly the time left of the duel weekend, so the panel opens at its very end.
            driver.Stage.Clock.Skip(DuelWeekend.EndOf(driver.Stage.Clock.Now) - driver.Stage.Clock.Now);
            GameManager.UI.ShowUIForm(nameof(PkGameFailPanel));
        }),
        new("duel-rules", driver => Arrive(driver, nameof(PkRulesPanel))) { Seconds = 2 },
        new("duel-quit", driver =>
        {
            Open(driver, nameof(PkGameQuitPanel), 14, 9);
            driver.Advance(0.5f);
            // The panel has to be open before it can take its data, hence the half second before
            // this; the callback does nothing.
            GameManager.UI.GetUIForm<PkGameQuitPanel>()!.SetData(10, () => { });
        }),
        new("duel-level", driver =>
        {
            Begin(driver, 14, 9);
            // The loss is entered before the level starts, and the page then waits until the
            // reward panel stands in the stage's tree.
            Duel.Lose();
            ProcedureUtil.ProcedureMapToGame();
            driver.AdvanceUntil(() => driver.Stage.Root.Find<PkStartGameRewardPanel>() != null);
        }),
        new("duel-flags", driver =>
        {
            Begin(driver, 14, 9);
            // Win returns the amount, which is queued as the reward before the panel that shows
            // the queue is opened.
            RewardManager.Instance.AddNeedGetReward(TotalItemData.Pk, Duel.Win());
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.PkGameRewardPanel, autoGetReward: false, null);
        }) { Seconds = 2 },
        new("duel-pause", driver =>
        {
            Begin(driver, 14, 9);
            ProcedureUtil.ProcedureMapToGame();
            driver.Advance(9);
            GameManager.UI.ShowUIForm(nameof(TotalGamePausePanel));
        }),
    ];

    static PkGameModel Duel => PkGameModel.Instance;

    static void Arrive(StageDriver driver, string? form = null)
    {
        ReachMap(driver);
        GameManager.PlayerData.PlayerName = "Marigold";
        GameManager.PlayerData.AddItemNum(TotalItemData.Coin, 900);
        if (form != null) GameManager.UI.ShowUIForm(form);
    }

    static void Search(StageDriver driver)
    {
        Arrive(driver, nameof(PkGameStartPanel));
        // The greeting gets four seconds before its button is tapped.
        driver.Advance(4);
        driver.Tap("Start");
    }

    /// <summary>
    /// The order counts: the duel is entered, the scores are written into its data, and only then
    /// does it begin. For 14 and 9 the player leads by five.
    /// </summary>
    static void Begin(StageDriver driver, int own, int rival)
    {
        Arrive(driver);
        Duel.Enter();
        (Duel.Data.SelfItemNum, Duel.Data.TargetPlayerPkData) = (own, new("Anders", 6, rival));
        Duel.Begin();
        // Comes after the scores are in place, so the recorded old score is the one given here; a
        // page's Win or Lose follows later.
        Duel.RecordOldSorce();
    }

    static void Open(StageDriver driver, string form, int own, int rival, object? userData = null)
    {
        Begin(driver, own, rival);
        GameManager.UI.ShowUIForm(form, userData: userData);
    }
}
