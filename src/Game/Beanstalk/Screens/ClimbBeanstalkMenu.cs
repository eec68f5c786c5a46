/*
 * Shows the ladder of the current phase and plays what has changed since it was last seen. OnInit
 * builds the rows, has the manager catch up, and from the Ascent it gets back starts the tour, the
 * climb, the fall or nothing. Input is locked while one of them plays. A climb ends in Arrive,
 * which unlocks the form or, if a chest was reached, closes it and shows the rewards through
 * OpenChest, which the sky garden overrides.
 */
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;
using Velmora.Game.Map;
using static Velmora.Game.Beanstalk.BeanstalkFeature;

namespace Velmora.Game.Beanstalk;

/// <summary>The ladder of a phase. It opens with what the player hasn't seen yet: the whole way once, a climb, or a fall.</summary>
public class ClimbBeanstalkMenu : CenterForm, ICustomOnEscapeBtnClicked
{
    const float FootY = 520, CrownHeight = 1400;

    /// <summary>Who stands on the last step sees the castle above, and below the title.</summary>
    const float CastleInSight = 330;

    protected readonly Node sky;

    readonly StalkLook look;
    readonly ClimbView view;
    readonly Node rows, tip, crown, climber, playButton, closeBtn;
    readonly HeadPortrait portrait;
    readonly Badge phaseText;
    readonly ClockBar clockBar;
    readonly ItemPromptBox promptBox = new();

    public ClimbBeanstalkMenu() : this(StalkLook.Meadow) { }

    protected ClimbBeanstalkMenu(StalkLook look)
    {
        this.look = look;
        Children =
        [
            new Clip
            {
                Stretch = true,
                Children = [sky = new Node { Anchor = Anchors.Bottom, Children = [new TallScene(look.Sky, SkyScenes.Strips)] }],
            },
            view = new ClimbView(),
            new Ribbon(560, 140, look.Ribbon, look.Title) { Anchor = Anchors.Top, Y = -110, Tail = 50 },
            phaseText = new Badge("", 56, look.Ribbon) { Anchor = Anchors.Top, Pivot = Anchors.Left, Position = new(-524, -76) },
            clockBar = new ClockBar(50) { Anchor = Anchors.Top, Pivot = Anchors.Right, Position = new(528, -164) },
            closeBtn = new CloseButton { Name = "Close", Anchor = Anchors.Top, Position = new(476, -76), Clicked = HideSelf },
            playButton = new CandyButton(520, 190, Skin.Green, "Common.Play")
            {
                Name = "Play", Anchor = Anchors.Bottom, Y = 140, Clicked = LevelPlayMenu.Open,
            },
            promptBox,
            new PressWatcher(promptBox.HidePromptBox),
            new Veil { While = () => IsLocked },
        ];
        view.Ground.Add(new Sprite(look.Key("Stalk")) { Y = FootY });
        // Holds steps and nothing else: its child count is the height of the ladder, and OnUpdate
        // casts its children. Foot, tip and crown therefore have a window of their own.
        rows = view.Ground.Add(new NearWindow(reach: 400));
        var ends = view.Ground.Add(new NearWindow(reach: 560));
        tip = ends.Add(new Sprite(look.Key("Stalk")) { Active = false });
        ends.Add(new Sprite(look.Key("Foot")) { Y = 320, Active = false });
        crown = ends.Add(new Sprite(look.Key("Crown")) { Active = false });
        climber = view.Ground.Add(new Node { Name = "Climber", Children = [portrait = new HeadPortrait(180)] });
    }

    static ClimbBeanstalkModel Model => ClimbBeanstalkModel.Instance;

    IEnumerable<ClimbBeanstalkGO> Rows => rows.Children.Cast<ClimbBeanstalkGO>();

