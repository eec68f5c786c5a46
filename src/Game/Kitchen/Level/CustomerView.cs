/*
 * Shows one customer from entering on the right to leaving on the left, with a bubble holding a
 * line for each food ordered. KitchenTable drives it: WalkTo at each seating, Receive for each
 * dish that lands, Leave at the end, after which the view destroys itself. A dish finds its line
 * by its slot, which is the food's index in the order.
 */
namespace Velmora.Game.Kitchen;

/// <summary>A customer and the bubble of their order, whose lines are ticked off one by one.</summary>
public sealed class CustomerView : Node
{
    const float Offstage = 760, TickSeconds = 0.2f;

    readonly Node bubble;
    readonly OrderLine[] lines;

    public CustomerView(KitchenKind kind, Customer customer)
    {
        var (foods, counts) = customer.Order;
        // Centres the lines in the bubble: two foods lie at -75 and 75, three at -150, 0 and 150.
        lines = [.. foods.Select((food, i) => new OrderLine(kind.Icon(food), counts[i]) { X = (i - (foods.Count - 1) / 2f) * 150 })];
        X = Offstage;
        Children =
        [
            Figure = new CustomerFigure(kind, customer.Look),
            bubble = new Node { Y = 368, Scale = 0, Children = [new Sprite($"KitchenCommon[Order{foods.Count}]"), .. lines] },
        ];
        Figure.Rest();
    }

    public CustomerFigure Figure { get; }

    public Node IconOf(int slot) => lines[slot].Icon;

    public void WalkTo((int Place, int Of) seat, bool isNew)
    {
        this.KillTweens();
        // Seats are spread around the middle: places 0 to 2 of three give -354, 0 and 354, places
        // 0 and 1 of two give -220 and 220.
        this.MoveXTo((seat.Place - (seat.Of - 1) / 2f) * (seat.Of == 2 ? 440 : 354), Counter.WalkSeconds).SetEase(Ease.OutSine);
        Waddle(Counter.WalkSeconds);
        // A customer who only moves up has the bubble open already, or opening.
        if (isNew) bubble.ScaleTo(1, Counter.BubbleSeconds).SetDelay(Counter.WalkSeconds).SetEase(Ease.OutBack);
    }

    public void Receive(Dish dish, bool isLast)
    {
        Figure.Hop();
        var line = lines[dish.Slot];
        // Dishes of this food are still wanted, so the line counts down; it is ticked off only at
        // 0.
        if (dish.Left > 0)
        {
            line.Bump(dish.Left);
            return;
        }
        line.TickOff();
        var sound = isLast ? nameof(SoundType.SFX_Kitchen_Match_Order_Satisfied) : nameof(SoundType.SFX_DecorationObjectFinished);
        // Waits until the icon has shrunk and the tick starts to grow. The delay is tied to the
        // line, not to the whole customer.
        Tween.Delay(TickSeconds, () => GameManager.Sound.PlayAudio(sound), line);
    }

    public void Leave(float seconds)
    {
        // A walk to a seat may still be under way and would compete for X.
        this.KillTweens();
        SiblingIndex = 0;
        bubble.ScaleTo(0, Counter.BubbleSeconds).SetEase(Ease.InBack);
        Waddle(seconds);
        this.MoveXTo(-Offstage, seconds).SetEase(Ease.Linear).OnComplete(Destroy);
    }

    void Waddle(float seconds)
    {
        Figure.KillTweens();
        // About six hops a second, rounded down: 0.5 seconds give 3. Jumping to zero also brings
        // back a figure that was stopped in mid-hop.
        Figure.JumpTo(Vector2.Zero, 16, seconds, jumps: (int)(seconds * 6));
    }

    /// <summary>A dish as what it takes, three of its food, and how many of it are wanted.</summary>
    sealed class OrderLine : Node
    {
        const float FoodSize = 84;

        static readonly Vector2[] Places = [new(0, 31), new(-35, -27), new(35, -27)];

        readonly Badge count;
        readonly Sprite tick;

        public OrderLine(string food, int wanted) => Children =
        [
            Icon = new Node
            {
                Children =
                [
                    .. Places.Select(place => new Sprite(food, FoodSize, FoodSize) { Position = place }),
                    count = new Badge(Times(wanted), 52, Skin.Blue) { Position = new(56, 50) },
                ],
            },
            tick = new Sprite("Sign[Tick]", 110, 110) { Scale = 0 },
        ];

        public Node Icon { get; }

        public void Bump(int left)
        {
            count.Text = Times(left);
            Tween.Sequence(Icon)
                .Append(Icon.ScaleTo(1.3f, 0.1f).SetEase(Ease.InOutCubic))
                .Append(Icon.ScaleTo(1, 0.1f).SetEase(Ease.InCubic));
        }

        public void TickOff()
        {
            // A Bump still running would scale the icon back up to 1 behind the tick.
            Icon.KillTweens();
            Icon.ScaleTo(0, TickSeconds).SetEase(Ease.InBack);
            tick.ScaleTo(1, TickSeconds).SetDelay(TickSeconds).SetEase(Ease.OutBack);
        }

        static string Times(int dishes) => $"x{dishes}";
    }
}
