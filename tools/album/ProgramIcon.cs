/*
 * Renders one picture at six side lengths as PNG and packs them into a single icon file: a header,
 * a directory of 16-byte entries, then the image data in the same order.
 */
namespace Velmora.Album;

/// <summary>The tile that the window shows, in the sizes in which Windows shows the program itself.</summary>
static class ProgramIcon
{
    const string Picture = "TileIcons1[2]";

    static readonly int[] Sides = [256, 64, 48, 32, 24, 16];

    public static int Write(string file)
    {
        using var driver = new StageDriver();
        GameManager.CreateServices();
        // Drawn before the file is opened, because each directory entry needs its picture's
        // length.
        var pictures = Array.ConvertAll(Sides, Draw);
        using var icon = new BinaryWriter(File.Create(file));
        ushort[] head = [0, 1, (ushort)Sides.Length];
        foreach (var part in head) icon.Write(part);
        // The first picture starts behind header and directory: 6 + 16 * 6 = 102.
        var place = 6 + 16 * Sides.Length;
        foreach (var (side, picture) in Sides.Zip(pictures))
        {
            icon.Write([(byte)side, (byte)side, 0, 0, 1, 0, 32, 0]); // 256 is written as 0
            icon.Write(picture.Length);
            icon.Write(place);
            place += picture.Length;
        }
        foreach (var picture in pictures) icon.Write(picture);
        return 0;
    }

    static byte[] Draw(int side)
    {
        using var image = Pictures.ToImage(Picture, side)!;
        using var data = image.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }
}
