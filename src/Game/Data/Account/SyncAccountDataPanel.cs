/*
 * Shows this device's saved game beside the cloud's and runs the action that belongs to the one
 * the player keeps. FirebaseServiceUtil.AskPlayer opens the form and calls SetControlls, which
 * fills both cards and gives their buttons something to do; before that call the cards have no
 * values. The panel changes no saved data itself: the two actions do.
 */
namespace Velmora.Game.Data;

/// <summary>Two saved games of one player: this device's and the cloud's. One of them must be chosen; the other is replaced.</summary>
public sealed class SyncAccountDataPanel : PopupMenuForm, ICloudSaveChooser
{
    /// <summary>
    /// These are positions in UICommonControllers, so they must change together with the order of
    /// the cards there.
    /// </summary>
    const int Device = 0, Cloud = 1;

    readonly SavedGameCard[] UICommonControllers =
    [
        new("Account.This device", "Things[mobile-phone]"), new("Account.Cloud", "Things[cloud]"),
    ];

    public SyncAccountDataPanel()
    {
        var window = new PopupWindow(1040, 1270, "Account.Two games title")
        {
            Children =
            [
                new RichTextLocalize("Account.Two games text", TextLooks.Reading, 46) { Y = 468, Size = new(820, 100), Reading = true },
                .. UICommonControllers,
            ],
        };
        (window.Ribbon!.Height, window.Ribbon.Y) = (196, 2); // the question takes two lines
        window.Ribbon.Title.Size = new(660, 126);
        Children = [new Backdrop(), window];
    }

    /// <summary>The back key must not leave the question open.</summary>
    public override bool IsGuide => true;

    public void SetControlls(CloudSaveSummary server, CloudSaveSummary device, Action useServer, Action useDevice)
    {
        // The parameters name the server first. Each card must get the action that keeps its own
        // game: useDevice uploads this device's game, useServer takes over the cloud's, and
        // swapping them would replace the copy the player wanted.
        SetUICommonController(Device, device.Level, device.Coin, device.Star, device.LastUploadTime, useDevice);
        SetUICommonController(Cloud, server.Level, server.Coin, server.Star, server.LastUploadTime, useServer);
    }

    public void SetUICommonController(int index, string? level, string? coins, string? stars, string? time, Action action)
    {
        var card = UICommonControllers[index];
        // The cards' positions are 472 apart and each card is 444 wide, which leaves a gap of 28
        // between them.
        card.X = index == Device ? -236 : 236;
        card.Show(level, coins, stars, time);
        // Replaces the handler of an earlier question, whose action belonged to an older reading
        // of the cloud.
        card.Chosen = () =>
        {
            HideSelf(); // first: what is chosen may show every screen anew
            action();
        };
    }
}

/// <summary>What a saved game is worth, and the button that keeps it.</summary>
sealed class SavedGameCard : Node
{
    readonly RichText level, coins, stars, time;
    readonly CandyButton keep;

    public SavedGameCard(string title, string picture)
    {
        Name = title;
        Y = -70;
        Children =
        [
            new Card(444, 930, Skin.Blue),
            new Sprite(picture, 190, 190) { Y = 330 },
            new RichTextLocalize(title, Skin.Blue.Text, 52) { Y = 196, Size = new(390, 70) },
            new RichTextLocalize("Account.Level", TextLooks.Reading, 40) { Y = 128, Size = new(390, 50), Reading = true },
            level = new RichText(TextLooks.Gold, 116) { Y = 48, Size = new(390, 120), Wrap = false },
            .. Count("Sign[Coin]", -62, out coins),
            .. Count("Sign[Star]", -142, out stars),
            new RichTextLocalize("Account.Saved at", TextLooks.Reading, 34) { Y = -208, Size = new(390, 42), Reading = true },
            time = new RichText(TextLooks.Reading, 34) { Y = -250, Size = new(400, 42), Reading = true, Wrap = false },
            keep = new CandyButton(370, 136, Skin.Green, "Account.Keep") { Name = "Keep", IsFinal = true, Y = -366 },
        ];
    }

    public Action? Chosen { set => keep.Clicked = value; }

    public void Show(string? levelText, string? coinText, string? starText, string? timeText)
    {
        // A missing value empties its field, so nothing of an earlier game stays visible.
        level.Text = levelText ?? "";
        coins.Text = coinText ?? "";
        stars.Text = starText ?? "";
        time.Text = timeText ?? "";
    }

    /// <summary>
    /// Hands the number's text back through the out parameter, so the constructor can fill its
    /// readonly fields while it is still listing the children.
    /// </summary>
    static Node[] Count(string icon, float y, out RichText number) =>
    [
        new Sprite(icon, 70, 70) { Position = new(-120, y) },
        number = new RichText(Skin.Violet.Text, 52) { Position = new(34, y), Size = new(220, 66), Wrap = false },
    ];
}
