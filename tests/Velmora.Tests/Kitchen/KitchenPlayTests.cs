/*
 * Plays kitchen levels straight on KitchenPlay and checks the belt's climb and loss, the bar,
 * customers and waves, coins, holds and orders. Most tests build a small level with Level or
 * Harvest, let Start run it to the first moving frame, then alternate Take or Cook with Pass,
 * which steps time in fixed frames. The random generators get fixed seeds, so a failing case can
 * be repeated. The last test differs: it reads the game's own tables through a StageDriver and
 * lets a bot play them to measure how hard they are.
 */
using Velmora.Game.Kitchen;

namespace Velmora.Tests;

/// <summary>The rules of a kitchen level, without a stage.</summary>
public sealed class KitchenPlayTests
{
    const float Frame = Clock.FrameSeconds;

    [Fact]
    public void AnUntouchedBeltWarnsThenLosesAndAContinueRewindsIt()
    {
        var play = Start(Level(), speed: 20, growth: 3);
        List<(string, double)> moments = [];
        // Counted from the first moving frame, since Start has already played the opening. The cap
        // of 9999 keeps a belt that never loses from hanging the test.
        var frames = 0;
        play.Belt.Changed += _ => Note("row");
        play.WarningChanged += () => Note("warning");
        play.PhaseChanged += () => Note($"{play.Phase}");
        while (!play.IsLost && ++frames < 9999) play.Advance(Frame);
        Assert.Equal([("row", 6.7), ("row", 13.4), ("warning", 15.4), ("row", 20.1), ("LostAtTop", 24.8)], moments);

        var topRow = play.Belt.Columns.Select(column => column[^1]).ToList();
        play.Continue();
        // The rewound belt goes on at 23: the starting speed of 20 plus the growth of 3, once.
        Assert.Equal((-140, 4, 23f), ((int)MathF.Round(play.Belt.Top), play.Belt.Rows, play.Belt.Speed));
        Assert.Equal(topRow, play.Belt.Columns.Select(column => column[^1]));

        // the end of the belt's move doesn't wake a level that something else holds
        play.Hold(KitchenHold.Attention);
        Pass(play, 1);
        Assert.False(play.IsRunning);
        play.Release(KitchenHold.Attention);
        Assert.True(play.IsRunning);

        // The counter is raised before Advance, so an event includes the frame it happens in.
        // Rounding to tenths lets the times be compared with plain literals.
        void Note(string what) => moments.Add((what, Math.Round(frames * Frame, 1)));
    }

    [Theory]
    [InlineData(0, 4, KitchenPhase.Playing)]
    [InlineData(3, 7, KitchenPhase.LostByBar)]
    public void AfterThreePairsOnlyAThirdSavesTheBar(int seventh, int held, KitchenPhase phase)
    {
        var play = Start(Level(), speed: 40);
        // Eleven seconds at speed 40 must bring up enough rows for Take to find two or three of a
        // kind.
        Pass(play, 11);
        var kinds = play.Data.CurrentTileTypeList;
        foreach (var place in (int[])[0, 1, 2, 0, 1, 2]) Take(play, kinds[place]);
        Assert.Equal([kinds[0], kinds[0], kinds[1], kinds[1], kinds[2], kinds[2]], play.Bar.Tiles.Select(tile => tile.Kind));
        // With six held, a third of kind 0 completes a set and leaves 7 - 3 = 4. A fourth kind
        // makes seven tiles without a set, which loses the level.
        Take(play, kinds[seventh]);
        Assert.Equal((held, phase), (play.Bar.Held, play.Phase));
    }

    [Fact]
    public void AWaveFillsTheCounterAgainWhenOneIsLeft()
    {
        var play = Start(Level(kinds: 1, waves: "3,1"));
        List<int> standing = [play.Counter.Customers.Count];
        while (play.Phase == KitchenPhase.Playing)
        {
            Cook(play, play.Data.CurrentTileTypeList[0]);
            Pass(play, 3);
            standing.Add(play.Counter.Customers.Count);
        }
        // Six customers in all. Three stand, two are served, and the one left brings in two more.
        // Two further servings again leave one, but only the sixth is still to come, so two stand,
        // then one, then none.
        Assert.Equal([3, 2, 3, 2, 2, 1, 0], standing);
        Assert.Equal((KitchenPhase.Won, 6), (play.Phase, play.Counter.Praise));
    }

    [Fact]
    public void WhatTheFirstGuideAsksForLiesOnTheBelt() => Assert.All(Enumerable.Range(0, 20), seed =>
    {
        var play = new KitchenPlay(new() { StartingSpeed = 10 }, Level(kinds: 11), 0, new(seed), isGuided: true);
        // The first tile of each column doesn't count as in sight, so the guide must find its set
        // among the others.
        var inSight = play.Belt.Columns.SelectMany(column => column.Skip(1));
        Assert.True(inSight.Count(tile => tile.Kind == play.Data.Orders[0].NeedFoodId[0]) >= ChosenBar.SetSize);
    });

