using System.Diagnostics;
using Velmora.Album;

namespace Velmora.Benchmarks;

/// <summary>The game's real screens, played as the album plays them, with every frame drawn that the window would draw.</summary>
static class ScreenMeasure
{
    const int FramesOnceOpen = 120;

    public static void Print(string[] names, int width, int height)
    {
        GameManager.WarmUp().Wait(); // as the game does behind its splash
        Console.WriteLine($"{$"at {width} x {height}",-36} {"ms/frame",9} {"slowest",9} {"garbage B",10}");
        foreach (var page in AlbumPages.Named(names))
        {
            try
            {
                Print(page, width, height);
            }
            catch (DriverException)
            {
                Console.WriteLine($"{page.Name,-36} can't be reached: the album says why");
            }
        }
    }

    /// <summary>The median of the frames that are drawn once the page is reached, and the slowest on the way there from the map.</summary>
    static void Print(Page page, int width, int height)
    {
        using var driver = new StageDriver();
        using var target = new ProcessorTarget(width, height);
        List<double> drawn = [];
        var frame = Stopwatch.StartNew();
        var hasStarted = false;
        driver.Stage.Resize(width, height);
        driver.Stepped += () =>
        {
            var needsDraw = driver.Stage.NeedsDraw;
            if (needsDraw) target.Draw(driver.Stage);
            if (needsDraw && hasStarted) drawn.Add(frame.Elapsed.TotalMilliseconds);
            hasStarted |= GameManager.GetGameComponent<ProcedureComponent>() is null or { CurrentProcedure: ProcedureMap };
            frame.Restart();
        };
        page.Show(driver);
        driver.Advance(page.Seconds);
        var (opening, garbage) = (drawn.Count, GC.GetAllocatedBytesForCurrentThread());
        driver.AdvanceFrames(FramesOnceOpen);
        garbage = (GC.GetAllocatedBytesForCurrentThread() - garbage) / FramesOnceOpen;
        var median = drawn.Skip(opening).Order().ElementAtOrDefault((drawn.Count - opening) / 2);
        Console.WriteLine($"{page.Name,-36} {median,9:0.00} {drawn.DefaultIfEmpty().Max(),9:0.0} {garbage,10}");
    }
}
