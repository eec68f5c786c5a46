using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Lavender and wisteria, as near as a picture's frame.</summary>
static class LavenderBankArt
{
    /// <summary>A spike of blossoms, 100 high: those in the shade, in half shade and in the light.</summary>
    static readonly SKPath[] Florets = GrowFlorets();

    /// <summary>Lavender before whoever looks, low in the middle and high at the sides, from its edge down to the lower end of the picture.</summary>
    /// <param name="height">Of a stalk with its blossoms.</param>
    /// <param name="florets">In three tones, from the shaded to the sunlit.</param>
    public static void LavenderBank(this SKCanvas canvas, float middle, float rise, float height, SKColor lit, SKColor deep, SKColor[] florets)
    {
        canvas.GrassBank(middle + height * 0.3f, rise, height * 0.8f, lit, deep);
        var chance = new Random((int)middle);
        for (var row = 0; middle - rise + row * height * 0.56f < SceneFrame.Bottom; row++)
            for (var x = -20f; x < 1110; x += height * chance.Between(0.14f, 0.5f))
            {
                var y = GrassBankArt.BankAt(x, middle, rise) + height * (0.5f + row * 0.56f + chance.Between(-0.16f, 0.16f));
                var shade = MathF.Min(row * 0.07f, 0.4f);
                canvas.LavenderSpike(x, y, height * chance.Between(0.75f, 1.15f), chance.Next(-11, 12), lit, [.. florets.Select(floret => floret.Mix(deep, shade))]);
            }
    }

    /// <summary>One stalk; (x, y) is its foot.</summary>
    public static void LavenderSpike(this SKCanvas canvas, float x, float y, float height, float turn, SKColor stalk, SKColor[] florets)
    {
        using var place = canvas.At(x, y, turn, height / 100);
        canvas.Straight(0, 10, 0, -50, 2.4f, stalk);
        for (var tone = 0; tone < 3; tone++) canvas.Shape(Florets[tone], florets[tone]);
    }

    static SKPath[] GrowFlorets()
    {
        var chance = new Random(7);
        SKPathBuilder[] tones = [new(), new(), new()];
        foreach (var up in (float[])[-2, 0, 0.8f, 1.7f, 2.6f, 3.5f, 4.4f, 5.3f, 6.2f, 7.1f, 8, 8.8f, 9.5f]) // the lowest whorl stands apart
        {
            var (y, half) = (-36 - up * 6.2f, up < 0 ? 3.4f : 5.6f * MathF.Sqrt(MathF.Sin(0.5f + up * 0.26f)));
            foreach (var side in (float[])[-1, 1, -0.4f, 0.5f])
                tones[side > 0.7f ? 0 : side < 0 ? 2 : 1].AddOval(Around(side * half, y + chance.Between(-1.8f, 1.8f), 3 + half * 0.75f, 4 + half * 0.6f));
        }
        return [.. tones.Select(tone => tone.Detach())];
    }

    /// <summary>A cluster of wisteria that hangs from (x, y).</summary>
    public static void Wisteria(this SKCanvas canvas, float x, float y, float length, SKColor color, float sway = 0)
    {
        var chance = new Random((int)(x + y + length));
        using var petal = Svg("M0 4C-10-4-12-16-3-19Q0-14 3-19C12-16 10-4 0 4Z");
        canvas.Oval(x + sway * 0.5f + 6, y + length * 0.4f, length * 0.16f, length * 0.38f, Sunlight.Plum.WithAlpha(70), blur: length * 0.05f);
        var count = (int)(length * 0.5f);
        for (var i = count; i > 0; i--)
        {
            var down = i / (float)count;
            var half = length * 0.19f * MathF.Sqrt(1 - down) * MathF.Min(1, 0.4f + down * 4);
            float side = chance.Between(-1, 1), size = length * (0.0042f - 0.0024f * down);
            using var place = canvas.At(x + side * half + sway * down * down, y + length * down, side * -40 + chance.Next(-30, 30), size);
            var tone = color.Mix(Hex("4C2C9C"), 0.34f * down + 0.2f * MathF.Max(0, side));
            canvas.Shape(petal, tone.Lighter(0.45f), tone);
        }
    }
}
