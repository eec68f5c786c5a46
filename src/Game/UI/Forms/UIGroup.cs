/*
 * Keeps the forms of one layer in a linked list and calls their hooks when their place changes.
 * UIManager adds or removes a form and then calls Refresh, which walks the list from the newest,
 * compares the flags in each UIFormInfo with what should hold now, and calls a hook only where
 * they differ. Hooks may change the list while it is being walked, so the refreshes work on a
 * copy, and OnUpdate shares its position with RemoveUIForm.
 */
namespace Velmora.Game.UI;

/// <summary>
/// A layer of the screen that holds the forms of one kind, newest first. After every change it decides
/// which of them are covered and which are paused.
/// </summary>
public class UIGroup : Node
{
    readonly LinkedList<UIFormInfo> uiFormInfos = new();
    /// <summary>
    /// The node OnUpdate visits next. It is a field so that RemoveUIForm can move it on when a hook
    /// takes that form away in mid-walk.
    /// </summary>
    LinkedListNode<UIFormInfo>? next;
    bool isPause, isCover;

    /// <summary>
    /// UIManager places a form by the text of its UIFormType, so the name has to match that member
    /// for forms to land here.
    /// </summary>
    public UIGroup(string name, UIGroupType type)
    {
        Name = GroupName = name;
        GroupType = type;
        Stretch = true;
    }

    public string GroupName { get; }

    public UIGroupType GroupType { get; }

    /// <summary><see cref="OnInit"/> has run, and nothing has reset the group since.</summary>
    public bool Init { get; private set; }

    public bool Pause
    {
        get => isPause;
        set
        {
            if (isPause == value) return;
            isPause = value;
            Refresh(true);
        }
    }

    /// <summary>
    /// Read by the static refresh alone; in a dynamic group the order of the forms and Pause decide
    /// what is covered.
    /// </summary>
    public bool Cover
    {
        get => isCover;
        set
        {
            if (isCover == value) return;
            isCover = value;
            Refresh(true);
        }
    }

    public int UIFormCount => uiFormInfos.Count;

    /// <summary>The newest form.</summary>
    public UIForm? CurrentUIForm => uiFormInfos.First?.Value.UIForm;

    public bool HasUIForm(string name) => GetUIForm(name) != null;

    public UIForm? GetUIForm(string name) => uiFormInfos.FirstOrDefault(info => info.UIForm.UIFormName == name)?.UIForm;

    /// <summary>Newest first.</summary>
    public UIForm[] GetAllUIForms() => [.. uiFormInfos.Select(info => info.UIForm)];

    public UIFormInfo? GetUIFormInfo(UIForm form) => uiFormInfos.FirstOrDefault(info => info.UIForm == form);

    /// <summary>A form that is here already keeps its place. The caller refreshes the group afterwards.</summary>
    public void AddUIForm(UIForm form)
    {
        // A known form goes back to the flags of a new entry, so the next refresh sees it as
        // covered and uncovers it if its place allows.
        if (GetUIFormInfo(form) is not { } known)
        {
            uiFormInfos.AddFirst(new UIFormInfo(form));
            return;
        }
        (known.Paused, known.Covered) = (false, true);
        EngineUtility.InvokeSafely(form.OnResume);
    }

    public bool RemoveUIForm(UIForm? form)
    {
        if (form == null || GetUIFormInfo(form) is not { } info) return false;
        // Cover and pause are announced while the form is still in the list, and only if it hasn't
        // heard of them yet.
        if (!info.Covered) SetCovered(info);
        if (!info.Paused) SetPaused(info);
        // Has to come before the removal: a detached node has no Next, and the older forms would
        // miss this frame's update.
        if (next?.Value == info) next = next.Next;
        uiFormInfos.Remove(info);
        return true;
    }

    /// <summary>Says anew who lies over whom. A form that has just been added is shown instead of revealed.</summary>
    public void Refresh(bool isRefresh)
    {
        if (GroupType == UIGroupType.Static) RefreshStatic(isRefresh);
        else RefreshDynamic(isRefresh);
    }

