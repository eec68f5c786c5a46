/*
 * Paints a finished coast and, over its right side, a cloth whose picture is only stitched in
 * outline, with gold stitches along the border. Draw works from back to front: coast, shadow,
 * cloth with its plan, seam, needle. The Hem outline ties the steps together, since it casts the
 * shadow, clips the cloth and leads the stitches. Positions are fixed canvas coordinates, so the
 * end of the seam and the start of thread and needle have to be moved together.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What a player sees who has restored everything: the next shore, half sewn.</summary>
static class NextPlace
{
    /// <summary>
    /// The height of the horizon. Sky, glow, hill and water follow it, but shore, ship and flowers
    /// have heights of their own and stay put when it changes.
    /// </summary>
    const float Sea = 300;

    /// <summary>What lies to the right of it is still linen.</summary>
    const string Hem = "M478-20Q530 70 500 150T536 300T492 420T530 570H860V-20Z";

    static readonly SKColor Leaf = Hex("63C05C"), Pencil = Hex("8A6FC0");

    public static void Draw(SKCanvas canvas)
    {
        Coast(canvas);
        using var linen = Svg(Hem);
        // Drawn before the cloth, which then hides the inner half of this line. The shift to the
        // left and down keeps the outer half visible on the coast.
        using (canvas.At(-5, 5)) canvas.ShapeLine(linen, 16, Shadow.WithAlpha(150), blur: 8);
        // Linen and Plan both draw past the curve of the hem, so this clip gives the cloth its
        // edge. It ends before the seam, whose stitches lie on both sides of that edge.
        using (canvas.Inside(linen))
        {
            Linen(canvas);
            Plan(canvas);
        }
        Seam(canvas, linen);
        Needle(canvas);
    }

    static void Coast(SKCanvas canvas)
    {
        canvas.Box(new(0, 0, 832, Sea), 0, Colors("4C63DC 9A86F0 FFB6C4 FFE6B4"));
        canvas.Glow(330, Sea - 16, 330, Hex("FFF8D8"), Hex("FFE3A0", 140), Hex("FFD890", 0));
        canvas.Billow(110, 180, 250, Hex("FFF6F0"), Hex("C8A8EC"));
        canvas.Billow(400, 118, 170, Hex("FFF6F0"), Hex("D4A8E4"));
        canvas.Box(new(0, Sea, 832, 540), 0, Colors("FFD9A8 7CCBE8 3E9AE0 2A62C0"));
        WaterArt.Glitter(canvas, new(200, Sea + 12, 470, 540), 46);
        canvas.Hill(new(Sea - 22, 12, 1.2f), Hex("B6A2EC"), Hex("9C9CE4"), edge: 2);
        // Painted after the hill, the water covers whatever of it reaches below the horizon.
        canvas.Box(new(0, Sea, 832, 540), 0, Colors("FFD9A8 7CCBE8 3E9AE0 2A62C0"));
        WaterArt.Glitter(canvas, new(200, Sea + 12, 470, 540), 46);

        using var shore = Svg("M150 420Q250 336 400 330T700 330V600H210Q90 500 150 420Z");
        // Lies 12 lower than the sand that is painted over it next, so a pale rim is left along
        // the lower shore.
        using (canvas.At(0, 12)) canvas.ShapeLine(shore, 16, White.WithAlpha(150), blur: 3);
        canvas.Shape(shore, Hex("FFE9BC"), Hex("E8B878"));
        using var meadow = Svg("M206 420Q280 356 410 350T700 340V600H260Q150 500 206 420Z");
        canvas.Shape(meadow, Hex("BCE86E"), Hex("4DB868"));
        canvas.Tree(232, 436, 120, Leaf);
        canvas.Cottage(350, 440, 150, Hex("F0648C"), isLivedIn: true);
        canvas.Tree(462, 452, 180, Hex("45AE78"));
        Ship(canvas);
        // The remainders scatter the flowers without chance, so they stand in the same spots at
        // every drawing. Flower 7 gets x = 226 + 259 % 250 = 235, y = 466 + 161 % 70 = 487 and, as
        // 7 % 3 is 1, the yellow.
        for (var i = 0; i < 16; i++)
            PlantArt.Flower(canvas, 226 + i * 37 % 250, 466 + i * 23 % 70, 18, i % 3 == 0 ? Hex("FF6F9E") : i % 3 == 1 ? Hex("FFD24E") : White);
    }

    /// <summary>The Brave Biscuit is on her way.</summary>
    static void Ship(SKCanvas canvas)
    {
        using (canvas.At(92, 402, scale: 0.5f)) canvas.SailingShip(Hex("FF6F5E"), "cookie");
        foreach (var (x, y, half) in ((int, int, int)[])[(92, 404, 92), (80, 413, 70), (112, 421, 44)])
            canvas.Straight(x - half, y, x + half, y, 5, White.WithAlpha(170));
    }

    static void Linen(SKCanvas canvas)
    {
        // Begins at 440 because the hem swings left to about 445 near the bottom; a later start
        // would leave a gap there.
        canvas.Box(new(440, 0, 832, 540), 0, Colors("FFFAEC FFF0D4 F6DDB8"));
        // One loop lays the threads both ways. From step 396 on the upright ones fall beyond 832,
        // the right end of the cloth.
        for (var step = 0; step < 540; step += 9)
        {
            canvas.Straight(440, step, 832, step, 2, Bronze.WithAlpha(26));
            canvas.Straight(440 + step, 0, 440 + step, 540, 2, Bronze.WithAlpha(26));
        }
    }

    /// <summary>Orla has drawn what comes next.</summary>
    static void Plan(SKCanvas canvas)
    {
        using SKPath
            land = Svg("M480 352Q620 300 700 336T860 330M500 470Q640 430 860 470"),
            lighthouse = Svg("M636 330L648 196H688L700 330ZM640 196H696M650 196V166H686V196M646 166L668 140L690 166ZM643 252H694"),
            hill = Svg("M700 330Q760 226 860 250"),
            tree = Svg("M770 430V376M770 380C716 380 716 310 758 312C764 270 816 280 806 318C842 324 830 384 770 380Z"),
            boat = Svg("M560 426H640L622 452H578ZM598 426V372L636 418H598M590 420L592 384L566 420Z"),
            cloud = Svg("M716 128C690 128 692 96 718 98C724 66 772 68 774 94C806 88 812 128 782 128Z"),
            light = Svg("M700 176L812 150M702 186L816 192");
        foreach (var line in new[] { land, hill, lighthouse, tree, boat, cloud, light })
        {
            // The wider pale line goes first and keeps the stitches readable on the weave.
            canvas.ShapeLine(line, 7, Hex("FFFDF6", 200));
            canvas.Stitch(line, 4, Pencil);
        }
    }

    static void Seam(SKCanvas canvas, SKPath linen)
    {
        canvas.ShapeLine(linen, 6, Hex("E2BF8E"));
        using var clip = canvas.Inside(new SKRect(0, 0, 600, 540));
        using var measure = new SKPathMeasure(linen, false);
        for (var at = 30f; at < 640; at += 27)
        {
            // Stops at the height where the thread begins, at 372, so the hem below it stays
            // unsewn.
            if (!measure.GetPositionAndTangent(at, out var spot, out var way) || spot.Y > 372) break;
            // Slants the stitch against the hem: where the hem runs straight down, its direction
            // is 90 degrees and the stitch is turned by 90 - 62 = 28.
            using var place = canvas.At(spot.X, spot.Y, MathF.Atan2(way.Y, way.X) * 180 / MathF.PI - 62);
            canvas.Straight(-17, 3, 17, 3, 8, Bronze.WithAlpha(120));
            canvas.Straight(-17, 0, 17, 0, 8, Hex("D9962C"));
            canvas.Straight(-15, -1, 15, -1, 4, Hex("FFE98A"));
        }
    }

    static void Needle(SKCanvas canvas)
    {
        using var thread = Svg("M512 372C560 430 470 520 380 494S190 470 150 512S40 520-20 470");
        using (canvas.At(3, 7)) canvas.ShapeLine(thread, 10, Shadow.WithAlpha(110), blur: 3);
        canvas.ShapeLine(thread, 10, Hex("C9762C"));
        canvas.ShapeLine(thread, 7, Hex("FFD24A"));
        canvas.ShapeLine(thread, 2.5f, Hex("FFF6B8"));

        // The same point at which the thread starts. Turned by 34 degrees, the needle points down
        // to the left, with its tip near (414, 518).
        using var place = canvas.At(512, 372, turn: 34);
        using var needle = Svg("M-7-4Q-9-26 0-32Q9-26 7-4L3 150L0 176L-3 150Z");
        // This shift is turned along with the needle, so on the canvas the shadow falls about 2 to
        // the right and 8 down.
        using (canvas.At(6, 6)) canvas.Shape(needle, Shadow.WithAlpha(120));
        canvas.Shape(needle, Hex("FFFFFF"), Hex("A9A6D8"));
        canvas.Straight(1.5f, 0, 1, 140, 2, White);
        canvas.Oval(0, -16, 2.6f, 9, Hex("7A5AA8"));
        canvas.Spark(0, 60, 20, White);
    }
}
