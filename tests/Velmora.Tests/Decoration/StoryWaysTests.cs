/*
 * Follows the player between the map, levels, rewards and the story's screens, and checks that
 * each way in also leads out again. The tests set progress directly, tap real buttons or hand a
 * step or reward to its manager, and wait on the driver's clock for the screen to come. A closing
 * test measures texts instead of playing: it takes the longest ones of each supported language and
 * checks that they fit the dialogue page and the bubble.
 */
using Velmora.Game.Decoration;

namespace Velmora.Tests;

/// <summary>The ways into the story and the themes from the rest of the game, and out again.</summary>
public sealed class StoryWaysTests : StoryGame
{
    [Fact]
    public void TheMapsButtonsLeadToTheStoryTheChaptersAndTheThemes()
    {
        Player.NowLevel = 5;
        JumpTo(1, restored: 1);
        Driver.Advance(1);
        Visit<DecorationOperationPanel>("Help_Btn");

        StoryShortcut.JumpTo(1, restored: 8);
        StoryProgress.AcceptCompletion();
        // Progress was changed behind the screens' back, so the top panel is shown anew before its
        // buttons are used.
        GameManager.UI.ShowUIForm("MapTopPanelManager");
        Driver.Advance(1);
        Visit<DecorationViewPanel>("NewStory_Btn");
        Assert.Equal(2, Player.DecorationAreaID);
        Visit<ChangeImagePanel>("ChangeBG_Btn");

        // Leaves the map as it found it: the screen must open and also close with Escape, so the
        // next visit starts from the map again.
        void Visit<T>(string button) where T : UIForm
        {
            Tap(button, 4.5f);
            Assert.True(IsOpen<T>());
            Driver.Escape();
            Driver.Advance(1);
            Assert.False(IsOpen<T>());
        }
    }

    [Fact]
    public void WithoutStarsThePlayerIsLedIntoALevelAndComesBackToTheMap()
    {
        JumpTo(1, restored: 1);
        // Spends exactly what the player has, so that not a single star is left for the second
        // object.
        Player.UseItem(TotalItemData.Star, Player.StarNum);
        Open<DecorationOperationPanel>();
        Tap("Unlock2");
        Tap("Continue_Btn");
        Driver.AdvanceUntil(() => GameManager.UI.HasUIForm("DavoZuzadPanel"));
        // The decorating screen must not stay open underneath the level.
        Assert.False(GameManager.UI.HasUIForm(nameof(DecorationOperationPanel)));
        ProcedureUtil.ProcedureGameToMap();
        Driver.AdvanceUntil(() => GameManager.Procedure.CurrentProcedure is ProcedureMap);
        Assert.True(Scene is { ActiveInTree: true, AreaId: 1 });
    }

    [Fact]
    public void AChestThatWasLeftClosedIsOfferedOnTheMap()
    {
        JumpTo(1, restored: 8);
        // The jump only sets progress, so the step that offers the chest is queued by hand and
        // then run.
        GameManager.Process.Register(ProcessType.CheckDecorationAreaCompleteReward, 1, DecorationSteps.CompleteArea);
        GameManager.Process.ExecuteProcess();
        Driver.Advance(1);
        Driver.Escape();
        TakeChest();
        // This is the whole balance and not the gain, so it also depends on the coins a new player
        // starts with.
        Assert.Equal((1500, 0), (Player.CoinNum, GameManager.Process.Count));
    }

    [Theory]
    [InlineData(TotalItemType.Item_BgID, "Use_Btn", true)]
    [InlineData(TotalItemType.Item_TileID, "Use_Btn", true)]
    [InlineData(TotalItemType.Item_TileID, "Collect_Btn", false)]
    public void AThemeAmongRewardsIsPresentedAndTheShowEndsWithIt(TotalItemType type, string answer, bool isChosen)
    {
        var item = GameManager.DataTable.Get<DTTotalItemType>().TotalItemData.Last(row => row.TotalItemType == type);
        var isOver = false;
        RewardManager.Instance.AddNeedGetReward(item, 1);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: true, () => isOver = true);
        Driver.AdvanceUntil(IsOpen<GetBGOrTileItemPanel>);
        // The answer is tapped only after the presentation has had 2.2 seconds to play.
        Driver.Advance(2.2f);
        Tap(answer, 1.5f);
        // The callback must have run in each case, but the theme becomes the current one only
        // through Use_Btn. The last row of the type is taken, which must not be the theme already
        // in use, or the case with Collect_Btn would fail.
        Assert.Equal(
            (true, isChosen), (isOver, item.RefID == (type == TotalItemType.Item_BgID ? Player.BGImageIndex : Player.TileImageIndex)));
    }

    [Fact]
    public void AThemeThatIsPutAwayAsItComesTakesItsTitleAlong()
    {
        RewardManager.Instance.AddNeedGetReward(
            GameManager.DataTable.Get<DTTotalItemType>().TotalItemData.Last(row => row.TotalItemType == TotalItemType.Item_TileID), 1);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: true, null);
        Driver.AdvanceUntil(IsOpen<GetBGOrTileItemPanel>);
        // Escape comes as soon as the panel is open, while the title may still be growing; half a
        // second later its scale must be 0 and not what a late animation left.
        Driver.Escape();
        Driver.Advance(0.5f);
        Assert.Equal(0, GameManager.UI.GetUIForm<GetBGOrTileItemPanel>()!.Find<Ribbon>()!.Scale);
    }

    [Fact]
    public void TheLongestLineAndRemarkOfEachLanguageCanBeRead()
    {
        const float smallestSize = 44, tallestBubble = 260;
        var lines = GameManager.DataTable.Get<DTHelp>().HelpDatas.Select(line => "Story." + line.Dialogue).ToList();
        var remarks = GameManager.DataTable.Get<DTIdleDialogue>().IdleDialogueData.Select(row => row.Dialogue).ToList();
        // The room for a line is read from the real panel, so a change of its layout is measured
        // too.
        var page = Open<StoryPanel>(new StoryMoment(1, 0)).Find("Content_Text")!.Size;
        Expect.Nothing(Languages.Supported.SelectMany(language =>
            TooTall(language, lines, smallestSize, page).Concat(TooTall(language, remarks, 42, new(540, tallestBubble)))));

        IEnumerable<string> TooTall(LanguageFacts language, List<string> terms, float size, Vector2 room)
        {
            var texts = Texts.Read(Driver.Stage.Assets, language.Code);
            // The three texts with the most characters stand for all, which saves laying out every
            // one. Each is wrapped to the width of the room and reported if it gets higher than
            // the room; a missing text counts as empty.
            return terms.Select(term => texts.Find(term) ?? "").OrderByDescending(text => text.Length).Take(3).Where(text =>
                new RichText(TextLooks.Reading, size, text) { Reading = true, FontLanguage = language.Code }.HeightAt(room.X) > room.Y);
        }
    }
}
