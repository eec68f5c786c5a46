using System.Globalization;
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>A level is won: what it brought, and the way to the next one.</summary>
public sealed class GameWellDonePanel : PopupMenuForm, IHasHomeButton, ICustomOnEscapeBtnClicked
{
    readonly Node body, rays;
    readonly Sprite[] stars;
    readonly RichTextLocalize title;
    readonly RichText coins;

    public GameWellDonePanel() => Children =
    [
        new Backdrop(),
        body = new Node
        {
            Size = new(1000, 1200),
            Children =
            [
                rays = new Sprite("Sign[Rays]", 1500, 1500) { Y = 150, Alpha = 0.5f },
                new PopupWindow(860, 760, "Game.Well done!", Velvet.Normal, Skin.Pink)
                {
                    Name = "Window",
                    Children =
                    [
                        title = new RichTextLocalize("Common.Level", Skin.Violet.Text, 62) { Y = 210, Size = new(640, 90) },
                        new Well(700, 250) { Y = 25 },
                        new Sprite("TotalItemAtlas[Coin3]", 190, 190) { X = -150, Y = 30 },
                        coins = new RichText(Skin.Yellow.Text, 110) { X = 110, Y = 30 },
                        new CandyButton(520, 170, Skin.Green, "Game.Next") { Y = -230, Name = "Next", Clicked = OnHomeButtonClick },
                    ],
                },
                .. stars = [Star(), Star(), Star()],
            ],
        },
    ];

    public override bool IsGuide => true;

    protected override Node Body => body;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var win = (LevelResult)userData!;
        var count = DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(win.CurLevel)) + 1;
        title.SetParameterValue("0", win.CurLevel.ToString(CultureInfo.InvariantCulture));
        coins.Text = "+" + win.CoinNum.ToString(CultureInfo.InvariantCulture);
        for (var i = 0; i < stars.Length; i++) stars[i].Active = i < count;
        for (var i = 0; i < count; i++)
        {
            var fromMiddle = i - (count - 1) / 2f;
            stars[i].Position = new(fromMiddle * 230, 530 - MathF.Abs(fromMiddle) * 50);
        }
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        rays.RotateTo(360, 40).SetEase(Ease.Linear).SetLoops(-1);
        for (var i = 0; i < stars.Length; i++)
        {
            var star = stars[i];
            if (!star.Active) continue;
            star.Scale = 0;
            star.ScaleTo(1, 0.4f).SetEase(Ease.OutBack).SetDelay(0.35f + i * 0.22f);
            Tween.Delay(0.5f + i * 0.22f, () =>
            {
                GameManager.Sound.PlayAudio("SFX_Star");
                PuzzleEffects.Play("SlotSpark", body, star.Position);
            }, star);
        }
    }

    public override void OnReset()
    {
        rays.KillTweens();
        foreach (var star in stars) star.KillTweens(complete: true);
        base.OnReset();
    }

    public void OnEscapeBtnClicked() => OnHomeButtonClick();

    /// <summary>Over the map, whose steps may have something to show before the next level.</summary>
    public void OnHomeButtonClick()
    {
        HideSelf();
        ProcedureUtil.ProcedureGameToMap();
    }

    static Sprite Star() => new("TotalItemAtlas[Star]", 210, 210);
}
