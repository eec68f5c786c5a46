/*
 * Presents what the wheel has won and lets the player claim or double it. OnShow plays the chest
 * if there is one, then the prize, and last the buttons. The claim button and the back key both
 * end in the collect callback, which must be set through SetOnClickEvent or they do nothing.
 * Double books the rewards a second time, shows the doubled numbers, and then collects by itself.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Turntable;

/// <summary>The wheel's prize. One of several things comes out of a chest, and an advert doubles it.</summary>
public sealed class TurntableRewardPanel : RewardPanel
{
    const float ButtonsY = -540, ButtonX = 250;

    readonly ChestFigure chest;
    readonly Node buttons;
    readonly CandyButton claim;
    readonly AdvertButton twice;
    /// <summary>
    /// Null until OnShow has run, and Double does nothing until then.
    /// </summary>
    RewardArea? area;
    Action? collect;

    public TurntableRewardPanel()
    {
        chest = Add(new ChestFigure(Skin.Yellow) { Active = false });
        buttons = Add(new Node
        {
            Y = ButtonsY, Active = false,
            Children =
            [
                claim = new CandyButton(440, 176, Skin.Green, "Common.Claim") { Name = "ClaimPrize", Clicked = OnBackKey },
                twice = new AdvertButton(440, 176, "Advert.Double", "DoubleTurntableReward") { Ended = Double },
            ],
        });
    }

    /// <summary>It always waits for its buttons.</summary>
    public override void OnInit(bool autoGetReward) => base.OnInit(autoGetReward: false);

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        area = rewardArea;
        ShowBackdrop();
        PopIn(titleText);
        chest.Active = rewardArea.RewardTypeCount > 1;
        // The prize waits for the chest to finish and shrink away, so the two are never seen
        // together.
        if (chest.Active) chest.Play("active", onComplete: () => chest.ScaleTo(0, 0.1f).OnComplete(ShowPrize));
        else ShowPrize();

        void ShowPrize()
        {
            chest.Active = false;
            rewardArea.OnShow(() =>
            {
                // Asked only once the prize is out, so that an advert loaded during the show still
                // counts.
                twice.Active = GameManager.Ads.CheckRewardedAdIsLoaded();
                twice.X = FontBook.Current.IsReadFromRight ? -ButtonX : ButtonX; // this layer isn't mirrored as the screens are
                // The claim button takes the side opposite the advert's, -250 against 250, or the
                // middle when it stands alone.
                claim.X = twice.Active ? -twice.X : 0;
                PopIn(buttons);
                onShowComplete();
            });
        }
    }

    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        PopOut(buttons, quickHide);
        base.OnHide(quickHide, onHideComplete);
    }

    public override void SetOnClickEvent(Action onClick) => collect = onClick;

    public override void ClearOnClickEvent() => collect = null;

    public override void OnBackKey()
    {
        if (!twice.IsWatching && buttons.Interactable) collect?.Invoke();
    }

    void Double(bool isEarned)
    {
        if (!isEarned || area == null) return;
        // From here OnBackKey refuses, so the panel can't be collected before the doubled numbers
        // have been shown.
        buttons.Interactable = false;
        GameManager.Firebase.RecordMessageByEvent("Spin_Double");
        // LuckyWheel has already granted these rewards once, so saving the same amounts again
        // makes the double. It comes before the animation, which only shows it.
        foreach (var reward in area.Rewards) RewardManager.Instance.SaveRewardData(reward.RewardType, reward.RewardNum);
        // Calls collect directly, because OnBackKey would be stopped by the disabled buttons.
        GameManager.Ads.ShowInSight(() => area.DoubleNumberText(isInBack: false, () => collect?.Invoke()), area);
    }
}
