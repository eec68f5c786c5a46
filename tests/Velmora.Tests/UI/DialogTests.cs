/*
 * Tests smaller dialogs and controls, each on its own FormStage: the rating menu, the dark layer
 * behind rewards, the list of elements, the dropdown and the cutting of names. Taps go through the
 * driver, and time is advanced between them so that fades and closing forms can finish.
 */
namespace Velmora.Tests;

public class DialogTests
{
    [Fact]
    public void FiveStarsLeadToTheStoreAndFewerEndThere()
    {
        using var game = new FormStage();
        var review = new AskingReview();
        Outside.Review = review;
        var links = ((NoDesktop)game.Driver.Stage.Desktop).OpenedLinks;

        Rate("Star4");
        Assert.Equal((0, 0), (review.Asked, links.Count));
        Rate("Star5");
        Assert.Equal((1, 0), (review.Asked, links.Count)); // the store asks within the game, once
        Rate("Star5");
        Assert.Equal((1, 1), (review.Asked, links.Count));

        void Rate(string star)
        {
            // Tapping Rate without a star must leave the menu open. Only after a star is chosen
            // does the same button close it.
            var menu = game.Show<EvaluationMenu>();
            game.Driver.Tap("Rate"); // nothing is chosen yet
            game.Driver.Advance(0.2f);
            Assert.True(menu.Active);
            game.Driver.Tap(star);
            game.Driver.Advance(0.2f);
            game.Driver.Tap("Rate");
            game.Driver.Advance(0.5f);
            Assert.False(menu.Active);
        }
    }

    [Fact]
    public void TheDarkBehindRewardsIsOnlyTappedWhileItMayBe()
    {
        using var game = new FormStage();
        var taps = 0;
        var dark = game.Driver.Stage.Root.Add(new BlackBgManager { Clicked = () => taps++ });
        dark.OnShow(fadeTime: 1);
        game.Driver.Advance(0.5f);
        // Halfway through the fade the layer must be neither clear nor at its full darkness.
        Assert.InRange(dark.Alpha, 0.1f, 0.89f);
        dark.OnShow(fadeTime: 1, interactable: false, bgAlpha: 0.5f); // it is there already: no second fade
        Assert.Equal(0.5f, dark.Alpha);
        game.Driver.Tap(Vector2.Zero);
        dark.OnShow();
        game.Driver.Tap(Vector2.Zero);
        // Two taps, one count: the first fell while the layer was shown as not interactable, the
        // second after OnShow had restored the default.
        Assert.Equal(1, taps);

        dark.OnHide(fadeTime: 1);
        game.Driver.Advance(0.5f);
        // Hiding without a fade time cuts the running fade short, so the layer is inactive at
        // once.
        dark.OnHide();
        Assert.False(dark.Active);
    }

    [Fact]
    public void ElementsOpenWithTheirLevel()
    {
        using var game = new FormStage();
        // At level 11 ice is already described, and glue is not yet.
        GameManager.PlayerData.NowLevel = 11;
        game.Show<ElementDescribeMenu>();
        Assert.True(game.Driver.Shows("Element.IceInfo"));
        Assert.False(game.Driver.Shows("Element.GlueInfo"));
    }

    [Fact]
    public void ADropdownOpensWhereThereIsRoomAndChoosesOnce()
    {
        using var game = new FormStage();
        var chosen = new List<int>();
        var list = game.Driver.Stage.Root.Add(new CandyDropdown(400, ["Ant", "Bee", "Cat"]) { Y = -850, Switched = chosen.Add });
        game.Driver.Tap(list);
        // The list stands near the edge of the canvas, so its entries must open towards the middle
        // to be reachable.
        Assert.True(game.Driver.FindText("Bee").CanvasPosition.Y > list.Y);
        game.Driver.TapText("Bee");
        Assert.Equal((false, 1), (list.IsOpen, list.Chosen));

        game.Driver.Tap(list);
        game.Driver.Tap(new Vector2(0, 800)); // beside it
        Assert.False(list.IsOpen);
        // Closing the list by a tap beside it does not report a choice again.
        Assert.Equal([1], chosen);
    }

    /// <summary>
    /// The length counts letters as they are seen. Each farmer is one letter made of five chars, so
    /// a limit of 2 keeps two whole ones, where cutting by chars would split the first.
    /// </summary>
    [Theory]
    [InlineData("Konstanze", 9, "Konstanze")]
    [InlineData("Konstanze", 4, "Kons...")]
    [InlineData("👩‍🌾👩‍🌾👩‍🌾", 2, "👩‍🌾👩‍🌾...")]
    public void LongNamesAreCutBetweenLetters(string name, int length, string shown) =>
        Assert.Equal(shown, NamePanelManager.CutLongName(name, length));

    sealed class AskingReview : Velmora.Platform.IReview
    {
        public int Asked;

        /// <summary>
        /// Answers at once with true and counts the requests, so a second five-star rating can be
        /// told from the first.
        /// </summary>
        public void Ask(Action<bool> answer)
        {
            Asked++;
            answer(true);
        }
    }
}
