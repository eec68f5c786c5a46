/*
 * Draws a lighthouse from back to front: beams, cottage, tower, lamp room. Lighthouse is the way
 * in and hands isLit down to the parts, which choose between a burning lamp with bright windows
 * and a dark, cracked and boarded tower. Heights are negative, since y grows downwards from the
 * foot.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A lighthouse with its keeper's cottage. The middle of its foot is the origin; it is 480 high.</summary>
static class LighthouseArt
{
    /// <summary>
    /// The middle of the light, shared by the beams and both glows. The walls, bars and lens of the
    /// lamp room have their own numbers and must move with it.
    /// </summary>
    const float Lamp = -384;

    static readonly SKColor Red = Hex("F0525A"), Iron = Hex("3C4E86"), Plum = Hex("6A3A72");

    /// <param name="cottage">How far its cottage stands from its place at the left.</param>
    /// <param name="hasBeams">Where the light falls on a whole land, that land shows it.</param>
    public static void Lighthouse(this SKCanvas canvas, bool isLit, float cottage = 0, bool hasBeams = true)
    {
        // The beams lie behind everything, so the tower hides the point where they meet. Without
        // them the lamp room still glows.
        if (isLit && hasBeams) Beams(canvas);
        using (canvas.At(cottage, 0)) Cottage(canvas, isLit);
        Tower(canvas, isLit);
        LampRoom(canvas, isLit);
    }

    static void Beams(SKCanvas canvas)
    {
        // Two wedges open from the lamp to 330 on either side. The glow inside them ends at 316,
        // so it has faded out before their cut ends.
        using var beams = Svg($"M0 {Lamp}L-330-474V-330ZM0 {Lamp}L330-444V-316Z");
        using var clip = canvas.Inside(beams);
        canvas.Glow(0, Lamp, 316, Hex("FFFBD8"), Hex("FFF4B8", 220), Hex("FFEEA0", 130), Hex("FFE890", 0));
    }

    static void Cottage(SKCanvas canvas, bool isLit)
    {
        canvas.Across("M-86-90V-142H-62V-90Z", "FFD0B0 E8A58C 9A5A7C");
        canvas.Box(new(-90, -150, -58, -140), 4, Colors("FFE8D0 C8808C"));
        canvas.Across("M-172 2V-66H-20V2Z", "FFF6E6 FFE6D0 D0A0B8");
        canvas.Box(new(-172, -66, -20, -50), 0, Plum.WithAlpha(110), Plum.Clear());
        using var roof = Svg("M-186-62L-158-118H-30L-8-62Z");
        canvas.RoundedShape(roof, 8, Red.Lighter(0.3f), Red, Red.Mix(Plum, 0.5f));
        // Five rows of round tiles go from the eaves up, each over the one below and every other
        // one shifted by half a tile. The clip trims what sticks out.
        using (canvas.Inside(roof))
            for (var (row, y) = (0, -60); y > -124; row++, y -= 13)
                for (var x = -190 + row % 2 * 8; x < 0; x += 16)
                {
                    canvas.Disc(x, y - 4, 9, Plum.WithAlpha(70));
                    // Smaller and a little higher than the dark disc, which leaves a rim of
                    // shadow; tiles get darker to the right.
                    canvas.Disc(x - 0.6f, y - 6, 8.4f, Red.Lighter(0.34f), Red.Mix(Plum, (x + 190) / 560f));
                }
        canvas.Rod(-158, -118, -30, -118, 8, Red.Lighter(0.2f));
        foreach (var x in new[] { -145, -98, -50 })
        {
            canvas.LitWindow(Around(x, -32, 24, 30), 6, isLit);
            canvas.Box(Around(x, -10, 38, 8), 3, Colors("FFE0B0 A8607C"));
        }
    }

    static void Tower(SKCanvas canvas, bool isLit)
    {
        // Used twice, to paint the wall and to clip the stripes, so the two can't drift apart.
        const string outline = "M-70 0Q-48-150-42-318H42Q48-150 70 0Q0 16-70 0Z";
        using var tower = Svg(outline);
        canvas.Across(outline, "FFE9DC FFFFFF F3E6F2 B59ACB");
        // The stripes reach 80 to both sides, past the wall, and are cut to its taper. They are 54
        // high and 108 apart, so red and white are equal at the edges.
        using (canvas.Inside(tower))
            foreach (var y in new[] { -30, -138, -246 })
                canvas.Across($"M-80 {y}Q0 {y + 20} 80 {y}V{y - 54}Q0 {y - 36}-80 {y - 54}Z", "FF8A78 F8606A DC3F5E 8E2C62");
        foreach (var (x, y) in new[] { (-4, -98), (4, -206), (-2, -290) }) canvas.LitWindow(Around(x, y, 22, 30), 11, isLit);
        canvas.Box(new(-23, -56, 23, 8), 22, Hex("FFE0B0"), Plum);
        canvas.Box(new(-17, -50, 17, 8), 17, Hex("46C4BC"), Hex("1F7C94"));
        foreach (var x in new[] { -6, 6 }) canvas.Straight(x, -42, x, 6, 1.6f, Plum.WithAlpha(90));
        canvas.Disc(0, -32, 7, Hex("FFE0B0"));
        canvas.Disc(0, -32, 5, isLit ? Hex("FFE27A") : Iron);
        canvas.Disc(11, -16, 2.4f, Hex("FFE9A0"));
        // What follows is only for the dark tower: cracks and a boarded door.
        if (isLit) return;
        using var cracks = Svg("M-30-180L-12-164L-22-146L-2-126M36-270L20-254L28-236");
        canvas.ShapeLine(cracks, 4, Plum.WithAlpha(170));
        canvas.BoardedUp(0, 22, 60, 150);
    }

    static void LampRoom(SKCanvas canvas, bool isLit)
    {
        canvas.Across("M-42-318Q-44-334-62-342H62Q44-334 42-318Q0-306-42-318Z", "8FA4DC 4C5EA0 2C2A62");
        canvas.Across("M-34-412V-346Q0-340 34-346V-412Z", isLit ? "FFE890 FFFFF0 FFFDE0 FFD060" : "6C70A8 4C4C84 2E2A60");
        if (!isLit)
        {
            canvas.Oval(0, -376, 15, 25, Hex("8C98CC")); // its lens
            for (var y = -392; y <= -360; y += 8) canvas.Straight(-12, y, 12, y, 2, Iron);
        }
        foreach (var x in new[] { -33, -13, 13, 33 }) canvas.Rod(x, -412, x, -344, 4.5f, Iron);
        // Comes after the bars, so that the light washes over them; the gallery is drawn later and
        // stays clear of this glow.
        if (isLit) canvas.Glow(0, Lamp, 120, White, Hex("FFF3B0", 170), Hex("FFD060", 60), Hex("FFC050", 0));
        canvas.Across("M-64-348Q0-338 64-348V-340Q0-328-64-340Z", "B8C8F0 6478B8 34366E");
        using SKPath rail = Svg("M-62-370Q0-361 62-370"), eaves = Svg("M-47-410Q0-400 47-410");
        // The feet follow the curve of the gallery, from -344 at the ends to -337 in the middle.
        foreach (var (x, foot) in new[] { (-61, -344), (-42, -340), (-21, -338), (0, -337), (21, -338), (42, -340), (61, -344) })
            canvas.Rod(x, foot, x, foot - 25, 3.5f, Iron.Lighter(0.3f));
        canvas.Rod(rail, 5, Iron.Lighter(0.4f));
        canvas.Across("M-46-408Q-40-450 0-458Q40-450 46-408Q0-398-46-408Z", "FF9A84 F0525A 8E2C62");
        foreach (var x in new[] { -30, -11, 11, 30 })
        {
            // Invariant, because 11 * 0.9 is 9.9, and a decimal comma would split it into two
            // numbers in the path.
            using var rib = Svg(FormattableString.Invariant($"M{x}-405Q{x * 0.9f}-444 0-457"));
            canvas.ShapeLine(rib, 2, Plum.WithAlpha(110));
        }
        canvas.Rod(eaves, 7, isLit ? Hex("FFD070") : Hex("A88A90"));
        canvas.Rod(0, -458, 0, -476, 5, Iron);
        canvas.Ball(0, -464, 8, Hex("FFE9A0"), Hex("D88A3C"));
        // A second, weaker glow goes over the finished roof and rail; in the dark a spider web
        // takes its place.
        if (isLit) canvas.Glow(0, Lamp, 90, Hex("FFFFE8", 150), Hex("FFF0B0", 70), Hex("FFE090", 0));
        else canvas.Thing("spider-web", 38, -320, 56);
    }
}
