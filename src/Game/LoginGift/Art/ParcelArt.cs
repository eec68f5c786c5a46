/*
 * Registers a closed and an open picture for each of the seven days, which DaySlot picks by key.
 * Parcel composes both from the same pieces: Wrapped papers the box as well as the lid, Bow ties
 * the closed one, and Tissue fills the open one. Coordinates start at the picture's centre with y
 * pointing down, and each piece hides the lower part of what was painted before it, so the order
 * of calls matters.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.LoginGift;

/// <summary>The seven parcels, each in its own paper: "Parcel[3]", and "Parcel[3_Open]" once it is taken.</summary>
static class ParcelArt
{
    public const float Height = 290;

    const float Width = 236, BoxHeight = 186;

    /// <summary>
    /// The position is the day minus one, so reordering the entries changes which day gets which
    /// paper.
    /// </summary>
    static readonly Paper[] Papers =
    [
        new(Skin.Pink, Skin.Ivory, (canvas, ink) => canvas.Disc(0, 0, 10, ink)),
        new(Skin.Blue, Skin.Yellow, (canvas, ink) => canvas.Straight(-23, 23, 23, -23, 12, ink)),
        new(Skin.Green, Skin.Red, (canvas, ink) => Print(canvas, "M0 12C-26-6-8-20 0-6C8-20 26-6 0 12Z", ink)),
        new(Skin.Violet, Skin.Yellow, (canvas, ink) => canvas.Shape(Star(0, 0, 15, 0.5f), ink)),
        new(Skin.Red, Skin.Ivory, (canvas, ink) => Print(canvas, "M0-20L16 0L0 20L-16 0Z", ink)),
        new(Skin.Ivory, Skin.Blue, (canvas, _) => canvas.OvalLine(0, 0, 11, 11, 5, Skin.Blue.Top)),
        new(Skin.Yellow, Skin.Violet, (canvas, ink) => Print(canvas, "M0-18Q3-3 18 0Q3 3 0 18Q-3 3-18 0Q-3-3 0-18Z", ink)),
    ];

    /// <summary>
    /// The last day's parcel is twice as wide, 472 instead of 236, and has a shelf to itself in
    /// LoginGiftPanel.
    /// </summary>
    public static float WidthOf(int day) => day == GiftCycle.Days ? Width * 2 : Width;

    public static void Register()
    {
        foreach (var (i, paper) in Papers.Index())
        {
            var width = WidthOf(i + 1);
            Pictures.Add($"Parcel[{i + 1}]", width, Height, canvas => Parcel(canvas, paper, width, isOpen: false), margin: 50);
            Pictures.Add($"Parcel[{i + 1}_Open]", width, Height, canvas => Parcel(canvas, paper, width, isOpen: true), margin: 50);
        }
    }

    static void Parcel(SKCanvas canvas, Paper paper, float width, bool isOpen)
    {
        // The box fills the lower 186 of 290 units; the 104 above it are left for lid and bow.
        var box = new SKRect(-width / 2, Height / 2 - BoxHeight, width / 2, Height / 2);
        canvas.Oval(0, box.Bottom - 2, width * 0.56f, 12, Shadow.WithAlpha(140), blur: 6);
        if (isOpen)
        {
            // The lid leans behind the box. Its tilt is 12.7 for a single and 6.4 for the double
            // width, which lifts the ends of both about equally.
            using (canvas.At(14, box.Top - 34, 3000 / width)) Lid(canvas, paper, width);
            Tissue(canvas, box);
        }
        Wrapped(canvas, box, paper);
        if (isOpen) return;
        canvas.Box(new(box.Left, box.Top, box.Right, box.Top + 34), 0, Shadow.WithAlpha(120), Shadow.Clear());
        using var place = canvas.At(0, box.Top - 12);
        Lid(canvas, paper, width);
        Bow(canvas, paper.Band);
    }

    static void Lid(SKCanvas canvas, Paper paper, float width) => Wrapped(canvas, Around(0, 0, width + 24, 52), paper);

    static void Wrapped(SKCanvas canvas, SKRect box, Paper paper)
    {
        // The ribbon is painted around x = 0, so the box passed in must be centred there.
        canvas.Box(box, 16, paper.Skin.Rim);
        using var inside = canvas.Inside(box.Inset(5), 12);
        canvas.Box(box, 0, paper.Skin.Top, paper.Skin.Bottom);
        // Odd rows shift by half a step. The pattern runs past the edges and the clip trims it: a
        // lid 52 high gets two rows, a box 186 high gets five.
        for (var row = 0; row * 46 < box.Height + 23; row++)
        {
            for (var x = box.Left + row % 2 * 23; x < box.Right + 23; x += 46)
            {
                using var place = canvas.At(x, box.Top + 22 + row * 46);
                paper.Pattern(canvas, White.WithAlpha(140));
            }
        }
        canvas.Box(new(-27, box.Top, 27, box.Bottom), 0, paper.Band.Rim);
        canvas.Box(new(-23, box.Top, 23, box.Bottom), 0, paper.Band.Top, paper.Band.Bottom);
        canvas.Box(new(box.Right - 26, box.Top, box.Right, box.Bottom), 0, paper.Skin.Rim.WithAlpha(50));
        canvas.Straight(box.Left + 16, box.Top + 10, box.Right - 16, box.Top + 10, 4, White.WithAlpha(150));
    }

    static void Bow(SKCanvas canvas, Skin band)
    {
        using var loops = Svg("M0-28C-30-96-100-84-76-40C-62-20-22-24 0-28C22-24 62-20 76-40C100-84 30-96 0-28Z");
        canvas.ShapeLine(loops, 9, band.Rim);
        canvas.Shape(loops, band.Top, band.Bottom);
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 38, -42, 20, 7, band.Rim.WithAlpha(120));
        canvas.Disc(0, -34, 21, band.Rim);
        canvas.Disc(0, -34, 16, band.Top, band.Bottom);
    }

    static void Tissue(SKCanvas canvas, SKRect box)
    {
        // Tips lean outwards from the middle; a single parcel gets five.
        for (var x = box.Left + 30; x < box.Right - 20; x += 44)
        {
            using var place = canvas.At(x, box.Top, x * 0.1f);
            using var tip = Svg("M-26 20L-4-34L26 20Z");
            canvas.RoundedShape(tip, 8, White, Hex("F2C8E0"));
        }
    }

    static void Print(SKCanvas canvas, string outline, SKColor ink)
    {
        using var path = Svg(outline);
        canvas.Shape(path, ink);
    }

    /// <summary>
    /// Pattern draws one motif around the origin; Wrapped moves the canvas for each repeat.
    /// </summary>
    sealed record Paper(Skin Skin, Skin Band, Action<SKCanvas, SKColor> Pattern);
}
