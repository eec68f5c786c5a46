namespace Velmora.Game.UI;

/// <summary>
/// Which tap counts. A button acts once its page has been in reach for a moment, since it opened or since the page above it closed: a tap
/// before that was meant for something else. What can't be taken back must have been there long enough to be read. Tiles always act.
/// </summary>
public sealed class Aim
{
    const float SecondsToSee = 0.35f, SecondsToRead = 0.8f;

    double uncoveredAt;

    public Aim()
    {
        Input.Counts = Counts;
        Input.AnyPress += pointer =>
        {
            if (Input.HitTest(pointer.Position) is IVeil veil) Stage.Current.Clock.FlyWhile(() => KeepsTaps(veil));
        };
    }

    public static Aim Current => Stage.Current.Single<Aim>();

    static Input Input => Stage.Current.Input;

    static double Now => Stage.Current.Clock.UnscaledTime;

    /// <summary>What lay over the screen has gone.</summary>
    public void Uncover() => uncoveredAt = Now;

    /// <summary>What lies below is in reach from the last frame of this on.</summary>
    bool KeepsTaps(IVeil veil)
    {
        if (veil.IsUp) Uncover();
        return veil.IsUp;
    }

    bool Counts(Node target)
    {
        if (target is ITile or IVeil || target.SelfAndAncestors().OfType<UIForm>().LastOrDefault() is not { } page) return true;
        return target is DelayButton { IsFinal: true }
            ? Now >= Math.Max(target.ActiveSince, uncoveredAt) + SecondsToRead
            : Now >= Math.Max(page.ActiveSince, uncoveredAt) + SecondsToSee;
    }
}

/// <summary>Belongs to a game in play, which waits for no finger.</summary>
public interface ITile : IPressable;
