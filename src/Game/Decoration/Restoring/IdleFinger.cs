/*
 * Counts the time since the last Restart and, once it passes the limit, asks findTarget for a node
 * and sets a tapping hand beside it. The hand then stays until Restart, which the owner has to
 * call on a touch; disabling the node does the same.
 */
namespace Velmora.Game.Decoration;

/// <summary>Shows a beginner where to tap when they have touched nothing for a while.</summary>
public sealed class IdleFinger : Node
{
    const float IdleSeconds = 5;

    static readonly Vector2 BesideThePrice = new(52, 30);

    readonly Func<Node?> findTarget;
    readonly GuideHand hand;
    float idleTime;

    public IdleFinger(Func<Node?> findTarget)
    {
        this.findTarget = findTarget;
        hand = Add(new GuideHand { Name = "IdleHand", Active = false });
    }

    public void Restart()
    {
        idleTime = 0;
        hand.KillTweens();
        hand.Active = false;
    }

    protected override void OnDisable() => Restart();

    protected override void OnUpdate()
    {
        if (hand.Active) return;
        var isCovered = GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI))
            || GameManager.UI.IsHasFormInGroup(nameof(UIFormType.GuideUI));
        // An open popup or guide resets the count, so the full wait begins again after it closes.
        idleTime = isCovered ? 0 : idleTime + Stage.Current.Clock.DeltaTime;
        if (idleTime <= IdleSeconds) return;
        // Reset before the search: if there is no target, the next try comes after another full
        // wait, not on the next frame.
        idleTime = 0;
        if (findTarget() is not { } target) return;
        hand.Active = true;
        hand.CanvasPosition = target.CanvasPosition + BesideThePrice;
        hand.Tap();
    }
}
