/*
 * Counts the time since the last press and, past the limit, shows a tapping hand until the next
 * one. A popup, a guide or a reward on show holds the count down too. Enabling and disabling both
 * begin from rest.
 */
namespace Velmora.Game.Map;

/// <summary>Points at the level button when a new player has touched nothing for a while.</summary>
sealed class IdleFinger : Node
{
    public const int UntilLevel = 6;
    const float IdleSeconds = 5;

    readonly GuideHand hand;
    float idle;

    public IdleFinger() => hand = Add(new GuideHand { Name = "IdleFinger", Active = false });

    protected override void OnEnable()
    {
        Stage.Current.Input.AnyPress += OnAnyPress;
        Rest();
    }

    protected override void OnDisable()
    {
        Stage.Current.Input.AnyPress -= OnAnyPress;
        Rest();
    }

    protected override void OnUpdate()
    {
        var ui = GameManager.UI;
        if (ui.IsHasFormInGroup(nameof(UIFormType.PopupUI))
            || ui.IsHasFormInGroup(nameof(UIFormType.GuideUI))
            || RewardManager.Instance.IsShowing)
        {
            // No return is needed: the count goes on from zero, and the hand is hidden.
            Rest();
        }
        idle += Stage.Current.Clock.DeltaTime;
        // A hand already up is left alone, or its tap would start anew each frame.
        if (idle <= IdleSeconds || hand.Active) return;
        hand.Active = true;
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
