/*
 * Draws a sitting, a lying and a walking dog, a bandaged cat and a goat, in units around the
 * origin between their paws. Later shapes cover earlier ones, so the order of calls decides what
 * lies in front: far legs come before the body, and faces come last. The dogs share DogHead, which
 * puts itself 142 above the current origin; callers move the canvas to place it elsewhere.
 * DogHead, the cat and the goat all finish with Face, which draws in the frame of the head.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The vet's patients, each in a place and a pose of its own. The middle between their paws is the origin.</summary>
static class PatientsArt
{
    static readonly SKColor Ink = Hex("3A1C40"), Rose = Hex("FF7A90"), Cream = Hex("FFF4E2"), Linen = Hex("FFFDF8");

    public static void SpottedDog(this SKCanvas canvas) => canvas.SpottedDog(Hex("FFF3E4"), Hex("A8583A"));

    public static void SpottedDog(this SKCanvas canvas, SKColor coat, SKColor spot)
    {
        // The tail goes first, so that the body and haunch from Seat cover its root at (44, -14).
        Tail(canvas, coat);
        Seat(canvas, coat, White, coat);
        canvas.Oval(40, -58, 13, 19, spot, blur: 1);
        DogHead(canvas, coat, spot, White, patch: spot);
        // The collar follows the head because the chin reaches down to -142 + 44 = -98, into the
        // band from -106 to -94.
        canvas.Box(new(-32, -106, 32, -94), 6, Colors("FF7A8A D8305C"));
        canvas.Ball(0, -92, 9, Hex("FFC84A"));
    }

    /// <summary>He lies on something high, 150 wide, with his chin on its edge and his paws over it.</summary>
    public static void PeekingDog(this SKCanvas canvas)
    {
        SKColor coat = Hex("FFF3E4"), spot = Hex("A8583A");
        canvas.Oval(14, -1, 84, 8, Sunlight.Plum.WithAlpha(110), blur: 4);
        canvas.Limb("M80-22Q108-36 102-70", 17, spot);
        canvas.Ball(102, -74, 10, White, coat);
        canvas.Soft("M-40-2Q-50-70 14-72Q92-84 94-26Q94-2 78-2Z", spot, 12);
        canvas.SoftOval(68, -30, 27, 28, spot.Lighter(0.14f), 8);
        canvas.SoftOval(62, -10, 26, 11, coat, 6);
        // Moving down by 88 puts the middle of the head at -142 + 88 = -54 and the chin near -10,
        // just above the edge he lies on.
        using (canvas.At(-14, 88, turn: -3)) DogHead(canvas, coat, spot, White, patch: spot);
        // Painted last, to lie in front of the head. Each paw is 30 wide and hangs to about 25
        // below the edge at 0.
        foreach (var x in new[] { -62, 34 }) canvas.Soft($"M{x - 15}-14Q{x}-24 {x + 15}-14V16Q{x} 34 {x - 15} 16Z", coat.Lighter(0.3f), 8);
    }

    /// <summary>On her feet and at work, on the way to the left. A stiff handle stands up from her harness.</summary>
    public static void GuideDog(this SKCanvas canvas)
    {
        SKColor coat = Hex("5A4A78"), far = coat.Mix(Sunlight.Plum, 0.45f), vest = Hex("FF5A5E"), steel = Hex("D4DCF4");
        canvas.Oval(4, -1, 104, 9, Sunlight.Plum.WithAlpha(110), blur: 4);
        using (var farLegs = JointedBodyArt.Coat(
            [(-14, -84, 22), (-18, -46, 13), (-20, -22, 11)], [(42, -84, 24), (48, -56, 14), (58, -44, 10), (50, -20, 10)]))
            canvas.Soft(farLegs, far, 7);
        // The x values follow the last joints of the far legs, so a leg and its paw must be moved
        // together. A foot at -9 instead of 0 makes these paws look farther away.
        foreach (var x in new[] { -20, 49 }) Paw(canvas, x, -9, far);
        canvas.Limb("M84-106Q116-112 112-152", 17, coat);
        using (var body = JointedBodyArt.Coat(
            [(-48, -136, 27), (-42, -102, 36), (10, -96, 32), (66, -104, 34)],
            [(-50, -92, 25), (-56, -50, 14), (-58, -14, 12)], [(70, -94, 30), (80, -58, 16), (92, -44, 11), (82, -14, 11)]))
        {
            canvas.Soft(body, coat, 12);
            // Cuts the vest to the outline of the body. The clip ends with this block, so the
            // paws, handle and head that follow are not cut.
            using var clip = canvas.Inside(body);
            canvas.Soft("M-36-146Q-2-128 38-146Q46-98 36-50Q0-58-34-50Q-26-100-36-146Z", vest, 9);
        }
        foreach (var x in new[] { -58, 82 }) Paw(canvas, x, 0, coat);
        canvas.Thing("crescent-moon", 0, -88, 32);
        using SKPath handle = Svg("M-20-132L-4-172Q0-182 12-182H38Q50-182 48-170L40-132"), grip = Svg("M8-182H40");
        canvas.Rod(handle, 9, steel);
        canvas.Rod(grip, 17, Hex("FF5A5E"));
        // The turn is about the ground point, not the neck: 142 up, five degrees carry the head
        // some 12 units further left, to about x -84. With the coat as patch, the face has no spot
        // of another colour.
        using (canvas.At(-72, 0, turn: -5)) DogHead(canvas, coat, Hex("44345E"), Hex("C8A0A8"), patch: coat);
    }

    public static void BandagedCat(this SKCanvas canvas)
    {
        SKColor coat = Hex("FF9E45"), stripe = Hex("D4602A");
        canvas.Oval(6, -1, 84, 8, Sunlight.Plum.WithAlpha(110), blur: 4);
        canvas.Soft("M-64-4Q-82-74 0-80Q82-74 68-4Q0 6-64-4Z", coat, 12);
        canvas.Limb("M66-12Q84 16 40 10", 19, coat);
        foreach (var x in new[] { -30, 8 }) canvas.SoftOval(x, -6, 22, 12, Cream, 5);
        // From here to the end of the method all coordinates belong to the tilted head.
        using var place = canvas.At(-6, -76, turn: -6);
        // Only the left ear has coordinates; Twice repeats it for the other side. The ears come
        // before the skull, which hides their lower ends.
        canvas.Twice(() =>
        {
            canvas.Body("M-54-6L-55-66Q-52-76-43-70L-8-44Z", coat);
            canvas.Body("M-47-24L-47-58L-22-42Z", Rose);
        });
        using var skull = Svg("M-58 4Q-60-50 0-52Q60-50 58 4Q50 42 0 42Q-50 42-58 4Z");
        canvas.Body(skull, coat);
        // Stripes and bandage start beyond the skull's sides at -58 and 58, so the clip gives them
        // its outline. The bandage comes second and covers any stripe beneath it.
        using (canvas.Inside(skull))
        {
            canvas.Twice(() => canvas.Body("M-62 4L-36 9L-62 16ZM-62 20L-38 21L-56 30Z", stripe));
            canvas.Body("M-64-34Q0-18 64-54V-30Q0 4-64-12Z", Linen);
        }
        canvas.Box(Around(22, -28, 7, 21), 2, Rose);
        canvas.Box(Around(22, -28, 21, 7), 2, Rose);
        canvas.Oval(0, 22, 24, 15, Cream);
        Face(canvas, 27, 4, nose: 13, Rose);
    }

    /// <summary>She stands, and bends to the right, where there is something to eat.</summary>
    public static void HungryGoat(this SKCanvas canvas)
    {
        SKColor coat = Hex("FFF6EA"), horn = Hex("B08A78"), hoof = Hex("7A5468"), far = coat.Mix(Sunlight.Plum, 0.2f);
        canvas.Oval(0, -1, 74, 7, Sunlight.Plum.WithAlpha(110), blur: 4);
        using (var farLegs = JointedBodyArt.Coat(
            [(-22, -80, 20), (-24, -54, 11), (-32, -42, 8), (-27, -20, 6.5f)], [(58, -80, 19), (64, -54, 10), (63, -40, 8), (66, -20, 6.5f)]))
            canvas.Soft(farLegs, far, 5);
        // As with the guide dog's paws, these x values repeat the last joints of the legs above.
        foreach (var x in new[] { -27, 66 }) canvas.Hoof(x, -8, 0, hoof.Mix(Sunlight.Plum, 0.2f));
        canvas.Soft("M-58-112Q-84-120-82-146Q-60-146-46-120Z", coat, 6);
        using (var body = JointedBodyArt.Coat(
            [(-42, -96, 29), (0, -88, 30), (40, -96, 30), (52, -120, 22)],
            [(-44, -88, 26), (-52, -54, 12), (-62, -42, 8.5f), (-56, -12, 7)], [(38, -88, 22), (40, -52, 11), (39, -40, 9), (39, -12, 7)]))
            canvas.Soft(body, coat, 10);
        foreach (var x in new[] { -56, 39 }) canvas.Hoof(x, 1, 0, hoof);
        // The head's frame, turned and a little smaller, lasts to the end of the method. Horns,
        // ears and beard are painted before the skull so that it covers their roots.
        using var place = canvas.At(54, -128, turn: 12, scale: 0.9f);
        canvas.Twice(() =>
        {
            using var curve = Svg("M-14-48Q-20-84-46-86");
            canvas.Rod(curve, 15, horn);
            canvas.Body("M-28-38Q-76-52-88-20Q-64-2-30-16Z", coat);
            canvas.Body("M-38-30Q-66-36-76-20Q-58-12-38-20Z", Hex("FFB4B4"));
        });
        canvas.Body("M-14 34Q-12 70 6 78Q18 60 14 34Z", Hex("F0DCCB"));
        canvas.Body("M-40-34Q-36-60 0-60Q36-60 40-34Q40 0 28 26Q20 44 0 44Q-20 44-28 26Q-40 0-40-34Z", coat);
        foreach (var (x, y) in new[] { (-14, -54), (14, -54), (0, -46) }) canvas.Ball(x, y, 14, White);
        canvas.Oval(0, 22, 24, 17, Hex("FFD2C8"));
        Face(canvas, 22, -14, nose: 14, Hex("C8607A"));
    }

    /// <summary>
    /// The shape reaches about 22 to the left of x and 13 to the right, so the toes point left, the
    /// way GuideDog walks. Foot is the height of the ground under it.
    /// </summary>
    static void Paw(SKCanvas canvas, float x, float foot, SKColor coat)
    {
        using var place = canvas.At(x, foot);
        canvas.Soft("M-22-3Q-24-20-6-20Q12-20 13-6Q13 1 4 1H-16Q-22 1-22-3Z", coat.Lighter(0.14f), 5);
    }

    /// <summary>
    /// Builds the sitting body from the back: trunk, haunches with hind paws, chest, then the front
    /// legs over all of them.
    /// </summary>
    static void Seat(SKCanvas canvas, SKColor coat, SKColor chest, SKColor paw)
    {
        canvas.Oval(6, -1, 78, 8, Sunlight.Plum.WithAlpha(110), blur: 4);
        canvas.Body("M-52-6Q-62-66-30-116H30Q62-66 52-6Q0 4-52-6Z", coat);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.Ball(side * 44, -26, 25, coat);
            canvas.Box(Around(side * 50, -8, 36, 18), 9, paw.Lighter(0.3f), paw);
        }
        canvas.Oval(0, -76, 24, 30, chest, blur: 5);
        // Here side is the x of a front leg itself, while in the loop above it is only a sign.
        foreach (var side in new[] { -17, 17 })
        {
            canvas.Box(Around(side, -36, 28, 68), 14, coat.Lighter(0.25f), coat, coat.Mix(Sunlight.Plum, 0.18f));
            canvas.Box(Around(side, -9, 34, 22), 11, paw.Lighter(0.35f), paw);
        }
    }

    static void Tail(SKCanvas canvas, SKColor coat)
    {
        using var tail = Svg("M44-14Q74-10 84-32Q90-48 82-64");
        canvas.Rod(tail, 19, coat);
        // A radius of 9.5 is half the tail's width of 19, so the ball rounds off its tip.
        canvas.Ball(82, -64, 9.5f, coat);
    }

    static void DogHead(SKCanvas canvas, SKColor coat, SKColor ear, SKColor muzzle, SKColor patch)
    {
        using var place = canvas.At(0, -142);
        using var skull = Svg("M-50-6Q-52-58 0-60Q52-58 50-6Q48 42 0 44Q-48 42-50-6Z");
        canvas.Body(skull, coat);
        // The patch reaches to x 55, past the skull's edge near 50, and needs the clip. The ears
        // follow without one, because they hang outside the skull.
        using (canvas.Inside(skull)) canvas.Oval(30, -16, 25, 34, patch);
        canvas.Twice(() => canvas.Body("M-26-56Q-74-64-76-4Q-74 34-56 28Q-40 8-26-56Z", ear));
        canvas.Oval(0, 18, 28, 21, muzzle);
        canvas.Body("M-8 26H8Q10 44 0 44Q-10 44-8 26Z", Rose);
        Face(canvas, 23, -12, nose: 20, Ink);
    }

    /// <summary>
    /// Apart is half the distance between the eyes, and y is their height. Nose and mouth stay at
    /// fixed heights, 12 and 22, so a caller's muzzle has to lie around there. Nose is a width: 20
    /// gives radii of 10 and 7.2.
    /// </summary>
    static void Face(SKCanvas canvas, float apart, float y, float nose, SKColor noseColor)
    {
        foreach (var x in new[] { -apart, apart })
        {
            canvas.Disc(x, y, 11, Linen);
            canvas.Disc(x, y, 9.5f, Ink);
            // The glint is shifted the same way in both eyes, as from one light; mirrored eyes
            // would have theirs on opposite sides.
            canvas.Disc(x - 3, y - 4, 3.6f, White);
            canvas.Oval(x * 1.4f, y + 19, 9, 6, Rose.WithAlpha(130), blur: 3);
        }
        using var mouth = Svg("M-13 22Q-7 31 0 22Q7 31 13 22");
        canvas.ShapeLine(mouth, 3.5f, Ink);
        canvas.Oval(0, 12, nose / 2, nose * 0.36f, noseColor);
    }
}
