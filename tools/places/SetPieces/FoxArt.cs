/*
 * Draws a sitting fox in layers from back to front: shadow, body, haunches, chest, forelegs and
 * finally the head. The head is drawn around an origin of its own, which SittingFox moves and
 * tilts, so it can be used alone. SittingFox leaves out the tail; to lie behind him, FoxTail must
 * be called first, under the same origin.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A fox who has found out that the dark is cosy. He sits, 230 high; his paws are the origin.</summary>
static class FoxArt
{
    static readonly SKColor Coat = Hex("FF8A3A"), Cream = Hex("FFEFD4"), Sock = Hex("7A3440");

    public static void SittingFox(this SKCanvas canvas)
    {
        canvas.Oval(10, 0, 96, 14, Shadow.WithAlpha(130), blur: 8);
        canvas.Body("M-56-4Q-66-84-32-118H32Q66-84 56-4Q0 10-56-4Z", Coat);
        foreach (var x in (int[])[-40, 40]) canvas.Ball(x, -24, 25, Coat);
        canvas.Body("M-28-112Q-36-58 0-32Q36-58 28-112Z", Cream);
        // These come after the chest, so that the forelegs stand before it, and each sock covers
        // the foot of its leg.
        foreach (var x in (int[])[-16, 16])
        {
            canvas.Box(Around(x, -30, 25, 64), 12, Coat.Lighter(0.12f), Coat);
            canvas.Box(Around(x, -9, 28, 22), 11, Sock.Lighter(0.2f), Sock);
        }
        using var head = canvas.At(0, -148, turn: 4);
        canvas.FoxHead();
    }

    public static void FoxHead(this SKCanvas canvas)
    {
        // One outline serves both ears, since every x is multiplied by side. They precede the
        // face, which hides their roots.
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Body($"M{side * 62}-18Q{side * 72}-76 {side * 56}-88Q{side * 24}-74 {side * 12}-44Z", Coat);
            canvas.Body($"M{side * 67}-62Q{side * 66}-84 {side * 56}-88Q{side * 44}-84 {side * 32}-71Q{side * 52}-74 {side * 67}-62Z", Sock);
            canvas.Body($"M{side * 52}-30Q{side * 58}-62 {side * 51}-68Q{side * 34}-58 {side * 24}-42Z", Hex("FFB4A0"));
        }
        canvas.Oval(0, 36, 48, 14, Sock.WithAlpha(100), blur: 6);
        using var face = Svg("M0-56Q56-56 64-14Q70 8 84 22Q58 50 0 50Q-58 50-84 22Q-70 8-64-14Q-56-56 0-56Z");
        canvas.Body(face, Coat.Lighter(0.06f));
        // The cream is drawn wider than the face, to 90 against 84, and the clip gives it the
        // cheeks' exact edge.
        using (canvas.Inside(face))
            canvas.Body("M-90 60V12Q-60 16-38 4Q-16-12 0 14Q16-12 38 4Q60 16 90 12V60Z", Cream);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 30, -8, 12, 15, Ink);
            // The glints are not mirrored: -4 and +4 hold for both eyes, so the light seems to
            // come from one direction.
            canvas.Disc(side * 30 - 4, -14, 5, White);
            canvas.Disc(side * 30 + 4, -2, 2.4f, White.WithAlpha(190));
            canvas.Oval(side * 50, 16, 11, 7, Hex("FF8C80", 170), blur: 2);
        }
        canvas.Body("M-11 10Q0 4 11 10Q8 22 0 23Q-8 22-11 10Z", Sock.Mix(Ink, 0.5f));
        using var smile = Svg("M-22 26Q-11 40 0 27Q11 40 22 26");
        canvas.ShapeLine(smile, 4.5f, Sock);
    }

    /// <summary>It lies behind him, and wags.</summary>
    public static void FoxTail(this SKCanvas canvas)
    {
        using var tail = Svg("M20-6Q116 14 120-66Q122-118 84-152Q46-124 44-84Q42-52 30-50Z");
        canvas.Body(tail, Coat);
        // Lets the cream tip be a rough block whose only edge that shows is the jagged one towards
        // the coat.
        using var clip = canvas.Inside(tail);
        canvas.Body("M40-170H140V-92L118-104L104-88L88-106L74-90L50-104Z", Cream);
    }
}
