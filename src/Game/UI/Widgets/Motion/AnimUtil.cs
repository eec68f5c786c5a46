namespace Velmora.Game.UI;

/// <summary>Small performances that several nodes give together.</summary>
public static class AnimUtil
{
    /// <summary>The last three tiles of a level: the first somersaults over the others, which meet below it.</summary>
    public static Tween ShowLastTileDestroyAnim(Node first, Node second, Node third, Action? finishAction = null)
    {
        const float up = 0.3f;
        var (place, sequence) = (first.Position, Tween.Sequence(first));
        sequence
            .Insert(0, first.MoveYTo(place.Y + 300, up).SetEase(Ease.OutSine))
            .Insert(0, first.RotateTo(180, up).SetEase(Ease.Linear))
            .Insert(up, first.MoveYTo(place.Y, 0.3f).SetEase(Ease.InSine))
            .Insert(up, first.RotateTo(360, 0.25f).SetEase(Ease.Linear));
        foreach (var (node, way) in new[] { (second, 90), (third, 120) })
        {
            sequence
                .Insert(0, node.MoveXTo(node.X + way, up).SetEase(Ease.OutSine))
                .Insert(0.1f, node.ScaleTo(new Vector2(1.02f, 1), 0.1f))
                .Insert(up, node.MoveXTo(place.X, 0.3f).SetEase(Ease.InSine))
                .Insert(up + 0.1f, node.ScaleTo(1, 0.1f));
        }
        return sequence.OnComplete(() => finishAction?.Invoke());
    }
}
