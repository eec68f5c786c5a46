namespace Velmora.Game.Data;

/// <summary>A gem of the dig, and the squares that it covers. Its id is its stage times 100, plus a number.</summary>
public sealed class DRGemData : DataRowBase
{
    public const string Table = "GemData";

    /// <summary>The kind of stone: its colour and its cut.</summary>
    public string AssetName { get; private set; } = "";

    public int Width { get; private set; }

    public int Height { get; private set; }

    public int Stage => Id / 100;

    protected override void Read(RowCells cells) => (AssetName, Width, Height) = (cells.Text(3), cells.Number(4), cells.Number(5));
}

/// <summary>What the chest of a stage holds.</summary>
public sealed class DRChestData : DataRowBase
{
    public const string Table = "ChestData";

    public int[] RewardsId { get; private set; } = [];

    public int[] RewardsNum { get; private set; } = [];

    protected override void Read(RowCells cells)
    {
        (RewardsId, RewardsNum) = (cells.Numbers(3), cells.Numbers(4));
        if (RewardsId.Length != RewardsNum.Length) throw new FormatException("items and counts don't pair up");
    }
}

/// <summary>The levels from which a stage draws one.</summary>
public sealed class DRLevelData : DataRowBase
{
    public const string Table = "LevelData";

    public int[] LevelsId { get; private set; } = [];

    protected override void Read(RowCells cells) => LevelsId = cells.Numbers(3);
}
