/*
 * Draws the gondola downwards from the rope, with the origin at the point where it hangs. The egg
 * outline both fills the cabin and clips what is painted in it, so panes, riders and posts may run
 * past the edge. A busy cabin gets bright panes and its two riders, an idle one dark panes only.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

static class EggGondolaArt
{
    static readonly SKColor Steel = Hex("6A6AA8");

    /// <summary>A round cabin with large panes, 170 wide and 215 high; it hangs on the rope at (x, y). A fox and an owl ride in it.</summary>
    public static void EggGondola(this SKCanvas canvas, float x, float y, SKColor paint, bool isBusy = false)
    {
        using var place = canvas.At(x, y);
        using (var hanger = Svg("M0 2V20Q30 30 24 66")) canvas.Rod(hanger, 9, Steel);
        canvas.Box(Around(0, 0, 54, 13), 6, Steel.Lighter(0.5f), Steel);
        using var egg = Svg("M0 52C58 52 84 88 84 132C84 184 50 212 0 212C-50 212-84 184-84 132C-84 88-58 52 0 52Z");
        canvas.Body(egg, paint);
        using (canvas.Inside(egg))
        {
            canvas.Outline("M-90 84H90V156Q0 172-90 156Z", isBusy ? Colors("E8FCFF A4E4FF 62B4F0") : Colors("7A84BC 4A4C90"));
            if (isBusy)
            {
                using (canvas.At(-41, 132, scale: 0.46f)) canvas.FoxHead();
                using (canvas.At(41, 176, scale: 0.62f)) canvas.LearnedOwl(Hex("B07040"));
            }
            // Must follow the riders, as it hides whatever of them reaches below the panes. Its
            // upper edge repeats the lower curve of the panes, so the two meet without a gap.
            canvas.Outline("M-90 156Q0 172 90 156V220H-90Z", paint.Lighter(0.2f), paint, paint.Mix(Shadow, 0.3f));
            // The outer posts stand on the widest part of the egg, where the clip cuts away their
            // outer halves.
            foreach (var post in (int[])[-84, 0, 84]) canvas.Straight(post, 80, post, 166, 9, paint.Lighter(0.15f));
            foreach (var glare in (int[])[-70, 62]) canvas.Curve($"M{glare - 4} 122L{glare + 10} 94", 8, White.WithAlpha(120));
        }
        canvas.Curve("M-80 160Q0 177 80 160", 7, Hex("FFF6E4"));
        canvas.Oval(-34, 68, 24, 7, White.WithAlpha(170), blur: 4);
    }
}
