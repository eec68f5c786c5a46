/*
 * Carries the play from a tap on a slab to the opening of the door. The dig run settles a blow at
 * once, while the pickaxe, the breaking slab and the flying gem follow on delays, so the board's
 * data runs ahead of what is seen. When the last gem lands, the remaining slabs break, the pit
 * darkens and the temple is told to open its door. After that, either the next board slides in or
 * the closing sign appears. The menu must have its temple area in place before earlier finds are
 * restored.
 */
namespace Velmora.Game.Dig;

/// <summary>The lower half of the screen: the board in play, the blows that fall on it, and the change to the next one.</summary>
public sealed class DigArea : Node
{
    /// <summary>
    /// Heights as seen from this node. Boards move inside a parent that lies at BoardY, so that is
    /// subtracted: with BoardY at -495, a new board starts at 995 and an old one leaves for -1505.
    /// </summary>
    const float AboveY = 500, BelowY = -2000, SlideSeconds = 0.6f;

    readonly HiddenTempleMainMenu menu;
    readonly Node boards = new(), effects = new(), completeAllText;
    readonly Shape black;

    public DigArea(HiddenTempleMainMenu menu, int stage)
    {
        this.menu = menu;
        Children =
        [
            boards,
            black = new(1080, 1240, Palette.Hex("12081F", 150)) { Y = -580, Active = stage > TemplePlan.LastStage },
            completeAllText = new AllCompleteSign { Active = stage > TemplePlan.LastStage },
            effects,
        ];
        FitWindow();
        if (stage <= TemplePlan.LastStage) LoadLevel(stage, y: 0);
    }

    /// <summary>Null after the last stage, and where no level can be read.</summary>
    public DigBoard? CurDigBoard { get; private set; }

    /// <summary>The middle of the pit, for boards that come and go above and below it.</summary>
    static float BoardY => DigBoard.RestingY;

    public void FitWindow()
    {
        // A shake still running works from the old height, so it is finished before the new height
        // is set.
        boards.KillTweens(complete: true);
        boards.Y = completeAllText.Y = BoardY;
        CurDigBoard?.FitWindow();
    }

    /// <summary>The gems that were found earlier sit in the door. Should that be all of them, it opens now.</summary>
    public void RestoreFinds()
    {
        if (CurDigBoard is not { Stage: var stage } board) return;
        foreach (var gem in stage.Gems.Where(stage.IsFree)) menu.TempleArea.CurTemple.GetTempleGemSlot(gem.Data.Id).Hold(new(gem));
        if (!stage.IsComplete) return;
        DigRun.Complete(stage);
        board.LowerTopBar();
        After(0.4f, OnAllGemDigOut);
    }

    public void ShowNextDigBoard(int stage)
    {
        // Comes before loading, which replaces the current board: dropped later, the new board
        // would slide away instead of the old one.
        DropBoard();
        black.KillTweens();
        black.FadeTo(0, SlideSeconds).SetDelay(0.2f).OnComplete(() => black.Active = false);
        if (LoadLevel(stage, AboveY - BoardY) is not { } next) return;
        // Taps stay off until the board has dipped to -10 and come back to 0.
        next.Interactable = false;
        next.OnShowNextDigBoardStart();
        next.MoveYTo(-10, SlideSeconds).OnComplete(() => next.MoveYTo(0, 0.2f).OnComplete(() =>
        {
            next.Interactable = true;
            next.OnShowNextDigBoardComplete();
        }));
    }

    public void ShowCompleteAllBoard()
    {
        DropBoard();
        After(SlideSeconds, () =>
        {
            (completeAllText.Active, completeAllText.Scale) = (true, 0);
            completeAllText.ScaleTo(1.1f, 0.2f).OnComplete(() => completeAllText.ScaleTo(1, 0.2f));
            RewardEffects.Fountain(effects, completeAllText.Position);
            GameManager.Sound.PlayAudio("SFX_shopBuySuccess");
        });
    }

    DigBoard? LoadLevel(int number, float y)
    {
        if (DigRun.LoadLevel(number) is not { } stage) return null;
        CurDigBoard = boards.Add(new DigBoard(stage, square => new(stage, square, OnDigGrid)) { Y = y });
        CurDigBoard.RefreshPickaxeNum();
        return CurDigBoard;
    }

    void DropBoard()
    {
        if (CurDigBoard is not { } last) return;
        // Cleared before the slide ends, so that a tap on the leaving board finds no current
        // board, or a different one, and is ignored.
        CurDigBoard = null;
        last.MoveYTo(BelowY - BoardY, SlideSeconds).OnComplete(last.Destroy);
    }

