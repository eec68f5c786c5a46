/*
 * Draws an octopus lounging in a swimming ring. The layers make him sit inside it: water and the
 * far half of the ring, then his head, then the near half over it. The arms come last, so they
 * cross the ring and lie over the things they hold.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Court is closed: its judge has eight arms, and nothing to do with any of them.</summary>
static class OttoOnHolidayArt
{
    static readonly SKColor Water = Hex("5FE0DC"), Night = Hex("0E2250");

    /// <summary>His swimming ring lies at (x, y).</summary>
    public static void OttoOnHoliday(this SKCanvas canvas, float x, float y, float width)
    {
        // The drawing is laid out 300 wide, so a width of 150 halves everything in it.
        using var place = canvas.At(x, y, scale: width / 300);
        canvas.Oval(8, -2, 150, 18, Night.WithAlpha(110), blur: 9);
        canvas.Oval(0, -46, 96, 26, Water.Mix(Night, 0.6f));
        HalfARing(canvas, isNear: false);
        using (canvas.At(0, 30))
        {
            canvas.OttosHead(isOnHoliday: true);
            canvas.Thing("sunglasses", 0, -232, 104);
        }
        HalfARing(canvas, isNear: true);
        canvas.Thing("tropical-drink", -104, -160, 108, turn: -8);
        canvas.Thing("folding-hand-fan", 132, -152, 108, turn: 4);
        foreach (var way in (string[])
            ["M-44-74C-92-46-134-62-136-104Q-136-134-108-134Q-90-134-84-142", "M44-74C92-46 152-66 158-104Q158-126 128-122", "M-28-64C-50-44-66-40-68-6", "M28-64C50-44 66-40 70-6"])
        {
            using var arm = Svg(way);
            canvas.OttosArm(arm);
        }
    }

    static void HalfARing(SKCanvas canvas, bool isNear)
    {
        // The arc runs from left to right; a sweep of 0 takes it through the lower, near side and
        // 1 through the upper, far side.
        using var half = Svg($"M-108-50A108 30 0 0 {(isNear ? 0 : 1)} 108-50");
        canvas.BentRod(half, 50, Water);
        using var stripes = Strokes.Line(48, Hex("FFF8EA"));
        stripes.StrokeCap = SKStrokeCap.Butt;
        // Stripes of 30 with gaps of 40 start 12 into the pattern, so the first is only 18 long.
        // Flat caps keep them from growing into the gaps.
        stripes.PathEffect = SKPathEffect.CreateDash([30, 40], 12);
        canvas.DrawPath(half, stripes);
    }
}
