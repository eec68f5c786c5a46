namespace Velmora.Engine;

/// <summary>The one finger, or the mouse. Places are on the canvas: origin in its middle, y up.</summary>
public sealed class Pointer
{
    public Vector2 Position { get; internal set; }

    /// <summary>The way since the last event.</summary>
    public Vector2 Delta { get; internal set; }

    public Vector2 PressedAt { get; internal set; }

    public bool IsDown { get; internal set; }

    /// <summary>Has moved far enough that this is no tap any more.</summary>
    public bool IsDragging { get; internal set; }
}

/// <summary>Something that can be pressed. A click is a press and a release over the same node.</summary>
public interface IPressable
{
    void OnPress(Pointer pointer) { }

    void OnRelease(Pointer pointer) { }

    void OnClick(Pointer pointer) { }
}

public interface IDraggable
{
    /// <summary>A finger comes down on it. True: the touch was for this alone, and presses nothing.</summary>
    bool OnTouch(Pointer pointer) => false;

    void OnDragStart(Pointer pointer) { }

    void OnDrag(Pointer pointer);

    void OnDragEnd(Pointer pointer) { }
}

/// <summary>
/// Hears of the mouse's right button: the press, every move while it is held, and the release. No finger has one, so no player needs it.
/// </summary>
public interface IRightPressable
{
    void OnRightPress(Pointer pointer);

    void OnRightDrag(Pointer pointer) { }

    void OnRightRelease(Pointer pointer) { }
}

/// <summary>Takes turns of the mouse wheel; positive is up.</summary>
public interface IScrollable
{
    void OnScroll(float turns);
}

public enum Key
{
    Escape, Enter, Backspace, Delete, Left, Right, Up, Down, Home, End, PageUp, PageDown, Tab,
    A, C, Q, S, V, X, Y, Z,
    F1, F2, F3, F4, F5, F12,
}

/// <summary>Something that typed text and keys go to while it has the focus.</summary>
public interface ITextTarget
{
    void OnText(string text);

    void OnKey(Key key, bool shift, bool control);

    void OnFocusLost();
}
