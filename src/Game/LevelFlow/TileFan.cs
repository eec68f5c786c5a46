using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>Three tiles of the player's skin, fanned out: the picture for "the tiles of a level".</summary>
sealed class TileFan : Node
{
    public TileFan()
    {
        KeepsSides = true;
        Children = [Tile(13, new(-108, -10), 10), Tile(13, new(108, -10), -10), Tile(2, new(0, 6), 0)];
    }

    static Sprite Tile(int kind, Vector2 place, float turn) =>
        new(DavoZuzadUtil.GetTileSprite(kind), TileArt.CellWidth * 1.15f, TileArt.CellHeight * 1.15f) { Position = place, Rotation = turn };
}
