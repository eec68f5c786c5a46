/*
 * Draws a castle as an extension on the canvas, whole or worn. VioletChateau moves the origin to
 * the middle of the foot and builds from back to front: rear tower, hall, two front towers, gate,
 * and at last a climbing plant. Tower and Hall share Stones for their masonry, and each tower puts
 * a SlateCone on its shaft. The flag isWorn goes down through all of these and decides on lit
 * windows, pennants, a hole in each cone and boards on the gate.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A castle of honey-coloured stone under roofs of violet slate.</summary>
static class VioletChateauArt
{
    static readonly SKColor Wall = Hex("FFDFA6"), Slate = Hex("8458CC"), Gold = Hex("FFC548");

    /// <summary>(x, y) is the middle of its foot. It is 420 wide and 440 high.</summary>
    public static void VioletChateau(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        // The shadow takes x and y because the origin has not moved yet; everything after the next
        // line counts from the foot.
        canvas.GroundShadow(x, y, 200);
        using var place = canvas.At(x, y);
        using (canvas.Weathered(isWorn))
        {
            // The order gives the depth. This tower stands 110 higher, behind the hall, while the
            // two later ones cover the ends of the hall: the left one reaches from about -195 to
            // -61, and the hall begins at -70.
            Tower(canvas, 6, -110, 84, 186, 120, isWorn);
            Hall(canvas, isWorn);
            Tower(canvas, 176, 2, 58, 206, 112, isWorn);
            Tower(canvas, -128, 6, 128, 212, 178, isWorn);
            Gate(canvas, isWorn);
        }
        // The plants come after the weathered block has closed, so they keep their own colours.
        if (isWorn)
        {
            canvas.Climber("M-190 4Q-150-70-176-130Q-140-170-150-220", 17, LeafageArt.Ivy);
            canvas.Climber("M196 4Q170-60 190-120Q160-160 180-200", 14, LeafageArt.Ivy);
        }
        else canvas.Climber("M-70 4Q-58-60-84-100Q-60-150-90-190", 15, Hex("7FBF4A"), VineyardArt.RipeGrape);
    }

    static void Tower(SKCanvas canvas, float x, float foot, float width, float height, float roof, bool isWorn)
    {
        using var place = canvas.At(x, foot);
        var half = width / 2;
        // The shaft is 5 percent wider at the foot than at the top, and its lower edge bulges
        // downwards to look round.
        using var shaft = Svg($"M{-half} {-height}L{-half * 1.05f} 0Q0 {half * 0.2f} {half * 1.05f} 0L{half} {-height}Z");
        canvas.Body(shaft, Wall, slant: 0);
        // Stones may stick out past the wall, so they and the shade under the eaves are clipped to
        // the shaft.
        using (canvas.Inside(shaft))
        {
            Stones(canvas, shaft.Bounds);
            canvas.Box(new(-half, -height, half, -height * 0.66f), 0, Sunlight.Plum.WithAlpha(120), Sunlight.Plum.Clear());
        }
        // Windows start at 0.62 of the height and step down by 0.4 of it until less than 40 is
        // left. A height of 212 gives two, at about -131 and -47; a height of 180 would give one,
        // as the second would fall at -39.6.
        for (var y = -height * 0.62f; y < -40; y += height * 0.4f)
            canvas.CottageWindow(0, y + width * 0.12f, width * 0.24f, width * 0.38f, !isWorn, Hex("E8B088"));
        for (var i = -3; i <= 3; i++)
            canvas.Ball(i * half * 0.32f, -height + half * 0.1f, half * 0.14f, Wall.Lighter(0.5f), Wall.Mix(Sunlight.Plum, 0.3f));
        // The cone comes last and is 1.26 times as wide as the shaft, so its eaves hang over the
        // row of seven stone knobs.
        SlateCone(canvas, -height, half * 1.26f, roof, isWorn);
    }

    /// <summary>It flares at its eaves like a bell.</summary>
    static void SlateCone(SKCanvas canvas, float eaves, float half, float height, bool isWorn)
    {
        using var place = canvas.At(0, eaves);
        float bend = half * 0.62f, neck = half * 0.5f;
        using var cone = Svg(
            $"M{-half} 4Q{-bend} {-height * 0.16f} {-neck} {-height * 0.34f}L0 {-height}L{neck} {-height * 0.34f}" +
            $"Q{bend} {-height * 0.16f} {half} 4Q0 {half * 0.36f} {-half} 4Z");
        canvas.Body(cone, Slate, slant: 0.2f);
        using (canvas.Inside(cone))
        {
            // Dividing by the height keeps the rows of slate 14 apart on a cone of any height. A
            // height of 120 gives eight rows.
            for (var row = 0.02f; row < 0.95f; row += 14 / height)
                canvas.OvalLine(0, -height * row - half * 0.1f, half, half * 0.26f, 2, Sunlight.Plum.WithAlpha(60));
            if (isWorn) canvas.Oval(half * 0.24f, -height * 0.3f, half * 0.2f, half * 0.24f, Hex("3A2048"));
        }
        canvas.Rod(0, -height, 0, -height - 16, 3, Gold);
        canvas.Ball(0, -height, 5, Gold.Lighter(0.5f), Gold.Mix(Shadow, 0.2f));
        // A worn tower keeps its rod and ball but flies no pennant.
        if (isWorn) return;
        using var pennant = Svg($"M1 {-height - 18}q14-6 24 2t20 0q-10 10-20 12t-24 2Z");
        canvas.Shape(pennant, Hex("FF8FA0"), Hex("E0486E"));
    }

    static void Stones(SKCanvas canvas, SKRect wall)
    {
        // Seeding with the width gives a wall the same stones at every drawing, so they don't jump
        // about. Walls of the same whole width and height get the same pattern.
        var random = new Random((int)wall.Width);
        for (var i = 0; i < wall.Width * wall.Height / 900; i++)
        {
            // Stones lie in courses 14 apart, one for about every 900 of area: the hall, 250 by
            // 180, gets 50 in 12 courses. A stone is 20 long and may start right at the edge, so
            // the caller has to clip.
            float x = wall.Left + random.Next((int)wall.Width), y = wall.Top + 14 * random.Next((int)wall.Height / 14);
            canvas.Box(SKRect.Create(x, y, 20, 11), 5, Hex("C8846A", 60));
        }
    }

    /// <summary>Above an open arcade, where one could dine.</summary>
    static void Hall(SKCanvas canvas, bool isWorn)
    {
        var front = new SKRect(-70, -176, 180, 4);
        canvas.Box(front, 0, Wall.Lighter(0.3f), Wall, Wall.Mix(Sunlight.Plum, 0.25f));
        using (canvas.Inside(front)) Stones(canvas, front);
        // The roof reaches 4 below the top of the wall and must follow it to hide the seam. The
        // dormers then stand on the roof.
        using var slope = Svg("M-40-244H138L172-172H-80Z");
        canvas.Shingles(slope, 15, Slate);
        foreach (var x in new[] { 24, 90 }) Dormer(canvas, x, isWorn);
        foreach (var x in new[] { 22, 66, 110 }) canvas.CottageWindow(x, -106, 22, 38, !isWorn, Hex("E8B088"));
        canvas.Box(new(-10, -88, 152, -76), 5, Wall.Lighter(0.6f), Wall.Mix(Sunlight.Plum, 0.15f));
        // Arches are 34 wide and 46 apart, which leaves pillars of 12 between them.
        foreach (var x in new[] { 36, 82, 128 })
        {
            using var arch = Svg($"M{x - 17} 4V-42A17 17 0 0 1 {x + 17}-42V4Z");
            canvas.RoundedShape(arch, 8, Wall.Lighter(0.6f), Hex("E8B088"));
            canvas.Shape(arch, isWorn ? Colors("4A3468 6A4A78") : Colors("FF9A4E FFC85E FFF2B8"));
        }
    }

    static void Dormer(SKCanvas canvas, float x, bool isWorn)
    {
        using var gable = Svg($"M{x - 18}-184V-212L{x}-234L{x + 18}-212V-184Z");
        canvas.RoundedShape(gable, 5, Wall.Lighter(0.4f), Wall);
        canvas.CottageWindow(x, -190, 13, 22, !isWorn, Hex("E8B088"));
        using var hood = Svg($"M{x - 23}-208L{x}-238L{x + 23}-208");
        // The hood is stroked twice. The narrower, lighter line is shifted up and to the left, so
        // a dark edge remains below and to the right.
        canvas.ShapeLine(hood, 9, Slate.Mix(Shadow, 0.2f));
        using (canvas.At(-1, -2)) canvas.ShapeLine(hood, 5, Slate.Lighter(0.35f));
    }

    static void Gate(SKCanvas canvas, bool isWorn)
    {
        // The arch runs from -50 to 4, so its middle is -23. The door seam, the grapes and the
        // boards all use that number and have to move with it.
        using var arch = Svg("M-50 6V-56A27 27 0 0 1 4-56V6Z");
        canvas.RoundedShape(arch, 15, Wall.Lighter(0.6f), Hex("E0A080"));
        canvas.Shape(arch, isWorn ? Colors("5A3A60 7A5070") : Colors("E0486E A82E60"));
        canvas.Straight(-23, -80, -23, 6, 3, Sunlight.Plum.WithAlpha(120));
        canvas.GrapeBunch(-23, -126, 42, VineyardArt.RipeGrape);
        if (isWorn) canvas.BoardedUp(-23, 4, 40, 130);
    }
}
