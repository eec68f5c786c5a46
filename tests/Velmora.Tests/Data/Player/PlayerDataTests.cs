/*
 * Plays the player's stock, lives, timed items and daily counters against a clock that the tests
 * move at will. A test usually starts with Begin, changes something through Player, moves time
 * with Skip, Frame or Advance, and reads the values again. Kill restarts the game from the files
 * on disk, so what is read after it had been written by then. Skip moves the clock without running
 * a frame, so work done by frames needs a Frame or Advance after it.
 */
namespace Velmora.Tests;

public sealed class PlayerDataTests : IDisposable
{
    readonly PlayerGame game = new();

    /// <summary>
    /// Looked up on each use, because Kill sets up the services again and a kept reference could
    /// belong to the ended game.
    /// </summary>
    static PlayerDataComponent Player => GameManager.PlayerData;

    public void Dispose() => game.Dispose();

    [Fact]
    public void AFreshInstallHasItsStockAndKeepsItWhenItIsQuitAtOnce()
    {
        GameManager.CreateServices();
        Player.Init();
        game.Frame();
        AssertFresh();

        game.Kill();
        AssertFresh();
        // Begin runs Init a second time on saved data, which must not grant the starting stock
        // again.
        game.Begin();
        AssertFresh();

        static void AssertFresh() => Assert.Equal((1000, 2, 5, 1), (Player.CoinNum, Player.StarNum, Player.LifeNum, Player.NowLevel));
    }

    /// <summary>
    /// A life takes 30 minutes and the stock ends at 5. In the first row 65 minutes give two lives
    /// and leave 5 minutes of the third, so 25 remain. In the last row the start lies 10 minutes
    /// ahead, so 30 + 10 = 40 remain.
    /// </summary>
    [Theory]
    [InlineData(2, 65, 4, 25)]
    [InlineData(2, 29, 2, 1)]
    [InlineData(4, 31, 5, 0)]
    [InlineData(0, 100_000, 5, 0)]
    [InlineData(3, -10, 3, 40)]
    public void LivesComeBackWithTheClock(int lives, int minutesAgo, int expected, float toTheNext)
    {
        game.Begin();
        // The stock starts at 5, so adding a negative number brings it down to the wanted count.
        Player.AddItemNum(TotalItemData.Life, lives - 5);
        Player.StartRecoverLifeTime = $"{game.Now.AddMinutes(-minutesAgo):yyyy-MM-dd HH:mm:ss}";

        // This call also books the lives that have come due, so it has to come before the count is
        // read.
        Assert.Equal(toTheNext, Player.GetRecoverLifeTime(), 0.1f);
        Assert.Equal(expected, Player.LifeNum);
        Assert.Equal(expected == 5, Player.StartRecoverLifeTime == "");

        // One frame is enough to put the booked lives on disk. After the restart they must not be
        // booked twice.
        game.Frame();
        game.Kill();
        Assert.Equal(expected, Player.LifeNum);
        Assert.Equal(toTheNext, Player.GetRecoverLifeTime(), 0.1f);
    }

    [Theory]
    [InlineData(45)]
    [InlineData(6_000_000)]
    public void NobodyWaitsForTheDateOfAClockThatWasAhead(int minutes)
    {
        game.Begin();
        game.Skip(TimeSpan.FromMinutes(minutes));
        // The life and the pack leave time stamps from the clock that is ahead. Once it is set
        // back they lie in the future, by 45 minutes in the first row.
        Player.UseItem(TotalItemData.Life, 1);
        CardModel.Instance.CoinToPackTime = Stage.Current.Clock.UtcNow;
        Assert.False(AdsModel.Instance.IsCanShowPiggyBank || CardModel.Instance.CanUseCoinForPack);

        game.Skip(-TimeSpan.FromMinutes(minutes));
        var toTheNext = Player.GetRecoverLifeTime();
        // The wait is at most one full life of 30 minutes; counting from the stamp would make it
        // 75 in the first row.
        Assert.InRange(toTheNext, 0, 30);
        Assert.False(AdsModel.Instance.IsCanShowPiggyBank);
        // The extra 0.1 minute steps past the moment at which the life is due.
        game.Skip(TimeSpan.FromMinutes(toTheNext + 0.1));
        Assert.Equal((0, 5), (Player.GetRecoverLifeTime(), Player.LifeNum));
        game.Skip(TimeSpan.FromDays(4));
        Assert.True(AdsModel.Instance.IsCanShowPiggyBank && CardModel.Instance.CanUseCoinForPack);
    }

