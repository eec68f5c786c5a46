namespace Velmora.Game.Puzzle;

/// <summary>Shows what lies on a tile: ice, glue, gold, an oil drum or a curtain. Its parts stay with the tile for the next use.</summary>
public sealed class AttachView(TileItem tile)
{
    const float FadeSeconds = 0.2f;

    static readonly SKColor Dark = new(138, 128, 178);

    Sprite? sprite;
    Curtain? curtain;

    /// <summary>The tile's attachment as it is now; one that wasn't there before fades in.</summary>
    public void Refresh()
    {
        var logic = tile.Data.AttachLogic;
        if (logic is AttachLogic_5_6 { IsOpen: var isOpen })
        {
            if (sprite != null) sprite.Active = false;
            curtain ??= tile.Picture.Add(new Curtain(), tile.Marks.SiblingIndex);
            FadeIn(curtain);
            curtain.SetOpen(isOpen, animated: false);
        }
        else if (KeyOf(logic) is { } key)
        {
            if (curtain != null) curtain.Active = false;
            sprite ??= tile.Picture.Add(new Sprite { Size = tile.Size }, tile.Marks.SiblingIndex);
            sprite.Key = key;
            // the goo hangs over the seam to the left neighbour
            sprite.Position = logic is AttachLogic_2 ? new(-TileArt.CellWidth / 2, -12) : Vector2.Zero;
            FadeIn(sprite);
        }
        else
        {
            Hide();
        }
        // the left one of two glued tiles has nothing to show, and stays put under the finger all the same
        (tile.DisableAnim, tile.DisableButtonAnim) = (logic is { DisableClick: true }, logic is AttachLogic_3);
        SetDark(tile.Data.IsDark);
    }

    public void Hide()
    {
        tile.DisableAnim = tile.DisableButtonAnim = false;
        if (sprite != null) sprite.Active = false;
        if (curtain != null) curtain.Active = false;
        if (tile.Data.IsSpentGold) tile.SetImage();
    }

    public void SetDark(bool isDark)
    {
        if (!isDark && tile.Data.AttachLogic is AttachLogic_4 && sprite is { Active: true } drum && drum.Tint == Dark)
        {
            GameManager.Sound.PlayAudio(nameof(SoundType.SFX_Collection_OilDrum_Appear));
            drum.PunchScale(0.3f, 0.5f, 3);
        }
        foreach (var part in Parts()) part.Tint = isDark ? Dark : SKColors.White;
    }

    /// <summary>Gold crumbles by a step; a curtain opens or closes.</summary>
    public void Change()
    {
        tile.DisableAnim = tile.Data.AttachLogic is { DisableClick: true };
        if (tile.Data.AttachLogic is AttachLogic_5_6 { IsOpen: var isOpen })
        {
            curtain?.SetOpen(isOpen, animated: true);
            return;
        }
        GameManager.Sound.PlayAudio("SFX_Butterfly_Tile_Break");
        PuzzleEffects.Play("GoldBreak", tile.Marks, Vector2.Zero);
        Refresh();
    }

    /// <summary>Breaks off in view.</summary>
    public void Break(AttachLogic attach)
    {
        if (attach is AttachLogic_1 && sprite is { Active: true })
        {
            GameManager.Sound.PlayAudio("SFX_ice_cracking");
            PuzzleEffects.Play("IceBreak", tile.Marks, Vector2.Zero);
            var splinters = tile.Marks.Add(new Sprite("Tile[IceSplinters]", tile.Width, tile.Height));
            splinters.ScaleTo(1.35f, 0.35f);
            splinters.FadeTo(0, 0.35f).OnComplete(splinters.Destroy);
        }
        Hide();
    }

    /// <summary>Two glued tiles part: the goo stretches between them and tears.</summary>
    public void Tear()
    {
        if (sprite is not { Active: true } || tile.Parent is not { } board) return;
        sprite.Active = false;
        var goo = board.Add(new Sprite(sprite.Key, tile.Width, tile.Height) { Position = tile.Position + sprite.Position });
        goo.ScaleTo(new Vector2(1.5f, 0.75f), 0.3f);
        goo.FadeTo(0, 0.25f).SetDelay(0.15f).OnComplete(goo.Destroy);
        PuzzleEffects.Play("GlueDrops", board, goo.Position);
    }

    /// <summary>A closed curtain puffs when it is tapped.</summary>
    public void Refuse() => curtain?.Puff();

    IEnumerable<Painted> Parts()
    {
        if (sprite != null) yield return sprite;
        foreach (var part in curtain?.Children.OfType<Painted>() ?? []) yield return part;
    }

    static void FadeIn(Node part)
    {
        if (part.Active) return;
        part.Active = true;
        part.KillTweens();
        part.Alpha = 0;
        part.FadeTo(1, FadeSeconds);
    }

    static string? KeyOf(AttachLogic? logic) => logic switch
    {
        AttachLogic_1 => "Tile[Ice]",
        AttachLogic_2 glue => glue.Partner is { } left && left.MapID < glue.Tile.MapID ? "Tile[Glue]" : null,
        AttachLogic_3 { AttachState: < AttachLogic_3.Gone } gold => $"GoldAttachment[{gold.AttachState}]",
        AttachLogic_4 => "Tile[OilDrum]",
        _ => null,
    };
}

/// <summary>Two halves that gather at the sides, below a rod that stays.</summary>
sealed class Curtain : Node
{
    const float Edge = 60, Gathered = 0.3f, Seconds = 0.3f;

    readonly Sprite left, right;

    public Curtain() => Children =
    [
        left = Half(-Edge),
        right = Half(Edge),
        new Sprite("Tile[CurtainRod]", TileArt.CellWidth, TileArt.CellHeight),
    ];

    public void SetOpen(bool isOpen, bool animated)
    {
        var width = isOpen ? Gathered : 1;
        left.KillTweens();
        right.KillTweens();
        foreach (var half in new[] { left, right })
        {
            if (animated) half.ScaleTo(new Vector2(width, 1), Seconds).SetEase(Ease.OutBack, 0.8f);
            else half.ScaleXY = new(width, 1);
        }
    }

    public void Puff()
    {
        SetOpen(false, animated: false);
        left.PunchScale(0.12f, 0.3f, 3);
        right.PunchScale(0.12f, 0.3f, 3);
    }

    /// <summary>Each half hangs from its outer edge; the right one is the mirror image of the left.</summary>
    static Sprite Half(float edge) => new("Tile[CurtainHalf]", TileArt.CellWidth, TileArt.CellHeight)
    {
        Pivot = new(0.5f + edge / TileArt.CellWidth, 0.5f), X = edge, FlipX = edge > 0,
    };
}
