namespace Velmora.Game.LevelFlow;

/// <summary>Takes the place of several warnings: all that would be lost, on one page that is left with one tap.</summary>
public sealed class StakesPanel(IReadOnlyList<BaseGameFailPanel> warnings) : BaseGameFailPanel
{
    const float GridWidth = 768, GridHeight = 408, GridY = -34, Gap = 8, Edge = 7;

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
            var size = pitch - new Vector2(Gap);
            var card = Add(stakes.Length <= MostUpright ? MakeUpright(stake, size) : MakeLying(stake, size));
            card.Position = new((column - (inRow - 1) / 2f) * pitch.X, GridY + ((rows - 1) / 2f - row) * pitch.Y);
            PopIn(card, delay: SecondsToCome * i / stakes.Length);
        }
    }

    static Card MakeUpright(Stake stake, Vector2 size)
    {
        var nameHeight = size.X > 300 ? 56 : 76; // long names need a second line on a narrow card
        var side = MathF.Min(MathF.Min(size.X - 70, size.Y - nameHeight - 24), Stake.Side);
        var air = (size.Y - side - nameHeight) / 3;
        return MakeCard(
            stake, size, side, new(0, (size.Y - side) / 2 - air),
            new(0, (nameHeight - size.Y) / 2 + air), new(size.X - 2 * Edge, nameHeight));
    }

    static Card MakeLying(Stake stake, Vector2 size)
    {
        var side = size.Y - 2;
        var nameWidth = size.X - side - 16 - 2 * Edge;
        return MakeCard(
            stake, size, side, new((side - size.X) / 2 + Edge, 0),
            new((size.X - nameWidth) / 2 - Edge, 0), new(nameWidth, size.Y));
    }

    static Card MakeCard(Stake stake, Vector2 size, float pictureSide, Vector2 picture, Vector2 name, Vector2 nameSize)
    {
        stake.Picture.Scale *= pictureSide / Stake.Side;
        return new Card(size.X, size.Y)
        {
            Radius = 30,
            Children =
            [
                new Node { Position = picture, Children = [stake.Picture] },
                new RichText(Skin.Red.Text, MathF.Max(46, pictureSide * 0.36f), stake.Amount)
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
