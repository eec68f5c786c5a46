/*
 * Builds the editor's form and keeps its controls in step with the draft. The draft holds the
 * level, the brush says how to draw, and the board and the palettes work on these same two
 * objects. Buttons that edit tiles go through Redraw, which applies the change, rebuilds the
 * board's view and ends in ShowTotalNum. Strokes on the board come back through its Edited
 * callback to ShowChange, which ends there too. ShowTotalNum copies the draft's state into the
 * controls, so the draft is what counts and the controls only show it.
 */
namespace Velmora.Game.Puzzle;

/// <summary>
/// The level editor. It opens the player's current level, and leaving a level saves it if it was changed.
/// Levels tells how they are opened, saved and tried; Keys what the keyboard does.
/// </summary>
public sealed partial class DavoZuzad_LevelTypePanel : CenterForm, ICustomOnEscapeBtnClicked
{
    const string Help =
        "Left button draws, right one removes, wheel or PgUp and PgDn change the layer. Arrows shift the layer, with Shift all of them. "
            + "Tab: draw or move. V: look. F5: play, F2: back. Ctrl+Z, Ctrl+Y, Ctrl+S.";

    /// <summary>
    /// Both are taken from a static Current, not created here. Whatever changes them elsewhere
    /// appears in this form only after board.Refresh and ShowTotalNum.
    /// </summary>
    readonly LevelDraft draft = LevelDraft.Current;
    readonly LevelBrush brush = LevelBrush.Current;
    readonly DraftBoard board;
    readonly LevelPalettes palettes;
    readonly NumberField levelNum;
    readonly CandyDropdown hardType;
    readonly RichText layerNum, totalTileNum, unmatchedNum, pointed, message;

    /// <summary>
    /// The fields for the controls are assigned while the tree is being built. ShowTotalNum writes
    /// to nearly all of them, so it can't run before the constructor is through. Y runs upward: the
    /// bar at 908 is the top one, the help text at -870 the lowest line.
    /// </summary>
    public DavoZuzad_LevelTypePanel()
    {
        board = new DraftBoard(draft, brush) { Name = "TileMap_Point", Y = 288, Edited = ShowChange, Pointed = ShowPointed };
        Children =
        [
            new Shape { Stretch = true, Colors = [DeveloperLook.Paper.WithAlpha(255)], TakesTaps = true },
            Bar(908,
                Button(150, "PathBtn", DavoZuzad_LevelData.ChosenFolder, SwitchFolder),
                Button(70, "LevelTypeLeft_Btn", () => "<<", () => Init(draft.LevelIndex - 1)),
                levelNum = new NumberField(130, number => Init(number ?? draft.LevelIndex)) { Name = "LevelNum_InputField" },
                Button(70, "LevelTypeRight_Btn", () => ">>", () => Init(draft.LevelIndex + 1)),
                hardType = new CandyDropdown(250, Enum.GetNames<TileLevelHardType>())
                {
                    Name = "HardType_Dropdown", Scale = 0.76f, Switched = index => draft.TileLevelHardType = (TileLevelHardType)index,
                },
                Button(130, "SaveLevelBtn", () => "Save", () => SaveLocal()),
                Button(130, "Play", () => "Play", Play),
                Button(130, "Close", () => "Close", OnEscapeBtnClicked)),
            Bar(828,
                Button(110, "Undo", () => "Undo", () => Redraw(draft.Undo)),
                Button(110, "Redo", () => "Redo", () => Redraw(draft.Redo)),
                Button(110, "ClearLevelBtn", () => "Clear", AskToClear),
                Button(140, "LeftRightBtn", () => "Copy ↔", () => Redraw(() => draft.SetSymmetryData(upDown: false))),
                Button(140, "UpDownBtn", () => "Copy ↕", () => Redraw(() => draft.SetSymmetryData(upDown: true))),
                Switch(160, "Mirror ↔", () => draft.MirrorsLeftRight, () => draft.MirrorsLeftRight = !draft.MirrorsLeftRight),
                Switch(160, "Mirror ↕", () => draft.MirrorsUpDown, () => draft.MirrorsUpDown = !draft.MirrorsUpDown)),
            board,
            Bar(-258,
                Button(70, "LayerNumLeft_Btn", () => "-", () => RefreshLayer(draft.LayerIndex - 1)),
                layerNum = new RichText(TextLook.White, 34) { Name = "LayerNum_Text", Size = new(150, 60), FontLanguage = "en" },
                Button(70, "LayerNumRight_Btn", () => "+", () => RefreshLayer(draft.LayerIndex + 1)),
                Switch(120, "Draw", () => !brush.Moves, () => brush.Moves = false),
                Switch(120, "Move", () => brush.Moves, () => brush.Moves = true),
                Switch(150, "All below", () => brush.ThroughLayers, () => brush.ThroughLayers = !brush.ThroughLayers),
                Switch(120, "Look", () => board.ShowsPlay, () => board.ShowsPlay = !board.ShowsPlay),
                Button(120, "Judge", () => "Judge", AskJudge)),
            palettes = new LevelPalettes(draft, brush, ShowTotalNum) { Y = -480 },
            totalTileNum = new RichText(TextLook.White, 40) { Name = "TotalTileNum_Text", Position = new(-410, -736), Size = new(200, 60) },
            unmatchedNum = new RichText { Name = "UnmatchedNum_Text", FontSize = 40, Position = new(-170, -736), Size = new(240, 60) },
            pointed = Line(new(250, -736), new(540, 60), "C9A9F2"),
            message = Line(new(0, -794), new(1020, 50), "FFD77A"),
            Line(new(0, -870), new(1020, 90), "C9A9F2", Help),
        ];
    }

