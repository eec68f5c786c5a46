/*
 * Draws the ground of the mine and answers board news with effects. Ground and departing pictures
 * lie in a clipped body, while marks and air are added to the board itself, outside that clip.
 * Show reacts to single events; Scroll moves the whole body and borrows the board's things for the
 * time of the move. LayGround and SendOff prepare what is seen on the way.
 */
namespace Velmora.Game.Merge;

/// <summary>The ground behind the board's things, and all that happens in it: pickaxes, dust, and the way down.</summary>
sealed class MineShaft : Node
{
    public const float SecondsALayer = 0.5f;

    readonly MergeBoard board;
    readonly Node body, ground, leaving, marks, air;
    /// <summary>
    /// No frame has the number -1, so the first crumble is heard.
    /// </summary>
    long lastCrumble = -1;

    public MineShaft(MergeBoard board)
    {
        this.board = board;
        body = new Node { Children = [ground = new Node(), leaving = new Node()] };
        Children = [new Clip { Size = board.Size + new Vector2(24), Children = [body] }];
        marks = board.Add(new Node());
        air = board.Add(new Node());
        LayGround(rowsAbove: 0);
    }

    public void Show(BoardNews news)
    {
        marks.DestroyChildren();
        switch (news)
        {
            case ClodDug(var clod):
                ShowDig(clod);
                break;
            case CoverOpened(var prop, ClodLogic):
                Crumble(prop.Square);
                break;
            // Only a holder with nothing left in it goes up in smoke.
            case ContentHandedOut({ Contents.Count: 0 } holder):
                MineEffects.Smoke(air, board.PlaceOf(holder.Square));
                break;
            case ChestUnlocked(var chest):
                board.ViewOf(chest).Refresh();
                board.ViewOf(chest).ShowPunchAnim();
                board.Play("PropMergeEffect", chest.Square);
                GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DigTreasure_Unlock_Box_Element));
                break;
        }
    }

    public void Swing(Square square)
    {
        // Pickaxes are reused: one that has finished its swing is inactive. A new one is made only
        // while all the others are still swinging, so quick digs can overlap.
        var pickaxe = air.Children.OfType<Pickaxe>().FirstOrDefault(idle => !idle.Active) ?? air.Add(new Pickaxe());
        pickaxe.Swing(board.PlaceOf(square));
    }

    /// <summary>They stay until the next press.</summary>
    public void MarkDiggable(IEnumerable<ClodProp> clods)
    {
        // Marks already on show are kept, so a repeated call neither doubles them nor restarts
        // their pulse.
        if (marks.Children.Count > 0) return;
        foreach (var clod in clods)
        {
            var mark = marks.Add(new Sprite(board.Look.Picture("Diggable"), MineArt.Cell, MineArt.Cell) { Alpha = 0.2f });
            mark.Position = board.PlaceOf(clod.Square);
            mark.FadeTo(1, 0.6f).SetEase(Ease.InOutSine).SetLoops(-1, yoyo: true);
        }
    }

    /// <summary>The things lie on their new squares already: the whole shaft is let down by as much, and rumbles up again.</summary>
    /// <param name="stored">Hears which picture leaves for the storage, and from where on the canvas.</param>
    public void Scroll(MineScrolled scrolled, Action<string, Vector2> stored)
    {
        // The sibling index is noted before the things change parents, so that they can return to
        // the same layer afterwards.
        var (things, layer) = (board.Things, board.Things.SiblingIndex);
        var (seconds, way) = (scrolled.Layers * SecondsALayer, scrolled.Layers * MineArt.Cell);
        foreach (var prop in board.Rules.Grid.Props) board.ViewOf(prop).Rest();
        foreach (var prop in scrolled.Left) SendOff(prop, way, stored);
        // The rows that leave must still be seen while the body is down. For 2 layers, rows -2 and
        // -1 are laid above the board and fill its top until they have ridden out.
        LayGround(scrolled.Layers);
        things.SetParent(body, keepPlace: false); // only now the frame cuts them: at other times they may be dragged over it
        // Lowering the body by the distance scrolled puts everything where it was seen before. The
        // rise back to 0 is linear, which the timing in SendOff relies on.
        body.Y = -way;
        body.MoveYTo(0, seconds).SetEase(Ease.Linear).OnComplete(() =>
        {
            things.SetParent(board, keepPlace: false);
            things.SiblingIndex = layer;
        });
        board.Shake(7, seconds + 0.3f);
        MineEffects.Rumble(air, board.Size, seconds, Stratum.At(MineDepth.Layers));
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DigTreasure_Pane_Move_Up));
    }

    protected override void OnUpdate()
    {
        if (Stage.Current.Input.Pointer.IsDown) marks.DestroyChildren();
    }

    void LayGround(int rowsAbove)
    {
        ground.DestroyChildren();
        for (var row = -rowsAbove; row < MineDepth.Rows; row++)
        {
            // Row 0 is the top row, and its centre lies half a cell below the upper edge; negative
            // rows come out above it.
            var y = board.Height / 2 - (row + 0.5f) * MineArt.Cell;
            ground.Add(new Sprite(MineArt.GroundAt(board.Look, MineDepth.Layers + row)) { Y = y });
        }
    }

    /// <summary>A picture of it rides up until its row reaches the beam.</summary>
    void SendOff(PropLogic prop, float way, Action<string, Vector2> stored)
    {
        // A petrified thing rides up under the picture of its attachment, but the storage is told
        // its own picture.
        var picture = board.Look.Picture(prop.IsPetrified ? prop.AttachmentLogic!.AssetName : prop.AssetName);
        var copy = leaving.Add(new Sprite(picture, MineArt.Cell, MineArt.Cell)
        {
            Position = board.PlaceOf(prop.Square) + new Vector2(0, way),
        });
        // The body climbs one cell in SecondsALayer, so row r gets to the top after r of them: row
        // 0 leaves at 0.1 s, row 2 at 1.1 s. The row must be the one from before the scroll. A
        // silenced thing vanishes without a call to stored.
        Tween.Delay(prop.Square.Row * SecondsALayer + 0.1f, () =>
        {
            if (!prop.IsSilenced) stored(board.Look.Picture(prop.AssetName), copy.CanvasPosition);
            copy.Destroy();
        }, copy);
    }

    void ShowDig(ClodProp clod)
    {
        var place = board.PlaceOf(clod.Square);
        MineEffects.Chips(air, place, Stratum.At(MineDepth.Layers + clod.Square.Row));
        GameManager.Sound.PlayAudio("SFX_Temple_Shovel_Dig");
        GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DigTreasure_Release_Item));
        EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
        // A clod that the dig took off the board gets smoke only; one that remains has its view
        // refreshed and punched.
        if (!clod.IsOnBoard)
        {
            MineEffects.Smoke(air, place);
            return;
        }

        board.ViewOf(clod).Refresh();
        board.ViewOf(clod).ShowPunchAnim();
    }

    /// <summary>Covers that break together are heard once.</summary>
    void Crumble(Square square)
    {
        MineEffects.Smoke(air, board.PlaceOf(square));
        // Three covers that open in one frame give three puffs of smoke but one sound.
        if (lastCrumble != Stage.Current.Clock.Frame) GameManager.Sound.PlayAudio(nameof(SoundType.SFX_DigTreasure_Dig));
        lastCrumble = Stage.Current.Clock.Frame;
    }
}
