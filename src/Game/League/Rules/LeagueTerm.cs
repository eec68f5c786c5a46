namespace Velmora.Game.League;

/// <summary>Terms follow each other without a gap: odd ones from Friday to Monday at three, even ones from then to Friday.</summary>
public readonly record struct LeagueTerm(int Number)
{
    const int Week = 7, OddDays = 3;

    static readonly DateTime FirstStart = new(2023, 11, 10, 15, 0, 0);

    public DateTime Start => new LeagueTerm(Number - 1).End;
    public DateTime End => FirstStart.AddDays(Number / 2 * Week + Number % 2 * OddDays);

    public static LeagueTerm At(DateTime time)
    {
        var days = (time - FirstStart).Days;
        return new(days / Week * 2 + (days % Week < OddDays ? 1 : 2));
    }
}

/// <summary>Where a player stands in a term: "0053_0002_07" is the seventh member of group 2 in term 53.</summary>
public readonly record struct LeaguePlace(int Term, int Group, int Index)
{
    const int GroupSize = 50;

    public bool Exists => Group > 0 && Index > 0;

    /// <summary>The place of a league's n-th player, counted from 1.</summary>
    public static LeaguePlace Of(int term, long player) =>
        player < 1 ? new(term, 0, 0) : new(term, (int)((player - 1) / GroupSize) + 1, (int)((player - 1) % GroupSize) + 1);

    public static LeaguePlace Read(string serialNum) =>
        serialNum.Split('_').Select(part => int.TryParse(part, out var number) ? number : 0).ToArray() is [var term, var group, var index]
            ? new(term, group, index)
            : default;

    public static string CounterPath(int term) => $"PersonRank/{term:D8}";

    public string GroupPath(PersonRankLevel league) => $"{CounterPath(Term)}/{league}/Group{Group:D8}";

    public override string ToString() => $"{Term:D4}_{Group:D4}_{Index:D2}";
}
