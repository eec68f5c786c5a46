using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>
/// Where a picture's pixels lie. Large ones have memory of their own, which goes back to the system with them: among everything else
/// they would leave holes. The system hands it out piece by piece, which takes longer than painting a whole screen, so what is very
/// large asks for large pieces.
/// </summary>
static unsafe class PixelMemory
{
    const int LargePage = 2 << 20, LeastOwn = 256 << 10;
    const int ReadAndWrite = 1 | 2, PrivateAndEmpty = 2 | 32, InLargePages = 14;

    /// <summary>Without content.</summary>
    public static SKBitmap Take(SKImageInfo info)
    {
        if (info.BytesSize64 < LeastOwn || !OperatingSystem.IsLinux()) return new(info);
        var pages = (info.BytesSize64 + LargePage / 2) / LargePage; // a last piece of more than half a page takes a whole one
        var size = Math.Max(info.BytesSize64, pages * LargePage);
        var reserved = size + (pages > 0 ? LargePage : 0); // large pages begin at their own multiples; the rest is never touched
        var region = mmap(null, (nuint)reserved, ReadAndWrite, PrivateAndEmpty, -1, 0);
        if ((nint)region == -1) return new(info);
        var start = (nint)region;
        if (pages > 0)
        {
            start = (start + LargePage - 1) & -LargePage;
            _ = madvise((void*)start, (nuint)(pages * LargePage), InLargePages); // where that can't be had, it stays as it is
        }
        var pixels = new SKBitmap();
        pixels.InstallPixels(info, start, info.RowBytes, (_, _) => _ = munmap(region, (nuint)reserved));
        return pixels;
    }

    [DllImport("libc")]
    static extern void* mmap(void* start, nuint length, int protection, int flags, int file, nint offset);

    [DllImport("libc")]
    static extern int munmap(void* start, nuint length);

    [DllImport("libc")]
    static extern int madvise(void* start, nuint length, int advice);
}
