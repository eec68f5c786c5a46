namespace Velmora.Game.Shop;

/// <summary>The free twin of a one-plus-one pack. Its record is "form,product" from the purchase until it is given.</summary>
public static class TwinGift
{
    public static bool IsDue => Record != "";

    /// <summary>It is due, and its pack isn't on sale any more.</summary>
    public static bool IsOverdue => IsDue && Record.Split(',')[0] != Seasons.OnSale?.FormName;

    static string Record { get => GameManager.PlayerData.OnePlusOnePackType; set => GameManager.PlayerData.OnePlusOnePackType = value; }

    public static bool IsDueFor(string form, ProductNameType product) => Record == $"{form},{product}";

    public static void Promise(int seasonId, ProductNameType product)
    {
        Give(); // there is one record, and a twin that was paid for is never written over
        Record = $"{Seasons.Table.Find(seasonId)?.FormName},{product}";
    }

    /// <summary>Grants what is due and clears the record, in one save.</summary>
    public static void Give()
    {
        if (!IsDue) return;
        if (Record.Split(',') is [_, var name] && Enum.TryParse<ProductNameType>(name, out var product) && Package.Of(product).Count > 0)
            RewardManager.Instance.AddNeedGetReward(product);
        else
            Log.Warning($"The twin \"{Record}\" names no product");
        Record = "";
    }
}
