/*
 * Shows how far the levels have come towards the next present and hands it over when the bar is
 * full. The constructor shows the state before the win, AppendShow adds the filling to the page's
 * sequence, and Filled then decides: short of the goal nothing follows, a background opens its own
 * panel, and a chest goes through OpenGift. Both lead on to ShowNextProgress, which swaps the
 * stretch for the next one or fades the bar out.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>The bar that creeps towards the next present. Full, it hands the present over and begins anew for the one after.</summary>
sealed class LevelRewardBar : Node
{
    readonly ProgressBar progress;
    readonly RichTextLocalize title;
    readonly DelayButton present;
    readonly ItemPromptBox preview;
    RewardStretch stretch;

    public LevelRewardBar(RewardStretch stretch, int level)
    {
        (this.stretch, Alpha) = (stretch, 0);
        Children =
        [
            new Plaque(950, 210),
            title = new RichTextLocalize("", Skin.Violet.Text, 50) { Position = new(-110, 44), Size = new(600, 66) },
            progress = new ProgressBar(630, 68) { Position = new(-110, -34) },
            new Sprite("Sign[Glow]", 340, 340) { Position = new(335, 20) },
            present = new DelayButton { Name = "Present", Position = new(335, 20), Size = new(210, 210), Clicked = ShowPreview },
            preview = new ItemPromptBox { CenterOffset = 130, SortOrder = 1 },
        ];
        Show(level);
    }

    public void AppendShow(Sequence show, int nowLevel)
    {
        // With a last present at 10 and the next at 20, going from level 14 to 15 moves the bar
        // from 0.4 to 0.5; the text stays at 4/10 until Filled.
        var fill = Tween.Value(progress.Share, stretch.ShareAt(nowLevel), 1, share => progress.Share = share);
        show.Append(this.FadeTo(1, 0.2f)).Join(fill).Call(() => Filled(nowLevel));
        // Holds the buttons back while the bar's bounce, 0.45 seconds long, runs out and the gift
        // opens.
        if (stretch.IsReachedAt(nowLevel)) show.Interval(0.5f);
    }

    protected override void OnEnable() => Stage.Current.Input.AnyPress += HidePreview;

    protected override void OnDisable() => Stage.Current.Input.AnyPress -= HidePreview;

    void Show(int level)
    {
        ShowProgress(level);
        title.Term = stretch.Background == null ? "Win.Next present" : "Win.New background";
        present.DestroyChildren();
        // A lone background is on show as a postcard already; the preview is for a chest's
        // contents.
        present.Interactable = stretch.Background == null;
        present.Add(stretch.Background is { } id ? Postcard(id) : new Sprite("Reward[Gift]", 210, 210));
        if (stretch.HasBackgroundInChest) present.Add(new Badge("Win.New background", 48, Skin.Pink) { Position = new(-40, 120) });
    }

    static Node Postcard(int background) => new Card(190, 236)
    {
        Radius = 26, Rotation = -6, Children = [new Sprite($"BGSmall[{background}]", 166, 210) { Y = 2 }],
    };

    void ShowProgress(int level) => (progress.Share, progress.Text) = (stretch.ShareAt(level), $"{level - stretch.From}/{stretch.Span}");

    void ShowPreview()
    {
        preview.Init(stretch.Items);
        preview.ShowPromptBox(PromptBoxShowDirection.Up, present.CanvasPosition);
    }

    void HidePreview(Pointer pointer) => preview.HidePromptBox();

    void Filled(int level)
    {
        ShowProgress(level);
        if (!stretch.IsReachedAt(level)) return;
        present.Interactable = false;
        preview.HidePromptBox();
        Celebration.Play("CountSparks", this, present.Position);
        if (stretch.Background is { } background)
        {
            // NoteWin has granted the background already, so this way has no chest to take.
            ShowBackground(background, () => ShowNextProgress(level));
            return;
        }
        // Belongs to the bar: completing its tweens opens the gift at once, while killing them on
        // leaving keeps the chest owed.
        Tween.Sequence(this)
            .Append(this.ScaleTo(1.15f, 0.15f).SetEase(Ease.InOutCubic))
            .Append(this.ScaleTo(1, 0.15f).SetEase(Ease.InCubic))
            .Interval(0.15f)
            .OnComplete(() => OpenGift(level));
    }

    static void ShowBackground(int id, Action closed) => GameManager.UI.ShowUIForm("GetBGPanel", form =>
    {
        GameManager.Sound.PlayAudio("SFX_ShowBGPanel");
        form.SetHideCompleteAction(closed);
    }, closed, id);

    void OpenGift(int level)
    {
        // Clears the debt and queues the rewards, so a chest that was taken before isn't shown
        // twice.
        if (!LevelPayout.TakeChest()) return;
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.GiftRewardPanel, autoGetReward: false, () =>
        {
            GameManager.Firebase.RecordMessageByEvent("LevelRewardClaim", ("Level", level - 1));
            ShowNextProgress(level);
        }, onCreatePanelSuccess: () =>
        {
            if (RewardManager.Instance.RewardPanel is GiftRewardPanel gift) gift.From = present.WorldPosition;
            present.Scale = 0;
        });
    }

    void ShowNextProgress(int level)
    {
        // Runs when a panel closes, and by then the page's OnReset may have destroyed the bar.
        if (IsDestroyed) return;
        if (RewardStretch.At(level) is not { } next)
        {
            this.FadeTo(0, 0.5f);
            return;
        }
        stretch = next;
        Show(level);
        present.Scale = 0;
        Tween.Sequence(present).Append(present.ScaleTo(1.1f, 0.2f)).Append(present.ScaleTo(1, 0.2f));
    }
}
