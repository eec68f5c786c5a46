/*
 * Brings up the account forms for the album, most of them by name over the map with a signed-in
 * player. Show does the common part, Type adds typing into a form, and Choose builds the account
 * chooser from a list of names. The pages hold only delegates, so nothing happens until a page is
 * shown.
 */
using Velmora.Platform;

namespace Velmora.Album.Pages;

/// <summary>Signing in, choosing a saved game, signing out, deleting.</summary>
public sealed class AccountPages : AlbumPages
{
    static CloudSaveSummary Long => new("120", "14", "48250", Cultures.Write(new(2026, 5, 2, 18, 24, 10)));

    static CloudSaveSummary Fresh => new("3", "2", "1150", Cultures.Write(new(2026, 5, 4, 10, 0, 3)));

    public override IEnumerable<Page> Pages =>
    [
        new("loading", driver => Show(driver, nameof(LoadingMenu))),
        .. new[]
        {
            nameof(SignInPanel), nameof(SuccessSaveDataPanel), nameof(FailSaveDataPanel), nameof(ConnectAccountPanel),
            nameof(SaveYourDataPanel), nameof(ConnectionLostPanel),
            nameof(NotSavedPanel),
            nameof(DeleteAccountPanel), nameof(SureDeleteAccountPanel), nameof(DeleteAccountContinuePanel), nameof(DeleteAccountMenu),
        }.Select(name => new Page($"account-{name}", driver => Show(driver, name))),
        new("account-SureDeleteAccountPanel-typed", driver => Type(driver, nameof(SureDeleteAccountPanel))),
        new("account-DeleteAccountMenu-word", driver =>
        {
            Show(driver, nameof(DeleteAccountMenu));
            // The form needs time to open before its button can be tapped.
            driver.Advance(0.5f);
            driver.Tap("continueButton");
        }),
        new("account-SyncAccountDataPanel", driver =>
            Show(driver, nameof(SyncAccountDataPanel), form =>
                ((SyncAccountDataPanel)form).SetControlls(Long, Fresh, () => { }, () => { }))),
        new("account-chooser", driver => Choose(driver, "Ann", "Bob", "María José", "小明", "Дедушка")),
        new("account-chooser-empty", driver => Choose(driver)),
    ];

    /// <summary>
    /// The player's data is set after the map is reached and before the form opens, so that the
    /// form finds someone signed in. The callback, if given, fills the form once it is there.
    /// </summary>
    static void Show(StageDriver driver, string name, Action<UIForm>? shown = null)
    {
        ReachMap(driver);
        (GameManager.PlayerData.UserID, GameManager.PlayerData.LoginSdkName, GameManager.PlayerData.UserName) =
            ("ann", LoginType.Google, "Ann");
        GameManager.UI.ShowUIForm(name, shown);
    }

    static void Type(StageDriver driver, string name)
    {
        Show(driver, name);
        driver.Advance(0.5f);
        // The tap puts the field in focus; without it the typed word has nowhere to go.
        driver.Tap("Claim_InputField");
        driver.Type("Confirm");
    }

    static void Choose(StageDriver driver, params string[] names)
    {
        ReachMap(driver);
        // The last name gets no document, so the chooser also shows an account without a saved
        // game. Five names store 1, 3, 5 and 7 for the first four; no names commit an empty list.
        Outside.Documents.Commit(
        [
            .. names.SkipLast(1).Select((name, i) => DocumentChange.Set(
                FirebaseServiceUtil.AllModelDocumentPath(name), new Dictionary<string, object> { ["CommonModel.HeadPortrait"] = 2L * i + 1 })),
        ]);
        AccountChooserPanel.Ask([.. names.Select(name => new Account(name, name))], _ => { });
    }
}
