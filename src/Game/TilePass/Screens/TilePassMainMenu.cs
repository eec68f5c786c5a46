/*
 * Shows the route with its rewards, the fuel gauge, the clock and the buttons to buy and claim.
 * OnShow sets up the route and calls UpdateData, which advances the model first and then runs
 * CatchUp to animate from the old state to the new. While that runs, page.Interactable is off,
 * which also keeps the veil up; the close button is part of the page. Claims and purchases change
 * the model and then go through RefreshRewards to bring cards and buttons in line. OnReset undoes
 * what OnShow registered and stops what is still moving.
 */
using System.Collections;
using Velmora.Game.Activities;

namespace Velmora.Game.TilePass;

/// <summary>
/// The flight of the season. Whenever it comes into view it catches up with the fuel: the gauge fills, then the plane flies on.
/// The stages are the player's before anything moves, so leaving early loses nothing.
/// </summary>
public sealed class TilePassMainMenu : CenterForm, IItemFlyReceiver, ILifeFlyReceiver
{
    /// <summary>
    /// The same key hides and shows the banner, so OnInit and OnHide must both use it.
    /// </summary>
    const string BannerRequest = "TilePass";
    const float HeadsY = 480, HeadX = 312, RouteTop = 420;

    /// <summary>How long the player sees what they own now.</summary>
    const float SumSeconds = 1;
    /// <summary>
    /// A number of flying icons, not an amount of fuel credited to the player.
    /// </summary>
    const int FuelIcons = 7;

    readonly Node page, vipHead, close;
    readonly ClockBar timeLeft;
    readonly FuelGauge gauge;
    readonly PassRoute route;
    readonly CandyButton buy, claimAll;
    readonly ButtonFace superHead;
    readonly RewardBubbles bubbles;
    readonly TilePassGuideMenu guide;
    readonly CoinBarManager coinBar;
    /// <summary>
    /// Null until the first UpdateData; kept so that a new catch-up or OnReset can stop the one
    /// under way.
    /// </summary>
    Steps? catchingUp;

    public TilePassMainMenu() => Children =
    [
        Scenes.Show("SkyRoute"),
        page = new Node
        {
            Stretch = true,
            Children =
            [
                route = new PassRoute { Pivot = Anchors.Top, Y = RouteTop, Tapped = OnRewardTapped, Claimed = Claim },
                new Ribbon(620, 140, Skin.Pink, "TilePass.Title") { Y = 858 },
                timeLeft = new ClockBar(56) { Y = 738 },
                new RulesButton(96) { Position = new(-470, 884), Clicked = OnTipButtonClick },
                close = new CloseButton { Name = "Close", Position = new(470, 884), Clicked = HideSelf },
                gauge = new FuelGauge { Y = 630, Clicked = OnTipButtonClick },
                new Plaque(1120, 150) { Y = HeadsY, Radius = 20, TakesTaps = true },
                new RichTextLocalize("Common.Free", Skin.Blue.Text, 68) { Position = new(-HeadX, HeadsY), Size = new(380, 100) },
                new Sprite("Things[compass]", 104, 104) { Y = HeadsY },
                vipHead = new Node
                {
                    Position = new(HeadX, HeadsY), Size = new(420, 124),
                    Children =
                    [
                        buy = new CandyButton(420, 124, Skin.Yellow) { Name = "Activate", Clicked = OnActivateButtonClick },
                        superHead = new ButtonFace(420, 124, Skin.Pink, "TilePass.Super pass") { Icon = "TilePass[SuperCrown]" },
                    ],
                },
                claimAll = new CandyButton(560, 160, Skin.Green, "TilePass.Claim all")
                {
                    Name = "ClaimAll", Anchor = Anchors.Bottom, Y = 110, Clicked = OnClaimAllButtonClick,
                },
            ],
        },
        coinBar = new CoinBarManager(opensShop: false) { Y = 738 },
        bubbles = new RewardBubbles(),
        guide = new TilePassGuideMenu(),
        new Veil { While = () => !page.Interactable },
    ];

    /// <summary>Where the crown of a bought pass lands.</summary>
    public Node VipHead => vipHead;

    public ReceiverType ReceiverType => ReceiverType.Common;

    public Node GetReceiverSceneObject => this;

    /// <summary>
    /// Lives land on the claim button, the same place LandingOf gives for items other than fuel.
    /// </summary>
    public Vector2 LifeFlyTargetPos => claimAll.WorldPosition;

