/*
 * Looks up weekly reminders by key, by weekday, or by weekday and time, scanning the list in its
 * order on each call. The key lookup gives the first match or null. The other two give a new list,
 * empty where nothing matches.
 */
namespace Velmora.Game.Data;

/// <summary>The week's reminders to come back.</summary>
public sealed class DTNotificationData
{
    public List<NotificationData> notificationData { get; init; } = [];

    public NotificationData? GetNotificationData(NotificationKey key) => notificationData.Find(row => row.Key == key);

    public List<NotificationData> GetNotificationData(DayOfWeek dayOfWeek) => notificationData.FindAll(row => row.DayOfWeek == dayOfWeek);

    /// <summary>
    /// All three must be equal: a reminder for 18:30 isn't found at 18:31.
    /// </summary>
    public List<NotificationData> GetNotificationData(DayOfWeek dayOfWeek, int hours, int minutes) =>
        notificationData.FindAll(row => row.DayOfWeek == dayOfWeek && row.Hours == hours && row.Minutes == minutes);
}

public sealed class NotificationData
{
    public NotificationKey Key { get; init; }
    /// <summary>
    /// Sunday is 0, so a row that sets no day counts as Sunday's.
    /// </summary>
    public DayOfWeek DayOfWeek { get; init; }
    public int Hours { get; init; }
    public int Minutes { get; init; }
}

/// <summary>The reminders by name; their texts are named after them.</summary>
public enum NotificationKey
{
    /// <summary>
    /// Also the key of a row that sets none.
    /// </summary>
    None = 0,
    DavoZuzad_Normal = 1,
    DavoZuzad_TurnTable = 2,
    DavoZuzad_PersonRank_StartOrOngoing = 3,
    DavoZuzad_PersonRank_Finished = 4,
    /// <summary>
    /// The numbers are written out and jump from 4 to 101, 112 to 201 and 202 to 301, so a name
    /// added in a gap shifts no other.
    /// </summary>
    Normal_RandomTerm_1 = 101,
    Normal_RandomTerm_2 = 102,
    Normal_RandomTerm_3 = 103,
    Normal_RandomTerm_4 = 104,
    Normal_RandomTerm_5 = 105,
    Normal_RandomTerm_6 = 106,
    Normal_RandomTerm_7 = 107,
    Normal_RandomTerm_8 = 108,
    Normal_RandomTerm_9 = 109,
    Normal_RandomTerm_10 = 110,
    Normal_RandomTerm_11 = 111,
    Normal_RandomTerm_12 = 112,
    TurnTable_RandomTerm_1 = 201,
    TurnTable_RandomTerm_2 = 202,
    PersonRank_Start = 301,
    PersonRank_OnGoing = 302,
    Merge_1 = 303,
    Merge_2 = 304,
    Merge_3 = 305,
    Christmas_1 = 306,
}
