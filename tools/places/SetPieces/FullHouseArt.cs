using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Rows of velvet seats in the open air, as those see them who sit farther back.</summary>
static class FullHouseArt
{
    static readonly SKColor StageLight = Hex("FFD59A", 220);

    static readonly SKColor Velvet = Hex("D22C66"), Night = Hex("35104A");
    static readonly SKColor[] Furs = Colors("FFA45C B482FF FFCC94 6C94FF 74CCD4 D07858");

    static readonly string[] Ears =
    [
        "M-26-58Q-44-120-24-126Q-8-122-8-66ZM8-66Q8-122 24-126Q44-120 26-58Z", // a rabbit
        "M-36-44Q-40-88-30-90L-6-68ZM6-68L30-90Q40-88 36-44Z", // a cat
        "M-44-84A15 15 0 1 0-14-84A15 15 0 1 0-44-84ZM14-84A15 15 0 1 0 44-84A15 15 0 1 0 14-84Z", // a bear
        "M-44-64Q0-50 44-64Q40-74 24-74L22-112Q0-120-22-112L-24-74Q-40-74-44-64Z", // somebody who should take it off
    ];

    /// <summary>Its middle is at (540, y), its ends bend upwards around the stage; the aisle stays free.</summary>
    public static void VelvetRow(this SKCanvas canvas, float y, float seat, float aisle, bool isFull)
    {
        for (var i = 0; aisle + (i - 0.5f) * seat < 600; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var aside = aisle + (i + 0.5f) * seat;
                using var place = canvas.At(540 + side * aside, y - aside * aside / 2600, side * -aside / 50, seat / 100);
                if (isFull) Guest(canvas, (int)(y + i * 7 + side * 3));
                Seat(canvas);
            }
    }

    static void Seat(SKCanvas canvas)
    {
        canvas.Oval(6, 36, 52, 12, Night.WithAlpha(160), blur: 6);
        using SKPath back = Svg("M-47 40V-34Q-47-58-24-63Q0-68 24-63Q47-58 47-34V40Z"), rim = Svg("M-40-42Q-36-55-22-58Q0-63 22-58Q36-55 40-42");
        canvas.Shape(back, Velvet.Lighter(0.3f), Velvet, Velvet.Mix(Night, 0.5f), Night);
        canvas.ShapeLine(rim, 5, Hex("FFC890"));
        foreach (var x in new[] { -24, 0, 24 }) canvas.Straight(x, -40, x * 0.9f, 34, 3, Night.WithAlpha(90));
    }

    /// <summary>Seen from behind, with the light of the stage on top; some clap.</summary>
    static void Guest(SKCanvas canvas, int number)
    {
        var fur = Furs[number % Furs.Length].Mix(Night, 0.34f);
        var (wears, isHat) = (Ears[number % Ears.Length], number % Ears.Length == Ears.Length - 1);
        using var raised = canvas.At(0, -22);
        if (number % 5 < 2)
            foreach (var side in new[] { -1, 1 })
            {
                canvas.Limb($"M{side * 24}-36Q{side * 54}-40 {side * 54}-78", 21, fur);
                canvas.SoftOval(side * 54, -84, 14, 13, fur, 3);
                using var lit = Svg($"M{side * 54 - 9}-91Q{side * 54}-101 {side * 54 + 9}-91");
                canvas.ShapeLine(lit, 4, StageLight);
            }
        if (!isHat) canvas.Soft(wears, fur.Mix(Night, 0.1f), 3);
        canvas.SoftOval(0, -20, 48, 38, fur.Mix(Night, 0.24f), 3);
        canvas.SoftOval(0, -58, 38, 35, fur, 4);
        using var rim = Svg("M-28-76Q-18-91 0-91T28-76");
        canvas.ShapeLine(rim, 5, StageLight, blur: 1);
        if (isHat) canvas.Soft(wears, fur.Mix(Velvet, 0.55f), 3);
    }
}
