namespace Velmora.Game.UI;

/// <summary>An on and off switch whose knob can slide. It acts at once; whoever binds it sets the new state.</summary>
public class SwitchButton : Node, IPressable
{
    const float KnobWay = 52;

    public SwitchButton() => TakesTaps = true;

    public Action? Clicked { get; set; }

    public string Sound { get; set; } = TapFeedback.ClickSound;

    /// <summary>Shown while the switch is on.</summary>
    public Node? On { get; set; }

    public Node? Off { get; set; }

    /// <summary>The knob.</summary>
    public Node? Body { get; set; }

    public bool IsOn { get; private set; }

    public void OnPress(Pointer pointer) => Press(0.88f);

    public void OnRelease(Pointer pointer) => Press(1);

    public void OnClick(Pointer pointer)
    {
        if (!Interactable) return;
        Clicked?.Invoke();
        if (Sound != "") GameManager.Sound.PlayAudio(Sound);
    }

    /// <summary>Shows the state at once.</summary>
    public void SetStatus(bool setOn, bool isMoveAnim)
    {
        if (On != null) (On.Active, On.Alpha) = (setOn, 1);
        if (Off != null) Off.Active = !setOn;
        if (isMoveAnim && Body != null) Body.X = setOn ? KnobWay : -KnobWay;
        IsOn = setOn;
    }

    /// <summary>Slides to the state, or jumps where nothing slides.</summary>
    public void ShowStatusChangeAnim(bool setOn, bool isMove)
    {
        if (setOn == IsOn) return;
        if (!isMove || Body == null)
        {
            SetStatus(setOn, false);
            return;
        }
        IsOn = setOn;
        Interactable = false;
        Body.KillTweens();
        Body.Scale = 1;
        Body.MoveXTo(setOn ? KnobWay : -KnobWay, 0.2f).OnKill(() => Interactable = true);
        if (Off != null) Off.Active = true;
        if (On == null) return;
        On.KillTweens();
        (On.Active, On.Alpha) = (true, setOn ? 0 : 1);
        On.FadeTo(setOn ? 1 : 0, 0.2f);
    }

    void Press(float scale)
    {
        if (!Interactable || Body == null) return;
        Body.KillTweens(complete: true);
        Body.ScaleTo(scale, 0.1f);
    }
}
