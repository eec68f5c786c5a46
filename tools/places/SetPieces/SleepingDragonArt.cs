/*
 * Draws one dragon in several poses: lying in a ring, rising from below, swimming, or as a bust.
 * Each pose hands a line from head to tail to the same body painter, which lays discs of changing
 * radius along it, and then adds the head on top. A look supplies the colours, and a wall flag
 * swaps scales for stones and whiskers for leaves. The head also reads the shared mood for mouth
 * and brows, so that must be set before drawing. Scarves are knitted along lines of their own, and
 * other art can use that method too.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>
/// Tilda, asleep in a ring or sitting upright. As long as nobody has been introduced to her, she is taken for a wall.
/// </summary>
static class SleepingDragonArt
{
    /// <summary>
    /// The line has to start at the head, since the body tapers towards its end. It begins behind
    /// the head at (-134, -16) and ends at (-212, -258), where the tail tuft is placed; if an end
    /// moves, its partner must follow.
    /// </summary>
    const string Ring = "M-90-50C-30-48 30-46 96-50C216-60 214-184 96-200C50-206-20-206-84-198C-150-190-206-196-212-258";

    sealed record Look(SKColor Skin, SKColor Belly, SKColor Mane, SKColor Horn);

    /// <summary>
    /// Both looks go through the same drawing code, so the wall keeps the dragon's outline and
    /// position.
    /// </summary>
    static readonly Look Dragon = new(Hex("2FC49A"), Hex("FFD062"), Hex("F23D8C"), Hex("FFC23C")),
        Wall = new(Hex("6CB088"), Hex("3E7870"), Hex("7CBC30"), Hex("A86C60"));

    /// <summary>The middle of her foot is the origin; she is 480 wide, and what she lies round stands 124 above the origin.</summary>
    public static void SleepingDragon(this SKCanvas canvas, bool isWall)
    {
        var look = isWall ? Wall : Dragon;
        canvas.Oval(10, -12, 226, 22, Shadow.WithAlpha(150), blur: 10);
        Body(canvas, Ring, look, isWall);
        if (!isWall) Scarf(canvas);
        using (canvas.At(-212, -266, turn: -12)) canvas.Body("M0 14Q-34-8-28-30Q-14-46 0-28Q14-46 28-30Q34-8 0 14Z", look.Mane);
        using var place = canvas.At(-134, -16, scale: 1.08f);
        Head(canvas, look, isWall);
    }

    /// <summary>She looks in from below; (x, y) is her chin, and something must hide where her neck ends, 200 further down.</summary>
    public static void RisingDragon(this SKCanvas canvas, float x, float y, float scale, string neck)
    {
        using var place = canvas.At(x, y, scale: scale);
        Body(canvas, neck, Dragon, isWall: false);
        canvas.DragonBust();
    }

    /// <summary>She swims, 400 wide and 330 high; the waterline is at y = 0.</summary>
    public static void SwimmingDragon(this SKCanvas canvas)
    {
        canvas.Oval(20, 6, 210, 26, Hex("142878", 150), blur: 8);
        // Everything below y = 4 is cut off. The loops run on to 60 or 70, so their round ends
        // vanish under the water.
        using (canvas.Inside(new SKRect(-300, -400, 300, 4)))
        {
            // The tail is drawn smaller, and its foot at 252 * 0.72 = 181 meets the ripple at 182.
            using (canvas.At(0, 0, scale: 0.72f)) Body(canvas, "M252 70Q248-70 286-104", Dragon, isWall: false);
            Body(canvas, "M34 60C44-70 148-70 158 60", Dragon, isWall: false);
            Body(canvas, "M-60-150C-60-90-84-60-62 60", Dragon, isWall: false);
            using var head = canvas.At(-60, -142);
            canvas.DragonBust();
        }
        // One ripple for each place where the body enters the water. The loop from 34 to 158 has
        // its middle at 96, so these numbers depend on the lines above.
        foreach (var (x, half) in new[] { (-70, 66), (96, 92), (182, 36) })
        {
            canvas.Oval(x, 5, half, 9, Hex("8FD4F4", 190), blur: 2);
            canvas.Oval(x, 3, half * 0.86f, 4.5f, White.WithAlpha(230));
            canvas.OvalLine(x, 9, half * 1.25f, 15, 3, Hex("BFE4FF", 120));
        }
    }

    /// <summary>Her head, awake, and the scarf round her neck.</summary>
    public static void DragonBust(this SKCanvas canvas, bool isWinking = false)
    {
        // The scarf comes before the head, so that the chin covers its upper edge.
        canvas.Knitting("M22 4Q40 40 28 84", 34);
        canvas.Knitting("M-46-4Q0 32 46-4", 36);
        using var head = canvas.At(0, -8);
        Head(canvas, Dragon, isWall: false, isAwake: true, isWinking);
    }

    /// <summary>
    /// Paints the body in layers, each running the whole length before the next begins: mane,
    /// belly, coats of skin, then scales or stones. Finishing one stretch at a time would let later
    /// discs cover the highlights of earlier ones.
    /// </summary>
    static void Body(SKCanvas canvas, string fromHeadToTail, Look look, bool isWall)
    {
        using var line = Svg(fromHeadToTail);
        using var measure = new SKPathMeasure(line);
        // Walks the line in equal steps and hands over the point, the radius there and the step
        // number. A line without length draws nothing.
        void Along(float step, Action<SKPoint, float, int> draw)
        {
            for (var i = 0; i * step < measure.Length; i++)
            {
                measure.GetPosition(i * step, out var spot);
                var share = i * step / measure.Length;
                // The radius is 42 at the head, about 48 halfway and about 17 at the tail. The
                // sine swells the middle, and the cube holds back the tapering until late.
                draw(spot, (42 + 10 * MathF.Sin(share * MathF.PI)) * (1 - 0.6f * share * share * share), i);
            }
        }

        Along(30, (spot, radius, _) =>
            canvas.Ball(spot.X + 4, spot.Y - radius * 0.86f, radius * 0.42f, look.Mane.Lighter(0.2f), look.Mane.Mix(Shadow, 0.35f)));
        // The belly has the full radius. The first coat is smaller and higher, so a rim of belly
        // colour stays visible underneath.
        Along(3, (spot, radius, _) => canvas.Disc(spot.X, spot.Y, radius, look.Belly.Mix(Shadow, 0.25f)));
        const int coats = 18;
        SKColor shaded = look.Skin.Mix(Shadow, 0.42f), lit = look.Skin.Mix(Hex("E8FFA0"), 0.42f);
        for (var coat = 0; coat < coats; coat++)
        {
            // Runs from 0 to 1 over the coats. Meanwhile the discs shrink from 0.93 to 0.31 of the
            // radius and move up and left, which builds a rounded gradient out of flat colours.
            var light = coat / (coats - 1f);
            // Below 0.4 the colour goes from shaded to plain skin, above it from skin to lit. Both
            // halves meet at the plain colour, so no step shows.
            var color = light < 0.4f ? shaded.Mix(look.Skin, light / 0.4f) : look.Skin.Mix(lit, (light - 0.4f) / 0.6f);
            Along(5, (spot, radius, _) =>
                canvas.Disc(spot.X - radius * 0.2f * light, spot.Y - radius * (0.07f + 0.4f * light), radius * (0.93f - 0.62f * light), color));
        }
        if (isWall) Along(17, (spot, radius, i) => Stones(canvas, spot, radius, i, look));
        else Along(15, (spot, radius, i) => Scales(canvas, spot, radius, i, look));
    }

    static void Scales(SKCanvas canvas, SKPoint spot, float radius, int i, Look look)
    {
        // Even steps sit higher than odd ones, which staggers the scales in two rows.
        using var place = canvas.At(spot.X, spot.Y - radius * (i % 2 == 0 ? 0.46f : 0.08f));
        canvas.Arc(radius * 0.2f, 10, 160, 3, look.Skin.Mix(Shadow, 0.3f).WithAlpha(120));
    }

    static void Stones(SKCanvas canvas, SKPoint spot, float radius, int i, Look look)
    {
        for (var row = 0; row < 3; row++)
        {
            // The pale row is 0, 1, 2 in turn as i grows, but half the places stay empty: steps 0
            // to 2 show a pale stone, steps 3 to 5 none, and then it repeats.
            var stone = look.Skin.Mix(i * 7 % 3 == row ? Hex("C8DC98") : Hex("3E7C80"), 0.34f);
            float x = spot.X + (row + i) % 2 * 9, y = spot.Y + radius * (0.56f - row * 0.52f);
            // Even steps lay the lowest and highest stone and odd ones the middle stone, as in a
            // bonded wall.
            if ((row + i) % 2 == 0) canvas.Box(Around(x, y, 31, radius * 0.47f), radius * 0.2f, stone.Lighter(0.35f), stone.Mix(Shadow, 0.25f));
        }
        if (i % 2 == 0) canvas.GrassTuft(spot.X, spot.Y - radius * 0.8f, 26, look.Mane, new(i));
    }

    static void Head(SKCanvas canvas, Look look, bool isWall, bool isAwake = false, bool isWinking = false)
    {
        // Mane and horns come first, because the skull painted next must cover their roots.
        foreach (var side in (int[])[-1, 1])
        {
            foreach (var (x, y, radius) in ((int, int, int)[])[(24, -108, 22), (50, -100, 24), (70, -76, 23), (74, -48, 18)])
                canvas.Ball(side * x, y, radius, look.Mane.Lighter(0.25f), look.Mane.Mix(Shadow, 0.3f));
            using var horn = Svg($"M{side * 34}-100Q{side * 40}-136 {side * 66}-146M{side * 42}-126Q{side * 38}-144 {side * 44}-156");
            canvas.BentRod(horn, 13, look.Horn);
        }
        canvas.Body("M-66-56Q-66-114 0-116Q66-114 66-56Q74 4 0 6Q-74 4-66-56Z", look.Skin);
        canvas.Glow(-24, -92, 44, Hex("F0FFC0", 130));
        using var muzzle = Svg("M-58-26Q-54-56 0-54Q54-56 58-26Q56 4 0 4Q-56 4-58-26Z");
        canvas.Shape(muzzle, look.Skin.Lighter(0.42f), look.Skin.Lighter(0.12f), look.Skin.Mix(Shadow, 0.2f));
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 20, -39, 7, 5, look.Skin.Mix(Shadow, 0.66f));
            // Only the eye on the right of the picture winks. A sleeping head has both closed,
            // whatever the wink flag says.
            var isOpen = isAwake && !(isWinking && side > 0);
            if (isOpen) Eye(canvas, side);
            using var lid = Svg($"M{side * 18}-74Q{side * 33}-58 {side * 48}-74M{side * 47}-72L{side * 54}-66M{side * 40}-67L{side * 45}-59");
            if (!isOpen) canvas.ShapeLine(lid, isWall ? 4 : 5, look.Skin.Mix(Ink, 0.8f));
            if (!isWall) canvas.Oval(side * 48, -47, 13, 8, Hex("FF6C9C", 150), blur: 4);
        }
        using var smile = Svg(Faces.Mood switch
        {
            Mood.Worried or Mood.Grumpy => "M-30-8Q-16-20 0-17Q16-20 30-8",
            Mood.Surprised => "M-11-14Q-11-25 0-25Q11-25 11-14Q11-3 0-3Q-11-3-11-14Z",
            _ => "M-40-22Q-20-8 0-14Q20-8 40-22",
        });
        canvas.ShapeLine(smile, 4, look.Skin.Mix(Ink, 0.6f));
        // Her own mood has no brows; any other mood adds them, even to the sleeping head and the
        // wall.
        if (Faces.Mood != Mood.Own)
        {
            var (tilt, height) = Faces.Mood switch { Mood.Grumpy => (-20, -98), Mood.Surprised => (8, -108), _ => (22, -102) };
            foreach (var side in (int[])[-1, 1])
            {
                // Multiplying the tilt by the side mirrors it. The negative tilt of a grumpy face
                // lowers the inner ends, the positive ones raise them.
                using var place = canvas.At(side * 32, height, side * tilt);
                using var brow = Svg("M-14 3Q0-6 14 3");
                canvas.ShapeLine(brow, 6, look.Mane.Mix(Shadow, 0.3f));
            }
        }
        if (isWall)
        {
            canvas.Leafage(new(-52, -128, 30, -92), 11, look.Mane);
            foreach (var (x, y, radius) in ((int, int, int)[])[(28, -44, 8), (42, -54, 12), (62, -66, 16)])
                canvas.Oval(x, y, radius, radius * 0.8f, White.WithAlpha(150), blur: 4); // this wall is breathing
        }
        else
            foreach (var side in (int[])[-1, 1])
            {
                using var whisker = Svg($"M{side * 46}-30Q{side * 84}-34 {side * 92}-14T{side * 116}-8");
                canvas.BentRod(whisker, 6, look.Horn);
            }
    }

    static void Eye(SKCanvas canvas, int side)
    {
        canvas.Oval(side * 31, -76, 18, 21, White);
        canvas.Oval(side * 29, -75, 13, 17, Hex("2A1650"));
        canvas.Oval(side * 29, -67, 9, 7, Hex("8A4CD8"), blur: 2);
        // Both highlights keep the same offset in either eye instead of being mirrored.
        canvas.Disc(side * 29 - 5, -82, 5.5f, White);
        canvas.Disc(side * 29 + 5, -68, 2.6f, White.WithAlpha(220));
    }

    /// <summary>She knitted it from all that ever came loose.</summary>
    static void Scarf(SKCanvas canvas)
    {
        canvas.Knitting("M8-60Q60-44 62 6", 36);
        canvas.Knitting("M8-50Q14-20 8 10", 36);
        // The loop round the neck comes last, to cover the tops of the two hanging ends.
        canvas.Knitting("M-12-108Q32-60 4-6", 46);
    }

    /// <summary>A striped scarf along a line in SVG notation.</summary>
    public static void Knitting(this SKCanvas canvas, string way, float width)
    {
        var wool = DragonKnitArt.Wool;
        using var line = Svg(way);
        using var measure = new SKPathMeasure(line);
        using (var shade = Strokes.Line(width, Shadow.WithAlpha(110)))
        using (canvas.At(3, 6))
        {
            // Flat ends keep the shadow from reaching half a width beyond the wool.
            shade.StrokeCap = SKStrokeCap.Butt;
            shade.MaskFilter = SKMaskFilter.CreateBlur(SKBlurStyle.Normal, 4);
            canvas.DrawPath(line, shade);
        }
        // Steps of 4 match the length of a stitch, so the rows join up. A larger step would open
        // gaps.
        for (var walked = 0f; walked < measure.Length; walked += 4)
        {
            measure.GetPositionAndTangent(walked, out var spot, out var ahead);
            // Turned into the direction of the line, so that x runs along the scarf and y across
            // it.
            using var place = canvas.At(spot.X, spot.Y, float.RadiansToDegrees(MathF.Atan2(ahead.Y, ahead.X)));
            // The colour changes about every 13 units and starts again after the last wool: 12
            // walked is still the first, 16 the second.
            var color = wool[(int)(walked / 13) % wool.Length];
            // A width of 36 gives six stitches, from -15 to 15. They darken towards both edges,
            // which makes the scarf look round.
            for (var stitch = -width / 2 + 3; stitch < width / 2; stitch += 6)
                canvas.Straight(0, stitch, 4, stitch + 3, 4.4f, color.Mix(Shadow, 0.12f + 0.2f * MathF.Abs(stitch) / width));
        }
    }
}
