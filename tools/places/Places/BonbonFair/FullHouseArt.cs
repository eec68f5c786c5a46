using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Rows of velvet seats in the open air, as those see them who come late.</summary>
static class FullHouseArt
{
    static readonly SKColor Velvet = Hex("D22C66"), Night = Hex("35104A"), StageLight = Hex("FFD9A0");
    static readonly SKColor[] Furs = Colors("C8705C 8A68C0 C8845C B4609A A8645C");

    static readonly string[] Ears =
    [
        "M-40-26Q-54-70-44-102Q-34-122-21-104Q-8-76-8-34Z", // a rabbit
        "M-49-4Q-56-40-50-62Q-45-73-34-64Q-16-52-6-38Z", // a cat
        "M-58-34A20 20 0 1 0-18-34A20 20 0 1 0-58-34Z", // a bear
        "M-24-42Q-58-46-66-6Q-70 32-56 36Q-40 34-38 6Q-36-18-20-32Z", // a dog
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
                var isBehindLamp = i == 0 && seat < 110;
                var hasGuest = isFull && !isBehindLamp && ((int)seat / 20 + i + (side + 1) / 2) % 3 != 0; // they come in twos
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

    /// <summary>Has eyes for the stage only, whose light just reaches the top of the head.</summary>
    static void Guest(SKCanvas canvas, int number, int side, float dusk)
    {
        var fur = Furs[number % Furs.Length].Mix(Night, 0.42f + 0.3f * dusk);
        var kind = (number + 1) % Ears.Length;
        using var place = canvas.At(0, -84, turn: side * (number % 3 * -4), scale: 0.7f + number % 2 * 0.08f);
        canvas.Soft("M-24 16H24Q54 30 58 76H-58Q-54 30-24 16Z", fur.Mix(Night, 0.25f), 9);
        if (kind < 3) canvas.Twice(() => canvas.Soft(Ears[kind], fur.Mix(Night, 0.12f), 8));
        using var head = Svg("M-50-4C-50-34-28-50 0-50S50-34 50-4S30 40 0 40S-50 26-50-4Z");
        canvas.Soft(head, fur, 10);
        using (canvas.Inside(head))
        {
            canvas.Oval(0, -48, 38, 13, StageLight.WithAlpha((byte)(120 - 70 * dusk)), blur: 9);
            canvas.Oval(0, 42, 50, 20, Night.WithAlpha(150), blur: 10);
        }
        if (kind == 3) canvas.Twice(() => canvas.Soft(Ears[kind], fur.Mix(Night, 0.2f), 8));
    }
}
