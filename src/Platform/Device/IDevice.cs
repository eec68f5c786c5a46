namespace Velmora.Platform;

/// <summary>What the game runs on.</summary>
public interface IDevice
{
    string Model { get; }

    /// <summary>In megabytes.</summary>
    int SystemMemory { get; }

    /// <summary>In megabytes.</summary>
    int GraphicsMemory { get; }

    bool IsGraphicsMultiThreaded { get; }

    /// <summary>The two letters of the player's country.</summary>
    string Region { get; }

    bool CanVibrate { get; }

    /// <summary>Strength from 1 to 255.</summary>
    void Vibrate(int milliseconds, int strength);
}
