/*
 * Draws an underwater court in fixed canvas coordinates. DrawLand paints the still scenery from
 * back to front, while the constructor registers the light on the stairs, eight things with their
 * rectangles, and four rising bubbles. The methods for those things take a canvas and wornOut, and
 * that flag alone decides between the bleached look and the lively one. Carpet, landing, stairs
 * and courthouse meet because their numbers agree, not because one is computed from another, so
 * moving one means moving its neighbours too. The class keeps no changing state of its own; its
 * static colours and the sun's position are what the methods share.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// The sea's court of justice, seen from its sandy floor: the sun comes down through the waves, and everything that waits is bleached.
/// </summary>
sealed class CoralCourt : Place
{
    /// <summary>
    /// The height at which water meets sand. OpenSea, Floor and Way build on it, but the terrace,
    /// reef and plants have their own numbers and do not follow when it changes.
    /// </summary>
    const float FarSand = 800;

    /// <summary>
    /// Above the top of the canvas, so the sun itself is out of sight. The glow in OpenSea and the
    /// beams in DrawLand both start here and move together.
    /// </summary>
    static readonly SKPoint Sun = new(210, -190);

    static readonly SKColor Coral = Hex("FF7A66"), Pink = Hex("FF86B8"), Amber = Hex("FFB347"), Violet = Hex("A678F0"),
        Lime = Hex("B4E05A"), Weed = Hex("2FA67E"), Teal = Hex("2FBFB4"), Deep = Hex("2C1A6E"), Night = Hex("4A3CB4"),
        Carpet = Hex("E8547C"), Dull = Hex("8A5C94");

    public CoralCourt()
    {
        // This light has the courthouse's number, 1, because the brightness on the stairs comes
        // from its door.
        Light(1, LitStairs);
        // The numbers are not positions in this list: it runs 1, 7, 3, 8, 5, 2, 4, 6. The
        // rectangles are left, top, right, bottom, and the drawing methods use the same canvas
        // coordinates, so whoever moves a drawing must move its rectangle as well.
        Object(1, new(425, 262, 890, 708), Courthouse);
        Object(7, new(160, 380, 410, 690), GossipFish);
        Object(3, new(174, 670, 596, 990), JudgeOtto);
        Object(8, new(728, 790, 920, 960), Clerk);
        Object(5, new(650, 962, 912, 1170), SlowWitness);
        Object(2, new(446, 985, 720, 1268), HeavyEvidence);
        Object(4, new(176, 1015, 432, 1296), Benches);
        Object(6, new(755, 1200, 915, 1390), ShellOfSilence);
        // Index supplies i from 0 to 3, which gives the bubbles the offsets 0, 0.27, 0.54 and
        // 0.81, so that they do not rise in step. The loop variables are new in each round, so
        // each lambda keeps its own x, y and radius.
        foreach (var (i, (x, y, radius)) in new[] { (130, 1260, 12), (960, 980, 14), (690, 560, 9), (250, 640, 10) }.Index())
            Moving(0, Around(x, y, radius * 2.4f, radius * 2.4f), Motion.Rise(260, 9, i * 0.27f), canvas => canvas.AirBubble(x, y, radius));
    }

    public override SKPoint[] Feet => [new(430, 1512), new(640, 1512)];

    public override SceneAir Air => SceneAir.Underwater;

    public override void DrawLand(SKCanvas canvas)
    {
        // The order is the depth: what comes later covers what came before. The floor buries the
        // foot of the reef wall, whose rectangle reaches down to 850 while the sand begins near
        // 800, and the stairs must follow Way because their landing covers the upper end of the
        // carpet.
        OpenSea(canvas);
        FarTown(canvas);
        canvas.ReefWall(new(-30, 640, 350, 850), 74, Coral, Amber, Pink);
        Floor(canvas);
        Terrace(canvas);
        Way(canvas);
        using (canvas.OutOfTheBeams()) Stairs(canvas);
        Middle(canvas);
        // Clear in the middle and dark towards its rim, so the edges of the picture sink into
        // night. The beams and the foreground come after it and are not darkened.
        canvas.Glow(450, 760, 1500, Night.Clear(), Night.Clear(), Night.WithAlpha(14), Night.WithAlpha(190));
        canvas.SeaBeams(Sun, 1700, Hex("8FFFE8", 48), (36, 5), (47, 8), (60, 6), (71, 9), (84, 5));
        Foreground(canvas);
    }

    /// <summary>Jellyfish light the way, and the gold thread lies open to everybody: pulled tight, and nowhere cut.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        // One path serves shadow, dark edge and bright core, so the three cannot drift apart. It
        // ends at (656, 700), just above the top stair at (656, 722), and has to move with the
        // stairs.
        using var thread = Svg("M560 2200C660 2000 450 1860 530 1680S580 1440 545 1330S640 1040 630 890L654 722L656 700");
        using (canvas.At(3, 5)) canvas.ShapeLine(thread, 8, Deep.WithAlpha(110), blur: 3);
        canvas.ShapeLine(thread, 9, Hex("E8962E"));
        using (canvas.At(-1, -1)) canvas.ShapeLine(thread, 5, Hex("FFE48A"));
        foreach (var (x, y, size, color) in ((int, int, int, SKColor)[])
        [
            (404, 262, 56, Pink), (484, 196, 68, Amber), (588, 160, 82, Violet), (692, 200, 66, Pink),
            (950, 420, 90, Violet), (120, 330, 100, Pink), (395, 400, 60, Violet), (60, 860, 110, Amber), (1010, 880, 100, Pink),
        ])
            canvas.JellyLantern(x, y, size, color);
    }

    static void OpenSea(SKCanvas canvas)
    {
        // The water goes on 60 below FarSand because the edge of the sand is wavy: its curve dips
        // to about 813 on the right, and a backcloth ending at 800 would leave a gap there.
        canvas.Backcloth(-200, FarSand + 60, Colors("4FE0DC 22BBD0 1493C4 2A9CC8 86DCD8"));
        canvas.Glow(Sun.X, Sun.Y, 900, Hex("FFFFF0"), Hex("D0FFF0", 170), Hex("8FF0E4", 60), Hex("8FF0E4", 0));
        canvas.LightNet(150, SceneFrame.Top - 700, 40, White.WithAlpha(120));
        canvas.Shoal(330, 300, 120, 17, Hex("4FC8DC"));
        // This scope lasts to the end of the method, so whatever is added below the whale is
        // tinted like it.
        using var far = canvas.ThroughWater(Hex("2AA4CC", 96));
        canvas.Thing("whale", 880, 190, 250, turn: -8);
    }

    /// <summary>Others live here too: towers and gardens, ever paler.</summary>
    static void FarTown(SKCanvas canvas)
    {
        // The tint stands for distance: strength 205 for the hill and its towers, 150 for the
        // garden before them, and 90 for the plants in Middle. Something new belongs in the scope
        // that fits its depth.
        using (canvas.ThroughWater(Hex("4FBAD4", 205)))
        {
            // The hill goes down to 900, well below the edge of the sand, which is painted later
            // and hides its flat bottom.
            using var hill = Svg("M-20 650Q60 560 150 590T300 690T470 720T640 600T820 500T1100 440V900H-20Z");
            canvas.Shape(hill, Hex("6A8CD0"), Hex("B8F0E0"));
            foreach (var (x, y, height) in ((int, int, int)[])[(180, 610, 150), (232, 640, 110), (930, 520, 190), (985, 500, 130), (1040, 480, 170)])
                canvas.SpiralTower(x, y, height, Pink, isLit: true);
        }
        using (canvas.ThroughWater(Hex("46B4CC", 150)))
        {
            foreach (var (x, y, height) in ((int, int, int)[])[(280, 720, 300), (340, 730, 220), (940, 700, 320), (1010, 700, 420), (1070, 700, 300)])
                canvas.Kelp(x, y, height, Weed);
            canvas.Staghorn(400, 750, 150, Coral);
        }
    }

    static void Floor(SKCanvas canvas)
    {
        // Q bends the edge up to about 787 on the left, and T mirrors that bend, so it dips by as
        // much on the right.
        using var sand = Svg($"M-20 {FarSand}Q240 {FarSand - 26} 540 {FarSand}T1100 {FarSand}V2200H-20Z");
        canvas.Shape(sand, Colors("96DCD4 E4F0CE FCE8BE FAD0B8 E6A8C0 A884D0 5F6CCC 3A50B0"));
        canvas.Oval(150, FarSand + 4, 260, 20, Deep.WithAlpha(90), blur: 11);
        Dunes(canvas);
    }

    static void Way(SKCanvas canvas)
    {
        Aisle(canvas);
        // The two nets of light come after the carpet, so they play over cloth and sand alike.
        // Different mesh sizes keep them from lying exactly on each other.
        foreach (var mesh in (int[])[26, 40]) canvas.LightNet(FarSand + 10, 1600, mesh, Hex("FFFFF0", 66));
    }

    static void Dunes(SKCanvas canvas)
    {
        for (var i = 0; i < 12; i++)
        {
            // Scattered without chance, so the dunes are the same at each drawing: i * 397 % 1080
            // gives 0, 397, 794, then 1191 - 1080 = 111, and so on. The heights run from 930 to
            // 1612, and the dunes grow wider as they come nearer.
            float x = i * 397 % 1080, y = 930 + i * 62, half = 150 + i * 8;
            canvas.Oval(x, y, half, half * 0.12f, Hex("FFFBE0", 120), blur: 12);
            canvas.Oval(x + 40, y + half * 0.2f, half, half * 0.1f, Hex("B0708E", 44), blur: 12);
        }
    }

    /// <summary>The court stands higher than everybody else.</summary>
    static void Terrace(SKCanvas canvas)
    {
        canvas.Oval(760, 890, 390, 40, Deep.WithAlpha(110), blur: 16);
        // The wall comes before the slab, whose front edge lies near 755 and so hides the wall's
        // upper rim at 742.
        canvas.ReefWall(new(410, 742, 1110, 880), 66, Pink, Amber, Lime, Coral);
        using var top = Svg("M404 724Q420 668 560 656H860Q960 652 1120 590V750Q1040 742 980 758T850 752T720 760T580 754T470 758Q396 756 404 724Z");
        using (canvas.At(0, 10)) canvas.ShapeLine(top, 8, Deep.WithAlpha(90), blur: 6);
        canvas.Shape(top, Hex("B4E4D4"), Hex("F6E0BC"), Hex("E6B8A8"));
    }

    /// <summary>The way to justice is long, but soft.</summary>
    static void Aisle(SKCanvas canvas)
    {
        using SKPath cloth = Svg("M584 878C596 1040 452 1170 446 1400S400 1800 310 2200H830C700 1800 640 1560 640 1400S736 1060 676 878Z"),
            hems = Svg("M591 878C605 1040 466 1170 461 1400S418 1800 334 2200M806 2200C682 1800 625 1560 625 1400S723 1060 669 878");
        // The hems are two open lines within the cloth, 7 from its edge at the top and 24 at the
        // bottom, because the carpet widens towards the viewer. If the cloth changes, they must be
        // redrawn with it.
        using (canvas.At(8, 10)) canvas.ShapeLine(cloth, 10, Deep.WithAlpha(90), blur: 8);
        canvas.Shape(cloth, Carpet.Lighter(0.2f), Carpet, Carpet.Mix(Night, 0.35f), Carpet.Mix(Night, 0.8f));
        canvas.ShapeLine(hems, 8, Hex("FFD98A"));
    }

    static void Stairs(SKCanvas canvas)
    {
        // The landing comes first, because the lowest step reaches down to 889.5 and has to stand
        // on it, while the landing begins at 880.
        Landing(canvas);
        for (var i = 0; i < 6; i++)
        {
            // From the top step down, each a little lower, wider and further left. The next tread
            // begins 17.5 below this origin (29.5 - 12) and this riser ends at 20, so they overlap
            // by 2.5 and no gap shows. The shift is undone at the end of each round and does not
            // add up.
            using var place = canvas.At(656 - i * 5, 722 + i * 29.5f);
            // The rug grows to a half width of 45 on the last step. Around x = 631 that is 586 to
            // 676, which meets the upper end of the aisle at 584 to 676.
            float half = 84 + i * 6, rug = 29 + i * 3.2f;
            using SKPath tread = Svg($"M{6 - half}-12H{half - 6}L{half} 2H{-half}Z"), lying = Svg($"M{4 - rug}-13H{rug - 4}L{rug} 3H{-rug}Z");
            canvas.Box(new(-half, 0, half, 20), 3, Hex("E2968E"), Hex("A8688E"));
            canvas.RoundedShape(tread, 4, Hex("F4CDBC"), Hex("FFF4E4"));
            canvas.Box(new(-rug, 2, rug, 20), 0, Carpet.Mix(Deep, 0.15f), Carpet.Mix(Deep, 0.4f));
            canvas.Shape(lying, Carpet, Carpet.Lighter(0.3f));
            foreach (var side in (int[])[-1, 1]) canvas.Straight(side * (rug - 7), -10, side * (rug - 5), 18, 4 + i * 0.6f, Hex("FFD98A"));
        }
    }

    /// <summary>Where the stairs meet the sand.</summary>
    static void Landing(SKCanvas canvas)
    {
        using SKPath whole = Svg("M508 880H752L774 918V930Q774 938 764 938H496Q486 938 486 930V918Z"), top = Svg("M508 880H752L774 918H486Z");
        canvas.Oval(640, 938, 158, 12, Deep.WithAlpha(120), blur: 7);
        canvas.Shape(whole, Hex("E2968E"), Hex("A8688E"));
        canvas.Shape(top, Hex("F0C4B6"), Hex("FFF4E4"));
        // The stone has just covered the carpet, so the whole aisle is painted again, clipped to
        // the landing. That keeps both pieces in line. The last band, from 918 down, darkens the
        // front face together with the carpet on it.
        using var inside = canvas.Inside(whole);
        canvas.Oval(630, 888, 128, 10, Deep.WithAlpha(90), blur: 5);
        Aisle(canvas);
        canvas.Box(new(486, 918, 774, 940), 0, Deep.WithAlpha(70));
    }

    /// <summary>They lie in the shade until light falls on them from the door.</summary>
    static void LitStairs(SKCanvas canvas)
    {
        // White leaves the colours as they are, and the second colour is added: 56 to red, 34 to
        // green, 12 to blue, stopping at 255. The filter works on the finished layer at Restore,
        // so overlapping parts are brightened once. The same Stairs method paints both looks, so
        // the lit steps fall exactly on those in the shade.
        using var lit = new SKPaint { ColorFilter = SKColorFilter.CreateLighting(White, Hex("38220C")) };
        canvas.SaveLayer(lit);
        Stairs(canvas);
        canvas.Restore();
    }

    static void Middle(SKCanvas canvas)
    {
        using (canvas.ThroughWater(Hex("4FBCD0", 90)))
        {
            canvas.SeaFan(1000, 740, 220, Violet);
            canvas.Staghorn(936, 724, 120, Pink);
            canvas.SeaFan(436, 740, 90, Pink);
            canvas.Kelp(126, 1000, 560, Weed.Lighter(0.2f));
        }
        canvas.Kelp(56, 1040, 800, Weed);
        canvas.Kelp(8, 1080, 620, Weed);
        canvas.Staghorn(1066, 980, 230, Hex("7C9CE8"));
        canvas.BrainCoral(30, 1120, 92, Amber);
        canvas.SeaAnemone(1050, 1290, 76, Pink);
    }

    static void Foreground(SKCanvas canvas)
    {
        canvas.SeaFan(1040, 1800, 320, Teal);
        canvas.Staghorn(40, 1800, 320, Coral);
        canvas.BrainCoral(210, 1800, 84, Violet);
        canvas.SeaAnemone(880, 1830, 80, Lime);
        canvas.ClamLamp(330, 1700, 130);
        canvas.ClamLamp(758, 1690, 120);
        using var shade = canvas.OutOfTheBeams();
        canvas.SeaFan(270, 2010, 230, Pink);
        canvas.TubeSponge(90, 2050, 320, Violet);
        canvas.BrainCoral(960, 2000, 150, Teal);
        canvas.Staghorn(1050, 2170, 330, Violet);
        canvas.SeaAnemone(360, 2130, 120, Pink);
        canvas.TubeSponge(760, 2160, 200, Coral);
    }

    /// <summary>
    /// The rectangle is the one registered for object 1 in the constructor; the two must stay
    /// equal.
    /// </summary>
    static void Courthouse(SKCanvas canvas, bool wornOut) =>
        canvas.Sunlit(new(425, 262, 890, 708), wornOut, () => canvas.ShellCourthouse(656, 706, 452, wornOut));

    /// <summary>Two whisper; everybody hears it. Until they come, their house looks out for them.</summary>
    static void GossipFish(SKCanvas canvas, bool wornOut)
    {
        // Only the sponge is weathered: the scope ends with this statement, so the eyes and the
        // speech puff keep their full colours.
        using (canvas.Weathered(wornOut)) canvas.TubeSponge(282, 690, 116, Violet);
        if (wornOut)
        {
            canvas.EyesInTheDark(256, 574, 62);
            canvas.EyesInTheDark(322, 598, 54);
            canvas.SpeechPuff(300, 540, 96, inside =>
            {
                foreach (var x in new[] { -52, 0, 52 }) inside.Disc(x, 0, 18, Hex("8C7CB4"));
            }, mirrored: true);
            return;
        }
        using (canvas.At(346, 506, turn: -4)) canvas.ChattyFish(Hex("4C9CFF"), Amber);
        using (canvas.At(222, 520, turn: 5))
        {
            // The negative width mirrors this fish, so that it faces the other one. It must come
            // after the move, or the fish would be mirrored about the canvas edge instead of its
            // own place.
            canvas.Scale(-0.9f, 0.9f);
            canvas.ChattyFish(Pink, Violet);
        }
        canvas.SpeechPuff(294, 458, 90, inside => inside.JaspersFace(), mirrored: true);
    }

    static void JudgeOtto(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut)
        {
            canvas.OctopusJudge(368, 984, 290);
            return;
        }
        // The worn look is put together from loose pieces around the spot where the judge would
        // be, (368, 984). The numbers below are offsets from it.
        using var bleached = canvas.Weathered(wornOut);
        using var place = canvas.At(368, 984);
        canvas.JudgesBench();
        canvas.WigStand(-16, -112, 150);
        foreach (var (x, y, turn) in ((int, int, int)[])[(80, -122, 70), (-124, -12, -70), (128, -10, 100)])
            using (canvas.At(x, y, turn)) canvas.Gavel(50);
    }

    static void Clerk(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut)
        {
            // The crab comes before the desk, which then covers its lower part. This scope ends
            // with the block, so the desk below is placed in canvas coordinates again.
            using var place = canvas.At(828, 930, scale: 0.98f);
            canvas.RoundCrab(Hex("FF5C86"));
            canvas.CrabClaw(Hex("FF5C86"), isRight: true);
        }
        using var bleached = canvas.Weathered(wornOut);
        canvas.ClerksDesk(828, 966, 160, isAtWork: !wornOut);
        if (wornOut) canvas.EyesInTheDark(828, 938, 66);
    }

    static void SlowWitness(SKCanvas canvas, bool wornOut)
    {
        // The podium is painted in both looks, and first, because the hourglass or the turtle
        // stands on it.
        using (canvas.Weathered(wornOut)) canvas.ShellPodium(800, 1164, 96, 40, Coral);
        if (wornOut) canvas.Stand("hourglass-done", 800, 1112, 92);
        else using (canvas.At(810, 1116)) canvas.SlowTurtle();
    }

    static void HeavyEvidence(SKCanvas canvas, bool wornOut)
    {
        canvas.SunkenAnchor(580, 1240, 244, wornOut ? Hex("746A80") : Hex("4C8BE0"), isBound: !wornOut);
        // The anchor is shared by both looks and differs in colour and binding. The weed comes
        // after it, so it grows in front.
        if (!wornOut) return;
        foreach (var (x, y, height) in ((int, int, int)[])[(596, 1226, 190), (510, 1240, 116), (652, 1244, 92)]) canvas.Kelp(x, y, height, Weed);
    }

    /// <summary>Nobody has sat here for long: one has sunk in, and weed grows on both.</summary>
    static void Benches(SKCanvas canvas, bool wornOut)
    {
        if (!wornOut)
        {
            canvas.CoralBench(270, 1160, 176, Coral, Teal);
            canvas.CoralBench(314, 1284, 220, Pink, Violet);
            return;
        }
        using var bleached = canvas.Weathered(wornOut);
        // Drawn at 0, 0 inside a turned place, so the bench tips about its own spot. With its real
        // position inside the turn it would swing around the canvas corner.
        using (canvas.At(276, 1162, turn: -9)) canvas.CoralBench(0, 0, 170, Dull, null);
        using (canvas.At(314, 1288, turn: 8)) canvas.CoralBench(0, 0, 212, Dull, null);
        foreach (var (x, y, height) in ((int, int, int)[])[(204, 1172, 110), (396, 1300, 150), (232, 1290, 76)]) canvas.Kelp(x, y, height, Weed);
    }

    static void NoMusic(SKCanvas canvas, float x, float y)
    {
        using var place = canvas.At(x, y);
        using SKPath note = Svg("M-6 10V-14L11-18V6"), red = Svg("M-16-16L16 16");
        // The pole starts at 20 and the sign has a radius of 29, so the sign, painted next, hides
        // the joint.
        canvas.Rod(0, 20, 0, 120, 8, Amber);
        canvas.Disc(0, 0, 29, Hex("FF6A7E"), Hex("D83A62"));
        canvas.Disc(0, 0, 21, White, Hex("F4E4F4"));
        canvas.ShapeLine(note, 4, Deep);
        foreach (var (headX, headY) in new[] { (-10, 10), (7, 6) }) canvas.Oval(headX, headY, 6, 4.5f, Deep);
        canvas.ShapeLine(red, 6, Hex("E8486C"));
    }

    /// <summary>Whoever listens to it hears nothing, as long as the cork is in.</summary>
    static void ShellOfSilence(SKCanvas canvas, bool wornOut)
    {
        using var bleached = canvas.Weathered(wornOut);
        canvas.Oval(842, 1384, 84, 14, Deep.WithAlpha(110), blur: 8);
        using (canvas.At(838, 1386)) canvas.VelvetCushion(80, Violet);
        // The sign stands between cushion and conch: painted after the one and before the other.
        if (!wornOut) NoMusic(canvas, 884, 1226);
        using (canvas.At(834, 1354, scale: 1.1f)) canvas.SingingConch(Teal, isSilent: true);
        if (wornOut) canvas.Oval(892, 1412, 36, 7, Deep.WithAlpha(120), blur: 5);
        // The same cork in two places: lying on the floor over its own shadow when worn out,
        // otherwise at the conch's mouth.
        using (wornOut ? canvas.At(890, 1388, turn: 98, scale: 0.9f) : canvas.At(896, 1310, turn: 86)) Cork(canvas);
    }

    /// <summary>Its wide end is up.</summary>
    static void Cork(SKCanvas canvas)
    {
        // Drawn around 0, 0, so that the caller's turn spins it in place. The upper end is 60 wide
        // and the lower one 44.
        using var cork = Svg("M-30-20Q0-28 30-20L22 24Q0 34-22 24Z");
        canvas.RoundedShape(cork, 6, Hex("F6CF96"), Hex("D09A5E"), Hex("A8693C"));
        canvas.Oval(0, -20, 29, 8, Hex("FFE4B8"));
        foreach (var (x, y) in new[] { (-16, -4), (6, -6), (17, 4), (-6, 8), (-14, 18), (8, 19) }) canvas.Oval(x, y, 4, 2.4f, Hex("8E5632", 170));
    }
}
