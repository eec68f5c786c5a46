/*
 * Checks the rules of the thief's battle, its generators, hints and final settlement by calling
 * them directly. A fresh rules game is set up for each test and disposed afterwards, because
 * Activity, Model and ThiefBattle are reached through static members. Boards come from saved text
 * whose props are split by $ and read row#column#prop#state, with a generator's contents after a
 * bar. BattleOf supplies small tables of its own where exact damage matters.
 */
using Velmora.Game.Merge;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>Sweetheart Square without a screen.</summary>
public sealed class ThiefRulesTests : IDisposable
{
    readonly MergeRulesGame game = new(theme: MergeTheme.LoveGiftBattle);

    public void Dispose() => game.Dispose();

    [Fact]
    public void AWinPaysByHardness() =>
        Assert.Equal([2, 5, 8], Enumerable.Range(0, 3).Select(hardness => Activity.GetLevelWinCanGetTargetNum(0, hardness)));

    [Fact]
    public void TwentyBouquetsOfThirtyWinSixHundred()
    {
        // The health parts add up: 100, then 200, then 300 make 600. A bouquet lands three hits of
        // 10, so ten of them do 300, which uses up the first two parts and gives two drops. The
        // other ten bring it to 600.
        var battle = BattleOf("100_200_300\t10_11\t0");
        var hits = Enumerable.Range(0, 10).SelectMany(_ => battle.Throw()).ToList();
        Assert.Equal((300, 2), (ThiefBattle.Damage, hits.Sum(hit => hit.Drops)));
        for (var bouquet = 11; bouquet <= 20; bouquet++)
        {
            // Checked before the throw, so the thief must still stand at 570 damage, just before
            // the twentieth bouquet.
            Assert.False(battle.IsThiefDefeated);
            battle.Throw();
        }
        var board = Open("");
        battle.DeliverAll(board);
        // The second delivery must add nothing: the board keeps three 80101 and one 90101, and the
        // stage moves from 1 to 2 once.
        battle.DeliverAll(board);
        Assert.Equal(("0,0:80101 0,1:80101 0,2:80101 0,3:90101", 2), (board.Describe(), ThiefBattle.CurStage));
    }

    [Fact]
    public void OnlyOneHitOfABouquetIsCritical() =>
        Assert.Equal([20, 10, 10], BattleOf("500\t10_11\t100").Throw().Select(hit => hit.Damage));

    [Fact]
    public void AGeneratorGivesWhatItHoldsAcrossARestartAndThenBreaks()
    {
        // The unreadable entry and the empty one between the two plus signs are skipped, which
        // leaves three props for three taps.
        var board = Open("2#2#60105#0#CanGenerateProps|10101+junk+10101++20101");
        board.Tap(board.At(2, 2)!);
        // The new board is read from what the first tap saved, so that a prop already given can't
        // come out again. The generator itself is missing from the final list, as it goes with its
        // last prop.
        board = new(Activity);
        board.Tap(board.At(2, 2)!);
        board.Tap(board.At(2, 2)!);
        Assert.Equal([10101, 10101, 20101], board.Grid.Props.Select(prop => prop.PropId).Order());
    }

    [Fact]
    public void ContentsCountAtTheEndButGiftsAndBalloonsDont()
    {
        Model.SavedPropDistributedMap = "0#0#90107#0$0#1#50105#0$0#2#60105#0$0#3#80108#0#CanGenerateProps|20105$0#4#40101#0$0#5#10104#0";
        Assert.Equal([(1, 64), (7, 1)], new Settlement(Activity).Rewards.Select(reward => (reward.type.ID, reward.num)));
    }

    [Theory]
    [InlineData(8, 0, "0#0#90107#0")]
    [InlineData(7, 990, "")] // it was still falling
    public void TheLastGiftOfAWonBattleIsNeverLost(int stage, int damage, string board)
    {
        ThiefBattle.BeginStage(stage);
        MergePlayerData.SetInt("CurLoveGiftRewardProgress", damage);
        Model.SavedPropDistributedMap = board;
        Assert.Equal([(1, 250), (2, 1), (7, 4)], new Settlement(Activity).Rewards.Select(reward => (reward.type.ID, reward.num)).Order());
    }

    [Fact]
    public void AFullSquareWithoutTwinsAdvisesToCashSmallChange()
    {
        // Four small things and 38 equal props fill 42 squares, six rows of seven. State 3 keeps
        // the equal ones from counting as twins.
        string[] things = ["20101#0", "20102#0", "40101#0", "40103#0", .. Enumerable.Repeat("10101#3", 38)];
        var board = Open(string.Join('$', things.Select((thing, i) => $"{i / 7}#{i % 7}#{thing}")));
        var hints = new SweetheartHints(board);
        // The advice goes round: after 20102 and 40103 it returns to 20102, and the lower 20101
        // and 40101 aren't named.
        Assert.Equal([20102, 40103, 20102], Enumerable.Range(0, 3).Select(_ => ((TapHint)hints.Next()).Prop.PropId));
        board.GenerateProp(10104, board.Grid.GetSquare(0, 0)!);
        // Clearing makes the hints start afresh from the changed board; 10104 then comes before
        // the small change, on both calls.
        hints.Clear();
        Assert.Equal([10104, 10104], Enumerable.Range(0, 2).Select(_ => ((TapHint)hints.Next()).Prop.PropId));
    }

    [Fact]
    public void AWonBattleBlocksItsOwnPeriodButNotTheNext()
    {
        ThiefBattle.BeginStage(ThiefBattle.Stages + 1);
        Assert.False(MergeManager.Instance.CheckLevelWinCanGetTarget());
        // Forgetting the saved period isn't enough to start again: the won battle still blocks it.
        MergeManager.PlayerData.SavedPeriod = 0;
        Assert.False(Activity.CheckActivityCanStart());
        Stage.Current.Clock.Skip(TimeSpan.FromDays(26 * 14)); // to the next sweethearts' day
        MergeManager.Instance.InitializeActivity();
        Assert.Equal((MergeTheme.LoveGiftBattle, true), (Activity.Theme, Activity.CheckActivityCanStart()));
    }

    /// <summary>
    /// Tables whose name starts with the merchant's get the health row, all others one plain row.
    /// The health text holds three tabbed columns: the parts of the health, the damage of a hit and
    /// the critical chance. A row that can't be read fails the test through Assert.Fail.
    /// </summary>
    static ThiefBattle BattleOf(string health) => new(new(
        new RowTables(name => name.StartsWith(DRMerchantInventory.Table) ? $"\t1\t\t{health}" : "\t1\t\t20101\t1\t80101\t1", Assert.Fail),
        MergeTheme.LoveGiftBattle));
}
