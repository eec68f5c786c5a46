/*
 * Paints the parts of a mossy lakeside: a bank with rocks, a stepped gravel way, flat stones and
 * grass at a plant's foot. The bank and the way start from SVG path text, which is measured to
 * find where rocks, steps and rims belong. Shapes are painted from the back to the front, shadows
 * before what casts them. Scattering uses fixed seeds or the caller's number, and the same
 * generator is handed on to the grass tufts, so the order of random draws decides the picture.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A garden of moss and stone beside a lake.</summary>
static class MossGardenArt
{
    public static readonly SKColor Moss = Hex("8CC46A"), DeepMoss = Hex("3E8E78");

    static readonly SKColor Plum = ShrineBuildings.Plum;

    /// <summary>Mossy land with rocks where it meets the lake.</summary>
    public static void MossGardenBank(this SKCanvas canvas, string outline)
    {
        using var bank = Svg(outline);
        using (canvas.At(0, 22)) canvas.ShapeLine(bank, 12, Hex("17587A", 110), blur: 8);
        using (canvas.At(0, 12)) canvas.Shape(bank, Hex("7A5A78"));
        canvas.Shape(bank, Hex("E8DC94"), Moss, DeepMoss);
        MossLight(canvas, bank);
        var chance = new Random(4);
        using var edge = new SKPathMeasure(bank);
        // Walks along the outline in uneven strides and sets rocks only where it lies between 800
        // and 1200 down the picture. Rocks grow with y as they come nearer: at 1000 they are 24 to
        // 39, or twice that.
        for (var way = 0f; way < edge.Length; way += chance.Next(16, 110))
        {
            edge.GetPosition(way, out var spot);
            if (spot.Y > 800 && spot.Y < 1200) canvas.MossGardenRock(spot.X, spot.Y, chance.Next(24, 40) * spot.Y / 1000 * chance.Next(1, 3));
        }
    }

    /// <summary>Moss grows in cushions, and the low sun touches each.</summary>
    static void MossLight(SKCanvas canvas, SKPath ground)
    {
        using var inside = canvas.Inside(ground);
        var chance = new Random(6);
        for (var i = 0; i < 90; i++)
        {
            // The 90 cushions go down in steps of 4, from 20 to 376 below the bank's top; what
            // falls outside the bank is clipped.
            float x = chance.Next(1080), y = ground.Bounds.Top + 20 + i * 4, half = chance.Next(30, 80);
            canvas.Oval(x + 8, y + 9, half, half * 0.24f, Hex("2C7468", 60), blur: 5);
            canvas.Oval(x, y, half * 0.9f, half * 0.18f, Hex("F4EE9C", 80), blur: 6);
            if (i % 3 == 0) canvas.GrassTuft(x, y, 16, Hex("5CA868"), chance);
        }
    }

    public static void MossGardenRock(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Oval(x + size * 0.08f, y + size * 0.2f, size * 0.6f, size * 0.14f, Plum.WithAlpha(150), blur: size * 0.06f);
        using var place = canvas.At(x, y, scale: size / 100);
        // Rocks at an even x are mirrored, so that neighbours look less alike. The shadow is drawn
        // before this and stays on the right.
        if ((int)x % 2 == 0) canvas.Scale(-1, 1);
        canvas.Body("M-58 18Q-64-8-42-28Q-14-58 16-46Q34-40 44-20Q62-8 58 18Q0 34-58 18Z", Hex("A08CB8"));
        canvas.Body("M10 26Q2-4 20-18Q40-24 46-16Q62-6 58 18Q36 26 10 26Z", Hex("7E6A9E"));
        canvas.Body("M-48-22Q-14-58 16-46Q32-40 40-26Q26-18 14-28Q4-10-10-24Q-22-2-34-16Q-46-8-48-22Z", Moss);
    }

    /// <summary>A way of gravel that winds up a mossy slope, with a low step wherever it gets steeper. Both ends are the middle of the way.</summary>
    public static void ShrineWay(this SKCanvas canvas, string middle, float farWidth, float nearWidth)
    {
        // The path must begin at its far end: steps and edge stones grow with the share of the way
        // covered.
        using var line = Svg(middle);
        using var measure = new SKPathMeasure(line);
        const int parts = 60;
        var rims = Enumerable.Range(0, parts + 1).Select(i => Rim(i / (float)parts)).ToArray();
        // One rim runs forwards and the other back, so the outline closes without crossing itself.
        using var way = Polygon([.. rims.Select(rim => rim.Left), .. rims.Select(rim => rim.Right).Reverse()]);
        using (canvas.At(3, 5)) canvas.ShapeLine(way, 12, Hex("2C6858", 130), blur: 5);
        canvas.Shape(way, Hex("FFEFD6"), Hex("F2D6C4"), Hex("DDB8BC"));
        var chance = new Random(7);
        using (canvas.Inside(way))
        {
            canvas.ShapeLine(way, 12, Plum.WithAlpha(70), blur: 5);
            // Steps follow the length covered, not the slope, and their gaps widen towards the
            // player: 0.07 is followed by about 0.157.
            for (var share = 0.07f; share < 0.97f; share += 0.085f + 0.035f * share)
            {
                var (left, right) = Rim(share);
                var riser = 4 + 7 * share;
                using var front = Svg($"M{left.X - 4} {left.Y}Q{(left.X + right.X) / 2} {(left.Y + right.Y) / 2 + riser * 0.9f} {right.X + 4} {right.Y}");
                // From here on the shadow, the riser and the bright edge are laid over each other,
                // each higher than the last.
                using (canvas.At(0, riser * 1.4f)) canvas.ShapeLine(front, riser * 1.3f, Plum.WithAlpha(80), blur: 3);
                using (canvas.At(0, riser * 0.5f)) canvas.ShapeLine(front, riser, Hex("A07C98"));
                canvas.ShapeLine(front, riser * 0.5f, Hex("FFF8EA"));
            }
        }
        // Odd places only, which leaves both ends of the way free of stones and grass.
        for (var i = 1; i < parts; i += 2)
        {
            foreach (var spot in new[] { rims[i].Left, rims[i].Right })
            {
                var size = (7 + 9f * i / parts) * chance.Between(0.8f, 1.3f);
                if (chance.Next(3) == 0) canvas.GrassTuft(spot.X, spot.Y + size * 0.3f, size * 1.3f, Hex("5CA868"), chance);
                else canvas.Ball(spot.X, spot.Y, size * 0.55f, Hex("D8C4D4"), Hex("8A6E9A"));
            }
        }

        (SKPoint Left, SKPoint Right) Rim(float share)
        {
            measure.GetPosition(measure.Length * share, out var spot);
            // Width depends on how far down the point lies, not on the way covered: from 40 to
            // 200, the middle height gives 120. Rims are set off sideways only, whichever way the
            // path bends.
            var half = float.Lerp(farWidth, nearWidth, spot.Y < line.Bounds.Top ? 0 : (spot.Y - line.Bounds.Top) / line.Bounds.Height) / 2;
            return (new(spot.X - half, spot.Y), new(spot.X + half, spot.Y));
        }
    }

    /// <summary>Flat stones to walk on, each with its width.</summary>
    public static void MossGardenStones(this SKCanvas canvas, params (int X, int Y, int Size)[] stones)
    {
        foreach (var (x, y, size) in stones)
        {
            // Shadow, side and top; the 4 between the last two is the stone's thickness.
            canvas.Oval(x + 5, y + 8, size * 0.52f, size * 0.2f, Plum.WithAlpha(150), blur: 3);
            canvas.Oval(x, y + 4, size * 0.5f, size * 0.19f, Hex("9C7C98"));
            canvas.Oval(x, y, size * 0.5f, size * 0.18f, Hex("F0D8D0"));
        }
    }

    /// <summary>Grass around the foot of what grows at the origin.</summary>
    public static void RootedInMoss(this SKCanvas canvas, int half)
    {
        var chance = new Random(half);
        // Strides of 9 begin at the left end and may stop short of the right: a half of 40 puts
        // the last tuft at 32.
        for (var x = -half; x <= half; x += 9) canvas.GrassTuft(x, 6 + chance.Next(5), 22, Hex("62AE66"), chance);
    }
}
