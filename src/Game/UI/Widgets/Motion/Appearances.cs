using System.Collections;

namespace Velmora.Game.UI;

/// <summary>Pops up whenever it comes into view.</summary>
public class UIAnimUtil : Node
{
    public float TargetScale { get; init; } = 1;

    public float AnimTime { get; init; } = 0.4f;

    protected override void OnEnable()
    {
        Scale = 0;
        this.ScaleTo(TargetScale, AnimTime).SetEase(Ease.OutBack);
    }

    protected override void OnDisable()
    {
        this.KillTweens();
        Scale = 0;
    }
}

/// <summary>Shows what it holds a while after it came into view itself.</summary>
public sealed class DelayShowObject(float delayTime) : Node
{
    protected override void OnEnable()
    {
        Show(false);
        Run(ShowLater());
    }

    IEnumerator ShowLater()
    {
        yield return Wait.Seconds(delayTime);
        Show(true);
    }

    void Show(bool isShown)
    {
        foreach (var child in Children) child.Active = isShown;
    }
}

/// <summary>Shows things one after another, each at its time since it came into view. One that loops sets that time back.</summary>
public sealed class SetDelayTime(params DelayObject[] things) : Node
{
    float seconds;

    protected override void OnEnable()
    {
        seconds = 0;
        foreach (var thing in things) thing.Node.Active = false;
    }

    protected override void OnUpdate()
    {
        seconds += Stage.Current.Clock.DeltaTime;
        foreach (var thing in things)
        {
            if (thing.DelayTime <= 0 || seconds <= thing.DelayTime) continue;
            thing.Node.Active = true;
            if (thing.IsLoop) seconds = 0;
        }
    }
}

public sealed record DelayObject(Node Node, float DelayTime, bool IsLoop = false);

/// <summary>Tells when it has come into the window, and when it has left it.</summary>
public sealed class UguiVisible(Action<bool> changed) : Node
{
    public bool IsVisible { get; private set; }

    protected override void OnUpdate()
    {
        var beyondEdge = Vector2.Abs(CanvasPosition) - (Stage.Current.VisibleSize + Size) / 2;
        Tell(beyondEdge is { X: < 0, Y: < 0 });
    }

    protected override void OnDisable() => Tell(false);

    void Tell(bool isVisible)
    {
        if (isVisible != IsVisible) changed(IsVisible = isVisible);
    }
}

/// <summary>Drifts from one place to another, again and again: clouds, leaves, tumbleweed.</summary>
public sealed class TumbleweedAutoMove : Node
{
    public Vector2 StartPos { get; init; }

    public Vector2 EndPos { get; init; }

    public float StartSize { get; init; } = 1;

    public float EndSize { get; init; } = 1;

    public float StartDelay { get; init; } = 0.2f;

    public float NextDelay { get; init; } = 1;

    public float MoveTime { get; init; } = 5;

    protected override void OnEnable() => Run(Drift());

    protected override void OnDisable() => this.KillTweens();

    IEnumerator Drift()
    {
        for (var delay = StartDelay; ; delay = NextDelay)
        {
            (Position, Scale) = (StartPos, StartSize);
            yield return Wait.Seconds(delay);
            this.ScaleTo(EndSize, MoveTime);
            yield return this.MoveTo(EndPos, MoveTime);
        }
    }
}
