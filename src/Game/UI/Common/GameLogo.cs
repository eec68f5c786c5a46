/*
 * Shows seven tiles around the painted name and keeps them swaying while the node is enabled. The
 * constructor adds the tiles in table order and the name last, so child i belongs to row i, and
 * enabling relies on that.
 */
namespace Velmora.Game.UI;

/// <summary>The game's name, with a few tiles that float around it.</summary>
public sealed class GameLogo : Node
{
    static readonly (int Kind, float X, float Y, float Turn, float Size)[] Tiles =
    [
        (4, -330, 232, 14, 1.1f), (9, -120, 296, -9, 1.35f), (2, 118, 286, 10, 1.25f), (13, 330, 218, -15, 1.1f),
        (7, -258, -246, -12, 1.1f), (16, 4, -282, 6, 1.25f), (10, 262, -250, 13, 1.1f),
    ];

    public GameLogo()
    {
        Size = new(1000, 760);
        foreach (var (kind, x, y, turn, size) in Tiles)
            Add(new Sprite($"TileIcons1[{kind}]") { Position = new(x, y), Rotation = turn, Scale = size });
        Add(new GameName());
    }

    /// <summary>Each tile at its own pace, as boats in a harbour.</summary>
    protected override void OnEnable()
    {
        for (var i = 0; i < Tiles.Length; i++)
        {
            var tile = Children[i];
            // Both tweens aim relative to where the tile stands, so it first returns to its place
            // in the table; otherwise each enabling would shift it further.
            tile.KillTweens();
            (tile.Position, tile.Rotation) = (new(Tiles[i].X, Tiles[i].Y), Tiles[i].Turn);
            // For i from 0 to 6, i * 5 % 7 gives 0, 5, 3, 1, 6, 4, 2: no two tiles share a pace,
            // from 1.5 to 2.16 seconds.
            var seconds = 1.5f + i * 5 % 7 * 0.11f;
            tile.MoveYTo(tile.Y + (i % 2 == 0 ? 16 : -16), seconds).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
            tile.RotateTo(tile.Rotation - MathF.Sign(tile.Rotation) * 7, seconds * 1.3f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
        }
    }

    protected override void OnDisable()
    {
        foreach (var tile in Children) tile.KillTweens();
    }

    sealed class GameName : KitPart
    {
        public GameName() => Size = new(1000, 360);

        protected override float Reach => 80;

        protected override object LookKey => typeof(GameName);

        protected override void Paint(SKCanvas canvas) => canvas.GameName();
    }
}