    static TilePassModel Pass => TilePassModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Pass.RecordTilePassOpen();
        TilePassUtil.RecordTilePassShow();
        GameManager.Ads.HideBanner(BannerRequest);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        RewardManager.Instance.RegisterItemFlyReceiver(this);
        RewardManager.Instance.RegisterLifeFlyReceiver(this);
        ShowCoins(false);
        // Set before the countdown starts, so it is in place even if the period is already over.
        timeLeft.CountdownOver = StopSelling;
        timeLeft.StartCountdown(Pass.EndTime);
        route.OnReset();
        // Passed starts one behind CurrentIndex and not below 0. This must happen before
        // UpdateData moves the stage on, as the difference is what the plane then flies: index 3
        // before and 5 after means a flight from 2 to 4.
        route.Fill(SeasonPass.Stages.Count, Math.Max(Pass.CurrentIndex - 1, 0));
        // Bubbles are placed at a card, so they would be left pointing at nothing once the route
        // moves.
        route.Moved = bubbles.Hide;
        UpdateData();
    }

    public override void OnReset()
    {
        RewardManager.Instance.UnregisterItemFlyReceiver(this);
        RewardManager.Instance.UnregisterLifeFlyReceiver(this);
        timeLeft.OnReset();
        catchingUp?.Stop();
        // A catch-up stopped midway doesn't reach its own unlocking line, and the page would stay
        // locked at the next opening.
        page.Interactable = true;
        route.OnReset();
        bubbles.Hide();
        guide.Hide();
        base.OnReset();
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        Pass.RecordLastUnClaimedRewardNum();
        GameManager.Ads.ShowBanner(BannerRequest, false);
        base.OnHide(hideSuccessAction, userData);
    }

    /// <summary>The route goes on below the window's lower edge, however tall the window is.</summary>
    protected override void OnResized()
    {
        base.OnResized();
        // The top of the route lies RouteTop above the centre, so half the height plus RouteTop
        // reaches the lower edge and 60 more goes past it. At a height of 1920 that is 960 + 420 +
        // 60 = 1440. The null check covers a resize that comes before the constructor has assigned
        // the route.
        route?.Size = new(Stage.CanvasWidth, Height / 2 + RouteTop + 60);
    }

    /// <summary>The locks spring open. A super pass's fuel then flies into the gauge.</summary>
    public void OnPassUnlocked()
    {
        GameManager.Sound.PlayAudio("SFX_tilepass_presentlocked");
        RefreshRewards();
        vipHead.PunchScale(0.15f, 0.3f);
        // The super pass brings fuel, so its arrival leads to another UpdateData; for the plain
        // pass the refresh above is enough.
        if (Pass.IsSuperVIP) PourFuel();
    }

    public Vector2 GetItemTargetPos(TotalItemData type) => LandingOf(type).WorldPosition;

    public void OnFlyHit(TotalItemData type)
    {
        if (type == TotalItemData.Gasoline) GameManager.Sound.PlayAudio("SFX_itemget");
        // Completes a punch still running before the next begins, so quick hits in a row start
        // from the resting scale and don't shrink the target step by step.
        LandingOf(type).KillTweens(complete: true);
        LandingOf(type).PunchScale(-0.1f, 0.1f, swings: 1);
    }

    public void OnFlyEnd(TotalItemData type) => OnFlyHit(type);

    public void OnLifeFlyEnd() => OnFlyHit(TotalItemData.Life);

    void ILifeFlyReceiver.Show() { }

    void ILifeFlyReceiver.OnLifeFlyHit() { }

    static void ShowAtOnce(RewardPanelType panel, Action then)
    {
        // Set before the call, so that the panel hands out its rewards without the usual wait.
        RewardManager.Instance.autoGetRewardDelayTime = 0;
        RewardManager.Instance.ShowNeedGetRewards(panel, true, then);
    }

    static void OnTipButtonClick() => GameManager.UI.ShowUIForm(nameof(TilePassRules));

    Node LandingOf(TotalItemData type) => type == TotalItemData.Gasoline ? gauge.Drum : claimAll;

    /// <summary>
    /// Brings model and view up to date, in an order that matters. The fuel last seen is read
    /// before it is overwritten, and the new total is stored before the animation starts, so a
    /// catch-up cut short is not played again. The gauge is first drawn in its old state, from
    /// which CatchUp goes on.
    /// </summary>
    void UpdateData()
    {
        catchingUp?.Stop();
        var seenFuel = Pass.LastRecordTargetNum;
        SeasonPass.UpdateStage();
        Pass.LastRecordTargetNum = Pass.TotalTargetNum;
        RefreshRewards();
        gauge.Show(route.Passed + 1, seenFuel);
        catchingUp = Run(CatchUp(seenFuel));
    }

    IEnumerator CatchUp(int seenFuel)
    {
        page.Interactable = route.CanDrag = false;
        // Turns the one-based index into a count of passed stages, capped at one below the number
        // of stages. With 30 stages, index 5 gives 4, and index 31 gives 29.
        var reached = Math.Min(Pass.CurrentIndex, SeasonPass.Stages.Count) - 1;
        // Filling is waited for before the gauge switches to the current stage and the plane
        // leaves; with no new fuel it is skipped.
        if (seenFuel != Pass.TotalTargetNum) yield return gauge.Fill(route.Passed + 1, seenFuel, Pass.TotalTargetNum);
        gauge.Show(Pass.CurrentIndex, Pass.TotalTargetNum);
        if (reached > route.Passed) yield return route.FlyTo(reached);
        page.Interactable = route.CanDrag = true;
        // Comes after the page is unlocked, because the guide waits for a tap on the page's own
        // buttons. It needs a player without the pass and a period that still runs.
        if (!Pass.ShowedGuide && !Pass.IsVIP && SeasonPass.IsRunning) guide.Show(vipHead, close);
    }

    /// <summary>The fuel was counted with the purchase: these few drums only show it.</summary>
    void PourFuel()
    {
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Gasoline, FuelIcons, saveData: false);
        ShowAtOnce(RewardPanelType.TransparentRewardPanel, () =>
        {
            // The drums land some time later, when the menu may have been closed; a catch-up
            // started then would run on a hidden form.
            if (ActiveInTree) UpdateData();
        });
    }

    void RefreshRewards()
    {
        route.RefreshRewards();
        (buy.Active, superHead.Active) = (!Pass.IsSuperVIP, Pass.IsSuperVIP);
        (buy.Text, buy.Icon) = Pass.IsVIP ? ("TilePass.Upgrade", "TilePass[SuperCrown]") : ("TilePass.Activate", "TilePass[Crown]");
        // Checked against the period as well, since a refresh after a claim would otherwise bring
        // back the button that StopSelling disabled.
        buy.Usable = SeasonPass.IsRunning;
        claimAll.Usable = Pass.CheckUnclaimedRewards() > 0;
    }

    /// <summary>A pass for a period that is over would be money for nothing. The last chance follows on the map.</summary>
    void StopSelling()
    {
        // Guide and offer are both taken away, as either would lead to a purchase the closed
        // period no longer serves.
        guide.Hide();
        GameManager.UI.HideUIForm(nameof(TilePassActivateMenu));
        buy.Usable = false;
    }

    void OnActivateButtonClick()
    {
        if (!SeasonPass.IsRunning) return;
        // Set here and not when the guide is shown or closed, so it takes a tap on this button, or
        // on a locked card that leads here, to count it as seen.
        Pass.ShowedGuide = true;
        guide.Hide();
        GameManager.UI.ShowUIForm(nameof(TilePassActivateMenu));
    }

    /// <summary>
    /// The order of the tests decides the answer. A claimed reward says so first; a reward of
    /// several items shows its contents even when it could be claimed, leaving the claim to the
    /// card's own button; a single item is claimed by the tap. What remains is not yet reached, or
    /// locked behind the pass, and the latter leads to the offer.
    /// </summary>
    void OnRewardTapped(PassRewardCard card)
    {
        route.Stop();
        var items = card.Reward.Items();
        if (card.Reward.IsClaimed()) bubbles.Toggle(card, "TilePass.FreeClaim");
        else if (items.Count > 1) bubbles.Toggle(card, items);
        else if (card.Reward.CanClaim()) Claim(card);
        else if (!card.IsLocked) bubbles.Toggle(card, "TilePass.FreeLock");
        else
        {
            card.RattleLock();
            OnActivateButtonClick();
        }
    }

    void Claim(PassRewardCard card)
    {
        var items = card.Reward.Items();
        // A refused claim ends here, before any sound, refresh or tip.
        if (!SeasonPass.Claim(card.Reward)) return;
        bubbles.Hide();
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DecorationObjectFinished));
        RefreshRewards();
        // Card packs are kept apart, because they are opened in a panel of their own while the
        // other items just float up as tips.
        var plain = items.FindAll(item => !item.type.IsCardPack());
        var places = EngineUtility.GetAveragePosition(card.CanvasPosition + new Vector2(0, 48), new(115, 0), plain.Count);
        // Tips start 0.15 apart, so three items begin at 0, 0.15 and 0.3.
        foreach (var (i, item) in plain.Index()) RewardGetTip.Show(this, item, places[i], delay: i * 0.15f);
        if (plain.Count == items.Count) return;

        // The page stays locked from here until the card panel is done, also during the delay. The
        // half second lets the tips be seen first; with nothing but card packs there is no wait.
        page.Interactable = false;
        GameManager.Task.AddDelayTriggerTask(plain.Count > 0 ? 0.5f : 0,
            () => ShowAtOnce(RewardPanelType.CardTransparentRewardPanel, () => page.Interactable = true));
    }

    /// <summary>In the place of the clock.</summary>
    void ShowCoins(bool isShown) => (coinBar.Active, timeLeft.Active) = (isShown, !isShown);

    void OnClaimAllButtonClick()
    {
        // Remembered before the claim, so the coin bar takes the clock's place just when the claim
        // raised the coins.
        var coins = GameManager.PlayerData.CoinNum;
        SeasonPass.ClaimAll();
        RefreshRewards();
        // The delayed return to the clock is bound to coinBar. One left over from an earlier claim
        // would hide the coins too soon.
        coinBar.KillTweens();
        ShowCoins(GameManager.PlayerData.CoinNum > coins);
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DefaultRewardPanel, false, () => Tween.Delay(SumSeconds, () => ShowCoins(false), coinBar));
    }
}
