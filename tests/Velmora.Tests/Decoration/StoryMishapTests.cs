/*
 * Breaks the story on purpose and checks that the player still gets through with the right stars,
 * coins and area. Each test brings the game to a point with JumpTo or Reach, then restarts it,
 * spoils a table or a picture, or swaps the saved progress, and plays on. Where errors are
 * expected, TakeErrors must collect them, or they would fail the test. Restart replaces the driver
 * and the whole game, so panels and scenes fetched before it are no longer of use.
 */
using Velmora.Game.Decoration;

namespace Velmora.Tests;

/// <summary>The story when something goes wrong: the game ends, content is damaged, another device's game takes over.</summary>
public sealed class StoryMishapTests : StoryGame
{
    [Fact]
    public void AGameThatEndsJustAfterTheLastTapKeepsTheObjectAndStillTellsTheEnding()
    {
        JumpTo(1, restored: 7);
        var (stars, coins) = (Player.StarNum, Player.CoinNum);
        Open<DecorationOperationPanel>();
        Tap("Unlock8", 0.2f);
        // Ends the game 0.2 seconds after the tap, while the ending is still to come. Star price
        // and object must be saved by then, and the dialogue and the chest have to be found due
        // again from the save.
        Restart();
        Assert.Equal((stars - Model.GetTargetDecorationItem(1, 7)!.Cost, true), (Player.StarNum, Scene.Objects[7].IsRestored));
        Assert.StartsWith("Story.1_8_", Listen()[0]);
        Driver.AdvanceUntil(IsOpen<DecorationAreaCompleteMenu>, 2);
        Driver.Escape();
        Driver.Escape();
        TakeChest();
        Driver.Advance(2);
        // The 500 coins come exactly once, and no step is left in the queue to offer the chest
        // again.
        Assert.Equal((coins + 500, 0), (Player.CoinNum, GameManager.Process.Count));
    }

    [Fact]
    public void AnAreaThatCannotBeMadeIsLoggedAndTheFirstStandsIn()
    {
        // An additional object in the table, with nothing but its id and area, keeps area 2 from
        // being made.
        GameManager.DataTable.Get<DTDecorateItem>().decorateItem.Add(new() { ID = 299, Belong = 2 });
        JumpTo(2);
        Assert.Equal(1, Scene.AreaId);
        ComeHomeFromALevel();
        Assert.Equal(1, Scene.AreaId);
        Assert.Equal(2, TakeErrors().Count(error => error.Contains("Area 2"))); // once for each arrival
    }

    [Fact]
    public void WithoutAnySceneTheWayHomeAndTheDecoratingScreenStillEnd()
    {
        // Area 1 is the one that stands in for others, so with it spoiled there is no scene at
        // all. The test therefore never reads Scene.
        GameManager.DataTable.Get<DTDecorateItem>().decorateItem.Add(new() { ID = 199, Belong = 1 });
        JumpTo(1, restored: 1);
        ComeHomeFromALevel();
        Open<DecorationOperationPanel>();
        Tap("closeBtn");
        Assert.False(IsOpen<DecorationOperationPanel>());
        Assert.All(TakeErrors(), error => Assert.Contains("Area 1", error));
    }

    [Theory]
    [InlineData(5)]
    [InlineData(400)] // its size can still be read
    public void ADamagedPreviewIsShownByTheSmallOneAndTheChoiceStays(int bytesLeft)
    {
        var (assets, background) = (Driver.Stage.Assets, AreaPictures.FileOf("Background2"));
        var file = Path.Combine(Folder, background);
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, assets.ReadBytes(background)![..bytesLeft]);
        // The content folder is taken out and added again behind the test's folder, so that the
        // damaged copy is found first and all else still comes from the content. The bytes had to
        // be read before this.
        assets.RemoveFolder(Assets.FindContent());
        assets.AddFolder(Folder);
        assets.AddFolder(Assets.FindContent());