    [Fact]
    public void CoinsThatHaveMetArePaidThoughTheLevelIsLostMeanwhile()
    {
        var play = Start(Level(coins: 50), speed: 40);
        var (coin, paid) = (play.Data.CoinKind, 0);
        play.Cashed += _ => paid++;
        while (play.Belt.Top < Belt.FailureLine - 5) play.Advance(Frame);
        // At speed 40 the last 5 units take an eighth of a second, less than the coins need to be
        // paid, so the loss falls in between.
        Cook(play, coin);
        while (!play.IsLost) play.Advance(Frame);
        Assert.Equal((0, 3), (paid, play.Bar.Tiles.Count()));
        Pass(play, 1);
        play.Continue();
        Assert.Equal((1, 0), (paid, play.Bar.Tiles.Count()));
    }

    [Fact]
    public void ASetThatLandsInAPauseWaitsForItsCustomer()
    {
        var play = Start(Level(kinds: 1));
        Cook(play, play.Data.CurrentTileTypeList[0]);
        // Held before another frame passes, so the three tiles come to rest while the level stands
        // still.
        play.Hold(KitchenHold.Question);
        Pass(play, 5);
        Assert.Equal((3, 0), (play.Bar.Tiles.Count(), play.Counter.Praise));
        play.Release(KitchenHold.Question);
        Pass(play, 3);
        Assert.Equal((0, 1), (play.Bar.Tiles.Count(), play.Counter.Praise));
    }

    [Fact]
    public void NothingLosesALevelWhoseLastTwoCustomersAreLeaving()
    {
        var play = Start(Level(kinds: 1, customers: 2, waves: "2"), speed: 40);
        while (play.Belt.Top < Belt.FailureLine - 20) play.Advance(Frame);
        List<KitchenPhase> phases = [];
        play.PhaseChanged += () => phases.Add(play.Phase);

        // from two columns, so that the top stays where it is
        foreach (var tile in play.Belt.Columns.Take(2).SelectMany(column => column.TakeLast(3)).ToList()) Assert.True(play.Tap(tile));
        // Four seconds at speed 40 would carry the belt 160 units, far beyond the 20 left to the
        // failure line, so a belt that could still lose would show up in the phases.
        Pass(play, 4);
        Assert.Equal([KitchenPhase.Ending, KitchenPhase.Won], phases);
    }

    [Fact]
    public void WildTappingNeverLosesOrDoublesATile()
    {
        for (var seed = 0; seed < 20; seed++)
        {
            var random = new Rng(seed);
            var play = Start(Level(kinds: 3, customers: 30), speed: 30, seed: seed);
            HashSet<FoodTile> known = [], gone = [];
            play.Served += (set, _) => Leave(set);
            play.Wasted += Leave;
            for (var tap = 0; tap < 600 && !play.IsLost; tap++)
            {
                known.UnionWith(play.Belt.Columns.SelectMany(column => column));
                if (random.Chance(0.1)) play.Hold(KitchenHold.Guide);
                if (random.Chance(0.3)) play.Release(KitchenHold.Guide);
                // The pick includes tiles that are in the bar or already gone, so taps that have
                // nothing to take are tried too, some of them during a hold.
                play.Tap(random.Pick([.. known]));
                FoodTile[] all = [.. play.Belt.Columns.SelectMany(column => column), .. play.Bar.Tiles, .. gone];
                // A tile in two places makes the list longer than the set, and a vanished one
                // makes it shorter.
                Assert.True(all.Length == known.Count && known.SetEquals(all));
                play.Advance(0.1f);
            }

            void Leave(FoodTile[] set) => Assert.All(set, tile => Assert.True(gone.Add(tile)));
        }
    }

    /// <summary>
    /// The table starts with 6 kinds. Three failures take one away, and nine stop at its minimum of
    /// 4.
    /// </summary>
    [Theory]
    [InlineData(0, 6)]
    [InlineData(3, 5)]
    [InlineData(9, 4)]
    public void FailuresTakeKindsAwayAndOnlyIngredientsAreOrdered(int failures, int kinds)
    {
        // one ingredient for orders of two: the row is faulty, and must not hang
        var data = new KitchenGamePanelData(Harvest("27"), failures, new(1));
        Assert.Equal(kinds, data.CurrentTileTypeList.Distinct().Count());
        Assert.All(data.Orders, order => Assert.Equal([27], order.NeedFoodId));
        Assert.All(Enumerable.Range(0, 50), _ => Assert.Contains(27, data.DrawRow(Belt.Width, [27])));
    }

