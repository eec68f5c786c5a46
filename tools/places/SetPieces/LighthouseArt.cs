using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A lighthouse with its keeper's cottage. The middle of its foot is the origin; it is 480 high.</summary>
static class LighthouseArt
{
    const float Lamp = -384;

    static readonly SKColor Red = Hex("F0525A"), Iron = Hex("3C4E86"), Plum = Hex("6A3A72");

    /// <param name="cottage">How far its cottage stands from its place at the left.</param>
    /// <param name="hasBeams">Where the light falls on a whole land, that land shows it.</param>
    public static void Lighthouse(this SKCanvas canvas, bool isLit, float cottage = 0, bool hasBeams = true)
    {
        if (isLit && hasBeams) Beams(canvas);
        using (canvas.At(cottage, 0)) Cottage(canvas, isLit);
        Tower(canvas, isLit);
        LampRoom(canvas, isLit);
        if (isLit) canvas.Glow(0, Lamp, 120, White, Hex("FFF3B0", 170), Hex("FFD060", 60), Hex("FFC050", 0));
    }

    static void Beams(SKCanvas canvas)
    {
        using var beams = Svg($"M0 {Lamp}L-330-474V-330ZM0 {Lamp}L330-444V-316Z");
        using var clip = canvas.Inside(beams);
        canvas.Glow(0, Lamp, 316, Hex("FFFBD8"), Hex("FFF4B8", 220), Hex("FFEEA0", 130), Hex("FFE890", 0));
    }

    static void Cottage(SKCanvas canvas, bool isLit)
    {
        canvas.Box(new(-84, -146, -64, -90), 4, Hex("E8A58C"), Plum);
        canvas.Across("M-172 2V-66H-20V2Z", "FFF6E6 FFE6D0 D0A0B8");
        using var roof = Svg("M-186-62L-158-118H-30L-10-62Z");
        canvas.RoundedShape(roof, 8, Red.Lighter(0.3f), Red, Red.Mix(Plum, 0.5f));
        for (var y = -106; y < -66; y += 14) canvas.Straight(-166 + (y + 106) * -0.4f, y, -30, y, 3, Plum.WithAlpha(80));
        canvas.LitWindow(new(-158, -48, -132, -16), 6, isLit);
        canvas.LitWindow(new(-112, -48, -86, -16), 6, isLit);
    }

    static void Tower(SKCanvas canvas, bool isLit)
    {
        const string outline = "M-70 0Q-48-150-42-318H42Q48-150 70 0Q0 16-70 0Z";
        using var tower = Svg(outline);
        canvas.Across(outline, "FFE9DC FFFFFF F3E6F2 B59ACB");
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
        if (isLit) return;
        using var cracks = Svg("M-30-180L-12-164L-22-146L-2-126M36-270L20-254L28-236");
        canvas.ShapeLine(cracks, 4, Plum.WithAlpha(170));
        WornOutArt.Planks(canvas, 0, 22, 60, 150);
    }

    static void LampRoom(SKCanvas canvas, bool isLit)
    {
        canvas.Across("M-42-318L-60-340H60L42-318Q0-306-42-318Z", "8FA4DC 4C5EA0 2C2A62");
        canvas.Box(new(-33, -412, 33, -340), 6, isLit ? Colors("FFFFF0 FFE27A") : Colors("5C5C92 3A3468"));
        foreach (var x in new[] { -32, -11, 11, 32 }) canvas.Rod(x, -412, x, -340, 5, Iron);
        foreach (var x in new[] { -58, -36, -12, 12, 36, 58 }) canvas.Rod(x, -340, x, -368, 4, Iron.Lighter(0.3f));
        canvas.Rod(-60, -368, 60, -368, 5, Iron.Lighter(0.3f));
        canvas.Across("M-46-408Q-40-450 0-458Q40-450 46-408Q0-398-46-408Z", "FF9A84 F0525A 8E2C62");
        canvas.Rod(0, -458, 0, -476, 5, Iron);
        canvas.Ball(0, -464, 8, Hex("FFE9A0"), Hex("D88A3C"));
        if (!isLit) canvas.Thing("spider-web", 38, -320, 56);
    }
}
