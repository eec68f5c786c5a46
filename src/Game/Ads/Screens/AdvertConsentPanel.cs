/*
 * Puts a yes or no question to the player once the map is at rest, and hands the reply to a
 * callback. Ask runs a coroutine that waits for that moment and shows the panel with a hide
 * action. The buttons and the back key all go through Answer, which stores the choice and hides
 * the panel, and the hide action then reads it. A panel hidden without a choice leads to a new Ask
 * with the same callback.
 */
using System.Collections;
using Velmora.Game.Map;

namespace Velmora.Game.Ads;

/// <summary>Says that all adverts are our own, and asks whether they may be chosen by the player's level. The back key means no.</summary>
public sealed class AdvertConsentPanel : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    /// <summary>
    /// Null until the player has answered, which tells a refusal from a panel that was closed by
    /// something else.
    /// </summary>
    bool? isGranted;

    public AdvertConsentPanel() => Children =
    [
        new Backdrop(),
        new PopupWindow(960, 1260, "Advert.Consent.Title", Velvet.SuperHard)
        {
            Children =
            [
                new Playbill(Skin.Violet, 40)
                {
                    Y = 350,
                    Size = new(800, 300),
                    Children =
                    [
                        new Sprite("People[Pepe]", 210, 210) { X = -255, Y = -16, Rotation = 8 },
                        new Sprite("People[Uma]", 210, 210) { X = 255, Y = -16, Rotation = -8 },
                        new Sprite("Things[performing-arts]", 228, 228),
                    ],
                },
                new RichTextLocalize("Advert.Consent.Text", TextLooks.Reading, 44) { Y = 80, Size = new(790, 190), Reading = true },
                new Well(800, 170)
                {
                    Y = -115,
                    Children =
                    [
                        new RichTextLocalize("Advert.Consent.Question", TextLooks.Reading, 46) { Size = new(740, 140), Reading = true },
                    ],
                },
                new CandyButton(640, 140, Skin.Green, "Advert.Consent.Yes") { Name = "ConsentYes", Y = -310, Clicked = () => Answer(true) },
                new CandyButton(640, 140, Skin.Blue, "Advert.Consent.No") { Name = "ConsentNo", Y = -475, Clicked = () => Answer(false) },
            ],
        },
    ];

    /// <summary>The player's own map, with nothing under way that the question would interrupt.</summary>
    static bool IsMapAtRest =>
        GameManager.Procedure is { CurrentProcedure: ProcedureMap { IsToGame: false }, ProcedureSkipType: ProcedureSkipType.None }
        && GameManager.Process.CurrentProcessName == null && !GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI))
        && GameManager.UI.GetUIGroup(UIFormType.PopupUI)?.CurrentUIForm is null or MapSettingMenuPanel;

    /// <summary>Asks as soon as the map is up.</summary>
    public static void Ask(Action<bool> answer) => GameManager.Ads.Run(AskOnMap(answer));

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Forgets the answer of an earlier showing; otherwise a panel used again and closed from
        // outside would repeat it.
        isGranted = null;
        base.OnInit(group, completeAction, userData);
    }

    public void OnEscapeBtnClicked() => Answer(false);

    static IEnumerator AskOnMap(Action<bool> answer)
    {
        // True only during the wait: it is lowered before the panel is shown, and raised again if
        // the question has to be repeated.
        GameManager.Ads.AwaitsConsent = true;
        yield return Wait.Until(() => IsMapAtRest);
        GameManager.Ads.AwaitsConsent = false;
        GameManager.UI.ShowUIForm(
            nameof(AdvertConsentPanel),
            form => form.SetHideAction(() =>
            {
                // The pattern matches any value but null, so false is delivered as an answer too.
                // Only null asks again, and that waits for a map at rest once more.
                if (((AdvertConsentPanel)form).isGranted is { } isGranted) answer(isGranted);
                else Ask(answer); // another saved game took the map's place, and the question with it
            }),
            () => answer(false));
    }

    void Answer(bool isYes)
    {
        // Must come before HideSelf, because the hide action reads it and would take null for a
        // question still open.
        isGranted = isYes;
        HideSelf();
    }
}
