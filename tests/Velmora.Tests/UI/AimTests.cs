/*
 * Tests how long a DelayButton ignores taps after it comes into view, and how a Veil speeds up the
 * clock. NextPage holds the button or the veil, and Cover lies above it until it is tapped away.
 * Taps go to Vector2.Zero, where whichever form is on top receives them.
 */
namespace Velmora.Tests;

/// <summary>A hurried finger, and the next page that opens under it.</summary>
public sealed class AimTests
{
    /// <summary>
    /// An ordinary button wakes between 0.1 and 0.4 after it is shown, a final one between 0.6 and
    /// 0.9.
    /// </summary>
    [Theory]
    [InlineData(false, 0.1f, false)]
    [InlineData(false, 0.4f, true)]
    [InlineData(true, 0.6f, false)]
    [InlineData(true, 0.9f, true)]
    public void AButtonActsOnceItCouldBeSeenAndAPriceOnceItCouldBeRead(bool isFinal, float after, bool isPressed)
    {
        using var game = new FormStage();
        var presses = 0;
        game.Driver.Advance(2);
        game.Show<NextPage>(page => page.Fill(() => presses++, isFinal));
        // Hidden and shown again, because the delay must begin anew at each showing. One counted
        // from the first showing would long be over.
        GameManager.UI.HideUIForm(nameof(NextPage));
        game.Driver.Advance(2);
        GameManager.UI.ShowUIForm(nameof(NextPage));
        game.Driver.Advance(after);
        game.Driver.Tap(Vector2.Zero);
        game.Driver.Advance(0.1f);
        Assert.Equal(isPressed, presses > 0);
    }

    [Theory]
    [InlineData(0.15f)]
    [InlineData(0.7f)]
    public void AFingerThatNeverRestsPaysWithItsFirstTapOnAPriceThatCouldBeRead(float apart)
    {
        using var game = new FormStage();
        var (uncoveredAt, paidAt) = (0.0, 0.0);
        game.Show<NextPage>(page => page.Fill(() => paidAt = Now(), isFinal: true));
        game.Show<Cover>(page => page.Add(new Backdrop { Clicked = () => Leave(page) }));
        // The bound ends the loop if no tap ever pays. paidAt then stays 0 and the range below
        // fails.
        while (paidAt == 0 && Now() < 5)
        {
            game.Driver.Tap(Vector2.Zero);
            game.Driver.Advance(apart);
        }
        // The button wakes after 0.8, and the next tap may come a whole interval later: with taps
        // 0.7 apart, payment falls between 0.8 and 1.6.
        Assert.InRange(paidAt - uncoveredAt, 0.8, 0.8 + apart + 0.1);

        double Now() => game.Driver.Stage.Clock.UnscaledTime;

        void Leave(UIForm page)
        {
            GameManager.UI.HideUIForm(page);
            uncoveredAt = Now();
        }
    }

    [Fact]
    public void ATapOnAVeilHastensButNotWhatOpensAboveIt()
    {
        using var game = new FormStage();
        game.Show<NextPage>(page => page.Add(new Veil()));
        game.Driver.Tap(Vector2.Zero);
        Assert.InRange(Second(), 10, 30);
        game.Show<Cover>(page => page.Add(new Backdrop()));
        Assert.Equal(1, Second(), 0.01);

        // How far the game's clock moves while the driver advances by one: 10 to 30 under a tapped
        // veil, 1 once another form lies above.
        double Second()
        {
            var start = game.Driver.Stage.Clock.Time;
            game.Driver.Advance(1);
            return game.Driver.Stage.Clock.Time - start;
        }
    }

    sealed class NextPage : CenterForm
    {
        public void Fill(Action clicked, bool isFinal) =>
            Add(new DelayButton { IsFinal = isFinal, Size = new(400, 200), Clicked = clicked });
    }

    sealed class Cover : PopupMenuForm;
}
