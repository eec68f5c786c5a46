using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The velvet of a frame, lighter at the top. The level's difficulty chooses it.</summary>
public sealed record Velvet(SKColor Top, SKColor Bottom, Skin Ribbon)
{
    public static readonly Velvet Normal = new(Hex("6FC0FF"), Hex("2462C4"), Skin.Blue);
    public static readonly Velvet Hard = new(Hex("A25BEA"), Hex("54279C"), Skin.Violet);
    public static readonly Velvet SuperHard = new(Hex("FF7F86"), Hex("A81C50"), Skin.Red);

    /// <summary>As levels of that hardness wear it.</summary>
    public static Velvet Of(int hardness) =>
        hardness switch { LevelHardness.Hard => Hard, LevelHardness.SuperHard => SuperHard, _ => Normal };
}

/// <summary>Velvet frames with gold stitches, and the paper inside.</summary>
static class PanelArt
{
    const float FrameWidth = 32;

    /// <summary>A popup's body. Its content stays inside the frame width.</summary>
    public static void Panel(this SKCanvas canvas, SKRect box, Velvet velvet, float radius = 72)
    {
        canvas.BoxShadow(box, radius, 26, 30, 150);
        var baseBox = box;
        baseBox.Bottom += 12;
        canvas.Box(baseBox, radius, velvet.Bottom.Darker(0.38f));
        Frame(canvas, box, velvet, radius);

        var paper = box.Inset(FrameWidth);
        canvas.Box(paper.Inset(-1).Moved(0, -3), radius - 31, velvet.Bottom.Darker(0.25f));
        canvas.Box(paper, radius - FrameWidth, Colors("FFFCF2 FFF1D6 FBDDB2"));
        canvas.BoxLine(paper.Inset(3), radius - FrameWidth - 3, 5, White);
    }

    /// <summary>Velvet without paper, for short titles and cards.</summary>
    public static void Plaque(this SKCanvas canvas, SKRect box, float radius)
    {
        canvas.BoxShadow(box, radius, 12, 12, 120);
        canvas.Box(box.Moved(0, 8), radius, Hex("2E1260"));
        Frame(canvas, box, Velvet.Hard, radius);
    }

    /// <summary>A sunk area on the paper.</summary>
    public static void Well(this SKCanvas canvas, SKRect box, float radius)
    {
        var floor = Hex("F0CE98");
        canvas.Box(box.Moved(0, 4), radius, White.WithAlpha(170));
        canvas.Box(box, radius, floor.Darker(0.22f));
        box.Top += 6;
        canvas.Box(box, radius - 1, floor.Darker(0.07f), floor);
    }

    /// <summary>A light card on paper.</summary>
    public static void Card(this SKCanvas canvas, SKRect box, float radius, Skin skin, bool isLit)
    {
        if (isLit) canvas.BoxGlow(box.Inset(-6), radius + 4, 14, Hex("FFE45C", 210));
        canvas.BoxShadow(box, radius, 7, 7, 70);
        canvas.Box(box, radius, isLit ? skin.Rim : skin.Rim.Mix(Hex("C9A070"), 0.55f));
        canvas.Box(box.Inset(6), radius - 5, White, skin.Top.Lighter(0.45f));
        canvas.BoxLine(box.Inset(9), radius - 8, 3, White.WithAlpha(200));
    }

    /// <summary>The stitches that mark the game's velvet and ribbons.</summary>
    public static void Stitches(this SKCanvas canvas, SKRect box, float radius, SKColor color) =>
        canvas.DashedBox(box, radius, 4, color);

    static void Frame(SKCanvas canvas, SKRect box, Velvet velvet, float radius)
    {
        canvas.Box(box, radius, velvet.Top, velvet.Bottom);
        canvas.BoxLine(box.Inset(5), radius - 5, 4, White.WithAlpha(90));
        canvas.Stitches(box.Inset(17), radius - 17, GoldThread);
    }
}
