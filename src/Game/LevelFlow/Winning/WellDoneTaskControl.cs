using Velmora.Game.Objectives;

namespace Velmora.Game.LevelFlow;

/// <summary>Drops in from the upper edge to say which objective the won level completed.</summary>
sealed class WellDoneTaskControl : Node
{
    const float OutOfSight = 600, InSight = -110;

    readonly Sprite icon;
    readonly RichText title;

    public WellDoneTaskControl()
    {
        (Anchor, Active) = (Anchors.Top, false);
        Children =
        [
            new Card(900, 150) { Lit = true },
            icon = new Sprite("Sign[Glow]", 116, 116) { X = -360 },
            new RichTextLocalize("Win.Objective done", TextLook.Plain(Skin.Green.Lip), 42) { Y = 34, Size = new(560, 54) },
            title = new RichText(TextLooks.Reading, 42) { Y = -26, Size = new(580, 64), Reading = true },
            new Sprite("Sign[Tick]", 96, 96) { X = 365 },
        ];
    }

    /// <summary>Of those that were open when the level began: the last one of all time, else the day's last.</summary>
    static ObjectiveData? Finished
    {
        get
        {
            var (daily, allTime) = GameManager.Objective.GetObjectiveCompleteIds(LevelAttempt.Current.OpenObjectives);
            if (allTime.Count > 0) return GameManager.Objective.GetData(allTime.Max(), isAllTime: true);
            return daily.Count > 0 ? GameManager.Objective.GetData(daily.Max(), isAllTime: false) : null;
        }
    }

    public void ShowAnim()
    {
        if (Finished is not { } goal) return;
        (icon.Key, title.Text) = (goal.IconKey(), goal.Title());
        (Active, Y) = (true, OutOfSight);
        this.MoveYTo(InSight, 0.2f).SetEase(Ease.InSine);
    }

    public void ClearAnim()
    {
        this.KillTweens();
        Active = false;
    }
}
