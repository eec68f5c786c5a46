/*
 * Shows its children in turn, each for about 1.8 s: three pops of 0.2 s and a pause of 1.2 s. The
 * end of each sequence calls Show for the next child, until OnDisable kills the chain.
 */
namespace Velmora.Game.LevelFlow;

/// <summary>Shows one of its children at a time; each comes with a pop.</summary>
public sealed class ObjectSwitchAnim : Node
{
    const float SwitchInterval = 1.2f;

    protected override void OnEnable() => Tween.Delay(0, () => Show(0), this);

    protected override void OnDisable() => this.KillTweens();

    void Show(int index)
    {
        if (Children.Count == 0) return;
        // The index keeps growing and wraps here: with two children, index 2 shows the first
        // again.
        var shown = Children[index % Children.Count];
        foreach (var child in Children) child.Scale = child == shown ? 1 : 0;
        Tween.Sequence(this)
            .Append(shown.ScaleTo(1.1f, 0.2f))
            .Append(shown.ScaleTo(0.95f, 0.2f))
            .Append(shown.ScaleTo(1, 0.2f))
            .Interval(SwitchInterval)
            .OnComplete(() => Show(index + 1));
    }
}
