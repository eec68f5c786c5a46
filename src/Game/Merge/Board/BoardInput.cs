namespace Velmora.Game.Merge;

/// <summary>Turns the finger into choosing, tapping, dragging and dropping. Places are the board's own.</summary>
public sealed class BoardInput(MergeBoard board)
{
    const float DragMoveLimit = 15;

    /// <summary>Within this share of a square the finger means that square, not its neighbour.</summary>
    const float CoreShare = 0.7f;

    /// <summary>A twin that the finger has only just slid off still takes the drop.</summary>
    const double HoverSeconds = 0.1;

    PropLogic? grabbed, hovered, lastTwin;
    Vector2 pressPlace, lastPlace;
    double lastTwinTime;
    bool isDragging, wasSelected;

    /// <summary>A thing was tapped; true if it was the chosen one before.</summary>
    public event Action<PropLogic, bool>? Tapped;

    public PropLogic? SelectedProp { get; set; }

    /// <summary>What a guide allows.</summary>
    public Func<DragRule> Rule { get; set; } = () => DragRule.Free;

    public bool IsHolding => grabbed != null;

    static double Now => Stage.Current.Clock.UnscaledTime;

    public void Press(Vector2 place)
    {
        if (grabbed != null || board.SquareAt(place)?.FilledProp is not { MovementState: PropMovementState.Static } prop) return;
        (grabbed, pressPlace, lastPlace, lastTwin) = (prop, place, place, null);
        wasSelected = SelectedProp == prop;
        if (!prop.IsPetrified) SelectedProp = prop;
    }

    /// <summary>Once a frame.</summary>
    public void Hold(Vector2 place)
    {
        if (grabbed == null || !(isDragging || BeginDrag(place))) return;
        lastPlace = place;
        var twin = FindTarget(place, null) is var square && IsGood(square) ? square.FilledProp : null;
        if (twin != null) (lastTwin, lastTwinTime) = (twin, Now);
        Hover(twin);
    }

    public void Release(Vector2 place)
    {
        if (grabbed is not { } prop) return;
        var target = isDragging || BeginDrag(place) ? FindTarget(place, place + (place - lastPlace)) : null;
        var isAllowed = Rule() == DragRule.Free || target?.FilledProp is { PropId: PropIds.FirstMain };
        Cancel();
        if (target != null && isAllowed) board.Rules.Drop(prop, target);
        else if (target == null && board.SquareAt(place) == prop.Square) Tapped?.Invoke(prop, wasSelected);
    }

    /// <summary>Lets go: what was dragged glides back.</summary>
    public void Cancel()
    {
        if (isDragging && grabbed is { IsOnBoard: true }) board.ViewOf(grabbed).Glide();
        (grabbed, isDragging) = (null, false);
        Hover(null);
    }

    public void Forget(PropLogic prop)
    {
        if (SelectedProp == prop) SelectedProp = null;
        if (grabbed == prop) Cancel();
    }

    bool BeginDrag(Vector2 place)
    {
        if (grabbed is not { IsImmovable: false, IsPetrified: false } || Rule() == DragRule.None) return false;
        if (Vector2.Distance(place, pressPlace) <= DragMoveLimit) return false;
        board.ViewOf(grabbed).Lift();
        return isDragging = true;
    }

    void Hover(PropLogic? twin)
    {
        if (hovered != twin) board.ShowCanMerge(hovered = twin);
    }

    /// <summary>The square that the player means: a twin near the finger wins over the square right below it.</summary>
    /// <param name="heading">At a release: where the finger would be a frame later.</param>
    Square FindTarget(Vector2 place, Vector2? heading)
    {
        if (board.SquareAt(place) is not { } hit) return board.GetClosestSquare(place);
        if (IsGood(hit)) return hit;
        if (Leaning(hit, place - board.PlaceOf(hit)) is { } beside && IsGood(beside)) return beside;
        if (heading is not { } ahead) return hit;

        var justLeft = lastTwin is { IsOnBoard: true } && Now - lastTwinTime <= HoverSeconds ? lastTwin.Square : null;
        return Array.Find([board.SquareAt(ahead), board.SquareAt(lastPlace), justLeft], IsGood) ?? hit;
    }

    /// <summary>The neighbour at whose edge the finger is.</summary>
    Square? Leaning(Square square, Vector2 offset)
    {
        var distance = Vector2.Abs(offset);
        if (MathF.Max(distance.X, distance.Y) < board.Look.Cell / 2 * CoreShare) return null;
        return distance.X > distance.Y
            ? board.Rules.Grid.GetSquare(square.Row, square.Col + MathF.Sign(offset.X))
            : board.Rules.Grid.GetSquare(square.Row - MathF.Sign(offset.Y), square.Col);
    }

    bool IsGood(Square? square) => square?.FilledProp is { } prop && (board.Rules.CanMerge(grabbed!, prop) || prop.Accepts(grabbed!));
}

public enum DragRule { Free, OntoFirstThing, None }
