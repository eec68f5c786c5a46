namespace Velmora.Game.Decoration;

/// <summary>What stars buy, and when the story moves on. Everything here is saved at once; the screens only show it afterwards.</summary>
public static class StoryProgress
{
    public const int LastArea = Constant.GameConfig.MaxDecorationArea;

    static DecorationModel Model => DecorationModel.Instance;

    /// <summary>The area on screen.</summary>
    public static int OperatingArea => Math.Max(Model.GetDecorationOperatingAreaID(), 1);

    public static int NewestArea => Model.Data.DecorationAreaID;

    /// <summary>Everything in the newest area stands again, and its chest is still closed.</summary>
    public static bool IsRewardDue => Model.CheckTargetAreaIsComplete(NewestArea) && !Model.GetTargetAreaGetReward(NewestArea);

    /// <summary>The dialogue of this moment of the area on screen; null where there is none, or it was heard.</summary>
    public static StoryMoment? DueStory
    {
        get
        {
            var (area, restored) = (OperatingArea, Model.GetOperatingAreaFinishDecortionCount());
            if (GameManager.PlayerData.IsHaveShowStory(area, restored)) return null;
            return GameManager.DataTable.Get<DTHelp>().IsShowStory(area, restored) ? new(area, restored) : null;
        }
    }

    public static bool CanRestore(int area, int position) =>
        Model.GetTargetDecorationItem(area, position) is { } item && Model.GetTargetDecorationItemIsUnlocked(item);

    /// <summary>Takes the stars and restores the object, in one save. With too few stars nothing happens.</summary>
    public static bool TryRestore(int area, int position)
    {
        if (!CanRestore(area, position)) return false;
        var cost = Model.GetTargetDecorationItem(area, position)!.Cost;
        if (cost > 0 && !GameManager.PlayerData.UseItem(TotalItemData.Star, cost, isPlayCoinAudio: true)) return false;
        Model.SetDecorationType(area, position, 1);
        var stage = Model.GetTargetAreaFinishedDecorationCount(area);
        GameManager.Firebase.RecordMessageByEvent("Decoration_Stage", ("ChapterNum", area), ("Stage", stage));
        return true;
    }

    /// <summary>Closes the newest area: its reward is the player's, and the chapter list has something to show.</summary>
    public static void AcceptCompletion()
    {
        Model.SetTargetAreaGetReward(NewestArea, true);
        Model.NeedToShowDecorationViewAnim = true;
    }

    /// <summary>
    /// Whether a finished chapter waits to be shown. The next one is promised at once,
    /// so that the map opens it if the game is closed during the show.
    /// </summary>
    public static bool BeginUnlock()
    {
        var isNews = Model.NeedToShowDecorationViewAnim;
        if (isNews) Model.NeedToShowDecorationViewAnim = false;
        if (!Model.CheckTargetAreaIsComplete(NewestArea) || IsRewardDue) return false;
        if (NewestArea == LastArea) return isNews;
        Model.SetTryToOverrideDecorationAreaID(NewestArea + 1);
        return true;
    }

    /// <summary>Opens the chapter that <see cref="BeginUnlock"/> has promised, if its show was never seen to the end.</summary>
    public static void KeepPromise()
    {
        if (Model.GetTryToOverrideDecorationAreaID() == NewestArea + 1 && Model.GetTargetAreaGetReward(NewestArea)) Unlock(NewestArea + 1);
    }

    public static void Unlock(int area)
    {
        Model.SetDecorationAreaID(area);
        Model.SetTryToOverrideDecorationAreaID(-1);
    }
}

/// <summary>A dialogue: the area, and how many of its objects stand when it plays.</summary>
public sealed record StoryMoment(int ChapterID, int BuildSchedule);
