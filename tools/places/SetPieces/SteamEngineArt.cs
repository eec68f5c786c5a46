/*
 * Draws a steam engine and its kitchen wagon in a space 480 wide with the rail at y = 0, scaled to
 * the width the caller asks for. SteamEngine paints the frame first and then the boiler, cab and
 * kitchen over it. isRunning goes to the last three: when false, the chimney leans, the lamp is
 * out, a plaster crosses the boiler and the kitchen is shut. Brass and Round supply shared metal
 * shades.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A steam engine that runs to the left, and the kitchen that it pulls.</summary>
static class SteamEngineArt
{
    static readonly SKColor Iron = Hex("4A2F63"), Steel = Hex("D9CBE4");
    static readonly SKColor[] Brass = Colors("FFF3B4 FFCB4A C97A22");

    /// <summary>(x, y) is on the rail, under the engine's middle. Steam rises from its chimney, 142 to the left and 290 up where the
    /// engine is 480 wide.</summary>
    public static void SteamEngine(this SKCanvas canvas, float x, float y, float width, SKColor paint, bool isRunning)
    {
        // A width of 240 gives a scale of 0.5, so the chimney's mouth is then 71 to the left and
        // 145 up. Moving the chimney in Boiler means changing the numbers in the summary too.
        using var place = canvas.At(x, y, scale: width / 480);
        canvas.Oval(10, 0, 236, 12, Shadow.WithAlpha(150), blur: 8);
        Frame(canvas, paint);
        Boiler(canvas, paint, isRunning);
        Cab(canvas, paint, isRunning);
        Kitchen(canvas, paint, isRunning);
    }

    static void Frame(SKCanvas canvas, SKColor paint)
    {
        canvas.Box(new(-192, -84, 232, -42), 8, Iron.Lighter(0.1f), Iron.Darker(0.3f));
        using var catcher = Svg("M-176-74H-196L-236-12Q-238-4-228-4H-168Z");
        using var ribs = Svg("M-190-66L-224-10M-185-66L-209-10M-180-66L-194-10M-175-66L-179-10");
        canvas.RoundedShape(catcher, 8, paint.Lighter(0.3f), paint, paint.Mix(Shadow, 0.4f));
        canvas.ShapeLine(ribs, 4, Brass[1]);
        // Wheel sets its centre one radius above the rail, so wheels of different sizes all stand
        // on y = 0.
        foreach (var (x, radius) in ((int, int)[])[(-136, 27), (-64, 45), (38, 45), (132, 29), (200, 29)]) Wheel(canvas, x, radius, paint);
        canvas.Box(new(-166, -74, -108, -42), 10, Brass);
        // The dark rod lies 2 lower than the steel one and is thicker, which leaves a shadow under
        // it.
        canvas.Straight(-112, -57, 40, -34, 9, Iron.Darker(0.2f));
        canvas.Straight(-112, -59, 40, -36, 5, Steel);
        canvas.Box(new(-202, -96, 98, -80), 6, Brass);
    }

    static void Wheel(SKCanvas canvas, float x, float radius, SKColor paint)
    {
        canvas.Disc(x, -radius, radius, Steel, Hex("7A6390"));
        canvas.Disc(x, -radius, radius * 0.86f, Iron.Darker(0.25f));
        // Ten spokes of 36 degrees close the circle; a new count needs a new angle.
        for (var spoke = 0; spoke < 10; spoke++)
        {
            var rim = OnCircle(x, -radius, radius * 0.8f, spoke * 36);
            canvas.Straight(x, -radius, rim.X, rim.Y, radius * 0.13f, paint.Lighter(0.15f));
        }
        // This ring reaches from 0.68 to 0.84 of the radius and so covers the ends of the spokes,
        // which stop at 0.8.
        canvas.OvalLine(x, -radius, radius * 0.76f, radius * 0.76f, radius * 0.16f, paint);
        canvas.Disc(x, -radius, radius * 0.27f, Brass);
    }

    static void Boiler(SKCanvas canvas, SKColor paint, bool isRunning)
    {
        // The origin is at the foot of the chimney, so it leans from there and not around its
        // middle. The boiler is painted later and hides the foot in both positions.
        using (canvas.At(-142, -190, turn: isRunning ? 0 : -9))
        {
            using var chimney = Svg("M-17 4L-13-48Q-30-62-32-92H32Q30-62 13-48L17 4Z");
            canvas.Shape(chimney, Iron.Lighter(0.12f), Iron.Darker(0.3f));
            canvas.Box(Around(0, -92, 78, 17), 8, Brass);
            canvas.Box(Around(0, -48, 36, 11), 5, Brass);
        }
        // Both shapes end at y = -190, 10 below the top of the boiler that is painted next, so no
        // gap shows under them.
        using var dome = Svg("M-94-190Q-94-238-62-240Q-30-238-30-190ZM-12-190V-214H0V-190Z");
        canvas.Shape(dome, Brass);
        canvas.Box(new(-134, -200, 20, -92), 12, Round(paint));
        canvas.Box(new(-196, -204, -118, -90), 20, Round(Iron));
        canvas.Oval(-190, -147, 13, 52, Iron.Lighter(0.28f));
        canvas.Oval(-192, -147, 8, 40, Iron.Lighter(0.08f));
        // The bands begin 3 above the boiler's top, so they seem to wrap around it.
        foreach (var band in (int[])[-118, -20]) canvas.Box(new(band - 5, -203, band + 5, -90), 4, Round(Brass[1]));
        if (isRunning) canvas.Glow(-194, -216, 80, LampLight.WithAlpha(230), Hex("FFC860", 90), Hex("FFC860", 0));
        canvas.Box(Around(-182, -216, 30, 34), 8, Brass);
        canvas.Oval(-195, -216, 7, 13, isRunning ? White : Iron);
        // What follows is the plaster, which only an engine at rest wears.
        if (isRunning) return;
        using var plaster = Svg("M-88-166L-38-116M-38-166L-88-116");
        // The same cross twice: the wider, darker stroke leaves a rim of 2.5 around the pale one.
        canvas.ShapeLine(plaster, 24, Hex("D99E86"));
        canvas.ShapeLine(plaster, 19, Hex("FFE9CC"));
    }

    /// <summary>Colours of something round that lies on its side, from the top down.</summary>
    static SKColor[] Round(SKColor color) =>
        [color.Lighter(0.25f), color.Lighter(0.55f), color, color, color.Mix(Shadow, 0.35f), color.Mix(Shadow, 0.6f)];

    static void Cab(SKCanvas canvas, SKColor paint, bool isRunning)
    {
        canvas.Box(new(4, -252, 98, -92), 8, paint.Lighter(0.28f), paint, paint.Mix(Shadow, 0.25f));
        canvas.BoxLine(new(13, -162, 89, -102), 8, 4, Brass[1]);
        canvas.MapleLeaf(51, -130, 46, 0, Brass[1]);
        canvas.Window(new(20, -234, 82, -176), isRunning);
        using var roof = Svg("M-14-250Q-12-286 50-290Q114-286 116-250Q50-262-14-250Z");
        canvas.RoundedShape(roof, 8, Colors("FFF8E4 F3D3A8 B98A80"));
    }

    static void Kitchen(SKCanvas canvas, SKColor paint, bool isOpen)
    {
        canvas.Box(new(110, -240, 234, -76), 8, paint.Lighter(0.2f), paint, paint.Mix(Shadow, 0.3f));
        canvas.Box(new(122, -226, 223, -148), 6, isOpen ? Colors("FFD98A FFF3C0") : Colors("5A3A66 3A2048"));
        canvas.BoxLine(new(120, -126, 224, -88), 8, 4, Brass[1]);
        // SteamEngine passes isRunning as isOpen, so food and awning appear with the steam, and a
        // spider web when it stands still.
        if (isOpen)
        {
            canvas.Thing("pancakes", 152, -171, 62, shadow: 2);
            canvas.Thing("hot-beverage", 201, -167, 44, shadow: 2);
            canvas.Awning(104, 240, -256, 44, paint);
        }
        else canvas.Thing("spider-web", 196, -200, 54);
        // The counter comes last, so that it overlaps the lower edges of the dishes.
        canvas.Box(new(106, -150, 240, -136), 6, Colors("F7CF92 B9743E"));
    }
}
