namespace Velmora.Platform;

public interface INetwork
{
    /// <summary>Whether the outside services can be reached.</summary>
    bool IsReachable { get; }
}

/// <summary>The local services are always there, unless somebody tries what the game does without them.</summary>
public sealed class LocalNetwork : INetwork
{
    public bool IsReachable { get; set; } = true;
}
