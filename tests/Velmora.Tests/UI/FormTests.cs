/*
 * Tests how GameManager.UI opens, covers, reveals, reuses and drops forms, with a FormStage as the
 * whole game. Show registers a factory under the type's name, asks for the form, then lets one
 * frame and half a second pass, so the form it returns has settled. The nested form types record
 * hooks, throw from them or hold back their readiness, and the tests read the outcome from Active,
 * the trace, the callbacks and the Backdrops on stage. An assertion that follows a UI call with no
 * advance between them demands that the effect is there before the call returns.
 */
namespace Velmora.Tests;

/// <summary>Forms that write down which hooks ran.</summary>
public abstract class TracedPopup : PopupMenuForm
{
    /// <summary>
    /// Hook names in the order in which they ran. Each override adds its name before it calls base,
    /// so a hook is on record even if base throws.
    /// </summary>
    public List<string> Calls { get; } = [];

    protected TracedPopup() => Children = [new Node { Size = new(600) }];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Calls.Add("init");
        base.OnInit(group, completeAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        Calls.Add("hide");
        base.OnHide(hideSuccessAction, userData);
    }

    public override void OnReveal() { Calls.Add("reveal"); base.OnReveal(); }

    public override void OnCover() { Calls.Add("cover"); base.OnCover(); }
}

public class FormTests
{
    sealed class PopupA : TracedPopup;

    sealed class PopupB : TracedPopup;

    /// <summary>
    /// Has the same content and trace as PopupA and PopupB, so any different treatment hangs on the
    /// type or its name and not on what it holds.
    /// </summary>
    sealed class LoadingMenu : TracedPopup;

    /// <summary>
    /// A window that brings its own dark, for the tests that add up or count the Backdrops on
    /// stage.
    /// </summary>
    sealed class DarkPopup : PopupMenuForm
    {
        public DarkPopup() => Children = [new Backdrop(), new Node { Size = new(600) }];
    }

    /// <summary>
    /// A popup whose picture is as wide as the canvas and as high as the scene frame, so it stands
    /// for a whole page while still bringing a Backdrop.
    /// </summary>
    sealed class FullPage : PopupMenuForm
    {
        public FullPage() => Children = [new Backdrop(), new Sprite("BG_1", Stage.CanvasWidth, SceneFrame.Height)];
    }

    sealed class Screen : CenterForm
    {
        public int Inits, Resets;

        public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
        {
            Inits++;
            base.OnInit(group, completeAction, userData);
        }

        public override void OnReset() { Resets++; base.OnReset(); }
    }

    /// <summary>
    /// Stays in loading until a test sets IsReady, because CheckInitComplete answers with that
    /// field.
    /// </summary>
    sealed class SlowScreen : CenterForm
    {
        public bool IsReady;

        public override bool CheckInitComplete => IsReady;
    }

    [Fact]
    public void AnotherPopupCoversTheFirstWhichReturnsAsItWas()
    {
        using var game = new FormStage();
        PopupA a = game.Show<PopupA>();
        var b = game.Show<PopupB>();
        // A covered popup goes inactive without OnHide: it is set aside, not closed, and so can
        // come back without a second init.
        Assert.False(a.Active);
        Assert.DoesNotContain("hide", a.Calls);
        Assert.True(b.IsAvailable);

        GameManager.UI.HideUIForm(b);
        Assert.True(a is { Active: true, IsAvailable: true });
        Assert.Equal(1, a.Calls.Count(call => call == "init"));

        var loading = game.Show<LoadingMenu>();
        Assert.True(a.Active); // what is under way outside leaves it visible
        // Escape must close neither the loading menu nor the popup that shows beneath it.
        game.Driver.Escape();
        Assert.True(loading.Active && a.Active);
    }

