/*
 * Paints the surroundings of the board and the room of the tree, and Register hands each painter
 * to the art registry it belongs to. Both rooms are built from back to front with Room and Window,
 * and then furnished. Outside is the view through a window and also the whole ground of the
 * banner. Twig is the building stone of the garlands, which follow a sine curve on the walls and
 * the arch's own line on the board.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Winter Feast as a place: a knitted rug by a snowy window, and next door the room of the tree.</summary>
static class ParlourArt
{
    public const string TreeRoom = "MergeScene_ChristmasTree";

    /// <summary>
    /// The bulbs pick a colour with % 3, written out in NextDoor and in Garland: another number of
    /// colours needs both changed.
    /// </summary>
    static readonly SKColor[] Baubles = Colors("FF4A5A FFD23E FFFFFF");

    public static void Register(MergeLook look)
    {
        PropArt.AddPlace(look, Parlour, Banner);
        Activities.Scenes.Add(TreeRoom, NextDoor);
        PlaceArt.AddCloth(look, 5, 5, Knitting, "bell");
        PlaceArt.AddArch(look, Garland, canvas => FeastThings.Gifts(canvas, 10, 4, 0.62f), FeastThings.Santa);
    }

    static void Parlour(SKCanvas canvas)
    {
        Room(canvas, floor: 600);
        Window(canvas, new(210, 250, 870, 590));
        canvas.Thing("teddy-bear", 50, 1850, 150, turn: 10, shadow: 6);
        canvas.Thing("hot-beverage", 1030, 1860, 120, shadow: 6);
    }

    static void NextDoor(SKCanvas canvas)
    {
        Room(canvas, floor: 1300);
        Window(canvas, new(50, 380, 400, 1000));
        Window(canvas, new(680, 380, 1030, 1000));
        // The sine is zero at 0, 360, 720 and 1080, so the twigs hang in three bows, from 240 at
        // the ends down to 296 in the middle. Passing x as the turn keeps neighbouring twigs from
        // looking alike.
        for (var x = 0; x <= 1080; x += 20) Twig(canvas, x, 240 + 56 * MathF.Abs(MathF.Sin(x * MathF.PI / 360)), x);
        // The same curve, 22 lower. Whole division numbers the bulbs: x = 60, 180, 300 give 0, 1,
        // 2, and 420 begins the colours again.
        for (var x = 60; x < 1080; x += 120) canvas.Bulb(x, 262 + 56 * MathF.Abs(MathF.Sin(x * MathF.PI / 360)), 13, Baubles[x / 120 % 3]);
        canvas.Oval(540, 1496, 470, 112, Hex("5A2410", 110), blur: 12);
        canvas.Oval(540, 1480, 460, 108, Hex("FFF6EA"));
        canvas.Oval(540, 1478, 432, 92, Hex("C82840"));
        canvas.OvalLine(540, 1478, 390, 72, 6, GoldThread);
        canvas.Thing("teddy-bear", 150, 1440, 170, turn: -8, shadow: 8);
        FeastThings.Gifts(canvas, 300, 1470, 1.1f);
        canvas.Thing("locomotive", 130, 1690, 150, shadow: 6);
        canvas.Thing("drum", 970, 1700, 140, shadow: 6);
    }

    static void Banner(SKCanvas canvas)
    {
        Outside(canvas, Around(0, 0, 800, 380));
        // Here the sine is zero at every 200, which makes four bows across the 800 of the banner.
        for (var x = -400; x <= 400; x += 20) Twig(canvas, x, -184 + 26 * MathF.Abs(MathF.Sin(x * MathF.PI / 200)), x);
    }

    static void Room(SKCanvas canvas, float floor)
    {
        canvas.Backcloth(0, floor, Colors("0E4A3C 1E7A58 2E9468"));
        for (var x = 30; x < 1080; x += 120)
        {
            canvas.Box(new(x, SceneFrame.Top, x + 60, floor), 0, White.WithAlpha(14));
            // The sparks start 15 below the top on one stripe and 75 on the next (x = 30 and 150),
            // so they are staggered.
            for (var y = SceneFrame.Top + x % 240 / 2; y < floor; y += 130) canvas.Spark(x + 30, y, 10, GoldThread.WithAlpha(110));
        }
        canvas.Box(new(0, floor, 1080, SceneFrame.Bottom), 0, Colors("C98A4E 8A4E26"));
        for (var y = floor; y < SceneFrame.Bottom; y += 84)
        {
            canvas.Straight(0, y, 1080, y, 4, Hex("5A2E12", 120));
            // Moves the joints from board to board: with the floor at 600 the first row has its
            // first joint at 200, the next row, at 684, at 220.
            for (var x = y * 5 % 400; x < 1080; x += 400) canvas.Straight(x, y, x, y + 84, 4, Hex("5A2E12", 90));
        }
        // Comes last, because it reaches 4 below the edge of the floor and hides the seam.
        canvas.Box(new(0, floor - 36, 1080, floor + 4), 0, Colors("FFF6EA DCC09A"));
    }

    static void Window(SKCanvas canvas, SKRect box)
    {
        canvas.BoxShadow(box.Inset(-18), 110, 8, 10);
        canvas.Box(box.Inset(-18), 110, Colors("FFFDF4 EAD2AC"));
        // The clip holds for the view alone; the bar and the sill after it must not be cut, as the
        // sill sticks out 30 on each side.
        using (canvas.Inside(box, 96)) Outside(canvas, box);
        canvas.Straight(box.MidX, box.Top, box.MidX, box.Bottom, 12, Hex("FFF6EA"));
        canvas.Box(new(box.Left - 30, box.Bottom - 8, box.Right + 30, box.Bottom + 26), 12, Colors("FFFDF4 DCC09A"));
    }

    static void Outside(SKCanvas canvas, SKRect box)
    {
        canvas.Box(box, 0, Colors("1E2C7C 4C7CD8 A8D4FF"));
        canvas.Oval(box.Left + box.Width * 0.2f, box.Bottom + 20, box.Width * 0.6f, 110, Hex("D4E8FF"));
        canvas.Oval(box.Right - box.Width * 0.15f, box.Bottom + 36, box.Width * 0.6f, 110, White);
        canvas.Stand("evergreen-tree@snow", box.Left + 100, box.Bottom - 50, 150);
        canvas.Stand("snowman-without-snow", box.Right - 110, box.Bottom - 36, 130);
        // The fixed seed puts the flakes in the same places whenever a box of this size is
        // painted.
        var random = new Random(24);
        for (var flake = 0; flake < 70; flake++)
        {
            var (x, y) = (box.Left + random.Next((int)box.Width), box.Top + random.Next((int)box.Height));
            canvas.Disc(x, y, 2 + random.Next(4), White.WithAlpha(220));
        }
    }

    static void Garland(SKCanvas canvas)
    {
        canvas.ArchLine(70, Hex("FFE9A0", 150), blur: 12);
        foreach (var (i, place) in PlaceArt.AlongArch(80).Index()) Twig(canvas, place.X, place.Y, i * 47);
        foreach (var (i, place) in PlaceArt.AlongArch(29, outside: 38).Index()) canvas.Bulb(place.X, place.Y, 10, Baubles[i % 3]);
    }

    static void Twig(SKCanvas canvas, float x, float y, int turn)
    {
        // Needles go from long and dark to short and light, 42 down to about 24, so the light ones
        // lie on top. Dividing by 13, not 14, lets the last needle reach the full light colour.
        for (var needle = 0; needle < 14; needle++)
        {
            var tip = OnCircle(x, y, 42 - needle * 1.4f, turn + needle * 137);
            canvas.Straight(x, y, tip.X, tip.Y, 8, Hex("0F6A3A").Mix(Hex("6FE08A"), needle / 13f));
        }
    }

    static void Knitting(SKCanvas canvas, SKRect square, bool isOther)
    {
        canvas.Box(square, 0, isOther ? Colors("DCF0FF C6E2FA") : Colors("FFFFFF F4F4FA"));
        // White yarn would vanish on the white squares, so those get a bluish one.
        var yarn = isOther ? White.WithAlpha(130) : Hex("C6D8EE", 100);
        for (var x = square.Left + 15; x < square.Right; x += 30)
        {
            for (var y = square.Top + 4; y < square.Bottom; y += 20)
            {
                // A stitch is a small V, 18 wide and 12 high; its path is released before the next
                // is made.
                using var stitch = Polyline(new(x - 9, y), new(x, y + 12), new(x + 9, y));
                canvas.ShapeLine(stitch, 5, yarn);
            }
        }
        // After the stitches, so that the seam lies over them.
        canvas.DashedBox(square, 0, 5, Hex("F2808A", 170));
    }
}
