namespace Velmora.Platform;

/// <summary>Lets the player prove who they are; their progress is kept under the account's id.</summary>
public interface ISignIn
{
    /// <summary>Null: the player changed their mind, or it failed.</summary>
    void SignIn(Action<Account?> answer);

    void SignOut();

    /// <summary>Its player has deleted everything that was kept under this id.</summary>
    void Forget(string accountId) { }

    /// <summary>Whether a game that was signed in under this id may stay so.</summary>
    bool Accepts(string accountId) => true;
}

public sealed record Account(string Id, string Name);
