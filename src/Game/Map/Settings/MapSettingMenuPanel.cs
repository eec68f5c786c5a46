/*
 * Builds the settings popup of the map, with switches, the profile card, and buttons that lead to
 * other forms or links. Its changing parts are kept in fields and brought up to date by Refresh,
 * which runs on showing, on a change of language and after the consent question. Whether the
 * player has a user ID decides between the save button and the account button, which share one
 * place. After showing, a player who is far enough and has no user ID may be guided to the save
 * button once.
 */
namespace Velmora.Game.Map;

/// <summary>The settings of the map: who the player is, what they hear and are told, their account, and the small print.</summary>
public sealed class MapSettingMenuPanel : PopupMenuForm
{
    /// <summary>From here on a player has enough to lose to be told about saving it.</summary>
    public const int SaveGuideLevel = 22;
    /// <summary>
    /// The distance of both columns from the middle: cells 420 wide at -222 and 222 leave a gap of
    /// 24.
    /// </summary>
    const float Column = 222;

    readonly ProfileCard profile;
    /// <summary>
    /// saveData and account lie on the same spot, and Refresh keeps exactly one of them active.
    /// </summary>
    readonly CandyButton saveData, account, privacyOptions;
    readonly Row smallPrint;
    readonly RichText languageName;

    /// <summary>
    /// The handlers read Player and the managers only when they run, so they see the values of that
    /// moment. Privacy options hands Refresh on as a callback, so that its button can come or go
    /// with the answer.
    /// </summary>
    public MapSettingMenuPanel() => Children =
    [
        new Backdrop { Name = "BG_Btn", Clicked = HideSelf },
        new PopupWindow(1032, 1660, "Settings.Title")
        {
            Y = -30,
            Closed = HideSelf,
            Children =
            [
                profile = new ProfileCard { Y = 566 },
                SettingSwitch.Music(() => GameManager.Sound.PlayBgMusic(Player.BGMusicName)).At(-Column, 328, Anchors.Center),
                SettingSwitch.Sound().At(Column, 328, Anchors.Center),
                SettingSwitch.Vibration().At(-Column, 112, Anchors.Center),
                SettingSwitch.Hints().At(Column, 112, Anchors.Center),
                SettingSwitch.Notifications().At(-Column, -104, Anchors.Center),
                new DelayButton
                {
                    Name = "Language_Btn", Position = new(Column, -104), Size = new(420, 200), Clicked = () => Open(nameof(LanguageMenu)),
                    Children =
                    [
                        new Card(420, 200),
                        new Sprite("Things[globe-with-meridians]", 110, 110) { X = -126, Y = 26 },
                        new ButtonFace(236, 88, Skin.Blue) { X = 70, Y = 28 },
                        languageName = new RichText(Skin.Blue.Text, 38) { X = 70, Y = 32, Size = new(206, 60), Wrap = false },
                        new RichTextLocalize("Settings.Language", TextLooks.Reading, 42) { Y = -60, Size = new(370, 56), Reading = true },
                    ],
                },
                saveData = Wide(Skin.Green, "Settings.Save progress", "SaveData_Btn", SignIn),
                account = Wide(Skin.Blue, "Settings.Account", "Account_Btn", () => Open(nameof(ConnectAccountPanel)),
                    new Sprite("Sign[Tick]", 60, 60) { Position = new(-296, -22) }), // on the cloud: the game is safe there
                new CandyButton(420, 126, Skin.Blue, "Settings.Support")
                {
                    Name = "Email_Btn", Position = new(-Column, -476), Icon = "Things[envelope]", Clicked = GameLinks.WriteToSupport,
                },
                new CandyButton(420, 126, Skin.Red, "Quit.Quit")
                {
                    Name = "Quit_Btn", Position = new(Column, -476), Clicked = () => Open(nameof(SureQuitPanel)),
                },
                smallPrint = new Row
                {
                    Y = -618, Spacing = 24,
                    Children =
                    [
                        Small("Settings.Terms", "Service_Btn", GameLinks.OpenTerms),
                        Small("Settings.Privacy", "Policy_Btn", GameLinks.OpenPrivacyPolicy),
                        privacyOptions = Small(
                            "Settings.Privacy options", "PrivacyOptionsBtn", () => GameManager.Ads.AskConsentAgain(Refresh)),
                    ],
                },
                new RichText(TextLook.Plain(Palette.Bronze), 36, $"v {GameLinks.Version}") { Y = -720, Reading = true },
                new DebuggerTrigger { Y = -750, Active = DebuggerComponent.IsDeveloperBuild },
            ],
        },
    ];

