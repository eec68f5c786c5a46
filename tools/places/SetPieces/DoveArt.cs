/*
 * Paints the dove from back to front: far wing, tail, body, near wing with its quills, then the
 * face. The letter comes last, and only if asked for, in a turned place of its own.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A white dove with her wings up, 120 wide around the origin; she looks to the left.</summary>
static class DoveArt
{
    static readonly SKColor Feather = Hex("F4F0FF"), Far = Hex("C4BCEC"), Night = Hex("3A2468");

    public static void Dove(this SKCanvas canvas, bool hasLetter = false)
    {
        canvas.Body("M2-12Q-6-56 20-72Q30-54 44-52Q42-24 30-6Z", Far);
        canvas.Body("M24 6Q48-2 66-10L60 2L72 8L60 14L64 28Q40 30 22 26Z", Far.Lighter(0.35f));
        canvas.Body("M-50-10Q-48-36-24-36Q-4-36 2-18Q26-16 42 8Q26 40-8 38Q-42 34-44 4Z", Feather);
        canvas.Body("M-4 8Q-6-40 34-66Q38-50 52-48Q48-36 58-30Q44 4 18 18Q-2 20-4 8Z", Feather);
        // The quills lie on the near wing, so they must follow it.
        using var quills = Svg("M10 2Q14-26 32-44M20 6Q30-10 44-24");
        canvas.ShapeLine(quills, 4, Far);
        canvas.Body("M-46-18Q-66-14-68-8Q-58-4-46-6Z", Hex("FFB43C"));
        canvas.Oval(-30, -17, 7, 9, Night);
        canvas.Disc(-32.5f, -20.5f, 3, White);
        canvas.Oval(-24, -3, 8, 5, Hex("FF8CB4", 170), blur: 1.5f);
        if (!hasLetter) return;
        // Its origin is 18 below the tip of the beak at (-68, -8); move both together, or she no
        // longer carries it.
        using var letter = canvas.At(-68, 10, turn: -10);
        canvas.Box(Around(0, 0, 46, 32), 4, White, Hex("FFE4D8"));
        using var flap = Svg("M-21-14L0 4L21-14");
        canvas.ShapeLine(flap, 3, Hex("E88CA4"));
        canvas.Ball(0, 4, 6, Hex("FF5A78"));
    }
}
