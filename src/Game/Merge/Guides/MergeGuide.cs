namespace Velmora.Game.Merge;

/// <summary>One step of teaching: who says what, and what the player has to do. A board lists its own as rows of four kinds.</summary>
public abstract class MergeGuide(GuideTriggerType type, string term)
{
    public GuideTriggerType Type => type;

    public string Term => term;

    /// <summary>A higher one pushes a running guide aside, which then waits for its next trigger.</summary>
    public int Priority { get; init; } = 1;

    /// <summary>The picture of whoever speaks.</summary>
    public string Speaker { get; init; } = "People[Orla]";

    /// <summary>What follows when it is done or skipped; it hears of the thing that the guide was about.</summary>
    public Action<PropLogic?>? Then { get; init; }

    /// <summary>The thing that its trigger named.</summary>
    public PropLogic? TargetProp { get; set; }

    /// <summary>What can be done on the board meanwhile.</summary>
    public virtual DragRule DragRule => DragRule.None;

    /// <summary>Asked in every frame while it runs.</summary>
    public virtual bool IsCompleted => false;

    /// <summary>False: what it wants to show isn't there, and it counts as done.</summary>
    public abstract bool Show(MergeGuideMenu host, MergeBoard board);

    /// <summary>However it ends.</summary>
    public virtual void OnGuideFinish() { }
}

/// <summary>One button is all that can be pressed.</summary>
public sealed class ButtonGuide(GuideTriggerType type, string term, DelayButton button) : MergeGuide(type, term)
{
    Action? ownAction;

    public override bool Show(MergeGuideMenu host, MergeBoard board)
    {
        ownAction = button.Clicked;
        if (button is not { ActiveInTree: true, TakesTaps: true }) return false;
        button.Clicked = () =>
        {
            host.FinishGuide(Type);
            ownAction?.Invoke();
        };
        host.Speak(this, button.CanvasPosition, button.Size + new Vector2(30, 16));
        host.ShowArrowAnim(button.CanvasPosition + new Vector2(0, button.Height / 2 + 30));
        return true;
    }

    public override void OnGuideFinish() => button.Clicked = ownAction;
}

/// <summary>Somebody speaks, perhaps of a node or of the thing that the trigger named. Any tap goes on.</summary>
public sealed class DialogGuide(GuideTriggerType type, string term, Node? subject = null) : MergeGuide(type, term)
{
    /// <summary>So long it can't be tapped away.</summary>
    public float Seconds { get; init; } = 0.6f;

    public override bool Show(MergeGuideMenu host, MergeBoard board)
    {
        var (place, size) = subject != null ? (subject.CanvasPosition, subject.Size + new Vector2(40))
            : TargetProp != null ? (board.CanvasPlaceOf(TargetProp.Square), new Vector2(board.Look.Cell))
            : (Vector2.Zero, Vector2.Zero);
        host.Speak(this, place, size);
        if (size != Vector2.Zero) host.ShowArrowAnim(place + new Vector2(0, size.Y / 2));
        host.WaitForTap(Seconds);
        return true;
    }
}

/// <summary>The thing that the trigger named has to be tapped. It is chosen already, so one tap uses it.</summary>
public sealed class ItemGuide(GuideTriggerType type, string term) : MergeGuide(type, term)
{
    public override bool IsCompleted => TargetProp is not { IsOnBoard: true };

    public override bool Show(MergeGuideMenu host, MergeBoard board)
    {
        if (IsCompleted) return false;
        var place = board.CanvasPlaceOf(TargetProp!.Square);
        board.Input.SelectedProp = TargetProp;
        host.Speak(this, place, new(board.Look.Cell));
        host.ShowFingerAnim(place, place);
        return true;
    }
}

/// <summary>A finger shows how one thing is dragged onto its twin, while the board plays on.</summary>
/// <param name="findPair">From the board and the thing that the trigger named.</param>
public sealed class DragGuide(
    GuideTriggerType type, string term, Func<SquareGrid, PropLogic?, (PropLogic? Moved, PropLogic? Target)> findPair)
    : MergeGuide(type, term)
{
    /// <summary>The very first merge can't be missed.</summary>
    public override DragRule DragRule => Type == GuideTriggerType.Guide_DragMerge ? DragRule.OntoFirstThing : DragRule.Free;

    /// <summary>Without a thing of its own it ends with the next merge anywhere.</summary>
    public override bool IsCompleted => TargetProp != null && findPair(TargetProp.Board.Grid, TargetProp).Target == null;

    /// <summary>Between two squares.</summary>
    public static DragGuide Between(GuideTriggerType type, string term, (int Row, int Col) from, (int Row, int Col) to) =>
        new(type, term, (grid, _) => (grid.GetSquare(from.Row, from.Col)?.FilledProp, grid.GetSquare(to.Row, to.Col)?.FilledProp));

    /// <summary>Onto the webbed thing on a square, from its first free twin.</summary>
    public static DragGuide OntoWeb(GuideTriggerType type, string term, int row, int col) => new(type, term, (grid, _) =>
        grid.GetSquare(row, col)?.FilledProp is { IsImmovable: true } webbed
            ? (grid.Props.FirstOrDefault(prop => prop.IsAvailable && prop.PropId == webbed.PropId), webbed)
            : (null, null));

    public override bool Show(MergeGuideMenu host, MergeBoard board)
    {
        if (findPair(board.Rules.Grid, TargetProp) is not ({ IsAvailable: true } moved, { } target)) return false;
        if (!board.Rules.CanMerge(moved, target)) return false;
        var (from, to) = (board.CanvasPlaceOf(moved.Square), board.CanvasPlaceOf(target.Square));
        host.Speak(this, (from + to) / 2, Vector2.Abs(to - from) + new Vector2(board.Look.Cell));
        host.ShowFingerAnim(from, to);
        return true;
    }
}
