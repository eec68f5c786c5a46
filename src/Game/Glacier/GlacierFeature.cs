/*
 * Links the glacier quest to the level flow, the map and the picture store. Quest state lives in
 * GlacierQuestTaskManager; this class asks it whether the quest's menu should step in after a
 * level.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Glacier;

/// <summary>Seven wins in a row across the ice: see <see cref="GlacierQuestTaskManager"/>.</summary>
sealed class GlacierFeature : Feature, ILevelGuest
{
    public override DeveloperSection DeveloperRows => new("Glacier quest",
    [
        DeveloperTools.Opener("Glacier: a win", () => Try(Quest.OnGameWin)),
        DeveloperTools.Opener("Glacier: a loss", () => Try(Quest.OnGameFail)),
    ]);

    static GlacierQuestTaskManager Quest => GlacierQuestTaskManager.Instance;

    static bool IsRunning => Quest.ActivityState == GlacierQuestState.Open;

    public IEnumerable<BaseGameFailPanel> MakeLosePages() => [new GlacierQuestLosePanel()];

    public bool TakesTurnAfterWin(Action goOn)
    {
        // False leaves goOn uncalled, so the caller has to carry on; true passes it to the menu.
        // An unclaimed reward also earns a turn, even when the quest is no longer open.
        if (!GameManager.Network.IsOnline || !(IsRunning || Quest.IsCanClaimedReward)) return false;
        GlacierQuestMenu.ShowOverLevel(goOn);
        return true;
    }

    public override void OnLevelLost() => Quest.OnGameFail();

    public bool TakesOverLoss(Action leaveForMap)
    {
        if (!Quest.HasFallToShow) return false;
        GlacierQuestMenu.ShowOverLevel(leaveForMap);
        return true;
    }

    public override IEnumerable<MapButtonForm> MakeEntrances() => [new GlacierQuestEntrance()];

    public override void AddPictures()
    {
        IceFloeArt.Register();
        PolarNightArt.Register();
    }

    static void Try(Action step)
    {
        // Without an open quest, neither the step nor the menu runs.
        if (!IsRunning) return;
        step();
        GameManager.UI.ShowUIForm(nameof(GlacierQuestMenu));
    }
}
