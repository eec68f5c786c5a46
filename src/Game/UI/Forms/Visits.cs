namespace Velmora.Game.UI;

/// <summary>When the player last saw a page of each feature, and when an advert last told of it.</summary>
static class Visits
{
    const string Visit = "LastVisit", Advert = "LastAdvert";

    public static void Note(UIForm page) => Write(Visit, page);

    public static void NoteAdvert(UIForm entrance) => Write(Advert, entrance);

    /// <summary>In minutes; 0 for a feature that the player has neither seen nor been told of.</summary>
    /// <param name="part">Any page or entrance of the feature.</param>
    public static int LastReminder(UIForm part) => Math.Max(Read(Visit, part), Read(Advert, part));

    static void Write(string kind, UIForm part)
    {
        Stage.Current.Settings.SetInt(KeyOf(kind, part), (int)(Dates.Now - Constant.GameConfig.DateTimeMin).TotalMinutes);
        GameManager.Task.AddSaveDataTask();
    }

    static int Read(string kind, UIForm part) => Stage.Current.Settings.GetInt(KeyOf(kind, part));

    static string KeyOf(string kind, UIForm part) => $"{kind}.{part.GetType().Namespace}";
}
