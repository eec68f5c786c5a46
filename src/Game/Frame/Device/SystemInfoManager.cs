using static Velmora.Game.Frame.Constant.RemoteConfig;

namespace Velmora.Game.Frame;

/// <summary>What the device can bear. Whoever draws or loads much asks here first.</summary>
public sealed class SystemInfoManager
{
    /// <summary>Megabytes up to which a device belongs to a class.</summary>
    const int TinyMemory = 1024, SmallMemory = 3072, NormalMemory = 4096, TinyGraphics = 200, SmallGraphics = 512;

    /// <summary>Weak models, with the memory in megabytes up to which they count as weak.</summary>
    static readonly (string[] Names, int Memory)[] specialDevices =
    [
        (["moto g pure", "moto e13", "moto e(7)", "moto e7"], 5119),
        (["m2006c3lg", "m2006c3li", "m2006c3lc", "m2004c3l"], 4095),
        (["redmi a2"], 4095),
        (["a17k", "cph2471"], 4095),
        (["tecno bg6m"], 3071),
        (["vivo 1906", "vivo 1904", "vivo 1914"], 4095),
        (["honor x5b"], 5119),
    ];

    DeviceType deviceType;
    bool isLowMemory;
    bool? isSpecialDevice;

    /// <summary>Found out once; setting it shows the game as another device would.</summary>
    public static DeviceType DeviceType
    {
        get => Current.deviceType == DeviceType.None ? Current.deviceType = GetDeviceType() : Current.deviceType;
        set => Current.deviceType = value;
    }

    /// <summary>The system complained about memory.</summary>
    public static bool IsLowMemory { get => Current.isLowMemory; set => Current.isLowMemory = value; }

    public static bool IsLowMemorySize => DeviceType < DeviceType.Normal;

    public static bool IsSuperLowMemorySize => DeviceType == DeviceType.SurpLow || DeviceType == DeviceType.Low && IsLowMemory;

    public static bool IsLowPerformanceMachine() => DeviceType < DeviceType.Normal;

    public static bool IsGraphicsMultiThreaded() => Outside.Device.IsGraphicsMultiThreaded;

    public static DeviceType GetDeviceType() => (Outside.Device.SystemMemory, Outside.Device.GraphicsMemory) switch
    {
        ( <= TinyMemory, _) or (_, <= TinyGraphics) => DeviceType.SurpLow,
        ( <= SmallMemory, _) or (_, <= SmallGraphics) => DeviceType.Low,
        ( <= NormalMemory, _) => DeviceType.Normal,
        _ => DeviceType.High,
    };

    /// <summary>While the switch is off nothing is settled, so that it can still come on.</summary>
    public static bool CheckIsSpecialDevice() =>
        Current.isSpecialDevice ?? (IsOn(Is_Use_Special_Device_Strage, true) && (bool)(Current.isSpecialDevice = IsWeakModel()));

    public static bool CheckIsSpecialDeviceTurnOffParticleEffect() =>
        CheckIsSpecialDevice() && IsOn(Is_Use_Special_Device_Strage_Turn_Off_Particle_Effect, true);

    public static bool CheckIsSpecialDeviceCloseLowPriorityPop() =>
        CheckIsSpecialDevice() && IsOn(Is_Use_Special_Device_Strage_Close_Low_Priority_Pop, true);

    public static bool CheckIsSpecialDeviceOptimizeHeavyWork() =>
        CheckIsSpecialDevice() && IsOn(Is_Use_Special_Device_Strage_Optimize_Heavy_Work, true);

    public static bool CheckIsSpecialDeviceUseNativeAds() =>
        CheckIsSpecialDevice() && IsOn(Is_Use_Special_Device_Strage_Use_Native_Ads, false);

    static SystemInfoManager Current => Stage.Current.Single<SystemInfoManager>();

    static bool IsOn(string key, bool defaultValue) => GameManager.Firebase.GetBool(key, defaultValue);

    static bool IsWeakModel()
    {
        var device = Outside.Device;
        return DeviceType == DeviceType.SurpLow || specialDevices.Any(row => device.SystemMemory <= row.Memory
            && row.Names.Any(name => device.Model.Contains(name, StringComparison.OrdinalIgnoreCase)));
    }
}
