/*
 * Draws the palace out of a few repeated parts, from the back to the front: prisms with pointed
 * roofs make the towers, and windows, porch and snow are laid over them. All parts take the same
 * isLit flag, which chooses between dark glass with broken tips and warm light with an open gate.
 * When it is false, drawing ends at a bank of snow; otherwise steps, scarf and hats follow. Edges
 * gives walls and roofs the same corners, and FrostStar is shared with other drawings.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A palace of ice: very stern, until somebody gives it a scarf.</summary>
static class NorthernPalaceArt
{
    /// <summary>
    /// One set of colours for each visible side, from left to right and growing darker. Tower and
    /// Prism use the side's number as the index, so both arrays need three entries.
    /// </summary>
    static readonly SKColor[][]
        Walls = [Colors("FFFFFF C8FAF0 84E0EC"), Colors("C4F8F0 6CD4E4 54A8E4"), Colors("84D0F0 4C94DC 5466CC")],
        Roofs = [Colors("FFF0F8 B4FFE4 5CECCC"), Colors("FF9CD0 6CC8DC 12B4A8"), Colors("B45CD0 4C78D0 1C70A8")];

    static readonly SKColor Snowy = Hex("F8FFFF"), Rose = Hex("FF6CA4"), Amber = Hex("FFC858"), Gold = Hex("FFD054");

    /// <summary>400 wide and 480 high, drawn from the middle of its foot.</summary>
    public static void NorthernPalace(this SKCanvas canvas, bool isLit)
    {
        // The tallest tower stands furthest back and is drawn first. The pairs that follow are
        // lower, with tips at 350 and 254 instead of 470, and overlap what is behind them.
        Tower(canvas, 0, 62, 292, 470, isLit);
        SnowflakeWindow(canvas, -8, -196, 33, isLit);
        foreach (var x in new[] { -106, 106 }) Tower(canvas, x, 38, 212, 350, isLit);
        Prism(canvas, 0, 150, 118, isLit);
        // Ten slabs make the battlements on the hall, whose top is at -118. They shrink from about
        // 35 high near the middle to 28 at the ends and lean outwards by up to 12.6 degrees.
        for (var x = -126; x <= 126; x += 28) canvas.IceSlab(x, -112, 27, 36 - Math.Abs(x) * 0.06f, x * 0.1f, Hex("6CDCE4"));
        foreach (var x in new[] { -170, 170 }) Tower(canvas, x, 33, 146, 254, isLit);
        foreach (var (x, y) in new[] { (-106, -140), (106, -140), (-170, -72), (170, -72), (-86, -32), (86, -32) })
            Window(canvas, x, y, 11, 46, isLit);
        Porch(canvas, isLit);
        // Without light a heap of snow covers the gate and the feet of the walls. Returning here
        // keeps off everything that shows the palace has been woken.
        if (!isLit)
        {
            canvas.Outline("M-196 8Q-204-44-150-54Q-116-104-66-66Q-34-92 10-58Q50-96 98-48Q176-66 196 8Q0 26-196 8Z", Colors("FFFFFF DCF4FA 8CC0EC"));
            return;
        }
        Threshold(canvas);
        Scarf(canvas);
        // The hats sit on the outer towers. Their wool reaches from -194 up to -262 and so covers
        // the roof's tip at -254.
        BobbleHat(canvas, -170, -200, Rose, Snowy);
        BobbleHat(canvas, 170, -200, Amber, Rose);
    }

    static void Tower(SKCanvas canvas, float x, float half, float wall, float tip, bool isLit)
    {
        Prism(canvas, x, half, wall, isLit);
        using var place = canvas.At(x, -wall);
        // Seven icicles below the eaves, 23 and 16 long by turns. They are drawn before the roof,
        // which hides where they begin.
        for (var i = -3; i <= 3; i++)
            canvas.Outline($"M{i * half * 0.35f - 5} 0h10l-5 {16 + i * i % 4 * 7}Z", Colors("FFFFFF A8ECF4"));
        // Wall and tip are heights above the ground, while the canvas now stands on top of the
        // wall, so roof is negative: 292 - 470 = -178. The roof is 1.26 times as wide as the wall
        // and so hangs over.
        var (edges, roof) = (Edges(half * 1.26f), wall - tip);
        // Reads as unlit and (0 or 170): the middle tower and the outer right one. These are the
        // positions given in NorthernPalace, so moving those towers means changing the numbers
        // here.
        if (!isLit && x is 0 or 170) // the frost has broken their tips
        {
            // A jagged upper limit between 0.3 and 0.56 of the roof's height. It stays in force
            // until place is disposed, so it cuts the faces and the ridges alike; the icicles are
            // already drawn.
            using var stump = Svg($"M-200 60V{roof * 0.4f}L{half * -0.5f} {roof * 0.52f}L{half * -0.2f} {roof * 0.34f}L{half * 0.1f} {roof * 0.56f}L{half * 0.5f} {roof * 0.3f}L200 {roof * 0.4f}V60Z");
            canvas.ClipPath(stump, antialias: true);
        }
        for (var side = 0; side < 3; side++)
        {
            // The lower corners lie at 0, 7, 0 and 7 by turns. Neighbouring faces work out the
            // same height for the corner they share, so there is no gap, and the ridges below
            // repeat these points.
            using var face = Polygon(new(0, roof), new(edges[side], side % 2 * 7), new(edges[side + 1], (side + 1) % 2 * 7));
            canvas.RoundedShape(face, 3, Roofs[side]);
        }
        using var ridges = Svg($"M{edges[1]} 7L0 {roof}L{edges[2]} 0");
        canvas.ShapeLine(ridges, 2, White.WithAlpha(150));
        using (canvas.At(0, 0, scale: edges[3] / 100))
            canvas.Outline("M-106 3Q-102-18-82-34L-50-22L42-36L84-26Q102-16 106 3Q0 26-106 3Z", Colors("FFFFFF C4F0F8"));
        if (isLit) canvas.Spark(0, roof, 12 + half * 0.22f, Gold);
    }

    /// <summary>
    /// The four corners of three visible sides, seen a little from one side: for a half of 100 they
    /// are -100, -50, 42 and 100. The order from left to right is needed, because each side runs
    /// from one entry to the next.
    /// </summary>
    static float[] Edges(float half) => [-half, -half * 0.5f, half * 0.42f, half];

    /// <summary>Three sides are seen of its six, and the warmth within.</summary>
    static void Prism(SKCanvas canvas, float x, float half, float height, bool isLit)
    {
        using var place = canvas.At(x, 0);
        var edges = Edges(half);
        for (var side = 0; side < 3; side++)
        {
            var face = new SKRect(edges[side], -height, edges[side + 1], 0);
            canvas.Box(face, 0, Walls[side]);
            // The glow is clear at the top and strongest at the ground. Screen lets it brighten
            // the ice without covering the colours of the wall.
            using var warmth = Strokes.Fill(-height, 0, [Rose.Clear(), Rose.WithAlpha(70), Amber.WithAlpha(210)]);
            warmth.BlendMode = SKBlendMode.Screen;
            if (isLit) canvas.DrawRect(face, warmth);
            using var clip = canvas.Inside(face);
            for (var y = -height + 34; y < 0; y += 74)
                canvas.Straight(face.Left - 8, y + 40, face.Right + 8, y + 22 - half * 0.3f, 9 - side * 2, White.WithAlpha(70));
        }
        // The range takes entries 1 and 2, the inner corners; the outer ones are the outline and
        // get no line.
        foreach (var edge in edges[1..3]) canvas.Straight(edge, -height + 2, edge, -2, 2, White.WithAlpha(140));
    }

    static void Window(SKCanvas canvas, float x, float y, float half, float height, bool isLit)
    {
        // (x, y) is the middle of the sill. The sides are straight up to 0.55 of the height, then
        // bend into a point: the gate, 112 high, has its shoulders at -61.6.
        float left = x - half, right = x + half, shoulder = y - height * 0.55f, bend = y - height * 0.8f;
        using var arch = Svg($"M{left} {y}V{shoulder}Q{left} {bend} {x} {y - height}Q{right} {bend} {right} {shoulder}V{y}Z");
        if (isLit) canvas.Glow(x, y - height / 2, height * 0.8f, Hex("FFC45A", 150));
        canvas.RoundedShape(arch, 8, Colors("FFFFFF A4E4F4"));
        canvas.Shape(arch, isLit ? Colors("FFFBD0 FFD05A FF9A5A") : Colors("24407C 3C6CA8"));
    }

    static void SnowflakeWindow(SKCanvas canvas, float x, float y, float radius, bool isLit)
    {
        if (isLit) canvas.Glow(x, y, radius * 2, Hex("FFC45A", 170));
        canvas.Disc(x, y, radius + 5, Colors("FFFFFF 9CDCEC"));
        canvas.Disc(x, y, radius, isLit ? Colors("FFF6B8 FFA85A") : Colors("24407C 3C6CA8"));
        canvas.FrostStar(x, y, radius * 0.9f, 4, White);
    }

    /// <summary>A gable of ice over the gate, which is open now.</summary>
    static void Porch(SKCanvas canvas, bool isLit)
    {
        canvas.Outline("M-60 0V-92L0-158L60-92V0Z", Colors("F4FFFF A4ECF0 6CBCE8"));
        canvas.Outline("M60 0V-92L0-158L18-96V0Z", Hex("4C88D8", 90), Hex("4C5CC8", 130));
        using var gable = Svg("M-68-86L0-160L68-86");
        canvas.ShapeLine(gable, 12, Hex("A8E4F4"));
        using (canvas.At(-1, -3)) canvas.ShapeLine(gable, 7, Snowy);
        Window(canvas, 0, 0, 38, 112, isLit);
        // When lit, two narrow leaves stand open at the sides of the gate. Otherwise a single line
        // down the middle shows that it is shut.
        if (isLit) canvas.Outline("M-38 0V-60Q-38-68-32-74L-17-62V-7ZM38 0V-60Q38-68 32-74L17-62V-7Z", Colors("FF8FB4 C84A94"));
        else canvas.Straight(0, -2, 0, -104, 3, Hex("6C98CC"));
    }

    /// <summary>Its walls go down into banked snow, and round steps lead out of the gate.</summary>
    static void Threshold(SKCanvas canvas)
    {
        canvas.Oval(0, 16, 210, 18, Hex("2C4CA8", 110), blur: 7);
        foreach (var side in (int[])[-1, 1])
            canvas.Outline($"M{side * 216} 4Q{side * 218}-18 {side * 196}-21Q{side * 176}-38 {side * 150}-22Q{side * 128}-34 {side * 106}-19Q{side * 84}-26 {side * 64}-6L{side * 48} 16Q{side * 130} 26 {side * 216} 4Z",
                Colors("FFFFFF ECFAFF A8D4F0"));
        // The widest and lowest step comes first, so that each higher one lies on top of it.
        foreach (var (half, y) in ((int, int)[])[(88, 24), (72, 14), (56, 4)])
        {
            canvas.Oval(0, y + 7, half, 11, Hex("6C9CDC"));
            canvas.Oval(0, y, half, 10, Hex("F0FAFF"));
        }
    }

    static void Scarf(SKCanvas canvas)
    {
        const string wound = "M-68-286Q0-262 68-288Q74-270 68-254Q0-230-68-254Q-74-270-68-286Z", end = "M24-262L50-266L60-176L30-172Z";
        // The hanging end goes first, so that the part wound around the tower covers its top. The
        // stripes overshoot the wool and are cut to its shape by the clip.
        foreach (var part in new[] { end, wound })
        {
            using var wool = Svg(part);
            canvas.ShapeLine(wool, 6, Hex("4A1F63", 90), blur: 4);
            canvas.Body(wool, Rose);
            using var clip = canvas.Inside(wool);
            for (var i = -3; i <= 3; i++)
            {
                if (part == wound) canvas.Straight(i * 24 - 4, -300, i * 24 + 4, -225, 9, Snowy.WithAlpha(230));
                else canvas.Straight(20, -216 + i * 22, 70, -220 + i * 22, 8, Snowy.WithAlpha(230));
            }
        }
        for (var x = 33; x < 62; x += 7) canvas.Straight(x, -174, x + 1, -162, 4, Rose);
    }

    static void BobbleHat(SKCanvas canvas, float x, float y, SKColor wool, SKColor stripe)
    {
        using var place = canvas.At(x, y);
        using var hat = Svg("M-32 6Q-24-50 0-62Q24-50 32 6Z");
        canvas.Body(hat, wool);
        using (canvas.Inside(hat))
            foreach (var row in new[] { -38, -18 }) canvas.Straight(-40, row, 40, row, 8, stripe);
        canvas.Box(Around(0, 6, 74, 17), 8, wool.Lighter(0.35f), wool);
        canvas.Ball(0, -66, 14, White, stripe.Lighter(0.2f));
    }

    /// <summary>A snowflake of lines. Fewer than six arms are a sad one.</summary>
    public static void FrostStar(this SKCanvas canvas, float x, float y, float radius, float width, SKColor color, int arms = 6)
    {
        using var arm = Svg("M0 0V-96M-26-88L0-64L26-88M-32-60L0-34L32-60");
        // The angle between arms is always 60 degrees, so four arms fill 0 to 180 and leave a gap,
        // rather than spreading out evenly.
        for (var i = 0; i < arms; i++)
        {
            using var place = canvas.At(x, y, i * 60, radius / 100);
            // The arm is drawn for a radius of 100 and scaled, so the width is divided by that
            // scale first: 10.4 at radius 52 becomes 20 and ends up as 10.4 again. The radius must
            // be above zero.
            canvas.ShapeLine(arm, width * 100 / radius, color);
        }
    }
}
