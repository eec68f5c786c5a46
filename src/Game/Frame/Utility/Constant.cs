namespace Velmora.Game.Frame;

/// <summary>The game's fixed numbers and names, in groups.</summary>
public static partial class Constant
{
    /// <summary>Limits, and the levels at which features open.</summary>
    public static class GameConfig
    {
        /// <summary>Stands for a date that isn't set.</summary>
        public static readonly DateTime DateTimeMin = new(2000, 1, 1);

        public const string DefaultDateTimeFormet = "yyyy-MM-dd HH:mm:ss";

        public const int FirstLevel = 1;
        public const int MaxLevel = 1900;
        public const int MaxDecorationArea = 47;
        public const int StartNeedDownloadArea = 4;
        public const int FullLives = 5;
        public const int RecoverLifeInterval = 1800;
        public const int AdsSpinLimitTime = 100;
        public const int FreeSpinLimitTime = 0;
        public const int CoinSpinLimitTime = 1000000;
        public const int UnlockChangeBgLevel = 5;
        public const int UnlockNormalTurntableLevel = 8;
        public const int UnlockCalendarChallengeLevel = 68;
        public const int UnlockDailyWatchAdsLevel = 9;
        public const int UnlockRemoveAdsButtonLevel = 11;
        public const int UnlockPersonRankButtonLevel = 21;
        public const int UnlockPersonRankGameLevel = 25;
        public const int UnlockPackLevel = 30;
        public const int UnlockClimbBeanstalkEventLevel = 55;
        public const int UnlockGameAdsPropLevel = 24;
        public const int UnlockLoginGiftLevel = 18;
        public const int UnlockMagnifierBoostLevel = 7;
        public const int UnlockAddOneStepBoostLevel = 10;
        public const int UnlockGameAddOneStepBoostLevel = 1;
        public const int UnlockFireworkBoost = 27;
        public const int UnlockAdBoostLevel = 33;
        public const int UnlockTilePassLevel = 32;
        public const int UnlockGoldCollectionButtonLevel = 36;
        public const int UnlockGoldCollectionLevel = 41;
        public const int UnlockPreviewBalloonRiseLevel = 43;
        public const int UnlockBalloonRiseLevel = 48;
        public const int UnlockPreviewGlacierQuestLevel = 43;
        public const int UnlockGlacierQuestLevel = 48;
        public const int GlacierQuestOpenCountMax = 3;
        public const int UnlockKitchenButtonLevel = 12;
        public const int UnlockKitchenLevel = 35;
        public const int UnlockHarvestKitchenLevel = 21;
        public const int UnlockWeekendPack = 49;
        public const int UnlockFrogJumpLevel = 12;
        public const int UnlockCardSetLevel = 30;
        public const int UnlockElementIceLevel = 11;
        public const int UnlockElementGlueLevel = 21;

        // beyond the last level: fireworks come as boosters only, and curtains lie in no level yet
        public const int UnlockElementFireworksLevel = 100000;
        public const int UnlockElementCurtainLevel = 1000000;

        public const int CalendarBgIndex = 900001;
    }

    /// <summary>The events that are reported under another name than their own. All others are written where they happen.</summary>
    public static class AnalyticsEvent
    {
        public const string Daliy_Ad_Coin_Click = "Shop_Ad_Coin_Click";
        public const string Daliy_Ad_Coin_Sucess = "Shop_Ad_Coin_Sucess";
        public const string Rewarded_Ads_Paid = "RV_Ads_Income_Rerudadu";
        public const string Interstitial_Ads_Paid = "Int_Ads_Income_Rerudadu";
        public const string Level_Fail_Fuu_Half = "Level_Fail_Fuu_50Percent";
    }

    public static class ResourceConfig
    {
        /// <summary>The atlas of all item icons.</summary>
        public const string TotalItemAtlas = "TotalItemAtlas";
    }

    /// <summary>What a sound plays with where nothing else is said.</summary>
    public static class SoundConfig
    {
        public const float DefaultTime = 0;
        public const bool DefaultMute = false;
        public const bool DefaultLoop = false;
        public const int DefaultPriority = 0;
        public const float DefaultVolume = 1;
        public const float DefaultFadeInSeconds = 0;
        public const float DefaultFadeOutSeconds = 0;
        public const float DefaultPitch = 1;
        public const float DefaultPanStereo = 0;
        public const float DefaultSpatialBlend = 0;
        public const float DefaultMaxDistance = 100;
        public const float DefaultDopplerLevel = 1;
    }

    public static class Objective
    {
        public const int UnlockLevel = 24;

        // where the settings keep the progress and what was claimed
        public const string AllTimeObjectiveProgressPrefix = $"{nameof(Objective)}.AllTime_";
        public const string DailyObjectiveProgressPrefix = $"{nameof(Objective)}.Daily_";
        public const string ClaimedAllTimeObjectiveIds = $"{nameof(Objective)}.ClaimedAllTimeObjectiveIds";
        public const string ClaimedDailyObjectiveIds = $"{nameof(Objective)}.ClaimedDailyObjectiveIds";
        public const string DailySet = $"{nameof(Objective)}.DailySet";

        /// <summary>1: when the day began, the objectives were still locked.</summary>
        public const string DayBeganLocked = $"{nameof(Objective)}.DayBeganLocked";
    }

    /// <summary>Where the settings keep what the player's records don't.</summary>
    public static class PlayerData
    {
        public const string ClickedRateButton = "PlayerData.ClickedRateButton";
        public const string InfiniteLifeEndTime = "PlayerData.InfiniteLifeEndTime";
        public const string StartRecoverLifeTime = "PlayerData.StartRecoverLifeTime";
        public const string LevelFailTime = "PlayerData.LevelFailTime";

        /// <summary>Followed by the boost.</summary>
        public const string InfiniteBoostEndTimePrefix = "PlayerData.InfiniteBoostEndTime_";
    }
}
