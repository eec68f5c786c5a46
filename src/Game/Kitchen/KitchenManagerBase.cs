using Velmora.Game.Activities;
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Kitchen;

/// <summary>
/// A run of either kitchen. Ordinary levels earn tickets, tickets pay for kitchen levels, their customers leave praise, and praise
/// finishes one stage after another. This part holds the run's life on the map; the other its tickets and stages.
/// </summary>
public abstract partial class KitchenManagerBase(KitchenKind kind) : ActivityManagerBase
{
    const int FirstTickets = 5, NoRun = -1;

    public KitchenKind Kind => kind;

    public abstract IKitchenModel Model { get; }

    public virtual DateTime EndTime => Model.EndTime;

    protected static PlayerDataComponent Player => GameManager.PlayerData;

    string AssetName => kind.Form(KitchenPage.Main);

    public bool CheckHaveAsset() => AssetUtils.IsHaveAsset(AssetName);

    public void DownloadAsset()
    {
        if (Outside.Network.IsReachable) GameManager.Download.AddMissing(AssetName);
    }

    public override bool CheckActivityCanStart() =>
        IsInitialized && GameManager.Network.IsOnline && CheckHaveAsset() && !CheckActivityHasStarted() && IsDue();

    public override bool CheckActivityHasStarted() =>
        Model.CurrentActivityId > 0 && !Model.EverFinishedTargetActivityID(Model.CurrentActivityId);

    public bool CheckActivityIsUnlock() => IsInitialized && CheckActivityHasStarted() && Player.NowLevel >= kind.UnlockLevel;

    public virtual bool CheckActivityCanEnd() => Dates.Now > EndTime;

    public bool CheckCanShowEntrance() =>
        IsInitialized && Player.NowLevel >= Constant.GameConfig.UnlockKitchenButtonLevel && CheckHaveAsset()
            && (CheckActivityHasStarted() ? Dates.Now < EndTime : IsPreviewed());

    /// <summary>A run that can't end yet, for want of a connection, is only announced to pay something.</summary>
    public override void ActivityPreEndProcess()
    {
        if (!CheckActivityHasStarted() || !CheckHaveAsset() || !CheckActivityCanEnd()) return;
        if (MayEndNow() || IsStageDue) ShowOnMap(kind.Step, KitchenPage.End);
    }

    public override void ActivityEndProcess()
    {
        if (CheckActivityHasStarted() && CheckActivityCanEnd() && MayEndNow()) EndActivity();
    }

    public override void ActivityStartProcess()
    {
        if (!CheckActivityCanStart()) return;
        var (id, end) = Begin();
        Model.Init(id);
        Model.EndTime = end;

        // tickets of an earlier run don't carry over
        Player.UseItem(kind.Ticket, Tickets);
        Player.AddItemNum(kind.Ticket, FirstTickets);
        Tell(CommonEventType.KitchenInfoChanged);
        Tell(CommonEventType.KitchenEntranceUpdate);
    }

    public override void ActivityAfterStartProcess()
    {
        if (!CheckHaveAsset() || !CheckActivityHasStarted()) return;
        if (Model.IsFirstStart)
        {
            Player.IsFirstShowEveryDay_Kitchen = false;
            ShowOnMap(kind.Step, KitchenPage.Welcome, () => Model.IsFirstStart = false);
        }
        else if (CheckActivityIsUnlock() && Dates.Now < EndTime && (HasNewsOfTickets() || Player.IsFirstShowEveryDay_Kitchen))
        {
            RefreshChallengeNum();
            Player.IsFirstShowEveryDay_Kitchen = false;
            ShowOnMap(kind.Step, KitchenPage.Main);
        }
    }

    /// <summary>Whatever is still due is paid first, however the run came to end.</summary>
    public virtual void EndActivity()
    {
        PayDues();
        Model.RecordFinishedActivityId(Model.CurrentActivityId);
        Model.Init(NoRun);
        Tell(CommonEventType.KitchenInfoChanged);
    }

    /// <summary>The kitchen's last page has closed: the map goes on.</summary>
    public virtual void EndSteps() => End(kind.Step);

    public void Tell(CommonEventType news) => GameManager.Event.Fire(this, CommonEventArgs.Create(news));

    /// <summary>The player has come far enough, and the calendar has a run for them.</summary>
    protected abstract bool IsDue();

    protected abstract (int Id, DateTime End) Begin();

    protected abstract bool MayEndNow();

    /// <summary>Its entrance stands on the map, locked, though no run has begun.</summary>
    protected virtual bool IsPreviewed() => false;

    protected void ShowOnMap(ProcessType step, KitchenPage page, Action? shown = null) =>
        QueueNext(step, () => Show(step, kind.Form(page), shown: shown, endsStep: true));

    bool HasNewsOfTickets() => Tickets > Cost && ChallengeCount % kind.RemindsEvery == 0 && ChallengeCount != Model.ChallengeNum;
}
