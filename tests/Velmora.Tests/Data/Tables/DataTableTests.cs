/*
 * Checks the life of a table in GameManager.DataTable: created, read from a file, queried and
 * destroyed. Each test gets its own temporary content folder and a game that runs on it. Read only
 * starts the loading, and its callbacks write what happened to answers; WaitFor then advances the
 * game until the table is done. Only after that may a test look at the result.
 */
namespace Velmora.Tests;

public sealed class DataTableTests : IDisposable
{
    readonly string content = Directory.CreateTempSubdirectory("velmora-tables-").FullName;
    readonly StageDriver game;
    readonly List<string> answers = [];

    /// <summary>
    /// The Tables folder is made first, so it exists when the game is given its content path.
    /// </summary>
    public DataTableTests()
    {
        Directory.CreateDirectory(Path.Combine(content, "Tables"));
        game = new(new() { Content = content, Data = "" });
    }

    /// <summary>
    /// The game goes first, so that it no longer runs on the folder when that is deleted.
    /// </summary>
    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(content, true);
    }

    [Fact]
    public void ATableIsReadOnceAndForgottenWhenDestroyed()
    {
        // The file name is chosen freely by ReadData, while the table itself is found by its row
        // class: Get below knows nothing of this name.
        WriteTable("DTLevelIDBTest", """{ "LevelItemDatas": [ { "LevelID": 1, "ModeID": 4 } ] }""");
        var table = Read("DTLevelIDBTest");
        Assert.Null(table.Data);

        WaitFor(table);
        Assert.Equal(["1 level"], answers);
        Assert.Equal(4, GameManager.DataTable.Get<DTLevelID>().GetLevelModelType(1));
        // A second table of the same type is refused, so it has to be destroyed before it can be
        // created anew.
        var fault = Assert.Throws<InvalidOperationException>(GameManager.DataTable.CreateDataTable<DTLevelID>);
        Assert.Equal("Already exist data table 'Velmora.Game.Data.DTLevelID'.", fault.Message);

        Assert.True(GameManager.DataTable.DestroyDataTable<DTLevelID>());
        Assert.False(GameManager.DataTable.DestroyDataTable<DTLevelID>());
        Assert.Null(table.Data);
    }

    [Theory]
    [InlineData(null, "there is no such file")]
    [InlineData("""{ "LevelItemDatas": [ { "LevelID": "one" } ] }""", "DTLevelID, LevelItemDatas, row 1, column LevelID")]
    public void AFailedReadIsLoggedAndLeavesAnEmptyTable(string? text, string reason)
    {
        // In the null case no file is written, which makes the read fail at opening it instead of
        // at its text.
        if (text != null) WriteTable("DTLevelID", text);
        var table = Read("DTLevelID");
        WaitFor(table);

        Assert.Equal(["DTLevelID failed"], answers);
        Assert.Contains(game.Lines, line => line.Level == LogLevel.Error && line.Text.Contains(reason));
        // The table stays usable after a failure: it has no rows, and each level gets mode 1.
        Assert.Equal(1, GameManager.DataTable.Get<DTLevelID>().GetLevelModelType(50));
    }

    IDataTable<DTLevelID> Read(string name)
    {
        var table = GameManager.DataTable.CreateDataTable<DTLevelID>();
        table.ReadData(name, data => answers.Add($"{data.LevelItemDatas.Count} level"), failed => answers.Add($"{failed} failed"));
        return table;
    }

    /// <summary>
    /// Loading ends only while the game is advanced, so each try plays one short frame. The limit
    /// of 20 seconds is real time and turns a hanging read into a failed assertion.
    /// </summary>
    void WaitFor(IDataTable<DTLevelID> table) => Assert.True(SpinWait.SpinUntil(() =>
    {
        game.Advance(0.02f);
        return !table.IsLoading;
    }, TimeSpan.FromSeconds(20)));

    void WriteTable(string name, string text) => File.WriteAllText(Path.Combine(content, "Tables", name + ".json"), text);
}
