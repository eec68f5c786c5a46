/*
 * Builds one goal's note and lets the player claim its reward. The constructor lays out the parts,
 * and Refresh fills in what depends on progress. A successful claim seals the note: one tween
 * stamps it, hands it over through Folding and then destroys it. The note itself carries its place
 * in the list and the final fold, while its body child carries the slide and the punch, so these
 * movements don't overwrite each other.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Objectives;

/// <summary>One goal as a pinned note: blue while it is open, gold when it can be claimed.</summary>
public sealed class ObjectiveColumn : Node
{
    const float RewardX = 334;

    static readonly TextLook OpenInk = TextLook.Plain(new(26, 66, 120)), DoneInk = TextLook.Plain(new(135, 76, 45));

    readonly bool isAllTime;
    readonly Node body;
    readonly Sprite paper;
    readonly RichText title, caption;
    readonly SimpleSlider progress;
    readonly ItemSlot reward;
    readonly CandyButton claim;

    public ObjectiveColumn(ObjectiveData goal, bool isAllTime)
    {
        (Goal, this.isAllTime) = (goal, isAllTime);
        Name = $"{goal.ID}";
        Anchor = Anchors.Top;
        body = Add(new Node
        {
            Children =
            [
                paper = new Sprite(),
                new Sprite(goal.IconKey()) { Position = new(-352, -8) },
                title = new RichText(OpenInk, 48) { Position = new(-28, 30), Size = new(460, 104) },
                progress = new SimpleSlider(440, 54, Skin.Green) { Position = new(-28, -58), TotalNum = goal.TargetNum },
                caption = new RichTextLocalize("Common.Reward", OpenInk, 36) { Position = new(RewardX, 70), Size = new(190, 50) },
                reward = new PromptItemSlot(140) { X = RewardX },
                claim = new CandyButton(204, 90, Skin.Green, "Common.Claim")
                {
                    Name = "Claim", Position = new(RewardX, -62), Clicked = Claim,
                },
            ],
        });
        reward.OnInit([goal.Reward()]);
        // The paper has no picture and the title no text until this first call.
        Refresh();
    }

    public ObjectiveData Goal { get; }

    /// <summary>Claimed, and on its way off the board.</summary>
    public bool IsSealed { get; private set; }

    /// <summary>The sealed note begins to fold away.</summary>
    public required Action<ObjectiveColumn> Folding { get; init; }

    /// <summary>Where the reward rises, clear of the list's edges.</summary>
    public required Node Screen { get; init; }

    public void Refresh()
    {
        // A later refresh would switch the claim button or the caption back on under the seal.
        if (IsSealed) return;
        var isDone = GameManager.Objective.CheckObjectiveCompleted(Goal.ID, isAllTime);
        paper.Key = isDone ? "ObjectiveBoard[DoneNote]" : "ObjectiveBoard[OpenNote]";
        paper.FlipX = FontBook.Current.IsReadFromRight; // its ring and its tear-off line follow what stands on it
        (title.Text, title.Look) = (Goal.Title(), isDone ? DoneInk : OpenInk);
        progress.CurrentNum = GameManager.Objective.GetObjectiveProgress(Goal, isAllTime);
        (caption.Active, claim.Active) = (!isDone, isDone);
        // The reward shares its column with one other part: at -28 it stands under the caption at
        // 70, at 46 over the button at -62.
        reward.Y = isDone ? 46 : -28;
    }

    public void SlideIn(float delay)
    {
        // Set at once, so a delayed note waits one canvas width to the right. It then overshoots
        // to -30 and settles at 0.
        body.X = Stage.CanvasWidth;
        Tween.Sequence(body).Interval(delay).Append(body.MoveXTo(-30, 0.2f)).Append(body.MoveXTo(0, 0.2f));
    }

    void Claim()
    {
        // A refused claim leaves the note as it is, with its button still there.
        if (!GameManager.Objective.Claim(Goal, isAllTime)) return;
        IsSealed = true;
        claim.Active = reward.Active = false;
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        GameManager.Firebase.RecordMessageByEvent(isAllTime ? "Objective_AllTime_Claim" : "Objective_Daily_Claim");
        RewardGetTip.Show(Screen, Goal.Reward(), reward.CanvasPosition);
        var seal = body.Add(new Sprite("ObjectiveBoard[Seal]", 190, 190) { X = RewardX, Scale = 3, Rotation = 24, Alpha = 0 });
        // Folding is called 0.18 + 0.25 + 0.12 = 0.55 seconds in, before the fold starts, so the
        // notes that stay can close the gap while this one shrinks. It is destroyed at 0.85.
        Tween.Sequence(this)
            .Append(seal.ScaleTo(1, 0.18f).SetEase(Ease.InQuad))
            .Join(seal.FadeTo(1, 0.1f))
            .Join(seal.RotateTo(-8, 0.18f))
            .Call(() => EngineUtility.PlayerVibrator(EVibatorType.Short))
            .Append(body.PunchScale(-0.05f, 0.25f))
            .Interval(0.12f)
            .Call(() => Folding(this))
            .Append(this.ScaleTo(new Vector2(0.94f, 0), 0.3f).SetEase(Ease.InQuad))
            .Join(this.FadeTo(0, 0.3f).SetEase(Ease.InCubic))
            .OnComplete(Destroy);
    }
}
