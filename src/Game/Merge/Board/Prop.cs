/*
 * Draws one PropLogic and carries out its movement, whose state is kept in the logic rather than
 * here. The node itself holds place and cell size, while the inner figure takes scaling and
 * leaning, so both can run at once. Lift and Glide set a state that Advance must then work off
 * frame by frame; JumpFrom runs on a tween instead. All three go through Begin, and gliding and
 * jumping end in Rest.
 */
namespace Velmora.Game.Merge;

/// <summary>Shows a thing of the board with its cover, and moves it as the hand and the rules say.</summary>
public sealed class Prop : Node
{
    /// <summary>Pictures are drawn for squares of this size.</summary>
    public const float Side = 180;

    /// <summary>Shares of the remaining way, in each frame.</summary>
    const float DragPull = 0.4f, GlidePull = 0.2f;

    /// <summary>
    /// Gliding covers a fifth of the rest each frame and would never quite arrive, so it snaps home
    /// below RestingDistance: from 300 away that takes 16 frames.
    /// </summary>
    const float RestingDistance = 9.6f, InBubble = 0.8f, InHand = 1.15f, JumpSeconds = 0.4f, Beat = 0.15f;

    static readonly SKColor Dimmed = new(190, 190, 190);

    readonly MergeBoard board;
    readonly Node figure;
    readonly Sprite body, cover;
    BubbleClock? clock;

    public Prop(MergeBoard board, PropLogic logic)
    {
        (this.board, PropLogic) = (board, logic);
        Scale = board.Look.Cell / Side;
        Children = [figure = new Node { Children = [body = new Sprite(), cover = new Sprite()] }];
        Refresh();
    }

    public PropLogic PropLogic { get; }

    Vector2 Home => board.PlaceOf(PropLogic.Square);

    /// <summary>Shows the thing and its cover as they are now.</summary>
    public void Refresh()
    {
        var attachment = PropLogic.AttachmentLogic;
        body.Key = board.Look.Picture(PropLogic.AssetName);
        body.Active = !PropLogic.IsPetrified;
        body.Tint = attachment is WebLogic ? Dimmed : SKColors.White;
        body.Scale = PropLogic.IsSilenced ? InBubble : 1;
        cover.Active = attachment != null;
        if (attachment != null) cover.Key = board.Look.Picture(attachment.AssetName);
        // Rebuilt each time, as the attachment may have changed or gone.
        clock?.Destroy();
        clock = attachment is BubbleLogic bubble ? figure.Add(new BubbleClock(bubble) { Y = -72 }) : null;
    }

    public void Lift()
    {
        Begin(PropMovementState.Draging);
        figure.ScaleTo(InHand, Beat).SetEase(Ease.OutBack);
    }

    /// <summary>To its square, from wherever it is.</summary>
    public void Glide()
    {
        // Read before Begin, which resets it to 1; a prop let go at 1.15 then shrinks smoothly
        // instead of jumping in size.
        var scale = figure.Scale;
        Begin(PropMovementState.Moveing);
        Swing(scale, 1);
    }

    public void JumpFrom(Vector2 place)
    {
        Begin(PropMovementState.Bouncing);
        Position = place;
        figure.Scale = 0.5f;
        figure.ScaleTo(1, JumpSeconds / 2);
        // A jump to a lower square gets the higher arc.
        this.JumpTo(Home, Home.Y < place.Y ? 192 : 96, JumpSeconds).OnComplete(() =>
        {
            Rest();
            // This may have changed during the jump; the prop then lands without bounce or effect.
            if (!PropLogic.IsAvailable) return;
            Swing(1, 0.8f, 1.05f, 1);
            board.Play("FX_ItemGenerate", PropLogic.Square);
        });
    }

    /// <summary>One frame of following the pointer, or of gliding home.</summary>
    public void Advance(Vector2 pointer)
    {
        if (PropLogic.MovementState == PropMovementState.Draging) Position = Vector2.Lerp(Position, pointer, DragPull);
        if (PropLogic.MovementState != PropMovementState.Moveing) return;
        Position = Vector2.Lerp(Position, Home, GlidePull);
        if (Vector2.Distance(Position, Home) < RestingDistance) Rest();
    }

    /// <summary>On its square, at once.</summary>
    public void Rest()
    {
        Position = Home;
        PropLogic.MovementState = PropMovementState.Static;
    }

    public void ShowSelected() => Swing(1, 0.8f, 1.1f, 0.95f, 1.05f, 1);

    public void ShowPunchAnim() => Swing(0.7f, 1.1f, 0.95f, 1);

    public void ShowMerged()
    {
        ClearAnim();
        figure.Scale = 0.9f;
        Tween.Sequence(figure)
            .Append(figure.ScaleTo(0.6f, 0.08f).SetEase(Ease.InOutSine))
            .Append(figure.ScaleTo(1.2f, 0.12f))
            .Append(figure.ScaleTo(1, 0.1f).SetEase(Ease.InQuad));
    }

    /// <summary>Leans twice towards its twin.</summary>
    public void ShowMergeHintAnim(Prop twin)
    {
        Swing(1, 1.1f, 1, 1.1f, 1);
        // Comes after Swing, since that clears the figure's tweens and position; four loops of one
        // Beat last as long as its four scales.
        figure.MoveTo(Vector2.Normalize(twin.Home - Home) * 14, Beat).SetLoops(4, yoyo: true);
    }

    void Begin(PropMovementState state)
    {
        // Stops a running jump, which would otherwise go on moving the node against the new state.
        this.KillTweens();
        ClearAnim();
        PropLogic.MovementState = state;
        // Last among its siblings, to be drawn over them; it must therefore already have a parent.
        SiblingIndex = Parent!.Children.Count - 1;
    }

    void Swing(float start, params float[] scales)
    {
        ClearAnim();
        figure.Scale = start;
        var swing = Tween.Sequence(figure);
        foreach (var scale in scales) swing.Append(figure.ScaleTo(scale, Beat));
    }

    void ClearAnim()
    {
        figure.KillTweens();
        (figure.Scale, figure.Position) = (1, Vector2.Zero);
    }
}
