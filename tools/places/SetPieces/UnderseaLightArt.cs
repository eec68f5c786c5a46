using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Light as it is below the waves: it falls in beams, and plays as a net on whatever it meets.</summary>
static class UnderseaLightArt
{
    /// <summary>A net of light on a level ground, or on the surface as seen from below. Its meshes grow from the far
    /// end to the near one; it fades out at both.</summary>
    public static void LightNet(this SKCanvas canvas, float far, float near, float mesh, SKColor color)
    {
        const float growth = 1.07f, fadingRows = 7;
        var rows = (int)(MathF.Log(1 + MathF.Abs(near - far) * (growth - 1) / (mesh * 0.45f)) / MathF.Log(growth)) + 1;
        for (var row = 0; row < rows; row++)
        {
            using var builder = new SKPathBuilder();
            var width = mesh * MathF.Pow(growth, row);
            var reach = (int)(Stage.CanvasWidth / 2 / width) + 2;
            for (var i = -reach; i <= reach; i++)
            {
                Link(builder, Knot(i, row), Knot(i + 1, row));
                if ((i + row) % 2 == 0) Link(builder, Knot(i, row), Knot(i, row + 1));
            }
            using var threads = builder.Detach();
            var light = color.Clear().Mix(color, MathF.Min(1, Math.Min(row + 1, rows - row) / fadingRows));
            canvas.ShapeLine(threads, width * 0.12f, light.Mix(light.Clear(), 0.66f));
            canvas.ShapeLine(threads, width * 0.04f, light);
        }

        SKPoint Knot(int i, int row)
        {
            var random = new Random(i * 71 + row * 1009);
            float width = mesh * MathF.Pow(growth, row), depth = (width - mesh) / (growth - 1) * 0.45f;
            return new(
                Stage.CanvasWidth / 2 + (i + random.Between(-0.34f, 0.34f)) * width,
                far + MathF.Sign(near - far) * (depth + (random.Between(-0.08f, 0.08f) + ((i + row) % 2 == 0 ? 0.15f : -0.15f)) * width));
        }

        static void Link(SKPathBuilder path, SKPoint from, SKPoint to)
        {
            path.MoveTo(from);
            path.QuadTo(new((from.X + to.X) / 2 + (to.Y - from.Y) * 0.2f, (from.Y + to.Y) / 2 + (to.X - from.X) * 0.06f), to);
        }
    }

    /// <summary>Beams that spread from the sun, given by their direction and width in degrees, one after the other clockwise.</summary>
    public static void SeaBeams(this SKCanvas canvas, SKPoint sun, float length, SKColor light, params (float Turn, float Width)[] beams)
    {
        SKColor[] across = [light.Clear(), .. beams.SelectMany(_ => (SKColor[])[light.Clear(), light, light, light.Clear()]), light.Clear()];
        float[] turns = [0, .. beams.SelectMany(beam => new[] { -0.7f, -0.2f, 0.2f, 0.7f }.Select(side => (beam.Turn + side * beam.Width) / 360)), 1];
        using SKShader spread = SKShader.CreateSweepGradient(sun, across, turns),
            fading = SKShader.CreateRadialGradient(sun, length, [White, White, White.Clear()], [0, 0.25f, 1], SKShaderTileMode.Clamp);
        using var paint = new SKPaint { BlendMode = SKBlendMode.Plus };
        paint.Shader = SKShader.CreateCompose(spread, fading, SKBlendMode.DstIn);
        canvas.DrawCircle(sun, length, paint);
    }

    /// <summary>What is drawn until the returned value is disposed lies far away: it takes the water's colour, by its alpha.</summary>
    public static SKAutoCanvasRestore ThroughWater(this SKCanvas canvas, SKColor water)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        using var paint = new SKPaint { ColorFilter = SKColorFilter.CreateBlendMode(water, SKBlendMode.SrcATop) };
        canvas.SaveLayer(paint);
        return restore;
    }

    /// <summary>What is drawn until the returned value is disposed lies below all beams.</summary>
    public static SKAutoCanvasRestore OutOfTheBeams(this SKCanvas canvas)
    {
        var restore = new SKAutoCanvasRestore(canvas);
        using var paint = new SKPaint { ColorFilter = ColorChange.Mute(0.9f, 0.66f, 0.62f, 0.9f) };
        canvas.SaveLayer(paint);
        return restore;
    }

    public static void AirBubble(this SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Glow(x, y, radius, White.WithAlpha(16), White.WithAlpha(50), White.WithAlpha(190));
        canvas.Oval(x - radius * 0.34f, y - radius * 0.38f, radius * 0.26f, radius * 0.18f, White.WithAlpha(235));
    }

    /// <summary>Somebody breathes at (x, y): bubbles that grow while they rise.</summary>
    public static void Breath(this SKCanvas canvas, float x, float y, float height, int count = 5)
    {
        for (var i = 0; i < count; i++)
        {
            var risen = (i + 0.5f) / count;
            canvas.AirBubble(x + MathF.Sin(i * 2.3f) * height * 0.09f, y - height * risen, 4 + height * 0.055f * risen);
        }
    }
}
