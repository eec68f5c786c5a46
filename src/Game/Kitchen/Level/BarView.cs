/*
 * Keeps the picture of the chosen tiles in step with the bar's rules. KitchenTable hands over each
 * tile's view through Receive, and later has sets of three taken out by Clap or Discard, or
 * everything by Empty. The dictionary of seats remembers for each view the slot it is heading for
 * and when it gets there, and CloseUp compares that with the order in the bar. The rules must
 * therefore change first: CloseUp looks up a seat for each tile in the bar, and fails on one that
 * was never received or has been taken out.
 */
namespace Velmora.Game.Kitchen;

/// <summary>Shows the <see cref="ChosenBar"/>: tiles fly into their slots, clap together in threes, and close up.</summary>
public sealed class BarView : Node
{
    const float Pitch = 128, TileScale = 0.89f, ClapSeconds = 0.15f;

    readonly ChosenBar bar;
    readonly Sprite warning;
    readonly Dictionary<FoodTile, Seat> seats = [];

    public BarView(KitchenKind kind, ChosenBar bar)
    {
        this.bar = bar;
        Y = -775;
        Children =
        [
            new Sprite(kind.Part("Bar")) { Y = -145, TakesTaps = true },
            warning = new Sprite("KitchenCommon[BarWarning]") { Active = false },
        ];
    }

    static double Now => Stage.Current.Clock.Time;

    /// <summary>
    /// The division is between integers: slot Slots / 2 lies at x 0, the next one at 128, the one
    /// before at -128.
    /// </summary>
    public static float SlotX(int slot) => (slot - ChosenBar.Slots / 2) * Pitch;

    public void Receive(KitchenTileItem view)
    {
        // Ends a fall that began on the belt; its tween would go on pulling at Y against the move
        // to the slot.
        view.KillTweens();
        view.TakesTaps = false;
        view.SetParent(this);
        seats[view.Tile] = new(view);
        view.ScaleTo(TileScale, KitchenPlay.SlotSeconds / 2);
        var landing = Tween.Sequence(view).Append(view.RotateTo(view.X < 0 ? 20 : -20, 0.26f)).Append(view.RotateTo(0, 0.13f));
        if (bar.HeldOf(view.Tile.Kind) > 0) landing.Append(view.PunchRotation(5, 0.1f)); // a third claps instead
        CloseUp();
        ShowWarning();
    }

    /// <summary>The three draw back and clap together. Answers where, on the canvas.</summary>
    public Vector2 Clap(FoodTile[] set)
    {
        var views = TakeOut(set);
        // Needs a set of three: the second view marks the middle. If it is at (0, 0), they meet at
        // (0, 77), after the outer two have drawn back 48 sideways to height 58 and the middle one
        // has risen to 125.
        var meeting = views[1].Position + new Vector2(0, 77);
        foreach (var (i, view) in views.Index())
        {
            var side = i - 1;
            view.SiblingIndex = Children.Count - (side == 0 ? 1 : 2);
            // Both moves together last Counter.MergeSeconds, the time FlyDish waits, so the plates
            // are gone just as the dish appears.
            Tween.Sequence(view)
                .Append(view.MoveTo(view.X + side * 48, side == 0 ? 125 : 58, ClapSeconds).SetEase(Ease.InOutQuad))
                .Join(view.ScaleTo(1.1f, ClapSeconds))
                .Join(view.RotateTo(side * -5, ClapSeconds))
                .Append(view.MoveTo(meeting, Counter.MergeSeconds - ClapSeconds).SetEase(Ease.InCubic))
                .OnComplete(view.Destroy);
        }
        Tween.Delay(ClapSeconds, () =>
        {
            KitchenEffects.Merge(this, meeting);
            GameManager.Sound.PlayUISound(nameof(SoundType.SFX_Kitchen_Match_Combine_Required));
        }, this);
        // The dish and the coins fly in another node, where a position local to the bar would mean
        // another place.
        return ToCanvas(meeting);
    }

    /// <summary>Three that nobody wanted.</summary>
    public void Discard(FoodTile[] set)
    {
        foreach (var view in TakeOut(set)) Vanish(view);
        GameManager.Sound.PlayAudio("SFX_DestroyTile_new");
        EngineUtility.PlayerVibrator(EVibatorType.Short);
    }

    public void Empty()
    {
        foreach (var view in TakeOut([.. seats.Keys])) Vanish(view);
        ShowWarning();
    }

    /// <summary>The warning stops pulsing and stays.</summary>
    public void ShowFailure()
    {
        warning.KillTweens();
        warning.FadeTo(1, 1);
        this.PunchPosition(new(14, 0), 0.5f, swings: 6);
    }

    KitchenTileItem[] TakeOut(FoodTile[] tiles)
    {
        // Keeps the order of the tiles passed in; Clap relies on it for left, middle and right.
        KitchenTileItem[] views = [.. tiles.Select(tile => seats[tile].View)];
        foreach (var view in views)
        {
            view.KillTweens();
            seats.Remove(view.Tile);
        }
        // The gap stays visible for a moment. If a new tile closes it sooner, this call finds the
        // slots already right and moves nothing.
        Tween.Delay(0.1f, CloseUp, this);
        return views;
    }

    /// <summary>A tile that is under way when its slot changes keeps its time of arrival.</summary>
    void CloseUp()
    {
        foreach (var (slot, tile) in bar.Tiles.Index())
        {
            var seat = seats[tile];
            if (seat.Slot == slot) continue;
            // A tile due in 0.3 seconds takes 0.3 to its new slot, one due in 0.05 takes 0.1, and
            // one at rest takes the full SlotSeconds.
            var seconds = seat.Move is { IsAlive: true } ? MathF.Max((float)(seat.Arrival - Now), 0.1f) : KitchenPlay.SlotSeconds;
            // Stops only the move, so the turning and shrinking begun in Receive play on.
            seat.Move?.Kill();
            (seat.Slot, seat.Arrival) = (slot, Now + seconds);
            seat.Move = seat.View.MoveTo(SlotX(slot), 0, seconds).SetEase(Ease.OutSine);
        }
    }

    void Vanish(KitchenTileItem view)
    {
        KitchenEffects.Vanish(this, view.Position);
        view.ScaleTo(0, 0.2f).SetEase(Ease.OutSine).OnComplete(view.Destroy);
    }

    void ShowWarning()
    {
        // Without this, each tile that leaves the state as it was would restart the pulse.
        if (warning.Active == bar.IsNearlyFull) return;
        warning.KillTweens();
        (warning.Active, warning.Alpha) = (bar.IsNearlyFull, 0.4f);
        if (warning.Active) warning.FadeTo(1, 1).SetLoops(-1, yoyo: true);
    }

    sealed record Seat(KitchenTileItem View)
    {
        /// <summary>
        /// Matches no slot, so CloseUp sends a newly received tile on its way even to slot 0.
        /// </summary>
        public int Slot { get; set; } = -1;

        public double Arrival { get; set; }

        public Tween? Move { get; set; }
    }
}
