/*
 * Lays a light over a tile and starts afresh on each enable: the light fades in, unless memory is
 * very low, while a loop rocks the tile itself.
 */
using System.Collections;

namespace Velmora.Game.Puzzle;

/// <summary>A firework tile can't wait: it glows, and rocks every few seconds.</summary>
sealed class FireworkGlow : Node
{
    const float Rest = 3;

    readonly Node tile;
    readonly Sprite light;

    public FireworkGlow(Node tile)
    {
        this.tile = tile;
        Add(light = new Sprite("Tile[Glow]", TileArt.CellWidth, TileArt.CellHeight));
    }

    protected override void OnEnable()
    {
        light.Alpha = 0;
        if (!SystemInfoManager.IsSuperLowMemorySize) light.FadeTo(1, 0.6f).SetDelay(2);
        Run(RockNowAndThen());
    }

    protected override void OnDisable() => light.KillTweens();

    IEnumerator RockNowAndThen()
    {
        while (true)
        {
            yield return Wait.Seconds(Rest);
            // A tile already moving skips this turn; the next try comes Rest seconds later.
            if (!tile.IsMoving()) tile.PunchRotation(7, 0.4f, 6);
        }
    }
}
