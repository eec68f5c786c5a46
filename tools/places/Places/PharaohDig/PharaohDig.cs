/*
 * Draws a night scene over a dig and the eight things that can be found in it. The constructor
 * gives each thing a place, a box, two looks and a light, mostly through Put; isWorn picks the
 * look it has until it is found. DrawLand paints the sky and the ground in moonlight, and each
 * light then uncovers a recorded picture of the same ground in its day colours. Both come from
 * Ground, so whatever changes there changes by night and by day alike. Places are fixed numbers,
 * and several of them occur in more than one method and must be moved together.
 */
using static Velmora.Places.CarefulPitArt;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The night is of lapis; whatever is found shines in it like gold.</summary>
sealed class PharaohDig : Place
{
    /// <summary>
    /// Static fields are filled from top to bottom, and Signs near the end copies these colours and
    /// those of Clay and Linen. They must stay above it, or the map would be painted with empty
    /// colours.
    /// </summary>
    static readonly SKColor Lapis = Hex("2756CC"), Turquoise = Hex("2CC4B8"), Coral = Hex("F0605A"), Gold = Hex("FFC640");
    /// <summary>
    /// Large scales the king and his sand by this, and the glimmer on his lamp is placed with it.
    /// The box given to Put for him is written in finished size and does not follow.
    /// </summary>
    const float KingSize = 1.4f;
    /// <summary>
    /// The land's outline, from the horizon at about 640 down past the picture. It is the shape of
    /// the far sand and also the bound for the glow and shading of the lights, so that these stay
    /// off the sky.
    /// </summary>
    const string Dunes = "M-20 640Q160 600 330 652T700 650Q900 600 1100 646V2200H-20Z";

    /// <summary>
    /// X is the middle, Foot the base line and Half half the width: the first spans 596 to 1096
    /// with its tip at 400. The feet lie below the horizon line on purpose, since the dunes are
    /// painted over them.
    /// </summary>
    static readonly (int X, int Foot, int Half, int Height)[] Pyramids = [(846, 700, 250, 300), (92, 690, 140, 150)];
    /// <summary>
    /// The middle of each column's top. The column hangs down from here, and its lantern, light and
    /// glimmer are all placed from the same point.
    /// </summary>
    static readonly (int X, int Y)[] Columns = [(44, 1640), (1030, 1760)];
    static readonly SKColor Clay = Hex("E8824E"), Wood = Hex("C07848"), Rose = Hex("E04A8C"), Linen = Hex("FFF0D4");

    /// <summary>
    /// Night recolours the whole ground in DrawLand, while Moonlit only dims a single thing that
    /// has not been found, and the sand before it.
    /// </summary>
    static readonly SKColorFilter Night = Moonlight(), Moonlit = ColorChange.Mute(0.72f, 0.9f, 0.8f, 0.94f);

    /// <summary>The moon stands at the left.</summary>
    static readonly SKImageFilter SilverEdge = WaitingLooks.EdgeOfLight(-5, -5, Hex("FFFFFF", 240));

    /// <summary>On sand as bright as gold, only what is darker at its edge stands out.</summary>
    static readonly SKImageFilter ShadedEdge = SKImageFilter.CreateDropShadow(0, 2, 2, 2, Hex("6A1C48", 230));

    /// <summary>Every lamp shows the same land once more, and what was brushed out of the sand there.</summary>
    static readonly Lazy<SKPicture> ByDaylight = new(() => NightRevealArt.Recorded(canvas => Ground(canvas, isSwept: true)));

    /// <summary>
    /// For the two columns, whose lanterns burn from the start: their light must not give away the
    /// collar, which only the swept ground shows.
    /// </summary>
    static readonly Lazy<SKPicture> Unswept = new(() => NightRevealArt.Recorded(canvas => Ground(canvas, isSwept: false)));

    /// <summary>
    /// The things are listed by rising foot, from the tent at 690 to the map at 1432, which is from
    /// the back to the front. The ids do not follow that order.
    /// </summary>
    public PharaohDig()
    {
        // The tent brings its own scale, so size stays 1. The knob on its pole ends at -270, and
        // 270 * 0.76 is 205, just within the height of 206.
        Put(1, 242, 690, 164, 206, (canvas, isWorn) => { using (canvas.At(0, 0, scale: 0.76f)) DiggersTent(canvas, isWorn); }, 300);
        // Without a reach Put makes no light for the king; KingsLight is registered for him below
        // instead.
        Put(5, 540, 1010, 540, 745, (canvas, isWorn) => Large(canvas, () => canvas.OnionKing(isWorn)), sand: canvas => Large(canvas, canvas.OnionKingDrift));
        Put(3, 780, 1190, 270, 330, ZazaTheCamel, 400, size: 1.28f);
        Put(4, 276, 1222, 226, 300, VeryOldJar, 400, size: 1.34f);
        // The heap lies at -62 because the stump of the broken handle stands there. Once the
        // pickaxe is found, it draws its own heap at another spot.
        Put(2, 398, 1252, 140, 150, CarefulPickaxe, 260, sand: canvas => PickaxeHeap(canvas, -62), size: 0.68f);
        Put(6, 678, 1254, 126, 132, BagOfOldButtons, 280, size: 0.66f);
        Put(7, 850, 1290, 126, 130, CarefulScorpion, 280, Burrow, size: 0.72f);
        Put(8, 540, 1432, 350, 190, MapInTheSand, 520);
        Light(5, KingsLight);
        // Lamp.Y is measured in the king's own drawing, so it is scaled as he is and counted from
        // his foot at 1010.
        Glimmer(5, 540, 1010 + OnionKingArt.Lamp.Y * KingSize, 56, Hex("FFFBE0"));
        foreach (var (i, (x, y)) in Columns.Index()) Glimmer(0, x, y - 44, 46, Hex("FFF0A0"), i * 0.4f);
        Price(5, 540, 900);
    }

