namespace Velmora.Game.Merge;

/// <param name="Drops">How many things fall out of his sack at this hit.</param>
public sealed record ThiefHit(int Damage, bool IsCritical, int Drops);

/// <param name="IsLast">These hits win the stage.</param>
public sealed record BouquetThrown(Square From, ThiefHit[] Hits, bool IsLast) : BoardNews;

/// <summary>
/// The thief's seven stages without a picture. A bouquet is saved together with all it has earned: its drops and the stage's gift
/// are owed from then on, until the screen asks for them at the right moment, or the board next opens.
/// </summary>
public sealed class ThiefBattle(MergeTables tables)
{
    public const int Stages = 7, HitsInBouquet = 3;

    const int FirstGift = 90101;
    const string StageKey = "MergeLoveGiftRewardStage", DamageKey = "CurLoveGiftRewardProgress";
    const string OwedKey = "MergeLoveGiftOwedProps", PeriodKey = "MergeLoveGiftPeriod";

    /// <summary>From 1; above the last one the battle is won.</summary>
    public static int CurStage => Math.Max(1, Settings.GetInt(StageKey));

    /// <summary>Dealt in this stage.</summary>
    public static int Damage => Settings.GetInt(DamageKey);

    /// <summary>Null once every stage is won.</summary>
    public DRMerchantInventory? Health => tables.Get<DRMerchantInventory>(DRMerchantInventory.Table).GetDataRow(CurStage);

    /// <summary>The stage is won, and its gift hasn't reached the player yet.</summary>
    public bool IsGiftOwed => Damage >= Health?.TotalUnitValue;

    public bool IsThiefDefeated => Health == null || IsGiftOwed;

    /// <summary>Perhaps the last gift is still on its way.</summary>
    public bool IsWon => CurStage > Stages || CurStage == Stages && IsGiftOwed;

    static SettingsStore Settings => Stage.Current.Settings;

    static int[] OwedDrops
    {
        get => [.. Settings.GetString(OwedKey).Split('+').Select(piece => int.TryParse(piece, out var id) ? id : 0).Where(id => id > 0)];
        set => Settings.SetString(OwedKey, string.Join('+', value));
    }

    public static int GiftOf(int stage) => FirstGift + stage - 1;

    /// <summary>A won battle keeps its own period from starting again, but not the next of its theme.</summary>
    public static bool IsWonIn(int period) => CurStage > Stages && Settings.GetInt(PeriodKey) == period;

    public static void Begin(int period)
    {
        MergePlayerData.SetInt(PeriodKey, period);
        OwedDrops = [];
        BeginStage(1);
    }

    public static void BeginStage(int stage)
    {
        MergePlayerData.SetInt(StageKey, stage);
        MergePlayerData.SetInt(DamageKey, 0);
    }

    /// <summary>Rolls the hits of one bouquet, of which at most one is critical and counts twice.</summary>
    public ThiefHit[] Throw()
    {
        var (health, random, hits) = (Health!, Stage.Current.Random, new List<ThiefHit>());
        var unitReward = tables.Get<DRMerchantReward>(DRMerchantReward.Table).GetDataRow(CurStage)?.UnitReward ?? [];
        while (hits.Count < HitsInBouquet)
        {
            var isCritical = !hits.Any(hit => hit.IsCritical) && random.Float(0, 100) < health.CriticalHitProbability;
            var damage = random.Next(health.ReduceRange[0], health.ReduceRange[1]) * (isCritical ? 2 : 1);
            var units = health.UnitsPassedBy(Damage + damage) - health.UnitsPassedBy(Damage);
            OwedDrops = [.. OwedDrops, .. Enumerable.Repeat(unitReward, units).SelectMany(things => things)];
            MergePlayerData.SetInt(DamageKey, Damage + damage);
            hits.Add(new(damage, isCritical, units * unitReward.Length));
        }
        return [.. hits];
    }

    /// <summary>The oldest thing that is owed falls onto the board. False: there is none.</summary>
    public static bool DeliverDrop(MergeComponent board)
    {
        if (OwedDrops is not [var first, .. var rest]) return false;
        OwedDrops = rest;
        GameManager.Task.AddSaveDataTask();
        board.Do(() => Hand(board, first, Arrival.Dropped));
        return true;
    }

    /// <summary>All that is owed; with the gift the next stage begins.</summary>
    public void DeliverAll(MergeComponent board) => board.Do(() =>
    {
        while (DeliverDrop(board)) { }
        if (!IsGiftOwed) return;
        var won = CurStage;
        BeginStage(won + 1);
        if (Health == null) ReleaseAllFlowerProp(board);
        Hand(board, GiftOf(won), Arrival.Presented);
        GameManager.Firebase.RecordMessageByEvent("Merge_Task_Unlock", ("stage", won - 1));
        GameManager.Firebase.RecordMessageByEvent("Merge_Stage_Task_Complete", ("stage", won - 1));
    });

    static void Hand(MergeComponent board, int propId, Arrival arrival)
    {
        if (board.Grid.FirstEmptySquare is { } square)
        {
            board.GenerateProp(propId, square, arrival);
            return;
        }
        MergeManager.PlayerData.AddStorePropId(propId);
        board.Tell(new PropStored(board.Grid.GetSquare(0, board.Grid.Cols / 2)!));
    }

    /// <summary>Nobody is left to throw them at.</summary>
    static void ReleaseAllFlowerProp(MergeComponent board)
    {
        foreach (var flower in board.Grid.Props.Where(prop => prop is FlowerProp { IsAvailable: true }).ToList()) board.ReleaseProp(flower);
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(MergeManager.PlayerData.MergeEnergyBoxNum);
        GameManager.Event.Fire(null, RefreshMergeEnergyBoxEventArgs.Create());
    }
}
