/*
 * Builds walls and pillars from single stones of uneven size and colour. StoneWall lays three rows
 * from the foot up and a row of cap stones; StonePillar lays four courses of two stones and a flat
 * top. Both pass their own Random to FieldStone, which draws from it too, so an added or removed
 * call changes the stones that follow.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class StoneWallArt
{
    static readonly SKColor Joint = Hex("B88C7C");

    /// <summary>A wall of field stones from one foot to the other; it sags a little between them, or its foot follows the ground.</summary>
    public static void StoneWall(
        this SKCanvas canvas, SKPoint from, SKPoint to, float height, float sag, SKColor stone, Func<float, float>? ground = null)
    {
        // The seed comes from the position, so the same wall looks the same each time it is drawn.
        var chance = new Random((int)(from.X + to.X));
        float FootAt(float x)
        {
            if (ground != null) return ground(x);
            var share = (x - from.X) / (to.X - from.X);
            // The added part is 0 at both feet and exactly sag in the middle, where 4 * 0.5 * 0.5
            // = 1. With a ground function, neither sag nor the feet's Y is used.
            return float.Lerp(from.Y, to.Y, share) + 4 * sag * share * (1 - share);
        }

        const int rows = 3;
        var rise = height * 0.8f / rows;
        for (var x = from.X; x < to.X; x += 20) canvas.Oval(x + 16, FootAt(x) + 5, 34, 12, Shadow.WithAlpha(36), blur: 6);
        for (var row = 0; row < rows; row++)
        {
            for (var x = from.X; x < to.X;)
            {
                // A stone is 1.2 to 2.2 times as wide as it is high, but the last one is cut to
                // end at most 4 past the wall.
                var width = MathF.Min(rise * chance.Next(12, 23) / 10f, to.X - x + 4);
                canvas.FieldStone(Around(x + width / 2, FootAt(x + width / 2) - rise * (row + 0.5f), width + 1, rise + 2), stone, chance);
                x += width;
            }
        }
        var cap = rise * 2.6f;
        for (var x = from.X + cap / 2 - 4; x < to.X + cap / 2; x += cap)
            canvas.FieldStone(Around(x, FootAt(x) - height * 0.9f, cap + 2, height * 0.24f), stone.Lighter(0.25f), chance);
    }

    /// <summary>A pillar at the end of a wall, with a flat stone to stand on.</summary>
    public static void StonePillar(this SKCanvas canvas, float x, float y, float width, float height, SKColor stone)
    {
        var chance = new Random((int)x);
        canvas.Oval(x + width * 0.2f, y, width * 0.7f, 12, Shadow.WithAlpha(90), blur: 6);
        const int rows = 4;
        var rise = height * 0.86f / rows;
        for (var row = 0; row < rows; row++)
        {
            // The joint falls at 35 to 64 percent of the width, so it seldom lines up with the one
            // below.
            var split = width * chance.Next(35, 65) / 100f;
            var top = y - rise * (row + 1);
            canvas.FieldStone(new(x - width / 2, top, x - width / 2 + split, top + rise + 2), stone, chance);
            canvas.FieldStone(new(x - width / 2 + split, top, x + width / 2, top + rise + 2), stone.Mix(Joint, 0.2f), chance);
        }
        canvas.FieldStone(Around(x, y - height * 0.92f, width * 1.24f, height * 0.16f), stone.Lighter(0.3f), chance);
    }

    static void FieldStone(this SKCanvas canvas, SKRect box, SKColor stone, Random chance)
    {
        var own = stone.Mix(chance.Next(2) == 0 ? Hex("FFE9B8") : Hex("C78F86"), chance.Next(35) / 100f);
        // The joint colour fills the whole box, and the stone on top is 1.6 smaller on each side,
        // which leaves the seam.
        canvas.Box(box, 7, Joint);
        canvas.Box(box.Inset(1.6f), box.Height * 0.36f, own.Lighter(0.35f), own, own.Mix(Hex("8E5E62"), 0.32f));
    }
}
