namespace Velmora.Game.Frame;

/// <summary>What a won level adds to the activities that collect.</summary>
public enum TaskTarget
{
    None = 0,
    DestroyBalls = 1,
    GenerateCannons = 2,
    FirstPass = 3,
    GenerateBombs = 4,
    LevelPass = 5,
    RemainSteps = 6,
    GetStars = 7,
    FallBalls = 8,
    CollectCandies = 9,
    MatchTiles = 10,
    CollectClover = 11,
    CollectLadybug = 12,
    CollectGold = 13,
}

/// <summary>Counts by target, gathered since they were last handed to the activities.</summary>
public sealed class TaskTargetCollection
{
    readonly Dictionary<TaskTarget, int> targetCollectDic = [];

    public int GetTargetCollectNum(TaskTarget target) => targetCollectDic.GetValueOrDefault(target);

    public void Add(TaskTarget target, int count) => targetCollectDic[target] = GetTargetCollectNum(target) + count;

    public void Remove(TaskTarget target) => targetCollectDic.Remove(target);

    public void Clear() => targetCollectDic.Clear();
}
