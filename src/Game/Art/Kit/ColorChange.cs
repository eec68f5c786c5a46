namespace Velmora.Game.Art;

/// <summary>Colour filters: one picture serves as many.</summary>
static class ColorChange
{
    static readonly Dictionary<string, SKColorFilter> Tints = new()
    {
        ["pink"] = Matrix(0, 1.35f, 0, 0.10f, 0, 0.78f, 0, 0.04f, 0, 1, 0.2f, 0.04f),
        ["autumn"] = Matrix(0, 1.38f, 0, 0.06f, 0.1f, 0.66f, 0, 0, 0, 0.2f, 0, 0),
        ["snow"] = Matrix(0.5f, 0.55f, 0, 0.22f, 0.3f, 0.75f, 0, 0.22f, 0.2f, 0.65f, 0.2f, 0.34f),
        ["evening"] = Mute(0.86f, red: 0.78f, green: 0.68f, blue: 0.95f),
        ["night"] = Mute(0.8f, red: 0.43f, green: 0.59f, blue: 0.84f),
    };

    /// <summary>Separates "tree@pink@night" into the picture's name and its tints, put together.</summary>
    public static (string Name, SKColorFilter? Tint) Split(string picture)
    {
        var parts = picture.Split('@');
        SKColorFilter? tint = null;
        foreach (var name in parts.Skip(1)) tint = tint == null ? Tints[name] : SKColorFilter.CreateCompose(Tints[name], tint);
        return (parts[0], tint);
    }

    /// <summary>Saturation 0 is grey, 1 unchanged; then each colour is multiplied.</summary>
    public static SKColorFilter Mute(float saturation, float red = 1, float green = 1, float blue = 1)
    {
        // how much each colour counts for the eye's sense of brightness
        float r = 0.299f * (1 - saturation), g = 0.587f * (1 - saturation), b = 0.114f * (1 - saturation);
        return Matrix(
            (r + saturation) * red, g * red, b * red, 0,
            r * green, (g + saturation) * green, b * green, 0,
            r * blue, g * blue, (b + saturation) * blue, 0);
    }

    /// <summary>Three rows (new red, green, blue) of shares of the old red, green, blue, and a constant.</summary>
    static SKColorFilter Matrix(params float[] m) => SKColorFilter.CreateColorMatrix(
    [
        m[0], m[1], m[2], 0, m[3],
        m[4], m[5], m[6], 0, m[7],
        m[8], m[9], m[10], 0, m[11],
        0, 0, 0, 1, 0,
    ]);
}
