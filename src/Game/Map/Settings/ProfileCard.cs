/*
 * Shows the player's portrait and an editable name, both read from the player data by Refresh. The
 * portrait opens the panel of faces, and the pencil puts the cursor into the name field. A typed
 * name is taken when the field is left, passes through PlayerNames.Read, and is stored only if
 * something remains of it.
 */
namespace Velmora.Game.Map;

/// <summary>The player's face and name, each of which a tap changes.</summary>
sealed class ProfileCard : Well
{
    const int LongestName = 12;

    readonly HeadPortrait portrait;
    readonly Sprite redPoint;
    readonly TextField nameField;

    public ProfileCard() : base(864, 236)
    {
        Children =
        [
            new DelayButton
            {
                Name = "ChangeHeadPortrait_Btn",
                X = -310,
                Size = new(200, 200),
                Clicked = () => GameManager.UI.ShowUIForm(nameof(HeadPortraitPanel)),
                Children =
                [
                    portrait = new HeadPortrait(196),
                    redPoint = new Sprite("Sign[Dot]", 48, 48) { Name = "PortraitRedPoint", Position = new(72, 72) },
                ],
            },
            new Card(470, 120) { X = 44 },
            nameField = new TextField(TextLooks.Reading, 58, TextLook.Plain(Palette.ReadingText.WithAlpha(110)))
            {
                // Submitting only takes the focus away. The name is handled in Left, so there is a
                // single path for storing it.
                Name = "PlayerName_Input", X = 44, Y = 3, Size = new(420, 110), MaxLength = LongestName, Align = TextAlign.Center,
                Left = TakeName, Submitted = _ => Stage.Current.Input.Focus = null,
            },
        ];
        // The handler binds to the field object as this line runs, so nameField has to be assigned
        // by then.
        Add(new CandyButton(108, 108, Skin.Yellow)
        {
            Name = "ChangeName_Btn", X = 352, Icon = "Things[pencil]", Clicked = nameField.Focus,
        });
    }

    static PlayerDataComponent Player => GameManager.PlayerData;

    public void Refresh()
    {
        portrait.Refresh();
        redPoint.Active = Player.IsShowHeadPortraitRedPoint;
        nameField.Hint = GameManager.Localization.GetString("Setting.Enter your name");
        // Overwrites whatever is in the field with the stored name, so a text that is still being
        // typed is lost on a refresh.
        nameField.Text = Player.PlayerName;
    }

    /// <summary>Without a new name the old one stays.</summary>
    void TakeName(string typed)
    {
        // The pattern turns down both null and an empty result, so the stored name can't be
        // replaced by nothing.
        if (PlayerNames.Read(typed) is { Length: > 0 } name)
        {
            Player.RecordSetPlayerName = true;
            Player.PlayerName = name;
            GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Set_Name, 1);
        }
        // Runs in both cases: it shows the name as it was read, or puts the old one back after an
        // input that gave none.
        nameField.Text = Player.PlayerName;
    }
}
