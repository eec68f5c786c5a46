/*
 * Replaces the map, or a level just played, with a fresh level, and later leaves it again. OnEnter
 * resets shared services and opens an optional intro, then the background; their callbacks start a
 * countdown that IsPreparing works off, one step per OnUpate, until the level form is asked for.
 * Leaving is requested by event: OnCommonEvent only sets flags, and OnUpate changes the state once
 * no countdown runs.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;

namespace Velmora.Game.Frame;

/// <summary>Clears the map away and brings up a level; entered anew for every try.</summary>
public sealed class ProcedureGame : ProcedureBase
{
    public const string Background = "MapMainBGPanel";
    public const string Level = "DavoZuzadPanel";

    /// <summary>
    /// Null means that no countdown runs, as while an intro is open; 0 is still a step, the one in
    /// which the cleaning happens.
    /// </summary>
    int? framesToCleaning, framesToLevel;
    bool isToMap, isGameToGame;

    public override void OnEnter()
    {
        var player = GameManager.PlayerData;
        foreach (var feature in Features.All) feature.OnLevelStarting();
        GameManager.Scene.SetSceneType(SceneType.Game);
        EntranceFlyObjectManager.Instance.Clear();
        RewardManager.Instance.OnRelease();
        // The map's steps go without their finish actions being called, even the running one.
        GameManager.Process.UnregisterAll();
        GameManager.Task.ClearAllDelayTriggerTasks();
        // After a level the map keeps this number, since ProcedureExecuteProcess sets it anew only
        // on a cold start.
        MapLevelBtn.ShownLevel = player.NowLevel;
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        framesToCleaning = framesToLevel = null;
        GameManager.UI.AutoReleaseInterval = 0;

        if (LevelGuests.Ask(guest => guest.IntroForm).FirstOrDefault() is { } intro) ShowIntro(intro);
        else ShowBackground();
        player.WinLastGame = false;
        LevelAttempt.Current.OpenObjectives = GameManager.Objective.GetObjectiveStatusIdByLevel(isComplete: false);
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        if (IsPreparing()) return;
        // Going to the map wins when both flags are set.
        if (isToMap)
        {
            // ProcedureMap runs the map's steps only while this isn't None.
            GameManager.Procedure.ProcedureSkipType = ProcedureSkipType.GameToMap;
            ChangeState<ProcedureMapPreload>();
        }
        else if (isGameToGame)
        {
            ChangeState<ProcedureGame>();
        }
    }

    public override void OnLeave()
    {
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        // Needed here too, for a level left before the cleaning has set it.
        GameManager.UI.AutoReleaseInterval = 5;
        isToMap = isGameToGame = false;
    }

    /// <summary>
    /// A closed intro and one that can't be shown both lead on to the background.
    /// </summary>
    void ShowIntro(string intro) => GameManager.UI.ShowUIForm(intro, form =>
    {
        GameManager.UI.HideAllUIForm([intro, Background, Level]);
        form.SetHideAction(ShowBackground);
    }, ShowBackground);

    void ShowBackground()
    {
        GameManager.UI.ShowUIForm(Background, _ => ClearStage(), ClearStage);

        void ClearStage()
        {
            framesToCleaning = 5;
            GameManager.UI.HideAllUIForm([Background, Level]);
        }
    }

    /// <summary>A few quiet frames around the cleaning, so that the level's first ones are smooth.</summary>
    bool IsPreparing()
    {
        if (framesToCleaning is { } quiet)
        {
            // Five calls see 5 down to 1 and only wait; the sixth sees 0 and cleans.
            framesToCleaning = quiet > 0 ? quiet - 1 : null;
            if (quiet > 0) return true;
            framesToLevel = SystemInfoManager.CheckIsSpecialDeviceOptimizeHeavyWork() ? 12 : 3;
            GameManager.UI.AutoReleaseInterval = 5;
            GameManager.UI.StartUnloadingUnusedAssets();
            return true;
        }
        if (framesToLevel is not { } left) return false;
        // From 3, the third call sees 1 and shows the level: the ninth call in all, or the
        // eighteenth when starting from 12.
        framesToLevel = left > 1 ? left - 1 : null;
        if (left == 1) GameManager.UI.ShowUIForm(Level, showFailAction: DavoZuzadPanel.LeaveUnplayable);
        return true;
    }

    void OnCommonEvent(object? sender, GameEventArgs e)
    {
        if (e is not CommonEventArgs { Type: CommonEventType.GameToMap or CommonEventType.GameToGame } way) return;
        // A plain assignment would let a later event of the other type erase this request.
        isToMap |= way.Type == CommonEventType.GameToMap;
        isGameToGame |= way.Type == CommonEventType.GameToGame;
        Stage.Current.HoldsPicture = true; // it begins in the next frame
    }
}
