using Velmora.Game.Merge;
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>A mountain hut that is nearly all roof, 320 wide and as high: no snow stays on it for long.</summary>
static class SteepRoofHutArt
{
    static readonly SKColor Timber = Hex("F0A860"), Beam = Hex("A85A48"), Cream = Hex("FFF3E0");

    /// <summary>(x, y) is the middle of its foot.</summary>
    public static void SteepRoofHut(this SKCanvas canvas, float x, float y, SKColor roof, SKColor door, bool isOpen)
    {
        using var place = canvas.At(x, y);
        canvas.Oval(24, 2, 172, 16, Hex("3A3CA0", 110), blur: 8);
        Roof(canvas, roof);
        Gable(canvas, door, isOpen);
        foreach (var (width, color) in ((float, SKColor)[])[(22, roof.Mix(Shadow, 0.35f)), (14, roof.Lighter(0.15f))])
            canvas.Curve("M-148 0L-34-300L84 0", width, color);
        canvas.Outline("M-72-224Q-52-312-30-318L74-300Q84-290 78-280L-22-292Q-30-294-38-280L-56-230Q-66-212-72-224Z", Colors("FFFFFF DCECFF"));
        Deck(canvas);
    }

    static void Roof(SKCanvas canvas, SKColor color)
    {
        canvas.Box(new(58, -336, 94, -200), 4, Hex("C86A5E"), Hex("8A4668")); // chimney
        for (var row = 0; row < 7; row++)
        {
            canvas.Straight(60, -318 + row * 12, 92, -318 + row * 12, 2, Hex("F4B8A4", 170));
            foreach (var joint in (int[])[68, 86]) canvas.Straight(joint + row % 2 * 8 - 4, -318 + row * 12, joint + row % 2 * 8 - 4, -307 + row * 12, 2, Hex("F4B8A4", 130));
        }
        canvas.Box(new(53, -346, 99, -330), 7, Colors("FFFFFF CFE2FF"));
        using var slope = Svg("M-34-300L72-284L176-6L84 0Z");
        canvas.RoundedShape(slope, 8, color, color.Mix(Shadow, 0.3f));
        using (canvas.Inside(slope))
            for (var row = 0; row < 12; row++) canvas.Straight(-30, -270 + row * 25, 190, -258 + row * 25, 3, color.Mix(Shadow, 0.5f).WithAlpha(90));
        using var snow = Svg("M-36-304L74-288L120-164Q112-140 100-158Q92-128 78-150Q66-116 52-146Q42-128 30-150L18-164Z");
        canvas.RoundedShape(snow, 8, Colors("FFFFFF E2F0FF A8C8F8"));
    }

    static void Gable(SKCanvas canvas, SKColor door, bool isOpen)
    {
        using var gable = Svg("M-148 0L-34-300L84 0Z");
        canvas.Shape(gable, Timber.Lighter(0.25f), Timber, Timber.Mix(Beam, 0.35f));
        using var inside = canvas.Inside(gable);
        for (var x = -140; x < 84; x += 19) canvas.Straight(x, -300, x, 0, 2.5f, Beam.WithAlpha(110));
        canvas.Curve("M-148 0L-34-300L84 0", 50, Hex("7A2C5A", 60)); // the roof's shade
        Panes(canvas, isOpen);
        canvas.Box(new(-140, -126, 80, -116), 3, Cream, Timber);
        for (var x = -92; x < 30; x += 13) canvas.Box(Around(x, -138, 6, 26), 3, Cream, Timber);
        canvas.Box(new(-100, -156, 34, -147), 4, Cream, Timber.Lighter(0.3f));
        canvas.Box(new(-64, -92, -6, 6), 24, Cream, Timber.Lighter(0.4f));
        canvas.Box(new(-57, -85, -13, 6), 19, door.Lighter(0.25f), door.Mix(Shadow, 0.2f));
        canvas.Disc(-22, -36, 4, GoldThread);
        if (isOpen) canvas.Thing("red-heart", -35, -58, 24);
        foreach (var x in (int[])[-94, 28]) canvas.CottageWindow(x, -48, 34, 40, isOpen, Cream);
    }

    /// <summary>The window under the roof, with a warm room behind it.</summary>
    static void Panes(SKCanvas canvas, bool isLit)
    {
        using var glass = Svg("M-34-258L6-160H-74Z");
        if (isLit) canvas.Glow(-34, -190, 90, Hex("FFD070", 170));
        canvas.RoundedShape(glass, 16, Cream);
        canvas.RoundedShape(glass, 2, isLit ? WindowArt.Lit : WindowArt.Dark);
        canvas.Straight(-34, -258, -34, -160, 4, Cream);
        canvas.Straight(-60, -194, -8, -194, 4, Cream);
    }

    static void Deck(SKCanvas canvas)
    {
        canvas.Box(new(-168, -4, 104, 18), 5, Hex("FFD09A"), Hex("B4705C"));
        for (var x = -146; x < 100; x += 24) canvas.Straight(x, -2, x - 4, 16, 2.4f, Beam.WithAlpha(120));
        foreach (var (x, width) in ((int, int)[])[(-154, 70), (98, 90), (160, 70)]) canvas.SnowHeap(x, 20, width, width * 0.3f);
    }
}
