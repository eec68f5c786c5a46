namespace Velmora.Tests;

/// <summary>What pops up around a level.</summary>
public class LevelPopupTests
{
    [Fact]
    public void APauseKeepsTheLevelAndTakesTheWishesOfThePlayer()
    {
        using var game = new LevelGame(level: 12);
        game.Enter();
        var clock = ListenToClock();
        game.Driver.Escape();
        game.Driver.Advance(0.5f);
        Assert.Equal([CommonEventType.PauseLevelTime], clock);

        var player = GameManager.PlayerData;
        foreach (var toggle in game.Driver.Stage.Root.Descendants().OfType<CandySwitch>().Where(toggle => toggle.ActiveInTree).ToList())
        {
            game.Driver.Tap(toggle);
            game.Driver.Advance(0.3f);
            Assert.False(toggle.IsOn);
        }
        Assert.Equal((true, true, true, true), (player.MusicMuted, player.AudioMuted, player.ShakeMuted, player.TurnOffTips));

        game.Driver.Tap("Resume");
        game.Driver.Advance(0.3f);
        Assert.Equal([CommonEventType.PauseLevelTime, CommonEventType.ContinueLevelTime], clock);
        game.FillBar(1);
        Assert.Equal(1, game.Play.Bar.Count);
    }

    [Fact]
    public void LeavingALevelSaysItsPriceFirst()
    {
        using var game = new LevelGame(level: 12);
        var player = GameManager.PlayerData;
        game.Enter();
        game.FillBar(2);
        Leave("Retry");
        Assert.Equal((3, 0), (player.LifeNum, game.Play.Bar.Count));
        Leave("Home");
        game.ReachMap();
        Assert.Equal((3, 2), (player.LifeNum, game.Driver.Stage.Settings.GetInt("PlayerData.LevelFailTime12")));

        void Leave(string way)
        {
            game.Driver.Tap("Setting_Btn");
            game.Driver.Advance(0.5f);
            game.Driver.Tap(way);
            game.Driver.Advance(0.5f);
            Assert.True(game.Driver.Shows("You will lose a life!"));
            game.Driver.Tap("Leave");
            game.Driver.Advance(3);
        }
    }

    /// <summary>However an introduction ends, the booster that was chosen before the level follows.</summary>
    [Theory]
    [InlineData(5, TotalItemType.Prop_Back, 0)]
    [InlineData(9, TotalItemType.Prop_ChangePos, 0)]
    [InlineData(11, null, 1)]
    [InlineData(13, TotalItemType.Prop_Absorb, 0)]
    [InlineData(20, TotalItemType.Prop_Grab, 0)]
    [InlineData(21, null, 2)]
    public void ALevelIntroducesWhatIsNewAndGoesOn(int level, TotalItemType? prop, int tilesTried)
    {
        using var game = new LevelGame(level);
        GameManager.DataNode.SetData("BoostIsSelected_Prop_AddOneStep", true);
        game.Enter();
        game.Driver.Advance(8);
        Assert.Equal((tilesTried, 8), (game.Play.Bar.Count, game.Play.TileCellNum));
        if (prop is { } type) Assert.Equal((true, 6), (GameManager.PlayerData.IsSkillUnlock(type), GameManager.PlayerData.GetItemNum(TotalItemData.FromInt((int)type))));
        Assert.DoesNotContain(game.Driver.Errors, error => !error.StartsWith("No form"));
    }

    static List<CommonEventType> ListenToClock()
    {
        List<CommonEventType> heard = [];
        GameManager.Event.Subscribe(CommonEventArgs.EventId, (_, args) =>
        {
            if (((CommonEventArgs)args).Type is CommonEventType.PauseLevelTime or CommonEventType.ContinueLevelTime) heard.Add(((CommonEventArgs)args).Type);
        });
        return heard;
    }
}
