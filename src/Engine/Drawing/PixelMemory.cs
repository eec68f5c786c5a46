using System.Runtime.InteropServices;

namespace Velmora.Engine;

/// <summary>
/// Where a picture's pixels lie. The system hands out new memory piece by piece, which takes longer than painting a whole screen:
/// what is large asks for large pieces.
/// </summary>
static unsafe class PixelMemory
{
    const int LargePage = 2 << 20;
    const int InLargePages = 14;

    /// <summary>Without content.</summary>
    public static SKBitmap Take(SKImageInfo info)
    {
        var pages = (int)((info.BytesSize64 + LargePage / 2) / LargePage); // a last piece of more than half a page takes a whole one
        if (pages == 0 || !OperatingSystem.IsLinux()) return new(info);
        var size = Math.Max(info.BytesSize64, (long)pages * LargePage);
        var memory = NativeMemory.AlignedAlloc((nuint)size, LargePage);
        _ = madvise(memory, (nuint)pages * LargePage, InLargePages); // where that can't be had, it stays as it is
        var pixels = new SKBitmap();
        pixels.InstallPixels(info, (nint)memory, info.RowBytes, static (address, _) => NativeMemory.AlignedFree((void*)address));
        return pixels;
    }

    [DllImport("libc")]
    static extern int madvise(void* start, nuint length, int advice);
}
