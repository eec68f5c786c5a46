/*
 * Gives the merge tests a running period without its screen, and short ways to set up and read a
 * board. The constructor puts a stage on the theme's day and then starts the services, the item
 * table and the merge manager in that order; Dispose ends the driver. The static members read the
 * current state of the managers, so a started game must exist when they are used. BoardForTests
 * adds access by row and column and the text form in which expectations are written.
 */
using Velmora.Game.Merge;

namespace Velmora.Tests;

/// <summary>A started period without a screen.</summary>
sealed class MergeRulesGame : IDisposable
{
    readonly StageDriver driver;

    public MergeRulesGame(int seed = 1, MergeTheme theme = MergeTheme.StPatricks)
    {
        driver = new(new StageOptions { Now = DayOf(theme), Seed = seed, Data = "" });
        GameManager.CreateServices();
        GameManager.DataTable.CreateDataTable<DTTotalItemType>().ReadNow();
        MergeManager.Instance.Initialize();
        MergeManager.Instance.StartActivity();
    }

    public static MergeActivityBase Activity => MergeManager.Instance.Activity!;

    public static MergeModel Model => MergeModel.Instance;

    public static int Boxes => MergeManager.PlayerData.MergeEnergyBoxNum;

    /// <summary>The second day of a period of this theme; Pumpkin Night is number 48, and the clover 58.</summary>
    public static DateTime DayOf(MergeTheme theme) => theme switch
    {
        MergeTheme.Halloween => new(2026, 10, 20, 10, 0, 0),
        MergeTheme.Christmas => new(2026, 12, 15, 10, 0, 0),
        MergeTheme.DigTreasure => new(2026, 12, 29, 10, 0, 0),
        MergeTheme.Cinderella => new(2027, 1, 12, 10, 0, 0),
        MergeTheme.StPatricks => new(2027, 3, 9, 10, 0, 0),
        _ => new(2027, 2, 9, 10, 0, 0),
    };

    /// <summary>Twenty-five coins, of which the first squares can be replaced.</summary>
    public static string FullBoard(params int[] first) =>
        string.Join('$', Enumerable.Range(0, 25).Select(i => $"{i / 5}#{i % 5}#{(i < first.Length ? first[i] : 20105)}#0"));

    /// <summary>
    /// The text must be set first, since the new MergeComponent reads it. Entries are
    /// row#column#thing#cover joined by $, and null gives the starting board.
    /// </summary>
    public static MergeComponent Open(string? saved)
    {
        Model.SavedPropDistributedMap = saved;
        return new(Activity);
    }

    public static int Owned(TotalItemData item) => GameManager.PlayerData.GetItemNum(item);

    public void Dispose() => driver.Dispose();
}

static class BoardForTests
{
    public static PropLogic? At(this MergeComponent board, int row, int col) => board.Grid.GetSquare(row, col)!.FilledProp;

    /// <summary>
    /// There must be a thing on the first square. The inner call reaches the component's own Drop,
    /// as it passes a thing and a square.
    /// </summary>
    public static bool Drop(this MergeComponent board, (int Row, int Col) from, (int Row, int Col) to) =>
        board.Drop(board.At(from.Row, from.Col)!, board.Grid.GetSquare(to.Row, to.Col)!);

    /// <summary>"row,column:thing/cover" for each thing.</summary>
    public static string Describe(this MergeComponent board) => string.Join(' ', board.Grid.Props.Select(prop =>
        $"{prop.Square.Row},{prop.Square.Col}:{prop.PropId}{(prop.AttachmentId == 0 ? "" : $"/{prop.AttachmentId}")}"));
}
