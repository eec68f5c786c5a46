/*
 * Lays price buttons over the objects of the map's scene and turns a tap into a restored object.
 * Restore pays through StoryProgress, then a chain of callbacks flies the stars, lets
 * MapDecorationBGPanel show the object and sends a shine to the slider; at its end RefreshDisplay
 * redraws the screen and queues what is due. inAnimValue gathers the reasons for refusing taps,
 * and a reason that is raised must be cleared again or the screen stays blocked. The scene belongs
 * to the map's panel, is looked up through World and may be missing.
 */
using System.Globalization;
using Velmora.Game.Ads;

namespace Velmora.Game.Decoration;

/// <summary>
/// Where stars are spent: a price button on each object that can be restored, over the map's scene.
/// A tap pays and restores at once; the flight of the stars and the scene's show follow, and meanwhile the screen takes no taps.
/// </summary>
public sealed partial class DecorationOperationPanel : CenterForm, ICustomOnEscapeBtnClicked
{
    /// <summary>Why the screen takes no taps just now.</summary>
    [Flags]
    public enum InAnimReason { StarFlyTillShinningFly = 1, StoryPanel = 2, Guide = 4, AreaComplete = 8, OpenDecorationViewPanel = 16 }

    /// <summary>People talk here, and the place has quiet sounds of its own.</summary>
    const float MusicShare = 0.65f;

    /// <summary>
    /// Grows to the largest number of objects met so far and is reused from area to area. A button
    /// gets its place in this list as its index, which is also the position of its object.
    /// </summary>
    readonly List<UnlockDecorationItemBtn> unlockBtnList = [];
    readonly Node unlockBtnRoot, foot;
    readonly ResourceBar starBar;
    readonly DecorationOperationSlider operationSlider;
    readonly Ribbon title;
    readonly Badge chapterNews;
    readonly StarFlights flights;
    readonly ItemPromptBox itemPromptBox;
    readonly DecorationBGDialogBubble dialogBubble;
    /// <summary>
    /// One bit for each reason: Guide (4) and AreaComplete (8) make 12, and clearing Guide leaves
    /// 8, so taps are refused until the last reason is gone.
    /// </summary>
    InAnimReason inAnimValue;
    bool isJustOpened;

    public DecorationOperationPanel() => Children =
    [
        unlockBtnRoot = new Node { Name = "UnlockButtons", KeepsSides = true },
        starBar = new ResourceBar(270, "Sign[Star]", 100) { Anchor = Anchors.Top, Position = new(-350, -98), CanBuy = false },
        new CloseButton(112) { Name = "closeBtn", Anchor = Anchors.Top, Position = new(456, -98), Clicked = Close },
        operationSlider = new DecorationOperationSlider { Anchor = Anchors.Top, Y = -236, ChestClicked = ShowRewards },
        foot = new Node
        {
            Anchor = Anchors.Bottom,
            Children =
            [
                title = new Ribbon(560, 120, Skin.Pink) { Position = new(80, 160), Tail = 64 },
                new CandyButton(190, 180, Skin.Violet)
                {
                    Name = "chooseChapterBtn", Position = new(-410, 150), Clicked = OpenChapters,
                    Children =
                    [
                        new Sprite("Things[open-book]", 112, 112) { Y = 32 },
                        new RichTextLocalize("Decoration.Chapters", Skin.Violet.Text, 36) { Y = -42, Size = new(160, 48), Wrap = false },
                        chapterNews = new Badge { Anchor = Anchors.TopRight, Position = new(-14, -14) },
                    ],
                },
            ],
        },
        new BannerRelatedObject(foot, -1),
        new IdleFinger(CheapestButton, aside: new(52, 30)),
        dialogBubble = new DecorationBGDialogBubble(ScenePlaces.DecoratingRoom),
        itemPromptBox = new ItemPromptBox(),
        flights = new StarFlights(),
    ];

    public bool InAnim => inAnimValue != 0;

    static MapDecorationBGPanel? World => GameManager.UI.GetUIForm<MapDecorationBGPanel>();

    static DecorationModel Model => DecorationModel.Instance;

    IEnumerable<UnlockDecorationItemBtn> ShownButtons => unlockBtnList.Where(button => button.Active);

