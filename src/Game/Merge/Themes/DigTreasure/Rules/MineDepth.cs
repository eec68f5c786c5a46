namespace Velmora.Game.Merge;

/// <summary>How far down the player has come in this period.</summary>
public static class MineDepth
{
    public const int Rows = 8, Cols = 6;
    public const int MetresALayer = 100, MetresAMark = 1000;

    const string LayersKey = "DigTreasureCurDepth", MarkKey = "DigTreasureStageDepth";

    /// <summary>The rows that have left the board at its top.</summary>
    public static int Layers { get => Stage.Current.Settings.GetInt(LayersKey); set => MergePlayerData.SetInt(LayersKey, value); }

    /// <summary>At the board's lower edge.</summary>
    public static int Metres => (Layers + Rows) * MetresALayer;

    /// <summary>A full thousand was passed, and nobody has cheered yet.</summary>
    public static bool HasNewMark => Metres >= Stage.Current.Settings.GetInt(MarkKey) + MetresAMark;

    public static void TakeMark() => MergePlayerData.SetInt(MarkKey, Metres / MetresAMark * MetresAMark);

    public static void Clear()
    {
        Layers = 0;
        MergePlayerData.SetInt(MarkKey, 0);
    }
}
