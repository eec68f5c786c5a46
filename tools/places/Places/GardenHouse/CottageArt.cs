/*
 * Draws the cottage around (0, 0), the middle of its foot, and lets isAsleep choose between two
 * states. Cottage moves and scales the canvas, then paints the building inside Sunlit from back to
 * front: chimney, walls, main roof, dormer, gable, door. Afterwards a sleeping house gets
 * Overgrowth and Nightcap, a waking one the spoon, Flowers and RosyDoor. The parts share fixed
 * coordinates, so a moved door, window or chimney takes its decorations along only if their
 * numbers are changed as well.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A grandmother's cottage, 470 wide and 415 high at its own scale. Asleep, it snores.</summary>
static class CottageArt
{
    static readonly SKColor[] Plaster = Colors("FFF7DE FBE0B8 EDB99C"), Tiles = Colors("FF9E6E F45A58 DC4680");
    static readonly SKColor[] Roses = Colors("FF5F94 FFB3CC");
    static readonly SKColor Leaf = Hex("5FC05C");

    public static void Cottage(this SKCanvas canvas, float x, float y, float scale, bool isAsleep)
    {
        using var place = canvas.At(x, y, scale: scale);
        canvas.GroundShadow(0, 0, 225);
        canvas.Sunlit(new(-240, -460, 240, 20), isAsleep, () =>
        {
            // The chimney goes first because its foot, down to -300, has to vanish behind the main
            // roof.
            canvas.Box(new(108, -382, 152, -300), 4, Colors("F3B49A C07890"));
            canvas.Box(new(100, -392, 160, -372), 7, Colors("FFD9BE D98F92"));
            // A touch of plum sets this long wall back behind the gable, which uses the plain
            // plaster.
            canvas.Box(new(-188, -170, 204, 4), 10, [.. Plaster.Select(color => color.Mix(Sunlight.Plum, 0.1f))]);
            canvas.GardenWindow(new(78, -112, 158, -44), 10, !isAsleep);
            Shutters(canvas, isAsleep);
            MainRoof(canvas, isAsleep);
            Dormer(canvas, isAsleep);
            Gable(canvas, isAsleep);
            Door(canvas, isAsleep);
        });
        if (isAsleep)
        {
            Overgrowth(canvas);
            Nightcap(canvas);
            return;
        }
        canvas.StandingSpoon(50, -330, 108, 8, Hex("FFD86A")); // magic always leaves one
        Flowers(canvas);
        RosyDoor(canvas);
    }

    /// <summary>On its chimney. Whoever knocks hears it snore.</summary>
    static void Nightcap(SKCanvas canvas)
    {
        // The shift of 46 lowers the brim's ends from -416 to -370, onto the chimney's top; the
        // brim's middle, 130, is the chimney's too.
        using var place = canvas.At(0, 46);
        using var snores = Svg("M26-472H44L26-452H44M-8-514H16L-8-488H16");
        canvas.ShapeLine(snores, 6, White.WithAlpha(230));
        // Mirroring about x = 130 brings the ball from 213 to 260 - 213 = 47. The snores are drawn
        // before this line, or their letters would be reversed.
        canvas.Scale(-1, 1, 130, 0); // it hangs over the roof
        using SKPath cap = Svg("M90-418Q86-470 118-492Q146-508 172-492Q188-450 170-418Q130-404 90-418Z"),
            tip = Svg("M132-500Q176-514 200-470Q216-444 214-412Q198-424 184-446Q166-476 132-500Z");
        Striped(cap, "M80-446Q130-430 186-448", "M88-476Q126-462 182-476");
        Striped(tip, "M174-462L204-486", "M188-434L222-446");
        using var brim = Svg("M90-416Q130-402 170-416");
        canvas.ShapeLine(brim, 20, Hex("D8C8F0"));
        using (canvas.At(-1, -2)) canvas.ShapeLine(brim, 14, Hex("FFF8FA"));
        canvas.Ball(213, -404, 15, White, Hex("C8B4E8"));

        void Striped(SKPath cloth, params string[] ways)
        {
            canvas.Body(cloth, Hex("6C8CF0"));
            // The clip lets stripes run past the cloth's edge without showing, and it ends with
            // each call, so the tip is not cut to the cap's shape.
            using var inside = canvas.Inside(cloth);
            foreach (var way in ways)
            {
                using var stripe = Svg(way);
                canvas.ShapeLine(stripe, 9, Hex("FFF0F4"));
            }
        }
    }

    /// <summary>Somebody sleeps under the roof, behind a window of her own.</summary>
    static void Dormer(SKCanvas canvas, bool isAsleep)
    {
        using var place = canvas.At(98, -196);
        using SKPath front = Svg("M-34 24V-26Q-22-54 0-66Q22-54 34-26V24Z"), eaves = Svg("M-50-14Q-22-42 0-82Q22-42 50-14");
        canvas.Shape(front, Plaster);
        // The eaves get their thickness from one line stroked three times: a blurred shadow 8
        // lower, a dark stroke 19 wide, and a lighter one 12 wide moved up and left. Gable builds
        // its eaves the same way.
        using (canvas.At(0, 8)) canvas.ShapeLine(eaves, 14, Sunlight.Plum.WithAlpha(90), blur: 4);
        canvas.ShapeLine(eaves, 19, Tiles[2].Mix(Sunlight.Plum, 0.35f));
        using (canvas.At(-1, -3)) canvas.ShapeLine(eaves, 12, Tiles[1].Lighter(0.12f));
        canvas.GardenWindow(new(-17, -30, 17, 14), 15, !isAsleep);
        canvas.Box(new(-32, 20, 32, 32), 5, Colors("B79CFF 7C52D6"));
    }

    static void RosyDoor(SKCanvas canvas)
    {
        canvas.Climber("M-125 1Q-133-55-123-91Q-109-143-66-145Q-23-143-9-91Q1-55-7 1", 14, Leaf, Hex("FF6F9E"), Hex("FFB8CE"), Hex("FFF3E4"));
        for (var i = 0; i < 8; i++)
        {
            // The wreath's middle, -66, is the door's, halfway between -106 and -26.
            var bloom = OnCircle(-66, -77, 17, i * 45);
            canvas.Blossom(bloom.X, bloom.Y, 9, Colors("FF6F9E FFD24E B98AF5 FFFFFF")[i % 4]);
        }
        canvas.Glow(26, -79, 42, Hex("FFE38A", 190));
        canvas.Box(new(16, -97, 36, -63), 6, Colors("FFFBD8 FFC552"));
        canvas.Box(new(12, -104, 40, -95), 4, Colors("B98AF5 6B43C8"));
    }

    /// <summary>As violet as the door. Asleep, one of them hangs by a single hinge.</summary>
    static void Shutters(SKCanvas canvas, bool isAsleep)
    {
        foreach (var (x, turn) in new[] { (57, 0), (179, isAsleep ? 14 : 0) })
        {
            // The origin moves to the shutter's top, so the turn of 14 degrees swings it from
            // there. Both stand 9 clear of the window, which spans 78 to 158.
            using var place = canvas.At(x, -116, turn);
            canvas.Box(new(-12, 0, 12, 76), 5, Sunlight.Plum.WithAlpha(90));
            canvas.Box(new(-13, -2, 11, 74), 5, Colors("B79CFF 7C52D6"));
            for (var y = 10; y < 68; y += 13) canvas.Straight(-7, y, 5, y, 4, Sunlight.Plum.WithAlpha(80));
        }
    }

    static void MainRoof(SKCanvas canvas, bool isAsleep)
    {
        using var roof = Svg("M-216-138Q-168-210-146-326Q10-306 164-338Q186-216 234-138Q110-122 0-130Q-110-126-216-138Z");
        using (canvas.At(0, 12)) canvas.ShapeLine(roof, 10, Sunlight.Plum.WithAlpha(90), blur: 7);
        canvas.RoundedShape(roof, 12, Tiles[0], Tiles[2]);
        using var clip = canvas.Inside(roof);
        var random = new Random(8);
        const float size = 27;
        // Lower rows go first, so each row overlaps the one beneath: tiles are 36 high but rows 27
        // apart. Odd rows shift by half a tile, and the term in x * x lets the rows sag, by about
        // 30 at x = 243.
        for (var row = 8; row >= 0; row--)
        {
            for (var column = -9; column <= 9; column++)
            {
                float x = (column + row % 2 * 0.5f) * size, y = -350 + row * size + x * x * 0.0005f;
                // Asleep, about one tile in seven is missing. The draw happens only then, so the
                // two states tint their tiles differently, while the fixed seed keeps each state
                // the same at every painting.
                var isLost = isAsleep && random.Next(7) == 0;
                var tile = Tiles[0].Mix(Tiles[1], row / 4f > 1 ? 1 : row / 4f).Mix(Tiles[2], random.NextSingle() * 0.4f + row * 0.04f);
                // The dark bed is painted even for a lost tile, which makes the hole; under a tile
                // that is there, 5 of it show below as shadow.
                canvas.Box(new(x - 14, y + 4, x + 14, y + 41), 13, Sunlight.Plum.WithAlpha(120));
                if (!isLost) canvas.Box(new(x - 13, y, x + 13, y + 36), 12, tile, tile.Lighter(0.22f));
            }
        }
    }

    static void Gable(SKCanvas canvas, bool isAsleep)
    {
        using var wall = Svg("M-160 4V-140Q-100-210-66-318Q-32-210 28-140V4Z");
        canvas.Shape(wall, Plaster);
        using var eaves = Svg("M-188-118Q-106-196-66-344Q-26-196 56-118");
        using (canvas.At(0, 12)) canvas.ShapeLine(eaves, 26, Sunlight.Plum.WithAlpha(80), blur: 6);
        canvas.ShapeLine(eaves, 32, Tiles[2].Mix(Sunlight.Plum, 0.35f));
        using (canvas.At(-1, -4)) canvas.ShapeLine(eaves, 22, Tiles[1].Lighter(0.12f));
        using (canvas.At(-3, -9)) canvas.ShapeLine(eaves, 6, Tiles[0].Lighter(0.45f));
        canvas.GardenWindow(Around(-66, -196, 48, 48), 24, !isAsleep);
        using var star = Star(-66, -376, 22, 0.5f);
        canvas.Straight(-66, -370, -66, -340, 5, Hex("D98A2C"));
        canvas.RoundedShape(star, 6, Colors("FFF3A0 F0A030"));
    }

    static void Door(SKCanvas canvas, bool isAsleep)
    {
        canvas.Box(new(-116, -134, -16, 4), 48, Hex("FFF8E6"), Hex("DDAF9C"));
        canvas.Box(new(-106, -124, -26, 4), 40, isAsleep ? Colors("8A6AA8 5E4680") : Colors("A98BFF 6B43C8"));
        foreach (var x in new[] { -80, -52 }) canvas.Straight(x, -112, x, 0, 3, Sunlight.Plum.WithAlpha(70));
        canvas.Disc(-40, -56, 6, Colors("FFF3A0 E09A2C"));
        canvas.Box(new(-126, -4, -6, 12), 8, Colors("FFF0D2 C99C98"));
    }

    static void Flowers(SKCanvas canvas)
    {
        // The two beds leave -132 to 6 free for the doorstep, which spans -126 to -6.
        canvas.FlowerBed(new(-204, 6), new(-132, 8), 62, Leaf, Roses);
        canvas.FlowerBed(new(6, 8), new(214, 8), 44, Leaf, Colors("FFFFFF FFD65A B98AF5"));
        canvas.Climber("M198 0Q214-90 196-140Q150-168 96-148", 17, Leaf, Roses);
        // This row runs along the foot of the window at -44, and the next along the dormer's sill,
        // whose middle is at 98.
        canvas.Climber("M72-36H164", 10, Leaf, Colors("FF6F8E FFFFFF FFD65A"));
        canvas.Climber("M68-170H128", 8, Leaf, Colors("FFFFFF FFD65A"));
    }

    static void Overgrowth(SKCanvas canvas)
    {
        // Ivy stems start at the ground, y = 0, and the longest climb onto the roof; they are
        // painted after the building so that they cross walls and eaves.
        canvas.Climber("M190 0Q216-90 190-150Q130-190 150-260", 22, LeafageArt.Ivy);
        canvas.Climber("M120 0Q140-60 116-96", 14, LeafageArt.Ivy);
        canvas.Climber("M-186 0Q-206-90-160-150Q-130-210-100-230", 20, LeafageArt.Ivy);
        canvas.Climber("M-10 0Q10-70-12-130", 12, LeafageArt.Ivy);
    }
}
