namespace Velmora.Game.Puzzle;

/// <summary>
/// Whoever shows a level in play. Each call tells what has just happened: the board, the bar and the holding row
/// already stand as they will, and the picture follows in its own time.
/// </summary>
public interface IPuzzleShow
{
    /// <summary>
    /// A tile left the board or the holding row for the bar. Every tile of the bar now glides to its place in <see cref="SlotBar.Tiles"/>.
    /// </summary>
    void OnTaken(TileItemData tile, TakeCause cause) { }

    /// <summary>A tile changed between dark and lit, see <see cref="TileItemData.IsDark"/>.</summary>
    void OnCoverChanged(TileItemData tile) { }

    /// <summary>A tap that its ice, curtain or covered glue partner refused.</summary>
    void OnRefused(TileItemData tile) { }

    /// <summary>Three of a kind cleared. The bar closes the gap after <see cref="PuzzleTimes.CloseGap"/>.</summary>
    void OnMatched(PuzzleMatch match) { }

    /// <summary>The level's last three tiles stand in the bar and clear after <see cref="PuzzleTimes.LastTriple"/>.</summary>
    void OnLastTriple(TileItemData[] tiles) { }

    /// <summary>The bar tile moved to the holding row. Of several at once, each is a little later than the one before.</summary>
    void OnHeld(TileItemData tile, int order) { }

    /// <summary>Undo brought a tile back to its place on the board.</summary>
    void OnReturned(TileItemData tile) { }

    /// <summary>Two glued tiles part; they go into the bar after <see cref="PuzzleTimes.GlueParting"/>.</summary>
    void OnParting(TileItemData left, TileItemData right) { }

    /// <summary>A prop has claimed a tile and takes it into the bar after these seconds.</summary>
    void OnClaimed(TileItemData tile, float seconds) { }

    /// <summary>A tile's attachment wears, opens or closes.</summary>
    void OnAttachChanged(TileItemData tile) { }

    /// <summary>A tile lost its attachment; with the effect, it breaks in view.</summary>
    void OnAttachReleased(TileItemData tile, AttachLogic attach, bool showEffect) { }

    /// <summary>A gold tile was taken while its gold lasted, or an oil drum was collected.</summary>
    void OnCollected(TileItemData tile, AttachLogic attach) { }

    /// <summary>
    /// Fireworks rise from the tapped tile to these three, which burst one after the other, see <see cref="PuzzleTimes"/>.
    /// </summary>
    void OnFireworks(TileItemData firework, IReadOnlyList<TileItemData> targets) { }

    /// <summary>A tile burst where it stood.</summary>
    void OnDestroyed(TileItemData tile) { }

    /// <summary>A booster turned a board tile into a firework tile.</summary>
    void OnBecameFirework(TileItemData tile) { }

    /// <summary>Every tile of the board now lies on the place given here.</summary>
    void OnShuffled(IReadOnlyList<ShuffledTile> tiles) { }

    /// <summary>The bar has its eighth slot.</summary>
    void OnSlotAdded() { }

    /// <summary>This tap made a kind of the bar completable. Only told where <see cref="PuzzlePlay.PraisesTaps"/> is set.</summary>
    void OnGoodTap(TileItemData tile) { }

    void OnWon() { }

    void OnLost() { }
}

public enum TakeCause
{
    Finger,

    /// <summary>The magnet or the crane: attachments hear of it only once.</summary>
    Prop,
}

/// <param name="BarCount">Open tiles left in the bar.</param>
/// <param name="Praise">The word to praise the player with, if any. Clips and sounds are named after it.</param>
public sealed record PuzzleMatch(TileItemData[] Tiles, int BarCount, string? Praise);

public readonly record struct ShuffledTile(TileItemData Tile, TilePlace From, TilePlace To);
