/*
 * Lists the supported languages as buttons in two columns and switches the game to the tapped one
 * while the menu stays open. Choose writes the language to the localization and to the player
 * data, then MarkChosen repaints the buttons. The localization's current language is the one
 * source for what is marked, so no selection is kept here.
 */
namespace Velmora.Game.Map;

/// <summary>Every language of the game at a glance, each in its own name and script, so that anybody finds their way back.</summary>
public sealed class LanguageMenu : PopupMenuForm
{
    static readonly Vector2 ItemSize = new(424, 128);

    readonly LanguageItem[] items = [.. Languages.Supported.Select(language => new LanguageItem(language))];

    public LanguageMenu()
    {
        // Each handler captures its own item, since foreach gives every round a fresh variable.
        foreach (var item in items) item.Clicked = () => Choose(item.Language);
        Children =
        [
            new Backdrop { Clicked = HideSelf },
            new PopupWindow(1032, 1520, "Settings.Choose a language")
            {
                Y = -20,
                Closed = HideSelf,
                Children = [new Grid { Y = -26, Columns = 2, Cell = ItemSize, Spacing = 24, RowSpacing = 16, Children = items }],
            },
        ];
    }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        MarkChosen();
        base.OnInit(group, completeAction, userData);
    }

    void Choose(Language language)
    {
        // A tap on the current language does nothing, not even a sound.
        if (GameManager.Localization.Language == language) return;
        TapFeedback.Give(TapFeedback.ClickSound);
        // The localization has to change before MarkChosen runs, because that reads it. The player
        // data gets the enum's name as text, not its number.
        GameManager.Localization.Language = language;
        GameManager.PlayerData.Language = language.ToString();
        MarkChosen();
    }

    void MarkChosen()
    {
        // Goes through all the items, so the one chosen before loses its mark in the same pass.
        foreach (var item in items) item.Show(isChosen: item.Language == GameManager.Localization.Language);
    }

    sealed class LanguageItem : DelayButton
    {
        readonly ButtonFace face;
        readonly RichText ownName;
        readonly Sprite tick;

        /// <summary>
        /// The name is drawn with the font of its own language rather than the current one, and
        /// stays on one line within 350 units.
        /// </summary>
        public LanguageItem(LanguageFacts facts)
        {
            Language = facts.Language;
            Name = facts.Language.ToString();
            Size = ItemSize;
            Sound = "";
            Children =
            [
                face = new ButtonFace(Width, Height, Skin.Ivory),
                ownName = new RichText
                {
                    Text = facts.OwnName, FontLanguage = facts.Code, FontSize = 52, Y = 6, Size = new(350, 90), Wrap = false,
                },
                tick = new Sprite("Sign[Tick]", 64, 64) { Position = new(190, 44) },
            ];
        }

        public Language Language { get; }

        /// <summary>
        /// Sets face, text look and tick together, so that none of them can keep the state of an
        /// earlier choice.
        /// </summary>
        public void Show(bool isChosen) =>
            (face.Skin, ownName.Look, tick.Active) =
                isChosen ? (Skin.Green, Skin.Green.Text, true) : (Skin.Ivory, TextLooks.Reading, false);
    }
}