    [Theory]
    [InlineData(9)] // a journey west
    [InlineData(100_000)] // an empty battery, until the network tells the date
    public void AClockThatGoesBackForATimeTakesNothing(int hours)
    {
        game.Begin();
        var end = game.Now.AddDays(1);
        Player.AddInfiniteLifeTime(60);
        game.Skip(-TimeSpan.FromHours(hours));
        Assert.NotEqual(0, Player.GetInfiniteLifeTime());
        // With the clock 9 hours back, the end lies 33 hours ahead and 9 hours past the limit, yet
        // it comes back unchanged. A plain minimum would cut it and lose those hours for good.
        Assert.Equal(end, end.AtMost(game.Now.AddDays(1)));
        game.Skip(TimeSpan.FromHours(hours));
        Assert.Equal(60, Player.GetInfiniteLifeTime(), 0.1f);
    }

    /// <param name="days">On which the game was started, one after another.</param>
    [Theory]
    [InlineData(false, 0, 30, 60)]
    [InlineData(true, 0, 1, 2, 364, 2)] // it was ahead, or is it behind now?
    [InlineData(false, 0, 1, 2, 364, 2, 3)]
    [InlineData(true, 0, 1, 2, -150, -149)]
    public void AClockIsInDoubtOnceItWasSetBackAndBesideMostDaysOfPlay(bool isInDoubt, params int[] days)
    {
        // Days count from this first start, so a smaller number than the one before sets the clock
        // back. Going from 364 to 2 raises the doubt, and one more start on day 3, next to days 0
        // to 2, ends it. Day -149 has no such neighbours except -150, so the doubt stays.
        var first = game.Now;
        foreach (var day in days)
        {
            game.Skip(first.AddDays(day) - game.Now);
            game.Begin();
            game.Kill();
        }
        Assert.Equal(isInDoubt, DateModel.Instance.IsClockInDoubt);
    }

    [Fact]
    public void AnOlderSavedGameKnowsOnlyItsLastDayAndDoubtsAClockBeforeThat()
    {
        // Only the last login is known here, and it lies 150 days after the present clock.
        DateModel.Instance.Data.LastLoginDate = game.Now.AddDays(150);
        game.Begin();
        Assert.True(DateModel.Instance.IsClockInDoubt);
    }

    [Fact]
    public void SpendingALifeStartsTheClockOnlyFromAFullStock()
    {
        game.Begin();
        Assert.True(Player.UseItem(TotalItemData.Life, 1));
        var start = Player.StartRecoverLifeTime;
        Assert.NotEqual("", start);
        game.Skip(TimeSpan.FromMinutes(5));
        // The second life leaves the start alone, or the 5 minutes already waited would be lost.
        Player.UseItem(TotalItemData.Life, 1);
        Assert.Equal(start, Player.StartRecoverLifeTime);

        // A start that cannot be read as a date fills the stock instead of stopping the recovery.
        Player.StartRecoverLifeTime = "some day";
        Player.GetRecoverLifeTime();
        Assert.Equal(5, Player.LifeNum);
    }

    [Fact]
    public void AFullPurseNeverBecomesADebt()
    {
        game.Begin();
        // The sum stops at int.MaxValue instead of wrapping round to a negative number. The
        // pending 45 are still counted when 900 are spent, which leaves int.MaxValue + 45 - 900,
        // or 855 below the top.
        Player.AddItemNum(TotalItemData.Coin, int.MaxValue);
        Player.AddAdditionalItem(TotalItemData.Coin, 45);
        Assert.Equal(int.MaxValue, Player.CoinNum);
        Assert.True(Player.UseItem(TotalItemData.Coin, 900));
        Player.SyncAllItemData();
        Assert.Equal(int.MaxValue - 855, Player.CoinNum);
    }

