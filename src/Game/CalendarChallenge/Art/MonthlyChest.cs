/*
 * Gives a month's chest its picture and its opening figure, both chosen by whether the month is
 * even and by the chest's index. Registering paints each kind in each dye, full and empty, under
 * keys that the picture lookup builds in the same way. The round box is painted by the same two
 * methods for the still picture and for the moving figure, so a change to its shape reaches both.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.CalendarChallenge;

/// <summary>The look of one of a month's four chests: a hinged chest in odd months, a round box with a loose lid in even ones.</summary>
public sealed record MonthlyChest(DateTime Month, int Index)
{
    /// <summary>
    /// The lid's moves are timed from this moment: it starts 0.05 before, fades from 0.2 after, and
    /// is gone 0.4 after.
    /// </summary>
    const float OpensAt = 1.3f;

    /// <summary>
    /// The index of a chest picks its dye, so it must lie from 0 to 3.
    /// </summary>
    static readonly Skin[] Dyes = [Skin.Green, Skin.Blue, Skin.Pink, Skin.Red];
    static readonly SKColor[] Gold = Colors("FFF6A8 FFCB3A F0961A");

    public bool IsTwoPiece => Month.Month % 2 == 0;

    Skin Dye => Dyes[Index];

    public static void Register()
    {
        foreach (var (index, dye) in Dyes.Index())
        {
            foreach (var isEmpty in (bool[])[false, true])
            {
                Pictures.Add(KeyOf(false, index, isEmpty), 170, 170, canvas => canvas.Chest(0, 6, 156, dye, empty: isEmpty), margin: 20);
                // The empty box is painted without its lid, as the lid would cover the dark
                // inside.
                Pictures.Add(KeyOf(true, index, isEmpty), 520, 520, canvas =>
                {
                    canvas.Translate(0, -20);
                    PaintBox(canvas, dye, isEmpty);
                    if (!isEmpty) PaintLid(canvas, dye);
                });
            }
        }
    }

    public string Picture(bool isEmpty) => KeyOf(IsTwoPiece, Index, isEmpty);

    /// <summary>
    /// The moves find the lid by the name of its part, so the two must match. The light comes
    /// between box and lid in the list, and the box keeps its bright inside.
    /// </summary>
    public Puppet MakeFigure() => !IsTwoPiece ? new ChestFigure(Dye) : new Puppet
    {
        Name = "RoundBox",
        Motions = new Dictionary<string, Motion>
        {
            ["01"] = Openings.Burst(OpensAt)
                .MoveY("Lid", (OpensAt - 0.05f, 0), (OpensAt + 0.4f, 620))
                .MoveX("Lid", (OpensAt - 0.05f, 0), (OpensAt + 0.4f, 300))
                .Turn("Lid", (OpensAt - 0.05f, 0), (OpensAt + 0.4f, -50))
                .Fade("Lid", (OpensAt + 0.2f, 1), (OpensAt + 0.4f, 0)),
        },
        Children =
        [
            FigurePart.Shadow(240, 230),
            BoxArt.Whole(236,
                new FigurePart("Box", Dye, new(-230, -60, 230, 270), new(0, 0), canvas => PaintBox(canvas, Dye)),
                FigurePart.Light(),
                new FigurePart("Lid", Dye, new(-250, -240, 250, 100), new(0, 0), canvas => PaintLid(canvas, Dye))),
        ],
    };

    /// <summary>
    /// Index 2 of an even month, emptied, gives "Calendar[Box2_Empty]".
    /// </summary>
    static string KeyOf(bool isTwoPiece, int index, bool isEmpty) =>
        $"Calendar[{(isTwoPiece ? "Box" : "Chest")}{index}{(isEmpty ? "_Empty" : "")}]";

    static void PaintBox(SKCanvas canvas, Skin dye, bool isEmpty = false)
    {
        using var side = Svg("M-210 0V200C-210 270 210 270 210 200V0Z");
        canvas.RoundedShape(side, 16, dye.Rim);
        canvas.Shape(side, dye.Top, dye.Bottom);
        using (canvas.Inside(side))
        {
            for (var x = -190; x < 210; x += 84) canvas.Box(new(x, 0, x + 40, 270), 0, White.WithAlpha(60));
            canvas.Oval(230, 130, 60, 200, dye.Rim.WithAlpha(110), blur: 24);
            canvas.Box(new(-34, 0, 34, 270), 0, Gold);
        }
        // The mouth goes on after the stripes and the gold band, to cover their straight upper
        // ends with its curve.
        canvas.Oval(0, 0, 216, 50, dye.Rim);
        canvas.Oval(0, 4, 190, 36, isEmpty ? Ink : Hex("FFE9A0"), blur: 6);
    }

    static void PaintLid(SKCanvas canvas, Skin dye)
    {
        using var rim = Svg("M-232-44V26C-232 98 232 98 232 26V-44C232-118-232-118-232-44Z");
        using var bow = Svg("M0-64C-60-230-220-150-120-76C-80-52-30-58 0-64C60-230 220-150 120-76C80-52 30-58 0-64Z");
        canvas.RoundedShape(rim, 16, dye.Rim);
        canvas.Shape(rim, dye.Bottom, dye.Lip);
        canvas.Oval(0, -44, 228, 54, dye.Top);
        // Slightly wider than the band on the box, 72 against 68, so the gold seems to run on
        // under the lid.
        canvas.Box(new(-36, -70, 36, 82), 6, Gold);
        canvas.RoundedShape(bow, 14, Hex("8F4506"));
        canvas.Shape(bow, Gold);
        canvas.Thing("star", 0, -78, 130, shadow: 5);
    }
}
