/*
 * Plays one period from its start menu to the final reward, lets it run out, and checks that the
 * next one begins. MergeGame supplies the game and its taps, and MergeHand chooses each move from
 * what is in front. The second half needs the first: the last chance and the claim are offered for
 * a period that was played.
 */
using Velmora.Game.Merge;
using static Velmora.Game.Merge.GuideTriggerType;
using static Velmora.Tests.MergeGame;
using static Velmora.Tests.MergeRulesGame;

namespace Velmora.Tests;

/// <summary>A whole period on the real screens, by taps and drags alone.</summary>
public sealed class MergeFortnightTests : IDisposable
{
    readonly MergeGame game = new(isStarted: false);
    readonly HashSet<GuideTriggerType> taught = [];

    StageDriver Driver => game.Driver;

    public void Dispose() => game.Dispose();

    [Fact]
    public void FromTheFirstBoxToThePotOfGoldAndTheNextPeriod()
    {
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        game.Press("StartMerge");
        Driver.Advance(1);
        game.TapAnywhere();
        MergeManager.PlayerData.AddMergeEnergyBoxNum(300);
        var hand = new MergeHand(game);
        // The limit of 2000 ends the loop if the hand gets stuck; the check for one final reward
        // then fails.
        for (var move = 0; move < 2000 && Model.GetFinalRewardTime == 0; move++)
        {
            // Noted before the move, because the move may finish the guide.
            taught.Add(Teaching);
            hand.Move();
            Driver.Advance(0.4f); // slowly enough for every guide to speak
        }
        game.CollectRewards();
        Assert.Equal(1, Model.GetFinalRewardTime);
        Assert.DoesNotContain(Board.Grid.Props, prop => prop.IsPetrified);
        Assert.Empty(new[] { Guide_TapBox, Guide_DragMerge, Guide_TapMaxReward }.Except(taught));
        Assert.Equal((11, 1), (LevelGame.Reports("Merge_Task_Unlock"), LevelGame.Reports("Merge_Final_Box_Claim")));

        game.Press("CloseBoard");
        // Fourteen days end the period, and the board opens once more for what is left.
        Driver.Stage.Clock.Skip(TimeSpan.FromDays(14));
        Driver.Advance(2);
        game.Press("LastChance");
        // Leaves exactly three boxes, which the three presses on Supply use up before the board is
        // closed for good.
        MergeManager.PlayerData.SubtractMergeEnergyBoxNum(Boxes - 3);
        MergeManager.PlayerData.AddStorePropId(20103);
        for (var box = 0; box < 3; box++) game.Press("Supply");
        game.Press("CloseBoard");
        game.Press("ClaimBoard");
        game.CollectRewards();
        game.Run(ProcessType.ActivityStartProcess, MergeManager.Instance.ActivityStartProcess);
        Assert.Equal(59, Activity.PeriodId);
        Assert.True(Activity.HasStarted && Shows<MergeStartMenu>());
        Assert.Equal((2, 1), (LevelGame.Reports("Merge_Open_Activity_Interface"), LevelGame.Reports("Merge_Final_Box_Claim_Times")));
    }
}
