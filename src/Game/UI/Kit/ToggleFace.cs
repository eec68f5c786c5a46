/*
 * Paints a track for the on or off state and moves a separate knob over it. IsOn repaints the
 * track through Change and then sends the knob to the side that KnobX gives for the new state. It
 * handles no taps itself, so its owner has to set IsOn.
 */
namespace Velmora.Game;

/// <summary>A switch that is on or off.</summary>
public sealed class ToggleFace : KitPart
{
    const float KnobWay = 30;

    readonly Knob knob;
    bool isOn;

    public ToggleFace(bool isOn = false)
    {
        knob = Add(new Knob());
        Size = new(122, 68);
        // Sets the field and not IsOn, so the knob starts in its place without a slide.
        this.isOn = isOn;
        knob.X = KnobX;
    }

    /// <summary>On the stage the knob slides there.</summary>
    public bool IsOn
    {
        get => isOn;
        set
        {
            Change(ref isOn, value);
            if (ActiveInTree) knob.MoveTo(KnobX, 0, 0.15f);
            else knob.X = KnobX;
        }
    }

    protected override object LookKey => (typeof(ToggleFace), isOn);

    protected override void Paint(SKCanvas canvas) => canvas.ToggleTrack(isOn);

    float KnobX => isOn ? KnobWay : -KnobWay;

    sealed class Knob : KitPart
    {
        public Knob() => Size = new(66, 68);

        protected override object LookKey => typeof(Knob);

        protected override void Paint(SKCanvas canvas) => canvas.ToggleKnob();
    }
}