    /// <summary>
    /// With 0 the next popup is asked for before any frame has passed since the hide. With 4, the
    /// frames 0 to 3 run with no popup open, and the dark must last through them.
    /// </summary>
    [Theory, InlineData(0), InlineData(4)]
    public void BetweenTwoPopupsTheScreenBelowStaysDark(int framesBetween)
    {
        using var game = new FormStage();
        GameManager.UI.HideUIForm(game.Show<DarkPopup>());
        FormCatalog.Instance.Add("Next", () => new DarkPopup());
        for (var frame = 0; frame < 10; frame++)
        {
            if (frame == framesBetween) GameManager.UI.ShowUIForm("Next");
            game.Driver.AdvanceFrames(1);
            // The sum is taken over all active Backdrops, so two full ones at the same time would
            // give about 2 and fail as surely as a gap would.
            Assert.InRange(Darkness(), 0.9f, 1); // and never twice as dark
        }
        GameManager.UI.HideUIForm("Next");
        game.Driver.Advance(0.5f);
        Assert.Equal(0, Darkness());

        float Darkness() =>
            game.Driver.Stage.Root.Descendants().OfType<Backdrop>().Where(dark => dark.ActiveInTree).Sum(dark => dark.Alpha);
    }

    [Fact]
    public void APopupThatHasVanishedLeavesNoDark()
    {
        using var game = new FormStage();
        var popup = game.Show<DarkPopup>();
        // The popup is already invisible when it is hidden, so there is no dark to fade out, and
        // none may be left even before the next frame.
        popup.Alpha = 0;
        GameManager.UI.HideUIForm(popup);
        Assert.DoesNotContain(game.Driver.Stage.Root.Descendants().OfType<Backdrop>(), dark => dark.ActiveInTree);
    }

    [Fact]
    public void APageBrightensSoftlyThoughItLiesOverADarkOfItsOwn()
    {
        using var game = new FormStage();
        game.Show<FullPage>();
        GameManager.UI.HideUIForm(game.Show<DarkPopup>());
        // One dark is the page's own, the other is what the hidden popup leaves to fade. Half a
        // second later just the page's remains.
        Assert.Equal(2, Darks());
        game.Driver.Advance(0.5f);
        Assert.Equal(1, Darks());

        int Darks() => game.Driver.Stage.Root.Descendants().OfType<Backdrop>().Count(dark => dark.ActiveInTree);
    }

    [Fact]
    public void APopupThatAPageUncoversIsNotDimmedByWhatStillFadedThere()
    {
        using var game = new FormStage();
        // The same kind of popup under a second name. Show would file it under DarkPopup, the name
        // of the form that is already open below.
        FormCatalog.Instance.Add("Question", () => new DarkPopup());
        game.Show<DarkPopup>();
        game.Show<FullPage>();
        GameManager.UI.ShowUIForm("Question");
        game.Driver.Advance(0.5f);
        GameManager.UI.HideUIForm("Question");
        GameManager.UI.HideUIForm(nameof(FullPage));
        // Hiding the question starts a fade above the page, and hiding the page at once uncovers
        // the first popup with its own dark. No frame passes between, so the fade must be dropped
        // there and then for a single Backdrop to be left.
        Assert.Single(game.Driver.Stage.Root.Descendants().OfType<Backdrop>(), dark => dark.ActiveInTree);
    }

    [Fact]
    public void APopupStaysInThePictureUntilTheNextHasCome()
    {
        using var game = new FormStage();
        var (stage, first) = (game.Driver.Stage, game.Show<DarkPopup>());
        FormCatalog.Instance.Add("Next", () => new DarkPopup());
        // Three frames in a row: the picture is held in the frame of the hide and in the frame of
        // the next show, and is let go in the frame after that, when the new popup stands.
        Assert.True(HoldsAfter(() => GameManager.UI.HideUIForm(first)));
        Assert.True(HoldsAfter(() => GameManager.UI.ShowUIForm("Next")));
        Assert.False(HoldsAfter(() => { }));
        Assert.True(GameManager.UI.GetUIForm("Next")!.ActiveInTree);

        // Posts the change to the stage, runs a single frame and reads whether the picture is held
        // at its end.
        bool HoldsAfter(Action change)
        {
            stage.Post(change);
            game.Driver.AdvanceFrames(1);
            return stage.HoldsPicture;
        }
    }

