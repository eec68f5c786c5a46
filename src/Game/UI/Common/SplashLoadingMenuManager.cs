/*
 * Shows the logo and a progress bar during start-up, then clears itself off the map. Callers raise
 * a target, and each update moves the bar towards it, but only once localization is ready, the
 * form was shown and a short wait has run out. The public flags tell callers how far this has
 * come. Hiding hands the visible nodes to a separate node that fades out by itself.
 */
using System.Globalization;

namespace Velmora.Game.UI;

/// <summary>The first thing a player sees: the game's name, and how far the start-up is.</summary>
public sealed class SplashLoadingMenuManager : UIForm, ISplash
{
    /// <summary>The share of the way to its target that the bar makes in a second, and the least it makes in a frame.</summary>
    const float Speed = 5, LeastStep = 0.005f;

    /// <summary>Where the name flies to at the end, in world units.</summary>
    const float LeavingHeight = 1.55f;

    readonly SplashScene scene;
    readonly Node loadingCanvas;
    readonly ProgressBar bar;
    readonly RichTextLocalize loadingText;
    bool isInit, isLanguageInit, logoStartShowAnim;
    float waitTime = 0.5f, targetValue, curValue;

    public SplashLoadingMenuManager()
    {
        UIType = UIFormType.BgUI;
        Children =
        [
            scene = SplashScene.Take(),
            loadingCanvas = new Node
            {
                Anchor = Anchors.Bottom, Y = 260, Alpha = 0, Children =
                [
                    loadingText = new RichTextLocalize { Y = 74, FontSize = 50, Look = Skin.Violet.Text, Wrap = false },
                    bar = new ProgressBar(700, 54),
                ],
            },
        ];
        loadingText.SetParameterValue("Process", "0");
    }

    public bool LogoShowAnimComplete { get; private set; }

    public bool LogoHideAnimComplete { get; private set; }

    /// <summary>
    /// Exact equality works because Fill ends precisely on the target. It also holds before any
    /// target is set, as both values are 0.
    /// </summary>
    public bool CheckSliderAnimComplete => curValue == targetValue;

    /// <summary>
    /// The target never falls and stops at 1: after 0.6, a call with 0.4 changes nothing.
    /// </summary>
    public void SetTargetValue(float value) => targetValue = MathF.Max(targetValue, MathF.Min(value, 1));

    public void SetLoadingText(string text) => loadingText.SetParameterValue("Process", text);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        if (isInit) return;
        isInit = true;
        ShowContentOnceItCanSpeak();
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        Active = logoStartShowAnim = true;
        Tween.Sequence()
            .Append(scene.Logo.ScaleTo(1.15f, 0.28f).SetEase(Ease.InQuad))
            .Append(scene.Logo.ScaleTo(0.92f, 0.18f).SetEase(Ease.InQuad))
            .Append(scene.Logo.ScaleTo(1, 0.14f).SetEase(Ease.InQuad));
        loadingCanvas.FadeTo(1, 0.2f);
        base.OnShow(showSuccessAction, userData);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        if (!isLanguageInit)
        {
            if (Stage.Current.Clock.Frame % 5 == 0) ShowContentOnceItCanSpeak();
        }
        else if (logoStartShowAnim && waitTime > 0)
        {
            waitTime -= elapseSeconds;
        }
        else if (logoStartShowAnim)
        {
            // This follows the countdown of waitTime, not the end of the logo's tweens.
            LogoShowAnimComplete = true;
            Fill(elapseSeconds);
        }
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        SetLoadingText("100");
        if (!LogoHideAnimComplete) TakeLeave();
        base.OnHide(hideSuccessAction, userData);
    }

    /// <summary>
    /// The map is there already. The splash, which isn't shown again, only clears the view of it: the name flies off, the velvet fades.
    /// </summary>
    void TakeLeave()
    {
        LogoHideAnimComplete = true;
        var place = GameManager.UI.GetUIGroup(UIFormType.CenterUI)!.SiblingIndex + 1;
        // The nodes get a parent outside this form, so they can finish their farewell after it is
        // hidden. It stands just above the centre group and lets taps through.
        var leaving = Stage.Current.Root.Add(
            new Node { Name = "LeavingSplash", Stretch = true, BlocksTaps = false, Children = [scene, loadingCanvas] }, place);
        scene.Logo.KillTweens();
        scene.Logo.MoveYTo(LeavingHeight * WorldUnit, 0.4f).SetEase(Ease.InQuad);
        loadingCanvas.KillTweens();
        loadingCanvas.FadeTo(0, 0.2f);
        leaving.FadeTo(0, 0.4f).SetEase(Ease.InQuad).OnComplete(leaving.Destroy);
    }

    void ShowContentOnceItCanSpeak()
    {
        // Until localization is ready the text and bar stay inactive, and OnUpdate asks again
        // every fifth frame.
        loadingCanvas.Active = isLanguageInit = GameManager.Localization.CheckInitComplete();
        if (isLanguageInit) loadingText.SetTerm("Common.Loading");
    }

    void Fill(float seconds)
    {
        if (targetValue <= curValue) return;
        // The bar slows as it nears the target, and the least step lets it arrive. In a frame of
        // 0.02 seconds the share is 0.1: with 0.5 to go it moves 0.05, with 0.03 to go 0.005
        // instead of 0.003. The clamp keeps a long frame from overshooting.
        var step = MathF.Max(Math.Clamp(Speed * seconds, 0, 1) * (targetValue - curValue), LeastStep);
        curValue = MathF.Min(curValue + step, targetValue);
        bar.Share = curValue;
        SetLoadingText(((int)(curValue * 100)).ToString(CultureInfo.InvariantCulture));
    }
}
