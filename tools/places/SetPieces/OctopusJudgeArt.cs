/*
 * Paints an octopus in a wig behind a court bench, with gavels in his hands, and also the wig
 * alone on a stand. OctopusJudge sets position and scale once and then works from back to front:
 * raised arms, head, bench, and at last the arms that rest on the bench. Parts that come in pairs
 * are written once and mirrored by a side of -1 or 1. The head, arm, bench and gavel can also be
 * drawn without the rest, in whatever coordinates the canvas has by then.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A judge with eight hammers, and what he sits behind.</summary>
static class OctopusJudgeArt
{
    static readonly SKColor Skin = Hex("FF8A55"), Blush = Hex("F0457E"), Wood = Hex("A8546A"), Gold = Hex("FFC94A");

    /// <summary>The foot of his bench is at (x, y).</summary>
    public static void OctopusJudge(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 300);
        foreach (var side in (int[])[-1, 1])
        {
            RaisedArm(canvas, side, $"M{side * 30}-120C{side * 86}-120 {side * 70}-190 {side * 106}-236", 16);
            RaisedArm(canvas, side, $"M{side * 36}-112C{side * 110}-96 {side * 96}-160 {side * 148}-168", 34);
        }
        // The chin is at -96 and the monocle's chain ends at -112, while the ledge of the bench
        // spans -114 to -88. The bench therefore has to follow the head to hide both ends.
        canvas.OttosHead();
        canvas.JudgesBench();
        foreach (var side in (int[])[-1, 1])
        {
            using var arm = Svg($"M{side * 30}-112Q{side * 60}-142 {side * 74}-112T{side * 52}-70");
            canvas.OttosArm(arm);
            using (canvas.At(side * 50, -72, side * 24)) canvas.Gavel(46);
        }
    }

    static void RaisedArm(SKCanvas canvas, int side, string way, float turn)
    {
        using var arm = Svg(way);
        // The path ends in the hand, so a change to the end of the curve moves the gavel along
        // with it.
        var hand = arm.LastPoint;
        // The gavel comes before the arm, so that the tip of the arm closes over the handle.
        using (canvas.At(hand.X, hand.Y, side * turn)) canvas.Gavel(58);
        canvas.OttosArm(arm);
    }

    /// <summary>It grows thinner towards its end.</summary>
    public static void OttosArm(this SKCanvas canvas, SKPath way)
    {
        using var measure = new SKPathMeasure(way);
        // Three passes run along the whole arm: a dark one at full width, a lighter one, and a
        // thin highlight. One pass must be finished before the next begins, or the dark discs
        // further on would cover the highlight. A shift moves the disc up and to the left by that
        // share of its radius.
        foreach (var (shift, share, color) in ((float, float, SKColor)[])
            [(0, 1, Blush.Mix(Shadow, 0.22f)), (0.14f, 0.78f, Blush.Mix(Skin, 0.45f)), (0.34f, 0.24f, Hex("FFD0A8"))])
            for (var walked = 0f; walked < measure.Length; walked += 2.5f)
            {
                measure.GetPosition(walked, out var spot);
                // The radius shrinks from 16 at the shoulder to 8 at the tip; halfway it is 12,
                // and the highlight there has a radius of 12 * 0.24 = 2.88. A path without length
                // skips the loop, so nothing is divided by zero.
                var radius = 16 - 8 * walked / measure.Length;
                canvas.Disc(spot.X - radius * shift, spot.Y - radius * shift, radius * share, color);
            }
    }

    /// <summary>His chin is 100 above (0, 0). Away from the court he leaves the wig, the monocle and the frown at home.</summary>
    public static void OttosHead(this SKCanvas canvas, bool isOnHoliday = false)
    {
        using var head = Svg("M-54-96Q-48-130-66-158Q-92-276 0-280Q92-276 66-158Q48-130 54-96Z");
        canvas.Shape(head, Hex("FFC06A"), Skin, Blush);
        canvas.Glow(-24, -236, 60, Hex("FFF2C0", 170));
        if (isOnHoliday)
        {
            using var face = canvas.At(0, -180, scale: 1.5f);
            canvas.Features(new(Hex("8A5CE0")) { EyesApart = 17, EyeSize = 13, BrowWidth = 0, Smile = 12, MouthY = 24 });
            return;
        }
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 44, -152, 13, 9, Hex("FF5E8E", 150), blur: 3);
            canvas.Oval(side * 25, -180, 18, 21, White);
            canvas.Oval(side * 21, -176, 9, 12, Ink);
            canvas.Disc(side * 21 - 3, -181, 3.4f, White);
            canvas.Straight(side * 42, -210, side * 12, -199, 9, Hex("C2386A"));
        }
        using var mouth = Svg("M-14-142Q0-150 14-141");
        canvas.ShapeLine(mouth, 5, Hex("8E1F5A"));
        canvas.OvalLine(25, -179, 24, 26, 5, Gold);
        using var chain = Svg("M48-170Q66-140 50-112");
        canvas.ShapeLine(chain, 3, Gold);
        // The wig expects the eyes at (0, 0), and here they are at a height of -180.
        using (canvas.At(0, -180)) canvas.JudgesWig();
    }

    /// <summary>Curls around a head with its eyes at (0, 0).</summary>
    static void JudgesWig(this SKCanvas canvas)
    {
        // The inner row is drawn first, so that the larger balls of the outer row overlap it.
        for (var row = 1; row >= 0; row--)
            for (var i = 0; i < 15; i++)
            {
                // The 15 balls run from 164 to 376.8 degrees, about evenly to both sides of 270,
                // which leaves the face free.
                var spot = OnCircle(0, -28, 84 - row * 20, 164 + i * 15.2f);
                canvas.Ball(spot.X, spot.Y, 17 - row * 2, White, Hex("BFB0E0"));
            }
        foreach (var side in (int[])[-1, 1])
            for (var i = 2; i >= 0; i--)
            {
                canvas.Ball(side * (80 - i * 1.5f), 16 + i * 21, 17, White, Hex("BFB0E0"));
                canvas.Curl(side * (80 - i * 1.5f), 16 + i * 21);
            }
    }

    /// <summary>The wig waits on its stand.</summary>
    public static void WigStand(this SKCanvas canvas, float x, float y, float height)
    {
        using var place = canvas.At(x, y, scale: height / 190);
        canvas.Box(new(-44, -12, 44, 2), 6, Wood.Lighter(0.3f), Wood);
        canvas.Rod(0, -6, 0, -60, 18, Wood);
        canvas.Ball(0, -100, 64, Hex("FFE0C0"), Hex("B8746A"));
        using (canvas.At(0, -84)) canvas.JudgesWig();
    }

    static void Curl(this SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        canvas.Arc(8, 30, 250, 3, Hex("A898D0", 150));
    }

    public static void JudgesBench(this SKCanvas canvas)
    {
        canvas.Oval(10, 0, 132, 16, Hex("2A1C5E", 120), blur: 9);
        canvas.Box(new(-112, -100, 112, 0), 14, Wood.Lighter(0.2f), Wood, Wood.Mix(Shadow, 0.45f));
        foreach (var panel in (int[])[-76, 76]) canvas.Box(Around(panel, -44, 50, 62), 10, Wood.Mix(Shadow, 0.4f), Wood.Mix(Shadow, 0.1f));
        canvas.Scallop(0, -14, 58, Gold);
        // The base and the ledge come last and reach further out than the body of the bench, whose
        // lower and upper edges they cover.
        canvas.Box(new(-130, -14, 130, 4), 9, Hex("E8A08E"), Wood.Mix(Shadow, 0.2f));
        canvas.Box(new(-134, -114, 134, -88), 12, Hex("FFC8A8"), Hex("D87E7E"), Wood);
    }

    /// <summary>A hammer that is held at (0, 0) and points up.</summary>
    public static void Gavel(this SKCanvas canvas, float size)
    {
        using var place = canvas.At(0, 0, scale: size / 100);
        canvas.Rod(0, 26, 0, -60, 14, Hex("D89060"));
        canvas.Box(Around(0, -72, 88, 46), 12, Hex("E8A070"), Hex("B86248"), Hex("7A3450"));
        foreach (var band in (int[])[-28, 28]) canvas.Box(Around(band, -72, 12, 50), 4, Hex("FFE9A0"), Gold, Hex("C8742A"));
    }
}
