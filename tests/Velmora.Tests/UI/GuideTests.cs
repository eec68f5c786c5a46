/*
 * Tests the guide menus that lead the player to one button, on top of a running LevelGame. The
 * constructor adds that button to the current centre screen, and both the button and the guide's
 * callbacks write into one list, so a test compares what was heard and in which order. Touches go
 * through Tap, which lets game time pass before and after each, so timing counts in tests that tap
 * more than once.
 */
namespace Velmora.Tests;

public class GuideTests : IDisposable
{
    static readonly Vector2 Elsewhere = new(-400, -700);

    readonly LevelGame game = new();
    readonly List<string> heard = [];
    readonly DelayButton button;

    public GuideTests()
    {
        button = new CandyButton(200, 200) { Clicked = () => heard.Add("acted") };
        GameManager.UI.GetUIGroup(UIFormType.CenterUI)!.CurrentUIForm!.Add(new Node { Y = 100, Children = [button] });
    }

    /// <summary>
    /// Builds a new guide on each read, aimed at the same button and list, so a test can change one
    /// copy using "with" and leave later reads as they were.
    /// </summary>
    Guide Guide => new("Element.Try", button)
    {
        Followed = () => heard.Add("followed"), Skipped = () => heard.Add("skipped"), Ended = () => heard.Add("ended"),
    };

    public void Dispose() => game.Dispose();

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void TheTargetActsEvenWhileItsScreenWaits(bool screenTakesTaps)
    {
        // The screen around the button may be switched off, but the guided button must act all the
        // same. SortOrder is null again afterwards, so nothing of the guide's lift stays on it.
        button.Parent!.Interactable = screenTakesTaps;
        CommonGuideMenu.Show(Guide);
        Tap(button.CanvasPosition);
        Assert.Equal(["acted", "followed", "ended"], heard);
        Assert.Null(button.SortOrder);
    }

    [Fact]
    public void TheFourthTouchElsewhereTidiesUpAndEndsTheStep()
    {
        CommonGuideMenu.Show(Guide);
        // Three stray touches change nothing. The fourth ends the step with neither "followed" nor
        // "skipped", and the button then works as an ordinary one.
        for (var i = 0; i < 3; i++) Tap(Elsewhere);
        Assert.Empty(heard);
        Tap(Elsewhere);
        Assert.Null(button.SortOrder);
        Tap(button.CanvasPosition);
        Assert.Equal(["ended", "acted"], heard);
    }

    [Fact]
    public void AFingerWaitsThreeSecondsBeforeItCanBeSkipped()
    {
        FingerGuideMenu.Show(Guide);
        // Each Tap takes at least 0.55 seconds, so the four come to about 2.2, short of the three
        // after which "Skip" appears.
        for (var i = 0; i < 4; i++) Tap(Elsewhere);
        Assert.False(game.Driver.Shows("Skip"));
        game.Press("Skip");
        Assert.Equal(["skipped", "ended"], heard);
    }

    [Fact]
    public void TheHandAndTheTapFollowATargetThatMoves()
    {
        button.Parent!.Interactable = false;
        CommonGuideMenuByFinger.Show(Guide);
        game.Driver.Advance(0.5f);
        // Moves the button by 300 on both axes. The hand has to follow it, while the box of words
        // keeps to the middle of the canvas at X 0.
        button.Position += new Vector2(300); // as when the map slides in, or a banner comes
        game.Driver.Advance(0.1f);
        var fingertip = GameManager.UI.GetUIForm<CommonGuideMenuByFinger>()!.Find<GuideHand>()!.CanvasPosition;
        Assert.Equal(button.CanvasPosition.Y, fingertip.Y);
        Assert.Equal(0, GameManager.UI.GetUIForm<CommonGuideMenuByFinger>()!.Find<GuideTipBox>()!.CanvasPosition.X);
        Tap(fingertip);
        Assert.Equal(["acted", "followed", "ended"], heard);
    }

    [Fact]
    public void TheArrowFollowsToo()
    {
        CommonGuideMenu.Show(Guide);
        game.Driver.Advance(0.5f);
        var arrow = GameManager.UI.GetUIForm<CommonGuideMenu>()!.Find<GuideArrow>()!;
        var before = arrow.CanvasPosition;
        button.Position += new Vector2(300);
        game.Driver.Advance(1.2f); // there and back
        Assert.True(Vector2.Distance(before + new Vector2(300), arrow.CanvasPosition) < 20);
    }

    [Fact]
    public void TheWordsKeepClearOfWhatElseIsLit()
    {
        var bar = new Node { Y = 500, Size = new(500, 100) };
        button.Parent!.Add(bar);
        CommonGuideMenu.Show(Guide with { Concerned = [bar] });
        game.Driver.Advance(0.5f);
        var words = GameManager.UI.GetUIForm<CommonGuideMenu>()!.Find<GuideTipBox>()!;
        // Y grows upwards, so this compares the lower edge of the words with the upper edge of the
        // bar.
        Assert.True(words.CanvasPosition.Y - words.Height / 2 > bar.CanvasPosition.Y + bar.Height / 2);
    }

    [Fact]
    public void AGuideThatIsSweptAwayEndsToo()
    {
        FingerGuideMenu.Show(Guide);
        game.Driver.Advance(0.5f);
        GameManager.UI.HideUIForm(nameof(FingerGuideMenu));
        game.Driver.Advance(0.1f);
        Assert.Equal(["ended"], heard);
    }

    [Fact]
    public void BetweenTwoGuidesTheScreenBelowStaysDark()
    {
        // The second guide opens from within the end of the first, and its own Ended is the plain
        // one, so the chain stops there.
        CommonGuideMenu.Show(Guide with { Ended = () => CommonGuideMenu.Show(Guide) });
        game.Driver.Advance(0.5f);
        var dark = GameManager.UI.GetUIForm<CommonGuideMenu>()!.Find<CommonGuideImage>()!;
        game.Driver.Tap(button.CanvasPosition);
        for (var frame = 0; frame < 10; frame++)
        {
            game.Driver.AdvanceFrames(1);
            // Frames in which the stage holds its picture are left out. In the others the very
            // same image must be on stage at its full darkness.
            if (!game.Driver.Stage.HoldsPicture) Assert.Equal((true, dark.Darkness), (dark.ActiveInTree, dark.Alpha));
        }
        Assert.Contains("followed", heard);
    }

    [Fact]
    public void ARoundHoleLetsTapsThroughAndReportsOneOfThemAfterHalfASecond()
    {
        var mask = game.Driver.Stage.Root.Add(new CommonGuideImage { TargetAreaClicked = () => heard.Add("hole") });
        mask.OnInit(button.CanvasPosition, radius: 90);
        Tap(button.CanvasPosition + new Vector2(0, 90));
        // This point is about 113 from the centre, outside the radius of 90 though inside the
        // button's square. Four taps therefore give three "acted", and "hole" is heard once.
        Tap(button.CanvasPosition + new Vector2(80, 80)); // in the square around the hole
        Tap(button.CanvasPosition);
        Tap(button.CanvasPosition);
        Assert.Equal(["acted", "hole", "acted", "acted"], heard);
    }

    void Tap(Vector2 place)
    {
        // The wait before the tap lets a menu just opened settle, and the one after it gives the
        // delayed button time to act.
        game.Driver.Advance(0.4f);
        game.Driver.Tap(place);
        game.Driver.Advance(0.15f);
    }
}
