/*
 * Keeps the typed text together with a caret and a selection, and shows them through four child
 * nodes. Typing, pasting and erasing end in Replace, which alone raises TextChanged; keys and
 * pointer that only move the caret go through MoveTo. Both finish in Show, which brings the child
 * nodes in line with the fields, so code that changes text, caret or selectedFrom has to call it
 * afterwards. Places in the text are string indexes, but steps and limits go by whole text
 * elements, so an emoji of several chars is never cut in two.
 */
using System.Globalization;

namespace Velmora.Engine;

/// <summary>One line that the player types: caret, selection, clipboard. Long text shrinks, so that all of it stays in sight.</summary>
public class TextField : Node, IPressable, IDraggable, ITextTarget
{
    const float BlinkSeconds = 0.5f;

    readonly RichText line, hint;
    readonly Shape caretLine, highlight;
    string text = "";
    /// <summary>
    /// Both lie between 0 and text.Length. The selection spans the two in either order, with
    /// selectedFrom as the end that stays put; equal values mean nothing is selected.
    /// </summary>
    int caret, selectedFrom;
    double typedAt;

    public TextField(TextLook look, float fontSize = 50, TextLook? hintLook = null)
    {
        TakesTaps = KeepsSides = true;
        Children =
        [
            highlight = new Shape(0, fontSize * 1.2f, new SKColor(0x2F, 0x8E, 0xF0, 90)) { Radius = 6, Active = false },
            hint = new RichText(hintLook ?? look, fontSize) { Stretch = true, Wrap = false },
            line = new RichText(look, fontSize) { Stretch = true, Wrap = false, HasTags = false },
            caretLine = new Shape(4, fontSize * 1.1f, look.HasOutline ? look.Edge : look.Top) { Radius = 2, Active = false },
        ];
    }

    /// <summary>The player changed the text.</summary>
    public Action<string>? TextChanged { get; set; }

    /// <summary>Enter was pressed.</summary>
    public Action<string>? Submitted { get; set; }

    /// <summary>The typing is over: something else was tapped, or the field lost the focus in another way.</summary>
    public Action<string>? Left { get; set; }

    /// <summary>In letters as a reader counts them; 0 is no limit.</summary>
    public int MaxLength { get; set; }

    /// <summary>Shown while the field is empty.</summary>
    public string Hint { get => hint.Text; set => hint.Text = value; }

    /// <summary>Null: where the language begins to read.</summary>
    public TextAlign? Align { get; init; }

    public string Text
    {
        get => text;
        // Doesn't raise TextChanged, which is kept for the player's edits.
        set
        {
            text = Shortened(value, MaxLength);
            caret = selectedFrom = text.Length;
            Show();
        }
    }

    public string SelectedText => text[SelectionStart..SelectionEnd];

    public bool HasFocus => Stage.Current.Input.Focus == this;

    public void Focus()
    {
        Stage.Current.Input.Focus = this;
        Show();
    }

    public void OnText(string typed)
    {
        var clean = string.Concat(typed.Where(c => !char.IsControl(c)));
        // The selection is about to be replaced, so its letters count as free: with a limit of 10,
        // 8 letters and 3 of them selected, 5 may come in.
        var room = MaxLength == 0 ? int.MaxValue : MaxLength - LengthOf(text) + LengthOf(SelectedText);
        // No room has to become an empty string here, because Shortened takes 0 as no limit.
        Replace(room <= 0 ? "" : Shortened(clean, room == int.MaxValue ? 0 : room));
    }

    public void OnKey(Key key, bool shift, bool control)
    {
        switch (key)
        {
            // Without shift, an existing selection collapses to its edge instead of the caret
            // moving a letter.
            case Key.Left: MoveTo(HasSelection && !shift ? SelectionStart : Before(caret), shift); break;
            case Key.Right: MoveTo(HasSelection && !shift ? SelectionEnd : After(caret), shift); break;
            case Key.Home or Key.Up: MoveTo(0, shift); break;
            case Key.End or Key.Down: MoveTo(text.Length, shift); break;
            case Key.Backspace: Erase(Before(caret)); break;
            case Key.Delete: Erase(After(caret)); break;
            case Key.A when control:
                MoveTo(0, false);
                MoveTo(text.Length, true);
                break;
            case Key.C when control: Copy(); break;
            case Key.X when control:
                if (Copy()) Replace("");
                break;
            case Key.V when control: OnText(Stage.Current.Desktop.Clipboard); break;
            case Key.Enter: Submitted?.Invoke(text); break;
        }
    }