    [Fact]
    public void PendingItemsCanBeSpentAndNoMoreThanThat()
    {
        // CoinNum is the stock plus the pending coins, while GetCurItemNum is the stock alone.
        // Spending 3 of 5 pending coins takes the stock to -3 and the total to 2, so a further 3
        // are refused. SyncAllItemData then moves the pending 5 into the stock: -3 + 5 = 2.
        ItemModel.Instance.Data.ItemDict[TotalItemType.Coin] = 0;
        Player.AddAdditionalItem(TotalItemData.Coin, 5);
        Assert.Equal((5, 0), (Player.CoinNum, Player.GetCurItemNum(TotalItemData.Coin)));

        Assert.True(Player.UseItem(TotalItemData.Coin, 3));
        Assert.False(Player.UseItem(TotalItemData.Coin, 3));
        Assert.Equal((2, -3), (Player.CoinNum, Player.GetCurItemNum(TotalItemData.Coin)));

        Player.SyncAllItemData();
        Assert.Equal((2, 2), (Player.CoinNum, Player.GetCurItemNum(TotalItemData.Coin)));
    }

    [Fact]
    public void TimedItemsRunUpTo99HoursAndCountNothing()
    {
        // Both ways of adding lengthen the same end time at once, 90 + 30 = 120 minutes, and leave
        // no item to count.
        Player.AddItemNum(TotalItemData.InfiniteLifeTime, 90);
        Player.AddAdditionalItem(TotalItemData.InfiniteLifeTime, 30);
        Assert.Equal(120, Player.GetInfiniteLifeTime(), 0.1f);
        Assert.Equal(0, Player.GetItemNum(TotalItemData.InfiniteLifeTime));

        Player.AddInfiniteBoostTime(TotalItemType.MagnifierBoost, 60);
        Assert.Equal("2026-05-04 11:00:00", game.Settings.GetString("PlayerData.InfiniteBoostEndTime_InfiniteMagnifierBoost"));
        Assert.Equal(60, Player.GetInfiniteBoostTime(TotalItemType.InfiniteMagnifierBoost), 0.1f);
        Assert.Equal(0, Player.GetInfiniteBoostTime(TotalItemType.FireworkBoost));

        // This end is 100 hours ahead. Reading it cuts it to 99 hours, or 5940 minutes, and writes
        // the shorter end back.
        game.Settings.SetString("PlayerData.InfiniteLifeEndTime", "2026-05-08 14:00:00");
        Assert.Equal(5940, Player.GetInfiniteLifeTime());
        Assert.Equal("2026-05-08 13:00:00", game.Settings.GetString("PlayerData.InfiniteLifeEndTime"));

        // An unreadable end counts as no time left, and adding then starts from the present.
        game.Settings.SetString("PlayerData.InfiniteLifeEndTime", "never");
        Assert.Equal(0, Player.GetInfiniteLifeTime());
        Player.AddInfiniteLifeTime(10);
        Assert.Equal(10, Player.GetInfiniteLifeTime(), 0.1f);
    }

    [Fact]
    public void WhatWasPaidAndGrantedSurvivesAKillInTheNextFrame()
    {
        game.Begin();
        // Every round grants one star and takes 50 coins, so at level 2 there are 2 + 1 = 3 stars
        // and 1000 - 50 = 950 coins. IsRemoveAds changes with each level, so both of its values
        // must reach the disk.
        for (var level = 2; level <= 12; level++)
        {
            Player.NowLevel = level;
            Player.AddAdditionalItem(TotalItemData.Star, 1);
            Assert.True(Player.UseItem(TotalItemData.Coin, 50));
            Player.BuyBGID(level);
            Player.IsRemoveAds = level % 2 == 0;
            Player.AddInfiniteLifeTime(30);
            game.Frame();
            game.Kill();

            Assert.Equal((level, level + 1, 1050 - 50 * level), (Player.NowLevel, Player.StarNum, Player.CoinNum));
            Assert.Equal((true, level % 2 == 0), (Player.IsOwnBGID(level), Player.IsRemoveAds));
            Assert.Equal(30 * (level - 1), Player.GetInfiniteLifeTime(), 0.5f);
        }
    }

