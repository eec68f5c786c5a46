/*
 * Tests the texts and callbacks of countdowns, sliders, map buttons and item amounts. Tests of
 * wording get their stage from Speaking, which loads a language, while the others use a plain
 * FormStage and look for bare terms such as Common.Level. Ends of countdowns are set relative to
 * Start, and the driver then moves the clock past them.
 */
namespace Velmora.Tests;

public class CounterTests
{
    /// <summary>
    /// The moment at which the clock of a new FormStage stands. If the two differed, the countdowns
    /// below would end too early or too late.
    /// </summary>
    static readonly DateTime Start = new(2026, 5, 4, 10, 0, 0);

    /// <summary>
    /// Below an hour minutes and seconds are written, from one hour on the hours too, and from one
    /// day on just days and hours: the ten minutes of the last case are dropped.
    /// </summary>
    [Theory]
    [InlineData("0:59:59", "59:59")]
    [InlineData("1:00:00", "01:00:00")]
    [InlineData("1.03:10:00", "1d 3h")]
    public void ACountdownWritesWhatIsLeft(string left, string shown)
    {
        using var game = Speaking(Language.English);
        Assert.Equal(shown, CountdownTimer.Write(TimeSpan.Parse(left, System.Globalization.CultureInfo.InvariantCulture)));
    }

    [Fact]
    public void TimesAreWrittenInThePlayersLanguage()
    {
        using var game = Speaking(Language.Japanese);
        Assert.Equal("1日3時間", CountdownTimer.Write(TimeSpan.FromHours(27)));
        Assert.Equal("30分", EngineExtension.ItemText(30, TotalItemData.InfiniteLifeTime));
    }

    /// <summary>
    /// One day and three hours are written as 24 + 3 = 27 hours.
    /// </summary>
    [Fact]
    public void ACountdownWithoutDaysCountsHours() =>
        Assert.Equal("27:00:00", CountdownTimer.Write(TimeSpan.FromHours(27), useDays: false));

    [Fact]
    public void TheEndOfACountdownIsToldOnce()
    {
        using var game = new FormStage();
        var ended = 0;
        var bar = game.Driver.Stage.Root.Add(new ClockBar { CountdownOver = () => ended++ });
        bar.StartCountdown(Start.AddSeconds(2));
        game.Driver.Advance(1.5f);
        // Half a second is left. The text cuts the fraction and already reads 00:00, but the end
        // has not been told.
        Assert.Equal(("00:00", 0), (bar.Text, ended));
        game.Driver.Advance(3);
        Assert.Equal((false, 1), (bar.IsStart, ended));

        bar.StartCountdown(Start.AddDays(-1)); // long over: told in the next frame
        // StartCountdown does not call back by itself, even for an end that is past, so the count
        // is still 1 here.
        Assert.Equal(1, ended);
        game.Driver.AdvanceFrames(3);
        Assert.Equal(2, ended);
    }

    [Fact]
    public void AnOfflineCountdownWaits()
    {
        using var game = new FormStage();
        var ended = 0;
        var timer = game.Driver.Stage.Root.Add(new CountdownTimer { CountdownOver = () => ended++ });
        // The end passes while the timer is offline. It is held back, not lost, and is told within
        // two frames of coming online.
        timer.SetOffline(true);
        timer.StartCountdown(Start.AddSeconds(1));
        game.Driver.Advance(2);
        Assert.Equal(("Common.Offline", 0), (timer.Term, ended));
        timer.SetOffline(false);
        game.Driver.AdvanceFrames(2);
        Assert.Equal(("Story.Finished", 1), (timer.Term, ended));
    }

    [Fact]
    public void ASliderCountsUpToItsTotal()
    {
        using var game = new FormStage();
        var slider = game.Driver.Stage.Root.Add(new SimpleSlider(400, 50) { TotalNum = 10 });
        string Shown() => slider.Find<RichText>()!.Text;

        slider.Value = 0.3f;
        Assert.Equal("3 / 10", Shown());
        // The number 12 is kept although the text stops at the total, so it appears once exceeding
        // is allowed.
        slider.CurrentNum = 12;
        Assert.Equal("10 / 10", Shown());
        slider.AllowExceedTotalNum = true;
        slider.Refresh();
        Assert.Equal("12 / 10", Shown());

        var done = 0;
        slider.DOValue(1, 20, 0.5f, () => done++);
        slider.DOValue(5, 20, 0.5f, () => done++); // takes over from the first
        game.Driver.Advance(1);
        // 5 of 20 gives 0.25. Only the second callback has run: the run that was replaced never
        // reports its end.
        Assert.Equal(("5 / 20", 0.25f, 1), (Shown(), slider.Value, done));

        (slider.TotalNum, slider.CurrentNum) = (0, 0);
        // A total of zero counts as full, so there is no division by zero to show.
        Assert.Equal(("0 / 0", 1f), (Shown(), slider.Value));
    }

