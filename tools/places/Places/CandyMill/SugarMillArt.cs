/*
 * Paints a windmill from vector shapes, back to front: shadow, tower, icing, door, sweets, window.
 * SugarMill moves the canvas to the doorstep first, so its helpers work in local units, with y
 * negative above the ground. SugarSails stands apart because intact sails turn: SugarMill calls it
 * only for a worn mill, and otherwise the caller has to draw the sails, with the canvas already
 * moved to the same doorstep. The sails and their disc hang on Hub, and isWorn picks the variant
 * throughout.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A windmill that spins sugar into clouds.</summary>
static class SugarMillArt
{
    /// <summary>Where its sails turn.</summary>
    public const float Hub = -268;

    static readonly SKColor Cherry = Hex("F0547E"), Wafer = Hex("F2B45C"), Frame = Hex("B0603E"), Icing = Hex("4FC3DC");

    /// <summary>(x, y) is its doorstep. It is 400 wide and 470 high. Only a worn one has its sails here: the others turn.</summary>
    public static void SugarMill(this SKCanvas canvas, float x, float y, bool isWorn)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(40, 4, 150, 17, Shadow.WithAlpha(120), blur: 9);
        // This block ends before the snail and the clouds, so the fading doesn't reach them.
        using (canvas.Fading(isWorn))
        {
            Tower(canvas);
            canvas.Body("M-76-284H76Q92-250 74-236Q62-226 56-240Q48-252 40-238Q30-208 14-230Q2-246-10-232Q-22-216-34-234Q-44-248-54-230Q-70-214-78-238Q-88-256-76-284Z", Icing);
            canvas.IcingSwirl(0, -262, 178, 124, Icing, 3);
            if (!isWorn) canvas.Ball(4, -398, 17, Hex("FF9AA8"), Hex("C81E50"));
            // Thirteen swirls follow the bulge of the tower's foot: the middle one lies at y 17,
            // the outermost at 17 - 102 * 102 / 900, about 5.4.
            for (var dot = -102; dot <= 102; dot += 17) canvas.IcingSwirl(dot, 17 - dot * dot / 900f, 22, 17, Hex("FFF3E2"), 2);
            Door(canvas, isWorn);
            canvas.Gumdrop(-98, 16, 46, Hex("FFC24E"));
            canvas.Gumdrop(74, 22, 40, Hex("6FC8F4"));
            canvas.CottageWindow(0, -122, 46, 56, !isWorn, Frame);
            if (isWorn) canvas.SugarSails(isWorn);
        }
        if (isWorn)
        {
            canvas.Thing("snail", 6, -396, 58);
            return;
        }
        foreach (var (cloudX, cloudY, size) in new[] { (4, -430, 13), (-22, -452, 20), (-62, -474, 29), (-118, -468, 36) })
            canvas.SpunSugar(cloudX, cloudY, size, Hex("FFA9CB"));
    }

    /// <summary>From the same doorstep.</summary>
    public static void SugarSails(this SKCanvas canvas, bool isWorn)
    {
        // Later sails overlap earlier ones, and the disc comes last to cover the inner ends of the
        // four sticks.
        for (var sail = 0; sail < 4; sail++) Sail(canvas, sail, isWorn);
        using var hub = canvas.At(0, Hub);
        canvas.SwirlDisc(27, White, Cherry, White, Cherry);
    }

    static void Tower(SKCanvas canvas)
    {
        using var tower = Svg("M-108 0L-68-262H68L108 0Q0 28-108 0Z");
        canvas.Shape(tower, Colors("FFFDF6 FFF0E0"));
        using (canvas.Inside(tower))
        {
            // A stripe is 34 high at either end and the step is 68, so cherry and cream take equal
            // turns. The stripes are wider than the tower, and the clip cuts them.
            for (var y = -300; y < 120; y += 68)
            {
                using var stripe = Svg($"M-130 {y + 30}Q0 {y + 50} 130 {y - 40}V{y - 6}Q0 {y + 86} -130 {y + 64}Z");
                canvas.Shape(stripe, Cherry.Lighter(0.2f), Cherry);
            }
            using var round = new SKPaint();
            round.Shader = SKShader.CreateLinearGradient(new(-108, 0), new(108, 0),
                [Hex("FFF2B0", 60), Hex("FFF2B0", 0), Hex("7A2C6A", 70), Hex("7A2C6A", 170)], SKShaderTileMode.Clamp);
            canvas.DrawRect(-120, -300, 240, 340, round);
            canvas.Box(new(-120, -262, 120, -215), 0, Hex("7A2C6A", 130), Hex("7A2C6A", 0));
        }
    }

    /// <summary>A bar of chocolate.</summary>
    static void Door(SKCanvas canvas, bool isWorn)
    {
        using var arch = Svg("M-36 12V-52A36 36 0 0 1 36-52V12Z");
        canvas.RoundedShape(arch, 14, Colors("FFF8EA F6C8B8"));
        canvas.Shape(arch, Colors("A8623C 6E3430"));
        foreach (var x in new[] { -17, 17 })
            for (var y = -58; y < 8; y += 25) canvas.Box(Around(x, y, 26, 19), 4, Colors("C07A4C 8A4636"));
        if (!isWorn) canvas.Disc(24, -24, 5, Colors("FFF0A0 E8A030"));
    }

    /// <summary>A wafer on a stick. The second one fell off, of the third only half is left.</summary>
    static void Sail(SKCanvas canvas, int number, bool isWorn)
    {
        using var turned = canvas.At(0, Hub, number * 90 + 38);
        // On a worn mill sail 2 shrinks to 100, which leaves 56 of the usual 118 of wafer. Sail 1
        // skips the wafer but still gets its stick below.
        var length = isWorn && number == 2 ? 100 : 162;
        if (!isWorn || number != 1)
        {
            var wafer = new SKRect(2, -length, 56, -44);
            canvas.BoxShadow(wafer, 8, 8, 7, 100);
            canvas.Box(wafer, 8, Wafer.Lighter(0.4f), Wafer, Wafer.Mix(Frame, 0.35f));
            // The clip lasts to the end of this block, so it trims the border as well as the
            // lattice.
            using var clip = canvas.Inside(wafer, 8);
            for (var y = -length; y < -20; y += 18)
            {
                canvas.Straight(0, y, 60, y + 30, 4, Frame.WithAlpha(130));
                canvas.Straight(0, y + 30, 60, y, 4, Frame.WithAlpha(130));
            }
            canvas.BoxLine(wafer, 8, 10, Hex("FFF3E4"));
        }
        canvas.CandyCane(0, 0, length + 4, 13, Cherry, hasHook: false);
    }
}
