using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A small, stout ship. Its waterline is the origin; from stern to bow it measures 340.</summary>
static class SailingShipArt
{
    static readonly SKColor Mast = Hex("B8743C");

    /// <summary>The emblem is a ready-made picture on the sail; without one the sails are gone.</summary>
    public static void SailingShip(this SKCanvas canvas, SKColor color, string? emblem)
    {
        canvas.Rod(-4, -50, -4, -352, 13, Mast);
        if (emblem != null) Sails(canvas, emblem, color);
        else Rags(canvas);
        Cabin(canvas, isLit: emblem != null);
        Hull(canvas, color);
    }

    static void Sails(SKCanvas canvas, string emblem, SKColor color)
    {
        using var jib = Svg("M10-318Q118-214 172-98Q92-58 10-66Q32-200 10-318Z");
        canvas.Shape(jib, color.Lighter(0.4f), color, color.Mix(Shadow, 0.12f));
        using (canvas.Inside(jib))
        {
            canvas.Oval(60, -180, 26, 90, White.WithAlpha(60), blur: 16);
            canvas.ShapeLine(jib, 14, Shadow.WithAlpha(45), blur: 7);
        }
        using var main = Svg("M-14-336Q-118-250-158-106Q-84-84-14-98Q8-216-14-336Z");
        canvas.Shape(main, Colors("FFFDF0 FFEFCB FFCF98"));
        using (canvas.Inside(main))
        {
            for (var i = 1; i < 4; i++)
            {
                using var seam = Svg($"M-180 {-90 - i * 62}Q-80 {-64 - i * 62} 10 {-84 - i * 62}");
                canvas.ShapeLine(seam, 3, Hex("E0A878", 110));
            }
            canvas.ShapeLine(main, 16, Hex("C98A9A", 80), blur: 8);
        }
        canvas.Thing(emblem, -62, -186, 96, turn: -8);
        canvas.Rod(-166, -98, 0, -90, 9, Mast);
        using var pennant = Svg("M0-352Q34-366 66-346Q38-340 0-330Z");
        canvas.Shape(pennant, color.Lighter(0.2f), color);
    }

    static void Rags(SKCanvas canvas)
    {
        using var rag = Svg("M-8-300Q-46-262-62-206L-46-216L-40-186L-24-208L-12-190Z");
        canvas.Shape(rag, Colors("D8CABC AE988F"));
        canvas.Rod(-136, -66, -4, -112, 9, Mast);
    }

    static void Cabin(SKCanvas canvas, bool isLit)
    {
        canvas.Box(new(-124, -118, -38, -40), 10, Colors("FFF6E4 F2CFA4"));
        canvas.Box(new(-134, -130, -28, -110), 10, Colors("6FD6CE 2E9CA4"));
        canvas.Disc(-82, -86, 17, Mast);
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
            for (var i = 1; i < 4; i++)
            {
                using var plank = canvas.At(0, i * 20);
                canvas.ShapeLine(band, 3, Shadow.WithAlpha(50));
            }
            canvas.ShapeLine(hull, 26, Shadow.WithAlpha(60), blur: 10);
        }
        canvas.Thing("ring-buoy", 92, -22, 46, shadow: 4);
        using var gunwale = Svg("M-158-76Q-60-46 40-52Q120-58 188-100");
        canvas.ShapeLine(gunwale, 13, Mast.Mix(Shadow, 0.3f));
        canvas.ShapeLine(gunwale, 8, Hex("E8A75E"));
    }
}