    public void OnFocusLost()
    {
        selectedFrom = caret;
        Show();
        Left?.Invoke(text);
    }

    public void OnPress(Pointer pointer)
    {
        Focus();
        MoveTo(CharacterAt(pointer), false);
    }

    /// <summary>
    /// The press before has set selectedFrom, so dragging stretches the selection from there.
    /// </summary>
    public void OnDrag(Pointer pointer) => MoveTo(CharacterAt(pointer), true);

    protected override void OnEnable()
    {
        line.Align = hint.Align = Align ?? (FontBook.Current.IsReadFromRight ? TextAlign.Right : TextAlign.Left);
        Show();
    }

    protected override void OnUpdate()
    {
        // Even counts show the caret: 0.3 s after the last Show gives 0, visible; 0.7 s gives 1,
        // hidden.
        var blinks = (int)((Stage.Current.Clock.UnscaledTime - typedAt) / BlinkSeconds);
        caretLine.Active = HasFocus && !HasSelection && blinks % 2 == 0;
    }

    protected override void OnResized() => Show();

    bool HasSelection => selectedFrom != caret;

    int SelectionStart => Math.Min(selectedFrom, caret);

    int SelectionEnd => Math.Max(selectedFrom, caret);

    void MoveTo(int place, bool selecting)
    {
        caret = place;
        if (!selecting) selectedFrom = place;
        Show();
    }

    /// <summary>
    /// With nothing selected, it selects up to the given place and removes that. At either end of
    /// the text that place equals the caret, so nothing happens.
    /// </summary>
    void Erase(int to)
    {
        if (!HasSelection) selectedFrom = to;
        if (HasSelection) Replace("");
    }

    void Replace(string with)
    {
        if (with.Length == 0 && !HasSelection) return;
        // Kept because the selection's edges are worked out from caret and selectedFrom, which are
        // overwritten below.
        var start = SelectionStart;
        text = text[..start] + with + text[SelectionEnd..];
        caret = selectedFrom = start + with.Length;
        Show();
        // Comes last, so that a handler finds text, caret and display already up to date.
        TextChanged?.Invoke(text);
    }

    /// <summary>
    /// False when nothing is selected; the clipboard then keeps what it had.
    /// </summary>
    bool Copy()
    {
        if (HasSelection) Stage.Current.Desktop.Clipboard = SelectedText;
        return HasSelection;
    }

    void Show()
    {
        // the first size is set before there are children
        if (caretLine == null) return;
        // Comes before the CaretAt calls, as caret and selection are indexes into the new text.
        line.Text = text;
        hint.Active = text.Length == 0;
        typedAt = Stage.Current.Clock.UnscaledTime;
        caretLine.X = hint.Active ? hint.CaretAt(0) : line.CaretAt(caret); // before the hint, not in its middle
        highlight.Active = HasSelection;
        float from = line.CaretAt(SelectionStart), to = line.CaretAt(SelectionEnd);
        highlight.X = (from + to) / 2;
        highlight.Width = Math.Abs(to - from);
    }

    int CharacterAt(Pointer pointer)
    {
        var x = FromCanvas(pointer.Position).X - BoxCenter.X;
        // Compares every letter boundary with the pointer, starting from 0, which is also the
        // answer for an empty text; on a tie the earlier one stays.
        var nearest = 0;
        for (var i = 0; i < text.Length;)
        {
            i = After(i);
            if (Math.Abs(line.CaretAt(i) - x) < Math.Abs(line.CaretAt(nearest) - x)) nearest = i;
        }
        return nearest;
    }

    int After(int place) => place >= text.Length ? place : place + StringInfo.GetNextTextElementLength(text, place);

    int Before(int place)
    {
        // Walks from the start, since After only steps forward, and keeps the last boundary short
        // of the place: in "abc", 2 gives 1, and 0 stays 0.
        var before = 0;
        for (var i = 0; i < place; i = After(i)) before = i;
        return before;
    }

    static int LengthOf(string value) => new StringInfo(value).LengthInTextElements;

    static string Shortened(string value, int length) =>
        length <= 0 || LengthOf(value) <= length ? value : new StringInfo(value).SubstringByTextElements(0, length);
}
