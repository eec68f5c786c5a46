namespace Velmora.Game.Puzzle;

/// <summary>
/// Ten quiet seconds, and the screen points at tiles that belong together, or at a prop when the bar is nearly full.
/// Any touch takes the hint away.
/// </summary>
sealed class IdleHints(DavoZuzadPanel panel, BoardView board, SkillItem[] skills)
{
    const double Patience = 10;

    readonly List<TileItem> pulsing = [];
    SkillItem? pointedAt;
    bool isTouched, isAdvertsTurn = true;

    /// <summary>Points at the offer of a prop for an advert (true), or stops. It and the other hints take turns.</summary>
    public Func<bool, bool>? PointAtAdvert { get; set; }

    PuzzlePlay Play => panel.Play;

    public void Listen(bool isOn)
    {
        Stage.Current.Input.AnyPress -= Touched;
        if (isOn) Stage.Current.Input.AnyPress += Touched;
    }

    /// <summary>Once a frame.</summary>
    public void Watch()
    {
        if (panel.PanelData is not { } level) return;
        if (level.LevelNum == Constant.GameConfig.FirstLevel && GameManager.UI.HasUIForm("GamePlayGuide")) return;
        var now = Stage.Current.Clock.UnscaledTime;
        if (isTouched || Stage.Current.Input.Pointer.IsDown)
        {
            isTouched = false;
            level.LastInputTime = now;
            Cancel();
        }
        else if (now - level.LastInputTime > Patience)
        {
            level.LastInputTime = now;
            Show();
        }
    }

    public void Cancel()
    {
        foreach (var tile in pulsing) tile.StopHint();
        pulsing.Clear();
        Point(null);
        PointAtAdvert?.Invoke(false);
        isAdvertsTurn = true;
    }

    void Touched(Pointer pointer) => isTouched = true;

    void Show()
    {
        if (Play.IsGameWin || Play.IsGameLose || !panel.Interactable) return;
        var (lastProp, turn) = (pointedAt, isAdvertsTurn);
        Cancel();
        isAdvertsTurn = turn;
        if (GameManager.PlayerData.TurnOffTips) return;
        if (isAdvertsTurn && PointAtAdvert?.Invoke(true) == true)
        {
            isAdvertsTurn = false;
            return;
        }
        isAdvertsTurn = true;
        pulsing.AddRange(Play.FindHint().Select(tile => board[tile]));
        foreach (var tile in pulsing) tile.PlayImageAnim(true);
        if (pulsing.Count == 0 && Play.IsNearlyFull && Play.Bar.OpenCount < Play.TileCellNum)
            Point(lastProp is { IsCanUse: true } ? lastProp : PickProp());
    }

    void Point(SkillItem? skill)
    {
        if (pointedAt != skill) pointedAt?.PlayFingerAnim(false);
        pointedAt = skill;
        skill?.PlayFingerAnim(true);
    }

    /// <summary>One that the player has, if there is any.</summary>
    SkillItem? PickProp()
    {
        var usable = skills.Where(skill => skill.IsCanUse).ToList();
        var owned = usable.FindAll(skill => GameManager.PlayerData.GetItemNum(skill.Prop) >= 1);
        var choice = owned.Count > 0 ? owned : usable;
        return choice.Count > 0 ? Stage.Current.Random.Pick(choice) : null;
    }
}
