namespace Velmora.Game.Decoration;

/// <summary>
/// Finds room in a scene for its people and its price buttons: of many places, the one that hides least. All places have y up.
/// </summary>
public static class ScenePlaces
{
    public static readonly Vector2 CharacterSize = new(170, 190), ButtonSize = new(136, 176);

    /// <summary>What the map's bars, its two columns of entrances and its play button leave free, also above a banner.</summary>
    public static readonly SKRect MapRoom = new(-378, -560, 378, 700);

    /// <summary>From the decorating screen's title, above a banner, up to its slider.</summary>
    public static readonly SKRect DecoratingRoom = new(-530, -610, 530, 640);

    /// <summary>On the ground, within <see cref="MapRoom"/>.</summary>
    const int FarthestSide = 290, HighestFoot = 120, LowestFoot = -560, Step = 20;

    /// <summary>Of the bush or fence that somebody looks over, from their foot: none of them may lie in water.</summary>
    static readonly Vector2[] CoverCorners = [new(-85, 0), new(0, 0), new(85, 0), new(0, 60)];

    /// <summary>An object needs those from so many places before it: only closer ones wait side by side.</summary>
    const int SideBySide = 3;

    const float Forbidden = 1e6f, InTheWay = 0.5f;

    /// <summary>How much of its box a thing fills.</summary>
    const float SolidShare = 0.86f;

    public static SKRect CharacterBox(Vector2 foot) => Box(foot + new Vector2(0, CharacterSize.Y / 2), CharacterSize);

    public static SKRect Box(Vector2 middle, Vector2 size) => Outlines.Around(middle.X, middle.Y, size.X, size.Y);

    /// <summary>From a drawing's canvas, with its corner at (0, 0) and y down.</summary>
    public static SKRect FromDrawing(SKRect box) => new(
        box.Left - Stage.CanvasWidth / 2, Stage.CanvasHeight / 2 - box.Bottom, box.Right - Stage.CanvasWidth / 2, Stage.CanvasHeight / 2 - box.Top);

    public static float Overlap(SKRect one, SKRect other)
    {
        var shared = SKRect.Intersect(one, other);
        return shared.Width * shared.Height;
    }

    public static List<Vector2> FindFeet(int areaId, int count)
    {
        var area = StoryAreas.All[areaId - 1];
        var pieces = AreaPlan.Of(areaId).Pieces;
        using var water = Outlines.Svg(area.NeedsWater ? AreaLayouts.For(area).Water : "");
        List<Vector2> feet = [];
        while (feet.Count < count) feet.Add(Ground().MinBy(Cost));
        return feet;

        float Cost(Vector2 foot)
        {
            var box = CharacterBox(foot);
            if (CoverCorners.Any(corner => IsWet(foot + corner))) return Forbidden;
            var hidden = pieces.Sum(piece => Hidden(box, piece));
            var crowded = feet.Sum(other => Overlap(box.Inset(-40), CharacterBox(other))) * 20;
            var silenced = feet.Sum(other => Overlap(box, SpeakingRoom(other)) + Overlap(CharacterBox(other), SpeakingRoom(foot)));
            return hidden + crowded + silenced + (foot.Y - LowestFoot); // where there is a choice, people come to the front
        }

        bool IsWet(Vector2 place) =>
            water.Contains(Stage.CanvasWidth / 2 + place.X * (area.IsMirrored ? -1 : 1), Stage.CanvasHeight / 2 - place.Y);
    }

    public static List<Vector2> FindButtons(AreaPiece[] objects, List<Vector2> feet)
    {
        List<Vector2> buttons = [];
        foreach (var piece in objects) buttons.Add(Beside(piece).MinBy(place => Cost(place, piece)));
        return buttons;

        float Cost(Vector2 place, AreaPiece piece)
        {
            var box = Box(place, ButtonSize);
            var onButtons = buttons.TakeLast(SideBySide - 1).Sum(other => Overlap(box, Box(other, ButtonSize)));
            var onPeople = feet.Sum(foot => Overlap(box, CharacterBox(foot)));
            var onBubbles = feet.Sum(foot => Overlap(box, SpeakingRoom(foot)));
            var onNeighbours = objects.Where(other => other != piece && Math.Abs(other.PositionId - piece.PositionId) < SideBySide)
                .Sum(other => Overlap(box, Box(other.Position, other.Size * SolidShare)));
            var inTheWay = (onBubbles + onNeighbours) * InTheWay;
            return (onButtons + onPeople) * Forbidden + inTheWay + Vector2.DistanceSquared(place, BestButton(piece));
        }
    }

    /// <summary>Where somebody's bubble would best be.</summary>
    static SKRect SpeakingRoom(Vector2 foot) => Box(foot + new Vector2(0, CharacterSize.Y + 130), new(200, 260));

    /// <summary>A small object suffers more from a neighbour than a large one; what only fills a gap hardly at all.</summary>
    static float Hidden(SKRect person, AreaPiece piece)
    {
        var weight = piece.PositionId == 0 ? 0.5f : 2 + 600 / piece.Size.X;
        return Overlap(person, Box(piece.Position, piece.Size * SolidShare)) * weight;
    }

    /// <summary>A large object wears its button; over a small one it floats and points down.</summary>
    static Vector2 BestButton(AreaPiece piece) =>
        piece.Position + new Vector2(0, piece.Size.Y > 300 ? piece.Size.Y * 0.2f : piece.Size.Y * 0.25f + ButtonSize.Y / 2);

    static IEnumerable<Vector2> Beside(AreaPiece piece) =>
        from x in Range(-160, 160)
        from y in Range(-200, 160)
        let place = BestButton(piece) + new Vector2(x, y)
        where DecoratingRoom.Contains(Box(place, ButtonSize))
        select place;

    static IEnumerable<Vector2> Ground() =>
        from x in Range(-FarthestSide, FarthestSide)
        from y in Range(LowestFoot, HighestFoot)
        select new Vector2(x, y);

    static IEnumerable<int> Range(int from, int to) => Enumerable.Range(0, (to - from) / Step + 1).Select(i => from + i * Step);
}
