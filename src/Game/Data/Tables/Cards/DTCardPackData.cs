namespace Velmora.Game.Data;

/// <summary>What the five grades of card packs can hold.</summary>
public sealed class DTCardPackData
{
    public List<CardPack> CardPacks { get; init; } = [];

    public List<CardPack> GetCardPacksByPackageID(int packageID) => CardPacks.FindAll(row => row.CardPackageID == packageID);

    /// <summary>The stars of the cards that one opening brings. Shares below a whole leave the rest to the last row.</summary>
    public int[] RandomGetCardStarListByPackageID(int packageID)
    {
        var packs = GetCardPacksByPackageID(packageID);
        var draw = Stage.Current.Random.Float();
        var sum = 0f;
        return (packs.Find(pack => (sum += pack.CardStarArrayWeight) >= draw) ?? packs.LastOrDefault())?.CardStarArray ?? [];
    }
}

public sealed class CardPack
{
    public int CardPackageID { get; init; }

    /// <summary>The row's share among those of its grade.</summary>
    public float CardStarArrayWeight { get; init; }

    public int[] CardStarArray { get; init; } = [];
}