    /// <summary>
    /// The state itself lives in view.CanDrag; the setter keeps the buttons and the prompt box in
    /// line with it, so lock and unlock through here.
    /// </summary>
    bool IsLocked
    {
        get => !view.CanDrag;
        set
        {
            view.CanDrag = closeBtn.Interactable = playButton.Active = !value;
            promptBox.ForbidShow = value;
        }
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        // Build comes before CatchUp, which moves HighestClaimRewardNum: the other way round, a
        // newly reached chest would be ticked before the climber gets there. The row count is also
        // needed for the positions below.
        Build();
        var ascent = Climb.CatchUp();
        // The tour is for a player at the foot who hasn't had it yet, and it takes the place of a
        // fall.
        var isGuideDue = !Model.EverShowedIntro && ascent.To == 0;
        (climber.Y, climber.Rotation) = (GetSliderY(isGuideDue ? 0 : ascent.From), 0);
        view.LookAt(isGuideDue ? 0 : GetSightY(ascent.From));
        IsLocked = isGuideDue || ascent.From != ascent.To;
        if (isGuideDue) ShowWholeWay();
        else if (ascent.To > ascent.From) ShowClimb(ascent);
        else if (ascent.To < ascent.From) ShowFall(ascent);
    }

    public override void OnRelease()
    {
        // The sequences hang on the form, the scrolling on the view and the moves on the climber,
        // so all three are stopped; otherwise their callbacks could still run after the release.
        foreach (var node in (Node[])[this, view, climber]) node.KillTweens();
        clockBar.OnReset();
        base.OnRelease();
    }

    public void OnEscapeBtnClicked()
    {
        if (!IsLocked) HideSelf();
    }

    /// <summary>The sky moves more slowly than the stalk, and the numbers turn green as the climber passes them.</summary>
    protected override void OnUpdate()
    {
        // At 0 the foot of the sky is in view, at 1 it has sunk by just as much as it is taller
        // than the form. The clamp keeps an overshoot from baring its edge.
        sky.Y = -Math.Clamp(view.VerticalPosition, 0, 1) * (SkyScenes.Height - Height);
        // A number turns 60 below its row's middle, shortly before the climber arrives, and turns
        // back in a fall.
        for (var i = 0; i < rows.Children.Count; i++) ((ClimbBeanstalkGO)rows.Children[i]).ShowReached(climber.Y > rows.Children[i].Y - 60);
    }

    /// <summary>Shows the queued rewards, in a panel whose figure leaves the given place.</summary>
    protected virtual void OpenChest(int chestType, Vector2 worldPlace, Action collected) => RewardManager.Instance.ShowNeedGetRewards(
        RewardPanelType.ClimbBeanstalkChestRewardPanel, autoGetReward: false, collected, onCreatePanelSuccess: () =>
        {
            if (RewardManager.Instance.RewardPanel is not ClimbBeanstalkChestRewardPanel panel) return;
            panel.Look = StalkLook.ChestOf(chestType);
            panel.SetChestTypeAndPosition("01", worldPlace, scaleRatio: 0.5f, jumpPower: 0.2f);
        });

    /// <summary>
    /// Step 0 is the foot at 520 and step 3 is at 520 + 3 * 360 = 1600. A streak beyond the ladder
    /// stays on the last row. The step is used as a row's place, so the table's targets should run
    /// 1, 2, 3 without gaps.
    /// </summary>
    float GetSliderY(int step) => FootY + Math.Min(step, rows.Children.Count) * StalkLook.StepHeight;

    float GetSightY(int step) => GetSliderY(step) + (step >= rows.Children.Count ? CastleInSight : 0);

    void Build()
    {
        // Each OnInit builds anew, and old rows left here would push the new ones up, as their
        // place comes from the count.
        rows.DestroyChildren();
        foreach (var step in Climb.Steps)
        {
            var row = rows.Add(new ClimbBeanstalkGO(step, look, ShowRewardTip));
            // The row is already counted, so the first one lands at step 1, not on the foot.
            row.Y = GetSliderY(rows.Children.Count);
            if (row.Step <= Model.HighestClaimRewardNum) row.ShowClaimed();
        }
        var top = GetSliderY(rows.Children.Count);
        (crown.Y, view.TotalHeight) = (top + 700, top + CrownHeight);
        // One more length of stalk above the last row leads up into the crown.
        tip.Y = top + StalkLook.StepHeight;
        portrait.Refresh();
        phaseText.Text = GameManager.Localization.GetString("ClimbBeanstalk.Phase", $"{Math.Max(1, Model.CurrentPhaseID)}");
        var end = GameManager.Activity.GetCurActivityEndTime();
        clockBar.Active = !end.HasPassed();
        if (clockBar.Active) clockBar.StartCountdown(end);
    }

