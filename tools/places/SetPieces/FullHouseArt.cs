using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Rows of velvet seats in the open air, as those see them who come late.</summary>
static class FullHouseArt
{
    static readonly SKColor Velvet = Hex("D22C66"), Night = Hex("35104A"), Cream = Hex("FFF1DC"), Rose = Hex("FF7A90");
    static readonly SKColor[] Furs = Colors("FFB070 D0A8F4 FFE6C4 FF9CB4 D88A5C"), Papers = Colors("FFD24A 2FBFB0 FF5A8C 8A6CF0");

    static readonly (string Outer, string Inner)[] Ears =
    [
        ("M-30-30Q-54-104-28-112Q-6-108-6-38Z", "M-27-44Q-40-92-27-98Q-16-92-17-46Z"), // a rabbit
        ("M-50-4L-52-62Q-48-70-40-65L-6-38Z", "M-43-22L-43-52L-22-38Z"), // a cat
        ("M-58-32A20 20 0 1 0-18-32A20 20 0 1 0-58-32Z", "M-49-32A11 11 0 1 0-27-32A11 11 0 1 0-49-32Z"), // a bear
        ("M-34-38Q-72-46-68 8Q-62 26-48 12Q-44-14-34-38Z", "M-40-26Q-60-28-59 4Q-54 12-51 4Q-48-12-40-26Z"), // a dog
    ];

    /// <summary>Whoever sits nearer to the eye is farther from the stage, and darker.</summary>
    static SKColorFilter Dusk(float seat)
    {
        var light = Math.Clamp(1.3f - seat / 330, 0.7f, 1);
        return ColorChange.Mute(1, light, light * 0.87f, light * 0.97f);
    }

    /// <summary>Its middle is at (540, y), its ends bend upwards around the stage; the aisle stays free.</summary>
    public static void VelvetRow(this SKCanvas canvas, float y, float seat, float aisle, bool isFull)
    {
        using var dusk = new SKPaint { ColorFilter = Dusk(seat) };
        for (var i = 0; aisle + (i - 0.5f) * seat < 600; i++)
            foreach (var side in new[] { -1, 1 })
            {
                var aside = aisle + (i + 0.5f) * seat;
                using var place = canvas.At(540 + side * aside, y - aside * aside / 2600, side * -aside / 50, seat / 100);
                var number = (int)y / 10 + i * 3 + (side + 1) / 2 * 5;
                InTheDusk(Guest, number);
                Seat(canvas);
                InTheDusk(Paws, number);
            }

        void InTheDusk(Action<SKCanvas, int> draw, int number)
        {
            if (!isFull) return;
            canvas.SaveLayer(dusk);
            draw(canvas, number);
            canvas.Restore();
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

    /// <summary>Kneels on the seat and looks round: the show was fine, but who has arranged all this?</summary>
    static void Guest(SKCanvas canvas, int number)
    {
        var fur = Furs[number % Furs.Length];
        var (outer, inner) = Ears[number % Ears.Length];
        canvas.SoftOval(0, -40, 44, 44, fur.Mix(Night, 0.3f), 9);
        using var head = canvas.At(0, -92, turn: number % 3 * 7 - 7, scale: 0.8f);
        canvas.Twice(() =>
        {
            canvas.Soft(outer, fur, 6);
            canvas.Soft(inner, fur.Mix(Rose, 0.55f), 3);
        });
        canvas.Soft("M-52 4Q-54-46 0-48Q54-46 52 4Q44 40 0 40Q-44 40-52 4Z", fur, 12);
        using (var rim = Svg("M-34-36Q-18-45 0-45T34-36")) canvas.ShapeLine(rim, 5, Hex("FFE9B8", 190), blur: 2); // the stage is bright
        canvas.SoftOval(0, 18, 24, 16, Cream, 5);
        foreach (var side in new[] { -1, 1 })
        {
            canvas.BrightEye(side * 23, -4, 9);
            canvas.Oval(side * 36, 12, 8, 5, Rose.WithAlpha(150), blur: 2);
        }
        using var smile = Svg("M-12 17Q-6 25 0 17Q6 25 12 17");
        canvas.ShapeLine(smile, 3.5f, Night);
        canvas.SoftOval(0, 10, 7, 5, Night, 2);
        if (number % 5 == 2) PartyHat(canvas, Papers[number % Papers.Length]);
    }

    static void PartyHat(SKCanvas canvas, SKColor paper)
    {
        using var hat = Svg("M-25-40Q0-30 25-40L4-96Q0-102-4-96Z");
        canvas.Soft(hat, paper, 6);
        using (canvas.Inside(hat))
            foreach (var (x, y) in new[] { (-12, -46), (8, -48), (-2, -64), (5, -78) }) canvas.Disc(x, y, 4.5f, Cream);
        canvas.SoftOval(0, -98, 9, 9, Cream, 3);
    }

    /// <summary>On the back of the seat, or in the air.</summary>
    static void Paws(SKCanvas canvas, int number)
    {
        var fur = Furs[number % Furs.Length];
        var waves = number % 4 == 1;
        if (waves)
        {
            canvas.Limb("M42-56Q62-74 62-100", 20, fur);
            canvas.SoftOval(62, -106, 15, 15, fur, 4);
            canvas.Oval(62, -104, 6, 6, Rose.WithAlpha(170));
        }
        foreach (var x in waves ? new[] { -27 } : [-27, 27])
        {
            canvas.SoftOval(x, -56, 15, 12, fur, 4);
            foreach (var toe in new[] { -4, 4 }) canvas.Straight(x + toe, -53, x + toe, -48, 2.5f, Night.WithAlpha(120));
        }
    }
}
