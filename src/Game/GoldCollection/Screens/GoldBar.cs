/*
 * Plays out on the map what the rules have already settled. Show notes the stage and its seen
 * gold, pays, and starts Play, which fills the bar stage by stage and waits for the reward panels.
 * When the bar is switched off, by Play or from outside, OnDisable puts it back to its start and
 * tells the caller, so the map goes on even if the animation is cut short.
 */
using System.Collections;
using static Velmora.Game.GoldCollection.GoldCollectionFeature;

namespace Velmora.Game.GoldCollection;

/// <summary>
/// The bar that slides over the map after a level. Every complete stage is paid before it moves. A single prize then leaps to the middle
/// of the screen, a single chest opens in its panel, and several stages fill one after another and share one panel.
/// </summary>
public sealed class GoldBar : StageBar
{
    const float AwayX = -950, LeapScale = 2.4f;

    /// <summary>
    /// Set by Show and emptied before it is called, so one showing can't tell its caller twice.
    /// </summary>
    Action? ended;

    public GoldBar() => Active = false;

    /// <summary>
    /// Needs a current stage; ShowGoldCollectionBar checks for one before it turns to the entrance.
    /// </summary>
    public void Show(float canvasY, Action whenEnded)
    {
        // Read before paying, which moves CurrentTask on and marks all gold as seen. With 6 of 10
        // seen and 14 collected in the first stage, the bar starts at 6, fills to 10, and then
        // shows 4 in the next.
        var (first, seen) = (Gold.CurrentTask!, Gold.SeenInStage);
        var paid = Gold.PayCompleteStages();
        (ended, Active, X) = (whenEnded, true, AwayX);
        CanvasPosition = CanvasPosition with { Y = canvasY };
        Prize.Position = Vector2.Zero;
        ShowStage(first, seen);
        Run(Play(paid));
    }

    /// <summary>However it goes, the map doesn't wait for it any longer.</summary>
    protected override void OnDisable()
    {
        X = AwayX;
        this.KillTweens();
        var tell = ended;
        ended = null;
        tell?.Invoke();
    }

    static IEnumerator ShowRewards(RewardPanelType panel, bool autoGet, Action<RewardPanel>? tune = null)
    {
        var isOver = false;
        MapSteps.HideMask();
        RewardManager.Instance.autoGetRewardDelayTime = 1;
        RewardManager.Instance.ShowNeedGetRewards(panel, autoGet, () => isOver = true, onCreatePanelSuccess: () =>
        {
            if (RewardManager.Instance.RewardPanel is not { } shown) return;
            shown.Title = "Gold.Title";
            tune?.Invoke(shown);
        });
        yield return Wait.Until(() => isOver);
    }

    IEnumerator Play(List<RewardTask> paid)
    {
        yield return this.MoveXTo(0, 0.35f).SetEase(Ease.OutBack);
        foreach (var stage in paid)
        {
            // Show has already put the first stage on the bar.
            if (stage != paid[0]) yield return SwapTo(stage);
            yield return Fill(stage.TargetNum, stage);
            GameManager.Sound.PlayAudio("SFX_Goldenpass_ActiveReward");
            RewardEffects.Pop(this, PrizePlace);
        }
        if (paid.Count == 1) yield return HandOut();
        // There is no next stage after the last. With nothing paid the bar keeps its stage and
        // only fills further.
        if (Gold.CurrentTask is { } next)
        {
            if (paid.Count == 1) yield return LeapBack(next);
            if (paid.Count > 1) yield return SwapTo(next);
            yield return Fill(Gold.GoldInStage, next);
        }
        if (paid.Count > 1) yield return ShowRewards(RewardPanelType.DefaultRewardPanel, autoGet: false);
        yield return Wait.Seconds(0.5f);
        yield return this.MoveXTo(AwayX, 0.35f).SetEase(Ease.InBack);
        Active = false;
    }

    IEnumerator Fill(int gold, RewardTask stage)
    {
        const float tick = 0.1f;
        // A whole bar would take three seconds, held between 0.3 and 0.7: a tenth takes 0.3, and a
        // quarter, 0.75, is cut to 0.7. The sound loop below also does the waiting, as the
        // slider's own tween isn't awaited.
        var seconds = Math.Clamp(((float)gold / stage.TargetNum - Slider.Value) * 3, 0.3f, 0.7f);
        Slider.DOValue(gold, stage.TargetNum, seconds);
        for (var left = seconds; left > 0; left -= tick)
        {
            GameManager.Sound.PlayAudio("SFX_Banner_Challenge_Progress");
            yield return Wait.Seconds(tick);
        }
    }

    IEnumerator SwapTo(RewardTask stage)
    {
        yield return Prize.ScaleTo(0, 0.3f).SetEase(Ease.InBack);
        ShowStage(stage, 0);
        Prize.PunchScale(0.25f, 0.25f);
    }

    IEnumerator HandOut()
    {
        // Taken before the prize moves or hides, as the chest panel starts its leap from here.
        var place = Prize.WorldPosition;
        if (!Prize.IsChest)
        {
            Prize.ShowRewardBgEffect();
            // Not awaited, so that the prize grows while it jumps to the middle of the screen.
            Prize.ScaleTo(LeapScale, 0.5f);
            yield return Prize.JumpTo(Prize.Parent!.FromCanvas(Vector2.Zero), 260, 0.65f);
        }
        Prize.Active = false;
        yield return Prize.IsChest
            ? ShowRewards(RewardPanelType.GoldCollectionChestRewardPanel, autoGet: true,
                shown => (shown as GoldCollectionChestRewardPanel)?.From = place)
            : ShowRewards(RewardPanelType.DefaultRewardPanel, autoGet: true);
    }

    /// <summary>The next prize shows itself in the middle of the screen, and takes its place.</summary>
    IEnumerator LeapBack(RewardTask stage)
    {
        ShowStage(stage, 0);
        (Prize.CanvasPosition, Prize.Scale) = (Vector2.Zero, 0);
        Prize.ShowRewardShowEffect();
        yield return Prize.ScaleTo(LeapScale, 0.3f).SetEase(Ease.OutBack);
        yield return Wait.Seconds(0.4f);
        // Shrinks during the jump, and is done 0.05 seconds before the prize lands in the bar.
        Prize.ScaleTo(1, 0.45f);
        yield return Prize.JumpTo(Vector2.Zero, 80, 0.5f);
        RewardEffects.Hit(this, PrizePlace);
    }
}
