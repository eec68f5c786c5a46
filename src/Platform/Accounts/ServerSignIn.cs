namespace Velmora.Platform;

/// <summary>On a server the player is their login: there is one account, and the server must let it in.</summary>
public sealed class ServerSignIn(GameHost host, ServerSetting setting, IDocuments documents) : ISignIn
{
    /// <summary>Shows the one account and answers it, or null. Without it the account is taken.</summary>
    public Action<IReadOnlyList<Account>, Action<Account?>>? Chooser { get; set; }

    public void SignIn(Action<Account?> answer) => documents.Read($"AllUsers/{setting.Login}", reading =>
    {
        var account = reading.Succeeded ? new Account(setting.Login, setting.Login) : null;
        if (account != null && Chooser != null) Chooser([account], chosen => host.Post(() => answer(chosen)));
        else answer(account);
    });

    public void SignOut() { }

    /// <summary>A slip in the setting signs nobody out.</summary>
    public bool Accepts(string accountId) => !setting.IsUsable || accountId == setting.Login;
}
