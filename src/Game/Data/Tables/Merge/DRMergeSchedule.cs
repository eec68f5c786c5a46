namespace Velmora.Game.Data;

/// <summary>Its name ends the names of the theme's tables, forms and pictures.</summary>
public enum MergeTheme { None, Halloween, Christmas, StPatricks, LoveGiftBattle, DigTreasure, Cinderella }

/// <summary>One period of the merge game. It holds its start, but not its end.</summary>
public sealed class DRMergeSchedule : DataRowBase
{
    public const string Table = "MergeScheduleData";

    public DateTime StartTime { get; private set; }

    public DateTime EndTime { get; private set; }

    public MergeTheme Theme { get; private set; }

    /// <summary>The last thing of the main route.</summary>
    public int MaxPropId { get; private set; }

    /// <summary>The tile skin that the period gives; 0: none.</summary>
    public int TileId { get; private set; }

    /// <summary>The same skin as an item.</summary>
    public int TileRewardId { get; private set; }

    public bool Covers(DateTime time) => StartTime <= time && time < EndTime;

    protected override void Read(RowCells cells)
    {
        (StartTime, EndTime, Theme) = (cells.Date(3), cells.Date(4), (MergeTheme)cells.Number(5));
        (MaxPropId, TileId, TileRewardId) = (cells.Number(6), cells.Number(7), cells.Number(8));
    }
}
