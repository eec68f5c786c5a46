namespace Velmora.Game;

/// <summary>What of the moment changes the tables' answers.</summary>
static class TableMoment
{
    /// <summary>While a card season runs, many rewards hold a card pack more.</summary>
    public static bool IsCardSeason => CardModel.Instance.IsInCardActivity;

    /// <summary>The remote setting that lets adverts multiply a level's coins further.</summary>
    public static bool AdvertsPayMore => false;

    /// <summary>Such a level shows no hardness and carries no gold.</summary>
    public static bool IsCalendarLevel => false;

    public static bool GoldIsCollected => false;

    /// <summary>The end of the season pass that the player is in.</summary>
    public static DateTime PassEnd => TilePassModel.Instance.EndTime;

    /// <summary>The end of the balloon race that the player is in.</summary>
    public static DateTime RaceEnd => BalloonRiseModel.Instance.Data.endTime;

    /// <summary>The player's level when the race's stage began.</summary>
    public static int RaceStartLevel => BalloonRiseModel.Instance.Data.stageStartLevel;
}
