/*
 * Builds a popup in which two figures and a star spring up one after another on each OnInit, above
 * a question and a single button. The button hides the popup and then opens the store page, while
 * the window's own close only hides it. The three sprites are kept in a field because they are
 * children of the window and are also reset and replayed on each OnInit.
 */
namespace Velmora.Game.Map;

/// <summary>Asks a player who is doing well to say so in the store.</summary>
public sealed class RateUsMenu : PopupMenuForm
{
    /// <summary>One star: a row of them would look as if it could be tapped.</summary>
    readonly Sprite[] askers =
    [
        new("People[Orla]", 330, 330) { Position = new(-245, -5) },
        new("People[Bruno]", 330, 330) { Position = new(245, -5) },
        new("Sign[Star]", 215, 215) { Y = 38 },
    ];

    public RateUsMenu() => Children =
    [
        new Backdrop(),
        new PopupWindow(960, 960, "Rate.Title", ribbon: Skin.Pink)
        {
            Closed = HideSelf,
            Children =
            [
                new Well(810, 340) { Y = 180, Children = [new Sprite("Reward[Halo]", 760, 330), .. askers] },
                new Sprite("Things[red-heart]", 110, 110) { Y = 66 },
                new RichTextLocalize("Rate.Ask", TextLooks.Reading, 50) { Y = -106, Size = new(780, 170), Reading = true },
                new CandyButton(520, 170, Skin.Green, "Rate.Rate") { Name = "Rate_Btn", Y = -304, Clicked = Rate },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        foreach (var (i, asker) in askers.Index())
        {
            // A tween left from an earlier opening would fight the new one over Scale. The delays
            // come to 0.15, 0.24 and 0.33 seconds for i = 0, 1 and 2, so the star follows both
            // figures.
            asker.KillTweens();
            asker.Scale = 0;
            asker.ScaleTo(1, 0.3f).SetEase(Ease.OutBack).SetDelay(0.15f + 0.09f * i);
        }
        base.OnInit(group, completeAction, userData);
    }

    void Rate()
    {
        HideSelf();
        GameLinks.OpenStorePage();
    }
}