    /// <summary>
    /// KingsLight throws shadows from these same two spots, 2 higher. Move them in both places.
    /// </summary>
    public override SKPoint[] Feet => [new(266, 1510), new(814, 1510)];

    /// <param name="sand">Lies before it until it is found. It is soft, and has no edge of light.</param>
    void Put(int id, float x, float foot, float width, float height, Action<SKCanvas, bool> draw, float reach = 0, Action<SKCanvas>? sand = null, float size = 1)
    {
        // A reach of 0 means that the caller sees to the light. Otherwise its middle lies 40 above
        // the foot.
        if (reach > 0)
            Light(id, canvas => Lamplight(canvas, x, foot - 40, reach));
        // The box is in the measures of the scene and takes no account of size. The jar at 276,
        // 1222 with 226 by 300 gets 163 to 389 across and 922 to 1236 down; the last 14 are below
        // its foot.
        var box = new SKRect(x - width / 2, foot - height, x + width / 2, foot + 14);
        Object(id, box, (canvas, isWorn) =>
        {
            // Until it is found, a thing is dimmed and edged with silver. Afterwards it keeps its
            // colours and gets the dark edge, except for the tent (1) and the king (5), which get
            // none.
            using (var look = new SKPaint { ColorFilter = isWorn ? Moonlit : null, ImageFilter = isWorn ? SilverEdge : id is 1 or 5 ? null : ShadedEdge })
            {
                // The layer gathers the whole drawing first, so the edge runs around the thing and
                // not around each shape in it. The extra 60 on every side leaves room for the edge
                // and for parts that overhang the box.
                canvas.SaveLayer(box.Inset(-60), look);
                using (canvas.At(x, foot, scale: size)) draw(canvas, isWorn);
                canvas.Restore();
            }
            if (!isWorn || sand == null) return;
            using var pale = new SKPaint { ColorFilter = Moonlit };
            // A second layer, after the first is closed: the sand then covers the silver edge too,
            // where it lies before the thing.
            canvas.SaveLayer(box.Inset(-60), pale);
            using (canvas.At(x, foot, scale: size)) sand(canvas);
            canvas.Restore();
        });
    }

    static void Large(SKCanvas canvas, Action draw)
    {
        // Put has already moved the origin to the foot, so the king grows upwards and sideways
        // from where he stands.
        using var place = canvas.At(0, 0, scale: KingSize);
        draw();
    }

    /// <summary>The onion in his hands is the sun of this place: it turns the whole dig to gold, and whatever stands there throws a long shadow.</summary>
    static void KingsLight(SKCanvas canvas)
    {
        // The daylight has to come first, because all that follows only tints and brightens what
        // is already there.
        Lamplight(canvas, 540, 900, 1060);
        // Soft light brightens under light colours and darkens under dark ones, so a single
        // gradient warms the middle and sinks the rim into violet. With a radius of 900 the gold
        // fades by 306 and the plum is reached at 630.
        using (var depth = new SKPaint { BlendMode = SKBlendMode.SoftLight })
        {
            depth.Shader = SKShader.CreateRadialGradient(new(540, 960), 900, [Hex("FFF0A0", 150), Hex("FFD080", 60), Hex("8A2C60", 110), Hex("401870", 210)], [0, 0.34f, 0.7f, 1], SKShaderTileMode.Clamp);
            using var dunes = Svg(Dunes);
            canvas.DrawPath(dunes, depth);
        }
        // Rays and glow are gathered in a layer and then added to the land in one go, which can
        // only make it brighter.
        using var light = new SKPaint { BlendMode = SKBlendMode.Plus };
        canvas.SaveLayer(light);
        canvas.Rays(540, 620, 620, 16, Hex("FFC860", 60));
        canvas.Glow(540, 1040, 300, Hex("FF9050", 50), Hex("FF8040", 20), Hex("FF8040", 0));
        canvas.Restore();
        // These are the feet of the jar, pickaxe, bag, camel and scorpion, about 4 higher than in
        // the constructor, and then the two points of Feet. A shadow grows with its distance below
        // the light: at 1218 it is (1218 - 820) * 0.5 = 199 long. Anything moved in the
        // constructor must be moved here as well.
        foreach (var (x, y, half) in ((int, int, int)[])[(276, 1218, 78), (400, 1248, 28), (678, 1250, 36), (790, 1186, 80), (850, 1286, 42), (266, 1508, 40), (814, 1508, 40)])
            canvas.LongShadow(new(540, 820), x, y, half, (y - 820) * 0.5f, Hex("8A2E5C"));
    }

    /// <summary>Blue and gold would make grey where they meet: rose lies between them.</summary>
    static void Lamplight(SKCanvas canvas, float x, float y, float reach, SKPicture? ground = null)
    {
        using var dunes = Svg(Dunes);
        using (canvas.Inside(dunes))
        {
            // Lighten keeps the brighter value of each channel, so the rose shows on the dark
            // ground without dimming anything. It goes a fifth further than the light itself: 360
            // for a reach of 300.
            using var blend = new SKPaint { BlendMode = SKBlendMode.Lighten };
            canvas.SaveLayer(Around(x, y, reach * 2.4f, reach * 2.4f), blend);
            canvas.Glow(x, y, reach * 1.2f, Rose.WithAlpha(170), Rose.WithAlpha(130), Rose.Clear());
            canvas.Restore();
        }
        // This stands outside the clip, as the pyramids rise above the dune line and should be lit
        // too. The daylight picture is recorded only when a light without a ground of its own
        // first asks for it.
        canvas.Reveal(x, y, reach, White, ground ?? ByDaylight.Value);
    }

