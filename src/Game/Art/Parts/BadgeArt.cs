using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Small marks that sit on the corners of other things.</summary>
static class BadgeArt
{
    /// <summary>A coloured pill in a white ring, for a count or a short word.</summary>
    public static void BadgePill(this SKCanvas canvas, SKRect box, Skin skin)
    {
        var height = box.Height;
        canvas.BoxShadow(box, height / 2, 4, 4);
        canvas.Box(box, height / 2, White);

        var face = box.Inset(height * 0.085f);
        canvas.Box(face, height / 2, skin.Top, skin.Bottom);
        canvas.Box(new(face.Left + 6, face.Top + 3, face.Right - 6, face.MidY), height / 4, White.WithAlpha(110), White.WithAlpha(10));
    }

    /// <summary>The pill behind time that runs out.</summary>
    public static void CountdownPill(this SKCanvas canvas, SKRect box, SKColor color)
    {
        canvas.BoxShadow(box, box.Height / 2, 4, 4, 100);
        canvas.Box(box, box.Height / 2, color);
        canvas.BoxLine(box.Inset(1.5f), box.Height / 2, 3, White.WithAlpha(200));
    }

    /// <summary>Done, chosen or taken.</summary>
    public static void Tick(this SKCanvas canvas, float x, float y, float size)
    {
        canvas.Oval(x, y + size * 0.07f, size / 2, size / 2, Shadow.WithAlpha(90), blur: size * 0.05f);
        canvas.Disc(x, y, size / 2, White);
        canvas.Disc(x, y, size * 0.42f, Skin.Green.Top, Skin.Green.Bottom);
        canvas.Symbol(Symbol.Tick, x, y, size * 0.6f, Skin.Green);
    }
}
