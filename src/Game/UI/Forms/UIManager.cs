using System.Diagnostics;

namespace Velmora.Game.UI;

/// <summary>
/// Shows, hides, keeps and lets go of forms by name. A form is made when it is first asked for; hidden, it waits
/// to be shown again and is destroyed when nobody has asked for it in a while.
/// </summary>
[StackTraceHidden]
public sealed class UIManager
{
    const float TimerStep = 0.02f;

    readonly Dictionary<string, UIGroup> groups = [];
    readonly List<UIGroup> groupsInOrder = [];
    readonly HashSet<string> loading = [];
    readonly LinkedList<UIForm> recycled = new();

    /// <summary>The forms in the middle of their hide, each with what has asked for it again meanwhile.</summary>
    readonly Dictionary<string, List<Action>> hiding = [];

    int serialId;
    float recycleTimer;

    /// <summary>How long the timer between two releases runs.</summary>
    public float AutoReleaseInterval { get; set; } = 5;

    public bool IsAsyncLoading { get; private set; }

    public IReadOnlyList<UIGroup> Groups => groupsInOrder;

    /// <summary>False when a group of that name is here already.</summary>
    public bool AddUIGroup(UIGroup group)
    {
        if (!groups.TryAdd(group.GroupName, group)) return false;
        groupsInOrder.Add(group);
        return true;
    }

    public UIGroup? GetUIGroup(string groupName) =>
        groupName == "" ? throw new ArgumentException("UI group name is invalid.") : groups.GetValueOrDefault(groupName);

    /// <summary>The form of that name that a group holds; a hidden one isn't held.</summary>
    public UIForm? GetUIForm(string name)
    {
        if (name == "") throw new ArgumentException("uiFormName is invalid");
        foreach (var group in groupsInOrder)
        {
            if (group.GetUIForm(name) is { } form) return form;
        }
        return null;
    }

    /// <summary>Registration order of the groups, newest first within each.</summary>
    public UIForm[] GetAllLoadedUIForms() => [.. groupsInOrder.SelectMany(group => group.GetAllUIForms())];

    public bool IsLoadingUIForm(string name) =>
        name == "" ? throw new ArgumentException("UI form name is invalid.") : loading.Contains(name);

    /// <summary>
    /// Finds or makes a form and puts it into its group, without initialising it. A form still being made is not asked for twice.
    /// </summary>
    public void CreateUIForm(string name, UIFormType type, Action<UIForm>? created, Action? failed)
    {
        if (name == "" || loading.Contains(name)) return;
        if (hiding.TryGetValue(name, out var afterHide))
        {
            afterHide.Add(() => CreateUIForm(name, type, created, failed));
            return;
        }
        if (Reuse(name) is { } known)
        {
            EngineUtility.InvokeSafely(known.OnReset);
            EngineUtility.InvokeSafely(known.OnRelease);
            Place(known, name);
            created?.Invoke(known);
            return;
        }

        // said here and not later, because whoever asked is still known
        if (!FormCatalog.Instance.Has(name)) Stage.Current.ReportMissing("form", name);
        var serial = ++serialId;
        loading.Add(name);
        IsAsyncLoading = true;
        Stage.Current.Post(() =>
        {
            var form = Make(name);
            loading.Remove(name);
            IsAsyncLoading = false;
            if (form == null)
            {
                failed?.Invoke();
                return;
            }
            form.OnCreate(serial);
            Place(form, name);
            created?.Invoke(form);
        });
    }

    /// <summary>A form that breaks on its way to the screen is taken back and answers as one that couldn't be made.</summary>
    public void ShowUIForm(string name, UIFormType type, Action<UIForm>? shown, Action? failed, object? userData)
    {
        var isAnswered = false;
        CreateUIForm(name, type, form => Try(form, () => form.OnInit(form.UIGroup, () => Try(form, () => Show(form)), userData)), failed);

        void Show(UIForm form)
        {
            Visits.Note(form);
            form.OnShowInit();
            form.Active = true;
            form.UIGroup?.Refresh(false);
            form.OnShow(shownForm =>
            {
                isAnswered = true;
                shown?.Invoke(shownForm);
            }, userData);
        }

        void Try(UIForm form, Action step)
        {
            try
            {
                step();
            }
            catch (Exception exception)
            {
                Log.Error($"form {name} can't be shown", exception);
                if (isAnswered) return;
                isAnswered = true;
                EngineUtility.InvokeSafely(() => HideUIForm(form, null, null));
                failed?.Invoke();
            }
        }
    }

    public void HideUIForm(string name, Action? hidden, object? userData)
    {
        if (GetUIForm(name) is { } form) HideUIForm(form, hidden, userData);
        else hidden?.Invoke();
    }

    public void HideUIForm(UIForm? form, Action? hidden, object? userData)
    {
        if (form == null || form.UIType == UIFormType.FuzzyBoundaryUI) return;
        if (recycled.Contains(form))
        {
            form.Active = false;
            return;
        }
        if (form.UIGroup is not { } group)
        {
            form.Active = false;
            EngineUtility.InvokeSafely(form.OnRelease);
            hidden?.Invoke();
            return;
        }
        List<Action> afterHide = [];
        if (!hiding.TryAdd(form.UIFormName, afterHide))
        {
            hidden?.Invoke();
            return;
        }
        try
        {
            TakeAway(form, group, hidden, userData);
        }
        finally
        {
            hiding.Remove(form.UIFormName);
        }
        foreach (var request in afterHide) request();
    }

