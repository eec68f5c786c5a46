/*
 * Builds the frog as a puppet of named parts and gives it two motions, "idle" and "active", whose
 * tracks find the parts by those names. The drawing methods serve twice: the parts call them for
 * the moving figure, and Paint calls Leg and Trunk for a still picture without shadow or lids.
 * Limb and Foot are the pieces that Leg and Trunk share.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.FrogJump;

/// <summary>
/// The frog, from the front, with its feet at the origin. It breathes and blinks; to jump it crouches, stretches and lands.
/// </summary>
public sealed class FrogFigure : Puppet
{
    /// <summary>
    /// Times within "active", which lasts 0.82: the frog is off the ground for 0.44 of it. Other
    /// keys there are plain numbers, so LeavesAt has to stay below 0.24, and LandsAt between 0.37
    /// and 0.69, or the keys fall out of order.
    /// </summary>
    public const float LeavesAt = 0.18f, LandsAt = 0.62f;

    static readonly SKColor[] Green = Colors("D4F85A 6CC62E");
    static readonly SKColor Edge = Hex("1F5E2A"), Toes = Hex("FFA53C");

    public FrogFigure()
    {
        (Name, KeepsSides) = ("Frog", true);
        // Each track begins and ends on the same value, so a motion can repeat or hand over
        // without a jump. The blink keeps the lids shut from 1.94 to 2.04.
        Motions = new Dictionary<string, Motion>
        {
            ["idle"] = new Motion(2.6f)
                .Squash("Whole", (0, 1), (1.3f, 1.04f), (2.6f, 1))
                .Fade("Lids", (0, 0), (1.9f, 0), (1.94f, 1), (2.04f, 1), (2.08f, 0)),
            ["active"] = new Motion(0.82f)
                .Squash("Whole", (0, 1), (LeavesAt - 0.03f, 1.25f), (0.3f, 0.8f), (LandsAt - 0.05f, 0.95f), (0.69f, 1.22f), (0.82f, 1))
                .Turn("LeftLeg", (LeavesAt, 0), (0.32f, 62), (LandsAt, 0))
                .Turn("RightLeg", (LeavesAt, 0), (0.32f, -62), (LandsAt, 0))
                .MoveY("LeftLeg", (LeavesAt, 0), (0.32f, -26), (LandsAt, 0))
                .MoveY("RightLeg", (LeavesAt, 0), (0.32f, -26), (LandsAt, 0))
                .Fade("Shadow", (LeavesAt, 1), (0.24f, 0), (LandsAt - 0.05f, 0), (LandsAt, 1)),
        };
        // The shadow stands beside "Whole", not in it, so that squashing the body leaves it alone.
        Children =
        [
            new FigurePart(
                "Shadow", "frog", new(-170, -50, 170, 60), new(0, 0), canvas => canvas.Oval(0, 4, 130, 26, Edge.WithAlpha(150), 8)),
            new Node
            {
                Name = "Whole",
                Children =
                [
                    new FigurePart("LeftLeg", "frog", new(-180, -130, -20, 30), new(-50, -50), canvas => Leg(canvas, -1)),
                    new FigurePart("RightLeg", "frog", new(20, -130, 180, 30), new(50, -50), canvas => Leg(canvas, 1)),
                    new FigurePart("Trunk", "frog", new(-130, -290, 130, 34), new(0, 0), Trunk),
                    new FigurePart("Lids", "frog", new(-100, -270, 100, -190), new(0, -230), Lids) { Alpha = 0 },
                ],
            },
        ];
    }

    /// <summary>Still, in a square of 360 units around (0, 0).</summary>
    public static void Paint(SKCanvas canvas)
    {
        // The feet are at the origin and the body reaches up to about -290; moved by 150, the
        // figure spans roughly -140 to 180 and fits the square.
        canvas.Translate(0, 150);
        foreach (var side in (int[])[-1, 1])
        {
            // Leg leaves its mirroring on the canvas. Without this scope the second side would
            // multiply with the first, -1 times 1, and both legs would land on the left.
            using var leg = canvas.At(0, 0);
            Leg(canvas, side);
        }
        Trunk(canvas);
    }

    static void Limb(SKCanvas canvas, string outline)
    {
        using var path = Svg(outline);
        canvas.RoundedShape(path, 11, Edge);
        canvas.Shape(path, Green);
    }

    static void Foot(SKCanvas canvas, float x, float y)
    {
        for (var toe = -1; toe <= 1; toe++)
        {
            // Toes stand 19 apart but are 22 wide, so each one's dark disc, drawn before its own
            // fill, cuts a rim into its neighbour.
            canvas.Disc(x + toe * 19, y - Math.Abs(toe) * 5, 15, Edge);
            canvas.Disc(x + toe * 19, y - Math.Abs(toe) * 5, 11, Toes.Lighter(0.4f), Toes);
        }
    }

    static void Leg(SKCanvas canvas, int side)
    {
        canvas.Scale(side, 1);
        Limb(canvas, "M44-40C60-130 160-136 146-60C140-30 124-20 116-16L140-2H60Z");
        canvas.Oval(112, -80, 13, 9, Hex("4DA82A"));
        Foot(canvas, 132, 0);
    }

    static void Trunk(SKCanvas canvas)
    {
        Limb(canvas, "M-66-140C-110-40-80 0 0 0C80 0 110-40 66-140Z");
        canvas.Oval(0, -58, 54, 54, Hex("FFF8C8"));
        foreach (var side in (int[])[-1, 1])
        {
            using var mirror = canvas.At(0, 0);
            canvas.Scale(side, 1);
            Limb(canvas, "M70-96C76-56 62-24 56 6H34C38-24 42-56 44-90Z");
            Foot(canvas, 46, 12);
        }
        Limb(canvas, "M-96-206C-112-286-14-296-14-226H14C14-296 112-286 96-206C150-130 70-98 0-98C-70-98-150-130-96-206Z");
        foreach (var side in (int[])[-1, 1])
        {
            // Placed by side instead of mirrored, so that the glint sits left of the pupil in both
            // eyes.
            canvas.Disc(side * 56, -230, 31, White, Hex("E4F0F4"));
            canvas.Disc(side * 52, -227, 18, Hex("2A1840"));
            canvas.Disc(side * 52 - 6, -234, 7, White);
            canvas.Oval(side * 82, -160, 19, 13, Hex("FF8FA0", 200), blur: 3);
            canvas.Disc(side * 11, -184, 3.5f, Edge);
        }
        using var mouth = Svg("M-54-164Q0-150 54-164Q40-116 0-116Q-40-116-54-164Z");
        canvas.RoundedShape(mouth, 5, Hex("7A1C3A"));
        // The tongue is centred on the mouth's lower edge, and clipping leaves just its upper
        // half.
        using (canvas.Inside(mouth)) canvas.Oval(0, -116, 30, 20, Hex("FF7A96"));
    }

    static void Lids(SKCanvas canvas)
    {
        foreach (var x in (int[])[-56, 56])
        {
            // Two units wider than the eye at the same spot, so no white shows round a closed lid.
            canvas.Disc(x, -230, 33, Green[0].Mix(Green[1], 0.25f));
            canvas.Straight(x - 22, -224, x + 22, -224, 6, Edge);
        }
    }
}
