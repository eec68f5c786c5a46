/*
 * Paints a medicine cupboard, stocked or bare, from the legs and the shaded side to the front, the
 * two glass doors, the drawer and the top. Shelves fills one door and calls Bottle for what stands
 * on its boards. Without stock the glass goes dark, the boards stay empty and a cobweb hangs in
 * the corner of the left door.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class MedicineCupboardArt
{
    static readonly SKColor Lacquer = Hex("F7E9DC");
    static readonly SKColor[] Potions = Colors("FF6F7E FFC23E 4FC8E8 9A7CF0 5FCB7A");

    /// <summary>A cupboard with two glass doors, 200 wide and 232 high. The origin is the middle of its foot.</summary>
    public static void MedicineCupboard(this SKCanvas canvas, bool isStocked)
    {
        canvas.GroundShadow(0, -2, 86);
        canvas.Sunlit(new(-90, -234, 112, 4), !isStocked, () =>
        {
            // The legs reach up to -18 and the body down to -12, so the body, painted later,
            // covers the joint.
            foreach (var x in new[] { -66, 66 }) canvas.Box(Around(x, -8, 18, 20), 5, Colors("C98A6A 7A4A5A"));
            canvas.Soft("M76-206L100-222V-30L76-12Z", Lacquer.Mix(Sunlight.Plum, 0.34f), 4); // its side, in the shade
            canvas.Box(new(-80, -206, 80, -12), 10, Lacquer.Lighter(0.6f), Lacquer, Lacquer.Mix(Sunlight.Plum, 0.16f));
            foreach (var left in new[] { -70, 4 }) Shelves(canvas, new(left, -190, left + 66, -68), isStocked);
            canvas.Box(new(-70, -58, 70, -22), 6, Colors("55D2C4 2A9AA0"));
            canvas.Box(Around(0, -42, 34, 8), 4, Colors("FFF3A0 E09A2C"));
            canvas.Soft("M-88-206L-64-232H110L88-206Z", Lacquer.Lighter(0.5f), 4);
            canvas.Soft("M86-206L110-232V-222L86-194Z", Lacquer.Mix(Sunlight.Plum, 0.3f), 2);
            canvas.Box(new(-88, -208, 88, -194), 5, Colors("FFFFFF E8C8BC"));
        });
        if (!isStocked) canvas.Cobweb(-66, -186, 62);
    }

    static void Shelves(SKCanvas canvas, SKRect door, bool isStocked)
    {
        canvas.Box(door, 6, isStocked ? Colors("FFF2C0 FFD08A") : Colors("5E4A7A 8A6C94"));
        for (var shelf = 0; shelf < 3; shelf++)
        {
            // For a door from -190 to -68 the boards lie at -152, -112 and -72. The last one is 4
            // thick and ends exactly at the door's lower edge.
            var board = door.Top + 38 + shelf * 40;
            // An empty cupboard fails the condition at once. Bottles are 24, 28 or 32 high, which
            // fits the 36 between two boards. The colour index gives 0, 2, 4 on the first shelf
            // and 3, 0, 2 on the second, so neighbours differ.
            for (var i = 0; i < 3 && isStocked; i++)
                Bottle(canvas, door.Left + 14 + i * 19, board, 24 + (i + shelf) % 3 * 4, Potions[(i * 2 + shelf * 3) % Potions.Length]);
            canvas.Box(new(door.Left, board, door.Right, board + 4), 1, Colors("FFFFFF D0A08C"));
        }
        using var shine = Svg($"M{door.Left + 8} {door.Bottom - 10}L{door.Right - 12} {door.Top + 8}");
        canvas.ShapeLine(shine, 9, White.WithAlpha(60));
        canvas.BoxLine(door, 6, 5, Lacquer.Lighter(0.5f));
    }

    static void Bottle(SKCanvas canvas, float x, float foot, float height, SKColor color)
    {
        // The neck goes first. The body starts at 0.72 of the height and covers the rest of it.
        canvas.Box(new(x - 3, foot - height, x + 3, foot - 8), 2, Hex("C98A5C"));
        canvas.Box(new(x - 8, foot - height * 0.72f, x + 8, foot), 5, color.Lighter(0.4f), color, color.Mix(Shadow, 0.2f));
        canvas.Box(new(x - 5, foot - 12, x + 5, foot - 5), 1, White.WithAlpha(210));
    }
}
