/*
 * Draws the still scene "GiftRoom", on which LoginGiftPanel lays its parcels. Register hands the
 * scenery a callback that paints from back to front: room, lamp glow, cupboard, then the objects
 * standing on and beside it. Cupboard splits its work between Compartment, which lights the space
 * above a shelf, and Board, which paints the planks over the seams. The heights in Shelves tie
 * picture and panel together: both read them, so parcels stay on their planks when a height
 * changes.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.LoginGift;

/// <summary>A cosy room, and in it the cupboard on whose shelves the parcels stand.</summary>
static class GiftRoomArt
{
    /// <summary>The upper sides of the shelves, from the top of the canvas.</summary>
    public static readonly float[] Shelves = [720, 1090, 1460];

    static readonly SKColor[] Wood = Colors("E9A862 B86E34");
    static readonly SKColor DarkWood = Hex("6E3A1C");

    public static void Register() => Scenes.Add("GiftRoom", canvas =>
    {
        canvas.DrawRoom(Hex("FF6F9E"), floor: 1400);
        canvas.Glow(540, 200, 560, LampLight.WithAlpha(190));
        Cupboard(canvas, new(48, 340, 1032, 1560));
        canvas.Stand("mantelpiece-clock", 110, 326, 150);
        canvas.Stand("black-cat", 962, 326, 150);
        canvas.Stand("teddy-bear", 176, Shelves[2] + 4, 180);
        canvas.Stand("potted-plant", 906, Shelves[2] + 4, 210);
        canvas.Stand("yarn", 66, 1900, 110);
        canvas.Stand("books", 1014, 1900, 110);
    });

    static void Cupboard(SKCanvas canvas, SKRect box)
    {
        canvas.Oval(540, box.Bottom + 40, 530, 34, Shadow.WithAlpha(130), blur: 14);
        foreach (var x in (float[])[box.Left + 70, box.Right - 70]) canvas.Box(Around(x, box.Bottom + 10, 70, 76), 24, Wood[1], DarkWood);
        canvas.BoxShadow(box, 30, 10, 18);
        canvas.Box(box, 30, DarkWood);
        canvas.Box(box.Inset(5), 26, Wood);
        // The panelled back ends at the lowest shelf; below it the front stays plain wood.
        var back = new SKRect(box.Left + 34, box.Top + 34, box.Right - 34, Shelves[2]);
        using (canvas.Inside(back, 12))
        {
            canvas.Box(back, 0, Colors("8E4A7E 5E2C66"));
            for (var x = back.Left; x < back.Right; x += 76) canvas.Box(new(x, back.Top, x + 38, back.Bottom), 0, White.WithAlpha(14));
            foreach (var shelf in Shelves) Compartment(canvas, back, shelf);
        }
        // Painted after the clip is released, since planks reach 12 units beyond the cupboard on
        // both sides.
        foreach (var shelf in Shelves) Board(canvas, new(box.Left - 12, shelf - 6, box.Right + 12, shelf + 52));
        Board(canvas, new(box.Left - 24, box.Top - 20, box.Right + 24, box.Top + 34));
    }

    /// <summary>Lit by a string of small lamps.</summary>
    static void Compartment(SKCanvas canvas, SKRect back, float shelf)
    {
        // Shelves are 370 apart and a plank reaches 52 below its shelf, so the next string of
        // lamps starts 4 units behind the plank above.
        var top = shelf - 322;
        canvas.Box(new(back.Left, top - 30, back.Right, top + 90), 0, Shadow.WithAlpha(150), Shadow.Clear());
        canvas.Box(new(back.Left, shelf - 190, back.Right, shelf), 0, LampLight.Clear(), Hex("FFB060", 110));
        var lamps = Colors("FFE27A FF9CC8 8FE8FF A6EE5A");
        for (var i = 0; i < 12; i++)
        {
            // Twelve steps of 76.4 make 916.8, just over the 916 between the side walls.
            var x = back.Left + 38 + i * 76.4f;
            // Invariant formatting keeps a decimal comma of the player's culture out of the path
            // text.
            using var cord = Svg(FormattableString.Invariant($"M{x - 38} {top}q38 44 76 0"));
            canvas.ShapeLine(cord, 3, Hex("FFE9C0", 170));
            canvas.Glow(x, top + 32, 40, lamps[i % 4].WithAlpha(150));
            canvas.Disc(x, top + 32, 10, White, lamps[i % 4]);
        }
    }

    static void Board(SKCanvas canvas, SKRect box)
    {
        canvas.BoxShadow(box, 16, 9, 6);
        canvas.Box(box, 16, DarkWood);
        canvas.Box(box.Inset(4), 13, Hex("FAC888"), Wood[0], Wood[1]);
        for (var i = 0; i < 7; i++)
        {
            // The lines of grain alternate between 20 and 31 units below the plank's upper edge.
            var grain = new SKPoint(box.Left + 30 + i * 140, box.Top + 20 + i * 11 % 22);
            canvas.Straight(grain.X, grain.Y, grain.X + 90, grain.Y, 3, DarkWood.WithAlpha(50));
        }
    }
}
