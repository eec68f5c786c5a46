/*
 * Draws a paper star and the one clip in which it bursts at OpensAt. Both halves paint the same
 * star, each clipped to its side of Tear, and the sweets stay invisible until the halves begin to
 * part. The clip is called "open" because ChestPanel plays that one unless a subclass names
 * another.
 */
using static Velmora.Game.Art.Outlines;

namespace Velmora.Game.Rewards;

/// <summary>A star of crêpe paper that is shaken until it tears in two, above a heap of sweets.</summary>
public sealed class PinataFigure : Puppet
{
    public const float OpensAt = 1.2f;

    const float Ground = 230;
    const string Tear = "L0-270L-20-60L22-20L-22 20L22 60L-20 100L0 270";

    public PinataFigure()
    {
        Name = "Pinata";
        // The left half turns by 24 and moves 100 to the left, the right one does the reverse,
        // both within 0.25 seconds of OpensAt.
        var open = Openings.Burst(OpensAt).Fade("Sweets", (OpensAt, 0), (OpensAt + 0.1f, 1));
        foreach (var (half, side) in ((string, int)[])[("LeftHalf", -1), ("RightHalf", 1)])
            open.Turn(half, (OpensAt, 0), (OpensAt + 0.25f, side * -24)).MoveX(half, (OpensAt, 0), (OpensAt + 0.25f, side * 100));
        Motions = new Dictionary<string, Motion> { ["open"] = open };
        var sweets = new FigurePart("Sweets", Name, new(-220, 40, 220, 290), new(0, Ground), PaintSweets) { Alpha = 0 };
        Children =
        [
            FigurePart.Shadow(Ground, 220), BoxArt.Whole(Ground, FigurePart.Light(), Half(-1), Half(1), sweets),
        ];
    }

    static FigurePart Half(int side) => FigurePart.Half(side, "Pinata", Ground, Tear, Paint);

    static void Paint(SKCanvas canvas)
    {
        const float Radius = 140, Fringe = 28;
        Skin[] papers = [Skin.Pink, Skin.Yellow, Skin.Blue, Skin.Green, Skin.Red];
        using var cone = Svg("M-62-110L0-228L62-110Z");
        // Five cones, 72 degrees apart, close the circle. Their bases end inside the ball, which
        // is painted later and covers them.
        foreach (var (i, paper) in papers.Index())
        {
            using var turned = canvas.At(0, 0, turn: i * 72);
            canvas.ShapeLine(cone, 14, paper.Rim);
            canvas.Shape(cone, paper.Top, paper.Bottom);
            canvas.Straight(-24, -176, 24, -176, 9, Palette.White.WithAlpha(200));
            canvas.Disc(0, -232, 23, ChestLook.GoldEdge);
            canvas.Disc(0, -232, 17, ChestLook.Gold);
        }
        canvas.Disc(0, 0, Radius + 8, Skin.Violet.Rim);
        // A box whose corner radius is half its side is a circle. The clip lasts to the end of the
        // method, so it trims the fringes and the highlight alike.
        using var ball = canvas.Inside(Around(0, 0, 2 * Radius, 2 * Radius), Radius);
        for (var row = 5; row >= 0; row--) // from below, so that each fringe hangs over the next
        {
            var (paper, top) = (papers[row % papers.Length], row * 50 - Radius - 40);
            // Odd rows start half a strip further left, at -154 instead of -140, so that the gaps
            // do not line up. Rows are 50 apart and strips 84 long, so each covers 34 of the next.
            for (var x = -Radius - row % 2 * Fringe / 2; x < Radius; x += Fringe)
            {
                canvas.Box(new(x, top, x + Fringe, top + 84), 13, paper.Lip);
                canvas.Box(new(x + 1, top, x + Fringe - 1, top + 78), 12, paper.Bottom, paper.Top);
            }
        }
        canvas.Oval(-50, -76, 56, 30, Palette.White.WithAlpha(110), blur: 12);
    }

    static void PaintSweets(SKCanvas canvas)
    {
        foreach (var (sweet, x, y) in ((string, int, int)[])
            [("lollipop", -40, 120), ("lollipop", 60, 135), ("candy", -120, 205), ("candy", 125, 205), ("candy", 0, 210)])
        {
            // The sweets lean away from the middle: x -120 gives -40 degrees, and x 0 stands
            // upright.
            using var place = canvas.At(x, y, turn: x / 3f);
            canvas.Thing(sweet, 0, 0, 130, shadow: 3);
        }
    }
}
