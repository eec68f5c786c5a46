/*
 * Draws nine animals at a table, one method each, and offers them as delegates in All. A method
 * first calls AtTable, which paints shoulders and napkin and moves the canvas into head space,
 * then paints the head in layers, with later shapes covering earlier ones. What passes between the
 * steps is the canvas transform, and the using declaration on AtTable's result puts it back when
 * the method ends. RabbitsFace can also be drawn alone, without the shoulders.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>The animals at Bruno's harvest table, each with a napkin round the neck.</summary>
static class Farmhands
{
    /// <summary>
    /// A closed outline round the head's origin, about 54 to either side, from 48 above to 42
    /// below, with y growing downwards. Features and muzzles are placed to fit these figures.
    /// </summary>
    const string Round = "M-54 2Q-56-48 0-48Q56-48 54 2Q52 42 0 42Q-52 42-54 2Z";

    public static readonly SKColor RabbitsCoat = Hex("E6DCF8");

    static readonly SKColor Cream = Hex("FFF4E4"), Rose = Hex("FFA4B8"), Dark = Hex("3A1C40");

    /// <summary>
    /// Each entry leaves the canvas transform as it found it, so entries can run in any order on
    /// one canvas.
    /// </summary>
    public static readonly Action<SKCanvas>[] All = [Cow, Pig, Fox, Bear, Raccoon, Rabbit, Horse, Mouse, Dog];

    static void Cow(SKCanvas canvas)
    {
        SKColor hide = Hex("F8F2FF"), patch = Hex("5A4468");
        using var head = AtTable(canvas, hide, turn: 4);
        canvas.Twice(() =>
        {
            canvas.Limb("M-28-40Q-40-54-34-66", 11, Hex("FFDC9C"));
            canvas.Soft("M-44-26Q-78-44-82-22Q-76 0-46-6Z", patch, 7);
        });
        canvas.Soft(Round, hide, 12);
        // Kept outside Twice, so the patch lies on one side of the face; the muzzle comes next and
        // covers its lower edge.
        canvas.Soft("M4-46Q52-46 52 0Q44 18 22 18Q0 8 4-46Z", patch, 6);
        canvas.SoftOval(0, 26, 42, 21, Rose, 8);
        canvas.Twice(() => canvas.SoftOval(-17, 21, 5, 6, Hex("C85078"), 2));
        canvas.Features(new(Hex("8A5030")) { EyesApart = 23, BrowWidth = 0, Smile = 13, MouthY = 34, HasLashes = true });
    }

    static void Pig(SKCanvas canvas)
    {
        var hide = Hex("FFB4C4");
        using var head = AtTable(canvas, hide, turn: -4);
        canvas.Twice(() => canvas.Soft("M-14-44Q-40-74-56-62Q-62-34-44-20Z", hide.Mix(Rose, 0.8f), 7));
        canvas.Soft(Round, hide, 12);
        canvas.Features(new(Hex("4A8CE0")) { EyesApart = 25, BrowWidth = 0, Smile = 13, MouthY = 34 });
        canvas.SoftOval(0, 19, 20, 14, Hex("FF8CA8"), 6);
        canvas.Twice(() => canvas.SoftOval(-7, 19, 3.6f, 5, Hex("B83C64"), 2));
    }

    static void Fox(SKCanvas canvas)
    {
        var coat = Hex("FF9440");
        using var head = AtTable(canvas, coat, turn: 5);
        canvas.Twice(() =>
        {
            canvas.Soft("M-12-40L-50-78Q-60-50-52-12Z", coat, 8);
            canvas.Soft("M-26-42L-45-62Q-49-46-46-28Z", Dark, 4);
        });
        canvas.Soft("M-66 14Q-58-48 0-48Q58-48 66 14Q38 44 0 44Q-38 44-66 14Z", coat, 12);
        // The cheek's inner edge runs down x = 0, so its mirrored twin meets it there and the two
        // make one cream area.
        canvas.Twice(() => canvas.Soft("M0 12Q-24-6-62 14Q-38 42 0 43Z", Cream, 6));
        canvas.Features(new(Hex("3C9C6C")) { EyesApart = 23, BrowWidth = 0, Smile = 12, Smirk = -9, MouthY = 28 });
        canvas.SoftOval(0, 16, 8.5f, 6, Dark, 3);
    }

    static void Bear(SKCanvas canvas)
    {
        var coat = Hex("B47850");
        using var head = AtTable(canvas, coat, turn: -4);
        RoundEars(canvas, 40, -42, 18, coat, Hex("F0B08C"));
        canvas.Soft(Round, coat, 12);
        canvas.SoftOval(0, 23, 25, 18, Hex("FFDDB4"), 6);
        canvas.Features(new(Hex("9A5A28")) { EyesApart = 23, Brows = Hex("6A3C34"), BrowWidth = 5, BrowTilt = 14, Smile = 11, MouthY = 28 });
        canvas.SoftOval(0, 15, 10, 7, Dark, 3);
    }

    static void Raccoon(SKCanvas canvas)
    {
        using var head = AtTable(canvas, Creatures.JaspersFur, turn: 5);
        canvas.JaspersFace();
    }

    static void Rabbit(SKCanvas canvas)
    {
        using var head = AtTable(canvas, RabbitsCoat, turn: -3);
        canvas.RabbitsFace();
    }

    /// <summary>
    /// Needs a canvas already in head space, as it neither moves the canvas nor draws shoulders.
    /// </summary>
    public static void RabbitsFace(this SKCanvas canvas)
    {
        var coat = RabbitsCoat;
        canvas.Limb("M-22-40Q-30-66-26-78", 25, coat);
        canvas.Limb("M-23-44Q-28-64-26-76", 11, Rose);
        // This ear folds over sideways to (56, -58) and has no lining, so it is written out
        // instead of mirrored from the upright one.
        canvas.Limb("M22-40Q28-78 56-58", 25, coat);
        canvas.Soft(Round, coat, 12);
        canvas.SoftOval(0, 24, 22, 14, Cream, 6);
        canvas.SoftBox(Around(0, 36, 12, 12), 3, White, 2);
        canvas.Features(new(Hex("E0507C")) { EyesApart = 23, BrowWidth = 0, Smile = 11, MouthY = 27, HasLashes = true });
        canvas.SoftOval(0, 16, 7, 5, Hex("F0648C"), 3);
    }

    static void Horse(SKCanvas canvas)
    {
        SKColor coat = Hex("C88458"), mane = Hex("5A3040");
        using var head = AtTable(canvas, coat, turn: 4);
        // The mane falls down one side and has to come before the coat, which hides its inner
        // edge.
        foreach (var (x, y) in ((int, int)[])[(38, -44), (52, -26), (56, -4), (54, 18), (46, 36)]) canvas.SoftOval(x, y, 17, 17, mane, 7);
        canvas.Twice(() => canvas.Soft("M-14-42Q-28-76-40-72Q-50-52-38-30Z", coat, 6));
        canvas.Soft("M-46-8Q-46-50 0-50Q46-50 46-8Q44 12 38 26Q34 48 0 48Q-34 48-38 26Q-44 12-46-8Z", coat, 12);
        canvas.Soft("M-7-40H7L11 10H-11Z", Cream, 4);
        canvas.SoftOval(0, 29, 37, 20, Hex("F4CCA8"), 7);
        canvas.Twice(() => canvas.SoftOval(-16, 23, 4.5f, 5.5f, Hex("8A4A48"), 2));
        canvas.Features(new(Hex("8A5030")) { EyesApart = 24, BrowWidth = 0, Smile = 13, MouthY = 36 });
        foreach (var (x, y) in ((int, int)[])[(16, -46), (-12, -44), (3, -40)]) canvas.SoftOval(x, y, 15, 13, mane, 6);
    }

    static void Mouse(SKCanvas canvas)
    {
        var coat = Hex("B8B4D4");
        using var head = AtTable(canvas, coat, turn: -5);
        RoundEars(canvas, 47, -38, 29, coat, Rose);
        canvas.Soft("M-52-2Q-52-46 0-46Q52-46 52-2Q46 28 0 42Q-46 28-52-2Z", coat, 12);
        canvas.Twice(() =>
        {
            foreach (var y in (int[])[16, 25]) canvas.Straight(-24, 21, -56, y, 2.4f, Dark.WithAlpha(150));
        });
        canvas.SoftOval(0, 23, 19, 13, Cream, 5);
        canvas.Features(new(Hex("4A8CE0")) { BrowWidth = 0, Smile = 9, Laugh = 8, MouthY = 28 });
        canvas.SoftOval(0, 15, 8, 6.5f, Hex("F0648C"), 3);
    }

    static void Dog(SKCanvas canvas)
    {
        SKColor coat = Hex("FFCC88"), ear = Hex("B0683C");
        using var head = AtTable(canvas, coat, turn: 5);
        canvas.Soft(Round, coat, 12);
        // Its x of 22 equals EyesApart below, which sets the patch round one eye; change the two
        // together.
        canvas.SoftOval(22, -2, 22, 25, ear.Mix(coat, 0.35f), 6);
        // These ears hang over the head, so they follow it; the bear's and the mouse's go behind
        // and are drawn first.
        canvas.Twice(() => canvas.Soft("M-26-46Q-60-52-70-18Q-74 24-56 24Q-42 16-42-14Z", ear, 9));
        canvas.SoftOval(0, 23, 26, 18, Cream, 6);
        canvas.Features(new(Hex("8A5030")) { EyesApart = 22, BrowWidth = 0, Smile = 12, Laugh = 13, MouthY = 26 });
        canvas.SoftOval(0, 14, 10, 7, Dark, 3);
    }

    /// <summary>
    /// Takes x as a positive distance and negates it, as Twice supplies the other ear. The bear's
    /// 40, -42, 18 gives an ear at (-40, -42) and an inside of size 10.8 at (-40, -40), which
    /// leaves a rim in the coat colour.
    /// </summary>
    static void RoundEars(SKCanvas canvas, float x, float y, float size, SKColor coat, SKColor inside) => canvas.Twice(() =>
    {
        canvas.SoftOval(-x, y, size, size, coat, 7);
        canvas.SoftOval(-x, y + 2, size * 0.6f, size * 0.6f, inside, 4);
    });

    /// <summary>Shoulders and napkin. What follows is drawn around the middle of the head.</summary>
    static SKAutoCanvasRestore AtTable(SKCanvas canvas, SKColor coat, float turn)
    {
        canvas.Soft("M-26-92Q-50-80-56-44Q-54-16 0-16Q54-16 56-44Q50-80 26-92Z", coat, 12);
        canvas.Soft("M-38-84Q0-66 38-84L34-68Q16-52 0-40Q-16-52-34-68Z", Hex("4CB86C"), 6);
        // The caller must dispose this after the last head shape; if it were dropped, the head's
        // position and tilt would still apply to whatever is drawn next.
        return canvas.AtHead(turn);
    }
}
