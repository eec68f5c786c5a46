/*
 * Paints the objectives board with canvas calls and files the painters under "ObjectiveBoard"
 * names. Register has to run before those names can be looked up: the full wall goes to Scenes,
 * the smaller pieces to Pictures. The wall measures from the top left corner, while the pieces are
 * drawn around an origin in their middle, so half of their coordinates are negative. Both kinds of
 * note share one painter and differ in colours, pin and tilt.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Objectives;

/// <summary>A cork board in a teal frame, the notes that are pinned to it, and the wax that seals them.</summary>
static class CorkBoardArt
{
    /// <summary>
    /// Notes are drawn around their middle, so these sizes give a box from -445 to 445 across and
    /// from -113 to 113 down. The fixed positions inside AddNote rest on that box.
    /// </summary>
    public const float NoteWidth = 890, NoteHeight = 226;

    public static readonly Skin Teal = new(Hex("6BE8D6"), Hex("17A69C"), Hex("0A5A5E"), Hex("0F807E"),
        TextLook.Outlined(White, Hex("D8FFF6"), Hex("0A5A5E")));

    /// <summary>The tab behind the one that is open.</summary>
    public static readonly Skin ShadedTeal = new(Hex("2F8F8C"), Hex("126468"), Hex("073F46"), Hex("0B5054"),
        TextLook.Outlined(Hex("B4E4DE"), Hex("8CCFC8"), Hex("073F46")));

    public static void Register()
    {
        Scenes.Add("ObjectiveBoard", Wall);
        AddNote("OpenNote", Colors("F4FBFF BFE3FF"), Hex("5C9FE0"), Skin.Blue, turn: -0.5f);
        AddNote("DoneNote", Colors("FFFBDC FFD96A"), Hex("D9901C"), Skin.Red, turn: 0.6f);
        Pictures.Add("ObjectiveBoard[Slip]", 720, 104, Slip, margin: 30);
        Pictures.Add("ObjectiveBoard[Seal]", 220, 220, Seal, margin: 20);
        Pictures.Add("ObjectiveBoard[Entrance]", 120, 120, SmallBoard, margin: 8);
    }

    /// <summary>
    /// Painted from back to front. The plant and the owl come before the frame, so the frame covers
    /// what reaches below its top edge at 350.
    /// </summary>
    static void Wall(SKCanvas canvas)
    {
        canvas.DrawRoom(Teal.Bottom, floor: 2000);
        canvas.Glow(540, 120, 520, White.WithAlpha(170));
        var frame = new SKRect(14, 350, 1066, 1904);
        canvas.Stand("potted-plant", 78, 360, 190);
        canvas.Stand("owl", 1000, 358, 160);
        canvas.BoxShadow(frame, 64, 16, 16);
        canvas.Box(frame.Moved(0, 10), 64, Teal.Rim);
        canvas.Box(frame, 64, Teal.Top, Teal.Bottom, Teal.Lip);
        canvas.BoxLine(frame.Inset(5), 60, 4, White.WithAlpha(150));
        canvas.Stitches(frame.Inset(19), 48, GoldThread);
        Cork(canvas, frame.Inset(38));
    }

    static void Cork(SKCanvas canvas, SKRect box)
    {
        // The fixed seed gives the same cork at each painting. The draws come in the order x, y,
        // angle, width, height, so adding or moving one changes the whole pattern.
        var random = new Random(4);
        var grains = Colors("8F5426 F3CC94 A96B34 E8B576");
        using var inside = canvas.Inside(box, 34);
        canvas.Box(box, 0, Colors("DDA465 C88A4C"));
        for (var i = 0; i < 5200; i++)
        {
            using var place = canvas.At(
                box.Left + random.NextSingle() * box.Width, box.Top + random.NextSingle() * box.Height, random.Next(180));
            canvas.Oval(0, 0, random.Next(3, 10), random.Next(2, 5), grains[i % grains.Length].WithAlpha(110));
        }
        // The line runs along the edge of the clipped area, so just its inner half, about 13 of
        // 26, stays visible and reads as the frame's shadow on the cork.
        using var edge = Polygon(new(box.Left, box.Top), new(box.Right, box.Top), new(box.Right, box.Bottom), new(box.Left, box.Bottom));
        canvas.ShapeLine(edge, 26, Hex("4A2410", 150), blur: 10);
    }

    static void AddNote(string name, SKColor[] paper, SKColor edge, Skin pin, float turn) =>
        Pictures.Add($"ObjectiveBoard[{name}]", NoteWidth, NoteHeight, canvas =>
        {
            // Turning the canvas first tilts paper, lines and pin as one. At 0.6 degrees the ends
            // of the note move by about 5, which the margin of 34 has to hold together with the
            // shadow.
            canvas.RotateDegrees(turn);
            var box = Around(0, 0, NoteWidth, NoteHeight);
            canvas.BoxShadow(box, 16, 9, 7, 140);
            canvas.Box(box, 16, edge);
            canvas.Box(box.Inset(4), 13, paper);
            // With the top at -113 the lines fall at -67, -23, 21 and 65; the next, 109, would
            // pass the limit of 103.
            for (var y = box.Top + 46; y < box.Bottom - 10; y += 44)
                canvas.Straight(box.Left + 18, y, box.Right - 18, y, 2, edge.WithAlpha(50));
            for (var y = box.Top + 16; y < box.Bottom - 12; y += 22) canvas.Straight(222, y, 222, y + 9, 4, edge.WithAlpha(150));
            canvas.Disc(-352, 8, 76, White.WithAlpha(210));
            canvas.OvalLine(-352, 8, 76, 76, 4, edge.WithAlpha(120));
            // A triangle through (-443, 73), (-405, 73) and (-405, 111): the lower left corner,
            // folded over.
            using var corner = Svg($"M{box.Left + 2} {box.Bottom - 40}h38v38Z");
            canvas.RoundedShape(corner, 5, edge.Lighter(0.45f), edge);
            Pin(canvas, -20, box.Top + 4, pin);
        }, margin: 34);

    static void Slip(SKCanvas canvas)
    {
        var box = Around(0, 0, 720, 104);
        canvas.BoxShadow(box, 10, 7, 6, 130);
        canvas.Box(box, 10, Colors("FFFFFF FFF0D4"));
        foreach (var side in (int[])[-1, 1])
        {
            // The sign mirrors both place and angle, so the two strips lie across opposite upper
            // corners.
            using var place = canvas.At(side * 346, -34, side * 38);
            canvas.Box(Around(0, 0, 96, 36), 4, Hex("FF9CC8", 215));
        }
    }

    static void Pin(SKCanvas canvas, float x, float y, Skin skin)
    {
        canvas.Oval(x + 7, y + 12, 20, 15, Shadow.WithAlpha(110), blur: 4);
        canvas.Disc(x, y, 22, skin.Rim);
        canvas.Disc(x, y - 2, 19, skin.Top, skin.Bottom);
        canvas.Disc(x - 6, y - 9, 6, White.WithAlpha(220));
    }

    static void Seal(SKCanvas canvas)
    {
        var wax = Skin.Red;
        canvas.Oval(0, 12, 106, 104, Shadow.WithAlpha(120), blur: 8);
        // The same blob is painted twice, first 6 lower in the rim colour, which leaves a dark
        // edge below. Eleven drops 32.7 degrees apart nearly close the circle. The remainders make
        // them uneven yet equal in both passes: drop 1 sits at radius 76 + 7 = 83 with size 24 + 5
        // = 29.
        foreach (var (color, down) in new[] { (wax.Rim, 6), (wax.Bottom, 0) })
        {
            canvas.Disc(0, down, 88, color);
            for (var i = 0; i < 11; i++)
            {
                var drop = OnCircle(0, down, 76 + i * 7 % 9, i * 32.7f);
                canvas.Disc(drop.X, drop.Y, 24 + i * 5 % 7, color);
            }
        }
        canvas.Disc(0, 0, 76, wax.Rim, wax.Top);
        canvas.Disc(0, 0, 68, wax.Lip, wax.Bottom);
        canvas.Symbol(Symbol.Tick, 0, 0, 104, wax);
        canvas.Arc(90, 205, 50, 7, White.WithAlpha(150));
    }

    static void SmallBoard(SKCanvas canvas)
    {
        canvas.Box(Around(0, 2, 116, 112), 20, Hex("8F5426"));
        canvas.Box(Around(0, 0, 108, 104), 17, Colors("EDBA7A CF9050"));
        using var place = canvas.At(0, 4, -6);
        canvas.BoxShadow(Around(0, 0, 78, 86), 8, 4, 3);
        canvas.Box(Around(0, 0, 78, 86), 8, Colors("FFFFFF FFEFB0"));
        foreach (var y in (int[])[-12, 20])
        {
            canvas.Tick(-18, y, 28);
            canvas.Straight(4, y, 27, y, 7, Hex("5C9FE0"));
        }
        // The scale holds for what follows, so the pin at -72 lands at about -43, the upper edge
        // of the small note.
        canvas.Scale(0.6f);
        Pin(canvas, 0, -72, Skin.Red);
    }
}
