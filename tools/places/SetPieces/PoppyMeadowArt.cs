using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A meadow that nobody mows before July.</summary>
static class PoppyMeadowArt
{
    static readonly SKColor Stalk = Hex("3C9A54");

    /// <summary>
    /// Poppies, daisies and cornflowers in drifts, from the horizon to below the picture, with grass between them.
    /// None grow where it is mown.
    /// </summary>
    /// <param name="calm">The more, the more plain grass lies between the drifts.</param>
    public static void PoppyMeadow(this SKCanvas canvas, float horizon, SKPath mown, SKColor grass, float calm = 0)
    {
        const int count = 2000;
        var chance = new Random(19);
        List<SKPoint> near = [];
        List<Action> blossoms = []; // few ones are seen whole
        for (var i = 0; i < count; i++)
        {
            var nearness = MathF.Pow(i / (float)count, 1.9f);
            float x = chance.Next(-20, 1100), y = float.Lerp(horizon, SceneFrame.Bottom + 60, nearness);
            if (mown.Contains(x, y + 4)) continue;
            var size = float.Lerp(9, 74, nearness) * chance.Between(0.75f, 1.2f);
            if (calm == 0 || i % 5 < 2 || size > 34) canvas.GrassTuft(x, y, size * 1.35f, grass.Mix(Hex("1C6E6A"), 0.5f * nearness), chance);
            if (i % (nearness < 0.3f ? 3 : 5) > 0) continue; // near ones are few: they are as large as a patient's head
            var drift = MathF.Sin(x / 150 + y / 90) + MathF.Sin(x / 67 - y / 140) + chance.Between(-0.5f, 0.5f);
            if (MathF.Abs(drift + 0.4f) < calm) continue;
            if (near.Any(other => SKPoint.Distance(other, new(x, y)) < size * 1.5f)) continue; // each head is seen whole
            if (size > 26) near.Add(new(x, y));
            var lean = drift > -0.1f ? chance.Next(-12, 13) : 0;
            if (calm > 0) blossoms.Add(Blossom);
            else Blossom();

            void Blossom()
            {
                if (drift > -0.1f) canvas.Poppy(x, y, size, lean);
                else canvas.MeadowDaisy(x, y, size, drift < -1 ? Hex("6C8CFF") : White);
            }
        }
        foreach (var draw in blossoms) draw();
    }

    /// <summary>Size is the width of its blossom; (x, y) is its foot.</summary>
    public static void Poppy(this SKCanvas canvas, float x, float y, float size, float lean)
    {
        using var place = canvas.At(x, y, lean, size / 100);
        using var stalk = Svg("M0 0Q14-70 0-150");
        canvas.ShapeLine(stalk, 7, Stalk);
        using var back = Svg("M-44-150Q-58-214-14-206Q0-216 16-206Q58-214 44-150Z");
        using var front = Svg("M-50-176Q-30-190-4-168Q26-194 50-176Q48-124 0-124Q-48-124-50-176Z");
        canvas.Shape(back, Colors("FF6A4E C8283E"));
        canvas.Oval(0, -174, 20, 11, Hex("4A1838"));
        canvas.Shape(front, Colors("FF9068 F5484A D8304A"));
    }

    static void MeadowDaisy(this SKCanvas canvas, float x, float y, float size, SKColor petals)
    {
        using var place = canvas.At(x, y, scale: size / 100);
        canvas.Straight(0, 0, 4, -130, 6, Stalk);
        for (var i = 0; i < 9; i++)
        {
            using var petal = canvas.At(4, -134, i * 40);
            canvas.Oval(0, -24, 9, 19, petals.Mix(Sunlight.Plum, i is > 2 and < 6 ? 0.16f : 0));
        }
        canvas.Disc(4, -134, 12, Colors("FFE56A F2A428"));
    }
}