    void ShowRewardTip(ClimbBeanstalkTaskDatas step, Vector2 place)
    {
        promptBox.Init(step.RewardTypeList, step.RewardNumList);
        promptBox.ShowPromptBox(place.Y > 0 ? PromptBoxShowDirection.Down : PromptBoxShowDirection.Up, place);
    }

    void ShowWholeWay()
    {
        // Set at the start, so the tour isn't repeated even if the form goes away halfway.
        Model.EverShowedIntro = true;
        view.LookAt(view.TotalHeight);
        phaseText.PunchScale(0.3f, 0.8f);
        // One second at the top, three on the way down, then the unlocking just as the view comes
        // to rest.
        Tween.Sequence(this).CallAt(1, () => view.LookAt(0, 3, Ease.InOutCubic)).CallAt(4, () => IsLocked = false);
    }

    /// <summary>
    /// The view and the climber take the same second, as LookAt is started without being waited
    /// for. Input stays locked until Arrive decides.
    /// </summary>
    void ShowClimb(Ascent ascent) => Tween.Sequence(this)
        .Interval(0.3f)
        .Append(climber.RotateTo(20, 0.2f))
        .Call(() =>
        {
            GameManager.Sound.PlayAudio("SE_ScrewPass_Move");
            view.LookAt(GetSightY(ascent.To), 1);
        })
        .Append(climber.MoveYTo(GetSliderY(ascent.To), 1).SetEase(Ease.OutQuad))
        .Call(() => RewardEffects.Pop(climber, Vector2.Zero))
        .Append(climber.RotateTo(0, 0.2f))
        .Interval(0.3f)
        .Call(() => Arrive(ascent.Chest));

    void ShowFall(Ascent ascent) => Tween.Sequence(this)
        .Interval(0.5f)
        .Append(climber.RotateTo(-20, 0.2f))
        .Call(() =>
        {
            GameManager.Sound.PlayAudio("SFX_Level_Fail_Lose_Lives");
            view.LookAt(GetSliderY(ascent.To), 1.1f, Ease.InCubic);
        })
        .Append(climber.MoveYTo(GetSliderY(ascent.To), 1).SetEase(Ease.InCubic))
        .Join(climber.RotateTo(-720, 1).SetEase(Ease.InQuad))
        .Append(climber.PunchPosition(new(0, 70), 0.5f))
        .Call(() => (climber.Rotation, IsLocked) = (0, false));

    /// <summary>Behind a chest's panel the ladder makes way for the map, where the prizes land; the map's step ends after them.</summary>
    void Arrive(ClimbBeanstalkTaskDatas? chest)
    {
        if (chest == null)
        {
            IsLocked = false;
            return;
        }
        // The chest was picked from the same phase's steps, so its row exists. One with rewards
        // but no chest type has no button, and then the panel starts from zero.
        var place = Rows.First(row => row.Step == chest.TargetNum).Chest?.WorldPosition ?? Vector2.Zero;
        // The Ascent names the highest chest alone, but those passed on the way were granted with
        // it, so they are ticked too.
        foreach (var row in Rows.Where(row => row.Step <= chest.TargetNum)) row.ShowClaimed();
        // Hiding must not end the map's step here, since the reward panel is still to come; its
        // callback ends the step. The form stays locked for its last second.
        SetHideAction(null);
        Tween.Delay(1, HideSelf, this);
        OpenChest(chest.ChestType, place, () => MapSteps.End(ProcessType.CheckClimbBeanstalk));
    }
}
