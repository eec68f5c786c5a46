using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class Benches
{
    /// <summary>A wooden bench, 184 wide, with its seat 42 above the ground.</summary>
    /// <param name="showsSeat">Seen a little from above, so that somebody can sit on its boards.</param>
    public static void Bench(this SKCanvas canvas, float x, float foot, bool showsSeat = false)
    {
        using var place = canvas.At(x, foot);
        canvas.Oval(4, 0, 100, 10, Shadow.WithAlpha(100), blur: 5);
        foreach (var side in (int[])[-72, 72]) canvas.Box(Around(side, -50, 14, 104), 4, Hex("8E5444"), Hex("5E3448"));
        foreach (var y in (int[])[-98, -76]) canvas.Box(Around(0, y, 176, 17), 6, Hex("E8A468"), Hex("B46C48"));
        canvas.Box(Around(0, showsSeat ? -34 : -42, 184, showsSeat ? 14 : 20), 7, Hex("FFC488"), Hex("C07C50"));
        if (!showsSeat) return;
        canvas.Soft("M-84-62H84L92-38H-92Z", Hex("FFCE98"), 3);
        foreach (var y in (int[])[-54, -46]) canvas.Straight(-86 - (y + 62) / 4, y, 86 + (y + 62) / 4, y, 2, Hex("A86448", 170));
    }
}
