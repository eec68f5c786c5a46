namespace Velmora.Album.Pages;

/// <summary>Where the start leads.</summary>
public sealed class JourneyPages : AlbumPages
{
    public override IEnumerable<Page> Pages => [new("map", ReachMap)];
}
