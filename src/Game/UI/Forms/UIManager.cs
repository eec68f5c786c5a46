using System.Diagnostics;

namespace Velmora.Game.UI;

/// <summary>
/// Shows, hides, keeps and lets go of forms by name. A form is made when it is first asked for; hidden, it waits
/// to be shown again and is destroyed when nobody has asked for it in a while.
/// </summary>
[StackTraceHidden]
public abstract class UIManager : FrameworkComponent
{
    const float TimerStep = 0.02f;

    readonly Dictionary<string, UIGroup> groups = [];
    readonly List<UIGroup> groupsInOrder = [];
    readonly HashSet<string> loading = [];
    readonly LinkedList<UIForm> recycled = new();
    readonly Dusk dusk = new();

    /// <summary>The forms in the middle of their hide, each with what has asked for it again meanwhile.</summary>
    readonly Dictionary<string, List<Action>> hiding = [];

    int serialId;
    float recycleTimer;

    /// <summary>How long the timer between two releases runs.</summary>
    public float AutoReleaseInterval { get; set; } = 5;

    public bool IsAsyncLoading { get; private set; }

    public int UIGroupCount => groupsInOrder.Count;

    /// <summary>False when a group of that name is here already.</summary>
    public bool AddUIGroup(UIGroup group)
    {
        if (!groups.TryAdd(group.GroupName, group)) return false;
        groupsInOrder.Add(group);
        return true;
    }

    public UIGroup? GetUIGroup(UIFormType type) => GetUIGroup(type.ToString());

    public UIGroup? GetUIGroup(string groupName) =>
        groupName == "" ? throw new ArgumentException("UI group name is invalid.") : groups.GetValueOrDefault(groupName);

    public IReadOnlyList<UIGroup> GetAllUIGroups() => groupsInOrder;

    public bool IsHasFormInGroup(string groupName) => GetUIGroup(groupName)?.CurrentUIForm is { ActiveInTree: true };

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

    /// <summary>The held form of that class, by its name.</summary>
    public T? GetUIForm<T>() where T : UIForm => GetUIForm(typeof(T).Name) as T;

    public bool HasUIForm(string name) => GetUIForm(name) != null;

    /// <summary>Registration order of the groups, newest first within each.</summary>
    public UIForm[] GetAllLoadedUIForms() => [.. groupsInOrder.SelectMany(group => group.GetAllUIForms())];

    public bool IsLoadingUIForm(string name) =>
        name == "" ? throw new ArgumentException("UI form name is invalid.") : loading.Contains(name);

    /// <summary>
    /// Finds or makes a form and puts it into its group, without initialising it. A form still being made is not asked for twice.
    /// </summary>
    public void CreateUIForm(string name, Action<UIForm>? createSuccessAction = null, Action? createFailAction = null)
    {
        if (name == "" || loading.Contains(name)) return;
        if (hiding.TryGetValue(name, out var afterHide))
        {
            afterHide.Add(() => CreateUIForm(name, createSuccessAction, createFailAction));
            return;
        }
        if (Reuse(name) is { } known)
        {
            EngineUtility.InvokeSafely(known.OnReset);
            EngineUtility.InvokeSafely(known.OnRelease);
            Place(known, name);
            createSuccessAction?.Invoke(known);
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
                createFailAction?.Invoke();
                return;
            }
            form.OnCreate(serial);
            Place(form, name);
            createSuccessAction?.Invoke(form);
        });
    }

    /// <summary>
    /// The form goes into the group of its own kind. One that breaks on its way to the screen is taken back and answers as one that
    /// couldn't be made.
    /// </summary>
    public void ShowUIForm(string name, Action<UIForm>? showSuccessAction = null, Action? showFailAction = null, object? userData = null)
    {
        var isAnswered = false;
        Stage.Current.HoldsPicture = true;
        CreateUIForm(name, form => Try(form, () => form.OnInit(form.UIGroup, () => Try(form, () => Show(form)), userData)), showFailAction);

        void Show(UIForm form)
        {
            Visits.Note(form);
            form.OnShowInit();
            form.Active = true;
            form.UIGroup?.Refresh(false);
            dusk.GiveWay(form);
            form.OnShow(shownForm =>
            {
                isAnswered = true;
                showSuccessAction?.Invoke(shownForm);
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
                EngineUtility.InvokeSafely(() => HideUIForm(form));
                showFailAction?.Invoke();
            }
        }
    }

    /// <param name="uiFormType">Where it is loaded; it is shown in the group of its own kind.</param>
    public void ShowUIForm(
        string name, UIFormType uiFormType, Action<UIForm>? showSuccessAction = null, Action? showFailAction = null,
        object? userData = null) =>
        ShowUIForm(name, showSuccessAction, showFailAction, userData);

    /// <param name="uiFormType">As above.</param>
    public void CreateUIForm(
        string name, UIFormType uiFormType, Action<UIForm>? createSuccessAction = null, Action? createFailAction = null) =>
        CreateUIForm(name, createSuccessAction, createFailAction);

    public void HideUIForm(string name, Action? onHideComplete = null, object? userData = null)
    {
        if (GetUIForm(name) is { } form) HideUIForm(form, onHideComplete, userData);
        else onHideComplete?.Invoke();
    }

    public void HideUIForm(UIForm? form, Action? onHideComplete = null, object? userData = null)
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
            onHideComplete?.Invoke();
            return;
        }
        List<Action> afterHide = [];
        if (!hiding.TryAdd(form.UIFormName, afterHide))
        {
            onHideComplete?.Invoke();
            return;
        }
        try
        {
            TakeAway(form, group, onHideComplete, userData);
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
        var dark = Dusk.After(form);
        Stage.Current.HoldsPicture = true;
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
        dusk.Fall(dark, group);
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
    public void HideAllUIForm(IReadOnlyCollection<string>? keptNames = null)
    {
        foreach (var form in GetAllLoadedUIForms())
        {
            if (keptNames == null || !keptNames.Contains(form.UIFormName)) HideUIForm(form);
        }
    }

    public void HideAllUIForm(IReadOnlyCollection<UIForm>? kept)
    {
        foreach (var form in GetAllLoadedUIForms())
        {
            if (kept == null || !kept.Contains(form)) HideUIForm(form);
        }
    }

    /// <summary>Hides all but the listed forms and destroys every hidden one that isn't listed.</summary>
    public void ReleaseAllUIForm(IReadOnlyCollection<UIForm>? kept = null)
    {
        HideAllUIForm(kept);
        foreach (var form in recycled.ToArray())
        {
            if (kept?.Contains(form) != false) continue;
            recycled.Remove(form);
            form.Destroy();
        }
        StartGarbageCollection();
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
            HideUIForm(form);
            if (form is GuideMenu or WeakHintMenu) continue; // what they spoke of is over
            ShowUIForm(name, waitsUnseen ? shown => shown.OnHide() : null);
        }
    }

    public void OnReset()
    {
        foreach (var group in groupsInOrder) group.OnReset();
    }

    /// <summary>Between two large screens, where a pause isn't felt.</summary>
    public void StartGarbageCollection() => GC.Collect(2, GCCollectionMode.Optimized, blocking: false);

    public void StartUnloadingUnusedAssets() => StartGarbageCollection();

    public override void Update(float elapseSeconds, float realElapseSeconds)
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
