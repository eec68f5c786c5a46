using Velmora.Game.LevelFlow;

namespace Velmora.Game.Merge;

/// <summary>
/// A period of the merge game in its theme. As it is, it plays on five by five squares towards a final chest;
/// a theme gives its look and its pictures, and overrides what it does otherwise.
/// </summary>
public abstract class MergeActivityBase(MergeLook look)
{
    const int FirstTryBoxes = 3, LaterTryBoxes = 1;

    DRMergeSchedule period = new();
    MergeTables? tables;

    public MergeLook Look => look;

    public MergeTheme Theme => look.Theme;

    public MergeTables Tables => tables ??= new(RowTables.Current, Theme);

    public MergeOffers Offers => new(this);

    public int PeriodId => period.Id;

    public DateTime StartTime => period.StartTime;

    public DateTime EndTime => period.EndTime;

    public int MaxPropId => period.MaxPropId;

    public int TileId => period.TileId;

    public int TileRewardId => period.TileRewardId;

    public bool HasStarted => MergeManager.PlayerData.SavedPeriod == PeriodId;

    public bool IsOver => EndTime.HasPassed() || IsFarAhead;

    /// <summary>It was begun under a clock that has been set back since: the periods of today would have to wait for it.</summary>
    bool IsFarAhead => StartTime != StartTime.AtMost(Dates.Soon);

    /// <summary>The first chest is the one with the tile skin: who owns that begins with the second.</summary>
    public List<ItemData> NextFinalChest
    {
        get
        {
            var skipped = TileId != 0 && GameManager.PlayerData.IsOwnTileID(TileId) ? 1 : 0;
            return Tables.FinalChest(Math.Max(MergeModel.Instance.GetFinalRewardTime, skipped) + 1)?.Rewards ?? [];
        }
    }

    /// <summary>The player's level hasn't been lost yet.</summary>
    public static bool IsFirstTry => LevelExit.LossesOf(GameManager.PlayerData.NowLevel) == 0;

    public int BoxesOfCurrentLevel =>
        GetLevelWinCanGetTargetNum(IsFirstTry ? 0 : 1, DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(0)));

    public virtual int BoardRow => 5;

    public virtual int BoardCol => 5;

    /// <summary>Where the very first box throws its thing: beside its twin.</summary>
    public virtual (int Row, int Col) TapBoxGuideSquare => (3, 2);

    /// <summary>There is nothing left to win: it may end before its time.</summary>
    public virtual bool IsComplete => false;

    /// <summary>False: the level's hardness decides what a win pays.</summary>
    public virtual bool IsAffectedByFirstTry => true;

    /// <summary>The popup that announces the period, without the theme's suffix.</summary>
    public virtual string StartForm => nameof(MergeStartMenu);

    /// <summary>The popup that tells of the end.</summary>
    public virtual string EndFormName => look.NameOf(nameof(MergeEndMenu));

    /// <summary>The popup that lists the board's worth, without the theme's suffix.</summary>
    protected virtual string RewardForm => nameof(MergeEndMenu);

    /// <summary>By level from 1: what a tap gives, and the period's end too.</summary>
    protected virtual int[] CoinValues => [1, 2, 5, 15, 50];

    protected virtual int[] StarValues => [1, 2, 4, 10];

    public void Initialize(DRMergeSchedule scheduleData) => period = scheduleData;

    /// <summary>Before it unlocks as a preview, afterwards only once it has started.</summary>
    public bool CheckEntranceCanShow() => HasStarted ? !IsOver : !MergeManager.Instance.IsUnlocked && period.Covers(Dates.Now);

    public bool CheckActivityCanStart() => GameManager.Network.IsOnline && !HasStarted && period.Covers(Dates.Now) && !IsComplete;

    public bool CheckActivityCanEnd() => GameManager.Network.IsOnline && HasStarted && (IsOver || IsComplete);

    public bool CheckLevelWinCanGetTarget() => HasStarted && !IsComplete && (GameManager.Network.IsOnline || !IsOver);

    public virtual int GetLevelWinCanGetTargetNum(int levelFailTime, int hardIndex) => levelFailTime == 0 ? FirstTryBoxes : LaterTryBoxes;

    /// <summary>A theme clears its own progress here.</summary>
    public virtual void OnStartActivity() { }

    /// <summary>Adds what the theme still owes at the end, beside the things on its board.</summary>
    public virtual void Settle(Settlement settlement) { }

    /// <summary>The kind of thing that a number stands for.</summary>
    public virtual PropLogic MakeProp(int propId) => PropIds.FamilyOf(propId) switch
    {
        PropIds.MainFamily => new DefaultProp(),
        PropIds.CoinFamily => new CoinProp(CoinValues.ElementAtOrDefault(PropIds.LevelOf(propId) - 1)),
        PropIds.ChestFamily => new ChestProp(Tables.Chests.GetDataRow(propId)?.Rewards ?? []),
        PropIds.StarFamily => new StarProp(StarValues.ElementAtOrDefault(PropIds.LevelOf(propId) - 1)),
        _ => new MaxProp(),
    };

    public virtual PropAttachmentLogic? GetPropAttachmentLogic(string kind) => kind switch
    {
        "Bubble" => new BubbleLogic(),
        "Web" => new WebLogic(),
        "Packingbox" => new PackingboxLogic(),
        _ => null,
    };

    /// <summary>Coins, stars or lives were taken off the board.</summary>
    public virtual void RecordCashed(TotalItemData item, int amount)
    {
        if (item == TotalItemData.Coin) GameManager.Firebase.RecordMessageByEvent("Merge_Claim_Coin", ("num", amount));
    }

    /// <summary>An offer's button was pressed, whatever comes of it.</summary>
    public virtual void RecordOfferPressed(DRMergeOffer offer) { }

    /// <summary>Lists what the period's end has paid.</summary>
    public void ShowRewards(List<ItemData> rewards)
    {
        if (rewards.Count == 0) MergeSteps.FinishEnd();
        else MergeSteps.ShowInEnd(look.NameOf(RewardForm), rewards);
    }

    /// <summary>Registers every picture that <see cref="MergeLook"/> and the theme's tables name.</summary>
    public abstract void AddPictures();

    /// <summary>A theme adds forms of its own, or puts them under the names of these.</summary>
    public virtual void AddForms(FormCatalog forms)
    {
        forms.Add(look.BoardName, () => new MergeMainMenu(look));
        Add(() => new MergeStartMenu(look));
        Add(() => new MergeHowToPlayMenu(look));
        Add(() => new MergeOfferMenu(look));
        Add(() => new MergeGetBoxMenu(look));
        Add(() => new MergeConfirmMenu(look));
        Add(() => new MergeEndMenu(look));
        Add(() => new MergeReservedRewardMenu(look));
        Add(() => new MergeLastChanceMenu(look));
        Add(() => new MergeGiveUpMenu(look));

        void Add<T>(Func<T> make) where T : UIForm => forms.Add(look.NameOf(typeof(T).Name), make);
    }
}
