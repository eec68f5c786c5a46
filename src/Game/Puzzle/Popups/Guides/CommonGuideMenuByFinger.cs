namespace Velmora.Game.Puzzle;

/// <summary>A button that the player is to press, with what it does and what follows.</summary>
/// <param name="Concerned">What the button acts on, shown as clearly as the button.</param>
public sealed record ButtonGuide(string Term, DelayButton Button, IEnumerable<Node> Concerned, Action? Followed);

/// <summary>Leads to one button and waits until it is pressed.</summary>
public sealed class CommonGuideMenuByFinger : UIForm
{
    /// <summary>The words stand above the rack.</summary>
    const float WordsAbove = 345;

    readonly Spotlight light;
    ButtonGuide? guide;
    Action? clicked;

    public CommonGuideMenuByFinger()
    {
        UIType = UIFormType.GuideUI;
        Children = [light = new Spotlight()];
    }

    public override bool IsGuide => true;

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        guide = (ButtonGuide)userData!;
        clicked = guide.Button.Clicked;
        guide.Button.Clicked = Follow;
        light.Show(guide.Term, guide.Button, guide.Concerned, WordsAbove);
        base.OnInit(group, completeAction, userData);
    }

    public override void OnReset()
    {
        light.Clear();
        if (guide != null) guide.Button.Clicked = clicked;
        guide = null;
        base.OnReset();
    }

    void Follow()
    {
        var (press, followed) = (clicked, guide?.Followed);
        HideSelf();
        press?.Invoke();
        followed?.Invoke();
    }
}
