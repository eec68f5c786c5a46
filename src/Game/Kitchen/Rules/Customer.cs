namespace Velmora.Game.Kitchen;

/// <summary>Somebody at the counter. Nobody ever gives up waiting.</summary>
public sealed class Customer(KitchenCustomerData order, int look)
{
    public const int Looks = 9;

    const float FullMood = 100, SulkingMood = 66;

    readonly int[] needNum = [.. order.NeedFoodNum];
    float mood = FullMood;

    public KitchenCustomerData Order => order;

    /// <summary>From 1 to <see cref="Looks"/>.</summary>
    public int Look => look;

    /// <summary>Their place, from 0, and how many places the counter has just now.</summary>
    public (int Place, int Of) Seat { get; internal set; }

    /// <summary>Their bubble is up: only then do they take food.</summary>
    public bool HasOrdered { get; internal set; }

    /// <summary>Everything has been taken for them, though some of it may still fly.</summary>
    public bool IsServed => needNum.All(count => count == 0);

    public IEnumerable<int> NeededFoods => order.NeedFoodId.Where((_, slot) => needNum[slot] > 0);

    internal int DishesInFlight { get; set; }

    /// <summary>Null where they don't want it.</summary>
    internal Dish? Take(int food)
    {
        for (var slot = 0; HasOrdered && slot < needNum.Length; slot++)
        {
            if (order.NeedFoodId[slot] != food || needNum[slot] == 0) continue;
            DishesInFlight++;
            return new(this, slot, --needNum[slot]);
        }
        return null;
    }

    /// <summary>True when their patience runs out: they show it, and begin anew.</summary>
    internal bool LoseMood(float points)
    {
        if (!HasOrdered || IsServed) return false;
        mood -= points;
        if (mood >= SulkingMood) return false;
        Cheer();
        return true;
    }

    internal void Cheer() => mood = FullMood;
}

/// <summary>A food on its way to one line of an order, and how many of it are wanted after this one.</summary>
public sealed record Dish(Customer Customer, int Slot, int Left);
