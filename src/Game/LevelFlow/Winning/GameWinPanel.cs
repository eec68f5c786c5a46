using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The moment of the win: the player's tiles whirl up into one great star, and fireworks rise. A tap shortens it.</summary>
public sealed class GameWinPanel : PopupMenuForm
{
    const float ClipSeconds = 2.4f, RestSeconds = 0.5f;

    readonly WinSky sky;
    readonly Node scene;
    Action? finishAction;
    bool isComplete;
    int? audioId;

    public GameWinPanel() => Children =
    [
        sky = new WinSky(),
        new Backdrop { Alpha = 0, Clicked = Close },
        scene = new Node { Stretch = true, BlocksTaps = false },
    ];

    public override bool IsGuide => true;

    protected override Node Body => scene;

    /// <summary>Weak devices need a quiet moment before an advert.</summary>
    static float WaitBeforeAdvert => !GameManager.Ads.CheckInterstitialAdIsLoaded() ? 0 : SystemInfoManager.DeviceType switch
    {
        DeviceType.SurpLow => 0.5f,
        DeviceType.Low => 0.3f,
        _ => 0.1f,
    };

    /// <summary>What follows the victory.</summary>
    public void SetAction(Action action) => finishAction = action;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        (isComplete, finishAction) = (false, null);
        var hardness = (userData as LevelResult)?.Hardness ?? LevelHardness.Normal;
        (sky.Hardness, sky.Alpha) = (hardness, 0);
        sky.FadeTo(1, 0.4f);
        scene.Alpha = 1;
        scene.Add(new VictoryScene(DavoZuzadUtil.CurTileImageIndex, hardness));
        audioId = GameManager.Sound.PlayAudio(nameof(SoundType.WIN_Complete));
        Tween.Delay(ClipSeconds + RestSeconds, Close, this);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        this.KillTweens();
        scene.DestroyChildren();
        base.OnReset();
    }

    /// <summary>Whatever covered it has followed it.</summary>
    public override void OnReveal()
    {
        if (isComplete) HideSelf();
        else base.OnReveal();
    }

    /// <summary>Its sky stays until what follows covers it, behind an advert's curtain too: below it lies the dark level.</summary>
    void Close()
    {
        if (isComplete) return;
        isComplete = true;
        scene.FadeTo(0, 0.2f);
        if (audioId is { } sound) GameManager.Sound.StopSound(sound, 0.2f);
        if (finishAction is { } next) GameManager.Task.AddDelayTriggerTask(WaitBeforeAdvert, next);
        else HideSelf();
    }
}
