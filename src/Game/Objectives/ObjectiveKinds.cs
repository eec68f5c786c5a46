using static Velmora.Game.Data.ObjectiveType;

namespace Velmora.Game.Objectives;

/// <summary>What sets the kinds of goals apart: how they count, what they are called, what they look like.</summary>
public static class ObjectiveKinds
{
    /// <summary>An all-time chain of this kind starts from 0 after each claim.</summary>
    public static bool CountsAnew(this ObjectiveType type) => IsDeedInLevel(type) || type == ObjectiveType.Turntable;

    public static bool GrowsInLevels(this ObjectiveType type) => IsDeedInLevel(type) || type is Unlock_Scenes or Unlock_TileSets;

    public static ItemData Reward(this ObjectiveData goal) => new(TotalItemData.FromInt((int)goal.RewardType), goal.RewardNum);

    public static string IconKey(this ObjectiveData goal) => $"Objective[{goal.Type}]";

    /// <summary>In the player's language, with its number.</summary>
    public static string Title(this ObjectiveData goal) =>
        GameManager.Localization.GetString(IsNextOfAChain(goal) ? "Objective.Pass more levels" : GetTitleTerm(goal.Type), $"{goal.TargetNum}");

    public static string GetTitleTerm(ObjectiveType type) => type switch
    {
        Change_Avatar => "Objective.Change your avatar",
        Set_Name => "Objective.Set your name",
        Pass_Levels => "Objective.Pass levels",
        Clear_Tiles => "Objective.Clear tiles",
        Use_ExtraSlot => "Objective.Use extra slot once",
        Use_Undo => "Objective.Use undo once",
        Use_Crane => "Objective.Use crane once",
        Use_Magnet => "Objective.Use magnet once",
        Use_Shuffle => "Objective.Use shuffle once",
        Continuous_Login => "Objective.Login for consecutive days",
        Accumulated_Login => "Objective.Login for days in total",
        Unlock_Scenes => "Objective.Unlock scenes",
        Unlock_SceneSet => "Objective.Unclock set of scene",
        Unlock_TileSets => "Objective.Unlock tilesets",
        SyncGameProgress => "Objective.Sync game progress",
        LogIntoTheGame => "Objective.Log into the game",
        Complete_Chapter => "Objective.Complete Chapter",
        ObjectiveType.Turntable => "Objective.Play Lucky Spin",
        Complete_Level => "Objective.Complete Level",
        _ => "",
    };

    /// <summary>Who has won a hundred levels wouldn't believe a goal that says 3 of 40.</summary>
    static bool IsNextOfAChain(ObjectiveData goal) => goal is { Type: Pass_Levels, TypeId: 0 };

    static bool IsDeedInLevel(ObjectiveType type) =>
        type is Pass_Levels or Clear_Tiles or Use_ExtraSlot or Use_Undo or Use_Crane or Use_Magnet or Use_Shuffle;
}
