namespace Velmora.Platform;

/// <summary>Asks the player how adverts may be chosen, and remembers the answer.</summary>
public interface IConsent
{
    ConsentStatus Status { get; }

    bool CanRequestAdverts { get; }

    /// <summary>The player must have a way to change their mind.</summary>
    bool IsOptionsRequired { get; }

    /// <summary>A "1" or "0" for each purpose; empty without an answer.</summary>
    string Purposes { get; }

    /// <summary>Finds out whether the player has to be asked. Answers null, or what went wrong.</summary>
    void Update(ConsentRequest request, Action<string?> answer);

    /// <summary>Answers when the form has gone, or wasn't needed: null, or what went wrong.</summary>
    void ShowFormIfRequired(Action<string?> answer);

    /// <summary>Forgets the answer.</summary>
    void Reset();
}

public enum ConsentStatus { Unknown, NotRequired, Required, Obtained }

/// <param name="TestDevices">These count as standing where the law demands the question.</param>
public sealed record ConsentRequest(bool IsUnderAge, IReadOnlyList<string> TestDevices);
