/*
 * Pays out on the map what the player is still owed: a won level's chest, coins and stars,
 * unopened card packs, free chest rewards, tokens for the activities and a completed area. The
 * methods run as steps of a queue, so one that finds nothing due calls End itself, while one that
 * opens a panel leaves End to a callback or to the form. Rewards are first collected in the shared
 * RewardManager with AddNeedGetReward, then presented together by ShowNeedGetRewards.
 */
namespace Velmora.Game;

// what the last level and finished activities have earned
partial class MapSteps
{
    /// <summary>The player came back from a won level with coins or stars.</summary>
    bool isLevelWinBack;

    /// <summary>
    /// The chest goes first and its panel gets PayOutCoinsAndStars as callback, so the step ends
    /// there on both paths. An id below 1, or one the table has no reward for, leads straight to
    /// the coins.
    /// </summary>
    void PayOutLevel()
    {
        var settings = Stage.Current.Settings;
        var chestId = settings.GetInt("CanGetLevelRewardId");
        if (chestId < 1 || GameManager.DataTable.Get<DTLevelReward>().GetLevelReward(chestId) is not { } chest)
        {
            PayOutCoinsAndStars();
            return;
        }
        // Cleared before the panel opens, or the next arrival would find the same id and pay the
        // chest again.
        settings.SetInt("CanGetLevelRewardId", 0);
        HideMask();
        foreach (var item in chest.GetRewardDatas()) RewardManager.Instance.AddNeedGetReward(item.type, item.num);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.ChestRewardPanel, autoGetReward: false, PayOutCoinsAndStars);
    }

    void PayOutCoinsAndStars()
    {
        var settings = Stage.Current.Settings;
        int coins = settings.GetInt("LevelWinCoin"), stars = settings.GetInt("LevelWinStar");
        // One of the two is enough: 0 coins and 2 stars are paid out, while 0 and 0 end the step
        // here.
        if (coins < 1 && stars < 1)
        {
            End(ProcessType.ShowGameToMapReward);
            Hud?.UpdateHelpBtn();
            return;
        }
        isLevelWinBack = true;
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, coins);
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Star, stars);
        // Both amounts are in locals and handed over by now; left in the settings, they would be
        // paid again at the next arrival.
        settings.SetInt("LevelWinCoin", 0);
        settings.SetInt("LevelWinStar", 0);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.None, autoGetReward: true, () =>
        {
            End(ProcessType.ShowGameToMapReward);
            SyncDataToServer();
            Hud?.UpdateHelpBtn();
        });
    }

    /// <summary>Every third return of the day, where no advert is being fetched at the same time.</summary>
    static void SyncDataToServer()
    {
        var player = GameManager.PlayerData;
        if (GameManager.Ads is not { IsInitComplete: true, IsRequestingAd: false }) return;
        // Counts of 1, 4 and 7 leave a remainder of 1 and save; 2, 3, 5 and 6 don't. A player
        // without a user ID is skipped.
        if (player.GetGameToMapCountByDay() % 3 == 1 && !string.IsNullOrEmpty(player.UserID)) FirebaseServiceUtil.SaveToServiceInOneDoc();
    }

    /// <summary>Unopened card packs can be opened now that a season runs.</summary>
    void PayOutCardPacks()
    {
        var rewards = RewardManager.Instance;
        foreach (var pack in (TotalItemData[])[TotalItemData.CardPack1, TotalItemData.CardPack2, TotalItemData.CardPack3, TotalItemData.CardPack4, TotalItemData.CardPack5])
        {
            // Asked before each kind of pack: with no season running the loop stops, and the
            // remaining packs stay with the player.
            if (!CardModel.Instance.IsInCardActivity) break;
            var count = GameManager.PlayerData.GetItemNum(pack);
            // The packs are queued as rewards only once UseItem has taken them, so that none is
            // both kept and opened.
            if (count > 0 && GameManager.PlayerData.UseItem(pack, count, isPlayCoinAudio: true)) rewards.AddNeedGetReward(pack, count);
        }
        if (rewards.NeedGetRewardCount == 0)
        {
            End(ProcessType.BackPayCardPack);
            return;
        }
        rewards.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, () => End(ProcessType.BackPayCardPack), onCreatePanelSuccess: HideMask);
    }

    /// <summary>Free rewards that the last chain of chests still owes.</summary>
    void PayOutEndlessChest()
    {
        var chest = EndlessChestModel.Instance;
        // The previous activity takes precedence: with LastActivityId 7 and ActivityId 8 this is
        // 7, with 0 and 8 it is 8.
        var id = chest.Data.LastActivityId > 0 ? chest.Data.LastActivityId : chest.Data.ActivityId;
        var schedule = GameManager.DataTable.Get<DTEndlessTreasureScheduleData>().GetEndlessDataByActivityId(id);
        if (schedule is not { IsOver: true } || chest.IsHaveOverById(id))
        {
            End(ProcessType.EndlessChest);
            return;
        }
        // Fetched ahead of Balance. A null list is treated like an empty one: nothing is queued,
        // and the step ends without a panel.
        var owed = chest.GetRcordFreeRewards();
        chest.Balance();
        foreach (var (item, num) in owed ?? []) RewardManager.Instance.AddNeedGetReward(item, num);
        if (owed is not { Count: > 0 }) End(ProcessType.EndlessChest);
        else RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.EndlessChestRewardPanel, autoGetReward: false, () => End(ProcessType.EndlessChest), onCreatePanelSuccess: HideMask);
    }

    /// <summary>What the last level brought flies to the activities' buttons.</summary>
    void FlyTokens()
    {
        if (Hud is { } hud)
        {
            var league = GameManager.Task.PersonRankManager;
            // Must come before TaskState is read below. Without a league manager that state is
            // null, which matches neither pattern, so nothing flies.
            league?.CheckIsOpen();
            Fly(PiggyBankModel.Instance.Data.AddCoinByCurLevel > 0, hud.piggyBankEntrance);
            Fly(league?.TaskState is PersonRankState.None or PersonRankState.Playing, hud.personRankEntrance);
            Fly(ComingFeatures.ClimbBeanstalkHasStarted, hud.climbBeanstalkEntrance);
            Fly(ComingFeatures.KitchenHasStarted, hud.kitchenEntrance);
            Fly(GoldCollectionModel.Instance.LevelCollectNum > 0, hud.goldCollectionEntrance);
            Fly(TilePassModel.Instance.LevelCollectTargetNum > 0, hud.tilePassEntrance);
            Fly(BalloonRiseModel.Instance.ScoreChange, hud.balloonRiseEntrance);
            Fly(ComingFeatures.PickaxesOfLastLevel > 0, hud.hiddenTempleEntrance);
            Fly(MergeModel.Instance.MergeEnergyBoxLevelCollectNum > 0, hud.mergeEntrance);
            Fly(PkGameModel.Instance is { IsActivityOpen: true, PkItemFlyNum: > 0 }, hud.PkGameEntrance);
            Fly(ComingFeatures.HarvestKitchenHasStarted, hud.harvestKitchenEntrance);
        }
        // With nothing in flight there is no animation to wait for, so the step ends here;
        // otherwise it stays open while the animation starts.
        if (EntranceFlyObjectManager.Instance.Count == 0) End(ProcessType.EntranceFlyObjects);
        else EntranceFlyObjectManager.Instance.ShowEntranceFlyObjectsAnim();

        static void Fly(bool isDue, IMapEntrance? entrance)
        {
            if (isDue) entrance?.FlyReward();
        }
    }

    void UpdateLevelButton()
    {
        // Ended first, so that the queue doesn't wait for the button's animation.
        End(ProcessType.MapLevelBtnUpdateAnim);
        if (GameManager.DataNode.GetData("NowLevel", 0) != NowLevel) Hud?.ShowLevelBtnAnim();
    }

    void CompleteArea()
    {
        var area = DecorationModel.Instance;
        var current = area.Data.DecorationAreaID;
        // With area 4 current, only an override to 5 moves on, without the menu; any other value
        // falls through to the reward checks.
        if (area.GetTryToOverrideDecorationAreaID() == current + 1)
        {
            area.SetDecorationAreaID(current + 1);
            End(ProcessType.CheckDecorationAreaCompleteReward);
        }
        else if (!area.CheckTargetAreaIsComplete(current) || area.GetTargetAreaGetReward(current))
        {
            End(ProcessType.CheckDecorationAreaCompleteReward);
        }
        else if (!area.inAreaCompleteAnim)
        {
            // Raised before the form is requested, and lowered again if it can't be shown, so that
            // a later try isn't blocked. The menu ends the step itself; on failure Show does.
            area.inAreaCompleteAnim = true;
            Show(ProcessType.CheckDecorationAreaCompleteReward, "DecorationAreaCompleteMenu", failed: () => area.inAreaCompleteAnim = false, endsStep: true);
        }
    }
}
