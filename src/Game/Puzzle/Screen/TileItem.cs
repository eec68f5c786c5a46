namespace Velmora.Game.Puzzle;

/// <summary>
/// The picture of one tile, from the board through the holding row to the bar. It lifts under the finger, is dark while
/// covered, and carries what lies on it. Tiles come from a pool and go back there.
/// </summary>
public sealed class TileItem : TileDelayButton, ITile
{
    public const string Pool = "TileItemPool";

    /// <summary>The size of a tile in the bar.</summary>
    public const float BarScale = 0.875f;

    const float LightSeconds = 0.2f;

    readonly Node picture;
    readonly Sprite face;
    readonly Sprite shade;
    FireworkGlow? glow;
    Action<TileItemData>? pressed;
    Sequence? hint;
    Tween? fall;
    bool isDark;
    int skin;

    public TileItem()
    {
        Size = new(TileArt.CellWidth, TileArt.CellHeight);
        DelayTime = 0; // the tap itself takes the tile
        Sound = "";
        IsRecordSiblingIndex = true;
        Children =
        [
            picture = new Node
            {
                Size = Size,
                Children =
                [
                    face = new Sprite { Size = Size },
                    shade = new Sprite { Size = Size, Active = false },
                    Marks = new Node { Size = Size },
                ],
            },
        ];
        Body = picture;
        Attachment = new AttachView(this);
        OnInit(() => pressed?.Invoke(Data));
    }

    public TileItemData Data { get; private set; } = new(0);

    /// <summary>Ice, glue, gold and their like, drawn over the tile.</summary>
    public AttachView Attachment { get; }

    /// <summary>The part that lifts, sways and rocks.</summary>
    public Node Picture => picture;

    /// <summary>What shows on the tile for a moment, such as sparks and splinters, and goes with it.</summary>
    public Node Marks { get; }

    /// <summary>Set while it glides along the bar: a new way keeps the time that is left.</summary>
    public double MovesSince { get; set; }

    /// <summary>Its place in the bar, once it is there or on its way.</summary>
    public Vector2 Slot { get; set; }

    public int Skin
    {
        get => skin;
        set
        {
            skin = value;
            SetImage();
        }
    }

    /// <summary>Begins a new life as the picture of this tile.</summary>
    public void Init(TileItemData data, int tileSkin, Action<TileItemData> whenPressed)
    {
        this.KillTweens();
        (Data, skin, pressed) = (data, tileSkin, whenPressed);
        (isDark, fall, MovesSince) = (data.IsDark, null, double.MinValue);
        (Scale, Rotation, Alpha) = (1, 0, 1);
        PlayImageAnim(false);
        shade.KillTweens();
        shade.Active = false;
        SetImage();
        Attachment.Hide();
        RefreshClickState();
    }

    public void SetImage()
    {
        face.Key = KeyOf(isDark);
        var glows = Data.TileID == DavoZuzadUtil.FireworkTileID && !isDark;
        if (glows) glow ??= picture.Add(new FireworkGlow(picture), 0);
        if (glow != null) glow.Active = glows;
    }

    /// <summary>Dark at once; light again softly.</summary>
    public void SetDark(bool dark)
    {
        if (isDark == dark) return;
        isDark = dark;
        SetImage();
        Attachment.SetDark(dark);
        shade.KillTweens();
        shade.Active = !dark && ActiveInTree;
        if (!shade.Active) return;
        shade.Key = KeyOf(covered: true);
        shade.Alpha = 1;
        shade.FadeTo(0, LightSeconds).OnComplete(() => shade.Active = false);
    }

    /// <summary>It answers the finger when it lies open. As long as it falls, or is claimed, the finger means what lies under it.</summary>
    public void RefreshClickState()
    {
        BlocksTaps = fall is not { IsAlive: true } && !Data.IsDestroyed;
        Interactable = BlocksTaps && !Data.IsBeCover;
    }

    /// <summary>On its way into the bar, torn loose or bursting, it must not catch the tap on the next tile.</summary>
    public void LetTapsThrough() => Interactable = BlocksTaps = false;

