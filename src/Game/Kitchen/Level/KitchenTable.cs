/*
 * Turns the events of one play into pictures and sounds. A tapped tile goes from belt to bar; a
 * set of three then claps together and becomes a dish for a customer, coins for the player, or
 * nothing. The rules have already decided when an event arrives, so the flights here only show the
 * outcome and don't report back. Customers' views are kept from their first seating until they
 * leave, and dishes look them up there.
 */
using System.Collections;

namespace Velmora.Game.Kitchen;

/// <summary>One level in pictures: customers, belt and bar, and what flies between them. It lives as long as its level.</summary>
public sealed class KitchenTable : Node
{
    public const float CounterY = 390;

    /// <summary>Of three coins that meet: the player's at once, whatever becomes of the level.</summary>
    public const int CoinNum = 10;

    const int FlyingCoins = 3, Sparkles = 6;

    readonly KitchenKind kind;
    readonly KitchenPlay play;
    readonly CoinBarManager coinBar;
    readonly Node queue, air;
    /// <summary>
    /// A customer must be seated before a dish is served to them, and may leave only after the last
    /// has landed, or the lookups fail.
    /// </summary>
    readonly Dictionary<Customer, CustomerView> customers = [];

    public KitchenTable(KitchenKind kind, KitchenPlay play, CoinBarManager coinBar)
    {
        (this.kind, this.play, this.coinBar) = (kind, play, coinBar);
        KeepsSides = true; // as the board of an ordinary level
        // Later children lie over earlier ones: customers stand behind belt and counter, and
        // whatever flies is above them all.
        Children =
        [
            queue = new Node { Y = CounterY },
            Belt = new BeltView(kind, play, tile => play.Tap(tile)),
            new Sprite(kind.Part("Counter")) { Y = CounterY - 45 },
            Bar = new BarView(kind, play.Bar),
            air = new Node(),
        ];
        play.Taken += OnTaken;
        // The clap starts at once, while the arguments are worked out; its meeting point is then
        // where the dish begins.
        play.Served += (set, dish) => Run(FlyDish(set[0].Kind, Bar.Clap(set), dish));
        play.Cashed += Cash;
        play.Wasted += Waste;
        play.Counter.Seated += OnSeated;
        play.Counter.Sulked += customer => customers[customer].Figure.Stamp();
        play.Counter.Landed += OnLanded;
        play.Counter.Leaving += OnLeaving;
    }

    public BeltView Belt { get; }

    public BarView Bar { get; }

    public void ShowLoss()
    {
        if (play.Phase == KitchenPhase.LostAtTop) Belt.ShowFailure(true);
        if (play.Phase == KitchenPhase.LostByBar) Bar.ShowFailure();
        foreach (var view in customers.Values) view.Figure.Droop();
    }

    public void ShowContinue()
    {
        Belt.ShowFailure(false);
        Bar.Empty();
        foreach (var view in customers.Values) view.Figure.Rest();
    }

    void OnTaken(FoodTile tile)
    {
        GameManager.Sound.PlayAudio("SFX_ClickTile_new");
        // The belt must have dropped the tile from its columns before Taken is raised: Release
        // rearranges them, and would make a second view for a tile still listed there.
        Bar.Receive(Belt.Release(tile));
    }

    void OnSeated(Customer customer)
    {
        // Seated is raised for newcomers and also for customers who change places; only the former
        // need a view.
        var isNew = !customers.ContainsKey(customer);
        if (isNew) customers[customer] = queue.Add(new CustomerView(kind, customer), index: 0);
        customers[customer].WalkTo(customer.Seat, isNew);
    }

