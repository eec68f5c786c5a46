/*
 * Lists the stages in a scroll area and flies the plane down along them. Fill builds the rows and
 * puts the plane at its resting place; FlyTo then moves it on, raising Passed stage by stage and
 * refreshing the rows as it goes. Passed is the shared state: rows up to it count as behind the
 * plane. Y falls on the way down, which is why the flight tests for smaller values.
 */
using System.Collections;

namespace Velmora.Game.TilePass;

/// <summary>All stages from top to bottom. The plane waits just past the last one that the player has seen completed.</summary>
public sealed class PassRoute : ScrollArea
{
    const float SecondsAStage = 0.5f, FrontSeconds = 0.5f;

    readonly Node plane;
    readonly Sprite[] front;
    readonly Sprite propeller;

    public PassRoute()
    {
        (ContentPaddingTop, ContentPaddingBottom) = (24, 400);
        front = [Front(-1), Front(1)];
        plane = Content.Add(new Node
        {
            Anchor = Anchors.Top,
            Children = [.. front, new Sprite("TilePass[Plane]") { Y = 4 }, propeller = new Sprite("TilePass[Propeller]") { Y = -72 }],
        });

        // The halves are pivoted at their inner ends, 60 from the plane's middle, so scaling X to
        // 0 draws them in towards it.
        static Sprite Front(int side) => new("TilePass[Front]") { Pivot = side < 0 ? Anchors.Right : Anchors.Left, X = side * 60, Y = -20 };
    }

    public required Action<PassRewardCard> Tapped { get; init; }

    /// <summary>The button on a reward was tapped.</summary>
    public required Action<PassRewardCard> Claimed { get; init; }

    /// <summary>The last stage behind the plane.</summary>
    public int Passed { get; private set; }

    public void Fill(int stages, int passed)
    {
        Passed = passed;
        for (var i = 0; i < stages; i++) AddColumnLast(new TilePassScrollColumn(this));
        // Newly spawned rows would otherwise cover the plane, so it becomes the last child again.
        OnSpawnAction = _ => plane.SiblingIndex = Content.Children.Count - 1;
        OnInit(passed);
        plane.KillTweens();
        // Needs the rows in place, since the height comes from a row's position.
        plane.Y = PlaneY(passed);
        foreach (var half in front) half.KillTweens();
        // A flight cut short can leave the front folded in.
        foreach (var half in front) half.ScaleX = 1;
    }

    /// <summary>The rows in sight show what has changed.</summary>
    public void RefreshRewards()
    {
        // Rows out of sight have no instance and are skipped.
        foreach (var column in Columns) (column.Instance as TilePassColumn)?.Refresh(column.Index <= Passed);
    }

    /// <summary>Stage after stage lights up behind it.</summary>
    public IEnumerator FlyTo(int stage)
    {
        CenterTheTargetColumn(Passed, FrontSeconds);
        yield return StretchFront(0);

        // Three stages take 1.5 seconds. The scrolling below shares this time and the linear ease,
        // so list and plane keep pace.
        var seconds = (stage - Passed) * SecondsAStage;
        plane.MoveYTo(PlaneY(stage), seconds).SetEase(Ease.Linear);
        CenterTheTargetColumn(stage, seconds, Ease.Linear);
        while (Passed < stage)
        {
            GameManager.Sound.PlayAudio("SE_ScrewPass_Move");
            var milestone = GetColumnLocalPosition(Passed + 1).Y;
            // The stage counts as passed at the middle of its row, not at the resting place beyond
            // it.
            yield return Wait.Until(() => plane.Y <= milestone);
            Passed++;
            RefreshRewards();
            // The second test ends the wait when the plane has stopped, even if it rests a trace
            // above the target.
            yield return Wait.Until(() => plane.Y <= PlaneY(Passed) || !plane.IsMoving());
        }
        GameManager.Sound.PlayAudio("SFX_goldenpass_missioncomplete");
        yield return StretchFront(1);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        // The width steps through 0.3, 0.65 and 1 from frame to frame, which looks like spinning.
        if (plane.IsMoving()) propeller.ScaleX = 0.3f + Stage.Current.Clock.Frame % 3 * 0.35f;
    }

    /// <summary>
    /// Half a row and 4 more below the middle of the stage, just over the border to the next row.
    /// </summary>
    float PlaneY(int stage) => GetColumnLocalPosition(stage).Y - TilePassColumn.Pitch / 2 - 4;

    Tween StretchFront(float share) => Tween.Sequence(this)
        .Append(front[0].ScaleTo(new Vector2(share, 1), FrontSeconds))
        .Join(front[1].ScaleTo(new Vector2(share, 1), FrontSeconds));

    sealed class TilePassScrollColumn(PassRoute route) : ScrollColumn<TilePassColumn>(TilePassColumn.Pitch)
    {
        protected override void Show(TilePassColumn row) => row.Show(Index, route);
    }
}
