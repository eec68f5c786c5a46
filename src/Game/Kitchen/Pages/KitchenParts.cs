/*
 * Draws the pieces that the kitchens' pages have in common. None of them keeps a ticket count of
 * its own: the button shows what its page passes to Show, and the bar reads the manager each time
 * it is enabled or refreshed. The vignette is put together once, in its constructor, from the
 * pictures of the given kind.
 */
namespace Velmora.Game.Kitchen;

/// <summary>The button that starts a level, with the tickets that it takes: in red where the player has fewer.</summary>
public sealed class TicketButton : CandyButton
{
    readonly RichTextLocalize label;
    readonly RichText cost;

    public TicketButton(KitchenKind kind, string deed, float width = 600) : base(width, 190)
    {
        (Name, IsFinal) = ("Cook", true);
        Face.Stitched = true;
        Add(new Node
        {
            Position = Face.FaceCenter,
            Children =
            [
                label = new RichTextLocalize(deed, Skin.Text, 70) { Y = 32, Size = new(width - 90, 84) },
                new Sprite(kind.TicketPicture, 76, 76) { Position = new(-52, -38) },
                cost = new RichText(Skin.Text, 58) { Position = new(42, -40) },
            ],
        });
    }

    /// <summary>
    /// Changes looks only: too few tickets turn the button blue and the cost red, but a tap still
    /// goes to Clicked, so the page must check the payment. A cost of 3 reads "-3".
    /// </summary>
    public void Show(int tickets, bool suffices)
    {
        Skin = suffices ? Skin.Green : Skin.Blue;
        // Skin is the property set just above, so the text has to be coloured after it.
        label.Look = Skin.Text;
        (cost.Text, cost.Look) = ($"-{tickets}", suffices ? Skin.Text : Skin.Red.Text);
    }
}

/// <summary>The player's chef hats or baskets.</summary>
public sealed class TicketBar : ResourceBar
{
    readonly KitchenManagerBase manager;

    public TicketBar(KitchenManagerBase manager) : base(250, manager.Kind.TicketPicture, 104)
    {
        this.manager = manager;
        CanBuy = false;
        Anchor = Anchors.Top;
        Position = new(-370, -62);
    }

    public void Refresh() => Text = $"{manager.Tickets}";

    /// <summary>
    /// A page that opens again shows the present count this way. A change while the bar is in sight
    /// needs a call of Refresh.
    /// </summary>
    protected override void OnEnable()
    {
        base.OnEnable();
        Refresh();
    }
}

/// <summary>A view into the kitchen, for its popups: the cook behind his counter, between two of his foods or customers.</summary>
public sealed class KitchenVignette : Clip
{
    /// <summary>
    /// Two places on each side leave the middle free for the cook, who stands at 0.
    /// </summary>
    static readonly (int Food, float X)[] OnCounter = [(1, -305), (2, -210), (3, 210), (6, 305)];

    public KitchenVignette(KitchenKind kind, string pose, bool hasCustomers = false)
    {
        (Size, Radius, KeepsSides) = (new(820, 430), 44, true);
        var host = new HostFigure(kind) { Y = -135, Scale = 0.78f };
        // The order runs from back to front: the counter must follow the host to cover him, and
        // the foods must follow the counter to lie on it.
        Children =
        [
            new Sprite(kind.Part("Level")) { Y = -470, Scale = 0.8f },
            .. hasCustomers ? [Customer(kind, 3, -285, pose), Customer(kind, 4, 285, pose)] : (Node[])[],
            host,
            new Sprite(kind.Part("Counter")) { Y = -172, Scale = 0.8f },
            .. hasCustomers ? [] : Foods(kind),
        ];
        // The harvest host keeps to "idle" for every pose but "worry". The customers get the pose
        // as it was passed, so they still cheer or droop by it.
        host.Pose(kind.IsHarvest && pose != "worry" ? "idle" : pose);
    }

    static CustomerFigure Customer(KitchenKind kind, int look, float x, string hostPose)
    {
        var figure = new CustomerFigure(kind, look) { Position = new(x, -135), Scale = 0.75f };
        if (hostPose == "worry") figure.Droop();
        else figure.Play("happy", loop: true);
        return figure;
    }

    static IEnumerable<Node> Foods(KitchenKind kind) =>
        OnCounter.Select(place => new Sprite(kind.Icon(place.Food)) { Position = new(place.X, -112) });
}
