namespace Velmora.Game.UI;

/// <summary>A form that answers the back key itself instead of being hidden by it.</summary>
public interface ICustomOnEscapeBtnClicked
{
    void OnEscapeBtnClicked();
}

/// <summary>
/// The base of every screen. The form manager and the form's group call the hooks below in a fixed order: to show it
/// <see cref="OnInit"/>, <see cref="OnShowInit"/>, <see cref="OnShow"/>; to hide it <see cref="OnReset"/>, <see cref="OnHide"/>,
/// <see cref="OnRelease"/>, so that at its hide nothing that the form has started runs any more. Each is handed on to the forms
/// inside this one: a screen built from several behaves as one.
/// </summary>
public abstract class UIForm : Node
{
    readonly List<UIForm> childUIForms = [];
    Action? initCompleteAction;
    Action? onHideCompleteAction;
    Action? processFinishAction;
    bool startInitProcess;

    protected UIForm() => Stretch = true;

    /// <summary>The name it was shown by, which its children of one class can differ in.</summary>
    public string UIFormName { get; private set; } = "";

    public string UIName => UIFormName;

    public int SerialId { get; private set; }

    public UIGroup? UIGroup { get; private set; }

    /// <summary>The rank in its group, 0 for the oldest form.</summary>
    public int DepthInUIGroup { get; private set; }

    /// <summary>Fully shown; a popup: its scale-in has reached its last step.</summary>
    public bool IsAvailable { get; protected set; }

    /// <summary>The back key treats base screens and forced steps apart.</summary>
    public virtual bool IsGuide => false;

    public virtual UIFormType UIType { get; protected set; } = UIFormType.CenterUI;

    /// <summary>May be destroyed after it has waited hidden for a while.</summary>
    public virtual bool IsAutoRelease => true;

    /// <summary>False while the form still loads parts of itself; it is shown once this is true.</summary>
    public virtual bool CheckInitComplete => true;

    /// <summary>Runs once, when the form is next hidden: a step of the map ends with its form.</summary>
    public void SetHideAction(Action? action) => processFinishAction = action;

    /// <summary>Runs once, at the end of the next hide.</summary>
    public void SetHideCompleteAction(Action? action) => onHideCompleteAction = action;

    public void SetUIFormName(string name) => UIFormName = name;

    public void OnCreate(int serialId) => SerialId = serialId;

    /// <summary>Finds the forms inside this one.</summary>
    public virtual void OnCreated()
    {
        childUIForms.Clear();
        if (UIType != UIFormType.ChildUI) childUIForms.AddRange(Descendants().OfType<UIForm>().Where(form => form.Active));
    }

    public virtual void Clear()
    {
        foreach (var child in childUIForms) child.Clear();
        UIGroup = null;
        initCompleteAction = null;
        onHideCompleteAction = null;
        childUIForms.Clear();
    }

    public virtual void SetGroup(UIGroup? group) => UIGroup = group;

