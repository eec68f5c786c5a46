/*
 * Draws a fir as a stack of tiers, all made from the same two static paths, which are kept for
 * reuse and must not be disposed of after a drawing. The tree is put together in a layer of its
 * own, so that one gradient can shade it as a whole before the layer is merged.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class Firs
{
    /// <summary>
    /// Must be at least 2, because the share of each tier is divided by Tiers - 1.
    /// </summary>
    const int Tiers = 5;

    /// <summary>One tier of branches, its tip at the top, 200 wide and 100 high, and the snow on it.</summary>
    static readonly SKPath Branches =
        Svg("M0-104Q30-44 94-12Q110 0 96 12Q78 20 62 7Q50 29 26 15Q8 33-8 17Q-28 31-42 13Q-60 27-74 7Q-92 18-102 6Q-108-4-92-14Q-30-46 0-104Z"),
        Snow = Svg("M0-108Q26-58 76-26Q64-10 50-24Q42-2 26-18Q14 4 0-16Q-14 0-26-16Q-42-2-54-20Q-72-4-88-16Q-30-50 0-108Z");

    /// <summary>A fir, with or without snow. Far ones take the colours of the distance.</summary>
    public static void Fir(this SKCanvas canvas, float x, float foot, float height, SKColor needles, SKColor? snow = null)
    {
        using var place = canvas.At(x, foot, scale: height / 100);
        canvas.Oval(5, 0, 28, 4, Shadow.WithAlpha(80), blur: 2);
        var whole = new SKRect(-38, -104, 38, 2);
        // The shadow on the ground is already drawn and stays out of the layer. The bounds must
        // hold the widest tier: 110 * 0.33 + 0.5 is about 37, within 38.
        canvas.SaveLayer(whole, null);
        canvas.Box(Around(0, -6, 8, 14), 2, Hex("7A4A4A"));
        // From the lowest up, so that each tier overlaps the one beneath. The middle one has a
        // share of 0.5 and sits at -42.
        for (var tier = 0; tier < Tiers; tier++)
        {
            var share = tier / (Tiers - 1f);
            using var branches = canvas.At(tier % 2 - 0.5f, float.Lerp(-10, -74, share));
            canvas.Scale(float.Lerp(0.33f, 0.14f, share), float.Lerp(0.34f, 0.26f, share));
            canvas.Shape(Branches, needles.Mix(Shadow, 0.3f), needles, needles.Lighter(0.22f));
            if (snow is { } lying) canvas.Shape(Snow, White, lying, lying.Mix(Hex("7A68DC"), 0.45f));
        }
        StandingArt.Over(canvas, whole, SKShader.CreateLinearGradient(
            new(-20, -40), new(28, -24), [Hex("FFC8D0", 36), Hex("5038A0", 0), Hex("2A1C90", 120)], SKShaderTileMode.Clamp));
        canvas.Restore();
    }
}
