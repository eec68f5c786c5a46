/*
 * Draws a ship from back to front: rigging, mast, sails or rags, cabin, hull, and last the
 * fittings that hang on it. Two arguments steer everything. A null emblem means a wreck, with torn
 * stays, rags and dark windows, while any other string names the picture for the sail. isNear adds
 * the rigging, the stripes, the portholes and the fittings. All outlines share one system of
 * coordinates, so parts that touch have to be moved together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A small, stout ship. Its waterline is the origin; from stern to bow it measures 340.</summary>
static class SailingShipArt
{
    static readonly SKColor Mast = Hex("B8743C");

    /// <summary>The emblem is a ready-made picture on the sail; without one the sails are gone.</summary>
    /// <param name="isNear">One can count its ropes.</param>
    public static void SailingShip(this SKCanvas canvas, SKColor color, string? emblem, bool isNear = false)
    {
        if (isNear) Rigging(canvas, emblem == null);
        // The foot of the mast ends at -50, where the hull is painted over it later.
        canvas.Rod(-4, -50, -4, -352, 13, Mast);
        if (emblem != null) Sails(canvas, emblem, color, isNear);
        else Rags(canvas);
        Cabin(canvas, isLit: emblem != null);
        Hull(canvas, color);
        if (!isNear) return;
        Portholes(canvas, isLit: emblem != null);
        Fittings(canvas);
    }

    static void Rigging(SKCanvas canvas, bool isTorn)
    {
        // The torn version keeps a slack line to the stern and a loose end, and loses the stay to
        // the bow and the rungs. A thin bright stroke over a wider dark one makes the lines look
        // round.
        using var stays = Svg(isTorn ? "M-4-340Q-70-200-150-74M-4-340L-44-210" : "M-4-346L-154-76M-4-346L186-98M-4-300L40-54M-4-300L64-56M8-250H14M12-210H22M18-170H32M24-130H42M30-96H50");
        canvas.ShapeLine(stays, 3.2f, Mast.Mix(Shadow, 0.5f));
        canvas.ShapeLine(stays, 1.4f, Hex("FFE0B0"));
    }

    static void Portholes(SKCanvas canvas, bool isLit)
    {
        // The heights follow the curve of the hull. The row stops at 46 because the ring-buoy
        // hangs further forward.
        foreach (var (x, y) in ((int, int)[])[(-92, -18), (-46, -11), (0, -8), (46, -11)])
        {
            if (isLit) canvas.Glow(x, y, 20, Hex("FFE48A", 170));
            canvas.Disc(x, y, 11, Colors("FFE9A8 C98541"));
            canvas.Disc(x, y, 7.5f, isLit ? Colors("FFFBD8 FFCB52") : Colors("5A4468 44345A"));
            canvas.Oval(x - 2.5f, y - 3, 2.4f, 1.6f, White.WithAlpha(200));
        }
    }

    static void Sails(SKCanvas canvas, string emblem, SKColor color, bool isNear)
    {
        using var jib = Svg("M10-318Q118-214 172-98Q92-58 10-66Q32-200 10-318Z");
        canvas.Shape(jib, color.Lighter(0.4f), color, color.Mix(Shadow, 0.12f));
        // Inside this clip the wide, blurred line along the outline shows only its inner half,
        // which shades the sail towards its edges. The main sail and the hull use the same means.
        using (canvas.Inside(jib))
        {
            if (isNear) Stripes(canvas);
            canvas.Oval(60, -180, 26, 90, White.WithAlpha(60), blur: 16);
            canvas.ShapeLine(jib, 14, Shadow.WithAlpha(45), blur: 7);
        }
        using var main = Svg("M-14-336Q-118-250-158-106Q-84-84-14-98Q8-216-14-336Z");
        canvas.Shape(main, Colors("FFFDF0 FFEFCB FFCF98"));
        using (canvas.Inside(main))
        {
            // Three seams, 62 apart. They start and end beyond the sail and are cut by the clip.
            for (var i = 1; i < 4; i++)
            {
                using var seam = Svg($"M-180 {-90 - i * 62}Q-80 {-64 - i * 62} 10 {-84 - i * 62}");
                canvas.ShapeLine(seam, 3, Hex("E0A878", 110));
            }
            canvas.ShapeLine(main, 16, Hex("C98A9A", 80), blur: 8);
        }
        // The clip has ended here, so the emblem lies on top of the sail, seams and shading
        // included.
        canvas.Thing(emblem, -62, -186, 96, turn: -8);
        canvas.Rod(-166, -98, 0, -90, 9, Mast);
        using var pennant = Svg("M0-352Q34-366 66-346Q38-340 0-330Z");
        canvas.Shape(pennant, color.Lighter(0.2f), color);
    }

    /// <summary>Broad bands of linen, sewn together, and one patch that tells of a storm.</summary>
    static void Stripes(SKCanvas canvas)
    {
        // Relies on the caller's clip, for the bands run far past the edges of the jib. A band
        // reaches 15 to each side of its line and the seams lie at 16, just outside it.
        foreach (var y in new[] { -258, -196, -134 })
        {
            using SKPath band = Svg($"M0 {y}Q80 {y + 26} 190 {y + 22}"), seams = Svg($"M0 {y - 16}Q80 {y + 10} 190 {y + 6}M0 {y + 16}Q80 {y + 42} 190 {y + 38}");
            canvas.ShapeLine(band, 30, Hex("FFF3DC"));
            using var thread = Strokes.Line(1.6f, Hex("B05A5A", 170));
            thread.PathEffect = SKPathEffect.CreateDash([5, 4], 0);
            canvas.DrawPath(seams, thread);
        }
        using var patch = canvas.At(98, -94, 12);
        canvas.Box(Around(0, 0, 34, 30), 5, Colors("6FD6CE 2E9CA4"));
        using var stitches = Strokes.Line(2.2f, White.WithAlpha(220));
        stitches.PathEffect = SKPathEffect.CreateDash([5, 4], 0);
        // The stitches run in a frame 7 smaller than the patch each way, so that a margin of cloth
        // stays visible.
        canvas.DrawRect(Around(0, 0, 27, 23), stitches);
    }

    /// <summary>Its lookout, the anchor, and a golden biscuit that goes before everybody.</summary>
    static void Fittings(SKCanvas canvas)
    {
        using var basket = Svg("M-26-306H18L12-282H-20Z");
        canvas.Shape(basket, Colors("F2BE78 C07A42 8A4E40"));
        canvas.Rod(-30, -308, 22, -308, 6, Hex("E8A75E"));
        // The biscuit sits just beyond the tip of the bow, which lies at (186, -98); a new hull
        // outline would have to take it along.
        using (canvas.At(190, -104, turn: -18))
        {
            canvas.Disc(2, 3, 19, Shadow.WithAlpha(80));
            canvas.Disc(0, 0, 19, Colors("FFF0A8 FFC548 D98A2E"));
            foreach (var (x, y) in ((int, int)[])[(-7, -6), (6, -8), (8, 5), (-5, 7)]) canvas.Disc(x, y, 3.2f, Hex("9A5230"));
        }
        using SKPath chain = Svg("M136-62Q146-40 140-22"), anchor = Svg("M140-22V14M126 0Q128 17 140 17T154 0M132-14H148");
        // The dashes make links of a plain line. It ends at (140, -22), where the anchor begins.
        using (var links = Strokes.Line(4, Hex("6A5478")))
        {
            links.PathEffect = SKPathEffect.CreateDash([3, 5], 0);
            canvas.DrawPath(chain, links);
        }
        using (canvas.At(2, 3)) canvas.ShapeLine(anchor, 7, Shadow.WithAlpha(90));
        canvas.ShapeLine(anchor, 6.5f, Hex("54406A"));
        canvas.ShapeLine(anchor, 2.4f, Hex("B8A6D0"));
    }

    static void Rags(SKCanvas canvas)
    {
        using var rag = Svg("M-8-300Q-46-262-62-206L-46-216L-40-186L-24-208L-12-190Z");
        canvas.Shape(rag, Colors("D8CABC AE988F"));
        // With no sail to hold it up, the outer end of this spar hangs 46 lower than the end at
        // the mast.
        canvas.Rod(-136, -66, -4, -112, 9, Mast);
    }

    static void Cabin(SKCanvas canvas, bool isLit)
    {
        // The walls reach down to -40, behind the hull, which is painted later and hides their
        // lower edge.
        canvas.Box(new(-124, -118, -38, -40), 10, Colors("FFF6E4 F2CFA4"));
        canvas.Box(new(-134, -130, -28, -110), 10, Colors("6FD6CE 2E9CA4"));
        canvas.Disc(-82, -86, 17, Mast);
        // The glow comes between frame and pane: it brightens the frame, and the pane stays clear
        // on top of it.
        if (isLit) canvas.Glow(-82, -86, 40, Hex("FFE48A", 200));
        canvas.Disc(-82, -86, 12, isLit ? Colors("FFFBD8 FFCB52") : Colors("5A4468 44345A"));
    }

    static void Hull(SKCanvas canvas, SKColor color)
    {
        using var hull = Svg("M-156-74Q-60-44 40-50Q120-56 186-98Q176-10 116 46H-104Q-148 18-156-74Z");
        canvas.Shape(hull, color.Lighter(0.3f), color, color.Mix(Shadow, 0.35f));
        using (canvas.Inside(hull))
        {
            using var band = Svg("M-170-56Q-60-24 40-30Q120-36 200-84");
            canvas.ShapeLine(band, 17, Hex("FFF3DC"));
            // The planks are the line of the band again, 20, 40 and 60 lower. Each shift is undone
            // at the end of its pass, so they don't add up.
            for (var i = 1; i < 4; i++)
            {
                using var plank = canvas.At(0, i * 20);
                canvas.ShapeLine(band, 3, Shadow.WithAlpha(50));
            }
            canvas.ShapeLine(hull, 26, Shadow.WithAlpha(60), blur: 10);
        }
        // Painted after the clip has ended, so the hull's edge doesn't cut it.
        canvas.Thing("ring-buoy", 92, -22, 46, shadow: 4);
        using var gunwale = Svg("M-158-76Q-60-46 40-52Q120-58 188-100");
        // The gunwale comes last and covers the upper edge of the hull.
        canvas.ShapeLine(gunwale, 13, Mast.Mix(Shadow, 0.3f));
        canvas.ShapeLine(gunwale, 8, Hex("E8A75E"));
    }
}