    /// <summary>The stars know where the needle went, and a little lamp burns for everything that was found.</summary>
    public override void DrawFestive(SKCanvas canvas)
    {
        using SKPath needle = Svg("M384 318L482 282L600 232L640 180L672 196L652 230L600 232"),
            ship = Svg("M850 300L910 306L984 300L956 344L880 344L850 300M910 306L912 206L980 274"),
            thread = Svg("M660 190C720 110 760 330 800 270S830 230 850 296");
        // The thread runs from beside the needle's eye to the bow of the ship, and is sewn first
        // so that the stars lie over it.
        canvas.Stitch(thread, 5, Hex("FFF0C0"));
        foreach (var figure in new[] { needle, ship })
        {
            canvas.ShapeLine(figure, 3, Hex("DCEBFF", 150));
            // Both outlines pass through some corners again, such as 600, 232 in the needle, and
            // Distinct gives each corner one star. The size comes from the star's place and so
            // stays the same at each drawing: 384 % 9 is 6, which makes 19.
            foreach (var star in figure.Points.Distinct()) canvas.Spark(star.X, star.Y, 13 + star.X % 9, Hex("FFFBE0"));
        }
        foreach (var i in (int[])[-6, 4, 5, 6]) // between them stand the tent and the king
        {
            var spot = OnStep(0, i * 0.16f, 0);
            canvas.Glow(spot.X, spot.Y - 14, 46, Hex("FFE07A", 200));
            canvas.Thing("diya-lamp", spot.X, spot.Y - 10, 44);
        }
    }

    public override void DrawLand(SKCanvas canvas)
    {
        Sky(canvas);
        // The filter belongs to the layer, so the finished ground is recoloured once as a whole,
        // and Ground itself knows only day colours.
        using var night = new SKPaint { ColorFilter = Night };
        canvas.SaveLayer(night);
        Ground(canvas, isSwept: false);
        canvas.Restore();
        using (var depth = new SKPaint { BlendMode = SKBlendMode.Multiply }) // the moon reaches the floor, and the walls stay dark
        using (var dunes = Svg(Dunes))
        {
            // Multiplying by white changes nothing, so the floor around 470, 1080 keeps its
            // brightness. Beyond 880 the last and darkest colour goes on.
            depth.Shader = SKShader.CreateRadialGradient(new(470, 1080), 880, Colors("FFFFFF D8D0F8 8C80D4 5048A0"), SKShaderTileMode.Clamp);
            canvas.DrawPath(dunes, depth);
        }
        canvas.Oval(540, 690, 640, 44, Hex("FF9C80", 150), blur: 30); // the last of the evening
        canvas.Oval(440, 1180, 300, 120, Hex("A8F4F4", 150), blur: 80);
        canvas.Oval(600, 1500, 330, 40, Hex("FF9CA0", 140), blur: 44);
        canvas.Oval(930, 1330, 170, 260, Hex("1A1C78", 150), blur: 80);
        // The night filter has turned the golden tips lilac with everything else. They are painted
        // again with the same numbers, which lays them exactly over the old ones.
        foreach (var (x, foot, half, height) in Pyramids)
        {
            canvas.Glow(x, foot - height * 0.9f, height * 0.5f, Hex("FFF0A0", 170));
            Capstone(canvas, x, foot, half, height);
        }
        foreach (var (x, y) in Columns) Lamplight(canvas, x, y, 330, Unswept.Value);
        // Last of all, because the columns' light has just laid a ground without lanterns over
        // this spot.
        Lanterns(canvas);
    }

