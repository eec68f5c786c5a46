/*
 * Picks the number of the next calendar level and moves the rhythm one step on. It tops up the
 * empty piles from the level table, takes from the pile whose turn it is, or from a substitute,
 * and records the number. The piles and the step live in the data passed in, which the caller has
 * to save.
 */
namespace Velmora.Game.CalendarChallenge;

/// <summary>Deals the calendar's levels from four shuffled piles, in a rhythm of twelve days.</summary>
static class LevelDealer
{
    const int LevelsWithoutADay = 30;

    /// <summary>
    /// The values index the array of piles, so both must keep the same order.
    /// </summary>
    enum Pile { Easy, Hard, EasyTimed, HardTimed }

    static readonly Pile[] Rhythm =
    [
        Pile.Easy, Pile.Hard, Pile.Hard, Pile.EasyTimed, Pile.HardTimed, Pile.Hard,
        Pile.Easy, Pile.HardTimed, Pile.Hard, Pile.EasyTimed, Pile.Hard, Pile.HardTimed,
    ];

    public static int Any() => DTLevelID.ChallengeLevelBase + 1 + Stage.Current.Random.Next(LevelsWithoutADay);

    /// <summary>A pile that stays empty is replaced by its like without a clock, and that by any other.</summary>
    public static int Next(CalendarChallengeData data)
    {
        Queue<int>[] piles =
        [
            Refilled(data.EasyRandomLevelQueue, isHard: false, isTimed: false),
            Refilled(data.HardRandomLevelQueue, isHard: true, isTimed: false),
            Refilled(data.EasyRandomTimeLevelQueue, isHard: false, isTimed: true),
            Refilled(data.HardRandomTimeLevelQueue, isHard: true, isTimed: true),
        ];
        var wanted = Rhythm.ElementAtOrDefault(data.RandomCount);
        var untimed = wanted is Pile.Hard or Pile.HardTimed ? Pile.Hard : Pile.Easy;
        // The first pile with a level left wins. For an empty HardTimed that is Hard, then the
        // piles in order; if all are empty, a random number is used and no pile shrinks.
        Queue<int>[] choices = [piles[(int)wanted], piles[(int)untimed], .. piles];
        var number = Array.Find(choices, pile => pile.Count > 0) is { } chosen ? DTLevelID.ChallengeLevelBase + chosen.Dequeue() : Any();
        data.RandomCount = (data.RandomCount + 1) % Rhythm.Length;
        data.RandomLevelQueue.Add(number);
        return number;
    }

    static Queue<int> Refilled(Queue<int> pile, bool isHard, bool isTimed)
    {
        if (pile.Count > 0) return pile;
        foreach (var level in GameManager.DataTable.Get<DTLevelID>().GetChallengeLevelList(isHard, isTimed)) pile.Enqueue(level);
        return pile;
    }
}
