/*
 * Shows one line at a time in a bubble that pops up and shrinks by its scale. After a greeting,
 * FallSilent and Greet call each other in turn, with a new term from smallTalk each time, until
 * Stop ends the round. Say shows a line without starting it.
 */
namespace Velmora.Game.Kitchen;

/// <summary>The host's bubble: a greeting, and then now and again some small talk.</summary>
public sealed class HostSpeech : Node
{
    const float PopSeconds = 0.3f, QuietSeconds = 10, TalkSeconds = 3;

    readonly SpeechBubble bubble;

    public HostSpeech() => bubble = Add(new SpeechBubble("", 500, BubbleTail.BottomLeft) { Pivot = Anchors.Bottom, Scale = 0 });

    public void Greet(string term, float delay, float seconds, Func<string> smallTalk, Action? spoken = null)
    {
        Stop();
        Tween.Sequence(this).Interval(delay).Call(() =>
        {
            Pop(term);
            spoken?.Invoke();
        }).Interval(seconds).OnComplete(() => FallSilent(smallTalk));
    }

    /// <summary>It stays until something else is said.</summary>
    public void Say(string term)
    {
        Stop();
        Pop(term);
    }

    public Tween Hush() => bubble.ScaleTo(0, PopSeconds).SetEase(Ease.InBack);

    public void Stop()
    {
        // The waits hang on this node and the scaling on the bubble, so both must be stopped, or
        // an old line could still pop up over the new one.
        this.KillTweens();
        bubble.KillTweens();
        bubble.Scale = 0;
    }

    void FallSilent(Func<string> smallTalk)
    {
        Hush();
        Tween.Delay(QuietSeconds, () => Greet(smallTalk(), 0, TalkSeconds, smallTalk), this);
    }

    void Pop(string term)
    {
        bubble.Text = term;
        bubble.ScaleTo(1, PopSeconds).SetEase(Ease.OutBack);
    }
}
