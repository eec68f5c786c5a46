/*
 * Paints the theatre's scenery in code. Register files each fixed picture under a name, with its
 * size and the method that draws it, and must run before those names are used. TheatreCurtain and
 * Playbill are parts that paint themselves, because their size depends on the window or on their
 * place. Painters work around the centre with y growing downwards, so the top of a picture is
 * negative.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Ads;

/// <summary>The travelling theatre's woodwork, and its pictures by name.</summary>
static class TheatreArt
{
    const float Width = Stage.CanvasWidth;

    static readonly SKColor Grain = Hex("7A4420");

    public static void Register()
    {
        Pictures.Add("Theatre[Boards]", Width, 300, Boards);
        Pictures.Add("Theatre[Front]", Width, 900, Front);
        Pictures.Add("Theatre[Valance]", Width, 700, canvas => canvas.Valance(Around(0, 0, Width, 700)), margin: 50);
        Pictures.Add("Theatre[Drape]", 240, 1500, canvas => canvas.SideDrape(-120, -750, 750), margin: 20);
        Pictures.Add("Theatre[Velvet]", Width, 1300, BackVelvet);
        Pictures.Add("Theatre[Wheel]", 100, 100, canvas => canvas.LuckyWheel(0, 0, 96, hasPointer: false));
        // The board fills the whole 330 by 110, so its shadow needs the margin.
        Pictures.Add("Theatre[Sign]", 330, 110, Sign, margin: 24);
        Pictures.Add("Theatre[Shadow]", 420, 90, canvas => canvas.Oval(0, 0, 180, 28, Shadow.WithAlpha(130), blur: 9));
    }

    /// <summary>Planks that run towards the audience, with a pool of light in their middle.</summary>
    static void Boards(SKCanvas canvas)
    {
        var box = Around(0, 0, Width, 300);
        // A fixed seed gives the same planks at each painting. The order of the NextSingle calls
        // matters too: one more would change every later plank.
        var chance = new Random(3);
        using var inside = canvas.Inside(box);
        for (var plank = -7; plank < 7; plank++)
        {
            // Each plank is 84 wide at the back and 132 in front, which makes the perspective.
            // Plank 0 runs from 0 to 84 and from 0 to 132, plank -7 starts at -588 and -924; the
            // clip cuts off what lies outside the box.
            float back = plank * 84, front = plank * 132, shade = chance.NextSingle() * 0.14f;
            using var wood = Polygon(new(back, box.Top), new(back + 84, box.Top), new(front + 132, box.Bottom), new(front, box.Bottom));
            canvas.Shape(wood, Hex("B8763A").Darker(shade), Hex("F2BC74").Darker(shade));
            canvas.ShapeLine(wood, 4, Grain.WithAlpha(170));
            for (var vein = 0; vein < 3; vein++)
            {
                // Veins lie at 0.2, 0.5 and 0.8 of the plank's width. They start above 0.6 of its
                // depth and run for 0.35, so they end before the front edge.
                var (across, from) = (0.2f + vein * 0.3f, chance.NextSingle() * 0.6f);
                canvas.Straight(
                    At(from), box.Top + from * 300, At(from + 0.35f), box.Top + (from + 0.35f) * 300, 2.5f, Grain.WithAlpha(60));

                // Follows the plank's slant: the middle vein of plank 0 is at 42 at the back, 66
                // in front and 54 halfway.
                float At(float depth) => float.Lerp(back + across * 84, front + across * 132, depth);
            }
        }
        // Light and shade come after the planks, so that they lie over all of them.
        canvas.Oval(0, 20, 330, 84, LampLight.WithAlpha(130), blur: 26);
        canvas.Box(new(box.Left, box.Top, box.Right, box.Top + 50), 0, Shadow.WithAlpha(130), Shadow.Clear());
        canvas.Box(new(box.Left, box.Top, box.Right, box.Top + 12), 0, Grain);
    }

    /// <summary>The footlights, and below them the wagon's painted side, which goes on past the foot of any window.</summary>
    static void Front(SKCanvas canvas)
    {
        // The picture reaches from -450 to 450, which leaves 120 above the edge for the lamps.
        // Their glow, 90 around a point 28 higher, just fits.
        const float Edge = -330;
        var side = new SKRect(-Width / 2, Edge, Width / 2, 450);
        // Drawn before the wagon's side and the gold rail, which then cover whatever of the lamps
        // falls below the edge.
        for (var lamp = -3; lamp <= 3; lamp++) Footlight(canvas, lamp * 146, Edge);
        canvas.Box(side, 0, Hex("5C2CA0"), Ink, Shadow);
        for (var x = side.Left + 45; x < side.Right; x += 90)
        {
            using var belowEdge = canvas.Inside(side);
            canvas.Straight(x + 45, Edge, x + 45, side.Bottom, 3, Shadow.WithAlpha(110));
            // Discs 90 wide at steps of 90 touch one another and make a scalloped trim. The
            // whole-number division counts them, 45 / 90 = 0 and 135 / 90 = 1, so red and cream
            // take turns.
            canvas.Disc(x, Edge + 30, 45, (int)(x - side.Left) / 90 % 2 == 0 ? Colors("F0505E C41E3E") : Colors("FFFEF8 FBE7C4"));
        }
        canvas.BoxShadow(new(side.Left, Edge, side.Right, Edge + 32), 0, 8, 6);
        // The rail reaches down to 2 below the discs' centres, so only their lower halves show.
        canvas.Box(new(side.Left, Edge - 4, side.Right, Edge + 32), 0, VelvetArt.Gold);

        var bill = Around(0, Edge + 212, 900, 200);
        canvas.BoxShadow(bill, 40, 10, 10);
        canvas.Box(bill, 40, VelvetArt.Gold);
        canvas.Box(bill.Inset(12), 30, Hex("FFFCF0"), Hex("FBE7C4"));
        foreach (var x in (float[])[bill.Left, bill.Right]) canvas.GoldStar(x, bill.MidY, 40);
    }

    static void Footlight(SKCanvas canvas, float x, float y)
    {
        canvas.Glow(x, y - 28, 90, LampLight.WithAlpha(210));
        canvas.Disc(x, y - 28, 21, White, LampLight);
        using var shell = Svg($"M{x - 42} {y}q4-30 42-30t42 30Z");
        canvas.Shape(shell, VelvetArt.Gold);
        canvas.ShapeLine(shell, 4, Bronze);
        // The ribs fan out: the outer ones stand 9 from the middle at the foot and 22 at the top.
        for (var rib = -1; rib <= 1; rib++) canvas.Straight(x + rib * 9, y - 2, x + rib * 22, y - 24, 3, Bronze);
    }

    static void BackVelvet(SKCanvas canvas)
    {
        var box = Around(0, 0, Width, 1300);
        canvas.Folds(box, 90);
        // A translucent layer over the folds darkens the velvet, so that it stays behind what
        // plays in front.
        canvas.Box(box, 0, Shadow.WithAlpha(190), Shadow.WithAlpha(110));
    }

    static void Sign(SKCanvas canvas)
    {
        var board = Around(0, 0, 330, 110);
        canvas.BoxShadow(board, 34, 9, 7, alpha: 150);
        canvas.Box(board, 34, VelvetArt.Gold);
        canvas.Box(board.Inset(10), 25, Hex("6A35B0"), Ink);
        foreach (var x in (float[])[-134, 134]) canvas.Disc(x, 0, 8, VelvetArt.Gold);
    }
}

/// <summary>The great curtain, as high as the window.</summary>
public sealed class TheatreCurtain : Painted
{
    /// <summary>Up or down.</summary>
    public const float Seconds = 0.45f;

    /// <summary>When it is down its fringe hangs below the window, or the banner would show between the strands.</summary>
    const float BelowWindow = VelvetArt.FringeLength + 36;

    public TheatreCurtain() => Stretch = true;

    /// <summary>From 0, out of sight, to 1, down.</summary>
    public float Fallen
    {
        set
        {
            // At 0 the curtain is raised by the window's height plus the overhang, which brings
            // the fringe's lower end exactly to the window's top; raising it by the height alone
            // would leave the fringe in sight. At 1 the offset is 0, and at 0.5 it is half.
            Y = (1 - Ease.InOutSine.At(value)) * (Stage.Current.Root.Height + BelowWindow);
            Active = value > 0;
        }
    }

    protected override object LookKey => nameof(TheatreCurtain);

    /// <summary>
    /// Longer than the part itself at the foot only, by the same BelowWindow that Fallen adds to
    /// the way up.
    /// </summary>
    protected override SKRect PaintArea => new(-Width / 2, -Height / 2, Width / 2, Height / 2 + BelowWindow);

    protected override void Paint(SKCanvas canvas) => canvas.Curtain(PaintArea);
}

/// <summary>Printed paper in a spot's colours: rays around the middle, a stitched edge.</summary>
public sealed class Playbill(Skin skin, float radius) : KitPart
{
    protected override object LookKey => (skin, radius);

    protected override void Paint(SKCanvas canvas)
    {
        canvas.BoxShadow(Box, radius, 8, 8);
        canvas.Box(Box, radius, VelvetArt.Gold);
        // The gold rim shrinks with low bills: a height of 180 gives 10, and from 252 on it stays
        // at 14.
        var paper = Box.Inset(Math.Min(14, Height / 18));
        canvas.Box(paper, radius * 0.7f, skin.Top.Mix(skin.Bottom, 0.5f), skin.Lip);
        // Half the diagonal of a box is at most about 0.71 of its longer side, so 0.8 takes the
        // rays into the corners. The clip keeps them on the paper and ends before the stitching.
        using (canvas.Inside(paper, radius * 0.7f)) canvas.Rays(0, 0, Math.Max(Width, Height) * 0.8f, 20, White.WithAlpha(70));
        canvas.DashedBox(paper.Inset(Math.Min(16, Height / 16)), radius * 0.5f, 3, GoldThread);
    }
}
