using Velmora.Game.Activities;
using Velmora.Game.Ads;
using Velmora.Game.Objectives;
using Velmora.Game.Shop;

namespace Velmora.Game.Frame;

/// <summary>
/// The root of the running game: its services, by name. They are made on first use, or in the order of
/// <see cref="CreateServices"/>, and advance once a frame in order of their priority.
/// </summary>
public sealed class GameManager : Node
{
    public static DataTableComponent DataTable => Stage.Current.Single<DataTableComponent>();
    public static DataNodeComponent DataNode => Stage.Current.Single<DataNodeComponent>();
    public static ObjectPoolComponent ObjectPool => Stage.Current.Single<ObjectPoolComponent>();
    public static ProcedureComponent Procedure => Stage.Current.Single<ProcedureComponent>();
    public static PlayerDataComponent PlayerData => Stage.Current.Single<PlayerDataComponent>();
    public static DownloadComponent Download => Stage.Current.Single<DownloadComponent>();
    public static EventComponent Event => Stage.Current.Single<EventComponent>();
    public static SoundComponent Sound => Stage.Current.Single<SoundComponent>();
    public static SceneComponent Scene => Stage.Current.Single<SceneComponent>();
    public static AdsComponent Ads => Stage.Current.Single<AdsComponent>();
    public static ProcessComponent Process => Stage.Current.Single<ProcessComponent>();
    public static LocalizationComponent Localization => Stage.Current.Single<LocalizationComponent>();
    public static FirebaseComponent Firebase => Stage.Current.Single<FirebaseComponent>();
    public static PurchaseComponent Purchase => Stage.Current.Single<PurchaseComponent>();
    public static AppsFlyerComponent AppsFlyer => Stage.Current.Single<AppsFlyerComponent>();
    public static GameUIComponent UI => Stage.Current.Single<GameUIComponent>();
    public static TaskComponent Task => Stage.Current.Single<TaskComponent>();
    public static ObjectiveComponent Objective => Stage.Current.Single<ObjectiveComponent>();
    public static NotificationComponent Notification => Stage.Current.Single<NotificationComponent>();
    public static ActivityComponent Activity => Stage.Current.Single<ActivityComponent>();
    public static NetworkComponent Network => Stage.Current.Single<NetworkComponent>();

    /// <summary>The root object itself.</summary>
    public static GameManager Instance => Stage.Current.Single<GameManager>();

    /// <summary>While set, no service advances: no procedure, no event, no delayed action.</summary>
    public static bool IsPause { get => Instance.isPause; set => Instance.isPause = value; }

    /// <summary>The outside flow (an advert, a purchase, a sign-in) that is about to take the player out of the game.</summary>
    public static string? CurState { get => Instance.curState; set => Instance.curState = value; }

    readonly List<FrameworkComponent> components = [];
    readonly List<FrameworkComponent> advancing = [];
    readonly HashSet<string> failures = [];
    bool isPause;
    string? curState;

    public GameManager()
    {
        Stretch = true;
        Stage.Current.Root.Add(this);
        Stage.Current.MemoryLow += () => SystemInfoManager.IsLowMemory |= SystemInfoManager.IsLowMemorySize;
    }

    /// <summary>What the game can do before there is a stage, beside whatever else is under way.</summary>
    public static System.Threading.Tasks.Task WarmUp() =>
        RecordJson.WarmUp().ContinueWith(_ => Puzzle.Deal.Rehearse(), TaskScheduler.Default);

    /// <summary>Starts the game: from the next frame on it leads the player to the map.</summary>
    public static void StartGame()
    {
        CreateServices();
        Procedure.StartGame();
    }

    /// <summary>Makes every service, in the order in which they then advance.</summary>
    public static void CreateServices()
    {
        _ = (ObjectPool, Procedure, Event, Task, Process, UI, Localization, Download, Purchase);
        _ = (Sound, DataNode, DataTable, Firebase, PlayerData, Scene, Ads, AppsFlyer, Objective, Notification, Activity, Network);
        _ = (Stage.Current.Single<BehaviorTreeComponent>(), Stage.Current.Single<DebuggerComponent>());
    }

    /// <summary>The registered service of exactly this type.</summary>
    public static T? GetGameComponent<T>() where T : FrameworkComponent => (T?)GetGameComponent(typeof(T));

    public static FrameworkComponent? GetGameComponent(Type type) => Instance.components.Find(c => c.GetType() == type);

    /// <summary>The registered service with this class name, short or full.</summary>
    public static FrameworkComponent? GetGameComponent(string typeName) =>
        Instance.components.Find(c => c.GetType().FullName == typeName || c.GetType().Name == typeName);

    /// <summary>One service of a type: a second one is not taken.</summary>
    public static void RegisterComponent(FrameworkComponent component)
    {
        if (GetGameComponent(component.GetType()) != null) return;
        Instance.components.Add(component);
        var place = Instance.advancing.FindIndex(c => c.Priority < component.Priority);
        Instance.advancing.Insert(place < 0 ? Instance.advancing.Count : place, component);
        Instance.Add(component);
    }

    public static void UnregisterComponent(FrameworkComponent component)
    {
        if (GetGameComponent(component.GetType()) is not { } known) return;
        Instance.components.Remove(known);
        Instance.advancing.Remove(known);
        known.Detach();
    }

    protected override void OnUpdate()
    {
        if (isPause) return;
        var clock = Stage.Current.Clock;
        for (var i = 0; i < advancing.Count; i++)
        {
            try
            {
                advancing[i].Update(clock.DeltaTime, clock.UnscaledDeltaTime);
            }
            catch (Exception e)
            {
                // what fails in every frame is said once
                if (failures.Add($"{advancing[i].GetType().Name} {e.GetType().Name} {e.TargetSite}"))
                    Log.Error($"{advancing[i].GetType().Name} failed in its frame", e);
            }
        }
    }

    protected override void OnDestroy()
    {
        for (var i = advancing.Count - 1; i >= 0; i--) advancing[i].Shutdown();
    }
}
