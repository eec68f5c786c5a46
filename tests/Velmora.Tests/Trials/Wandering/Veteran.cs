using Velmora.Game.Ads;

namespace Velmora.Tests;

/// <summary>A player for whom every feature is open, with the means to take part in all of them.</summary>
static class Veteran
{
    /// <summary>A weekend in the second half of a month: most activities run.</summary>
    public static readonly DateTime BusyDay = new(2027, 2, 27, 16, 0, 0);

    const int Level = 70;

    static readonly (TotalItemData Item, int Count)[] Means =
    [
        (TotalItemData.Coin, 200_000), (TotalItemData.Star, 300), (TotalItemData.Pickaxe, 30), (TotalItemData.MergeEnergyBox, 30),
    ];

    /// <summary>Who is new in this data folder becomes one; who is one already stays as they are.</summary>
    public static Wanderer Start(StageOptions options)
    {
        var player = new Wanderer(options, Habits.Lavish);
        AdvertTheatre.Open();
        if (GameManager.PlayerData.NowLevel >= Level) return player;
        GameManager.PlayerData.NowLevel = Level;
        foreach (var (item, count) in Means) GameManager.PlayerData.AddItemNum(item, count);
        return player;
    }
}
