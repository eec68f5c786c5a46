/*
 * Pays out what the last level brought and ends the map's process steps that wait for it. A chest
 * is shown first in its own panel, and that show's completion leads on to the coins and stars;
 * without a chest they follow at once. ShowGameToMapReward ends directly when nothing is due, or
 * else when the coins have finished their show. The tokens and the level button are separate
 * steps.
 */
using Velmora.Game.LevelFlow;
using Velmora.Game.Shop;
using static Velmora.Game.Frame.MapSteps;

namespace Velmora.Game.Rewards;

/// <summary>What the last level has earned comes home.</summary>
static class RewardSteps
{
    const int ReturnsPerUpload = 3;

    public static void PayOutLevel()
    {
        if (!LevelPayout.TakeChest())
        {
            PayOutCoinsAndStars();
            return;
        }
        HideMask();
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.ChestRewardPanel, autoGetReward: false, PayOutCoinsAndStars);
    }

    /// <summary>What the last level brought flies to the activities' buttons.</summary>
    public static void FlyTokens()
    {
        var entrances = Hud?.Entrances.OfType<EntranceUIForm>() ?? [];
        foreach (var entrance in entrances.OrderBy(entrance => entrance.TokenTurn))
        {
            if (entrance.HasTokens) EngineUtility.InvokeSafely(entrance.FlyReward);
        }
        // Comes after the loop because it flies what the entrances have registered by then. It
        // runs without a Hud too, since with no tokens it is this call that ends the step.
        EntranceFlyObjectManager.Instance.ShowEntranceFlyObjectsAnim();
    }

    public static void UpdateLevelButton()
    {
        // Ended before the animation starts, so the step doesn't last as long as the button's
        // show.
        End(ProcessType.MapLevelBtnUpdateAnim);
        if (MapLevelBtn.ShownLevel != GameManager.PlayerData.NowLevel) Hud?.ShowLevelBtnAnim();
    }

    static void PayOutCoinsAndStars()
    {
        var (coins, stars) = LevelPayout.TakeCoinsAndStars();
        if (coins < 1 && stars < 1)
        {
            End(ProcessType.ShowGameToMapReward);
            Hud?.UpdateHelpBtn();
            return;
        }
        LevelPacks.NoteWin();
        // A zero is not queued: 0 coins and 3 stars show the stars alone.
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, coins);
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Star, stars);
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
        // A remainder of 1 picks the returns 1, 4, 7 and so on.
        if (player.GetGameToMapCountByDay() % ReturnsPerUpload == 1 && !string.IsNullOrEmpty(player.UserID))
            FirebaseServiceUtil.SaveToServiceInOneDoc();
    }
}