    /// <summary>Whatever colour it has by day, shade turns to indigo, sand to lilac and every edge to silver.</summary>
    static SKColorFilter Moonlight()
    {
        // The two rows belong together, one share of brightness for each colour. The shares must
        // rise from 0 to 1, or the search below could find no step or divide by zero.
        var (blues, shares) = (Colors("1A1450 3A2E82 5A4BA6 8272C2 B0A0DE F0E6FF"), new[] { 0, 0.36f, 0.56f, 0.72f, 0.86f, 1 });
        // The first table is for alpha and hands every value back as it was, so clear places stay
        // clear.
        byte[][] tables = [[.. Enumerable.Range(0, 256).Select(i => (byte)i)], new byte[256], new byte[256], new byte[256]];
        for (var i = 0; i < 256; i++)
        {
            // Finds the first share that is not below this brightness. For i = 0 that would be the
            // very first, with nothing before it to mix from, hence at least 1. For i = 128 the
            // brightness is 0.50, so next is 2 and the colour lies 71 percent of the way from the
            // second blue to the third.
            var next = Math.Max(1, Array.FindIndex(shares, share => share >= i / 255f));
            var blue = blues[next - 1].Mix(blues[next], (i / 255f - shares[next - 1]) / (shares[next] - shares[next - 1]));
            (tables[1][i], tables[2][i], tables[3][i]) = (blue.Red, blue.Green, blue.Blue);
        }
        // Compose runs its second filter first. The colour must be muted before the tables, since
        // they yield one of these blues only when red, green and blue arrive with the same value.
        return SKColorFilter.CreateCompose(SKColorFilter.CreateTable(tables[0], tables[1], tables[2], tables[3]), ColorChange.Mute(0));
    }

    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(0, 690, Colors("0E1A66 1A3AA0 2270C4 5CBCD0 FFE6A8 FFC06A"));
        canvas.Glow(548, 660, 430, Hex("FFF0B0", 200), Hex("FFD880", 90), Hex("FFD880", 0));
        // The fixed seed puts the same stars in the sky each time. One more call to chance inside
        // the loop would move all the stars after it.
        var chance = new Random(41);
        for (var i = 0; i < 150; i++)
            canvas.Disc(chance.Next(1080), chance.Next(-240, 440), 1 + 2.2f * chance.NextSingle(), Hex("FFF6D8", (byte)chance.Next(90, 255)));
        canvas.Glow(250, 326, 230, Hex("DCEBFF", 130), Hex("DCEBFF", 40), Hex("DCEBFF", 0));
        // Two arcs between the same ends, of radius 66 and 54, leave a crescent. It comes after
        // the stars and covers those behind it.
        using var moon = Svg("M250 268A66 66 0 1 0 300 366A54 54 0 1 1 250 268Z");
        canvas.Shape(moon, Hex("FFFDF0"), Hex("FFE6B0"));
    }

    /// <summary>
    /// Paints from the back to the front: the dunes hide the feet of the pyramids, and the near rim
    /// covers the lower pit. Swept ground shows the collar, unswept ground the pegs and strings.
    /// </summary>
    static void Ground(SKCanvas canvas, bool isSwept)
    {
        foreach (var (x, foot, half, height) in Pyramids) Pyramid(canvas, x, foot, half, height);
        using var far = Svg(Dunes);
        canvas.Shape(far, Colors("FFD080 FFB860 F09048"));
        canvas.CarefulPit();
        Story(canvas);
        if (isSwept) KingsCollar(canvas);
        else canvas.PegStrings([-0.7f, -0.25f, 0.25f, 0.7f], [0.82f, 0.72f, 0.63f]);
        NearRim(canvas);
        // Light from the king reaches as far as the columns and lays this picture over them, so it
        // must hold the lanterns. The unswept picture leaves them out, because DrawLand adds them
        // after the night filter.
        if (isSwept) Lanterns(canvas);
    }

    static void Lanterns(SKCanvas canvas)
    {
        foreach (var (x, y) in Columns) canvas.FoxWoodsLantern(x, y + 6, 130, isLit: true);
    }

    /// <summary>It once lay around his neck: people were larger then, or he was fond of it.</summary>
    static void KingsCollar(SKCanvas canvas)
    {
        // Both the collar and the sand over it are kept within the floor, so neither climbs the
        // walls of the pit.
        using var floor = PitFloor();
        using var clip = canvas.Inside(floor);
        canvas.BroadCollar(540, 980, 1.4f);
        foreach (var (x, y, half) in ((int, int, int)[])[(90, 1010, 120), (990, 1010, 120), (10, 1250, 90), (1080, 1280, 100), (840, 1100, 150), (856, 990, 80)]) // the sand comes back
            canvas.Oval(x, y, half, half * 0.45f, Hex("FFC878"), blur: 18);
    }

    static void Pyramid(SKCanvas canvas, float x, float foot, float half, float height)
    {
        using SKPath lit = Polygon(new(x, foot - height), new(x + half * 0.3f, foot + 20), new(x - half, foot)),
            shaded = Polygon(new(x, foot - height), new(x + half, foot), new(x + half * 0.3f, foot + 20));
        canvas.Shape(lit, Colors("FFF0B8 FFD890 F8B070"));
        canvas.Shape(shaded, Colors("C87868 A85A70 8A4A78"));
        // Row is the share of the way down from the tip, with 1 at the foot. Dividing 15 by the
        // height keeps the courses 15 apart on every pyramid: steps of 0.05 at 300, of 0.1 at 150.
        // The height must be above zero.
        for (var row = 0.9f; row > 0.05f; row -= 15 / height)
        {
            // Each line bends at the corner between the two faces, 0.3 of the half width to the
            // right, and dips less towards the tip, as the corner of the foot does.
            float y = foot - height * (1 - row), reach = half * row, edge = x + reach * 0.3f;
            canvas.Straight(x - reach, y, edge, y + 18 * row, 2, Sunlight.Plum.WithAlpha(40));
            canvas.Straight(edge, y + 18 * row, x + reach, y, 2, Sunlight.Plum.WithAlpha(60));
        }
        Capstone(canvas, x, foot, half, height);
    }

    /// <summary>Of gold, and the first thing that sees the morning.</summary>
    static void Capstone(SKCanvas canvas, float x, float foot, float half, float height)
    {
        // From here the origin is the tip. The outer corners use the same share, 0.18, of half
        // width and height, which keeps them on the slopes of any pyramid: 45 aside and 54 down on
        // the large one.
        using var place = canvas.At(x, foot - height);
        using SKPath lit = Polygon(new(0, 0), new(half * 0.06f, height * 0.21f), new(half * -0.18f, height * 0.18f)),
            shaded = Polygon(new(0, 0), new(half * 0.18f, height * 0.18f), new(half * 0.06f, height * 0.21f));
        canvas.RoundedShape(lit, 3, Hex("FFFBD8"), Gold);
        canvas.RoundedShape(shaded, 3, Gold, Clay);
    }

    /// <summary>The walls tell how Velmora was sewn.</summary>
    static void Story(SKCanvas canvas)
    {
        // SrcIn keeps only the shape of a picture and fills it with this one see-through colour,
        // so that the signs look painted on the wall.
        using var paint = SKColorFilter.CreateBlendMode(Hex("9A4658", 130), SKBlendMode.SrcIn);
        string[] signs = ["thread", "sewing-needle", "onion", "cat", "ship", "owl", "scarf", "basket", "swan", "key"];
        for (var step = 0; step < Terraces; step++)
            for (var i = -8; i <= 8; i++)
            {
                var spot = OnStep(step, i * 0.114f, 0.56f);
                // C# keeps the sign of a remainder, and i * 3 goes down to -24; adding 30 keeps
                // the index from falling below zero without shifting the choice. For i = -8 on
                // step 0 it is 6, the scarf. Steps of 3 through ten signs pass all of them before
                // one returns.
                canvas.Thing(signs[(i * 3 + step * 4 + 30) % signs.Length], spot.X, spot.Y, 37, filter: paint);
            }
    }

    static void NearRim(SKCanvas canvas)
    {
        // Only the dune is moved down by 196. The columns have their places in the scene and stand
        // before it.
        using (canvas.At(0, 196)) Dune(canvas);
        foreach (var (x, y) in Columns) Column(canvas, x, y);
    }

    static void Dune(SKCanvas canvas)
    {
        using var rim = Svg("M-20 1452Q260 1430 540 1440T1100 1450V2200H-20Z");
        // The blurred shadow goes first, so the dune covers its lower half and only the part above
        // the rim remains.
        canvas.ShapeLine(rim, 30, Sunlight.Plum.WithAlpha(120), blur: 10);
        canvas.Shape(rim, Colors("FFE0A0 F8B870 D8805C 9A4E6A"));
        using (canvas.Inside(rim))
            for (var y = 1490; y < SceneFrame.Bottom; y += 20 + (y - 1400) / 16)
            {
                // The gaps widen towards the viewer: after 1490 comes 1515, then 1542. As y is a
                // whole number, the path text can hold no decimal comma, whatever the culture.
                using var ripple = Svg($"M-40 {y + 30}C150 {y - 50} 330 {y + 60} 540 {y + 6}S900 {y - 46} 1120 {y + 30}");
                // Two faint strokes of different width lie on each other, which makes the middle
                // of the furrow darker than its sides.
                foreach (var width in (int[])[16, 9]) canvas.ShapeLine(ripple, width, Sunlight.Plum.WithAlpha(24));
                using (canvas.At(0, -10)) canvas.ShapeLine(ripple, 5, Hex("FFF0B8", 110));
            }
        canvas.ShapeLine(rim, 9, Hex("FFF0C0"));
        using var walk = Svg("M700 2140C420 2000 760 1840 640 1720S500 1560 540 1470");
        canvas.Tracks(walk, 26, Hex("9A4658", 170));
    }

    /// <summary>It once carried a roof, and now a lantern.</summary>
    static void Column(SKCanvas canvas, float x, float top)
    {
        using var place = canvas.At(x, top);
        canvas.Oval(90, 620, 170, 60, Sunlight.Plum.WithAlpha(120), blur: 20);
        canvas.Across("M-70 60H70L84 640H-84Z", "FFE6B0 F8BC80 C87868 8A4A78");
        canvas.Across("M-108 0Q-100 60-66 84H66Q100 60 108 0Z", "8AE8D0 2CC4B8 1C7CA0 3A4A90");
        // The bands widen with y roughly as the shaft does and stand out a little from it: at 388
        // the band is 81.8 to each side, the shaft about 78.
        foreach (var (y, color) in new[] { (96, Coral), (124, Gold), (152, Lapis), (360, Gold), (388, Coral) })
            canvas.Rod(-74 - y * 0.02f, y, 74 + y * 0.02f, y, 20, color);
        // Seven petals, 29 apart at the rim and 20 at the lower end, follow the taper of the
        // capital. Even ones are gold, and the test also holds for negative i.
        for (var i = -3; i <= 3; i++)
            canvas.Body($"M{i * 29 - 13} 4Q{i * 27} 60 {i * 20} 78Q{i * 27 + 10} 50 {i * 29 + 13} 4Z", i % 2 == 0 ? Gold : Linen);
        // The top face covers the upper ends of the petals, and is where the lantern stands.
        canvas.Oval(0, 0, 110, 24, Hex("FFF0C0"));
        canvas.Oval(4, 3, 96, 18, Hex("F4B880"));
    }

    /// <summary>Careful people put wool on whatever might catch a cold.</summary>
    static void WoolCap(SKCanvas canvas, float x, float y, float width, SKColor wool, float turn = 0)
    {
        // The cap is drawn 100 wide with its origin at the middle of the brim, so width is its
        // true width. With the bobble it stands about 1.2 times as high as it is wide.
        using var place = canvas.At(x, y, turn, width / 100);
        canvas.Body("M-46 0C-50-50-24-92 0-94C24-92 50-50 46 0Z", wool);
        using SKPath stripe = Svg("M-43-34Q0-22 43-34"), brim = Svg("M-46-2Q0 12 46-2");
        canvas.ShapeLine(stripe, 13, Linen);
        canvas.Rod(brim, 26, wool.Lighter(0.15f));
        canvas.Ball(0, -98, 23, Linen);
    }

    /// <summary>Its pole is missing: somebody needed it. A broom does as well.</summary>
    static void DiggersTent(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, -2, 104);
        if (isWorn)
        {
            using (canvas.At(-16, 0, scale: 0.82f)) FallenTent(canvas);
            return;
        }
        // The pole, flag and ropes come before the cloth, which hides their lower or inner ends.
        canvas.Rod(0, -180, 0, -256, 8, Wood);
        canvas.Body("M2-258Q28-270 48-254T88-250L72-236L86-218Q60-222 44-216T2-222Z", Coral);
        canvas.Ball(0, -262, 8, Gold.Lighter(0.4f), Gold);
        foreach (var side in (int[])[-1, 1]) canvas.Straight(side * 60, -96, side * 110, 2, 3, Linen);
        using SKPath cloth = Svg("M0-204Q26-130 90-84L100 0Q0 14-100 0L-90-84Q-26-130 0-204Z"),
            door = Svg("M0-112Q30-54 38 6Q0 13-38 6Q-30-54 0-112Z"),
            patch = Svg("M-70-62L-44-66L-42-38L-68-34Z"), hem = Svg("M-100-82Q0-66 100-82");
        canvas.Body(cloth, Linen);
        // Band, hem and shade are drawn too wide on purpose, and the clip cuts them to the shape
        // of the cloth.
        using (canvas.Inside(cloth))
        {
            canvas.Box(new(-110, -30, 110, 20), 0, Lapis.Lighter(0.2f), Lapis);
            canvas.ShapeLine(hem, 16, Coral);
            canvas.Body("M0-204L52 20H110V-90Z", Sunlight.Plum.WithAlpha(70));
        }
        canvas.RoundedShape(patch, 4, Turquoise);
        canvas.Stitch(patch, 3, White);
        canvas.RoundedShape(door, 9, Linen);
        canvas.Shape(door, Colors("FF9A3E FFD060 FFFBD8"));
        canvas.Thing("teapot", 2, -16, 44);
    }

    /// <summary>Half of it still stands.</summary>
    static void FallenTent(SKCanvas canvas)
    {
        using SKPath cloth = Svg("M-98 4L-92-92Q-64-112-54-156Q-40-172-20-152Q6-118 26-112Q52-106 62-70Q74-44 110-30L112 4Q0 16-98 4Z"),
            door = Svg("M-42-96Q-16-60-10 10Q-40 14-68 8Q-64-50-42-96Z"),
            folds = Svg("M-54-152Q-70-110-88-84M-22-148Q10-90 22 4M26-110Q42-60 64 2M62-70Q72-40 94-6"),
            hem = Svg("M-96-84Q-50-66 6-74Q40-78 66-52Q82-34 110-26");
        canvas.Straight(-92, -90, -116, 2, 3, Linen);
        canvas.Body(cloth, Linen);
        using (canvas.Inside(cloth))
        {
            canvas.Box(new(-120, -26, 120, 20), 0, Lapis.Lighter(0.2f), Lapis);
            canvas.ShapeLine(hem, 14, Coral);
            canvas.ShapeLine(folds, 12, Sunlight.Plum.WithAlpha(110), blur: 4);
        }
        canvas.RoundedShape(door, 9, Linen.Mix(Sunlight.Plum, 0.2f));
        canvas.Shape(door, Hex("4A2A5C"), Hex("2A1840"));
        canvas.EyesInTheDark(-38, -34, 34);
        canvas.Thing("bird", -34, -182, 50, shadow: 2);
    }

    static void ZazaTheCamel(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            // All that shows at first is a cross of wood with two caps on it, the same coral and
            // turquoise ones that sit on the humps later.
            canvas.GroundShadow(0, 0, 70);
            canvas.Rod(0, 0, 0, -150, 15, Wood);
            canvas.Rod(-54, -124, 54, -132, 12, Wood);
            WoolCap(canvas, -44, -92, 54, Coral, 6);
            WoolCap(canvas, 44, -98, 54, Turquoise, -6);
            return;
        }
        using var place = canvas.At(16, 0, scale: 0.76f);
        // From here on left and right are swapped, for the saddle cloth and the caps too: the cap
        // at -67 appears on the right.
        canvas.Scale(-1, 1);
        canvas.Camel(Hex("A8563C"), isTwoHumped: true);
        SaddleCloth(canvas);
        WoolCap(canvas, -67, -190, 42, Coral, -6);
        WoolCap(canvas, 15, -190, 42, Turquoise, 5);
    }

    /// <summary>Between the humps.</summary>
    static void SaddleCloth(SKCanvas canvas)
    {
        using var cloth = Svg("M-50-148Q-26-132-4-148L8-92Q-26-80-62-92Z");
        canvas.Shape(cloth, Lapis.Lighter(0.35f), Lapis);
        canvas.Stitch(cloth, 4, Gold);
        // The tassels follow the curve of the hem around its middle at -26: there y is -84, and at
        // both ends, 32 away, it is -90.
        for (var x = -58; x <= 6; x += 16) canvas.Ball(x, -84 - (x + 26) * (x + 26) / 170f, 6, Coral.Lighter(0.3f), Coral);
    }

    static void VeryOldJar(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, 0, 56);
        using var jar = Svg("M-30-206H30L22-170Q86-140 78-82Q66-20 28 0H-28Q-66-20-78-82Q-86-140-22-170Z");
        using var broken = Svg("M-100-96L-62-120L-36-84L-6-128L22-92L50-112L100-84V20H-100Z");
        // The handles go behind the body, which covers their inner halves. The broken jar has
        // none, as its upper part is gone.
        if (!isWorn) foreach (var side in (int[])[-1, 1]) canvas.OvalLine(side * 42, -160, 26, 30, 12, Clay.Mix(Shadow, 0.3f));
        // The jagged outline cuts off everything above about -128. Inside it the pattern is
        // clipped to the jar once more, so a broken jar shows just what both shapes share, with
        // the same painting as the whole one.
        using (canvas.Inside(isWorn ? broken : jar))
        {
            canvas.Body(jar, Clay);
            using var clip = canvas.Inside(jar);
            canvas.Box(new(-90, -136, 90, -66), 0, Linen);
            foreach (var y in (int[])[-140, -62, -34]) canvas.Straight(-90, y, 90, y, 9, Lapis);
            using var ink = SKColorFilter.CreateBlendMode(Hex("A83E48"), SKBlendMode.SrcIn);
            for (var i = -1; i <= 1; i++) canvas.Thing(i == 0 ? "cat" : "onion", i * 50, -101, 54, filter: ink);
            canvas.Oval(70, -70, 40, 110, Sunlight.Plum.WithAlpha(110), blur: 14);
            canvas.Oval(-46, -120, 10, 34, White.WithAlpha(150), blur: 5);
        }
        if (isWorn)
        {
            // The shards lie outside the jar's outline and so can only be drawn after the clip has
            // ended.
            canvas.Body("M-84-4L-70-44L-40-20L-48 6Z", Clay);
            canvas.Body("M44 8L52-30L84-34L80 4Z", Clay);
            return;
        }
        canvas.Rod(-30, -206, 30, -206, 14, Clay);
    }

    /// <summary>Somebody wasn't careful.</summary>
    static void CarefulPickaxe(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, -2, 50);
        if (isWorn)
        {
            // The height of the break, in the pickaxe's own measures. The same pickaxe is drawn
            // twice, each time clipped to one side of it, so the two halves match.
            const float crack = -106;
            using (canvas.At(-62, 4, -5))
            using (canvas.Inside(new SKRect(-100, crack, 100, 20))) Pick();
            canvas.GroundShadow(28, 0, 70);
            // The upper half is let down by 98 so that its broken end rests near the ground: 98 -
            // 109 * 0.92 is about -2. The clip is set after the turn and leans with the handle.
            using (canvas.At(8, 98, 9, 0.92f))
            using (canvas.Inside(new SKRect(-120, -240, 120, crack - 3))) Pick();
            return;
        }
        using (canvas.At(28, 4, -6, 0.86f))
        {
            Pick();
            WoolCap(canvas, 0, -190, 38, Coral);
        }
        // After the handle, so that the sand covers its foot.
        PickaxeHeap(canvas, 14);

        // Uses isWorn of the method around it: the broken halves get plain wood and dull metal.
        void Pick()
        {
            using var shine = Svg("M-74-152Q-42-182-26-184M26-184Q46-182 70-156");
            canvas.Rod(0, -22, 0, -190, 22, isWorn ? Wood : Hex("A0482C"));
            canvas.Body("M-100-122Q-58-194 0-196Q58-194 100-122Q50-156 0-154Q-50-156-100-122Z", isWorn ? Hex("9088A8") : Hex("4C70D0"));
            canvas.ShapeLine(shine, 6, White.WithAlpha(190), blur: 1);
            canvas.Box(Around(0, -176, 36, 42), 8, Gold.Lighter(0.5f), Gold, Clay);
        }
    }

    static void PickaxeHeap(SKCanvas canvas, float x)
    {
        using var place = canvas.At(x, 0);
        using var heap = Svg("M-92 10Q-62 4-44-14Q-26-38-4-38Q18-40 34-20Q54 2 92 10Q0 20-92 10Z");
        // The last colour is the one before it with no alpha, so the heap fades into the sand
        // without changing its tint.
        canvas.Shape(heap, Hex("FFF0BC"), Hex("FFD084"), Hex("F4AC62"), Hex("F4AC62", 0));
        foreach (var (grain, y, size) in ((int, int, int)[])[(-62, 6, 6), (70, 4, 7), (50, 10, 4), (-84, 12, 4)]) canvas.Ball(grain, y, size, Hex("FFE4A4"), Hex("D88A54"));
    }

    static void BagOfOldButtons(SKCanvas canvas, bool isWorn)
    {
        canvas.GroundShadow(0, 0, 80);
        var dyes = new[] { Coral, Turquoise, Gold, Lapis, Hex("F58AB8"), Linen };
        if (isWorn)
        {
            canvas.Body("M-58 2Q-92-28-58-66Q-70-92-52-104L34-92Q58-80 46-58Q92-34 62 2Q0 12-58 2Z", Clay.Lighter(0.3f));
            using SKPath mouth = Svg("M-52-100Q-10-74 36-90"), threads = Svg("M-14-52L6-34M6-52L-14-34");
            canvas.Rod(mouth, 18, Clay.Lighter(0.5f));
            // A pale spot and two crossed threads, nearly where the large coral button sits on the
            // bag once it is found.
            canvas.Oval(-4, -43, 24, 23, Linen.WithAlpha(150));
            canvas.ShapeLine(threads, 4, Coral);
            canvas.Oval(46, -14, 15, 10, Hex("4A2A5C"));
            canvas.SewnButton(74, 0, 13, Linen);
            return;
        }
        // With a fixed seed the buttons lie the same way at each drawing.
        var chance = new Random(6);
        for (var i = 0; i < 34; i++)
        {
            var up = i / 34f;
            // The heap is narrow above and wide below: up to 21 aside for the first button, about
            // 68 for the last. Each button lies over the higher ones, and the bag drawn afterwards
            // hides the lowest.
            var aside = chance.Between(-66, 66) * MathF.Sqrt(up + 0.1f);
            canvas.SewnButton(aside, -166 + up * 56, chance.Next(13, 20), dyes[i % dyes.Length]);
        }
        canvas.Body("M-62-104Q-100-20-66 2Q0 12 66 2Q100-20 62-104Q0-80-62-104Z", Hex("2CA0A8"));
        using var hem = Svg("M-64-106Q0-80 64-106");
        canvas.Rod(hem, 20, Hex("48C4C0"));
        canvas.SewnButton(0, -44, 30, Coral);
        foreach (var (x, i) in new[] { (-76, 1), (72, 3), (46, 2) }) canvas.SewnButton(x, 2, 13, dyes[i]);
    }

    static void CarefulScorpion(SKCanvas canvas, bool isWorn)
    {
        if (isWorn)
        {
            WoolCap(canvas, -6, -72, 62, Coral, -8); // on whoever sits below
            using var stuck = canvas.At(62, -56, turn: 18, scale: 0.9f);
            Brush(canvas);
            return;
        }
        using var place = canvas.At(0, 0, scale: 0.88f);
        var shell = Hex("9A3CA4");
        // The brush is drawn before the body and the near pincer after it, so that the brush seems
        // to be held between them.
        using (canvas.At(-64, -84, turn: -6)) Brush(canvas);
        canvas.Inspector(shell);
        canvas.Pincer(shell.Lighter(0.16f), isNear: true);
        WoolCap(canvas, 12, -150, 40, Coral, -24);
    }

    /// <summary>For what must not be scratched.</summary>
    static void Brush(SKCanvas canvas)
    {
        canvas.Rod(0, 20, 0, -44, 10, Turquoise);
        canvas.Body("M-15-54Q-23-78-15-96Q0-88 15-96Q23-78 15-54Z", Linen);
        foreach (var x in (int[])[-8, 0, 8]) canvas.Straight(x, -60, x * 1.3f, -86, 2, Clay.WithAlpha(150));
        // The metal band comes last and hides the gap between the handle, which ends at -44, and
        // the bristles, which begin at -54.
        canvas.Box(new(-16, -58, 16, -42), 4, Hex("FFE070"), Hex("D8883A"));
    }

    /// <summary>
    /// Put lays this over the scorpion's first look. The mound is 78 high and the cap sits at -72,
    /// so the sand covers a little of its brim.
    /// </summary>
    static void Burrow(SKCanvas canvas)
    {
        canvas.GroundShadow(0, 0, 84);
        canvas.Body("M-84 4Q-60-74 0-78Q62-74 84 4Q0 16-84 4Z", Hex("FFD494"));
        canvas.EyesInTheDark(0, -30, 84);
    }

    /// <summary>A mountain, a castle, a house, a fir, a boat and a palm, each as simple as on any map.</summary>
    static readonly (string Outline, SKColor Color)[] Signs =
    [
        ("M-58-98L-30-146Q-24-154-18-146L14-98Q-22-90-58-98Z", Hex("A878C8")), ("M-41-127L-30-146Q-24-154-18-146L-5-127L-15-132L-23-123L-32-132Z", Linen),
        ("M28-96V-138H37V-130H46V-138H58V-130H67V-138H76V-96Z", Hex("F58AB8")), ("M44-96V-108Q52-122 60-108V-96Z", Hex("7A3468")),
        ("M50-137V-160L72-152L54-145V-137Z", Coral),
        ("M-104-60V-88H-64V-60Z", Linen), ("M-112-84L-84-112L-56-84Z", Coral), ("M-90-60V-76H-78V-60Z", Lapis),
        ("M6-68V-80H14V-68Z", Clay), ("M10-114L24-92H18L30-76H-10L2-92H-4Z", Hex("1E9A6C")),
        ("M109-70V-112L134-70Z", Linen), ("M105-70V-102L86-70Z", Gold), ("M82-66H138Q132-48 110-48T82-66Z", Coral),
        ("M-36-28Q-32-46-36-62H-28Q-24-46-26-28Z", Clay),
        ("M-32-60Q-44-80-60-58Q-46-66-40-60Q-54-56-54-42Q-44-54-32-58Q-20-54-10-42Q-10-56-24-60Q-18-66-4-58Q-20-80-32-60Z", Hex("2FAE62")),
    ];

    /// <summary>The whole land, and the way that the needle went.</summary>
    static void MapInTheSand(SKCanvas canvas, bool isWorn)
    {
        using (canvas.At(0, -80))
        {
            // Pressed to half its height, the round map lies flat on the ground: the disc of
            // radius 166 becomes 332 wide and 166 high.
            canvas.Scale(1, 0.5f);
            using SKPath coast = Svg("M-128-40C-110-130-20-128 30-112S110-110 96-40S40 10 50 60S-20 128-70 92S-146 30-128-40Z"),
                river = Svg("M-60-100Q-30-40-70-10T-20 84");
            canvas.Disc(0, 8, 168, Sunlight.Plum.WithAlpha(90));
            canvas.Disc(0, 0, 166, Hex("FFE8B0"), Hex("FFC468"));
            canvas.Disc(0, 4, 148, isWorn ? [Hex("E8B078")] : Colors("1C86C0 38BCD4 8AE4DC"));
            canvas.ShapeLine(coast, isWorn ? 12 : 20, isWorn ? Hex("B87858") : Hex("FFF6D8"));
            if (!isWorn) canvas.Shape(coast, Colors("5CC070 A4DC78 F6D878"));
            canvas.ShapeLine(river, 10, isWorn ? Hex("B87858") : Hex("38BCD4"));
            for (var turn = 0; turn < 360; turn += 15)
            {
                // 24 stones, one every 15 degrees. As 15 is odd, the turns are even and odd by
                // turns, and so the two colours alternate; turn % 7 varies the size from 13 to 19.
                var stone = OnCircle(0, 0, 158, turn);
                canvas.Ball(stone.X, stone.Y, 13 + turn % 7, turn % 2 == 0 ? Linen : Clay.Lighter(0.4f));
            }
        }
        // Outside the flattened part, so that the way and the signs keep their full height and
        // stand up from the map.
        using var way = Svg("M-70-66Q-20-40 20-66T104-62");
        if (isWorn)
        {
            DrawnWithAStick(canvas, way);
            return;
        }
        canvas.Stitch(way, 6, Coral);
        // One shadow at the foot of each of the six signs, entered by hand: a sign moved in Signs
        // needs its shadow moved here.
        foreach (var (x, y, half) in ((int, int, int)[])[(-22, -100, 34), (52, -98, 26), (-84, -62, 26), (10, -70, 14), (112, -52, 28), (-32, -30, 14)])
            canvas.Oval(x + 4, y + 1, half, 5, Sunlight.Plum.WithAlpha(100), blur: 3);
        // The order of Signs matters, since each shape covers those before it: snow over the
        // mountain, a gate over the castle.
        foreach (var (sign, color) in Signs) canvas.Body(sign, color);
    }

    /// <summary>Nobody has found more of the map yet than where to look.</summary>
    static void DrawnWithAStick(SKCanvas canvas, SKPath way)
    {
        using SKPath signs = Svg("M-50-112L-24-142L-4-114M-20-126L-6-140L14-114M-104-76V-96L-86-110L-68-96V-76Z"), cross = Svg("M88-76L118-52M118-76L88-52");
        // A light copy, slightly lower and beneath the dark lines, makes them look pressed into
        // the sand.
        using (canvas.At(1, 3)) canvas.ShapeLine(signs, 5, Hex("FFE8B0", 160));
        canvas.ShapeLine(signs, 5, Hex("8A4C48"));
        canvas.Stitch(way, 6, Hex("8A4C48"));
        // The arms cross at 103, -64, where the stitched way ends.
        canvas.ShapeLine(cross, 10, Coral);
    }
}
