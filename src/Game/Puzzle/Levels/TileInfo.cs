using System.Globalization;

namespace Velmora.Game.Puzzle;

/// <summary>One occupied cell of a layer, as a level file has it.</summary>
/// <param name="TileID">-3 to 1 a placeholder that is dealt at every start, 2 to 19 a kind, above 19 a special tile.</param>
/// <param name="AttachID">What lies on the tile; 0 for nothing.</param>
public readonly record struct TileInfo(
    int TileID, int AttachID = 0, TileMoveDirectionType DirectionType = TileMoveDirectionType.None)
{
    /// <summary>Tile, attachment and direction; the last two only where they say something: 5, 7_1, 5_0_-2.</summary>
    public string ToText()
    {
        var text = TileID.ToString(CultureInfo.InvariantCulture);
        if (DirectionType != TileMoveDirectionType.None) return FormattableString.Invariant($"{text}_{AttachID}_{(int)DirectionType}");
        return AttachID == AttachIds.None ? text : FormattableString.Invariant($"{text}_{AttachID}");
    }

    public static TileInfo Parse(string text)
    {
        var parts = text.Split('_');
        return new(
            Number(parts[0]),
            parts.Length > 1 ? Number(parts[1]) : 0,
            parts.Length > 2 ? (TileMoveDirectionType)Number(parts[2]) : TileMoveDirectionType.None);

        int Number(string part) => int.TryParse(part, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out var number)
            ? number
            : throw new FormatException($"The cell text '{text}' is not made of whole numbers.");
    }
}
