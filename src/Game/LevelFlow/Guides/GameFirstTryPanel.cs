/*
 * Announces a hard or super hard level with a ribbon and as many stars as its multiplier. OnInit
 * reads the hardness of the player's current level, sets ribbon and stars and notes the time;
 * OnShow starts the movement, and OnReset stops it. A tap on the backdrop runs Close, which
 * compares the clock with the noted time.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>Once for hard levels and once for super hard ones: they bring more stars. A tap anywhere goes on.</summary>
public sealed class GameFirstTryPanel : PopupMenuForm
{
    /// <summary>Nobody taps it away before seeing it.</summary>
    const float ShortestLook = 0.5f;

    readonly Node body;
    readonly Ribbon ribbon;
    readonly Sprite rays;
    readonly Sprite[] stars;
    double shownAt;

    /// <summary>
    /// The body has BlocksTaps off, so that taps on it can reach the backdrop behind it, which
    /// holds Close.
    /// </summary>
    public GameFirstTryPanel() => Children =
    [
        new Backdrop { Clicked = Close },
        body = new Node
        {
            Size = new(1000, 900), BlocksTaps = false,
            Children =
            [
                rays = new Sprite("Sign[Rays]", 1300, 1300) { Alpha = 0.5f },
                ribbon = new Ribbon(800, 170) { Y = -130 },
                .. stars = [Star(), Star(), Star()],
                new RichTextLocalize("FirstTry.Extra stars", Skin.Violet.Text, 60) { Y = -290, Size = new(900, 90) },
                new RichTextLocalize("Common.Tap to continue", Skin.Violet.Text, 42) { Y = -370, Size = new(800, 70) },
            ],
        },
    ];

    public override bool IsGuide => true;

    protected override Node Body => body;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var player = GameManager.PlayerData;
        // Every hardness other than SuperHard gets the violet ribbon, so the caller has to make
        // sure that the level is hard at all.
        var hardness = DTLevelUtil.GetLevelHard(player.RealLevel(player.NowLevel));
        (ribbon.Skin, ribbon.Text) = hardness == LevelHardness.SuperHard
            ? (Skin.Red, "FirstTry.Super Hard Level")
            : (Skin.Violet, "FirstTry.Hard Level");
        // One place for each star, 240 apart. With a multiplier of 2 the first two stars get
        // places and the third is hidden; a multiplier above 3 would still show three.
        var places = EngineUtility.GetAveragePosition(new(0, 110), new(240, 0), LevelHardness.Multiplier(hardness));
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].Active = i < places.Length;
            if (stars[i].Active) stars[i].Position = places[i];
        }
        shownAt = Stage.Current.Clock.Time;
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Get_ingameprop));
        base.OnInit(group, completeAction, userData);
    }

    public override void OnShow(Action<UIForm>? showSuccessAction = null, object? userData = null)
    {
        base.OnShow(showSuccessAction, userData);
        rays.RotateTo(360, 40).SetEase(Ease.Linear).SetLoops(-1);
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].Scale = 0;
            // The stars start at 0.15, 0.3 and 0.45 seconds, and the last is full at 0.85. A tap
            // may close the panel from 0.5 on, so OnReset can meet stars that still grow.
            stars[i].ScaleTo(1, 0.4f).SetEase(Ease.OutBack).SetDelay(0.15f + i * 0.15f);
        }
    }

    public override void OnReset()
    {
        // The turning loops without end and has to be stopped by hand.
        rays.KillTweens();
        foreach (var star in stars) star.KillTweens();
        base.OnReset();
    }

    void Close()
    {
        // A tap that comes too early is dropped, not kept for later.
        if (Stage.Current.Clock.Time - shownAt >= ShortestLook) HideSelf();
    }

    static Sprite Star() => new("TotalItemAtlas[Star]", 230, 230);
}