    /// <summary>A form that fails in this leaves all the same, and whoever waits for it goes on: it must not hold up the game.</summary>
    void TakeAway(UIForm form, UIGroup group, Action? hidden, object? userData)
    {
        var hasFailed = false;
        Try(form.OnResume);
        Try(form.OnReset);
        Try(() => form.OnHide(Answer, userData));
        Try(form.OnRelease);
        if (hasFailed)
        {
            form.EndHide();
            Try(Answer);
        }
        form.Active = false;
        group.RemoveUIForm(form);
        group.Refresh(true);
        if (!recycled.Contains(form)) recycled.AddLast(form);

        void Answer()
        {
            var waiting = hidden;
            hidden = null;
            waiting?.Invoke();
        }

        void Try(Action hook)
        {
            try
            {
                hook();
            }
            catch (Exception exception)
            {
                hasFailed = true;
                Log.Error($"form {form.UIFormName} can't be hidden properly", exception);
            }
        }
    }

    /// <summary>All but the named ones.</summary>
    public void HideAllUIForm(IReadOnlyCollection<string>? keptNames)
    {
        foreach (var form in GetAllLoadedUIForms())
        {
            if (keptNames == null || !keptNames.Contains(form.UIFormName)) HideUIForm(form, null, null);
        }
    }

    public void HideAllUIForm(IReadOnlyCollection<UIForm>? kept)
    {
        foreach (var form in GetAllLoadedUIForms())
        {
            if (kept == null || !kept.Contains(form)) HideUIForm(form, null, null);
        }
    }

    /// <summary>Hides all but the listed forms and destroys every hidden one that isn't listed.</summary>
    public void ReleaseAllUIForm(IReadOnlyCollection<UIForm>? kept)
    {
        HideAllUIForm(kept);
        foreach (var form in recycled.ToArray())
        {
            if (kept?.Contains(form) != false) continue;
            recycled.Remove(form);
            form.Destroy();
        }
    }

    /// <summary>Takes a shown form away and destroys it, instead of keeping it for its next show.</summary>
    public void ReleaseUIForm(UIForm? form)
    {
        if (form == null || form.UIType == UIFormType.FuzzyBoundaryUI || recycled.Contains(form)) return;
        EngineUtility.InvokeSafely(form.OnReset);
        EngineUtility.InvokeSafely(form.OnRelease);
        if (form.UIGroup is { } group && group.RemoveUIForm(form)) group.Refresh(true);
        Destroy(form);
    }

    /// <summary>
    /// Shows every held form anew, because another player has signed in. The oldest first, so that each comes to lie where it was.
    /// </summary>
    public void RefreshAllUIByLogin()
    {
        foreach (var form in GetAllLoadedUIForms().Reverse())
        {
            var name = form.UIFormName;
            var waitsUnseen = form is { UIType: UIFormType.BgUI, Active: false };
            HideUIForm(form, null, null);
            if (form is GuideMenu or WeakHintMenu) continue; // what they spoke of is over
            ShowUIForm(name, UIFormType.None, waitsUnseen ? shown => shown.OnHide() : null, null, null);
        }
    }

    public void OnReset()
    {
        foreach (var group in groupsInOrder) group.OnReset();
    }

    public void Update(float elapseSeconds, float realElapseSeconds)
    {
        ReleaseOne();
        for (var i = 0; i < groupsInOrder.Count; i++) groupsInOrder[i].OnUpdate(elapseSeconds, realElapseSeconds);
    }

    /// <summary>One hidden form at a time, the one that has waited longest.</summary>
    void ReleaseOne()
    {
        if (recycled.Count == 0) return;
        if (recycleTimer <= AutoReleaseInterval)
        {
            recycleTimer += TimerStep;
            return;
        }
        recycleTimer = 0;
        if (recycled.FirstOrDefault(form => form.IsDestroyed || form.IsAutoRelease) is not { } oldest) return;
        recycled.Remove(oldest);
        if (!oldest.IsDestroyed) Destroy(oldest);
    }

    static void Destroy(UIForm form)
    {
        form.Clear();
        form.Destroy();
    }

    UIForm? Reuse(string name)
    {
        if (GetUIForm(name) is { } held) return held;
        if (recycled.FirstOrDefault(form => form.UIFormName == name && !form.IsDestroyed) is not { } waiting) return null;
        EngineUtility.InvokeSafely(waiting.OnResume);
        recycled.Remove(waiting);
        return waiting;
    }

    static UIForm? Make(string name)
    {
        try
        {
            if (FormCatalog.Instance.Create(name) is not { } form) return null;
            form.Active = false;
            form.OnCreated();
            return form;
        }
        catch (Exception exception)
        {
            Log.Error($"form {name} can't be made", exception);
            return null;
        }
    }

    /// <summary>Into the group of the form's own kind.</summary>
    void Place(UIForm form, string name)
    {
        var group = groups.GetValueOrDefault(form.UIType.ToString());
        form.SetUIFormName(name);
        form.SetGroup(group);
        if (group == null) return;
        if (form.Parent != group) group.Add(form);
        group.AddUIForm(form);
    }
}
