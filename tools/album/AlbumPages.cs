using Velmora.Game.LevelFlow;

namespace Velmora.Album;

/// <summary>
/// The screens of one feature, each in a state a player would see. Deriving from this is all it takes to be in the album.
/// </summary>
public abstract class AlbumPages
{
    public abstract IEnumerable<Page> Pages { get; }

    /// <summary>The pages with any of these words in their name; without words, all.</summary>
    public static Page[] Named(string[] words) =>
    [
        .. typeof(AlbumPages).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(AlbumPages)) && !type.IsAbstract)
            .OrderBy(type => type.Name)
            .SelectMany(type => ((AlbumPages)Activator.CreateInstance(type)!).Pages)
            .Where(page => words.Length == 0 || words.Any(word => page.Name.Contains(word, StringComparison.OrdinalIgnoreCase))),
    ];

    /// <summary>Starts the whole game and waits until the map is the player's.</summary>
    protected static void ReachMap(StageDriver driver)
    {
        GameManager.StartGame();
        driver.PassMapSteps();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
    }

    protected static void Await(StageDriver driver, Func<bool> isTheDay)
    {
        while (!isTheDay()) driver.Stage.Clock.Skip(TimeSpan.FromDays(1));
        driver.Advance(2);
    }

    /// <summary>On to a day of the balloon race.</summary>
    protected static void AwaitRace(StageDriver driver) =>
        Await(driver, () => GameManager.DataTable.Get<DTBalloonRiseScheduleData>().GetNowActiveActivityEndTime().IsSet());

    /// <summary>For a page that shows words without starting the game.</summary>
    protected static void LoadTexts(StageDriver driver)
    {
        driver.Stage.Root.Add(GameManager.Instance);
        GameManager.Localization.Language = GameManager.Localization.SystemLanguage;
        GameManager.Localization.Init();
        driver.AdvanceFrames(2);
    }

    /// <summary>Over whatever is on screen, as if it were the only warning of who gives up.</summary>
    protected static void ShowWarning(StageDriver driver, BaseGameFailPanel page)
    {
        var well = new Well(FailPages.PageSize.X, FailPages.PageSize.Y) { Children = [page] };
        driver.Stage.Root.Add(new Backdrop { SortOrder = 1000, Children = [new PopupWindow(940, 720, page.Title) { Children = [well] }] });
        page.ShowFailPanel();
    }

    /// <summary>One node for each value, side by side.</summary>
    protected static IEnumerable<Node> Row<T>(float y, float pitch, T[] values, Func<T, Node> make, float middle = 0) =>
        values.Select((value, i) =>
        {
            var node = make(value);
            node.Position = new(middle + (i - (values.Length - 1) / 2f) * pitch, y);
            return node;
        });
}

/// <summary>A picture of the album: its name, and what brings an empty stage into that state.</summary>
public sealed record Page(string Name, Action<StageDriver> Show)
{
    /// <summary>How long the stage plays before the picture is taken.</summary>
    public float Seconds { get; init; } = 1;

    public (int Width, int Height) Size { get; init; } = (1080, 1920);
}