    /// <summary>
    /// Clears what an earlier use may have left behind: raised reasons, the Alpha of 0 from the
    /// completion, and buttons switched off for a dialogue.
    /// </summary>
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        GameManager.Event.Subscribe(ChangeDecorationAreaEventArgs.EventId, OnAreaChanged);
        GameManager.Event.Subscribe(CommonEventArgs.EventId, OnCommonEvent);
        Stage.Current.Input.AnyPress += OnAnyPress;
        (inAnimValue, isJustOpened, Alpha) = (0, true, 1);
        unlockBtnRoot.Active = true;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        // Only the first show after OnInit starts the music and queues the steps; a later one must
        // not do so again.
        if (!isJustOpened) return;
        isJustOpened = false;
        GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);
        GameManager.Sound.Background.Share = MusicShare;
        World?.Area?.SetSoundsMuted(false);
        RefreshDisplay();
    }

    /// <summary>
    /// Brings buttons, progress and stars up to date but, unlike RefreshDisplay, registers no
    /// steps.
    /// </summary>
    public override void OnReveal()
    {
        base.OnReveal();
        ShowUnlockBtn();
        ShowProgress();
    }

    /// <summary>
    /// Takes back what the screen did to things that outlive it: subscriptions, the music's share,
    /// and the scene's sounds and restorable marks. EndSteps has to come along, or a waiting step
    /// would hold up the process queue.
    /// </summary>
    public override void OnRelease()
    {
        GameManager.Event.Unsubscribe(ChangeDecorationAreaEventArgs.EventId, OnAreaChanged);
        GameManager.Event.Unsubscribe(CommonEventArgs.EventId, OnCommonEvent);
        Stage.Current.Input.AnyPress -= OnAnyPress;
        GameManager.Sound.Background.Share = 1;
        World?.Area?.SetSoundsMuted(true);
        World?.Area?.ShowRestorable(false);
        foreach (var button in unlockBtnList) button.Hide();
        flights.Clear();
        HidePrompts();
        EndSteps();
        base.OnRelease();
    }

    public void OnEscapeBtnClicked() => Close();

    public void RegisterInAnimReason(InAnimReason reason) => inAnimValue |= reason;

    public void UnregisterInAnimReason(InAnimReason reason) => inAnimValue &= ~reason;

    /// <summary>Shows the area as it stands, and lets whatever is due take its turn: a dialogue, the guide, the completion.</summary>
    public void RefreshDisplay()
    {
        ShowUnlockBtn();
        ShowProgress();
        RegisterSteps();
    }

    public void PlayDialogBubble(string term, SKRect speaker, IEnumerable<SKRect> keepFree)
    {
        // also the buttons that are about to come
        var objects = World?.Area?.Objects ?? [];
        // Goes by StoryProgress and not by ShownButtons, because the remark on a restored object
        // can come before the shine has landed and RefreshDisplay has shown the new buttons.
        var buttons = objects.Where((_, position) => StoryProgress.CanRestore(StoryProgress.OperatingArea, position))
            .Select(one => ScenePlaces.Box(one.UnlockBtnPos, ScenePlaces.ButtonSize));
        dialogBubble.ShowTalk(term, speaker, [.. keepFree, .. buttons]);
    }

    void ShowUnlockBtn()
    {
        var (areaId, scene) = (StoryProgress.OperatingArea, World?.Area);
        // An empty list hides all buttons. That is wanted while a dialogue is due, and also when
        // the scene shows another area, say 1 standing in for 3, whose objects would put the
        // buttons in the wrong places.
        var objects = scene?.AreaId == areaId && StoryProgress.DueStory == null ? scene.Objects : [];
        scene?.ShowRestorable(objects.Count > 0);
        World?.HideDialogBubble();
        // Buttons are added but not removed: with 5 in the list and 3 objects, those at 3 and 4
        // are hidden below. The index is tested first, so that no position beyond the objects is
        // looked up.
        while (unlockBtnList.Count < objects.Count)
            unlockBtnList.Add(unlockBtnRoot.Add(new UnlockDecorationItemBtn(unlockBtnList.Count, Restore)));
        foreach (var button in unlockBtnList)
        {
            if (button.Index >= objects.Count || !StoryProgress.CanRestore(areaId, button.Index)) button.Hide();
            else button.Show(Model.GetTargetDecorationItem(areaId, button.Index)!, objects[button.Index].UnlockBtnPos);
        }
    }

    void ShowProgress()
    {
        var area = StoryProgress.OperatingArea;
        operationSlider.SetSliderValue(Model.GetTargetAreaFinishedDecorationCount(area), Model.GetTargetAreaMaxDecorationCount(area));
        title.Text = $"Story.Chapter{area}";
        // The mark appears once this area's reward has been collected and a later chapter exists.
        chapterNews.Text = Model.GetTargetAreaGetReward(area) && area < StoryProgress.LastArea ? "!" : "";
        ShowStars();
    }

    void ShowStars() => starBar.Text = GameManager.PlayerData.StarNum.ToString(CultureInfo.InvariantCulture);

    void Restore(UnlockDecorationItemBtn button)
    {
        if (InAnim) return;
        // The outcome is settled here, before anything flies; the callbacks below only show it.
        if (!StoryProgress.TryRestore(StoryProgress.OperatingArea, button.Index))
        {
            // The panel is told how many stars are missing: a price of 5 with 2 in hand gives 3.
            GameManager.UI.ShowUIForm(nameof(EarnMoreStarPanel), userData: button.StarCost - GameManager.PlayerData.StarNum);
            return;
        }
        RegisterInAnimReason(InAnimReason.StarFlyTillShinningFly);
        RecordGuide();
        ShowStars();
        // Kept for the shine, which sets out from here only after the button has burst and the
        // scene has played its part.
        var place = button.CanvasPosition;
        flights.PlayStarFlyingAnim(button.StarCost, starBar.Icon.CanvasPosition, place, button.TakeStar, () => button.Burst(ShowInScene));

        void ShowInScene()
        {
            // Without a scene the chain goes straight on to the shine; if it stopped here, the
            // reason would never be cleared and the screen would stay blocked.
            if (World is { } world) world.FirstTimeDecorate(button.Index, FlyShine);
            else FlyShine();
        }

        void FlyShine() => flights.PlayShinningFlyAnim(place, operationSlider.ShinningFlyDestination, () =>
        {
            // Dropped a moment after the refresh below, so that a step started by it can raise its
            // own reason first and no tap slips in between.
            Tween.Delay(0.1f, () => UnregisterInAnimReason(InAnimReason.StarFlyTillShinningFly), this);
            RefreshDisplay();
        });
    }

    /// <summary>Only in the first area, and only once the guide has shown how it goes.</summary>
    Node? CheapestButton()
    {
        if (InAnim || StoryProgress.OperatingArea > 1 || !PlayerBehaviorModel.Instance.HasShownHelpSecondGuide()) return null;
        // Free objects are passed over: prices of 0, 3 and 2 give the button for 2. If nothing is
        // left, MinBy returns null and there is nothing to point at.
        return ShownButtons.Where(button => button.StarCost > 0).MinBy(button => button.StarCost);
    }

    void ShowRewards(Vector2 place)
    {
        if (InAnim) return;
        var area = GameManager.DataTable.Get<DTDecorateArea>().GetDecorateArea(row => row.ID == StoryProgress.OperatingArea);
        // An area without a row in the table gives an empty list instead of failing.
        itemPromptBox.Init([.. (area?.Reward ?? []).Select(reward => new ItemData(TotalItemData.FromInt(reward.itemId), reward.number))]);
        itemPromptBox.ShowPromptBox(PromptBoxShowDirection.Down, place);
    }

    void OpenChapters()
    {
        if (InAnim) return;
        // Holds off further taps until the chapters have opened or failed to open; both outcomes
        // call Opened.
        RegisterInAnimReason(InAnimReason.OpenDecorationViewPanel);
        GameManager.UI.ShowUIForm(nameof(DecorationViewPanel), _ => Opened(), Opened);

        void Opened() => UnregisterInAnimReason(InAnimReason.OpenDecorationViewPanel);
    }

    void Close()
    {
        // Holds for the escape button too: the screen can't be left this way in the middle of a
        // restoration or a step.
        if (InAnim) return;
        HideSelf();
        GameManager.UI.ShowUIForm("MapTopPanelManager");
    }

    void HidePrompts()
    {
        itemPromptBox.HidePromptBox();
        dialogBubble.Hide();
    }

    void OnAnyPress(Pointer pointer)
    {
        HidePrompts();
        // Completing the delay runs its action, so a tap during the wait opens the dialogue at
        // once. EndSteps kills the same tween without completing it, and there the dialogue
        // doesn't open.
        look?.Kill(complete: true);
    }

    void OnAreaChanged(object? sender, GameEventArgs args)
    {
        if (Active) RefreshDisplay();
    }

    void OnCommonEvent(object? sender, GameEventArgs args)
    {
        if (args is not CommonEventArgs { Type: CommonEventType.DecorationScaleUp or CommonEventType.DecorationScaleDown } zoom) return;
        // The buttons don't grow with the scene, so they would stand beside their objects while it
        // is enlarged. Switching the root leaves each button's own Active as ShowUnlockBtn set it.
        unlockBtnRoot.Active = zoom.Type == CommonEventType.DecorationScaleDown;
    }
}
