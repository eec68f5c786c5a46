/*
 * Connects the keyboard to the editor for as long as the panel is enabled. OnEnable adds two
 * handlers and OnDisable takes off the same two, so a disabled panel reacts to no key. OnKey
 * changes the draft, the brush or the board. Edits of the tiles pass through Redraw, which brings
 * the board and the numbers up to date.
 */
namespace Velmora.Game.Puzzle;

partial class DavoZuzad_LevelTypePanel
{
    protected override void OnEnable()
    {
        base.OnEnable();
        Stage.Current.Input.KeyPressed += OnKey;
        Stage.Current.Quitting += SaveAtTheEnd;
    }

    protected override void OnDisable()
    {
        Stage.Current.Input.KeyPressed -= OnKey;
        Stage.Current.Quitting -= SaveAtTheEnd;
        base.OnDisable();
    }

    void SaveAtTheEnd() => Leave();

    void OnKey(Key key)
    {
        // While a question is open, a key could change the level it asks about.
        if (question is { IsDestroyed: false }) return;
        var (shift, control) = Stage.Current.Input.Modifiers;
        switch (key)
        {
            // Shift has to be tested first: the next case takes Ctrl+Z whether Shift is held or
            // not.
            case Key.Z when control && shift: Redraw(draft.Redo); break;
            case Key.Z when control: Redraw(draft.Undo); break;
            case Key.Y when control: Redraw(draft.Redo); break;
            case Key.S when control: SaveLocal(); break;
            case Key.PageUp: RefreshLayer(draft.LayerIndex + 1); break;
            case Key.PageDown: RefreshLayer(draft.LayerIndex - 1); break;
            case Key.Left: Redraw(() => draft.Shift(-1, 0, shift)); break;
            case Key.Right: Redraw(() => draft.Shift(1, 0, shift)); break;
            case Key.Up: Redraw(() => draft.Shift(0, -1, shift)); break;
            case Key.Down: Redraw(() => draft.Shift(0, 1, shift)); break;
            case Key.Delete when board.PointedCell is { } cell: Redraw(() => draft.Remove(cell, brush.ThroughLayers)); break;
            case Key.Tab: brush.Moves = !brush.Moves; break;
            case Key.V: board.ShowsPlay = !board.ShowsPlay; break;
            case Key.F5: Play(); break;
        }
    }
}
