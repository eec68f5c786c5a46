namespace Velmora.Game.UI;

/// <summary>
/// What a tapping finger means. One that taps on in one place hasn't looked up: a button of another screen that has come under it
/// meanwhile isn't pressed, unless it says what the last one said. Then many pages can be left by as many quick taps.
/// </summary>
sealed class Aim
{
    const float SecondsOfRest = 0.45f, Nearby = 60;

    /// <summary>Whoever taps one button for so long means it after all.</summary>
    const float Patience = 2;

    (UIForm? Screen, string Words)? meant;
    Vector2 lastPlace;
    double lastPress = double.MinValue;
    (DelayButton? Button, double Since) refused;

    public Aim() => Input.AnyPress += OnPress;

    static Input Input => Stage.Current.Input;

    void OnPress(Pointer pointer)
    {
        var (place, now) = (pointer.Position, Stage.Current.Clock.UnscaledTime);
        var tapsOn = now < lastPress + SecondsOfRest && Vector2.Distance(place, lastPlace) < Nearby;
        (lastPlace, lastPress) = (place, now);
        if (!tapsOn) (meant, refused) = (null, default);

        // under a veil it can be seen, and chosen
        if (Veil.HitBelow(place)?.SelfAndAncestors().OfType<DelayButton>().FirstOrDefault() is not { } button) return;
        var found = (Screen: button.SelfAndAncestors().OfType<UIForm>().FirstOrDefault(), Words: WordsOn(button));
        if (meant == null || meant.Value.Screen == found.Screen || meant.Value.Words == found.Words)
        {
            meant = found;
            return;
        }
        if (Input.HitTest(place) is Veil) return;
        if (refused.Button != button) refused = (button, now);
        if (now < refused.Since + Patience) Input.IgnorePress();
        else meant = found;
    }

    static string WordsOn(DelayButton button) =>
        button.Descendants().OfType<IShowsText>().Select(text => text.ShownText).FirstOrDefault(words => words != "") ?? button.Name;
}
