namespace Velmora.Game.UI;

/// <summary>
/// What stays of a popup's dark for a moment. The next popup may come some frames later: the screen below would else blink between them.
/// </summary>
sealed class Dusk
{
    const float Seconds = 0.2f;

    Backdrop? shown;

    /// <summary>Made before the form leaves, for <see cref="Fall"/>.</summary>
    public static Backdrop? After(UIForm form) => DarkOf(form)?.Copy();

    /// <summary>The form has left its group, and may have uncovered another. Where one is dark itself, that is enough.</summary>
    public void Fall(Backdrop? dark, UIGroup group)
    {
        if (group.CurrentUIForm is { } uncovered) GiveWay(uncovered);
        if (dark == null) return;
        shown?.Destroy();
        if (GameManager.UI.GetAllUIGroups().Any(other => other.CurrentUIForm is { } form && DarkOf(form) != null)) return;
        shown = group.Add(dark);
        dark.FadeTo(0, Seconds).SetEase(Ease.InCubic).OnComplete(dark.Destroy);
    }

    /// <summary>A form has come. One whose dark still fades in meets it halfway.</summary>
    public void GiveWay(UIForm form)
    {
        if (DarkOf(form) != null) shown?.Destroy();
    }

    /// <summary>The dark that is seen of a form: a page that fills the canvas hides its own.</summary>
    static Backdrop? DarkOf(UIForm form) =>
        form.Children.OfType<Backdrop>().FirstOrDefault(dark => dark is { ActiveInTree: true, Alpha: > 0, Parent.Alpha: > 0 }) is { } seen
            && !form.Descendants().Any(node => node.ActiveInTree && FuzzyBoundary.IsGround(node)) ? seen : null;
}
