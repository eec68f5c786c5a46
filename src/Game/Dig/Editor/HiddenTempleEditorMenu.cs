/*
 * Lets a developer compose a DigDraft by hand on a live board. The number fields, the arrows and
 * the presses on squares change the draft, and RefreshDigBoard then writes its numbers back to the
 * fields and builds the board anew from it. Draft and selected are the state to look after;
 * palette and board are only views of them, thrown away and remade. Select must run after a change
 * of stage, because the palette is built from the draft's stage.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Dig;

/// <summary>
/// For developers: lays gems and hard squares out on a real board. The left button puts down, the right one takes away.
/// It is a sketch pad, and neither loads nor saves.
/// </summary>
public sealed class HiddenTempleEditorMenu : CenterForm
{
    /// <summary>In place of a gem's id: the hard square is chosen.</summary>
    const int DoubleBlock = -1;

    readonly NumberField levelInput, stageInput, rowInput, colInput;
    readonly Node palette = new() { Y = 330 }, boardRoot = new() { Y = -400, KeepsSides = true };
    /// <summary>
    /// A gem's id, DoubleBlock for the hard square, or 0 when nothing is chosen.
    /// </summary>
    int selected;

    /// <summary>
    /// Rows and columns share SetSide, since a draft has a single side: typing in either field
    /// changes both. The arrows read Draft when clicked, so they keep working after it has been
    /// replaced.
    /// </summary>
    public HiddenTempleEditorMenu() => Children =
    [
        Scenes.Show("Dig[Yard]"),
        new StoneTitle("Dig editor") { Y = 850 },
        new CloseButton { Position = new(456, 850), Clicked = HideSelf },
        new CandyButton(96, 96, Skin.Blue, "<")
        {
            Name = "Previous", Position = new(-440, 670), Clicked = () => SetLevel(Draft.LevelId - 1),
        },
        levelInput = new("Level", SetLevel) { Position = new(-260, 670) },
        new CandyButton(96, 96, Skin.Blue, ">") { Name = "Next", Position = new(-80, 670), Clicked = () => SetLevel(Draft.LevelId + 1) },
        new CandyButton(300, 104, Skin.Green, "Save") { Name = "Save", Position = new(320, 670), Usable = false },
        stageInput = new("Stage", SetStage) { Position = new(-260, 520) },
        rowInput = new("Rows", SetSide) { Position = new(30, 520) },
        colInput = new("Columns", SetSide) { Position = new(320, 520) },
        palette,
        boardRoot,
    ];

    public DigDraft Draft { get; private set; } = new();

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Each opening starts from an empty draft of 5 by 5. It has to exist before Select, which
        // reads its stage.
        Draft = new() { Side = 5 };
        Select(0);
        RefreshDigBoard();
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>
    /// Another level gets a new draft that keeps the stage but has side 0 until a size is entered.
    /// A number below 1 changes nothing, and the refresh puts the real one back: typing 0 on level
    /// 3 shows 3 again.
    /// </summary>
    void SetLevel(int id)
    {
        if (id >= 1 && id != Draft.LevelId)
        {
            Draft = new() { Stage = Draft.Stage, LevelId = id };
            Select(0);
        }
        RefreshDigBoard();
    }

    void SetStage(int stage)
    {
        if (stage >= 1 && stage != Draft.Stage)
        {
            // Level and side survive a change of stage, but the gems are cleared, because the
            // palette offers gems by stage.
            Draft.Stage = stage;
            Draft.Clear();
            Select(0);
        }
        RefreshDigBoard();
    }

    void SetSide(int side)
    {
        // Gems and hard squares already laid stay in the draft when the side changes, even if they
        // now lie outside it.
        if (side is >= 1 and <= DigStage.LongestSide) Draft.Side = side;
        RefreshDigBoard();
    }

    /// <summary>Shows the stage's gems and the hard square, all dimmed but the chosen one.</summary>
    void Select(int id)
    {
        selected = id;
        palette.DestroyChildren();
        foreach (var gem in DigRun.Gems.Where(gem => gem.Stage == Draft.Stage))
            AddSlot($"GemSlot_{gem.Id}", gem.Id, new GemPicture(gem) { Scale = 0.3f }, $"{gem.Width} x {gem.Height}");
        AddSlot("DoubleBlock", DoubleBlock, new Sprite(DigPainters.Slab(TemplePlan.Of(Draft.Stage).Stage, 0, true), 96, 96), "Hard");
        // Centres the row on x = 0: five slots stand at -344, -172, 0, 172 and 344.
        foreach (var (i, slot) in palette.Children.Index()) slot.X = (i - (palette.Children.Count - 1) / 2f) * 172;
    }

    void AddSlot(string name, int id, Node picture, string caption)
    {
        picture.Y = 26;
        // Lit and Alpha are fixed when a slot is made, so a click goes through Select, which
        // rebuilds them all. A second click on the hard square chooses nothing; on a gem it leaves
        // the gem chosen.
        palette.Add(new DelayButton
        {
            Name = name, Size = new(160, 200), DelayTime = 0, Alpha = id == selected ? 1 : 0.6f,
            Clicked = () => Select(id == DoubleBlock && selected == id ? 0 : id),
            Children = [new Card(160, 200) { Lit = id == selected }, picture, new RichText(TextLooks.Reading, 38, caption) { Y = -62 }],
        });
    }

    void Put(DigGrid grid)
    {
        if (selected == DoubleBlock) Draft.AddDoubleBlock(grid.Square);
        else if (selected > 0) Draft.AddGem(selected, grid.Square);
        RefreshDigBoard();
    }

    void TakeAway(DigGrid grid)
    {
        if (selected == DoubleBlock) Draft.RemoveDoubleBlock(grid.Square);
        else Draft.RemoveGem(grid.Square);
        RefreshDigBoard();
    }

    void RefreshDigBoard()
    {
        levelInput.Number = Draft.LevelId;
        stageInput.Number = Draft.Stage;
        rowInput.Number = Draft.Side;
        colInput.Number = Draft.Side;
        boardRoot.DestroyChildren();
        // The old board is already gone by now, so an invalid draft leaves the place empty.
        if (!Draft.Level.IsValid()) return;
        // The board gets the stage number of the plan that TemplePlan.Of returns, while the draft
        // keeps the one typed in.
        var stage = new DigStage(Draft.Level with { Stage = TemplePlan.Of(Draft.Stage).Stage }, DigRun.Gems);
        var board = boardRoot.Add(new DigBoard(stage, square => new EditorDigGrid(stage, square, Put, TakeAway)) { HasCounter = false });
        // the author sees through the slabs
        (board.GemRoot.SiblingIndex, board.GemRoot.Alpha) = (board.GridRoot.SiblingIndex, 0.75f);
    }

    sealed class EditorDigGrid(DigStage stage, DigSquare square, Action<DigGrid> left, Action<DigGrid> right)
        : DigGrid(stage, square, left), IRightPressable
    {
        public void OnRightPress(Pointer pointer) => right(this);
    }

    /// <summary>Tells its number when the typing ends; 0 for what is none.</summary>
    sealed class NumberField : Node
    {
        readonly TextField input;

        public NumberField(string caption, Action<int> entered)
        {
            Children =
            [
                new RichText(TextLooks.Gold, 34, caption) { Y = 64 },
                new Well(230, 84),
                input = new(TextLooks.Reading, 48) { Name = caption, Size = new(200, 84), Align = TextAlign.Center, MaxLength = 4 },
            ];
            // Submitting and leaving both report, so one number can arrive twice. SetLevel and
            // SetStage ignore a number equal to the current one, which keeps the repeat from
            // emptying the draft.
            input.Submitted = input.Left = text => entered(int.TryParse(text, out var number) ? number : 0);
        }

        public int Number { set => input.Text = $"{value}"; }
    }
}
