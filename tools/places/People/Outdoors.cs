/*
 * Draws a blowing cloud, a rainbow, a whirlwind and two mountains on the caller's canvas, back
 * layers first. Wind and Whirlwind open a shifted space on their cloud and put a face in it.
 * GreenMountain and SnowyMountain both go through Mountain and differ only in the colours they
 * pass and in the snow for the firs.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Weather and mountains, as the cards show them.</summary>
static class Outdoors
{
    static readonly SKColor Cloud = Hex("F2F6FF");

    /// <summary>A cloud with its cheeks full.</summary>
    public static void Wind(SKCanvas canvas)
    {
        foreach (var way in (string[])["M34-72H86Q104-74 103-88Q100-102 86-98", "M34-56H66", "M34-42H80Q100-40 98-24Q93-11 80-17"])
            canvas.Limb(way, 8, Hex("A8E0FF"));
        canvas.Soft("M-72-18Q-104-22-102-52Q-98-80-72-80Q-66-124-24-124Q10-124 20-96Q46-94 46-60Q48-18 8-18Z", Cloud, 14);
        using var face = canvas.At(-10, -68);
        canvas.Features(new(Hex("3E8CE8")) { Smile = 0, Gaze = new(0.2f, 0.1f), Brows = Hex("8FA8DC") });
        // The mouth blows towards the streaks: a puffed lip with a dark opening on it, drawn by
        // hand in the face's space.
        canvas.SoftOval(38, 16, 11, 10, Cloud, 5);
        canvas.Oval(42, 16, 5, 6, Hex("7C1A3C"));
    }

    /// <summary>It comes out of one cloud and goes into another.</summary>
    public static void Rainbow(SKCanvas canvas)
    {
        var colors = Colors("F0406C FF8A3C FFD23E 62CC58 3EA8F0 8A5CE0");
        // The clip is set before the shift, so it counts in the card's own numbers and cuts the
        // bands level at y = -20.
        using (canvas.Inside(new SKRect(-110, -130, 110, -20)))
        using (canvas.At(0, -20))
            foreach (var (i, color) in colors.Index()) canvas.Arc(88 - i * 9, 180, 180, 10, color);
        foreach (var side in (int[])[-1, 1])
        {
            using var place = canvas.At(side * 64, 0);
            // At side -1 this mirrors the cloud, at 1 it changes nothing. It must come after the
            // shift, or the shift would be mirrored too.
            canvas.Scale(side, 1);
            canvas.Soft("M-30-2Q-46-4-44-20Q-42-34-28-34Q-22-52-2-50Q14-50 18-36Q42-38 42-18Q42-2 26-2Z", Cloud, 9);
        }
    }

    /// <summary>It has got out of the wrong side of a cloud.</summary>
    public static void Whirlwind(SKCanvas canvas)
    {
        foreach (var x in (int[])[-30, 30]) canvas.SoftOval(x, -7, 22, 9, Hex("C8B8D8"), 4);
        // From the ground up the rings widen from 14 to 59 and grow paler, while the sine sways
        // them by at most 9. They rise by 17 each, less than their height, so they overlap.
        for (var i = 0; i < 6; i++) canvas.SoftOval(MathF.Sin(i * 1.3f) * 9, -14 - i * 17, 14 + i * 9, 14, Hex("9CB0E4").Mix(Cloud, i * 0.1f), 7);
        canvas.Soft("M-74-102Q-104-106-100-134Q-96-158-70-156Q-58-190-22-186Q2-208 30-186Q66-190 72-158Q100-158 100-132Q100-104 72-102Z", Cloud, 14);
        using var face = canvas.At(0, -142);
        canvas.Features(new(Hex("7A5CE0")) { Smile = 9, Smirk = 8, MouthY = 19, Brows = Hex("8FA8DC"), BrowWidth = 5, BrowTilt = -16 });
    }

    public static void GreenMountain(SKCanvas canvas) => canvas.Mountain(Hex("B07A5C"), Hex("62C25A"), Hex("2E9A6C"), snow: null);

    public static void SnowyMountain(SKCanvas canvas) => canvas.Mountain(Hex("8C9CD8"), Hex("F4F8FF"), Hex("3C9C94"), snow: White);

    /// <summary>
    /// The snow colour goes to the firs alone; the white cap on the peak is drawn for either
    /// mountain.
    /// </summary>
    static void Mountain(this SKCanvas canvas, SKColor rock, SKColor meadow, SKColor needles, SKColor? snow)
    {
        using (var peak = Svg("M-6-182Q6-196 18-180L40-138L56-126L104-20H-104L-58-118L-40-132Z").WithRoundCorners(5))
        {
            canvas.Soft(peak, rock, 14);
            using var inside = canvas.Inside(peak);
            using SKPath shade = Svg("M6-200L-6-150L16-112L-2-66L14 0H120V-200Z"), cap = Svg("M-80-210H80L52-122L34-108L22-126L6-100L-10-122L-26-104L-44-124L-64-108Z");
            canvas.Shape(shade, Shadow.WithAlpha(50));
            canvas.Soft(cap, White, 8);
            // The shaded side is laid on once more, in blue, because the cap has just covered the
            // first shade.
            canvas.Shape(shade, Hex("7A8CE0", 60));
        }
        foreach (var (x, height) in ((int, int)[])[(-66, 58), (-40, 44), (62, 52)]) canvas.Fir(x, -18, height, needles, snow);
        // The meadow comes last and hides the feet of the firs and of the rock.
        canvas.Soft("M-104-8Q-108-32-72-32Q-38-42-6-26Q30-40 66-30Q106-32 104-8Q60 4 0 3Q-60 4-104-8Z", meadow, 9);
    }
}
