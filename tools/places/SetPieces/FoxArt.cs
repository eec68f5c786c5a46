using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The fox has a ready-made head; the rest of him sits below it. His paws are the origin.</summary>
static class FoxArt
{
    static readonly SKColor Coat = Hex("FF8A3A"), Cream = Hex("FFEFD4"), Sock = Hex("7A3440");

    public static void SittingFox(this SKCanvas canvas)
    {
        canvas.Oval(10, 0, 96, 14, Shadow.WithAlpha(130), blur: 8);
        canvas.Body("M-56-4Q-66-84-32-118H32Q66-84 56-4Q0 10-56-4Z", Coat);
        foreach (var x in (int[])[-40, 40]) canvas.Ball(x, -24, 25, Coat);
        canvas.Body("M-28-112Q-36-58 0-32Q36-58 28-112Z", Cream);
        foreach (var x in (int[])[-16, 16])
        {
            canvas.Box(Around(x, -30, 25, 64), 12, Coat.Lighter(0.12f), Coat);
            canvas.Box(Around(x, -9, 28, 22), 11, Sock.Lighter(0.2f), Sock);
        }
        canvas.Thing("fox", 0, -150, 160);
    }

    /// <summary>It lies behind him, and wags.</summary>
    public static void FoxTail(this SKCanvas canvas)
    {
        using var tail = Svg("M20-6Q116 14 120-66Q122-118 84-152Q56-120 62-84Q64-52 30-50Z");
        canvas.Body(tail, Coat);
        using var clip = canvas.Inside(tail);
        canvas.Body("M40-170H140V-92L118-104L104-88L88-106L74-90L50-104Z", Cream);
    }
}
