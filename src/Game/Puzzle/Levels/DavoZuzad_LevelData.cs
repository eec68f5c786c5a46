using System.Text.Json;
using System.Text.Json.Serialization;

namespace Velmora.Game.Puzzle;

/// <summary>
/// A level as its file describes it. Playing needs it prepared: its placeholders dealt (<see cref="DavoZuzadUtil.GetNewData"/>).
/// </summary>
public sealed partial class DavoZuzad_LevelData
{
    static readonly JsonSerializerOptions Compact = new()
    {
        Converters = { new TileDictConverter(), new JsonStringEnumConverter() },
    };

    static readonly JsonSerializerOptions Indented = new(Compact) { WriteIndented = true };

    public TileMap AllLayerTileDict { get; set; } = [];

    /// <summary>Set by the preparation: how many tiles it turned to gold.</summary>
    public int GoldTileCount { get; set; }

    /// <summary>Oil drums that the level pays.</summary>
    public int GasolineCount { get; set; }

    /// <summary>The kinds that the deal may use, in order of preference.</summary>
    public int[] TileItemArray { get; set; } = [];

    /// <summary>How many different kinds the deal aims for.</summary>
    public int TotalItemNum { get; set; }

    /// <summary>How far the board moves to stand in the middle, in half tiles.</summary>
    public float[] MoveVect { get; set; } = [0, 0];

    public int TileTotalNum { get; set; }

    public TileLevelHardType TileLevelHardType { get; set; }

    /// <summary>Drawn in the editor, or chosen by people among several: whoever makes all levels again leaves it as it is.</summary>
    [JsonIgnore(Condition = JsonIgnoreCondition.WhenWritingDefault)]
    public bool IsMadeByHand { get; set; }

    [JsonIgnore]
    public float Scale { get; set; } = 1;

    [JsonIgnore]
    public int TotalCount => totalCount > 0 ? totalCount : totalCount = AllLayerTileDict.TileCount;

    int totalCount;

    public static DavoZuzad_LevelData FromJson(string content) =>
        JsonSerializer.Deserialize<DavoZuzad_LevelData>(content, Compact) ?? throw new JsonException("The level is empty.");

    public static string ToJson(DavoZuzad_LevelData data, bool indented = true) =>
        JsonSerializer.Serialize(data, indented ? Indented : Compact);

    /// <summary>A level of its own to deal and play, from the same file.</summary>
    public DavoZuzad_LevelData Copy()
    {
        var copy = (DavoZuzad_LevelData)MemberwiseClone();
        copy.AllLayerTileDict = AllLayerTileDict.Copy();
        return copy;
    }
}