    /// <summary>Waits for its turn, then falls into place: lower rows first, left to right, higher layers later.</summary>
    public void DropIn(Vector2 target)
    {
        int row = CellGrid.RowOf(Data.MapID), column = CellGrid.ColumnOf(Data.MapID);
        var delay = MathF.Min(0.02f * (16 - row), 2) + MathF.Min(0.04f * column, 1) + MathF.Min(0.06f * Data.Layer, 1);
        Position = target + new Vector2(0, 1800);
        fall = this.MoveTo(target, 0.8f).SetEase(Ease.OutCubic).SetDelay(delay).OnComplete(() =>
        {
            RefreshClickState();
            Attachment.Refresh();
        });
        RefreshClickState();
    }

    /// <summary>Is where it falls, at once: something else moves it now.</summary>
    public void Land()
    {
        if (fall is { IsAlive: true }) this.KillTweens(complete: true);
    }

    /// <summary>"Not yet": a small shake of the head.</summary>
    public void PlayShakeAnim()
    {
        PlayImageAnim(false);
        Tween.Sequence(picture)
            .Append(picture.ScaleTo(1.1f, 0.08f))
            .Append(picture.PunchRotation(8, 0.3f, 5))
            .Join(picture.ScaleTo(1, 0.3f))
            .Call(() => picture.Rotation = 0);
    }

    /// <summary>Swells and sways now and then, to be noticed. False: stands still.</summary>
    public void PlayImageAnim(bool isPlay)
    {
        hint?.Kill();
        hint = null;
        picture.KillTweens();
        (picture.Scale, picture.Rotation, picture.Position) = (1, 0, Vector2.Zero);
        if (!isPlay) return;
        hint = Tween.Sequence(picture)
            .Interval(1)
            .Append(picture.ScaleTo(1.24f, 0.6f).SetEase(Ease.InOutSine))
            .Append(picture.PunchRotation(15, 1.2f, 6))
            .Append(picture.ScaleTo(1, 0.4f).SetEase(Ease.InOutSine))
            .Interval(2);
        hint.SetLoops(-1);
    }

    /// <summary>Ends a hint; a tile that has just been let go settles by itself.</summary>
    public void StopHint()
    {
        if (hint != null) PlayImageAnim(false);
    }

    /// <summary>Is shaken loose by the magnet or the crane.</summary>
    public void PlayPropAbsorbAnim(float seconds)
    {
        PlayImageAnim(false);
        SetDark(false);
        var rocking = seconds - 0.4f;
        var swings = MathF.Round(rocking * 5) * MathF.Tau;
        var rock = Tween.Value(0, swings, MathF.Max(rocking, 0.1f), angle => picture.Rotation = 12 * MathF.Sin(angle), picture);
        Tween.Sequence(picture)
            .Append(picture.ScaleTo(1.2f, 0.3f).SetEase(Ease.OutBack))
            .Insert(0.2f, rock.SetEase(Ease.Linear))
            .Insert(seconds, picture.ScaleTo(1, 0.2f));
    }

    /// <summary>Bursts and is gone. The last of a triple is heard and felt.</summary>
    public void DestroyTile(bool isHeard)
    {
        LetTapsThrough();
        this.KillTweens();
        PlayImageAnim(false);
        if (isHeard)
        {
            GameManager.Sound.PlayAudio("SFX_DestroyTile_new");
            EngineUtility.PlayerVibrator(EVibatorType.Short);
        }
        if (Parent is { } parent) PuzzleEffects.Burst(parent, Position, TileColors.Of(skin, Data.TileID));
        Tween.Sequence(this)
            .Append(this.ScaleTo(Scale * 1.1f, 0.05f))
            .Append(this.ScaleTo(0, 0.15f).SetEase(Ease.InQuad))
            .Call(GiveBack);
    }

    public void GiveBack()
    {
        Marks.DestroyChildren();
        (Data, pressed) = (new(0), null); // or a waiting tile would keep the whole screen that it was on
        GameManager.ObjectPool.Unspawn(Pool, this);
    }

    protected override void OnDisable()
    {
        base.OnDisable();
        PlayImageAnim(false);
    }

    string KeyOf(bool covered) =>
        Data.IsSpentGold ? covered ? "Tile[SpentGold_Covered]" : "Tile[SpentGold]"
        : DavoZuzadUtil.GetTileSprite(skin, Data.TileID, covered);
}
