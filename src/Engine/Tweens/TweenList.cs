/*
 * Holds the tweens given to the stage through Begin and moves them on by one step at each Advance.
 * Killing only marks a tween as dead; its entry stays in the list until the sweep at the end of
 * Advance, the one place where entries leave. Tweens led by a sequence are skipped and swept out
 * too, as the sequence moves them.
 */
namespace Velmora.Engine;

/// <summary>All movements under way.</summary>
sealed class TweenList
{
    readonly List<Tween> tweens = [];

    public void Add(Tween tween) => tweens.Add(tween);

    public void Advance(Clock clock)
    {
        // by index: callbacks start new ones, which move from the next frame on
        for (int i = 0, count = tweens.Count; i < count; i++)
        {
            var tween = tweens[i];
            if (!tween.IsAlive || tween.IsLed) continue;
            try
            {
                tween.Advance(clock);
            }
            catch (Exception exception)
            {
                Log.Error($"tween of {(tween.Target as Node)?.Name ?? "nobody"}", exception);
                // Ended without completing; left alive, it would be moved again at the next
                // Advance.
                tween.Kill();
            }
        }
        tweens.RemoveAll(static tween => !tween.IsAlive || tween.IsLed);
    }

    public void Kill(object target, bool complete)
    {
        for (var i = tweens.Count - 1; i >= 0; i--)
        {
            if (i < tweens.Count && !tweens[i].IsLed) tweens[i].KillFor(target, complete);
        }
    }

    public bool Has(object target) => tweens.Exists(tween => !tween.IsLed && tween.Moves(target));
}

public sealed partial class Stage
{
    readonly TweenList tweens = new();

    internal Tween Begin(Tween tween)
    {
        tweens.Add(tween);
        return tween;
    }

    internal void KillTweens(object target, bool complete) => tweens.Kill(target, complete);

    internal bool HasTweens(object target) => tweens.Has(target);
}
