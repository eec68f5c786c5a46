/*
 * Draws two guests of the court, a fish and a turtle, as extension methods on the canvas. Both
 * work around the origin, so a caller sets place and scale on the canvas beforehand. The order of
 * calls is the depth: what lies behind is drawn first, and later shapes hide its edges.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who comes to a trial under the sea.</summary>
static class CourtFolkArt
{
    static readonly SKColor Night = Hex("2A1450"), Blush = Hex("FF7C9C", 170);

    /// <summary>A round fish with a great deal to say, 130 wide around the origin; it looks to the left.</summary>
    public static void ChattyFish(this SKCanvas canvas, SKColor scales, SKColor fins)
    {
        // These three fins come before the body, which hides their roots; the small side fin lies
        // on the scales and so comes after it.
        canvas.Body("M34-4Q62-46 76-38Q66-10 74 2Q80 28 68 38Q50 32 34 8Z", fins);
        canvas.Body("M-14-36Q0-70 38-60Q28-46 34-24Z", fins);
        canvas.Body("M-8 34Q4 58 28 54Q22 42 26 26Z", fins);
        using var body = Svg("M-58 2Q-48-46 0-46Q36-42 46 0Q34 42-2 44Q-46 42-58 2Z");
        canvas.Body(body, scales);
        using (canvas.Inside(body))
        {
            using SKPath first = Svg("M6-52Q20 0 4 52"), second = Svg("M30-46Q42 0 28 46");
            canvas.ShapeLine(first, 12, White.WithAlpha(190));
            canvas.ShapeLine(second, 9, White.WithAlpha(160));
        }
        canvas.Body("M4 4Q30-8 36 12Q26 26 8 18Z", fins.Lighter(0.15f));
        // Pupil and glint each sit 4 further left than the shape beneath (-24, -28, -32), which
        // makes the gaze.
        canvas.Oval(-24, -11, 17, 19, White);
        canvas.Oval(-28, -9, 11, 14, Night);
        canvas.Disc(-32, -15, 5, White);
        canvas.Oval(-20, 16, 9, 6, Blush, blur: 2);
        canvas.Oval(-52, 11, 9, 11, fins.Mix(Night, 0.15f));
        canvas.Oval(-53, 11, 4.5f, 6.5f, Night);
    }

    /// <summary>A very old turtle, 170 wide, who stands on the origin and is about to say something.</summary>
    public static void SlowTurtle(this SKCanvas canvas)
    {
        SKColor skin = Hex("8CD468"), shell = Hex("2CA884");
        canvas.GroundShadow(6, 0, 76);
        canvas.Body("M66-22Q92-22 96-8Q78-2 62-8Z", skin);
        foreach (var x in (int[])[-24, 48]) canvas.Body($"M{x - 18}-26H{x + 18}L{x + 20}-4Q{x} 4 {x - 20}-4Z", skin);
        canvas.Body("M-30-18Q-66-24-74-72L-44-84Q-36-58-8-48Z", skin);
        using var dome = Svg("M-42-20Q-40-104 20-104T84-20Q20-8-42-20Z");
        canvas.Body(dome, shell);
        using (canvas.Inside(dome))
        {
            using var plates = Svg("M2-110L-4-74L20-52L46-74L40-110M-4-74L-44-58M46-74L84-58M20-52V-10M-16-10L-12-36L20-52L52-36L58-10");
            canvas.ShapeLine(plates, 5, Hex("B4F49C", 200));
        }
        using var rim = Svg("M-44-19Q20-4 86-19");
        canvas.Rod(rim, 13, Hex("FFD68C"));
        canvas.Body("M-106-92Q-106-134-64-134T-24-94Q-26-62-64-62T-106-92Z", skin.Lighter(0.08f));
        foreach (var x in (int[])[-84, -50])
        {
            canvas.Oval(x, -102, 15, 16, White);
            canvas.Oval(x - 1, -99, 9, 11, Night);
            canvas.Disc(x - 4, -103, 3.6f, White);
            // The lid ends at y = -103 and so covers the upper half of an eye that reaches from
            // -118 to -86.
            using var lid = Svg($"M{x - 16}-103Q{x - 14}-120 {x}-120T{x + 16}-103Z");
            canvas.Shape(lid, skin, skin.Mix(shell, 0.4f));
            canvas.OvalLine(x, -101, 18, 18, 3.5f, Hex("D8843C"));
            // 1.18 sets the cheeks wider apart than the eyes, and 12 brings them back to the same
            // middle: -84 and -50 become about -87 and -47.
            canvas.Oval(x * 1.18f + 12, -79, 8, 5, Blush, blur: 1.5f);
        }
        using var smile = Svg("M-80-78Q-66-68-52-78");
        canvas.ShapeLine(smile, 4, Hex("1C5C50"));
    }
}
