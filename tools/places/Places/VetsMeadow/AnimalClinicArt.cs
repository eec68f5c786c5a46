/*
 * Paints the animal hospital around a point on the ground, with heights as negative y. Inside
 * Sunlit the parts go from back to front: chimney, long side with the roof, gable, doors, windows
 * and sign. After that come either roses or boards and ivy, still in the same shifted place. One
 * flag, isClosed, goes down to the parts and swaps their colours, tilts and damage, so both states
 * share one geometry.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A white barn that has become a hospital for animals, 460 wide and 480 high. It has a door for each size of patient.</summary>
static class AnimalClinicArt
{
    static readonly SKColor Mint = Hex("35C2B4"), Berry = Hex("F0445E"), Leaf = Hex("58B858");
    static readonly SKColor[] Boards = Colors("FFFFFF FFF7EA F6DCD6"), Trim = Colors("FFFFFF E6D2DC");

    public static void AnimalClinic(this SKCanvas canvas, float x, float y, bool isClosed)
    {
        canvas.GroundShadow(x, y, 225);
        using var place = canvas.At(x, y);
        canvas.Sunlit(new(-230, -480, 380, 160), isClosed, () =>
        {
            // The chimney goes before the roof, which then covers its foot.
            Thermometer(canvas, isClosed);
            LongSide(canvas, isClosed);
            Gable(canvas);
            // Left edge, width and height of each door. They cover -184 to -152, -136 to -74 and
            // -56 to 48, so they don't touch, and each stands on y = 0.
            foreach (var (left, width, height) in new[] { (-184f, 32f, 42f), (-136, 62, 86), (-56, 104, 148) })
                Door(canvas, SKRect.Create(left, -height, width, height), isClosed);
            foreach (var windowX in new[] { -160, -105 }) canvas.GardenWindow(Around(windowX, -146, 30, 44), 8, !isClosed);
            using var sign = canvas.At(-60, -246, isClosed ? 24 : 0);
            PawSign(canvas);
        });
        if (isClosed) Neglect(canvas);
        else Roses(canvas);
    }

    /// <summary>The chimney tells how the patients are: warm, if somebody has lit the stove.</summary>
    static void Thermometer(SKCanvas canvas, bool isCold)
    {
        using var place = canvas.At(122, -380, isCold ? 14 : 6);
        canvas.Box(new(-30, -112, 30, 40), 30, Mint.Lighter(0.2f), Mint.Mix(Sunlight.Plum, 0.35f));
        canvas.Box(new(-22, -104, 22, 40), 22, White, Hex("FFEBDD"));
        canvas.Box(new(-8, -92, 8, 40), 8, Hex("D8C8DC"));
        // Both columns end at 40. The warm one reaches -76, just under the top mark at -80, and
        // the cold one -14, just under the next-to-lowest mark's gap and close to the lowest at
        // -12.
        canvas.Box(new(-8, isCold ? -14 : -76, 8, 40), 8, Berry.Lighter(0.2f), Berry);
        for (var y = -80; y < 0; y += 17) canvas.Straight(11, y, 20, y, 4, Sunlight.Plum.WithAlpha(170));
    }

    static void LongSide(SKCanvas canvas, bool isClosed)
    {
        canvas.Box(new(60, -180, 206, 2), 3, Colors("FFE9C8 FFD3B0 F2B4A4"));
        foreach (var x in new[] { 108, 168 }) canvas.GardenWindow(Around(x, -92, 34, 56), 8, !isClosed);
        canvas.Climber("M78-46H200", 10, Leaf, Colors("FF6F7E FFFFFF FFD65A"));
        // The roof has two slopes. The flat one reaches down to -314 and the steep one up to -318,
        // and the flat one is painted later, so its edge covers the seam.
        using var steep = Svg("M10-318H196L224-166H66Z");
        using var flat = Svg("M-60-400H172L198-314H30Z");
        // The shadow under the eaves begins above the roof's lower edge at -166. It has to come
        // before the shingles, which hide its hard top.
        canvas.Box(new(60, -172, 206, -126), 0, Sunlight.Plum.WithAlpha(130), Sunlight.Plum.Clear());
        canvas.Shingles(steep, 25, Mint.Mix(Sunlight.Plum, 0.1f));
        // Three strokes, each thinner and a little higher than the last, make the rim look round
        // and lit from above. The eaves of the gable are built the same way.
        foreach (var (y, width, color) in new[] { (-161, 15, Mint.Mix(Sunlight.Plum, 0.4f)), (-163, 10, Mint.Lighter(0.1f)), (-166, 3, Mint.Lighter(0.6f)) })
            canvas.Straight(70, y, 222, y, width, color);
        canvas.Shingles(flat, 25, Mint.Lighter(0.14f));
        // Hole and plasters share one spot on the roof, so the flag shows either the damage or its
        // cure.
        if (isClosed) canvas.Oval(132, -246, 40, 27, Hex("3A2048")); // a hole
        else foreach (var turn in new[] { 38, -34 }) Plaster(canvas, 134, -246, turn);
    }

    /// <summary>A roof is treated like everybody else.</summary>
    static void Plaster(SKCanvas canvas, float x, float y, float turn)
    {
        using var place = canvas.At(x, y, turn);
        canvas.Box(Around(4, 7, 150, 46), 23, Sunlight.Plum.WithAlpha(110));
        canvas.Box(Around(0, 0, 150, 46), 23, Colors("FFE0C0 FFC4A0 E89C88"));
        canvas.Box(Around(0, 0, 48, 38), 6, Colors("FFF4E4 FFDCC4"));
        // The three dots are mirrored by side, which gives six, all between the pad, which ends at
        // 24, and the end of the strip at 75.
        foreach (var side in new[] { -1, 1 })
            foreach (var (across, up) in new[] { (38, -9), (38, 9), (54, 0) }) canvas.Disc(side * across, up, 3, Hex("C87C74"));
    }

    static void Gable(SKCanvas canvas)
    {
        using var front = Svg("M-200 2V-170L-166-304L-60-392L46-304L80-170V2Z");
        canvas.Shape(front, Boards);
        // The lines between the boards all run the full width, and the clip cuts them to the
        // slopes of the gable.
        using (canvas.Inside(front))
            for (var y = -380; y < 0; y += 20) canvas.Straight(-200, y, 80, y, 2, Sunlight.Plum.WithAlpha(34));
        using var eaves = Svg("M-214-160L-174-308L-60-402L54-308L94-160");
        using (canvas.At(3, 12)) canvas.ShapeLine(eaves, 20, Sunlight.Plum.WithAlpha(80), blur: 6);
        canvas.ShapeLine(eaves, 28, Mint.Mix(Sunlight.Plum, 0.4f));
        using (canvas.At(-1, -4)) canvas.ShapeLine(eaves, 19, Mint.Lighter(0.1f));
        using (canvas.At(-3, -8)) canvas.ShapeLine(eaves, 5, Mint.Lighter(0.6f));
    }

    static void Door(SKCanvas canvas, SKRect box, bool isClosed)
    {
        // A radius of nearly half the width turns the top into an arch: 50 for the door that is
        // 104 wide.
        var round = box.Width * 0.48f;
        var paint = isClosed ? Colors("8A5A72 5E3A5C") : [Berry.Lighter(0.35f), Berry, Berry.Mix(Sunlight.Plum, 0.3f)];
        // The boxes below reach far under the ground, and this clip cuts them at 2. That hides
        // their rounded lower corners: on the largest door they begin at 60 - 50 = 10. With a much
        // smaller Bottom they would show, and the door would stand on a curve.
        using (canvas.Inside(box.Inset(-9) with { Bottom = 2 }))
        {
            canvas.Box(box.Inset(-7) with { Bottom = 90 }, round + 7, Trim[0], Trim[1]);
            canvas.Box(box with { Bottom = 60 }, round, paint);
            canvas.Straight(box.MidX, box.Top + 6, box.MidX, 0, 2, Sunlight.Plum.WithAlpha(70));
        }
        // Only the door that is 104 wide passes this test. Surgery paints its own doorstep, so the
        // return skips the knob and the step below.
        if (!isClosed && box.Width > 100)
        {
            Surgery(canvas, box, round);
            return;
        }
        canvas.Disc(box.Right - box.Width * 0.2f, box.MidY + 4, 2 + box.Width * 0.04f, Colors("FFF3A0 E09A2C"));
        canvas.Box(new(box.Left - 12, -3, box.Right + 12, 9), 5, Trim);
    }

    /// <summary>The largest door stands open: the next, please.</summary>
    static void Surgery(SKCanvas canvas, SKRect box, float round)
    {
        // Two clips work together: the second gives the arch, and the first cuts its rounded lower
        // end off at the ground.
        using (canvas.Inside(box with { Bottom = 2 }))
        using (canvas.Inside(box with { Bottom = 60 }, round))
        {
            canvas.Box(box with { Bottom = 2 }, 0, Colors("FFD27A FFE9A4 FFC264"));
            using var floor = Svg($"M{box.Left} 2L{box.Left + 24} -30H{box.Right - 24}L{box.Right} 2Z");
            canvas.Shape(floor, Colors("E88A4C FFB45C"));
            canvas.Glow(box.MidX, box.Top + 52, 74, Hex("FFFFF0"), Hex("FFF4B8", 170), Hex("FFE08C", 0));
            canvas.Straight(box.MidX, box.Top, box.MidX, box.Top + 32, 3, Hex("8A4A5C"));
            using var shade = Svg($"M{box.MidX - 7} {box.Top + 30}H{box.MidX + 7}L{box.MidX + 21} {box.Top + 50}H{box.MidX - 21}Z");
            canvas.RoundedShape(shade, 4, Mint.Lighter(0.3f), Mint.Mix(Sunlight.Plum, 0.2f));
            // Each leaf is 152 high at its hinge and 112 at its free edge, so it seems to swing
            // away into the room. For the left one the hinge is at -56 and the edge at -35.
            foreach (var (hinge, edge) in new[] { (box.Left, box.Left + 21), (box.Right, box.Right - 21) })
            {
                using var leaf = Svg($"M{hinge} {box.Top}L{edge} {box.Top + 12}V-24L{hinge} 4Z");
                canvas.Shape(leaf, [Berry.Lighter(0.2f), Berry, Berry.Mix(Sunlight.Plum, 0.35f)]);
                canvas.Straight(edge, box.Top + 12, edge, -24, 3, Hex("FFD0A0"));
            }
        }
        canvas.Box(new(box.Left - 12, -3, box.Right + 12, 9), 5, Trim);
    }

    /// <summary>Its pad is a heart.</summary>
    static void PawSign(SKCanvas canvas)
    {
        using var heart = Svg("M0 56C-84 6-50-44 0-16C50-44 84 6 0 56Z");
        (int X, int Y, int Turn)[] toes = [(-62, -26, -28), (-25, -62, -9), (25, -62, 9), (62, -26, 28)];
        // Three whole paws lie over each other: a shadow 9 lower, a pale rim, and the red paw.
        // Each layer is finished before the next, so no toe's rim can fall on the red of the pad.
        foreach (var (down, grow, colors) in new[] { (9f, 12f, new[] { Sunlight.Plum.WithAlpha(100) }), (0, 12, [White, Hex("FFE4D0")]), (0, 0, [Berry.Lighter(0.3f), Berry]) })
        {
            using var layer = canvas.At(0, down);
            if (grow > 0)
            {
                // A stroke lies half outside its path, so a width of 24 adds 12 all round. The
                // toes grow by 24 in width and height, which is also 12 on each side. The oval
                // fills the gap between the heart's notch and the toes.
                canvas.ShapeLine(heart, grow * 2, colors[^1]);
                canvas.Oval(0, -30, 34, 22, colors[^1]);
            }
            canvas.RoundedShape(heart, 4, colors);
            foreach (var (x, y, turn) in toes)
                using (canvas.At(x, y, turn)) canvas.Box(Around(0, 0, 32 + grow * 2, 44 + grow * 2), 16 + grow, colors);
        }
    }

    static void Roses(SKCanvas canvas)
    {
        canvas.FlowerBed(new(78, 8), new(214, 8), 46, Leaf, Colors("FF5A62 FFFFFF FFD65A"));
        canvas.Climber("M-200 6Q-222-80-196-140Q-196-220-172-280Q-140-330-100-356", 15, Leaf, Colors("FF8FA8 FFFFFF FF6F7E"));
        canvas.Climber("M-182-110H-82", 9, Leaf, Colors("FF6F7E FFD65A"));
    }

    static void Neglect(SKCanvas canvas)
    {
        // The planks are centred on -4, the middle of the largest door (-56 to 48). At 140 wide
        // they overlap its frame on both sides.
        foreach (var (y, turn) in new[] { (-96, -14), (-50, 12) })
        {
            using var plank = canvas.At(-4, y, turn);
            canvas.Box(Around(0, 0, 140, 20), 4, Colors("C79A78 8A6070"));
        }
        canvas.Climber("M196 4Q226-80 190-160Q120-190 150-290", 20, LeafageArt.Ivy);
        canvas.Climber("M-190 4Q-220-110-180-190Q-190-250-150-300", 17, LeafageArt.Ivy);
    }
}
