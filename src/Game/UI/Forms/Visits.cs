namespace Velmora.Game.UI;

/// <summary>When the player last called for a page of each feature. Pages that come by themselves don't count.</summary>
static class Visits
{
    public static void Note(UIForm page)
    {
        Stage.Current.Settings.SetInt(KeyOf(page), (int)(Stage.Current.Clock.Now - Constant.GameConfig.DateTimeMin).TotalMinutes);
        GameManager.Task.AddSaveDataTask();
    }

    /// <summary>In minutes; 0 for never.</summary>
    /// <param name="part">Any page or entrance of the feature.</param>
    public static int LastTo(UIForm part) => Stage.Current.Settings.GetInt(KeyOf(part));

    static string KeyOf(UIForm part) => $"LastVisit.{part.GetType().Namespace}";
}
