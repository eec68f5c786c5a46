/*
 * Paints two pictures of the race's sky: the tall scene behind the race and a small postcard. Both
 * share the Morning colours and are painted from back to front, so the order of calls decides what
 * hides what. The postcard calls BalloonArt.Balloon itself instead of looking up a registered
 * picture, so it doesn't depend on BalloonArt.Register having run.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.BalloonRace;

/// <summary>A tall morning sky, from the meadow where the balloons start to the clouds where the chests wait.</summary>
static class MorningSkyArt
{
    static readonly SKColor[] Morning = Colors("2F74E8 55A8FA 9AD8FF FFE9D2 FFD0A8");

    public static void Register()
    {
        Scenes.Add("BalloonSky", Sky);
        ScenePictures.Add("BalloonPostcard", 820, 560, Postcard);
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(0, 1400, Morning);
        // Shares its centre with the rays below. The last colour is fully transparent, so the glow
        // has no edge, and the hills painted later cover its lower part.
        canvas.Glow(800, 1260, 620, Hex("FFFBE0"), Hex("FFE9A0", 130), Hex("FFE9A0", 0));
        canvas.Rays(800, 1260, 1700, 22, White.WithAlpha(44));
        foreach (var (x, y, size) in ((int, int, int)[])[(90, 820, 380), (960, 720, 330), (620, 960, 260), (250, 1130, 300)])
            canvas.Cloud(x, y, size, White.WithAlpha(140));
        canvas.Hover("dove", 850, 880, 70);
        // The remainder staggers the row: x = 190 gives y 597 and x = 650 gives 609. For x = -40
        // it is -1 in C#, hence 573.
        for (var x = -40; x < 1200; x += 230) canvas.Cloud(x, 585 + x % 3 * 12, 400, Hex("DCEEFF", 190));
        canvas.Hill(new(1290, 46, 1), Hex("A8CFE0"), Hex("8FC8C0"));
        canvas.Stand("castle", 210, 1310, 190, haze: Hex("C8E4F0", 110));
        canvas.Hill(new(1365, 34, 4), Hex("A6DE84"), Hex("6CC070"));
        // Trees 0, 3 and 6 are deciduous. The remainders of 2 and 3 vary foot and size out of
        // step, so neighbours differ.
        for (var i = 0; i < 9; i++)
            canvas.Stand(i % 3 == 0 ? "deciduous-tree" : "evergreen-tree", 20 + i * 131, 1400 + i % 2 * 14, 84 + i % 3 * 14);
        canvas.Hill(new(1440, 14, 2), Hex("9BE064"), Hex("2F9A58"));
        // The fixed seed gives the meadow the same random numbers at each painting.
        canvas.Meadow(1480, Hex("8AC473"), Colors("FF8FB8 FFFFFF FFB3D0"), new Random(5));
        // The pads lie at 124, 332, 540, 748 and 956: 208 apart, a little more than a balloon's
        // width of 200. The player's is the one at 540.
        for (var lane = 0; lane < BalloonArt.Count; lane++) LaunchPad(canvas, 124 + lane * 208, 1490);
        canvas.Bush(40, 1900, 330, Hex("4FB850"), Hex("FF7FB0"));
        canvas.Bush(1050, 1910, 340, Hex("4FB850"), Hex("FFD84A"));
        canvas.Stand("sunflower", 200, 1900, 130);
        canvas.Stand("tulip", 885, 1905, 110);
    }

    static void LaunchPad(SKCanvas canvas, float x, float y)
    {
        // Shadow, side, top, ring: the brown oval sits 10 lower than the top, and what shows of it
        // is the pad's thickness.
        canvas.Oval(x, y + 16, 96, 28, Hex("1E7139", 110), blur: 5);
        canvas.Oval(x, y + 10, 90, 27, Hex("8F5524"));
        canvas.Oval(x, y, 90, 26, Hex("F3CE8E"));
        canvas.OvalLine(x, y, 66, 17, 4, White.WithAlpha(200));
    }

    static void Postcard(SKCanvas canvas)
    {
        var box = Around(0, 0, 820, 560);
        canvas.Box(box, 48, Skin.Blue.Rim);
        // The inset of 6 leaves the box painted before as a frame. This clip also rounds the sky,
        // whose own radius is 0, and cuts off the two meadows, which reach below the card.
        using var inside = canvas.Inside(box.Inset(6), 43);
        canvas.Box(box, 0, Morning);
        canvas.Rays(0, 60, 700, 18, White.WithAlpha(70));
        canvas.Cloud(-300, -140, 280, White.WithAlpha(200));
        canvas.Cloud(320, -60, 260, White.WithAlpha(200));
        canvas.Oval(-240, 310, 380, 110, Hex("A6DE84"));
        canvas.Oval(240, 330, 420, 120, Hex("6CC85C"));
        canvas.Stand("deciduous-tree", -340, 236, 100);
        canvas.Stand("house-with-garden", 330, 246, 110);
        foreach (var (lane, x, y, scale) in ((int, int, int, float)[])[(0, -310, 30, 0.7f), (4, 320, -130, 0.6f), (1, -185, -110, 0.8f)])
        {
            // The turn follows from the place: 6.2 degrees at x = -310 and -6.4 at 320, so the
            // outer balloons tilt in opposite ways.
            using var place = canvas.At(x, y, turn: x / -50f, scale: scale);
            BalloonArt.Balloon(canvas, lane);
        }
    }
}
