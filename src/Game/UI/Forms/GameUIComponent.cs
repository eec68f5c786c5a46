using System.Diagnostics;

namespace Velmora.Game.UI;

/// <summary>Every feature opens, finds and closes its forms here, by name: <see cref="UIManager"/> does it.</summary>
[StackTraceHidden]
public sealed class GameUIComponent : UIManager
{
    readonly BackKey backKey;
    bool isBoundaryShown;

    public GameUIComponent()
    {
        // from the back of the screen to its front; the boundary finds its own place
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

    /// <summary>
    /// Languages that are read from the right exchange left and right on every screen; its pictures and texts keep their faces.
    /// </summary>
    public void SetReadFromRight(bool isFromRight)
    {
        foreach (var group in GetAllUIGroups()) group.ScaleX = isFromRight ? -1 : 1;
    }

    /// <summary>Another player has signed in: every screen shows their world.</summary>
    public void RefreshUIByFirebaseLogin() => RefreshAllUIByLogin();

    /// <summary>Starts the interface.</summary>
    public void OnInit()
    {
        OnReset();
        ShowBoundaryIfWide();
        Stage.Current.Resized -= ShowBoundaryIfWide;
        Stage.Current.Resized += ShowBoundaryIfWide;
        ShowUIForm("GlobalMaskPanel", _ =>
        {
            HideUIForm("GlobalMaskPanel");
            GameManager.Process.SetProcessCallBack(() => ShowUIForm("GlobalMaskPanel"), () => HideUIForm("GlobalMaskPanel"));
        });
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        base.Update(elapseSeconds, realElapseSeconds);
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
