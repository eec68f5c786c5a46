namespace Velmora.Album;

/// <summary>The screens of one feature, each in a state a player would see. Deriving from this is all it takes to be in the album.</summary>
public abstract class AlbumPages
{
    public abstract IEnumerable<Page> Pages { get; }
}

/// <summary>A picture of the album: its name, and what brings an empty stage into that state.</summary>
public sealed record Page(string Name, Action<StageDriver> Show)
{
    /// <summary>How long the stage plays before the picture is taken.</summary>
    public float Seconds { get; init; } = 1;

    public (int Width, int Height) Size { get; init; } = (1080, 1920);
}
