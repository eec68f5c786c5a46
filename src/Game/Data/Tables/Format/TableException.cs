namespace Velmora.Game.Data;

/// <summary>A table that can't be read; the message names the table, the row and the column.</summary>
public sealed class TableException(string message, Exception? cause = null) : FormatException(message, cause);
