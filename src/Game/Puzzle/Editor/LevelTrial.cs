using System.Collections;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>
/// A level played as it is drawn, before it is in any file. It costs no life, nothing makes it easier, it brings nothing,
/// and its end leads back to the editor.
/// </summary>
public sealed class LevelTrial
{
    const float SecondsToSeeTheEnd = 1.2f;

    DavoZuzad_LevelData? level;
    int levelNum;
    string result = "";

    public static LevelTrial Instance => Stage.Current.Single<LevelTrial>();

    public bool IsRunning => level != null;

    public void Start(int levelIndex, DavoZuzad_LevelData drawn)
    {
        (levelNum, level, result) = (levelIndex, drawn, "The trial was left.");
        GameManager.Process.UnregisterAll();
        LevelAttempt.Begin(costLife: false);
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.MapToGame));
        GameManager.Instance.Run(ComeBack());
        Stage.Current.Quitting += SaveDraft;
    }

    /// <summary>The level on trial, dealt anew; null while there is none.</summary>
    public DavoZuzadPanelData? Prepare() => level == null ? null : DavoZuzadPanelData.InitTrialData(levelNum, level.Copy());

    /// <summary>The level is over. False: it was no trial, and its end takes its usual way.</summary>
    public bool End(bool isWon)
    {
        if (!IsRunning) return false;
        result = isWon ? "The trial was won." : "The trial was lost.";
        Tween.Delay(SecondsToSeeTheEnd, ProcedureUtil.ProcedureGameToMap);
        return true;
    }

    /// <summary>Back to the editor at once. False: no trial is running.</summary>
    public bool Leave()
    {
        if (IsRunning) ProcedureUtil.ProcedureGameToMap();
        return IsRunning;
    }

    /// <summary>How the last trial went, told once.</summary>
    public string TakeResult()
    {
        var told = result;
        result = "";
        return told;
    }

    /// <summary>Nothing that the map shows after a level comes in between.</summary>
    IEnumerator ComeBack()
    {
        yield return Wait.Until(() => GameManager.Procedure.CurrentProcedure is ProcedureGame);
        GameManager.Process.Pause = true;
        yield return Wait.Until(() => GameManager.Procedure.CurrentProcedure is ProcedureExecuteProcess);
        GameManager.Process.UnregisterAll();
        GameManager.Process.Pause = false;
        yield return Wait.Until(() => GameManager.Procedure.CurrentProcedure is ProcedureMap);
        level = null;
        Stage.Current.Quitting -= SaveDraft;
        DavoZuzad_LevelTypePanel.Open();
    }

    /// <summary>The window is closed in the middle of a trial.</summary>
    static void SaveDraft() => LevelDraft.Current.SaveLocal();
}
