namespace Velmora.Game;

/// <summary>
/// The picture of one tile, from the board through the holding row to the bar. It lifts under the finger, is dark while
/// covered, and carries what lies on it.
/// </summary>
public sealed class TileItem : TileDelayButton
{
    /// <summary>The size of a tile in the bar.</summary>
    public const float BarScale = 0.875f;

    const float LightSeconds = 0.2f;

    readonly Node picture;
    readonly Sprite face;
    readonly Sprite shade;
    Sequence? hint;
    bool isDark;
    int skin;

    public TileItem(TileItemData data, int skin)
    {
        Data = data;
        this.skin = skin;
        Size = new(TileArt.CellWidth, TileArt.CellHeight);
        DelayTime = 0; // the tap itself takes the tile
        Sound = "";
        Children =
        [
            picture = new Node
            {
                Size = Size,
                Children =
                [
                    face = new Sprite { Size = Size },
                    shade = new Sprite { Size = Size, Active = false },
                ],
            },
        ];
        Body = picture;
        Attachment = new AttachView(this);
        SetImage();
    }

    public TileItemData Data { get; }

    /// <summary>Ice, glue, gold and their like, drawn over the tile.</summary>
    public AttachView Attachment { get; }

    /// <summary>Where effects and attachments are added so that they move with the tile.</summary>
    public Node Picture => picture;

    /// <summary>Set while it glides along the bar: a new way keeps the time that is left.</summary>
    public double MovesSince { get; set; } = double.MinValue;

    public int Skin
    {
        get => skin;
        set
        {
            skin = value;
            SetImage();
        }
    }

    /// <summary>Dark at once; light again softly.</summary>
    public void SetDark(bool dark)
    {
        if (isDark == dark) return;
        isDark = dark;
        SetImage();
        shade.KillTweens();
        shade.Active = !dark && ActiveInTree;
        if (!shade.Active) return;
        shade.Key = KeyOf(covered: true);
        shade.Alpha = 1;
        shade.FadeTo(0, LightSeconds).OnComplete(() => shade.Active = false);
    }

    public void SetImage() => face.Key = KeyOf(isDark);

    /// <summary>Waits for its turn, then falls into place: lower rows first, left to right, higher layers later.</summary>
    public void DropIn(Vector2 target, Action landed)
    {
        int row = Data.MapID / 16, column = Data.MapID % 16;
        var delay = MathF.Min(0.02f * (16 - row), 2) + MathF.Min(0.04f * column, 1) + MathF.Min(0.06f * Data.Layer, 1);
        Interactable = false;
        Position = target + new Vector2(0, 1800);
        this.MoveTo(target, 0.8f).SetEase(Ease.OutCubic).SetDelay(delay).OnComplete(() =>
        {
            Interactable = true;
            landed();
        });
    }

    /// <summary>"Not yet": a small shake of the head.</summary>
    public void PlayShakeAnim()
    {
        picture.KillTweens(complete: true);
        Tween.Sequence(picture)
            .Append(picture.ScaleTo(1.12f, 0.1f))
            .Append(picture.PunchRotation(9, 0.3f, 5))
            .Join(picture.ScaleTo(1, 0.3f))
            .Call(() => picture.Rotation = 0);
    }

    /// <summary>Swells and sways now and then, to be noticed.</summary>
    public void PlayImageAnim(bool isPlay)
    {
        hint?.Kill();
        hint = null;
        picture.KillTweens();
        if (!isPlay)
        {
            picture.Scale = 1;
            picture.Rotation = 0;
            picture.Position = Vector2.Zero;
            return;
        }
        hint = Tween.Sequence(picture)
            .Interval(0.4f)
            .Append(picture.ScaleTo(1.2f, 0.5f).SetEase(Ease.InOutSine))
            .Append(picture.PunchRotation(12, 1.2f, 6))
            .Append(picture.ScaleTo(1, 0.4f).SetEase(Ease.InOutSine))
            .Interval(1.5f);
        hint.SetLoops(-1);
    }

    /// <summary>Is shaken loose by the magnet or the crane.</summary>
    public void PlayPropAbsorbAnim(float seconds)
    {
        hint?.Kill();
        picture.KillTweens();
        SetDark(false);
        Tween.Sequence(picture)
            .Interval(seconds * 0.15f)
            .Append(picture.ScaleTo(1.2f, seconds * 0.25f).SetEase(Ease.OutBack))
            .Join(picture.PunchRotation(14, seconds * 0.8f, 9))
            .Append(picture.ScaleTo(1, 0.2f));
    }

    /// <summary>Bursts and is gone. The last of a triple is heard.</summary>
    public void DestroyTile(bool isPlayAudio, string sound = "SFX_DestroyTile_new")
    {
        Interactable = false;
        hint?.Kill();
        this.KillTweens();
        picture.KillTweens();
        if (isPlayAudio) TapFeedback.Give(sound);
        if (Parent is { } parent) PuzzleEffects.Burst(parent, Position, TileColors.Of(skin, Data.TileID), Scale);
        Tween.Sequence(this)
            .Append(this.ScaleTo(Scale * 1.1f, 0.05f))
            .Append(this.ScaleTo(0, 0.15f).SetEase(Ease.InQuad))
            .Call(Destroy);
    }

    protected override void OnDisable() => hint?.Kill();

    string KeyOf(bool covered) => $"TileIcons{skin}[{Data.TileID}{(covered ? "_Covered" : "")}]";
}
