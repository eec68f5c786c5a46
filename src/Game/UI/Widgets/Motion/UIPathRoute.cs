namespace Velmora.Game.UI;

/// <summary>A curved way up the screen, on which copies of things fly. It stretches to the height of their target.</summary>
/// <param name="marks">The way from its start, in its own space; the last lies above the first.</param>
public sealed class UIPathRoute(params Vector2[] marks) : Node
{
    /// <param name="targetPosition">On the canvas.</param>
    /// <param name="onHit">Gets the copy, which is then the caller's.</param>
    public void FlyEffectTo(Node originItem, Vector2 targetPosition, float useTime, Action<Node> onHit)
    {
        var start = marks[0];
        var stretch = new Vector2(1, (FromCanvas(targetPosition).Y - start.Y) / (marks[^1].Y - start.Y));
        var copy = Add(originItem.Clone());
        copy.Position = start;
        copy.FollowPath([.. marks.Skip(1).Select(mark => start + (mark - start) * stretch)], useTime).OnComplete(() => onHit(copy));
    }
}