    void OnLanded(Dish dish)
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_itemget));
        kind.Vibrate(EVibatorType.Medium);
        // Being served isn't enough while dishes are in the air. With two on their way, the first
        // lands with one still in flight and isn't last; the second, at 0, is. The count must
        // already leave out the dish that landed.
        customers[dish.Customer].Receive(dish, isLast: dish.Customer is { IsServed: true, DishesInFlight: 0 });
    }

    void OnLeaving(Customer customer, float seconds)
    {
        // Taken out before walking off, so ShowLoss and ShowContinue no longer change the figure.
        customers.Remove(customer, out var view);
        view!.Leave(seconds);
    }

    /// <summary>The dish swells where the plates met, and sails into the bubble, wherever its customer has moved meanwhile.</summary>
    IEnumerator FlyDish(int food, Vector2 from, Dish dish)
    {
        // Swelling and sailing together fill FlightSeconds, so the picture arrives MergeSeconds +
        // FlightSeconds after the set was served.
        const float Swelling = 0.3f, Sailing = Counter.FlightSeconds - Swelling;
        var target = customers[dish.Customer].IconOf(dish.Slot);
        yield return Wait.Seconds(Counter.MergeSeconds);
        var icon = air.Add(new Sprite(kind.Icon(food), 170, 170) { Scale = 0 });
        icon.CanvasPosition = from;
        yield return icon.ScaleTo(1.1f, Swelling).SetEase(Ease.OutBack);
        // Five sparkles, at each sixth of the way between start and end; they stop if the icon
        // goes.
        for (var i = 1; i < Sparkles; i++) Tween.Delay(Sailing * i / Sparkles, () => RewardEffects.Hit(air, icon.Position), icon);
        icon.ScaleTo(0.72f, Sailing).SetEase(Ease.InOutSine);
        // Reads the target's position at each step, so at share 0.5 the dish is halfway to where
        // the bubble is now.
        yield return Tween.Value(0, 1, Sailing, share => icon.CanvasPosition = Vector2.Lerp(from, target.CanvasPosition, share), icon)
            .SetEase(Ease.InOutSine);
        KitchenEffects.Merge(air, icon.Position);
        icon.Destroy();
    }

    /// <summary>Before anybody has ordered it only makes room, and whoever cooked ahead is told so.</summary>
    void Waste(FoodTile[] set)
    {
        if (!play.Counter.HasOrder)
            FloatText(new RichTextLocalize("Kitchen.NoOrder", TextLooks.Gold, 80) { Y = Bar.Y + 30, Size = new(960, 100) });
        Bar.Discard(set);
    }

    /// <summary>The coins are the player's at once; the bar counts them when they have flown in.</summary>
    void Cash(FoodTile[] set)
    {
        RewardManager.Instance.SaveRewardData(TotalItemData.Coin, CoinNum);
        GameManager.Firebase.RecordMessageByEvent("Kitchen_Match_Challenge_Get_Level_Coin");
        // FlyCoins places its nodes inside air, so the canvas position is converted first.
        Run(FlyCoins(air.FromCanvas(Bar.Clap(set))));
    }

    IEnumerator FlyCoins(Vector2 from)
    {
        const float Flying = 0.6f;
        yield return Wait.Seconds(0.2f);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Kitchen_Match_Level_Collect_Coin));
        if (kind.IsHarvest) FloatText(new RichText(TextLooks.Gold, 90, $"+{CoinNum}") { Position = from });
        for (var i = 0; i < FlyingCoins; i++)
        {
            var coin = air.Add(new RotateCoin(i * 0.3f) { Position = from });
            coin.ScaleTo(0.6f, 0.4f);
            coin.MoveToCanvas(coinBar.Icon.CanvasPosition, Flying).SetEase(Ease.InCubic).OnComplete(() =>
            {
                coin.Destroy();
                coinBar.OnCoinFlyHit();
                kind.Vibrate(EVibatorType.VeryShort);
            });
            yield return Wait.Seconds(0.1f);
        }
        // The coins start at 0.2, 0.3 and 0.4 seconds and fly for 0.6. The loop ends at 0.5, so
        // waiting another 0.5 reaches 1.0, when the last one lands.
        yield return Wait.Seconds(Flying - 0.1f);
        GameManager.PlayerData.SyncAllItemData();
        coinBar.OnCoinFlyEnd();
    }

    void FloatText(Node text)
    {
        air.Add(text).Scale = 0;
        // Growing and rising take 1.34 seconds; the fade runs from 0.8 to 1.3, so the text is
        // invisible before it is destroyed.
        Tween.Sequence(text)
            .Append(text.ScaleTo(1, 0.34f).SetEase(Ease.OutBack))
            .Append(text.MoveYTo(text.Y + 100, 1).SetEase(Ease.Linear))
            .Insert(0.8f, text.FadeTo(0, 0.5f))
            .OnComplete(text.Destroy);
    }
}
