using Velmora.Game.Puzzle;

namespace Velmora.Game.LevelFlow;

/// <summary>Shows boosters over the board at the start of a level, and puts each to work.</summary>
public abstract class BoostShow : PopupMenuForm
{
    protected const float DarkSeconds = 0.3f;

    const float FlightToRack = 0.25f;

    readonly List<TotalItemType> waiting = [];

    protected BoostShow() => Children = [Dark = new BlackBgManager(), Stand = new Node { Size = new(1000, 600), BlocksTaps = false }];

    public override bool IsGuide => true;

    protected BlackBgManager Dark { get; }

    /// <summary>Where the pictures stand.</summary>
    protected Node Stand { get; }

    static DavoZuzadPanel? Level => GameManager.UI.GetUIForm<DavoZuzadPanel>();

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        waiting.AddRange(userData is TotalItemType one ? [one] : userData as List<TotalItemType> ?? []);
        base.OnInit(group, completeAction, userData);
        if (waiting.Count == 0)
        {
            After(0.1f, HideSelf);
            return;
        }
        Dark.OnShow(DarkSeconds);
        Present([.. waiting]);
    }

    /// <summary>What the player paid for acts, even when the show is cut short.</summary>
    public override void OnReset()
    {
        while (waiting.Count > 0) Use(waiting[0]);
        this.KillTweens();
        Stand.DestroyChildren();
        Dark.OnHide();
        base.OnReset();
    }

    /// <summary>The show doesn't start anew when something above it closes.</summary>
    public override void OnReveal() => Active = true;

    protected abstract void Present(IReadOnlyList<TotalItemType> boosts);

    protected static Sprite PictureOf(TotalItemType boost) => new(EngineUtility.GetSpriteKey(boost.ToString()), 240, 240);

    protected void After(float seconds, Action action) => Tween.Delay(seconds, action, this);

    /// <summary>The extra slot jumps into the rack; all others burst over the board.</summary>
    protected void Trigger(TotalItemType boost, Node picture)
    {
        if (boost != TotalItemType.Prop_AddOneStep || Level is not { } level)
        {
            Celebration.Play("CountSparks", Stand, picture.Position);
            picture.Active = false;
            Use(boost);
            return;
        }
        picture.KillTweens();
        picture.ScaleTo(0.4f, FlightToRack);
        picture.JumpTo(Stand.FromCanvas(level.BarPos * WorldUnit), 290, FlightToRack).OnComplete(() =>
        {
            picture.Active = false;
            Use(boost);
        });
    }

    void Use(TotalItemType boost)
    {
        if (!waiting.Remove(boost) || Level is not { } level) return;
        if (boost == TotalItemType.Prop_AddOneStep) GameManager.Objective.ChangeObjectiveProgress(ObjectiveType.Use_ExtraSlot, 1);
        level.UseBoost(boost);
    }
}

/// <summary>The boosters that the player chose: they swing in together, and go to work one after another.</summary>
public sealed class GameShowBoostPanel : BoostShow
{
    const float Interval = 0.5f, Flight = 0.5f, DarkUntil = 0.9f;

    protected override void Present(IReadOnlyList<TotalItemType> boosts)
    {
        var places = EngineUtility.GetAveragePosition(Vector2.Zero, new(260, 0), boosts.Count);
        var longest = boosts.Select((boost, i) => FlyIn(boost, places[i], i * Interval)).Max();
        After(DarkUntil, () => Dark.OnHide(DarkSeconds));
        After(DarkUntil + longest, HideSelf);
    }

    /// <summary>Answers how long the board needs once the dark has lifted.</summary>
    float FlyIn(TotalItemType boost, Vector2 place, float delay)
    {
        var isSlot = boost == TotalItemType.Prop_AddOneStep;
        var picture = Stand.Add(PictureOf(boost));
        picture.Position = new(-566, -356);
        Tween.Sequence(picture)
            .Append(picture.JumpTo(place, -350, Flight))
            .Interval(delay)
            .Append(picture.ScaleTo(1.1f, 0.2f))
            .Append(picture.ScaleTo(isSlot ? 1 : 0, 0.15f).SetEase(Ease.InQuad));
        After(delay + (isSlot ? 1 : 0.9f), () => Trigger(boost, picture));
        return delay + (isSlot ? 1 : 1.1f);
    }
}

/// <summary>The booster that an advert brought: two flicker until one is drawn.</summary>
public sealed class AdShowBoostPanel : BoostShow
{
    const float Flicker = 0.1f;

    protected override void Present(IReadOnlyList<TotalItemType> boosts)
    {
        Sprite slot = PictureOf(TotalItemType.Prop_AddOneStep), firework = PictureOf(TotalItemType.FireworkBoost);
        var drum = Stand.Add(new Node { Children = [new Sprite("Sign[Glow]", 480, 480), slot, firework] });
        var turns = boosts[0] == TotalItemType.Prop_AddOneStep ? 7 : 8;
        var roulette = Tween.Sequence(this);
        foreach (var turn in Enumerable.Range(0, turns))
        {
            roulette.Call(() => (slot.Active, firework.Active) = (turn % 2 == 0, turn % 2 == 1)).Interval(Flicker);
        }
        roulette
            .Append(drum.ScaleTo(1.8f, 0.2f))
            .Append(drum.ScaleTo(1, 0.1f).SetEase(Ease.InQuad))
            .Call(() => Dark.OnHide(DarkSeconds))
            .Call(() => Trigger(boosts[0], drum))
            .Interval(1.1f)
            .OnComplete(HideSelf);
    }
}
