namespace Velmora.Platform;

/// <summary>
/// Documents that all players share: a path such as "PkGame/102_1/Group/7" leads to named values, which are texts, flags,
/// whole numbers (long), fractions (double) or again such values by name. Every call answers once, in a later frame.
/// </summary>
public interface IDocuments
{
    void Read(string path, Action<DocumentReading> answer);

    /// <summary>All changes, or none.</summary>
    void Commit(IReadOnlyList<DocumentChange> changes, Action<bool>? answer = null);

    /// <summary>
    /// Makes a change that depends on a document's values (null while it doesn't exist), with nobody writing in between.
    /// The function may be called again where others write at the same time; without a change the answer is false.
    /// </summary>
    void Transact(string path, Func<IReadOnlyDictionary<string, object>?, DocumentChange?> decide, Action<bool> answer);

    /// <summary>Tells the values now and after every change, by whomever; null while there is no document. Ends when disposed.</summary>
    IDisposable Listen(string path, Action<IReadOnlyDictionary<string, object>?> changed);
}

/// <summary>A read can fail; if it succeeds, there may still be no document.</summary>
public readonly record struct DocumentReading(bool Succeeded, IReadOnlyDictionary<string, object>? Values);

public sealed record DocumentChange(string Path, IReadOnlyDictionary<string, object>? Values, bool KeepsOthers)
{
    /// <summary>The document holds these values and no others.</summary>
    public static DocumentChange Set(string path, IReadOnlyDictionary<string, object> values) => new(path, values, false);

    /// <summary>Values that aren't named stay, at every depth.</summary>
    public static DocumentChange Merge(string path, IReadOnlyDictionary<string, object> values) => new(path, values, true);

    public static DocumentChange Delete(string path) => new(path, null, false);
}
