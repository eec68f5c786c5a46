/*
 * Presents the prize of a won run and lets the player claim it once. OnInit reads the survivors
 * and the sum from the model and builds one timed sequence, which sets mayClaim near its end. A
 * tap or Escape then reaches GetReward, which books the gold, has RewardManager show it and
 * finally runs claimEvent or hides the form. OnReset removes the tweens and figures of this
 * showing.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Glacier;

/// <summary>The gold of a cleared run, and those who share it. A tap claims it; the user data runs once it has landed.</summary>
public sealed class GlacierQuestRewardSet : PopupMenuForm, IPressable, ICustomOnEscapeBtnClicked
{
    /// <summary>How long the player sees what they own now.</summary>
    const float SumSeconds = 0.8f;
    /// <summary>
    /// The tap text pops in at this moment too, so the invitation and the permission to claim come
    /// together.
    /// </summary>
    const float SecondsUntilClaim = 2.3f;
    const int MostOthers = 5;

    readonly Node title, gold, coins, survivors, tapText;
    readonly RichText coinText;
    readonly RichTextLocalize rewardDesText;
    readonly RewardLight light;
    /// <summary>
    /// If set, it replaces HideSelf, and whoever passed it has to see to this form.
    /// </summary>
    Action? claimEvent;
    bool mayClaim;

    public GlacierQuestRewardSet()
    {
        TakesTaps = true;
        Children =
        [
            Scenes.Show("GlacierSea"),
            light = new RewardLight { Y = 260 },
            new Sprite("Glacier[Floe]", 920, 600) { Y = 40 },
            gold = new Sprite("Glacier[Gold]", 684, 494) { Y = 20, Pivot = Anchors.Bottom },
            title = new Ribbon(800, 170, Skin.Red, "Balloon.You win") { Y = 700 },
            new CoinBarManager(280, opensShop: false) { Anchor = Anchors.Top, Position = new(-340, -84), BlocksTaps = false },
            coins = new Plaque(520, 160)
            {
                Y = -250,
                Children =
                [
                    new Sprite("TotalItemAtlas[Coin]", 150, 150) { X = -190 }, coinText = new RichText(TextLooks.Gold, 110) { X = 56 },
                ],
            },
            rewardDesText = new RichTextLocalize("GlacierQuest.Share", Skin.Blue.Text, 56) { Y = -430, Size = new(900, 140) },
            survivors = new Node(),
            tapText = new RichTextLocalize("Reward.Tap to collect", TextLooks.Gold, 58) { Y = -850, Size = new(640, 80) },
        ];
    }

    protected override Node? Body => null;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (claimEvent, mayClaim) = (userData as Action, false);
        // The player is left out: 8 survivors give 7 others. The lower bound keeps a cleared
        // record of 0 from showing -1.
        var others = Math.Max(Model.SuccessPeopleNum - 1, 0);
        rewardDesText.SetParameterValue("0", $"{others}");
        GameManager.Sound.PlayAudio("Glacier_Final_Success");
        light.Show(0.4f);
        var player = survivors.Add(GlacierQuestHeadIcon.OfPlayer());
        (player.Y, player.Scale) = (-70, 1.7f);
        player.Play(GlacierQuestHeadIcon.Cheer, loop: true);

        var show = Tween.Sequence(this);
        PopIn(show, title, 0);
        PopIn(show, gold, 0.1f);
        PopIn(show, coins, 0.3f);
        coinText.Text = "0";
        // Read before the claim, which sets SuccessPeopleNum to 0 and with it this sum. Eight
        // survivors give 1250.
        var prize = GlacierQuestTaskManager.Instance.GetRewardCoinNum;
        // Counts from 0.4 to 1.5 seconds, where the punch below takes over.
        show.Insert(0.4f, Tween.Value(0, prize, 1.1f, count => coinText.Text = $"{MathF.Round(count)}"));
        show.CallAt(0.4f, () => Celebration.Play("FallingConfetti", survivors, new(0, Height / 2)));
        show.Insert(1.5f, coinText.PunchScale(0.35f, 0.37f, swings: 1));
        PopIn(show, rewardDesText, 1.5f);
        // The text names the full number, but at most five portraits fit the row: 11 survivors
        // give 10 others and five pictures.
        foreach (var (i, place) in EngineUtility.GetAveragePosition(new(0, -600), new(160, 0), Math.Min(others, MostOthers)).Index())
        {
            // Index 0 is skipped, so the array must hold one more head than there are portraits.
            var portrait = PortraitPainters.Key(Model.SuccessHeadIdArray[i + 1], isSelf: false);
            PopIn(show, survivors.Add(new Sprite(portrait, 144, 144) { Position = place }), 1.8f + 0.1f * i);
        }
        PopIn(show, tapText, SecondsUntilClaim);
        show.CallAt(SecondsUntilClaim, () => mayClaim = true);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        // The tweens go first, because the sequence still holds the figures that are destroyed
        // next.
        this.KillTweens();
        survivors.DestroyChildren();
        base.OnReset();
    }

    public void OnClick(Pointer pointer) => GetReward();

    public void OnEscapeBtnClicked() => GetReward();

    static void PopIn(Sequence show, Node part, float at)
    {
        // The part vanishes as soon as the sequence is built, not at its time, so nothing shows
        // before its turn.
        part.Scale = 0;
        show.Insert(at, part.ScaleTo(1, 0.3f).SetEase(Ease.OutBack));
    }

    void GetReward()
    {
        if (!mayClaim) return;
        // Parts that are still growing jump to full size. This has to come before the tap text is
        // scaled to 0, or finishing its tween would bring it back.
        this.KillTweens(complete: true);
        mayClaim = false;
        // The claim puts the coins in the queue that ShowNeedGetRewards then shows, so the order
        // matters.
        GlacierQuestTaskManager.Instance.ClaimReward();
        tapText.Scale = 0;
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true,
            () => Tween.Delay(SumSeconds, claimEvent ?? HideSelf, this));
    }
}
