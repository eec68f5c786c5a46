/*
 * Draws the scenery of the Halloween board in code. Register hands the drawing methods to the
 * shared art helpers, together with the castle from PumpkinThings for the arch. Within each method
 * the order of calls is the order of layers, from back to front. Night uses scene coordinates with
 * Y growing downwards, and Banner is drawn around its own centre.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>Pumpkin Night as a place: a porch of lilac planks under a full moon and a string of lights.</summary>
static class PorchArt
{
    static readonly SKColor[] Sky = Colors("150A3E 3A1C7C 8A3FA8 F28A5A"), Lamps = Colors("FF9A2E B36BFF FFE14A 7BE05A");

    public static void Register(MergeLook look)
    {
        PropArt.AddPlace(look, Night, Banner);
        PlaceArt.AddCloth(look, 5, 5, Planks, "spider");
        PlaceArt.AddArch(look, Lights, canvas => canvas.Piece("jack-o-lantern", 10, 6, 96), PumpkinThings.HauntedCastle);
    }

    static void Night(SKCanvas canvas)
    {
        canvas.Backcloth(0, 620, Sky);
        canvas.Stars(new(0, SceneFrame.Top, 1080, 430), 90);
        Moon(canvas, 540, 470, 270);
        canvas.Hill(new(540, 22, 1), Hex("3A1C6E"), Hex("24104A"), edge: 4);
        // Half the size is taken off 570, so that trees of any size stand on one line: 130 is
        // centred at 505, 96 at 522.
        foreach (var (x, size) in new[] { (250, 130), (320, 96), (790, 110), (850, 140) })
            canvas.Thing("evergreen-tree", x, 570 - size / 2, size, filter: PlaceArt.Dyed("3A2078", lift: 0.1f));
        canvas.Thing("black-cat", 540, 528, 150);
        canvas.Thing("ghost", 720, 440, 76, turn: 12);

        // The floor comes after the hill and the trees and hides whatever reaches below 596.
        canvas.Box(new(0, 596, 1080, SceneFrame.Bottom), 0, Colors("7A52B4 4A2A84 2E1660"));
        for (var y = 596; y < SceneFrame.Bottom; y += 92)
        {
            canvas.Straight(0, y, 1080, y, 6, Hex("24104A", 170));
            canvas.Straight(0, y + 6, 1080, y + 6, 3, Hex("C9A4FF", 50));
            // The start of the joints depends on the row, so they don't line up: 212 in the row at
            // 596, 136 in the row at 688, and then every 360.
            for (var x = y * 7 % 360; x < 1080; x += 360) canvas.Straight(x, y, x, y + 92, 5, Hex("24104A", 140));
        }
        // Both lie 496 from the middle at 540. At a size of 170 they run past the edges of the
        // scene.
        foreach (var x in new[] { 44, 1036 })
        {
            canvas.Glow(x, 1850, 220, Hex("FF9A2E", 150), Hex("FF9A2E", 0));
            canvas.Thing("jack-o-lantern", x, 1850, 170, shadow: 8);
        }
    }

    static void Banner(SKCanvas canvas)
    {
        canvas.Box(Around(0, 0, 800, 380), 0, Sky);
        canvas.Stars(new(-400, -190, 400, 60), 40);
        canvas.Thing("bat", -280, -80, 150, turn: -16);
        canvas.Oval(0, 236, 560, 120, Hex("2A1256"));
        canvas.Thing("ghost", 280, -60, 130, turn: 12);
        // As with the trees, the size sets the height: every lantern stands on 180, just above the
        // banner's lower edge at 190.
        foreach (var (x, size) in new[] { (-320, 120), (-220, 80), (230, 90), (330, 120) })
            canvas.Thing("jack-o-lantern", x, 180 - size / 2, size);
    }

    static void Moon(SKCanvas canvas, float x, float y, float size)
    {
        canvas.Glow(x, y, size * 1.1f, Hex("FFE9A0", 220), Hex("FFC46E", 70), Hex("FFC46E", 0));
        canvas.Thing("full-moon", x, y, size);
        // Bats are placed and sized as shares of the moon, so they keep their places at any size.
        // For 270 the first is about 113 left, 43 up and 76 wide.
        foreach (var (right, down, turn) in new[] { (-0.42f, -0.16f, -20), (0.3f, -0.3f, 14) })
            canvas.Thing("bat", x + right * size, y + down * size, size * 0.28f, turn, filter: PlaceArt.Dyed("3A1A66", lift: 0));
    }

    static void Lights(SKCanvas canvas)
    {
        // The wide, blurred line goes first and the narrow ones over it, or it would veil them.
        canvas.ArchLine(54, Hex("FF9A2E", 110), blur: 14);
        canvas.ArchLine(20, Hex("B9480C"));
        canvas.ArchLine(11, Hex("FFB14A"));
        canvas.ArchLine(4, Hex("C9A4FF"), outside: 42);
        // Colours repeat every four bulbs. With 33 bulbs the last has index 32, so both ends of
        // the arch get the first colour.
        foreach (var (i, place) in PlaceArt.AlongArch(33, outside: 44).Index()) canvas.Bulb(place.X, place.Y, 9, Lamps[i % Lamps.Length]);
    }

    static void Planks(SKCanvas canvas, SKRect square, bool isOther)
    {
        canvas.Box(square, 0, Hex("9C7CCB"));
        // The inset of 2 leaves the darker fill showing as a seam around the square; isOther picks
        // the deeper of the two tints.
        canvas.Box(square.Inset(2), 10, isOther ? Colors("DCC8F7 CDB3F0") : Colors("F0E6FF E2D2FA"));
        for (var share = 1; share < 3; share++)
        {
            var y = square.Top + square.Height * share / 3;
            canvas.Straight(square.Left, y, square.Right, y, 2.5f, Hex("9C7CCB", 90));
        }
        // Even nails go left and odd ones right, and nail / 2 drops the remainder, giving heights
        // of 30, 90 and 150. These are fixed, so they sit in the middle of the three planks only
        // if the square is 180 high.
        for (var nail = 0; nail < 6; nail++)
            canvas.Disc(nail % 2 == 0 ? square.Left + 14 : square.Right - 14, square.Top + 30 + nail / 2 * 60, 3, Hex("9C7CCB", 150));
    }
}
