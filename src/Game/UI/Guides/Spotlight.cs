namespace Velmora.Game.UI;

/// <summary>Darkens the screen but for a few things, which can still be tapped, says a sentence and points at one of them.</summary>
public sealed class Spotlight : Node
{
    const int Lit = 1, AboveLit = 2;

    /// <summary>How far an arrow or a hand reaches beyond what it points at.</summary>
    const float PointerRoom = 270;

    /// <summary>The bulb on the words' upper corner, which would touch a pointer above it.</summary>
    const float BulbRoom = 60;

    /// <summary>Between the words and what else is lit.</summary>
    const float Gap = 50;

    readonly List<(Node Node, int? Order)> raised = [];
    readonly GuideHand hand;
    readonly GuideArrow arrow;
    readonly Node words, pointers;
    Node? followed;
    Vector2 shownAt;

    public Spotlight()
    {
        Stretch = true;
        Active = false;
        Children =
        [
            GuideImage = new CommonGuideImage(),
            words = new Node { Children = [TipBox = new GuideTipBox { SortOrder = AboveLit }] },
            pointers = new Node
            {
                Children =
                [
                    arrow = new GuideArrow { SortOrder = AboveLit },
                    hand = new GuideHand { SortOrder = AboveLit, Active = false },
                ],
            },
        ];
    }

    public CommonGuideImage GuideImage { get; }

    public GuideTipBox TipBox { get; }

    public void Show(Guide guide, bool withArrow = false)
    {
        Clear();
        Active = true;
        GuideImage.RaycastAll = !guide.Dims;
        if (guide.Dims) GuideImage.FadeIn();
        if (guide.Target is not { } target)
        {
            Say(guide, Vector2.Zero);
            return;
        }
        foreach (var node in guide.Concerned.Append(target).Distinct()) Raise(node);
        var body = guide.Button ?? target;
        var middle = body.ToCanvas(body.BoxCenter);
        (followed, shownAt) = (body, middle);
        var isHigh = middle.Y > Stage.Current.Root.Height / 2 - 760;
        var direction = guide.Arrow ?? (isHigh ? PromptBoxShowDirection.Up : PromptBoxShowDirection.Down);
        if (withArrow) PointArrow(middle, body.Size, direction);
        else PointHand(middle + new Vector2(body.Width * 0.38f, 0)); // beside its words or its price

        // the hand hangs below its fingertip: words go above, where there is room
        var isBelow = isHigh || (withArrow && direction == PromptBoxShowDirection.Up);
        Fill(guide);
        var room = isBelow ? PointerRoom + BulbRoom : withArrow ? PointerRoom : 70;
        var distance = body.Height / 2 + TipBox.Height / 2 + room;
        Say(guide, new(0, KeepClear(guide.Concerned, middle.Y, isBelow ? -distance : distance)));
    }

    /// <summary>Everything goes back to where it was.</summary>
    public void Clear()
    {
        foreach (var (node, order) in raised) node.SortOrder = order;
        raised.Clear();
        (followed, pointers.Position, words.Y) = (null, Vector2.Zero, 0);
        GuideImage.OnReset();
        TipBox.OnHide();
        arrow.Hide();
        hand.KillTweens();
        hand.Active = Active = false;
    }

    /// <summary>The target may move: with the window's size, or to make way for a banner.</summary>
    protected override void OnUpdate()
    {
        if (followed is not { ActiveInTree: true }) return;
        pointers.Position = followed.ToCanvas(followed.BoxCenter) - shownAt;
        words.Y = pointers.Y; // they stay in the middle of the screen's width
    }

    void Raise(Node node)
    {
        raised.Add((node, node.SortOrder));
        node.SortOrder = Lit;
    }

    /// <summary>Where the words stand: further from the target wherever they would cover something else that is lit.</summary>
    float KeepClear(IEnumerable<Node> lit, float target, float distance)
    {
        var place = target + distance;
        var boxes = lit.Select(node => (node.ToCanvas(node.BoxCenter).Y, Apart: (node.Height + TipBox.Height) / 2));
        foreach (var (y, apart) in boxes.OrderBy(box => MathF.Abs(box.Y - target)))
        {
            if (MathF.Abs(place - y) < apart) place = y + MathF.CopySign(apart + Gap, distance);
        }
        return place;
    }

    void Fill(Guide guide)
    {
        TipBox.SetText(guide.Term);
        TipBox.SetOkButton(guide.HasOkButton);
    }

    void Say(Guide guide, Vector2 place)
    {
        if (guide.Term == "") return;
        Fill(guide);
        TipBox.OnShow(guide.TipPlace ?? place);
    }

    void PointHand(Vector2 place)
    {
        hand.Active = true;
        hand.CanvasPosition = place;
        hand.Tap();
    }

    void PointArrow(Vector2 middle, Vector2 size, PromptBoxShowDirection direction)
    {
        var away = direction switch
        {
            PromptBoxShowDirection.Up => -Vector2.UnitY,
            PromptBoxShowDirection.Down => Vector2.UnitY,
            PromptBoxShowDirection.Left => Vector2.UnitX,
            _ => -Vector2.UnitX,
        };
        if (FontBook.Current.IsReadFromRight) away.X = -away.X; // the arrow turns with its mirrored screen
        var near = middle + away * (size / 2 + new Vector2(95));
        arrow.Show(near, near + away * 80, direction);
    }
}
