/*
 * Registers two round portraits for each face, alike but for the colours of the ring. Register
 * walks the table and hands every row to Draw, which stacks discs from the outside in and puts the
 * face on top. Key builds the matching names and does not check the number, so callers must pass
 * an index that the table has.
 */
using static Velmora.Game.Art.Outlines;
using static Velmora.Game.Art.Palette;

namespace Velmora.Game.Art;

/// <summary>The player's face: "HeadPortrait_3" in a white ring, "HeadPortrait_3_3" in the gold one of the chosen face.</summary>
static class PortraitPainters
{
    const float Size = 200;

    /// <summary>
    /// The row's index is the face number in the keys, so new faces belong at the end; inserting
    /// one would change the picture behind later numbers.
    /// </summary>
    static readonly (string Face, string Sky)[] Portraits =
    [
        ("bust-in-silhouette", "C9C4D2 8B8499"),
        ("fox", "C8EBFF 5FB0FF"), ("panda", "E4FFC8 7AC84E"), ("cat-face", "E0D0FF 8A5AE0"), ("rabbit-face", "FFD6EA F3579F"),
        ("unicorn", "FFF0B0 FFB224"), ("tiger-face", "C8FFF0 2FA89C"), ("koala", "FFE0C8 F08A4E"), ("frog", "FFD0D8 E8506E"),
        ("dog-face", "D0E8FF 2F8EF0"),
    ];

    /// <summary>The player's own face has a gold ring, everybody else's a white one.</summary>
    public static string Key(int face, bool isSelf) => isSelf ? $"HeadPortrait_{face}_{face}" : $"HeadPortrait_{face}";

    public static void Register()
    {
        for (var i = 0; i < Portraits.Length; i++)
        {
            var (face, sky) = Portraits[i];
            Pictures.Add($"HeadPortrait_{i}", Size, Size, canvas => Draw(canvas, face, sky, White, Hex("B7A8C9")), margin: 12);
            Pictures.Add(
                $"HeadPortrait_{i}_{i}", Size, Size, canvas => Draw(canvas, face, sky, Hex("FFE45C"), Skin.Yellow.Rim), margin: 12);
        }
    }

    static void Draw(SKCanvas canvas, string face, string sky, SKColor ring, SKColor edge)
    {
        canvas.Oval(0, 8, 97, 97, Shadow.WithAlpha(100), blur: 6);
        canvas.Disc(0, 3, 99, edge);
        canvas.Disc(0, 0, 95, ring, ring.Mix(edge, 0.35f));
        canvas.Disc(0, 0, 82, edge);
        canvas.Disc(0, 0, 79, Colors(sky));
        // The face reaches down to 12 + 68 = 80, just past the sky's radius of 79, so a round clip
        // keeps it off the ring.
        using var clip = canvas.Inside(Around(0, 0, 158, 158), 79);
        canvas.Thing(face, 0, 12, 136, shadow: 4);
    }
}
