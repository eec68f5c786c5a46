/*
 * Lays out a popup page from a title and a list of picture and text pairs, one card for each pair,
 * with an OK button beneath. The two sealed panels only supply their title and pairs. The
 * backdrop, the window's close and OK all just hide the page.
 */
namespace Velmora.Game.Map;

/// <summary>A short page of small print in the player's language: a few paragraphs, each beside a picture.</summary>
public abstract class SmallPrintPanel : PopupMenuForm
{
    /// <summary>
    /// Cards are 276 high and 300 apart, starting at 490 + 30. Four of them stand at 520, 220, -80
    /// and -380 and end at -518, above the button's top edge at -565; a fifth would cover it.
    /// </summary>
    const float FirstY = 490, Pitch = 300;

    protected SmallPrintPanel(string title, params (string Thing, string Term)[] paragraphs) => Children =
    [
        new Backdrop { Clicked = HideSelf },
        new PopupWindow(1032, 1600, title)
        {
            Y = -30, Closed = HideSelf,
            Children =
            [
                .. paragraphs.Select((paragraph, i) => new Card(880, Pitch - 24)
                {
                    Y = FirstY + 30 - i * Pitch,
                    Children =
                    [
                        new Sprite($"Things[{paragraph.Thing}]", 130, 130) { X = -345 },
                        new RichTextLocalize(paragraph.Term, TextLooks.Reading, 38) { X = 72, Size = new(670, 244), Reading = true },
                    ],
                }),
                new CandyButton(440, 150, Skin.Green, "Common.OK") { Name = "OK", Y = -640, Clicked = HideSelf },
            ],
        },
    ];
}

/// <summary>
/// The pairs appear from top to bottom in the order given here.
/// </summary>
public sealed class TermsPanel() : SmallPrintPanel(
    "Settings.Terms",
    ("puzzle-piece", "Terms.Play"), ("gem-stone", "Terms.Money"), ("red-heart", "Terms.Name"), ("hammer-and-wrench", "Terms.Promise"));

public sealed class PrivacyPanel() : SmallPrintPanel(
    "Settings.Privacy",
    ("house-with-garden", "Privacy.Local"), ("cloud", "Privacy.Server"), ("envelope", "Privacy.Mail"), ("broom", "Privacy.Delete"));
