/*
 * Paints nine busts for a diner and offers them to callers only through the array All. A portrait
 * starts with Shoulders, adds collar or badges in the same coordinates, and then enters AtHead,
 * whose scope lasts to the end of the method. Hair or beads that hang behind the face precede the
 * call to Head; fringe, beard, hat and glasses follow it. Order is thus the only thing that
 * decides what covers what, and nothing is remembered from one portrait to the next.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who comes to Hugo's diner, from the chest up.</summary>
static class Townspeople
{
    /// <summary>
    /// Measured from the middle of the head, so it fits only inside AtHead and after Head. Its
    /// lower edge rises to -22 between x = -36 and 36, which leaves the forehead bare, and comes
    /// down to -4 at the temples.
    /// </summary>
    const string FrontHair = "M-48-4Q-50-40 0-42Q50-40 48-4Q44-16 36-22H-36Q-44-16-48-4Z";

    static readonly SKColor Linen = Hex("FAF6FF"), Silver = Hex("D6D0E4"), Black = Hex("38223C");

    /// <summary>
    /// The portrait methods are private, so a new one is reached only once it is entered here.
    /// Callers that pick by index depend on this order.
    /// </summary>
    public static readonly Action<SKCanvas>[] All = [Doctor, Firefighter, Painter, Captain, Chemist, Grandfather, Dancer, Plumber, Student];

    static void Doctor(SKCanvas canvas)
    {
        Shoulders(canvas, Linen);
        canvas.Soft("M-15-92H15L0-46Z", Hex("48C4A8"), 4);
        // One string holds two separate lines, one for each side of the neck. The left one ends at
        // (-8, -54), under the disc that is drawn next.
        using (var tube = Svg("M-20-90Q-22-62-8-54M20-90Q24-70 16-58")) canvas.ShapeLine(tube, 4.5f, Hex("4A3C88"));
        canvas.SoftOval(-6, -52, 7, 7, Hex("36B4FF"), 3);
        using var head = canvas.AtHead(turn: 4);
        canvas.Twice(() => canvas.SoftOval(-37, -45, 23, 22, Black, 8));
        canvas.Head(Hex("A66844"), new(Hex("9A5A28")) { Brows = Black, Smile = 12, HasLashes = true });
        canvas.Soft("M-48-2Q-52-46 0-48Q52-46 48-2Q42-22 0-34Q-42-22-48-2Z", Black, 6);
        canvas.Twice(() => canvas.SoftOval(-31, -37, 6, 6, Hex("FF8CB8"), 3));
    }

    static void Firefighter(SKCanvas canvas)
    {
        SKColor ginger = Hex("E08440"), red = Hex("F0405C");
        Shoulders(canvas, Hex("4A4486"));
        canvas.Soft("M-50-60Q0-48 50-60V-48Q0-36-50-48Z", Hex("FFDC5C"), 4);
        using var head = canvas.AtHead(turn: -4);
        canvas.Head(Hex("FFD0B0"), new(Hex("4A9A6C")) { Brows = ginger, BrowWidth = 6, Smile = 12, MouthY = 27 }, jaw: 6);
        canvas.Soft("M-48 0Q-50-30-40-34H40Q50-30 48 0Q40-6 40-18H-40Q-40-6-48 0Z", ginger, 4);
        // Half a moustache, from the middle outwards; Twice adds the other half. MouthY = 27 above
        // keeps the mouth in step with it.
        canvas.Twice(() => canvas.Soft("M0 20Q-12 16-26 29Q-12 33 0 26Z", ginger, 4));
        canvas.Soft("M-44-24Q-48-74 0-76Q48-74 44-24Q0-38-44-24Z", red, 10);
        canvas.Limb("M0-76V-40", 9, red.Darker(0.12f));
        canvas.Soft("M-60-22Q0-48 60-22Q64-10 48-12Q0-30-48-12Q-64-10-60-22Z", red.Mix(White, 0.1f), 5);
        // The badge comes last because it covers both the lower end of the ridge, at -40, and the
        // middle of the brim.
        canvas.Soft("M-13-60H13V-44Q10-32 0-28Q-10-32-13-44Z", GoldThread, 4);
    }

    static void Painter(SKCanvas canvas)
    {
        SKColor beret = Hex("F0506E");
        Shoulders(canvas, Linen);
        foreach (var y in (int[])[-74, -58]) canvas.Limb($"M-42 {y}Q0 {y + 12} 42 {y}", 6, Hex("4A7CE0"));
        canvas.Soft("M-26-90Q0-76 26-90L24-78Q0-64-24-78Z", Hex("FFC94E"), 4);
        using var head = canvas.AtHead(turn: 5);
        canvas.Bob(Black);
        canvas.Head(Hex("DA986E"), new(Hex("7A4AC0")) { Brows = Black, Smile = 10, Laugh = 8, HasLashes = true });
        canvas.Soft(FrontHair, Black, 5);
        canvas.Soft("M-50-28Q-66-60-24-70Q30-80 56-50Q62-34 44-28Q0-42-50-28Z", beret, 10);
        canvas.Limb("M4-72L8-80", 5, beret);
        canvas.Gloss("M-40-46Q-30-60-8-62", 6);
    }

    static void Captain(SKCanvas canvas)
    {
        SKColor navy = Hex("3A4EA8");
        Shoulders(canvas, navy);
        canvas.Soft("M-14-90H14L0-58Z", Linen, 3);
        canvas.Twice(() => canvas.SoftBox(Around(-38, -79, 22, 8), 3, GoldThread, 3));
        using var head = canvas.AtHead(turn: -3);
        // Smile is zero because the beard goes over this part of the face; the mouth is painted on
        // the beard instead.
        canvas.Head(Hex("8A5638"), new(Hex("8A5030")) { Brows = Silver, BrowWidth = 6, Smile = 0 }, jaw: 5);
        canvas.Soft("M-48 2Q-34 14-20 17Q0 12 20 17Q34 14 48 2Q50 34 28 46Q0 58-28 46Q-50 34-48 2Z", Silver, 8);
        using (var smile = Svg("M-11 25Q0 35 11 25")) canvas.ShapeLine(smile, 4, Hex("7C1A3C"));
        canvas.PeakedCap(Linen, navy);
        // PeakedCap leaves the badge to its caller. Its gold band reaches up to -46 in the middle,
        // so a star centred on -56 sits on the felt above it.
        using var star = Star(0, -56, 9, 0.5f);
        canvas.RoundedShape(star, 2, GoldThread);
    }

    static void Chemist(SKCanvas canvas)
    {
        SKColor blonde = Hex("FFCB6A");
        Shoulders(canvas, Hex("A08CF0"));
        canvas.Twice(() => canvas.Soft("M0-58L-12-92L-28-88L-24-68Z", Linen, 4));
        using var head = canvas.AtHead(turn: -5);
        // Bun and pin precede the head, so the face and the parted hair cover their lower parts.
        canvas.SoftOval(0, -56, 23, 19, blonde, 8);
        canvas.Limb("M-28-44L30-68", 5, Hex("F0506E"));
        canvas.Head(Hex("FFD4B8"), new(Hex("3E9CD0")) { Brows = Hex("C88A3C"), BrowTilt = 12, Smile = 11, Smirk = 7, HasLashes = true });
        canvas.PartedHair(blonde);
        Glasses(canvas, Hex("E0507C"));
    }

    static void Grandfather(SKCanvas canvas)
    {
        SKColor tweed = Hex("7E9A58");
        Shoulders(canvas, Hex("F0A04C"));
        canvas.Soft("M-16-92H16L0-62Z", Linen, 3);
        canvas.Twice(() => canvas.Soft("M0-76L-16-84V-67Z", Hex("4A7CE0"), 3));
        using var head = canvas.AtHead(turn: 4);
        canvas.Twice(() => canvas.SoftOval(-46, -8, 9, 14, Silver, 5));
        canvas.Head(Hex("D89A70"), new(Hex("6A8A4A")) { Brows = Silver, BrowWidth = 7, BrowTilt = 14, Smile = 9, MouthY = 29 }, jaw: 3);
        canvas.Twice(() => canvas.Soft("M0 19Q-16 12-32 26Q-14 36 0 27Z", Silver, 5));
        canvas.Soft("M-50-24Q-56-58-12-66Q44-68 52-26Q0-42-50-24Z", tweed, 10);
        canvas.Soft("M-54-22Q-20-44 30-36Q34-24 22-24Q-14-26-48-12Q-62-14-54-22Z", tweed.Mix(White, 0.16f), 5);
        canvas.Gloss("M-34-42Q-22-54-2-56", 6);
    }

    static void Dancer(SKCanvas canvas)
    {
        SKColor hair = Hex("5A2A5C");
        Shoulders(canvas, Hex("F04C94"));
        canvas.Soft("M-24-92Q0-84 24-92Q18-66 0-66Q-18-66-24-92Z", Hex("B07248"), 4);
        // Five beads hang in a curve: x = 0 lies lowest at -74, x = ±8 at -75.9 and x = ±16 at
        // -81.7. They need the bare neck beneath them.
        for (var x = -16; x <= 16; x += 8) canvas.SoftOval(x, -74 - x * x * 0.03f, 4.5f, 4.5f, GoldThread, 2);
        using var head = canvas.AtHead(turn: -4);
        foreach (var (x, y) in ((int, int)[])[(0, -54), (24, -50), (44, -34), (55, -12), (54, 11), (42, 28)])
            canvas.Twice(() => canvas.SoftOval(x, y, 21, 20, hair, 8));
        canvas.Head(Hex("B07248"), new(Hex("3C9C6C")) { Brows = hair, BrowTilt = -4, Smile = 13, Laugh = 11, HasLashes = true });
        canvas.Soft(FrontHair, hair, 5);
        foreach (var (x, y) in ((int, int)[])[(-30, -36), (-10, -42), (11, -42), (31, -36)]) canvas.SoftOval(x, y, 15, 13, hair, 6);
        canvas.Blossom(36, -36, 13, Hex("FFC23C"));
        canvas.Twice(() => canvas.SoftOval(-47, 24, 6, 8, GoldThread, 3));
    }

    static void Plumber(SKCanvas canvas)
    {
        SKColor hair = Hex("7A4638"), denim = Hex("3E8CE6");
        Shoulders(canvas, Hex("FFC94E"));
        canvas.Soft("M-24-64H24V-20H-24Z", denim, 6);
        canvas.Twice(() =>
        {
            canvas.Straight(-20, -62, -26, -86, 9, denim);
            // The button hides where the strap meets the bib.
            canvas.Disc(-19, -59, 3.6f, GoldThread);
        });
        using var head = canvas.AtHead(turn: 4);
        canvas.Head(Hex("F4BE98"), new(Hex("8A5A2C")) { Brows = hair, BrowWidth = 6, Smile = 14, Laugh = 10, Smirk = -6 }, jaw: 6);
        canvas.Soft(FrontHair, hair, 4);
        // The cap's brim reaches -19 in the middle, lower than the fringe's edge at -22, so hair
        // shows only towards the temples.
        canvas.RoundCap(Hex("3CB878"));
    }

    static void Student(SKCanvas canvas)
    {
        SKColor mint = Hex("3CCDB4");
        Shoulders(canvas, Hex("8A6CF0"));
        canvas.Soft("M-32-88Q0-62 32-88L34-74Q0-44-34-74Z", Hex("8A6CF0").Lighter(0.2f), 5);
        using var head = canvas.AtHead(turn: 5);
        canvas.Twice(() =>
        {
            foreach (var y in (int[])[8, 22, 36, 50]) canvas.SoftOval(-49, y, 10, 10, Black, 5);
            canvas.SoftOval(-49, 60, 7, 6, Hex("FFC94E"), 3);
        });
        canvas.Head(Hex("8E5A3C"), new(Hex("A4581E")) { Brows = Black, Smile = 12, Gaze = new(0.12f, -0.08f), HasLashes = true });
        canvas.PartedHair(Black);
        canvas.Limb("M-51-2Q-56-58 0-59Q56-58 51-2", 9, Linen);
        // The cups follow the band because they cover its two ends at (±51, -2).
        canvas.Twice(() => canvas.SoftOval(-51, 3, 11, 17, mint, 6));
    }

    /// <summary>
    /// Comes first in each portrait: it paints the ground layer for collars, and AtHead's shadow
    /// has to fall on it. The body stops at -20, as nobody here has legs.
    /// </summary>
    static void Shoulders(SKCanvas canvas, SKColor clothes)
    {
        canvas.Soft("M-26-92Q-46-80-49-50Q-48-20 0-20Q48-20 49-50Q46-80 26-92Z", clothes, 10);
        canvas.Twice(() => canvas.Limb("M-38-74Q-54-58-52-26", 19, clothes));
    }

    /// <summary>
    /// Needs the head's coordinates and a finished face. Rims of half width 17 around ±20 come in
    /// to ±3, and the bridge from -4 to 4 overlaps each by one unit.
    /// </summary>
    static void Glasses(SKCanvas canvas, SKColor frame)
    {
        foreach (var x in (int[])[-20, 20]) canvas.OvalLine(x, 4, 17, 17, 3.6f, frame);
        canvas.Straight(-4, 2, 4, 2, 3.6f, frame);
    }
}
