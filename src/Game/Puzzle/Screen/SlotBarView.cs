namespace Velmora.Game.Puzzle;

/// <summary>
/// The bar in which three of a kind clear: its frame for seven or eight slots, the tiles that glide along it,
/// and its warning when one more tile would fill it.
/// </summary>
public sealed class SlotBarView : Node
{
    const float Pitch = 117, NarrowWidth = 850, WideWidth = 960, FrameHeight = 139;

    /// <summary>The red line lies around the frame's rim.</summary>
    const float GlowReach = 30;

    readonly SlotBarFrame frame;
    readonly Shape redGlow;
    readonly Node tray;
    Sequence? warning;

    public SlotBarView()
    {
        Size = new(WideWidth, FrameHeight);
        Children =
        [
            redGlow = new Shape { Colors = [], Radius = 62, Stroke = 18, StrokeColor = new(0xFF, 0x3B, 0x55), Active = false },
            tray = new Node
            {
                Size = new(WideWidth, FrameHeight),
                Children =
                [
                    frame = new SlotBarFrame { Size = new(WideWidth, FrameHeight) },
                    Tiles = new Node { Name = "BarTiles", Size = new(WideWidth, FrameHeight) },
                    ExtraSlot = new ExtraSlotButton { X = 3.5f * Pitch },
                ],
            },
        ];
    }

    /// <summary>The tiles' parent.</summary>
    public Node Tiles { get; }

    /// <summary>Stands in the eighth place while that slot can still be had.</summary>
    public ExtraSlotButton ExtraSlot { get; }

    /// <summary>Seven slots, with or without the place for an eighth, or eight.</summary>
    public void SetSlots(int slots, bool offersExtra)
    {
        var isWide = slots == SlotBar.SlotsWithExtra || offersExtra;
        frame.Slots = slots;
        frame.Size = new(isWide ? WideWidth : NarrowWidth, FrameHeight);
        redGlow.Size = frame.Size + new Vector2(GlowReach * 2);
        ExtraSlot.KillTweens();
        (ExtraSlot.Scale, ExtraSlot.Interactable, ExtraSlot.Active) = (1, true, slots == SlotBar.Slots && offersExtra);
    }

    /// <summary>The eighth slot opens: below the button that offered it, or with a jolt that widens the bar.</summary>
    public void Widen()
    {
        if (ExtraSlot.Active)
        {
            frame.Slots = 8;
            ExtraSlot.Burst();
            return;
        }
        SetSlots(8, offersExtra: false);
        this.KillTweens();
        Tween.Sequence(this)
            .Append(this.ScaleTo(1.1f, 0.1f))
            .Append(this.ScaleTo(0.9f, 0.15f))
            .Append(this.ScaleTo(1, 0.15f));
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Booster_Grid_Appear));
        EngineUtility.PlayerVibrator(EVibatorType.Medium);
        PuzzleEffects.Play("SlotSpark", this, SlotPlace(7));
    }

    public Vector2 SlotPlace(int index)
    {
        var shown = frame.Width > NarrowWidth ? SlotBar.SlotsWithExtra : SlotBar.Slots;
        return new((index - (shown - 1) / 2f) * Pitch, 0);
    }

    /// <summary>Every tile of the bar glides to its slot; those under way keep the time they have left.</summary>
    public void Arrange(IEnumerable<TileItem> views, TileItem? arriving)
    {
        var slot = 0;
        foreach (var view in views)
        {
            var target = SlotPlace(slot++);
            var isOnItsWay = view.Slot == target && (view.Position == target || view.IsMoving());
            view.Slot = target;
            if (view == arriving) FlyIn(view, target);
            else if (!isOnItsWay) Glide(view, target);
        }
    }

    /// <summary>Swells quietly for as long as one more tile would fill the bar.</summary>
    public void Warn(bool isNearlyFull)
    {
        if (isNearlyFull == (warning != null)) return;
        warning?.Kill();
        warning = null;
        tray.Scale = 1;
        redGlow.Active = isNearlyFull;
        if (!isNearlyFull) return;
        redGlow.Alpha = 0.4f;
        warning = Tween.Sequence(tray);
        for (var i = 0; i < 2; i++)
        {
            warning.Append(Swell(1.05f)).Join(redGlow.FadeTo(1, 0.25f));
            warning.Append(Swell(1)).Join(redGlow.FadeTo(0.4f, 0.25f));
        }
        warning.Interval(0.6f);
        warning.SetLoops(-1);
    }

    Tween Swell(float to) => tray.ScaleTo(to, 0.25f).SetEase(Ease.InOutSine);

    /// <summary>From where it was taken, tilted like something thrown.</summary>
    static void FlyIn(TileItem view, Vector2 target)
    {
        var seconds = RemainingSeconds(view);
        var tilt = view.CanvasPosition.X >= 0 ? -20f : 20f;
        view.KillTweens();
        view.MoveTo(target, seconds).SetEase(Ease.OutCubic);
        view.ScaleTo(TileItem.BarScale, seconds / 2);
        Tween.Sequence(view)
            .Append(view.RotateTo(tilt, seconds * 0.4f))
            .Append(view.RotateTo(0, seconds * 0.6f).SetEase(Ease.OutBack))
            .Append(view.PunchRotation(4, 0.12f, 4)); // lands with a little clatter
    }

    static void Glide(TileItem view, Vector2 target)
    {
        var seconds = RemainingSeconds(view);
        view.KillTweens();
        view.MoveTo(target, seconds).SetEase(Ease.OutCubic);
        view.ScaleTo(TileItem.BarScale, seconds * 0.7f);
        view.RotateTo(0, seconds);
    }

    static float RemainingSeconds(TileItem view)
    {
        var now = Stage.Current.Clock.Time;
        var elapsed = now - view.MovesSince;
        if (elapsed < PuzzleTimes.BarMove) return MathF.Max(PuzzleTimes.BarMove - (float)elapsed, PuzzleTimes.ShortestBarMove);
        view.MovesSince = now;
        return PuzzleTimes.BarMove;
    }
}
