/*
 * Plays out on a tall scrolling pond what FrogLadder has already worked out. An earned advert is
 * booked by Hop before the frog stirs; then SetOut aims the camera, JumpTowards takes one leaf
 * after another, and ShowPrize or Finish ends the trip. Rest gives the controls back and offers
 * the next advert and purchase. The drawn leaf and the saved leaf are kept apart, because saving
 * runs ahead of the animation and midnight can reset the saved one.
 */
using Velmora.Game.Activities;
using Velmora.Game.Shop;

namespace Velmora.Game.FrogJump;

/// <summary>The pond. Its frog hops after the saved one, leaf by leaf; the very first visit looks down from the lotus at its end.</summary>
public sealed class FrogJumpMenu : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    /// <summary>The frog sits low, so that the next three prizes are clear of the title.</summary>
    const float Ahead = 340;

    const float BoughtSpeed = 1.5f;

    static readonly Vector2 Seat = new(0, -14);

    readonly ClimbView view;
    readonly Node leaves, buttons, closeBtn;
    readonly FrogFigure frog;
    readonly ClockBar clockBar;
    readonly AdvertButton adsBtn;
    readonly CommonBuyButton purchaseBtn;
    readonly DelayButton skip;
    /// <summary>
    /// The leaf on which the frog is drawn; it rises by one as each hop begins.
    /// </summary>
    int shownLeaf;

    /// <summary>Where the saved frog sat when the buttons were last offered; midnight may take it back to the start meanwhile.</summary>
    int restingLeaf;

    public FrogJumpMenu()
    {
        Children =
        [
            new Backdrop(),
            view = new ClimbView { TotalHeight = PondArt.Height },
            new Ribbon(560, 140, Skin.Green, "Frog.Title") { Anchor = Anchors.Top, Y = -110, Tail = 60 },
            clockBar = new ClockBar(62) { Anchor = Anchors.Top, Y = -226 },
            closeBtn = new CloseButton { Name = "Close", Anchor = Anchors.Top, Position = new(476, -76), Clicked = HideSelf },
            buttons = new Plaque(1040, 290)
            {
                Anchor = Anchors.Bottom, Y = 165, Radius = 60, TakesTaps = true,
                Children =
                [
                    Caption("Frog.One hop", -245),
                    Caption("Frog.All prizes", 245),
                    adsBtn = new AdvertButton(440, 160, "Common.Free", "FrogJump")
                    {
                        Position = new(-245, -36), KeepsIcon = true, Ended = OnAdvertEnded,
                        Started = () => GameManager.Firebase.RecordMessageByEvent("Frog_ad_Show"),
                    },
                    purchaseBtn = new CommonBuyButton(440, 160) { Position = new(245, -36) },
                ],
            },
            new Veil { While = () => IsLocked },
            skip = new DelayButton
            {
                Name = "Skip", Stretch = true, BtnAnimType = BtnAnimType.None, DelayTime = 0, Clicked = Finish,
                Children = [new RichTextLocalize("Common.Tap to continue", Skin.Blue.Text, 68) { Anchor = Anchors.Bottom, Y = 160 }],
            },
        ];
        view.Ground.Add(new TallScene("Pond", PondArt.Strips));
        leaves = view.Ground.Add(new NearWindow(reach: 400));
        frog = view.Ground.Add(new FrogFigure());
    }

    protected override Node Body => buttons;

    /// <summary>
    /// The lock has no field of its own: it is read back from the view's CanDrag, so changing
    /// CanDrag elsewhere would also change what the veil, Escape and midnight see.
    /// </summary>
    bool IsLocked
    {
        get => !view.CanDrag;
        set => view.CanDrag = buttons.Interactable = closeBtn.Interactable = !value;
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        shownLeaf = FrogLadder.Leaf;
        leaves.DestroyChildren();
        // Leaf 0 is made too, so that a leaf's index among the children equals its number, which
        // JumpTowards relies on. With the frog on leaf 3, leaves from 4 on get a prize.
        for (var leaf = 0; leaf <= FrogLadder.LastLeaf; leaf++) leaves.Add(new FrogLeafManager(leaf, isAhead: leaf > shownLeaf));
        (frog.Position, frog.Rotation) = (PondArt.PlaceOf(shownLeaf) + Seat, 0);
        (buttons.Active, skip.Active) = (shownLeaf < FrogLadder.LastLeaf, false);
        clockBar.CountdownOver = OnMidnight;
        clockBar.StartCountdown(Dates.Midnight);
        // Rest must precede ScrollToBottom: it unlocks the form, and the first-visit scroll then
        // locks it again until its own call to Rest.
        Rest();
        if (GameManager.PlayerData.IsFirstStartFrogJumpActivity) ScrollToBottom();
        else view.LookAt(frog.Y + Ahead);
    }

    public override void OnReset()
    {
        // The pending steps of a trip hang on these nodes as tweens; left alive, they could still
        // call Rest or Finish after the reset.
        foreach (var node in (Node[])[this, view, frog]) node.KillTweens();
        clockBar.OnReset();
        base.OnReset();
    }

    public void OnEscapeBtnClicked()
    {
        if (skip.Active) Finish();
        else if (!IsLocked && !adsBtn.IsWatching) HideSelf();
    }

    static RichTextLocalize Caption(string term, float x) =>
        new(term, TextLooks.Gold, 46) { Position = new(x, 88), Size = new(440, 60), Wrap = false };

    /// <summary>Yesterday's pond offers nothing more.</summary>
    void Rest()
    {
        // A saved leaf below the drawn one means that progress was reset: with leaf 4 drawn and 0
        // saved, the form closes instead of offering a hop from leaf 4.
        if (FrogLadder.Leaf < shownLeaf)
        {
            HideSelf();
            return;
        }
        (IsLocked, restingLeaf, frog.Speed) = (false, FrogLadder.Leaf, 1);
        frog.Play("idle", loop: true);
        adsBtn.ReadyTime = FrogLadder.ReadyTime;
        // The order is built from the current leaf, so it has to be made anew after each hop; an
        // old one would name leaves already paid.
        purchaseBtn.Init(FrogLadder.Order, OnBought);
    }

    void ScrollToBottom()
    {
        GameManager.PlayerData.IsFirstStartFrogJumpActivity = false;
        IsLocked = true;
        view.LookAt(PondArt.Height);
        // The glide starts at 0.9 s and takes 4 s, so Rest at 4.4 s frees the controls during its
        // slow last half second.
        Tween.Sequence(this).CallAt(0.9f, () => view.LookAt(frog.Y + Ahead, 4, Ease.InOutCubic)).CallAt(4.4f, Rest);
    }

    /// <summary>What is under way is brought to its end first.</summary>
    void OnMidnight()
    {
        // Looks again every second until the advert, purchase or trip is over.
        if (adsBtn.IsWatching || !purchaseBtn.Usable || IsLocked) Tween.Delay(1, OnMidnight, this);
        else HideSelf();
    }

    void OnAdvertEnded(bool isEarned)
    {
        if (!isEarned) return;
        // The leaf on offer is passed, not the saved one, as midnight may pass during the advert.
        // From leaf 3 with 0 now saved, leaf 4 is paid, the save stays 0, and Rest later closes
        // the form.
        FrogLadder.Hop(from: restingLeaf);
        adsBtn.ReadyTime = FrogLadder.ReadyTime;
        IsLocked = true;
        GameManager.Ads.ShowInSight(() => SetOut(restingLeaf + 1, speed: 1), this);
    }

    /// <summary>
    /// Pays nothing: the prizes are queued by GrantRest. The skip button appears because this trip
    /// may cover many leaves.
    /// </summary>
    void OnBought()
    {
        (buttons.Active, skip.Active) = (false, true);
        SetOut(FrogLadder.LastLeaf, BoughtSpeed);
    }

    void SetOut(int goal, float speed)
    {
        IsLocked = true;
        frog.Speed = speed;
        view.LookAt(frog.Y + Ahead, 0.3f);
        // The wait of 0.4 s outlasts the 0.3 s camera move, so the first hop starts from a settled
        // view.
        Tween.Delay(0.4f, () =>
        {
            GameManager.Sound.PlayAudio($"AnimalFrogCaliforniaTreeFrogChirp0{Stage.Current.Random.Next(1, 3)}");
            JumpTowards(goal);
        }, this);
    }

    void JumpTowards(int goal)
    {
        // Ends the chain of hops. The last leaf's prize is left to the panel that Finish opens;
        // other leaves show theirs on the spot.
        if (shownLeaf >= goal)
        {
            Tween.Delay(0.2f, shownLeaf == FrogLadder.LastLeaf ? Finish : ShowPrize, this);
            return;
        }
        var leaf = (FrogLeafManager)leaves.Children[++shownLeaf];
        // Dividing by the frog's speed keeps its path in step with its clip: at 1.5, a flight of
        // 0.6 s would take 0.4 s.
        var (crouch, flight) = (FrogFigure.LeavesAt / frog.Speed, (FrogFigure.LandsAt - FrogFigure.LeavesAt) / frog.Speed);
        frog.Play("active");
        view.LookAt(leaf.Y + Ahead, crouch + flight, Ease.InOutSine);
        // The next hop is called from the end of this sequence, so hops can't overlap, and killing
        // the sequence stops the whole trip.
        Tween.Sequence(this)
            .Append(frog.RotateTo(MathF.CopySign(18, frog.X - leaf.X), crouch))
            .Append(frog.JumpTo(leaf.Position + Seat, 150, flight))
            .Join(frog.RotateTo(0, flight).SetEase(Ease.InCubic))
            .Call(leaf.ShowActiveAnim)
            .Append(frog.PunchPosition(new(0, -22), 0.2f / frog.Speed, swings: 1))
            .Call(() => JumpTowards(goal));
    }

    void ShowPrize()
    {
        var prize = FrogLadder.PrizeOf(shownLeaf);
        RewardGetTip.Show(this, prize, frog.CanvasPosition + new Vector2(0, 340));
        // Hop only queued a card pack, so its panel must open, and Rest waits for that panel. Any
        // other prize is in the stock by now and needs no more than the tip.
        if (prize.type.IsCardPack()) Tween.Delay(0.5f, OpenPack, this);
        else Rest();

        void OpenPack()
        {
            RewardManager.Instance.autoGetRewardDelayTime = 0;
            RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.CardTransparentRewardPanel, autoGetReward: true, Rest);
        }
    }

    /// <summary>
    /// Reached by arrival, by the skip button or by Escape; the panel then hands out what Hop or
    /// GrantRest queued.
    /// </summary>
    void Finish()
    {
        skip.Active = false;
        HideSelf();
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
    }
}
