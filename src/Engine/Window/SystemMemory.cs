using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>How the system's allocator deals with memory that is free again.</summary>
static class SystemMemory
{
    const int MostFreeAtTheEnd = -1, LeastOwnRegion = -3, MostPools = -8;

    /// <summary>
    /// What is large gives its memory back when it is let go. Some megabytes stay, though, in a few pools for all cores: unpacking a
    /// picture takes that much for a moment, and a screen with many pictures opens a fifth slower when each asks the system for it.
    /// </summary>
    public static void ReturnWhatIsFree()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = mallopt(LeastOwnRegion, 2 << 20);
            _ = mallopt(MostFreeAtTheEnd, 8 << 20);
            _ = mallopt(MostPools, 4);
        }
        catch (EntryPointNotFoundException)
        {
            // another allocator, with ways of its own
        }
    }

    [DllImport("libc")]
    static extern int mallopt(int option, int value);
}