    [Fact]
    public void AHarvestGuestSulksAndAFinishedOrderLowersTheBelt()
    {
        var play = Start(Harvest("1"), speed: 20);
        var (sulks, sunk) = (0, 0f);
        play.Counter.Sulked += _ => sulks++;
        play.Sank += way => sunk += way;
        // No sulk may come in these 8.4 seconds; by the end of the test, at about 19.4, there have
        // been two.
        Pass(play, 8.4f);
        Assert.Equal(0, sulks);
        Pass(play, 9);
        Cook(play, 1);
        Pass(play, 2);
        Assert.Equal((2, 140f), (sulks, sunk));
    }

    [Fact]
    public void TheBotWinsMostLevelsWithinThreeMinutesAndASlowHandAfterFourTriesOrByGoingOn()
    {
        using var driver = new StageDriver();
        // Pairs each task with the level at the same place in its table. The harvest rows are cast
        // to the diner's types so that both kitchens fit one list.
        var stages = Read<DTKitchenTaskData>().KitchenTaskDatas.Zip(Read<DTKitchenLevelData>().KitchenLevelDatas).Concat(
            Read<DTHarvestKitchenTaskData>().KitchenTaskDatas.Zip(
                Read<DTHarvestKitchenLevelData>().KitchenLevelDatas,
                (task, level) => ((DTKitchenTaskDatas)task, (DTKitchenLevelDatas)level)));
        var (lost, saved) = (0, 0);
        Assert.All(stages, stage =>
        {
            var plays = Enumerable.Range(0, 20).Select(seed => new KitchenPlay(stage.Item1, stage.Item2, 0, new(seed))).ToList();
            Assert.All(plays, play => Assert.InRange(new KitchenBot(play, new(1)).PlayOut(), 5, 180));
            Assert.InRange(plays.Count(play => !play.IsLost), 11, 20);

            var retries = Enumerable.Range(0, 10).Select(seed => new KitchenPlay(stage.Item1, stage.Item2, 4, new(seed))).ToList();
            foreach (var play in retries) new KitchenBot(play, new(1), KitchenBot.Slow).PlayOut();
            Assert.InRange(retries.Count(play => !play.IsLost), 5, 10);

            var goingOn = KitchenBot.CountSaved(stage.Item1, stage.Item2, levels: 20);
            (lost, saved) = (lost + goingOn.Lost, saved + goingOn.Saved);
        });
        // Summed over the stages, because one stage may lose too few levels to judge. The division
        // drops the remainder: of 7 lost levels, 4 must be saved.
        Assert.True(saved > lost / 2, $"Who pays to go on wins only {saved} of {lost} levels");

        T Read<T>() where T : class, new() => TableReader.Read<T>("", driver.Stage.Assets.ReadBytes($"Tables/{typeof(T).Name}.json"));
    }

    /// <summary>
    /// The normal and minimum numbers of kinds are equal, so failures take none away and a test
    /// gets the number it asks for.
    /// </summary>
    static DTKitchenLevelDatas Level(int kinds = 4, int customers = 6, string waves = "1", int coins = 0) => new()
    {
        TargetCustomer = customers, NormalTileNumber = kinds, MinTileNumber = kinds, FoodTypeNumber = 1, FoodNumber = "1",
        FoodProbability = "1", WaveCustomerNum = waves, CoinProbability = coins,
    };

    static DTHarvestKitchenLevelDatas Harvest(string foods) => new()
    {
        TargetCustomer = 6, NormalTileNumber = 6, MinTileNumber = 4, FailedNumber = 2, FoodTypeNumber = 2, FoodNumber = "1",
        FoodProbability = "1", WaveCustomerNum = "1", FoodNeedNumber = foods, EmotionReduce = 2,
    };

    /// <summary>Up to the frame in which the belt first moves.</summary>
    static KitchenPlay Start(DTKitchenLevelDatas level, float speed = 10, float growth = 0, int seed = 1)
    {
        var play = new KitchenPlay(new() { StartingSpeed = speed, StartingLineNum = 2, GrowthRate = growth }, level, 0, new(seed));
        play.Open();
        while (!play.IsRunning) play.Advance(Frame);
        return play;
    }

    static void Pass(KitchenPlay play, float seconds)
    {
        // A part of a frame counts as a whole one, so at least the given time passes.
        for (var i = 0; i < seconds / Frame; i++) play.Advance(Frame);
    }

    /// <summary>
    /// The predicate taps while it searches. The kind is compared first, so no other kind is
    /// touched, and the search ends with the first tap that is accepted. It runs over a copy
    /// because a tap changes the columns.
    /// </summary>
    static void Take(KitchenPlay play, int kind) =>
        Assert.Contains(play.Belt.Columns.SelectMany(column => column).ToList(), tile => tile.Kind == kind && play.Tap(tile));

    static void Cook(KitchenPlay play, int kind)
    {
        for (var i = 0; i < ChosenBar.SetSize; i++) Take(play, kind);
    }
}
