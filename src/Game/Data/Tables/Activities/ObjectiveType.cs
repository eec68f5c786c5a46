/*
 * Gives each kind of goal a fixed number, which ObjectiveData carries as its Type beside the
 * target to reach.
 */
namespace Velmora.Game.Data;

/// <summary>What an objective counts. The names stand in saved games.</summary>
public enum ObjectiveType : byte
{
    /// <summary>
    /// Also the Type of a row that sets none, as 0 is the default.
    /// </summary>
    None = 0,
    Change_Avatar = 1,
    Set_Name = 2,
    Pass_Levels = 3,
    Clear_Tiles = 4,
    Use_ExtraSlot = 5,
    Use_Undo = 6,
    Use_Crane = 7,
    Use_Magnet = 8,
    Use_Shuffle = 9,
    Continuous_Login = 10,
    Accumulated_Login = 11,
    Unlock_Scenes = 12,
    Unlock_SceneSet = 13,
    Unlock_TileSets = 14,
    SyncGameProgress = 15,
    LogIntoTheGame = 16,
    Complete_Chapter = 17,
    Turntable = 18,
    Complete_Level = 19,
}
