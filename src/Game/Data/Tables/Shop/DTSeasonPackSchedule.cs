namespace Velmora.Game.Data;

/// <summary>When which pack is on sale, the earliest first. No two are at once.</summary>
public sealed class DTSeasonPackSchedule
{
    public const int FirstNamedYear = 2026, LastYear = 2040;

    public List<PackSeason> Seasons { get; init; } = [];

    /// <summary>Only the season that began last can be: the dates of all others are never read.</summary>
    public PackSeason? OnSale(DateTime time)
    {
        var day = time.Year * 10_000 + time.Month * 100 + time.Day;
        return Seasons.FindLast(season => season.ID <= day) is { } latest && latest.IsOnSale(time) ? latest : null;
    }

    public PackSeason? Find(string formName) => Seasons.Find(season => season.FormName == formName);

    public PackSeason? Find(int id) => Seasons.Find(season => season.ID == id);
}

/// <summary>One pack in one year.</summary>
public sealed class PackSeason : Schedule
{
    /// <summary>Its first day, as 20261206.</summary>
    public int ID { get; init; }

    public SeasonalPack Pack { get; init; }

    public string FormName { get; init; } = "";

    /// <summary>Only the common gifts count the two ends of their time in.</summary>
    public bool IsOnSale(DateTime time) => Pack is SeasonalPack.StPatrick or SeasonalPack.Easter or SeasonalPack.Beach
        ? Covers(time)
        : StartTimeDT < time && time < EndTimeDT;
}

public enum SeasonalPack
{
    Summer, Fireworks, Harvest, Traveling, Halloween, Cinema, Thanksgiving, BlackFriday, Christmas, Animal, SweetMoments,
    Valentine, StPatrick, Easter, Children, Beach,
}
