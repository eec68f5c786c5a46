using static Velmora.Game.Art.Outlines;

namespace Velmora.Places;

/// <summary>The opening of a cave. Seed shuffles its stalactites.</summary>
record Vault(float Middle, float Top, float HalfWidth, int Seed)
{
    /// <summary>Where the rock ends and the air begins.</summary>
    public float At(float x) =>
        Top + 14 * MathF.Sin(x / 41 + Seed) + 9 * MathF.Sin(x / 17 + Seed * 2) + 700 * MathF.Pow((x - Middle) / HalfWidth, 4);
}

static class VaultArt
{
    /// <summary>All the rock around the opening. Edge is the light that reaches it from below.</summary>
    public static void Rock(this SKCanvas canvas, Vault vault, SKColor top, SKColor bottom, SKColor edge)
    {
        Stalactites(canvas, vault, top.Mix(bottom, 0.3f), edge);
        // it runs past the screen on all sides, or the light would show as a frame
        var end = Enumerable.Range(-10, 201).Select(i => new SKPoint(i * 6, MathF.Min(vault.At(i * 6), SceneFrame.Bottom)));
        using var rock = Polygon([new(-60, SceneFrame.Top - 60), .. end, new(1140, SceneFrame.Top - 60)]);
        using (var paint = Strokes.Fill(vault.Top - 200, vault.Top + 700, top, bottom)) canvas.DrawPath(rock, paint);
        using var inside = canvas.Inside(rock);
        canvas.ShapeLine(rock, 60, edge.WithAlpha(60), blur: 22);
    }

    static void Stalactites(SKCanvas canvas, Vault vault, SKColor rock, SKColor edge)
    {
        var random = new Random(vault.Seed);
        using var whole = Svg("M-60-30Q-44 4-24 12Q-8 40 0 100Q10 40 24 12Q44 4 60-30Z");
        using var lit = Svg("M-20 10Q-10 40-2 84Q0 40-6 8Z");
        for (var x = vault.Middle - vault.HalfWidth; x < vault.Middle + vault.HalfWidth; x += random.Next(40, 120))
        {
            if (MathF.Abs(vault.At(x + 40) - vault.At(x - 40)) > 30) continue; // nothing hangs from a steep wall
            using var place = canvas.At(x, vault.At(x) - 6, scale: random.Next(50, 190) / 100f);
            canvas.Shape(whole, rock, rock.Mix(edge, 0.45f));
            canvas.Shape(lit, edge.Clear(), edge.WithAlpha(130));
        }
    }
}
