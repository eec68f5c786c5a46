using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Velmora.Tests;

/// <summary>Tells what the player owns, and a digest of the features' marks, whenever either has changed and must be on disk.</summary>
sealed class Witness : Node
{
    Dictionary<string, object> stored = [];
    string marks = "";
    Belongings told, seen;

    public Witness()
    {
        told = seen = Look();
        Tell();
    }

    /// <summary>What was there a frame ago has been saved in this one.</summary>
    protected override void OnUpdate()
    {
        if (!seen.IsSameAs(told) || seen.Marks != told.Marks) Tell();
        seen = Look();
    }

    Belongings Look()
    {
        var all = Stage.Current.Settings.All;
        if (!all.SequenceEqual(stored))
        {
            stored = new(all);
            var entries = all.Where(entry => Auditor.IsMark(entry.Key)).OrderBy(entry => entry.Key, StringComparer.Ordinal);
            marks = Convert.ToHexString(SHA1.HashData(Encoding.UTF8.GetBytes(string.Concat(entries))));
        }
        return Belongings.Read() with { Marks = marks };
    }

    void Tell()
    {
        told = seen;
        Console.WriteLine(JsonSerializer.Serialize(told));
    }
}
