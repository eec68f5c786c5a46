using System.Globalization;
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The moment of the win: stars burst over confetti, then the way leads on. A tap shortens it.</summary>
public sealed class GameWinPanel : PopupMenuForm
{
    const float Seconds = 1.6f;

    readonly Node body;
    readonly Sprite rays, star;
    readonly RichTextLocalize title;
    readonly Node effects;
    Action? finishAction;
    bool isComplete;
    int closing;

    public GameWinPanel() => Children =
    [
        new Backdrop { Alpha = 0, Clicked = Close },
        effects = new Node { Stretch = true, BlocksTaps = false },
        body = new Node
        {
            Size = new(1000, 1000), BlocksTaps = false,
            Children =
            [
                rays = new Sprite("Sign[Rays]", 1700, 1700) { Tint = new(0xFF, 0xD8, 0x6B) },
                star = new Sprite("TotalItemAtlas[Star]", 420, 420) { Y = 90 },
                title = new RichTextLocalize("", Skin.Violet.Text with { Outline = 0.24f }, 140) { Y = -230, Size = new(980, 220) },
            ],
        },
    ];

    public override bool IsGuide => true;

    protected override Node Body => body;

    /// <summary>What follows once the panel has closed.</summary>
    public void SetAction(Action action) => finishAction = action;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        isComplete = false;
        finishAction = null;
        title.SetParameterValue("0", ((LevelResult)userData!).CurLevel.ToString(CultureInfo.InvariantCulture), localize: false);
        title.Term = "Common.Level";
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        GameManager.Sound.PlayAudio(nameof(SoundType.WIN_Complete));
        PuzzleEffects.Play("ConfettiLeft", effects, new(-560, -900));
        PuzzleEffects.Play("ConfettiRight", effects, new(560, -900));
        rays.Rotation = 0;
        rays.RotateTo(60, 6).SetEase(Ease.Linear);
        star.Scale = title.Scale = 0;
        Tween.Sequence(star)
            .Append(star.ScaleTo(1.15f, 0.25f).SetEase(Ease.OutBack)).Append(star.ScaleTo(1, 0.12f))
            .Call(() => PuzzleEffects.Play("SlotSpark", body, star.Position))
            .Append(star.PunchRotation(12, 0.7f, 4));
        title.ScaleTo(1, 0.35f).SetEase(Ease.OutBack).SetDelay(0.2f);
        closing = GameManager.Task.AddDelayTriggerTask(Seconds, Close);
    }

    /// <summary>The game goes on by itself: a panel that is revealed again doesn't start anew.</summary>
    public override void OnReveal() { }

    public override void OnReset()
    {
        rays.KillTweens();
        star.KillTweens();
        title.KillTweens();
        effects.DestroyChildren();
        base.OnReset();
    }

    void Close()
    {
        if (isComplete) return;
        isComplete = true;
        GameManager.Task.RemoveDelayTriggerTask(closing);
        var next = finishAction;
        HideSelf();
        EngineUtility.InvokeSafely(next);
    }
}
