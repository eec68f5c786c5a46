/*
 * Puts one TreeBubble on the screen; prize and time stay in the bubble's saved state, and this
 * button only looks at them again every few frames. A tap pops a ripe bubble, or tries to start an
 * advert for one that waits. The menu passes the end of an advert to OnAdvertEnded, which ripens
 * and pops the bubble it was for. After a pop the body is hidden until the owner calls Appear.
 */
namespace Velmora.Game.Merge;

/// <summary>Shows a <see cref="TreeBubble"/>: pale with a clock while it waits, bright with its amount when it is ripe.</summary>
public sealed class ChristmasRewardBubble : DelayButton
{
    const float Side = 200, WaitingAlpha = 0.5f;
    const int FramesBetweenLooks = 15;

    readonly TreeBubble bubble;
    readonly Node body;
    readonly Sprite prize, advertSign;
    readonly RichText amount;
    readonly ClockBar clock;
    /// <summary>
    /// The state at the last look; it tells the moment of ripening from being ripe.
    /// </summary>
    bool wasRipe;

    public ChristmasRewardBubble(MergeLook look, TreeBubble bubble)
    {
        this.bubble = bubble;
        Name = bubble.Placement;
        Size = new(Side);
        DelayTime = 0;
        BtnAnimType = BtnAnimType.None;
        Clicked = OnTapped;
        body = new Node
        {
            Children =
            [
                new Sprite(look.Picture("TreeBubble"), Side, Side),
                prize = new Sprite { Size = new(124), Y = 8 },
                amount = new RichText(TextLooks.Gold, 50) { Y = -66 },
                clock = new ClockBar(42) { Y = -92 },
                advertSign = new Sprite("Things[clapper-board]", 76, 76) { Position = new(70, 66) },
            ],
        };
        // The outer node floats for good, while jumps and wobbles move the body inside it.
        // KillTweens on the body therefore leaves the floating alone.
        Add(new Node { Children = [body] }).MoveYTo(22, 1.7f + bubble.Slot * 0.13f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
        Refresh();
    }

    /// <summary>The player has the prize; the bubble is gone until it is told to appear again.</summary>
    public required Action<ChristmasRewardBubble, ItemData> Popped { get; init; }

    public void Refresh()
    {
        bubble.Fill();
        // If no prize could be drawn, the picture stays as it was.
        if (bubble.Prize?.Reward is not { } reward) return;
        prize.Key = reward.type.PictureKey(reward.num);
        amount.SetItemText(reward.num, reward.type);
        clock.OnReset();
        if (!bubble.IsRipe) clock.StartCountdown(bubble.RipeTime);
        ShowState();
    }

    /// <summary>Jumps out of a place of the canvas.</summary>
    public void Appear(Vector2 from)
    {
        Refresh();
        // A wobble still running would go on changing the scale set below.
        body.KillTweens();
        body.Active = true;
        TakesTaps = true;
        body.Scale = 0.2f;
        body.CanvasPosition = from;
        body.ScaleTo(1, 0.6f).SetEase(Ease.OutBack);
        body.JumpTo(Vector2.Zero, 120, 0.6f);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_ClickGenerator));
    }

    public void OnAdvertEnded(RewardAdEarnedRewardEventArgs end)
    {
        // Each bubble on the screen hears of the advert; the placement, which carries the slot,
        // picks out the one it was shown for.
        if (!end.EarnedReward || !bubble.Placement.Equals(end.UserData)) return;
        bubble.Ripen();
        Pop();
    }

    protected override void OnUpdate()
    {
        // A popped bubble already holds its next prize, so it must not be looked at before Appear.
        if (!body.Active || Stage.Current.Clock.Frame % FramesBetweenLooks != 0) return;
        // Must come before ShowState, which overwrites wasRipe.
        if (!wasRipe && bubble.IsRipe) Wobble(0.1f);
        ShowState();
    }

    void ShowState()
    {
        wasRipe = bubble.IsRipe;
        (prize.Alpha, amount.Active, clock.Active) = (wasRipe ? 1 : WaitingAlpha, wasRipe, !wasRipe);
        advertSign.Active = IsFinal = bubble.CanWatchAdvert;
    }

    void OnTapped()
    {
        if (bubble.IsRipe) Pop();
        else if (!bubble.WatchAdvert()) Wobble(-0.1f);
    }

    void Pop()
    {
        if (bubble.Pop() is not { } reward) return;
        body.Active = TakesTaps = false;
        MergeEffects.Play("FX_BubbleBreak", this, CanvasPosition);
        GameManager.Sound.PlayAudio("SFX_Xmas_Tree_Pop_Break");
        Popped(this, reward);
    }

    void Wobble(float strength)
    {
        body.KillTweens(complete: true);
        body.PunchScale(strength, 0.45f, swings: 2);
    }
}
