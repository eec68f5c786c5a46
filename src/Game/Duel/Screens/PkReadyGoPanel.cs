/*
 * Plays a short scene before a level: the karts skid in, "VS" pops up between them, and they race
 * off. The constructor builds the page; OnInit fills in portraits and score from PkGameModel and
 * starts one timed sequence, whose end hides the page. OnReset stops whatever is still moving.
 */
using Velmora.Game.Activities;

namespace Velmora.Game.Duel;

/// <summary>Before each level of a duel both karts skid in around "VS", and race off.</summary>
public sealed class PkReadyGoPanel : PopupMenuForm, ICustomOnEscapeBtnClicked
{
    /// <summary>
    /// SecondsStanding counts from the start of the sequence, not from the karts' arrival. They
    /// leave at 1.6 seconds and take 0.6, so the page hides after 2.2.
    /// </summary>
    const float Aside = 190, SecondsStanding = 1.6f, SecondsLeaving = 0.6f;

    readonly Kart own, rival;
    readonly Sprite versus;
    readonly PkSorce score;

    public PkReadyGoPanel() => Children =
    [
        new Backdrop(),
        Scenes.Show(TrackArt.Key),
        Body = new Node
        {
            KeepsSides = true,
            Children =
            [
                rival = new Kart(isOwn: false) { Y = 230, Scale = 1.15f },
                own = new Kart(isOwn: true) { Y = -390, Scale = 1.45f },
                versus = new Sprite("Duel[Versus]", 360, 360) { Y = -40 },
                new Plaque(1020, 230) { Y = -760, Radius = 70, Children = [score = new PkSorce()] },
            ],
        },
    ];

    protected override Node Body { get; }

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        var duel = PkGameModel.Instance;
        (own.Portrait, rival.Portrait, versus.Scale) = (duel.Self.PlayerHeadPortrait, duel.Rival.PlayerHeadPortrait, 0);
        score.Init();
        // The own kart stops left of the middle and leaves to the right, the rival the reverse, so
        // they cross.
        own.SkidTo(-Aside);
        rival.SkidTo(Aside);
        GameManager.Sound.PlayAudio("SFX_Level_Start_PK_Show");
        Tween.Sequence(this)
            .Insert(0.2f, versus.ScaleTo(1, 0.35f).SetEase(Ease.OutBack, 3))
            .Insert(SecondsStanding, own.MoveXTo(1500, SecondsLeaving).SetEase(Ease.InQuart))
            .Insert(SecondsStanding, rival.MoveXTo(-1500, SecondsLeaving).SetEase(Ease.InQuart))
            .Insert(SecondsStanding, versus.ScaleTo(0, 0.5f).SetEase(Ease.InBack))
            .OnComplete(HideSelf);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        // Stopped first, so that a page closed early isn't hidden again by the sequence's end.
        this.KillTweens();
        base.OnReset();
    }

    /// <summary>It goes by itself.</summary>
    public void OnEscapeBtnClicked() { }
}
