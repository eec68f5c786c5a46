namespace Velmora.Platform;

/// <summary>A position in the duels of one week and stage. Each odd one is paired with the next.</summary>
/// <param name="Counter">The path of the document that hands out the positions.</param>
sealed record DuelSeat(string Counter, long Position)
{
    public const string CounterField = "PlayerTotalNum";

    public bool IsSecond => Position % 2 == 0;
    public string Path => $"{Counter}/Group/{Position}";

    /// <summary>Where the people note who will take the seat, and when.</summary>
    public string PlanPath => $"Simulated/{Path}";

    public DuelSeat Before => this with { Position = Position - 1 };
    public DuelSeat After => this with { Position = Position + 1 };

    public static bool IsCounter(string path) => path.Split('/') is ["PkGame" or "PkGameLessThan100", _];

    /// <summary>Null for a path that is no duellist's.</summary>
    public static DuelSeat? At(string path) =>
        path.Split("/Group/") is [var counter, var last] && IsCounter(counter) && int.TryParse(last, out var position) && position > 0
            ? new(counter, position)
            : null;
}
