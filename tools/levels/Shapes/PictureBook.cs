/*
 * Loads its chapters from text files beside the program as soon as a book is made, so a missing
 * file fails there and not at the first lookup.
 */
namespace Velmora.Levels;

/// <summary>The drawn pictures: outlines, things, signs, and the strongholds of the super-hard levels.</summary>
sealed class PictureBook
{
    static readonly string[] Chapters = ["outlines", "things", "signs", "strongholds"];

    readonly Dictionary<string, List<Picture>> chapters = Chapters.ToDictionary(chapter => chapter, Read);

    public IReadOnlyList<Picture> this[string chapter] => chapters[chapter];

    static List<Picture> Read(string chapter)
    {
        var file = Path.Combine(AppContext.BaseDirectory, "Shapes", chapter + ".txt");
        // An empty line with bare \n endings parts two pictures; a picture's first line is its
        // name, the others its rows.
        return
        [
            .. File.ReadAllText(file)
                .Trim()
                .Split("\n\n")
                .Select(text => text.Split('\n'))
                .Select(lines => new Picture(lines[0], lines[1..])),
        ];
    }
}
