/*
 * Draws the track and the knob of a switch, both around the origin; the caller moves the knob,
 * which looks the same on and off.
 */
using static Velmora.Game.Outlines;

namespace Velmora.Game;

static class ToggleArt
{
    public static void ToggleTrack(this SKCanvas canvas, bool isOn)
    {
        var skin = isOn ? Skin.Green : Skin.Grey;
        var track = Around(0, 0, 122, 62);
        canvas.Box(track, 31, skin.Rim);
        canvas.Box(track.Inset(5), 26, skin.Bottom, skin.Top);
    }

    public static void ToggleKnob(this SKCanvas canvas) => canvas.Button(Around(0, 0, 66, 68), Skin.Ivory, radius: 33);
}
