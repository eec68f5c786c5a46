namespace Velmora.Game.LevelFlow;

/// <summary>Takes the place of several warnings: all that would be lost, on one page that is left with one tap.</summary>
public sealed class StakesPanel(IReadOnlyList<BaseGameFailPanel> warnings) : BaseGameFailPanel
{
    const float GridWidth = 768, GridHeight = 408, GridY = -34, Gap = 8, NameSize = 40;

    /// <summary>Up to so many have their names below them. More are rows of two, for long words need the room.</summary>
    const int MostUpright = 6;

    /// <summary>Between the first and the last, however many there are.</summary>
    const float SecondsToCome = 0.18f;

    /// <summary>In whose place it stands.</summary>
    public IReadOnlyList<BaseGameFailPanel> Warnings => warnings;

    public override GameFailPanelPriorityType PriorityType => warnings[0].PriorityType;

    public override IEnumerable<Stake> Stakes => warnings.SelectMany(page => page.Stakes);

    public override void ShowFailPanel()
    {
        Add(new RichTextLocalize("Lose.All", TextLooks.Reading, 48) { Y = 204, Size = new(740, 60), Reading = true });
        Stake[] stakes = [.. Stakes];
        var columns = stakes.Length switch { 3 or 5 or MostUpright => 3, _ => 2 };
        var rows = (stakes.Length + columns - 1) / columns;
        Vector2 pitch = new((GridWidth + Gap) / columns, (GridHeight + Gap) / rows);
        foreach (var (i, stake) in stakes.Index())
        {
            var (row, column) = (i / columns, i % columns);
            var inRow = Math.Min(columns, stakes.Length - row * columns);
            var card = Add(MakeCard(stake, pitch - new Vector2(Gap), stakes.Length <= MostUpright));
            card.Position = new((column - (inRow - 1) / 2f) * pitch.X, GridY + ((rows - 1) / 2f - row) * pitch.Y);
            PopIn(card, delay: SecondsToCome * i / stakes.Length);
        }
    }

    static Card MakeCard(Stake stake, Vector2 size, bool isUpright)
    {
        const float edge = 8;
        var nameHeight = !isUpright ? size.Y : size.X > 300 ? 56 : 76;
        var side = isUpright ? MathF.Min(MathF.Min(size.X - 70, size.Y - nameHeight - edge), Stake.Side) : size.Y - 2;
        var nameWidth = size.X - 2 * edge - (isUpright ? 0 : side + 16);
        var rest = isUpright ? (size.Y - side - nameHeight) / 3 : 0;
        Vector2 middle = isUpright ? new(0, (size.Y - side) / 2 - rest) : new((side - size.X) / 2 + edge, 0);
        stake.Picture.Scale *= side / Stake.Side;
        return new Card(size.X, size.Y)
        {
            Radius = 30,
            Children =
            [
                new Node { Position = middle, Children = [stake.Picture] },
                new RichText(Skin.Red.Text, MathF.Max(46, side * 0.36f), stake.Amount)
                {
                    Position = middle + new Vector2(side / 2 + (isUpright ? 0.12f * side : 10), -side * 0.28f), Align = TextAlign.Right,
                },
                new RichTextLocalize(stake.Name, TextLooks.Reading, NameSize)
                {
                    Position = isUpright ? new(0, (nameHeight - size.Y) / 2 + rest) : new((size.X - nameWidth) / 2 - edge, 0),
                    Size = new(nameWidth, nameHeight),
                    LineSpacing = 0.84f,
                    Reading = true,
                },
            ],
        };
    }
}
