namespace Velmora.Game.Dig;

/// <summary>A title, cut into a tablet of sandstone.</summary>
sealed class StoneTitle : Sprite
{
    public StoneTitle(string term)
        : base("Dig[Tablet]") => Add(new RichTextLocalize(term, TextLooks.Gold, 70) { Y = 4, Size = new(560, 96) });
}

/// <summary>
/// The dig's popups: carved stone with vines, a view of a temple at the top, words and buttons below it. The close button and
/// Escape both lead to <see cref="UIForm.OnClose"/>.
/// </summary>
public abstract class TemplePopup : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const float ViewScale = 0.75f;

    readonly Sprite door = new(), wall = DigPainters.Scene("Wall", TemplePlan.Monkey);

    protected TemplePopup(string title, int temple, float height = 1300)
    {
        var place = new Node { Y = -80, Scale = ViewScale, Children = [door, wall, new TorchFlame(-1), new TorchFlame(1)] };
        Temple = temple;
        View = new Clip { Anchor = Anchors.Top, Y = -370, Size = new(790, 560), Radius = 26, KeepsSides = true, Children = [place] };
        Window = new StoneWindow
        {
            Size = new(950, height), TakesTaps = true,
            Children =
            [
                View,
                new StoneTitle(title) { Anchor = Anchors.Top, Y = -14 },
                new CloseButton { Anchor = Anchors.TopRight, Position = new(-44, -40), Clicked = OnClose },
            ],
        };
        Children = [Dark, Window];
    }

    protected static HiddenTempleManager Manager => HiddenTempleManager.Instance;

    /// <summary>The stage whose door the popup shows.</summary>
    protected int Temple { set => (door.Key, wall.Key) = ($"Dig[Door{value}]", $"Dig[Wall{value}]"); }

    protected Backdrop Dark { get; } = new();

    protected Node Window { get; }

    Node View { get; }

    /// <summary>Null where none was added.</summary>
    ClockBar? Clock { get; set; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        if (Clock is { } clock) Start(clock);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        Clock?.OnReset();
        base.OnReset();
    }

    public override void OnClose() => HideSelf();

    public void OnEscapeBtnClicked() => OnClose();

    /// <summary>At the opening, or while the popup is open.</summary>
    protected virtual void OnTimeUp() => Clock?.SetFinishState();

    /// <summary>The time left, on the lower edge of the view.</summary>
    protected void AddClock() => Clock = Window.Add(new ClockBar(60) { Anchor = Anchors.Top, Y = -654 });

    /// <summary>Something that floats in a light before the door, with room for its count.</summary>
    protected RichText AddExhibit(string picture, float x = 0)
    {
        var count = new RichText(TextLooks.Gold, 100) { Position = new(50, -105) };
        var thing = new Sprite(picture, 230, 230);
        View.Add(new Node { Position = new(x, -70), Children = [new Sprite("Sign[Glow]", 440, 440), thing, count] });
        thing.MoveYTo(14, 1.2f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
        return count;
    }

    protected RichTextLocalize AddWords(string term) => Window.Add(new RichTextLocalize(term, TextLooks.Reading, 52)
    {
        Anchor = Anchors.Top, Y = -808, Size = new(740, 210),
    });

    protected CandyButton AddButton(string name, string term, Action clicked) => Window.Add(new CandyButton(540, 180, Skin.Green, term)
    {
        Name = name, Anchor = Anchors.Top, Y = -1030, Clicked = clicked,
    });

    /// <summary>Hands the map's step over to the dig's screen.</summary>
    protected void GoDigging()
    {
        StepAside();
        DigSteps.OpenScreen();
    }

    /// <summary>Before a run it counts to the end of the days on which one can start.</summary>
    void Start(ClockBar clock)
    {
        var end = Manager.CheckActivityHasStarted()
            ? HiddenTempleManager.EndTime
            : GameManager.Activity.CheckIsInSchedule(Manager.ActivityID, 0)?.EndTimeDT;
        clock.OnReset();
        clock.CountdownOver = OnTimeUp;
        if (end > Dates.Now) clock.StartCountdown(end.Value);
        else OnTimeUp();
    }

    sealed class StoneWindow : KitPart
    {
        protected override float Reach => 110;

        protected override object LookKey => typeof(StoneWindow);

        protected override void Paint(SKCanvas canvas) => PitArt.Window(canvas, Box);
    }
}
