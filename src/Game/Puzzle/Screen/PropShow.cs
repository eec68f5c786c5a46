namespace Velmora.Game.Puzzle;

/// <summary>
/// Props at work: each leaves its button as a large picture and does what it is for. Times count from the press;
/// the play has moved on already, or does so at a time of its own.
/// </summary>
sealed class PropShow : Node
{
    /// <summary>Until the magnet and the crane act.</summary>
    public const float Swing = 0.7f;

    /// <summary>Until undo has put its tile down.</summary>
    public const float TakingBack = 0.9f;

    public const float ShuffleStart = 0.65f, Shuffling = 2.3f;

    const float Large = 260;

    readonly Backdrop dim;

    public PropShow()
    {
        Stretch = true;
        BlocksTaps = false;
        Add(dim = new Backdrop { Alpha = 0, Active = false });
    }

    /// <summary>The magnet or the crane leaps from its button, swings, and waits above the bar while its tiles come.</summary>
    public void Pull(SkillItem button, Vector2 bar, float seconds)
    {
        var tool = Take(new PropPicture(button.Prop.TotalItemType, Large), FromCanvas(button.CanvasPosition));
        tool.Scale = 0.4f;
        Dim(Swing);
        Tween.Sequence(tool)
            .Append(tool.JumpTo(Vector2.Zero, 160, 0.35f)).Join(tool.ScaleTo(1.1f, 0.35f).SetEase(Ease.OutBack))
            .Append(tool.PunchRotation(18, 0.35f, 3))
            .Append(tool.MoveTo(FromCanvas(bar) + new Vector2(0, 190), 0.25f).SetEase(Ease.InOutSine)).Join(tool.ScaleTo(0.7f, 0.25f))
            .Interval(MathF.Max(0, seconds - 0.45f))
            .Append(tool.ScaleTo(0, 0.2f).SetEase(Ease.InBack))
            .Call(tool.Destroy);
    }

    /// <summary>Takes a tile out of the bar and carries it to a place of the canvas.</summary>
    public void Carry(TileItem tile, Vector2 canvasPlace, Action arrived)
    {
        var from = FromCanvas(tile.CanvasPosition);
        var to = FromCanvas(canvasPlace);
        var place = tile.Parent!.FromCanvas(canvasPlace);
        var tool = Take(new PropPicture(TotalItemType.Prop_Back, Large), Vector2.Zero);
        tool.Scale = 0;
        Dim(0.4f);
        tile.KillTweens();
        Tween.Sequence(tool)
            .Append(tool.ScaleTo(1.2f, 0.12f)).Append(tool.ScaleTo(1, 0.1f))
            .Insert(0.22f, tool.MoveTo(from + new Vector2(0, 40), 0.25f).SetEase(Ease.InOutSine)).Join(tool.ScaleTo(0.55f, 0.25f))
            .Insert(0.45f, tile.ScaleTo(TileItem.BarScale * 1.25f, 0.12f))
            .Insert(0.58f, tile.MoveTo(place, 0.2f).SetEase(Ease.OutSine)).Join(tile.RotateTo(0, 0.2f))
            .Insert(0.58f, tool.MoveTo(to + new Vector2(0, 40), 0.2f).SetEase(Ease.OutSine))
            .Insert(0.66f, tile.ScaleTo(1, 0.12f))
            .Insert(0.78f, tool.ScaleTo(0, 0.15f))
            .CallAt(0.58f, () => GameManager.Sound.PlayAudio("SFX_UndoTool"))
            .CallAt(0.8f, arrived)
            .Call(tool.Destroy);
    }

    /// <summary>A pinwheel whirls the board about and flies off.</summary>
    public void Blow(Vector2 center)
    {
        var wheel = Take(new Pinwheel { Size = new(420, 420) }, FromCanvas(center));
        wheel.Scale = 0;
        Dim(0.4f);
        Tween.Sequence(wheel)
            .Append(wheel.ScaleTo(1.2f, 0.2f)).Append(wheel.ScaleTo(1, 0.2f))
            .Insert(0.3f, wheel.RotateTo(-1800, 1.7f).SetEase(Ease.OutCubic))
            .Insert(1.5f, wheel.JumpTo(new(760, 1150), 160, 0.45f)).Join(wheel.ScaleTo(0.3f, 0.45f))
            .Call(wheel.Destroy);
        Tween.Delay(0.62f, () => GameManager.Sound.PlayAudio("SFX_Boost_Boomerang"), wheel);
    }

    /// <summary>Nothing of a show outlives its level.</summary>
    public void Clear()
    {
        foreach (var tool in Children.Where(child => child != dim).ToArray()) tool.Destroy();
        dim.KillTweens();
        dim.Active = false;
    }

    Node Take(Node tool, Vector2 place)
    {
        tool.Position = place;
        return Add(tool);
    }

    void Dim(float seconds)
    {
        dim.KillTweens();
        dim.Active = true;
        Tween.Sequence(dim)
            .Append(dim.FadeTo(0.6f, 0.2f))
            .Interval(seconds - 0.2f)
            .Append(dim.FadeTo(0, 0.2f))
            .Call(() => dim.Active = false);
    }
}

/// <summary>A toy windmill of paper.</summary>
sealed class Pinwheel : KitPart
{
    protected override object LookKey => typeof(Pinwheel);

    protected override void Paint(SKCanvas canvas) => canvas.Pinwheel(Width / 2);
}
