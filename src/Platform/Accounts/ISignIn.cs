namespace Velmora.Platform;

/// <summary>Lets the player prove who they are; their progress is kept under the account's id.</summary>
public interface ISignIn
{
    /// <summary>Null: the player changed their mind, or it failed.</summary>
    void SignIn(Action<Account?> answer);

    void SignOut();
}

public sealed record Account(string Id, string Name);
