/*
 * Draws a tent around an origin at the middle of its foot, in one of two states that isAbandoned
 * picks. DenTent lays the rug for both; an abandoned tent then goes to Collapsed, while a whole
 * one is built from back to front: poles, cloth, doorway, bed, lantern and flaps. Heights are
 * negative, as y grows downwards. Posts serves the beds of both states, so a change to it shows in
 * both.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A tent that is all bedroom, 320 wide, with the middle of its foot as the origin: whoever sleeps here has thought of everything.</summary>
static class DenTentArt
{
    const string Doorway = "M0-186C46-154 104-84 110 2Q0 14-110 2C-104-84-46-154 0-186Z";

    static readonly SKColor Cloth = Hex("3C7CF0"), Lining = Hex("FFD88C"), Wood = Hex("D08C54"), Linen = Hex("FFF6E4");
    /// <summary>
    /// Bed picks from these with % 6 and takes index 3 as the quilt's ground, so the list must keep
    /// at least six entries.
    /// </summary>
    static readonly SKColor[] Patches = Colors("FFC23C FF7FA8 FFF0D0 2CC4B8 F4606C FFC23C");

    public static void DenTent(this SKCanvas canvas, bool isAbandoned)
    {
        Rug(canvas);
        if (isAbandoned)
        {
            Collapsed(canvas);
            return;
        }
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * -14, -250, side * 30, -180, 10, Wood); // the poles cross above it
        canvas.Body("M0-232C74-200 158-116 164 0Q0 20-164 0C-158-116-74-200 0-232Z", Cloth);
        foreach (var (x, y, size) in ((int, int, int)[])[(-143, -34, 26), (-110, -116, 26), (-56, -182, 22), (143, -40, 26), (112, -120, 26), (60, -180, 22)])
            canvas.Thing("star", x, y, size, turn: x);
        using var doorway = Svg(Doorway);
        canvas.Shape(doorway, Hex("8C3C78"), Hex("D87850"), Hex("F0A05C"));
        // The bed is wider than the upper part of the opening, with posts at 98 to either side, so
        // the clip trims it. The flaps come after the clip has ended, because they reach out to
        // about 130.
        using (canvas.Inside(doorway))
        {
            canvas.Glow(0, -112, 130, Hex("FFF0A8"), Hex("FFC060", 150), Hex("FFB060", 0));
            canvas.Straight(0, -190, 0, -150, 3, Hex("5A3C74"));
            Bed(canvas);
        }
        canvas.FoxWoodsLantern(0, -120, 46, true);
        foreach (var side in (int[])[-1, 1]) Flap(canvas, side);
    }

    /// <summary>Wool is soft, but cold by night.</summary>
    static void Rug(SKCanvas canvas)
    {
        canvas.Oval(6, 8, 176, 24, Shadow.WithAlpha(130), blur: 8);
        // From the largest to the smallest: each oval covers the middle of the one before and
        // leaves a ring of it.
        foreach (var (half, color) in ((int, string)[])[(172, "B85C3C"), (164, "FFB84C"), (146, "FFF0D0"), (130, "2CB8B0")])
            canvas.Oval(0, 4, half, half * 0.13f, Hex(color));
    }

    static void Bed(SKCanvas canvas)
    {
        Posts(canvas);
        canvas.Box(new(-94, -52, 94, -14), 10, Linen, Hex("DCA88C"));
        canvas.Body("M-92-48Q-100-88-66-90Q-24-92-26-48Z", White);
        canvas.ButtonBear(-48, -30, 88, hasBothEyes: true);
        using var quilt = Svg("M-64-10Q-70-58-40-62Q20-78 84-62Q100-56 98-10Q20 0-64-10Z");
        canvas.Body(quilt, Patches[3]);
        // Six columns of three patches: i / 3 is the column and i % 3 the row. For i = 4 the box
        // runs from (-43, -50) to (-16, -30) in colour (4 + 1) % 6 = 5. Steps of 29 and 22 leave
        // gaps of 2, where the quilt's ground shows as a seam.
        using (canvas.Inside(quilt))
            for (var i = 0; i < 18; i++)
                canvas.Box(new(-72 + i / 3 * 29, -72 + i % 3 * 22, -45 + i / 3 * 29, -52 + i % 3 * 22), 4, Patches[(i + i / 3) % 6].Lighter(0.2f), Patches[(i + i / 3) % 6]);
        using var hem = Svg("M-60-56Q20-80 90-58");
        canvas.Rod(hem, 13, Linen);
    }

    static void Posts(SKCanvas canvas)
    {
        foreach (var (x, top) in ((int, int)[])[(-98, -92), (98, -74)])
        {
            canvas.Rod(x, top, x, -2, 14, Wood);
            canvas.Ball(x, top - 8, 11, Wood);
        }
    }

    /// <summary>One half of the door, tied back.</summary>
    static void Flap(SKCanvas canvas, int side)
    {
        // This keeps the mirroring below from reaching what is drawn after the flap; with side -1,
        // x = 102 lands at -102.
        using var place = canvas.At(0, 0);
        canvas.Scale(side, 1);
        canvas.Body("M0-190C38-164 84-112 102-62Q110-56 118-64C108-116 56-178 0-204Z", Lining);
        canvas.Body("M102-58Q112-52 117-60Q130-30 128 3Q114 8 104 4Q110-30 102-58Z", Lining.Mix(Shadow, 0.12f));
        canvas.Rod(99, -61, 119, -63, 9, Hex("F4485E"));
    }

    /// <summary>One pole has snapped, and the cloth has slid down behind the bed.</summary>
    static void Collapsed(SKCanvas canvas)
    {
        using (var bare = Svg("M152 0C144-110 70-186-4-214")) canvas.Rod(bare, 11, Wood);
        canvas.Body("M-164 0C-160-96-116-170-62-196Q-30-206-10-160Q30-96 92-84Q140-70 150 0Q0 18-164 0Z", Cloth.Mix(Hex("B4B4C0"), 0.55f));
        canvas.Outline("M-60-164Q-24-132 10-98Q70-64 106-52Q122-30 124 2Q0 14-122 2C-120-70-96-130-60-164Z", Colors("2A1C48 3C2A60"));
        using (canvas.At(0, 0, turn: 5)) // a leg is missing
        {
            Posts(canvas);
            canvas.Box(new(-94, -52, 94, -18), 10, Linen, Hex("DCA88C"));
            for (var x = -76; x < 90; x += 26) canvas.Straight(x, -50, x, -20, 4, Hex("9C8CB4"));
        }
        canvas.Cobweb(-92, -110, 80);
    }
}
