/*
 * Keeps a kitchen's button on the map in step with its manager. Refresh decides from the manager
 * whether the button shows at all, then whether it is locked, and last what its warning sign says.
 * FlyReward takes the won tickets from the manager and calls Refresh when they land.
 * KitchenEntrance adds a progress bar on top of the same Refresh.
 */
namespace Velmora.Game.Kitchen;

/// <summary>A kitchen on the map: its time, how many levels the tickets pay for, and where won tickets land.</summary>
public abstract class KitchenEntranceBase : EntranceUIForm
{
    readonly KitchenManagerBase manager;

    protected KitchenEntranceBase(KitchenManagerBase manager, string title, string picture, Skin skin) : base(title, picture, skin) =>
        (this.manager, UIType) = (manager, UIFormType.LeftUI);

    public override EntranceRank Rank => EntranceRank.Passing;

    public override bool IsOnMap => manager.CheckCanShowEntrance();

    public override bool HasTokens => manager.WonTickets > 0;

    protected override CommonEventType[] CommonNews =>
        [CommonEventType.KitchenInfoChanged, CommonEventType.KitchenEntranceUpdate, CommonEventType.KitchenBuyPackageComplete];

    public override void OnButtonClick()
    {
        // An unlocked kitchen opens its hub, a locked one that is on the map its welcome page. If
        // neither holds by the time of the tap, nothing opens.
        if (manager.CheckActivityIsUnlock()) GameManager.UI.ShowUIForm(manager.Kind.Form(KitchenPage.Main));
        else if (IsOnMap) GameManager.UI.ShowUIForm(manager.Kind.Form(KitchenPage.Welcome));
    }

    public override void Refresh()
    {
        Active = IsOnMap;
        if (!Active) return;
        // When the time runs out, the callback hides only the clock. The button itself goes at the
        // next Refresh that finds IsOnMap false.
        ShowTime(manager.EndTime, () => Timer.Active = false, isDeadline: true);
        if (manager.CheckActivityIsUnlock())
        {
            OnUnlocked();
        }
        else
        {
            ShowLocked(manager.Kind.UnlockLevel);
            OnLocked();
        }
        SetWarningSign(!IsLocked && manager.CanOpenGame, IsLocked ? 0 : manager.ChallengeCount);
    }

    public override void FlyReward()
    {
        // Taken and cleared at once, even while the button is hidden, so that HasTokens turns
        // false and the same tickets can't fly twice.
        var tickets = manager.WonTickets;
        manager.WonTickets = 0;
        if (Active) FlyTokens(manager.Kind.TicketPicture, tickets, started: null, landed: Refresh);
    }
}

/// <summary>It also shows how far the current stage is.</summary>
public sealed class KitchenEntrance : KitchenEntranceBase
{
    /// <summary>The bar never looks empty.</summary>
    const float LeastShare = 0.136f;

    public KitchenEntrance() : base(KitchenManager.Instance, "Kitchen.OnMap", "Things[hamburger]", Skin.Red) =>
        Progress = Picture.Add(new ProgressBar(92, 18) { Y = -22 });

    public ProgressBar Progress { get; }

    public override TokenTurn TokenTurn => TokenTurn.Kitchen;

    public override void Refresh()
    {
        // Goes first, because it sets Active, which the bar depends on.
        base.Refresh();
        Progress.Active = Active && !IsLocked;
        // Progress is squeezed into the room above LeastShare: 0 gives 0.136, 0.5 gives 0.568, and
        // 1 or more gives a full bar.
        if (Progress.Active) Progress.Share = LeastShare + (1 - LeastShare) * MathF.Min(KitchenManager.Instance.TaskProgress, 1);
    }
}

public sealed class HarvestKitchenEntrance()
    : KitchenEntranceBase(HarvestKitchenManager.Instance, "HarvestKitchen.OnMap", "Things[basket]", Skin.Green);
