namespace Velmora.Tests;

/// <summary>A hurried finger, and the next page that opens under it.</summary>
public sealed class AimTests
{
    [Theory]
    [InlineData("Home", "Chapters", 3, 0.2f, 0, false)]
    [InlineData("Home", "Level 18", 3, 0.2f, 0, true)] // nothing is lost by it
    [InlineData("Home", "Chapters", 3, 0.3f, 0, false)]
    [InlineData("Home", "Chapters", 8, 0.3f, 0, true)] // whoever never rests is heard after a while
    [InlineData("Home", "Chapters", 1, 0.5f, 0, true)]
    [InlineData("Home", "Chapters", 1, 0.2f, 100, true)] // it has looked for another place
    [InlineData("Give up", "Give up", 2, 0.25f, 0, true)]
    public void AFingerThatTapsOnInOnePlacePressesOnlyWhatSaysTheSame(
        string first, string next, int taps, float apart, float away, bool isPressed)
    {
        using var game = new FormStage();
        var pressed = new List<string>();
        game.Show<NextPage>(page => page.Fill(next, () => pressed.Add(next), hearsHaste: next == "Level 18"));
        game.Show<FirstPage>(page => page.Fill(first, () => GameManager.UI.HideUIForm(page)));
        game.Driver.Tap(Vector2.Zero);
        for (var tap = 0; tap < taps; tap++)
        {
            game.Driver.Advance(apart);
            game.Driver.Tap(new Vector2(away, 0));
        }
        game.Driver.Advance(0.1f);
        Assert.Equal(isPressed, pressed.Count > 0);
    }

    [Theory]
    [InlineData(true, false, 0.1f, true)]
    [InlineData(false, false, 0.1f, false)]
    [InlineData(false, false, 0.3f, true)]
    [InlineData(true, true, 0.1f, true)]
    [InlineData(false, true, 0.6f, false)]
    [InlineData(false, true, 0.9f, true)]
    public void ATapOnAPageThatHasJustComeByItselfWasMeantForWhatLayThere(bool isCalled, bool hasPrice, float after, bool isPressed)
    {
        using var game = new FormStage();
        var isNextPressed = false;
        game.Show<NextPage>(page => page.Fill("Claim", () => isNextPressed = true, hasPrice));
        GameManager.UI.HideUIForm(nameof(NextPage));
        void Come() => GameManager.UI.ShowUIForm(nameof(NextPage));
        game.Show<FirstPage>(page => page.Fill("Level 8", isCalled ? Come : () => Tween.Delay(0.5f, Come)));
        game.Driver.Advance(2);
        game.Driver.Tap(new Vector2(-150, 0));
        game.Driver.AdvanceUntil(() => GameManager.UI.GetUIForm<NextPage>() is { Active: true }, 1, "the next page");
        game.Driver.Advance(after);
        game.Driver.Tap(new Vector2(150, 0));
        game.Driver.Advance(0.1f);
        Assert.Equal(isPressed, isNextPressed);
    }

    [Theory]
    [InlineData(0.9f, 0)]
    [InlineData(1.1f, 1)]
    public void AFingerThatTapsOnThroughPagesPaysNothing(float apart, int paid)
    {
        using var game = new FormStage();
        var pays = 0;
        game.Show<NextPage>(page => page.Add(new DelayButton { HasPrice = true, Size = new(400, 200), Clicked = () => pays++ }));
        game.Show<FirstPage>(page => page.Add(new Backdrop { Clicked = () => GameManager.UI.HideUIForm(page) }));
        for (var tap = 0; tap < 5 && pays == 0; tap++)
        {
            game.Driver.Tap(Vector2.Zero);
            game.Driver.Advance(apart);
        }
        Assert.Equal(paid, pays);
    }

    [Fact]
    public void AFingerThatMissedAPriceStillPaysAndOneThatFlicksOnScrolls()
    {
        using var game = new FormStage();
        var (pays, list) = (0, new ScrollView { Size = new(1000, 1500) });
        game.Show<NextPage>(page =>
        {
            for (var i = 0; i < 40; i++)
            {
                list.Content.Add(new DelayButton
                {
                    Name = $"{i}", HasPrice = true, Anchor = Anchors.Top, Size = new(400, 150), Y = -80 - i * 160, Clicked = () => pays++,
                });
            }
            list.Content.Size = new(1000, 6400);
            page.Add(list);
        });
        game.Driver.Advance(3);
        for (var flick = 0; flick < 4; flick++)
        {
            var before = list.Content.Y;
            game.Driver.Drag(new(0, -200), Vector2.Zero, 0.4f);
            game.Driver.Advance(0.5f);
            Assert.NotEqual(before, list.Content.Y);
        }
        Assert.Equal(0, pays);

        game.Driver.Advance(2);
        var button = list.Content.Children.OfType<DelayButton>().MinBy(button => Math.Abs(button.CanvasPosition.Y))!.CanvasPosition;
        game.Driver.Tap(button + new Vector2(215, 0));
        game.Driver.Advance(0.7f);
        game.Driver.Tap(button + new Vector2(180, 0));
        game.Driver.Advance(0.3f);
        Assert.Equal(1, pays);

        game.Driver.Advance(2);
        var input = game.Driver.Stage.Input;
        input.Press(new(0, -240));
        input.Move(new(0, -200));
        game.Driver.AdvanceFrames();
        input.Move(Vector2.Zero);
        game.Driver.Advance(0.3f);
        input.Release(Vector2.Zero); // it has come to rest, and doesn't glide on
        game.Driver.Advance(0.4f);
        game.Driver.Tap(new Vector2(0, -240));
        game.Driver.Advance(0.3f);
        Assert.Equal(2, pays);
    }

    /// <summary>Whoever taps a board away that lies over a price pays nothing with the next tap.</summary>
    [Fact]
    public void APriceThatWasUncoveredUnderTheFingerIsNotPaid()
    {
        using var game = new FormStage();
        var pays = 0;
        game.Show<FirstPage>(page =>
        {
            page.Fill("900", () => pays++, hasPrice: true);
            Backdrop board = null!;
            board = page.Add(new Backdrop { Clicked = () => board.Active = false });
        });
        game.Driver.Advance(3);
        for (var tap = 0; tap < 4; tap++)
        {
            game.Driver.Tap(Vector2.Zero);
            game.Driver.Advance(0.5f);
        }
        Assert.Equal(0, pays);
    }

    [Fact]
    public void APageThatClosesBeforeTheFingerHasRestedIsNotDeafNextTime()
    {
        using var game = new FormStage();
        var presses = 0;
        var page = game.Show<NextPage>(page => page.Fill("Start", () => presses++));
        page.TakeTapsOnceRested(within: 0.6f, secondsOfRest: 0.6f);
        game.Driver.Advance(0.3f);
        game.Driver.Tap(Vector2.Zero);
        page.KillTweens();
        GameManager.UI.HideUIForm(page);
        game.Driver.Advance(0.1f);
        Assert.Equal(0, presses);

        GameManager.UI.ShowUIForm(nameof(NextPage));
        game.Driver.Advance(2);
        game.Driver.Tap(Vector2.Zero);
        game.Driver.Advance(0.1f);
        Assert.Equal(1, presses);
    }

    abstract class Page : CenterForm
    {
        public void Fill(string words, Action clicked, bool hasPrice = false, bool hearsHaste = false) =>
            Add(new DelayButton
            {
                HasPrice = hasPrice, HearsHaste = hearsHaste, Size = new(400, 200), Clicked = clicked,
                Children = [new RichText { Text = words }],
            });
    }

    sealed class FirstPage : Page;

    sealed class NextPage : Page;
}
