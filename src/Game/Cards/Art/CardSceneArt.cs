/*
 * Paints a card's scene from back to front: sky, air, land, optional rays, then the lead picture
 * and up to two extras. LookOf turns the page's scenery into a kind of air, a kind of land and
 * five colours, which the drawing methods share. All chance comes from one seeded Random that is
 * passed along, so a card looks the same each time it is painted. Adding, removing or moving a
 * draw from it changes whatever is scattered afterwards.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Cards;

/// <summary>
/// The little scene on a card or a cover: sky and ground of its set, one large picture, small ones beside it.
/// It is drawn around (0, 0) and fills a square of 360; the caller cuts it to its frame.
/// </summary>
static class CardSceneArt
{
    /// <summary>
    /// Reach is half of the 360 square. As y grows downwards, the horizon at 44 lies a little below
    /// the middle, and the lead stands at 104, in front of it.
    /// </summary>
    const float Reach = 180, Horizon = 44, Foot = 104, LeadSize = 190, FigureSize = 222;

    enum Air { Day, Snow, Stars, SnowyStars, Bubbles, Wallpaper, Bunting }

    enum Land { Hills, Peaks, Shore, Waves, Pond, Seabed, Clouds, Moon, Table }

    public static void CardScene(this SKCanvas canvas, CardAlbumPage page, int place, bool hasRays)
    {
        var look = LookOf(page.Scenery);
        // Set and place form the seed, so neighbouring cards of one set get different hills and
        // clouds.
        var random = new Random(page.CardSetID * CardInfo.IdsPerSet + place);
        // Neighbouring places mirror each other. At place 3 the side is 1: both extras stand on
        // the right, the sun or moon on the left, and the lead moves 14 to the left to make room.
        var side = place % 2 == 0 ? -1 : 1;
        canvas.Box(new(-Reach, -Reach, Reach, Reach), 0, look.SkyTop, look.SkyFoot, look.SkyFoot);
        DrawAir(canvas, look, side, random);
        DrawLand(canvas, look, random);
        if (hasRays)
        {
            canvas.Glow(0, 0, 230, Hex("FFD84A", 240), Hex("FFA83A", 150), Hex("FF8A3A", 0));
            canvas.Rays(0, 0, 260, 14, Hex("FFF6B0", 245));
        }
        // A light patch behind the lead lifts it off the scenery; with rays it is stronger, to
        // hold its own against them.
        canvas.Glow(0, 0, 135, White.WithAlpha(hasRays ? (byte)200 : (byte)110));

        // Places start at 1 and must not exceed the number of pictures.
        var lead = page.PictureList[place - 1];
        // Needs at least two names parted by a comma. An extra that is the lead itself is left
        // out, so no picture appears twice.
        var extras = page.Extras.Split(',');
        if (extras[0] != lead) Stand(canvas, look, extras[0], side * 90, Horizon + 12, 80);
        Stand(canvas, look, lead, -side * 14, Foot, Things.IsFigure(lead) ? FigureSize : LeadSize);
        if (extras[1] != lead) canvas.Thing(extras[1], side * 94, Foot - 10, 56, turn: side * 12, shadow: 3);
        if (!hasRays) return;
        canvas.Spark(-side * 96, -92, 22, White);
        canvas.Spark(side * 104, -44, 14, White);
    }

    /// <summary>
    /// foot is where the picture touches the ground. Its centre goes 0.45 of the size above that,
    /// so a lead of 190 with its foot at 104 is centred at 18.5. The shadow's colour is mixed from
    /// the ground, to suit each scenery.
    /// </summary>
    static void Stand(SKCanvas canvas, Look look, string picture, float x, float foot, float size)
    {
        canvas.Oval(x, foot - size * 0.02f, size * 0.38f, size * 0.07f, look.GroundFoot.Mix(Shadow, 0.6f).WithAlpha(130), blur: 5);
        canvas.Thing(picture, x, foot - size * 0.45f, size);
    }

    static void DrawAir(SKCanvas canvas, Look look, int side, Random random)
    {
        // The kinds of air overlap: Snow takes the sun and clouds here and the flakes further
        // down, and SnowyStars the moon and the same flakes.
        if (look.Air is Air.Day or Air.Snow)
        {
            canvas.Glow(-side * 92, -118, 80, Hex("FFFBD8"), Hex("FFF0A0", 150), Hex("FFF0A0", 0));
            canvas.Cloud(side * random.Next(60, 100), -random.Next(84, 112), 120, White.WithAlpha(225));
            canvas.Cloud(-side * random.Next(90, 130), -random.Next(20, 50), 84, White.WithAlpha(170));
        }
        if (look.Air is Air.Stars or Air.SnowyStars)
        {
            canvas.Glow(-side * 96, -106, 56, Hex("FFF6C8", 130));
            canvas.Disc(-side * 96, -106, 20, Hex("FFFBE0"), Hex("FFE28A"));
            // The size is drawn inside the callback, so each spark uses three random numbers in
            // turn: x, y, size.
            Scatter(random, 14, (x, y) => canvas.Spark(x, y, random.Next(4, 10), Hex("FFF6C8")));
        }
        if (look.Air is Air.Snow or Air.SnowyStars) Scatter(random, 34, (x, y) => canvas.Disc(x, y, random.Next(2, 5), White));
        if (look.Air is Air.Bubbles)
        {
            canvas.Rays(side * 60, -230, 380, 22, White.WithAlpha(130));
            Scatter(random, 14, (x, y) => Bubble(canvas, x, y, random.Next(4, 11)));
        }
        if (look.Air is Air.Wallpaper or Air.Bunting) DrawWall(canvas, look);
    }

    static void Bubble(SKCanvas canvas, float x, float y, float radius) => canvas.OvalLine(x, y, radius, radius, 2, White.WithAlpha(170));

    static void DrawWall(SKCanvas canvas, Look look)
    {
        var flags = Colors("FF6F8E FFD23E 57C8FF 8BE05A");
        // Eight stripes, 44 apart, from -154 to 154. The dots lie midway between them, and each
        // second column starts 24 lower, half of the 48 between dots.
        for (var i = 0; i < 8; i++)
        {
            var x = -154f + i * 44;
            canvas.Box(new(x - 10, -Reach, x + 10, Horizon), 0, White.WithAlpha(44));
            for (var y = -150 + i % 2 * 24; y < Horizon; y += 48) canvas.Disc(x + 22, y, 3.5f, look.Far.WithAlpha(150));
            if (look.Air != Air.Bunting) continue;
            // The flags hang along a curve that sags in the middle: their tops are at about -109
            // for x = 22 and -146 for x = 154. Tilting the corners by x / 17 follows the slope of
            // that curve over the 19 to either side.
            var top = -108 - x * x / 620;
            using var flag = Polygon(new(x - 19, top + x / 17), new(x + 19, top - x / 17), new(x, top + 36));
            canvas.RoundedShape(flag, 3, flags[i % flags.Length]);
        }
    }

    static void DrawLand(SKCanvas canvas, Look look, Random random)
    {
        var ground = new SKRect(-Reach, Horizon, Reach, Reach);
        // Table and Clouds paint their whole ground and return. The other lands add just a
        // background and go on to the common ground and its specks; Moon matches no case and so
        // has nothing behind its ground.
        switch (look.Land)
        {
            case Land.Table:
                canvas.Box(new(-Reach, Horizon - 14, Reach, Horizon), 0, look.Far.Lighter(0.3f), look.Far);
                canvas.Box(ground, 0, look.GroundTop, look.GroundFoot);
                // The lines spread towards the viewer: one that starts at x = 100 ends at 170,
                // which makes the table look flat.
                for (var x = -200; x <= 200; x += 50) canvas.Straight(x, Horizon + 2, x * 1.7f, Reach, 3, White.WithAlpha(60));
                return;
            case Land.Clouds:
                // The first four clouds form the back row in the distant colour, the other four
                // the front row, 52 lower. The box below closes the gaps under them.
                for (var i = 0; i < 8; i++)
                    canvas.Cloud(-170 + i % 4 * 112 + random.Next(20), 84 + i / 4 * 52, 190, i < 4 ? look.Far : look.GroundTop);
                canvas.Box(new(-Reach, 136, Reach, Reach), 0, look.GroundTop);
                return;
            case Land.Shore or Land.Waves:
                canvas.Box(new(-Reach, Horizon - 44, Reach, Reach), 0, look.Far, look.Far.Lighter(0.6f));
                break;
            case Land.Peaks:
                // Four peaks, at -150, -50, 50 and 150 before the random shift. Their feet end
                // between 85 and 134, where the ground painted later hides them.
                for (var x = -150; x < Reach; x += 100) Peak(canvas, x + random.Next(-20, 20), Horizon - random.Next(60, 110), look.Far);
                break;
            case not Land.Moon:
                // The farther hill is mixed with the sky's foot, so that it looks hazier than the
                // nearer one.
                Hill(canvas, Horizon - 40, 30, random, look.Far.Mix(look.SkyFoot, 0.45f), look.Far);
                Hill(canvas, Horizon - 12, 26, random, look.Far, look.Far);
                break;
        }
        // Painted after the background, because it has to cover the lower edges of hills, peaks
        // and water.
        Hill(canvas, Horizon + 6, 12, random, look.GroundTop, look.GroundFoot);
        if (look.Land == Land.Pond) canvas.Oval(0, 104, 170, 42, Hex("6FD0F5"));
        for (var i = 0; i < 12; i++) Speck(canvas, look, random.Next(-150, 150), random.Next(68, 150), random);
    }

    static void Speck(SKCanvas canvas, Look look, float x, float y, Random random)
    {
        // Water gets ripples and hills get grass; peaks, shore, seabed and moon get flat darker
        // spots.
        if (look.Land is Land.Waves or Land.Pond) canvas.Straight(x - 12, y, x + 12, y, 3, White.WithAlpha(150));
        else if (look.Land is Land.Hills) canvas.GrassTuft(x, y, 16, look.GroundTop, random);
        else canvas.Oval(x, y, random.Next(5, 16), 3.5f, look.GroundFoot.Darker(0.12f).WithAlpha(120));
    }

    static void Peak(SKCanvas canvas, float x, float top, SKColor color)
    {
        // The sides fall 150 over a half width of 110. White comes first among the colours, for a
        // snowy top.
        using var rock = Polygon(new(x, top), new(x + 110, top + 150), new(x - 110, top + 150));
        canvas.RoundedShape(rock, 8, White, color, color);
    }

    static void Hill(SKCanvas canvas, float level, int swing, Random random, SKColor top, SKColor foot)
    {
        // One random phase shifts the whole wave. The ridge has 37 points, 10 apart, from -180 to
        // 180, which is nearly one full wave, and swing is the full height from trough to crest.
        // The two corners at the bottom close the shape.
        var phase = random.NextSingle() * MathF.Tau;
        var ridge = Enumerable.Range(-18, 37).Select(i => new SKPoint(i * 10, level + MathF.Sin(phase + i * 0.17f) * swing / 2));
        using var hill = Polygon([.. ridge, new(Reach, Reach), new(-Reach, Reach)]);
        canvas.Shape(hill, top, foot);
    }

    static void Scatter(Random random, int count, Action<float, float> draw)
    {
        // Next leaves out its upper bound, so x runs from -150 to 149 and y from -170 to 29, which
        // stays above the horizon.
        for (var i = 0; i < count; i++) draw(random.Next(-150, 150), random.Next(-170, 30));
    }

    /// <summary>
    /// Each string needs five colours in the order that Look reads them. A scenery not named here
    /// gets the dark room of the last line.
    /// </summary>
    static Look LookOf(CardScenery scenery) => scenery switch
    {
        CardScenery.Meadow => new(Air.Day, Land.Hills, "4FB4F5 D4F3FF 7CCB8A A6E464 4DB24E"),
        CardScenery.Field => new(Air.Day, Land.Hills, "5DB2F0 FFF1C8 9CCB6A FBDC6E DE9E34"),
        CardScenery.Autumn => new(Air.Day, Land.Hills, "FFA45C FFEBC0 D9703C E8B450 B06A2C"),
        CardScenery.Jungle => new(Air.Day, Land.Hills, "3CC0B0 E0F8C4 2F9A68 78CC52 27863F"),
        CardScenery.Savanna => new(Air.Day, Land.Hills, "FF8F66 FFE9A8 D98F5C F5CE72 D6963E"),
        CardScenery.Pond => new(Air.Day, Land.Pond, "6CC2F2 E6FAE8 6CC08A 9CDE68 48A850"),
        CardScenery.Snow => new(Air.Snow, Land.Peaks, "4A9CEB C4E6FF 8FB6E6 FFFFFF B4D4F5"),
        CardScenery.Ice => new(Air.Snow, Land.Peaks, "35B5D6 C6F4F0 6CC0DE E4FBFF 84CDEE"),
        CardScenery.SnowNight => new(Air.SnowyStars, Land.Peaks, "232C7C 6C80DA 5562B4 EAF0FF 98A8E6"),
        CardScenery.Night => new(Air.Stars, Land.Hills, "211A64 6456C4 37388A 4C9C8C 255A68"),
        CardScenery.Dusk => new(Air.Stars, Land.Hills, "5A2A9E FF9C62 8A4294 8C68C0 49308A"),
        CardScenery.Beach => new(Air.Day, Land.Shore, "3FB2F5 D2F6FF 14B4D2 FFF0BC F0C474"),
        CardScenery.Sea => new(Air.Day, Land.Waves, "56B6F7 FFF2D6 2C9CDE 4CCBEA 1674C8"),
        CardScenery.Reef => new(Air.Bubbles, Land.Seabed, "40D2E8 1880CC 1A68B0 F6E2AC CFA66A"),
        CardScenery.Sky => new(Air.Day, Land.Clouds, "3C86EA A8DCFF CFE6FF FFFFFF A8C8F0"),
        CardScenery.Space => new(Air.Stars, Land.Moon, "171050 7438B4 4C2C94 B8A8EE 6A56B8"),
        CardScenery.Kitchen => new(Air.Wallpaper, Land.Table, "6CCDC0 C8F2E2 3C9C96 F6CC8C D0904C"),
        CardScenery.Parlour => new(Air.Wallpaper, Land.Table, "EE8468 FFD2A4 B8584A CE8E56 8E5230"),
        CardScenery.Party => new(Air.Bunting, Land.Table, "8456DE E0A8F2 6A3CB8 FFC868 E2843C"),
        CardScenery.Sweets => new(Air.Bunting, Land.Table, "FF8EC0 FFDCEC E0609C C4F2E6 6CCCC0"),
        _ => new(Air.Wallpaper, Land.Table, "3A2A70 7C62B4 2C2058 A87C64 5E3C44"),
    };

    /// <param name="Dyes">The sky above and below, the distance, the ground behind and in front.</param>
    sealed record Look(Air Air, Land Land, string Dyes)
    {
        /// <summary>
        /// Parsed once when the look is made, so the properties below merely pick from the array;
        /// with fewer than five colours they would throw.
        /// </summary>
        readonly SKColor[] colors = Colors(Dyes);

        public SKColor SkyTop => colors[0];
        public SKColor SkyFoot => colors[1];
        public SKColor Far => colors[2];
        public SKColor GroundTop => colors[3];
        public SKColor GroundFoot => colors[4];
    }
}
