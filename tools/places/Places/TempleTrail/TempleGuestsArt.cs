/*
 * Draws three things that can stand on temple steps: a rain jar, a stone elephant as doorman, and
 * a hibiscus. Each takes a flag for its neglected state, moves the origin to its own foot and
 * draws upwards into negative y, so callers place and scale it as a whole. The jar hands its
 * neglected state to BrokenJar, the doorman leaves early, and the hibiscus chooses other shapes
 * for the same plant. Later shapes cover earlier ones, so the order of the calls matters.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Places;

/// <summary>Who and what stands on the steps of a jungle temple. Waiting, each has still been there all the time.</summary>
static class TempleGuestsArt
{
    static readonly SKColor Plum = Hex("5A2048"), Leaf = Hex("3FA860"), Gold = Hex("FFAA28"), Glaze = Hex("1C9C98"), Red = Hex("F0384C");

    /// <summary>It rains every afternoon, so it's always full. (x, y) is the middle of its foot.</summary>
    public static void RainJar(this SKCanvas canvas, float x, float y, bool isDry)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, 0, 62);
        if (isDry)
        {
            BrokenJar(canvas);
            return;
        }
        // The handles come before belly and neck, which hide their ends.
        foreach (var side in (int[])[-1, 1])
        {
            using var handle = Svg($"M{side * 34}-152Q{side * 84}-160 {side * 62}-104");
            canvas.Rod(handle, 13, Gold.Lighter(0.1f));
        }
        canvas.Body("M-34-14Q-82-54-74-98Q-64-132-34-140H34Q64-132 74-98Q82-54 34-14Z", Glaze);
        canvas.Body("M-44 2L-36-18H36L44 2Q0 10-44 2Z", Gold, slant: 0);
        canvas.Body("M-76-92Q0-70 76-92L75-66Q0-42-75-66Z", Gold, slant: 0.3f);
        // The square lifts the outer flowers along the curve of the band: none in the middle,
        // about 12.5 units at 56.
        for (var flower = -56; flower <= 56; flower += 28) canvas.Blossom(flower, -66 - flower * flower * 0.004f, 10, Red);
        canvas.Body("M-34-136L-46-164H46L34-136Q0-128-34-136Z", Glaze.Lighter(0.1f), slant: 0);
        canvas.Oval(0, -164, 46, 11, Hex("7CE0D0"));
        canvas.Oval(0, -164, 38, 8, Hex("C8FAFF"));
        foreach (var (drop, fall) in new[] { (-30, -202), (-12, -184), (4, -206), (20, -188), (34, -204) }) // a small cloud of its own
            canvas.Soft($"M{drop} {fall - 12}Q{drop + 9} {fall + 3} {drop} {fall + 6}Q{drop - 9} {fall + 3} {drop} {fall - 12}Z", Hex("58C8F4"), 2);
        // The cloud comes last.
        foreach (var (across, up, size) in new[] { (-38, -232, 21), (36, -232, 22), (-14, -248, 27), (16, -244, 25), (0, -230, 24) })
            canvas.SoftOval(across, up, size, size * 0.86f, Hex("F4FAFF"), 7);
    }

    /// <summary>Without glaze, neck and rain; only a seedling makes do with it.</summary>
    static void BrokenJar(SKCanvas canvas)
    {
        SKColor clay = Hex("C48A6C"), old = Hex("D8B078");
        // The far wall, the earth and the seedling are drawn before the near wall, so that the
        // plant seems to grow inside the jar.
        canvas.Body("M-76-88L-66-124L-36-130L-18-116L16-120L32-106L62-110L76-84Q0-30-76-88Z", clay.Mix(Plum, 0.5f));
        canvas.Body("M-72-82Q-40-102 4-102T74-80Q0-20-72-82Z", Plum.Mix(clay, 0.2f)); // earth
        canvas.Thing("seedling", 4, -122, 74);
        using var belly = Svg("M-34-14Q-82-54-77-98L-54-92L-40-76L-10-72L8-58L30-66L44-84L77-90Q80-52 34-14Z");
        canvas.Soft(belly, clay, 10);
        // Band and crack run past the broken edge; the clip cuts them off at the shard's outline.
        using (canvas.Inside(belly))
        {
            canvas.Body("M-80-62Q0-36 80-62V-42Q0-14-80-42Z", old, slant: 0.3f);
            using var crack = Svg("M8-60L2-46L14-36L4-22L10-10");
            canvas.ShapeLine(crack, 4, Plum.WithAlpha(190));
        }
        // The same foot as on the whole jar, so both stand alike.
        canvas.Body("M-44 2L-36-18H36L44 2Q0 10-44 2Z", old, slant: 0);
        using (canvas.At(54, 4, 12)) canvas.Soft("M-18 0L-12-24L4-30L20-12L16 2Z", clay.Lighter(0.1f), 5); // what broke off
        using (canvas.At(-58, 6, -8)) canvas.Soft("M-14 0L-8-16L8-20L16 0Z", Glaze.Mix(clay, 0.3f), 4);
    }

    /// <summary>He lets everybody in. Without anybody to greet, he has dozed off under a nest.</summary>
    public static void StoneDoorman(this SKCanvas canvas, float x, float y, bool isDozing)
    {
        SKColor stone = Hex("B8A0B4"), ink = Hex("4A2858");
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, 22, 78);
        canvas.Body("M-74-6Q-74-12-68-12H68Q74-12 74-6V22H-74Z", Hex("EDA27E"), slant: 0.4f);
        // The ears go first, so that the head covers where they join it.
        foreach (var side in (int[])[-1, 1])
            canvas.Body($"M{side * 50}-108Q{side * 72}-112 {side * 70}-76V-50Q{side * 66}-34 {side * 50}-44Z", stone.Mix(Plum, 0.1f));
        canvas.Body("M-52 0Q-62-4-60-20L-54-120Q-52-156 0-156T54-120L60-20Q62-4 52 0Z", stone);
        canvas.Body("M-50-112Q-48-126 0-124T50-112Q52-98 40-98Q0-106-40-98Q-52-98-50-112Z", stone.Lighter(0.25f));
        canvas.Body("M-13-104Q0-110 13-104L22-54Q22-44 0-42Q-22-44-22-54Z", stone.Lighter(0.2f));
        foreach (var eye in (int[])[-31, 31])
        {
            // A dozing eye is the same oval, only 3 high instead of 10, and without its highlight.
            canvas.Oval(eye, -88, 12, isDozing ? 3 : 10, ink);
            if (!isDozing) canvas.Disc(eye - 3, -92, 3.5f, White);
        }
        // The middle point of the curve makes the mouth: slightly above the ends when dozing, far
        // below them for a smile.
        using var mouth = Svg(isDozing ? "M-24-22Q0-28 24-22" : "M-28-30Q0-4 28-30");
        canvas.ShapeLine(mouth, 7, ink);
        // The nest takes the place of the cap, so this branch has to leave before the cap is
        // drawn.
        if (isDozing)
        {
            canvas.Thing("nest-with-eggs", 0, -166, 70);
            canvas.Climber("M58 0Q30-40 56-80T20-136", 14, LeafageArt.Ivy);
            return;
        }
        canvas.Body("M-46-150Q-50-196-40-198Q0-208 40-198Q50-196 46-150Q0-138-46-150Z", Red);
        canvas.Body("M-50-148Q0-134 50-148L49-164Q0-150-49-164Z", Gold, slant: 0);
        canvas.Ball(0, -178, 9, Hex("FFF4A0"), Gold);
    }

    public static void RedHibiscus(this SKCanvas canvas, float x, float y, bool isThirsty)
    {
        using var place = canvas.At(x, y);
        canvas.GroundShadow(0, 0, 56);
        foreach (var turn in (int[])[-96, 98, -62, 64, -28, 30])
            canvas.JungleLeaf(0, 0, 86, isThirsty ? turn * 1.1f : turn, MathF.CopySign(0.3f, turn), Leaf, JungleLeafCut.Banana);
        // The thirsty stalk bows over and ends at (44, -84), the other at (0, -96); the main bloom
        // of each state is placed near that end, so change them together.
        using var stalk = Svg(isThirsty ? "M0 0Q-20-110 24-116Q48-114 44-84" : "M0 0Q-6-46 0-96");
        canvas.Rod(stalk, 10, Leaf);
        if (isThirsty) RedBloom(canvas, 40, -72, 0.56f, 176);
        else foreach (var (right, down, size, turn) in ((int, int, float, int)[])[(-44, -48, 0.38f, -30), (46, -37, 0.35f, 40), (2, -103, 0.8f, 8)])
            RedBloom(canvas, right, down, size, turn);
    }

    static void RedBloom(SKCanvas canvas, float x, float y, float size, float turn)
    {
        using var place = canvas.At(x, y, turn, size);
        using var petal = Svg("M0 0Q-52-26-46-66Q-36-94-14-84Q0-98 16-84Q40-92 46-64Q50-26 0 0Z");
        for (var i = 0; i < 5; i++)
        {
            using var turned = canvas.At(0, 0, i * 72);
            // The shadow is shifted within the petal's own turned axes and falls on the petal
            // before it. This inner place ends before the petal itself is drawn.
            using (canvas.At(3, 5)) canvas.Shape(petal, Plum.WithAlpha(80));
            canvas.Shape(petal, Hex("FF7A5C"), Red, Hex("B01048"));
            canvas.Straight(0, -18, 0, -66, 2.5f, Hex("FFB098", 130));
        }
        // The dark throat hides where the five petals meet, and the stamen stands on top of it.
        canvas.Glow(0, 0, 34, Hex("8C0840", 230), Hex("8C0840", 0));
        canvas.Rod(0, 0, 24, -40, 9, Hex("FFD85C"));
        foreach (var (right, down) in ((int, int)[])[(18, -46), (30, -48), (32, -36)]) canvas.Ball(right, down, 6, Hex("FFF4A0"), Gold);
    }
}
