namespace Velmora.Game.Frame;

/// <summary>
/// Lets the popups and animations that compete for the map take turns: highest priority first, one at a time, each until it is
/// ended by name. While a step that asks for it waits or runs, a mask keeps the player from tapping into the map between two popups.
/// </summary>
public sealed class ProcessComponent : FrameworkComponent
{
    readonly List<Step> steps = [];
    Action? showMask;
    Action? hideMask;
    bool refusedByPause;

    /// <summary>The step started last; none once it has ended or was dropped.</summary>
    public string? CurrentProcessName { get; private set; }

    /// <summary>The last run found nothing left to do.</summary>
    public bool ProcessEnd { get; private set; } = true;

    /// <summary>While set no step starts; the queue goes on by itself afterwards.</summary>
    public bool Pause { get; set; }

    /// <summary>Steps in the queue, whatever became of them.</summary>
    public int Count => steps.Count;

    public void SetProcessCallBack(Action showMask, Action hideMask) => (this.showMask, this.hideMask) = (showMask, hideMask);

    public void Register(ProcessType type, int priority, Action? start, Func<bool>? checkLock = null, Action? finish = null) =>
        Register(type.ToString(), priority, start, checkLock, finish);

    /// <summary>Queues a step behind all of its priority; <see cref="ExecuteProcess"/> lets it run.</summary>
    /// <param name="checkLock">Whether the step wants the mask at this moment.</param>
    public void Register(string name, int priority, Action? start, Func<bool>? checkLock = null, Action? finish = null)
    {
        var place = steps.FindLastIndex(s => s.Priority >= priority) + 1;
        if (place == 0 && steps.Count > 0 && steps[0].Status == ProcessStatus.Playing) place = 1;
        steps.Insert(place, new Step(name, priority, start, checkLock, finish));
    }

    public void RegisterAfter(string existing, ProcessType type, Action? start, Func<bool>? checkLock = null, Action? finish = null) =>
        RegisterAfter(existing, type.ToString(), start, checkLock, finish);

    /// <summary>Queues a step right behind another, or at the very end when that one isn't there.</summary>
    public void RegisterAfter(string existing, string name, Action? start, Func<bool>? checkLock = null, Action? finish = null)
    {
        var place = steps.FindIndex(s => s.Name == existing && s.Status != ProcessStatus.None);
        if (place < 0) steps.Add(new Step(name, 0, start, checkLock, finish));
        else steps.Insert(place + 1, new Step(name, steps[place].Priority, start, checkLock, finish));
    }

    /// <summary>Starts the next step, unless one runs.</summary>
    public void ExecuteProcess()
    {
        while (true)
        {
            if (Pause)
            {
                ProcessEnd &= steps.Count == 0;
                refusedByPause = true;
                return;
            }
            ProcessEnd = steps.Count == 0;
            if (ProcessEnd) return;

            var head = steps[0];
            switch (head.Status)
            {
                case ProcessStatus.Wait:
                    Start(head);
                    return;
                case ProcessStatus.Playing:
                    return;
                case ProcessStatus.End:
                    Remove(head);
                    Finish(head);
                    if (!AnyLocks()) hideMask?.Invoke();
                    break;
                default:
                    Remove(head);
                    hideMask?.Invoke();
                    break;
            }
        }
    }

    public bool EndProcess(ProcessType type) => EndProcess(type.ToString());

    /// <summary>Ends the first step of that name: the running one makes way for the next, a waiting one won't start.</summary>
    public bool EndProcess(string name)
    {
        if (steps.Find(s => s.Name == name) is not { } step) return false;
        hideMask?.Invoke();
        if (step.Status == ProcessStatus.Playing)
        {
            Remove(step);
            Finish(step);
            ExecuteProcess();
        }
        else
        {
            step.Status = ProcessStatus.End;
        }
        return true;
    }

    public bool Unregister(ProcessType type) => Unregister(type.ToString());

    /// <summary>Drops the first step of that name that isn't running.</summary>
    public bool Unregister(string name)
    {
        if (steps.Find(s => s.Name == name && s.Status != ProcessStatus.Playing) is not { } step) return false;
        step.Status = ProcessStatus.None;
        return true;
    }

    /// <summary>Drops every step, the running one too, and answers how many there were.</summary>
    public int UnregisterAll()
    {
        var count = steps.Count;
        foreach (var step in steps) step.Status = ProcessStatus.None;
        steps.Clear();
        CurrentProcessName = null;
        hideMask?.Invoke();
        return count;
    }

    /// <summary>Drops every waiting step that doesn't lock now; answers whether one that locks remains.</summary>
    public bool UnregisterAllUnlock()
    {
        var locks = false;
        foreach (var step in steps)
        {
            if (step.Locks) locks = true;
            else if (step.Status != ProcessStatus.Playing) step.Status = ProcessStatus.None;
        }
        hideMask?.Invoke();
        return locks;
    }

    public bool IsContainProcess(ProcessType type) => steps.Exists(s => s.Name == type.ToString());

    public ProcessInfo GetProcessInfo(string? name) => Info(steps.Find(s => s.Name == name));

    /// <summary>The first step that wants the mask now.</summary>
    public ProcessInfo GetLockProcessInfo() => Info(steps.Find(s => s.Locks));

    /// <summary>Empties the queue without a word to anybody.</summary>
    public void OnReset()
    {
        steps.Clear();
        ProcessEnd = true;
        Pause = refusedByPause = false;
        CurrentProcessName = null;
    }

    public override void Update(float elapseSeconds, float realElapseSeconds)
    {
        if (!refusedByPause || Pause) return;
        refusedByPause = false;
        ExecuteProcess();
    }

    public override void Shutdown() => OnReset();

    void Start(Step step)
    {
        CurrentProcessName = step.Name;
        if (AnyLocks()) showMask?.Invoke();
        step.Status = ProcessStatus.Playing;
        try
        {
            step.Start?.Invoke();
        }
        catch (Exception e)
        {
            Log.Error($"The step {step.Name} failed to start", e);
            if (step.Status == ProcessStatus.Playing) EndProcess(step.Name);
        }
    }

    void Remove(Step step)
    {
        steps.Remove(step);
        CurrentProcessName = null;
    }

    static void Finish(Step step)
    {
        step.Status = ProcessStatus.None;
        EngineUtility.InvokeSafely(step.Finish);
    }

    bool AnyLocks() => steps.Exists(s => s.Locks);

    static ProcessInfo Info(Step? step) => step == null ? default : new ProcessInfo(step.Name, step.Priority, step.Status, step.Locks);

    sealed class Step(string name, int priority, Action? start, Func<bool>? checkLock, Action? finish)
    {
        public string Name => name;
        public int Priority => priority;
        public Action? Start => start;
        public Action? Finish => finish;
        public ProcessStatus Status { get; set; } = ProcessStatus.Wait;
        public bool Locks => checkLock?.Invoke() == true;
    }
}
