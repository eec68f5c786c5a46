/*
 * Holds a timed level back until the player has seen its limit. OnInit takes a TimeLimit and
 * resets the parts, a tap runs Leave, which sends the clock to its place on the canvas, and a
 * delayed task then hides the form. OnHide calls Start, so the time begins by whatever way the
 * form is hidden.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>The seconds of a timed level, where its clock stands on the canvas, and what a tap starts.</summary>
public sealed record TimeLimit(int Seconds, Vector2 Clock, Action Start);

/// <summary>Tells how much time there is before it runs.</summary>
public sealed class TimeLimitGuideTemplate : PopupMenuForm
{
    const float LeavingSeconds = 0.6f;

    readonly Backdrop dim;
    readonly Node words;
    readonly ClockFace clock;
    readonly RichText time;
    TimeLimit limit = null!;
    bool isLeaving;

    /// <summary>
    /// The clock stands outside words, so that it stays visible on its flight while they fade.
    /// </summary>
    public TimeLimitGuideTemplate() => Children =
    [
        dim = new Backdrop { Clicked = Leave },
        words = new Node
        {
            Size = new(1000, 1000), BlocksTaps = false,
            Children =
            [
                time = new RichText(TextLooks.Gold, 130) { Y = -50 },
                new RichTextLocalize("Game.Time limit", Skin.Violet.Text, 62) { Y = -195, Size = new(900, 150) },
                new RichTextLocalize("Game.Tap to start", Skin.Violet.Text, 44) { Y = -330, Size = new(900, 70) },
            ],
        },
        clock = new ClockFace(320) { BlocksTaps = false },
    ];

    protected override Node Body => words;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        // Must be a TimeLimit: another type throws here, and null on the next line.
        limit = (TimeLimit)userData!;
        time.Text = TimeBar.TextOf(limit.Seconds);
        // Leave ends with this flag set and dim and words faded out, so each showing has to undo
        // that.
        isLeaving = false;
        (dim.Alpha, words.Alpha) = (1, 1);
        (clock.Position, clock.Scale) = (new(0, 190), 0);
        clock.ScaleTo(1, 0.5f).SetEase(Ease.OutBack);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        foreach (var part in (Node[])[dim, words, clock]) part.KillTweens();
        base.OnReset();
    }

    /// <summary>However the guide goes, the time begins.</summary>
    public override void OnHide(Action? hideSuccessAction = null, object? userData = null)
    {
        base.OnHide(hideSuccessAction, userData);
        limit.Start();
    }

    /// <summary>The clock flies to its place above the board.</summary>
    void Leave()
    {
        // A second tap during the flight would plan a second hiding, and with it a second Start.
        if (isLeaving) return;
        isLeaving = true;
        dim.FadeTo(0, 0.4f);
        words.FadeTo(0, 0.3f);
        clock.JumpTo(FromCanvas(limit.Clock), 100, LeavingSeconds);
        clock.ScaleTo(0.36f, LeavingSeconds);
        // Waits just as long as the flight takes. The dim is gone after 0.4 seconds and the words
        // after 0.3, so the clock lands alone at 0.6.
        GameManager.Task.AddDelayTriggerTask(LeavingSeconds, HideSelf);
    }
}
