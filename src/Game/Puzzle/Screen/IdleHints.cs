using Velmora.Game.Ads;

namespace Velmora.Game.Puzzle;

/// <summary>
/// Ten quiet seconds, and the screen points at the help for an advert; ten more, and at tiles that belong together, or at a prop when the
/// bar is nearly full; and so in turn. While that help is free it has a finger of its own. Any touch takes the hint away.
/// </summary>
sealed class IdleHints(DavoZuzadPanel panel, BoardView board, SkillItem[] skills, DaliyWatchAdsTemplate advert)
{
    const double Patience = 10;

    readonly List<TileItem> pulsing = [];
    SkillItem? pointedAt;
    bool isTouched, pointsAtAdvert;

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
        if (pointsAtAdvert) advert.PlayFingerAnim(false);
        pointsAtAdvert = false;
    }

    void Touched(Pointer pointer) => isTouched = true;

    void Show()
    {
        if (Play.IsGameWin || Play.IsGameLose || !panel.Interactable) return;
        if (GameManager.PlayerData.TurnOffTips)
        {
            Cancel();
            return;
        }
        if (!pointsAtAdvert && !DaliyWatchAdsTemplate.IsFree && !DavoZuzadPanel.ChangesScale)
        {
            pointsAtAdvert = true;
            advert.PlayFingerAnim(true);
            Point(null);
            return;
        }
        var lastProp = pointedAt;
        Cancel();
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
