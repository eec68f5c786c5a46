namespace Velmora.Game.Puzzle;

// which picture shows a kind of tile
static partial class DavoZuzadUtil
{
    const int FirstSkin = 1;

    /// <summary>The tile skin that the player has chosen; the first one if this version of the game has no pictures of it.</summary>
    public static int CurTileImageIndex =>
        GameManager.PlayerData.TileImageIndex is var skin && AllDavoZuzadSprites(skin).Count > 0 ? skin : FirstSkin;

    /// <summary>The pictures of a skin by kind, placeholders included.</summary>
    public static IReadOnlyDictionary<int, string> AllDavoZuzadSprites(int tileImageIndex) =>
        Stage.Current.Single<TilePictures>().Of(tileImageIndex).Open;

    /// <summary>A kind in the chosen skin.</summary>
    public static string GetTileSprite(int tileID) => GetTileSprite(CurTileImageIndex, tileID);

    /// <summary>Fails for a kind that the skin doesn't have.</summary>
    public static string GetTileSprite(int tileImageIndex, int tileID, bool covered = false)
    {
        var (open, dark) = Stage.Current.Single<TilePictures>().Of(tileImageIndex);
        return (covered ? dark : open)[tileID];
    }

    /// <summary>The names of each skin's pictures, put together once: every tile asks for its own again and again.</summary>
    sealed class TilePictures
    {
        const int FirstKind = -3;

        readonly Dictionary<int, (Dictionary<int, string> Open, Dictionary<int, string> Covered)> skins = [];

        public (Dictionary<int, string> Open, Dictionary<int, string> Covered) Of(int skin)
        {
            if (skins.TryGetValue(skin, out var known)) return known;
            (Dictionary<int, string> Open, Dictionary<int, string> Covered) names = ([], []);
            for (var kind = FirstKind; Pictures.Has($"TileIcons{skin}[{kind}]"); kind++)
            {
                names.Open[kind] = $"TileIcons{skin}[{kind}]";
                names.Covered[kind] = $"TileIcons{skin}[{kind}_Covered]";
            }
            return skins[skin] = names;
        }
    }
}
