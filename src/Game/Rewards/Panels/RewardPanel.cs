using System.Collections;

namespace Velmora.Game.Rewards;

/// <summary>
/// The frame around a show: the dimmed scene, turning rays, a golden title, and the words that ask for the tap. As it is, it is the
/// plain panel; others add what they show and play a timeline of their own in <see cref="OnShow"/>.
/// </summary>
public class RewardPanel : Node
{
    /// <summary>Whatever goes wrong, the player can tap again after this.</summary>
    const float LongestBlock = 8;
    const float Beat = 0.2f;

    protected readonly BlackBgManager blackBg;
    protected readonly RewardLight light;
    protected readonly RewardTitle titleText;
    protected readonly RichTextLocalize tipText;
    readonly Node clearBg;

    public RewardPanel()
    {
        Stretch = true;
        Children =
        [
            clearBg = new Veil { Name = "ClearBg", Active = false },
            blackBg = new BlackBgManager { Name = "RewardBackdrop", HidesFoot = true },
            light = new RewardLight { Active = false },
            titleText = new RewardTitle { Y = 640, Active = false },
            tipText = new RichTextLocalize("Reward.Tap to collect", Skin.Violet.Text, 60) { Y = -700, Size = new(900, 90), Active = false },
        ];
    }

    public RewardPanelType RewardPanelType { get; set; }

    /// <summary>A term. Where nothing on screen tells whose present it is, the title does.</summary>
    public string Title { get => titleText.Term; set => titleText.Term = value; }

    /// <summary>Null: the items stand in an area that the manager brings.</summary>
    public virtual RewardArea? CustomRewardArea => null;

    /// <summary>Keeps taps from what lies below it.</summary>
    public bool IsBlocking => clearBg.Active;

    /// <summary>The dark has stayed although the panel is hidden.</summary>
    public bool IsDark => blackBg is { IsLocked: true, Active: true };

    /// <summary>The show collects by itself.</summary>
    protected bool autoGetReward { get; private set; }

    public virtual void OnInit(bool autoGetReward) => this.autoGetReward = autoGetReward;

    /// <summary>The show is over.</summary>
    public virtual void OnReset()
    {
        autoGetReward = false;
        this.KillTweens();
    }

    /// <summary>The panel is about to be destroyed.</summary>
    public virtual void OnRelease() { }

    /// <param name="onShowComplete">From then on the items can be collected.</param>
    public virtual void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        ShowBackdrop();
        PopIn(titleText);
        rewardArea.OnShow(() =>
        {
            tipText.KillTweens();
            (tipText.Active, tipText.Alpha, tipText.Scale) = (!autoGetReward, 1, 0);
            tipText.ScaleTo(1, 0.35f).SetEase(Ease.OutBack);
            After(0.35f, onShowComplete);
        });
    }

    /// <param name="onHideComplete">The items may fly.</param>
    public virtual void OnHide(bool quickHide, Action? onHideComplete)
    {
        blackBg.OnHide(quickHide ? 0 : Beat);
        light.Hide(quickHide ? 0 : Beat);
        PopOut(titleText, quickHide);
        PopOut(tipText, quickHide);
        if (quickHide) onHideComplete?.Invoke();
        else After(2 * Beat, () => onHideComplete?.Invoke());
    }

    public virtual void SetOnClickEvent(Action onClick) => blackBg.Clicked = onClick;

    public virtual void ClearOnClickEvent() => blackBg.Clicked = null;

    public virtual void OnBackKey() => blackBg.Clicked?.Invoke();

    public void SetClearBgActive(bool isOn)
    {
        clearBg.KillTweens();
        clearBg.Active = isOn;
        if (isOn) Tween.Delay(LongestBlock, () => clearBg.Active = false, clearBg);
    }

    /// <summary>There is nothing left to tap in the panel itself.</summary>
    public void CoverAll(bool isOn)
    {
        SetClearBgActive(isOn);
        clearBg.SiblingIndex = int.MaxValue;
    }

    /// <summary>The scene shouldn't show yet: another screen with a dark of its own opens next, or words would stand on its words.</summary>
    public void StayDark() => blackBg.IsLocked = true;

    /// <summary>A form is opening below. It needs the player's taps, and its dark takes the place of this one.</summary>
    public void StepAside()
    {
        SetClearBgActive(false);
        if (!blackBg.IsLocked) return;
        blackBg.IsLocked = false;
        blackBg.OnHide();
    }

    /// <summary>Everything has landed, and nothing else opens.</summary>
    public IEnumerator Lighten()
    {
        blackBg.IsLocked = false;
        blackBg.OnHide(Beat);
        yield return Wait.Seconds(Beat);
    }

    /// <summary>A moment of the timeline; it is dropped when the items are collected first.</summary>
    protected void After(float seconds, Action action) => Tween.Delay(seconds, action, this);

    protected void ShowBackdrop(float fadeSeconds = 0)
    {
        blackBg.OnShow(fadeSeconds);
        light.Show(Math.Max(fadeSeconds, Beat));
    }

    /// <summary>Shows the items, then asks for the tap unless the show needs none.</summary>
    protected void ShowItems(RewardArea area, Action onShowComplete) => area.OnShow(() =>
    {
        if (!autoGetReward) PopIn(tipText);
        onShowComplete();
    });

    protected static void PopIn(Node node, float delay = 0)
    {
        node.KillTweens();
        (node.Active, node.Alpha, node.Scale) = (true, 1, 0);
        Tween.Sequence(node).Interval(delay).Append(node.ScaleTo(1.1f, Beat)).Append(node.ScaleTo(1, Beat));
    }

    /// <summary>It fades with the dark, or it would stand on what comes to light below.</summary>
    protected static void PopOut(Node node, bool atOnce = false)
    {
        node.KillTweens();
        if (atOnce || !node.Active)
        {
            node.Active = false;
            return;
        }
        node.FadeTo(0, Beat);
        Tween.Sequence(node).Append(node.ScaleTo(1.05f, Beat)).Append(node.ScaleTo(0, Beat)).Call(() => node.Active = false);
    }
}

/// <summary>No frame at all: the items appear over the screen, which takes no taps meanwhile. It can only collect by itself.</summary>
public class TransparentRewardPanel : RewardPanel
{
    public override void OnShow(RewardArea rewardArea, Action onShowComplete) => rewardArea.OnShow(onShowComplete);

    public override void OnHide(bool quickHide, Action? onHideComplete) => onHideComplete?.Invoke();

    /// <summary>There is nothing to tap, so nothing is waited for.</summary>
    public override void SetOnClickEvent(Action onClick) => onClick();
}
