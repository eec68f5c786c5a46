/*
 * Queues the start-up work in OnEnter and works it off in OnUpate, then goes on to
 * ProcedureMapPreload. The order of the Add calls matters: remote settings come before the tables
 * that depend on them, and the shop comes after what it may deliver to. Each completed task calls
 * OnLoadingTaskComplete, which moves the splash's bar. The state changes only when the queue is
 * empty and the bar has caught up.
 */
using Velmora.Game.Decoration;
using Velmora.Game.LevelFlow;

namespace Velmora.Game.Frame;

/// <summary>Starts the services and reads the tables, one task after another, while the splash shows how far it is.</summary>
public sealed partial class ProcedureResourcesPreload : ProcedureBase
{
    /// <summary>
    /// The time-out of a task that names none, in seconds like the time fed to tasks.Update.
    /// </summary>
    const float Moment = 0.1f;

    readonly ConditionTriggerTasks tasks;
    ISplash? splash;
    int totalTaskCount, finishedTaskCount;

    public ProcedureResourcesPreload() => tasks = new(OnLoadingTaskComplete);

    public override void OnEnter()
    {
        splash = GameManager.UI.GetUIForm(ProcedureMenu.Splash) as ISplash;
        var isFast = SystemInfoManager.DeviceType == DeviceType.High;
        var level = GameManager.PlayerData.NowLevel;

        Add("attribution", GameManager.AppsFlyer.Init);
        Add("remote settings", GameManager.Firebase.InitFirebaseApp, () => GameManager.Firebase.IsInitRemoteConfig, isFast ? 5 : 10);
        AddTables();
        // Init is called at any level, but below AdsInitLevel, or while consent is awaited, the
        // queue doesn't wait for it to complete.
        Add(
            "adverts",
            GameManager.Ads.Init,
            () => GameManager.Ads is { IsInitComplete: true } or { AwaitsConsent: true }
                || level < Ads.AdsCommon.AdsInitLevel,
            isFast ? 2 : 5);
        AddAtOnce("map", PrepareScenes);
        Add("notifications", GameManager.Notification.Init);
        Add("player", GameManager.PlayerData.Init);
        AddAtOnce("rewards that were never shown", GameManager.PlayerData.SyncAllItemData);
        Add("objectives", GameManager.Objective.Initialize);
        Add("activities", GameManager.Activity.Initialize, GameManager.Activity.CheckInitializationComplete, 0);
        Add("shop", GameManager.Purchase.Init, GameManager.Purchase.CheckInitComplete, 1); // last: it may deliver to any of them
        AddAreaDownload();
        // Taken after the last Add: a task queued later would push the bar's fraction above 1.
        totalTaskCount = tasks.Count;
    }

    public override void OnUpate(float elapseSeconds, float realElapseSeconds)
    {
        tasks.Update(realElapseSeconds);
        // Without a splash the comparison is null == false, which is false, so a missing one holds
        // nothing up.
        if (tasks.Count > 0 || splash?.CheckSliderAnimComplete == false) return;
        // Tells ProcedureMap that the map's steps have to run first.
        GameManager.Procedure.ProcedureSkipType = ProcedureSkipType.MenuToMap;
        ChangeState<ProcedureMapPreload>();
    }

    public override void OnLeave() => splash = null;

    static void PrepareScenes()
    {
        var scenes = new Node { Children = [MapMainBGPanel.MakeView(), MapDecorationBGPanel.MakeView(), new LevelPlayMenu()] };
        GameManager.Instance.Run(Stage.Current.PreparePictures(scenes));
    }

    /// <summary>What nobody waits for gets a moment, so that the bar moves evenly.</summary>
    void Add(string name, Action start, Func<bool>? isComplete = null, float timeOut = Moment) =>
        tasks.Add(name, start, isComplete, timeOut);

    /// <summary>
    /// Complete at the first check, so it doesn't use up the default moment.
    /// </summary>
    void AddAtOnce(string name, Action start) => Add(name, start, () => true);

    /// <summary>The area the player restores and the next one, where they aren't here yet.</summary>
    void AddAreaDownload()
    {
        var download = GameManager.Download;
        // Offline no task is queued, so the start-up doesn't wait for downloads that can't come.
        if (!Outside.Network.IsReachable) return;
        // The list is fixed on entering; its task is complete once none of these names is
        // downloading, whether or not they arrived.
        var missing = GameManager.PlayerData.GetNeedDownloadByMenu().FindAll(name => !AssetUtils.IsHaveAsset(name));
        if (missing.Count > 0)
            Add("areas", () => missing.ForEach(name => download.AddDownload(name)), () => !missing.Exists(download.IsDownloading), 15);
    }

    /// <summary>
    /// The tenth of 50 tasks sets 10 / 50 = 0.2; without the cast, integer division would give 0
    /// until the last one.
    /// </summary>
    void OnLoadingTaskComplete() => splash?.SetTargetValue(++finishedTaskCount / (float)totalTaskCount);
}
