using System.Collections;

namespace Velmora.Game.UI;

/// <summary>A row climbs or falls to another rank, past the others.</summary>
public partial class ScrollArea
{
    const string StepSound = "FPX_Champion_Stage_1";

    /// <summary>Rows that have their new rank but still stand in their old place.</summary>
    readonly HashSet<ScrollColumn> overtaken = [];
    float wayOfOvertaken;
    ScrollColumn? moving;
    Steps? move;

    /// <summary>A row is changing its rank, or the screen says so for a show of its own.</summary>
    public bool IsShowingAnim { get; set; }

    /// <summary>The list has its new order at once; what follows is the show.</summary>
    public void DoPanelMove(int startIndex, int targetIndex, Action? callback = null)
    {
        if (startIndex == targetIndex || !Has(startIndex) || !Has(targetIndex)) return;
        EndMove();
        moving = columns[startIndex];
        IsShowingAnim = true;
        columns.RemoveAt(startIndex);
        columns.Insert(targetIndex, moving);

        var way = Math.Sign(targetIndex - startIndex);
        for (var i = startIndex; i != targetIndex; i += way) overtaken.Add(columns[i]);
        wayOfOvertaken = way * moving.Height;
        var from = moving.Center;
        Arrange();
        moving.Instance!.Y = -from;
        moving.Index = startIndex;
        CanDrag = false;
        move = Run(Move(startIndex, targetIndex, way, callback));
    }

    /// <summary>Two rows change places.</summary>
    public void ExchangeTwoColumn(int startIndex, int targetIndex, float duration)
    {
        if (!Has(startIndex) || !Has(targetIndex)) return;
        (columns[startIndex], columns[targetIndex]) = (columns[targetIndex], columns[startIndex]);
        Arrange(duration);
        Refresh();
    }

    protected override void OnDisable()
    {
        EndMove();
        base.OnDisable();
    }

    IEnumerator Move(int start, int target, int way, Action? callback)
    {
        var row = moving!.Instance!;
        var count = Math.Abs(target - start);
        var (stepTime, ease) = count switch { < 4 => (0.3f, Ease.Linear), <= 7 => (0.25f, Ease.Linear), _ => (0.15f, Ease.OutQuad) };
        row.ScaleTo(1.06f, 0.3f).SetEase(Ease.OutBack);
        yield return Wait.Seconds(0.5f);

        CenterTheTargetColumn(target, stepTime * count, ease);
        var climb = row.MoveYTo(-moving.Center, stepTime * count).SetEase(ease);
        for (var i = start; i != target; i += way)
        {
            var passed = columns[i];
            overtaken.Remove(passed);
            row.SiblingIndex = int.MaxValue; // rows that have just come into sight lie above it
            moving.Index = i + way;
            moving.Refresh();
            passed.Refresh();
            GameManager.Sound.PlayAudio(StepSound);
            var seconds = ease == Ease.Linear ? stepTime : SlowingStep(stepTime, Math.Abs(target - i - way), count);
            passed.Instance?.MoveYTo(-passed.Center, seconds).SetEase(Ease.Linear);
            yield return Wait.Seconds(seconds);
        }
        yield return climb;
        EndMove();
        Refresh();
        callback?.Invoke();
    }

    /// <summary>Quick at first, slower towards the goal.</summary>
    static float SlowingStep(float longest, int left, int count)
    {
        var share = 1 - (left + 1f) / (count + 1);
        return longest * share + (1 - share) * 0.07f;
    }

    void EndMove()
    {
        if (moving == null) return;
        move?.Stop();
        moving.Instance?.KillTweens();
        moving.Instance?.ScaleTo(1, 0.2f);
        moving = null;
        IsShowingAnim = false;
        overtaken.Clear();
        scrolling?.Kill();
        CanDrag = true;
        Arrange();
    }
}
