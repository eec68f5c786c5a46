using System.Diagnostics;

namespace Velmora.Game.UI;

/// <summary>Every feature opens, finds and closes its forms here, by name.</summary>
[StackTraceHidden]
public sealed partial class GameUIComponent : FrameworkComponent
{
    readonly UIManager manager = new();
    readonly BackKey backKey;
    bool isBoundaryShown;

    public GameUIComponent()
    {
        // from the back of the screen to its front; above the boundary stand only the developers' tools and the mask
        foreach (var name in new[]
        {
            "BgUI", "GeneralUI", "CenterUI", "Area1", "Area2", "Area3", "Area4", "Area5", "SliderUI", "BottomUI", "LeftUI", "RightUI",
            "TopUI", "PopupUI", "GuideUI", "FuzzyBoundaryUI", "EditorUI",
        })
        {
            var type = name is "CenterUI" or "PopupUI" or "GuideUI" ? UIGroupType.Dynamic : UIGroupType.Static;
            var group = name is "LeftUI" or "RightUI"
                ? new ColumnGroup(Enum.Parse<UIFormType>(name))
                : new UIGroup(name, type) { KeepsSides = name is "BgUI" or "GeneralUI" or "EditorUI" }; // scenes and tools
            AddUIGroup(Stage.Current.Root.Add(group));
        }
        backKey = new(this);
        _ = Aim.Current; // from now on it says which taps count
    }

    public float AutoReleaseInterval { get => manager.AutoReleaseInterval; set => manager.AutoReleaseInterval = value; }

    public bool IsAsyncLoading => manager.IsAsyncLoading;

    public int UIGroupCount => manager.Groups.Count;

    /// <summary>The usual call: the form goes into the group of its own kind.</summary>
    public void ShowUIForm(string name, Action<UIForm>? showSuccessAction = null, Action? showFailAction = null, object? userData = null) =>
        manager.ShowUIForm(name, UIFormType.None, showSuccessAction, showFailAction, userData);

    public void ShowUIForm(
        string name, UIFormType uiFormType, Action<UIForm>? showSuccessAction = null, Action? showFailAction = null,
        object? userData = null) =>
        manager.ShowUIForm(name, uiFormType, showSuccessAction, showFailAction, userData);

    public void CreateUIForm(
        string name, UIFormType uiFormType, Action<UIForm>? createSuccessAction = null, Action? createFailAction = null) =>
        manager.CreateUIForm(name, uiFormType, createSuccessAction, createFailAction);

    public void HideUIForm(string name, Action? onHideComplete = null, object? userData = null) =>
        manager.HideUIForm(name, onHideComplete, userData);

    public void HideUIForm(UIForm? form, Action? onHideComplete = null, object? userData = null) =>
        manager.HideUIForm(form, onHideComplete, userData);

    public void HideAllUIForm(IReadOnlyCollection<string>? keptNames = null) => manager.HideAllUIForm(keptNames);

    public void HideAllUIForm(IReadOnlyCollection<UIForm>? kept) => manager.HideAllUIForm(kept);

    public void ReleaseUIForm(UIForm? form) => manager.ReleaseUIForm(form);

    public void ReleaseAllUIForm(IReadOnlyCollection<UIForm>? kept = null)
    {
        manager.ReleaseAllUIForm(kept);
        StartGarbageCollection();
    }

    public UIForm? GetUIForm(string name) => manager.GetUIForm(name);

    /// <summary>The held form of that class, by its name.</summary>
    public T? GetUIForm<T>() where T : UIForm => manager.GetUIForm(typeof(T).Name) as T;

    public bool HasUIForm(string name) => manager.GetUIForm(name) != null;

    public bool IsLoadingUIForm(string name) => manager.IsLoadingUIForm(name);

    public UIGroup? GetUIGroup(UIFormType type) => manager.GetUIGroup(type.ToString());

    public UIGroup? GetUIGroup(string groupName) => manager.GetUIGroup(groupName);

    public IReadOnlyList<UIGroup> GetAllUIGroups() => manager.Groups;

    public UIForm[] GetAllLoadedUIForms() => manager.GetAllLoadedUIForms();

    public bool AddUIGroup(UIGroup group) => manager.AddUIGroup(group);

    public bool IsHasFormInGroup(string groupName) => manager.GetUIGroup(groupName)?.CurrentUIForm is { ActiveInTree: true };

    /// <summary>
    /// Languages that are read from the right exchange left and right on every screen; its pictures and texts keep their faces.
    /// </summary>
    public void SetReadFromRight(bool isFromRight)
    {
        foreach (var group in manager.Groups) group.ScaleX = isFromRight ? -1 : 1;
    }

    /// <summary>Another player has signed in: every screen shows their world.</summary>
    public void RefreshUIByFirebaseLogin() => manager.RefreshAllUIByLogin();

    /// <summary>Starts the interface.</summary>
    public void OnInit()
    {
        manager.OnReset();
        ShowBoundaryIfWide();
        Stage.Current.Resized -= ShowBoundaryIfWide;
        Stage.Current.Resized += ShowBoundaryIfWide;
        ShowUIForm("GlobalMaskPanel", _ =>
        {
            HideUIForm("GlobalMaskPanel");
            GameManager.Process.SetProcessCallBack(() => ShowUIForm("GlobalMaskPanel"), () => HideUIForm("GlobalMaskPanel"));
        });
    }

    public void OnReset() => manager.OnReset();

    /// <summary>Between two large screens, where a pause isn't felt.</summary>
    public void StartGarbageCollection() => GC.Collect(2, GCCollectionMode.Optimized, blocking: false);

    public void StartUnloadingUnusedAssets() => StartGarbageCollection();

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        manager.Update(elapseSeconds, realElapseSeconds);
        if (Stage.Current.Input.BackPressed) backKey.Press();
    }

    /// <summary>Once the window is wider than the canvas the strips come, and stay: in a narrower one they have no width.</summary>
    void ShowBoundaryIfWide()
    {
        if (isBoundaryShown || Stage.Current.VisibleSize.X <= Stage.CanvasWidth) return;
        isBoundaryShown = true;
        ShowUIForm("FuzzyBoundary");
    }
}
