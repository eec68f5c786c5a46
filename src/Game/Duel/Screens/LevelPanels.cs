using Velmora.Game.Activities;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Duel;

/// <summary>
/// Slides in from the top of a level, tells how many flags a win at this try brings, and is gone. It covers the level's sign, never a tile.
/// </summary>
public sealed class PkStartGameRewardPanel : Node
{
    const float Hidden = 260, Shown = -98;

    public PkStartGameRewardPanel()
    {
        var duel = PkGameModel.Instance;
        var attempt = duel.Data.CurLevelFailCount + 1;
        var title = new RichTextLocalize(
            attempt switch { 1 => "Pk.FirstTry", 2 => "Pk.SecondTry", 3 => "Pk.ThirdTry", _ => "Pk.LaterTry" }, Skin.Blue.Text, 48)
        {
            Position = new(-145, 6), Size = new(540, 120),
        };
        title.SetParameterValue("0", $"{attempt}");
        (Anchor, Position) = (Anchors.Top, new(-75, Hidden)); // the button to pause stays in sight
        Children =
        [
            new ButtonFace(880, 156, Skin.Blue) { Radius = 56, Stitched = true },
            title,
            new Sprite("TotalItemAtlas[PkItem]", 116, 116) { Position = new(185, 6) },
            new RichText(TextLooks.Gold, 76, $"x{duel.PkRewardItemNum}") { Position = new(322, 6) },
        ];
        Tween.Sequence(this)
            .Append(this.MoveYTo(Shown, 0.4f).SetEase(Ease.OutQuart))
            .Interval(2)
            .Append(this.MoveYTo(Hidden, 0.4f))
            .OnComplete(Destroy);
    }
}

/// <summary>The flags of a won level, with a word on how to get the most.</summary>
public sealed class PkGameRewardPanel : RewardPanel
{
    const float Fade = 0.2f;

    readonly RichTextLocalize contentText2;

    public PkGameRewardPanel() =>
        contentText2 = Add(new RichTextLocalize("", Skin.Violet.Text, 58) { Y = -430, Size = new(900, 180), Alpha = 0 });

    public override void OnShow(RewardArea rewardArea, Action onShowComplete)
    {
        contentText2.Term = PkGameModel.Instance.IsFirstWin ? "Pk.You beat the level on you1" : "Pk.Win at first try, earn the most flags!";
        contentText2.FadeTo(1, Fade);
        base.OnShow(rewardArea, onShowComplete);
    }

    public override void OnHide(bool quickHide, Action? onHideComplete)
    {
        contentText2.FadeTo(0, Fade);
        base.OnHide(quickHide, onHideComplete);
    }
}

/// <summary>The score, for a level's flags to land on. Its user data is the rival's <see cref="Taunt"/>.</summary>
public sealed class PkGameShowPkScorePanel : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    const float SecondsBeforeTaunt = 1.8f, SecondsShown = 5, SecondsShownWithTaunt = 6;

    readonly PkSorce score;
    readonly StartingGrid grid;
    readonly Speaker rival;

    public PkGameShowPkScorePanel() => Children =
    [
        new Backdrop(),
        Scenes.Show(TrackArt.Key),
        Body = new Plaque(1020, 230) { Y = 640, Radius = 70, Children = [score = new PkSorce()] },
        grid = new StartingGrid { Y = -130 },
        rival = new Speaker("HeadPortrait_0", 240, side: 1) { Y = -560 },
    ];

    protected override Node Body { get; }

    public static string GetTextTrem(Taunt taunt) => taunt switch
    {
        Taunt.StillAhead => "Pk.Hey, stay humble! I lost on purpose!",
        Taunt.Overtaken => "Pk.Seriously? Losing doesn't suit my vibe!",
        Taunt.StillBehind => "Pk.Oops! Looks like someone's having a bumpy ride!",
        Taunt.DrawnLevel => "Pk.Impressive! Yet, I remain unbeaten!",
        _ => "Pk.Nice try! But the win belongs to me!",
    };

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var taunt = userData as Taunt? ?? Taunt.None;
        PkGameModel.Instance.RecordOldTargetSorce();
        score.Init(isAutoProgressAnim: false);
        grid.SkidIn();
        (rival.Active, rival.Picture) = (false, $"HeadPortrait_{PkGameModel.Instance.Rival.PlayerHeadPortrait}");
        Tween.Delay(taunt == Taunt.None ? SecondsShown : SecondsShownWithTaunt, HideSelf, this);
        if (taunt != Taunt.None) Tween.Delay(SecondsBeforeTaunt, () => Say(taunt), this);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        this.KillTweens();
        base.OnReset();
    }

    /// <summary>Whatever covered it has followed it.</summary>
    public override void OnReveal() => HideSelf();

    /// <summary>It goes by itself.</summary>
    public void OnEscapeBtnClicked() { }

    void Say(Taunt taunt)
    {
        rival.Active = true;
        rival.Say(GetTextTrem(taunt));
    }
}

/// <summary>How the duel stands, below a menu.</summary>
public sealed class LevelBanner_PK : LevelBannerBase
{
    public LevelBanner_PK() : base(Skin.Violet) => Add(new PkSorce { Y = 8 }).Init();
}

/// <summary>Asks before a level is given up, with the duel's score below.</summary>
public sealed class TotalGamePausePanel : GameLoseLifePanel
{
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        Find<LevelBanner_PK>()?.Destroy();
        if (PkGameModel.Instance.IsActivityOpen) Add(new LevelBanner_PK { Y = -720 });
        base.OnInit(group, completeAction, userData);
    }
}