    [Fact]
    public void AGroupPreparesShowsAndDropsWhatItHolds()
    {
        using var game = new FormStage();
        // Tuple elements are evaluated from left to right, so PopupA is shown first and lies
        // covered under PopupB. The calls below depend on that order.
        var (a, b) = (game.Show<PopupA>(), game.Show<PopupB>());
        var group = a.UIGroup!;
        group.OnInit();
        group.OnInit();
        // Being shown has already initialised each form once, so a count of 2 means that the two
        // calls of group.OnInit add one init between them.
        Assert.Equal((2, 2, true), (a.Calls.Count(call => call == "init"), b.Calls.Count(call => call == "init"), group.Init));

        group.ShowAllLoadedUIForms();
        Assert.Contains("reveal", a.Calls);
        // The reveal above must not leave PopupA counted as uncovered: after the refresh it has to
        // go as a covered form, with PopupB staying.
        group.Refresh(true);
        group.RemoveAllCoveredUIForms();
        Assert.Equal([b], group.GetAllUIForms());

        GameManager.UI.ReleaseUIForm(b);
        Assert.Equal((true, 0), (b.IsDestroyed, group.UIFormCount));
        game.Show<PopupA>();
        // Releasing the group empties it and clears Init too, while releasing one form, as above,
        // destroys that form and lowers the count.
        group.OnRelease();
        Assert.Equal((0, false), (group.UIFormCount, group.Init));
    }

    [Fact]
    public void AFormIsMadeOnceAndReusedUntilItIsLetGo()
    {
        using var game = new FormStage();
        var shows = new List<string>();
        FormCatalog.Instance.Add(nameof(Screen), () => new Screen());
        GameManager.UI.ShowUIForm(nameof(Screen), _ => shows.Add("first"));
        GameManager.UI.ShowUIForm(nameof(Screen), _ => shows.Add("second")); // dropped: it is being made
        game.Driver.Advance(0.1f);
        var screen = (Screen)GameManager.UI.GetUIForm(nameof(Screen))!;
        Assert.Equal(["first"], shows);

        var serial = screen.SerialId;
        GameManager.UI.HideUIForm(nameof(Screen));
        // A hidden form can no longer be looked up, but it is kept. The next Show registers a
        // factory again and still gets the same object with the same serial.
        Assert.Null(GameManager.UI.GetUIForm(nameof(Screen)));
        Assert.Same(screen, game.Show<Screen>());
        Assert.Equal(serial, screen.SerialId);

        GameManager.UI.HideUIForm(screen);
        // After these frames without use the hidden form has been destroyed, so the next show has
        // to make a new one.
        game.Driver.AdvanceFrames(253);
        Assert.True(screen.IsDestroyed);
        Assert.NotSame(screen, game.Show<Screen>());
    }

    [Fact]
    public void AScreenStillLoadingIsShownWhenItIsReady()
    {
        using var game = new FormStage();
        var shown = 0;
        FormCatalog.Instance.Add(nameof(SlowScreen), () => new SlowScreen());
        GameManager.UI.ShowUIForm(nameof(SlowScreen), _ => shown++);
        game.Driver.Advance(0.5f);
        // A form can be looked up while it is still loading, but it stays inactive and the success
        // callback waits until CheckInitComplete turns true.
        var screen = (SlowScreen)GameManager.UI.GetUIForm(nameof(SlowScreen))!;
        Assert.False(screen.Active);
        screen.IsReady = true;
        game.Driver.Advance(0.1f);
        Assert.Equal((1, true), (shown, screen.Active));
    }

    [Fact]
    public void AnUnknownFormFailsAtOnceAndIsLoggedOnce()
    {
        using var game = new FormStage();
        var failed = 0;
        for (var i = 0; i < 2; i++)
        {
            // Each request must answer with its own failure, while the log gets one line for the
            // two of them. That line has to end with the class and method that asked.
            GameManager.UI.ShowUIForm("NoSuchPanel", showFailAction: () => failed++);
            game.Driver.AdvanceFrames(2);
        }
        Assert.Equal(2, failed);
        var error = Assert.Single(game.Driver.Errors, line => line.Contains("NoSuchPanel"));
        Assert.EndsWith($"{nameof(FormTests)}.{nameof(AnUnknownFormFailsAtOnceAndIsLoggedOnce)}", error);
    }

    sealed class BrokenPopup : TracedPopup
    {
        public override void OnShowInit(Action<UIForm>? showInitSuccessAction = null, object? userData = null) =>
            throw new InvalidOperationException();
    }

