using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What every shore has: the open sea, sand, and boats.</summary>
static class SeasideArt
{
    /// <summary>Water from its horizon down to the player, with swells that lie across it and grow with their nearness.</summary>
    public static void OpenWater(this SKCanvas canvas, float horizon, SKColor[] colors, SKColor crest)
    {
        var top = horizon - 3; // over the sky's edge: a pixel that each covered in part would be a dark line
        using (var water = Strokes.Fill(horizon, SceneFrame.Bottom, colors)) canvas.DrawRect(0, top, Stage.CanvasWidth, SceneFrame.Bottom - top, water);
        var chance = new Random((int)horizon);
        const int swells = 230;
        for (var i = 0; i < swells; i++)
        {
            var nearness = i / (float)swells;
            float x = chance.Next(-60, 1140), y = horizon + 5 + (SceneFrame.Bottom - horizon) * nearness * nearness, half = 12 + nearness * chance.Next(50, 190);
            using var wave = Svg($"M{x - half} {y}Q{x} {y - 3 - half * 0.07f} {x + half} {y}Q{x} {y + half * 0.02f} {x - half} {y}Z");
            canvas.Shape(wave, crest.WithAlpha((byte)(crest.Alpha * chance.Between(0.3f, 1))));
        }
    }

    /// <summary>A small boat with two sails, 90 wide, on the water at (x, y).</summary>
    public static void Dinghy(this SKCanvas canvas, float x, float y, float size, SKColor sail)
    {
        using var place = canvas.At(x, y, 3, size);
        canvas.Oval(4, 8, 44, 7, Hex("0D6E9E", 110), blur: 4);
        using SKPath main = Svg("M-4-92Q-42-50-40-14H-4Z"), jib = Svg("M4-86Q40-40 36-14H4Z"), hull = Svg("M-44-10H46Q36 10 22 10H-26Q-40 8-44-10Z");
        canvas.Shape(main, sail.Lighter(0.4f), sail);
        canvas.Shape(jib, White, Hex("FFE2C8"));
        canvas.Shape(hull, White, Hex("F0B890"));
    }

    /// <summary>Wind and feet have left soft heaps and hollows on the sand below this height.</summary>
    public static void SandHollows(this SKCanvas canvas, float top, SKColor lit, SKColor shaded)
    {
        var chance = new Random((int)top);
        for (var y = top; y < SceneFrame.Bottom; y += 26)
        {
            float x = chance.Next(-100, 1180), half = 60 + (y - top) * 0.2f + chance.Next(60);
            canvas.Oval(x + half * 0.3f, y + half * 0.24f, half, half * 0.17f, shaded.WithAlpha(44), blur: 15);
            canvas.Oval(x, y, half, half * 0.18f, lit.WithAlpha(84), blur: 15);
        }
    }
}
