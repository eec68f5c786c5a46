/*
 * Draws speech bubbles with an optional tail. The overload with a BubbleTail works out a tip and
 * hands it to the one with a point, which joins tail and rounded body into one path. Shadow, edge
 * and face are then painted from that path.
 */
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Where the tail of a speech bubble leaves it.</summary>
public enum BubbleTail { None, BottomLeft, Bottom, BottomRight, TopLeft, Top, TopRight }

static class BubbleArt
{
    public const float TailLength = 34;

    /// <summary>The tail points at what the bubble speaks of.</summary>
    public static void Bubble(this SKCanvas canvas, SKRect box, BubbleTail tail)
    {
        var side = tail switch
        {
            BubbleTail.BottomLeft or BubbleTail.TopLeft => -1,
            BubbleTail.BottomRight or BubbleTail.TopRight => 1,
            _ => 0,
        };
        // A box 400 wide puts the tip 122 from the middle; at 180 or less only 12 remain.
        var x = box.MidX + side * (MathF.Max(0, box.Width / 2 - 90) + 12);
        // The comparison relies on the enum's order: bottom tails stand before top ones.
        canvas.Bubble(box, tail switch
        {
            BubbleTail.None => null,
            <= BubbleTail.BottomRight => new SKPoint(x, box.Bottom + TailLength),
            _ => new SKPoint(x, box.Top - TailLength),
        });
    }

    /// <summary>With a tail to any point outside the box.</summary>
    public static void Bubble(this SKCanvas canvas, SKRect box, SKPoint? tip)
    {
        using var bubble = tip is { } point ? Outline(box, point) : Body(box);
        using (canvas.At(0, 8)) canvas.ShapeLine(bubble, 8, Shadow.WithAlpha(120), blur: 8);
        // The face covers the inner half of this line, leaving 5 outside.
        canvas.ShapeLine(bubble, 10, Velvet.Hard.Bottom);
        canvas.Shape(bubble, Hex("FFF8E8"));
    }

    static SKPath Outline(SKRect box, SKPoint tip)
    {
        // from where the tail leaves the edge it leans to its tip
        var isBeside = MathF.Max(box.Left - tip.X, tip.X - box.Right) > MathF.Max(box.Top - tip.Y, tip.Y - box.Bottom);
        // The root lies 8 inside the edge so that tail and body overlap.
        var root = isBeside
            ? new SKPoint(tip.X < box.Left ? box.Left + 8 : box.Right - 8, Root(tip.Y, box.Top, box.Bottom))
            : new SKPoint(Root(tip.X, box.Left, box.Right), tip.Y < box.Top ? box.Top + 8 : box.Bottom - 8);
        SKPoint along = isBeside ? new(0, 26) : new(26, 0);
        using var tail = Outlines.Polygon(root - along, tip, root + along);
        using var body = Body(box);
        // A union leaves no edge line where the tail meets the body.
        return body.Op(tail, SKPathOp.Union);
    }

    static float Root(float tip, float start, float end)
    {
        const float corner = 40;
        var middle = (start + end) / 2;
        // The root moves up to 24 from the tip towards the middle: on a side from 0 to 400, tip
        // 322 gives 298. It stays 40 from the ends; on a side shorter than 80 the start's margin
        // wins.
        return MathF.Max(start + corner, MathF.Min(end - corner, tip + Math.Clamp(middle - tip, -24, 24)));
    }

    static SKPath Body(SKRect box)
    {
        using var body = new SKPathBuilder();
        body.AddRoundRect(box, 34, 34);
        return body.Detach();
    }
}
