/*
 * Draws a sailing ship from behind and a little from the side, awake or asleep. MerryButton sets
 * the place and a slight tilt, then paints from far to near: bowsprit, masts, side and finally the
 * stern, which gets a perspective of its own. The sleeping flag is handed down through the
 * helpers, where it bares the masts, darkens the windows, removes their glow and lets the outer
 * lanterns hang askew. Coordinates are the ship's own, with up as negative y.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A great old ship that was parked with care, seen from behind: her stern towers, her bow is already far away.</summary>
static class MerryButtonArt
{
    /// <summary>
    /// Stern draws its gilded crown and dark keel along pieces of this same outline, so their
    /// points have to change together with these.
    /// </summary>
    const string SternOutline = "M-104-296Q0-356 104-296L97-206Q116-122 62-54Q28-8 0 2Q-28-8-62-54Q-116-122-97-206Z";

    /// <summary>Who lodges here, within 80 around the middle of a porthole.</summary>
    const string Fish = "M-70 4Q-46-36-18-42Q4-68 26-38Q40-28 48-12L78-40Q68 4 78 46L48 20Q20 52-20 44Q-52 36-70 4Z",
        Crab = "M-46 14Q-42-32 0-32T46 14Q32 50 0 50T-46 14ZM-38 14L-62-10Q-84-30-68-62L-56-42L-42-58Q-32-32-50-14L-30 6ZM30 6L50-14Q32-32 42-58L56-42L68-62Q84-30 62-10L38 14Z",
        Octopus = "M-46-10Q-46-68 0-68T46-10Q44 10 60 30Q68 52 48 54Q34 52 30 32Q28 64 12 66Q2 60 0 36Q-2 60-12 66Q-28 64-30 32Q-34 52-48 54Q-68 52-60 30Q-44 10-46-10Z";

    static readonly SKColor Hull = Hex("E2513F"), Gold = Hex("FFC54D"), Timber = Hex("A85A3A"), Night = Hex("1C2A5E");

    /// <summary>Her keel rests at (x, y). While she sleeps her sails are gone and her windows dark.</summary>
    public static void MerryButton(this SKCanvas canvas, float x, float y, bool isAsleep)
    {
        using var place = canvas.At(x, y, turn: -4);
        canvas.Rod(212, -236, 268, -292, 10, Timber);
        // The masts go from bow to stern, so nearer sails overlap farther ones, and all stand
        // before the hull is painted, which hides their feet.
        Mast(canvas, 176, -216, 196, 52, isAsleep, emblem: null);
        Mast(canvas, 88, -230, 268, 72, isAsleep, emblem: Hex("E8406A"));
        Mast(canvas, -34, -300, 186, 56, isAsleep, emblem: null);
        Side(canvas, isAsleep);
        using var stern = canvas.At(-110, 0);
        // her nearest corner is the right one, and what is level meets on the horizon
        canvas.Translate(104, -167);
        // The division is by 1 - 0.0009 * x, measured from the right corner at (104, -167), which
        // therefore stays put. At the left edge x is -208, the divisor about 1.19, and the stern
        // shrinks there to 84 percent; lines at the height of -167 stay level. Leaving this
        // method's scope restores the canvas.
        canvas.Concat(SKMatrix.Identity with { Persp0 = -0.0009f });
        canvas.Translate(-104, 167);
        Stern(canvas, isAsleep);
    }

    static void Mast(SKCanvas canvas, float x, float deck, float height, float half, bool isBare, SKColor? emblem)
    {
        // The remainder gives each bare mast its own lean: a half of 52 turns by 1 degree, 72 by
        // -3 and 56 by 5.
        using var place = canvas.At(x, deck, turn: isBare ? half % 3 * 4 - 3 : 0);
        canvas.Rod(0, 0, 0, -height, 5 + half * 0.1f, Timber);
        // Both sails hang at shares of the mast's height. For 268 the upper one runs from about
        // -247 to -171 and the lower one from -161 to -32.
        float top = -height * 0.92f, middle = -height * 0.6f;
        if (isBare)
        {
            canvas.Rod(-half * 0.9f, middle + 22, half * 0.8f, middle - 8, 8, Timber);
            using var rag = Svg($"M{-half * 0.7f} {middle + 18}L{-half * 0.1f} {middle + 6}L{-half * 0.2f} {middle + 46}L{-half * 0.4f} {middle + 34}L{-half * 0.56f} {middle + 66}Z");
            canvas.Shape(rag, Colors("E8DCC8 A89AA0"));
            // A bare mast ends here with a crooked yard and a rag, without sails or pennant.
            return;
        }
        Sail(canvas, top, middle - 10, half * 0.74f, null);
        Sail(canvas, middle, -height * 0.12f, half, emblem);
        using var pennant = Svg($"M0 {-height - 2}q22-12 40-2t34-4q-18 18-36 16t-38 4Z");
        canvas.Shape(pennant, Hull.Lighter(0.2f), Hull);
    }

    /// <summary>The current fills it like a wind.</summary>
    static void Sail(SKCanvas canvas, float top, float bottom, float half, SKColor? emblem)
    {
        float height = bottom - top;
        using var cloth = Svg($"M{-half} {top}H{half * 0.94f}Q{half * 1.36f} {top + height * 0.55f} {half * 1.06f} {bottom}" +
            $"Q{half * 0.1f} {bottom - height * 0.2f} {-half * 1.08f} {bottom + 4}Q{-half * 0.72f} {top + height * 0.5f} {-half} {top}Z");
        canvas.Shape(cloth, Colors("FFFBEA FFE7BE F7B98E"));
        // The stripes run past the cloth and the blurred line lies half outside it; the clip cuts
        // both, so the line only shades the inner edge.
        using (canvas.Inside(cloth))
        {
            // With an emblem the stripes fade from 205 to 44, so that the button stands out on the
            // lower sail.
            foreach (var stripe in (float[])[-0.62f, 0.1f, 0.82f])
                canvas.Straight(stripe * half, top - 4, stripe * half * 1.1f, bottom + 6, half * 0.3f, Hull.WithAlpha(emblem == null ? (byte)205 : (byte)44));
            canvas.ShapeLine(cloth, 16, Hex("A0446A", 80), blur: 8);
        }
        canvas.Rod(-half * 1.1f, top, half * 1.06f, top, 8, Timber);
        if (emblem is { } color) canvas.SewnButton(half * 0.06f, top + height * 0.47f, half * 0.5f, color);
    }

    static void Side(SKCanvas canvas, bool isAsleep)
    {
        using var hull = Svg("M-12-300L54-290L58-256L116-246L120-212Q156-202 184-210L190-242L250-252Q250-130 180-38Q60 14-110 4Q-30-60-8-200Z");
        canvas.Shape(hull, Hull.Lighter(0.16f), Hull, Hull.Mix(Night, 0.35f), Hull.Mix(Night, 0.72f));
        using (canvas.Inside(hull))
        {
            for (var i = 0; i < 6; i++)
            {
                // The seams are 40 apart at the stern end but only 30 at the bow end, so the
                // planks run together in the distance.
                using var seam = Svg($"M-20 {-236 + i * 40}Q110 {-176 + i * 34} 260 {-214 + i * 30}");
                canvas.ShapeLine(seam, 3, Night.WithAlpha(80));
                using (canvas.At(0, 4)) canvas.ShapeLine(seam, 2, White.WithAlpha(34));
            }
            canvas.Oval(-14, -130, 40, 190, Night.WithAlpha(50), blur: 18);
        }
        using SKPath rail = Svg("M-8-300L54-290L58-256L116-246L120-212Q156-202 184-210L190-242L250-252"), belt = Svg("M0-202Q120-146 246-192");
        // Belt and rail are drawn after the clip has ended, otherwise the rail would lose its
        // outer half along the hull's edge.
        canvas.BentRod(belt, 11, Gold);
        canvas.BentRod(rail, 10, Gold);
        // The radii shrink from 23 to 14 towards the bow. The last numbers are the eyes' x
        // positions in the lodger's own units, one for a fish and two for the others.
        Porthole(canvas, 34, -146, 23, isAsleep, Fish, Hex("3F8CF0"), -30);
        Porthole(canvas, 94, -137, 20, isAsleep, Crab, Hex("F2604A"), -17, 17);
        Porthole(canvas, 148, -138, 17, isAsleep, Octopus, Hex("B45CD8"), -18, 18);
        Porthole(canvas, 194, -147, 14, isAsleep, Fish, Hex("1FA890"), -30);
    }

    /// <summary>Somebody looks out of every cabin.</summary>
    static void Porthole(SKCanvas canvas, float x, float y, float radius, bool isAsleep, string lodger, SKColor color, params float[] eyes)
    {
        if (!isAsleep) canvas.Glow(x, y, radius * 2.2f, Hex("FFD060", 150));
        canvas.Ball(x, y, radius * 1.25f, Gold.Lighter(0.5f), Hex("B86A2A"));
        canvas.Disc(x, y, radius, isAsleep ? Colors("26305E 3E4A7E") : Colors("FFFBD0 FFC14A"));
        if (isAsleep) return;
        // Lodgers reach about 80 from their middle, and 88 units fill the radius, so they stay
        // within the glass without a clip: at a radius of 23, 80 becomes about 21.
        using var cabin = canvas.At(x, y, scale: radius / 88);
        canvas.Body(lodger, color);
        foreach (var eye in eyes)
        {
            canvas.Disc(eye, -8, 15, White);
            // The pupil sits 2 to the left and 1 lower than the white, so the lodgers glance
            // aside.
            canvas.Disc(eye - 2, -7, 9, Night);
        }
    }

    static void Stern(SKCanvas canvas, bool isAsleep)
    {
        using var board = Svg(SternOutline);
        canvas.Shape(board, Hull.Lighter(0.34f), Hull.Lighter(0.1f), Hull, Hull.Mix(Night, 0.55f));
        using (canvas.Inside(board))
        {
            for (var i = 0; i < 7; i++) canvas.Straight(-120, -190 + i * 30, 120, -190 + i * 30, 3, Night.WithAlpha(60));
            canvas.ShapeLine(board, 30, Night.WithAlpha(60), blur: 12);
            // Clamp keeps the shade clear left of x = 10 and at its full 90 right of 112.
            using var turned = new SKPaint { Shader = SKShader.CreateLinearGradient(new(10, 0), new(112, 0), [Night.Clear(), Night.WithAlpha(90)], SKShaderTileMode.Clamp) };
            canvas.DrawRect(-120, -206, 240, 220, turned); // here her planks go round to her side
        }
        using SKPath keel = Svg("M0 2Q-28-8-62-54Q-116-122-97-206"), crown = Svg("M-97-206L-104-296Q0-356 104-296L97-206");
        // Only the left edge gets a keel line; the right one meets the ship's side.
        canvas.BentRod(keel, 6, Hull.Mix(Night, 0.3f)); // only her upper works are gilded
        canvas.BentRod(crown, 12, Gold);
        canvas.Box(new(-9, -52, 9, 2), 6, Timber.Lighter(0.2f), Timber.Mix(Night, 0.5f));
        Gallery(canvas, isAsleep);
        ButtonWindow(canvas, isAsleep);
        // The middle lantern stands 26 higher than the outer two, as the crown is arched.
        foreach (var side in (int[])[-1, 0, 1]) SternLantern(canvas, side * 84, side == 0 ? -334 : -308, isAsleep);
    }

    static void Gallery(SKCanvas canvas, bool isAsleep)
    {
        // Windows 27 wide at steps of 35 leave 8 of wall between them.
        for (var i = -2; i <= 2; i++) canvas.LitWindow(Around(i * 35, -248, 27, 46), 13, !isAsleep);
        canvas.Box(new(-112, -216, 112, -200), 8, Gold.Lighter(0.5f), Gold, Hex("B86A2A"));
        for (var i = -4; i <= 4; i++) canvas.Ball(i * 24, -196, 6, Gold.Lighter(0.5f), Hex("B86A2A"));
    }

    /// <summary>Grandfather's good eye for windows: one big one, with four holes.</summary>
    static void ButtonWindow(SKCanvas canvas, bool isAsleep)
    {
        using var place = canvas.At(0, -128);
        if (!isAsleep) canvas.Glow(0, 0, 96, Hex("FFD060", 150));
        canvas.Ball(0, 0, 58, Hex("FFF1C4"), Hex("D8863A"));
        canvas.OvalLine(0, 0, 44, 44, 5, Hex("B86A2A", 170));
        // Starting at 45 degrees sets the holes in a square, about 31 from middle to middle, so
        // rims of 13 leave roughly 5 between neighbours.
        for (var i = 0; i < 4; i++)
        {
            var hole = OnCircle(0, 0, 22, i * 90 + 45);
            canvas.Disc(hole.X, hole.Y, 13, Hex("8E4A2A"));
            canvas.Disc(hole.X, hole.Y, 10.5f, isAsleep ? Colors("26305E 3E4A7E") : Colors("FFFFE4 FFB73E"));
        }
    }

    static void SternLantern(SKCanvas canvas, float x, float y, bool isAsleep)
    {
        // Asleep, the outer lanterns at -84 and 84 lean about 13 degrees in opposite ways, while
        // the middle one at 0 stays upright.
        using var place = canvas.At(x, y, turn: isAsleep ? x * 0.16f : 0);
        if (!isAsleep) canvas.Glow(0, -18, 58, Hex("FFE48A", 210), Hex("FFB84A", 80), Hex("FFB84A", 0));
        canvas.Box(new(-9, -30, 9, -4), 6, isAsleep ? Colors("4A5484 2E366A") : Colors("FFFFE0 FFC24A"));
        canvas.Box(new(-12, -6, 12, 4), 4, Gold, Hex("B86A2A"));
        using var cap = Svg("M-13-28Q-8-42 0-46Q8-42 13-28Z");
        canvas.Shape(cap, Gold.Lighter(0.4f), Hex("C8782E"));
    }
}
