namespace Velmora.Game.LevelFlow;

/// <summary>What belongs to one attempt at a level. Each start makes a new one, so that nothing of it has to be reset.</summary>
public sealed class LevelAttempt
{
    /// <summary>The one that runs, or the last one.</summary>
    public static LevelAttempt Current => Stage.Current.Single<Place>().Attempt;

    /// <summary>A win gives the life back. Endless ones may have ended since the start, or begun.</summary>
    public bool CostLife { get; set; }

    /// <summary>Continues bought in it: the first one is cheaper.</summary>
    public int BoughtContinues { get; set; }

    public int Gold { get; set; }

    /// <summary>The player gives it up from the pause, not over a full rack.</summary>
    public bool IsQuitFromPause { get; set; }

    /// <summary>What a continue adds to the clock, and whether the time was what ran out.</summary>
    public (int AddedSeconds, bool IsTimeOver) Time { get; set; }

    /// <summary>The offer to play on has an advert beside its price.</summary>
    public bool OffersAdvert { get; set; }

    /// <summary>Of the sound of its loss, which an advert cuts short.</summary>
    public int LoseSoundId { get; set; }

    /// <summary>Where the pickaxe streak stood before its loss.</summary>
    public int LostStreak { get; set; } = 1;

    /// <summary>The goals, of the day and of all time, that were open when it began.</summary>
    public (List<int> Daily, List<int> AllTime) OpenObjectives { get; set; } = ([], []);

    public static void Begin(bool costLife) => Stage.Current.Single<Place>().Attempt = new() { CostLife = costLife };

    sealed class Place
    {
        public LevelAttempt Attempt = new();
    }
}
