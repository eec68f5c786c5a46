namespace Velmora.Game.Merge;

/// <summary>The merge game's turns on the map: a period's start and end, and the board that opens by itself.</summary>
static class MergeSteps
{
    const string RestKey = "MergeGameToMapTime";
    const int BoxesThatOpenBoard = 30, RestingReturns = 2;

    static ProcessComponent Process => GameManager.Process;

    /// <summary>The announcement, then the rules over the board, then the first guide. The step ends with the board.</summary>
    public static void QueueStart(MergeActivityBase activity)
    {
        Action next = () => Enter(activity);
        MapSteps.QueueNext(ProcessType.ShowMergeStartProcess, () =>
            MapSteps.Show(ProcessType.ShowMergeStartProcess, activity.Look.NameOf(activity.StartForm), userData: next));
    }

    /// <summary>Opens the board; for the first time in a period under the rules, also where the game was closed before they came.</summary>
    public static void Enter(MergeActivityBase activity)
    {
        var (ui, look) = (GameManager.UI, activity.Look);
        if (ui.HasUIForm(look.BoardName)) return;
        var isFirst = MergeModel.Instance.SavedPropDistributedMap == null;
        ui.ShowUIForm(look.BoardName, board =>
        {
            MapSteps.HideMask();
            if (isFirst) ShowRules((MergeMainMenuBase)board);
        }, EndSteps, userData: isFirst);

        void ShowRules(MergeMainMenuBase board) =>
            ui.ShowUIForm(look.NameOf(nameof(MergeHowToPlayMenu)), form => form.SetHideCompleteAction(board.Introduce), board.Introduce);
    }

    /// <summary>The entrance's countdown asks from outside the queue: then it begins at once.</summary>
    public static void QueueEnd(MergeActivityBase activity)
    {
        if (Process.IsContainProcess(ProcessType.ShowMergeEndProcess)) return;
        if (Process.Count == 0) Show();
        else MapSteps.QueueNext(ProcessType.ShowMergeEndProcess, Show);

        void Show()
        {
            if (!activity.HasStarted) FinishEnd();
            else if (activity.IsComplete) MergeManager.Instance.EndActivity();
            else ShowInEnd(activity.EndFormName);
        }
    }

    /// <summary>A period's end passes from form to form. It is over when one of them is hidden without leading on.</summary>
    public static void ShowInEnd(string form, object? userData = null) => MapSteps.Show(form, FinishEnd, userData);

    /// <summary>A board that a step has opened ends that step as it closes: the steps behind it must still wait for the rewards.</summary>
    public static void CloseBoardForEnd(MergeLook look)
    {
        if (Process.CurrentProcessName is nameof(ProcessType.AutoShowMergeProcess) or nameof(ProcessType.ShowMergeStartProcess))
            MapSteps.QueueNext(ProcessType.ShowMergeEndProcess, () => { });
        look.OpenBoard?.SetHideAction(null); // the step goes on with what tells of the end
        GameManager.UI.HideUIForm(look.BoardName);
    }

    public static void FinishEnd() => Process.EndProcess(ProcessType.ShowMergeEndProcess);

    /// <summary>After a level, for a player on whom boxes pile up.</summary>
    public static void QueueBoardIfDue(MergeActivityBase activity)
    {
        if (MapSteps.IsColdStart || !GameManager.Network.IsOnline) return;
        if (SystemInfoManager.IsSuperLowMemorySize || SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop()) return;
        if (MergeManager.PlayerData.MergeEnergyBoxNum < BoxesThatOpenBoard) return;

        var rest = GameManager.DataNode.GetData(RestKey, 0);
        if (rest > 0) GameManager.DataNode.SetData(RestKey, rest - 1);
        else MapSteps.QueueNext(ProcessType.AutoShowMergeProcess, () => Enter(activity));
    }

    /// <summary>Who closes such a board without opening a box is left in peace for a while.</summary>
    public static void RestIfBoardOpenedByItself()
    {
        if (Process.CurrentProcessName == nameof(ProcessType.AutoShowMergeProcess)) GameManager.DataNode.SetData(RestKey, RestingReturns);
    }

    /// <summary>Who leaves a new period's board with many boxes isn't led straight back by the step that comes next.</summary>
    public static void OnBoardClosed()
    {
        var wasStart = Process.CurrentProcessName == nameof(ProcessType.ShowMergeStartProcess);
        var isStepToCome = wasStart && !MapSteps.IsColdStart;
        if (isStepToCome && MergeManager.PlayerData.MergeEnergyBoxNum >= BoxesThatOpenBoard) GameManager.DataNode.SetData(RestKey, 1);
        EndSteps();
    }

    /// <summary>Whichever has led to the board.</summary>
    static void EndSteps()
    {
        Process.EndProcess(ProcessType.AutoShowMergeProcess);
        Process.EndProcess(ProcessType.ShowMergeStartProcess);
    }
}
