namespace Velmora.Game.Map;

/// <summary>Asks a player who is doing well to say so in the store.</summary>
public sealed class RateUsMenu : PopupMenuForm
{
    readonly Sprite[] stars = [.. Enumerable.Range(-2, 5).Select(step => new Sprite("Sign[Star]")
    {
        Size = new(170 - 14 * Math.Abs(step)), Position = new(step * 148, 44 - 16 * step * step), Rotation = -9 * step,
    })];

    public RateUsMenu() => Children =
    [
        new Backdrop(),
        new PopupWindow(960, 960, "Rate.Title", ribbon: Skin.Pink)
        {
            Closed = HideSelf,
            Children =
            [
                new Well(810, 340) { Y = 180, Children = [new Sprite("Reward[Halo]", 760, 330), .. stars] },
                new Sprite("Things[red-heart]", 120, 120) { Y = 50 },
                new RichTextLocalize("Rate.Ask", TextLooks.Reading, 50) { Y = -106, Size = new(780, 170), Reading = true },
                new CandyButton(520, 170, Skin.Green, "Rate.Rate") { Name = "Rate_Btn", Y = -304, Clicked = Rate },
            ],
        },
    ];

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        foreach (var (i, star) in stars.Index())
        {
            star.KillTweens();
            star.Scale = 0;
            star.ScaleTo(1, 0.3f).SetEase(Ease.OutBack).SetDelay(0.15f + 0.09f * i);
        }
        base.OnInit(group, completeAction, userData);
    }

    /// <summary>Whoever went to the store isn't asked again in this version.</summary>
    void Rate()
    {
        GameManager.PlayerData.RecordEffectiveRate();
        HideSelf();
        GameLinks.OpenStorePage();
    }
}
