namespace Velmora.Game;

/// <summary>The configuration tables.</summary>
public sealed partial class DataTableComponent : FrameworkComponent
{
}
