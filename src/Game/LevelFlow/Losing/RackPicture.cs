/*
 * Copies the player's rack from the open level and lets its last tiles rise and sink back in a
 * loop, to show what a continue takes out. Show rebuilds the tiles on each call; without level
 * data in DavoZuzadPanel it leaves them empty.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The player's full rack in small, and how its last tiles leave it.</summary>
sealed class RackPicture : Node
{
    const float Pitch = 117, Lift = 86;

    readonly SlotBarFrame frame;
    readonly Node tiles;

    public RackPicture()
    {
        Scale = 0.74f;
        KeepsSides = true; // as the rack itself
        Children = [frame = new SlotBarFrame(), tiles = new Node()];
    }

    public void Show(int takenOut)
    {
        tiles.DestroyChildren();
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>() is not { PanelData: not null } level) return;
        // Seven slots give a frame 850 wide, with tile centres from -351 to 351.
        var slots = level.Play.TileCellNum;
        (frame.Slots, frame.Size) = (slots, new(slots * Pitch + 31, 139));
        TileItemData[] held = [.. level.Play.Bar.Tiles];
        for (var i = 0; i < held.Length; i++)
        {
            var tile = tiles.Add(new Sprite(
                DavoZuzadUtil.GetTileSprite(DavoZuzadUtil.CurTileImageIndex, held[i].TileID, false),
                TileArt.CellWidth * TileItem.BarScale,
                TileArt.CellHeight * TileItem.BarScale)
            {
                X = (i - (slots - 1) / 2f) * Pitch,
            });
            // With 7 tiles and 3 taken out, 0 to 3 stay still; 6 first rises after 0.5 s, 5 after
            // 0.62 s and 4 after 0.74 s. With 0 taken out none moves.
            if (i < held.Length - takenOut) continue;
            Tween.Sequence(tile)
                .Interval(0.5f + (held.Length - 1 - i) * 0.12f)
                .Append(tile.MoveYTo(Lift, 0.35f).SetEase(Ease.OutBack))
                .Interval(1.4f)
                .Append(tile.MoveYTo(0, 0.3f).SetEase(Ease.InOutSine))
                .SetLoops(-1);
        }
    }
}