    [Fact]
    public void AFormThatBreaksOnItsWayAnswersAndLeavesTheScreenFree()
    {
        using var game = new FormStage();
        FormCatalog.Instance.Add(nameof(BrokenPopup), () => new BrokenPopup());
        var failed = 0;
        // A success lowers the count, so a failure that was followed by a success would end at 0
        // and not pass for a clean single answer.
        GameManager.UI.ShowUIForm(nameof(BrokenPopup), _ => failed--, () => failed++);
        game.Driver.Advance(1);
        Assert.Equal(1, failed);
        Assert.False(GameManager.UI.HasUIForm(nameof(BrokenPopup)));
    }

    /// <summary>
    /// Neither override calls base, so whatever the base hooks do when a form leaves is not done
    /// for this one. The callbacks still have to be answered and the form still has to go.
    /// </summary>
    sealed class StubbornPopup : TracedPopup
    {
        public override void OnHide(Action? hideSuccessAction = null, object? userData = null) => throw new InvalidOperationException();

        public override void OnRelease() => throw new InvalidOperationException();
    }

    [Fact]
    public void AFormThatBreaksAsItIsHiddenLeavesAndKeepsNobodyWaiting()
    {
        using var game = new FormStage();
        var (below, stubborn) = (game.Show<PopupA>(), game.Show<StubbornPopup>());
        List<string> heard = [];
        stubborn.SetHideAction(() => heard.Add("step"));
        stubborn.SetHideCompleteAction(() => heard.Add("complete"));
        GameManager.UI.HideUIForm(stubborn, () => heard.Add("hidden"));
        // PopupA is not named in the list and yet is gone afterwards, so the list does not say
        // which forms to hide.
        GameManager.UI.HideAllUIForm([nameof(Screen)]);
        // The order is part of the rule: the complete action first, then the hide action, then the
        // callback given to HideUIForm.
        Assert.Equal(["complete", "step", "hidden"], heard);
        Assert.Equal((false, false, 0), (stubborn.Active, below.Active, GameManager.UI.GetAllLoadedUIForms().Length));
    }

    /// <summary>
    /// Hides itself from inside its own reveal, so HideUIForm is entered again while an outer
    /// HideUIForm is still at work.
    /// </summary>
    sealed class PassingPopup : TracedPopup
    {
        public override void OnReveal() => GameManager.UI.HideUIForm(this);
    }

    [Fact]
    public void APopupThatLeavesAsItIsUncoveredLeavesTheScreenToTheOneBelow()
    {
        using var game = new FormStage();
        var (below, _, above) = (game.Show<PopupA>(), game.Show<PassingPopup>(), game.Show<PopupB>());
        // Hiding the top popup reveals the middle one, which leaves at once. The reveal must then
        // go on to the lowest, all within this call.
        GameManager.UI.HideUIForm(above);
        Assert.True(below.Active);
    }

    sealed class BrokenPart : UIForm
    {
        public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null) => throw new InvalidOperationException();

