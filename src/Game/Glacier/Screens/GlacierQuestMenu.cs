/*
 * Plays the pending step of the run, then leads on. OnInit tells the map from a level by the user
 * data, builds a GlacierClimb from the model's old level and crowd, and starts Perform after a
 * short look. Perform shows the jump, takes the step off the record and ends in the prize, the
 * guide, the tap tip or the play button. OnClose is the shared way out for button, tap and Escape,
 * and mayLeave guards it. OnRelease clears the sea, so the next showing builds its own climb.
 */
using System.Collections;
using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;
using static Velmora.Game.Glacier.GlacierQuestTaskManager;

namespace Velmora.Game.Glacier;

/// <summary>
/// Shows where the run stands, and replays the step that the last level made. Over a level it has no buttons: its user data is
/// the way on, which a tap anywhere takes.
/// </summary>
public sealed class GlacierQuestMenu : CenterForm, IPressable, ICustomOnEscapeBtnClicked
{
    const string BannerRequest = "GlacierQuest";
    const float FirstLook = 0.5f, SecondsBeforePrize = 3;

    readonly Node sea, infoPanel, buttons, playButton, tapTip;
    readonly RichText levelText, peopleText;
    readonly RichTextLocalize normalText;
    readonly ClockBar clockBar;
    GlacierClimb climb = null!;
    /// <summary>
    /// Null when opened from the map; otherwise it carries on the level's flow.
    /// </summary>
    Action? closeEvent;
    /// <summary>
    /// False while a step over a level has yet to begin, while a prize is on its way, and once
    /// leaving has begun.
    /// </summary>
    bool mayLeave;

