/*
 * Flies a coin from where it stands to a target, then calls back; the same node can fly again.
 */
namespace Velmora.Game.Puzzle;

/// <summary>A coin from a gold tile: it hops, turns, and dives into the gold bar.</summary>
sealed class GoldFlyObject : Node
{
    public const string Pool = "GoldFlyObjectPool";

    readonly Sprite coin;

    public GoldFlyObject() => Add(coin = new Sprite("ElementGuide[3]", 110, 110));

    /// <summary>
    /// Resets first, because a finished flight leaves the coin hidden, at scale 0.7 and turned to
    /// -170.
    /// </summary>
    public void OnShow(Vector2 target, Action arrived)
    {
        (coin.Active, Scale, Rotation) = (true, 1, 0);
        // Measured from Position at the call, so place the node before OnShow.
        var rise = Position + new Vector2(0, 67);
        Tween.Sequence(this)
            .Append(this.ScaleTo(1.4f, 0.2f))
            .Append(this.ScaleTo(1.2f, 0.25f)).Join(this.RotateTo(-100, 0.25f)).Join(this.MoveTo(rise, 0.15f))
            .Append(this.JumpTo(target, 90, 0.3f)).Join(this.ScaleTo(0.7f, 0.3f)).Join(this.RotateTo(-170, 0.3f))
            .Call(() =>
            {
                coin.Active = false;
                arrived();
            });
    }
}
