using System.Collections;

namespace Velmora.Game.UI;

/// <summary>
/// Can't be seen, and keeps taps from a screen while something is on its way there. Whoever taps all the same has seen enough: time
/// flies until the veil is lifted, and brings home whatever is in the air, with all that it does when it lands.
/// </summary>
public sealed class Veil : Node, IPressable
{
    public Veil()
    {
        Stretch = true;
        TakesTaps = true;
    }

    public Action? Clicked { get; set; }

    /// <summary>For a page that locks itself now and then: only meanwhile is it veiled.</summary>
    public Func<bool>? While { get; init; }

    /// <summary>Can be seen below, and tapped ahead: it acts as soon as the page is there for it.</summary>
    public DelayButton? Ahead { get; init; }

    /// <summary>What a finger would press here if nothing were veiled.</summary>
    public static Node? HitBelow(Vector2 place)
    {
        List<Veil> lifted = [];
        while (Stage.Current.Input.HitTest(place) is Veil veil)
        {
            veil.BlocksTaps = false;
            lifted.Add(veil);
        }
        var hit = Stage.Current.Input.HitTest(place);
        foreach (var veil in lifted) veil.BlocksTaps = true;
        return hit;
    }

    public void OnClick(Pointer pointer) => Clicked?.Invoke();

    public override bool Covers(Vector2 point) => While?.Invoke() ?? true;

    protected override void OnEnable() => Stage.Current.Single<Hurry>();
}

/// <summary>A tap on a veil. It outlives that one: behind it another may wait, or between two steps of the map none for a moment.</summary>
sealed class Hurry
{
    const float Haste = 20;
    const int FramesBetweenVeils = 2;

    Steps? steps;
    DelayButton? wish;
    int tapsSinceRest;
    double lastPress = double.MinValue, lastTap = double.MinValue;

    public Hurry() => Input.AnyPress += OnPress;

    /// <summary>The last press came from a finger that hastened and hasn't rested since: it doesn't mean to pay for anything.</summary>
    public bool GoesOn { get; private set; }

    static Input Input => Stage.Current.Input;

    /// <summary>Also on a page that is switched off altogether. The second half of a double tap was meant for what the first one did.</summary>
    void OnPress(Pointer pointer)
    {
        var (place, now) = (pointer.Position, Stage.Current.Clock.UnscaledTime);
        var isVeiled = Input.HitTest(place) is Veil && !Input.IsDoubleTap(place);
        tapsSinceRest = now >= lastTap + PopupMenuForm.SecondsOfRest ? 1 : tapsSinceRest + 1;
        lastTap = now;
        GoesOn = isVeiled || now < lastPress + PopupMenuForm.SecondsOfRest;
        if (GoesOn) lastPress = now;
        wish = isVeiled ? WishBelow(place) : null;
        if (!isVeiled) return;
        steps?.Stop();
        steps = GameManager.Instance.Run(Hasten(place, wish));
    }

    static IEnumerator Hasten(Vector2 place, DelayButton? wish)
    {
        for (var calm = 0; calm <= FramesBetweenVeils; calm++)
        {
            if (Input.HitTest(place) is Veil) (Stage.Current.Clock.Haste, calm) = (Haste, -1);
            yield return null;
        }
        if (wish is { ActiveInTree: true } && Input.Reaches(wish, place)) wish.OnClick(Pointer.At(place));
    }

    /// <summary>
    /// Who taps the way out, and not just anywhere, gets out as soon as all is home: that can't cost anything. A finger that has rested
    /// means any other free button too, also with a double tap, if only a gift flies, or all that a level has brought to a map that
    /// could be looked at: after a page's own show its buttons may do something else.
    /// </summary>
    DelayButton? WishBelow(Vector2 place)
    {
        var veil = Input.HitTest(place) as Veil;
        var isGift = veil is { While: null } && (MapSteps.HasLooked || !GameManager.UI.HasUIForm(nameof(GlobalMaskPanel)));
        var button = Veil.HitBelow(place)?.SelfAndAncestors().OfType<DelayButton>().FirstOrDefault();
        var isMeant = isGift && (tapsSinceRest == 1 || (tapsSinceRest == 2 && button == wish)) && button is { HasPrice: false };
        return button is CloseButton || (button != null && button == veil?.Ahead) || isMeant ? button : null;
    }
}
