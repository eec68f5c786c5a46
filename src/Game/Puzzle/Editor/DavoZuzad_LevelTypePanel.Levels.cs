namespace Velmora.Game;

partial class DavoZuzad_LevelTypePanel
{
    /// <summary>Sets of levels that the game can read instead of its usual one.</summary>
    static readonly string[] Folders = ["Level", "Level_A", "Level_B", "Level_C"];

    EditorQuestion? question;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Init(GameManager.PlayerData.NowLevel);
        message.Text = LevelTrial.Instance.TakeResult();
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>Whatever closes the editor: nothing that was drawn is lost.</summary>
    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        if (!LevelTrial.Instance.IsRunning) SaveLocal();
        base.OnHide(hideSuccessAction, userData);
    }

    /// <summary>The back key and the button that closes: first a question, then the editor, unless its level can't be saved.</summary>
    public void OnEscapeBtnClicked()
    {
        if (question is { IsDestroyed: false }) question.Destroy();
        else if (SaveLocal()) HideSelf();
    }

    /// <summary>Opens a level, which is then the player's current one. The level before is saved if it was changed.</summary>
    /// <param name="isForce">Takes it from its file again, without what was changed.</param>
    public void Init(int levelIndex, bool isForce = false)
    {
        levelIndex = Math.Max(levelIndex, 1);
        if (isForce || (levelIndex != draft.LevelIndex && SaveLocal()))
        {
            draft.Init(levelIndex);
            LevelModel.Instance.SetLevelNum(levelIndex);
        }
        Redraw(() => { });
    }

    /// <summary>False when the level couldn't be saved; the reason is shown.</summary>
    bool SaveLocal()
    {
        var hadChanges = draft.HasChanges;
        var fault = draft.SaveLocal();
        message.Text = fault != null ? $"Level {draft.LevelIndex} is not saved: {fault}" : hadChanges ? $"Level {draft.LevelIndex} is saved." : "";
        return fault == null;
    }

    void AskToClear() => question = Add(new EditorQuestion("是否删除当前关卡内容？", () => Init(draft.LevelIndex, isForce: true)));

    void SwitchFolder()
    {
        if (!SaveLocal()) return;
        var next = (Array.IndexOf(Folders, DavoZuzad_LevelData.ChosenFolder()) + 1) % Folders.Length;
        Stage.Current.Settings.SetString("RecordLevelPathName", Folders[next]);
        Stage.Current.Settings.Flush();
        Init(draft.LevelIndex, isForce: true);
    }

    void Play()
    {
        if (draft.TileCount > 0) LevelTrial.Instance.Start(draft.LevelIndex, draft.ToLevel());
    }
}
