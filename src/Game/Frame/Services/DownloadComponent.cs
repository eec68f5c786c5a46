namespace Velmora.Game;

/// <summary>Packs of content that are fetched when needed.</summary>
public sealed partial class DownloadComponent : FrameworkComponent
{
}
