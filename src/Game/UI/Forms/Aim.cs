namespace Velmora.Game.UI;

/// <summary>
/// What a tapping finger means. One that taps on in one place hasn't looked up: a button of another page that has come under it
/// meanwhile isn't pressed, unless it says what the last one said. So many pages can be left by as many quick taps. Nor is a
/// button pressed on a page that has come by itself before anybody could see it.
/// </summary>
sealed class Aim
{
    const float SecondsOfRest = 0.45f, Nearby = 60;

    /// <summary>A page that follows a tap by less than the second was awaited.</summary>
    const float SecondsToSee = 0.25f, SecondsToAnswer = 1.5f;

    /// <summary>Whoever taps one button for so long means it after all.</summary>
    const float Patience = 2;

    Goal? meant;
    Vector2 lastPlace;
    double lastPress = double.MinValue, lastAnswer = double.MinValue;
    (DelayButton? Button, double Since) refused;

    public Aim() => Input.AnyPress += OnPress;

    static Input Input => Stage.Current.Input;

    static double Now => Stage.Current.Clock.UnscaledTime;

    void OnPress(Pointer pointer)
    {
        var place = pointer.Position;
        var tapsOn = Now < lastPress + SecondsOfRest && Vector2.Distance(place, lastPlace) < Nearby;
        (lastPlace, lastPress) = (place, Now);
        if (!tapsOn) (meant, refused) = (null, default);
        if (Veil.HitBelow(place)?.SelfAndAncestors().OfType<DelayButton>().FirstOrDefault() is not { } button) return;

        var found = Goal.Of(button);
        if (Input.HitTest(place) is Veil) meant ??= found; // it can be seen, and chosen, before it can be pressed
        else if ((meant == null ? IsSeen(found.Page) : found.IsLike(meant)) || IsInsistedOn(button)) (meant, lastAnswer) = (found, Now);
        else Input.IgnorePress();
    }

    bool IsSeen(UIForm? page) => page == null || Now >= page.ShownAt + SecondsToSee || lastAnswer >= page.ShownAt - SecondsToAnswer;

    bool IsInsistedOn(DelayButton button)
    {
        if (refused.Button != button) refused = (button, Now);
        return Now >= refused.Since + Patience;
    }

    sealed record Goal(UIForm? Page, string Words)
    {
        public static Goal Of(DelayButton button) => new(
            button.SelfAndAncestors().OfType<UIForm>().FirstOrDefault(),
            button.Descendants().OfType<IShowsText>().Select(text => text.ShownText).FirstOrDefault(words => words != "") ?? button.Name);

        public bool IsLike(Goal other) => Page == other.Page || Words == other.Words;
    }
}