    void OnDigGrid(DigGrid grid)
    {
        if (CurDigBoard is not { } board || !grid.IsBelow(board) || !board.Stage.CanDig(grid.Square)) return;
        if (DigRun.Dig(board.Stage, grid.Square) is not { } blow)
        {
            menu.OfferPickaxes();
            return;
        }
        menu.OnDug();
        Take<Pickaxe>().ShowPickaxeAnim(grid.CanvasPosition);
        After(Pickaxe.HitsAfter, () => ShowHit(board, grid, blow));
        if (blow.Freed is not { } gem) return;
        // Read now and not in the delayed call: if the last gem came free within those 0.4
        // seconds, the gem before it would count as last too, and the door would be opened twice.
        var isLast = board.Stage.IsComplete;
        if (isLast) board.LowerTopBar();
        After(0.4f, () => FlyToDoor(board.ViewOf(gem), isLast));
    }

    void ShowHit(DigBoard board, DigGrid grid, Blow blow)
    {
        Break(board, grid, blow.TapsLeft);
        var place = effects.FromCanvas(grid.CanvasPosition);
        DigEffects.Play(effects, place, DigEffects.Dust);
        if (blow.Struck != null) DigEffects.Play(effects, place, DigEffects.Glint);
        // Completes the previous shake, so that quick blows don't add up and shift the pit.
        boards.KillTweens(complete: true);
        boards.PunchPosition(new(0, -11), 0.18f, swings: 2);
        GameManager.Sound.PlayAudio("SFX_Temple_Shovel_Dig");
    }

    void Break(DigBoard board, DigGrid grid, int tapsLeft)
    {
        var plan = TemplePlan.Of(board.Stage.Number);
        // The colour is picked before the slab is shown anew, because that changes IsHard: the
        // blow that takes a slab from two taps to one still gets the darker mix, the next one the
        // light stone.
        Take<Effect_GridBroken>().Show(grid.CanvasPosition, grid.IsHard ? plan.Stone.Mix(plan.Dark, 0.5f) : plan.Light);
        grid.Show(tapsLeft);
    }

    void FlyToDoor(DigGem gem, bool isLast)
    {
        var slot = menu.TempleArea.CurTemple.GetTempleGemSlot(gem.Gem.Data.Id);
        // The flight ends outside this area, so the gem moves to a layer above all three, and its
        // target is given in that layer's coordinates.
        gem.SetParent(menu.FlyRoot);
        gem.ShowDigOutAnim(menu.FlyRoot.FromCanvas(slot.CanvasPosition), () =>
        {
            slot.ShowFillGemEffect(gem);
            if (isLast) OnAllGemDigOut();
        });
    }

    /// <summary>What is left of the slabs crumbles, the pit goes dark, and all eyes are on the door.</summary>
    void OnAllGemDigOut()
    {
        var board = CurDigBoard!;
        // Copied, because Slabs filters on Active whenever it is read: after the loop it would
        // count none, and the sound would not play.
        var covers = board.Slabs.ToList();
        foreach (var grid in covers) Break(board, grid, tapsLeft: 0);
        if (covers.Count > 0) GameManager.Sound.PlayAudio("SFX_Temple_Checker_Board_Clear");
        black.KillTweens();
        (black.Active, black.Alpha) = (true, 0);
        black.FadeTo(1, SlideSeconds);
        After(SlideSeconds, menu.TempleArea.ShowTempleDoorOpenAnim);
    }

    /// <summary>
    /// Reuses an effect of this type that has finished, and adds a new one only when none is idle.
    /// </summary>
    T Take<T>() where T : SquareEffect, new() => effects.Children.OfType<T>().FirstOrDefault(idle => !idle.IsUsing) ?? effects.Add(new T());

    void After(float seconds, Action action) => Tween.Delay(seconds, action, this);

    sealed class AllCompleteSign : Node
    {
        public AllCompleteSign() => Children =
        [
            new Sprite("Sign[Glow]", 820, 820) { Y = 90 },
            new Sprite("ThingsLarge[crown]", 340, 340) { Y = 170 },
            new StoneTitle("Common.Congratulations!") { Y = -70 },
            new RichTextLocalize("Dig.AllComplete", TextLooks.Gold, 62) { Y = -240, Size = new(820, 170) },
        ];
    }
}
