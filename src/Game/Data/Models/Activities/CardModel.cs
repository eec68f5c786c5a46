namespace Velmora.Game.Data;

public sealed class CardData
{
    /// <summary>Below 1 until a season is known.</summary>
    public int CardActivityID;

    public DateTime CardPreviewStartTime;
    public DateTime CardEndTime;
    public bool IsShowedPreviewPanel;
    public bool IsShowedStartPanel;
    public bool IsShowedCountdownPanel;
    public bool IsShowedEndPanel;
    public bool IsShowedGuide;

    /// <summary>Spare stars from cards that the player had already.</summary>
    public int CardExtraStarNum;

    /// <summary>When a pack was last bought with coins.</summary>
    public DateTime CoinToPackTime;

    public Dictionary<int, HashSet<int>> CardNewDict = [];
    public Dictionary<int, HashSet<int>> CardCollectDict = [];
    public HashSet<int> CardCompletedSets = [];
    public bool IsCompletedActivity;
}

/// <summary>The card collection of one season.</summary>
public sealed class CardModel : BaseModelService<CardModel, CardData>
{
    Dictionary<int, CardSet>? cardSetDict;
    Dictionary<int, List<CardInfo>>? starCardDict;

    /// <summary>Every season has as many.</summary>
    public int TotalCardNum => 135;

    public int CardActivityID
    {
        get
        {
            if (Data.CardActivityID < 1)
            {
                Data.CardActivityID = Schedule.GetNowActiveActivityID();
                if (Data.CardActivityID > 0) SaveToLocal();
            }
            return Data.CardActivityID;
        }
    }

    public bool IsHaveCardAsset => AssetUtils.IsHaveAsset($"CardSetMainMenu{CardActivityID}");

    /// <summary>From the player's look at the start panel to the end panel or the season's end.</summary>
    public bool IsInCardActivity =>
        GameManager.PlayerData.NowLevel >= Constant.GameConfig.UnlockCardSetLevel
        && Data is { IsShowedStartPanel: true, IsShowedEndPanel: false }
        && Dates.Now < CardEndTime
        && IsHaveCardAsset;

    public DateTime CardEndTime
    {
        get
        {
            var end = Scheduled(ref Data.CardEndTime, () => Schedule.GetActivityEndTimeByID(CardActivityID));
            Change(ref Data.CardEndTime, Schedule.CardSchedules.PlausibleEnd(end));
            return Data.CardEndTime;
        }
    }

    public DateTime CardPreviewStartTime => Scheduled(ref Data.CardPreviewStartTime, () => Schedule.GetNextActivityStartTime());

    public bool ShowedPreviewPanel { get => Data.IsShowedPreviewPanel; set => Change(ref Data.IsShowedPreviewPanel, value); }

    public bool ShowedStartPanel { get => Data.IsShowedStartPanel; set => Change(ref Data.IsShowedStartPanel, value); }

    public bool ShowedCountdownPanel { get => Data.IsShowedCountdownPanel; set => Change(ref Data.IsShowedCountdownPanel, value); }

    public bool ShowedEndPanel { get => Data.IsShowedEndPanel; set => Change(ref Data.IsShowedEndPanel, value); }

    public bool ShowedGuide { get => Data.IsShowedGuide; set => Change(ref Data.IsShowedGuide, value); }

    public int ExtraStarNum { get => Data.CardExtraStarNum; set => Change(ref Data.CardExtraStarNum, value); }

    public bool CompletedAll { get => Data.IsCompletedActivity; set => Change(ref Data.IsCompletedActivity, value); }

    public DateTime CoinToPackTime { set => Change(ref Data.CoinToPackTime, value); }

    /// <summary>Coins buy one pack a day, whatever day the clock said before.</summary>
    public bool CanUseCoinForPack => Stage.Current.Clock.ToLocal(Data.CoinToPackTime).Date != Dates.Now.Date;

    /// <summary>By card set, the cards that the player has not looked at yet.</summary>
    public Dictionary<int, HashSet<int>> NewCardDict { get => Data.CardNewDict; set => Change(ref Data.CardNewDict, value); }

    /// <summary>By card set, the cards that the player has.</summary>
    public Dictionary<int, HashSet<int>> CollectCardDict { get => Data.CardCollectDict; set => Change(ref Data.CardCollectDict, value); }

    public HashSet<int> CompletedCardSets { get => Data.CardCompletedSets; set => Change(ref Data.CardCompletedSets, value); }

    /// <summary>Each album has its own.</summary>
    public string BgmName => Schedule.GetSeason(CardActivityID)?.Album switch
    {
        AlbumTheme.SunnyVoyage => "Card_Collection_Summer_BGM",
        AlbumTheme.PumpkinNights => "HALLOWEEN_MAP",
        AlbumTheme.SnowyDays => "Card_Collection_Winter_BGM",
        _ => "Card_Collection_Animal_BGM",
    };

    /// <summary>Not kept beyond this run of the game.</summary>
    public int CurrentCardSet { get; set; }

    /// <summary>Not kept beyond this run of the game.</summary>
    public int NewCompletedCardSet { get; set; }

    /// <summary>Empty between two seasons.</summary>
    public Dictionary<int, CardSet> CardSetDict => cardSetDict is { Count: > 0 } ? cardSetDict : cardSetDict = MapCardSets();

    /// <summary>The cards by their number of stars, 1 to 5.</summary>
    public Dictionary<int, List<CardInfo>> StarCardDict => starCardDict ??= Enumerable.Range(1, 5)
        .ToDictionary(star => star, star => GameManager.DataTable.Get<DTCardInfoData>().GetCardInfosByCardStar(star));

    static DTCardScheduleData Schedule => GameManager.DataTable.Get<DTCardScheduleData>();

    /// <summary>Clears the table for the next season; the day's pack stays bought.</summary>
    public void ResetData()
    {
        Data = new CardData { CardActivityID = -1, CoinToPackTime = Data.CoinToPackTime };
        SaveToLocal();
        cardSetDict = null;
    }

    public override void PassServiceData(ServiceValues cloud) => cloud.Json("CardModelData", Data, value =>
    {
        Data = value;
        cardSetDict = null;
    });

    /// <summary>A date that is looked up in the schedule until there is one.</summary>
    DateTime Scheduled(ref DateTime date, Func<DateTime> lookUp)
    {
        if (date == default && lookUp() is var found && found != default) Store(ref date, found);
        return date;
    }

    Dictionary<int, CardSet> MapCardSets()
    {
        var sets = new Dictionary<int, CardSet>();
        foreach (var set in GameManager.DataTable.Get<DTCardSetData>().GetCurrentCardSetsByActivityID(CardActivityID))
            sets[set.CardSetID] = set;
        return sets;
    }
}
