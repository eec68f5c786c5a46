/*
 * Registers the pictures that surround prizes, each as a key, a size and a painter that draws
 * around the middle. The spinning coin is a row of still pictures: Register adds one for each of
 * CoinKeys, and SpinningCoin picks the key for a given turn. Register must have run before the
 * keys can be shown.
 */
namespace Velmora.Game.Rewards;

/// <summary>The light and the gold around prizes: "Reward[Rays]" and its like.</summary>
static class RewardPainters
{
    /// <summary>
    /// The frames cover half a turn, after which the coin looks the same again. SpinningCoin(2.35f)
    /// gives 23, then 3 after the remainder, so "RewardCoin[3]"; its argument must not be negative.
    /// </summary>
    const int CoinFrames = 10;

    /// <summary>
    /// Built once, so that a coin in motion needs no new string for each picture.
    /// </summary>
    static readonly string[] CoinKeys = [.. Enumerable.Range(0, CoinFrames).Select(frame => $"RewardCoin[{frame}]")];

    /// <summary>The picture of a coin after so many half turns.</summary>
    public static string SpinningCoin(float halfTurns) => CoinKeys[(int)(halfTurns * CoinFrames) % CoinFrames];

    public static void Register()
    {
        Pictures.Add("Reward[Rays]", 1000, 1000, canvas =>
        {
            canvas.Glow(0, 0, 500, Palette.Hex("C77BE0", 170), Palette.Hex("8B5BE6", 90), Palette.Hex("8B5BE6", 0));
            canvas.Rays(0, 0, 500, 14, Palette.Hex("FFE9A0", 150));
        });
        Pictures.Add("Reward[Halo]", 400, 400, canvas =>
        {
            canvas.Glow(0, 0, 190, Palette.Hex("FFF6C8", 210), Palette.Hex("FFD860", 80), Palette.Hex("FFD860", 0));
            canvas.Spark(-128, -96, 24, Palette.White);
            canvas.Spark(138, -50, 17, Palette.White);
            canvas.Spark(-140, 52, 13, Palette.White);
        });
        Pictures.Add("Reward[Gift]", 500, 500, GiftFigure.Paint);
        Pictures.Add("Reward[Plate]", 560, 190, Plate, margin: 30);
        Pictures.Add("Reward[Flourish]", 760, 80, Flourish, margin: 12);
        // Each painter captures its own frame. Frame 0 faces the viewer, and frame 5 is at a right
        // angle, edge on.
        foreach (var (frame, key) in CoinKeys.Index())
            Pictures.Add(key, 110, 110, canvas => TurnedCoin(canvas, MathF.PI * frame / CoinFrames), margin: 10);
    }

    static void Plate(SKCanvas canvas)
    {
        // The shadow reaches 102 below the middle, more than half the height of 190, hence the
        // margin.
        canvas.Oval(0, 22, 270, 80, Palette.Shadow.WithAlpha(150), blur: 10);
        canvas.Oval(0, 10, 276, 84, Palette.Hex("B7A8C9"));
        canvas.Oval(0, 0, 276, 84, Palette.White);
        canvas.OvalLine(0, 0, 252, 72, 7, Palette.Hex("F5A21C"));
        canvas.Oval(0, 2, 196, 52, Palette.Hex("EDE4F5"));
    }

    static void Flourish(SKCanvas canvas)
    {
        foreach (var side in (int[])[-1, 1])
        {
            using var place = canvas.At(0, 0);
            canvas.Scale(side, 1);
            using var thread = Outlines.Svg("M56 2C130 22 200-16 290-2C330 5 352-4 348-16C344-26 326-24 328-12");
            canvas.ShapeLine(thread, 13, Palette.Hex("7A3206"));
            canvas.ShapeLine(thread, 7, Palette.GoldThread);
            canvas.Disc(372, 2, 6, Palette.GoldThread);
        }
        canvas.GoldStar(0, 0, 36);
    }

    /// <summary>The face narrows as it turns away, and the milled edge comes into view beside it.</summary>
    static void TurnedCoin(SKCanvas canvas, float angle)
    {
        const float Radius = 49, Thickness = 15;
        // The lower limit keeps a sliver of the face when the coin is edge on, where the cosine is
        // zero.
        var width = Math.Max(MathF.Abs(MathF.Cos(angle)), 0.06f);
        // The sign flips past the right angle, so the edge shows on the other side: frame 2 gives
        // about 8.8 and frame 8 about -8.8.
        var edge = Thickness * MathF.Sin(angle) * (MathF.Cos(angle) < 0 ? -1 : 1);
        // Nine ovals run from edge / 2 to -edge / 2, back to front. The outer two are dark, and
        // the others alternate to look milled.
        for (var slice = 0; slice <= 8; slice++)
        {
            var color = slice is 0 or 8 ? Palette.Hex("A85408") : Palette.Hex(slice % 2 == 0 ? "F5A21C" : "E48A10");
            canvas.Oval(edge * (0.5f - slice / 8f), 3, Radius * width, Radius, color);
        }
        // Moves to where the last slice lies. It comes before the scaling, which would otherwise
        // shrink the shift too.
        canvas.Translate(-edge / 2, 0);
        canvas.Scale(width, 1);
        canvas.Coin(0, 0, 2 * Radius);
    }
}
