using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Kitchen;

/// <summary>
/// Bruno's table runs beside the activities that take turns, once for each player. Every stage is a dish, and the dishes fill
/// chests.
/// </summary>
public sealed class HarvestKitchenManager() : KitchenManagerBase(KitchenKind.Harvest)
{
    const int PeriodId = 1, LeastDays = 10;

    bool hasTeased, hasShownAdvert;

    public static HarvestKitchenManager Instance => Stage.Current.Single<HarvestKitchenManager>();

    public override int ActivityID => 100004;

    public override HarvestKitchenModel Model => HarvestKitchenModel.Instance;

    /// <summary>A run keeps the end that it began with.</summary>
    public override DateTime EndTime => CheckActivityHasStarted() ? Model.EndTime : HarvestWindow.EndAfter(Dates.Now);

    public override IReadOnlyList<DTKitchenTaskDatas> Tasks => GameManager.DataTable.Get<DTHarvestKitchenTaskData>().KitchenTaskDatas;

    public IReadOnlyList<DTHarvestKitchenChestDatas> Chests => GameManager.DataTable.Get<DTHarvestKitchenChestData>().KitchenChestDatas;

    /// <summary>The one that is being filled; null after the last.</summary>
    public DTHarvestKitchenChestDatas? CurrentChest => Chests.GetKitchenChestDataById(Model.ChestId + 1);

    public bool IsChestDue => CurrentChest is { } chest && GetChestProgress(chest) >= chest.TargetDishNum;

    protected override IReadOnlyList<DTKitchenLevelDatas> Levels =>
        GameManager.DataTable.Get<DTHarvestKitchenLevelData>().KitchenLevelDatas;

    protected override int FirstShownLevel => Kind.UnlockLevel;

    public IReadOnlyList<int> IngredientsOf(int dish) =>
        Levels.OfType<DTHarvestKitchenLevelDatas>().FirstOrDefault(level => level.ID == dish)?.FoodNeedNumberList ?? [];

    /// <summary>The finished dishes that count for this chest.</summary>
    public int GetChestProgress(DTHarvestKitchenChestDatas chest)
    {
        var earlier = Chests.TakeWhile(other => other.ID < chest.ID).Sum(other => other.TargetDishNum);
        return Math.Clamp(Model.TaskId - 1 - earlier, 0, chest.TargetDishNum);
    }

    /// <summary>Queues its rewards and goes on to the next, in one save.</summary>
    public void PayChest()
    {
        RewardManager.Instance.AddNeedGetReward(CurrentChest!.RewardsList, CurrentChest.RewardsNumList);
        Model.ChestId++;
    }

    public override void PayDues()
    {
        base.PayDues();
        while (IsChestDue) PayChest();
    }

    public override bool CheckActivityCanEnd() => base.CheckActivityCanEnd() || CurrentChest == null;

    /// <summary>Who is still too new is shown what is coming, once in a launch, also between two windows.</summary>
    public override void ActivityAfterStartProcess()
    {
        if (hasTeased || Player.NowLevel != Constant.GameConfig.UnlockKitchenButtonLevel || !CheckHaveAsset())
        {
            base.ActivityAfterStartProcess();
            return;
        }
        hasTeased = true;
        ShowOnMap(ProcessType.ShowHarvestKitchenLockMenu, KitchenPage.Welcome);
    }

    public override void EndSteps()
    {
        base.EndSteps();
        End(ProcessType.ShowHarvestKitchenLockMenu);
    }

    public override bool PayChallenge()
    {
        if (!base.PayChallenge()) return false;
        hasShownAdvert = false;
        return true;
    }

    /// <summary>Never for two levels in a row.</summary>
    public override bool OffersAdvert() => !hasShownAdvert && GameManager.Ads.CheckRewardedAdIsLoaded();

    public override void NoteAdvert() => hasShownAdvert = true;

    protected override bool IsDue() =>
        Player.NowLevel >= Kind.UnlockLevel && HarvestWindow.IsOpen(Dates.Now) && !Model.EverFinishedTargetActivityID(PeriodId);

    /// <summary>With the window's end, unless that is too near to cook anything: nobody gets a second run.</summary>
    protected override (int Id, DateTime End) Begin()
    {
        var (end, least) = (HarvestWindow.EndAfter(Dates.Now), Dates.Now.AddDays(LeastDays));
        return (PeriodId, end > least ? end : least);
    }

    protected override bool MayEndNow() => CheckHaveAsset();

    /// <summary>
    /// A run that began while the clock was ahead ends with those of this window, or of one that opens soon. Nobody loses it: there is
    /// no second.
    /// </summary>
    protected override void OnInitialize()
    {
        var (soon, least) = (Dates.Soon, Dates.Now.AddDays(LeastDays));
        var end = HarvestWindow.IsOpen(soon) ? HarvestWindow.EndAfter(soon) : least;
        Model.EndTime = Model.EndTime.AtMost(end > least ? end : least);
    }

    protected override bool IsPreviewed() => Player.NowLevel < Kind.UnlockLevel && HarvestWindow.IsOpen(Dates.Now);
}
