namespace Velmora.Game.Data;

partial class PlayerDataComponent
{
    public int CoinNum => GetItemNum(TotalItemData.Coin);

    public int StarNum => GetItemNum(TotalItemData.Star);

    public int LifeNum => GetItemNum(TotalItemData.Life);

    /// <summary>All that the player has of an item, pending ones included.</summary>
    public int GetItemNum(TotalItemData item) => ItemModel.Instance.GetItemTotalNum(item.TotalItemType);

    /// <summary>Without the pending ones: what the bars show while icons are still flying in.</summary>
    public int GetCurItemNum(TotalItemData item) => ItemModel.Instance.GetItem(item.TotalItemType);

    public bool CheckNum(TotalItemData item) => ItemModel.Instance.CheckNum(item.TotalItemType);

    /// <summary>Timed items count in minutes.</summary>
    public void AddItemNum(TotalItemData item, int num)
    {
        if (AddTime(item.TotalItemType, num)) return;
        ItemModel.Instance.AddItem(item.TotalItemType, num, isSave: true);
        SaveLives(item.TotalItemType);
    }

    /// <summary>Grants an item that the player has yet to see arrive.</summary>
    public void AddAdditionalItem(TotalItemData item, int num)
    {
        if (AddTime(item.TotalItemType, num)) return;
        ItemModel.Instance.AddAdditionalItem(item.TotalItemType, num, isSave: true);
    }

    public void SyncAllItemData() => ItemModel.Instance.SyncAllItemData();

    /// <summary>Spends items; with too few of them nothing happens, and the answer is false.</summary>
    public bool UseItem(TotalItemData item, int num, bool isPlayCoinAudio = false)
    {
        if (item.TotalItemType == TotalItemType.Life) StartRecoveryOnSpending(num);
        if (!ItemModel.Instance.UseItem(item.TotalItemType, num)) return false;
        SaveLives(item.TotalItemType);

        switch (item.TotalItemType)
        {
            case TotalItemType.Coin:
                if (num > 0 && isPlayCoinAudio) GameManager.Sound.PlayAudio(nameof(SoundType.SFX_SpendCoin));
                GameManager.Event.Fire(this, CoinNumChangeEventArgs.Create(-num, null));
                Stage.Current.Settings.SetInt("LevelUseCoin", 1);
                break;
            case TotalItemType.Star:
                GameManager.Event.Fire(this, StarNumRefreshEventArgs.Create());
                break;
            default:
                GameManager.Event.Fire(this, CommonEventArgs.Create(CommonEventType.None));
                break;
        }
        return true;
    }

    public void RecordPlayerItemDataByLevel() => ItemModel.Instance.RecordItemByFirebase();

    /// <summary>The item model does not write lives by itself, and a game that ends must not take them along.</summary>
    static void SaveLives(TotalItemType type)
    {
        if (type == TotalItemType.Life) ItemModel.Instance.SaveToLocal();
    }
}
