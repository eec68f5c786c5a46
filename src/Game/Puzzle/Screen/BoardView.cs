namespace Velmora.Game.Puzzle;

/// <summary>The layered board: every tile at its place, higher layers on top.</summary>
public sealed class BoardView : Node
{
    readonly Dictionary<TileItemData, TileItem> tiles = [];

    public BoardView()
    {
        Size = new(1072, 1088);
        KeepsSides = true;
        GameManager.ObjectPool.CreateObjectPool(
            TileItem.Pool, capacity: 300, autoReleaseInterval: 60, expireTime: ObjectPoolComponent.Never);
    }

    /// <summary>Every tile view of the level, wherever it is now.</summary>
    public IReadOnlyDictionary<TileItemData, TileItem> Tiles => tiles;

    public TileItem this[TileItemData tile] => tiles[tile];

    /// <summary>Lays one view for each tile of the play.</summary>
    /// <param name="dropsIn">False sets them in place at once.</param>
    public void Lay(PuzzlePlay play, int skin, bool dropsIn, Action<TileItemData> pressed)
    {
        foreach (var tile in play.Board.Tiles)
        {
            var view = GameManager.ObjectPool.Spawn<TileItem>(TileItem.Pool, this);
            view.Init(tile, skin, pressed);
            tiles[tile] = view;
            if (dropsIn)
            {
                view.DropIn(PlaceOf(tile.Place!));
                continue;
            }
            view.Position = PlaceOf(tile.Place!);
            view.Attachment.Refresh();
        }
    }

    /// <summary>Each layer stands a little higher than the one below, as a pile does.</summary>
    public static Vector2 PlaceOf(TilePlace place) => place.Position + new Vector2(0, (place.Layer - 1) * TileArt.LayerRise);

    /// <summary>Puts a view that came back among the others so that layers above still lie above it.</summary>
    public void PutBack(TileItem view)
    {
        view.SetParent(this);
        Sort(); // a finger may have left the open tiles in another order
    }

    /// <summary>Sorts all views by their places, after many have moved.</summary>
    public void Sort()
    {
        var index = 0;
        foreach (var view in Children.OfType<TileItem>()
            .Where(view => view.Data.Place != null)
            .OrderBy(view => view.Data.Layer)
            .ThenBy(view => view.Data.MapID)
            .ToArray())
            view.SiblingIndex = index++;
    }

    /// <summary>The tile is gone from the play; its view shows its end alone.</summary>
    public void Forget(TileItemData tile) => tiles.Remove(tile);

    public void Clear() => tiles.Clear();
}
