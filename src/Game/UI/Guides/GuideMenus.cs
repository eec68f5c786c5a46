namespace Velmora.Game.UI;

/// <summary>The guide to something new: an arrow bounces beside it. The fourth touch elsewhere ends it too.</summary>
public sealed class CommonGuideMenu : GuideMenu
{
    protected override bool HasArrow => true;

    protected override int LastTouch => 4;

    public static void Show(Guide guide) => Show(nameof(CommonGuideMenu), guide);
}

/// <summary>A finger leads to one button, and waits until it is pressed.</summary>
public sealed class CommonGuideMenuByFinger : GuideMenu
{
    public static void Show(Guide guide) => Show(nameof(CommonGuideMenuByFinger), guide);
}

/// <summary>A finger leads to one button; who would rather not follow may skip it after a while.</summary>
public sealed class FingerGuideMenu : GuideMenu
{
    const float SecondsToSkip = 3;

    readonly CandyButton skipButton;

    public FingerGuideMenu() => skipButton = Add(new CandyButton(260, 110, Skin.Blue, "Common.Skip")
    {
        Name = "Skip", Anchor = Anchors.TopRight, Position = new(-310, -98), SortOrder = 2, Clicked = () => End(Guide?.Skipped),
    });

    public static void Show(Guide guide) => Show(nameof(FingerGuideMenu), guide);

    public override void OnInit(UIGroup? group, Action? completeAction = null, object? userData = null)
    {
        skipButton.Active = false;
        base.OnInit(group, completeAction, userData);
    }

    public override void OnUpdate(float elapseSeconds, float realElapseSeconds)
    {
        skipButton.Active = ShownSeconds >= SecondsToSkip && Guide is { AutoHide: false };
        base.OnUpdate(elapseSeconds, realElapseSeconds);
    }
}