    public virtual void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        // The walk ends at the first paused form instead of skipping it. A form added meanwhile
        // goes to the front and gets its first update in the next frame.
        for (var node = uiFormInfos.First; node is { Value.Paused: false }; node = next)
        {
            next = node.Next;
            var form = node.Value.UIForm;
            try
            {
                form.OnUpdate(elapseSeconds, realElapseSeconds);
            }
            catch (Exception exception)
            {
                Log.Error($"form {form.UIName} update error - {exception.Message}", exception);
            }
        }
        next = null;
    }

    /// <summary>Prepares every form it holds anew, once until the next reset.</summary>
    public void OnInit()
    {
        if (Init) return;
        Init = true;
        foreach (var form in GetAllUIForms()) form.OnInit(this);
    }

    public void OnReset()
    {
        foreach (var form in GetAllUIForms()) form.OnReset();
        Init = false;
    }

    /// <summary>Lets go of its forms, which stay as they are.</summary>
    public void OnRelease()
    {
        // No hook is called here. Clearing next as well ends an update walk that is under way.
        uiFormInfos.Clear();
        next = null;
        Init = false;
    }

    /// <summary>Shows every form it holds, whatever lies over it.</summary>
    public void ShowAllLoadedUIForms()
    {
        // This bypasses the order of the forms: older ones in a dynamic group stay uncovered only
        // until the next refresh.
        foreach (var info in uiFormInfos.ToArray())
        {
            if (info.Paused) SetResumed(info);
            if (info.Covered) SetUncovered(info, reveal: true);
            info.UIForm.OnShow();
        }
    }

    public void RefocusAllLoadedUIForms()
    {
        foreach (var form in GetAllUIForms()) form.OnRefocus();
    }

    /// <summary>Hides what nobody sees.</summary>
    public void RemoveAllCoveredUIForms()
    {
        // Each hide changes the list and refreshes the group, hence the copy, and Covered is read
        // only when a form's turn comes.
        foreach (var info in uiFormInfos.ToArray())
        {
            if (info.Covered) GameManager.UI.HideUIForm(info.UIForm);
        }
    }

    public virtual void OnShow() { }

    public virtual void OnHide(bool skipAnim) { }

    /// <summary>
    /// Called last in a static refresh, once ranks and flags are settled; a dynamic refresh doesn't
    /// call it.
    /// </summary>
    protected virtual void RefreshLayout() { }

    void RefreshStatic(bool isRefresh)
    {
        // With three forms the ranks run 2, 1, 0 from newest to oldest, and each form takes its
        // rank as its sibling index.
        var rank = UIFormCount;
        foreach (var info in uiFormInfos.ToArray())
        {
            info.UIForm.OnDepthChanged(UIFormCount, --rank);
            if (isCover && !info.Covered) SetCovered(info);
            else if (!isCover && info.Covered) SetUncovered(info, isRefresh);
            if (isPause && !info.Paused) SetPaused(info);
            else if (!isPause && info.Paused) SetResumed(info);
        }
        RefreshLayout();
    }

    void RefreshDynamic(bool isRefresh)
    {
        var rank = UIFormCount;
        var isBelowAnother = false;
        foreach (var info in uiFormInfos.ToArray())
        {
            // a hook may have taken the form away
            if (!Holds(info)) return;
            info.UIForm.OnDepthChanged(UIFormCount, --rank);
            // Stops instead of going on: UIManager refreshes after each removal, so that inner
            // pass has already settled the others, and the copy and rank here are out of date.
            if (!Holds(info)) return;
            if (isPause)
            {
                if (!info.Covered) SetCovered(info);
                if (Holds(info) && !info.Paused) SetPaused(info);
                continue;
            }
            if (info.Paused) SetResumed(info);
            if (!Holds(info)) return;
            // With A newer than B, A is uncovered and B covered. B isn't paused by this, so it
            // still gets its updates.
            if (!isBelowAnother && info.Covered) SetUncovered(info, isRefresh);
            else if (isBelowAnother && !info.Covered) SetCovered(info);
            if (!Holds(info)) return;
            isBelowAnother = true;
        }
    }

    /// <summary>
    /// Compares the info and not the form: one that a hook has removed and added again has a new
    /// info, and the old one no longer counts.
    /// </summary>
    bool Holds(UIFormInfo info) => uiFormInfos.Contains(info) && !info.UIForm.IsDestroyed;

    /// <summary>
    /// The flag is set before the hook, here and in the three below, so that a refresh from inside
    /// the hook doesn't announce the same change twice.
    /// </summary>
    static void SetCovered(UIFormInfo info)
    {
        info.Covered = true;
        EngineUtility.InvokeSafely(info.UIForm.OnCover);
    }

    static void SetUncovered(UIFormInfo info, bool reveal)
    {
        info.Covered = false;
        if (reveal) EngineUtility.InvokeSafely(info.UIForm.OnReveal);
    }

    static void SetPaused(UIFormInfo info)
    {
        info.Paused = true;
        EngineUtility.InvokeSafely(info.UIForm.OnPause);
    }

    static void SetResumed(UIFormInfo info)
    {
        info.Paused = false;
        EngineUtility.InvokeSafely(info.UIForm.OnResume);
    }
}
