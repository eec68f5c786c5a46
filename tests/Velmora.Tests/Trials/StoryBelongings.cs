namespace Velmora.Tests;

/// <summary>
/// What the player has made of stars and coins: the worth of all restored objects and of all bought themes, and the chests taken.
/// </summary>
readonly record struct StoryBelongings(int Stars, int Coins, int Chests)
{
    // a game is asked before it has read its own tables
    static readonly DTDecorateItem Objects = Table<DTDecorateItem>();
    static readonly DTBGID Backgrounds = Table<DTBGID>();
    static readonly DTTileID Skins = Table<DTTileID>();

    public static StoryBelongings Read()
    {
        var (model, player) = (DecorationModel.Instance, GameManager.PlayerData);
        return new(
            Objects.decorateItem.Where(item => model.GetTargetDecorationType(item) > 0)
                .Sum(item => item.Cost),
            Backgrounds.BGItemDatas.Where(row => player.IsOwnBGID(row.ID)).Sum(row => row.BGPrice)
                + Skins.TileDatas.Where(row => player.IsOwnTileID(row.ID)).Sum(row => row.TilePrice),
            model.GetHighestFinishedDecorationAreaID());
    }

    /// <summary>Exactly the price has gone; a chest only gives.</summary>
    public bool MayBecome(StoryBelongings next, Dictionary<TotalItemType, int> change)
    {
        if (next.Chests != Chests)
            return next == this with { Chests = Chests + 1 } && change.Count > 0 && change.Values.All(gain => gain > 0);
        return change.Count == 1
            && change.GetValueOrDefault(TotalItemType.Star) == Stars - next.Stars
            && change.GetValueOrDefault(TotalItemType.Coin) == Coins - next.Coins;
    }

    static T Table<T>() where T : class, new() =>
        TableReader.Read<T>(typeof(T).Name, File.ReadAllBytes(Path.Combine(Assets.FindContent(), "Tables", $"{typeof(T).Name}.json")));
}
