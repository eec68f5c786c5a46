namespace Velmora.Game.Data;

/// <summary>The levels of a kitchen, in order.</summary>
public abstract class KitchenLevelTable<T> where T : DTKitchenLevelDatas
{
    public List<T> KitchenLevelDatas { get; init; } = [];
}

public sealed class DTKitchenLevelData : KitchenLevelTable<DTKitchenLevelDatas>;

public sealed class DTHarvestKitchenLevelData : KitchenLevelTable<DTHarvestKitchenLevelDatas>;

public class DTKitchenLevelDatas
{
    List<int>? foodNumberList, foodProbabilityList, waveCustomerNumList;

    public int ID { get; init; }
    public int TargetCustomer { get; init; }

    /// <summary>
    /// Kinds of tiles in play; each <see cref="FailedNumber"/> failures take one away, down to <see cref="MinTileNumber"/>.
    /// </summary>
    public int NormalTileNumber { get; init; }

    public int MinTileNumber { get; init; }

    /// <summary>0: the level never gets easier.</summary>
    public int FailedNumber { get; init; }

    /// <summary>The most kinds of food in one order, 1 or 2.</summary>
    public int FoodTypeNumber { get; init; }

    /// <summary>How fast a waiting customer loses patience.</summary>
    public float EmotionReduce { get; init; }

    /// <summary>Of a hundred new tiles, how many are coins.</summary>
    public int CoinProbability { get; init; }

    /// <summary>The amounts one food can be ordered in, and their weights.</summary>
    public string FoodNumber { get; init; } = "";

    public string FoodProbability { get; init; } = "";

    /// <summary>Customers who come together, wave by wave; the last entry repeats.</summary>
    public string WaveCustomerNum { get; init; } = "";

    public List<int> FoodNumberList => foodNumberList ??= Cell.StrictNumbers(FoodNumber);

    public List<int> FoodProbabilityList => foodProbabilityList ??= Cell.StrictNumbers(FoodProbability);

    public List<int> WaveCustomerNumList => waveCustomerNumList ??= Cell.StrictNumbers(WaveCustomerNum);
}

public sealed class DTHarvestKitchenLevelDatas : DTKitchenLevelDatas
{
    List<int>? foodNeedNumberList;

    /// <summary>The tiles that customers order.</summary>
    public string FoodNeedNumber { get; set; } = "";

    public List<int> FoodNeedNumberList => foodNeedNumberList ??= Cell.StrictNumbers(FoodNeedNumber);
}
