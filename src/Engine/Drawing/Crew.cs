using System.Diagnostics;
using System.Runtime.ExceptionServices;

namespace Velmora.Engine;

/// <summary>
/// Shares the same few jobs among all cores, again and again. The thread pool wakes its workers one after another, which takes as
/// long as a whole frame's work; these are woken at once. What took longest last time is begun first, so that all end together.
/// </summary>
sealed class Crew(int jobs, Action<int> work) : IDisposable
{
    static readonly int Hands = Math.Min(Environment.ProcessorCount, 8) - 1;

    readonly SemaphoreSlim calls = new(0);
    readonly ManualResetEventSlim done = new();
    readonly int[] order = new int[jobs];
    readonly long[] durations = new long[jobs];
    int taken, unfinished;
    bool isHired;
    Exception? fault;
    volatile bool isDismissed;

    /// <summary>The caller works too, and returns when every job is done. What a job throws is thrown at the caller then.</summary>
    public void DoAll()
    {
        if (!isHired) Hire();
        for (var job = 0; job < order.Length; job++) order[job] = job;
        Array.Sort(durations, order);
        done.Reset();
        unfinished = order.Length;
        Volatile.Write(ref taken, 0);
        if (Hands - calls.CurrentCount is > 0 and var asleep) calls.Release(asleep);
        TakeJobs();
        done.Wait();
        if (Interlocked.Exchange(ref fault, null) is { } thrown) ExceptionDispatchInfo.Throw(thrown);
    }

    public void Dispose()
    {
        isDismissed = true;
        calls.Release(Hands + 1);
    }

    void Hire()
    {
        isHired = true;
        for (var i = 0; i < Hands; i++) new Thread(Serve) { Name = nameof(Crew), IsBackground = true }.Start();
    }

    void Serve()
    {
        for (calls.Wait(); !isDismissed; calls.Wait()) TakeJobs();
    }

    void TakeJobs()
    {
        while (Interlocked.Increment(ref taken) is var turn && turn <= order.Length)
        {
            var (job, start) = (order[^turn], Stopwatch.GetTimestamp());
            try
            {
                work(job);
            }
            catch (Exception exception)
            {
                fault = exception;
            }
            durations[job] = Stopwatch.GetTimestamp() - start;
            if (Interlocked.Decrement(ref unfinished) == 0) done.Set();
        }
    }
}
