/*
 * Builds a rules popup from a list of picture-and-caption steps, laid out once in the constructor.
 * A ribbon, one node for each rule and the closing hint go into one list, and the base popup
 * scales them up in that order before a tap may close it. Each step puts its framed picture on
 * alternating sides, with the caption opposite and an arrow towards the next step.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Activities;

/// <summary>One step of an activity's rules: a picture of about 400 by 300, and a term that says what it shows.</summary>
public sealed record PicturedRule(Node Picture, string Caption, params string[] Values)
{
    /// <summary>With a picture by its key.</summary>
    public PicturedRule(string picture, string caption, params string[] values) : this(Fitted(picture), caption, values) { }

    static Sprite Fitted(string key)
    {
        // The smaller ratio keeps the proportions within 400 by 280: 800 by 400 becomes 400 by
        // 200. A key without a picture counts as 1 by 1 and takes 280 by 280.
        var size = Pictures.Find(key)?.Size ?? Vector2.One;
        size *= MathF.Min(400 / size.X, 280 / size.Y);
        return new(key, size.X, size.Y);
    }
}

/// <summary>
/// How an activity is played, in two to four pictures that wind down the screen. A feature only names its title and rules.
/// </summary>
public abstract class PicturedRules : PopInPopup
{
    const float TitleY = 790, FootY = -850, Room = 1440, LargestPitch = 480, Aside = 250;

    readonly List<Node> parts = [];

    protected PicturedRules(string title, Skin skin, params PicturedRule[] rules)
    {
        // Two or three rules stand 480 apart; four share the room at 360.
        var pitch = MathF.Min(Room / rules.Length, LargestPitch);
        parts.Add(new Ribbon(700, 150, skin, title) { Y = TitleY });
        foreach (var (i, rule) in rules.Index())
        {
            var step = Step(rule, i, skin, pitch, isLast: i == rules.Length - 1);
            // Centred around -50 with the first on top: three rules stand at 430, -50 and -530.
            step.Y = ((rules.Length - 1) / 2f - i) * pitch - 50;
            parts.Add(step);
        }
        parts.Add(new RichTextLocalize("Common.Tap to continue", TextLooks.Gold, 54) { Y = FootY, Size = new(900, 80) });
        // The backdrop is not among the parts, so it doesn't pop in with them.
        Children = [Dark, .. parts];
    }

    protected override IReadOnlyList<Node> Parts => parts;

    protected override void Leave()
    {
        // Fired before the base call hides the popup.
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.PersonRankRuleHide));
        base.Leave();
    }

    static Node Step(PicturedRule rule, int index, Skin skin, float pitch, bool isLast)
    {
        var side = index % 2 == 0 ? -1 : 1;
        // Four rules give 360 / 430, about 0.84. It goes on the frame and arrow, not on the step,
        // whose own scale the pop-in animates to 1.
        var scale = MathF.Min(1, pitch / 430);
        var caption = new RichTextLocalize(rule.Caption, skin.Text, 56) { X = -side * (Aside + 6), Size = new(460, 250 * scale) };
        // Values fill the caption's parameters named "0", "1" and so on, in order.
        foreach (var (i, value) in rule.Values.Index()) caption.SetParameterValue($"{i}", value);
        return new()
        {
            Children =
            [
                new Frame(skin)
                {
                    X = side * Aside, Scale = scale, Rotation = side * -3,
                    Children = [rule.Picture, new Badge($"{index + 1}", 84, skin) { Position = new(side * 196, 152) }],
                },
                caption,
                new WindingArrow(-side) { Position = new(side * 60, -pitch / 2), Scale = scale, Active = !isLast },
            ],
        };
    }

    /// <summary>A lit window in the activity's colour.</summary>
    sealed class Frame : KitPart
    {
        readonly Skin skin;

        public Frame(Skin skin) => (this.skin, Size) = (skin, new(450, 350));

        /// <summary>
        /// The colours come from the skin, so it belongs in the key.
        /// </summary>
        protected override object LookKey => (typeof(Frame), skin);

        protected override void Paint(SKCanvas canvas)
        {
            canvas.Box(Box.Moved(0, 10), 64, skin.Rim);
            canvas.Box(Box, 64, skin.Top, skin.Bottom);
            canvas.Stitches(Box.Inset(10), 54, White.WithAlpha(220));
            using var inside = canvas.Inside(Box.Inset(20), 46);
            canvas.Box(Box, 0, White, skin.Top.Lighter(0.55f));
            canvas.Rays(0, 0, 330, 14, skin.Top.WithAlpha(130));
        }
    }

    /// <summary>Leads from one picture to the next.</summary>
    sealed class WindingArrow : KitPart
    {
        readonly int direction;

        public WindingArrow(int direction) => (this.direction, Size) = (direction, new(260, 110));

        protected override bool PointsAside => true;

        protected override void Paint(SKCanvas canvas)
        {
            // The path runs to the right; -1 mirrors it.
            canvas.Scale(direction, 1);
            using var way = Svg("M-110-36Q-90 10-10 0T104 34M62 40L106 38L100-6");
            canvas.ShapeLine(way, 26, Skin.Yellow.Rim);
            canvas.ShapeLine(way, 15, GoldThread);
        }
    }
}
