namespace Velmora.Engine;

public static class ColorFilters
{
    /// <summary>0 is grey, 1 unchanged.</summary>
    public static SKColorFilter Saturation(float saturation)
    {
        // how much each colour counts for the eye's sense of brightness
        float r = 0.299f * (1 - saturation), g = 0.587f * (1 - saturation), b = 0.114f * (1 - saturation);
        return SKColorFilter.CreateColorMatrix(
        [
            r + saturation, g, b, 0, 0,
            r, g + saturation, b, 0, 0,
            r, g, b + saturation, 0, 0,
            0, 0, 0, 1, 0,
        ]);
    }
}
