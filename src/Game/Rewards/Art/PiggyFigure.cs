/*
 * Draws a piggy bank and gives it three clips, in which it falls and trembles, breaks open, and
 * glows. Paint draws the whole pig for each half, and FigurePart.Half clips it along Crack, so the
 * two look like one pig until active_open parts them. The clips address the parts by name and fit
 * end to end: active_open takes up the squash of 1.14 and idle_shine the full light with which the
 * clip before it ends.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Rewards;

/// <summary>A piggy bank that falls, trembles with all that is in it, and bursts into two halves around a heap of coins.</summary>
public sealed class PiggyFigure : Puppet
{
    const float Ground = 220;
    /// <summary>
    /// FigurePart.Half puts this between its own M and H commands, so it must be absolute lines
    /// that start above the pig and end below it. The pig reaches from y -244, the top of the coin,
    /// to 228, the feet.
    /// </summary>
    const string Crack = "L10-260L-16-150L30-90L-26-20L28 50L-20 120L16 180L0 260";

    public PiggyFigure()
    {
        Name = "Piggy";
        Motions = new Dictionary<string, Motion>
        {
            ["active_fall"] = new Motion(1.6f)
                .MoveY("Whole", (0, 1500), (0.42f, 0), (0.58f, 70), (0.74f, 0))
                .Squash(
                    "Whole", (0, 0.86f), (0.38f, 0.86f), (0.46f, 1.22f), (0.58f, 0.94f), (0.76f, 1.07f), (0.9f, 1), (1.4f, 1),
                    (1.6f, 1.14f))
                .Turn("Whole", (0.9f, 0), (1, 4), (1.1f, -5), (1.19f, 6), (1.28f, -7), (1.36f, 7), (1.44f, -6), (1.52f, 0))
                .Grow("Shadow", (0, 0.2f), (0.42f, 1)),
            ["active_open"] = new Motion(0.6f)
                .Squash("Whole", (0, 1.14f), (0.12f, 0.95f), (0.3f, 1))
                .Turn("LeftHalf", (0, 0), (0.2f, 34), (0.4f, 24), (0.6f, 27)).MoveX("LeftHalf", (0, 0), (0.25f, -110))
                .Turn("RightHalf", (0, 0), (0.2f, -34), (0.4f, -24), (0.6f, -27)).MoveX("RightHalf", (0, 0), (0.25f, 110))
                .Fade("Heap", (0, 0), (0.05f, 1)).Grow("Heap", (0, 0.5f), (0.2f, 1.15f), (0.4f, 1))
                .Fade("Light", (0, 0), (0.1f, 1))
                .Event(0, Openings.Opened),
            ["idle_shine"] = new Motion(1.6f).Fade("Light", (0, 1), (0.8f, 0.6f), (1.6f, 1)),
        };
        // Dark until active_open fades it in. Its joint lies on the ground, so it grows upward
        // from there.
        var heap = new FigurePart("Heap", "piggy", new(-230, -130, 230, 290), new(0, Ground), canvas => canvas.CoinHeap(0, 70, 400, 3))
        {
            Alpha = 0,
        };
        Children =
        [
            FigurePart.Shadow(Ground, 240), BoxArt.Whole(Ground, FigurePart.Light(), Half(-1), Half(1), heap),
        ];
    }

    static FigurePart Half(int side) => FigurePart.Half(side, "piggy", Ground, Crack, Paint);

    static void Paint(SKCanvas canvas)
    {
        var pink = Skin.Pink;
        using var ear = Svg("M70-140C90-200 140-226 186-222C200-176 190-128 160-92Z");
        using var innerEar = Svg("M112-146C124-178 146-194 166-196C170-170 166-146 152-124Z");
        foreach (var side in (int[])[-1, 1])
        {
            using var place = canvas.At(0, 0);
            canvas.Scale(side, 1);
            canvas.Box(new(62, 130, 168, 228), 34, pink.Rim);
            canvas.Box(new(70, 130, 160, 220), 28, pink.Bottom, pink.Lip);
            canvas.ShapeLine(ear, 16, pink.Rim);
            canvas.Shape(ear, pink.Top, pink.Bottom);
            canvas.Shape(innerEar, pink.Lip);
        }
        // The body comes after the coin and hides its lower part: the coin spans y -244 to -128,
        // and the body's rim begins at -172.
        canvas.Coin(0, -186, 116);
        canvas.Box(Around(0, 16, 488, 376), 188, pink.Rim);
        canvas.Box(Around(0, 16, 472, 360), 180, Hex("FFD3EA"), pink.Top, pink.Bottom);
        canvas.Box(Around(0, -144, 130, 18), 9, pink.Rim);
        using (canvas.At(-124, -96, turn: -34)) canvas.Oval(0, 0, 54, 20, White.WithAlpha(170), blur: 4);
        canvas.Box(Around(0, 62, 186, 132), 66, pink.Rim);
        canvas.Box(Around(0, 59, 172, 114), 57, Hex("FFC2E2"), Hex("FF86BE"));
        // Here the places are mirrored but not the canvas, so both highlights sit 7 to the left of
        // their eyes, at x -111 and 97.
        foreach (var side in (int[])[-1, 1])
        {
            canvas.Oval(side * 34, 60, 14, 24, pink.Rim);
            canvas.Oval(side * 104, -26, 24, 31, Ink);
            canvas.Disc(side * 104 - 7, -38, 9, White);
            canvas.Oval(side * 164, 48, 36, 24, Hex("FF4F93", 130), blur: 8);
        }
    }
}
