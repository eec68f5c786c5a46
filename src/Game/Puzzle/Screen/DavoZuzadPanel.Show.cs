namespace Velmora.Game;

/// <summary>Shows what the play has just done. The play is always ahead of its picture, so the next tap never waits.</summary>
public sealed partial class DavoZuzadPanel : IPuzzleShow
{
    /// <summary>Where a tile burst last: rockets rise from there.</summary>
    Vector2 lastBurst;

    static readonly string[] TapSounds = ["SFX_ClickTile_new", "SFX_ClickTile_pop"];

    void Press(TileItemData tile)
    {
        PanelData!.LastInputTime = Stage.Current.Clock.UnscaledTime;
        play.Press(tile);
    }

    void IPuzzleShow.OnTaken(TileItemData tile, TakeCause cause)
    {
        var view = board[tile];
        view.Interactable = false;
        view.PlayImageAnim(false);
        view.SetParent(bar.Tiles);
        view.SetDark(false);
        ArrangeBar(view);
        if (cause == TakeCause.Finger) TapFeedback.Give(Stage.Current.Random.Pick(TapSounds));
        Follow();
    }

    void IPuzzleShow.OnCoverChanged(TileItemData tile)
    {
        if (board.Tiles.TryGetValue(tile, out var view)) view.SetDark(tile.IsDark);
    }

    void IPuzzleShow.OnRefused(TileItemData tile) => board[tile].PlayShakeAnim();

    void IPuzzleShow.OnMatched(PuzzleMatch match)
    {
        for (var i = 0; i < match.Tiles.Length; i++) Destroy(match.Tiles[i], isHeard: i == match.Tiles.Length - 1);
        if (match.Praise is { } word) ShowPraise(word);
        GameManager.Task.AddTargetCollection(TaskTarget.MatchTiles, 1);
        GameManager.Event.FireNow(this, DavoZuzadDestroyEventArgs.Create());
        GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.DavoZuzad, match.BarCount));
        GameManager.Task.AddDelayTriggerTask(PuzzleTimes.CloseGap, () => ArrangeBar(null));
        Follow();
        ShowProgress();
    }

    void IPuzzleShow.OnLastTriple(TileItemData[] tiles)
    {
        GameManager.Sound.PlayAudio("SFX_Tile_Happy_Ending");
        for (var i = 0; i < tiles.Length; i++)
        {
            var view = board[tiles[i]];
            view.JumpTo(view.Position, 90, 0.45f).SetDelay(i * 0.07f);
            view.PunchRotation(16, 0.5f, 3).SetDelay(i * 0.07f);
        }
    }

    void IPuzzleShow.OnHeld(TileItemData tile, int order)
    {
        holdingRow.Take(board[tile], play.HoldingRow, order);
        GameManager.Sound.PlayAudio("SFX_UndoTool");
        ArrangeBar(null);
        Follow();
    }

    void IPuzzleShow.OnReturned(TileItemData tile)
    {
        var view = board[tile];
        board.PutBack(view);
        view.KillTweens();
        view.MoveTo(BoardView.PlaceOf(tile.Place!), 0.35f).SetEase(Ease.OutCubic);
        view.ScaleTo(1, 0.35f);
        view.RotateTo(0, 0.2f);
        view.Interactable = true;
        GameManager.Sound.PlayAudio("SFX_UndoTool");
        ArrangeBar(null);
        Follow();
    }

    void IPuzzleShow.OnParting(TileItemData left, TileItemData right)
    {
        GameManager.Sound.PlayAudio("SFX_Gule_Tile_Break_Slime");
        Pull(board[left], -12);
        Pull(board[right], 12);

        static void Pull(TileItem view, float way)
        {
            view.Interactable = false;
            Tween.Sequence(view)
                .Append(view.MoveXTo(view.X - way / 2, 0.12f))
                .Append(view.MoveXTo(view.X + way, 0.3f).SetEase(Ease.OutBack));
        }
    }

    void IPuzzleShow.OnClaimed(TileItemData tile, float seconds)
    {
        var view = board[tile];
        view.Interactable = false;
        view.SiblingIndex = int.MaxValue;
        view.PlayPropAbsorbAnim(seconds);
    }

    void IPuzzleShow.OnAttachChanged(TileItemData tile) => board[tile].Attachment.Refresh();

    void IPuzzleShow.OnAttachReleased(TileItemData tile, AttachLogic attach, bool showEffect)
    {
        if (!board.Tiles.TryGetValue(tile, out var view)) return;
        if (showEffect) view.Attachment.Break(attach);
        else view.Attachment.Refresh();
    }

    void IPuzzleShow.OnFireworks(TileItemData firework, IReadOnlyList<TileItemData> targets)
    {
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
        view.SetImage();
        view.Attachment.Refresh();
        view.PunchScale(0.3f, 0.5f);
        PuzzleEffects.Play("SlotSpark", board, view.Position);
    }

    void IPuzzleShow.OnShuffled(IReadOnlyList<ShuffledTile> tiles)
    {
        GameManager.Sound.PlayAudio("SFX_ShuffleTool");
        var center = Vector2.Zero;
        foreach (var (tile, _, to) in tiles)
        {
            var view = board[tile];
            var target = BoardView.PlaceOf(to);
            view.KillTweens();
            view.Interactable = false;
            // into a whirl around the middle, and out to the new places
            Tween.Sequence(view)
                .Append(view.MoveTo(center + (view.Position - center) * 0.25f, 0.28f).SetEase(Ease.InQuad))
                .Call(() =>
                {
                    view.SetDark(tile.IsDark);
                    view.Attachment.Refresh();
                })
                .Append(view.MoveTo(target, 0.42f).SetEase(Ease.OutBack, 0.8f))
                .Call(() => view.Interactable = true);
        }
        GameManager.Task.AddDelayTriggerTask(0.28f, board.Sort);
        Follow();
    }

    void IPuzzleShow.OnSlotAdded()
    {
        bar.Widen();
        ArrangeBar(null);
        Follow();
    }

    void IPuzzleShow.OnGoodTap(TileItemData tile) => PuzzleEffects.Play("Thumb", effects, effects.FromCanvas(board[tile].CanvasPosition));

    void Destroy(TileItemData tile, bool isHeard)
    {
        if (!board.Tiles.TryGetValue(tile, out var view)) return;
        lastBurst = view.CanvasPosition;
        board.Forget(tile);
        view.DestroyTile(isHeard);
    }

    void ArrangeBar(TileItem? arriving)
    {
        if (PanelData != null) bar.Arrange(play.Bar.Tiles.Where(board.Tiles.ContainsKey).Select(tile => board[tile]), arriving);
    }

    /// <summary>What depends on the state of the board, the bar or the holding row.</summary>
    void Follow()
    {
        bar.Warn(play.IsNearlyFull && !play.IsGameWin);
        holdingRow.Refresh(play.HoldingRow);
        RefreshSkillItemState();
    }
}
