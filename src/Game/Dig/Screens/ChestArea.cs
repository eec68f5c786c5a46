/*
 * Lays the chests out along a progress line and marks the one whose stage is in play. The stage
 * number drives both the line's fill and the marker's place, so moving on stores the new stage
 * first and then animates the two. The slots call back into this node to show what a chest holds
 * and to let claimed items spring out. While the node is enabled, a press on the stage hides the
 * item box.
 */
namespace Velmora.Game.Dig;

/// <summary>The stone ledge with the five chests, and a golden line that runs up to the one being dug for.</summary>
public sealed class ChestArea : Node
{
    const float Pitch = 204, LineY = -14;

    readonly ChestSlot[] chestSlots;
    readonly ProgressBar slider;
    readonly Sprite marker;
    readonly ItemPromptBox itemPromptBox;
    int stage;

    public ChestArea(int stage)
    {
        (this.stage, Y) = (stage, 36);
        // Made before the children, because the marker's starting position is read from one of
        // these slots.
        chestSlots =
        [
            .. Enumerable.Range(1, TemplePlan.LastStage).Select(chest => new ChestSlot(chest, this) { Position = PlaceOf(chest) }),
        ];
        Children =
        [
            new Sprite("Dig[Ledge]"),
            slider = new(Pitch * (TemplePlan.LastStage - 1), 30, Skin.Yellow) { Y = LineY, Share = Progress },
            marker = new("Sign[Glow]", 330, 330) { Position = Current.Position, Active = stage <= TemplePlan.LastStage },
            .. chestSlots,
            itemPromptBox = new() { CenterOffset = 100 },
        ];
    }

    /// <summary>
    /// Past the last stage it stays on the fifth chest, so stage 6 doesn't reach beyond the array.
    /// </summary>
    ChestSlot Current => SlotOf(Math.Min(stage, TemplePlan.LastStage));

    /// <summary>
    /// Stage 1 gives 0, stage 3 gives 0.5 and stage 5 gives 1; the cap holds stage 6 at 1 too.
    /// </summary>
    float Progress => Math.Min(1, (stage - 1f) / (TemplePlan.LastStage - 1));

    public ChestSlot SlotOf(int chest) => chestSlots[chest - 1];

    public void ShowNextStageChestAnim(int next)
    {
        stage = next;
        slider.FillTo(Progress, 0.3f);
        marker.MoveXTo(Current.X, 0.6f).SetEase(Ease.OutBack);
    }

    public void ShowCurChestItemPromptBox() => ShowItemPromptBox(Current);

    public void ShowItemPromptBox(ChestSlot slot)
    {
        if (DigRun.ContentsOf(slot.ChestStage) is not { Count: > 0 } items) return;
        itemPromptBox.Init(items);
        itemPromptBox.ShowPromptBox(PromptBoxShowDirection.Up, slot.CanvasPosition);
    }

    /// <summary>What a chest held springs out of it, one thing after another.</summary>
    public void PopRewards(ChestSlot slot, List<ItemData> items)
    {
        const float apart = 170, furthest = 350;
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        // The outer chests stand at -408 and 408; the middle of their rewards is pulled in to -350
        // and 350.
        var middle = new Vector2(Math.Clamp(slot.X, -furthest, furthest), slot.Y + 50);
        var places = EngineUtility.GetAveragePosition(middle, new(apart, 0), Math.Min(items.Count, 2));
        // There are at most two places, so the items take turns on them, starting after 0.03,
        // 0.33, 0.63 seconds and so on.
        foreach (var (i, item) in items.Index()) Add(new HiddenTempleItemSlot { Position = places[i % 2] }).Pop(item, i * 0.3f + 0.03f);
    }

    protected override void OnEnable() => Stage.Current.Input.AnyPress += HideItemPromptBox;

    protected override void OnDisable() => Stage.Current.Input.AnyPress -= HideItemPromptBox;

    static Vector2 PlaceOf(int chest) => new((chest - 3) * Pitch, 96);

    void HideItemPromptBox(Pointer pointer) => itemPromptBox.HidePromptBox();

    sealed class HiddenTempleItemSlot() : ItemSlot(230)
    {
        public void Pop(ItemData item, float delay)
        {
            OnInit(item.type, item.num);
            (Look, Scale, BlocksTaps) = (SlotLook.Bare, 0, false);
            // The steps overlap: counted from the delay, the rise begins at 0.23 seconds, before
            // the scale settles at 0.4, and the fade ends at 1.05, when the slot destroys itself.
            Tween.Sequence(this)
                .Insert(delay, this.ScaleTo(0.85f, 0.15f))
                .Insert(delay + 0.15f, this.ScaleTo(0.7f, 0.25f).SetEase(Ease.OutBack))
                .Insert(delay + 0.23f, this.MoveYTo(Y + 200, 0.7f).SetEase(Ease.InCubic))
                .Insert(delay + 0.75f, this.FadeTo(0, 0.3f))
                .OnComplete(Destroy);
        }
    }
}
