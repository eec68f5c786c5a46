/*
 * Opens the packs of one reward one after another, each in a GetCardPackPanel. Both public ways in
 * lead to the private OpenPacks loop and differ in how the pack approaches and which animation the
 * panel starts. The loop waits for any earlier show, opens the panel while the pack approaches,
 * and goes on when the panel reports its end. It stops early if the season is over or the stock is
 * empty.
 */
using System.Collections;

namespace Velmora.Game.Cards;

/// <summary>Card packs in a reward show. They don't fly anywhere: each is opened. Between seasons they stay in stock.</summary>
public sealed class CardPackFlyReward : FlyReward
{
    const float Approach = 0.3f, AloneScale = 1.5f, PackIconScale = 2.5f;

    /// <summary>The picture leans, and the pack that takes its place stands upright.</summary>
    const float Upright = 6;

    public override void OnInit(TotalItemData rewardType, int rewardNum, int rewardTypeCount, bool autoGetReward)
    {
        base.OnInit(rewardType, rewardNum, rewardTypeCount, autoGetReward);
        if (rewardTypeCount == 1) body.Scale = AloneScale;
    }

    public override void OnShow()
    {
        if (RewardManager.Instance.RewardPanel is CardTransparentRewardPanel) Appear();
        else base.OnShow();
    }

    public override IEnumerator ShowGetRewardAnim(Vector2 targetPos)
    {
        Undress();
        // This method has no yield of its own, so the position is noted at the call, before any
        // movement. ComeForward runs once per pack and returns here each time, undoing the last
        // pack's move and fade.
        var home = Position;
        return OpenPacks(this, ComeForward, show => show.ShowPackAnim());

        Tween ComeForward()
        {
            (Active, Position, Scale, Alpha, rewardImage.Rotation) = (true, home, 1, 1, 0);
            // The body may already be enlarged, so its scale is divided out: for a lone kind 2.5 /
            // 1.5 is about 1.67, and the picture ends at 2.5. The target offset cancels the
            // picture's own height within the node, so the picture itself reaches the middle.
            var scale = PackIconScale / body.Scale;
            return Tween.Sequence(this)
                .Append(this.MoveToCanvas(new(0, -rewardImage.Y * PackIconScale), Approach))
                .Join(this.ScaleTo(scale, Approach))
                .Join(rewardImage.RotateTo(Upright, Approach));
        }
    }

    /// <summary>For a prize that stays on its feature's screen: its packs grow out of the middle.</summary>
    public static IEnumerator OpenPacks(FlyReward packs) => OpenPacks(packs, () => null, show => show.ShowPackAnimForTaskFlyReward());

    static bool IsShowBusy =>
        GameManager.UI.IsLoadingUIForm(nameof(GetCardPackPanel)) || GameManager.UI.GetUIForm<GetCardPackPanel>() is { IsBusy: true };

    static IEnumerator OpenPacks(FlyReward packs, Func<Tween?> approach, Action<GetCardPackPanel> start)
    {
        for (var i = 0; i < packs.RewardNum; i++)
        {
            if (IsShowBusy) yield return Wait.Until(() => !IsShowBusy);
            // Checked anew before each pack, since the stock or the season can change during a
            // show. Packs not opened are left alone.
            if (!CardModel.Instance.IsInCardActivity || GameManager.PlayerData.GetItemNum(packs.RewardType) < 1) break;
            // Declared inside the loop, so a late callback from one pack cannot touch the flags of
            // the next.
            var (show, isOver) = (default(GetCardPackPanel), false);
            GameManager.Sound.PlayAudio("Card_Collection_Show_Card_Pack");
            GameManager.UI.ShowUIForm(nameof(GetCardPackPanel), form =>
            {
                show = (GetCardPackPanel)form;
                show.SetCompleteAction(() => isOver = true);
            }, () => isOver = true, CardUtil.GradeOf(packs.RewardType));
            yield return approach();
            // Also ends when the panel is neither loading nor busy, so a form that does not arrive
            // cannot hang the loop; that pack is then skipped.
            yield return Wait.Until(() => show != null || isOver || !IsShowBusy);
            if (isOver || show == null) continue;
            start(show);
            packs.FadeTo(0, 0.15f);
            yield return Wait.Until(() => isOver);
        }
        packs.Active = false;
    }
}
