/*
 * Keeps a Prop view for each thing on the grid and stands between the rules and the player. The
 * rules tell their changes through Told, and Show turns them into views, sounds and effects. In
 * the other direction, presses, holds and releases go to BoardInput, which calls the rules. The
 * views must mirror the grid: PropAdded puts one in, PropRemoved takes it out, and looking up a
 * thing without a view throws.
 */
namespace Velmora.Game.Merge;

/// <summary>The squares with the things on them. It shows the board's news, and hands the finger to <see cref="BoardInput"/>.</summary>
public sealed class MergeBoard : Node, IPressable
{
    const int HighestNote = 11;

    readonly Dictionary<PropLogic, Prop> views = [];
    readonly Node effectRoot;
    readonly SelectedBox selectedBox;
    readonly Sprite canMergeGlow;

    public MergeBoard(MergeLook look, MergeComponent rules)
    {
        (Look, Rules) = (look, rules);
        Input = new(this);
        // Set before the first AddView, since PlaceOf reckons from Width and Height.
        Size = new Vector2(rules.Grid.Cols, rules.Grid.Rows) * look.Cell;
        (TakesTaps, KeepsSides) = (true, true);
        Children =
        [
            new Sprite(look.Cloth),
            canMergeGlow = new Sprite("Sign[Rays]", look.Cell * 1.7f, look.Cell * 1.7f) { Tint = Skin.Yellow.Bottom, Active = false },
            selectedBox = new SelectedBox(look.Cell),
            Things = new Node(),
            effectRoot = new Node(),
        ];
        // Things already on the grid get their views without an arrival; only later ones come
        // through Show.
        foreach (var prop in rules.Grid.Props) AddView(prop);
        // The menu subscribes after this constructor has run, so the views are up to date when it
        // hears the same news.
        rules.Told += Show;
    }

    public MergeLook Look { get; }

    public MergeComponent Rules { get; }

    public BoardInput Input { get; }

    /// <summary>Holds the views of all things.</summary>
    public Node Things { get; }

    /// <summary>Where on the canvas the things out of the supply and the storage start.</summary>
    public required Func<Arrival, Vector2> SourceOf { get; init; }

    public Prop ViewOf(PropLogic prop) => views[prop];

    /// <summary>
    /// The middle of a square, with (0, 0) in the middle of the board, y upwards and row 0 at the
    /// top. With 7 columns, 9 rows and a cell of 100, the first square lies at (-300, 400).
    /// </summary>
    public Vector2 PlaceOf(Square square) => new((square.Col + 0.5f) * Look.Cell - Width / 2, Height / 2 - (square.Row + 0.5f) * Look.Cell);

    public Vector2 CanvasPlaceOf(Square square) => ToCanvas(PlaceOf(square));

    /// <summary>Null outside the board.</summary>
    public Square? SquareAt(Vector2 place) =>
        Rules.Grid.GetSquare((int)MathF.Floor((Height / 2 - place.Y) / Look.Cell), (int)MathF.Floor((place.X + Width / 2) / Look.Cell));

    /// <summary>
    /// Also answers for places outside the board, where SquareAt gives null.
    /// </summary>
    public Square GetClosestSquare(Vector2 place) => Rules.Grid.Squares.MinBy(square => Vector2.DistanceSquared(PlaceOf(square), place))!;

    public void Play(string effect, Square square, SKColor[]? colors = null) =>
        MergeEffects.Play(effect, effectRoot, CanvasPlaceOf(square), colors);

    public void OnPress(Pointer pointer) => Input.Press(FromCanvas(pointer.Position));

    public void OnRelease(Pointer pointer) => Input.Release(FromCanvas(pointer.Position));

    /// <summary>Lights the thing that the dragged one would merge with.</summary>
    public void ShowCanMerge(PropLogic? target)
    {
        // The turning below has no end, so the old tweens must go before a new target starts its
        // own.
        canMergeGlow.KillTweens();
        canMergeGlow.Active = target != null;
        if (target == null) return;
        (canMergeGlow.Position, canMergeGlow.Scale, canMergeGlow.Rotation) = (PlaceOf(target.Square), 0, 0);
        // Starts from the scale of 0 set above and after a delay, so a thing that the finger
        // merely passes doesn't flash.
        canMergeGlow.ScaleTo(1, 0.2f).SetDelay(0.2f).SetEase(Ease.OutBack);
        canMergeGlow.RotateTo(-360, 8).SetEase(Ease.Linear).SetLoops(-1);
    }

