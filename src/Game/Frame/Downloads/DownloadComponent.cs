/*
 * Keeps waiting and running downloads in one list. Update first advances the running ones and
 * drops those that ended, then starts waiting ones until three run. Tasks report through queued
 * events, so listeners don't run inside these loops, and a failed task leaves the list without
 * another try.
 */
namespace Velmora.Game.Frame;

/// <summary>Fetches content that doesn't come with the game, a few pieces at a time, and tells about it in events.</summary>
public sealed partial class DownloadComponent : FrameworkComponent
{
    const int AtOnce = 3;
    /// <summary>
    /// Counts from the last new bytes, not from the start, so a slow but steady download goes on.
    /// </summary>
    const float TimeOut = 30;

    readonly List<DownloadTask> tasks = [];
    int lastSerialId;

    public int AddDownload(string downloadKey, string tag = "", int priority = 0, object? userData = null)
    {
        var task = new DownloadTask(++lastSerialId, downloadKey, tag, priority, userData);
        // Goes before the first waiting task of lower priority, so equals keep their order: with
        // 5, 3 and 1 waiting, a new 3 lands before the 1. Running tasks are passed over.
        var place = tasks.FindIndex(waiting => !waiting.IsRunning && waiting.Priority < priority);
        tasks.Insert(place < 0 ? tasks.Count : place, task);
        return task.SerialId;
    }

    /// <summary>Fetches what is neither here nor on its way.</summary>
    public void AddMissing(params IEnumerable<string> names)
    {
        foreach (var name in names)
        {
            if (!IsDownloading(name) && !AssetUtils.IsHaveAsset(name)) AddDownload(name);
        }
    }

    /// <summary>True while it waits, too.</summary>
    public bool IsDownloading(string downloadKey) => tasks.Exists(task => task.DownloadKey == downloadKey);

    /// <summary>From 0 to 1; null for what isn't on its way.</summary>
    public float? ProgressOf(string downloadKey) => tasks.Find(task => task.DownloadKey == downloadKey)?.Progress;

    public bool RemoveDownload(int serialId) => Remove(task => task.SerialId == serialId) > 0;

    public int RemoveDownloads(string tag) => Remove(task => task.Tag == tag);

    public int RemoveAllDownloads() => Remove(_ => true);

    public DownloadTask? GetDownloadInfo(int serialId) => tasks.Find(task => task.SerialId == serialId);

    public List<DownloadTask> GetDownloadInfos(string tag) => tasks.FindAll(task => task.Tag == tag);

    /// <summary>The bytes still to fetch.</summary>
    public void GetDownloadSize(string key, Action<long> success, Action<string>? failure) => Stage.Current.Post(() =>
    {
        long size;
        try
        {
            size = Outside.Downloads.MissingSize(key);
        }
        catch (Exception e)
        {
            failure?.Invoke(e.Message);
            return;
        }
        // Stays outside the try, so that an exception from the success callback isn't reported as
        // a failed size query.
        success(size);
    });

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (tasks.Count == 0) return;
        for (var i = 0; i < tasks.Count; i++)
        {
            if (!tasks[i].IsRunning || !tasks[i].Advance(TimeOut)) continue;
            tasks[i].End();
            // Stepping back keeps the task that slides into this place from being skipped.
            tasks.RemoveAt(i--);
        }
        // Counted after the removals, so a freed slot is filled in the same frame.
        for (int i = 0, running = tasks.Count(task => task.IsRunning); i < tasks.Count && running < AtOnce; i++)
        {
            if (tasks[i].IsRunning) continue;
            tasks[i].Start();
            running++;
        }
    }

    public override void Shutdown() => RemoveAllDownloads();

    /// <summary>
    /// Disposes running downloads before forgetting them; no event tells listeners of the removal.
    /// </summary>
    int Remove(Predicate<DownloadTask> isMeant)
    {
        foreach (var task in tasks.FindAll(isMeant)) task.End();
        return tasks.RemoveAll(isMeant);
    }
}
