using System.Globalization;

namespace Velmora.Levels;

/// <summary>Where a board was found: the round of the search, and its place among the sketches of that round.</summary>
readonly record struct Find(int Round, int Sketch)
{
    public static Dictionary<int, Find> Read(string path) => !File.Exists(path)
        ? []
        : File.ReadLines(path).Skip(1)
            .Select(line => line.Split('\t').Select(text => int.Parse(text, CultureInfo.InvariantCulture)).ToArray())
            .ToDictionary(row => row[0], row => new Find(row[1], row[2]));

    public static void Write(string path, Dictionary<int, Find> finds) => File.WriteAllLines(
        path,
        finds.OrderBy(find => find.Key)
            .Select(find => $"{find.Key}\t{find.Value.Round}\t{find.Value.Sketch}")
            .Prepend("level\tround\tsketch"));
}