        (Player.NowLevel, Player.BGImageIndex) = (10, 3);
        Driver.Stage.Resize(108, 192);
        Open<BuyBGPanel>(ThemeRules.Backgrounds.BGItemDataDict[2]);
        // The first picture makes the game meet the damaged file; the second, some frames later,
        // shows what has taken its place.
        Driver.TakePicture().Dispose();
        Driver.AdvanceFrames();
        using var picture = Driver.TakePicture();
        using var pixels = SKBitmap.FromImage(picture);
        Assert.InRange(pixels.GetPixel(54, 60).Green, 130, 255); // its hill, not the dark behind a popup
        Assert.Equal(3, Player.BGImageIndex);
        Assert.Contains(background, Assert.Single(TakeErrors()));
    }

    [Theory]
    [InlineData("dialogue")]
    [InlineData("broom")]
    [InlineData("completion")]
    [InlineData("completion on the map")]
    [InlineData("unlocking")]
    [InlineData("visit")]
    [InlineData("purchase")]
    public void AGameFromTheCloudTakesOverAtAnyMoment(string moment)
    {
        Reach(moment);
        // Noted after Reach, so the comparison at the end shows whether a reward of the replaced
        // game was still paid out.
        var coins = Player.CoinNum;
        // A copy, so that the running game keeps its own progress until TakeOver puts the new one
        // in place.
        var cloud = new Dictionary<int, int>(Model.Data.decorateIDTypeDic) { [301] = 1 };
        foreach (var item in GameManager.DataTable.Get<DTDecorateItem>().GetDecorateItems(2)) cloud[item.ID] = 1;
        RestoredGame.TakeOver(() =>
        {
            (Model.Data.decorateIDTypeDic, Model.Data.areaGetRewardDic) = (cloud, new() { [1] = true, [2] = true });
            (Model.Data.DecorationAreaID, Model.Data.DecorationOperatingAreaID) = (3, 3);
            Model.Data.NeedToShowDecorationViewAnim = false;
        });

        for (var i = 0; i < 5; i++)
        {
            Driver.Advance(2);
            // Closes whatever still covers the map or holds up the chest. Once the map's top panel
            // is showing and no chest is open, Escape is no longer pressed.
            if (GameManager.UI.GetUIForm("MapTopPanelManager") is not { ActiveInTree: true } || Model.inAreaCompleteAnim) Driver.Escape();
        }
        Assert.Equal((3, 3, false, coins), (Scene.AreaId, Player.DecorationAreaID, Model.GetTargetAreaGetReward(3), Player.CoinNum));
        // Nothing of the interrupted moment may linger: no queued step, no chest, no zoom and no
        // faded scene.
        Assert.Equal(
            (0, false, 1, 1), (GameManager.Process.Count, Model.inAreaCompleteAnim, Scene.Parent!.Scale, Scene.Parent.Parent!.Alpha));
        Tap("Help_Btn", 1);
        Assert.True(GameManager.UI.HasUIForm(nameof(DecorationOperationPanel)));
    }

    [Fact]
    public void APromisedChapterDoesNotOpenPastAnUnfinishedOne()
    {
        JumpTo(2, restored: 3);
        Model.SetTryToOverrideDecorationAreaID(3); // as it is left on a device whose game was replaced by an older one
        // The promise has to be met by the start of the game, with area 2 at three restored
        // objects.
        Restart();
        Driver.Advance(2);
        Assert.Equal(2, Player.DecorationAreaID);
    }

    void Reach(string moment)
    {
        // Seven restored objects leave the eighth for the broom to finish; the moments around a
        // completion need all eight, and the others begin with an untouched area.
        JumpTo(2, restored: moment is "broom" ? 7 : moment is "dialogue" or "visit" or "purchase" ? 0 : 8);
        Player.AddItemNum(TotalItemData.Star, 20);
        if (moment == "unlocking") StoryProgress.AcceptCompletion();
        // JumpTo has recorded the dialogue as heard; without clearing that, none would open.
        if (moment == "dialogue") StoryModel.Instance.Data.RecordShowStoryIDs.Clear();

        if (moment is "dialogue" or "broom" or "completion") Open<DecorationOperationPanel>(seconds: 1);
        if (moment is "unlocking" or "visit") Open<DecorationViewPanel>();
        if (moment == "broom") Tap("Unlock8", 2);
        if (moment == "visit") GameManager.UI.GetUIForm<DecorationViewPanel>()!.Visit(1);
        if (moment == "purchase") Open<BuyBGPanel>(ThemeRules.Backgrounds.BGItemDataDict[2]);
        if (moment == "completion on the map") Restart();
        Driver.Advance(1);
    }

    void ComeHomeFromALevel()
    {
        ProcedureUtil.ProcedureMapToGame();
        // The level must be up before the way back begins, and the map with its top panel before
        // the caller looks at the scene.
        Driver.AdvanceUntil(() => GameManager.UI.HasUIForm("DavoZuzadPanel"));
        ProcedureUtil.ProcedureGameToMap();
        Driver.AdvanceUntil(() => GameManager.Procedure.CurrentProcedure is ProcedureMap && GameManager.UI.HasUIForm("MapTopPanelManager"));
        Driver.Advance(1);
    }
}
