namespace Velmora.Game.Frame;

public enum ProcessStatus
{
    /// <summary>Dropped: removed without a word when its turn comes.</summary>
    None = 0,
    Wait = 1,
    Playing = 2,

    /// <summary>Ended before its turn: removed without starting, but it still finishes.</summary>
    End = 3,
}

/// <summary>What a step is at this moment. The default value stands for a step that isn't queued.</summary>
public readonly record struct ProcessInfo(string ProcessName, int Priority, ProcessStatus ProcessStatus, bool IsLock)
{
    public bool IsValid => ProcessName != null;
}
