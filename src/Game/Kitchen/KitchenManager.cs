namespace Velmora.Game.Kitchen;

/// <summary>Hugo's diner takes turns with the other routine activities; each run has ten stages.</summary>
public sealed class KitchenManager() : KitchenManagerBase(KitchenKind.Diner)
{
    public static KitchenManager Instance => Stage.Current.Single<KitchenManager>();

    public override int ActivityID => 100003;

    public override IKitchenModel Model => KitchenModel.Instance;

    public override IReadOnlyList<DTKitchenTaskDatas> Tasks => GameManager.DataTable.Get<DTKitchenTaskData>().KitchenTaskDatas;

    protected override IReadOnlyList<DTKitchenLevelDatas> Levels => GameManager.DataTable.Get<DTKitchenLevelData>().KitchenLevelDatas;

    protected override int FirstShownLevel => Kind.UnlockLevel + 1;

    public override bool OffersAdvert() => GameManager.Ads.CheckRewardAdCanShow() && GameManager.Ads.CheckRewardedAdIsLoaded();

    /// <summary>The run ends with its last stage, in the same save.</summary>
    public override void PayStage()
    {
        base.PayStage();
        if (GetCurrentTaskDatas() == null) EndActivity();
    }

    public override void EndActivity()
    {
        PayDues();
        if (!CheckActivityHasStarted()) return; // the dues have finished it
        GameManager.Activity.EndActivity(ActivityID);
        base.EndActivity();
    }

    /// <summary>A period that was played before would take the slot and never give it back.</summary>
    protected override bool IsDue()
    {
        var turns = GameManager.Activity;
        return Player.NowLevel >= Constant.GameConfig.UnlockKitchenButtonLevel
            && turns.CheckActivityCanStart(ActivityID)
            && turns.CheckIsInSchedule(ActivityID, turns.GetCurPeriodID()) is { } period
            && !Model.EverFinishedTargetActivityID(period.ID);
    }

    protected override (int Id, DateTime End) Begin() =>
        (GameManager.Activity.StartActivity(ActivityID), GameManager.Activity.GetCurActivityEndTime());

    protected override bool MayEndNow() => GameManager.Network.IsOnline;

    /// <summary>The frame may have shortened the run.</summary>
    protected override void OnInitialize()
    {
        var turns = GameManager.Activity;
        if (turns.GetCurActivityID() == ActivityID) Model.EndTime = Model.EndTime.AtMost(turns.GetCurActivityEndTime());
    }
}
