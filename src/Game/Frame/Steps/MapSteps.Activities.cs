/*
 * Decides, one map step at a time, whether a timed activity has something to show: league,
 * calendar, glacier quest, gold collection, tile pass, balloon race or endless chest. A method
 * checks level, time, connection or the activity's own flags, then calls End with its step or
 * hands a form to Show. On a few paths a button or a manager takes over, and the method itself
 * does neither. The flags link the steps: what a start step records is read by the end step, and
 * the reset step waits until the end has been shown.
 */
namespace Velmora.Game;

// the timed activities: their beginnings, results and ends
partial class MapSteps
{
    /// <summary>An activity that wants a popup queues a step of its own right behind this one.</summary>
    static void RunPhase(ProcessType step, Action phase)
    {
        // The phase comes before End, so that a step it queues is already waiting when this one
        // gives way.
        phase();
        End(step);
    }

    void WelcomeToLeague()
    {
        var league = GameManager.Task.PersonRankManager;
        // Asked for its effect alone, since the answer is dropped; TaskState must be read after
        // it.
        league?.CheckIsOpen();
        // A missing manager fails the pattern too, so below this check league can't be null.
        if (!IsOnline || league is not { TaskState: PersonRankState.None, HasShownTodayWelcome: false }
            || NowLevel < Constant.GameConfig.UnlockPersonRankGameLevel || !Outside.Network.IsReachable)
        {
            End(ProcessType.PersonRankStart);
            return;
        }
        // Marked before the form is asked for, so a form that fails to open isn't tried again
        // while the mark stands.
        league.HasShownTodayWelcome = true;
        Show(ProcessType.PersonRankStart, "PersonRankWelcomeMenu", endsStep: true);
        GameManager.Firebase.RecordMessageByEvent("PersonRank_Start");
    }

    void ShowLeagueResult()
    {
        var league = GameManager.Task.PersonRankManager;
        // With no manager the comparison is null != true, which holds, so the step ends.
        // CheckIsOpen also has to run before TaskState is looked at.
        if (league?.CheckIsOpen() != true || league.TaskState != PersonRankState.Finished || !IsOnline) End(ProcessType.PersonRankFinish);
        else Show(ProcessType.PersonRankFinish, "PersonRankFinishedMenu", endsStep: true);
    }

    void AskForLeagueName()
    {
        var league = GameManager.Task.PersonRankManager;
        // Only a running league asks, and only until RecordSetPlayerName says that a name has been
        // set.
        if (league?.CheckIsOpen() != true || league.TaskState != PersonRankState.Playing || GameManager.PlayerData.RecordSetPlayerName || !Outside.Network.IsReachable)
        {
            End(ProcessType.ShowPersonRankChangeName);
            return;
        }
        Show(ProcessType.ShowPersonRankChangeName, "PersonRankMenu", endsStep: true);
        GameManager.Firebase.RecordMessageByEvent("PersonRank_NamingGuide");
    }

    void ShowCalendar()
    {
        var calendar = GameManager.Task.CalendarChallengeManager;
        // Either reason is enough: an animation still to be shown or a failed date on record. A
        // missing manager matches neither pattern, and the step ends.
        if (calendar is { NeedToShowAnim: true } or { LastFailDate: not null }) Show(ProcessType.ShowCalendarChallengeMenu, "CalendarChallengeMenu", endsStep: true);
        else End(ProcessType.ShowCalendarChallengeMenu);
    }

    void GuideToCalendar()
    {
        // Comparing with false rather than negating makes a missing manager count as not due: null
        // == false is false.
        var isDue = NowLevel >= Constant.GameConfig.UnlockCalendarChallengeLevel && GameManager.Task.CalendarChallengeManager?.HasShowedCalendarChallengeGuide == false;
        if (!isDue || Hud?.calendarChallengeEntranceBtn is not { } button)
        {
            End(ProcessType.ShowCalendarChallengeGuide);
            return;
        }
        // From here the guide on the button has the lead; this method doesn't end the step on this
        // path.
        HideMask();
        button.ShowGuide();
    }

    void ShowGlacierQuest()
    {
        // Ends the step only when there is no manager or the quest isn't complete. After a true
        // answer the step is left open here.
        if (GameManager.Task.GlacierQuestTaskManager?.CheckIsComplete() != true) End(ProcessType.GlacierQuest);
    }

    void StartGoldCollection()
    {
        const ProcessType step = ProcessType.ShowGoldCollectionStartPanel;
        var gold = GoldCollectionModel.Instance;
        if (gold.ShowedFirstMenu || NowLevel < Constant.GameConfig.UnlockGoldCollectionLevel)
        {
            End(step);
            return;
        }
        // The button is refreshed before CurrentIndex is read, so a change made by the refresh
        // counts in the check below.
        Hud?.goldCollectionEntrance?.Refresh();
        if (gold.CurrentIndex == 0)
        {
            End(step);
            return;
        }
        Show(step, "GoldCollectionStartPanel", endsStep: true, shown: () =>
        {
            // these levels introduce something new, and gold on top would be too much
            if (NowLevel is not (Constant.GameConfig.UnlockElementIceLevel or Constant.GameConfig.UnlockElementGlueLevel or Constant.GameConfig.UnlockElementFireworksLevel))
                GameManager.DataTable.Get<DTLevelID>().SetAsSpecialGoldTile(NowLevel);
            // Set in the callback and not before Show, so the panel stays due as long as it hasn't
            // been shown.
            gold.ShowedFirstMenu = true;
            GameManager.Firebase.RecordMessageByEvent("Lucky_Collect_Activity_Open");
        });
    }

