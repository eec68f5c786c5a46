namespace Velmora.Game.UI;

/// <summary>The kind of a form, and the name of the group it belongs to.</summary>
public enum UIFormType
{
    BgUI,
    TopUI,
    BottomUI,
    LeftUI,
    RightUI,

    /// <summary>Full-screen forms; the newest covers the others.</summary>
    CenterUI,
    GeneralUI,

    /// <summary>Popups; the newest covers the others.</summary>
    PopupUI,
    Area1,

    /// <summary>No group: the form itself says where it belongs.</summary>
    None,
    GuideUI,
    EditorUI,

    /// <summary>The strips beside a wide canvas: never hidden, never released.</summary>
    FuzzyBoundaryUI,

    /// <summary>A form inside another form.</summary>
    ChildUI,
}

/// <summary>Static: all forms are visible side by side. Dynamic: the newest covers the others.</summary>
public enum UIGroupType { Static, Dynamic }
