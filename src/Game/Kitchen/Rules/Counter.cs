namespace Velmora.Game.Kitchen;

/// <summary>
/// The customers of a level: they come in waves, order, are served and leave. A wave fills the counter again whenever only one
/// is left, so the next wave begins only when the counter has been empty.
/// </summary>
public sealed class Counter
{
    public const float WalkSeconds = 0.5f, BubbleSeconds = 0.3f, MergeSeconds = 0.25f, FlightSeconds = 0.7f;

    /// <summary>From the last dish until they go: the tick is up, or the animal's hop is over.</summary>
    const float TickSeconds = 0.4f, HopSeconds = 0.8f;

    const int GuideLook = 6;

    readonly KitchenGamePanelData data;
    readonly Rng random;
    readonly bool isHarvest;
    readonly Agenda agenda = new();
    readonly List<Customer> customers = [];
    readonly List<int> freeLooks = [];
    int arrived, wave;

    internal Counter(KitchenGamePanelData data, Rng random, bool isHarvest) =>
        (this.data, this.random, this.isHarvest) = (data, random, isHarvest);

    /// <summary>Somebody comes in, or moves to another seat.</summary>
    public event Action<Customer>? Seated;

    public event Action<Customer>? Ordered, Sulked;

    public event Action<Dish>? Landed;

    /// <summary>With the seconds that their way out takes.</summary>
    public event Action<Customer, float>? Leaving;

    /// <summary>In the order they came.</summary>
    public IReadOnlyList<Customer> Customers => customers;

    /// <summary>Customers who were served and have left.</summary>
    public int Praise { get; private set; }

    public int Total => data.Orders.Count;

    public bool HasNewCustomer => arrived < Total;

    /// <summary>The last wanted dish has been taken.</summary>
    public bool IsAllServed => !HasNewCustomer && customers.TrueForAll(customer => customer.IsServed);

    /// <summary>Somebody's bubble is up.</summary>
    public bool HasOrder => customers.Exists(customer => customer.HasOrdered);

    public List<int> NeededFoods => [.. customers.SelectMany(customer => customer.NeededFoods).Distinct()];

    /// <param name="isGuided">The harvest's first customer is the one that its guide speaks of.</param>
    internal void Open(bool isGuided) => LetIn(isGuided && isHarvest ? GuideLook : null);

    internal void Advance(float seconds) => agenda.Advance(seconds);

    internal void LoseMood(float points)
    {
        foreach (var customer in customers)
        {
            if (customer.LoseMood(points)) Sulked?.Invoke(customer);
        }
    }

    /// <summary>The first who wants the food takes it. Null where nobody does.</summary>
    internal Dish? Serve(int food)
    {
        foreach (var customer in customers)
        {
            if (customer.Take(food) is not { } dish) continue;
            agenda.After(MergeSeconds + FlightSeconds, () => Land(dish));
            return dish;
        }
        return null;
    }

    void LetIn(int? look = null)
    {
        if (customers.Count > 1) return;
        var seats = Math.Min(data.GetShowCustomerNum(wave), customers.Count + Total - arrived);
        if (customers is [var waiting] && (seats > 1 || !waiting.IsServed)) Seat(waiting, 0, seats);
        while (customers.Count < seats)
        {
            var customer = new Customer(data.Orders[arrived++], TakeLook(look));
            look = null;
            data.ChangeTileProbability(customer.Order.NeedFoodId, add: true);
            customers.Add(customer);
            Seat(customer, customers.Count - 1, seats);
            agenda.After(WalkSeconds + BubbleSeconds, () => TakeOrder(customer));
        }
    }

    /// <summary>Everybody comes once before anybody comes again, and nobody stands beside their twin.</summary>
    int TakeLook(int? wished)
    {
        if (freeLooks.Count == 0) freeLooks.AddRange(Enumerable.Range(1, Customer.Looks).Except(customers.Select(other => other.Look)));
        var look = wished ?? random.Pick(freeLooks);
        freeLooks.Remove(look);
        return look;
    }

    void Seat(Customer customer, int place, int seats)
    {
        customer.Seat = (place, seats);
        Seated?.Invoke(customer);
    }

    void TakeOrder(Customer customer)
    {
        customer.HasOrdered = true;
        Ordered?.Invoke(customer);
    }

    void Land(Dish dish)
    {
        var customer = dish.Customer;
        customer.DishesInFlight--;
        customer.Cheer();
        Landed?.Invoke(dish);
        if (customer is { IsServed: true, DishesInFlight: 0 }) agenda.After(isHarvest ? HopSeconds : TickSeconds, () => Leave(customer));
    }

    void Leave(Customer customer)
    {
        var way = WalkSeconds * (customer.Seat.Place + 1);
        customers.Remove(customer);
        Praise++;
        if (customers.Count == 0) wave++;
        agenda.After(way, () => data.ChangeTileProbability(customer.Order.NeedFoodId, add: false));
        Leaving?.Invoke(customer, way);
        LetIn();
    }
}
