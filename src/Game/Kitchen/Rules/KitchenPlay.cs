namespace Velmora.Game.Kitchen;

public enum KitchenPhase
{
    /// <summary>The first customers walk in.</summary>
    Opening,
    Playing,
    LostAtTop,
    LostByBar,
    LostByWaiting,

    /// <summary>The last wanted dish is taken: nothing can lose the level any more.</summary>
    Ending,
    Won,
}

/// <summary>Why a level stands still. It runs only while nothing holds it.</summary>
[Flags]
public enum KitchenHold { None = 0, Guide = 1, Question = 2, Attention = 4, Rewinding = 8 }

/// <summary>
/// One level of either kitchen, without a picture. Tiles go from the <see cref="Belt"/> into the <see cref="Bar"/>, three alike
/// become a dish for the <see cref="Counter"/>, and the level is won when the last customer leaves.
/// </summary>
public sealed class KitchenPlay
{
    public const float SlotSeconds = 0.4f, SinkSeconds = 0.5f;

    const float CheckSeconds = 0.2f, HarvestDrop = 140;

    /// <summary>Frames don't add up to exactly a fifth of a second.</summary>
    const float Tolerance = 0.0001f;

    readonly Agenda sets = new(), moves = new();
    readonly float moodPerSecond;
    readonly bool isGuided;
    float sinceCheck, beltRest;

    /// <param name="isGuided">The guide will ask for the first order, so every row of the opening has what that wants.</param>
    public KitchenPlay(DTKitchenTaskDatas task, DTKitchenLevelDatas level, int failures, Rng random, bool isGuided = false)
    {
        this.isGuided = isGuided;
        var isHarvest = level is DTHarvestKitchenLevelDatas;
        Data = new(level, failures, random);
        Counter = new(Data, random, isHarvest);
        Belt = new(task, () => Data.DrawRow(Belt.Width, FoodsForNewRow));
        moodPerSecond = isHarvest ? level.EmotionReduce * level.EmotionReduce : 0;
        Counter.Ordered += _ => Begin();
        if (isHarvest) Counter.Landed += DropForFullOrder;
    }

    public event Action? PhaseChanged, WarningChanged;

    /// <summary>A tile has gone from the belt into the bar.</summary>
    public event Action<FoodTile>? Taken;

    /// <summary>Three have left the bar: as a dish, as coins, or for nobody.</summary>
    public event Action<FoodTile[], Dish>? Served;

    public event Action<FoodTile[]>? Cashed, Wasted;

    /// <summary>The belt went down by so much, which takes <see cref="SinkSeconds"/>.</summary>
    public event Action<float>? Sank;

    public KitchenGamePanelData Data { get; }

    public Belt Belt { get; }

    public ChosenBar Bar { get; } = new();

    public Counter Counter { get; }

    public KitchenPhase Phase { get; private set; }

    public KitchenHold Holds { get; private set; }

    public bool IsRunning => Phase == KitchenPhase.Playing && Holds == KitchenHold.None;

    public bool IsLost => Phase is KitchenPhase.LostAtTop or KitchenPhase.LostByBar or KitchenPhase.LostByWaiting;

    /// <summary>The top row has reached the warning line.</summary>
    public bool IsWarning { get; private set; }

    IReadOnlyList<int> FoodsForNewRow =>
        isGuided && Phase == KitchenPhase.Opening && Data.Orders is [var first, ..] ? first.NeedFoodId : Counter.NeededFoods;

    public void Open() => Counter.Open(isGuided);

    public void Hold(KitchenHold reason) => Holds |= reason;

    public void Release(KitchenHold reason) => Holds &= ~reason;

    public void Advance(float seconds)
    {
        moves.Advance(seconds);
        Counter.Advance(seconds);
        if (Phase != KitchenPhase.Won && Counter.Praise == Counter.Total) Enter(KitchenPhase.Won);

        // a dish that is ready in a pause waits for its end, and with it the guest; coins don't
        if (IsRunning || Phase == KitchenPhase.Ending) sets.Advance(seconds);
        if (!IsRunning) return;
        Counter.LoseMood(moodPerSecond * seconds);
        if (beltRest > 0) beltRest -= seconds;
        else MoveBelt(seconds);
    }

    /// <summary>False, and nothing happens, unless the level runs and the tile can be seen on the belt.</summary>
    public bool Tap(FoodTile tile)
    {
        if (!IsRunning || !Belt.Take(tile)) return false;
        if (Bar.Add(tile) is { } set) (tile.Kind == Data.CoinKind ? moves : sets).After(SlotSeconds, () => Merge(set));
        Taken?.Invoke(tile);
        if (Bar.IsFull) Enter(KitchenPhase.LostByBar);
        return true;
    }

    /// <summary>A customer has waited too long, which loses the level. No rule here is that harsh: a sulk is the worst.</summary>
    public void WaitTimeOut()
    {
        if (IsRunning) Enter(KitchenPhase.LostByWaiting);
    }

    /// <summary>After a loss: an empty bar, and the belt where it began. Its speed stays.</summary>
    public void Continue()
    {
        if (!IsLost) return;
        moves.Advance(SlotSeconds); // coins that have met are still paid
        sets.Clear();
        Bar.Clear();
        foreach (var customer in Counter.Customers) customer.Cheer();
        var top = Belt.Top;
        if (Belt.Rewind())
        {
            Sank?.Invoke(top - Belt.Top);
            Hold(KitchenHold.Rewinding);
            moves.After(SinkSeconds, () => Release(KitchenHold.Rewinding));
        }
        Warn(false);
        Enter(KitchenPhase.Playing);
    }

    void Begin()
    {
        if (Phase == KitchenPhase.Opening) Enter(KitchenPhase.Playing);
    }

    void MoveBelt(float seconds)
    {
        Belt.Rise(seconds);
        sinceCheck += seconds;
        if (sinceCheck < CheckSeconds - Tolerance) return;
        sinceCheck -= CheckSeconds;
        if (Belt.Top >= Belt.FailureLine) Enter(KitchenPhase.LostAtTop);
        Warn(Belt.Top >= Belt.WarningLine);
    }

    void Merge(FoodTile[] set)
    {
        Bar.Remove(set);
        if (set[0].Kind == Data.CoinKind) Cashed?.Invoke(set);
        else if (Counter.Serve(set[0].Kind) is { } dish) Served?.Invoke(set, dish);
        else Wasted?.Invoke(set);
        if (Phase == KitchenPhase.Playing && Counter.IsAllServed) Enter(KitchenPhase.Ending);
    }

    /// <summary>At the harvest table every finished order buys a row of room, while the belt stands high.</summary>
    void DropForFullOrder(Dish dish)
    {
        if (dish.Customer is not { IsServed: true, DishesInFlight: 0 } || !Counter.HasNewCustomer || Belt.Top <= 0 || IsLost) return;
        Belt.Drop(HarvestDrop);
        beltRest = SinkSeconds;
        Sank?.Invoke(HarvestDrop);
    }

    void Warn(bool isWarning)
    {
        if (IsWarning == isWarning) return;
        IsWarning = isWarning;
        WarningChanged?.Invoke();
    }

    void Enter(KitchenPhase phase)
    {
        Phase = phase;
        PhaseChanged?.Invoke();
    }
}
