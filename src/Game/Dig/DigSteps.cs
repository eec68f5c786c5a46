using static Velmora.Game.Frame.ProcessType;

namespace Velmora.Game.Dig;

/// <summary>The dig's turns on the map. Each is queued right behind the step that asked the manager.</summary>
public static class DigSteps
{
    const string ReturnsToSkipKey = "HiddenTempleNextAutoShowBackTime", EndNotice = nameof(HiddenTempleEndMenu);
    const int ReturnsBetweenShows = 3;

    static HiddenTempleManager Manager => HiddenTempleManager.Instance;

    static int Pickaxes => HiddenTempleManager.PlayerData.PickaxeNum;

    static int ReturnsToSkip
    {
        get => GameManager.DataNode.GetData(ReturnsToSkipKey, 0);
        set => GameManager.DataNode.SetData(ReturnsToSkipKey, value);
    }

    /// <summary>Whichever step leads here, it ends when the screen closes.</summary>
    public static void OpenScreen() => GameManager.UI.ShowUIForm(nameof(HiddenTempleMainMenu), _ => MapSteps.HideMask(), OnScreenClosed);

    internal static void QueueStart()
    {
        // this return doesn't count: who leaves the screen with the pack's pickaxes isn't sent back in
        if (!MapSteps.IsColdStart) ReturnsToSkip = 1;
        QueuePopup(ShowHiddenTempleStartProcess, nameof(HiddenTempleStartMenu));
    }

    /// <summary>It counts as shown once it is: who starts a level from an earlier page meets it later that day.</summary>
    internal static void QueueLastChance() => QueuePopup(
        ShowHiddenTempleLastChance, nameof(HiddenTempleLastChanceMenu),
        shown: () => HiddenTempleManager.PlayerData.TodayShowedLastChanceMenu = true);

    /// <summary>With many pickaxes the screen opens by itself, at every fourth return from a level.</summary>
    internal static void QueueScreenIfMuchWaits()
    {
        if (Pickaxes < DigPlayerData.CanAutoShowMenuPickaxeNum || ReturnsToSkip > 0)
        {
            ReturnsToSkip--;
            return;
        }
        ReturnsToSkip = ReturnsBetweenShows;
        MapSteps.QueueNext(ShowHiddenTempleLastChance, OpenScreen);
    }

    internal static void QueueEnd()
    {
        // who is digging may go on: the screen ends the run when it closes
        if (GameManager.UI.HasUIForm(nameof(HiddenTempleMainMenu))) return;
        if (GameManager.Process.CurrentProcessName == null) EndOrLetSpend();
        else if (!GameManager.Process.IsContainProcess(ShowHiddenTempleEndProcess))
            MapSteps.QueueNext(ShowHiddenTempleEndProcess, EndOrLetSpend);
    }

    /// <summary>It takes over whichever step has led to the screen. What left chests held follows it.</summary>
    internal static void ShowEndNotice() => GameManager.UI.ShowUIForm(EndNotice, notice =>
    {
        notice.SetHideAction(() =>
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, EndSteps));
        MapSteps.HideMask();
    }, EndSteps);

    internal static void OnScreenClosed()
    {
        if (Pickaxes < DigPlayerData.CanAutoShowMenuPickaxeNum) ReturnsToSkip = 0;
        if (!GameManager.UI.HasUIForm(EndNotice) && !GameManager.UI.IsLoadingUIForm(EndNotice)) EndSteps();
    }

    /// <summary>The latest of an arrival first: the end of one may begin a later one at once, which must go on.</summary>
    static void EndSteps()
    {
        MapSteps.End(ShowHiddenTempleLastChance);
        MapSteps.End(ShowHiddenTempleStartProcess);
        MapSteps.End(ShowHiddenTempleEndProcess);
    }

    static void EndOrLetSpend()
    {
        if (!Manager.CheckActivityHasStarted()) MapSteps.End(ShowHiddenTempleEndProcess);
        else if (Manager.IsAllDone || Pickaxes < 1) Manager.EndActivity();
        else OpenScreen();
    }

    static void QueuePopup(ProcessType step, string form, Action? shown = null) =>
        MapSteps.QueueNext(step, () => MapSteps.Show(step, form, shown: shown));
}
