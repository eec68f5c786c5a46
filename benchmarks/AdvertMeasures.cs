/*
 * Drives one stage through a fixed sequence and prints what its frames cost: the map, the map at
 * level 11 with adverts filled in, a bare loop of updates, then three openings of the advert
 * panel. The parts share that stage and the state behind GameManager, so each starts from what the
 * one before has left. The local Frame is the unit of work, given to Measure.Report for medians
 * and to Milliseconds for single slow frames.
 */
using System.Diagnostics;
using Velmora.Game.Ads;
using Velmora.Platform;

namespace Velmora.Benchmarks;

/// <summary>What adverts cost while they wait, while a banner hangs, and while one opens and plays. Alone: "-- adverts".</summary>
static class AdvertMeasures
{
    const int Width = 540, Height = 960, OpeningFrames = 60, IdleUpdates = 100_000;

    public static void All()
    {
        using var driver = new StageDriver();
        using var target = new ProcessorTarget(Width, Height);
        var stage = driver.Stage;
        stage.Resize(Width, Height);
        GameManager.StartGame();
        driver.Advance(15);
        Measure.Report("idle map", Width, Height, target.Name, Frame);
        GameManager.PlayerData.NowLevel = 11;
        driver.FillAdverts(Enum.GetValues<AdvertKind>());
        driver.Advance(11);
        Measure.Report("with banner", Width, Height, target.Name, Frame);
        IdleUnits();

        // Rewarded comes first and last, so its second line shows an opening after the panel has
        // been shown before.
        foreach (var kind in (AdvertKind[])[AdvertKind.Rewarded, AdvertKind.NativeRewarded, AdvertKind.Rewarded])
        {
            var slowest = Milliseconds(() => GameManager.UI.ShowUIForm(nameof(AdsCanvasPanel)));
            slowest = Math.Max(slowest, Enumerable.Range(0, OpeningFrames / 2).Max(_ => Milliseconds(Frame)));
            // Play and the frame after it are added up, because the player would wait for both at
            // once.
            slowest = Math.Max(slowest, Milliseconds(() => AdvertTheatre.Instance.Play(kind, () => { })) + Milliseconds(Frame));
            slowest = Math.Max(slowest, Enumerable.Range(0, OpeningFrames).Max(_ => Milliseconds(Frame)));
            Console.WriteLine($"{kind} opens: slowest frame {slowest:0.0} ms");
            Measure.Report("advert", Width, Height, target.Name, Frame);
            driver.Advance(4);
            GameManager.UI.HideUIForm(nameof(AdsCanvasPanel));
            driver.Advance(1);
        }

        void Frame()
        {
            stage.Step();
            // A frame that changes nothing costs its step only, and still counts in the report.
            if (stage.NeedsDraw) target.Draw(stage);
        }
    }

    static void IdleUnits()
    {
        var ads = GameManager.Ads;
        long garbage = 0;
        var time = Milliseconds(() =>
        {
            // Read inside the action, so that the closure made for it isn't counted.
            garbage = GC.GetAllocatedBytesForCurrentThread();
            for (var i = 0; i < IdleUpdates; i++) ads.Update(Clock.FrameSeconds, Clock.FrameSeconds);
            garbage = GC.GetAllocatedBytesForCurrentThread() - garbage;
        });
        Console.WriteLine($"five idle units: {time / IdleUpdates:0.0000} ms and {garbage / IdleUpdates} B a frame");
    }

    static double Milliseconds(Action action)
    {
        var start = Stopwatch.GetTimestamp();
        action();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }
}
