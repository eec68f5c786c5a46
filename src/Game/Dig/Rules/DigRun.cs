namespace Velmora.Game.Dig;

/// <summary>What the player does in a run: open a stage, dig, claim a chest. Each deed is one save, before anything moves.</summary>
public static class DigRun
{
    public static RowTable<DRGemData> Gems => RowTables.Current.Get<DRGemData>(DRGemData.Table);

    static DigPlayerData Player => HiddenTempleManager.PlayerData;

    /// <summary>The stage as it was left, or a fresh level of it. Null where the content has none that can be played.</summary>
    public static DigStage? LoadLevel(int stage)
    {
        var (board, taps) = Player.GetSavedStage(stage);
        var level = Playable(HiddenTempleLevelData.LoadLocalLevelData(board, taps), stage)
            ?? LevelsInTurn(stage).Select(id => Playable(ReadLevel(id), stage)).FirstOrDefault(found => found != null);
        if (level != null) return new(level, Gems);
        Log.Warning($"The dig has no level for stage {stage}");
        return null;
    }

    /// <summary>The first level that is read and checked takes far longer than any other. This changes nothing.</summary>
    public static void Rehearse()
    {
        var ids = RowTables.Current.Get<DRLevelData>(DRLevelData.Table).GetDataRow(1)?.LevelsId ?? [];
        if (ReadLevel(ids.FirstOrDefault()) is { } level) DigStage.FindFault(level, stage: 1, Gems);
    }

    /// <summary>Spends a pickaxe on a square. Null: there is none, or nothing to dig.</summary>
    public static Blow? Dig(DigStage stage, DigSquare square)
    {
        if (!stage.CanDig(square) || !Player.SubtractPickaxeNum(1)) return null;
        var blow = stage.Dig(square);
        Save(stage);
        if (stage.IsComplete) Complete(stage);
        PickaxeNumChangeEventArgs.Fire();
        return blow;
    }

    public static void Save(DigStage stage)
    {
        var level = stage.SaveLevelData();
        Player.SetSavedStage(stage.Number, level.SaveLocalLevelData(), level.SaveLocalDoubleBlockData());
    }

    public static void Complete(DigStage stage)
    {
        Player.CurrentStage = stage.Number + 1;
        if (!Player.HasStageLeft) GameManager.Firebase.RecordMessageByEvent("LostTemple_Complete");
        GameManager.Firebase.RecordMessageByEvent("LostTemple_Stage", ("Stage", stage.Number), ("Use", stage.Squares.Count(stage.IsDug)));
    }

    /// <summary>Empty where the table lacks the chest.</summary>
    public static List<ItemData> ContentsOf(int chest)
    {
        if (RowTables.Current.Get<DRChestData>(DRChestData.Table).GetDataRow(chest) is not { } row) return [];
        if (!row.RewardsId.All(TotalItemData.Exists)) return [];
        return [.. row.RewardsId.Zip(row.RewardsNum, (id, count) => new ItemData(TotalItemData.FromInt(id), count))];
    }

    public static bool CanClaim(int chest) => chest < Player.CurrentStage && !Player.GetChestIsClaimed(chest);

    /// <summary>Answers what the player has been given.</summary>
    public static List<ItemData> Claim(int chest)
    {
        var items = CanClaim(chest) ? ContentsOf(chest) : [];
        if (items.Count > 0) Player.SetChestIsClaimed(chest, true);
        foreach (var item in items) RewardManager.Instance.SaveRewardData(item.type, item.num, isSyncData: true);
        GameManager.Event.Fire(null, LifeNumChangeEventArgs.Create(0, null));
        ChestClaimEventArgs.Fire();
        return items;
    }

    /// <summary>Their contents wait in the queue of rewards.</summary>
    public static void OpenLeftChests()
    {
        foreach (var chest in Enumerable.Range(1, TemplePlan.LastStage).Where(CanClaim))
        {
            Player.SetChestIsClaimed(chest, true);
            RewardManager.Instance.AddNeedGetReward(ContentsOf(chest));
        }
    }

    /// <summary>By chance; but the very first board is the one that the guide knows.</summary>
    static int[] LevelsInTurn(int stage)
    {
        int[] ids = [.. RowTables.Current.Get<DRLevelData>(DRLevelData.Table).GetDataRow(stage)?.LevelsId ?? []];
        if (stage > 1 || !Player.IsFirstRun) Stage.Current.Random.Shuffle(ids);
        return ids;
    }

    static HiddenTempleLevelData? ReadLevel(int id) =>
        Stage.Current.Assets.ReadText(HiddenTempleLevelData.FileOf(id)) is { } text ? HiddenTempleLevelData.ReadLevelData(id, text) : null;

    static HiddenTempleLevelData? Playable(HiddenTempleLevelData? level, int stage) =>
        level != null && DigStage.FindFault(level, stage, Gems) == null ? level : null;
}
