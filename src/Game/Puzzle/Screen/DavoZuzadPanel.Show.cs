/*
 * Turns what the play reports through IPuzzleShow into moving tiles, sounds and bars. StartLevel
 * sets this panel as the play's Show; a tap enters at Press, and the play's answers arrive in the
 * On methods. The play may move on during a flight, so the landing steps look at it again before
 * they put a tile down. The board maps a tile to its view until Destroy forgets it. Many callbacks
 * end in ArrangeBar or Follow, which bring the rest of the screen in line.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Puzzle;

/// <summary>Shows what the play has just done. The play is always ahead of its picture, so the next tap never waits.</summary>
public sealed partial class DavoZuzadPanel : IPuzzleShow
{
    static readonly string[] TapSounds = ["SFX_ClickTile_new", "SFX_ClickTile_pop"];

    /// <summary>Where a tile burst last: rockets rise from there.</summary>
    Vector2 lastBurst;

    /// <summary>A booster places three, one after the other.</summary>
    int fireworksPlaced;

    void Press(TileItemData tile)
    {
        if (PanelData != null) play.Press(tile);
    }

    void IPuzzleShow.OnTaken(TileItemData tile, TakeCause cause)
    {
        var view = board[tile];
        view.Land();
        view.LetTapsThrough();
        view.StopHint();
        view.Picture.RotateTo(0, 0.15f);
        view.SetParent(bar.Tiles);
        view.SetDark(false);
        ArrangeBar(view);
        if (cause == TakeCause.Finger) TapFeedback.Give(Stage.Current.Random.Pick(TapSounds));
        Follow();
    }

    void IPuzzleShow.OnCoverChanged(TileItemData tile)
    {
        // A tile that Destroy has already forgotten has no view left, and its change is passed
        // over.
        if (!board.Tiles.TryGetValue(tile, out var view)) return;
        view.SetDark(tile.IsDark);
        view.RefreshClickState();
    }

    void IPuzzleShow.OnRefused(TileItemData tile)
    {
        board[tile].PlayShakeAnim();
        board[tile].Attachment.Refuse();
    }

    void IPuzzleShow.OnMatched(PuzzleMatch match)
    {
        GameManager.Task.AddTargetCollection(TaskTarget.MatchTiles, 1);
        GameManager.Event.FireNow(this, DavoZuzadDestroyEventArgs.Create());
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.DavoZuzad, match.BarCount));
        if (match.Praise is { } word) ShowPraise(word);
        ShowFirstLevelGuideText(false);
        // Read before the loop: the second pass forgets this very tile, and a lookup after that
        // would find no view.
        var middle = board[match.Tiles[1]].Position;
        for (var i = 0; i < match.Tiles.Length; i++)
        {
            var view = board[match.Tiles[i]];
            // Only the last tile is heard, so a match sounds once. The view is fetched above
            // because Destroy takes it off the board; it still glides 40 percent of the way to the
            // middle: from 0 towards 100 it stops at 40.
            Destroy(match.Tiles[i], isHeard: i == match.Tiles.Length - 1);
            view.MoveTo(Vector2.Lerp(view.Position, middle, 0.4f), 0.2f).SetEase(Ease.InQuad);
        }
        RingChord();
        // The gap closes after a wait; ArrangeBar then reads the bar as it is at that time, with
        // tiles taken meanwhile.
        After(PuzzleTimes.CloseGap, () => ArrangeBar(null));
        Follow();
        ShowProgress();
        offers.Refresh();
    }

    void IPuzzleShow.OnLastTriple(TileItemData[] tiles)
    {
        offers.Hide();
        GameManager.Sound.PlayAudio("SFX_Tile_Happy_Ending");
        // Running moves are finished at once, so the last animation starts from the tiles' end
        // positions.
        foreach (var tile in tiles) board[tile].KillTweens(complete: true);
        board[tiles[0]].SiblingIndex = int.MaxValue;
        AnimUtil.ShowLastTileDestroyAnim(board[tiles[0]], board[tiles[1]], board[tiles[2]]);
    }

    void IPuzzleShow.OnHeld(TileItemData tile, int order)
    {
        // stays above the bar until it has left it
        var view = board[tile];
        view.MovesSince = double.MinValue;
        // Kept in canvas coordinates, because the tile flies under its old parent and joins the
        // holding row only in Settle.
        var place = holdingRow.ToCanvas(HoldingRowView.PlaceOf(tile, play.HoldingRow));
        if (order == 0)
        {
            propShow.Carry(view, place, Settle);
        }
        else
        {
            view.KillTweens();
            // Order 1 starts without delay and order 2 after 0.2 seconds; the interval adds 0.4,
            // so they jump at 0.4 and 0.6 seconds.
            Tween.Sequence(view)
                .Interval(0.4f)
                .Call(() => GameManager.Sound.PlayAudio("SFX_UndoTool"))
                .Append(view.JumpTo(view.Parent!.FromCanvas(place), 60, 0.25f)).Join(view.ScaleTo(1, 0.2f)).Join(view.RotateTo(0, 0.2f))
                .Call(Settle)
                .SetDelay((order - 1) * 0.2f);
        }
        Follow();

        void Settle()
        {
            // The tile may have left the row during its flight, and must not be pulled back then.
            // Its place is worked out anew, since the pile may have changed too.
            if (!play.HoldingRow.Contains(tile)) return;
            view.SetParent(holdingRow);
            PutDown(view, HoldingRowView.PlaceOf(tile, play.HoldingRow));
        }
    }

    /// <summary>Where a tile of a pile was taken, those above it sink.</summary>
    void SinkHeldTiles()
    {
        foreach (var (tile, _) in play.HoldingRow.Tiles)
        {
            var (view, place) = (board[tile], HoldingRowView.PlaceOf(tile, play.HoldingRow));
            // A tile still in flight has another parent and is left to Settle, which finds its
            // current place on landing.
            if (view.Parent == holdingRow && view.Position != place) view.MoveTo(place, 0.15f);
        }
    }

    /// <summary>The bar swells while it warns: what left it meanwhile takes the last bit of its way here.</summary>
    static void PutDown(TileItem view, Vector2 place)
    {
        (view.Scale, view.Rotation) = (1, 0);
        view.MoveTo(place, 0.08f);
        view.RefreshClickState();
    }

    void IPuzzleShow.OnReturned(TileItemData tile)
    {
        var view = board[tile];
        view.MovesSince = double.MinValue;
        propShow.Carry(view, board.ToCanvas(BoardView.PlaceOf(tile.Place!)), () =>
        {
            // A tile may have lost its place again before it lands, and this landing is then
            // dropped. PutBack comes before PutDown, whose target is a place on the board.
            if (tile.Place == null) return;
            board.PutBack(view);
            view.SetDark(tile.IsDark);
            PutDown(view, BoardView.PlaceOf(tile.Place));
        });
        Follow();
    }

    void IPuzzleShow.OnParting(TileItemData left, TileItemData right)
    {
        GameManager.Sound.PlayAudio("SFX_Gule_Tile_Break_Slime");
        board[right].Attachment.Tear();
        Part(board[left], -1);
        Part(board[right], 1);

        static void Part(TileItem view, int side)
        {
            view.Land();
            view.LetTapsThrough();
            view.SiblingIndex = int.MaxValue;
            // Both moves are measured from this starting place, not from each other. The left
            // tile, side -1, first goes 5 to the right, then ends 55 to the left of it.
            var place = view.Position;
            Tween.Sequence(view)
                .Append(view.MoveTo(place + new Vector2(-5 * side, 16), 0.16f)).Join(view.ScaleTo(1.1f, 0.16f))
                .Append(view.MoveTo(place + new Vector2(55 * side, 6), 0.33f).SetEase(Ease.OutBack)).Join(view.RotateTo(-19 * side, 0.33f));
        }
    }

    void IPuzzleShow.OnClaimed(TileItemData tile, float seconds)
    {
        var view = board[tile];
        view.Land();
        view.LetTapsThrough();
        view.SiblingIndex = int.MaxValue;
        view.PlayPropAbsorbAnim(seconds);
    }

    void IPuzzleShow.OnAttachChanged(TileItemData tile) => board[tile].Attachment.Change();

    void IPuzzleShow.OnAttachReleased(TileItemData tile, AttachLogic attach, bool showEffect)
    {
        if (!board.Tiles.TryGetValue(tile, out var view)) return;
        if (showEffect) view.Attachment.Break(attach);
        else view.Attachment.Hide();
    }

    void IPuzzleShow.OnCollected(TileItemData tile, AttachLogic attach)
    {
        if (attach is not AttachLogic_3)
        {
            bars.Fuel.Count(play.OilDrumCount);
            GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Collection_OilDrum_Fly));
            return;
        }
        // The total is kept in a local for the coin's landing: if two are collected quickly, the
        // first still shows its own number, while LevelAttempt already has the newer one.
        var gold = LevelAttempt.Current.Gold = play.GoldCount;
        GameManager.Sound.PlayAudio("SFX_Butterfly_Tile_Collect");
        var coin = GameManager.ObjectPool.SpawnWithRecycle<GoldFlyObject>(GoldFlyObject.Pool, 5, effects);
        coin.CanvasPosition = board[tile].CanvasPosition;
        coin.OnShow(effects.FromCanvas(bars.Gold.Icon.CanvasPosition), () => bars.Gold.Count(gold));
    }

    void IPuzzleShow.OnFireworks(TileItemData firework, IReadOnlyList<TileItemData> targets)
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Prop_Bomb));
        // The rockets start where Destroy last noted a burst. Rocket i is given i times
        // FireworkInterval, so the first gets 0 and the third two intervals.
        for (var i = 0; i < targets.Count; i++) FlyRocket(lastBurst, board[targets[i]], i * PuzzleTimes.FireworkInterval);
    }

    void IPuzzleShow.OnDestroyed(TileItemData tile)
    {
        Destroy(tile, isHeard: true);
        ArrangeBar(null);
        Follow();
    }

    void IPuzzleShow.OnBecameFirework(TileItemData tile)
    {
        var view = board[tile];
        // With Triple at 3 the remainder runs 0, 1, 2 and then 0 again, so the delays are 0, 0.2
        // and 0.4 seconds and the next three begin at 0.
        var order = fireworksPlaced++ % SlotBar.Triple;
        view.Land();
        view.Attachment.Hide();
        Tween.Sequence(view)
            .Append(view.ScaleTo(0, 0.12f))
            .Call(() =>
            {
                // The picture changes at scale 0, where the swap can't be seen.
                view.SetImage();
                GameManager.Sound.PlayAudio("SFX_Booster_Rocket_Appear");
                PuzzleEffects.Play("SlotSpark", board, view.Position);
            })
            .Append(view.ScaleTo(1.2f, 0.2f).SetEase(Ease.OutBack)).Append(view.ScaleTo(1, 0.2f))
            .SetDelay(order * 0.2f);
    }

    void IPuzzleShow.OnShuffled(IReadOnlyList<ShuffledTile> tiles)
    {
        GameManager.Sound.PlayAudio("SFX_ShuffleTool");
        foreach (var (tile, _, _) in tiles)
        {
            var view = board[tile];
            view.Land();
            view.KillTweens();
            view.Scale = 1;
            view.Interactable = false;
            view.Attachment.Hide(); // first: a covered one has not come to light
            view.SetDark(false);
        }
        board.Sort();
        swirl.Start([.. tiles.Select(move => (board[move.Tile], BoardView.PlaceOf(move.To), move.From.MapID, move.To.MapID))]);
        Follow();
    }

    void IPuzzleShow.OnSlotAdded()
    {
        bar.Widen();
        ArrangeBar(null);
        Follow();
    }

    void IPuzzleShow.OnGoodTap(TileItemData tile) => ShowThumbEffect(effects.FromCanvas(board[tile].CanvasPosition));

    void Destroy(TileItemData tile, bool isHeard)
    {
        // A second call for the same tile ends here. The position is noted and the tile forgotten
        // before the burst, so later lookups no longer find it.
        if (!board.Tiles.TryGetValue(tile, out var view)) return;
        lastBurst = view.CanvasPosition;
        board.Forget(tile);
        view.DestroyTile(isHeard);
    }

    /// <summary>Every tile of the bar glides to its slot.</summary>
    void ArrangeBar(TileItem? arriving)
    {
        // The play's bar can hold a tile whose view is gone, so those are filtered out; the event
        // still carries the play's own count.
        bar.Arrange(play.Bar.Tiles.Where(board.Tiles.ContainsKey).Select(tile => board[tile]), arriving);
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.TilePosFill, play.Bar.Count));
    }

    /// <summary>What depends on the state of the board, the bar or the holding row.</summary>
    void Follow()
    {
        bar.Warn(play.IsNearlyFull && !play.IsGameWin);
        holdingRow.Refresh(play.HoldingRow);
        SinkHeldTiles();
        RefreshSkillItemState();
        // the crane is new, and the bar shows what it is for
        if (skillFree == TotalItemData.Prop_Grab) ButtonOf(skillFree).PlayFingerAnim(play.Bar.OpenCount >= PuzzlePlay.ContinueTiles);
    }
}
