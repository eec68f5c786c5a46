/*
 * Draws a ship's railing, whole or broken, around the middle of its foot, with up as negative y.
 * The rail comes first, then three balusters, then the posts, which cover the ends of the rail. A
 * broken railing has its rail fallen from the left post towards the ground and short, pale stumps
 * that ignore both coral colours.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A ship's railing. Where balusters were missing, others have grown.</summary>
static class CoralBalustradeArt
{
    static readonly SKColor Wood = Hex("B8744C"), Gold = Hex("FFC54D"), Bronze = Hex("B86A2A"), Night = Hex("0E2250");

    /// <summary>The middle of its foot is at (x, y); it is 250 wide.</summary>
    public static void CoralBalustrade(this SKCanvas canvas, float x, float y, bool isBroken, SKColor coral, SKColor middle)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(6, 0, 124, 12, Night.WithAlpha(110), blur: 7);
        canvas.Rod(-106, -76, isBroken ? -8 : 106, isBroken ? -18 : -76, 18, Wood);
        // From left to right the stumps are 41, 50 and 59 high, the living balusters 122, 158 and
        // 138.
        for (var i = -1; i <= 1; i++)
            if (isBroken) Baluster(canvas, i * 66, 50 + i * 9, Hex("FFF4F0"));
            else Baluster(canvas, i * 66, i == 0 ? 158 : 130 + i * 8, i == 0 ? middle : coral, isAlive: true);
        foreach (var post in (int[])[-110, 110])
        {
            canvas.Box(Around(post, -48, 26, 100), 8, Wood.Lighter(0.4f), Wood, Wood.Mix(Night, 0.4f));
            canvas.Box(Around(post, -84, 32, 10), 5, Gold.Lighter(0.4f), Bronze);
            canvas.Ball(post, -110, 17, Gold.Lighter(0.5f), Bronze);
        }
    }

    static void Baluster(SKCanvas canvas, float x, float height, SKColor coral, bool isAlive = false)
    {
        using var place = canvas.At(x, 0);
        // The forks sit at shares of the height, so a stump branches like a tall one: 158 gives
        // about -47, -79 and -123.
        float low = -height * 0.3f, fork = -height * 0.5f, high = -height * 0.78f;
        using SKPath stem = Svg($"M0 0C-9 {low} 10 {fork} -3 {-height}"),
            arms = Svg($"M-2 {low}Q-27 {low - 14} -25 {high}M2 {fork}Q28 {fork - 14} 25 {high - 16}M-25 {fork}L-38 {fork - 17}M26 {fork - 18}L39 {fork - 32}");
        canvas.BentRod(arms, 15, coral);
        canvas.BentRod(stem, 21, coral);
        if (!isAlive) return;
        // These are the end points of the stem and the arms above; a change to either path must be
        // repeated here, or the balls float beside their branches.
        foreach (var (tipX, tipY) in ((float, float)[])[(-3, -height), (-25, high), (25, high - 16), (-38, fork - 17), (39, fork - 32)])
            canvas.Ball(tipX, tipY, 10, White, coral.Lighter(0.4f));
    }
}
