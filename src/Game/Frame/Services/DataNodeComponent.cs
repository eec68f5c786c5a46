namespace Velmora.Game;

/// <summary>Values handed from one screen to the next.</summary>
public sealed partial class DataNodeComponent : FrameworkComponent
{
}