    /// <summary>Prepares a new show: data is set, buttons are bound.</summary>
    public virtual void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        UIGroup = group;
        DepthInUIGroup = 0;
        if (completeAction != null) initCompleteAction = completeAction;
        startInitProcess = true;
        ForChildren("init", child => child.OnInit(group));
    }

    /// <summary>Undoes what <see cref="OnInit"/> bound and started.</summary>
    public virtual void OnReset()
    {
        initCompleteAction = null;
        ForChildren("reset", child => child.OnReset());
    }

    public virtual void OnShowInit(Action<UIForm>? showInitSuccessAction = null, object? userData = null) =>
        ForChildren("ShowInit", child => child.OnShowInit());

    public virtual void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        IsAvailable = true;
        Guard("showSuccessAction", () => showSuccessAction?.Invoke(this));
        ForChildren("show", child => child.OnShow());
    }

    public virtual void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        IsAvailable = false;
        Guard("hideSuccessAction", () => hideSuccessAction?.Invoke());
        RunOnce("OnHideCompleteAction", ref onHideCompleteAction);
        ForChildren("hide", child => child.OnHide());
    }

    public virtual void OnPause() => ForChildren("pause", child => child.OnPause());

    public virtual void OnResume() => ForChildren("resume", child => child.OnResume());

    /// <summary>A newer form lies over this one.</summary>
    public virtual void OnCover() => ForChildren("cover", child => child.OnCover());

    public virtual void OnReveal() => ForChildren("reveal", child => child.OnReveal());

    /// <summary>A request to close the form.</summary>
    public virtual void OnClose() => ForChildren("close", child => child.OnClose());

    public virtual void OnRefocus() => ForChildren("refocus", child => child.OnRefocus());

    /// <summary>The form stays open. Terms follow by themselves; a text that was put together by hand is written again here.</summary>
    public virtual void OnLanguageChanged() => ForChildren("language", child => child.OnLanguageChanged());

    /// <summary>Once a frame while the form is held and nothing pauses it, hidden or not; a node's own rests while it is hidden.</summary>
    public virtual void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        if (startInitProcess && CheckInitComplete)
        {
            startInitProcess = false;
            var complete = initCompleteAction;
            initCompleteAction = null;
            Guard("init", () => complete?.Invoke());
        }
        if (childUIForms.Count > 0) UpdateChildren(elapseSeconds, realElapseSeconds);
    }

    /// <summary>After every hide, and before every new show.</summary>
    public virtual void OnRelease() => Guard("release", () =>
    {
        initCompleteAction = null;
        RunOnce("processFinishAction", ref processFinishAction);
        ForChildren("release", child => child.OnRelease());
    });

    /// <summary>For a form whose own hooks have failed: what waits for its hide hears of it here.</summary>
    public void EndHide()
    {
        RunOnce("OnHideCompleteAction", ref onHideCompleteAction);
        RunOnce("processFinishAction", ref processFinishAction);
    }

    public virtual void OnDepthChanged(int uiGroupDepth, int depthInUIGroup)
    {
        DepthInUIGroup = depthInUIGroup;
        if (SiblingIndex != depthInUIGroup) SiblingIndex = depthInUIGroup;
        ForChildren("depth", child => child.OnDepthChanged(uiGroupDepth, depthInUIGroup));
    }

    /// <summary>Hides this form, and answers what waited for that: whatever follows passes it on, or runs it.</summary>
    public Action StepAside()
    {
        var waiting = processFinishAction;
        SetHideAction(null);
        HideSelf();
        return waiting ?? (() => { });
    }

    /// <summary>What a popup or a guide has covered comes into reach.</summary>
    protected override void OnDisable()
    {
        if (BlocksTaps && UIType is UIFormType.PopupUI or UIFormType.GuideUI) Aim.Current.Uncover();
    }

    /// <summary>Another form takes this one's place, and the map's step goes on until that one is closed.</summary>
    protected void HandOver(string form) => MapSteps.Show(form, StepAside());

    /// <summary>Hides this form through the manager.</summary>
    protected void HideSelf() => GameManager.UI.HideUIForm(this);

    void UpdateChildren(float elapseSeconds, float realElapseSeconds) =>
        ForChildren("update", child => child.OnUpdate(elapseSeconds, realElapseSeconds));

    /// <summary>One that fails doesn't take the screen around it along.</summary>
    void ForChildren(string hook, Action<UIForm> call)
    {
        foreach (var child in childUIForms)
        {
            try
            {
                call(child);
            }
            catch (Exception exception)
            {
                Log.Error($"child form {child.Name} {hook} error - {exception.Message}", exception);
            }
        }
    }

    void RunOnce(string name, ref Action? action)
    {
        var waiting = action;
        action = null;
        Guard(name, () => waiting?.Invoke());
    }

    void Guard(string action, Action call)
    {
        try
        {
            call();
        }
        catch (Exception exception)
        {
            Log.Error($"form {UIName} {action} error - {exception.Message}", exception);
        }
    }
}
