/*
 * Answers questions about backgrounds from one list of rows: by ID, theme, price or unlock level.
 * The dictionaries and the theme list are built on first use and kept, so later changes to
 * BGItemDatas would not reach them. The level searches go by table order and so count on rows
 * ascending by unlock level.
 */
namespace Velmora.Game.Data;

/// <summary>The pictures behind the map, in themes.</summary>
public sealed class DTBGID
{
    Dictionary<int, BGItemData>? bgItemDataDict;
    Dictionary<int, List<BGItemData>>? bgThemeDict;
    List<int>? nonEventThemeList;

    public List<BGItemData> BGItemDatas { get; init; } = [];

    /// <summary>
    /// A repeated ID makes ToDictionary throw on first use.
    /// </summary>
    public Dictionary<int, BGItemData> BGItemDataDict => bgItemDataDict ??= BGItemDatas.ToDictionary(row => row.ID);

    public Dictionary<int, List<BGItemData>> BGThemeDict =>
        bgThemeDict ??= BGItemDatas.GroupBy(row => row.Theme).ToDictionary(theme => theme.Key, theme => theme.ToList());

    public List<int> NonEventThemeList =>
        nonEventThemeList ??= [.. BGItemDatas.Select(row => row.Theme).Where(theme => theme != 0).Distinct()];

    public bool IsNeedBuyBG(int id) => BGItemDataDict[id].BGPrice > 0;

    /// <summary>The last free background reached and the next one to come; none before the first and after the last.</summary>
    public LevelBGData? GetLevelBGData(int level)
    {
        // With free backgrounds at levels 1, 10 and 20, level 10 already counts as reached and
        // gives 10, 20 and the ID of the one at 20.
        var last = BGItemDatas.FindLast(row => row.BGUnlockLevel <= level && row.BGPrice < 1);
        var next = BGItemDatas.Find(row => row.BGUnlockLevel > level && row.BGPrice < 1);
        return last == null || next == null ? null : new(last.BGUnlockLevel, next.BGUnlockLevel, next.ID);
    }

    /// <summary>
    /// Takes the ends in table order, not the smallest and largest level; an unknown theme throws.
    /// </summary>
    public (int First, int Last) GetLevelInterval(int themeID)
    {
        var theme = BGThemeDict[themeID];
        return (theme[0].BGUnlockLevel, theme[^1].BGUnlockLevel);
    }
}

public sealed record LevelBGData(int lastUnLockLevel, int nextUnLockLevel, int unlockBGID);

public sealed class BGItemData
{
    const string NotForSale = "NotForSale";

    DateTime startSellTimeDT;

    public int ID { get; init; }

    /// <summary>0 for pictures of events.</summary>
    public int Theme { get; init; }

    /// <summary>Its term is "General." and this.</summary>
    public string ThemeName { get; init; } = "";

    /// <summary>Empty: from the start. "NotForSale": never.</summary>
    public string StartSellTime { get; init; } = "";

    public int BGUnlockLevel { get; init; }
    public int BGPrice { get; init; }
    public int BGSort { get; init; }
    public string UnlockTips { get; init; } = "";

    /// <summary>
    /// The two markers are matched first because they are not dates. A real date is parsed once and
    /// then served from the field.
    /// </summary>
    public DateTime StartSellTimeDT => StartSellTime switch
    {
        "" => DateTime.MinValue,
        NotForSale => DateTime.MaxValue,
        _ when startSellTimeDT != Cell.NoDate => startSellTimeDT,
        _ => startSellTimeDT = Cell.Date(StartSellTime),
    };
}