    /// <summary>From the map, or back from a trial. Another level in play would be lost.</summary>
    public static void Open()
    {
        // Outside the map this leaves a running trial instead. Only when there is none to leave
        // does the warning appear.
        if (GameManager.Procedure.CurrentProcedure is ProcedureMap) GameManager.UI.ShowUIForm(nameof(DavoZuzad_LevelTypePanel));
        else if (!LevelTrial.Instance.Leave()) Log.Warning("The level editor opens from the map.");
    }

    /// <summary>
    /// A span can't be kept in an object, so its nodes are copied into the row's own list.
    /// </summary>
    static Row Bar(float y, params ReadOnlySpan<Node> parts) => new() { Y = y, Spacing = 8, Children = [.. parts] };

    /// <summary>
    /// The caption is a function because some texts change: PathBtn shows the chosen folder, which
    /// SwitchFolder replaces.
    /// </summary>
    static DeveloperButton Button(float width, string name, Func<string> caption, Action act) =>
        new(caption, act) { Size = new(width, 72), Name = name };

    /// <summary>
    /// Holds no state of its own: isOn reads it from the draft, the brush or the board, and act
    /// changes it there. Draw and Move both read brush.Moves, one of them negated, so exactly one
    /// of the two is on.
    /// </summary>
    static DeveloperButton Switch(float width, string caption, Func<bool> isOn, Action act) =>
        new(caption, act) { Size = new(width, 72), IsLit = isOn };

    static RichText Line(Vector2 place, Vector2 size, string color, string text = "")
    {
        var line = DeveloperLook.Text(text, 30, color);
        (line.Position, line.Size) = (place, size);
        return line;
    }

    /// <summary>Makes a layer the current one. Those above it are out of sight.</summary>
    void RefreshLayer(int layer)
    {
        // The layer is set before the refresh, which decides by it what is visible and how bright.
        // The message stays, since changing the layer here alters no tile.
        draft.LayerIndex = layer;
        board.Refresh();
        ShowTotalNum();
    }

    void Redraw(Action change)
    {
        // The change comes first, as board and numbers are both read from the draft afterwards.
        // The message is cleared even if the change did nothing, such as an undo with nothing to
        // undo.
        change();
        board.Refresh();
        ShowChange();
    }

    /// <summary>Tells of the tile under the mouse; beside all tiles, what the two numbers mean.</summary>
    void ShowPointed(string text) =>
        pointed.Text = text != "" ? text : $"{draft.TileCount} tiles, {draft.UnmatchedCount} missing for whole triples";

    /// <summary>What was said about the level is no longer true.</summary>
    void ShowChange()
    {
        message.Text = "";
        ShowTotalNum();
    }

    /// <summary>
    /// Also the callback of the palettes, and it ends by refreshing them. Their Refresh must
    /// therefore not call back, or the two would call each other without end.
    /// </summary>
    void ShowTotalNum()
    {
        var unmatched = draft.UnmatchedCount;
        layerNum.Text = $"Layer {draft.LayerIndex}";
        totalTileNum.Text = $"总数:{draft.TileCount}";
        unmatchedNum.Text = $"未匹配数:{unmatched}";
        unmatchedNum.Look = unmatched == 0 ? TextLook.White : TextLook.Plain(Palette.Hex("FF6A6A"));
        hardType.Chosen = (int)draft.TileLevelHardType;
        // Puts the true number back when the field was left empty or held less than 1: Init then
        // stays at the current level or goes to level 1, and calls this.
        levelNum.Number = draft.LevelIndex;
        palettes.Refresh();
    }
}
