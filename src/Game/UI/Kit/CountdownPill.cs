/*
 * Shows a time text, with a clock beside it if wanted, on a pill that sets its own width. Callers
 * give the height once and then keep setting Text, which measures the words again through Arrange.
 * Urgent changes the colour and repaints.
 */
namespace Velmora.Game;

/// <summary>Time that runs out. Plum is for events, pink for boosts that are running.</summary>
public sealed class CountdownPill : KitPart
{
    static readonly SKColor Calm = Palette.Hex("4A2187");

    readonly RichText time;
    readonly Sprite? clock;
    bool isUrgent;

    public CountdownPill(float height = 44, bool clock = true)
    {
        time = Add(new RichText(TextLook.White, height * 0.62f) { Wrap = false });
        if (clock) this.clock = Add(new Sprite("Things[alarm-clock]", height * 0.9f, height * 0.9f));
        // Height comes last, because a new size runs Arrange, which reads the text and the clock.
        Height = height;
    }

    public string Text
    {
        get => time.Text;
        set
        {
            time.Text = value;
            Arrange();
        }
    }

    public bool Urgent { get => isUrgent; set => Change(ref isUrgent, value); }

    protected override object LookKey => (typeof(CountdownPill), isUrgent);

    protected override void Paint(SKCanvas canvas) => canvas.CountdownPill(Box, isUrgent ? Palette.Urgent : Calm);

    protected override void Arrange()
    {
        const float step = 12; // the pill doesn't tremble with every digit
        var clockWidth = clock == null ? 0 : Height * 0.95f;
        // Rounds up to whole steps: a text 50 wide counts as 60, and so does one of 58. At height
        // 44 with a clock the pill is then 60 + 41.8 + 28.16, about 130 wide.
        var textWidth = MathF.Ceiling(time.PreferredSize.X / step) * step;
        Width = textWidth + clockWidth + Height * 0.64f;
        time.X = clockWidth / 2;
        if (clock != null) clock.Position = new(-Width / 2 + Height * 0.6f, 1);
    }
}
