namespace Velmora.Platform;

/// <summary>Asks the player which of the accounts on this machine is theirs.</summary>
public sealed class LocalSignIn(GameHost host) : ISignIn
{
    readonly ListFile<Account> file = new(host, "accounts.json");

    /// <summary>
    /// Shows the known accounts and answers the chosen one, which may be newly made with <see cref="Create"/>, or null.
    /// Without it the first account is taken.
    /// </summary>
    public Action<IReadOnlyList<Account>, Action<Account?>>? Chooser { get; set; }

    /// <summary>Without those that have lost their name or id.</summary>
    public IReadOnlyList<Account> Accounts => file.Read().FindAll(account => account is { Id.Length: > 0, Name.Length: > 0 });

    /// <summary>Null where the disk refuses it.</summary>
    public Account? Create(string name)
    {
        var account = new Account(Guid.NewGuid().ToString("N"), name);
        return file.TryWrite(file.Read().Append(account)) ? account : null;
    }

    public void SignIn(Action<Account?> answer)
    {
        if (Chooser != null) Chooser(Accounts, account => host.Post(() => answer(account)));
        else host.Post(() => answer(Accounts.FirstOrDefault() ?? Create("Player")));
    }

    public void SignOut() { }

    public void Forget(string accountId) => file.TryWrite(Accounts.Where(account => account.Id != accountId));
}
