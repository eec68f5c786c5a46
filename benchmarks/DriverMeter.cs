using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Velmora.Benchmarks;

/// <summary>
/// Tells the game's own work from the card driver's on the same thread. Where the processor plays the card, the driver spends most of a
/// new picture's time on making room for it in ordinary memory, which no real card does.
/// </summary>
static unsafe class DriverMeter
{
    const int ClockOfThisThread = 3;

    /// <summary>
    /// What takes time; measuring the many small ones would take more than they do. All get whole numbers and addresses only, so that one
    /// shape fits them.
    /// </summary>
    static readonly string[] Heavy =
    [
        "glTexStorage", "glTexImage", "glTexSubImage", "glGenerateMipmap", "glBufferData", "glBufferSubData", "glMapBuffer", "glUnmapBuffer",
        "glDraw", "glMultiDraw", "glBlitFramebuffer", "glFlush", "glFinish", "glCompileShader", "glLinkProgram", "glGetProgram",
    ];

    static readonly List<Call> Kept = []; // the driver's callers hold only addresses

    delegate nint Call(nint a, nint b, nint c, nint d, nint e, nint f, nint g, nint h, nint i, nint j, nint k);

    /// <summary>Milliseconds inside the driver, all in all.</summary>
    public static double Spent { get; private set; }

    /// <summary>Milliseconds that this thread has had of a processor; where the system doesn't say, those that have passed.</summary>
    public static double ThreadTime
    {
        get
        {
            if (!OperatingSystem.IsLinux()) return Stopwatch.GetTimestamp() * 1e3 / Stopwatch.Frequency;
            Span<long> time = stackalloc long[2]; // seconds and their billionths
            fixed (long* start = time) _ = clock_gettime(ClockOfThisThread, start);
            return time[0] * 1e3 + time[1] / 1e6;
        }
    }

    public static nint Wrap(string name, nint function)
    {
        if (function == 0 || !Array.Exists(Heavy, name.StartsWith)) return function;
        var target = (delegate* unmanaged<nint, nint, nint, nint, nint, nint, nint, nint, nint, nint, nint, nint>)function;
        Call call = (a, b, c, d, e, f, g, h, i, j, k) =>
        {
            var start = ThreadTime;
            var result = target(a, b, c, d, e, f, g, h, i, j, k);
            Spent += ThreadTime - start;
            return result;
        };
        Kept.Add(call);
        return Marshal.GetFunctionPointerForDelegate(call);
    }

    [DllImport("libc")]
    static extern int clock_gettime(int clock, long* time);
}
