using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Tilda learns to write: with her tail, and with chalk as large as a log.</summary>
static class DragonAtSchoolArt
{
    static readonly SKColor Jade = Hex("3CB488"), Belly = Hex("FFD25E"), Fin = Hex("F0408C");

    /// <summary>A tail that lies on the ground, from its root to its tip; the values are half its thickness there.</summary>
    public static void TildasTail(this SKCanvas canvas, SKPath way, float root, float tip)
    {
        using var measure = new SKPathMeasure(way);
        using (var soft = new SKPaint { Color = White.WithAlpha(130), ImageFilter = SKImageFilter.CreateBlur(9, 9) })
            canvas.SaveLayer(soft);
        Coat(0.5f, 1, Shadow);
        canvas.Restore();
        for (var along = root; along < measure.Length * 0.9f; along += 1.05f * HalfAt(along)) SpineAt(along);
        const int coats = 24;
        for (var coat = 0; coat <= coats; coat++)
        {
            var share = coat / (float)coats;
            var scales = Jade.Mix(Hex("1C4480"), Math.Max(0, 0.5f - share)).Mix(Hex("D8FFB0"), Math.Max(0, 0.9f * share - 0.5f));
            Coat(-0.62f * share, 1 - 0.8f * share, coat < 3 ? Belly : scales);
        }
        for (var along = 40f; along < measure.Length * 0.8f; along += 0.8f * HalfAt(along))
        {
            measure.GetPosition(along, out var spot);
            var half = HalfAt(along);
            canvas.Oval(spot.X, spot.Y - half * 0.2f * (along % 3), half * 0.13f, half * 0.1f, Hex("D4FFC0", 130)); // freckles
        }

        float HalfAt(float along) => float.Lerp(root, tip, MathF.Pow(along / measure.Length, 0.8f));

        void Coat(float down, float share, SKColor color)
        {
            for (var along = 0f; along < measure.Length; along += 5)
            {
                measure.GetPosition(along, out var spot);
                var half = HalfAt(along);
                canvas.Disc(spot.X + half * 0.3f * down, spot.Y + half * down, half * share, color);
            }
        }

        void SpineAt(float along)
        {
            measure.GetPosition(along, out var spot);
            using var place = canvas.At(spot.X, spot.Y - HalfAt(along) * 0.7f, scale: HalfAt(along) / 100);
            canvas.Body("M-62 30Q-50-70 10-96Q40-98 42-60Q42-20 66 30Z", Fin);
        }
    }

    /// <summary>A stick of chalk between two points.</summary>
    public static void DragonChalk(this SKCanvas canvas, SKPoint from, SKPoint to, float width, SKColor? color = null)
    {
        var chalk = color ?? White;
        canvas.Straight(from.X + 4, from.Y + 16, to.X + 4, to.Y + 12, width, Shadow.WithAlpha(110));
        canvas.Straight(from.X, from.Y, to.X, to.Y, width, chalk.Mix(Hex("8868D0"), 0.5f));
        canvas.Straight(from.X - 1, from.Y - 4, to.X - 3, to.Y - 4, width * 0.76f, chalk);
    }

    /// <summary>Joined letters in chalk that nobody can read, but everybody admires. They shrink towards the horizon.</summary>
    public static void DragonHandwriting(this SKCanvas canvas, SKPath way, float horizon)
    {
        using var measure = new SKPathMeasure(way);
        using var dust = new SKPaint { Color = White.WithAlpha(215) };
        canvas.SaveLayer(dust);
        for (var (along, swing) = (0f, 0f); along < measure.Length;)
        {
            measure.GetPositionAndTangent(along, out var spot, out var ahead);
            var size = (spot.Y - horizon) / 700;
            var letter = (int)(swing / MathF.Tau) % 3 == 0 ? 170 : 92; // an l, then two e
            var flourish = Math.Clamp(MathF.Abs(ahead.X) * 8 - 6.4f, 0, 1); // no letters where the line turns
            float forward = 46 * size * flourish * MathF.Sin(swing), up = letter * size * flourish * (1 - MathF.Cos(swing)) / 2;
            var x = spot.X + ahead.X * forward;
            var y = spot.Y + 0.7f * (ahead.Y * forward - up); // it lies on the ground
            canvas.Disc(x, y, size * (6.4f + MathF.Sin(along * 0.09f)), Hex("F4F0FF"));
            swing += 0.035f;
            along += size * 0.62f;
        }
        canvas.Restore();
    }
}
