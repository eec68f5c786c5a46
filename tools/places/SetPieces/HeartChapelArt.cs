/*
 * Paints a wedding chapel either in bloom or, when isWaiting is set, shut and overgrown.
 * HeartChapel places and scales the canvas, then paints the nave, the bell gable and the front in
 * that order, because the front hides parts of the other two. Openings go through Arch and wall
 * tops through Coping, so a change there shows in several places. The flag is handed down to the
 * painters, which use it to choose between the Glass and Night colours and to leave out or replace
 * things.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A small white chapel for weddings.</summary>
static class HeartChapelArt
{
    /// <summary>
    /// The outline runs from its tip at 44 up to about -54, around x = 0. Those who draw it move
    /// and scale the canvas instead of changing the numbers.
    /// </summary>
    public const string Heart = "M0 44C-70-4-52-58-18-54Q-5-52 0-36Q5-52 18-54C52-58 70-4 0 44Z";

    static readonly SKColor Roof = Hex("FF9480"), Trim = Hex("FFFDF4"), Door = Hex("2FA3A0"), Rose = Hex("FF7FA6"), Leaf = Hex("6DBE6C");
    static readonly SKColor[] Wall = Colors("FFFCEE FFF0DA F9CFC4"), Glass = Colors("FFF6B8 FF9AAE E8489A"), Night = Colors("6E5C8C 4A3D6E");

    /// <summary>Its front faces the evening sun. (x, y) is the middle of its door step; it is 350 wide at scale 1.</summary>
    public static void HeartChapel(this SKCanvas canvas, float x, float y, float scale, bool isWaiting)
    {
        using var place = canvas.At(x, y, scale: scale);
        // The shadow lies 50 to the right because the chapel is not even about its door: the front
        // ends near -106, but the roof of the nave reaches 240.
        canvas.GroundShadow(50, -2, 190);
        using (canvas.Weathered(isWaiting))
        {
            Nave(canvas, isWaiting);
            BellGable(canvas, isWaiting);
            Front(canvas, isWaiting);
        }
        // The climber is painted outside the weathered block, so the ivy keeps its own colours. In
        // bloom, the path is a garland from one side of the door over to the other.
        if (isWaiting) canvas.Climber("M-112 4Q-120-90-92-140Q-70-180-86-226", 19, LeafageArt.Ivy);
        else canvas.Climber("M-66 2Q-66-92-38-116Q0-146 38-116Q66-92 66 2", 12, Leaf, Rose, Trim, Hex("FFB8CE"));
    }

    static void Nave(SKCanvas canvas, bool isWaiting)
    {
        canvas.Box(new(90, -132, 226, 0), 4, Colors("F3CDBE C996AE"));
        foreach (var x in new[] { 136, 190 }) Arch(canvas, x, -34, 24, 62, isWaiting ? Night : Glass);
        using var slope = Svg("M64-214H196L240-124H88Z");
        // The roof begins at -124 and the wall at -132, so the slope has to come after the wall to
        // cover its top edge.
        canvas.Shingles(slope, 19, Roof);
        if (isWaiting) canvas.RoofHole(168, -164);
    }

    static void BellGable(SKCanvas canvas, bool isWaiting)
    {
        using var gable = Svg("M-42-270V-350Q-42-392 0-392Q42-392 42-350V-270Z");
        canvas.Shape(gable, Wall);
        // This repeats the upper curve of the gable above, and the two must be changed together or
        // the stones leave the edge.
        Coping(canvas, "M-42-346Q-42-392 0-392Q42-392 42-346");
        Arch(canvas, 0, -296, 44, 72, isWaiting ? Night : Colors("FFD9A0 FFB48E"));
        if (isWaiting) canvas.Thing("nest-with-eggs", 0, -306, 46);
        else canvas.Thing("bell", 0, -326, 54, turn: 10, shadow: 2);
        // At this scale the tip of the heart lies 44 * 0.34 = 15 below -408, at -393, and so it
        // just stands on the gable, whose top is at -392.
        using var top = canvas.At(0, -408, scale: 0.34f);
        using var heart = Svg(Heart);
        canvas.Shape(heart, Colors("FFF3A8 FFC23E E8902E"));
    }

    /// <summary>Rounded stones along the top of a wall, like icing.</summary>
    static void Coping(SKCanvas canvas, string edge)
    {
        using var line = Svg(edge);
        using (canvas.At(2, 5)) canvas.ShapeLine(line, 11, Hex("C77FA0", 110), blur: 3);
        canvas.ShapeLine(line, 12, Trim);
    }

    static void Front(SKCanvas canvas, bool isWaiting)
    {
        using var front = Svg("M-104 0V-190Q-70-194-58-238Q-44-284 0-290Q44-284 58-238Q70-194 104-190V0Z");
        canvas.Shape(front, Wall);
        foreach (var (x, y, width) in new[]
            { (-62, -176, 24), (-40, -188, 17), (66, -158, 22), (56, -112, 18), (-64, -60, 20), (62, -44, 22), (-22, -262, 20), (4, -268, 15), (36, -236, 16), (-58, -118, 15) })
            canvas.Box(Around(x, y, width, 9), 4, Hex("FFFDF0", 190), Hex("F0B8AC", 150)); // stones that the plaster leaves bare
        // The oval is centred outside the wall, which ends at 104. Only its left part, from about
        // 66, falls inside the clip and shades the right-hand edge.
        using (canvas.Inside(front)) canvas.Oval(112, -110, 46, 190, Hex("B8689A", 120), blur: 26);
        for (var y = -34; y > -190; y -= 36)
            foreach (var side in new[] { -1, 1 }) canvas.Box(Around(side * 90, y, 26 - y / 18 % 2 * 8, 20), 5, Hex("FFF6E4"), Hex("F2C4BE"));
        Coping(canvas, "M-106-190Q-70-194-58-238Q-44-284 0-290Q44-284 58-238Q70-194 106-190");
        // The glow comes before the window, so that the window covers its middle and the light
        // shows around it.
        if (!isWaiting) canvas.Glow(0, -192, 92, Hex("FFB0A0", 190));
        using (canvas.At(0, -190, scale: 0.95f))
        {
            using var heart = Svg(Heart);
            using var bars = Svg("M0-36V44M-46-18L24 22M46-18L-24 22");
            canvas.RoundedShape(heart, 15, Trim);
            canvas.Shape(heart, isWaiting ? Night : Glass);
            // The bars are drawn longer than the window is wide, and the clip ends them at the
            // outline of the heart.
            using (canvas.Inside(heart)) canvas.ShapeLine(bars, 4, Trim);
        }
        Doorway(canvas, isWaiting);
        // The steps follow the doorway in order to cover the lower ends of its leaves. The lower
        // step begins at 0, so y is the height on which the tubs stand.
        canvas.Box(new(-74, -10, 74, 4), 6, Trim, Hex("E2B4BC"));
        canvas.Box(new(-92, 0, 92, 14), 7, Trim, Hex("D6A0B4"));
        if (isWaiting) return;
        foreach (var side in new[] { -1, 1 }) RoseTub(canvas, side * 76);
    }

    static void RoseTub(SKCanvas canvas, float x)
    {
        canvas.Oval(x + 3, 2, 16, 4, Hex("B8689A", 130), blur: 2);
        canvas.Box(new(x - 11, -18, x + 11, 2), 4, Door.Lighter(0.3f), Door);
        foreach (var (aside, up, size) in new[] { (-9, -24, 8), (9, -24, 8), (0, -34, 11) })
            canvas.Ball(x + aside, up, size, Leaf.Lighter(0.2f), Leaf.Mix(Shadow, 0.2f));
        foreach (var (aside, up, color) in new[] { (-10, -26, Rose), (1, -24, Trim), (11, -28, Rose), (-4, -38, Trim), (7, -40, Rose) })
            canvas.Blossom(x + aside, up, 6, color);
    }

    /// <summary>It stands wide open for those who have waited long enough.</summary>
    static void Doorway(SKCanvas canvas, bool isWaiting)
    {
        Arch(canvas, 0, -8, 78, 106, isWaiting ? [Door, Door.Mix(Shadow, 0.4f)] : Colors("FFFBD8 FFD56A FF9F4A"));
        if (isWaiting)
        {
            // While it waits, the door is shut: a dark line parts its two leaves and a plank is
            // laid across them.
            canvas.Straight(0, -110, 0, -10, 4, Night[1]);
            canvas.Straight(-44, -30, 44, -76, 13, Hex("B98A66"));
            return;
        }
        foreach (var side in new[] { -1, 1 })
        {
            // The hinge is at 39, half the doorway's width. The outer edge is longer, from -86 to
            // 0 against -74 to -8, which makes the leaf seem to swing towards the viewer.
            using var leaf = Svg($"M{side * 39}-8V-74L{side * 62}-86V0Z");
            canvas.Shape(leaf, Door.Lighter(0.3f), Door);
        }
    }

    static void Arch(SKCanvas canvas, float x, float foot, float width, float height, SKColor[] colors)
    {
        // The height includes the round top, a half circle as wide as the opening. The doorway,
        // with foot -8, width 78 and height 106, has straight sides up to -75 and its top at -114.
        // Height must be at least half the width.
        var half = width / 2;
        using var arch = Svg($"M{x - half} {foot}V{foot - height + half}A{half} {half} 0 0 1 {x + half} {foot - height + half}V{foot}Z");
        canvas.RoundedShape(arch, 10, Trim);
        canvas.Shape(arch, colors);
    }
}
