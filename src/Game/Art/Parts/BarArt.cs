using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>Bars that show progress or what the player owns.</summary>
static class BarArt
{
    /// <summary>The dark groove with its white edge.</summary>
    public static void BarTrack(this SKCanvas canvas, SKRect box)
    {
        var radius = box.Height / 2;
        canvas.Box(box.Inset(-4), radius + 4, White.WithAlpha(210));
        canvas.Box(box, radius, Ink);
        canvas.Box(box.Inset(4), radius - 4, Colors("2C1347 5C3A86"));
    }

    /// <summary>Share runs from 0 (empty) to 1 (full).</summary>
    public static void BarFilling(this SKCanvas canvas, SKRect box, float share, Skin skin)
    {
        if (share <= 0) return;
        var filled = box.Inset(6);
        filled.Right = filled.Left + MathF.Max(filled.Height, filled.Width * MathF.Min(share, 1));
        canvas.Box(filled, filled.Height / 2, skin.Top, skin.Bottom, skin.Lip);
        var gloss = new SKRect(filled.Left + 10, filled.Top + filled.Height * 0.14f, filled.Right - 10, filled.Top + filled.Height * 0.38f);
        if (gloss.Width > 0) canvas.Box(gloss, gloss.Height / 2, White.WithAlpha(130));
    }

    /// <summary>What the knob of a switch slides in.</summary>
    public static void SwitchGroove(this SKCanvas canvas, SKRect box, Skin skin)
    {
        var radius = box.Height / 2;
        canvas.Box(box, radius, skin.Rim);
        canvas.Box(box.Inset(5), radius - 5, skin.Bottom, skin.Top);
    }

    /// <summary>The plum pill behind coins, lives or stars.</summary>
    public static void ResourcePill(this SKCanvas canvas, SKRect box)
    {
        var radius = box.Height / 2;
        canvas.BoxShadow(box, radius, 6, 6);
        canvas.Box(box, radius, GoldThread);
        canvas.Box(box.Inset(3), radius - 2, Hex("8A5310"));
        canvas.Box(box.Inset(5), radius - 4, Colors("3A1B66 6A3FA6"));
        canvas.Box(new(box.Left + 30, box.Top + 9, box.Right - 20, box.Top + 30), 12, White.WithAlpha(36));
    }
}
