using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Decoration;

static class DecorationPainters
{
    /// <summary>On the button that restores an object.</summary>
    public static void Register()
    {
        foreach (var thing in StoryObjects.Names)
            Pictures.Add($"Decoration[{thing}]", 120, 120, canvas => canvas.Thing(thing, 0, 0, 114, shadow: 4), margin: 10);

        Pictures.Add("decorationDefault", 540, 720, canvas =>
        {
            canvas.Box(Around(0, 0, 540, 720), 0, Colors("8FC8FF D8F0FF FFF1D6"));
            canvas.Cloud(-90, -60, 300, White);
            canvas.Cloud(100, 60, 340, White);
            canvas.Thing("world-map", 0, 10, 200, shadow: 8);
        });
    }
}
