namespace Velmora.Game.Art;

/// <summary>A picture of a place, and where it lies: from the middle of the canvas, y up.</summary>
public sealed record AreaPicture(string Key, Vector2 Position, Vector2 Size)
{
    /// <summary>How it moves by itself.</summary>
    public PlaceMotion? Motion { get; init; }
}

/// <summary>Something on the land: an object of the story, or with the number 0 what only fills a gap.</summary>
/// <param name="Button">Where an object's price is shown.</param>
public sealed record AreaPiece(int PositionId, Vector2 Position, Vector2 Size, Vector2 Button = default)
{
    /// <summary>What the restored object lights of the land.</summary>
    public AreaPicture? Light { get; internal set; }

    /// <summary>Null where nothing is seen yet.</summary>
    public AreaPicture? Worn { get; internal set; }

    /// <summary>The object itself and what moves with it, from the back to the front.</summary>
    public List<AreaPicture> Restored { get; } = [];
}

/// <summary>What an area of the story map consists of, as tools/places has written it down.</summary>
public sealed class AreaPlan
{
    public const int Count = Constant.GameConfig.MaxDecorationArea;

    /// <summary>Its table.</summary>
    public const string Table = "PlaceParts";

    readonly List<AreaPiece> pieces = [];

    AreaPlan(int area)
    {
        var rows = RowTables.Current.Get<DRPlacePart>(Table).Where(row => row.Area == area).ToArray();
        if (rows.Length == 0) throw new InvalidDataException($"Nothing is drawn of area {area}.");
        Dictionary<int, AreaPicture> lights = [];
        foreach (var row in rows)
        {
            var (middle, size) = (Up(new(row.Box.MidX, row.Box.MidY)), new Vector2(row.Box.Width, row.Box.Height));
            var picture = new AreaPicture(row.Name, middle, size) { Motion = row.Motion };
            if (row.Name != "" && row.Kind != PlacePartKind.Land) AreaPictures.Add(row.Name, size);
            switch (row.Kind)
            {
                case PlacePartKind.Land: Air = row.Air; break;
                case PlacePartKind.Festive: Festive = picture; break;
                case PlacePartKind.Light: lights.Add(row.PositionId, picture); break;
                case PlacePartKind.Foot:
                    Feet.Add(middle);
                    LightOnPeople = row.Light;
                    break;
                case PlacePartKind.Worn: PieceOf(row).Worn = picture; break;
                case PlacePartKind.Restored or PlacePartKind.Moving when row.PositionId > 0: PieceOf(row).Restored.Add(picture); break;
                case PlacePartKind.Object:
                    pieces.Add(new(row.PositionId, middle, size, Up(row.Button)) { Light = lights.GetValueOrDefault(row.PositionId) });
                    break;
                default: pieces.Add(new(0, middle, size) { Restored = { picture } }); break;
            }
        }
        foreach (var piece in pieces.Where(piece => piece.PositionId > 0)) AreaPictures.Add(IconKey(area, piece.PositionId), AreaPictures.Icon);

        AreaPiece PieceOf(DRPlacePart row) => pieces.Single(piece => piece.PositionId == row.PositionId);

        static Vector2 Up(Vector2 place) => new(place.X - Stage.CanvasWidth / 2, Stage.CanvasHeight / 2 - place.Y);
    }

    /// <summary>From the farthest to the nearest.</summary>
    public IReadOnlyList<AreaPiece> Pieces => pieces;

    /// <summary>What adorns the land once all of it is awake.</summary>
    public AreaPicture? Festive { get; }

    /// <summary>Where its people touch the ground.</summary>
    public List<Vector2> Feet { get; } = [];

    /// <summary>Their pictures are in daylight.</summary>
    public SKColor LightOnPeople { get; }

    internal SceneAir Air { get; }

    /// <summary>Areas count from 1. The pieces have their pictures from then on.</summary>
    public static AreaPlan Of(int areaId)
    {
        var plans = Stage.Current.Single<Dictionary<int, AreaPlan>>();
        var id = Math.Clamp(areaId, 1, Count);
        return plans.TryGetValue(id, out var plan) ? plan : plans[id] = new(id);
    }

    public static string LandKey(int areaId) => $"Area{areaId}_Land";

    /// <summary>An object as its price button shows it.</summary>
    public static string IconKey(int areaId, int positionId) => $"Area{areaId}_Icon_{positionId}";
}
