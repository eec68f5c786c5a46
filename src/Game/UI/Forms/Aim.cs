namespace Velmora.Game.UI;

/// <summary>
/// What a tapping finger means. One that taps on in one place hasn't looked up: a button of another page that has come under it
/// meanwhile isn't pressed, unless it says what the last one said. So many pages can be left by as many quick taps. Nor is a
/// button pressed on a page that has come by itself before anybody could see it; and what costs something there, only by a finger
/// that has rested, and nowhere by one that has tapped on until the price came under it.
/// </summary>
sealed class Aim
{
    const float SecondsOfRest = 0.45f, Nearby = 60;

    /// <summary>Nobody has seen a page sooner that came by itself.</summary>
    const float SecondsToSee = 0.25f;

    /// <summary>A finger that doesn't rest so long, since its last tap and since the page is there, isn't paying.</summary>
    const float SecondsToDecide = 0.8f;

    /// <summary>Nor is one that taps again in the same place sooner, though another page has come.</summary>
    const float SecondsToLookUp = 1;

    /// <summary>Whoever taps one button for so long means it after all.</summary>
    const float Patience = 2;

    Goal? meant, began;
    Node? beganBeside;
    double lastPress = double.MinValue, lastDecision = double.MinValue;
    (DelayButton? Button, double Since) refused;

    public Aim() => Input.AnyPress += OnPress;

    static Input Input => Stage.Current.Input;

    static double Now => Stage.Current.Clock.UnscaledTime;

    void OnPress(Pointer pointer)
    {
        var place = pointer.Position;
        var rested = Vector2.Distance(place, pointer.ReleasedAt) < Nearby ? Now - lastPress : double.MaxValue;
        if (Now >= lastPress + SecondsToDecide) lastDecision = Now;
        lastPress = Now;
        if (rested >= SecondsOfRest) (meant, refused) = (null, default);
        var hit = Veil.HitBelow(place);
        if (rested >= SecondsToLookUp) (began, beganBeside) = (null, hit);
        if (hit?.SelfAndAncestors().OfType<DelayButton>().FirstOrDefault() is not { } button) return;

        var found = Goal.Of(button);
        if (rested >= SecondsToLookUp) began = found;
        if (Input.HitTest(place) is Veil) meant ??= found; // it can be seen, and chosen, before it can be pressed
        else if (button.HasPrice && !(IsDecidedOn(found.Page) && HasBegunOn(found))) Input.IgnorePress();
        else if ((meant == null || button.HearsHaste ? IsSeen(found.Page) : found.IsLike(meant)) || IsInsistedOn(button)) meant = found;
        else Input.IgnorePress();
    }

    bool IsSeen(UIForm? page) => page == null || page.IsAwaited || Now >= page.ShownAt + SecondsToSee;

    bool IsDecidedOn(UIForm? page) => page == null || page.IsAwaited || lastDecision >= page.ShownAt + SecondsToDecide;

    /// <summary>Or beside it, on the same page, which looks as it did: the price hasn't come under the finger since.</summary>
    bool HasBegunOn(Goal found) =>
        found.IsSameAs(began)
            || (began == null && found.Page != null && beganBeside is { ActiveInTree: true } && PageOf(beganBeside) == found.Page);

    static UIForm? PageOf(Node? part) => part?.SelfAndAncestors().OfType<UIForm>().FirstOrDefault();

    bool IsInsistedOn(DelayButton button)
    {
        if (button.HasPrice) return false;
        if (refused.Button != button) refused = (button, Now);
        return Now >= refused.Since + Patience;
    }

    sealed record Goal(DelayButton Button, UIForm? Page, string Words)
    {
        public static Goal Of(DelayButton button) => new(
            button,
            PageOf(button),
            button.Descendants().OfType<IShowsText>().Select(text => text.ShownText).FirstOrDefault(words => words != "") ?? button.Name);

        public bool IsSameAs(Goal? other) => Button == other?.Button || Words == other?.Words;

        public bool IsLike(Goal other) => Page == other.Page || Words == other.Words;
    }
}
