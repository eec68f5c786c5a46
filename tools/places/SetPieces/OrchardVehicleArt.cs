/*
 * Paints a market cart and a tractor, both either in use or worn out, and a tractor that has
 * rusted in a meadow. Each entry point places the canvas so that y = 0 is the ground, and then
 * builds the vehicle from back to front. The two tractors share Engine, Seat and Tyre and differ
 * in colours, in the hood they hand to Engine, and in how the parts are placed. What lives on a
 * worn vehicle is drawn before the fading starts, so it stays out of it.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>What carries a harvest: a market cart, and a tractor from grandfather's days.</summary>
static class OrchardVehicleArt
{
    static readonly SKColor Plum = Sunlight.Plum, Rubber = Hex("4E3A66"), Wood = Hex("E8A468"), Cream = Hex("FFF4DC"), Red = Hex("F0405A");
    static readonly SKColor[] Brass = Colors("FFF0B0 F4B850 A8604E");

    /// <summary>It is 290 wide and 250 high; (x, y) is the ground below its wheel. While nobody sells, it is empty and lame.</summary>
    public static void OrchardCart(this SKCanvas canvas, float x, float y, SKColor paint, bool isWorn)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, -2, 128);
        if (isWorn)
            using (canvas.At(54, -108, scale: 0.56f)) canvas.CheerfulBird(Hex("5A98F0"));
        using var faded = canvas.Fading(isWorn);
        // The worn cart leans by 7 degrees around the ground point below it. Its loose wheel is
        // drawn after this block and doesn't lean with it.
        using (canvas.At(0, 0, isWorn ? 7 : 0))
        {
            foreach (var pole in new[] { -80, 128 }) canvas.Box(new(pole - 4, -250, pole + 4, -110), 4, Wood, Wood.Mix(Plum, 0.5f)); // the farther ones
            if (!isWorn) SpokedWheel(canvas, 62, -62, 46);
            foreach (var pole in new[] { -104, 104 }) canvas.Box(new(pole - 5, -222, pole + 5, -100), 4, Wood.Lighter(0.3f), Wood.Mix(Plum, 0.3f));
            // The apples come before the chest, whose front hides the lower part of the heap.
            if (!isWorn) canvas.CiderAppleHeap(0, -100, 214, 3, 21);
            canvas.Straight(-112, -98, -150, -112, 11, Wood.Mix(Plum, 0.2f));
            canvas.Straight(-98, -60, -98, -4, 12, Wood.Mix(Plum, 0.3f));
            canvas.Soft("M124-112L150-132L136-66L112-48Z", paint.Mix(Plum, 0.45f), 3);
            canvas.Soft("M132-126L156-142V-130L132-110Z", Wood, 2);
            using var chest = Svg("M-126-118H126L112-48H-112Z");
            canvas.RoundedShape(chest, 8, paint.Lighter(0.4f), paint, paint.Mix(Plum, 0.3f));
            canvas.Straight(-118, -84, 118, -84, 3, Plum.WithAlpha(70));
            canvas.Box(new(-134, -126, 134, -110), 7, Cream, Hex("E8B88C"));
            if (isWorn) canvas.Cobweb(-98, -216, 70);
            else
            {
                // The cloth ends at -246 in front, and the awning starts at -250, so it has to
                // come second to cover that edge.
                RoofCloth(canvas);
                canvas.Awning(-128, 128, -250, 40, Red);
            }
        }
        if (isWorn) using (canvas.At(84, -18, 64)) SpokedWheel(canvas, 0, 0, 46);
        else SpokedWheel(canvas, 38, -48, 48);
    }

    /// <summary>It slopes up to the farther poles, in the awning's stripes.</summary>
    static void RoofCloth(SKCanvas canvas)
    {
        const int stripes = 11;
        const float near = 256f / stripes, far = 236f / stripes;
        for (var i = 0; i < stripes; i++)
        {
            // Both values are x positions, on the near and on the far edge. The near edge runs
            // from -128 to 128, the far one from -92 to 144, so a stripe narrows from 23.3 to 21.5
            // and leans to the right.
            var (left, top) = (i * near - 128, i * far - 92);
            // The minus signs also separate the numbers in the path, so a positive height would
            // need a space before it.
            canvas.Soft($"M{left}-246L{top}-286H{top + far}L{left + near}-246Z", i % 2 == 0 ? Red.Lighter(0.22f) : Cream, 2);
        }
    }

    /// <summary>It drives to the left; (x, y) is on the ground between its wheels.</summary>
    /// <param name="lodger">What has found a place on the pipe by the time it's worn.</param>
    /// <param name="hood">Draws another one, from (-126, -136) to (14, -60).</param>
    public static void GrandfathersTractor(
        this SKCanvas canvas, float x, float y, float width, SKColor paint, bool isWorn, Action<SKCanvas>? hood = null, bool hasSmoke = true,
        bool hasApples = true, SKColor[]? pipe = null, string lodger = "nest-with-eggs")
    {
        using var place = canvas.At(x, y, scale: width / 290);
        canvas.GroundShadow(6, -2, 136);
        if (isWorn) canvas.Thing(lodger, -62, -208, 66);
        using var faded = canvas.Fading(isWorn);
        Crate(canvas, isEmpty: isWorn || !hasApples);
        foreach (var (puffX, puffY, radius) in ((int, int, int)[])[(-60, -204, 12), (-46, -224, 17)])
            if (hasSmoke && !isWorn) canvas.Glow(puffX, puffY, radius, White, White.WithAlpha(190), White.Clear());
        // An array or a hood that uses the paint can't be a default argument, so null stands for
        // the brass pipe and for the tractor's own hood.
        Engine(canvas, isWorn, pipe ?? Brass, hood ?? (it => Hood(it, paint)));
        Seat(canvas, paint);
        // The tyres follow the engine and cover its lower edge; the fender then goes over the rear
        // tyre.
        Tyre(canvas, -86, 36, paint);
        Tyre(canvas, 62, 62, paint);
        using var fender = Svg("M-8-82Q0-138 62-138Q122-136 132-84");
        canvas.ShapeLine(fender, 19, paint.Mix(Plum, 0.35f));
        using (canvas.At(-1, -3)) canvas.ShapeLine(fender, 13, paint.Lighter(0.25f));
    }

    /// <summary>The same one, years after its last harvest: a wheel is off, and the meadow grows through it.</summary>
    public static void RustyTractor(this SKCanvas canvas, float x, float y, float width)
    {
        SKColor rust = Hex("B8592E"), weed = Hex("5C8848");
        using var place = canvas.At(x, y, scale: width / 290);
        canvas.GroundShadow(6, -2, 136);
        // The nest lies further right than on the upright tractor, because the lean of 13 degrees
        // below carries the top of the pipe from about (-63, -190) to (-21, -180).
        canvas.Thing("nest-with-eggs", -19, -196, 62);
        // These ferns are drawn before the tractor and stand behind it; those at the end grow in
        // front.
        foreach (var (fernX, size) in new[] { (30, 92), (84, 110), (128, 84) }) canvas.Fern(fernX, -6, size, weed.Mix(Plum, 0.25f));
        using (canvas.At(-86, 0, turn: 13))
        {
            // Moving back by 86 makes the front wheel's ground point the pivot while the parts
            // keep their usual coordinates. At x = 62, where the rear wheel is missing, the
            // tractor sinks by 148 * sin 13°, about 33.
            canvas.Translate(86, 0);
            Engine(canvas, isWorn: true, [rust.Lighter(0.2f), rust.Mix(Plum, 0.5f)], it => RustyHood(it, rust));
            using (canvas.Fading(true))
            {
                Seat(canvas, rust);
                Tyre(canvas, -86, 36, rust);
            }
            using var fender = Svg("M-8-82Q0-138 62-138Q122-136 132-84");
            canvas.ShapeLine(fender, 19, rust.Mix(Plum, 0.5f));
            using (canvas.At(-1, -3)) canvas.ShapeLine(fender, 13, rust);
        }
        using (canvas.At(92, 6))
        using (canvas.Fading(true))
        {
            canvas.Oval(0, -12, 60, 24, Rubber.Mix(Plum, 0.6f));
            // Squeezed to 0.4 of its height, the upright tyre becomes a wheel that lies flat,
            // about 120 wide and 50 high. The dark oval below it is drawn before the squeeze and
            // keeps its own size.
            canvas.Scale(1, 0.4f);
            Tyre(canvas, 0, 62, rust);
        }
        canvas.Climber("M-116-4Q-120-60-84-84T-30-104T10-128", 17, weed);
        foreach (var (fernX, size) in new[] { (-124, 46), (-46, 54), (10, 44), (142, 34) }) canvas.Fern(fernX, 8, size, weed);
    }

    static void RustyHood(SKCanvas canvas, SKColor rust)
    {
        Hood(canvas, rust);
        foreach (var (x, y, half) in new[] { (-104, -122, 13), (-6, -118, 12), (-46, -70, 16), (-2, -78, 9) })
            canvas.Oval(x, y, half, half * 0.6f, Hex("5E2C2C", 190), blur: 2);
        canvas.Body("M-24-126L-4-130L4-112L-10-104L-20-110Z", Hex("2E1A2C")); // rusted through
    }

    static void Crate(SKCanvas canvas, bool isEmpty)
    {
        if (!isEmpty) canvas.CiderAppleHeap(128, -108, 64, 2, 14);
        canvas.Planks(new(92, -116, 164, -62), 4, Wood.Lighter(0.3f), Wood.Mix(Plum, 0.2f));
    }

    static void Engine(SKCanvas canvas, bool isWorn, SKColor[] pipe, Action<SKCanvas> hood)
    {
        canvas.Box(new(-104, -70, 70, -46), 8, Rubber.Lighter(0.2f), Rubber);
        canvas.Box(new(-70, -186, -57, -126), 5, pipe);
        canvas.Box(new(-76, -190, -51, -180), 5, pipe);
        // The pipe ends at -126 and the hood begins at -136, so the hood must follow to cover the
        // foot of the pipe. A hood handed in has to fill the same space, or a gap shows there.
        hood(canvas);
        canvas.Box(new(-132, -122, -116, -66), 7, Cream, Hex("C99AA0"));
        if (!isWorn) canvas.Glow(-130, -112, 44, LampLight, Hex("FFD870", 120), Hex("FFD870", 0));
        canvas.Disc(-126, -112, 12, isWorn ? [Rubber] : [White, LampLight]);
    }

    static void Hood(SKCanvas canvas, SKColor paint)
    {
        using var hood = Svg("M-126-74V-112Q-126-136-100-136H14V-60H-112Q-126-60-126-74Z");
        canvas.Shape(hood, paint.Lighter(0.5f), paint.Lighter(0.1f), paint, paint.Mix(Plum, 0.35f));
        // Five vents, from -88 to -32, each lean 5 to the left towards the bottom.
        for (var vent = -88; vent < -20; vent += 14) canvas.Straight(vent, -106, vent - 5, -82, 5, paint.Mix(Plum, 0.45f));
    }

    static void Seat(SKCanvas canvas, SKColor paint)
    {
        canvas.Straight(8, -130, 24, -164, 6, Rubber);
        canvas.Straight(8, -172, 40, -156, 8, Rubber);
        using var seat = Svg("M52-142H84Q96-144 98-182");
        canvas.ShapeLine(seat, 15, Red.Mix(Plum, 0.3f));
        using (canvas.At(-1, -3)) canvas.ShapeLine(seat, 10, Red.Lighter(0.2f));
    }

    /// <summary>
    /// The middle is one radius above the ground, so a tyre of whatever size touches y = 0.
    /// </summary>
    static void Tyre(SKCanvas canvas, float x, float radius, SKColor paint)
    {
        for (var lug = 0; lug < 360; lug += 24)
        {
            // Fifteen lugs run from 0.8 to 0.97 of the radius and turn 8 degrees on the way, which
            // slants them. The disc of 0.92 drawn next hides their inner ends, and only the tips
            // stand out.
            var (from, to) = (OnCircle(x, -radius, radius * 0.8f, lug), OnCircle(x, -radius, radius * 0.97f, lug + 8));
            canvas.Straight(from.X, from.Y, to.X, to.Y, radius * 0.17f, Rubber.Mix(Plum, 0.3f));
        }
        canvas.Disc(x, -radius, radius * 0.92f, Rubber.Lighter(0.25f), Rubber, Rubber.Darker(0.2f));
        canvas.Disc(x, -radius, radius * 0.56f, Red.Lighter(0.35f), Red, Red.Mix(Plum, 0.4f));
        canvas.Disc(x, -radius, radius * 0.2f, Cream, paint);
    }

    static void SpokedWheel(SKCanvas canvas, float x, float y, float radius)
    {
        for (var turn = 0; turn < 360; turn += 45)
        {
            // Eight spokes, turned by 12 degrees so that none stands upright, end below the rim.
            // Rim and hub come later and cover both ends.
            var rim = OnCircle(x, y, radius - 6, turn + 12);
            canvas.Straight(x, y, rim.X, rim.Y, 7, Cream.Mix(Wood, 0.3f));
        }
        canvas.OvalLine(x, y, radius - 5, radius - 5, 11, Wood.Mix(Plum, 0.45f));
        canvas.OvalLine(x - 1, y - 1, radius - 5, radius - 5, 5, Wood.Lighter(0.35f));
        canvas.Disc(x, y, 11, Brass);
    }
}
