/*
 * Shows one goal in the level banner and lets players claim it there. Pick chooses the goal, and
 * AddColumn wraps it in an ObjectiveLevelColumn, which draws it and handles the claim. The column
 * reports back through two callbacks: one shows the reward floating away, the other, 0.4 seconds
 * after the tap, asks for the next goal. A claim takes the goal off the offered list, so the next
 * Pick finds another one.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Objectives;

/// <summary>The nearest objective below the menu. A finished one is claimed right here, and the next slides into its place.</summary>
public sealed class LevelBanner_Objective : LevelBannerBase
{
    const float Outside = 1080;

    /// <summary>
    /// Clips the columns, so they vanish at its sides while they slide. It is 40 narrower than the
    /// banner.
    /// </summary>
    readonly Clip window;
    ObjectiveLevelColumn? column;

    public LevelBanner_Objective() : base(Skin.Violet)
    {
        window = Add(new Clip { Size = Size - new Vector2(40, 0) });
        column = AddColumn();
    }

    /// <summary>What can be claimed, the day's first; else the nearest of all time.</summary>
    public static (ObjectiveData Data, bool IsAllTime)? Pick()
    {
        var objectives = GameManager.Objective;
        if (!objectives.CheckObjectiveUnlock()) return null;
        if (objectives.GetDailyCompletedObjectiveData() is { } daily) return (daily, false);
        // A complete all-time goal comes first, then the top of the sorted list, which is the one
        // with the highest share of its target.
        return (objectives.GetAllTimeCompletedObjectiveData() ?? objectives.GetAllTimeFirstObjectiveData()) is { } goal
            ? (goal, true)
            : null;
    }

    /// <summary>
    /// The pattern doesn't match when Pick returns null, so there is no column then.
    /// </summary>
    ObjectiveLevelColumn? AddColumn() =>
        Pick() is var (goal, isAllTime) ? window.Add(new ObjectiveLevelColumn(goal, isAllTime, OnClaimed, RefreshObjectiveColumn)) : null;

    /// <summary>
    /// The tip is a child of the banner, not of the clipped window or the column, so it can rise
    /// past the edge and outlives the column that was claimed.
    /// </summary>
    void OnClaimed(ItemData reward, Vector2 canvasPlace)
    {
        var tip = Add(new AddItemSlot { Scale = 0, BlocksTaps = false });
        tip.OnInit(reward.type, reward.num);
        tip.CanvasPosition = canvasPlace;
        tip.ScaleTo(1, 0.2f);
        // Grown at 0.2 seconds, it stays clear until 0.4 and has faded at 0.8, just as the rise
        // ends and destroys it.
        tip.FadeTo(0, 0.4f).SetDelay(0.4f);
        tip.MoveYTo(tip.Y + 210, 0.8f).SetEase(Ease.InSine).OnComplete(tip.Destroy);
    }

    /// <summary>Without a next objective the claimed one stays, with its tick.</summary>
    void RefreshObjectiveColumn()
    {
        // AddColumn already puts the new column into the window, so nothing may stop the exchange
        // after this line.
        if (column is not { } old || AddColumn() is not { } next) return;
        column = next;
        (next.X, next.ScaleXY) = (-Outside, new(1.04f, 0.96f));
        // The old column draws back to -20 for 0.1 seconds, then leaves to the right and is
        // destroyed at 0.4.
        Tween.Sequence(old)
            .Append(old.MoveXTo(-20, 0.1f)).Join(old.ScaleTo(new Vector2(0.96f, 1.04f), 0.1f))
            .Append(old.MoveXTo(Outside, 0.3f).SetEase(Ease.InOutQuad)).Join(old.ScaleTo(new Vector2(1.04f, 0.96f), 0.1f))
            .OnComplete(old.Destroy);
        // The new column sets off at 0.1, together with the old one's exit, overshoots to 20 at
        // 0.4 and settles at 0 by 0.5.
        Tween.Sequence(next)
            .Insert(0.1f, next.MoveXTo(20, 0.3f).SetEase(Ease.InOutQuad)).Insert(0.3f, next.ScaleTo(new Vector2(0.96f, 1.04f), 0.1f))
            .Append(next.MoveXTo(0, 0.1f)).Join(next.ScaleTo(1, 0.1f));
    }
}

/// <summary>One objective in the banner: what to do, how far it is, and its reward.</summary>
sealed class ObjectiveLevelColumn : Node
{
    readonly ObjectiveData data;
    readonly bool isAllTime;
    /// <summary>
    /// The end of the day on which this column was made. Claim compares it with the current one to
    /// notice that a new day has begun.
    /// </summary>
    readonly DateTime midnight = DateModel.Instance.Data.TodayEndTime;
    readonly Action<ItemData, Vector2> claimed;
    readonly Action spent;
    readonly ItemData reward;
    readonly CandyButton claim;
    readonly Sprite tick;

    public ObjectiveLevelColumn(ObjectiveData data, bool isAllTime, Action<ItemData, Vector2> claimed, Action spent)
    {
        (this.data, this.isAllTime, this.claimed, this.spent) = (data, isAllTime, claimed, spent);
        // Capped at the target, so 57 of 50 reads "50 / 50" and the equality below holds for goals
        // that went beyond it.
        var reached = Math.Min(GameManager.Objective.GetObjectiveProgress(data, isAllTime), data.TargetNum);
        var isDone = reached == data.TargetNum;
        reward = data.Reward();
        Children =
        [
            new Card(160, 160) { Position = new(-385, 10), Children = [new Sprite(data.IconKey())] },
            new RichText(Skin.Violet.Text, 44, data.Title()) { Position = new(-50, 52), Size = new(480, 92) },
            new ProgressBar(470, 56, Skin.Green)
            {
                Position = new(-50, -36), Share = (float)reached / data.TargetNum, Text = $"{reached} / {data.TargetNum}",
            },
            new RichTextLocalize("Common.Reward", TextLooks.Gold, 40) { Position = new(335, 60), Size = new(230, 56), Active = !isDone },
            new Node
            {
                Position = new(335, isDone ? 60 : -16),
                Children =
                [
                    new Sprite(reward.type.PictureKey(), 84, 84) { X = -58 },
                    new RichText(TextLooks.Gold, 48, EngineExtension.ItemText(reward.num, reward.type)) { X = 54, Size = new(130, 64) },
                ],
            },
            claim = new CandyButton(250, 96, Skin.Green, "Common.Claim")
            {
                Name = "ClaimObjective", Position = new(335, -34), Active = isDone, Clicked = Claim,
            },
            tick = new Sprite("Sign[Tick]", 90, 90) { Position = claim.Position, Active = false },
        ];
    }

    void Claim()
    {
        // Hidden before anything is paid, so a second tap can't claim again.
        claim.Active = false;
        // Set up before the claim is tried, so a refused claim also makes room for the next goal.
        Tween.Delay(0.4f, spent, this);
        // After midnight a daily goal may be gone from the offered list and Claim would refuse it,
        // so it is paid directly and not recorded among the new day's claims. All-time goals don't
        // depend on the day and go through Claim.
        if (!isAllTime && DateModel.Instance.Data.TodayEndTime != midnight) GameManager.Objective.Pay(data);
        else if (!GameManager.Objective.Claim(data, isAllTime)) return;
        GameManager.Event.Fire(this, CoinNumChangeEventArgs.Create(0, null));
        GameManager.Event.Fire(this, LifeNumChangeEventArgs.Create(0, null));
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.BoostNumChange));
        GameManager.Sound.PlayAudio("SFX_DecorationObjectFinished");
        GameManager.Firebase.RecordMessageByEvent(isAllTime ? "Objective_AllTime_Claim_Banner" : "Objective_Daily_Claim_Banner");
        tick.Active = true;
        tick.PunchScale(0.1f, 0.3f, 1);
        // Given in canvas coordinates because the banner places the tip under a different parent;
        // it starts 90 above the button.
        claimed(reward, claim.CanvasPosition + new Vector2(0, 90));
    }
}
