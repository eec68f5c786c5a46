using System.Diagnostics.CodeAnalysis;

namespace Velmora.Game.Data;

/// <summary>The names stand in the paths of documents, in terms and in reports.</summary>
public enum PersonRankLevel { Bronze, Silver, Gold, Supreme }

public enum PersonRankState
{
    /// <summary>A term runs, and the player has no place in it yet.</summary>
    None,
    Playing,

    /// <summary>The term is over; its rewards wait.</summary>
    Finished,

    /// <summary>Only older saved games have it; it counts as finished.</summary>
    SendingReward,

    /// <summary>Settled: the next look at the clock opens a new term.</summary>
    End,
}

/// <summary>The player's term in the league.</summary>
public sealed class PersonRankRecordedData
{
    /// <summary>The player's place; empty without one.</summary>
    public string SerialNum = "";

    public PersonRankLevel RankLevel;
    public PersonRankState TaskState;
    public DateTime StartTime, EndTime;
    public int Score, LastScore, LevelPass;

    /// <summary>The trophies of the last level.</summary>
    public int ScoreInGame;

    public int ContinuousWinTime, LastContinuousWinTime;

    /// <summary>The group as it was last read.</summary>
    public List<PersonRankData> RankDatas = [];

    /// <summary>The ranks that the map's button and the list showed last.</summary>
    public int LastRank, LastUpRank;

    public bool HasShownWelcome, NeedToFlyMedal;

    /// <summary>Ready for another term in the same league.</summary>
    public void ResetData()
    {
        ScoreInGame = LastScore = Score = LevelPass = ContinuousWinTime = LastContinuousWinTime = LastRank = LastUpRank = 0;
        HasShownWelcome = NeedToFlyMedal = false;
        (RankDatas, SerialNum) = ([], "");
    }
}

/// <summary>One member of a group.</summary>
public sealed record PersonRankData(string Name, int Score, string SerialNum, int HeadId, bool IsNoShowInGroup = false)
{
    /// <summary>From a field of the group's document. False for one that makes no sense.</summary>
    public static bool TryRead(object field, [NotNullWhen(true)] out PersonRankData? member)
    {
        member = field is IReadOnlyDictionary<string, object> entry
            && entry.TryRead("Name", "", out var name)
            && entry.TryRead("Score", 0L, out var score)
            && entry.TryRead("SerialNum", "", out var place)
            && entry.TryRead("HeadId", 0L, out var head)
                ? new(Strangers.Name(name), (int)score, place, Strangers.Portrait(head), IsTrue(entry.GetValueOrDefault("IsNoShowInGroup")))
                : null;
        return member != null;
    }

    public Dictionary<string, object> Write() => new()
    {
        ["HeadId"] = (long)HeadId, ["Name"] = Name, ["Score"] = (long)Score, ["SerialNum"] = SerialNum,
        ["IsNoShowInGroup"] = IsNoShowInGroup,
    };

    static bool IsTrue(object? value) => value is true or (long and not 0L) or "true" or "True";
}