    void EndGoldCollection()
    {
        var gold = GoldCollectionModel.Instance;
        // Over means all tasks done or time run out, whichever comes first. Without a manager the
        // clock alone decides.
        var isOver = GameManager.Task.GoldCollectionTaskManager?.CheckAllTaskComplete() == true || HasPassed(gold.EndTime);
        if (gold.ShowedLastMenu || gold.CurrentIndex < 1 || !isOver) End(ProcessType.ShowGoldCollectionEndPanel);
        else Show(ProcessType.ShowGoldCollectionEndPanel, "GoldCollectionEndPanel", endsStep: true, shown: () => gold.ShowedLastMenu = true);
    }

    void ResetGoldCollection()
    {
        var gold = GoldCollectionModel.Instance;
        // Only the clock allows a reset: with all tasks done two days early the end panel comes at
        // once, but the data stays until EndTime. If the collection was begun (CurrentIndex of 1
        // or more), it also waits for the end panel, which needs that data.
        if (HasPassed(gold.EndTime) && (gold.CurrentIndex < 1 || gold.ShowedLastMenu)) GameManager.Task.GoldCollectionTaskManager?.OnReset();
        End(ProcessType.ResetGoldCollectionData);
    }

    /// <summary>The button's bar shows what has arrived, and ends the step.</summary>
    void ShowGoldCollectionBar()
    {
        // The bar can only end the step if it is seen, so without a current task or a button on
        // screen the step is ended here.
        if (GameManager.Task.GoldCollectionTaskManager?.HasCurrentTask == true && Hud?.goldCollectionEntrance is { IsOnScreen: true } button) button.ShowBarPopupAnim();
        else End(ProcessType.ShowGoldCollectionReward);
    }

    void StartTilePass()
    {
        const ProcessType step = ProcessType.ShowTilePassStartMenu;
        var pass = TilePassModel.Instance;
        if (NowLevel < Constant.GameConfig.UnlockTilePassLevel || pass.ShowedStartMenu)
        {
            End(step);
            return;
        }
        // Stored even when no pass is running, because EndTilePass later judges by this same
        // value.
        pass.EndTime = GameManager.DataTable.Get<DTTilePassScheduleData>().GetNowActiveActivityEndTime();
        if (!IsSet(pass.EndTime))
        {
            End(step);
            return;
        }
        GameManager.DataTable.Get<DTTilePassData>().GetDataTable();
        Show(step, "TilePassStartMenu", endsStep: true, shown: () =>
        {
            pass.ShowedStartMenu = true;
            Hud?.tilePassEntrance?.Refresh();
        });
    }

    void EndTilePass()
    {
        var pass = TilePassModel.Instance;
        // The check with IsSet is needed because an unset time lies far in the past and would
        // otherwise count as a pass that has run out.
        if (!IsSet(pass.EndTime) || !HasPassed(pass.EndTime)) End(ProcessType.ShowTilePassEndProcess);
        else Show(ProcessType.ShowTilePassEndProcess, pass.IsVIP ? "TilePassEndMenu" : "TilePassLastChanceMenu", endsStep: true);
    }

    void ResetTilePass()
    {
        // Data is kept until the end menu has been shown; the step ends either way.
        if (TilePassModel.Instance.ShowedEndMenu) TilePassModel.Instance.ResetData();
        End(ProcessType.ResetTilePassData);
    }

    void InviteToBalloonRace()
    {
        var race = BalloonRiseModel.Instance;
        if (!IsOnline || SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop() || !race.CheckIsOpen() || race.PoppedStartMenu || race.Data.stage != 0)
        {
            End(ProcessType.ShowBalloonRiseStartMenu);
            return;
        }
        // Marked before Show, so the invitation isn't repeated even if the form doesn't open.
        race.PoppedStartMenu = true;
        Show(ProcessType.ShowBalloonRiseStartMenu, "BalloonRiseStartMenu", UIFormType.PopupUI, endsStep: true);
    }

    void ShowBalloonRaceResult()
    {
        var race = BalloonRiseModel.Instance;
        // And binds tighter than or: the step ends offline, or when the stage is neither finished
        // nor out of time. A stage without an end time can't run out.
        if (!IsOnline || !race.CheckIsFinishStage && !(IsSet(race.Data.stageEndTime) && HasPassed(race.Data.stageEndTime))) End(ProcessType.ShowBalloonRiseRewardProcess);
        else Show(ProcessType.ShowBalloonRiseRewardProcess, "BalloonRiseMainMenu", UIFormType.CenterUI, endsStep: true);
    }

    void OpenEndlessChest()
    {
        var chest = EndlessChestModel.Instance;
        var schedule = GameManager.DataTable.Get<DTEndlessTreasureScheduleData>().GetEndlessDataByDateTimeNow();
        // No schedule at all is treated like one that is over, so schedule can be used freely
        // below.
        if (schedule is not { IsOver: false } || SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop()
            || !chest.IsEndlessUnlock || chest.Data.IsAutoOpenPanel || chest.IsHaveOverById(schedule.ActivityID))
        {
            End(ProcessType.EndlessChestAutoOpen);
            return;
        }
        // Recorded first, so this chest isn't opened by itself a second time if the form fails.
        chest.RecordAutoOpen();
        Show(ProcessType.EndlessChestAutoOpen, "EndlessChestPanel", UIFormType.CenterUI, schedule.EndDateTime);
    }

    /// <summary>
    /// The moment itself counts as passed.
    /// </summary>
    static bool HasPassed(DateTime time) => Now >= time;

    /// <summary>
    /// A default DateTime is the smallest there is, so it is never greater than the limit and
    /// counts as unset.
    /// </summary>
    static bool IsSet(DateTime time) => time > Constant.GameConfig.DateTimeMin;
}
