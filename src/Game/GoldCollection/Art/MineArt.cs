/*
 * Draws a mine scene, a cart and a piece of rail, and Register enters them under their names. Beam
 * serves both the rail's sleepers and the timber of the scene. Shapes are laid from back to front,
 * a dark one first and a smaller face over it, so that the dark rest becomes the outline. Fixed
 * seeds keep the scattered coins and stones in the same places each time.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.GoldCollection;

/// <summary>An amber mine: its gallery behind timber, its rail, and the cart heaped with coins.</summary>
static class MineArt
{
    public const float StopHeight = 215;

    static readonly SKColor[] Wood = Colors("D8934E 96541F"), Iron = Colors("C8D0E4 6A7090");
    static readonly SKColor Dark = Hex("3A1808");

    public static void Register()
    {
        Scenes.Add("Mine", Mine);
        Pictures.Add("Mine[Cart]", 460, 460, Cart);
        // The three sleepers lie StopHeight / 3 apart, about 71.7, so pictures set one StopHeight
        // apart keep that spacing across the joint; the 2 extra units make them overlap there.
        Pictures.Add("Mine[Rail]", 190, StopHeight + 2, canvas =>
        {
            for (var i = -1; i <= 1; i++) Beam(canvas, Around(0, i * StopHeight / 3, 180, 34));
            foreach (var x in (int[])[-52, 52])
            {
                canvas.Box(Around(x, 0, 24, StopHeight + 2), 0, Hex("3C3850"));
                canvas.Box(Around(x - 2, 0, 12, StopHeight + 2), 0, Iron[0]);
            }
        });
    }

    static void Beam(SKCanvas canvas, SKRect box)
    {
        canvas.Box(box, 10, Dark);
        canvas.Box(box.Inset(4), 8, Wood);
        canvas.BoxLine(box.Inset(12), 6, 3, Dark.WithAlpha(40));
    }

    static void Cart(SKCanvas canvas)
    {
        var random = new Random(6);
        canvas.Oval(0, 208, 190, 14, Dark.WithAlpha(130), blur: 5);
        // From 2 coins in the back row to 6 in the front one, each moved by -8 to 7 both ways. The
        // tub comes later and hides the lower edge of the heap.
        for (var row = 0; row < 5; row++)
        {
            for (var i = 0; i <= row + 1; i++)
                canvas.Coin((i - (row + 1) / 2f) * 60 + random.Next(-8, 8), -168 + row * 36 + random.Next(-8, 8), 88);
        }
        canvas.Thing("gem-stone", 96, -92, 84, turn: 20, shadow: 4);
        using var tub = Svg("M-196-20H196L160 150H-160Z");
        canvas.RoundedShape(tub, 20, Dark);
        canvas.RoundedShape(tub, 8, Wood);
        foreach (var y in (int[])[46, 98]) canvas.Straight(-170, y, 170, y, 5, Dark.WithAlpha(110));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Straight(side * 150, 0, side * 126, 140, 30, Iron[1]);
            canvas.Disc(side * 104, 160, 54, Dark);
            canvas.Disc(side * 104, 160, 47, Iron);
            canvas.Disc(side * 104, 160, 32, Hex("4A4664"));
            canvas.Disc(side * 104, 160, 15, Colors("FFF6A8 F0961A"));
        }
        canvas.Box(Around(0, -16, 436, 52), 20, Dark);
        canvas.Box(Around(0, -16, 426, 42), 16, Iron);
        for (var x = -180; x <= 180; x += 72) canvas.Disc(x, -16, 7, White, Iron[1]);
        foreach (var (x, y) in ((int, int)[])[(-110, -130), (50, -190), (170, -70)]) canvas.Spark(x, y, 24, White);
    }

    static void Mine(SKCanvas canvas)
    {
        var random = new Random(8);
        canvas.Backcloth(0, SceneFrame.Bottom, Colors("7A3A14 9A5018 4A200C"));
        for (var i = 0; i < 260; i++) Stone(canvas, random, Hex("C8782C").Mix(Dark, random.Next(20, 80) / 100f), random.Next(50, 120));
        for (var i = 0; i < 70; i++) Stone(canvas, random, Hex("FFC83A"), random.Next(10, 24));
        using var gallery = Svg("M190 650V330Q190 170 540 170Q890 170 890 330V650Z");
        canvas.Shape(gallery, Dark);
        // This keeps the light inside the gallery. The clip has to end with the block, or the
        // timber would be cut to the same outline.
        using (canvas.Inside(gallery))
        {
            canvas.Glow(540, 450, 430, Hex("FFF0A0"), Hex("F08A1C", 200), Hex("F08A1C", 0));
            canvas.Rays(540, 450, 460, 14, Hex("FFF6C8", 110));
        }
        // The posts cover x 132 to 208 and 872 to 948, and with that the gallery's edges at 190
        // and 890; the beam across hides its top at 170.
        foreach (var x in (int[])[170, 910]) Beam(canvas, Around(x, 410, 76, 500));
        Beam(canvas, Around(540, 160, 920, 76));
        // From -30 to 1110, it runs past both sides of the 1080 wide scene, so its ends don't
        // show.
        Beam(canvas, Around(540, 668, 1140, 50));
        canvas.Box(Around(540, 636, 1140, 18), 0, Iron);
        canvas.Box(new(0, 693, 1080, SceneFrame.Bottom), 0, Dark.WithAlpha(150), Dark.WithAlpha(60));
        canvas.Thing("pick", 96, 550, 170, turn: -14, shadow: 6);
        canvas.Thing("money-bag", 980, 560, 160, shadow: 6);
        foreach (var x in (int[])[170, 910])
        {
            canvas.Glow(x, 360, 220, Hex("FFD870", 190));
            canvas.Box(Around(x, 360, 66, 96), 20, Dark);
            canvas.Box(Around(x, 362, 50, 64), 14, Colors("FFFDE0 FFC040"));
        }
    }

    static void Stone(SKCanvas canvas, Random random, SKColor color, float size)
    {
        var (x, y) = (random.Next(1080), random.Next(-240, 2160));
        // The x also turns the stone, so that stones lie differently without another random
        // number.
        using var stone = Polygon([.. Enumerable.Range(0, 6).Select(i => OnCircle(x, y, size * random.Next(70, 110) / 100, i * 60 + x))]);
        canvas.RoundedShape(stone, size / 5, color.Darker(0.4f));
        canvas.RoundedShape(stone, size / 12, color.Lighter(0.12f), color.Darker(0.15f));
    }
}
