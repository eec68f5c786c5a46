/*
 * Makes the rows of the backgrounds list. BGThemeCell draws one theme at a fixed height.
 * FoldingGroup keeps the state of a long group, and draws it on a FoldingCard, which gets its
 * height and its fold action at each Show. A tap on the card's button comes back to SetMore, which
 * changes the height and has the list arrange its rows again. StoryBGItem and EventBGItem add the
 * title, the count and the binding.
 */
using System.Globalization;

namespace Velmora.Game.Decoration;

/// <summary>The five backgrounds of a theme under its name, with a medal once the player has them all.</summary>
public sealed class BGThemeCell : Node
{
    public const float RowHeight = 400;

    static readonly Skin[] Skins = [Skin.Green, Skin.Blue, Skin.Yellow, Skin.Pink, Skin.Violet, Skin.Red];

    readonly Ribbon title;
    readonly RichTextLocalize levels;
    readonly Node medal, cells;

    public BGThemeCell() => Children =
    [
        new Well(984, 340) { Y = -18 },
        title = new Ribbon(500, 84) { Position = new(-190, 146), Tail = 36 },
        levels = new RichTextLocalize("Decoration.Levels", TextLooks.Reading, 36)
        {
            Position = new(250, 118), Size = new(270, 48), Wrap = false,
        },
        medal = new Sprite("Things[sports-medal]", 110, 110) { Name = "Medal", Position = new(436, 138) },
        cells = new Node { Y = 90 },
    ];

    public void Init(int theme)
    {
        // The theme must be in the table and have at least one row, as the name is taken from
        // rows[0].
        var rows = ThemeRules.Backgrounds.BGThemeDict[theme];
        var (first, last) = ThemeRules.Backgrounds.GetLevelInterval(theme);
        Name = $"Theme{theme}";
        title.Text = "General." + rows[0].ThemeName;
        // The colours repeat after six: theme 1 is green, 6 red and 7 green again. Max keeps a
        // theme of 0 or below at green, where the index would otherwise be negative.
        title.Skin = Skins[Math.Max(0, theme - 1) % Skins.Length];
        // A theme whose interval doesn't start at level 1 or above shows no levels.
        levels.Active = first >= 1;
        levels.SetParameterValue("first", first.ToString(CultureInfo.InvariantCulture));
        levels.SetParameterValue("last", last.ToString(CultureInfo.InvariantCulture));
        medal.Active = ThemeRules.HasMedal(theme);
        BackgroundCell.Fill<BGImageCell>(cells, rows.Count, rowHeight: 260, (i, cell) => cell.Init(rows[i]));
    }
}

/// <summary>A row of the list with many backgrounds. It shows five, and unfolds to show all.</summary>
public abstract class FoldingGroup<TCell> : ScrollColumn<FoldingCard<TCell>> where TCell : BackgroundCell, new()
{
    public const float CellRow = 300;

    const int PerRow = 5;
    const float Frame = 250, WithoutButton = 510;

    readonly ScrollArea list;
    readonly string title;
    readonly int count;
    /// <summary>
    /// Kept here and not in the card, so a redraw finds the group as the player left it.
    /// </summary>
    bool isMore;

    /// <summary>
    /// Up to five cells need no button and a height of 510. A longer group starts folded, at 300 +
    /// 250 = 550.
    /// </summary>
    protected FoldingGroup(ScrollArea list, string title, int count) : base(count > PerRow ? CellRow + Frame : WithoutButton) =>
        (this.list, this.title, this.count) = (list, title, count);

    protected abstract void Bind(int index, TCell cell);

    protected override void Show(FoldingCard<TCell> row)
    {
        // A null action makes the card hide its button. The lambda reads isMore when tapped, so it
        // always turns the present state round.
        row.Show(title, Height, isMore, count > PerRow ? () => SetMore(!isMore) : null);
        BackgroundCell.Fill<TCell>(row.Cells, isMore ? count : Math.Min(count, PerRow), CellRow, Bind);
    }

    void SetMore(bool more)
    {
        isMore = more;
        // Rounds the rows up: 12 cells make (12 + 4) / 5 = 3 rows and a height of 1150, against
        // 550 when folded.
        Height = (more ? (count + PerRow - 1) / PerRow : 1) * CellRow + Frame;
        Refresh();
        list.Arrange();
        // Folding shortens the list above or below what is in view, so this row is brought back to
        // the middle. Unfolding leaves the list where it is.
        if (!more) list.CenterTheTargetColumn(Index);
    }
}

public sealed class StoryBGItem(ScrollArea list) : FoldingGroup<BGStoryCell>(list, "Decoration.Story", StoryProgress.LastArea)
{
    /// <summary>
    /// Indexes start at 0 and areas at 1, so the last cell shows LastArea.
    /// </summary>
    protected override void Bind(int index, BGStoryCell cell) => cell.Init(index + 1);
}

public sealed class EventBGItem(ScrollArea list) : FoldingGroup<BGImageCell>(list, "Decoration.Events", Rows.Count)
{
    /// <summary>
    /// Sorted anew at each read; rows with an equal BGSort keep the table's order. The event theme
    /// must be in the table, which ChangeImagePanel checks before it adds this group.
    /// </summary>
    static List<BGItemData> Rows => [.. ThemeRules.Backgrounds.BGThemeDict[ThemeRules.EventTheme].OrderBy(row => row.BGSort)];

    protected override void Bind(int index, BGImageCell cell) => cell.Init(Rows[index]);
}

/// <summary>What a <see cref="FoldingGroup{TCell}"/> looks like. Each kind of cell has its own, because the cells stay in it.</summary>
public sealed class FoldingCard<TCell> : Node
{
    readonly Shape cloth;
    readonly Ribbon title;
    readonly CandyButton moreBtn;

    public FoldingCard() => Children =
    [
        cloth = new Shape(984, 100, Palette.Colors("F1DDFF DDBDFA")) { Y = -18, Radius = 40, Stroke = 5, StrokeColor = Skin.Violet.Top },
        title = new Ribbon(560, 92, Skin.Violet) { Anchor = Anchors.Top, Y = -62, Tail = 44 },
        Cells = new Node { Anchor = Anchors.Top, Y = -110 },
        moreBtn = new CandyButton(340, 92, Skin.Blue) { Name = "More_Btn", Anchor = Anchors.Bottom, Y = 86 },
    ];

    public Node Cells { get; }

    public void Show(string name, float height, bool isMore, Action? fold)
    {
        Size = new(984, height);
        cloth.Height = height - 64;
        title.Text = name;
        (moreBtn.Active, moreBtn.Clicked) = (fold != null, fold);
        moreBtn.Text = isMore ? "BG.Collapse" : "BG.More";
    }
}