    /// <summary>
    /// Opens the protected Show methods of MapButtonBase to the tests and counts the clicks that
    /// get through.
    /// </summary>
    sealed class Entrance() : MapButtonBase("Trophy", "Things[trophy]", Skin.Violet)
    {
        public int Clicks;

        public void Close(int level) => ShowLocked(level);

        public void Open(DateTime end, bool isDeadline = false) => ShowTime(end, () => ShowCaption("Over"), isDeadline);

        public override void OnButtonClick() => Clicks++;
    }

    [Fact]
    public void AMapButtonShowsOneThingBelowItsPicture()
    {
        using var game = new FormStage();
        var entrance = game.Driver.Stage.Root.Add(new Entrance());
        entrance.Close(40);
        entrance.SetWarningSign(true, 3);
        Assert.True(game.Driver.Shows("Common.Level") && game.Driver.Shows("3"));

        entrance.Open(Start.AddSeconds(2));
        entrance.SetWarningSign(false);
        // Shows also finds parts of a text, so "00:0" fits whichever second the clock is at. The
        // level and the sign's number must both have made way.
        Assert.True(game.Driver.Shows("00:0") && !game.Driver.Shows("Common.Level") && !game.Driver.Shows("3"));
        game.Driver.Advance(2.5f);
        Assert.True(game.Driver.Shows("Over") && !game.Driver.Shows("Story.Finished"));

        // A covered button ignores the tap, a revealed one takes it: two taps, one click.
        entrance.OnCover();
        game.Driver.Tap(entrance);
        entrance.OnReveal();
        game.Driver.Tap(entrance);
        game.Driver.Advance(0.2f);
        Assert.Equal(1, entrance.Clicks);
    }

    [Fact]
    public void AMapButtonWarnsOnTheLastDay()
    {
        using var game = new FormStage();
        var entrance = game.Driver.Stage.Root.Add(new Entrance());
        var clock = entrance.Find<ClockBar>()!;
        // Two seconds more than a day are left, so three seconds later the last day has begun.
        entrance.Open(Start.AddDays(1).AddSeconds(2), isDeadline: true);
        Assert.False(clock.Urgent);
        game.Driver.Advance(3);
        Assert.True(clock.Urgent);
        // Five hours are left, but this end is no deadline. The warning from the previous one must
        // be taken back.
        entrance.Open(Start.AddHours(5));
        Assert.False(clock.Urgent);
    }

    /// <summary>
    /// 75 minutes are 1.25 hours: the prompt's slot cuts that to 1h, the others write it in full.
    /// Below an hour all three write minutes.
    /// </summary>
    [Theory]
    [InlineData(59, "59m", "59m")]
    [InlineData(75, "1.25h", "1h")]
    [InlineData(150, "2.5h", "2h")]
    public void OnlyAPromptsSlotCountsWholeHours(int minutes, string written, string prompted)
    {
        using var game = Speaking(Language.English);
        ItemSlot[] slots = [new(), new Game.TilePass.RoyalItemSlot(168, isRoyalReward: true), new PromptItemSlot()];
        foreach (var slot in slots) slot.OnInit(TotalItemData.InfiniteLifeTime, minutes);
        Assert.Equal([written, written, prompted], slots.Select(slot => slot.Amount));
    }

    [Fact]
    public void AmountsAreWrittenTheSameEverywhere()
    {
        using var game = Speaking(Language.English);
        TotalItemData coins = TotalItemData.Coin, lives = TotalItemData.InfiniteLifeTime, magnet = TotalItemData.Prop_Absorb;
        Assert.Equal(
            ["1500", "x3", "x 3"],
            [
                EngineExtension.ItemText(1500, coins),
                EngineExtension.ItemText(3, magnet),
                EngineExtension.ItemText(3, magnet, tight: false),
            ]);
        // Lives are given in minutes and written in hours with at most two decimals here: 100 / 60
        // becomes 1.67.
        Assert.Equal(
            ["59m", "1h", "1.5h", "1.67h", "2 h"],
            [
                .. new[] { 59, 60, 90, 100 }.Select(num => EngineExtension.ItemText(num, lives)),
                EngineExtension.ItemText(120, lives, tight: false),
            ]);
        // Time gets no plus sign, and its unit stands apart even in the tight form.
        Assert.Equal(
            ["+5", "+ 5", "30 m"],
            [
                EngineExtension.ItemAddText(5, coins),
                EngineExtension.ItemAddText(5, coins, tight: false),
                EngineExtension.ItemAddText(30, lives),
            ]);
        Assert.Equal(["999", "1 000 000"], [EngineExtension.GroupDigits(999), EngineExtension.GroupDigits(1000000)]);
    }

    /// <summary>
    /// Chooses the language before Init runs. The caller owns the stage and has to dispose of it.
    /// </summary>
    static FormStage Speaking(Language language)
    {
        var game = new FormStage();
        GameManager.Localization.Language = language;
        GameManager.Localization.Init();
        game.Driver.AdvanceFrames();
        return game;
    }
}
