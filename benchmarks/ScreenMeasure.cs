using System.Diagnostics;
using Velmora.Album;

namespace Velmora.Benchmarks;

/// <summary>
/// The game's real screens, played as the album plays them, with every frame drawn that the window would draw. Times are what the game's
/// thread itself has had of a processor, without what the card's driver took of it: other work on the machine hardly shows in them.
/// </summary>
static class ScreenMeasure
{
    const int FramesOnceOpen = 120, PicturesWhileIdle = 200;

    /// <summary>A screen that is left alone shows every third frame.</summary>
    const int FramesOfAPicture = 3;

    public static void Print(string[] names, int width, int height)
    {
        GameManager.WarmUp().Wait(); // as the game does behind its splash
        Console.WriteLine($"{$"at {width} x {height}",-36} {"drawn by",-10} {"ms/frame",9} {"slowest",9} {"driver",9} {"garbage B",10} {"idle core",10}");
        foreach (var page in AlbumPages.Named(names))
        {
            try
            {
                Print(page, width, height, new ProcessorTarget(width, height));
                if (CardTarget.TryOpen(width, height, fillsPixels: false) is { } card) Print(page, width, height, card);
            }
            catch (DriverException)
            {
                Console.WriteLine($"{page.Name,-36} can't be reached: the album says why");
            }
        }
    }

    /// <summary>
    /// The median of the frames that are drawn once the page is reached; the slowest on the way there from the map, and the longest that
    /// the driver has taken for one.
    /// </summary>
    static void Print(Page page, int width, int height, ITarget target)
    {
        using var driver = new StageDriver();
        using var drawing = target;
        List<double> drawn = [];
        double start = 0, drivers = 0, slowest = 0, longest = 0;
        var hasStarted = false;
        driver.Stage.Resize(width, height);
        driver.Stepped += () =>
        {
            var needsDraw = driver.Stage.NeedsDraw;
            if (needsDraw) target.Draw(driver.Stage);
            var (inDriver, all) = (DriverMeter.Spent - drivers, DriverMeter.ThreadTime - start);
            if (hasStarted)
            {
                if (needsDraw) drawn.Add(all - inDriver);
                (slowest, longest) = (Math.Max(slowest, all - inDriver), Math.Max(longest, inDriver));
            }
            hasStarted |= GameManager.GetGameComponent<ProcedureComponent>() is null or { CurrentProcedure: ProcedureMap };
            driver.Stage.Post(BeginFrame);
        };
        driver.Stage.Post(BeginFrame);
        page.Show(driver);
        driver.Advance(page.Seconds);
        var (opening, garbage) = (drawn.Count, GC.GetAllocatedBytesForCurrentThread());
        driver.AdvanceFrames(FramesOnceOpen);
        garbage = (GC.GetAllocatedBytesForCurrentThread() - garbage) / FramesOnceOpen;
        var median = drawn.Skip(opening).Order().ElementAtOrDefault((drawn.Count - opening) / 2);
        Console.WriteLine($"{page.Name,-36} {target.Name,-10} {median,9:0.00} {slowest,9:0.0} {longest,9:0.0} {garbage,10} {IdleShare(driver.Stage, target),10:P1}");

        // what the page itself does between two frames, to bring the game into its state, is no frame's work
        void BeginFrame() => (start, drivers) = (DriverMeter.ThreadTime, DriverMeter.Spent);
    }

    /// <summary>How much of a core the whole program takes while nobody touches the screen.</summary>
    static double IdleShare(Stage stage, ITarget target)
    {
        using var program = Process.GetCurrentProcess();
        var busy = program.TotalProcessorTime;
        for (var picture = 0; picture < PicturesWhileIdle; picture++)
        {
            for (var i = 0; i < FramesOfAPicture; i++) stage.Step();
            if (stage.NeedsDraw) target.Draw(stage);
        }
        program.Refresh();
        return (program.TotalProcessorTime - busy).TotalSeconds / (PicturesWhileIdle * FramesOfAPicture * Clock.FrameSeconds);
    }
}
