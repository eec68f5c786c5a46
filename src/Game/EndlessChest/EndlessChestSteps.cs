using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.EndlessChest;

/// <summary>The endless chest on the map: it opens by itself once, and pays what it still owes.</summary>
static class EndlessChestSteps
{
    const int PriorityOnQuietMap = 5;

    public static void OpenEndlessChest()
    {
        var model = EndlessChestModel.Instance;
        if (ChestChain.Offer == null || model.Data.IsAutoOpenPanel || SystemInfoManager.CheckIsSpecialDeviceCloseLowPriorityPop())
        {
            End(ProcessType.EndlessChestAutoOpen);
            return;
        }
        model.RecordAutoOpen();
        Show(ProcessType.EndlessChestAutoOpen, nameof(EndlessChestPanel));
    }

    /// <summary>Free rewards that the last chain of chests still owes.</summary>
    public static void PayOutEndlessChest()
    {
        if (ChestChain.Settle(paysOnlyBuyers: false)) ShowOwed();
        else End(ProcessType.EndlessChest);
    }

    /// <summary>The offer has ended before the player's eyes.</summary>
    public static void QueuePayOut()
    {
        if (GameManager.Procedure.CurrentProcedure is not MapProcedure { IsToGame: false }) return;
        GameManager.Process.Unregister(ProcessType.EndlessChest);
        GameManager.Process.Register(ProcessType.EndlessChest, PriorityOnQuietMap, PayOutEndlessChest);
        GameManager.Process.ExecuteProcess();
    }

    public static void ShowOwed() => RewardManager.Instance.ShowNeedGetRewards(
        RewardPanelType.EndlessChestRewardPanel, autoGetReward: false, () => End(ProcessType.EndlessChest), onCreatePanelSuccess: HideMask);
}
