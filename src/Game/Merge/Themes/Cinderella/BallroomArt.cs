/*
 * Paints the ballroom's scene, banner, floor cloth and the parts of its arch, and hands the
 * painters to the look through Register. The scene and the banner are built from back to front and
 * share the sky and marble colours. The scene is laid out in absolute coordinates 1080 wide, while
 * the banner, cushion and clock are drawn around (0, 0).
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Merge;

/// <summary>The Midnight Ball as a place: a pearl floor before tall windows, and a string of pearls that runs to the clock.</summary>
static class BallroomArt
{
    static readonly SKColor[] Dusk = Colors("232A86 7A62D0 F2A8D0"), Marble = Colors("F2EEFF B9B4EC");

    public static void Register(MergeLook look)
    {
        PropArt.AddPlace(look, Hall, Banner);
        PlaceArt.AddCloth(look, 5, 5, Floor, "gem-stone");
        PlaceArt.AddArch(look, Pearls, Cushion, Clock);
    }

    static void Hall(SKCanvas canvas)
    {
        canvas.Backcloth(0, 620, Colors("1A1F66 3A3FA8 6F6AD0"));
        foreach (var x in new[] { 110, 970 }) Window(canvas, new(x - 100, 170, x + 100, 640));
        Window(canvas, new(300, 250, 780, 800));
        canvas.Thing("castle", 540, 490, 230, filter: PlaceArt.Dyed("D9CCFF"));
        canvas.Thing("crescent-moon", 680, 400, 64);
        foreach (var x in new[] { 255, 825 }) Pillar(canvas, x, SceneFrame.Top, 600);
        canvas.Thing("princess", 612, 534, 132, shadow: 4);
        canvas.Thing("prince", 468, 534, 132, shadow: 4);

        // The floor starts at 596 and must follow the windows, pillars and dancers, because it
        // covers whatever of them reaches lower.
        canvas.Box(new(0, 596, 1080, SceneFrame.Bottom), 0, Marble);
        for (var y = 1590; y < SceneFrame.Bottom; y += 84)
        {
            // The carpet widens by 0.3 on each side for each unit down: spread is 300 on the first
            // step and 325.2 on the next, at 1674. The gold box is 20 wider than the blue one on
            // both sides, which leaves the border.
            var spread = 300 + (y - 1590) * 0.3f;
            canvas.Box(new(0, y, 1080, y + 84), 0, Colors("9A94DC D9D4FA F2EEFF"));
            canvas.Box(new(520 - spread, y, 560 + spread, y + 84), 0, Colors("E8B84A FFE9A0"));
            canvas.Box(new(540 - spread, y, 540 + spread, y + 84), 0, Colors("1C2374 3444C4 4C5FD6"));
        }
        foreach (var x in new[] { 40, 1040 }) canvas.Thing("bouquet", x, 1860, 170, x < 540 ? 30 : -10, shadow: 6);
    }

    static void Banner(SKCanvas canvas)
    {
        canvas.Box(Around(0, 0, 800, 380), 0, Dusk);
        canvas.Stars(new(-400, -190, 400, 60), 50);
        canvas.Thing("castle", 270, 30, 230, filter: PlaceArt.Dyed("E4DAFF"));
        canvas.Box(new(-400, 124, 400, 190), 0, Marble);
        // At this scale the wheel rims reach down to about 70 + (44 + 23) * 1.25 = 154, so the
        // coach stands on the marble, which begins at 124.
        BallThings.Coach(canvas, -262, 70, 1.25f, Colors("FFF3A0 F2AE34"));
    }

    static void Window(SKCanvas canvas, SKRect box)
    {
        // A corner radius of half the width makes the top a half circle. The frame is 12 larger
        // all round, and its radius grows by the same 12 to keep the border even.
        canvas.Box(box.Inset(-12), box.Width / 2 + 12, Marble);
        using var clip = canvas.Inside(box, box.Width / 2);
        // The sky ends at 600, whatever the box's bottom, since the hall's floor hides what lies
        // below 596.
        canvas.Box(new(box.Left, box.Top, box.Right, 600), 0, Dusk);
        // One star for every 10 of width: 20 in a side window, 48 in the middle one.
        canvas.Stars(new(box.Left, box.Top, box.Right, 520), (int)box.Width / 10);
    }

    static void Pillar(SKCanvas canvas, float x, float top, float bottom)
    {
        canvas.Box(new(x - 24, top, x + 24, bottom), 0, Colors("8F8AD8 E4E0FF"));
        foreach (var flute in new[] { -12, 0, 12 }) canvas.Straight(x + flute, top, x + flute, bottom, 4, Hex("6F6AC0", 110));
        canvas.Box(Around(x, bottom - 14, 72, 32), 8, Marble);
    }

    static void Pearls(SKCanvas canvas)
    {
        // The widest line goes first, so each later one leaves a rim of the line beneath.
        canvas.ArchLine(74, Hex("E6EEFF"));
        canvas.ArchLine(62, Hex("4C8CF0"));
        canvas.ArchLine(26, Hex("A8D4FF"), blur: 8);
        foreach (var place in PlaceArt.AlongArch(62, 38).Concat(PlaceArt.AlongArch(54, -38)))
            canvas.Disc(place.X, place.Y, 10, White, Hex("C4C4F0"));
    }

    static void Cushion(SKCanvas canvas)
    {
        canvas.Box(Around(0, 14, 150, 56), 26, Colors("7F9CFF 3444C4"));
        canvas.Piece("mouse", 76, 6, 84);
    }

    static void Clock(SKCanvas canvas)
    {
        canvas.Piece("crown", 0, -74, 60);
        canvas.Disc(0, 12, 72, Bronze);
        canvas.Disc(0, 8, 71, Colors("FFF3A0 F2AE34"));
        canvas.Disc(0, 8, 58, Colors("FFFFFF D9E0FF"));
        // A mark every 30 degrees, larger at each quarter: hours 0, 3, 6 and 9.
        for (var hour = 0; hour < 12; hour++)
            canvas.Disc(OnCircle(0, 8, 48, hour * 30).X, OnCircle(0, 8, 48, hour * 30).Y, hour % 3 == 0 ? 5 : 3, Hex("3444C4"));
        canvas.Straight(0, 8, 0, -20, 9, Hex("1A2070"));
        // The long hand leans 7 to the left over a height of 41, about 10 degrees, which is a
        // little under two minutes to twelve.
        canvas.Straight(0, 8, -7, -33, 5, Hex("1A2070"));
        canvas.Disc(0, 8, 8, Colors("FFF3A0 F2AE34"));
        canvas.Spark(52, -42, 15, White);
    }

    static void Floor(SKCanvas canvas, SKRect square, bool isOther)
    {
        canvas.Box(square, 0, Hex("A8B4E4"));
        // The inset of 1.5 shows the darker base between tiles, 3 wide where two of them meet.
        canvas.Box(square.Inset(1.5f), 4, isOther ? Colors("DCEAFF C2D6FA") : Colors("FFFFFF EFEAFB"));
        var inner = square.Inset(14);
        using var inlay = Polygon(
            new(inner.MidX, inner.Top), new(inner.Right, inner.MidY), new(inner.MidX, inner.Bottom), new(inner.Left, inner.MidY));
        canvas.ShapeLine(inlay, 3, isOther ? White.WithAlpha(170) : Hex("C2CCF2", 150));
        canvas.Straight(square.Left, square.Top + 70, square.Left + 70, square.Top, 22, White.WithAlpha(70));
    }
}
