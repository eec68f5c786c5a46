using System.Globalization;

namespace Velmora.Tables;

/// <summary>What is paid or sold: "1:200,3:1" is 200 of item 1 and one of item 3.</summary>
readonly record struct Prize(params (int Item, int Count)[] Parts)
{
    /// <summary>As a table's list cell.</summary>
    public string Items => string.Join(',', Parts.Select(part => part.Item));

    public string Counts => string.Join(',', Parts.Select(part => part.Count));

    public static Prize Read(string text) => text == "" ? new() : new([.. text.Split(',').Select(ReadPart)]);

    /// <summary>The same with something more.</summary>
    public Prize With(int item, int count) => new([.. Parts, (item, count)]);

    static (int, int) ReadPart(string text) => text.Split(':') is [var item, var count]
        ? (int.Parse(item, CultureInfo.InvariantCulture), int.Parse(count, CultureInfo.InvariantCulture))
        : throw new FormatException($"\"{text}\" is not item:count");
}
