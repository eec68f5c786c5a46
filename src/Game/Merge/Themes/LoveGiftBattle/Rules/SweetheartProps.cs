namespace Velmora.Game.Merge;

/// <summary>The last of its route, the bouquet, is thrown at the thief.</summary>
public sealed class FlowerProp : MaxProp
{
    public bool IsBouquet => IsLastOfRoute;

    public override bool WantsTap => IsBouquet && !Battle.IsThiefDefeated;

    ThiefBattle Battle => new(Board.Tables);

    protected internal override void OnClick()
    {
        if (!WantsTap) return;
        var hits = Battle.Throw();
        Board.ReleaseProp(this);
        Board.Tell(new BouquetThrown(Square, hits, Battle.IsGiftOwed));
    }
}

/// <summary>The last of its route gives time with endless lives, but only to a tap: at the end it has flown away.</summary>
public sealed class BalloonProp(int minutes) : CashProp(TotalItemData.InfiniteLifeTime, minutes)
{
    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data) { }
}

/// <summary>The longest route of the square: its steps throw out coins and, the first time, a star. The last is full of things.</summary>
public sealed class ChocolateProp : GeneratorProp
{
    protected internal override void OnGeneratedByMerge()
    {
        base.OnGeneratedByMerge();
        var (level, model) = (PropIds.LevelOf(PropId), MergeModel.Instance);
        var isFirst = level - 1 > model.CurrentMaxMergeStage;
        if (isFirst) model.CurrentMaxMergeStage = level - 1;
        foreach (var extra in Board.Tables.Outputs.GetDataRow(level)?.AdditionalPropIds ?? [])
            if (isFirst || extra != PropIds.FirstStar) Board.ThrowOut(extra, Square);
        if (IsLastOfRoute) GameManager.Firebase.RecordMessageByEvent("Merge_Get_Final_Box");
    }
}

/// <summary>What the thief leaves when a stage is won. Unopened, it counts at the end only if the whole battle was won.</summary>
public sealed class GiftProp : GeneratorProp
{
    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data)
    {
        if (new ThiefBattle(settlement.Activity.Tables).IsWon) base.Settle(settlement, propId, data);
    }

    protected override IEnumerable<int> FullContents(MergeTables tables, int propId) =>
        tables.Get<DRMerchantReward>(DRMerchantReward.Table).GetDataRow(PropIds.LevelOf(propId))?.ChestReward ?? [];
}
