using static Velmora.Game.Palette;

namespace Velmora.Game;

/// <summary>Where the tail of a speech bubble leaves it.</summary>
public enum BubbleTail { None, BottomLeft, Bottom, BottomRight, TopLeft, Top, TopRight }

static class BubbleArt
{
    const float TailLength = 34;

    /// <summary>The tail points at what the bubble speaks of.</summary>
    public static void Bubble(this SKCanvas canvas, SKRect box, BubbleTail tail)
    {
        using var bubble = Outline(box, tail);
        using (canvas.At(0, 8)) canvas.ShapeLine(bubble, 8, Shadow.WithAlpha(120), blur: 8);
        canvas.ShapeLine(bubble, 10, Velvet.Hard.Bottom);
        canvas.Shape(bubble, Hex("FFF8E8"));
    }

    static SKPath Outline(SKRect box, BubbleTail tail)
    {
        using var body = new SKPathBuilder();
        body.AddRoundRect(box, 34, 34);
        if (tail == BubbleTail.None) return body.Detach();

        var isBelow = tail <= BubbleTail.BottomRight;
        var side = tail switch
        {
            BubbleTail.BottomLeft or BubbleTail.TopLeft => -1,
            BubbleTail.BottomRight or BubbleTail.TopRight => 1,
            _ => 0,
        };
        var tipX = box.MidX + side * MathF.Max(0, box.Width / 2 - 90);
        float root = isBelow ? box.Bottom - 8 : box.Top + 8, tip = isBelow ? box.Bottom + TailLength : box.Top - TailLength;
        using var point = Outlines.Polygon(new(tipX - 26 - side * 12, root), new(tipX + side * 12, tip), new(tipX + 26 - side * 12, root));
        using var whole = body.Detach();
        return whole.Op(point, SKPathOp.Union);
    }
}
