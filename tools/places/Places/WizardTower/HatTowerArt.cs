/*
 * Draws a school for wizards as extensions of the canvas: a turret, a shaft, winding stairs and a
 * hat on either top. HatTower calls the parts from back to front and passes isAsleep on to the
 * windows and hats, then adds boards, ivy and a cobweb when it is true. Hat is public and scales
 * itself, so it serves both tops here and other callers as well.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A school for wizards that wears a hat. The middle of its foot is the origin; it is 480 high.</summary>
static class HatTowerArt
{
    static readonly SKColor Felt = Hex("4A54D8"), Band = Hex("F0457E"), Stone = Hex("FFE4CC"), Wood = Hex("B8605C");

    public static void HatTower(this SKCanvas canvas, bool isAsleep)
    {
        canvas.GroundShadow(0, 4, 108);
        // Before the shaft, which hides where the turret grows out of the wall.
        Turret(canvas, -92, -196, isAsleep);
        Shaft(canvas);
        Stairs(canvas);
        foreach (var (x, y, width, height) in ((int, int, int, int)[])[(-8, -190, 40, 56), (-48, -128, 22, 32)])
            canvas.CottageWindow(x, y, width, height, !isAsleep, Wood);
        // After the shaft, whose open top at -296 disappears under the brim.
        canvas.Hat(0, -286, 250, Felt, isAsleep);
        var chance = new Random(8);
        // The division is between whole numbers: 0 at the middle, 3 at -60 and 8 at 90. So the
        // tufts rise from 11 to 8 and 3, following the round foot.
        for (var x = -60; x <= 92; x += 15) canvas.GrassTuft(x, 11 - x * x / 1000, 17, Hex("8CB850"), chance);
        if (!isAsleep) return;
        canvas.BoardedUp(-4, -200, 60, 150);
        canvas.Climber("M80-6Q40-70 66-130T30-250", 17, LeafageArt.Ivy);
        canvas.Cobweb(66, -276, 60);
    }

    static void Shaft(SKCanvas canvas)
    {
        const string outline = "M-92 0Q-66-120-70-220Q-72-262-88-296H88Q72-262 70-220Q66-120 92 0Q0 14-92 0Z";
        canvas.Across(outline, "FFF6E0 FFE4CC F0B8B4 9C6AA8");
        // The same outline as the fill, so that no stone sticks out of the wall.
        using var wall = Svg(outline);
        using var clip = canvas.Inside(wall);
        var chance = new Random(29);
        for (var i = 0; i < 34; i++)
        {
            // Four stones to a row, 32 apart in height, and odd rows are moved by 22 so the joints
            // don't line up. Stone 5 is the second of row 1, at (-16, -44).
            float y = -12 - i / 4 * 32, x = -84 + i % 4 * 46 + i / 4 % 2 * 22;
            canvas.Box(Around(x + chance.Next(-5, 5), y, chance.Next(26, 38), 20), 7, Stone.Lighter(0.3f).WithAlpha(170), Hex("B8709C", 70));
        }
        // The shade of the hat, on top of the stones and gone at -250.
        canvas.Box(new(-100, -300, 100, -250), 0, Shadow.WithAlpha(150), Shadow.Clear());
    }

    /// <summary>They wind around the tower, up to its door.</summary>
    static void Stairs(SKCanvas canvas)
    {
        canvas.Box(new(30, -162, 62, -108), 16, Wood.Lighter(0.3f), Wood.Mix(Shadow, 0.3f));
        canvas.Disc(54, -132, 3, GoldThread);
        for (var i = 0; i < 14; i++)
        {
            // From the door at (66, -112) down to about (-85, -13). A step is 24 high but only 7.6
            // below the last, so each covers the foot of the one before.
            float x = 66 - i * 11.6f, y = -112 + i * 7.6f;
            canvas.Box(new(x - 13, y, x + 13, y + 24), 5, Hex("FFF6DC"), Hex("D08CA4"), Hex("7C4A8C"));
        }
    }

    static void Turret(SKCanvas canvas, float x, float y, bool isAsleep)
    {
        using var place = canvas.At(x, y);
        canvas.Across("M-26-46H30V14Q10 52 44 66Q-18 54-26 14Z", "FFF0D8 F8CCBC B078A8");
        canvas.CottageWindow(0, 8, 20, 32, !isAsleep, Wood);
        canvas.Hat(2, -44, 84, Band, isAsleep);
    }

    /// <summary>A wizard's hat with its brim around (x, y). An old one has lost its stars, and its tip hangs down.</summary>
    public static void Hat(this SKCanvas canvas, float x, float y, float width, SKColor felt, bool isOld)
    {
        // The hat is drawn 250 wide, so the turret's 84 makes it about a third as large.
        using var place = canvas.At(x, y, scale: width / 250);
        using var brim = Svg("M-125 4Q-126-22-60-28H60Q126-22 125 4Q70 30 0 28Q-70 30-125 4Z");
        canvas.Shape(brim, felt.Lighter(0.25f), felt, felt.Mix(Shadow, 0.55f));
        // Both cones stand on the same base, from -80 to 80, so brim, band and buckle fit either.
        using var cone = Svg(isOld
            ? "M-80-10Q-62-74-40-112Q-20-152 24-152Q76-146 104-92Q110-72 96-70Q76-102 44-106Q62-60 80-10Q0 16-80-10Z"
            : "M-80-10Q-58-76-34-124Q-14-166 30-186Q52-196 66-186Q44-176 38-146Q60-66 80-10Q0 16-80-10Z");
        canvas.Body(cone, felt);
        using (canvas.Inside(cone))
        {
            using var fold = Svg("M-46-98Q-10-76 50-104M-30-132Q0-112 40-138");
            canvas.ShapeLine(fold, 9, felt.Mix(Shadow, 0.5f).WithAlpha(130), blur: 4);
            using var band = Svg("M-90-38Q0-8 90-38V-14Q0 18-90-14Z");
            // A hat in the band's own colour gets a golden ribbon, as a pink one would hardly
            // show. The turret's is such a hat.
            canvas.Shape(band, felt == Band ? Colors("FFE08A F0A03C") : Colors("FF8CA8 F0457E A82468"));
        }
        canvas.BoxLine(Around(0, -9, 34, 30), 5, 7, GoldThread);
        if (isOld) return;
        // Placed for the upright cone, like the spark at its tip, so the bent one has to return
        // before them.
        foreach (var (starX, starY, radius) in ((int, int, int)[])
            [(-30, -64, 13), (28, -78, 16), (-4, -112, 10), (26, -142, 9), (62, -44, 8), (-58, -46, 7)])
        {
            using var star = Star(starX, starY, radius, 0.5f);
            canvas.RoundedShape(star, 3, Hex("FFF2A8"), Hex("FFC040"));
        }
        canvas.Spark(66, -186, 24, Hex("FFF8D0"));
    }
}
