/*
 * Replaces the running game with its cloud copy while different menus, rewards and hints are open
 * on the map. The constructor signs in and uploads the game, so the cloud holds the state from
 * before each test's own changes. A test then alters the local game or opens a screen, calls
 * Restore, and checks that nothing of the replaced game is left on show or carried over.
 */
using Velmora.Game.Decoration;
using Velmora.Game.Map;
using Velmora.Game.TilePass;

namespace Velmora.Tests;

/// <summary>The cloud's game may be chosen over any screen of the map: an upload in the background asks the question too.</summary>
public class RestoredGameTests : MapGame
{
    static TilePassModel Pass => TilePassModel.Instance;

    public RestoredGameTests() : base(level: 41)
    {
        // The season still has 9 days to run when the game is uploaded, so the restored game has a
        // running one.
        Pass.EndTime = Driver.Stage.Clock.Now.AddDays(9);
        ((LocalSignIn)Outside.SignIn).Chooser = (_, chosen) => chosen(new Account("ann", "Ann"));
        GameManager.Firebase.SigninWithGoogle(null);
        Driver.Advance(1);
        FirebaseServiceUtil.SaveToServiceInOneDoc();
        Driver.Advance(1);
    }

    [Fact]
    public void TheEndOfTheReplacedGamesSeasonLeavesTheRestoredOneRunning()
    {
        // Set after the upload, so only the local game's season is over.
        Pass.EndTime = Driver.Stage.Clock.Now.AddDays(-1);
        RunStep(ProcessType.ShowTilePassEndProcess, () => MapSteps.Show(ProcessType.ShowTilePassEndProcess, nameof(TilePassEndMenu)));
        Assert.True(IsOpen<TilePassEndMenu>());

        Restore();
        // Closing the old menu must not mark the restored season as ended, nor leave a step in the
        // queue.
        Driver.Escape();
        Driver.Advance(1);
        Assert.Equal((true, false, 0), (SeasonPass.IsRunning, Pass.ShowedEndMenu, GameManager.Process.Count));
        Assert.Null(GameManager.Process.CurrentProcessName); // features that wait for a quiet map ask this
    }

    [Fact]
    public void WhatTheReplacedGameWasJustGivenIsNotShownToTheRestoredOne()
    {
        // Read before the 500 coins are granted, as this is the count that the cloud copy holds.
        var coins = Player.CoinNum;
        GameManager.UI.ShowUIForm(nameof(GetBGPanel), userData: 2);
        RewardManager.Instance.AddNeedGetReward(TotalItemData.Coin, 500);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
        Driver.Advance(1);

        Restore();
        Assert.Equal((false, false, coins), (IsOpen<GetBGPanel>(), RewardManager.Instance.IsShowing, Player.CoinNum));
        Assert.True(IsOpen<MapTopPanelManager>());
    }

    [Fact]
    public void ABoosterThatTheReplacedGameHasPackedDoesNotComeAlong()
    {
        game.Press("LevelButton");
        game.Press("Boost_Prop_AddOneStep");
        Restore();
        // Opens the level menu again, where a leftover choice would pack the booster for the
        // restored game.
        game.Press("LevelButton");
        Assert.False(GameManager.DataNode.GetData("BoostIsSelected_Prop_AddOneStep", false));
    }

    [Fact]
    public void NeitherAPassingHintNorTheLevelsBackgroundStaysOnTheRestoredMap()
    {
        GameManager.UI.ShowWeakHint("Common.OK");
        // Short enough that the hint is still on the screen when the game is replaced.
        Driver.Advance(0.3f);

        Restore();
        Assert.Equal((false, false), (IsOpen<WeakHintMenu>(), GameManager.UI.GetUIForm<MapMainBGPanel>()!.Active));
    }

    void Restore()
    {
        // Answers the question at once in favour of the cloud's copy. The 3 seconds after it give
        // the map time to be set up again.
        FirebaseServiceUtil.GetDataFromServiceInOneDoc((_, _, useServer, _) => useServer(), null);
        Driver.Advance(3);
    }
}
