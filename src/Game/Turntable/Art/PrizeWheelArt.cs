/*
 * Draws the prize wheel in separate pictures, so that PrizeWheel can turn the disc while rim, hub
 * and pointer stay still. Register hands the drawing methods to Pictures under the names by which
 * sprites ask for them. Slice gives the one outline that both Disc and Flare use, standing at the
 * top; Disc turns the canvas to repeat it. The public measures are shared with PrizeWheel, which
 * sets bulbs, prizes and pegs by them, so a change here moves both the drawing and the motion.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Turntable;

/// <summary>The parts of the prize wheel: eight candy slices with pegs between them, the rim, its bulbs, hub, pointer and stand.</summary>
static class PrizeWheelArt
{
    public const int SliceCount = 8;
    /// <summary>
    /// A slice is 45 degrees wide. BulbRadius lies within the red band that Rim leaves visible
    /// between 422 and 472.
    /// </summary>
    public const float SliceAngle = 360f / SliceCount, Radius = 410, BulbRadius = 446;

    /// <summary>
    /// Must stay above Candies: static fields are set in the order they are written, and Candies
    /// reads this one.
    /// </summary>
    static readonly Skin Gold = Skin.Yellow;
    /// <summary>
    /// One for each slice, clockwise from the top, with gold for the jackpot at index 0. The length
    /// has to equal SliceCount, as Disc paints by this array but sets its pegs by the count.
    /// </summary>
    static readonly Skin[] Candies = [Gold, Skin.Violet, Skin.Pink, Skin.Blue, Skin.Green, Skin.Violet, Skin.Pink, Skin.Blue];

    public static void Register()
    {
        Pictures.Add("Wheel[Stand]", 620, 640, Stand);
        Pictures.Add("Wheel[Rim]", 970, 970, Rim, margin: 50);
        Pictures.Add("Wheel[Disc]", Radius * 2, Radius * 2, Disc, margin: 6);
        Pictures.Add("Wheel[Flare]", 340, Radius * 2, Flare, margin: 40);
        Pictures.Add("Wheel[Hub]", 170, 170, Hub, margin: 24);
        Pictures.Add("Wheel[Pointer]", 110, 160, Pointer, margin: 20);
        Pictures.Add("Wheel[Bulb]", 96, 96, canvas =>
        {
            canvas.Glow(0, 0, 48, LampLight, LampLight.WithAlpha(150), LampLight.Clear());
            canvas.Disc(0, 0, 17, White);
        });
        Pictures.Add("Wheel[Icon]", 100, 100, canvas =>
        {
            canvas.Disc(0, 0, 50, Gold.Rim);
            canvas.Disc(0, 0, 47, Gold.Top, Gold.Bottom);
            // The scale also holds for what follows: the disc of 410 becomes 41, within the gold
            // of 47, and the hub of 110 becomes 11.
            canvas.Scale(0.1f);
            Disc(canvas);
            canvas.Disc(0, 0, 110, White, Gold.Top);
        });
    }

    static void Stand(SKCanvas canvas)
    {
        using var post = Svg("M-70-290H70L180 220H-180Z");
        canvas.ShapeLine(post, 14, Skin.Red.Rim);
        // The stripes fan out from 30 apart at the top to 80 at the bottom and overrun the post,
        // so they are clipped to it. The clip has to end before the foot is drawn, which is wider.
        using (canvas.Inside(post))
        {
            canvas.Shape(post, White, Hex("FFE4DC"));
            for (var i = -2; i <= 2; i++) canvas.Straight(i * 30, -290, i * 80, 230, 34, Skin.Red.Bottom);
            canvas.Box(new(-200, 40, 200, 190), 0, Shadow.WithAlpha(190), Shadow.Clear());
        }
        var foot = Around(0, 250, 540, 84);
        canvas.BoxShadow(foot, 30, 16, 14, 160);
        canvas.Box(foot, 30, Skin.Yellow.Rim);
        canvas.Box(foot.Inset(6), 25, Skin.Yellow.Top, Skin.Yellow.Bottom, Skin.Yellow.Lip);
        for (var i = -3; i <= 3; i++) canvas.GoldStar(i * 70, 250, 20);
    }

    static void Rim(SKCanvas canvas)
    {
        canvas.Oval(0, 0, 496, 496, Hex("FF8AC0", 170), blur: 18);
        canvas.Disc(0, 8, 485, Gold.Rim);
        canvas.Disc(0, 0, 482, Hex("FFF7B0"), Gold.Bottom, Gold.Lip);
        canvas.Disc(0, 0, 472, Skin.Red.Bottom, Skin.Red.Rim);
        canvas.Disc(0, 0, 422, Gold.Lip, Gold.Top);
        // Sixteen sockets, 22.5 degrees apart. These angles start at the right and those of
        // PrizeWheel's bulbs at the top, but a quarter turn is exactly four steps, so the bulbs
        // still meet the sockets.
        for (var i = 0; i < SliceCount * 2; i++)
        {
            var socket = OnCircle(0, 0, BulbRadius, i * SliceAngle / 2);
            canvas.Disc(socket.X, socket.Y + 2, 20, Gold.Rim);
            canvas.Disc(socket.X, socket.Y, 16, Hex("FFE9A0"), Hex("E0962C"));
        }
    }

    static void Disc(SKCanvas canvas)
    {
        using var slice = Slice(Radius);
        foreach (var (i, candy) in Candies.Index())
        {
            // Both the turn and the clip are undone at the end of each pass, so every angle counts
            // from upright and not from the slice before.
            using var turn = canvas.At(0, 0, i * SliceAngle);
            using var inside = canvas.Inside(slice);
            canvas.Shape(slice, candy.Bottom, candy.Top, candy.Top.Lighter(0.4f));
            if (candy == Gold) canvas.Shape(slice, Gold.Lip, Gold.Bottom, Gold.Top);
            if (candy == Gold) canvas.Rays(0, -270, 260, 12, LampLight);
            canvas.Glow(0, -280, 100, White.WithAlpha(110));
            canvas.OvalLine(0, 0, Radius - 10, Radius - 10, 22, candy.Lip);
            canvas.OvalLine(0, 0, Radius - 25, Radius - 25, 5, White.WithAlpha(130));
        }
        // A second loop, so that no slice covers half of a line beside it. The half step puts the
        // pegs on the borders, the first at 22.5 degrees.
        for (var i = 0; i < SliceCount; i++)
        {
            using var turn = canvas.At(0, 0, (i + 0.5f) * SliceAngle);
            canvas.Straight(0, 0, 0, 8 - Radius, 13, Gold.Rim.WithAlpha(110));
            canvas.Straight(0, 0, 0, 8 - Radius, 7, Hex("FFF9E4"));
            canvas.Disc(0, 18 - Radius, 17, Gold.Rim);
            canvas.Disc(0, 18 - Radius, 13, White, Gold.Bottom);
        }
    }

    static void Flare(SKCanvas canvas)
    {
        // Drawn for the top slice only; PrizeWheel turns the finished picture to the winner.
        using var slice = Slice(Radius - 4);
        canvas.ShapeLine(slice, 34, LampLight, blur: 12);
        canvas.Shape(slice, White.WithAlpha(110), LampLight.WithAlpha(40));
        canvas.ShapeLine(slice, 12, White);
    }

    static void Hub(SKCanvas canvas)
    {
        canvas.Oval(0, 10, 88, 88, Shadow.WithAlpha(140), blur: 8);
        canvas.Disc(0, 0, 85, Gold.Rim);
        canvas.Disc(0, -2, 79, Hex("FFF7B0"), Gold.Bottom);
        canvas.Disc(0, -2, 62, Skin.Red.Rim, Skin.Red.Bottom);
        canvas.GoldStar(0, 0, 48);
    }

    static void Pointer(SKCanvas canvas)
    {
        using var drop = Svg("M0 76C-20 40-50 10-50-28A50 50 0 0 1 50-28C50 10 20 40 0 76Z");
        using (canvas.At(0, 8)) canvas.ShapeLine(drop, 12, Shadow.WithAlpha(150), blur: 5);
        canvas.ShapeLine(drop, 10, Gold.Rim);
        canvas.Shape(drop, Hex("FFFBD8"), Gold.Top, Gold.Bottom);
        canvas.Disc(0, -28, 29, Skin.Red.Rim);
        canvas.Disc(0, -29, 24, Skin.Red.Top, Skin.Red.Bottom);
        canvas.Disc(-8, -38, 7, White.WithAlpha(220));
    }

    /// <summary>The slice under the pointer.</summary>
    static SKPath Slice(float radius)
    {
        // The right corner, 22.5 degrees from the top: about (157, -379) at radius 410. Its mirror
        // image is the left corner.
        var edge = OnCircle(0, 0, radius, -90 + SliceAngle / 2);
        // Invariant, because a culture with decimal commas would write numbers that the path can't
        // be read from.
        return Svg(FormattableString.Invariant($"M0 0L{-edge.X} {edge.Y}A{radius} {radius} 0 0 1 {edge.X} {edge.Y}Z"));
    }
}
