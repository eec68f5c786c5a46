using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

public enum PkGameStatus { None, Playing, Over }

public enum PkGameOverStatus { Win, Lose, Deuce }

/// <summary>One side of a duel.</summary>
public sealed record PkGamePlayerData(string PlayerName, int PlayerHeadPortrait, int ItemNum)
{
    /// <summary>The rival before one is found.</summary>
    public static PkGamePlayerData Nobody => new("???", 0, 0);

    /// <summary>Null where there is no document, or one that makes no sense.</summary>
    public static PkGamePlayerData? Read(IReadOnlyDictionary<string, object>? values) =>
        values != null
        && values.TryRead("PlayerName", "", out var name)
        && values.TryRead("PlayerHeadPortrait", 0L, out var head)
        && values.TryRead("ItemNum", 0L, out var flags)
            ? new(Strangers.Name(name), Strangers.Portrait(head), Math.Max((int)flags, 0))
            : null;

    public Dictionary<string, object> GetDict() => new()
    {
        ["PlayerName"] = PlayerName, ["PlayerHeadPortrait"] = (long)PlayerHeadPortrait, ["ItemNum"] = (long)ItemNum,
    };
}

/// <summary>The duel that runs, and the ladder of stages that lasts for a weekend.</summary>
public sealed class PkGameModelData
{
    public const int LastStage = 4;

    /// <summary>A duel has begun and isn't settled.</summary>
    public bool IsActivityOpen;

    /// <summary>The stage whose fee was paid, from the payment to the settling; else 0.</summary>
    public int PaidRankNum;

    /// <summary>The stage of the next duel, and the one that the ladder showed last.</summary>
    public int CurRankNum = 1, LastRankNum = 1;

    /// <summary>In universal time.</summary>
    public DateTime EndDateTime;

    /// <summary>The end of the weekend in which the last duel began.</summary>
    public DateTime LastOpenDateTime;

    /// <summary>The root, the week and the position under which the player's document lies.</summary>
    public string GroupPath = "PkGame";

    public int RecordVersionNew, PlayerPosNum;

    /// <summary>The number of the next duel.</summary>
    public int EnterPkGameCount = 1;

    public int SelfItemNum, CurLevelFailCount;

    [JsonObjectCreationHandling(JsonObjectCreationHandling.Replace)]
    public PkGamePlayerData TargetPlayerPkData = PkGamePlayerData.Nobody;

    /// <summary>What the score bar showed last.</summary>
    public int SelfOldSorce, TargetOldSorce;

    /// <summary>The rival's last taunt, and how often each was heard.</summary>
    public int LastTextNum;

    public Dictionary<int, int> RecordGameOverTextDict = [];
    public bool IsHaveAutoOpenPanel, IfOpenFirstGuide, IfOpenUpgradesGuide;

    public PkGameOverStatus GameOverStatus() => (SelfItemNum - TargetPlayerPkData.ItemNum) switch
    {
        > 0 => PkGameOverStatus.Win,
        < 0 => PkGameOverStatus.Lose,
        _ => PkGameOverStatus.Deuce,
    };

    /// <summary>Moves the ladder by the result, and forgets the duel.</summary>
    public void Balance()
    {
        if (IfOpenFirstGuide)
        {
            CurRankNum = GameOverStatus() switch
            {
                PkGameOverStatus.Win => Math.Min(LastRankNum + 1, LastStage),
                PkGameOverStatus.Lose => 1,
                _ => LastRankNum,
            };
        }
        EnterPkGameCount++;
        IsActivityOpen = IsHaveAutoOpenPanel = false;
        PaidRankNum = PlayerPosNum = RecordVersionNew = SelfItemNum = CurLevelFailCount = SelfOldSorce = TargetOldSorce = LastTextNum = 0;
        (EndDateTime, TargetPlayerPkData, GroupPath) = (default, PkGamePlayerData.Nobody, "PkGame");
        RecordGameOverTextDict.Clear();
    }
}
