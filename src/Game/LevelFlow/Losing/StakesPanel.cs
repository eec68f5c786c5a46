/*
 * Lays out the stakes of several warnings as cards, in one group across the page or in two halves:
 * lost on the left, missed on the right. ShowFailPanel splits them, ShowGroup computes the grid
 * and picks a card shape by height, and MakeUpright or MakeLying measure what MakeCard then
 * builds. There must be at least one warning and one stake, since the first of each is read
 * without a check.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>
/// Takes the place of several warnings, on one page that is left with one tap. What the player has and would lose stands apart from
/// what the level would only have brought.
/// </summary>
public sealed class StakesPanel(IReadOnlyList<BaseGameFailPanel> warnings) : BaseGameFailPanel
{
    const float GridWidth = 768, GridHeight = 408, GridY = -34, Gap = 8, Edge = 7;

    /// <summary>Cards of this height have their names below the pictures, lower ones beside them.</summary>
    const float LowestUpright = 180;

    /// <summary>Between the first and the last, however many there are.</summary>
    const float SecondsToCome = 0.18f;

    /// <summary>In whose place it stands.</summary>
    public IReadOnlyList<BaseGameFailPanel> Warnings => warnings;

    public override GameFailPanelPriorityType PriorityType => warnings[0].PriorityType;

    public override IEnumerable<Stake> Stakes => warnings.SelectMany(page => page.Stakes);

    public override void ShowFailPanel()
    {
        // False sorts before true, so what is lost comes first. ToArray also fixes the stakes, so
        // the pages are asked for them just once here.
        var groups = Stakes.GroupBy(stake => stake.IsMissedOnly).OrderBy(group => group.Key).ToArray();
        if (groups is not [var lost, var missed])
        {
            // With one kind only, 3 stakes stand in a row, 4 as 2 and 2, and 5 as 3 and 2. A
            // single one gets a card of half the width, in the middle.
            ShowGroup([.. groups[0]], GridWidth, x: 0, columns: groups[0].Count() switch { 3 or 5 or 6 => 3, _ => 2 });
            return;
        }
        const float Width = (GridWidth - 3 * Gap) / 2;
        // Each half is 372 wide with its middle 198 from the page's, which leaves 24 between them.
        ShowGroup([.. lost], Width, x: (Width - GridWidth) / 2, columns: 1);
        ShowGroup([.. missed], Width, x: (GridWidth - Width) / 2, columns: 1);
    }

    void ShowGroup(Stake[] stakes, float width, float x, int columns)
    {
        Add(new RichTextLocalize(stakes[0].IsMissedOnly ? "Lose.Missed" : "Lose.Lost", TextLooks.Reading, 46)
        {
            Position = new(x, 204), Size = new(width - 20, 60), Reading = true,
        });
        var rows = (stakes.Length + columns - 1) / columns;
        // The extra Gap is there because the last card has none after it: 768 in 2 columns gives a
        // pitch of 388 and cards 380 wide.
        Vector2 pitch = new((width + Gap) / columns, (GridHeight + Gap) / rows);
        foreach (var (i, stake) in stakes.Index())
        {
            var (row, column) = (i / columns, i % columns);
            // A short last row is centred by its own count, not by the number of columns.
            var inRow = Math.Min(columns, stakes.Length - row * columns);
            var size = pitch - new Vector2(Gap);
            var card = Add(size.Y < LowestUpright ? MakeLying(stake, size) : MakeUpright(stake, size));
            card.Position = new(x + (column - (inRow - 1) / 2f) * pitch.X, GridY + ((rows - 1) / 2f - row) * pitch.Y);
            PopIn(card, delay: SecondsToCome * i / stakes.Length);
        }
    }

    static Card MakeUpright(Stake stake, Vector2 size)
    {
        var nameHeight = size.X > 300 ? 56 : 76; // long names need a second line on a narrow card
        // A card of 380 by 200 gets a picture of 120, and air of 8 above it, below it and under
        // the name.
        var side = MathF.Min(MathF.Min(size.X - 70, size.Y - nameHeight - 24), Stake.Side);
        var air = (size.Y - side - nameHeight) / 3;
        return MakeCard(
            stake, size, side, new(0, (size.Y - side) / 2 - air),
            new(0, (nameHeight - size.Y) / 2 + air), new(size.X - 2 * Edge, nameHeight));
    }

    static Card MakeLying(Stake stake, Vector2 size)
    {
        var side = size.Y - 2;
        var nameWidth = size.X - side - 16 - 3 * Edge;
        return MakeCard(
            stake, size, side, new((side - size.X) / 2 + Edge, 0),
            new((size.X - nameWidth) / 2 - 2 * Edge, 0), new(nameWidth, size.Y));
    }

    static Card MakeCard(Stake stake, Vector2 size, float pictureSide, Vector2 picture, Vector2 name, Vector2 nameSize)
    {
        // Multiplies, so that a scale the picture brought along still counts. Laying out the same
        // Stake twice would apply the factor twice.
        stake.Picture.Scale *= pictureSide / Stake.Side;
        return new Card(size.X, size.Y)
        {
            Radius = 30,
            Children =
            [
                new Node { Position = picture, Children = [stake.Picture] },
                new RichText(stake.IsMissedOnly ? TextLooks.Gold : Skin.Red.Text, MathF.Max(46, pictureSide * 0.36f), stake.Amount)
                {
                    Position = picture + new Vector2(pictureSide / 2 + 10, -pictureSide * 0.28f), Align = TextAlign.Right,
                },
                new RichTextLocalize(stake.Name, TextLooks.Reading, 38)
                {
                    Position = name, Size = nameSize, LineSpacing = 0.84f, Reading = true,
                },
            ],
        };
    }
}
