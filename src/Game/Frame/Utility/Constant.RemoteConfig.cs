/*
 * Supplies the keys under which settings are looked up, as compile-time strings that carry neither
 * a value nor a type. The reader settles both: GameLinks, for one, passes a key and a fallback
 * text to GameManager.Firebase.GetString and so gets a string. The class is nested in the partial
 * Constant, beside the fixed numbers that don't vary, and callers write Constant.RemoteConfig
 * before the key. The compiler can't check a key against the remote side, so a change of its text
 * goes unnoticed until the setting no longer arrives.
 */
namespace Velmora.Game.Frame;

public static partial class Constant
{
    /// <summary>The values that can be tuned from afar; each is read with its default where it is used.</summary>
    public static class RemoteConfig
    {
        /// <summary>
        /// nameof yields the bare identifier, here "Show_Banner_Start_Level", without the names of
        /// the classes around it. The identifier is therefore the key itself: renaming such a
        /// constant compiles everywhere, yet asks for a different setting. To rename one safely,
        /// write its old text out as a literal.
        /// </summary>
        public const string Show_Banner_Start_Level = nameof(Show_Banner_Start_Level);
        public const string Show_Interstitial_Start_Level = nameof(Show_Interstitial_Start_Level);
        public const string If_Use_AdmobSDK = nameof(If_Use_AdmobSDK);
        public const string ShowRateLevel = nameof(ShowRateLevel);
        public const string Ads_Timeout = nameof(Ads_Timeout);
        public const string Use_Max_Load_Fail_Count = nameof(Use_Max_Load_Fail_Count);
        public const string Round_Delay_Load_Ads_Time = nameof(Round_Delay_Load_Ads_Time);
        public const string LoadAds_DelayTime = nameof(LoadAds_DelayTime);
        public const string Refresh_Banner_FrameCount = nameof(Refresh_Banner_FrameCount);
        public const string Yandex_Banner_Refresh_Time = nameof(Yandex_Banner_Refresh_Time);
        public const string Is_Force_Open_Rate_URL = nameof(Is_Force_Open_Rate_URL);
        public const string Use_Level_Type_Index = nameof(Use_Level_Type_Index);
        public const string Can_Open_Rate_MaxCount_ByVersion = nameof(Can_Open_Rate_MaxCount_ByVersion);
        public const string If_Open_Rate_ByLevel = nameof(If_Open_Rate_ByLevel);
        /// <summary>
        /// The one key whose text differs from its constant: code says If_Open_Rate_ByUnlockBG,
        /// while the lookup asks for "If_Open_Rate_ByUnlockTheme". Turning this into nameof like
        /// its neighbours would change the key.
        /// </summary>
        public const string If_Open_Rate_ByUnlockBG = "If_Open_Rate_ByUnlockTheme";
        public const string If_Open_Rate_ByFiveWin = nameof(If_Open_Rate_ByFiveWin);
        public const string If_Use_Record_Level_Data = nameof(If_Use_Record_Level_Data);
        public const string SpinAdTimesLimit = nameof(SpinAdTimesLimit);
        public const string If_Only_Once_Show_Ads_Continue_Btn = nameof(If_Only_Once_Show_Ads_Continue_Btn);
        public const string If_Low_Device_Load_Banner = nameof(If_Low_Device_Load_Banner);
        public const string Enable_GPRP = nameof(Enable_GPRP);
        public const string If_Use_Tile_Furniture = nameof(If_Use_Tile_Furniture);
        /// <summary>
        /// GameLinks puts this value straight after "mailto:" and also copies it to the clipboard
        /// when no mail program opens, so it has to be a bare mail address.
        /// </summary>
        public const string Support_Address = nameof(Support_Address);
        /// <summary>
        /// Read with an empty fallback: an empty result makes GameLinks show the game's own
        /// TermsPanel, and only a text with at least one character is opened as a link.
        /// </summary>
        public const string Terms_Page = nameof(Terms_Page);
        /// <summary>
        /// Works as Terms_Page does, with PrivacyPanel as the form shown when the result is empty.
        /// </summary>
        public const string Privacy_Page = nameof(Privacy_Page);
        /// <summary>
        /// Unlike the two pages above, this one falls back to a link, built from the running
        /// program's name, so there is no form of the game's own behind it.
        /// </summary>
        public const string Store_Page = nameof(Store_Page);
        public const string If_Show_Rate_Us_Menu = nameof(If_Show_Rate_Us_Menu);
        public const string VidIdi_Top50Percent = nameof(VidIdi_Top50Percent);
        public const string VidIdi_Top40Percent = nameof(VidIdi_Top40Percent);
        public const string VidIdi_Top30Percent = nameof(VidIdi_Top30Percent);
        public const string VidIdi_Top20Percent = nameof(VidIdi_Top20Percent);
        public const string VidIdi_Top10Percent = nameof(VidIdi_Top10Percent);
        public const string Level_RV_CD = nameof(Level_RV_CD);
        public const string Is_Show_Level_PropAD = nameof(Is_Show_Level_PropAD);
        public const string Level_Win_Rewards_RV_Multiple = nameof(Level_Win_Rewards_RV_Multiple);
        public const string RV_Times_Total = nameof(RV_Times_Total);
        public const string RV_Times_Props = nameof(RV_Times_Props);
        public const string RV_Times_Continue = nameof(RV_Times_Continue);
        public const string Is_Open_Native_Interstitial_Ads = nameof(Is_Open_Native_Interstitial_Ads);
        public const string Is_Open_Native_Reward_Ads = nameof(Is_Open_Native_Reward_Ads);
        public const string Is_Interstitial_Change_To_Native = nameof(Is_Interstitial_Change_To_Native);
        public const string Is_Reward_Change_To_Native = nameof(Is_Reward_Change_To_Native);
        public const string Win_Direct_Next_End_Level = nameof(Win_Direct_Next_End_Level);
        /// <summary>
        /// The spelling belongs to the key, so changing a letter here looks up another setting.
        /// </summary>
        public const string Pk_Game_Each_Time_Lenght = nameof(Pk_Game_Each_Time_Lenght);
        public const string Is_Can_Open_Pk_Game = nameof(Is_Can_Open_Pk_Game);
        public const string Is_Turn_Off_Hint = nameof(Is_Turn_Off_Hint);
        public const string Bg_Music_Volume = nameof(Bg_Music_Volume);
        public const string Is_Change_Bg_Image_6_To_New_Image = nameof(Is_Change_Bg_Image_6_To_New_Image);
        public const string Enable_Offline_Restrictions = nameof(Enable_Offline_Restrictions);
        public const string Event_Merge_UnlockLevel = nameof(Event_Merge_UnlockLevel);
        public const string If_Use_B_Level_Table_Data = nameof(If_Use_B_Level_Table_Data);
        public const string Ads_Init_Level = nameof(Ads_Init_Level);
        public const string Is_Use_KV_Ads = nameof(Is_Use_KV_Ads);
        /// <summary>
        /// A key in its own right and also the beginning of the six longer ones that follow.
        /// Compare whole keys, since a search by prefix would catch all seven.
        /// </summary>
        public const string Is_Use_Special_Device_Strage = nameof(Is_Use_Special_Device_Strage);
        public const string Is_Use_Special_Device_Strage_Use_Low_Interstitial = nameof(Is_Use_Special_Device_Strage_Use_Low_Interstitial);
        public const string Is_Use_Special_Device_Strage_Use_Low_RV = nameof(Is_Use_Special_Device_Strage_Use_Low_RV);
        /// <summary>
        /// The line break inside nameof doesn't reach the value, which is the identifier alone.
        /// </summary>
        public const string Is_Use_Special_Device_Strage_Close_Low_Priority_Pop = nameof(
            Is_Use_Special_Device_Strage_Close_Low_Priority_Pop);
        public const string Is_Use_Special_Device_Strage_Turn_Off_Particle_Effect = nameof(
            Is_Use_Special_Device_Strage_Turn_Off_Particle_Effect);
        public const string Is_Use_Special_Device_Strage_Optimize_Heavy_Work = nameof(Is_Use_Special_Device_Strage_Optimize_Heavy_Work);
        public const string Is_Use_Special_Device_Strage_Use_Native_Ads = nameof(Is_Use_Special_Device_Strage_Use_Native_Ads);
        public const string Winpanel_Chest_IncreaseRewards = nameof(Winpanel_Chest_IncreaseRewards);
        public const string If_Have_Thumb = nameof(If_Have_Thumb);
        public const string If_Use_Level_Start_FirstTry = nameof(If_Use_Level_Start_FirstTry);
        public const string Is_Use_KVGroup = nameof(Is_Use_KVGroup);
        public const string Remote_Int_KVGroup_Json = nameof(Remote_Int_KVGroup_Json);
        public const string Remote_RV_KVGroup_Json = nameof(Remote_RV_KVGroup_Json);
        public const string Remote_KVGroup_DecayX = nameof(Remote_KVGroup_DecayX);
        public const string Remote_KVGroup_DecayY = nameof(Remote_KVGroup_DecayY);
        public const string ItemFunction_Change_Scale = nameof(ItemFunction_Change_Scale);
        public const string Map_Max_Scale = nameof(Map_Max_Scale);
        public const string First_Level_Reduce_Type_Num_By_Day = nameof(First_Level_Reduce_Type_Num_By_Day);
        public const string Is_Open_Fail_Ads_Price_Change = nameof(Is_Open_Fail_Ads_Price_Change);
        public const string Remote_Native_Interstitial_Ads_Id = nameof(Remote_Native_Interstitial_Ads_Id);
        public const string Remote_Native_Reward_Ads_Id = nameof(Remote_Native_Reward_Ads_Id);
    }
}
