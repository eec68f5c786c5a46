/*
 * Prints one line of time, processor use and garbage for each case. Frames and Tree warm up a
 * driven stage, PlainLoop copies pictures without any stage, and all of them hand Report an action
 * that does one frame's work. Report runs it a few times uncounted, then times a fixed number of
 * calls.
 */
using System.Diagnostics;

namespace Velmora.Benchmarks;

static class Measure
{
    /// <summary>Twenty seconds of play: by then the runtime has compiled the frame's code for good.</summary>
    const int WarmUp = 1200;

    const int Frames_ = 300;

    /// <summary>
    /// Takes over the target and disposes it at the end, so each call needs a fresh one.
    /// </summary>
    public static void Frames(Scene scene, int width, int height, ITarget target)
    {
        using var driver = new StageDriver();
        driver.Stage.Resize(width, height);
        scene.Build(driver.Stage);
        for (var i = 0; i < WarmUp; i++) OneFrame(driver.Stage, target);
        Report(scene.Name, width, height, target.Name, () => OneFrame(driver.Stage, target));
        target.Dispose();
    }

    /// <summary>The floor: the same number of copies, with nothing around them.</summary>
    public static void PlainLoop(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(width, height));
        // Sizes and places are meant for a width of 1080: at 540 the scale is 0.5 and a tile is 67
        // by 68.
        var scale = width / 1080f;
        using var tile = Picture((int)(134 * scale), (int)(136 * scale));
        using var land = Picture(width, height);
        using var paint = new SKPaint();
        Report("plain loop", width, height, "one core", () =>
        {
            surface.Canvas.DrawImage(land, 0, 0, SKSamplingOptions.Default, paint);
            // Rows of 14, by whole division: at full scale, picture 15 is in column 1 of row 1, at
            // (70, 68).
            for (var i = 0; i < 200; i++)
                surface.Canvas.DrawImage(tile, (int)(i % 14 * 70 * scale), (int)(i / 14 * 68 * scale), SKSamplingOptions.Default, paint);
        });
    }

    /// <summary>A tree of 5,000 nodes of which 200 move.</summary>
    public static void Tree()
    {
        using var driver = new StageDriver();
        for (var group = 0; group < 50; group++)
        {
            var parent = driver.Stage.Root.Add(new Node());
            for (var i = 0; i < 100; i++)
            {
                var node = parent.Add(new Node { Size = new(10) });
                // Four in each of 50 groups make the 200 that move.
                if (i < 4) node.MoveTo(100, 100, 5).SetLoops(-1, yoyo: true);
            }
        }
        for (var i = 0; i < WarmUp; i++) driver.Stage.Step();
        Report("5000 nodes", 0, 0, "update", driver.Stage.Step);
    }

    static void OneFrame(Stage stage, ITarget target)
    {
        stage.Step();
        target.Draw(stage);
    }

    public static void Report(string scene, int width, int height, string target, Action frame)
    {
        for (var i = 0; i < 20; i++) frame();
        var times = new double[Frames_];
        // The array for the times is made before this reading, so it doesn't count as the frame's
        // garbage. Garbage is this thread's alone, while the processor time below covers all
        // threads of the program and can exceed the time that passed.
        var garbage = GC.GetAllocatedBytesForCurrentThread();
        var processor = Process.GetCurrentProcess().TotalProcessorTime;
        for (var i = 0; i < Frames_; i++)
        {
            var start = Stopwatch.GetTimestamp();
            frame();
            times[i] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        processor = Process.GetCurrentProcess().TotalProcessorTime - processor;
        garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        // Once sorted, index 150 of 300 is the median, and index 297 is the "worst 1%": only two
        // frames come after it.
        Array.Sort(times);
        Console.WriteLine($"{scene,-12} {(width > 0 ? $"{width}x{height}" : ""),-10} {target,-10} "
            + $"{times[Frames_ / 2],9:0.00} {times[Frames_ * 99 / 100],9:0.00} "
            + $"{processor.TotalMilliseconds / Frames_,8:0.00} {garbage / Frames_,10}");
    }

    /// <summary>
    /// The caller owns the image, which outlives the surface it was taken from. The colour is
    /// partly transparent, so each copy has to blend with what lies below.
    /// </summary>
    static SKImage Picture(int width, int height)
    {
        using var surface = SKSurface.Create(new SKImageInfo(Math.Max(1, width), Math.Max(1, height)));
        surface.Canvas.Clear(SKColors.OrangeRed.WithAlpha(200));
        return surface.Snapshot();
    }
}
