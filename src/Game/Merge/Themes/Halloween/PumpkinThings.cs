/*
 * Draws the Halloween things and covers around the point 0, 0. Route holds one drawing for each
 * step, either a single piece or a composed method, and the activity registers it as its main
 * route. In the composed ones, later calls cover earlier ones. Stack serves both as a step of its
 * own and, scaled down, as the load in Carrier.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The twelve things of Pumpkin Night, each in a square of 160, and its covers.</summary>
static class PumpkinThings
{
    /// <summary>
    /// The position in the array is the step in the route, so moving an entry changes what merges
    /// into what.
    /// </summary>
    public static readonly Action<SKCanvas>[] Route =
    [
        canvas => canvas.Piece("candy", 0, 0, 170),
        canvas => canvas.Piece("lollipop", 0, 0, 170),
        canvas => canvas.Piece("doughnut", 0, 0, 160),
        canvas => canvas.Piece("cupcake", 0, -4, 166),
        canvas => canvas.Piece("pie", 0, 0, 160),
        canvas => canvas.Piece("birthday-cake", 0, -12, 158),
        SweetBasket,
        canvas => canvas.Piece("jack-o-lantern", 0, -8, 156),
        canvas => Stack(canvas, 0, 0, 1),
        Carrier,
        LitHouse,
        HauntedCastle,
    ];

    public static void HauntedCastle(SKCanvas canvas)
    {
        canvas.Piece("full-moon", 18, -22, 130);
        canvas.Piece("castle", -4, 2, 156, filter: PlaceArt.Dyed("8A55E0", lift: 0.05f));
        // The lights come after the castle, or it would hide them.
        foreach (var (x, y) in new[] { (-42, 24), (34, 24), (-4, -18) }) canvas.Bulb(x, y, 5, Hex("FFC23E"));
        canvas.Piece("bat", -56, -56, 54, turn: -18);
        canvas.Piece("jack-o-lantern", 52, 58, 48);
    }

    public static void Cobweb(SKCanvas canvas)
    {
        // The frame ends 86 from the centre and the threads run to 120, so that the diagonal ones
        // reach the corners too; the rest is cut off. The spider is drawn after the block and may
        // overlap the edge.
        using (canvas.Inside(Around(0, 0, 172, 172), 20))
        {
            // The whole web is drawn twice, dark and wide, then white and narrow, which leaves a
            // dark rim of about 1.35 on both sides of a thread.
            Threads(5.5f, Hex("4A2A80", 170));
            Threads(2.8f, White);
        }
        canvas.Piece("spider", 58, 58, 56);

        void Threads(float width, SKColor color)
        {
            for (var degrees = 0; degrees < 360; degrees += 45)
            {
                var end = OnCircle(0, 0, 120, degrees);
                canvas.Straight(0, 0, end.X, end.Y, width, color);
                foreach (var radius in new[] { 48, 86 })
                {
                    // The turn lasts for one pass of the loop only. The spoke above needs none, as
                    // its end is already worked out for its angle.
                    using var turned = canvas.At(0, 0, turn: degrees);
                    // The curve joins two neighbouring spokes. Its control point lies at 0.74 of
                    // the radius, about 35.5 for 48, which pulls the thread towards the centre.
                    var (sag, next) = (OnCircle(0, 0, radius * 0.74f, 22.5f), OnCircle(0, 0, radius, 45));
                    // Whole numbers keep the decimal comma of some cultures out of the path text.
                    canvas.Curve($"M{radius} 0Q{(int)sag.X} {(int)sag.Y} {(int)next.X} {(int)next.Y}", width, color);
                }
            }
        }
    }

    /// <summary>Something looks out of it.</summary>
    public static void Crate(SKCanvas canvas)
    {
        var box = new SKRect(-72, -44, 72, 74);
        canvas.BoxShadow(box, 14, 6, 4, 100);
        canvas.Box(box, 14, Colors("9A62DC 5E30A4"));
        // The dark opening overlaps the top of the box, so it has to follow it; the two eyes then
        // go on top.
        canvas.Box(new(-66, -58, 66, -24), 8, Hex("24103F"));
        canvas.Oval(-16, -36, 8, 7, Hex("FFE14A"));
        canvas.Oval(12, -36, 8, 7, Hex("FFE14A"));
        canvas.Box(new(-13, -24, 13, 74), 2, Colors("FFB14A F2680F"));
        canvas.Piece("bat", 0, 26, 88, filter: PlaceArt.Dyed("3A1A66", lift: 0));
        // The tilt holds to the end of the method, so the lid and its band turn together. Anything
        // drawn after this line would tilt as well.
        using var ajar = canvas.At(0, -62, turn: -7);
        canvas.Box(Around(0, 0, 158, 32), 11, Colors("BE8DF5 8248CC"));
        canvas.Box(Around(0, 0, 26, 32), 2, Colors("FFC46E FF8A24"));
    }

    static void SweetBasket(SKCanvas canvas)
    {
        canvas.Piece("basket", 0, -6, 164);
        canvas.Piece("lollipop", -38, -36, 84, turn: -10);
        canvas.Piece("chocolate-bar", 42, -30, 72);
        canvas.Piece("doughnut", 6, -22, 62);
        canvas.Piece("candy", -20, 0, 62, turn: 20);
        canvas.Piece("candy", 30, 2, 56, turn: 80);
    }

    static void Stack(SKCanvas canvas, float x, float y, float scale)
    {
        // Place and scale apply to all three lanterns. In Carrier, at 0.58 around 36, 28, the left
        // one is centred near 14, 41 and is about 53 wide.
        using var place = canvas.At(x, y, scale: scale);
        canvas.Piece("jack-o-lantern", -38, 22, 92, turn: -8);
        canvas.Piece("jack-o-lantern", 38, 22, 92, turn: 8);
        canvas.Piece("jack-o-lantern", 0, -44, 88);
    }

    static void Carrier(SKCanvas canvas)
    {
        canvas.Piece("ghost", -18, -20, 140);
        Stack(canvas, 36, 28, 0.58f);
    }

    static void LitHouse(SKCanvas canvas)
    {
        // The glow comes first, so that it shines from behind the house.
        canvas.Glow(0, 0, 92, Hex("FFB14A", 200), Hex("FFB14A", 0));
        canvas.Piece("derelict-house", 0, -14, 160);
        canvas.Piece("jack-o-lantern", -56, 46, 52);
        canvas.Piece("jack-o-lantern", 58, 48, 46);
    }
}