    [Fact]
    public void WhoTurnsAwayLosesNothingOfTheFrame()
    {
        Player.NowLevel = 7;
        // No frame runs between the change and the kill, so losing the focus has to write the data
        // itself.
        Stage.Current.SetFocus(false);
        game.Kill();
        Assert.Equal(7, Player.NowLevel);
    }

    [Fact]
    public void MidnightClearsTheDayAndKeepsTheRest()
    {
        // 13.99 hours after 10:00 it is 23:59:24, so the 60 seconds below cross midnight while the
        // game runs.
        game.Skip(TimeSpan.FromHours(13.99));
        game.Begin();
        Player.NowLevel = 30;
        Player.NormalTurntableCoinSpinTime = 3;
        Player.TurntableCoinSpinGuaranteeLevel = 4;
        Player.IsFirstFreeTurnByDaliy = false;
        Player.RecordDaliyWatchAdsByToday();
        Player.RecordGameToMapCountByDay();
        Player.RecordShowLoginGiftByToday();
        MergeModel.Instance.ShowAdsGetBubbleTime = 5;
        game.Settings.SetInt("Objective.Daily_Pass_Levels", 7);
        // This counts the ads that are left: one watched out of 5 leaves 4.
        Assert.Equal(4, Player.DaliyWatchAdsCountByToday);

        game.Advance(60);
        Assert.Equal(new DateTime(2026, 5, 5), game.Now.Date);
        Assert.Equal((0, 5, 0), (Player.NormalTurntableCoinSpinTime, Player.DaliyWatchAdsCountByToday, Player.GetGameToMapCountByDay()));
        Assert.Equal((true, true), (Player.IsFirstFreeTurnByDaliy, Player.NeedShowLoginGiftByToday()));
        Assert.Equal((new DateTime(2000, 1, 1), 0), (Player.TurntableNextAdsSpinReadyTime, MergeModel.Instance.ShowAdsGetBubbleTime));
        Assert.Equal(0, game.Settings.GetInt("Objective.Daily_Pass_Levels"));
        Assert.Equal((4, 30, 1000), (Player.TurntableCoinSpinGuaranteeLevel, Player.NowLevel, Player.CoinNum));
        Assert.Equal((1, LoginStatus.NEW_DAY), (DateModel.Instance.Data.ContinuousLoginDay, DateModel.Instance.Data.LoginStatus));

        // A whole day without a login lies between, which breaks the run of days.
        game.Skip(TimeSpan.FromDays(2));
        game.Advance(1);
        Assert.Equal((0, LoginStatus.LONG_AGO), (DateModel.Instance.Data.ContinuousLoginDay, DateModel.Instance.Data.LoginStatus));
        Assert.Equal(3, game.Settings.GetInt("Objective.AllTime_Accumulated_Login")); // two whole days after the first login
        Expect.Nothing(game.Errors);
    }

    /// <summary>Countdowns to midnight end in that frame, and their owners must find the new day.</summary>
    [Fact]
    public void TheDayTurnsInTheFirstFrameAfterMidnight()
    {
        game.Begin();
        for (var night = 0; night < 2; night++) // one of them might meet a check of every second by chance
        {
            // Lands exactly on midnight, so the single frame after it is the first of the new day.
            game.Skip(game.Now.Date.AddDays(1) - game.Now);
            game.Frame();
            Assert.Equal(game.Now.Date, DateModel.Instance.Data.LastLoginDate.Date);
        }
    }

    [Fact]
    public void APlayerGetsANameAndAFaceWhenTheyAreFirstRead()
    {
        Assert.Matches("^User[0-9]{3}$", Player.PlayerName);
        // The name is drawn once and kept; a new draw on each read would differ here.
        Assert.Equal(Player.PlayerName, Player.PlayerName);
        Assert.InRange(Player.HeadPortrait, 1, 9);

        Player.SetPlayerNameByLogin("Ada");
        // The first login name replaces the drawn one, and a later one does not replace the first.
        Player.SetPlayerNameByLogin("Eve");
        Assert.Equal("Ada", Player.PlayerName);
        // Asking changes the answer: the first call says no, and the next two say yes.
        Assert.Equal([false, true, true], Enumerable.Range(0, 3).Select(_ => Player.IsCanShowGuideByLevel()));
    }
}