        public override void OnUpdate(float elapseSeconds, float realElapseSeconds) => throw new InvalidOperationException();
    }

    sealed class SoundPart : UIForm
    {
        public int Updates;

        public override void OnUpdate(float elapseSeconds, float realElapseSeconds) => Updates++;
    }

    sealed class ScreenOfParts : CenterForm
    {
        /// <summary>
        /// The broken part comes first, so updates counted by the part after it show that one
        /// exception does not end the round.
        /// </summary>
        public ScreenOfParts() => Children = [new BrokenPart(), new SoundPart()];
    }

    [Fact]
    public void APartThatBreaksLeavesTheScreenAroundItToThePlayer()
    {
        using var game = new FormStage();
        var screen = game.Show<ScreenOfParts>();
        game.Driver.AdvanceFrames(2);
        Assert.True(screen.IsAvailable && screen.Active && screen.Find<SoundPart>()!.Updates > 0);
    }

    /// <summary>
    /// "Open" covers the screen with a popup, "Lock" switches the whole screen off and "Wait" does
    /// nothing. The first two must keep a quick tap on "Spend" from acting, the third must not.
    /// </summary>
    sealed class TwoButtons : CenterForm
    {
        public int Spent;

        public TwoButtons() => Children =
        [
            new DelayButton { Name = "Open", Size = new(200), X = -300, Clicked = () => GameManager.UI.ShowUIForm(nameof(PopupA)) },
            new DelayButton { Name = "Lock", Size = new(200), Y = 500, Clicked = () => Interactable = false },
            new DelayButton { Name = "Wait", Size = new(200), Y = -500 },
            new DelayButton { Name = "Spend", Size = new(200), X = 300, Clicked = () => Spent++ },
        ];
    }

    [Theory]
    [InlineData("Open", 0)]
    [InlineData("Lock", 0)]
    [InlineData("Wait", 1)]
    public void OfTwoButtonsTappedInABlinkTheSecondActsOnlyIfAFingerStillReachesIt(string first, int spent)
    {
        // With 0 frames both taps are made before the stage moves on at all. With 1 or 2 the first
        // button may have acted before the second is pressed, and the outcome has to be the same.
        foreach (var frames in new[] { 0, 1, 2 })
        {
            using var game = new FormStage();
            FormCatalog.Instance.Add(nameof(PopupA), () => new PopupA { TakesTaps = true });
            var screen = game.Show<TwoButtons>();
            foreach (var button in new[] { first, "Spend" })
            {
                game.Driver.Stage.Input.Press(screen.Find(button)!.CanvasPosition);
                game.Driver.Stage.Input.Release(screen.Find(button)!.CanvasPosition);
                game.Driver.AdvanceFrames(frames);
            }
            // A DelayButton acts some time after the tap, so a spend that wrongly got through must
            // have time to show.
            game.Driver.Advance(0.2f);
            Assert.Equal(spent, screen.Spent);
        }
    }

    [Fact]
    public void CoveringAScreenHidesItAndRevealingShowsItWithoutANewStart()
    {
        using var game = new FormStage();
        var below = game.Show<Screen>();
        var hidden = 0;
        below.SetHideCompleteAction(() => hidden++);
        var above = game.Show<SlowScreen>(form => form.IsReady = true);
        // A covered screen goes inactive like a covered popup, and its hide complete action runs
        // as well. Inits stays at 1 after the reveal.
        Assert.Equal((false, 1), (below.Active, hidden));
        GameManager.UI.HideUIForm(above);
        Assert.Equal((true, 1), (below.Active, below.Inits));
    }

    [Fact]
    public void AShowAskedForDuringTheFormsHideTakesPlaceAfterIt()
    {
        using var game = new FormStage();
        var popup = game.Show<PopupA>();
        var shown = 0;
        // The show is asked for while the same form is still on its way out. It must be neither
        // dropped nor undone by the rest of the hide, so the form ends up on stage with one
        // success.
        popup.SetHideAction(() => GameManager.UI.ShowUIForm(nameof(PopupA), _ => shown++));
        GameManager.UI.HideUIForm(popup);
        game.Driver.Advance(0.5f);
        Assert.Equal((1, true), (shown, popup.ActiveInTree));
    }

    [Fact]
    public void AChangeOfLanguageLeavesOpenFormsOpen()
    {
        using var game = new FormStage();
        GameManager.Localization.Language = Language.English;
        GameManager.Localization.Init();
        var popup = game.Show<PopupA>();
        popup.SetHideAction(() => popup.Calls.Add("finish"));
        // Empties the trace of the first showing, so any hook or hide action that the change of
        // language sets off is the sole thing that can fill it.
        popup.Calls.Clear();
        GameManager.Localization.Language = Language.German;
        game.Driver.Advance(0.5f);
        Assert.True(popup.ActiveInTree);
        Assert.Empty(popup.Calls);
    }

    [Fact]
    public void ACountdownTellsItsEndOnceAlsoWhileHiddenButNotFromAClosedForm()
    {
        using var game = new FormStage();
        var screen = game.Show<Screen>();
        var timer = screen.Add(new CountdownTimer { Active = false });
        var ends = 0;
        Action count = () => ends++;
        timer.CountdownOver += count;
        // The same handler is added twice, yet one end may raise the count by just 1. The timer is
        // inactive all the while and must still run out.
        timer.CountdownOver += count;
        timer.StartCountdown(game.Driver.Stage.Clock.Now.AddSeconds(1));
        game.Driver.Advance(2);
        Assert.Equal(1, ends);

        timer.StartCountdown(game.Driver.Stage.Clock.Now.AddSeconds(1));
        // The form is closed before the second countdown ends, so the count must stay where the
        // first one left it.
        GameManager.UI.HideUIForm(screen);
        game.Driver.Advance(2);
        Assert.Equal(1, ends);
    }
}
