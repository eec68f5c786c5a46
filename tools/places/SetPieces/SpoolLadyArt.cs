using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>She who sewed the land, in copper: a crown of pins, a spool of gold thread, and a torch for those who are out late.</summary>
static class SpoolLadyArt
{
    public static readonly SKPoint Torch = new(-62, -424);

    static readonly SKColor Copper = Hex("5FD0B4"), Gold = Hex("FFC94E"), Line = Hex("1F6280");

    /// <summary>She stands on (0, 0), 470 high.</summary>
    public static void SpoolLady(this SKCanvas canvas, bool isAsleep)
    {
        Pedestal(canvas, isAsleep);
        canvas.Across("M-30-352Q-46-290-34-262H34Q48-290 30-352Z", "8CE8CC 2B86A0 1F5484"); // her hair
        Robe(canvas);
        Head(canvas, isAsleep);
        using SKPath raised = Svg("M-26-270Q-62-290-62-356"), lowered = Svg("M32-268Q74-226 30-206");
        canvas.BentRod(raised, 20, Copper);
        canvas.Across("M-8-284Q-40-300-72-322Q-82-270-56-232Q-44-214-30-236Z", "D6FFE6 5FD0B4 2B86A0"); // her sleeve
        Spool(canvas, 22, -226);
        canvas.BentRod(lowered, 22, Copper);
        canvas.Ball(24, -204, 13, Copper.Lighter(0.35f), Line);
        TorchBowl(canvas, isAsleep);
    }

    static void Pedestal(SKCanvas canvas, bool isAsleep)
    {
        canvas.Across("M-74 0L-62-104H62L74 0Z", "FFE8C8 E0A8A8 6E4C94");
        foreach (var (y, width) in new[] { (-6, 168), (-104, 142) })
            canvas.Box(Around(0, y, width, 18), 7, Colors("FFF4DC D89CAC"));
        using var door = Svg("M-18-14V-54Q0-80 18-54V-14Z");
        if (!isAsleep) canvas.Glow(0, -40, 52, Hex("FFD070", 190));
        canvas.Shape(door, isAsleep ? Colors("5A4272 3A2656") : Colors("FFFBD0 FFB84A"));
    }

    static void Robe(SKCanvas canvas)
    {
        const string outline = "M-64-112Q-42-196-38-254Q-34-294 0-298Q36-294 42-254Q48-196 68-112Q54-100 42-108Q26-96 10-106Q-8-96-24-106Q-44-98-64-112Z";
        canvas.Across(outline, "D6FFE6 5FD0B4 2B86A0 1F5484");
        using SKPath robe = Svg(outline), sash = Svg("M-42-190Q10-168 80-196");
        using var folds = Svg("M-22-250Q-24-180-44-106M0-180Q0-150-8-108M16-176Q18-140 26-106M34-184Q40-140 54-106");
        using var clip = canvas.Inside(robe);
        canvas.ShapeLine(folds, 7, Line.WithAlpha(100), blur: 2);
        using (canvas.At(-6, 0)) canvas.ShapeLine(folds, 4, White.WithAlpha(110), blur: 1.5f);
        canvas.BentRod(sash, 20, Copper.Lighter(0.15f));
    }

    static void Head(SKCanvas canvas, bool isAsleep)
    {
        for (var turn = -165; turn <= -15; turn += 25)
        {
            SKPoint from = OnCircle(0, -330, 24, turn), pin = OnCircle(0, -330, 58, turn);
            canvas.Rod(from.X, from.Y, pin.X, pin.Y, 5, Copper.Lighter(0.2f));
            canvas.Ball(pin.X, pin.Y, 6, Gold.Lighter(0.5f), Gold.Darker(0.15f));
        }
        canvas.Box(Around(0, -298, 20, 22), 8, Copper, Line);
        canvas.Ball(0, -328, 39, Copper, Line);
        canvas.Ball(-1, -321, 33, Hex("D6FFE8"), Hex("7CD8C0"));
        foreach (var side in (int[])[-1, 1]) canvas.Oval(side * 21 - 1, -309, 7, 4.5f, Hex("FF9A88", 200), blur: 1.5f);
        using SKPath smile = Svg("M-9-306Q-1-296 7-306"), lids = Svg("M-21-320Q-14-313-7-320M5-320Q12-313 19-320");
        canvas.ShapeLine(smile, 3.5f, Hex("1C4A5C"));
        if (isAsleep) canvas.ShapeLine(lids, 3.5f, Line);
        else foreach (var x in new[] { -14, 12 }) canvas.BrightEye(x, -321, 9);
        using var band = Svg("M-36-340Q0-366 36-340");
        canvas.BentRod(band, 10, Gold);
    }

    static void Spool(SKCanvas canvas, float x, float y)
    {
        canvas.Across($"M{x - 17} {y - 20}H{x + 17}V{y + 20}H{x - 17}Z", "FFF2A8 FFC94E C8703A");
        for (var thread = -14; thread < 18; thread += 7) canvas.Straight(x - 16, y + thread, x + 16, y + thread - 3, 2, Hex("C8703A", 140));
        foreach (var end in new[] { -22, 22 }) canvas.Box(Around(x, y + end, 48, 10), 5, Colors("FFF0D4 C88A8A"));
    }

    static void TorchBowl(SKCanvas canvas, bool isAsleep)
    {
        var (x, y) = (Torch.X, Torch.Y);
        canvas.Rod(x, y + 74, x, y + 34, 13, Gold);
        canvas.Across($"M{x - 25} {y + 16}H{x + 25}L{x + 12} {y + 42}H{x - 12}Z", "FFF6C0 FFC94E A85A4A");
        canvas.Ball(x, y + 68, 14, Copper.Lighter(0.3f), Line);
        if (isAsleep)
        {
            canvas.Thing("nest-with-eggs", x, y + 2, 58);
            return;
        }
        canvas.Glow(x, y - 6, 62, Hex("FFFBE0", 240), Hex("FFD870", 130), Hex("FFB040", 0));
        using SKPath flame = Svg("M0-52Q34-18 24 8Q14 26 0 26Q-16 26-24 8Q-30-12-12-26Q-2-36 0-52Z");
        using var place = canvas.At(x, y - 4);
        canvas.Shape(flame, Hex("FFE87A"), Hex("FFB03A"), Hex("FF7A4A"));
        canvas.Oval(-1, 9, 12, 15, Hex("FFFEE8"), blur: 3);
    }
}
