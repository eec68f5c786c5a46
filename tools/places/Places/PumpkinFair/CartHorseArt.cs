/*
 * Paints the horse from back to front, so the order of the steps is what hides the joints.
 * CartHorse lays down shadow, tail and far legs, then the body, within whose outline Blanket and
 * Straps are clipped. Feet, shaft, mane and head follow without that clip, because they reach
 * beyond the body. The parts are drawn around origins of their own, which the canvas is moved to,
 * and share the colours above.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A heavy horse in harness, 420 wide and 470 high, who looks to the left. She stands on (0, 0) and has never been in a hurry.</summary>
static class CartHorseArt
{
    /// <summary>
    /// Static fields are set in the order they are written, and Far is mixed from Coat, so Coat has
    /// to stay in front of it.
    /// </summary>
    static readonly SKColor Coat = Hex("BC6A40"), Far = Coat.Mix(Sunlight.Plum, 0.26f), Hair = Hex("52305E"), Cream = Hex("FFF0DC"), Hoof = Hex("6A4468"), Ink = Hex("3A1C40");
    static readonly SKColor Leather = Hex("F0564E"), Brass = Hex("FFC84A"), Tangerine = Hex("FF8A2E");

    /// <summary>With the nearer legs in one piece, so that no seam shows.</summary>
    const string Body = "M-126-204C-134-250-112-290-112-330L-20-410Q26-350 36-290Q74-270 110-284Q172-282 177-212Q177-172 159-144Q141-116 149-88Q153-68 145-50L147-16H97L99-50Q91-70 95-90Q68-112 62-140Q14-114-34-138" +
        "Q-48-112-48-88Q-42-68-50-50L-48-16H-98L-96-50Q-104-68-100-88Q-100-130-116-160Q-126-178-126-204Z";

    public static void CartHorse(this SKCanvas canvas)
    {
        canvas.Oval(24, 0, 200, 17, Shadow.WithAlpha(130), blur: 8);
        // Five locks make the tail. The remainders of i spread the tips: they end at (196, -44),
        // (196, -56) and (176, -68) for the first three.
        for (var i = 0; i < 5; i++)
            canvas.Lock(new(160, -256 + i * 4), new(202 - i * 4, -262 + i * 8), new(212 - i * 8, -130), new(196 - i * 10 + i % 2 * 10, -44 - i % 3 * 12), 18, Tone(i));
        // The far legs come before the body, which then covers their upper ends.
        FarLeg(canvas, -24);
        FarLeg(canvas, 70);
        using (var body = Svg(Body))
        {
            canvas.Soft(body, Coat, 15);
            // Until this block ends, everything is cut at the body's outline. Blanket and collar
            // are drawn larger than the body and rely on it.
            using var clip = canvas.Inside(body);
            using var muscles = Svg("M-34-138Q-22-152-26-172M62-140Q52-156 60-178");
            canvas.ShapeLine(muscles, 6, Far.WithAlpha(170), blur: 1.5f);
            canvas.Oval(20, -128, 70, 16, Far.WithAlpha(170), blur: 10);
            canvas.Oval(-84, -226, 22, 34, Coat.Lighter(0.35f).WithAlpha(130), blur: 12);
            Blanket(canvas);
            Straps(canvas);
        }
        // These are the middles of the two near legs in Body: -98 to -48 gives -73, and 97 to 147
        // gives 122. Move them together with the path.
        foreach (var x in new[] { -73, 122 }) Foot(canvas, x, 0);
        Shaft(canvas);
        // The roots of the mane go down the neck in steps of 12 and 16, from (-58, -424) to (26,
        // -312), so later locks overlap the earlier ones.
        for (var i = 0; i < 8; i++)
        {
            float x = -58 + i * 12, y = -424 + i * 16;
            canvas.Lock(new(x, y), new(x + 46, y - 4), new(x + 52, y + 50), new(x + 24 - i % 2 * 8, y + 92 - i * 3), 18, Tone(i));
        }
        // The turn of -42 lowers the nose, and it stays on the canvas until the method returns.
        // Head must therefore remain the last step.
        using var head = canvas.At(-76, -360, turn: -42);
        Head(canvas);
    }

    /// <summary>
    /// Three tones in turn, 0, 0.09 and 0.18 lighter, keep neighbouring locks apart.
    /// </summary>
    static SKColor Tone(int i) => Hair.Lighter(i % 3 * 0.09f);

    static void FarLeg(SKCanvas canvas, float x)
    {
        // The minus of a fixed y also separates it from the x before it; a positive number there
        // would need a space.
        canvas.Soft($"M{x - 30}-150Q{x}-180 {x + 34}-150Q{x + 34}-108 {x + 24}-88Q{x + 28}-68 {x + 22}-50V-16H{x - 22}V-50Q{x - 28}-68 {x - 23}-88Q{x - 32}-110 {x - 30}-150Z", Far, 9);
        Foot(canvas, x, 0.2f);
    }

    /// <summary>A hoof under long white hair.</summary>
    static void Foot(SKCanvas canvas, float x, float dim)
    {
        // Any dim above 0 also lifts the foot by 8, so that the far feet stand a little further
        // back on the ground.
        using var place = canvas.At(x, dim > 0 ? -8 : 0);
        canvas.Soft("M-28-26H28L36-4Q34 3 0 3T-36-4Z", Hoof.Mix(Sunlight.Plum, dim), 7);
        canvas.Soft("M-23-66Q0-76 23-66Q28-42 42-16Q32-12 26-18Q22-6 12-8Q6-16 0-8Q-8-4-13-12Q-20-6-27-16Q-34-10-42-16Q-28-42-23-66Z", Cream.Mix(Sunlight.Plum, dim), 8);
    }

    /// <summary>It lies on her back, and ends where that does.</summary>
    static void Blanket(SKCanvas canvas)
    {
        using SKPath cloth = Svg("M58-320H142Q160-260 152-222Q146-196 118-192Q90-187 68-194Q50-200 50-222Q50-270 58-320Z"), folds = Svg("M82-292Q78-250 84-216M122-292Q128-250 120-216");
        using (canvas.At(2, 6)) canvas.ShapeLine(cloth, 8, Sunlight.Plum.WithAlpha(100), blur: 6);
        canvas.Soft(cloth, Tangerine, 12);
        // With the clip on, only the inner half of the wide cream line is left, as a hem of about
        // 9.5.
        using var clip = canvas.Inside(cloth);
        canvas.ShapeLine(folds, 7, Sunlight.Plum.WithAlpha(50), blur: 3);
        canvas.ShapeLine(cloth, 19, Cream);
    }

    /// <summary>She pulls with her shoulders, in the collar; a girth carries the shafts.</summary>
    static void Straps(SKCanvas canvas)
    {
        using SKPath girth = Svg("M30-296Q46-210 28-110"), collar = Svg("M30-304C34-236-22-178-150-182");
        canvas.ShapeLine(girth, 17, Sunlight.Plum.WithAlpha(80), blur: 4);
        canvas.BentRod(girth, 12, Leather.Mix(Sunlight.Plum, 0.12f));
        using (canvas.At(4, 8)) canvas.ShapeLine(collar, 28, Sunlight.Plum.WithAlpha(110), blur: 6);
        canvas.BentRod(collar, 28, Leather);
        // The brass uses the collar's own path, thinner and shifted, so it follows the leather
        // when that path changes.
        using (canvas.At(7, 7)) canvas.BentRod(collar, 7, Brass);
    }

    static void Shaft(SKCanvas canvas)
    {
        canvas.Straight(-46, -178, 217, -84, 16, Sunlight.Plum.WithAlpha(90));
        canvas.Rod(-50, -188, 217, -92, 17, Hex("D8935A"));
        // The strap that carries the shaft: at x = 38 the shaft is at about -156, and the strap
        // goes round it from -168 to -142.
        canvas.Rod(38, -168, 36, -142, 15, Leather);
        canvas.Ball(-50, -188, 16, Brass.Lighter(0.4f), Hex("D8862C"));
    }

    /// <summary>From the side, her nose to the left; her cheek is the origin.</summary>
    static void Head(SKCanvas canvas)
    {
        // The far ear goes behind the skull; the near one and the forelock are painted at the end,
        // over it.
        Ear(canvas, 14, -58, 14, Far);
        using (var skull = Svg("M30-62Q-10-76-54-58Q-94-46-126-42Q-160-32-158 4Q-156 38-126 44Q-98 48-72 40Q-38 64 4 64Q58 60 62 6Q62-46 30-62Z"))
        {
            canvas.ShapeLine(skull, 10, Sunlight.Plum.WithAlpha(90), blur: 6);
            canvas.Soft(skull, Coat, 15);
            // The blaze is drawn well past the forehead and nose, and the clip gives it its outer
            // edge.
            using var clip = canvas.Inside(skull);
            canvas.Soft("M0-90Q-20-50-66-42Q-110-34-124-20L-190-30V-90Z", Cream, 5); // her blaze
            canvas.SoftOval(-142, 6, 44, 52, Hex("FFD8C4"), 11);
        }
        canvas.Oval(-138, -12, 6, 9, Hex("A85068"));
        using SKPath smile = Svg("M-148 24Q-122 36-96 16"), brow = Svg("M-50-48Q-34-58-16-50"), lashes = Svg("M-10-30L4-38M-8-20L8-24");
        canvas.ShapeLine(smile, 6, Hex("A85068"));
        canvas.Oval(-40, 24, 22, 14, Hex("FF6A80", 140), blur: 6);
        // This turn cancels the -42 with which the head is placed, so the eye stands upright and
        // its highlight sits at the upper left.
        using (canvas.At(-26, -16, turn: 42))
        {
            canvas.Oval(0, 0, 17, 22, Ink);
            canvas.Oval(0, 9, 10, 8, Hex("8A4CB8"), blur: 2);
            canvas.Disc(-5, -9, 7, White);
            canvas.Disc(6, 7, 3, White.WithAlpha(220));
        }
        canvas.ShapeLine(lashes, 5, Ink);
        canvas.ShapeLine(brow, 6, Far);
        Ear(canvas, 38, -50, 26, Coat);
        for (var i = 0; i < 4; i++)
            canvas.Lock(new(36, -72), new(6 - i * 6, -104 + i * 6), new(-30 - i * 6, -90 + i * 8), new(-62 + i * 12, -60 + i * 7), 14, Tone(i));
    }

    static void Ear(SKCanvas canvas, float x, float y, float turn, SKColor coat)
    {
        // The base of the ear lies near the origin, so turn tilts it about the place where it
        // grows.
        using var place = canvas.At(x, y, turn);
        canvas.Soft("M-20 8Q-28-34 2-68Q30-34 20 8Z", coat, 8);
        canvas.Soft("M-9 2Q-14-28 1-48Q14-28 9 2Z", Hex("FFB0A8"), 4);
    }
}
