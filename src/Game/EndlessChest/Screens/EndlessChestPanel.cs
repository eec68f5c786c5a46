/*
 * Shows a window of six chests that starts at ChestChain.Current and moves it on by one when the
 * front chest is opened. OnInit builds the links and hands each one ShowOpened as a callback; that
 * locks the form, shows the rewards and passes Slide on to run after them. Slide adds the next
 * chest, shifts the row and unlocks. Interactable is the lock they share, read by the veil and the
 * escape button.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.EndlessChest;

/// <summary>The vault: the next six chests on their gold thread. When the first is opened, all slide one place on.</summary>
public sealed class EndlessChestPanel : CenterForm, ICustomOnEscapeBtnClicked
{
    const int Shown = 6;
    const float SlideSeconds = 0.35f;

    readonly Node chain;
    readonly ClockBar clockBar;
    readonly ItemPromptBox promptBox = new();

    public EndlessChestPanel() => Children =
    [
        Scenes.Show("Vault"),
        new CoinBarManager(opensShop: false) { Position = new(-370, 890) },
        new CloseButton { Name = "Close", Position = new(476, 884), Clicked = OnClose },
        new Ribbon(680, 140, Skin.Violet, "Endless.Title") { Y = 750 },
        clockBar = new ClockBar(62) { Y = 634 },
        new RichTextLocalize("Endless.Describe", TextLooks.Gold, 46) { Y = 530, Size = new(640, 120) },
        chain = new Node { KeepsSides = true },
        promptBox,
        new PressWatcher(promptBox.HidePromptBox),
        new Veil { While = () => !Interactable },
    ];

    /// <summary>
    /// Read afresh from the chain's children each time. Index 0 is the front chest because links
    /// are added in slot order and the opened one is destroyed when its slide ends.
    /// </summary>
    EndlessChestItem[] Links => [.. chain.Children.OfType<EndlessChestItem>()];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        // OnRelease can stop a slide before its last callback unlocks the form, so every opening
        // starts unlocked.
        Interactable = true;
        chain.DestroyChildren();
        for (var slot = 0; slot < Shown; slot++) AddLink(ChestChain.Current + slot, slot);
        clockBar.Active = ChestChain.Offer != null;
        clockBar.CountdownOver = () => clockBar.Active = false;
        // Without an offer the chests are still built, but the clock stays inactive and no
        // activity is recorded.
        if (ChestChain.Offer is not { } offer) return;
        EndlessChestModel.Instance.RecordActivityId(offer.ActivityID);
        clockBar.StartCountdown(offer.EndDateTime);
    }

    public override void OnRelease()
    {
        this.KillTweens();
        clockBar.OnReset();
        base.OnRelease();
    }

    public override void OnClose()
    {
        // The chain is settled before the form hides, and the answer is kept to decide whether the
        // owed chests follow.
        var isOwed = ChestChain.Settle(paysOnlyBuyers: true);
        HideSelf();
        if (isOwed) EndlessChestSteps.ShowOwed();
    }

    public void OnEscapeBtnClicked()
    {
        if (Interactable) OnClose();
    }

    EndlessChestItem AddLink(int place, int slot) =>
        chain.Add(new EndlessChestItem(place, ShowOpened, ShowItemPromptBox) { Position = VaultArt.PlaceOf(slot) });

    void ShowItemPromptBox(List<ItemData> items, Vector2 place)
    {
        promptBox.Init(items);
        promptBox.ShowPromptBox(PromptBoxShowDirection.Up, place);
    }

    void ShowOpened()
    {
        Interactable = false;
        Links[0].ShowOpened();
        Links[1].PlayBgAnim();
        Tween.Delay(0.7f, () =>
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.CardTransparentRewardPanel, autoGetReward: true, Slide), this);
    }

    void Slide()
    {
        var opened = Links[0];
        // The new link starts one slot past the window. If place 4 was opened, the row holds 4 to
        // 9 and place 10 enters at slot 6.
        AddLink(opened.Place + Shown, Shown);
        var slide = Tween.Sequence(this).Append(opened.ScaleTo(0, 0.2f).SetEase(Ease.InSine));
        // Skipping the opened link before numbering gives each other link a slot one lower than
        // its own. The starts are staggered: slot 0 at 0.12 s, slot 5 at 0.27 s, so the last move
        // ends at 0.62 s.
        foreach (var (slot, link) in Links.Skip(1).Index())
            slide.Insert(0.12f + slot * 0.03f, link.MoveTo(VaultArt.PlaceOf(slot), SlideSeconds).SetEase(Ease.InOutSine));
        slide.OnComplete(() =>
        {
            opened.Destroy();
            Interactable = true;
        });
    }
}
