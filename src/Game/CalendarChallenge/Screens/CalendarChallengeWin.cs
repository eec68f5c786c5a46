/*
 * Plays the screen after a won day in fixed steps. OnInit fills in the date and the next chest and
 * waits for the Claim button; that fills the bar, sends the coins off and, once they are
 * collected, calls Stamp. Stamp marks the leaf, swaps the coins for the chest and at last sets
 * canClose. Backdrop, tap and Escape all end in Leave, which does nothing before that.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;
using static Velmora.Game.CalendarChallenge.CalendarChallengeFeature;

namespace Velmora.Game.CalendarChallenge;

/// <summary>
/// A day is won: its coins fly to their bar, the stamp comes down on its leaf, and the chest that it brings nearer shows: most of what
/// a day pays is in there. A tap leads back to the map.
/// </summary>
public sealed class CalendarChallengeWin : PopupMenuForm, IPressable, ICustomOnEscapeBtnClicked
{
    const float LeafY = 220;

    /// <summary>
    /// coins and piece share nearly the same spot below the bar: the one shrinks to nothing before
    /// the other grows there.
    /// </summary>
    readonly Node leaf, coins, heap, stamp, mark, piece, tapObj;
    readonly RichText monthText, dayText;
    readonly Sprite chest;
    readonly Badge chestDays;
    readonly SimpleSlider progress;
    readonly CalendarWall wall;
    readonly CandyButton claimBtn;
    bool canClose;

    public CalendarChallengeWin() => Children =
    [
        new Backdrop { Clicked = Leave },
        wall = new CalendarWall(),
        new Sprite("Sign[Rays]", 1300, 1300) { Y = LeafY },
        new CoinBarManager(opensShop: false) { Position = new(-370, 890) },
        new Ribbon(720, 150, Skin.Pink, "Common.Well done!") { Y = 710 },
        leaf = new Sprite("Calendar[Leaf]")
        {
            Y = LeafY,
            Children =
            [
                monthText = new RichText(Skin.Pink.Text, 66) { Y = 232, Size = new(540, 90), Wrap = false },
                dayText = new RichText(TextLook.Plain(Palette.ReadingText), 330) { Y = -60 },
                mark = new Sprite("Calendar[Mark]") { Position = new(215, -240), Rotation = 14 },
            ],
        },
        progress = new SimpleSlider(520, 64, Skin.Pink) { Y = -210, TotalNum = 1 },
        new Sprite("Calendar[Great]", 120, 120) { Position = new(-262, -210), Rotation = 10 }, // what the bar counts
        coins = new Sprite("Sign[Glow]", 420, 420)
        {
            Y = -365,
            Children =
            [
                heap = new Sprite(TotalItemData.Coin.PictureKey(CalendarChallengeManager.WinCoins), 220, 220) { X = -90 },
                new RichText(TextLooks.Gold, 120, $"{CalendarChallengeManager.WinCoins}") { X = 110 },
            ],
        },
        piece = new Sprite("Sign[Glow]", 720, 560)
        {
            Y = -390,
            Children =
            [
                new Sprite("Calendar[Great]", 250, 250) { X = -150, Rotation = 10 },
                chest = new Sprite("", 270, 270) { X = 150 },
                chestDays = new Badge("", 76, Skin.Violet) { Position = new(150, -120) },
            ],
        },
        stamp = new Sprite("Calendar[Stamp]") { Pivot = Anchors.Bottom },
        // above the place where the calendar will ask a price for the next day
        claimBtn = new CandyButton(560, 180, Skin.Green, "Common.Claim") { Name = "Claim", Y = -585, Clicked = OnClaimButtonClick },
        tapObj = new RichTextLocalize("Common.Tap to continue", Skin.Pink.Text, 72) { Y = -620, Size = new(900, 110) },
    ];

    protected override Node Body => leaf;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Falls back to today when no win is on record, so the leaf has a date in either case.
        var day = Calendar.LastWinDate ?? CalendarChallengeManager.Today;
        wall.Month = day;
        (monthText.Text, dayText.Text) = (CalendarChallengeManager.GetSelectedDateString(day), $"{day.Day}");
        var (needs, finished) = (CalendarChallengeManager.GetRewardNeedDays(day), Calendar.GetChallengeProgressByMonth(day));
        // The comparison includes equality, so a chest reached by this very win is still the one
        // shown. If it needs 7 days, the 7th win reads 7/7, and the 8th moves on to the following
        // chest.
        var next = Array.FindIndex(needs, need => need >= finished);
        (chest.Key, chestDays.Text) = (new MonthlyChest(day, next).Picture(isEmpty: false), $"{finished}/{needs[next]}");
        // Puts back what an earlier showing has left behind, such as coins at scale 0, piece at
        // scale 1 and a visible mark.
        canClose = mark.Active = stamp.Active = tapObj.Active = false;
        claimBtn.Active = true;
        (progress.CurrentNum, coins.Scale, piece.Scale) = (0, 1, 0);
        GameManager.Sound.PlayAudio(nameof(SoundType.WIN));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        // The stamp sequence is bound to this form; stopping it keeps canClose from being set
        // after the form is gone.
        this.KillTweens();
        base.OnReset();
    }

    public void OnClick(Pointer pointer) => Leave();

    public void OnEscapeBtnClicked() => Leave();

    void OnClaimButtonClick()
    {
        // A second tap on the button must not pay the coins twice.
        if (!claimBtn.Active) return;
        claimBtn.Active = false;
        progress.DOValue(1, 0.2f, () =>
        {
            // The start is measured before the coins shrink. The heap sits 90 left of their
            // centre, so scaling the parent would draw its place inwards.
            var (rewards, start) = (RewardManager.Instance, heap.WorldPosition);
            coins.ScaleTo(0, 0.3f);
            rewards.AddNeedGetReward(TotalItemData.Coin, CalendarChallengeManager.WinCoins, saveData: false);
            // Must be set before the rewards are shown, so that the coins fly from the heap.
            rewards.RewardArea.GetRewardWorldPositionFunc = _ => start;
            rewards.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, Stamp);
        });
    }

    void Stamp()
    {
        // The stamp is a child of the form and the mark one of the leaf, so the leaf's position is
        // added. With the leaf at (0, 220) and the mark at (215, -240), the spot is (215, -110).
        // The stamp's pivot is its bottom edge, hence the 90 below the mark's centre.
        var spot = leaf.Position + mark.Position + new Vector2(0, -90);
        stamp.Active = true;
        // An earlier run ends with the stamp faded out, so its alpha is set back here.
        stamp.Alpha = 1;
        stamp.Scale = 1.7f;
        stamp.Position = spot + new Vector2(620, 520);
        Tween.Sequence(this)
            .Append(stamp.MoveTo(spot + new Vector2(0, 330), 0.35f).SetEase(Ease.OutQuad))
            .Append(stamp.MoveTo(spot, 0.14f).SetEase(Ease.InCubic))
            .Join(stamp.ScaleTo(1, 0.14f))
            .Call(() =>
            {
                // The mark appears at the moment of impact, while the stamp still covers it.
                mark.Active = true;
                piece.ScaleTo(1, 0.4f).SetEase(Ease.OutBack);
                leaf.PunchScale(-0.06f, 0.35f);
                RewardEffects.Pop(this, spot);
                GameManager.Sound.PlayAudio("SFX_Temple_Gem_Show_Into_Door");
            })
            .Interval(0.25f)
            .Append(stamp.MoveTo(spot + new Vector2(260, 420), 0.3f))
            .Join(stamp.FadeTo(0, 0.3f))
            .Call(() => canClose = tapObj.Active = true);
    }

    void Leave()
    {
        if (!canClose) return;
        // Cleared first, so that further taps do not ask for another advert.
        canClose = false;
        GameManager.Ads.ShowInterstitialAd(ProcedureUtil.ProcedureGameToMap);
    }
}
