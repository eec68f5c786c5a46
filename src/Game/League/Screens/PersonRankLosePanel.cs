/*
 * Appears on a failed level when a running term has a streak to lose. On giving up, CloseFailPanel
 * plays the fall of the light first and hands finish to the base only when the sequence is over.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.League;

/// <summary>Warns that the streak is at stake. For who gives up all the same, its light runs back to the first plate.</summary>
public sealed class PersonRankLosePanel : BaseGameFailPanel
{
    const float SecondsAStep = 0.2f, SecondsAtEnd = 0.5f;

    readonly Sprite cup;
    readonly PersonRankDoublePanelManager streak;

    public PersonRankLosePanel() => Children =
    [
        new Sprite("Sign[Glow]", 380, 380) { Y = PictureY + 65 },
        cup = new Sprite(Metal.Current.Cup, 190, 190) { Y = PictureY + 70 },
        streak = new PersonRankDoublePanelManager(140) { Y = PictureY - 95 },
        Caption("PersonRank.StreakAtStake"),
    ];

    public override GameFailPanelPriorityType PriorityType => GameFailPanelPriorityType.PersonRankLosePanel;
    public override bool IsShowFailPanel =>
        PersonRankModel.Instance is { TaskState: PersonRankState.Playing, ContinuousWinTime: > 0 } && !LevelExit.CostsNothing;

    public override void ShowFailPanel() => PopIn(cup);

    public override void CloseFailPanel(Action finish)
    {
        var fall = Tween.Sequence(this);
        // A streak of 3 gives 0, 1, 2, reversed to 2, 1, 0: these plates light at 0, 0.2 and 0.4
        // seconds. The base closes at 1.1, after the last step of 0.2 and the rest of 0.5.
        foreach (var plate in Enumerable.Range(0, PersonRankModel.Instance.ContinuousWinTime).Reverse())
        {
            fall.Call(() =>
            {
                GameManager.Sound.PlayAudio("FPX_Champion_Stage_1");
                streak.Light(plate);
            }).Interval(SecondsAStep);
        }
        fall.Interval(SecondsAtEnd).Call(() => base.CloseFailPanel(finish));
    }
}
