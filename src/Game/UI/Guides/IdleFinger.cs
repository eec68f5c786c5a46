namespace Velmora.Game.UI;

/// <summary>Shows a beginner where to tap when they have touched nothing for a while.</summary>
public sealed class IdleFinger : Node
{
    const float IdleSeconds = 5;

    readonly Func<Node?> findTarget;
    readonly Vector2 aside;
    readonly GuideHand hand;
    float idle;

    /// <param name="findTarget">Null where there is nothing to tap just now.</param>
    /// <param name="aside">From the target's middle to the fingertip, so that the hand doesn't hide its words.</param>
    public IdleFinger(Func<Node?> findTarget, Vector2 aside)
    {
        (this.findTarget, this.aside) = (findTarget, aside);
        hand = Add(new GuideHand { Name = "IdleHand", Active = false });
    }

    /// <summary>Something lies over the screen, and a hand below it would point at nothing.</summary>
    public static bool IsCovered =>
        GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI))
        || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI))
        || RewardManager.Instance.IsShowing;

    protected override void OnEnable() => Stage.Current.Input.AnyPress += OnAnyPress;

    protected override void OnDisable()
    {
        Stage.Current.Input.AnyPress -= OnAnyPress;
        Rest();
    }

    protected override void OnUpdate()
    {
        if (IsCovered) Rest();
        idle += Stage.Current.Clock.DeltaTime;
        if (idle <= IdleSeconds || hand.Active) return;
        idle = 0;
        if (findTarget() is not { } target) return;
        hand.Active = true;
        hand.CanvasPosition = target.CanvasPosition + aside;
        hand.Tap();
    }

    void OnAnyPress(Pointer pointer) => Rest();

    void Rest()
    {
        idle = 0;
        if (!hand.Active) return;
        hand.KillTweens();
        hand.Active = false;
    }
}
