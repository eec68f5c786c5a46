/*
 * Holds the shared colours and derives others from them; darkening and lightening both go through
 * Mix, which works on each channel alone.
 */
namespace Velmora.Game.Art;

/// <summary>Colours used everywhere, and what mixes new ones from them.</summary>
public static class Palette
{
    public static readonly SKColor White = SKColors.White;
    public static readonly SKColor Ink = Hex("3B1C5A");
    public static readonly SKColor Shadow = Hex("2A1040");
    public static readonly SKColor DeepNight = Hex("1B0B3C");
    public static readonly SKColor GoldThread = Hex("FFD77A");
    public static readonly SKColor ReadingText = Hex("5A2F1A");
    public static readonly SKColor Bronze = Hex("A8672C");
    public static readonly SKColor LampLight = Hex("FFF0A0");
    public static readonly SKColor Urgent = Hex("E8366A");

    /// <summary>
    /// The alpha argument replaces any alpha in the text. Text that can't be parsed throws, and in
    /// a static field that makes the whole class unusable.
    /// </summary>
    public static SKColor Hex(string rgb, byte alpha = 255) => SKColor.Parse(rgb).WithAlpha(alpha);

    /// <summary>Several colours in one string, separated by spaces.</summary>
    public static SKColor[] Colors(string rgbs) => [.. rgbs.Split(' ').Select(rgb => Hex(rgb))];

    /// <summary>A colour between two: share 0 is the first, 1 the second.</summary>
    public static SKColor Mix(this SKColor first, SKColor second, float share)
    {
        // The difference may be negative: from 200 to 100 at share 0.25 gives 175. Fractions are
        // cut off, and share must stay within 0 to 1 to fit a byte.
        byte Between(byte a, byte b) => (byte)(a + (b - a) * share);
        return new(
            Between(first.Red, second.Red),
            Between(first.Green, second.Green),
            Between(first.Blue, second.Blue),
            Between(first.Alpha, second.Alpha));
    }

    /// <summary>
    /// Black borrows the colour's alpha, so transparency stays as it was.
    /// </summary>
    public static SKColor Darker(this SKColor color, float share) => color.Mix(SKColors.Black.WithAlpha(color.Alpha), share);

    public static SKColor Lighter(this SKColor color, float share) => color.Mix(White.WithAlpha(color.Alpha), share);

    /// <summary>
    /// Keeps red, green and blue, so a gradient can fade out in the same hue.
    /// </summary>
    public static SKColor Clear(this SKColor color) => color.WithAlpha(0);
}
