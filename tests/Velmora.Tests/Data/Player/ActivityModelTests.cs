/*
 * Takes five activity models through their course: opening, collecting, settling and starting
 * afresh. Each test sets the tables, the player's level and the clock that its model depends on,
 * then drives the model's singleton and reads back its state. The PlayerGame made for each test
 * supplies that state and is disposed afterwards.
 */
namespace Velmora.Tests;

public sealed class ActivityModelTests : IDisposable
{
    readonly PlayerGame game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void TheGlacierQuestSetsANewCrowdOutWhenItWaitsAgain()
    {
        var quest = GlacierQuestModel.Instance;
        quest.ActivityState = GlacierQuestState.Wait;
        Assert.Equal(-1, quest.ReducePeopleCurveIndex);

        quest.ActivityState = GlacierQuestState.Open;
        quest.CurPeople = 9;
        // Returning from Open to Wait fills the 9 people left up to 100 again and draws a new
        // curve. The player's own portrait takes the first place among the heads.
        quest.ActivityState = GlacierQuestState.Wait;
        Assert.Equal((100, 14), (quest.CurPeople, quest.CurveArray.Length));
        Assert.Equal(GameManager.PlayerData.HeadPortrait, quest.HeadIdArray[0]);
        Assert.All(quest.HeadIdArray, head => Assert.InRange(head, 1, 9));

        // Portraits run from 1 to 9, so 0 is replaced by one of them while 7 keeps its place.
        quest.SuccessHeadIdArray = [0, 7];
        Assert.Equal(7, quest.SuccessHeadIdArray[1]);
        Assert.All(quest.SuccessHeadIdArray, head => Assert.InRange(head, 1, 9));
    }

    [Fact]
    public void TheEndlessChestSettlesEachPeriodOnce()
    {
        var chest = EndlessChestModel.Instance;
        chest.RecordActivityId(3);
        // Period 3 has not been settled, so it stays the current one and 4 is ignored; the list
        // below therefore holds only 3.
        chest.RecordActivityId(4);
        chest.RecordCanGetRewards(new() { [TotalItemData.Coin] = 50 }, null);
        Assert.Equal(50, chest.GetRcordFreeRewards()![TotalItemData.Coin]);

        chest.Balance();
        // The first call has already cleared the activity and its rewards, so a second must not
        // enter the period again.
        chest.Balance();
        Assert.Equal([3], chest.Data.RecordOverActivityIds);
        Assert.Equal((0, 1), (chest.Data.ActivityId, chest.Data.CurChestId));
        Assert.Null(chest.GetRcordFreeRewards());
    }

    [Fact]
    public void ThePiggyBankFillsWithHardLevelsAndGrowsWhenBought()
    {
        game.Table<DTLevelID>("""{ "LevelItemDatas": [ { "LevelID": 12, "ModeID": 5 }, { "LevelID": 13, "ModeID": 1 } ] }""");
        game.Table<DTLevelTypeID>("""{ "LevelTypes": [ { "ModeID": 1 }, { "ModeID": 5 } ] }""");
        GameManager.PlayerData.NowLevel = 12;
        var pig = PiggyBankModel.Instance;
        pig.RecordCoinByLevelWin(12);
        // The same win brings nothing here but counts below, once IsRemoveAds is set and the pig
        // holds coins.
        Assert.Equal(0, pig.Data.AddCoinByCurLevel);

        GameManager.PlayerData.IsRemoveAds = true;
        pig.Data.PigTotalCoins = 2500;
        pig.RecordCoinByLevelWin(12);
        pig.RecordCoinByLevelWin(12); // without a visit to the map
        Assert.Equal((600, true, true), (pig.Data.AddCoinByCurLevel, pig.IsShowAutoOpenPanelByGameToMap, pig.IsHaveRecordToDay));
        pig.RecordAddCoinToTotalCoin();
        // 2500 and 600 would make 3100, but the pig holds no more than 3000.
        Assert.Equal((3000, 3), (pig.Data.PigTotalCoins, pig.GetBankStatus()));

        pig.UpgradePigLevelByBuySuccess();
        pig.UpgradePigLevelByBuySuccess();
        Assert.Equal((0, ProductNameType.Coffer_Bank_2), (pig.Data.PigTotalCoins, pig.PiggyBankProductNameType));
        Assert.Equal(0.6f, pig.ActiveBuyBtnSliderValue, 0.001f);
    }

