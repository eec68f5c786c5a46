namespace Velmora.Game.UI;

/// <summary>
/// A pill with the time that is left and a clock that ticks with it. Plum is for events, pink for boosts that are running, and for
/// the last day before something is lost.
/// </summary>
public sealed class ClockBar : KitPart
{
    static readonly SKColor Calm = Palette.Hex("4A2187");

    readonly CountdownTimer timer;
    readonly ClockFace? clock;
    bool isUrgent, isLastDay;

    public ClockBar(float height = 44, bool hasClock = true)
    {
        timer = Add(new CountdownTimer(fontSize: height * 0.62f) { Ticked = Tick });
        if (hasClock) clock = Add(new ClockFace(height * 0.92f));
        Height = height;
    }

    public bool Urgent { get => isUrgent || isLastDay; set => Change(ref isUrgent, value); }

    /// <summary>What the player has not used by the end is gone: the last day looks urgent.</summary>
    public bool WarnsOnLastDay { get; set; }

    /// <summary>False: three days are 72 hours.</summary>
    public bool UsesDays { set => timer.CountDownTextUseDay = value; }

    /// <summary>What happens once when the date is reached.</summary>
    public Action? CountdownOver { get => timer.CountdownOver; set => timer.CountdownOver = value; }

    public bool IsStart => timer.IsStart;

    /// <summary>A time that somebody else counts, or a word.</summary>
    public string Text
    {
        get => timer.Text;
        set
        {
            timer.Term = value;
            Arrange();
        }
    }

    public void StartCountdown(DateTime target) => timer.StartCountdown(target);

    /// <summary>Says that it is over, instead of a time.</summary>
    public void SetFinishState() => timer.SetFinishState();

    public void SetOffline(bool isOffline) => timer.SetOffline(isOffline);

    public void OnReset()
    {
        timer.OnReset();
        clock?.OnReset();
    }

    protected override object LookKey => (typeof(ClockBar), Urgent);

    protected override void Paint(SKCanvas canvas) => canvas.CountdownPill(Box, Urgent ? Palette.Urgent : Calm);

    protected override void Arrange()
    {
        const float step = 12; // the pill doesn't tremble with every digit
        var clockWidth = clock == null ? 0 : Height * 0.95f;
        var textWidth = MathF.Ceiling(timer.PreferredSize.X / step) * step;
        Width = textWidth + clockWidth + Height * 0.64f;
        timer.X = clockWidth / 2;
        if (clock != null) clock.Position = new(-Width / 2 + Height * 0.6f, 1);
    }

    void Tick()
    {
        Change(ref isLastDay, WarnsOnLastDay && IsStart && timer.LeftTime < TimeSpan.FromDays(1));
        Arrange();
        if (IsStart) clock?.Tick();
    }
}
