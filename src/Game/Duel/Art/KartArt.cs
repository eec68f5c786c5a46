/*
 * Paints the duel's pictures from vector shapes around a centre at 0, 0. Register ties the keys to
 * painters, and Kart, Pit, Part and Wheel are shared, so one drawing serves several skins or
 * pictures. Shapes are laid from back to front, so the order of calls decides what is hidden.
 * Paths and canvas placements are held by using, which ends a shift, turn or clip with its scope.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Duel;

/// <summary>Karts, pit stops and the chequered flag.</summary>
static class KartArt
{
    static readonly SKColor Rubber = Hex("2E2440");

    public static void Register()
    {
        Pictures.Add("Duel[KartBlue]", 460, 240, canvas => Kart(canvas, Skin.Blue), margin: 24);
        Pictures.Add("Duel[KartRed]", 460, 240, canvas => Kart(canvas, Skin.Red), margin: 24);
        Pictures.Add("Duel[Racer]", 480, 480, Racer, margin: 24);
        Pictures.Add("Duel[Pit]", 220, 190, canvas => Pit(canvas, Skin.Violet, isLit: false), margin: 30);
        Pictures.Add("Duel[PitLit]", 220, 190, canvas => Pit(canvas, Skin.Yellow, isLit: true), margin: 30);
        Pictures.Add("Duel[Versus]", 300, 300, Versus, margin: 30);
        Pictures.Add("Duel[Zuri]", 270, 270, Zuri, margin: 20);
        Pictures.Add("Duel[Road]", 940, 56, Road);
        Pictures.Add("TotalItemAtlas[PkItem]", 160, 160, canvas => canvas.ChequeredFlag(0, 0, 160), margin: 12);
    }

    /// <summary>
    /// Everything is measured in a square of 160 units and scaled to the size, so a size of 80
    /// halves the line widths too.
    /// </summary>
    public static void ChequeredFlag(this SKCanvas canvas, float x, float y, float size)
    {
        const int columns = 5, rows = 4;
        using var place = canvas.At(x, y, turn: -10, scale: size / 160);
        // The outline runs along the top from column 0 to 5 in quarter steps and back along the
        // bottom, 42 points in all, so its straight pieces follow the wave.
        using var cloth = Polygon([
            .. Enumerable.Range(0, 21).Select(i => At(i / 4f, 0)), .. Enumerable.Range(0, 21).Select(i => At(5 - i / 4f, rows)),
        ]);
        canvas.ShapeLine(cloth, 11, Ink);
        canvas.Shape(cloth, White, Hex("E2DAF0"));
        // Taking every second cell gives a chequer only because the column count is odd: cell 4 is
        // row 0, column 4, and cell 6 is row 1, column 1. An even count would give stripes.
        for (var cell = 0; cell < columns * rows; cell += 2)
        {
            var (column, row) = (cell % columns, cell / columns);
            using var square = Polygon(
                At(column, row), At(column + 0.5f, row), At(column + 1, row),
                At(column + 1, row + 1), At(column + 0.5f, row + 1), At(column, row + 1));
            canvas.Shape(square, Hex("4A3670"), Rubber);
        }
        // The pole comes after the cloth and covers its left edge.
        canvas.Straight(-56, -60, -56, 70, 18, Skin.Yellow.Rim);
        canvas.Straight(-56, -60, -56, 70, 9, Skin.Yellow.Top);
        canvas.Disc(-56, -64, 14, Skin.Yellow.Rim);
        canvas.Disc(-56, -65, 10, White, Skin.Yellow.Bottom);

        // Outline and squares both take their points from this wave, which keeps them aligned.
        static SKPoint At(float column, float row) => new(-50 + column * 24, -52 + row * 21 - MathF.Sin(column * 1.3f) * 8);
    }

    /// <summary>From the side, heading right. Its driver sits behind it.</summary>
    static void Kart(SKCanvas canvas, Skin skin)
    {
        canvas.Oval(0, 112, 220, 16, Shadow.WithAlpha(150), blur: 8);
        // These parts come before the body, which covers their inner ends.
        canvas.Straight(-176, -56, -156, 10, 16, Rubber);
        Part(canvas, skin, "M-222-84L-140-70L-142-46L-216-52Z");
        canvas.Straight(-226, 34, -180, 42, 26, Rubber);
        canvas.Straight(-226, 32, -180, 40, 14, Hex("D2DEF0"));
        canvas.Straight(84, -4, 56, -46, 12, Rubber);
        canvas.Straight(44, -30, 70, -62, 15, Rubber);
        const string body =
            "M-186 74C-196 10-170-34-128-36C-104-36-104 4-70 8H30C54 6 60-20 88-18C150-12 206 22 222 58C226 72 218 80 204 80Z";
        Part(canvas, skin, body);
        using var stripe = Svg("M-170 42H120Q170 42 206 56");
        using var gloss = Svg("M92-4Q140 2 176 24M-160-6Q-150-22-130-22");
        canvas.ShapeLine(stripe, 13, White);
        canvas.ShapeLine(gloss, 7, White.WithAlpha(190));
        canvas.Disc(0, 44, 33, skin.Rim);
        canvas.Disc(0, 44, 28, White);
        canvas.GoldStar(0, 45, 20);
        // Both wheels touch the ground at 116, as 58 + 58 and 68 + 48, so a new radius needs a new
        // height.
        Wheel(canvas, -122, 58, 58);
        Wheel(canvas, 128, 68, 48);
    }

    /// <summary>The mechanic at the wheel herself.</summary>
    static void Racer(SKCanvas canvas)
    {
        // The portrait goes first so that the kart hides its lower part. The shift by 118 puts the
        // foot of the wheels at 234, within the half height of 240.
        canvas.Portrait("Zuri", -25, -15, 350);
        using var ground = canvas.At(0, 118);
        Kart(canvas, Skin.Blue);
    }

    static void Part(SKCanvas canvas, Skin skin, string outline)
    {
        // The rim line goes under the fill, which covers its inner half and leaves about 6.5 units
        // showing outside.
        using var path = Svg(outline);
        canvas.ShapeLine(path, 13, skin.Rim);
        canvas.Shape(path, skin.Top, skin.Bottom, skin.Lip);
    }

    static void Wheel(SKCanvas canvas, float x, float y, float radius)
    {
        canvas.Disc(x, y, radius, Hex("1A1228"));
        // The tread keeps a fixed edge of 6, while the hub below scales with the radius.
        canvas.Disc(x, y - 1, radius - 6, Hex("5A4C74"), Rubber);
        canvas.Disc(x, y, radius * 0.56f, Skin.Yellow.Rim);
        canvas.Disc(x, y, radius * 0.48f, Skin.Yellow.Top, Skin.Yellow.Lip);
        canvas.Disc(x, y, radius * 0.18f, White, Hex("B7A8C9"));
    }

    /// <summary>A garage under a striped awning; the prize stands in its door.</summary>
    static void Pit(SKCanvas canvas, Skin skin, bool isLit)
    {
        var house = Around(0, 14, 196, 160);
        // The glow lies under the house, so only what spills past the walls is seen.
        if (isLit) canvas.BoxGlow(house, 20, 16, LampLight);
        canvas.Box(house, 16, skin.Rim);
        canvas.Box(house.Inset(5), 12, skin.Top, skin.Bottom);
        canvas.Box(Around(0, 34, 160, 112), 14, isLit ? Colors("FFF9D8 FFD77A") : Colors("2A1040 54307E"));
        canvas.Box(Around(0, -66, 220, 54), 18, skin.Rim);
        for (var stripe = 0; stripe < 6; stripe++)
        {
            // Six stripes of 35 reach from -105 to 105, which leaves 5 units of the 220 wide rim
            // at each end.
            var (x, color) = (-87.5f + stripe * 35, stripe % 2 == 0 ? Skin.Red.Bottom : White);
            canvas.Disc(x, -42, 21, skin.Rim);
            canvas.Box(new(x - 17.5f, -88, x + 17.5f, -42), 4, color.Darker(0.2f), color);
            canvas.Disc(x, -43, 17.5f, color);
        }
    }

    /// <summary>The mechanic looks out of a tyre.</summary>
    static void Zuri(SKCanvas canvas)
    {
        canvas.Oval(0, 10, 132, 132, Shadow.WithAlpha(130), blur: 8);
        canvas.Disc(0, 0, 135, Hex("5A4C74"), Rubber);
        // Radius 124 is midway between the tyre's edge at 135 and the hub at 113.
        for (var angle = 0; angle < 360; angle += 30) canvas.Arc(124, angle, 12, 9, White);
        canvas.Disc(0, 0, 113, Skin.Yellow.Top, Skin.Yellow.Lip);
        canvas.Disc(0, 0, 104, Hex("FFF9D8"), Hex("FFB8A0"));
        // A box of 208 with corners of 104 is a circle, equal to the disc above. It trims the
        // portrait, which is larger at 216.
        using var inside = canvas.Inside(Around(0, 0, 208, 208), 104);
        canvas.Portrait("Zuri", 0, 2, 216);
    }

    static void Road(SKCanvas canvas)
    {
        canvas.Box(Around(0, 0, 940, 56), 28, Rubber, Hex("5A4C74"));
        for (var x = -430; x < 400; x += 70) canvas.Straight(x, 4, x + 34, 4, 6, GoldThread);
    }

    static void Versus(SKCanvas canvas)
    {
        // The 24 corners stand 15 degrees apart and alternate between radius 146 and 108, which
        // makes twelve spikes.
        using var burst = Polygon([.. Enumerable.Range(0, 24).Select(i => OnCircle(0, 0, i % 2 == 0 ? 146 : 108, i * 15))]);
        canvas.Glow(0, 0, 176, LampLight, LampLight.Clear());
        canvas.ShapeLine(burst, 14, Skin.Red.Rim);
        canvas.Shape(burst, Hex("FFB224"), Skin.Red.Bottom);
        using var tilted = canvas.At(0, 0, turn: -8);
        canvas.DrawText("VS", 0, 0, TextLooks.Gold, new() { Size = 150, Language = "en" });
    }
}
