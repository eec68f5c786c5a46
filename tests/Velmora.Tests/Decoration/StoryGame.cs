using Velmora.Game.Decoration;

namespace Velmora.Tests;

/// <summary>A game that has reached the map, and the ways of a player through the story's screens.</summary>
public abstract class StoryGame : GameTest
{
    StageDriver driver;

    protected StoryGame() => driver = Start();

    protected override StageDriver Driver => driver;

    /// <summary>Where the game keeps its save.</summary>
    protected string Folder { get; } = Directory.CreateTempSubdirectory("velmora-story-").FullName;

    protected static DecorationModel Model => DecorationModel.Instance;

    protected static DecorationArea Scene => GameManager.UI.GetUIForm<MapDecorationBGPanel>()!.Area!;

    protected static string[] PriceButtons =>
        [
            .. Stage.Current.Root
                .Descendants()
                .OfType<UnlockDecorationItemBtn>()
                .Where(button => button.ActiveInTree)
                .Select(button => button.Name),
        ];

    protected override void CloseGame()
    {
        Driver.Dispose();
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>The game ends in this very frame, and is started again.</summary>
    protected void Restart()
    {
        Expect.NoErrors(Driver);
        Driver.Dispose();
        driver = Start();
    }

    /// <summary>Answers the errors that were logged, which then no longer fail the test.</summary>
    protected string[] TakeErrors()
    {
        string[] errors = [.. Driver.Errors];
        Driver.Lines.Clear();
        return errors;
    }

    protected T Open<T>(object? userData = null, float seconds = 1) where T : UIForm
    {
        GameManager.UI.ShowUIForm(typeof(T).Name, userData: userData);
        Driver.Advance(seconds);
        return GameManager.UI.GetUIForm<T>()!;
    }

    protected void TapIn(string parent, string name, float wait = 0.6f) => Tap(Driver.Find(parent).Find(name)!, wait);

    /// <summary>With the area on the device, its dialogue of that moment heard, and no guide due.</summary>
    protected void JumpTo(int area, int restored = 0)
    {
        GameManager.Download.AddMissing(DecorationModel.GetAreaNameById(area));
        Driver.AdvanceUntil(() => GameManager.Download.IsHaveAssetByAreaId(area));
        StoryShortcut.JumpTo(area, restored);
        Player.RecordShowStoryData(area, restored);
        PlayerBehaviorModel.Instance.RecordHelpSecondGuide();
        Driver.Advance(0.1f);
    }

    /// <summary>Taps through the open dialogue, and answers its lines.</summary>
    protected List<string> Listen()
    {
        List<string> lines = [];
        Driver.AdvanceUntil(IsOpen<StoryPanel>, 10, "a dialogue");
        Driver.Advance(1.5f);
        var text = (RichTextLocalize)Driver.Find("Content_Text");
        var next = Driver.Find("Next_Btn");
        while (next.Active)
        {
            if (!lines.Contains(text.Term)) lines.Add(text.Term);
            Tap("Next_Btn", 0.1f);
        }
        Driver.AdvanceUntil(() => !IsOpen<StoryPanel>(), 2, "the dialogue's end");
        Driver.Advance(0.5f);
        return lines;
    }

    /// <summary>Taps the screen until the chest is empty.</summary>
    protected void TakeChest()
    {
        for (var taps = 0; taps < 60 && Model.inAreaCompleteAnim; taps++)
        {
            Driver.Advance(0.5f);
            if (Model.inAreaCompleteAnim) Driver.Tap(new Vector2(0, 640));
        }
        Assert.False(Model.inAreaCompleteAnim);
    }

    StageDriver Start()
    {
        var driver = new StageDriver(new StageOptions { Data = Folder, Seed = 7, Now = new(2026, 3, 4, 12, 0, 0) });
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide();
        GameManager.StartGame();
        driver.AdvanceUntil(() => IsOpen<StoryPanel>() || IsOpen<DecorationAreaCompleteMenu>() || IsOnMap(), 60, "the map");
        return driver;

        static bool IsOnMap() => GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None };
    }
}
