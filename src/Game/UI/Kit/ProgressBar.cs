/*
 * Paints a track and lays two children over it: a filling stretched to the bar's size, and a
 * label. Share and Skin live in the filling, so a change there repaints the filling and leaves the
 * track alone. The label takes its font and room from the bar's size in Arrange.
 */
namespace Velmora.Game.UI;

/// <summary>A groove that fills from the left.</summary>
public sealed class ProgressBar : KitPart
{
    readonly Filling filling;
    readonly RichTextLocalize label;

    public ProgressBar(float width, float height, Skin? skin = null)
    {
        filling = Add(new Filling { Stretch = true, Skin = skin ?? Skin.Yellow });
        label = Add(new RichTextLocalize { Y = 1 });
        // The label must exist before the size is set, since that runs Arrange.
        Size = new(width, height);
    }

    /// <summary>From 0, empty, to 1, full.</summary>
    public float Share { get => filling.Share; set => filling.Share = Math.Clamp(value, 0, 1); }

    public Skin Skin { get => filling.Skin; set => filling.Skin = value; }

    public string Text
    {
        get => label.Text;
        set
        {
            // An empty text is written straight to the label, so that it isn't looked up as a
            // term.
            if (value == "") label.Text = "";
            else label.Term = value;
        }
    }

    /// <summary>
    /// Starts from the share shown now, not from 0. Each step goes through Share and its clamp, so
    /// a goal of 1.4 shows as a full bar from the moment the value passes 1.
    /// </summary>
    public Tween FillTo(float share, float seconds) => Tween.Value(Share, share, seconds, value => Share = value);

    protected override object LookKey => typeof(ProgressBar);

    protected override void Paint(SKCanvas canvas) => canvas.BarTrack(Box);

    protected override void Arrange()
    {
        label.Look = Skin.Violet.Text with { Outline = 0.15f };
        label.FontSize = Height * 0.66f;
        label.Size = new(Width * 0.9f, Height * 0.96f);
    }

    sealed class Filling : KitPart
    {
        Skin skin = Skin.Yellow;
        float share;

        public Skin Skin { get => skin; set => Change(ref skin, value); }

        public float Share { get => share; set => Change(ref share, value); }

        protected override float Reach => 0;

        protected override bool PointsAside => true;

        protected override void Paint(SKCanvas canvas) => canvas.BarFilling(Box, share, skin);
    }
}
