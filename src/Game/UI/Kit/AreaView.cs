namespace Velmora.Game.UI;

/// <summary>
/// A place of the story as the map shows it: the land, and on it each object for itself, so that one can be restored,
/// lit or tapped without drawing the others anew.
/// </summary>
public sealed class AreaView : Node
{
    readonly Dictionary<int, (AreaPiece Piece, Sprite Sprite)> objects = [];

    /// <param name="typeOf">0 for an object that still waits, 1 for a restored one, by its number in the story.</param>
    public AreaView(int areaId, Func<int, int> typeOf)
    {
        KeepsSides = true;
        var plan = AreaPlan.Of(areaId);
        Size = new(Stage.CanvasWidth, SceneFrame.Height);
        Add(new Sprite(plan.LandKey) { Name = "Land" });
        foreach (var piece in plan.Pieces)
        {
            var id = piece.PositionId;
            var sprite = Add(new Sprite(piece.KeyOf(id > 0 ? typeOf(id) : 1)) { Position = piece.Position });
            if (id == 0) continue;
            sprite.Name = $"Object{id}";
            objects[id] = (piece, sprite);
        }
        if (AreaAir.Of(plan.Landscape) is { } air) Add(air);
    }

    /// <summary>The picture of an object; objects count from 1.</summary>
    public Sprite ObjectOf(int positionId) => objects[positionId].Sprite;

    public void ShowAll(Func<int, int> typeOf)
    {
        foreach (var id in objects.Keys) Show(id, typeOf(id));
    }

    /// <summary>Shows an object in another state, at once.</summary>
    public void Show(int positionId, int type) => objects[positionId].Sprite.Key = objects[positionId].Piece.KeyOf(type);
}
