namespace Velmora.Game.Decoration;

/// <summary>
/// Finds room in a scene for its people and its price buttons: of many places, the one that hides least. All places have y up.
/// </summary>
public static class ScenePlaces
{
    public static readonly Vector2 CharacterSize = new(170, 190), ButtonSize = new(136, 176);

    /// <summary>Between the two columns of the map's buttons, from the edge of the ground down to the play button.</summary>
    const int FarthestSide = 320, HighestFoot = 130, BestFoot = -560, LowestFoot = -660, Step = 20;

    /// <summary>An object needs those from so many places before it: only closer ones wait side by side.</summary>
    const int SideBySide = 3;

    /// <summary>Below the decorating screen's slider.</summary>
    const int HighestButton = 550;

    const float Forbidden = 1e6f;

    public static SKRect CharacterBox(Vector2 foot) => Box(foot + new Vector2(0, CharacterSize.Y / 2), CharacterSize);

    public static SKRect Box(Vector2 middle, Vector2 size) => Outlines.Around(middle.X, middle.Y, size.X, size.Y);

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
            if (IsWet(foot, -box.Width / 2) || IsWet(foot, box.Width / 2) || IsWet(foot, 0)) return Forbidden;
            var hidden = pieces.Sum(piece => Hidden(box, piece));
            var crowded = feet.Sum(other => Overlap(box.Inset(-40), CharacterBox(other))) * 20;
            // where there is a choice, people come to the front, but not as far as a banner lifts the play button
            return hidden + crowded + MathF.Max(foot.Y - BestFoot, (BestFoot - foot.Y) * 25);
        }

        bool IsWet(Vector2 foot, float aside) =>
            water.Contains(Stage.CanvasWidth / 2 + (foot.X + aside) * (area.IsMirrored ? -1 : 1), Stage.CanvasHeight / 2 - foot.Y);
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
            return (onButtons + onPeople) * Forbidden + Vector2.DistanceSquared(place, BestButton(piece));
        }
    }

    /// <summary>A small object suffers more from a neighbour than a large one; what only fills a gap hardly at all.</summary>
    static float Hidden(SKRect person, AreaPiece piece)
    {
        var weight = piece.PositionId == 0 ? 0.5f : 1 + 300 / piece.Size.X;
        return Overlap(person, Box(piece.Position, piece.Size * 0.86f)) * weight;
    }

    /// <summary>A large object wears its button; over a small one it floats and points down.</summary>
    static Vector2 BestButton(AreaPiece piece) =>
        piece.Position + new Vector2(0, piece.Size.Y > 300 ? piece.Size.Y * 0.2f : piece.Size.Y * 0.25f + ButtonSize.Y / 2);

    static IEnumerable<Vector2> Beside(AreaPiece piece) =>
        from x in Range(-160, 160)
        from y in Range(-200, 160)
        let place = BestButton(piece) + new Vector2(x, y)
        where MathF.Abs(place.X) <= (Stage.CanvasWidth - ButtonSize.X) / 2 && place.Y <= HighestButton
        select place;

    static IEnumerable<Vector2> Ground() =>
        from x in Range(-FarthestSide, FarthestSide)
        from y in Range(LowestFoot, HighestFoot)
        select new Vector2(x, y);

    static IEnumerable<int> Range(int from, int to) => Enumerable.Range(0, (to - from) / Step + 1).Select(i => from + i * Step);
}
