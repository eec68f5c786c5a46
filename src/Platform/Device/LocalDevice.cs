using System.Runtime.InteropServices;

namespace Velmora.Platform;

/// <summary>This computer. Every fact can be set, to see the game as another device would.</summary>
public sealed class LocalDevice : IDevice
{
    public string Model { get; set; } = RuntimeInformation.OSDescription;

    public int SystemMemory { get; set; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    /// <summary>Pictures are drawn and kept in the system's memory.</summary>
    public int GraphicsMemory { get; set; } = (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    public bool IsGraphicsMultiThreaded { get; set; } = Environment.ProcessorCount > 1;

    public string Region { get; set; } = RegionOf(
        Environment.GetEnvironmentVariable("LC_ALL") ?? Environment.GetEnvironmentVariable("LANG"));

    /// <summary>A computer doesn't; when it is made to, it remembers how.</summary>
    public bool CanVibrate { get; set; }

    public List<(int Milliseconds, int Strength)> Vibrations { get; } = [];

    public void Vibrate(int milliseconds, int strength)
    {
        if (CanVibrate) Vibrations.Add((milliseconds, strength));
    }

    /// <summary>"de_AT.UTF-8" is spoken in AT; ZZ stands for nowhere known.</summary>
    static string RegionOf(string? language) =>
        language?.Split('.', '@')[0].Split('_') is [_, { Length: 2 } region] ? region.ToUpperInvariant() : "ZZ";
}
