using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>
/// A tile: shadow, side, face, light, picture. (x, y) is the middle of its cell.
/// Each kind is drawn twice: free, and covered by another.
/// </summary>
static class TileArt
{
    public const float CellWidth = 134, CellHeight = 136;

    /// <summary>How much higher each layer of the board is drawn than the one below.</summary>
    public const float LayerRise = 3;

    const float Radius = 27;
    static readonly SKRect Body = new(-65, -66, 65, 67);
    static readonly SKRect Face = new(-62.8f, -63.8f, 62.8f, 51.8f);
    static readonly SKRect PictureBox = new(-51, -58, 51, 44);

    public static void DrawTile(
        this SKCanvas canvas, string picture, float x, float y, TileSkin? skin = null,
        float scale = 1, float turn = 0, bool covered = false)
    {
        skin ??= TileSkin.Orchard;
        canvas.DrawBlankTile(x, y, skin.Face, skin.Side, _ => Picture(canvas, picture), scale, turn, covered);
    }

    /// <summary>A tile whose face is drawn by the caller, around (0, 0).</summary>
    public static void DrawBlankTile(
        this SKCanvas canvas, float x, float y, SKColor face, SKColor side, Action<SKCanvas> drawFace,
        float scale = 1, float turn = 0, bool covered = false)
    {
        using var place = canvas.At(x, y, turn, scale);
        SoftShadow(canvas, covered);
        using var cover = new SKPaint { ColorFilter = covered ? ColorChange.Mute(0.78f, 0.54f, 0.50f, 0.70f) : null };
        canvas.SaveLayer(Body.Inset(-4), cover);
        Sides(canvas, side, covered);
        Front(canvas, face, side);
        Light(canvas, face, side);
        drawFace(canvas);
        canvas.Restore();
    }

    /// <summary>In a high pile the shadows of the covered tiles add up: only the topmost throws a dark one.</summary>
    static void SoftShadow(SKCanvas canvas, bool covered) =>
        canvas.BoxGlow(new(-61, -56, 63, 77), Radius, 7, Ink.WithAlpha(covered ? (byte)14 : (byte)150));

    /// <summary>Covered, it is lighter and its rim finer: in a high pile only lower edges show, and each is to be seen.</summary>
    static void Sides(SKCanvas canvas, SKColor side, bool covered)
    {
        if (covered) side = side.Lighter(0.7f);
        canvas.Box(Body, Radius, side.Mix(Ink, 0.55f));
        using var paint = Strokes.Fill(Face.Bottom - 17, Body.Bottom, side.Lighter(0.25f), side); // only its lower edge shows
        canvas.DrawRoundRect(Body.Inset(covered ? 1.3f : 2.2f), Radius - 2, Radius - 2, paint);
    }

    static void Front(SKCanvas canvas, SKColor face, SKColor side) =>
        canvas.Box(Face, Radius - 2, face.Lighter(0.85f), face, face.Mix(side, 0.16f));

    static void Light(SKCanvas canvas, SKColor face, SKColor side)
    {
        canvas.BoxLine(Face.Inset(2.6f), Radius - 5, 3.4f, White.WithAlpha(240));
        canvas.BoxLine(Face.Inset(7), Radius - 9, 2, face.Mix(side, 0.42f).WithAlpha(150)); // groove
    }

    static void Picture(SKCanvas canvas, string picture)
    {
        using var shadow = new SKPaint { ImageFilter = SKImageFilter.CreateDropShadow(0, 3, 2.2f, 2.2f, Hex("7A4322", 95)) };
        canvas.ThingIn(PictureBox, picture, shadow);
    }
}
