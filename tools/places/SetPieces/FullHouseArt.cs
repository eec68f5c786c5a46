using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Rows of velvet seats in the open air, as those see them who come late.</summary>
static class FullHouseArt
{
    static readonly SKColor Velvet = Hex("D22C66"), Night = Hex("35104A"), StageLight = Hex("FFD9A0");
    static readonly SKColor[] Furs = Colors("E8705C 9A68D0 F48E58 D45690 C8644C"), Papers = Colors("FFD24A 2FBFB0 FF5A8C 8A6CF0");

    static readonly string[] Ears =
    [
        "M-34-30Q-54-104-30-112Q-8-108-4-38Z", // a rabbit
        "M-50-4L-52-62Q-48-70-40-65L-6-38Z", // a cat
        "M-58-32A20 20 0 1 0-18-32A20 20 0 1 0-58-32Z", // a bear
        "M-30-42Q-66-50-70 6Q-70 38-56 36Q-44 30-42 0L-20-30Z", // a dog
    ];

    /// <summary>Its middle is at (540, y), its ends bend upwards around the stage; the aisle stays free.</summary>
    public static void VelvetRow(this SKCanvas canvas, float y, float seat, float aisle, bool isFull)
    {
        var dusk = Math.Clamp((seat - 106) / 80, 0, 1); // whoever sits nearer to the eye is farther from the stage
        for (var i = 0; aisle + (i - 0.5f) * seat < 600; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var aside = aisle + (i + 0.5f) * seat;
                using var place = canvas.At(540 + side * aside, y - aside * aside / 2600, side * -aside / 50, seat / 100);
                var number = (int)y / 10 + i * 3 + (side + 1) / 2 * 5;
                var hasGuest = isFull && ((int)seat / 20 + i + (side + 1) / 2) % 3 != 0; // they come in twos
                if (hasGuest) Guest(canvas, number, side, dusk);
                Seat(canvas, Velvet.Mix(Night, 0.45f * dusk));
            }
    }

    static void Seat(SKCanvas canvas, SKColor velvet)
    {
        canvas.Oval(6, 36, 52, 12, Night.WithAlpha(160), blur: 6);
        using SKPath back = Svg("M-47 40V-34Q-47-58-24-63Q0-68 24-63Q47-58 47-34V40Z"), rim = Svg("M-40-42Q-36-55-22-58Q0-63 22-58Q36-55 40-42");
        canvas.Shape(back, velvet.Lighter(0.3f), velvet, velvet.Mix(Night, 0.5f), Night);
        canvas.ShapeLine(rim, 5, Hex("FFC890").Mix(velvet, 0.15f));
        foreach (var x in new[] { -24, 0, 24 }) canvas.Straight(x, -40, x * 0.9f, 34, 3, Night.WithAlpha(90));
    }

    /// <summary>Has eyes for the stage only, which lights the edges of the fur.</summary>
    static void Guest(SKCanvas canvas, int number, int side, float dusk)
    {
        var fur = Furs[number % Furs.Length].Mix(Night, 0.22f + 0.4f * dusk);
        var light = StageLight.Mix(fur, 0.1f + 0.4f * dusk);
        using var place = canvas.At(0, -88, turn: side * (number % 3 * -5), scale: 0.7f + number % 2 * 0.1f);
        canvas.Scale(side, 1); // the stage is to the left
        Lit("M-24 20H24Q46 34 48 70H-48Q-46 34-24 20Z", fur.Mix(Night, 0.25f));
        canvas.Twice(() => Lit(Ears[number % Ears.Length], fur.Mix(Night, 0.14f)));
        if (number % 3 > 0) // half turned, the nose shows
        {
            Lit("M50 2Q52-46 0-48Q-38-48-47-20Q-56-14-70-10Q-82 0-74 13Q-62 24-46 22Q-32 38 0 38Q42 38 50 2Z", fur);
            canvas.Oval(-74, -4, 8, 6.5f, Night);
            canvas.Oval(-40, -9, 5, 7, Night);
            canvas.Disc(-42, -12, 2.2f, light);
        }
        else Lit("M-50 2Q-52-46 0-48Q52-46 50 2Q42 38 0 38Q-42 38-50 2Z", fur);
        if (number % 5 == 2) Lit("M-25-38Q0-28 25-38L4-98Q0-104-4-98Z", Papers[number % Papers.Length].Mix(Night, 0.2f + 0.4f * dusk));

        void Lit(string outline, SKColor color)
        {
            using var part = Svg(outline);
            canvas.Shape(part, light);
            using var clip = canvas.Inside(part);
            using var inner = canvas.At(1.5f, 4.5f);
            canvas.Shape(part, color, color.Mix(Night, 0.15f), color.Mix(Night, 0.4f));
        }
    }
}
