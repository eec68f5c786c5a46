using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>How a candy button looks just now.</summary>
public enum ButtonLook { Normal, Pressed, Disabled, Cooling }

/// <summary>The candy button: shadow, rim, lip, face, gloss.</summary>
static class ButtonArt
{
    /// <summary>Draws a button and returns its face, on which pictures and symbols are placed.</summary>
    public static SKRect Button(
        this SKCanvas canvas, SKRect box, Skin skin, ButtonLook look = ButtonLook.Normal, float radius = 0, bool shadow = true)
    {
        if (look == ButtonLook.Disabled) skin = Skin.Grey;
        var pressed = look == ButtonLook.Pressed;
        var thickness = Thickness(box.Height);
        if (radius == 0) radius = Radius(box.Height);
        if (pressed) box.Top += 8 * thickness;
        if (shadow) canvas.BoxShadow(box, radius, (pressed ? 4 : 9) * thickness, 8 * thickness, 120);

        var rim = 7 * thickness;
        canvas.Box(box, radius, skin.Rim);
        canvas.Box(box.Inset(rim), radius - rim, skin.Lip);

        var face = Face(box, pressed);
        canvas.Box(face, radius - rim, skin.Top, skin.Top.Mix(skin.Bottom, 0.55f), skin.Bottom);
        Gloss(canvas, face, radius - rim, thickness);
        if (look == ButtonLook.Cooling) canvas.Box(box, radius, Ink.WithAlpha(120));
        return face;
    }

    /// <summary>The part of a button on which text and pictures are centred.</summary>
    public static SKRect Face(SKRect box, bool pressed = false)
    {
        var thickness = Thickness(box.Height);
        var face = box.Inset(7 * thickness);
        face.Bottom -= (pressed ? 5 : 15) * thickness;
        return face;
    }

    public static float Radius(float height) => MathF.Min(height * 0.36f, 54);

    static float Thickness(float height) => Math.Clamp(height / 150, 0.35f, 1.3f);

    static void Gloss(SKCanvas canvas, SKRect face, float radius, float thickness)
    {
        using var clip = canvas.Inside(face, radius);
        var upperHalf = new SKRect(
            face.Left + 8 * thickness, face.Top + 6 * thickness,
            face.Right - 8 * thickness, face.Top + face.Height * 0.46f);
        canvas.Box(upperHalf, MathF.Min(upperHalf.Height / 2, radius - 4 * thickness), White.WithAlpha(120), White.WithAlpha(28));

        // a white edge along the top only: the box goes on far below the clip
        var topEdge = new SKRect(face.Left - 2, face.Top + 2.2f * thickness, face.Right + 2, face.Bottom + 40);
        canvas.BoxLine(topEdge, radius, 5 * thickness, White.WithAlpha(150));

        using var glint = canvas.At(face.Left + radius * 0.62f + 3, face.Top + 13 * thickness + 3, turn: -18);
        canvas.Oval(0, 0, 11 * thickness, 5.5f * thickness, White.WithAlpha(230));
    }
}
