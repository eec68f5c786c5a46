/*
 * Queues one loading task for each configuration table that doesn't exist yet. AddTables is called
 * from OnEnter behind the remote settings' task, because AssetOf asks those settings which version
 * of a table to read. It asks when a table's task starts, not when it is queued.
 */
namespace Velmora.Game.Frame;

// the configuration tables, in the order they are read
partial class ProcedureResourcesPreload
{
    /// <summary>
    /// A new table needs a line here and an asset named exactly like its row type, unless AssetOf
    /// maps it to another name.
    /// </summary>
    void AddTables()
    {
        AddTable<DTEndlessTreasureData>();
        AddTable<DTEndlessTreasureScheduleData>();
        AddTable<DTProductID>();
        AddTable<DTShopPackageData>();
        AddTable<DTSeasonPackSchedule>();
        AddTable<DTBGID>();
        AddTable<DTTileID>();
        AddTable<DTDecorateArea>();
        AddTable<DTDecorateItem>();
        AddTable<DTHelp>();
        // With its remote setting on, this reads DTLevelIDBTest, but the rows are still of type
        // DTLevelID, so both assets must fit that type.
        AddTable<DTLevelID>();
        AddTable<DTLevelTypeID>();
        AddTable<DTIdleDialogue>();
        AddTable<DTPersonRankTaskData>();
        AddTable<DTNormalTurntable>();
        AddTable<DTNotificationData>();
        AddTable<DTClimbBeanstalkTaskData>();
        AddTable<DTTotalItemType>();
        AddTable<DTCalendarChallengeData>();
        // The other table with two assets; the same rule holds.
        AddTable<DTLevelReward>();
        AddTable<DTLoginGift>();
        AddTable<DTGoldCollectionData>();
        AddTable<DTGoldCollectionScheduleData>();
        AddTable<DTTilePassData>();
        AddTable<DTTilePassScheduleData>();
        AddTable<DTBalloonRiseScheduleData>();
        AddTable<DTBalloonRiseReward>();
        AddTable<DTActivityRoutineEventScheduleData>();
        AddTable<DTGlacierQuestScheduleData>();
        AddTable<DTKitchenLevelData>();
        AddTable<DTKitchenTaskData>();
        AddTable<DTHarvestKitchenLevelData>();
        AddTable<DTHarvestKitchenTaskData>();
        AddTable<DTHarvestKitchenChestData>();
        AddTable<DTFrogJumpData>();
        AddTable<DTCardScheduleData>();
        AddTable<DTCardInfoData>();
        AddTable<DTCardSetData>();
        AddTable<DTCardStarRewardData>();
        AddTable<DTCardPackData>();
        AddTable<DTCardAlbumData>();
    }

    /// <summary>The game waits for each table: it lies on this machine, and the map needs its rows.</summary>
    void AddTable<T>() where T : class, new()
    {
        var tables = GameManager.DataTable;
        // A table that is already there gets no task and so doesn't count towards the splash's
        // bar.
        if (!tables.HasDataTable<T>())
        {
            // The task is complete once the table no longer reports loading; a table that can't be
            // found counts as complete too, as null isn't true.
            Add(
                typeof(T).Name,
                () => tables.CreateDataTable<T>().ReadData(AssetOf(typeof(T).Name)),
                () => tables.GetDataTable<T>()?.IsLoading != true,
                0);
        }
    }

    /// <summary>Two tables have a second version, which the remote settings choose.</summary>
    static string AssetOf(string table) => table switch
    {
        nameof(DTLevelID) when GameManager.Firebase.GetBool(Constant.RemoteConfig.If_Use_B_Level_Table_Data, false) => "DTLevelIDBTest",
        nameof(DTLevelReward) when GameManager.Firebase.GetBool(Constant.RemoteConfig.Winpanel_Chest_IncreaseRewards, false) =>
            "DTLevelRewardBTest",
        _ => table,
    };
}
