using System.Globalization;

namespace Velmora.Game.Data;

/// <summary>
/// The player's progress in the cloud: one document for each account. Only a device that has seen its latest state
/// overwrites it; any other first lets the player choose between the two copies.
/// </summary>
public static class FirebaseServiceUtil
{
    const string TimeStampKey = "SaveData.TimeStamp";

    /// <summary>In the document: another one for each upload, since two devices can save in the same second.</summary>
    const string UploadKey = "SaveData.Upload";

    /// <summary>Where the upload is noted that this device last found in the cloud, or left there. Once it was known by its time.</summary>
    const string SeenKey = "SaveData.SeenTimeStamp";

    /// <summary>Where the upload is noted that this device sent last. It can arrive although its answer doesn't come back.</summary>
    const string SentKey = "SaveData.SentTimeStamp";

    /// <summary>The models whose values make up the document.</summary>
    public static IReadOnlyList<IServiceModel> NeedSyncModelList =>
    [
        ItemModel.Instance, LevelModel.Instance, DecorationModel.Instance, BGModel.Instance, PlayerBehaviorModel.Instance,
        CommonModel.Instance, GameManager.Objective, CalendarChallengeModel.Instance, TilePassModel.Instance, CardModel.Instance,
    ];

    public static string AllModelDocumentPath(string userId) => $"AllUsers/{userId}/Data/AllModel";

    /// <summary>Uploads everything.</summary>
    public static void SaveToServiceInOneDoc(Action<CloudSaveResult>? finishAction = null)
    {
        if (UserId is not { } userId)
        {
            EngineUtility.InvokeSafely(finishAction, CloudSaveResult.NotReady);
            return;
        }
        var path = AllModelDocumentPath(userId);
        var (upload, takeOvers) = ("", 0);
        var failure = CloudSaveResult.Unreachable;
        Outside.Documents.Transact(
            path,
            known =>
            {
                if (known != null && FindObstacle(known) is { } obstacle)
                {
                    failure = obstacle;
                    return null;
                }
                if (UserId != userId) return null; // signed out while the cloud was read
                // not before: the game goes on while the call waits, and the player may even have given it up
                var document = Collect();
                takeOvers = RestoredGame.TakeOvers;
                document[TimeStampKey] = GetCurrentUnixTimeStampInSeconds();
                document[UploadKey] = upload = Guid.NewGuid().ToString("N");
                if (known != null) Note(SeenKey, UploadOf(known));
                Note(SentKey, upload);
                Stage.Current.Settings.Flush(); // a game that ends now must know its own upload again
                return DocumentChange.Set(path, document);
            },
            succeeded =>
            {
                if (succeeded && UserId == userId)
                {
                    Note(SeenKey, upload);
                    GameManager.PlayerData.RecordSaveDataTime();
                    if (RestoredGame.TakeOvers != takeOvers)
                    {
                        SaveToServiceInOneDoc(finishAction); // the player gave up what has just arrived there
                        return;
                    }
                }
                EngineUtility.InvokeSafely(finishAction, succeeded ? CloudSaveResult.Done : failure);
                if (failure == CloudSaveResult.OtherCopy)
                {
                    GetDataFromServiceInOneDoc(
                        (server, device, useServer, useDevice) => AskPlayer(server, device, useServer, useDevice, finishAction != null), null);
                }
            });
    }

    /// <summary>
    /// Reads the cloud's copy and hands over both summaries with two actions, of which the player chooses one. Until then nothing changes.
    /// </summary>
    public static void GetDataFromServiceInOneDoc(
        Action<CloudSaveSummary, CloudSaveSummary, Action, Action> successAction, Action<CloudSaveResult>? failAction)
    {
        if (UserId is not { } userId)
        {
            EngineUtility.InvokeSafely(failAction, CloudSaveResult.NotReady);
            return;
        }
        Outside.Documents.Read(AllModelDocumentPath(userId), reading =>
        {
            if (!reading.Succeeded || reading.Values is not { } document)
            {
                EngineUtility.InvokeSafely(failAction, reading.Succeeded ? CloudSaveResult.NoCopy : CloudSaveResult.Unreachable);
                return;
            }
            if (Check(document) is not { } apply)
            {
                EngineUtility.InvokeSafely(failAction, CloudSaveResult.Malformed);
                return;
            }
            var upload = UploadOf(document);
            EngineUtility.InvokeSafely(() => successAction(Summarize(document), SummarizeDevice(), UseServer, UseDevice));

            void UseServer() => RestoredGame.TakeOver(() =>
            {
                apply();
                if (UploadTimeOf(document).Date < Dates.Now.Date)
                {
                    GameManager.Objective.ResetDailyObjectiveProgress();
                    PlayerBehaviorModel.Instance.RenewFirstFreeTurn();
                }
                Note(SeenKey, upload);
            });

            void UseDevice()
            {
                Note(SeenKey, upload);
                SaveToServiceInOneDoc();
            }
        });
    }

    /// <summary>
    /// Which game to keep? That isn't asked over a level or at a stove: the next upload asks, once the map is free, unless the player
    /// has chosen by then.
    /// </summary>
    /// <param name="isAwaited">They have asked for their game, and may still have a page open.</param>
    public static void AskPlayer(
        CloudSaveSummary server, CloudSaveSummary device, Action useServer, Action useDevice, bool isAwaited = true)
    {
        if (MapSteps.IsMapFree || isAwaited && MapSteps.Hud is { ActiveInTree: true })
        {
            GameManager.UI.ShowUIForm(
                "SyncAccountDataPanel", form => (form as ICloudSaveChooser)?.SetControlls(server, device, useServer, useDevice));
        }
        else
        {
            MapSteps.OnceMapIsFree(() => SaveToServiceInOneDoc());
        }
    }

