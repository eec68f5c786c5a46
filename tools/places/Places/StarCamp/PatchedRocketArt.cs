/*
 * Paints a rocket from back to front: fins, nozzle, hull with its markings, porthole, middle fin
 * and the ball on its tip. isGrounded changes details and not the build: one fin lies on the
 * ground, holes take the place of patches, and the porthole is dark.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A rocket of tin and patches, 350 high, with its tail on the origin.</summary>
static class PatchedRocketArt
{
    static readonly SKColor Tin = Hex("FFF0DC"), Red = Hex("F4485E"), Teal = Hex("2CB8B0");

    public static void PatchedRocket(this SKCanvas canvas, bool isGrounded)
    {
        foreach (var side in (int[])[-1, 1])
        {
            // The right fin of a grounded rocket lies at (44, -50), turned by 90 degrees and at
            // 0.56 of its size. Either branch opens a scope, so the mirroring below ends with this
            // fin.
            using var mirrored = isGrounded && side > 0 ? canvas.At(44, -50, turn: 90, scale: 0.56f) : canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.Body("M44-158Q106-126 104-6Q104 4 94-2Q76-34 42-40Z", side < 0 ? Red : Red.Mix(Shadow, 0.25f));
        }
        canvas.Body("M-36-46H36L46-14H-46Z", Hex("7A5C9C"));
        using var hull = Svg("M0-350C62-300 82-190 56-40Q0-26-56-40C-82-190-62-300 0-350Z");
        canvas.Body(hull, Tin, slant: 0.2f);
        // Nose and tail band are drawn out to 90 on both sides, wider than the hull, and the clip
        // gives them its curve.
        using (canvas.Inside(hull))
        {
            canvas.Body("M-90-360H90V-262Q0-240-90-262Z", Red);
            foreach (var (x, y, size, turn, color) in ((int, int, int, int, string)[])
                [(-34, -88, 52, -8, "FFB43C"), (34, -122, 44, 12, "2CB8B0"), (46, -232, 40, 8, "FF8FB4")])
                if (isGrounded) Hole(canvas, x, y, size, turn);
                else Patch(canvas, x, y, size, turn, Hex(color));
            canvas.Body("M-90-62Q0-44 90-62V-20H-90Z", Teal);
        }
        Porthole(canvas, isGrounded);
        canvas.Body("M-9-96Q0-104 9-96L13-4Q0 8-13-4Z", Red);
        canvas.Ball(0, -352, 9, GoldThread);
    }

    static void Hole(SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size / 50);
        canvas.Body("M-22-18L-8-24L2-17L20-23L24-4L17 6L23 22L4 18L-10 25L-24 16L-18 2Z", Hex("3A2E60"));
    }

    static void Patch(SKCanvas canvas, float x, float y, float size, float turn, SKColor color)
    {
        // Unlike Hole, which scales its outline by size / 50, this passes the size to the boxes,
        // so the seam stays 2.4 thick and 4.5 from the edge on large and small patches.
        using var place = canvas.At(x, y, turn);
        canvas.Box(Around(0, 0, size, size), 6, color.Lighter(0.25f), color);
        canvas.DashedBox(Around(0, 0, size - 9, size - 9), 4, 2.4f, White.WithAlpha(220));
    }

    static void Porthole(SKCanvas canvas, bool isDark)
    {
        using var place = canvas.At(0, -186);
        if (!isDark) canvas.Glow(0, 0, 74, Hex("FFE07A", 190));
        canvas.Disc(0, 0, 30, isDark ? Colors("5A5488 3A3468") : Colors("FFFBD8 FFC94A"));
        canvas.Hoop(32, 11, Hex("E8A040"));
    }
}
