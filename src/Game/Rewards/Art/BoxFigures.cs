/*
 * Builds two presents that open, a gift and a parcel, out of painted parts moved by named tracks.
 * Each figure starts from Openings.Burst, which drives "Whole" and "Light", and adds tracks for
 * its own lid or flaps, so the names in Motions and Children have to agree. BoxArt.Whole groups
 * the parts over the ground, and BoxArt.OpenBox paints the lit box that each PaintBox then
 * decorates. The paintings count from the mouth of the box, with y growing downwards.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Rewards;

/// <summary>A red gift with a golden bow, whose lid flies off.</summary>
public sealed class GiftFigure : Puppet
{
    public const string Clip = "red";
    /// <summary>
    /// At 0.35 Burst has no time to rattle: 0.35 - 0.3 - 0.25 is below 0 and is clamped. The squat
    /// begins at 0.05 and the clip lasts 1.05, which leaves room for the lid's last key at 0.95.
    /// </summary>
    const float OpensAt = 0.35f;

    public GiftFigure()
    {
        Name = "Gift";
        Motions = new Dictionary<string, Motion>
        {
            [Clip] = Openings.Burst(OpensAt)
                .MoveY("Lid", (OpensAt - 0.06f, 0), (OpensAt + 0.22f, 330), (OpensAt + 0.6f, -190))
                .MoveX("Lid", (OpensAt - 0.06f, 0), (OpensAt + 0.6f, 330))
                .Turn("Lid", (OpensAt - 0.06f, 0), (OpensAt + 0.6f, -52))
                .Grow("Lid", (OpensAt, 1), (OpensAt + 0.6f, 0.66f)),
        };
        Children =
        [
            FigurePart.Shadow(262, 220),
            BoxArt.Whole(262,
                FigurePart.Light(),
                new FigurePart("Box", Clip, new(-210, -40, 210, 280), new(0, 0), PaintBox),
                new FigurePart("Lid", Clip, new(-230, -220, 230, 70), new(0, 0), PaintLid)),
        ];
    }

    /// <summary>Closed, around the middle of a square of 500.</summary>
    public static void Paint(SKCanvas canvas)
    {
        // The box reaches 260 below its mouth; raised by 28 it ends at 232, inside the half square
        // of 250.
        using var place = canvas.At(0, -28);
        PaintBox(canvas);
        PaintLid(canvas);
    }

    static void PaintBox(SKCanvas canvas)
    {
        var box = BoxArt.OpenBox(canvas, 186, 260, Skin.Red);
        using var clip = canvas.Inside(box.Inset(7), 22);
        // Four rows of six, with odd rows shifted by half a step: dot 7 lies at -170 + 62 + 31 =
        // -77, 110. The last dot of a shifted row reaches 182 and is cut at 179 by the clip, which
        // also trims the ribbon at 253.
        for (var i = 0; i < 24; i++) canvas.Disc(-170 + i % 6 * 62 + i / 6 % 2 * 31, 52 + i / 6 * 58, 11, White.WithAlpha(90));
        Ribbon(canvas, new(-40, 0, 40, 270));
    }

    static void PaintLid(SKCanvas canvas)
    {
        SKRect lid = new(-212, -46, 212, 48);
        canvas.BoxShadow(lid, 26, 8, 6);
        canvas.Box(lid, 26, Skin.Red.Rim);
        canvas.Box(lid.Inset(7), 20, Skin.Red.Top.Lighter(0.15f), Skin.Red.Bottom);
        canvas.Box(new(-190, -32, 190, -18), 7, White.WithAlpha(110));
        Ribbon(canvas, new(-44, -44, 44, 46));
        using var loop = Svg("M0-52C30-150 130-214 164-150C192-92 96-42 0-52Z");
        using var hollow = Svg("M34-66C62-122 116-156 128-128C138-102 86-68 34-66Z");
        foreach (var side in (int[])[-1, 1])
        {
            // Moves nothing, but restores the canvas after each side. Without it the mirroring of
            // the left loop would still hold for the right one.
            using var place = canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.ShapeLine(loop, 14, ChestLook.GoldEdge);
            canvas.Shape(loop, ChestLook.Gold);
            canvas.Shape(hollow, Hex("C4700C"), ChestLook.GoldEdge);
        }
        canvas.Box(Around(0, -66, 84, 72), 30, ChestLook.GoldEdge);
        canvas.Box(Around(0, -66, 70, 58), 24, ChestLook.Gold);
    }

    static void Ribbon(SKCanvas canvas, SKRect band)
    {
        canvas.Box(band, 0, ChestLook.GoldEdge);
        canvas.Box(new(band.Left + 6, band.Top + 4, band.Right - 6, band.Bottom - 4), 0, ChestLook.Gold);
    }
}

/// <summary>A yellow parcel with a stamp, whose flaps spring apart.</summary>
public sealed class ParcelFigure : Puppet
{
    public const string Clip = "yellow";
    public const float OpensAt = 0.3666f;

    public ParcelFigure()
    {
        Name = "Parcel";
        Motions = new Dictionary<string, Motion>
        {
            [Clip] = Openings.Burst(OpensAt)
                .Turn("LeftFlap", (OpensAt - 0.06f, 0), (OpensAt + 0.14f, 168), (OpensAt + 0.3f, 134), (OpensAt + 0.5f, 146))
                .Turn("RightFlap", (OpensAt - 0.06f, 0), (OpensAt + 0.16f, -168), (OpensAt + 0.32f, -134), (OpensAt + 0.52f, -146)),
        };
        Children =
        [
            FigurePart.Shadow(252, 240),
            BoxArt.Whole(
                252,
                FigurePart.Light(),
                new FigurePart("Box", Clip, new(-230, -40, 230, 270), new(0, 0), PaintBox),
                Flap("LeftFlap", -1),
                Flap("RightFlap", 1)),
        ];
    }

    /// <summary>
    /// The side, -1 for left and 1 for right, mirrors the numbers. A flap turns about its outer end
    /// at side * 200 and carries half of the tape away with it.
    /// </summary>
    static FigurePart Flap(string name, int side) => new(name, Clip, Around(side * 104, -10, 240, 70), new(side * 200, -8), canvas =>
    {
        // Spans -3 to 211 on the right and -211 to 3 on the left, so the closed flaps overlap by
        // 6.
        var flap = Around(side * 104, -12, 214, 44);
        canvas.Box(flap, 14, Skin.Yellow.Rim);
        canvas.Box(flap.Inset(6), 9, Skin.Yellow.Top, Skin.Yellow.Bottom);
        canvas.Box(Around(side * 22, -12, 38, 32), 4, Skin.Violet.Top, Skin.Violet.Bottom);
    });

    static void PaintBox(SKCanvas canvas)
    {
        BoxArt.OpenBox(canvas, 206, 250, Skin.Yellow);
        using var tape = Svg("M-40 4H40V112L27 100L13 112L0 100L-13 112L-27 100L-40 112Z");
        canvas.Shape(tape, Skin.Violet.Top, Skin.Violet.Bottom);
        // The block ends the label's turn before the stamp is placed, which would otherwise be
        // measured from the label.
        using (canvas.At(-104, 176, turn: -5))
        {
            canvas.Box(Around(0, 0, 140, 88), 10, Skin.Ivory.Top, Skin.Ivory.Bottom);
            for (var line = -1; line <= 1; line++)
                canvas.Straight(-50, line * 22, 50 - Math.Max(line, 0) * 40, line * 22, 7, Bronze.WithAlpha(170));
        }
        using var stamp = canvas.At(122, 150, turn: 8);
        canvas.Box(Around(0, 0, 104, 116), 8, White);
        canvas.Box(Around(0, 0, 84, 96), 4, Skin.Pink.Top, Skin.Pink.Bottom);
        canvas.GoldStar(0, 0, 34);
    }
}

static class BoxArt
{
    /// <summary>The parts as one, which squats and springs on the ground so far below the mouth.</summary>
    public static Node Whole(float ground, params Node[] parts) =>
        new() { Name = "Whole", Y = -ground, Children = [new Node { Y = ground, Children = parts }] };

    /// <summary>A box without a lid, lit from inside. Answers its front.</summary>
    public static SKRect OpenBox(SKCanvas canvas, float halfWidth, float height, Skin dye)
    {
        // Begins at -4, while the back begins at -28, so a strip of the lit inside shows above the
        // front. The front has to be painted last to cover the rest of it.
        SKRect front = new(-halfWidth, -4, halfWidth, height);
        canvas.Box(new(-halfWidth + 10, -28, halfWidth - 10, 30), 16, dye.Rim);
        canvas.Box(new(-halfWidth + 18, -21, halfWidth - 18, 30), 10, Hex("FFFDF0"), Hex("FFD860"));
        canvas.Box(front, 28, dye.Rim);
        canvas.Box(front.Inset(7), 22, dye.Top, dye.Bottom, dye.Lip);
        return front;
    }
}
