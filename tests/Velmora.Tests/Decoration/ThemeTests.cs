/*
 * Checks backgrounds and tile skins through the panels that sell, give and list them. A test sets
 * the player's level, coins or ids, opens a panel, taps parts by name and then reads the player's
 * data or the shown sprites. The seconds given on opening let the panel come in before the first
 * tap. The last test puts a bare scrolling list on the stage instead of a panel.
 */
using Velmora.Game.Decoration;

namespace Velmora.Tests;

public sealed class ThemeTests : StoryGame
{
    [Fact]
    public void ABoughtBackgroundIsChosenAndTheMedalWaitsForTheFreeOnes()
    {
        Player.NowLevel = 5;
        Player.BuyBGID(4);
        Open<ChangeImagePanel>(seconds: 1.2f);
        Tap("BG3");
        Assert.True(Driver.Shows("Unlocks at level 10"));
        Tap("BG2");
        // Level 5 is enough to sell BG2 but doesn't give it, so the tap leaves background 1 in use
        // until Buy_Btn is pressed.
        Assert.Equal(1, Player.BGImageIndex);
        Tap("Buy_Btn");
        Assert.Equal((2, 400, "BG_2"), (Player.BGImageIndex, Player.CoinNum, ((Sprite)Driver.Find("Preview")).Key));
        Assert.False(Driver.Find("Theme1").Find("Medal")!.Active);
        Tap("BG4"); // bought, although its level isn't reached
        Assert.Equal(4, Player.BGImageIndex);
        Player.NowLevel = 25;
        // Backgrounds 2 and 4 are bought by now, and the rise from level 5 to 25 is all the medal
        // still needed.
        Assert.True(ThemeRules.HasMedal(1));
    }

    [Fact]
    public void ABackgroundThatIsTooDearWaitsUnderTheShop()
    {
        Player.NowLevel = 5;
        // Empties the purse, so the 400 left at the end are the coins from the shop less the
        // price.
        Player.UseItem(TotalItemData.Coin, Player.CoinNum);
        Open<ChangeImagePanel>(seconds: 1.2f);
        Tap("BG2");
        Tap("Buy_Btn", 1);
        ShopGame.Buy(Driver, Driver.Find("Coins_1000").Find("Buy")!);
        Tap("Buy_Btn");
        Assert.Equal((2, 400), (Player.BGImageIndex, Player.CoinNum));
    }

    [Fact]
    public void ASkinIsBoughtByOneTapAndUsedOnlyWhenAsked()
    {
        // Refused for want of coins. The 500 added next are exactly what was missing, as the
        // purchase ends at 0.
        Assert.False(ThemeRules.TryBuySkin(ThemeRules.Skins.GetData(2)));
        Player.AddItemNum(TotalItemData.Coin, 500);
        Open<ChangeImagePanel>(seconds: 1.2f);
        Tap("Tab1");
        TapIn("Skin2", "SkinButton");
        Assert.Equal((0, 1), (Player.CoinNum, Player.TileImageIndex));
        TapIn("Skin2", "SkinButton");
        Assert.Equal(2, Player.TileImageIndex);
        Assert.DoesNotContain(1001, ThemeRules.ListedSkins());
    }

    [Fact]
    public void TheStoryGroupUnfoldsAndGivesWhatIsFinished()
    {
        JumpTo(2);
        Open<ChangeImagePanel>(seconds: 1.2f);
        var list = (ScrollArea)Driver.Find("BG_Scroll");
        list.VerticalPosition = 1;
        Driver.Advance(0.1f);
        Assert.Equal((550, 5), Group());
        Tap("BG1001");
        Tap("BG1002");
        Assert.Equal(1001, Player.BGImageIndex);
        Tap("More_Btn");
        Assert.Equal((3250, 47), Group());

        (float, int) Group() => (list.Columns[0].Height, list.Descendants().OfType<BGStoryCell>().Count(cell => cell.ActiveInTree));
    }

    [Fact]
    public void AChoiceThatDoesNotExistCountsAsTheFirst()
    {
        (Player.BGImageIndex, Player.TileImageIndex) = (777, 77);
        Open<ChangeImagePanel>(seconds: 1.2f);
        Tap("Tab1");
        Assert.Equal(("BG_1", 1), (((Sprite)Driver.Find("Preview")).Key, ThemeRules.ChosenSkin));
        Assert.Equal(1 - 3 / 9f, ThemeRules.ScrollTarget(12, 8, isFirstTime: false));
    }

    [Theory]
    [InlineData("Use_Btn", 3, false)]
    [InlineData("Collect_Btn", 1, true)]
    public void AWonBackgroundIsUsedOrMarkedAsNew(string button, int chosen, bool isMarked)
    {
        // Id 3 is recorded twice, and one tap on Use_Btn must still clear its mark.
        foreach (var id in new[] { 2, 3, 3 }) Player.RecordShowBGRedPoint(id); // each with its win
        Open<GetBGPanel>(userData: 3);
        Tap(button, 2.2f);
        Assert.Equal((chosen, isMarked, false), (Player.BGImageIndex, Player.IsShowBGRedPointById(3), IsOpen<GetBGPanel>()));
        Assert.True(Player.IsShowBGRedPoint); // nobody has looked at the other yet
    }

    /// <summary>
    /// The list is 600 high and a cell 100, so a cell at the upper edge has its centre at 300 - 50
    /// = 250, and one at the lower edge at -250.
    /// </summary>
    [Theory]
    [InlineData(1, Alignment.Upper, 250)]
    [InlineData(1, Alignment.Lower, -250)]
    [InlineData(3, Alignment.Middle, 0)]
    public void AListOfIdsJumpsToAnItemAndKeepsFewCells(int perRow, Alignment alignment, float y)
    {
        var list = Driver.Stage.Root.Add(new GridScrollView<NamedCell>(perRow, new(100, 100))
        {
            Size = new(400, 600), PaddingTop = 30, Spacing = 20,
        });
        list.UpdateData([.. Enumerable.Range(0, 500)]);
        list.JumpTo(240, alignment);
        Driver.AdvanceFrames(2);
        Assert.Equal(y, Driver.Find("Item240").CanvasPosition.Y, 0.5f);
        // A row takes 100 + 20, so 600 holds five of them; the upper bound shows that 500 ids
        // don't get a cell each.
        Assert.InRange(list.Descendants().OfType<NamedCell>().Count(cell => cell.ActiveInTree), 5, 14 * perRow);
    }

    sealed class NamedCell : LoopCell
    {
        /// <summary>
        /// The name follows the id, so a search for Item240 finds whichever cell shows that item
        /// now.
        /// </summary>
        public override void UpdateContent(int item) => Name = $"Item{item}";
    }
}
