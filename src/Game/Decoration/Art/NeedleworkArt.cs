/*
 * Draws the sewn things of the story with plain shapes laid over one another: the hoop, a patch of
 * cloth, the seam between patches and the quilted background. Depth comes from order alone, as
 * each shape leaves only a rim of the one below in sight. Hoop builds on Weave and CrossStitch,
 * and Seam passes either of its paths to Thread. The methods keep no state, so a picture depends
 * only on the arguments.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Decoration;

/// <summary>Velmora was sewn: cloth, thread and the hoop that holds them.</summary>
static class NeedleworkArt
{
    /// <summary>Linen in a wooden ring with its brass screw, and a wreath of cross stitches.</summary>
    public static void Hoop(this SKCanvas canvas, float radius)
    {
        canvas.Oval(0, 18, radius + 6, radius + 6, Shadow.WithAlpha(140), blur: 18);
        canvas.Straight(-62, -radius - 30, 74, -radius - 30, 16, Hex("FFD77A"));
        canvas.Box(Around(80, -radius - 30, 26, 50), 9, Colors("FFF0A0 D9962C"));
        // Screw and clamps come before the wood, so the ring's discs cover the clamps' lower ends.
        foreach (var x in new[] { -30, 30 }) canvas.Box(Around(x, -radius - 18, 44, 76), 10, Colors("F2BE7C B4742F"));
        // Full discs of shrinking radius leave rings: a rim of 5, wood 23 wide, a groove of 4 and
        // an inner ring of 16 around the linen.
        canvas.Disc(0, 0, radius, Hex("7A4322"));
        canvas.Disc(0, 0, radius - 5, Colors("FBD9A0 D08C48"));
        canvas.Disc(0, 0, radius - 28, Hex("9A5A26"));
        canvas.Disc(0, 0, radius - 32, Colors("E0A462 F7CF96"));
        var linen = Around(0, 0, (radius - 48) * 2, (radius - 48) * 2);
        canvas.Disc(0, 0, linen.Width / 2, Colors("F3DFC0 FFFCF2 FFF1D6"));
        // The weave fills a square, so it is clipped to the round linen; the clip ends here,
        // before the stitches.
        using (canvas.Inside(linen, linen.Width / 2)) Weave(canvas, linen, 12, Bronze.WithAlpha(26));

        const int stitches = 40;
        SKColor[] threads = Colors("F3579F FFB224 2F8EF0 43BC4C");
        // 40 stitches share 4 colours evenly, so the wreath closes without two equal neighbours.
        // At a radius of 350 they sit 276 from the middle, on linen that reaches 302.
        for (var i = 0; i < stitches; i++)
        {
            var middle = OnCircle(0, 0, radius - 74, i * 360f / stitches);
            CrossStitch(canvas, middle.X, middle.Y, 10, threads[i % threads.Length], turn: i * 360f / stitches);
        }
    }

    /// <summary>A patch of checked cloth. One that is sewn on has gold stitches; a loose one frays.</summary>
    public static void Patch(this SKCanvas canvas, SKRect box, Skin cloth, bool isSewnOn)
    {
        const float radius = 34, check = 44;
        canvas.Box(box.Moved(0, 12), radius, Shadow.WithAlpha(110));
        canvas.Box(box, radius, cloth.Rim);
        canvas.Box(box.Inset(5), radius - 5, cloth.Top, cloth.Bottom);
        var stripes = box.Inset(8);
        // Stripes of 44 repeat every 88, and one that would pass the right edge is left out. In a
        // box from 0 to 400 they start at 30, 118, 206 and 294. Where they cross the bands below,
        // the white doubles and makes the checks.
        for (var x = stripes.Left + check / 2; x < stripes.Right - check; x += check * 2)
            canvas.Box(new(x, stripes.Top, x + check, stripes.Bottom), 0, White.WithAlpha(46));
        for (var y = stripes.Top + check / 2; y < stripes.Bottom - check; y += check * 2)
            canvas.Box(new(stripes.Left, y, stripes.Right, y + check), 0, White.WithAlpha(46));
        canvas.DashedBox(box.Inset(18), radius - 14, 6, isSewnOn ? Hex("FFF3C0") : cloth.Rim.WithAlpha(110));
    }

    /// <summary>The thread from one patch up to the next, around (0, 0): a tight seam, or two loose ends.</summary>
    public static void Seam(this SKCanvas canvas, float width, bool isJoined)
    {
        if (isJoined)
        {
            // Nine stitches need 19 points, from -width / 2 to width / 2, alternating between 34
            // and -34. The loose ends further down are a fixed path that doesn't follow the width.
            const int stitches = 9;
            using var zigzag = Polyline([.. Enumerable.Range(0, stitches * 2 + 1)
                .Select(i => new SKPoint((i / (2f * stitches) - 0.5f) * width, i % 2 == 0 ? 34 : -34))]);
            Thread(canvas, zigzag);
            return;
        }
        using var ends = Svg("M-400 34C-380-20-340-30-330 0S-290 30-280-6M400-34C380 20 340 34 326 4S290-20 276 12");
        Thread(canvas, ends);
    }

    /// <summary>Plum velvet, quilted in diamonds.</summary>
    public static void Quilting(this SKCanvas canvas, SKRect box)
    {
        const float pitch = 150;
        canvas.Box(box, 0, Colors("7A3FC4 54279C 3B1C5A"));
        using var clip = canvas.Inside(box);
        // Each line runs as far sideways as the box is high, so the first must start one height to
        // the left to fill the corners. A box of 1000 by 800 takes 1800 / 150 = 12 pairs; the clip
        // cuts what sticks out.
        for (var x = box.Left - box.Height; x < box.Right; x += pitch)
        {
            canvas.Straight(x, box.Top, x + box.Height, box.Bottom, 4, GoldThread.WithAlpha(34));
            canvas.Straight(x, box.Bottom, x + box.Height, box.Top, 4, GoldThread.WithAlpha(34));
        }
    }

    static void Thread(SKCanvas canvas, SKPath path)
    {
        // Only the shadow is moved down; the two strokes after it share one path, which leaves a
        // bronze edge of 2.5 on each side of the gold.
        using (canvas.At(0, 4)) canvas.ShapeLine(path, 12, Shadow.WithAlpha(110));
        canvas.ShapeLine(path, 11, Bronze);
        canvas.ShapeLine(path, 6, GoldThread);
    }

    static void Weave(SKCanvas canvas, SKRect box, float pitch, SKColor color)
    {
        // The width bounds both directions, so the box has to be square to be covered.
        for (var step = 0f; step < box.Width; step += pitch)
        {
            canvas.Straight(box.Left + step, box.Top, box.Left + step, box.Bottom, 2, color);
            canvas.Straight(box.Left, box.Top + step, box.Right, box.Top + step, 2, color);
        }
    }

    static void CrossStitch(SKCanvas canvas, float x, float y, float reach, SKColor color, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Straight(-reach, -reach, reach, reach, 7, color.Darker(0.15f));
        canvas.Straight(-reach, reach, reach, -reach, 7, color);
    }
}
