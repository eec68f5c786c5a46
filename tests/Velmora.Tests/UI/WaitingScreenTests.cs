/*
 * Checks the splash, the loading cover and the popups through the real UI manager on a driven
 * stage. Show opens a form by its type name and lets time run until the form is handed over. The
 * tests then move the clock in steps that end just before and just after the moment something
 * should change.
 */
namespace Velmora.Tests;

public sealed class WaitingScreenTests : IDisposable
{
    readonly StageDriver driver = new();

    public void Dispose() => driver.Dispose();

    [Fact]
    public void TheSplashFillsUpToItsTargetAndNeverBack()
    {
        // 900 by 2000 is 0.45 wide for its height, which is 0.8 of the 0.5625 of 1080 by 1920: the
        // scale expected of the logo.
        driver.Stage.Resize(900, 2000);
        GameManager.CreateServices();
        GameManager.Localization.Language = Language.English;
        GameManager.Localization.Init();
        var splash = Show<SplashLoadingMenuManager>();
        Assert.Equal(0.8f, driver.Stage.Root.Find<SplashScene>()!.LogoPlace.Scale, 3);

        splash.SetTargetValue(0.6f);
        // The lower target must be ignored: the bar comes to rest at 60%, not 50%. It still reads
        // 0% after 0.3 seconds, while the logo is appearing.
        splash.SetTargetValue(0.5f);
        driver.Advance(0.3f);
        Assert.False(splash.LogoShowAnimComplete);
        Assert.True(driver.Shows("0%"));
        driver.AdvanceUntil(() => splash.CheckSliderAnimComplete, 2, "the target");
        Assert.True(driver.Shows("60%"));
        // A target above 1 has to end at 100%.
        splash.SetTargetValue(1.2f);
        driver.AdvanceUntil(() => splash.CheckSliderAnimComplete, 2, "the end");
        Assert.True(driver.Shows("100%"));
    }

    [Fact]
    public void TheWaitEndsByItselfAfterThreeSecondsAtLeast()
    {
        GameManager.CreateServices();
        var late = 0;
        var waiting = Show<LoadingMenu>(1.5f);
        waiting.SetTimeOutAction(() => late++);
        driver.Tap("blackBG");
        driver.Escape();
        // The form was given 1.5 seconds, yet it must outlast 2.5 and be gone after 3.1. Neither
        // the tap nor Escape may close it sooner.
        driver.Advance(2.5f);
        Assert.True(waiting.ActiveInTree);
        driver.Advance(0.6f);
        Assert.False(waiting.ActiveInTree);
        Assert.Equal(1, late);

        Show<LoadingMenu>(10f).SetTimeOutAction(() => late++);
        driver.Advance(4);
        // Hidden by hand after 4 of its 10 seconds, it must not call the action later, so the
        // count stays at 1.
        GameManager.UI.HideUIForm(nameof(LoadingMenu));
        driver.Advance(10);
        Assert.Equal(1, late);
    }

    [Fact]
    public void OnlyOnePopupIsInSightHoweverTheyCame()
    {
        GameManager.CreateServices();
        GameManager.UI.ShowUIForm(nameof(ConnectionLostPanel));
        GameManager.UI.ShowUIForm(nameof(FailSaveDataPanel));
        driver.Advance(1);
        var (first, second) = (GameManager.UI.GetUIForm<ConnectionLostPanel>()!, GameManager.UI.GetUIForm<FailSaveDataPanel>()!);
        Assert.Equal((false, true), (first.Active, second.Active));

        // The loading cover does not push the popup away, but a popup opened under it does. Hiding
        // that one brings back the second, not the first.
        Show<LoadingMenu>();
        Assert.True(second.Active);
        var third = Show<SaveYourDataPanel>();
        GameManager.UI.HideUIForm(nameof(LoadingMenu));
        Assert.Equal((false, false, true), (first.Active, second.Active, third.Active));
        GameManager.UI.HideUIForm(third);
        Assert.Equal((false, true), (first.Active, second.Active));
    }

    /// <summary>
    /// The form arrives through a callback, so time is advanced until it is there; the form must be
    /// registered under the name of its type.
    /// </summary>
    T Show<T>(object? data = null) where T : UIForm
    {
        T? shown = null;
        GameManager.UI.ShowUIForm(typeof(T).Name, form => shown = (T)form, userData: data);
        driver.AdvanceUntil(() => shown != null, 1, typeof(T).Name);
        return shown!;
    }
}
