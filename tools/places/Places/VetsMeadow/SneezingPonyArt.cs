/*
 * Paints a sneezing pony from soft shapes, along with two separate pictures that a caller can
 * place: her ears and forehead over a hiding place, and the cloud of the sneeze. SneezingPony
 * works from far to near: tail, farther legs, body with blanket, nearer hooves, mane, scarf, head.
 * The helpers draw in whatever place the canvas has at that moment, so the shifts and clips around
 * their calls matter as much as their order.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The vet's largest patient is a pony, as round as she is high: 440 wide and 400 high, on her way to the left. She stands on (0, 0), and sneezes.</summary>
static class SneezingPonyArt
{
    /// <summary>
    /// This Ink takes the place of the one that comes in through using static, so her eyes have
    /// this colour.
    /// </summary>
    static readonly SKColor Coat = Hex("F09A58"), Cream = Hex("FFE9B8"), Sock = Hex("FFF6E8"), Hoof = Hex("9A5E74"), Ink = Hex("3A1C40");
    static readonly SKColor Wool = Hex("FF5F7C"), Mint = Hex("2FBFB0"), Lips = Hex("FFEBD6");

    /// <summary>
    /// The nearer legs end at y = 4, centred on x = -52 and x = 130. SneezingPony sets the hooves
    /// at the same two values, so a change here must be made there too.
    /// </summary>
    const string Body = "M-112-118Q-150-190-120-262L-6-286Q6-238 66-240Q188-240 190-142Q192-106 168-78Q156-64 161-48Q152-30 155 4H105Q108-24 104-40Q104-66 87-82Q36-50-17-80Q-30-64-28-48Q-23-36-29-24L-27 4H-77L-75-24Q-82-36-77-50Q-80-72-96-88Q-108-102-112-118Z";

    /// <summary>
    /// The coat in the shade, for the farther limbs, the creases and the brows.
    /// </summary>
    static SKColor Far => Coat.Mix(Sunlight.Plum, 0.22f);

    public static void SneezingPony(this SKCanvas canvas)
    {
        using var place = canvas.At(0, 0, scale: 0.92f);
        Tail(canvas);
        Leg(canvas, 66);
        canvas.Limb("M-62-126Q-100-128-130-104", 58, Far); // it's a large sneeze: one knee comes up
        using (canvas.At(-124, -28, turn: -10)) Leg(canvas, 0, height: 102);
        // From here on all is 16 higher, until place ends. The nearer hooves are set 16 lower
        // again, so they stay on the ground and cover the ends of the lifted legs.
        canvas.Translate(0, -16);
        using (var body = Svg(Body)) // with the nearer legs in one piece, so that no seam shows
        {
            canvas.Soft(body, Coat, 15);
            // The clip keeps creases, spots and blanket within her outline. It ends with this
            // block, before the hooves and the mane, which reach beyond the body.
            using var clip = canvas.Inside(body);
            using var creases = Svg("M-17-80Q-6-94-10-112M87-82Q74-98 80-118");
            canvas.ShapeLine(creases, 5, Far.WithAlpha(190), blur: 1);
            foreach (var (x, y, size) in new[] { (160, -176, 9), (140, -198, 6), (172, -150, 6), (146, -160, 5), (164, -206, 5) }) canvas.Oval(x, y, size, size * 0.9f, Cream.WithAlpha(170), blur: 1);
            Blanket(canvas);
        }
        foreach (var x in new[] { -52, 130 }) using (canvas.At(0, 16)) Foot(canvas, x, 0);
        Mane(canvas);
        Scarf(canvas);
        using var head = canvas.At(-112, -296, turn: 9);
        Head(canvas);
    }

    /// <summary>One of the farther ones: it narrows to the knee.</summary>
    static void Leg(SKCanvas canvas, float x, float height = 146)
    {
        // Only the thigh follows the height; the points from -84 down are fixed. A height below 84
        // would fold the outline back on itself.
        canvas.Soft($"M{x - 33} {-height}Q{x} {-height - 30} {x + 33} {-height}Q{x + 36}-84 {x + 25}-62Q{x + 30}-50 {x + 23}-38L{x + 25}-12H{x - 25}L{x - 23}-38Q{x - 30}-50 {x - 25}-62Q{x - 36}-84 {x - 33} {-height}Z", Far, 9);
        Foot(canvas, x, 0.16f);
    }

    /// <summary>A hoof below a cuff of wool.</summary>
    static void Foot(SKCanvas canvas, float x, float dim)
    {
        // With dim at 0 the colours are those of a nearer foot, and 0.16 moves them towards plum.
        // The wool comes after the hoof and hides its upper edge.
        canvas.Soft($"M{x - 32}-22Q{x} -32 {x + 32}-22L{x + 37}-5Q{x + 34} 2 {x} 2T{x - 37}-5Z", Hoof.Mix(Sunlight.Plum, dim), 7);
        foreach (var (aside, up, size) in new[] { (-25, 31, 14), (25, 31, 14), (-9, 27, 16), (10, 27, 16) }) canvas.SoftOval(x + aside, -up, size, size * 0.95f, Sock.Mix(Sunlight.Plum, dim), 5);
    }

    static void Tail(SKCanvas canvas)
    {
        // The remainders keep the five strands uneven: they end at x = 216, 219, 198, 201 and 180,
        // and their shade repeats after three.
        for (var i = 0; i < 5; i++)
            canvas.Lock(new(172, -196 + i * 4), new(232 - i * 4, -246 + i * 14), new(258 - i * 10, -130 + i * 6), new(216 - i * 9 + i % 2 * 12, -46 - i % 3 * 14), 30, Cream.Mix(Coat, i % 3 * 0.16f));
    }

    /// <summary>It flies, as her whole head does.</summary>
    static void Mane(SKCanvas canvas)
    {
        // The tufts climb from the neck to above the head, in two shades by turns. Scarf and head
        // are painted later and cover their inner sides.
        foreach (var (i, (x, y, size)) in new[] { (22, -232, 27), (4, -262, 34), (34, -278, 28), (10, -312, 40), (34, -332, 27), (2, -354, 34), (-30, -380, 30) }.Index())
            canvas.SoftOval(x, y, size * 1.12f, size, Cream.Mix(Coat, i % 2 * 0.13f), 10);
    }

    static void Blanket(SKCanvas canvas)
    {
        using var blanket = Svg("M20-260H122Q142-176 128-112Q74-88 16-108Q0-180 20-260Z");
        using (canvas.At(3, 6)) canvas.ShapeLine(blanket, 7, Sunlight.Plum.WithAlpha(90), blur: 6);
        canvas.Soft(blanket, Mint, 12);
        // The hem is drawn longer than the blanket is wide, and this clip trims it to the edge.
        using var clip = canvas.Inside(blanket);
        using var hem = Svg("M12-112Q74-92 132-116");
        canvas.ShapeLine(hem, 13, Hex("FFD25A"));
        canvas.Disc(74, -168, 33, White, Hex("FFEDE0"));
        canvas.Box(Around(74, -168, 42, 14), 4, Hex("F0445E"));
        canvas.Box(Around(74, -168, 14, 42), 4, Hex("F0445E"));
    }

    static void Scarf(SKCanvas canvas)
    {
        // The hanging end goes first, so that the loop around the neck covers its top.
        canvas.Soft("M-30-214Q-4-206 2-176L-4-116Q-26-104-48-118Q-38-164-56-196Z", Wool.Mix(Sunlight.Plum, 0.08f), 10);
        using (var stripes = Svg("M-46-146Q-22-136 0-146M-46-130Q-24-120-2-130")) canvas.ShapeLine(stripes, 7, Sock);
        canvas.Soft("M-140-232Q-70-176 8-240Q26-222 12-196Q-60-142-134-186Q-154-206-140-232Z", Wool, 13);
    }

    /// <summary>It looks a little to the left, around the origin.</summary>
    static void Head(SKCanvas canvas)
    {
        // The ears come before the skull, which hides their roots.
        Ear(canvas, -52, -72, -20);
        Ear(canvas, 58, -70, 24);
        using (var skull = Svg("M-102 4Q-106-92 0-96Q108-92 106 8Q98 90 0 92Q-96 86-102 4Z"))
        {
            canvas.Soft(skull, Coat, 18);
            using var clip = canvas.Inside(skull);
            // The blaze starts above the skull and is cut by the clip; its lower end disappears
            // under the muzzle.
            canvas.Soft("M-44-110Q-4-110-10-50Q-14-10 0 20H-74Q-44-20-48-50Z", Sock, 6); // her blaze
        }
        canvas.SoftOval(-48, 46, 76, 52, Lips, 13);
        canvas.Glow(-62, 14, 40, Hex("FF5068", 210), Hex("FF6A7A", 110), Hex("FF6A7A", 0)); // it's a bad cold
        foreach (var (x, turn) in new[] { (-98, 24), (-24, -24) }) using (canvas.At(x, 30, turn)) canvas.Oval(0, 0, 6, 10, Hex("B8607A"));
        canvas.SoftOval(-62, 66, 26, 21, Hex("8C2448"), 4);
        canvas.Oval(-60, 78, 15, 8, Hex("FF7A90"));
        using SKPath eyes = Svg("M-92-34Q-74-26-64-14Q-78-8-92 0M52-40Q30-30 18-16Q34-8 54-2"), brows = Svg("M-92-58Q-78-70-64-64M22-68Q40-76 58-62");
        canvas.ShapeLine(eyes, 10, Ink);
        canvas.ShapeLine(brows, 8, Far);
        canvas.Oval(62, 24, 24, 15, Hex("FF6A80", 150), blur: 6);
        foreach (var (i, (x, y)) in new[] { (-62, -58), (44, -64), (-34, -46), (10, -50) }.Index())
            canvas.Lock(new(16, -104), new(-8 + i * 6, -136), new(x * 1.1f, -104), new(x, y), 21, Cream.Mix(Coat, i % 2 * 0.14f));
    }

    /// <summary>All that looks out where she has hidden; her forehead begins at (0, 0).</summary>
    public static void PonysEars(this SKCanvas canvas)
    {
        // The side mirrors both the place and the turn. The forehead follows and covers the roots,
        // as the skull does in Head.
        foreach (var side in new[] { -1, 1 }) Ear(canvas, side * 48, 14, side * 17);
        canvas.Soft("M-86 100Q-92-16 0-18Q92-16 86 100Z", Coat, 14);
        canvas.Soft("M-14-16H14Q10 40 16 100H-16Q-10 40-14-16Z", Sock, 5);
        foreach (var (i, x) in new[] { -38, 36, -16, 14 }.Index()) canvas.Lock(new(2, -24), new(x * 0.6f, -52), new(x * 1.2f, -30), new(x, 8 + i * 3), 14, Cream.Mix(Coat, i % 2 * 0.14f));
        using SKPath eyes = Svg("M-64 34L-40 46L-62 60M64 34L40 46L62 60"); // she feels the next one
        canvas.ShapeLine(eyes, 9, Ink);
    }

    static void Ear(SKCanvas canvas, float x, float y, float turn)
    {
        // (x, y) is near the root of the ear, so it turns about its foot and not its tip.
        using var place = canvas.At(x, y, turn);
        canvas.Soft("M-30 12Q-36-40 2-74Q36-40 28 12Z", Coat, 9);
        canvas.Soft("M-15 6Q-18-32 2-54Q20-32 14 6Z", Hex("FFB0A8"), 5);
    }

    /// <summary>Where it all goes, from her nostrils at (0, 0) to the left.</summary>
    public static void Sneeze(this SKCanvas canvas)
    {
        // The puffs grow from 11 near the nose to more than 30 far out. The white cores come after
        // them and leave a bluish rim.
        foreach (var (x, y, size) in new[] { (-18, 0, 11), (-40, -6, 18), (-44, 12, 18), (-74, -18, 27), (-78, 20, 28), (-112, -28, 32), (-120, 22, 34), (-138, -4, 30) })
            canvas.SoftOval(x, y, size, size * 0.92f, Hex("EEF8FF"), 9);
        foreach (var (x, y, size) in new[] { (-46, 2, 14), (-78, 0, 24), (-114, -2, 36) }) canvas.Oval(x, y, size, size, White, blur: 4);
        // A drop has its point on the right and its round end on the left. The turn swings the
        // point back towards the nose, so the lowest drop needs the most, -52.
        foreach (var (x, y, turn, size) in new[] { (-186, -22, 4, 1.5f), (-174, 46, -28, 1.9f), (-112, 76, -52, 1.5f) })
            using (canvas.At(x, y, turn, size)) canvas.Soft("M15 0Q4 1-1 6Q-11 7-11 0Q-11-7-1-6Q4-1 15 0Z", Hex("A8E8FF"), 3);
    }
}