    static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>Also when a popup above it has closed, which may have changed anything.</summary>
    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        // Runs before the base shows the form, so that old values aren't seen first.
        Refresh();
        base.OnShow(showSuccessAction, userData);
        // The guide points at a button of this form, so it is offered only if the form is still
        // active once the base is done.
        if (Active) OfferToSave();
    }

    public override void OnLanguageChanged()
    {
        // The language's own name and the hint of the name field are set as plain texts, so they
        // have to be fetched again.
        Refresh();
        base.OnLanguageChanged();
    }

    public override void OnRelease()
    {
        // Ends the login guide's process when the form is released, not each time it is hidden.
        GameManager.Process.EndProcess(ProcessType.ShowLoginGuide);
        base.OnRelease();
    }

    void Refresh()
    {
        profile.Refresh();
        // A language that isn't found leaves the label empty instead of failing.
        languageName.Text = Languages.Find(GameManager.Localization.Language)?.OwnName ?? "";
        // An empty or missing user ID counts as not signed in.
        saveData.Active = string.IsNullOrEmpty(Player.UserID);
        account.Active = !saveData.Active;
        privacyOptions.Active = GameManager.Ads.IsPrivacyOptionsRequired;
        // Both layouts fill the 864 units of the wide button above: three buttons make 3 * 272 + 2
        // * 24, two make 2 * 420 + 24. The widths have to be set before Rearrange places the
        // buttons by them.
        foreach (var button in smallPrint.Children) button.Width = privacyOptions.Active ? 272 : 420;
        smallPrint.Rearrange();
    }

    void OfferToSave()
    {
        // All four conditions must hold: at least level 22, no user ID, the login guide switched
        // on, and this guide not shown before. saveData.Active stands for the missing user ID, so
        // Refresh has to have run first.
        if (Player.NowLevel < SaveGuideLevel || !saveData.Active || !Player.IsShowLoginGuide || Player.IsHaveShowSaveDataGuide) return;
        // Noted before the guide is shown, so coming back from another popup doesn't bring it up
        // again.
        Player.IsHaveShowSaveDataGuide = true;
        CommonGuideMenu.Show(new Guide("Setting.Tap here to save your data!", saveData)
        {
            Followed = PlayerBehaviorModel.Instance.RecordHelpFirstGuide,
        });
    }

    static void SignIn()
    {
        // Who finds the button without help doesn't need the guide any more, even if they then
        // don't sign in.
        Player.IsHaveShowSaveDataGuide = true;
        Open(nameof(SignInPanel));
    }

    static void Open(string form) => GameManager.UI.ShowUIForm(form);

    /// <summary>
    /// Fixes the place as well as the look, which is how the save and account buttons come to lie
    /// on top of each other.
    /// </summary>
    static CandyButton Wide(Skin skin, string term, string name, Action clicked, params Node[] marks) =>
        new(864, 156, skin, term)
        {
            Name = name, Y = -312, Icon = "Things[cloud]", Clicked = clicked, Face = { FontSize = 64 }, Children = marks,
        };

    /// <summary>
    /// The width of 272 is only a start; Refresh sets it again to suit the number of buttons shown.
    /// </summary>
    static CandyButton Small(string term, string name, Action clicked) =>
        new(272, 100, Skin.Violet, term) { Name = name, Clicked = clicked, Face = { FontSize = 34 } };
}