    protected override void OnUpdate()
    {
        var pointer = FromCanvas(Stage.Current.Input.Pointer.Position);
        // Comes before the views advance, so a drag that begins in this frame has already lifted
        // its view.
        Input.Hold(pointer);
        foreach (var view in views.Values) view.Advance(pointer);
        // Stays outside the loop over the views: news told here can reach AddView, and a
        // dictionary that grows while it is being walked throws.
        Rules.Update();

        // The box hides while the chosen thing moves, but the choice itself stays.
        if (Input.SelectedProp is { MovementState: PropMovementState.Static } selected) selectedBox.Show(PlaceOf(selected.Square));
        else selectedBox.Active = false;
    }

    /// <summary>No release reaches a board that has left the screen.</summary>
    protected override void OnDisable() => Input.Cancel();

    void Show(BoardNews news)
    {
        switch (news)
        {
            case PropAdded added:
                Arrive(AddView(added.Prop), added);
                break;
            case PropRemoved(var prop):
                // Must come before the view is removed: letting go of a held thing may still look
                // up its view to glide it back.
                Input.Forget(prop);
                if (prop.AttachmentLogic is WebLogic) Play("FX_Boxbreak", prop.Square, [Palette.GoldThread]);
                if (views.Remove(prop, out var view)) view.Destroy();
                break;
            case PropMoved(var prop):
                views[prop].Glide();
                break;
            case PropsMerged(var result, var rank):
                Input.SelectedProp = result;
                // Ranks above the highest note repeat it: rank 14 plays merge_11.
                GameManager.Sound.PlayAudio($"merge_{Math.Min(rank, HighestNote)}");
                EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
                break;
            case ContentHandedOut(var holder):
                GameManager.Sound.PlayAudio(nameof(SoundType.SFX_ClickGenerator));
                // Only a holder that has just given its last content bursts.
                if (holder.Contents.Count == 0) Play("FX_Boxbreak", holder.Square, Look.Confetti);
                break;
            case CoverOpened(var prop, var cover):
                Uncover(views[prop], cover);
                break;
        }
    }

    Prop AddView(PropLogic prop) => views[prop] = Things.Add(new Prop(this, prop) { Position = PlaceOf(prop.Square) });

    void Arrive(Prop view, PropAdded added)
    {
        switch (added.Arrival)
        {
            case Arrival.Merged:
                view.ShowMerged();
                Play("PropMergeEffect", added.Prop.Square);
                break;
            case Arrival.Replacing:
                // Hands the choice on to the thing that takes the chosen one's square. This needs
                // the old thing to be still chosen, and its PropRemoved clears that.
                if (Input.SelectedProp?.Square == added.Prop.Square) Input.SelectedProp = added.Prop;
                view.ShowPunchAnim();
                Play("FX_ItemGenerate", added.Prop.Square);
                break;
            case Arrival.OutOfProp:
                // News of this arrival must carry the square it came from.
                view.JumpFrom(PlaceOf(added.From!));
                break;
            case Arrival.Dropped or Arrival.Presented:
                // SourceOf answers in canvas places, while the views jump in the board's own.
                view.JumpFrom(FromCanvas(SourceOf(added.Arrival)));
                break;
            case Arrival.OutOfSupply or Arrival.OutOfStorage:
                view.JumpFrom(FromCanvas(SourceOf(added.Arrival)));
                GameManager.Sound.PlayAudio(nameof(SoundType.SFX_ClickGenerator));
                break;
        }
    }

    void Uncover(Prop view, PropAttachmentLogic cover)
    {
        view.Refresh();
        view.ShowPunchAnim();
        if (cover is not BubbleLogic)
        {
            Play("FX_Boxbreak", view.PropLogic.Square, Look.Confetti);
            if (Look.OutOfBoxes != null) MergeEffects.Flutter(Look.OutOfBoxes, effectRoot, PlaceOf(view.PropLogic.Square));
            return;
        }
        Play("FX_BubbleBreak", view.PropLogic.Square);
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Pop_Element_Break));
    }
}
