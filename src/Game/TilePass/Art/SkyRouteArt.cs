/*
 * Paints the scenery of the season pass: the sky, the floating islands, the plane and a postcard.
 * Register hands the painters to the scene and picture lists under names by which the screens ask
 * for them. Shapes are laid down back to front, so a later call covers an earlier one and the
 * order matters. Island is shared by the sky, the postcard and the pictures of the reward cards,
 * which draw it at their own sizes.
 */
using Velmora.Game.Activities;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.TilePass;

/// <summary>The sky through which the pass flies, its floating islands, and the little plane.</summary>
static class SkyRouteArt
{
    static void Sky(SKCanvas canvas)
    {
        canvas.Backcloth(0, SceneFrame.Bottom, Colors("3478F0 6CBAFF A8DCFF 8FC4FF B9A8FF"));
        canvas.Glow(540, 220, 560, Hex("FFF6C8", 200));
        canvas.Rays(540, 200, 1500, 18, White.WithAlpha(50));
        // The fixed seed scatters the clouds the same way at each painting.
        var random = new Random(8);
        for (var y = 640; y < SceneFrame.Bottom; y += 130)
            canvas.Cloud(random.Next(-40, 1120), y, random.Next(300, 520), White.WithAlpha(120));
        canvas.Cloud(40, 420, 360, White.WithAlpha(230));
        canvas.Cloud(1050, 430, 380, White.WithAlpha(230));
        Island(canvas, 108, 340, 200);
        canvas.Stand("castle", 108, 346, 176);
        Island(canvas, 976, 346, 190);
        canvas.Stand("deciduous-tree", 1020, 350, 130);
        canvas.Stand("hut", 954, 354, 124);
    }

    /// <summary>(x, y) is the middle of its meadow.</summary>
    public static void Island(SKCanvas canvas, float x, float y, float width)
    {
        // The outlines below are drawn for a width of 200, so a width of 260 scales them by 1.3,
        // in depth as well.
        using var place = canvas.At(x, y, scale: width / 200);
        using var rock = Svg("M-96 2L-74 38L-52 42L-36 72L-16 66L2 98L22 64L42 68L58 38L78 34L96 2Z");
        canvas.RoundedShape(rock, 6, Colors("C98A5A 7A4A6A"));
        using var shade = Svg("M10 2L2 96L22 62L42 66L58 36L78 32L94 2Z");
        canvas.Shape(shade, Ink.WithAlpha(50));
        // Nine tufts make the lower fringe of the meadow, rising towards its ends: the middle one
        // sits at y 16, the outermost at 16 - 16 * 0.6 = 6.4. The ovals come later and cover their
        // upper parts.
        for (var i = -4; i <= 4; i++) canvas.Disc(i * 21, 16 - i * i * 0.6f, 15, Hex("43A85C"));
        canvas.Oval(0, 2, 102, 20, Hex("5FC25A"));
        canvas.Oval(0, -1, 98, 16, Hex("A6E67A"));
    }

    /// <summary>From above, its nose pointing down.</summary>
    static void Plane(SKCanvas canvas)
    {
        using var body = Svg("M0-76C12-76 27 10 27 42C27 80-27 80-27 42C-27 10-12-76 0-76Z");
        canvas.BoxShadow(Around(10, 34, 190, 46), 23, 10, 9, 90);
        Wing(canvas, Around(0, -60, 92, 28));
        Wing(canvas, Around(0, 20, 204, 54));
        foreach (var side in (int[])[-1, 1]) canvas.GoldStar(side * 64, 20, 15);
        // The line goes under the fill, which hides whatever of it lies inside the body.
        canvas.ShapeLine(body, 9, Skin.Red.Rim);
        canvas.Shape(body, Hex("FFE4DC"), White, Hex("FFF1D6"));
        // The red box is 60 wide and the body 54 at its widest, so the clip trims it to the shape
        // of the nose. The clip ends with this statement, and the fin and the hub may overhang.
        using (canvas.Inside(body)) canvas.Box(new(-30, 50, 30, 80), 0, Skin.Red.Top, Skin.Red.Bottom);
        canvas.Straight(0, -78, 0, -46, 9, Skin.Red.Bottom);
        canvas.Oval(0, 16, 17, 24, Skin.Blue.Rim);
        canvas.Oval(0, 16, 13, 20, Skin.Blue.Top);
        canvas.Oval(-4, 10, 4, 8, White);
        canvas.Disc(0, 75, 9, Skin.Yellow.Top, Skin.Yellow.Lip);
    }

    /// <summary>For the popups that open and close a season.</summary>
    static void Postcard(SKCanvas canvas)
    {
        var box = Around(0, 0, 820, 520);
        canvas.Box(box, 48, Skin.Blue.Rim);
        // This clip lasts to the end of the method and keeps clouds and islands off the rim, which
        // is 6 wide.
        using var inside = canvas.Inside(box.Inset(6), 43);
        canvas.Box(box, 0, Colors("3F8CF8 A8DCFF FFE6F2"));
        canvas.Rays(60, -40, 700, 18, White.WithAlpha(80));
        canvas.Hover("rainbow", 310, -110, 230);
        canvas.Cloud(-290, -150, 300, White.WithAlpha(220));
        canvas.Cloud(40, 250, 520, White);
        Island(canvas, 270, 110, 260);
        canvas.Stand("castle", 270, 118, 226);
        Island(canvas, 20, 150, 130);
        canvas.Stand("deciduous-tree", 20, 154, 104);
        canvas.Cloud(360, 270, 340, White);
    }

    public static void Register()
    {
        Scenes.Add("SkyRoute", Sky);
        ScenePictures.Add("SkyPostcard", 820, 520, Postcard);
        Pictures.Add("TilePass[Plane]", 210, 170, Plane, margin: 30);
        Pictures.Add("TilePass[Entrance]", 190, 190, canvas =>
        {
            // Turns the nose from straight down to the upper right.
            canvas.RotateDegrees(-135);
            Plane(canvas);
        }, margin: 30);
        Pictures.Add("TilePass[Propeller]", 90, 12, canvas => canvas.Box(Around(0, 0, 90, 10), 5, Skin.Yellow.Top, Skin.Yellow.Rim));
    }

    static void Wing(SKCanvas canvas, SKRect box)
    {
        canvas.Box(box, box.Height / 2, Skin.Red.Rim);
        canvas.Box(box.Inset(4), box.Height / 2, Skin.Red.Top, Skin.Red.Bottom);
        canvas.Straight(box.Left + 20, box.Top + 9, box.Right - 20, box.Top + 9, 3, White.WithAlpha(170));
    }
}
