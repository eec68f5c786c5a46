/*
 * Paints four household things straight onto the canvas; none of them calls another or keeps
 * state. Each is built from back to front, so the order of its calls decides what covers what. The
 * lamp and the pancakes work out their coordinates from the given place, while the mug and the
 * kettle move the canvas there first and draw around zero until they return.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Small things that make a room a home.</summary>
static class HomelyThingsArt
{
    /// <summary>(x, foot) is where it stands; it is 270 high.</summary>
    public static void BedLamp(this SKCanvas canvas, float x, float foot)
    {
        canvas.Glow(x, foot - 190, 440, Hex("FFDC98", 210), Hex("FF9C68", 100), Hex("FF8060", 0));
        canvas.Body($"M{x - 10} {foot - 150}H{x + 10}Q{x + 6} {foot - 110} {x + 44} {foot - 60}Q{x + 50} {foot} {x} {foot}T{x - 44} {foot - 60}Q{x - 6} {foot - 110} {x - 10} {foot - 150}Z", Hex("4CACB0"));
        canvas.Outline($"M{x - 46} {foot - 270}H{x + 46}L{x + 92} {foot - 140}Q{x} {foot - 116} {x - 92} {foot - 140}Z", Colors("FFC070 FFE8A8 FFF8D8"));
    }

    /// <summary>A mug of cocoa; (x, y) is the middle of its foot.</summary>
    public static void Mug(this SKCanvas canvas, float x, float y, float height, SKColor glaze)
    {
        // The shapes below make a mug about 100 high, so a height of 150 enlarges them by 1.5.
        using var place = canvas.At(x, y, scale: height / 100);
        canvas.Oval(8, 0, 56, 12, Shadow.WithAlpha(110), blur: 6);
        // Both ends of the handle lie inside the body's outline, so it has to come before the body
        // that covers them.
        using (var handle = Svg("M40-78Q84-84 78-50Q72-24 38-26")) canvas.Rod(handle, 16, glaze);
        canvas.Body("M-48-92H48L42-18Q38 4 0 4T-42-18Z", glaze);
        canvas.Oval(0, -92, 48, 13, glaze.Lighter(0.6f));
        canvas.Oval(0, -91, 41, 9, Hex("8A4A38"));
        canvas.Steam(0, -96, 60);
    }

    /// <summary>It boils. (x, y) is the middle of its foot.</summary>
    public static void Kettle(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using (var handle = Svg("M-70-130Q-60-230 0-230T70-130")) canvas.Rod(handle, 18, Hex("7A3C4C"));
        // The body hides the spout's lower end at x = 80; the steam starts just past its tip at
        // (150, -140).
        using (var spout = Svg("M80-60Q130-70 150-140")) canvas.Rod(spout, 30, Hex("E8743C"));
        canvas.Body("M-100-20Q-116-150 0-156Q116-150 100-20Q0 16-100-20Z", Hex("F0803C"));
        canvas.Ball(0, -164, 16, Hex("FFE0A0"), Hex("B0603C"));
        canvas.Steam(160, -150, 110);
    }

    /// <summary>A stack on its plate, 400 wide, with butter and syrup.</summary>
    public static void Pancakes(this SKCanvas canvas, float x, float y)
    {
        canvas.Oval(x + 14, y + 20, 200, 56, Hex("2C3C84", 120), blur: 12);
        canvas.Oval(x, y + 8, 196, 56, Hex("E0607C"));
        canvas.Oval(x, y, 190, 52, Hex("FFE4DC"));
        for (var i = 0; i < 5; i++)
        {
            // The remainder keeps the sideways shift between -8 and 8: the five cakes get -8, -5,
            // -2, 1 and 4, and their tops climb from y - 20 to y - 140.
            var (aside, top) = (i * 37 % 17 - 8, y - 20 - i * 30);
            canvas.Oval(x + aside, top + 14, 136, 40, Hex("C8703C"));
            canvas.Oval(x + aside, top, 136, 40, i == 4 ? Hex("F4B45C") : Hex("FFDC98"));
        }
        // Syrup and butter are placed for the fifth cake, at x + 4 and y - 140, and do not follow
        // if the loop's count or spacing changes.
        canvas.Outline($"M{x - 90} {y - 142}Q{x} {y - 176} {x + 90} {y - 144}Q{x + 116} {y - 130} {x + 100} {y - 70}Q{x + 86} {y - 50} {x + 76} {y - 84}Q{x + 50} {y - 120} {x + 30} {y - 100}Q{x + 20} {y - 30} {x} {y - 40}Q{x - 16} {y - 60} {x - 20} {y - 104}Q{x - 60} {y - 110} {x - 90} {y - 142}Z", Colors("F0983C C8602C"));
        canvas.Box(Around(x + 4, y - 156, 62, 34), 8, Colors("FFF8C0 FFD860"));
    }
}