    /// <summary>Where the cloud lies on this machine, it isn't the connection that fails but the disk.</summary>
    public static void TellUnreachable(Action? retry = null)
    {
        if (Outside.DocumentStore is LocalDocuments { IsUsable: true }) GameManager.UI.ShowUIForm(nameof(NotSavedPanel));
        else GameManager.UI.ShowUIForm(nameof(ConnectionLostPanel), userData: retry);
    }

    public static void DeleteServiceDataInOneDoc(Action<bool>? finishAction)
    {
        if (UserId is { } userId)
            Outside.Documents.Commit(
                [DocumentChange.Delete(AllModelDocumentPath(userId))], deleted => EngineUtility.InvokeSafely(finishAction, deleted));
        else
            EngineUtility.InvokeSafely(finishAction, false);
    }

    /// <summary>This device's game may no longer be the one that the cloud knows: the next upload asks the player first.</summary>
    public static void ForgetUploads()
    {
        Stage.Current.Settings.Delete(SeenKey);
        Stage.Current.Settings.Delete(SentKey);
        GameManager.Task.AddSaveDataTask();
    }

    public static long GetCurrentUnixTimeStampInSeconds() => (long)(Stage.Current.Clock.UtcNow - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>As local time.</summary>
    public static DateTime GetDateTimeFromUnixTimeStampInSeconds(long seconds) =>
        Stage.Current.Clock.ToLocal(DateTime.UnixEpoch.AddSeconds(seconds));

    public static string GetDataByDictinary(IReadOnlyDictionary<string, object> document, string key, string defaultValue) =>
        document.TryGetValue(key, out var value) ? Convert.ToString(value, CultureInfo.InvariantCulture)! : defaultValue;

    /// <summary>Nothing while the cloud save can't be used.</summary>
    static string? UserId =>
        GameManager.Firebase.IsInitFirebaseApp && GameManager.PlayerData.UserID is { Length: > 0 } userId ? userId : null;

    static Dictionary<string, object> Collect()
    {
        var document = new Dictionary<string, object>();
        foreach (var (key, value) in NeedSyncModelList.SelectMany(model => model.GetNeedSaveToServiceDictAllModelVersion()))
        {
            if (!document.TryAdd(key, value)) Log.Error($"DuplicateKey kv.key = {key}");
        }
        return document;
    }

    /// <summary>Why this document must not be replaced; nothing where it may.</summary>
    static CloudSaveResult? FindObstacle(IReadOnlyDictionary<string, object> document)
    {
        if (Check(document) == null) return CloudSaveResult.Malformed;
        return IsKnown(UploadOf(document)) ? null : CloudSaveResult.OtherCopy;
    }

    /// <summary>What applies the whole document; nothing if any of its values has the wrong form.</summary>
    static Action? Check(IReadOnlyDictionary<string, object> document)
    {
        try
        {
            if (TimeStampOf(document) <= 0) throw new FormatException($"It has no usable {TimeStampKey}.");
            List<Action> parts = [.. NeedSyncModelList.Select(model => model.CheckServiceData(document))];
            return () => parts.ForEach(apply => apply());
        }
        catch (FormatException e)
        {
            Log.Error("The cloud save is refused", e);
            return null;
        }
    }

    static CloudSaveSummary Summarize(IReadOnlyDictionary<string, object> document)
    {
        var device = SummarizeDevice();
        return new(
            GetDataByDictinary(document, "LevelModel.Level", device.Level),
            GetDataByDictinary(document, "ItemModel.Star", device.Star),
            GetDataByDictinary(document, "ItemModel.Coin", device.Coin),
            Cultures.Write(UploadTimeOf(document)));
    }

    /// <summary>A stamp that is no date counts as now: the game under it may still be sound.</summary>
    static DateTime UploadTimeOf(IReadOnlyDictionary<string, object> document)
    {
        try
        {
            return GetDateTimeFromUnixTimeStampInSeconds(TimeStampOf(document));
        }
        catch (ArgumentOutOfRangeException e)
        {
            Log.Error($"SererUploadTime convert failed {e.Message}");
            return Dates.Now;
        }
    }

    static CloudSaveSummary SummarizeDevice() => new(
        GameManager.PlayerData.NowLevel.ToString(CultureInfo.InvariantCulture),
        ItemModel.Instance.GetItemTotalNum(TotalItemType.Star).ToString(CultureInfo.InvariantCulture),
        ItemModel.Instance.GetItemTotalNum(TotalItemType.Coin).ToString(CultureInfo.InvariantCulture),
        Cultures.Write(Dates.Now));

    static long TimeStampOf(IReadOnlyDictionary<string, object> document) =>
        document.GetValueOrDefault(TimeStampKey) is long timeStamp ? timeStamp : 0;

    /// <summary>A copy from before uploads had marks is known by its time.</summary>
    static string UploadOf(IReadOnlyDictionary<string, object> document) =>
        document.GetValueOrDefault(UploadKey) is string { Length: > 0 } upload
            ? upload
            : TimeStampOf(document).ToString(CultureInfo.InvariantCulture);

    static bool IsKnown(string upload) =>
        upload == Stage.Current.Settings.GetString(SeenKey) || upload == Stage.Current.Settings.GetString(SentKey);

    static void Note(string key, string upload)
    {
        Stage.Current.Settings.SetString(key, upload);
        GameManager.Task.AddSaveDataTask();
    }
}
