/*
 * Shows the rewards that a tapped fossil has queued. ShowFrom opens the panel and puts its chest
 * where the fossil lay, and OnShow times the leap, the opening, the title with the items, and the
 * sounds.
 */
namespace Velmora.Game.Merge;

/// <summary>The last fossil's golden chest: it leaps out of the mine, lands, and opens.</summary>
public sealed class MergeDigChestRewardPanel()
    : JumpingChestPanel(new ChestFigure(Skin.Yellow), new MergeChestRewardArea { DelayTime = 0.05f }, "open")
{
    // The later steps count from this: the title comes at 1.1 seconds, the sounds at 1.2 and 1.6.
    const float Landing = 0.6f;

    public static void ShowFrom(Vector2 canvasPlace) =>
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.MergeDigChestRewardPanel, false, null, null, () =>
        {
            if (RewardManager.Instance.RewardPanel is MergeDigChestRewardPanel panel) panel.chest.CanvasPosition = canvasPlace;
        });

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        chest.Scale = 0.25f;
        Leave(jumpPower: 0.7f, growSeconds: 0.5f);
        After(Landing, () => chest.Play(chestAnimName));
        ShowTitleThenItems(Landing + 0.5f, onShowComplete);
        After(Landing + 0.6f, () => Sound(nameof(SoundType.SFX_magic_pop_open_02)));
        After(Landing + 1, () => Sound(nameof(SoundType.SFX_shopBuySuccess)));
    }
}
