/*
 * Plays the game through its driver while a Tape takes the sound, then checks the mixer's count of
 * missed sounds and the loudness of the music. A long run goes from the kitchen to the map, the
 * restoring, several levels, the wheel, the rewards and an advert; a short one has only the map
 * and the wheel. The scenes share one game, so each has to leave it where the next can begin,
 * mostly on a free map. Notes on the tape mark where each scene starts.
 */
using Velmora.Game.Ads;
using Velmora.Game.Decoration;
using Velmora.Game.Puzzle;
using Velmora.Game.Turntable;
using static Velmora.Game.Kitchen.KitchenPage;

namespace Velmora.Tests;

/// <summary>What a player hears, recorded while a test plays at the pace of people.</summary>
public sealed class RecordedPlayTests : KitchenGame
{
    const int Levels = 6;

    /// <summary>
    /// The seed is fixed, so the pauses between taps are drawn in the same order in each run.
    /// </summary>
    readonly Rng random = new(3);

    static string Folder => Path.Combine(Assets.FindContent(), "..", "out", "mix");

    /// <summary>With VELMORA_MIX=1 it plays and records for ten minutes, into out/mix; the ordinary run spins the wheel once.</summary>
    [Fact]
    public void MusicStaysAndNoSoundIsLeftOut()
    {
        var isLong = Trial.Length("VELMORA_MIX", 0) > 0;
        Player.AddItemNum(TotalItemData.Coin, 20_000);
        // A short run records into the game's own data folder and so leaves an earlier long
        // recording in place. The tape is attached before the music is started again below, so it
        // hears the piece from its beginning.
        var tape = new Tape(Driver, isLong ? Folder : Path.Combine(Driver.Stage.DataFolder, "mix"));
        GameManager.Sound.StopMusic(0);
        GameManager.Sound.PlayBgMusic(Player.BGMusicName);
        if (isLong)
        {
            tape.Note("kitchen");
            Serve();
        }
        tape.Note("map");
        Driver.Advance(5);
        if (isLong)
        {
            tape.Note("restoring");
            Restore(things: 6);
        }
        for (var i = 0; i < Levels && isLong; i++)
        {
            tape.Note($"level {Player.NowLevel}");
            game.Enter();
            Play();
            tape.Note("won");
            game.ReachWellDone();
            Driver.Advance(3);
            game.Press("Home");
            tape.Note("map");
            game.ReachMap();
            Driver.Advance(5);
        }
        tape.Note("wheel");
        Spin();
        if (isLong)
        {
            tape.Note("rewards");
            ReceiveRewards();
            tape.Note("advert");
            var isOver = false;
            AdvertTheatre.Instance.Play(AdvertKind.Rewarded, () => isOver = true);
            // The game's time moves only while the driver advances it, so the advert has to be
            // driven to its callback.
            Driver.AdvanceUntil(() => isOver);
            tape.Note("end");
        }
        Assert.Equal(0, Driver.Stage.Sound.Mixer.Missed);
        // One peak for each ten seconds begun: 12 seconds of play give two. A stretch without
        // audible music falls below 0.01 and fails.
        Assert.All(tape.Music, loudest => Assert.InRange(loudest, 0.01f, 0.5f));
    }

    /// <summary>What the map is there for: stars become a piece of the story, and people talk about it.</summary>
    void Restore(int things)
    {
        Player.AddItemNum(TotalItemData.Star, 40);
        Driver.Tap("Help_Btn");
        // Only a tapped unlock button counts as a thing. An open story comes first and is tapped
        // onwards, and a pass that finds neither just lets a second or two go by.
        while (things > 0)
        {
            Driver.Advance(random.Float(1, 2));
            if (IsOpen<StoryPanel>()) Driver.Tap("Next_Btn");
            else if (GameManager.UI.GetUIForm<DecorationOperationPanel>() is { InAnim: false } panel
                && panel.Descendants().OfType<UnlockDecorationItemBtn>().FirstOrDefault(button => button.ActiveInTree) is { } next)
            {
                Driver.Tap(next);
                things--;
            }
        }
        Driver.AdvanceUntil(() => GameManager.UI.GetUIForm<DecorationOperationPanel>() is { InAnim: false } && !IsOpen<StoryPanel>());
        Driver.Escape();
        Driver.AdvanceUntil(() => IsMapFree);
    }

    /// <summary>
    /// Ends when the level is won or its panel has gone. A lost level doesn't end it.
    /// </summary>
    void Play()
    {
        while (GameManager.UI.GetUIForm<DavoZuzadPanel>() is { IsGameWin: false } level)
        {
            if (level.IsGameLose) game.Win(); // buys on
            else game.Move();
            Driver.Advance(random.Float(0.3f, 0.9f));
        }
    }

    void Spin()
    {
        Enter<TurntableEntrance>();
        game.Press("FreeSpin");
        Driver.AdvanceUntil(() => RewardManager.Instance.IsShowing);
        Driver.Advance(3);
        Collect();
        Driver.Escape();
        Driver.Advance(1);
    }

    /// <summary>
    /// Nothing is collected by itself here, so the panel stays until Collect.
    /// </summary>
    void ReceiveRewards()
    {
        RewardManager.Instance.AddNeedGetReward([TotalItemData.Coin, TotalItemData.Life, TotalItemData.Prop_Grab], [200, 1, 2]);
        RewardManager.Instance.ShowNeedGetRewards(RewardPanelType.DefaultRewardPanel, autoGetReward: false, null);
        Driver.Advance(3);
        Collect();
    }

    void Serve()
    {
        Begin(isHarvest: false, tickets: 5);
        EnterHub();
        Driver.Advance(6);
        Press(Main, "Cook");
        Cook();
        Await(GameWin);
        Driver.Advance(6);
        Press(GameWin, "OK");
        SitThroughPayout();
        Driver.Escape();
        Driver.AdvanceUntil(() => IsMapFree);
    }
}
