/*
 * Builds a switch from two grooves and a knob, handing them to the base SwitchButton through Off,
 * On and Body. All three must be in place before SetStatus puts the switch into its first state.
 * The knob is added last so that it lies over the grooves.
 */
namespace Velmora.Game.UI;

/// <summary>The switch of the settings: a green or grey groove and a knob.</summary>
public sealed class CandySwitch : SwitchButton
{
    public CandySwitch(bool isOn = false)
    {
        Size = new(182, 84);
        Off = Add(new Groove(Skin.Grey));
        On = Add(new Groove(Skin.Green));
        Body = Add(new Knob());
        SetStatus(isOn, isMoveAnim: true);
    }

    sealed class Groove : KitPart
    {
        readonly Skin skin;

        public Groove(Skin skin)
        {
            this.skin = skin;
            Size = new(176, 72);
        }

        /// <summary>
        /// The skin belongs to the key, because the grey and the green groove have the same type
        /// and size and differ in nothing else.
        /// </summary>
        protected override object LookKey => (typeof(Groove), skin);

        protected override void Paint(SKCanvas canvas) => canvas.SwitchGroove(Box, skin);
    }

    sealed class Knob : KitPart
    {
        public Knob() => Size = new(78, 80);

        protected override object LookKey => typeof(Knob);

        protected override void Paint(SKCanvas canvas) => canvas.Button(Box, Skin.Ivory, radius: 39);
    }
}
