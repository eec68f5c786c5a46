/*
 * Asks which account is to play and hands the choice to a callback. Ask opens the form with a
 * Question as user data, from which OnInit takes the accounts and the callback before it fills the
 * rows. A row leads to Choose; the button and the field's submit lead to Create, which ends in
 * Choose if the account could be made. Choose and OnHide both go through Answer, which gives up
 * the callback before calling it, so just the first answer counts.
 */
namespace Velmora.Game.Data;

/// <summary>Who is playing? The accounts on this machine, and a place for a new name.</summary>
public sealed class AccountChooserPanel : PopupMenuForm
{
    const float RowHeight = 136;

    readonly Sprite welcome;
    readonly ScrollView list;
    readonly Well nameWell;
    readonly TextField name;
    readonly CandyButton create;
    IReadOnlyList<Account> accounts = [];
    /// <summary>
    /// Null when no question waits for an answer.
    /// </summary>
    Action<Account?>? answer;

    public AccountChooserPanel()
    {
        Children =
        [
            new Backdrop { Clicked = HideSelf },
            new PopupWindow(900, 1150, "Account.Choose title", Velvet.Normal)
            {
                Closed = HideSelf,
                Children =
                [
                    welcome = new Sprite("Things[waving-hand]", 300, 300) { Y = 150 },
                    list = new ScrollView { Y = 140, Size = new(780, 620), Radius = 30 },
                    nameWell = new Well(780, 116) { Y = -262, Radius = 40 },
                    name = new TextField(TextLooks.Reading, 50, TextLook.Plain(Palette.ReadingText.WithAlpha(100)))
                    {
                        Name = "NewName", Y = -262, Size = new(710, 116), MaxLength = 16,
                    },
                    create = new CandyButton(600, 144, Skin.Green, "Account.New account")
                    {
                        Name = "NewAccount", Y = -430, Clicked = Create,
                    },
                ],
            },
        ];
        name.TextChanged = _ => ShowWhetherNew();
        name.Submitted = _ =>
        {
            // Submitting the text doesn't pass through the button, so a taken or empty name has to
            // be stopped here too.
            if (create.Usable) Create();
        };
    }

    /// <summary>Answers once, with null for a player who changed their mind.</summary>
    public static void Ask(IReadOnlyList<Account> accounts, Action<Account?> answer)
    {
        GameManager.UI.HideUIForm(nameof(LoadingMenu)); // the player takes their time
        // If the form can't be shown, the caller still gets null and isn't left waiting.
        GameManager.UI.ShowUIForm(
            nameof(AccountChooserPanel), showFailAction: () => answer(null), userData: new Question(accounts, answer));
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Without a Question the list is empty and nobody is answered.
        var question = userData as Question;
        (accounts, answer) = (question?.Accounts ?? [], question?.Answer);
        name.Hint = GameManager.Localization.GetString("Setting.Enter your name");
        // With no account yet, the player's present name is filled in and only needs confirming.
        name.Text = accounts.Count > 0 ? "" : GameManager.PlayerData.PlayerName;
        nameWell.Active = name.Active = create.Active = Outside.SignIn is LocalSignIn; // a server has its own accounts
        create.Text = accounts.Count > 0 ? "Account.New account" : "Common.Continue"; // alone, "new" sounds like starting over
        // The accounts may have changed since the last opening even if the text has not, so the
        // button is judged afresh.
        ShowWhetherNew();
        Fill();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        base.OnHide(hideSuccessAction, userData);
        // Choose has used up the callback by the time it hides the form, so null goes out only if
        // the player left without choosing.
        Answer(null);
    }

    /// <summary>Two accounts of one name couldn't be told apart.</summary>
    void ShowWhetherNew()
    {
        // Create reads the name the same way, so the name checked is the name saved. Beside an
        // "Anna", "anna" is refused.
        var wanted = PlayerNames.Read(name.Text);
        create.Usable = wanted != "" && !accounts.Any(account => account.Name.Equals(wanted, StringComparison.OrdinalIgnoreCase));
    }

    void Fill()
    {
        // The picture needs the upper space: it is free when there are no rows, or when the list
        // has moved down to the name field's place.
        welcome.Active = accounts.Count == 0 || !create.Active;
        // a server's one account stands where the field for a new name would
        (list.Y, list.Height) = create.Active ? (140, 620) : (nameWell.Y, RowHeight);
        // The rows of an earlier opening would otherwise stay among the new ones.
        list.Content.DestroyChildren();
        list.Content.Size = new(list.Width, accounts.Count * RowHeight);
        // Rows hang from the top, centred at -68, -204 and so on, 136 apart; each is 120 high,
        // which leaves gaps of 16.
        for (var i = 0; i < accounts.Count; i++)
        {
            // Declared inside the loop, so that each row's click keeps its own account.
            var account = accounts[i];
            var face = new Sprite("HeadPortrait_0", 104, 104) { X = -300 };
            // The row shows portrait 0 until the saved document has been read.
            ShowFace(account, face);
            list.Content.Add(new DelayButton
            {
                Name = "Account", Size = new(740, RowHeight - 16), Anchor = Anchors.Top, Y = -(i + 0.5f) * RowHeight,
                Clicked = () => Choose(account),
                Children =
                [
                    new Card(740, RowHeight - 16, Skin.Blue),
                    face,
                    new RichText(TextLooks.Reading, 52)
                    {
                        HasTags = false, Text = account.Name, X = 50, Size = new(570, 90), Align = TextAlign.Left, Wrap = false,
                        Reading = true,
                    },
                ],
            });
        }
        list.VerticalPosition = 1;
    }

    /// <summary>The one of the game that the account has saved; until then nobody's.</summary>
    static void ShowFace(Account account, Sprite face) =>
        Outside.Documents.Read(FirebaseServiceUtil.AllModelDocumentPath(account.Id), saved =>
            face.Key = $"HeadPortrait_{Strangers.Portrait(saved.Values.Whole("CommonModel.HeadPortrait"))}");

    void Create()
    {
        // The cast holds because OnInit shows the field and the button only for a LocalSignIn.
        // When null comes back, the chooser stays open behind the notice and its question stays
        // unanswered.
        if (((LocalSignIn)Outside.SignIn).Create(PlayerNames.Read(name.Text)) is { } account) Choose(account);
        else GameManager.UI.ShowUIForm(nameof(NotSavedPanel));
    }

    void Choose(Account account)
    {
        // Has to come before HideSelf, or OnHide would answer null first.
        Answer(account);
        HideSelf();
    }

    void Answer(Account? account)
    {
        var waiting = answer;
        // Cleared before the call, so that a callback which hides this form can't be answered a
        // second time.
        answer = null;
        waiting?.Invoke(account);
    }

    /// <summary>
    /// Both parts travel in one object, as a form takes a single user data.
    /// </summary>
    sealed record Question(IReadOnlyList<Account> Accounts, Action<Account?> Answer);
}
