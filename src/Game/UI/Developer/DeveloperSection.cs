namespace Velmora.Game.UI;

/// <summary>One subject of the developer's window: buttons stand side by side, anything else takes a row.</summary>
public sealed record DeveloperSection(string Title, Node[] Rows);
