namespace Velmora.Game.Data;

public sealed class DecorationModelData
{
    /// <summary>The newest area.</summary>
    public int DecorationAreaID = 1;

    /// <summary>The areas whose completion was rewarded.</summary>
    public Dictionary<int, bool> areaGetRewardDic = [];

    /// <summary>The state of each object; above 0 it is restored.</summary>
    public Dictionary<int, int> decorateIDTypeDic = [];

    /// <summary>When each area's reward was taken, in Unix seconds.</summary>
    public Dictionary<int, long> areaFinishedTimeStampDic = [];

    /// <summary>The area that the player chose to decorate; 0 for the newest.</summary>
    public int DecorationOperatingAreaID;

    public bool NeedToShowDecorationViewAnim;
    public bool areaSequenceIsPermenant;
    public bool exchangeArea_9_11;

    /// <summary>A next area that was announced and not reached yet; -1 once it was.</summary>
    public int tryToOverrideDecorationID;
}

/// <summary>The story map: which area the player restores, and what stands there again.</summary>
public sealed class DecorationModel : BaseModelService<DecorationModel, DecorationModelData>
{
    const int LastArea = Constant.GameConfig.MaxDecorationArea;
    const int LastAreaOfFirstSequence = 8;

    /// <summary>The completion of an area is being celebrated.</summary>
    public bool inAreaCompleteAnim { get; set; }

    /// <summary>An older area that the player only looks at; 0 for none.</summary>
    public int TempDecoratingOperatingAreaID { get; private set; }

    public bool NeedToShowDecorationViewAnim
    {
        get => Data.NeedToShowDecorationViewAnim;
        set => Store(ref Data.NeedToShowDecorationViewAnim, value);
    }

    static DTDecorateItem Objects => GameManager.DataTable.Get<DTDecorateItem>();

    public static string GetAreaNameById(int id) => $"DecorationArea_{id}";

    public string GetNowAreaResourceName() => GetAreaNameById(Math.Max(GetDecorationOperatingAreaID(), 1));

    public int GetAlteredDecorationAreaID(int id) => id;

    public void SetDecorationAreaID(int id)
    {
        id = Math.Min(id, LastArea);
        if (id == Data.DecorationAreaID) return;
        if (id > LastAreaOfFirstSequence) Data.areaSequenceIsPermenant = true;
        Store(ref Data.DecorationAreaID, id);
    }

    /// <summary>The area on screen.</summary>
    public int GetDecorationOperatingAreaID()
    {
        if (TempDecoratingOperatingAreaID > 0) return Math.Min(TempDecoratingOperatingAreaID, Data.DecorationAreaID);
        if (Data.DecorationOperatingAreaID <= 0) Data.DecorationOperatingAreaID = Data.DecorationAreaID;
        return Math.Min(Data.DecorationOperatingAreaID, Data.DecorationAreaID);
    }

    /// <summary>Answers whether that changed anything.</summary>
    public bool SetDecorationOperatingAreaID(int id)
    {
        id = Math.Min(id, LastArea);
        if (!Change(ref Data.DecorationOperatingAreaID, id)) return false;
        GameManager.Event.Fire(this, ChangeDecorationAreaEventArgs.Create(id));
        return true;
    }

    public void SetTempDecoratingOperatingAreaID(int id)
    {
        id = Math.Min(id, LastArea);
        if (id != TempDecoratingOperatingAreaID) LookAt(id);
    }

    public void ClearTempDecoratingOperatingAreaID() => LookAt(0);

    public int GetTryToOverrideDecorationAreaID() => Data.tryToOverrideDecorationID;

    public void SetTryToOverrideDecorationAreaID(int id) => Store(ref Data.tryToOverrideDecorationID, id);

    /// <summary>The newest area and the one after it.</summary>
    public List<string> GetNeedDownloadByMenu()
    {
        var area = Math.Clamp(Data.DecorationAreaID, 1, LastArea);
        return area < LastArea ? [GetAreaNameById(area), GetAreaNameById(area + 1)] : [GetAreaNameById(area)];
    }

    /// <summary>All areas up to the one on screen, or so many further, that don't come with the game.</summary>
    public List<string> GetNeedDownNameList(bool isContainNext, int addIndex)
    {
        var last = Math.Min(GetDecorationOperatingAreaID() + (isContainNext ? addIndex : 0), LastArea);
        List<string> names = [];
        for (var area = Constant.GameConfig.StartNeedDownloadArea; area <= last; area++) names.Add(GetAreaNameById(area));
        return names;
    }

    public int GetHighestFinishedDecorationAreaID() =>
        Data.areaGetRewardDic.Where(area => area.Value && area.Key is >= 1 and <= LastArea).Select(area => area.Key).DefaultIfEmpty().Max();

    public int GetMinCommingSoonAreaID() => LastArea + 1;

    /// <summary>An area's object by its place in the table, from 0.</summary>
    public DecorateItem? GetTargetDecorationItem(int areaId, int position) => Objects.GetDecorateItems(areaId).ElementAtOrDefault(position);

    public DecorateItem? GetTargetDecorationItem(int id) => Objects.GetDecorateItem(id);

    /// <summary>0 for an object in ruins, above 0 for a restored one, -1 for none.</summary>
    public int GetTargetDecorationType(int areaId, int index) =>
        GetTargetDecorationItem(areaId, index) is { } item ? GetTargetDecorationType(item) : -1;

    public int GetTargetDecorationType(DecorateItem item) => GetTargetDecorationType(item.ID);

    public int GetTargetDecorationType(int id) => Data.decorateIDTypeDic.GetValueOrDefault(id);