    public GlacierQuestMenu()
    {
        TakesTaps = true;
        Children =
        [
            Scenes.Show("GlacierSea"),
            sea = new Node(),
            infoPanel = new Node
            {
                Y = 690, Size = new(960, 130),
                Children =
                [
                    Counter(-325, "GlacierQuest.Levels", levelText = new RichText(TextLooks.Gold, 62)),
                    clockBar = new ClockBar(58),
                    Counter(325, "GlacierQuest.Players", peopleText = new RichText(TextLooks.Gold, 62)),
                ],
            },
            new Ribbon(660, 120, Skin.Blue, "GlacierQuest.Title") { Y = 866, Tail = 44 },
            normalText = new RichTextLocalize("", Skin.Blue.Text, 48) { Y = 565, Size = new(960, 110) },
            tapTip = new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 58) { Y = -870, Size = new(700, 80) },
            buttons = new Node
            {
                Children =
                [
                    new RulesButton(96) { Position = new(-470, 865), Clicked = OnClickExplainBtn },
                    new CloseButton(96) { Position = new(470, 865), Clicked = OnClose },
                    playButton = new CandyButton(480, 165, Skin.Green, "Common.Play")
                    {
                        Name = "GlacierPlay", Y = -845, Clicked = OnClickPlayBtn, Face = { Stitched = true },
                    },
                ],
            },
        ];
    }

    static GlacierQuestTaskManager Quest => Instance;

    static GlacierQuestModel Model => GlacierQuestModel.Instance;

    bool IsOverLevel => closeEvent != null;

    /// <summary>
    /// The action is passed twice, as user data and for the case that the form can't be shown, so
    /// the level's flow goes on either way.
    /// </summary>
    public static void ShowOverLevel(Action goOn) =>
        GameManager.UI.ShowUIForm(nameof(GlacierQuestMenu), null, goOn, goOn);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        closeEvent = userData as Action;
        mayLeave = !IsOverLevel;
        buttons.Active = !IsOverLevel;
        playButton.Active = false;
        tapTip.Alpha = 0;
        GameManager.Sound.PlayMusic("Glacier_Bgm");
        GameManager.Ads.HideBanner(BannerRequest);
        // OldPeople is nonzero only while a step is waiting to be shown.
        var (hasStep, hasFallen) = (Model.OldPeople != 0, Quest.HasFallToShow);
        // A pending step starts from the old numbers: from level 2 with 80 people to level 3 with
        // 62, it opens on 2/7 and 80/100, and 18 drop.
        var (step, people) = hasStep ? (Model.OldLevel, Model.OldPeople) : (Model.CurLevel, Model.CurPeople);
        climb = sea.Add(new GlacierClimb(step, people, people - Model.CurPeople, hasFallen));
        sea.Add(new ParticleEffect(PolarNightArt.Snow));
        ShowStep(step);
        ShowPeople(people);
        normalText.Term = hasFallen ? "GlacierQuest.Fallen"
            : Model.CurLevel == 0 ? "GlacierQuest.MapTips1"
            : Model.CurLevel < WinsNeeded ? "GlacierQuest.MapTips2" : "GlacierQuest.MapTips3";
        clockBar.Active = Quest.ActivityState == GlacierQuestState.Open;
        // On the map the form closes when the run's time is up. Over a level it must not, since
        // only closeEvent leads on from there.
        clockBar.CountdownOver = clockBar.Active && !IsOverLevel ? HideSelf : null;
        clockBar.StartCountdown(Model.EndTime);
        Tween.Delay(FirstLook, () => climb.Run(Perform(hasStep, hasFallen)), climb);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnRelease()
    {
        // An empty sea means that no climb was built, so there is no quest music to replace.
        if (sea.Children.Count > 0) PlayMapMusic();
        GameManager.Ads.ShowBanner(BannerRequest, clearAllRequests: false);
        sea.DestroyChildren();
        clockBar.OnReset();
        base.OnRelease();
    }

    /// <summary>Over a level it stays until what follows has cleared the screen.</summary>
    public override void OnClose()
    {
        if (!mayLeave) return;
        // Cleared before anything else, so a second tap can't run closeEvent again.
        mayLeave = false;
        if (IsOverLevel) closeEvent!();
        else HideSelf();
    }

    public void OnClick(Pointer pointer)
    {
        if (IsOverLevel) OnClose();
    }

    public void OnEscapeBtnClicked() => OnClose();

    static Plaque Counter(float x, string term, RichText number)
    {
        number.Y = -20;
        return new(320, 140)
        {
            X = x, Children = [new RichTextLocalize(term, Skin.Violet.Text, 34) { Y = 34, Size = new(260, 44), Wrap = false }, number],
        };
    }

    static void PlayMapMusic() => GameManager.Sound.PlayBgMusic(GameManager.PlayerData.BGMusicName);

    static void OnClickExplainBtn() => GameManager.UI.ShowUIForm(nameof(GlacierQuestPlayGuideMenu));

    /// <summary>What else the map had to say waits for the next arrival.</summary>
    static void OnClickPlayBtn()
    {
        PlayMapMusic();
        GameManager.Process.UnregisterAll();
        LevelPlayMenu.Open();
    }

    IEnumerator Perform(bool hasStep, bool hasFallen)
    {
        // The prize stays on record until it is claimed, so one from an earlier run could still be
        // there when a later run fails. A fall must not lead to it.
        var hasPrize = Quest.IsCanClaimedReward && !hasFallen;
        // With a prize due the player can't close the form by hand; ShowPrize takes them on.
        mayLeave = !hasPrize;
        // A fall is struck off before its animation, so it counts as seen even if the player
        // leaves halfway. A win stays on record until its jump is over.
        if (hasFallen) Quest.ClearOldData();
        else if (hasStep) Tween.Delay(FirstLook, CountStep, climb);
        // CountPeopleDown runs when the stragglers lose their footing, so the number falls with
        // them.
        if (hasStep) yield return climb.Jump(CountPeopleDown);
        Quest.ClearOldData();
        if (hasPrize)
        {
            yield return Wait.Seconds(hasStep ? SecondsBeforePrize : 0);
            ShowPrize();
        }
        else if (IsOverLevel)
        {
            // Whoever has watched a step over a level gets no guide on the map afterwards.
            Model.IsShowGuide = false;
            tapTip.FadeTo(1, 0.4f);
        }
        else if (Model.IsShowGuide) ShowGuide(0);
        else playButton.Active = !hasFallen;
    }

    void ShowStep(int step) => levelText.Text = $"{step}/{WinsNeeded}";

    /// <summary>
    /// The tween passes fractions; the cast cuts them off, so 79.6 reads 79.
    /// </summary>
    void ShowPeople(float people) => peopleText.Text = $"{(int)people}/{Crowd}";

    void CountStep()
    {
        ShowStep(Model.CurLevel);
        levelText.PunchScale(0.5f, 0.5f, swings: 1);
    }

    void CountPeopleDown()
    {
        Tween.Value(climb.People, Model.CurPeople, 1, ShowPeople, climb);
        peopleText.PunchScale(0.25f, 1, swings: 1);
    }

    void ShowPrize()
    {
        if (!IsOverLevel)
        {
            // On the map this form makes room itself, and GlacierSteps ties the prize to the map's
            // step.
            StepAside();
            GlacierSteps.ShowPrize();
            return;
        }
        // The reward form takes over closeEvent and runs it after the claim. It is also the fail
        // action, or the level's flow would stop here if the form couldn't open.
        GameManager.UI.ShowUIForm(nameof(GlacierQuestRewardSet), showFailAction: closeEvent, userData: closeEvent);
    }

    /// <summary>
    /// Each page opens the next when it ends: 0, 1 and 2 point at the crowd, the counters and the
    /// gold, and 3 finishes. Only then is the guide marked as seen, so one that was cut short
    /// starts over.
    /// </summary>
    void ShowGuide(int page)
    {
        Node[] targets = [climb.Crowd, infoPanel, climb.Gold];
        // A page can end after the menu has been released, when its targets are gone.
        if (climb.IsDestroyed) return;
        if (page == targets.Length) (Model.IsShowGuide, playButton.Active) = (false, true);
        else
        {
            CommonGuideMenu.Show(new($"GlacierQuest.Guide{page + 1}", targets[page])
            {
                AutoHide = true, Ended = () => ShowGuide(page + 1),
            });
        }
    }
}
