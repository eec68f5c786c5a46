namespace Velmora.Game.Kitchen;

/// <summary>One customer's order: one or two different foods, and how many of each.</summary>
public sealed record KitchenCustomerData(IReadOnlyList<int> NeedFoodId, IReadOnlyList<int> NeedFoodNum);

/// <summary>
/// What one try at a level is made of: the kinds in play, and every order. All of it is drawn at the start; only the weights
/// change later, so that new rows favour what the customers at the counter want.
/// </summary>
public sealed class KitchenGamePanelData
{
    public const int DinerCoin = 12, HarvestCoin = 43;

    const int DinerFoods = 11;

    /// <summary>They lie on the harvest belt beside the dish's ingredients, and nobody orders them.</summary>
    static readonly int[] Fillers = [27, 36, 41, 39, 31, 26, 17, 10, 4];

    readonly DTKitchenLevelDatas level;
    readonly Rng random;
    readonly List<int> kinds = [];
    readonly int[] weights;

    /// <param name="failures">How often the level was given up: it gets fewer kinds.</param>
    public KitchenGamePanelData(DTKitchenLevelDatas level, int failures, Rng random)
    {
        (this.level, this.random) = (level, random);
        var spared = level.FailedNumber == 0 ? 0 : failures / level.FailedNumber;
        var count = Math.Max(level.MinTileNumber, level.NormalTileNumber - spared);
        var harvest = level as DTHarvestKitchenLevelDatas;
        CoinKind = harvest == null ? DinerCoin : HarvestCoin;

        DrawKinds(harvest?.FoodNeedNumberList ?? Enumerable.Range(1, DinerFoods), count);
        int[] menu = [.. kinds];
        if (harvest != null) DrawKinds(Fillers, count);
        weights = [.. kinds.Select(_ => 1)];
        Orders = menu.Length == 0 ? [] : [.. Enumerable.Range(0, Math.Max(level.TargetCustomer, 0)).Select(_ => DrawOrder(menu))];
    }

    public int CoinKind { get; }

    public IReadOnlyList<int> CurrentTileTypeList => kinds;

    /// <summary>In the order in which the customers come.</summary>
    public IReadOnlyList<KitchenCustomerData> Orders { get; }

    /// <summary>How many customers stand at the counter together; the last wave repeats.</summary>
    public int GetShowCustomerNum(int wave) =>
        level.WaveCustomerNumList is [_, ..] waves ? Math.Max(waves[Math.Min(wave, waves.Count - 1)], 1) : 1;

    public void ChangeTileProbability(IReadOnlyList<int> foods, bool add)
    {
        foreach (var food in foods) weights[kinds.IndexOf(food)] += add ? 1 : -1;
    }

    /// <summary>The kinds of a new row. Each of the needed foods is among them, as far as there is room.</summary>
    public List<int> DrawRow(int length, IReadOnlyList<int> needed)
    {
        List<int> row = [.. Enumerable.Range(0, length).Select(_ => DrawKind())];
        if (needed.Count == 0) return row;
        foreach (var missing in needed.Except(row).ToList())
        {
            if (row.FindIndex(kind => !needed.Contains(kind)) is >= 0 and var column) row[column] = missing;
        }
        random.Shuffle(row);
        return row;
    }

    void DrawKinds(IEnumerable<int> source, int count)
    {
        List<int> left = [.. source.Except(kinds)];
        while (kinds.Count < count && left.Count > 0)
        {
            kinds.Add(random.Pick(left));
            left.Remove(kinds[^1]);
        }
    }

    int DrawKind() => kinds.Count == 0 || random.Float(0, 100) < level.CoinProbability ? CoinKind : kinds[DrawPlace(weights)];

    KitchenCustomerData DrawOrder(int[] menu)
    {
        var count = Math.Min(random.Next(Math.Max(level.FoodTypeNumber, 1)) + 1, menu.Length);
        List<int> foods = [], amounts = [];
        while (foods.Count < count)
        {
            var place = random.Next(menu.Length);
            while (foods.Contains(menu[place])) place = (place + 1) % menu.Length;
            foods.Add(menu[place]);
            amounts.Add(Math.Max(level.FoodNumberList.ElementAtOrDefault(DrawPlace(level.FoodProbabilityList)), 1));
        }
        return new(foods, amounts);
    }

    /// <summary>A place in the list, each as likely as its weight; a draw of the very total takes the last.</summary>
    int DrawPlace(IReadOnlyList<int> list)
    {
        var draw = random.Float(0, list.Sum());
        for (var place = 0; place < list.Count; place++)
        {
            draw -= list[place];
            if (draw < 0) return place;
        }
        return list.Count - 1;
    }
}
