/*
 * Checks which tier a device gets from its memory, which models are spared heavy work and when
 * ornaments are dropped. The tests put a LocalDevice into Outside.Device, or set the tier
 * directly, and then ask SystemInfoManager or a SceneObjectLimiter.
 */
namespace Velmora.Tests;

public sealed class DeviceTests : IDisposable
{
    readonly StageDriver game = new();

    public void Dispose() => game.Dispose();

    /// <summary>
    /// The weaker of the two memories decides. Up to 1024 of system or 200 of graphics memory is
    /// SurpLow, up to 3072 or 512 is Low; above both, system memory up to 4096 is Normal and more
    /// is High.
    /// </summary>
    [Theory]
    [InlineData(1024, 4096, DeviceType.SurpLow)]
    [InlineData(8192, 200, DeviceType.SurpLow)]
    [InlineData(1025, 201, DeviceType.Low)]
    [InlineData(3072, 4096, DeviceType.Low)]
    [InlineData(8192, 512, DeviceType.Low)]
    [InlineData(3073, 513, DeviceType.Normal)]
    [InlineData(4096, 513, DeviceType.Normal)]
    [InlineData(4097, 513, DeviceType.High)]
    public void MemoryDecidesTheTier(int system, int graphics, DeviceType expected)
    {
        Outside.Device = new LocalDevice { SystemMemory = system, GraphicsMemory = graphics };
        Assert.Equal(expected, SystemInfoManager.DeviceType);
    }

    [Theory]
    [InlineData("Motorola Moto E13", 4096, true)]
    [InlineData("Motorola Moto E13", 5120, false)]
    [InlineData("TECNO BG6m", 3071, true)]
    [InlineData("TECNO BG6m", 3072, false)]
    [InlineData("anything", 1024, true)]
    public void WeakModelsAreSpared(string model, int memory, bool isSpecial)
    {
        // Graphics memory stays ample, so only the model and the system memory can make the
        // difference.
        Outside.Device = new LocalDevice { Model = model, SystemMemory = memory, GraphicsMemory = 4096 };
        Assert.Equal(isSpecial, SystemInfoManager.CheckIsSpecialDeviceOptimizeHeavyWork());
        Assert.False(SystemInfoManager.CheckIsSpecialDeviceUseNativeAds());
    }

    [Fact]
    public void ALowDeviceDropsOrnamentsAfterTheFirstMemoryWarning()
    {
        _ = GameManager.Instance;
        SystemInfoManager.DeviceType = DeviceType.Low;
        Assert.True(game.Stage.Root.Add(new SceneObjectLimiter()).Active);

        game.Stage.SayMemoryLow();
        // A new limiter is added after the warning, as the test is about what one decides when it
        // joins the stage.
        Assert.False(game.Stage.Root.Add(new SceneObjectLimiter()).Active);
    }
}
