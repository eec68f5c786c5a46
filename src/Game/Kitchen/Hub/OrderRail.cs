/*
 * Lays the stages out as a scrolling row of slips, built once from the task list. Show sets each
 * slip to paid, current or still to come by comparing its number with the current one, and brings
 * the current slip towards the middle. Stamp plays the payment on one slip but leaves its prizes
 * faded, so a Show has to follow it.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Kitchen;

/// <summary>The diner's stages as slips on a rail, which can be pushed along it. The current one hangs in the middle.</summary>
public sealed class OrderRail : ScrollView
{
    const float Pitch = 222, Rim = 30;

    readonly KitchenStageReward[] slips;

    public OrderRail(IReadOnlyList<DTKitchenTaskDatas> tasks)
    {
        (Size, Horizontal, Vertical) = (new(Stage.CanvasWidth, 340), true, false);
        Content.Size = new(tasks.Count * Pitch + 2 * Rim, Height);
        Content.Add(new Shape(Content.Width, 24, White, Hex("8496B0"), Hex("DCE6F2")) { Y = 134, Shadow = 5 });
        slips =
        [
            .. tasks.Select((task, i) =>
                Content.Add(new KitchenStageReward(task) { Position = new((i - (tasks.Count - 1) / 2f) * Pitch, -2) })),
        ];
    }

    public void Show(int currentId, float seconds)
    {
        foreach (var slip in slips) slip.Show(currentId);
        // Doubles as the index of the current slip, which holds as long as the tasks are sorted by
        // rising ID.
        var before = slips.Count(slip => slip.TaskId < currentId);
        // Puts the slip's centre in the middle of the view. With three paid it lies 30 + 3.5 * 222
        // = 807 from the left edge. Near either end, or when all are paid, the clamp stops the
        // rail at its edge.
        var share = Math.Clamp((Rim + (before + 0.5f) * Pitch - Width / 2) / (Content.Width - Width), 0, 1);
        // A slide still running would go on overwriting the new position.
        this.KillTweens();
        if (seconds == 0) HorizontalPosition = share;
        else Tween.Value(HorizontalPosition, share, seconds, value => HorizontalPosition = value, this);
    }

    public Tween Stamp(int taskId) => slips.First(slip => slip.TaskId == taskId).Stamp();
}

/// <summary>One stage on its slip: what it pays, or the stamp that it is paid.</summary>
public sealed class KitchenStageReward : Node
{
    readonly Sprite glow, paper, claimed;
    readonly Node rewards;

    public KitchenStageReward(DTKitchenTaskDatas task)
    {
        TaskId = task.ID;
        var count = task.RewardsList.Count;
        Children =
        [
            glow = new Sprite("Sign[Glow]", 380, 420) { Tint = GoldThread },
            paper = new Sprite("KitchenCommon[Slip]"),
            new RichText(Skin.Red.Text, 52, $"{task.ID}") { Y = 86 },
            rewards = new Node { Y = -28 },
            claimed = new Sprite("Sign[Tick]", 130, 130) { Y = -28 },
        ];
        foreach (var (i, item) in task.RewardsList.Index())
        {
            // Spreads the prizes on a diagonal around the middle: a single one has 0 and sits at
            // (-6, 0), two have -0.5 and 0.5 and sit at (32, 40) and (-44, -40).
            var along = i - (count - 1) / 2f;
            rewards.Add(new PromptItemSlot(count == 1 ? 150 : 100) { Position = new(along * -76 - 6, along * -80) })
                .OnInit(item, task.RewardsNumList[i]);
        }
    }

    public int TaskId { get; }

    public void Show(int currentId)
    {
        var isPaid = TaskId < currentId;
        claimed.Active = isPaid;
        rewards.Active = !isPaid;
        // Undoes what a stamp leaves behind: alpha 0 and scale 1.3.
        rewards.Alpha = 1;
        rewards.Scale = 1;
        glow.Active = TaskId == currentId;
        paper.Gray = isPaid ? 0.7f : 0;
        (Scale, Rotation) = glow.Active ? (1.08f, 0) : (0.96f, TaskId % 2 == 0 ? 2.5f : -2.5f);
    }

    public Tween Stamp()
    {
        (claimed.Active, claimed.Scale) = (true, 2);
        // The tick shrinks from double size while the prizes fade, and the hit waits for the
        // slower of them, at 0.5 seconds.
        return Tween.Sequence(this)
            .Append(rewards.FadeTo(0, 0.3f)).Join(rewards.ScaleTo(1.3f, 0.3f)).Join(claimed.ScaleTo(1, 0.5f).SetEase(Ease.InCubic))
            .Call(() => RewardEffects.Hit(this, claimed.Position))
            .Append(this.PunchScale(-0.1f, 0.2f, swings: 1));
    }
}
