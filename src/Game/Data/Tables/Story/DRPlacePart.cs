namespace Velmora.Game.Data;

enum PlacePartKind
{
    /// <summary>The ground, and the air above it.</summary>
    Land,

    /// <summary>What an object lights of the land once it stands.</summary>
    Light,

    /// <summary>What adorns the land once all of it is awake.</summary>
    Festive,

    /// <summary>An object's own room, and where its price is shown. Its pictures follow.</summary>
    Object,

    Worn,
    Restored,

    /// <summary>Something that only stands before an object.</summary>
    Filler,

    /// <summary>Moves by itself: with the object once that is restored, or always. It lies behind what comes next.</summary>
    Moving,

    /// <summary>Where somebody stands.</summary>
    Foot,
}

/// <summary>A picture of a place, or a spot in it. tools/places writes the rows, from the farthest part to the nearest.</summary>
sealed class DRPlacePart : DataRowBase
{
    public const int IdsOfAnArea = 1000;

    public int Area => Id / IdsOfAnArea;

    /// <summary>The picture's name.</summary>
    public string Name { get; private set; } = "";

    public PlacePartKind Kind { get; private set; }

    /// <summary>The object's number in the story, from 1; 0 for what belongs to none.</summary>
    public int PositionId { get; private set; }

    /// <summary>On the canvas from (0, 0) to (1080, 1920), y down.</summary>
    public SKRect Box { get; private set; }

    /// <summary>An object's price button.</summary>
    public Vector2 Button { get; private set; }

    /// <summary>Of the land.</summary>
    public SceneAir Air { get; private set; }

    /// <summary>On who stands there.</summary>
    public SKColor Light { get; private set; }

    public PlaceMotion? Motion { get; private set; }

    protected override void Read(RowCells cells)
    {
        Name = cells.Text(2);
        Kind = Enum.Parse<PlacePartKind>(cells.Text(3));
        PositionId = cells.Number(4);
        if (cells.FractionsOrNone(5) is not [var left, var top, var right, var bottom]) throw new FormatException("a box has four numbers");
        Box = new(left, top, right, bottom);
        if (Kind == PlacePartKind.Land) Air = Enum.Parse<SceneAir>(cells.Text(6));
        else if (Kind == PlacePartKind.Object) Button = new(cells.Fraction(6), cells.Fraction(7));
        else if (Kind == PlacePartKind.Foot) Light = SKColor.Parse(cells.Text(6));
        else if (Kind == PlacePartKind.Moving)
        {
            Motion = new(
                Enum.Parse<MotionKind>(cells.Text(6)), cells.Fraction(7), cells.Fraction(8),
                new(cells.Fraction(9), cells.Fraction(10)), cells.Fraction(11));
        }
    }
}
