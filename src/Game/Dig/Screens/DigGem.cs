namespace Velmora.Game.Dig;

/// <summary>A gem on the board, on its way, or in the door.</summary>
public sealed class DigGem : Node
{
    /// <summary>Its size in the door.</summary>
    public const float SetScale = 0.42f;

    public const float LandsAfter = 1;

    const float LeavesAfter = 0.4f;

    readonly GemPicture body;

    public DigGem(BuriedGem gem)
    {
        (Gem, Name) = (gem, $"{gem.Data.AssetName}_{gem.Row}_{gem.Col}");
        body = Add(new GemPicture(gem.Data));
    }

    public BuriedGem Gem { get; }

    /// <summary>It swells with pride, then leaps to a place of its parent, where it arrives at the size of a socket.</summary>
    public void ShowDigOutAnim(Vector2 target, Action landed)
    {
        // a large gem swells less: it would hide the board
        var swell = 1 + 130 / MathF.Max(body.Width, body.Height);
        GameManager.Sound.PlayAudio("SFX_Temple_Gem_Show_Into_Door");
        DigEffects.Play(Parent!, Position, DigEffects.Ring, DigEffects.Glint);
        Tween.Sequence(this)
            .Append(body.ScaleTo(swell, 0.16f).SetEase(Ease.OutCubic))
            .Append(body.ScaleTo(swell * 0.8f, 0.12f).SetEase(Ease.InOutQuad))
            .Append(body.ScaleTo(swell * 0.88f, 0.1f).SetEase(Ease.InOutQuad))
            .Insert(LeavesAfter, this.JumpTo(target, Gem.Row < 5 ? -230 : -190, LandsAfter - LeavesAfter).SetEase(Ease.InQuad))
            .Insert(LeavesAfter, body.ScaleTo(1, 0.5f))
            .Insert(LeavesAfter + 0.2f, this.ScaleTo(SetScale * 1.3f, 0.3f))
            .OnComplete(landed);
    }
}
