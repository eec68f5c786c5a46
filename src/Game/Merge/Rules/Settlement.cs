namespace Velmora.Game.Merge;

/// <summary>What is left on the board and in the storage when a period ends, added up in the order in which it is met.</summary>
public sealed class Settlement
{
    readonly OrderedDictionary<TotalItemData, int> sums = [];

    public Settlement(MergeActivityBase activity)
    {
        Activity = activity;
        var board = SavedSquare.ReadBoard(MergeModel.Instance.SavedPropDistributedMap ?? "", activity.BoardRow, activity.BoardCol);
        foreach (var square in board.Where(square => square.AttachmentId == 0)) AddProp(square.PropId, square.Data);
        foreach (var stored in MergeManager.PlayerData.StoredProps) AddProp(stored.PropId, stored.SavedData);
        activity.Settle(this);
    }

    public MergeActivityBase Activity { get; }

    public List<ItemData> Rewards => [.. sums.Select(sum => new ItemData(sum.Key, sum.Value))];

    /// <summary>A thing says itself what it is worth; one with contents adds them through this.</summary>
    public void AddProp(int propId, PropSavedData? data = null)
    {
        if (Activity.Tables.Props.HasDataRow(propId)) Activity.MakeProp(propId).Settle(this, propId, data ?? new());
    }

    public void Add(IEnumerable<ItemData> rewards)
    {
        foreach (var reward in rewards) sums[reward.type] = sums.GetValueOrDefault(reward.type) + reward.num;
    }
}
