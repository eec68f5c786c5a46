/*
 * Paints a potted orange tree from the ground up, and lets its crown of leaves, fruit and blossoms
 * be drawn alone in any rectangle.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Oranges, with their leaves and blossoms.</summary>
static class OrangeTreeArt
{
    /// <summary>A round one in its pot, 390 high.</summary>
    public static void OrangeTree(this SKCanvas canvas, float x, float foot)
    {
        // The pot hides the trunk's lower end and the crown its upper one, so both must follow it.
        canvas.GroundShadow(x, foot, 90);
        canvas.Rod(x, foot - 90, x, foot - 200, 18, Hex("A8684C"));
        canvas.Across($"M{x - 74} {foot - 120}H{x + 74}L{x + 52} {foot - 8}Q{x} {foot + 14} {x - 52} {foot - 8}Z", "FFB088 E8704C B04848");
        canvas.Box(Around(x, foot - 120, 168, 34), 12, Hex("FFB890"), Hex("D0604C"));
        canvas.OrangeLeaves(Around(x, foot - 280, 230, 220));
    }

    public static void OrangeLeaves(this SKCanvas canvas, SKRect crown)
    {
        canvas.Leafage(crown, 32, Hex("2CA464"));
        for (var i = 1; i < 9; i++)
        {
            // Steps of 137.5 degrees with a square root for the radius spread the eight spots
            // evenly; the crown's left edge turns the pattern, so crowns in different places
            // differ.
            var spot = OnCircle(0, 0, MathF.Sqrt(i / 10f), i * 137.5f + crown.Left);
            float x = crown.MidX + spot.X * crown.Width * 0.44f, y = crown.MidY + spot.Y * crown.Height * 0.44f;
            if (i % 3 == 0) canvas.Blossom(x, y, 14, Hex("FFF8F0"));
            else canvas.Ball(x, y, 21, Hex("FFC850"), Hex("F0682C"));
        }
    }
}
