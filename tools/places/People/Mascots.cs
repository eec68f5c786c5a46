/*
 * Draws a turkey and a rabbit with a painted egg, as layers of shapes on a canvas that the caller
 * supplies. The order of the calls is the depth: what is drawn later covers what came before.
 * Turkey lays down two rounds of Fan before its body, and Rabbit calls Egg between the face and
 * the front paws.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who greets players from a poster: of a season's pack, or of the house's own adverts.</summary>
static class Mascots
{
    /// <summary>Nobody will eat him: he has brought the pie.</summary>
    public static void Turkey(SKCanvas canvas)
    {
        SKColor plumage = Hex("B4683E"), beak = Hex("FFB02E"), comb = Hex("F03C60");
        canvas.GroundShadow(50);
        Fan(canvas, 9, 19, 118, Hex("8A4436"), Hex("FF8A3C"));
        // Nine feathers at 19 degrees have one upright in the middle; eight at 20 stand at -10 and
        // 10 instead, so the shorter round doesn't hide the upright one.
        Fan(canvas, 8, 20, 92, Hex("D8542E"), Hex("FFD04A"));
        foreach (var x in (int[])[-17, 17]) canvas.Limb($"M{x}-20V-4M{x - 10}-2L{x}-5L{x + 10}-2", 6, beak);
        canvas.Soft("M-50-46Q-50-98 0-98Q50-98 50-46Q46-12 0-12Q-46-12-50-46Z", plumage, 13);
        canvas.SoftOval(0, -40, 31, 26, Hex("F0B47C"), 8);
        canvas.Twice(() => canvas.Soft("M-40-82Q-68-60-58-34Q-46-24-32-36Q-28-62-40-82Z", plumage.Darker(0.14f), 7));
        using var head = canvas.AtHead(y: -112);
        canvas.Soft("M-44 2Q-46-42 0-42Q46-42 44 2Q40 36 0 36Q-40 36-44 2Z", Hex("DC945C"), 11);
        canvas.Features(new(Hex("7A4A28")) { EyesApart = 20, EyeSize = 13, Brows = Hex("6A3030"), BrowWidth = 4.5f, BrowTilt = 12, Smile = 0 });
        canvas.Soft("M6 20Q20 28 15 46Q7 54 1 44Q-3 30 6 20Z", comb, 5);
        canvas.Soft("M-15 13Q0 1 15 13Q11 26 0 29Q-11 26-15 13Z", beak, 5);
    }

    /// <summary>She sits up, with an egg that she has painted herself.</summary>
    public static void Rabbit(SKCanvas canvas)
    {
        var coat = Farmhands.RabbitsCoat;
        canvas.GroundShadow(48);
        canvas.Soft("M-26-94Q-48-72-47-38Q-44-8 0-8Q44-8 47-38Q48-72 26-94Z", coat, 12);
        canvas.Twice(() => canvas.SoftOval(-29, -8, 24, 11, coat.Mix(White, 0.3f), 6));
        using (canvas.AtHead(turn: -4)) canvas.RabbitsFace();
        Egg(canvas);
        // The front paws come after the egg, so that they lie over its sides and hold it.
        canvas.Twice(() => canvas.SoftOval(-27, -40, 11, 10, coat, 5));
    }

    static void Egg(SKCanvas canvas)
    {
        using var shell = Svg("M0-76Q-29-70-29-42Q-27-16 0-16Q27-16 29-42Q29-70 0-76Z");
        canvas.Soft(shell, Hex("FF6FA8"), 9);
        using var inside = canvas.Inside(shell);
        // The zigzag runs from -36 to 36, wider than the shell, and needs the clip above to end at
        // the outline.
        using var zigzag = Svg("M-36-48L-24-38L-12-48L0-38L12-48L24-38L36-48");
        canvas.ShapeLine(zigzag, 7, Hex("FFE45C"));
        foreach (var x in (int[])[-12, 0, 12])
        {
            // The middle dots keep further from the zigzag than their neighbours, as the shell is
            // tallest there.
            canvas.Disc(x, x == 0 ? -63 : -59, 4, White);
            canvas.Disc(x, x == 0 ? -25 : -28, 4, Hex("8FE8FF"));
        }
    }

    /// <summary>Tail feathers, spread behind the back.</summary>
    static void Fan(SKCanvas canvas, int count, float step, float reach, SKColor feather, SKColor tip)
    {
        for (var i = 0; i < count; i++)
        {
            // Halving as a float keeps an even count centred: for eight feathers the first is at
            // -3.5 steps and the last at 3.5.
            using var place = canvas.At(0, -58, (i - (count - 1) / 2f) * step);
            canvas.Soft($"M-8 0L-19 {-reach + 24}Q-20 {-reach} 0 {-reach}Q20 {-reach} 19 {-reach + 24}L8 0Z", feather, 7);
            canvas.SoftOval(0, -reach + 20, 12, 14, tip, 5);
        }
    }
}
