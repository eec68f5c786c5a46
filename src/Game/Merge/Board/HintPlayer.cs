/*
 * Counts down while the menu lets hints show, then plays the next one that MergeHints offers. The
 * menu calls ResetHintTimer at presses and at news from the board, which brings back the long
 * first wait. Hints that have no case here go to the menu's ShowOwnHint.
 */
namespace Velmora.Game.Merge;

/// <summary>Shows a player who waits what could be done: twins lean towards each other, or a finger taps.</summary>
sealed class HintPlayer : Node
{
    const float FirstWait = 5, NextWait = 3, FingerSeconds = 0.87f;

    readonly MergeMainMenuBase menu;
    readonly MergeHints hints;
    readonly GuideHand finger;
    float wait = FirstWait;

    /// <summary>
    /// The menu's board must exist by now, because the hints are made from its rules.
    /// </summary>
    public HintPlayer(MergeMainMenuBase menu)
    {
        (this.menu, hints) = (menu, menu.MakeHints());
        Children = [finger = new GuideHand(160) { Active = false }];
    }

    public void ResetHintTimer()
    {
        wait = FirstWait;
        hints.Clear();
        finger.Active = false;
    }

    protected override void OnUpdate()
    {
        // The countdown only pauses here; it does not start afresh.
        if (!menu.CanShowHint) return;
        wait -= Stage.Current.Clock.DeltaTime;
        if (wait > 0) return;
        wait = NextWait;
        Show(hints.Next());
    }

    void Show(Hint hint)
    {
        var board = menu.Board;
        switch (hint)
        {
            case MergeHint(var moved, var target):
                board.ViewOf(moved).ShowMergeHintAnim(board.ViewOf(target));
                board.ViewOf(target).ShowMergeHintAnim(board.ViewOf(moved));
                break;
            case TapHint(var prop):
                Tap(board.CanvasPlaceOf(prop.Square));
                break;
            case StorageHint:
                Tap(menu.SourceOf(Arrival.OutOfStorage));
                break;
            // Once the period is over or complete, this hint needs a box in hand; without one it
            // falls to the default case.
            case SupplyHint when menu.Activity is { IsOver: false, IsComplete: false } || MergeManager.PlayerData.MergeEnergyBoxNum > 0:
                Tap(menu.SourceOf(Arrival.OutOfSupply));
                break;
            default:
                menu.ShowOwnHint(hint);
                break;
        }
    }

    void Tap(Vector2 canvasPlace)
    {
        (finger.Active, finger.CanvasPosition) = (true, canvasPlace);
        finger.Press();
        // Shorter than NextWait, so the finger is gone before the next hint comes.
        Tween.Delay(FingerSeconds, () => finger.Active = false, finger);
    }
}
