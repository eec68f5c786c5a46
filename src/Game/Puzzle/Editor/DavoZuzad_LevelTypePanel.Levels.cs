namespace Velmora.Game.Puzzle;

partial class DavoZuzad_LevelTypePanel
{
    EditorQuestion? question;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        message.Text = LevelTrial.Instance.TakeResult();
        Stage.Current.Post(() => // in the next frame: this one has the tools to paint
        {
            if (!IsDestroyed) Init(GameManager.PlayerData.NowLevel);
        });
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>Whatever closes the editor: nothing that was drawn is lost.</summary>
    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        if (!LevelTrial.Instance.IsRunning) Leave();
        base.OnHide(hideSuccessAction, userData);
    }

    /// <summary>The back key and the button that closes: first a question, then the editor, unless its level can't be saved.</summary>
    public void OnEscapeBtnClicked()
    {
        if (question is { IsDestroyed: false }) question.Destroy();
        else if (Leave()) HideSelf();
    }

    /// <summary>Opens a level, which is then the player's current one. The level before is saved if it was changed.</summary>
    /// <param name="isForce">Takes it from its file again, without what was changed.</param>
    public void Init(int levelIndex, bool isForce = false)
    {
        levelIndex = Math.Max(levelIndex, 1);
        if (isForce || (levelIndex != draft.LevelIndex && Leave()))
        {
            draft.Init(levelIndex);
            LevelModel.Instance.SetLevelNum(levelIndex);
        }
        board.Refresh();
        ShowTotalNum();
    }

    /// <summary>Saves what was drawn; an empty board isn't worth a file. False: it couldn't be saved, so it should stay.</summary>
    bool Leave() => draft.TileCount == 0 || SaveLocal();

    /// <summary>False when the level couldn't be saved; the reason is shown.</summary>
    bool SaveLocal()
    {
        if (!draft.HasChanges) return true;
        var fault = draft.SaveLocal();
        message.Text = fault != null ? $"Level {draft.LevelIndex} is not saved: {fault}"
            : draft.UnmatchedCount > 0 ? $"Level {draft.LevelIndex} is saved, but nobody can win it yet: tiles are missing."
            : $"Level {draft.LevelIndex} is saved.";
        return fault == null;
    }

    /// <summary>For a new start. It can be undone, and the file keeps its level until another one is drawn.</summary>
    void AskToClear() => question = Add(new EditorQuestion("是否删除当前关卡内容？", "Remove all tiles", () => Redraw(draft.Clear)));

    void SwitchFolder()
    {
        if (!Leave()) return;
        var folders = DavoZuzad_LevelData.Folders.ToList();
        DavoZuzad_LevelData.ChooseFolder(folders[(folders.IndexOf(DavoZuzad_LevelData.ChosenFolder()) + 1) % folders.Count]);
        Init(draft.LevelIndex, isForce: true);
    }

    /// <summary>Lets the bots play the level many times, while drawing goes on.</summary>
    void AskJudge()
    {
        if (draft.TileCount is 0 or > TileSet.Most || draft.UnmatchedCount > 0)
        {
            message.Text = draft.TileCount > TileSet.Most
                ? $"The bots see no more than {TileSet.Most} tiles."
                : "Nobody can win it yet: tiles are missing.";
            return;
        }
        var (stage, level, levelIndex) = (Stage.Current, draft.ToLevel(), draft.LevelIndex);
        message.Text = "The bots are playing…";
        Task.Run(() =>
        {
            var verdict = Describe(level);
            stage.Post(() => message.Text = $"Level {levelIndex}: {verdict}.");
        });
    }

    static string Describe(DavoZuzad_LevelData level)
    {
        try
        {
            return Judge.Describe(level);
        }
        catch (Exception exception)
        {
            return $"the bots gave up ({exception.Message})";
        }
    }

    void Play()
    {
        if (draft.TileCount > 0) LevelTrial.Instance.Start(draft.LevelIndex, draft.ToLevel());
    }
}
