/*
 * Paints a fireplace and the things that go with it: a cauldron, a bowl of soup and steam. Each
 * public method moves the canvas to the foot of its object and draws upwards into negative y, and
 * all but the fireplace scale a drawing of fixed size to the size asked for. Cauldron calls Soup
 * when it is not worn out, and both Soup and SoupBowl end with Steam, which therefore shrinks and
 * grows with the vessel.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What belongs to an open fire indoors.</summary>
static class HearthsideArt
{
    static readonly SKColor Stone = Hex("E8B898"), Copper = Hex("E8743C");

    /// <summary>A stone fireplace under its hood; x is its middle. It is 540 wide.</summary>
    public static void Hearth(this SKCanvas canvas, float x, float floor, float ceiling)
    {
        using var place = canvas.At(x, floor);
        // This is negative, as y grows downwards: a floor at 1500 and a ceiling at 700 give -800.
        // The ceiling must be more than 416 above the floor for the hood to rise clear of its
        // shelf.
        var top = ceiling - floor;
        using (var hood = Svg($"M-250-390Q-190-430-170 {top}H170Q190-430 250-390Z"))
        using (canvas.Inside(hood)) canvas.Brickwork(new(-250, top, 250, -370));
        using var opening = Svg("M-216 0V-186Q-216-346 0-346T216-186V0Z");
        canvas.RoundedShape(opening, 96, Stone.Mix(Shadow, 0.35f));
        var chance = new Random(5);
        // The ring runs 22 outside the opening, half the depth of a stone, so the inner ends of
        // the stones meet the opening's edge at 216.
        using var ring = Svg("M-238 0V-186Q-238-370 0-370T238-186V0");
        using var way = new SKPathMeasure(ring);
        // Stones are 45 long and set 49 apart, which leaves joints of 4. Starting at 24, about
        // half a stone, puts the first one on the floor.
        for (var along = 24f; along < way.Length; along += 49)
        {
            way.GetPositionAndTangent(along, out var spot, out var ahead);
            // The direction of the ring turns the stone. On the left side the path goes straight
            // up, which gives -90 degrees, and over the arch the stones fan out.
            using var stone = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)));
            canvas.Box(Around(0, 0, 45, 44), 12, Stone.Lighter(0.4f * chance.NextSingle()), Stone.Mix(Shadow, 0.2f * chance.NextSingle()));
        }
        // The dark inside is painted after the stones, so that it covers the corners that reach
        // into the opening.
        canvas.Shape(opening, Colors("2E1640 4A2048 7A3444"));
        canvas.Moulding(new(-266, -416, 266, -388), Hex("B8683C"));
        canvas.Box(new(-272, -14, 272, 18), 8, Stone.Lighter(0.4f), Stone.Mix(Shadow, 0.25f));
    }

    /// <summary>A copper pot on its chain; (x, y) is the middle of its foot.</summary>
    public static void Cauldron(this SKCanvas canvas, float x, float y, float width, bool wornOut)
    {
        // The pot is drawn about 226 wide, so a width of 113 halves it. A worn one leans by 6
        // degrees about its foot.
        using var place = canvas.At(x, y, turn: wornOut ? 6 : 0, scale: width / 226);
        using (canvas.Dusty(wornOut))
        {
            using var bail = Svg("M-96-130Q-84-172 0-176Q84-172 96-130");
            canvas.Rod(bail, 8, Hex("6A5A8C"));
            using var body = Svg("M-100-134Q-130-64-88-24Q-54 6 0 6T88-24Q130-64 100-134Z");
            canvas.Body(body, Copper);
            using (canvas.Inside(body)) using (var band = Svg("M-120-99Q0-70 120-99V-84Q0-54-120-84Z")) canvas.Shape(band, Hex("FFD08C"), Hex("D8703C"));
            // The square bends the row of nine rivets along the band: the middle one is at -73,
            // the outer ones, at 96, about 16 higher.
            for (var rivet = -96; rivet <= 96; rivet += 24) canvas.Ball(rivet, -73 - rivet * rivet * 0.0017f, 3.4f, Hex("FFF0C0"), Hex("A84A34"));
            canvas.Oval(-74, -50, 12, 20, White.WithAlpha(80), blur: 6);
            canvas.Oval(0, -134, 108, 24, Copper.Lighter(0.45f));
            canvas.Oval(0, -131, 96, 18, Hex("5A2A4A"));
        }
        if (wornOut) canvas.Cobweb(-90, -130, 90, 10);
        else Soup(canvas);
    }

    static void Soup(SKCanvas canvas)
    {
        canvas.Oval(0, -129, 93, 16, Hex("FFA83C"));
        canvas.Oval(-20, -133, 60, 8, Hex("FFD470"));
        for (var i = 0; i < 16; i++)
        {
            // A turn of 137.5 degrees, the golden angle, scatters the pieces without visible rows.
            // The reach grows to 77 by 12 at the last piece, which keeps their middles inside the
            // soup's 93 by 16.
            var spot = OnCircle(0, 0, 1, i * 137.5f);
            float x = spot.X * (20 + i * 3.8f), y = -130 + spot.Y * (3 + i * 0.6f);
            canvas.Oval(x, y + 2, 10, 5, Hex("C84A1E", 150));
            canvas.Oval(x, y, 9, 4.5f, i % 3 == 0 ? Hex("7AC84A") : Hex("FF7A2A"));
        }
        canvas.Rod(40, -132, 88, -216, 10, Hex("F0C088"));
        canvas.Steam(-20, -146, 90);
    }

    /// <summary>A full bowl; (x, y) is the middle of its foot.</summary>
    public static void SoupBowl(this SKCanvas canvas, float x, float y, float width, SKColor glaze)
    {
        using var place = canvas.At(x, y, scale: width / 100);
        canvas.Oval(4, 0, 38, 7, Shadow.WithAlpha(120), blur: 4);
        canvas.Body("M-50-46Q-46-6-20 0H20Q46-6 50-46Z", glaze);
        canvas.Oval(0, -46, 50, 13, glaze.Lighter(0.6f));
        // The soup is 43 wide to either side and the rim 50, so a ring of glaze stays visible
        // around it.
        canvas.Oval(0, -45, 43, 9, Hex("FF9A32"));
        canvas.Oval(-8, -47, 24, 4, Hex("FFD470"));
        canvas.Steam(0, -52, 50);
    }

    /// <summary>Wisps that rise from (x, y).</summary>
    public static void Steam(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 100);
        // At scale 1 the taller wisp ends at -120, so steam rises to 1.2 times the height given:
        // 90 reaches 108.
        using var wisps = Svg("M-22 0C-50-34-2-56-26-96M14-4C-10-44 40-70 10-120");
        // The same path is drawn broad and faint, then narrow and stronger, which gives soft edges
        // around a brighter core.
        canvas.ShapeLine(wisps, 20, White.WithAlpha(70), blur: 8);
        canvas.ShapeLine(wisps, 8, White.WithAlpha(170), blur: 4);
    }
}
