using System.Text.Json;

namespace Velmora.Platform;

/// <summary>Asks the player which of the accounts on this machine is theirs.</summary>
public sealed class LocalSignIn(GameHost host) : ISignIn
{
    readonly string file = Path.Combine(host.Folder, "accounts.json");

    /// <summary>
    /// Shows the known accounts and answers the chosen one, which may be newly made with <see cref="Create"/>, or null.
    /// Without it the first account is taken.
    /// </summary>
    public Action<IReadOnlyList<Account>, Action<Account?>>? Chooser { get; set; }

    public IReadOnlyList<Account> Accounts
    {
        get
        {
            try
            {
                return File.Exists(file) ? JsonSerializer.Deserialize<List<Account>>(File.ReadAllText(file)) ?? [] : [];
            }
            catch (JsonException e)
            {
                host.Report($"The accounts in {file} can't be read: {e.Message}");
                return [];
            }
        }
    }

    public Account Create(string name)
    {
        var account = new Account(Guid.NewGuid().ToString("N"), name);
        Directory.CreateDirectory(host.Folder);
        File.WriteAllText(file + ".new", JsonSerializer.Serialize(Accounts.Append(account)));
        File.Move(file + ".new", file, overwrite: true);
        return account;
    }

    public void SignIn(Action<Account?> answer)
    {
        if (Chooser != null) Chooser(Accounts, account => host.Post(() => answer(account)));
        else host.Post(() => answer(Accounts.FirstOrDefault() ?? Create("Player")));
    }

    public void SignOut() { }
}
