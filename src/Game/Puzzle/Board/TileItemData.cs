namespace Velmora.Game.Puzzle;

/// <summary>One tile of a level in play: on the board, in the holding row or in the bar.</summary>
public sealed class TileItemData(int tileID)
{
    public int TileID { get; internal set; } = tileID;

    /// <summary>Where it lies on the board; null in the holding row and in the bar.</summary>
    public TilePlace? Place { get; internal set; }

    /// <summary>0 outside the board, whose layers count from 1.</summary>
    public int Layer => Place?.Layer ?? 0;

    public int MapID => Place?.MapID ?? 0;

    /// <summary>Ice, glue, gold, an oil drum or a curtain.</summary>
    public AttachLogic? AttachLogic { get; internal set; }

    public int AttachID => AttachLogic?.AttachId ?? 0;

    public bool IsBeCover => Place is { IsBeCover: true };

    /// <summary>Shown dark: covered itself, or glued to a covered tile.</summary>
    public bool IsDark => IsBeCover || AttachLogic is AttachLogic_2 { Partner.IsBeCover: true };

    /// <summary>Its gold was taken or has crumbled away.</summary>
    public bool IsSpentGold =>
        TileID == DavoZuzadUtil.GoldTileID && AttachLogic is not AttachLogic_3 { AttachState: < AttachLogic_3.Gone };

    /// <summary>Claimed by a prop, a firework or a parting pair, which will remove it soon: taps and searches pass it over.</summary>
    public bool IsDestroyed { get; internal set; }

    /// <summary>The place from which a finger took it into the bar. Undo can bring it back there.</summary>
    public TilePlace? ClickInfo { get; internal set; }

    /// <summary>When its move into the bar, or along it, ends.</summary>
    internal double ArrivesAt { get; set; }
}
