/*
 * Shows boosters flying in over a darkened level and applies each one to the open DavoZuzadPanel.
 * Present puts them into the waiting list and sets up the whole timetable with delayed tasks:
 * flight, a moment to look, leaving, then Use. Use takes a booster off the list before it acts,
 * and OnReset uses up whatever is still listed, so each entry acts no more than once. The two
 * subclasses differ in what they get as userData and in what they show before Present.
 */
namespace Velmora.Game.Puzzle;

/// <summary>Boosters fly onto the board one after another, and each goes to work where it lands.</summary>
public abstract class BoostShow : PopupMenuForm
{
    const float Interval = 0.5f, Flight = 0.5f, Look = 0.4f, Leaving = 0.3f;

    readonly BlackBgManager dark = new();
    /// <summary>
    /// Boosters presented but not yet applied. The same kind may be listed twice; each Use removes
    /// one entry.
    /// </summary>
    readonly List<TotalItemType> waiting = [];

    protected BoostShow() => Children = [dark, Stand = new Node { Size = new(1000, 600), BlocksTaps = false }];

    public override bool IsGuide => true;

    /// <summary>Where the pictures stand.</summary>
    protected Node Stand { get; }

    /// <summary>What the player paid for acts, even when the show is cut short.</summary>
    public override void OnReset()
    {
        while (waiting.Count > 0) Use(waiting[0]);
        // The flicker sequence of AdShowBoostPanel is bound to Stand and switches its pictures, so
        // it is stopped before they are destroyed.
        Stand.KillTweens();
        Stand.DestroyChildren();
        dark.OnHide();
        base.OnReset();
    }

    /// <summary>The show doesn't start anew when something above it closes.</summary>
    public override void OnReveal() { }

    protected void Darken() => dark.OnShow(0.3f, bgAlpha: 0.8f);

    protected void Present(IReadOnlyList<TotalItemType> boosts)
    {
        waiting.AddRange(boosts);
        var places = EngineUtility.GetAveragePosition(Vector2.Zero, new(280, 0), boosts.Count);
        for (var i = 0; i < boosts.Count; i++) FlyIn(boosts[i], places[i], i * Interval);
        // The moment when the last booster is used. With three: 2 × 0.5 + 0.5 + 0.4 + 0.3 = 2.2 s,
        // so the last one lands at 1.5, starts to leave at 1.9 together with the darkness, and
        // acts at 2.2.
        var end = (boosts.Count - 1) * Interval + Flight + Look + Leaving;
        After(end - Leaving, () => dark.OnHide(Leaving));
        // The extra 0.1 s puts the closing after the last Use, which falls exactly on end.
        After(end + 0.1f, HideSelf);
    }

    protected static Sprite PictureOf(TotalItemType boost) => new(EngineUtility.GetSpriteKey(boost.ToString()), 240, 240);

    void FlyIn(TotalItemType boost, Vector2 place, float delay)
    {
        var picture = Stand.Add(PictureOf(boost));
        picture.Position = new(-800, -500);
        // Until its delay is over the picture waits at the starting point, far to the side of its
        // place.
        picture.JumpTo(place, 260, Flight).SetDelay(delay);
        After(delay + Flight, () =>
        {
            PuzzleEffects.Play("SlotSpark", Stand, place);
            picture.PunchScale(0.2f, Look, 2);
        });
        After(delay + Flight + Look, () =>
        {
            // the extra slot goes to the rack, all others burst over the board
            if (boost == TotalItemType.Prop_AddOneStep && GameManager.UI.GetUIForm<DavoZuzadPanel>() is { } level) picture.JumpTo(Stand.FromCanvas(level.BarPos * WorldUnit), 120, Leaving);
            picture.ScaleTo(0, Leaving).SetEase(Ease.InQuad);
        });
        After(delay + Flight + Look + Leaving, () => Use(boost));
    }

    void Use(TotalItemType boost)
    {
        // Remove stands first, so the entry leaves the list even when no level is open; the loop
        // in OnReset needs this to come to an end. A delayed task whose entry is already gone
        // stops here.
        if (!waiting.Remove(boost) || GameManager.UI.GetUIForm<DavoZuzadPanel>() is not { } level) return;
        // Counted only once a level is there to take the slot.
        if (boost == TotalItemType.Prop_AddOneStep) GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Use_ExtraSlot, 1);
        level.UseBoost(boost);
    }

    static void After(float seconds, Action action) => GameManager.Task.AddDelayTriggerTask(seconds, action);
}

/// <summary>The boosters that the player chose before the level.</summary>
public sealed class GameShowBoostPanel : BoostShow
{
    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        Darken();
        // The caller must pass a List of TotalItemType; another type fails at the cast.
        Present((List<TotalItemType>)userData!);
    }
}

/// <summary>The booster that an advert brought: two flicker until one is drawn.</summary>
public sealed class AdShowBoostPanel : BoostShow
{
    const int Turns = 8;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        base.OnInit(group, completeAction, userData);
        Darken();
        var drawn = (TotalItemType)userData!;
        Sprite[] pictures = [Stand.Add(PictureOf(TotalItemType.Prop_AddOneStep)), Stand.Add(PictureOf(TotalItemType.FireworkBoost))];
        // Makes the last turn show the drawn booster. Turn 8 is even, so shown equals offset
        // there: 0 for the extra slot, 1 for anything else. An odd number of Turns would end on
        // the wrong picture.
        var offset = drawn == TotalItemType.Prop_AddOneStep ? 0 : 1;
        var flicker = Tween.Sequence(Stand);
        for (var turn = 0; turn <= Turns; turn++)
        {
            // Declared inside the loop, so each call in the sequence keeps its own value.
            var shown = (turn + offset) % 2;
            flicker.Call(() => (pictures[0].Active, pictures[1].Active) = (shown == 0, shown == 1)).Interval(0.1f);
        }
        // The last switch comes after 0.8 s and this after 1 s, which leaves the drawn picture 0.2
        // s on its own. Present adds a picture itself, so both flickering ones go first.
        GameManager.Task.AddDelayTriggerTask(Turns * 0.1f + 0.2f, () =>
        {
            Stand.DestroyChildren();
            Present([drawn]);
        });
    }
}