    public void SetDecorationType(int areaID, int index, int value)
    {
        var item = GetTargetDecorationItem(areaID, index)
            ?? throw new ArgumentOutOfRangeException(nameof(index), $"Area {areaID} has no object {index}.");
        Data.decorateIDTypeDic[item.ID] = value;
        SaveToLocal();
    }

    /// <summary>The object can be restored now.</summary>
    public bool GetTargetDecorationItemIsUnlocked(DecorateItem item) => !IsRestored(item.ID) && item.Require.All(IsRestored);

    public int GetTargetAreaMaxDecorationCount(int areaId) => Objects.GetDecorateItems(areaId).Count;

    public int GetTargetAreaFinishedDecorationCount(int areaId) => Objects.GetDecorateItems(areaId).Count(item => IsRestored(item.ID));

    public int GetOperatingAreaFinishDecortionCount() => GetTargetAreaFinishedDecorationCount(GetDecorationOperatingAreaID());

    /// <summary>Never without objects: the table may be missing.</summary>
    public bool CheckTargetAreaIsComplete(int areaID) =>
        Objects.GetDecorateItems(areaID) is { Count: > 0 } items && items.All(item => GetTargetDecorationType(item) != 0);

    /// <summary>How many objects the player's stars can restore now, the cheapest first.</summary>
    public int GetOperatingAreaCanDecorateObjectNum()
    {
        var stars = ItemModel.Instance.GetItemTotalNum(TotalItemType.Star);
        return Objects.GetDecorateItems(GetDecorationOperatingAreaID())
            .Where(GetTargetDecorationItemIsUnlocked)
            .Select(item => item.Cost)
            .Order()
            .TakeWhile(cost => (stars -= cost) >= 0)
            .Count();
    }

    public bool GetTargetAreaGetReward(int areaId) => Data.areaGetRewardDic.GetValueOrDefault(areaId);

    /// <summary>Marks an area's reward as taken and grants it, in one save. <see cref="CompleteNowArea"/> then shows it.</summary>
    public void SetTargetAreaGetReward(int areaID, bool value)
    {
        if (value && !GetTargetAreaGetReward(areaID)) GrantReward(areaID);
        Data.areaGetRewardDic[areaID] = value;
        Data.areaFinishedTimeStampDic[areaID] = GetRecentTimeStampInSecounds();
        SaveToLocal();
    }

    /// <summary>In Unix seconds; -1 for an area whose reward was not taken.</summary>
    public long GetTargetAreaGetRewardTime(int areaId)
    {
        if (!GetTargetAreaGetReward(areaId)) return -1;
        if (!Data.areaFinishedTimeStampDic.ContainsKey(areaId))
        {
            foreach (var area in Data.areaGetRewardDic.Keys) Data.areaFinishedTimeStampDic.TryAdd(area, GetRecentTimeStampInSecounds());
            SaveToLocal();
        }
        return Data.areaFinishedTimeStampDic[areaId];
    }

    public long GetRecentTimeStampInSecounds() => FirebaseServiceUtil.GetCurrentUnixTimeStampInSeconds();

    /// <summary>Shows the reward of the newest area, which the player rated with so many stars.</summary>
    public void CompleteNowArea(int starNum)
    {
        var area = Data.DecorationAreaID;
        if (!GetTargetAreaGetReward(area)) SetTargetAreaGetReward(area, true);
        if (starNum != 0) GameManager.Firebase.RecordMessageByEvent($"Decoration_Complete_{area}", ("StarNum", starNum));
        GameManager.Firebase.RecordMessageByEvent("Decoration_Reward", ("ChapterNum", area));
        RewardManager.Instance.ShowNeedGetRewards(
            RewardPanelType.DecorationChestRewardPanel,
            autoGetReward: false,
            onGetRewardComplete: () =>
            {
                inAreaCompleteAnim = false;
                GameManager.Process.EndProcess(ProcessType.CheckDecorationAreaCompleteReward);
            });
    }

    public override void PassServiceData(ServiceValues cloud)
    {
        cloud.Int("DecorationModel.DecorationAreaID", Data.DecorationAreaID, value => Data.DecorationAreaID = value);
        cloud.Json("DecorationModel.areaGetRewardDic", Data.areaGetRewardDic, value => Data.areaGetRewardDic = value);
        cloud.Json("DecorationModel.decorateIDTypeDic", Data.decorateIDTypeDic, value => Data.decorateIDTypeDic = value);
        cloud.Int(
            "DecorationModel.DecorationOperatingAreaID", Data.DecorationOperatingAreaID, value => Data.DecorationOperatingAreaID = value);
        cloud.Bool(
            "DecorationModel.NeedToShowDecorationViewAnim",
            Data.NeedToShowDecorationViewAnim,
            value => Data.NeedToShowDecorationViewAnim = value);
        cloud.Bool("DecorationModel.areaSequenceIsPermenant", Data.areaSequenceIsPermenant, value => Data.areaSequenceIsPermenant = value);
        cloud.Bool("DecorationModel.exchangeArea_9_11", Data.exchangeArea_9_11, value => Data.exchangeArea_9_11 = value);
    }

    bool IsRestored(int id) => GetTargetDecorationType(id) > 0;

    static void GrantReward(int areaID)
    {
        var area = GameManager.DataTable.Get<DTDecorateArea>().GetDecorateArea(row => row.ID == areaID);
        foreach (var reward in area?.Reward ?? [])
            RewardManager.Instance.AddNeedGetReward(TotalItemData.FromInt(reward.itemId), reward.number);
    }

    void LookAt(int area)
    {
        TempDecoratingOperatingAreaID = area;
        GameManager.Event.Fire(this, ChangeDecorationAreaEventArgs.Create(GetDecorationOperatingAreaID()));
    }
}
