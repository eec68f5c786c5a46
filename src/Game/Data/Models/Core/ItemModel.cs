using System.Text.Json.Serialization;

namespace Velmora.Game.Data;

public sealed class ItemModelData : IJsonOnDeserialized
{
    public Dictionary<TotalItemType, int> ItemDict = new()
    {
        [TotalItemType.Coin] = 1000,
        [TotalItemType.Star] = 2,
        [TotalItemType.Life] = Constant.GameConfig.FullLives,
        [TotalItemType.Prop_AddOneStep] = 3,
        [TotalItemType.MagnifierBoost] = 3,
        [TotalItemType.FireworkBoost] = 3,
    };

    /// <summary>Granted already, and still on the way to the player's eyes.</summary>
    public Dictionary<TotalItemType, int> AdditionalDict = [];

    /// <summary>Items whose names are unknown are skipped.</summary>
    void IJsonOnDeserialized.OnDeserialized()
    {
        ItemDict.Remove(TotalItemType.None);
        AdditionalDict.Remove(TotalItemType.None);
    }
}

/// <summary>What the player owns: a main stock, and a pending one that belongs to them just as well.</summary>
public sealed class ItemModel : BaseModelService<ItemModel, ItemModelData>
{
    public int GetItem(TotalItemType type) => Data.ItemDict.GetValueOrDefault(type);

    public int GetAdditionalItem(TotalItemType type) => Data.AdditionalDict.GetValueOrDefault(type);

    public int GetItemTotalNum(TotalItemType type) => Sum(GetItem(type), GetAdditionalItem(type));

    public bool CheckNum(TotalItemType type) => GetItemTotalNum(type) > 0;

    /// <summary>Takes from the main stock, which may fall below zero while pending items cover it.</summary>
    public bool UseItem(TotalItemType type, int num)
    {
        if (GetItemTotalNum(type) < num) return false;
        AddItem(type, -num, isSave: true);
        return true;
    }

    /// <summary>A change of lives alone is not written here: who changes them decides when.</summary>
    public void AddItem(TotalItemType type, int num, bool isSave)
    {
        if (num == 0) return;
        Data.ItemDict[type] = Sum(GetItem(type), num);
        if (isSave && type != TotalItemType.Life) SaveToLocal();
    }

    public void AddAdditionalItem(TotalItemType type, int num, bool isSave)
    {
        Data.AdditionalDict[type] = Sum(GetAdditionalItem(type), num);
        if (isSave) SaveToLocal();
    }

    /// <summary>Moves all pending items into the main stock.</summary>
    public void SyncAllItemData()
    {
        var pending = Data.AdditionalDict.Where(entry => entry.Value > 0).ToList();
        foreach (var (type, num) in pending)
        {
            Data.AdditionalDict[type] = 0;
            AddItem(type, num, isSave: false);
        }
        if (pending.Count > 0) SaveToLocal();
    }

    public void RecordItemByFirebase() => GameManager.Firebase.RecordMessageByEvent("Player_Item_Remain",
        ("NowLevel", LevelModel.Instance.Data.Level),
        Remaining(TotalItemType.Coin),
        Remaining(TotalItemType.Prop_Absorb),
        Remaining(TotalItemType.Prop_Back),
        Remaining(TotalItemType.Prop_Grab),
        Remaining(TotalItemType.Prop_ChangePos),
        Remaining(TotalItemType.Prop_AddOneStep),
        Remaining(TotalItemType.FireworkBoost));

    /// <summary>The document has no pending stock, so that one is moved into the main stock first.</summary>
    public override void PassServiceData(ServiceValues cloud)
    {
        cloud.Then(SyncAllItemData);
        foreach (var type in cloud.IsCollecting ? [.. Data.ItemDict.Keys] : Enum.GetValues<TotalItemType>())
            cloud.Int("ItemModel." + type, GetItem(type), num => Data.ItemDict[type] = num);
    }

    /// <summary>What is more than a number can hold is lost, instead of turning into a debt.</summary>
    static int Sum(int stock, int change) => (int)Math.Clamp((long)stock + change, int.MinValue, int.MaxValue);

    (string, object) Remaining(TotalItemType type) => (type.ToString(), GetItemTotalNum(type));
}
