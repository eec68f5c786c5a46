/*
 * Paints a seaside castle from simple shapes, in coordinates where y grows downwards and the foot
 * of the castle is at 0. HarbourCastle moves the canvas to that foot and then calls the private
 * painters from back to front, so their order decides what hides what. Towers are built from a
 * wall, a Window and a ConeRoof, and the roof adds a Pennant. One flag, isWorn, runs through
 * nearly all of them and swaps lights, flags and banners for dark panes, holes, bars and ivy.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A castle whose keep is a lighthouse, and whose gate is wide enough for a cloud.</summary>
static class HarbourCastleArt
{
    static readonly SKColor Wall = Hex("FFE9CC"), Roof = Hex("F0566A"), Gold = Hex("FFC548");

    /// <summary>(x, y) is the middle of its foot. It is 350 wide and 470 high.</summary>
    public static void HarbourCastle(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        using (canvas.Fading(isWorn))
        {
            // The two rear towers stand at -100, behind the rampart that starts at -138, so their
            // feet are hidden. The front pair comes last because it has to cover the ends of the
            // rampart.
            Tower(canvas, -84, -100, 54, 150, isWorn);
            Tower(canvas, 86, -100, 50, 112, isWorn);
            LightTower(canvas, isWorn);
            Rampart(canvas, new(-128, -138, 128, 6));
            Gate(canvas, isWorn);
            Tower(canvas, -138, 6, 70, 172, isWorn);
            Tower(canvas, 138, 10, 66, 140, isWorn);
        }
        if (!isWorn) return;
        // The ivy is painted after the fading block has closed, so the fading does not touch it,
        // but still inside the place opened above, so its path counts from the castle's foot.
        canvas.Climber("M-168 8Q-130-40-152-84Q-120-110-136-150", 15, LeafageArt.Ivy);
        canvas.Climber("M106 10Q90-40 60-60Q50-100 84-128", 14, LeafageArt.Ivy);
    }

    /// <summary>
    /// Window and roof are sized from the wall. A width of 70 gives a half of 35, a foot that
    /// spreads to 37.1 on either side, and a roof that reaches 49.7 from the middle and rises 95.2.
    /// </summary>
    static void Tower(SKCanvas canvas, float x, float foot, float width, float height, bool isWorn)
    {
        using var place = canvas.At(x, foot);
        var half = width / 2;
        using var wall = Svg($"M{-half} {-height}L{-half * 1.06f} 0Q0 {half * 0.3f} {half * 1.06f} 0L{half} {-height}Z");
        canvas.Body(wall, Wall, slant: 0);
        using (canvas.Inside(wall)) canvas.Box(new(-half, -height, half, -height * 0.6f), 0, Hex("8A3A6A", 130), Hex("8A3A6A", 0));
        Window(canvas, -height * 0.62f, width * 0.36f, !isWorn);
        ConeRoof(canvas, -height, half * 1.42f, width * 1.36f, isWorn);
    }

    /// <summary>Narrow, so its bars are thin.</summary>
    static void Window(SKCanvas canvas, float y, float width, bool isLit)
    {
        var pane = Around(0, y, width, width * 1.6f);
        if (isLit) canvas.BoxGlow(pane, width / 2, width * 0.5f, Hex("FFC840", 220));
        canvas.Box(pane.Inset(-3), width / 2 + 3, Wall.Lighter(0.5f), Hex("C88A8A"));
        canvas.Box(pane, width / 2, isLit ? Colors("FFFDE0 FFD050") : Colors("4A3A68 3A2C58"));
        canvas.Straight(0, pane.Top, 0, pane.Bottom, 2, Hex("D0805A"));
        canvas.Straight(pane.Left, y, pane.Right, y, 2, Hex("D0805A"));
    }

    static void ConeRoof(SKCanvas canvas, float eaves, float half, float height, bool isWorn)
    {
        // From here on 0 is the eaves and -height the tip. The pennant goes first, so that the
        // roof and the ball on its tip cover the lower end of the pole.
        using var place = canvas.At(0, eaves);
        if (!isWorn) Pennant(canvas, -height);
        using var roof = Svg(
            $"M{-half} 4Q{-half * 0.36f} {-height * 0.3f} 0 {-height}Q{half * 0.36f} {-height * 0.3f} {half} 4Q0 {half * 0.42f} {-half} 4Z");
        canvas.Body(roof, Roof, slant: 0.3f);
        using (canvas.Inside(roof))
        {
            // Five rows of tiles, at 0.12 to 0.80 of the height. The ovals are as wide at the top
            // as at the eaves, so the clip has to trim them to the cone.
            for (var row = 0.12f; row < 0.9f; row += 0.17f)
                canvas.OvalLine(0, -height * row - half * 0.1f, half, half * 0.3f, 2.4f, Sunlight.Plum.WithAlpha(52));
            using var hole = Svg($"M{half * 0.1f} {-height * 0.2f}l{half * 0.3f} {-height * 0.16f}l{half * 0.16f} {height * 0.2f}Z");
            if (isWorn) canvas.RoundedShape(hole, 6, Hex("4A2A50"));
        }
        canvas.Ball(0, -height, half * 0.1f + 1, Gold.Lighter(0.5f), Gold.Mix(Shadow, 0.2f));
    }

    static void Pennant(SKCanvas canvas, float y)
    {
        canvas.Rod(0, y, 0, y - 32, 3, Gold);
        using var cloth = Svg($"M1 {y - 32}q16-6 26 2t22 2q-12 8-22 12t-26 4Z");
        canvas.Shape(cloth, Hex("7FE6DA"), Hex("1FA9AE"));
    }

    static void LightTower(SKCanvas canvas, bool isWorn)
    {
        using var shaft = Svg("M-40-346L-54-100H54L40-346Z");
        canvas.Body(shaft, Wall.Lighter(0.25f), slant: 0);
        // The stripes reach 70 to either side, beyond the shaft's 54 at its widest, and the clip
        // cuts them so that their ends follow its slope.
        using (canvas.Inside(shaft))
            foreach (var y in (int[])[-310, -226])
                canvas.Body($"M-70 {y}Q0 {y + 18} 70 {y}V{y + 40}Q0 {y + 58}-70 {y + 40}Z", Roof);
        Window(canvas, -246, 25, !isWorn);
        using var lantern = canvas.At(0, -342, scale: 1.13f);
        // Moving back by 342 makes -342 the fixed point of the scaling, so the lantern's numbers
        // can still be counted from the castle's foot. The ball at -452 lands at -342 - 110 * 1.13
        // = -466.3.
        canvas.Translate(0, 342);
        if (!isWorn) canvas.Glow(0, -380, 104, Hex("FFFBE0"), Hex("FFF0A0", 130), Hex("FFE58A", 0));
        canvas.Box(Around(0, -378, 50, 50), 6, isWorn ? Colors("6A5A88 4A3A68") : Colors("FFFFFF FFF6B0"));
        foreach (var x in (int[])[-23, 0, 23]) canvas.Rod(x, -352, x, -404, 4, Hex("E88A2E"));
        canvas.Body("M-52-356Q0-344 52-356L46-340Q0-328-46-340Z", Wall);
        canvas.Body("M-36-402Q-30-440 0-448Q30-440 36-402Q0-392-36-402Z", Roof);
        canvas.Ball(0, -452, 7, Gold.Lighter(0.5f), Gold.Mix(Shadow, 0.2f));
    }

    static void Rampart(SKCanvas canvas, SKRect box)
    {
        // With the box from -128 to 128 this sets eight battlements, from -116 to 115. They reach
        // 10 below the top edge, and the wall painted next covers that part.
        for (var x = box.Left + 12; x < box.Right; x += 33)
            canvas.Box(new(x - 11, box.Top - 18, x + 11, box.Top + 10), 4, Wall.Lighter(0.4f), Wall);
        canvas.Box(box, 6, Wall.Lighter(0.2f), Wall, Wall.Mix(Roof, 0.28f));
        canvas.Box(new(box.Left, box.Top + 4, box.Right, box.Top + 16), 4, Gold.Lighter(0.3f), Gold.Mix(Roof, 0.3f));
        // A fixed seed gives the same stones at each drawing. The ranges 220 and 6 are fitted to
        // this one box: the last stone ends at 125 of 128, and the lowest at -15, above the bottom
        // at 6. A smaller box needs smaller ranges.
        var chance = new Random(3);
        for (var i = 0; i < 22; i++)
            canvas.Box(SKRect.Create(box.Left + 12 + chance.Next(220), box.Top + 26 + 17 * chance.Next(6), 22, 12), 5, Hex("D88E8E", 60));
    }

    static void Gate(SKCanvas canvas, bool isWorn)
    {
        using var arch = Svg("M-46 8V-52A46 46 0 0 1 46-52V8Z");
        canvas.RoundedShape(arch, 18, Wall.Lighter(0.5f), Hex("E8AFA0"));
        canvas.Shape(arch, isWorn ? Colors("3E2E5C 5A4A78") : Colors("FF9E5A FFD77A FFF6D0"));
        if (isWorn) for (var x = -30; x <= 30; x += 20) canvas.Rod(x, -92, x, 6, 5, Hex("8A7A90"));
        // The cloud is wider than the gate, so it is clipped to the arch and seems to come through
        // it.
        using (canvas.Inside(arch))
            if (!isWorn) canvas.Billow(8, 16, 100, White, Hex("E0A0D0"));
        canvas.Thing("anchor", 0, -116, 46, shadow: 2);
        // At 78 from the middle the banners hang between the arch, which ends at 46, and the front
        // towers, which begin at about 103.
        if (!isWorn) foreach (var x in (int[])[-78, 78]) Banner(canvas, x);
    }

    static void Banner(SKCanvas canvas, float x)
    {
        using var cloth = Svg($"M{x - 15} -112H{x + 15}V-40L{x} -52L{x - 15} -40Z");
        canvas.Shape(cloth, Hex("7FE6DA"), Hex("1FA9AE"));
        canvas.Disc(x, -80, 8, Gold.Lighter(0.4f), Gold);
        canvas.Rod(x - 18, -112, x + 18, -112, 5, Gold);
    }
}
