/*
 * Draws the things in the dragon's courtyard as extension methods on SKCanvas, each in two states
 * chosen by one flag. Whatever the flag is called, true stands for the neglected or sleeping
 * state, and DragonGate hands its isWorn straight through. The drawings stand on the origin with
 * negative y upwards, so the caller has to shift and scale the canvas first. Within a drawing the
 * order of calls is the depth, later shapes covering earlier ones. Private helpers draw parts that
 * are needed twice or moved as a whole, such as the cup, a sword or the lampshade.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a dragon has at home who has not had a visitor for forty years. Each stands on the origin.</summary>
static class DragonHouseholdArt
{
    /// <summary>
    /// These belong to this class alone; DragonGate has a Cobalt of its own with a slightly
    /// different value, and changing one leaves the other as it is.
    /// </summary>
    static readonly SKColor Red = Hex("F0503E"), Gold = Hex("FFC548"), Steel = Hex("C4D2F4"),
        Cobalt = Hex("3E62D0"), Cream = Hex("FFF6E8"), Jade = Hex("2CB69C");

    /// <summary>A kettle over its fire.</summary>
    public static void DragonKettle(this SKCanvas canvas, bool isCold)
    {
        canvas.Campfire(0, -26, 200, !isCold, flame: 0.52f); // it stays below the kettle
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 96, -4, 0, -262, 11, Hex("8C5470"));
        // The hook ends at -226 and the upright kettle's handle reaches up to -112 - 118 = -230,
        // so the two overlap by 4 units. Moving the kettle means changing this length, too.
        canvas.Rod(0, -256, 0, -226, 5, Hex("6A5A8C"));
        using var kettle = canvas.At(0, -112, turn: isCold ? 9 : 0);
        using var bail = Svg("M-46-62Q-44-116 0-118Q44-116 46-62");
        canvas.BentRod(bail, 9, Hex("6A5A9C"));
        // In these paths a minus sign also separates numbers: M-44-20 is the point (-44, -20). The
        // spout comes before the belly, which covers the place where it joins.
        canvas.Body("M-44-20Q-74-22-78-62L-96-68Q-98-8-48 6Z", Red);
        canvas.Body("M-40-66Q-74-44-66-10Q-60 16-30 18H30Q60 16 66-10Q74-44 40-66Z", Red);
        canvas.Oval(-38, -30, 9, 20, White.WithAlpha(130), blur: 5);
        canvas.Body("M-42-66Q0-92 42-66Q0-54-42-66Z", Red.Lighter(0.18f));
        canvas.Ball(0, -84, 9, Gold);
        if (isCold) canvas.Cobweb(-8, -62, 62);
        else canvas.Steam(52, -74, 62); // from under its lid: above the spout somebody stands
    }

    /// <summary>Blue clouds on white, and gold where it was mended.</summary>
    public static void OnlyCup(this SKCanvas canvas, bool isDusty)
    {
        canvas.Oval(6, -4, 92, 15, Shadow.WithAlpha(130), blur: 7);
        canvas.Body("M-92-22Q0 4 92-22Q84 2 30 4H-30Q-84 2-92-22Z", Jade);
        canvas.Oval(0, -23, 92, 13, Jade.Lighter(0.4f));
        if (isDusty)
        {
            // Turned by 180 degrees around -130, the cup stands on its rim: what was at -124 comes
            // to -6, and its foot from -17 to -113. The return leaves out the steam.
            using var upsideDown = canvas.At(0, -130, turn: 180);
            Cup(canvas, isFull: false);
            return;
        }
        Cup(canvas, isFull: true);
        canvas.Steam(0, -132, 62);
    }

    static void Cup(SKCanvas canvas, bool isFull)
    {
        canvas.Body("M-36-40L-42-17Q0-6 42-17L36-40Z", Cream.Mix(Shadow, 0.14f)); // its foot
        using var cup = Svg("M-78-124Q-78-62-46-40Q-24-27 0-27Q24-27 46-40Q78-62 78-124Z");
        canvas.Body(cup, Cream);
        // Band, clouds and seam run past the outline and are cut off at it. The rim is painted
        // after the clip has ended, as it rises to -141, well above the cup's own edge at -124.
        using (canvas.Inside(cup))
        {
            using var band = Svg("M-70-52Q0-26 70-52");
            canvas.ShapeLine(band, 4, Cobalt);
            foreach (var (x, y, radius) in ((int, int, int)[])[(-48, -78, 17), (0, -70, 23), (48, -78, 17)])
                canvas.BrushRings(x, y, radius, 7, 3.6f, Cobalt);
            using var seam = Svg("M26-124L34-100L25-84L37-58L27-26");
            canvas.ShapeLine(seam, 4.5f, Gold);
        }
        canvas.Oval(0, -124, 78, 17, White);
        canvas.Oval(0, -122, 69, 13, isFull ? Hex("F09A3C") : Hex("6A6C9C"));
        if (isFull) canvas.Oval(-16, -125, 38, 5, Hex("FFD07A"));
    }

    /// <summary>An umbrella stand is the politest place for them.</summary>
    public static void SwordsInStand(this SKCanvas canvas, bool isRusty)
    {
        canvas.Oval(6, -2, 54, 12, Shadow.WithAlpha(130), blur: 6);
        // The dark opening lies lower in a broken vase, since its upper part is gone. Swords are
        // drawn after it and before the vase, so they seem to stand inside.
        canvas.Oval(0, isRusty ? -72 : -112, 44, 12, Hex("3A3470"));
        var blade = isRusty ? Hex("C08A6C") : Steel;
        Sword(canvas, 19, blade);
        // There are two swords in either state: the one left out here when rusty is the one lying
        // on the ground at the end.
        if (!isRusty) Sword(canvas, -19, blade);
        using var vase = Svg("M-46-112Q-34-88-44-62Q-56-20-34 0H34Q56-20 44-62Q34-88 46-112Q0-96-46-112Z");
        // The jagged upper edge of this shape, between -60 and -94, is where the vase has broken;
        // all above it is cut away. A whole vase gets null here, which a using statement accepts
        // and ignores. The clip inside the vase then narrows this one further.
        using (var shards = Svg("M-60-78L-38-94L-26-70L-8-90L10-62L28-84L60-66V20H-60Z"))
        using (isRusty ? canvas.Inside(shards) : null)
        {
            canvas.Body(vase, Cream);
            using var clip = canvas.Inside(vase);
            foreach (var y in (int[])[-92, -8]) canvas.Straight(-60, y, 60, y, 6, Cobalt);
            foreach (var x in (int[])[-38, 0, 38]) canvas.BrushRings(x, -44, 20, 7, 3.4f, Cobalt);
        }
        if (!isRusty) return;
        canvas.Oval(4, 8, 84, 9, Shadow.WithAlpha(110), blur: 4);
        // Sword lifts its blade's tip to -66, and the 66 here cancels that, so the tip lies at
        // (76, 0). Turned by -87 degrees, the sword stretches to the left in front of the vase,
        // with its knob near x -88.
        using var fallen = canvas.At(76, 66);
        Sword(canvas, -87, blade);
    }

    static void Sword(SKCanvas canvas, float turn, SKColor blade)
    {
        // The origin becomes the tip of the blade, and the hilt points up. Both swords in the
        // stand turn around this same point and so spread like a V.
        using var place = canvas.At(0, -66, turn);
        canvas.Body("M-10 0V-118H10V0Z", blade);
        canvas.Straight(0, -4, 0, -114, 3, White.WithAlpha(170));
        canvas.Rod(-25, -120, 25, -120, 12, Gold);
        canvas.Rod(0, -128, 0, -154, 11, Hex("7A4CB8"));
        canvas.Ball(0, -164, 11, Red);
    }

    /// <summary>A knight's shield; since nobody asked for it back, it has a cloth for dusting.</summary>
    public static void ForgottenShield(this SKCanvas canvas, bool isDented)
    {
        canvas.Oval(6, -2, 66, 12, Shadow.WithAlpha(130), blur: 6);
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 30, -80, side * 54, -2, 11, Hex("A8606C"));
        using var tilted = canvas.At(0, -8, turn: isDented ? -11 : 0);
        using var rim = Svg("M-70-168Q-34-166 0-186Q34-166 70-168Q78-48 0 0Q-78-48-70-168Z");
        canvas.Body(rim, Gold);
        // The same outline at 0.86 on top of the gold one leaves a golden edge, 16 units at the
        // top and about 10 at the sides and the tip. Clip and fields below are in this smaller
        // scale.
        using (canvas.At(0, -10, scale: 0.86f))
        {
            canvas.Body(rim, Cobalt);
            using var clip = canvas.Inside(rim);
            // Two pale fields, upper right and lower left, make the quarters. Where they meet is
            // hidden by the golden boss, which is drawn after the scale has ended.
            canvas.Box(new(0, -190, 80, -92), 0, Colors("FFF8EC E8D8E8"));
            canvas.Box(new(-80, -92, 0, 4), 0, Colors("FFF8EC D8C4E0"));
            canvas.Oval(-34, -140, 24, 40, White.WithAlpha(90), blur: 9);
        }
        canvas.Ball(0, -96, 19, Gold);
        if (!isDented) return;
        using var crack = Svg("M34-170L22-138L40-120L26-96");
        canvas.ShapeLine(crack, 6, Hex("3C2858"));
        canvas.Cobweb(-62, -158, 74);
    }

    /// <summary>It hangs where anybody can find it who looks after things.</summary>
    public static void SpareKey(this SKCanvas canvas, bool isRusty)
    {
        canvas.Oval(4, -2, 56, 10, Shadow.WithAlpha(120), blur: 5);
        foreach (var side in (int[])[-1, 1]) canvas.Rod(side * 46, -2, side * 46, -140, 12, Cobalt);
        canvas.Rod(-64, -144, 64, -144, 15, Cobalt.Lighter(0.1f));
        canvas.Straight(0, -140, 0, isRusty ? -112 : -124, 5, Gold);
        if (isRusty) canvas.Cobweb(-40, -138, 56);
        if (!isRusty) canvas.Glow(0, -74, 66, Hex("FFF0A0", 190));
        // The key is drawn once, downwards from its string, and only its place differs: hanging at
        // -122, or fallen and turned by -82 degrees so that it lies along the ground to the right.
        // Heart and metal below use this same shift.
        using var hanging = isRusty ? canvas.At(-30, -12, turn: -82, scale: 1.16f) : canvas.At(0, -122);
        var metal = isRusty ? Hex("E8743C") : Gold;
        using (canvas.At(0, 22)) canvas.Hoop(21, 15, metal);
        canvas.Rod(0, 46, 0, 102, 16, metal);
        foreach (var bit in (int[])[78, 97]) canvas.Rod(4, bit, 25, bit, 13, metal);
        if (!isRusty) canvas.Thing("pink-heart", -22, 62, 42, turn: 12, shadow: 2);
    }

    /// <summary>For whoever is afraid of the dark: the dragon.</summary>
    public static void GemNightLight(this SKCanvas canvas, bool isOut)
    {
        canvas.Oval(6, -2, 60, 12, Shadow.WithAlpha(130), blur: 6);
        canvas.Body("M-56 0L-40-26H40L56 0Z", Cream);
        canvas.Body("M-22-24L-16-92H16L22-24Z", Cream);
        canvas.Body("M-52-108Q-40-84 0-82T52-108Z", Cream);
        // The glow goes before the gem so that it shines from behind it.
        if (!isOut) canvas.Glow(0, -140, 104, Hex("9CF4FF", 230), Hex("6CD8FF", 110), Hex("6CD8FF", 0));
        canvas.Thing("gem-stone", 0, -132, 104, turn: isOut ? -10 : 0);
        // Shade draws around the middle of its lower part, so the tilt takes beads, knob and pull
        // cord along.
        using (canvas.At(0, -166, turn: isOut ? 13 : 0)) Shade(canvas, isOut);
        if (isOut) canvas.Cobweb(-52, -170, 70);
        else foreach (var (x, y, size) in ((int, int, int)[])[(-50, -120, 15), (52, -128, 12)]) canvas.Spark(x, y, size, White);
    }

    static void Shade(SKCanvas canvas, bool isOut)
    {
        canvas.Across("M-36-60H36L70 8Q0 24-70 8Z", isOut ? "D8B8C0 A87C98 6C4C7C" : "FFE0B0 FF8C9C D04A80");
        // The outer beads hang higher, to follow the curved hem: 19 in the middle, 13.6 at 54 to
        // either side.
        foreach (var x in (int[])[-54, -27, 0, 27, 54]) canvas.Ball(x, 19 - MathF.Abs(x) * 0.1f, 6, Gold.Lighter(0.4f), Gold);
        canvas.Ball(0, -66, 8, Gold.Lighter(0.4f), Gold);
        canvas.Straight(40, 14, 40, 66, 3, Gold);
        canvas.Ball(40, 70, 6, Gold.Lighter(0.4f), Gold);
    }

    /// <summary>A doorman works at night, and sleeps in a house without a floor.</summary>
    public static void DoormansBox(this SKCanvas canvas, bool isInside)
    {
        canvas.Oval(6, -2, 46, 11, Shadow.WithAlpha(130), blur: 6);
        canvas.Rod(0, -2, 0, -138, 17, Red);
        using (canvas.At(0, -18)) DoormansHouse(canvas, isInside);
        // He is seen in one place only: beside his post here, or as a pair of eyes within
        // DoormansHouse, which gets the same flag.
        if (!isInside)
            using (canvas.At(-44, 4)) Doorman(canvas);
    }

    static void DoormansHouse(SKCanvas canvas, bool isInside)
    {
        canvas.Across("M-52-204H52V-104H-52Z", "FF9A70 F0583E B83450");
        canvas.Body("M-76-196Q-36-210 0-256Q36-210 76-196Q40-186 0-188T-76-196Z", Jade);
        canvas.Ball(0, -256, 9, Gold);
        // With him at home the window stays dark, and the return leaves out the lamp and its glow.
        if (isInside)
        {
            canvas.EyesInTheDark(0, -154, 74);
            return;
        }
        canvas.Glow(0, -160, 70, Hex("FFD060", 190));
        canvas.Disc(0, -160, 27, Hex("FFFBD8"), Hex("FFC04C"));
    }

    /// <summary>His wings are his livery.</summary>
    static void Doorman(SKCanvas canvas)
    {
        SKColor fur = Hex("BC8CF6"), wing = Hex("8A58DC"), ear = Hex("FFB0C8");
        canvas.Oval(2, -2, 44, 8, Shadow.WithAlpha(120), blur: 4);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Rod(side * 12, -12, side * 13, -5, 10, Gold);
            // Multiplying each x by side mirrors the wing. The blanks before some values matter: a
            // positive number brings no sign to separate it, and -84 followed by 50 would be read
            // as -8450.
            canvas.Body($"M{side * 14}-74Q{side * 52}-84 {side * 50}-30Q{side * 44}-40 {side * 38}-18Q{side * 30}-32 {side * 22}-10Q{side * 14}-24 {side * 6}-12Z", wing);
            canvas.Body($"M{side * 10}-100L{side * 40}-138L{side * 34}-88Z", fur);
            canvas.Body($"M{side * 18}-102L{side * 35}-124L{side * 30}-94Z", ear);
        }
        // The body comes after the wings and ears and covers their inner ends; the head does the
        // same for the ears further down.
        canvas.Body("M-22-66Q-30-12 0-8Q30-12 22-66Z", fur);
        canvas.Body("M-12-60Q-16-20 0-16Q16-20 12-60Z", Cream);
        canvas.Ball(0, -88, 33, fur);
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Box(Around(side * 6, -68, 5, 8), 2, White);
        }
        // Brows and smile are set to 0 here, and the mouth is drawn below as a line of its own,
        // across the upper part of the two teeth.
        using (canvas.At(0, -93)) canvas.Features(new(Hex("F0A030")) { EyesApart = 13.5f, EyeSize = 13, BrowWidth = 0, Smile = 0 });
        using var smile = Svg("M-12-75Q0-64 12-75");
        canvas.ShapeLine(smile, 3.5f, Hex("2A1640"));
        canvas.Body("M-14-84L0-80L14-84L12-74Q0-78-12-74Z", fur.Lighter(0.1f));
        canvas.Thing("top-hat", 0, -130, 50, turn: 6);
        canvas.Body("M-15-62L0-55L15-62V-46L0-53L-15-46Z", Red);
    }
}
