using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>How the system's own allocator behaves, from which all pictures come.</summary>
static class SystemMemory
{
    const int LeastOwnRegion = -3, Quarter = 256 << 10;

    /// <summary>
    /// Large pictures give their memory back when they are let go. Otherwise they leave holes: 80 MB after an hour of play.
    /// </summary>
    public static void ReturnWhatIsFree()
    {
        if (!OperatingSystem.IsLinux()) return;
        try
        {
            _ = mallopt(LeastOwnRegion, Quarter);
        }
        catch (EntryPointNotFoundException)
        {
            // another allocator, with ways of its own
        }
    }

    [DllImport("libc")]
    static extern int mallopt(int option, int value);
}
