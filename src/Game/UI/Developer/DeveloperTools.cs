using Velmora.Game.LevelFlow;

namespace Velmora.Game.UI;

/// <summary>The kinds of rows that every feature needs in the developer's window.</summary>
static class DeveloperTools
{
    public static PlayerDataComponent Player => GameManager.PlayerData;

    /// <summary>Shows another screen, and this window leaves the view of it.</summary>
    public static DeveloperButton Opener(string caption, Action open) => new(caption, () =>
    {
        GameManager.GetGameComponent<DebuggerComponent>()!.ShowFullWindow = false;
        open();
    });

    /// <summary>A number of the settings store that is 0 or 1.</summary>
    public static DeveloperButton Switch(string caption, string key, Action<bool>? switched = null) => new(caption, () =>
    {
        var settings = Stage.Current.Settings;
        settings.SetInt(key, settings.GetInt(key) == 1 ? 0 : 1);
        settings.Flush();
        switched?.Invoke(settings.GetInt(key) == 1);
    })
    { IsLit = () => Stage.Current.Settings.GetInt(key) == 1 };

    public static DeveloperButton Giver(string caption, int count, params TotalItemData[] items) => new(caption, () =>
    {
        foreach (var item in items) Player.AddItemNum(item, count);
    });

    public static void AddStars(int count)
    {
        Player.AddItemNum(TotalItemData.Star, count);
        GameManager.Event.Fire(null, StarNumRefreshEventArgs.Create());
    }

    /// <summary>Every open screen shows what is true now; a level begins anew.</summary>
    public static void RebuildUI()
    {
        if (GameManager.Scene.SceneType != SceneType.Game)
        {
            GameManager.UI.RefreshUIByFirebaseLogin();
            return;
        }
        LevelAttempt.Begin(LevelAttempt.Current.CostLife);
        GameManager.Event.Fire(null, CommonEventArgs.Create(CommonEventType.GameToGame));
    }
}
