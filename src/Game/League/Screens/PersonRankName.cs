/*
 * Takes a name from the text field and stores it for the league's list. The OK button and the
 * field's own submit both lead to Accept, which either keeps the form open with a hint, or saves
 * the name, hides the form and has PersonRankMenu fill its list again. Closing the window without
 * a name is allowed.
 */
namespace Velmora.Game.League;

/// <summary>Asks, once, under which name the others are to see the player.</summary>
public sealed class PersonRankName : PopupMenuForm
{
    const int ShortestName = 3;

    readonly TextField input;
    readonly Sprite face;

    public PersonRankName() => Children =
    [
        new Backdrop(),
        new PopupWindow(900, 840, "PersonRank.Your name")
        {
            Closed = HideSelf,
            Children =
            [
                new Sprite("Sign[Glow]", 380, 380) { Y = 180 },
                face = new Sprite("HeadPortrait_0", 230, 230) { Y = 180 },
                new Well(720, 140) { Y = -40 },
                input = new TextField(TextLooks.Reading, 58, TextLook.Plain(Palette.ReadingText.WithAlpha(110)))
                {
                    Name = "PlayerName_Input", Y = -40, Size = new(660, 130), Align = TextAlign.Center,
                    MaxLength = Strangers.LongestName, Submitted = _ => Accept(),
                },
                new CandyButton(460, 160, Skin.Green, "Common.OK") { Name = "OK", Y = -250, Clicked = Accept },
            ],
        },
    ];

    static PlayerDataComponent Player => GameManager.PlayerData;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Set at opening and not in Accept, so who closes the window without a name isn't asked
        // again. PersonRankMenu decides by this flag.
        Player.RecordSetPlayerName = true;
        face.Key = PortraitPainters.Key(Player.HeadPortrait, isSelf: true);
        input.Text = "";
        ShowHint();
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        input.Focus();
    }

    public override void OnLanguageChanged()
    {
        // The hint is a finished string and not a term, so it has to be looked up again in the new
        // language.
        ShowHint();
        base.OnLanguageChanged();
    }

    void ShowHint() => input.Hint = GameManager.Localization.GetString("Setting.Enter your name");

    void Accept()
    {
        var name = PlayerNames.Read(input.Text);
        // What counts is the length after PlayerNames.Read, not that of the raw input. An empty
        // result and one of two characters get different hints, and three characters pass.
        if (name.Length < ShortestName)
        {
            GameManager.UI.ShowWeakHint(
                name == "" ? "PersonRank.The name field is required" : "PersonRank.Type at least three characters.");
            input.Focus(); // the tap on OK has taken it
            return;
        }
        Player.PlayerName = name;
        HideSelf();
        // Comes after the name is stored, since the list is filled from it. If the menu isn't
        // there, the call is skipped.
        GameManager.UI.GetUIForm<PersonRankMenu>()?.OnNameSet();
        GameManager.UI.ShowWeakHint("PersonRank.Edited successfully");
    }
}
