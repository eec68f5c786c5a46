using Velmora.Game.Decoration;

namespace Velmora.Places;

/// <summary>Finds room for the price buttons: of many places around each object, the one that hides least.</summary>
static class ButtonPlaces
{
    /// <summary>An object needs those from so many places before it: only closer ones wait side by side.</summary>
    const int SideBySide = 3;

    const int Step = 20;
    const float Forbidden = 1e6f, InTheWay = 0.5f, WorthOfWords = 1.7f;

    /// <summary>How much of its box a thing fills.</summary>
    const float SolidShare = 0.86f;

    /// <returns>Their middles on the place's canvas, by the objects' numbers.</returns>
    public static Dictionary<int, SKPoint> Find(Place place)
    {
        PlacePiece[] objects = [.. place.Pieces.Where(piece => piece.PositionId > 0).OrderBy(piece => piece.PositionId)];
        List<SKPoint> buttons = [];
        foreach (var piece in objects) buttons.Add(Around(piece).MinBy(spot => Cost(spot, piece)));
        return objects.Zip(buttons).ToDictionary(pair => pair.First.PositionId, pair => pair.Second);

        float Cost(SKPoint spot, PlacePiece piece)
        {
            var box = ButtonBox(spot);
            var onButtons = buttons.TakeLast(SideBySide - 1).Sum(other => Overlap(box, ButtonBox(other)));
            var onPeople = place.Feet.Sum(foot => Overlap(box, Person(foot)));
            var onBubbles = place.Feet.Sum(foot => Overlap(box, SpeakingRoom(foot)));
            var onNeighbours = objects.Where(other => other != piece && Math.Abs(other.PositionId - piece.PositionId) < SideBySide)
                .Sum(other => Overlap(box, other.Box.Inset(other.Box.Width * (1 - SolidShare) / 2)));
            return (onButtons + onPeople) * Forbidden + onBubbles * WorthOfWords + onNeighbours * InTheWay
                + (spot - Best(piece)).LengthSquared;
        }
    }

    static SKRect ButtonBox(SKPoint middle) =>
        Outlines.Around(middle.X, middle.Y, ScenePlaces.ButtonSize.X, ScenePlaces.ButtonSize.Y);

    static SKRect Person(SKPoint foot) => Outlines.Around(
        foot.X, foot.Y - ScenePlaces.CharacterSize.Y / 2, ScenePlaces.CharacterSize.X, ScenePlaces.CharacterSize.Y);

    /// <summary>Where somebody's bubble would best be.</summary>
    static SKRect SpeakingRoom(SKPoint foot) => Outlines.Around(foot.X, foot.Y - ScenePlaces.CharacterSize.Y - 130, 420, 260);

    static float Overlap(SKRect one, SKRect other) => ScenePlaces.Overlap(one, other);

    /// <summary>A large object wears its button; over a small one it floats and points down.</summary>
    static SKPoint Best(PlacePiece piece)
    {
        var box = piece.Box;
        return new(box.MidX, box.MidY - (box.Height > 300 ? box.Height * 0.2f : box.Height * 0.25f + ScenePlaces.ButtonSize.Y / 2));
    }

    static IEnumerable<SKPoint> Around(PlacePiece piece) =>
        from right in Range(-160, 160)
        from down in Range(-160, 200)
        let spot = Best(piece) + new SKPoint(right, down)
        where ScenePlaces.DecoratingRoom.Contains(ScenePlaces.FromDrawing(ButtonBox(spot)))
        select spot;

    static IEnumerable<int> Range(int from, int to) => Enumerable.Range(0, (to - from) / Step + 1).Select(i => from + i * Step);
}