    [Fact]
    public void ThePassCountsTheRewardsOfTheStagesReached()
    {
        game.Table<DTTilePassScheduleData>("""{ "TilePassSchedules": [] }""");
        // The targets add up: the stages are reached at 2, 5 and 9. A total of 5 thus reaches two
        // of them, which gives two free rewards.
        game.Table<DTTilePassData>(
            """{ "TilePassDatas": [ { "Index": 0, "TargetNum": 2 }, { "Index": 1, "TargetNum": 3 }, { "Index": 2, "TargetNum": 4 } ] }""");
        var pass = TilePassModel.Instance;
        pass.TotalTargetNum = 5;
        Assert.Equal(2, pass.CheckUnclaimedRewards());
        pass.IsVIP = true;
        pass.AddRewardGetStatus("TilePassFreeRewardGet0");
        // VIP adds a second reward to each of the two stages reached, making 4, and one has been
        // claimed.
        Assert.Equal(3, pass.CheckUnclaimedRewards());
        Assert.True(pass.IsNeedOpenTilePassPanelByUnClaimedRewardNum(3));
        // Notes the count of 3, so the panel does not open again for the same rewards.
        pass.RecordLastUnClaimedRewardNum();
        Assert.False(pass.IsNeedOpenTilePassPanelByUnClaimedRewardNum(3));

        GameManager.PlayerData.NowLevel = 32;
        pass.EndTime = game.Now.AddDays(1);
        pass.TotalTargetNum = 9;
        Assert.Equal(0, pass.GetOilDrumNum());

        pass.ShowedGuide = true;
        pass.ResetData();
        // Progress and VIP end with the pass, but the guide stays marked as shown.
        Assert.Equal((0, false, true, false), (pass.TotalTargetNum, pass.IsVIP, pass.ShowedGuide, pass.IsUnlockByDateTime));
    }

    [Fact]
    public void ACardSeasonRunsFromItsStartPanelToItsEnd()
    {
        game.Table<DTCardScheduleData>("""
            { "CardSchedules": [ { "ActivityID": 200005, "Album": "PumpkinNights",
                "StartTime": "2026/05/05 00:00:00", "EndTime": "2026/05/30 00:00:00" } ] }
            """);
        GameManager.PlayerData.NowLevel = 30;
        var cards = CardModel.Instance;
        Assert.Equal((200005, "HALLOWEEN_MAP", false), (cards.CardActivityID, cards.BgmName, cards.IsInCardActivity));
        // At level 30 the season is known but not yet running; showing its start panel is what
        // turns it on.
        cards.ShowedStartPanel = true;
        Assert.True(cards.IsInCardActivity);
        GameManager.PlayerData.NowLevel = 29;
        Assert.False(cards.IsInCardActivity);
        GameManager.PlayerData.NowLevel = 30;

        // The wait goes by calendar day, not by hours: one minute after midnight today blocks the
        // purchase, one minute before it no longer does.
        cards.CoinToPackTime = new DateTime(2026, 5, 4, 0, 1, 0);
        Assert.False(cards.CanUseCoinForPack);
        cards.CoinToPackTime = new DateTime(2026, 5, 3, 23, 59, 0);
        Assert.True(cards.CanUseCoinForPack);

        cards.CollectCardDict = new() { [1] = [4, 5], [2] = [9] };
        // Moves the clock past the end on 30 May.
        game.Skip(TimeSpan.FromDays(30));
        Assert.False(cards.IsInCardActivity);
        cards.ResetData();
        Assert.Equal((0, false, true), (cards.CollectCardDict.Count, cards.ShowedStartPanel, cards.CanUseCoinForPack));
    }
}
