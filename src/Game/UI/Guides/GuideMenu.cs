namespace Velmora.Game.UI;

/// <summary>Shows a <see cref="Guide"/>, its user data, until the player follows or leaves it, and then puts everything back.</summary>
public abstract class GuideMenu : UIForm
{
    readonly DelayButton standIn;
    Guide? guide;
    Action? ownAction;
    int touches;

    protected GuideMenu()
    {
        UIType = UIFormType.GuideUI;
        Children =
        [
            Light = new Spotlight(),
            standIn = new DelayButton { Name = "GuideTarget", SortOrder = 2, Clicked = Follow },
        ];
        Light.TipBox.OkButton.Clicked = () => End();
    }

    public override bool IsGuide => true;

    protected Spotlight Light { get; }

    protected Guide? Guide => guide;

    protected virtual bool HasArrow => false;

    /// <summary>With this touch a player who taps elsewhere is let go.</summary>
    protected virtual int LastTouch => int.MaxValue;

    protected float ShownSeconds { get; private set; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (guide, touches, ShownSeconds) = ((Guide)userData!, 0, 0);
        Light.Show(guide, HasArrow);
        standIn.Active = false;
        if (guide.Button is { } button) Watch(button);
        Stage.Current.Input.AnyPress += CountTouch;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        base.OnUpdate(elapseSeconds, realElapseSeconds);
        ShownSeconds += elapseSeconds;
        if (guide == null) return;
        if (standIn.Active && guide.Button is { ActiveInTree: true } button) Cover(button);
        if (touches >= (guide.AutoHide ? 1 : LastTouch) || guide.Target is { ActiveInTree: false }) End();
    }

    /// <summary>Hidden by somebody else: what follows may show this very form, so it waits until the hiding is over.</summary>
    public override void OnReset()
    {
        if (TidyUp()?.Ended is { } ended) Stage.Current.Post(ended);
        base.OnReset();
    }

    protected static void Show(string form, Guide guide)
    {
        // a form that is still being made isn't asked for twice, and would never answer
        if (GameManager.UI.IsLoadingUIForm(form)) guide.Ended?.Invoke();
        else GameManager.UI.ShowUIForm(form, showFailAction: guide.Ended, userData: guide);
    }

    protected void End(Action? outcome = null)
    {
        if (TidyUp() is not { } over) return;
        HideSelf();
        EngineUtility.InvokeSafely(outcome);
        over.Ended?.Invoke();
    }

    void Watch(DelayButton button)
    {
        (ownAction, button.Clicked) = (button.Clicked, Follow);

        // a screen that waits for a step of the map takes no taps: then the guide takes them in the button's place
        standIn.Active = !button.SelfAndAncestors().All(node => node.Interactable);
        Cover(button);
    }

    void Cover(DelayButton button) => (standIn.Size, standIn.CanvasPosition) = (button.Size, button.ToCanvas(button.BoxCenter));

    void Follow() => End(ownAction + guide?.Followed);

    /// <summary>A touch on the button isn't one beside it.</summary>
    void CountTouch(Pointer pointer)
    {
        if (guide?.Button is not { } button || !button.Covers(button.FromCanvas(pointer.Position))) touches++;
    }

    Guide? TidyUp()
    {
        var over = guide;
        guide = null;
        Light.Clear();
        Stage.Current.Input.AnyPress -= CountTouch;
        if (over?.Button is { } button && button.Clicked == Follow) button.Clicked = ownAction;
        return over;
    }
}
