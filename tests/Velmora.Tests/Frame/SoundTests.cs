/*
 * Checks the sound files and the rules by which music and effects start, stop, resume and fade.
 * Most tests build their own StageDriver, call GameManager.Sound and read the result from the
 * stage's sound player, whose Played list keeps every started sound in order; two run a whole
 * LevelGame instead. A returned id of 0 means that nothing new was started. Where loudness
 * matters, an Ear measures the output over a stretch of time.
 */
using Velmora.Game.LevelFlow;

namespace Velmora.Tests;

public class SoundTests
{
    /// <summary>Names that nothing in the game asks for.</summary>
    static readonly string[] Silent =
    [
        "None", "SFX_turnback", "SFX_DestroyTile", "SFX_ClickTileNew", "LOSE2", "SFX_Comb", "SFX_GetProp", "SFX_NewChapter4", "HelpBGM",
        "Christmas_Bgm", "SFX_Collection_OilDrum", "SFX_goldenpass_presentget",
    ];

    [Fact]
    public void EverySoundTypeHasItsFile()
    {
        var assets = new Assets(Assets.FindContent());
        Assert.All(RecordJson.Read<string[]>(assets.ReadText("sounds/NoUnloadSounds.json")!)!, name => Assert.True(assets.Has($"sounds/{name}.ogg"), name));
        // The list must match exactly and in the order of the enum. It fails when a new sound type
        // lacks its file, and also when a silent one gains a file.
        Assert.Equal(Silent, Enum.GetNames<SoundType>().Where(name => !assets.Has($"sounds/{name}.ogg")));
        // Pins the numbers at the start, middle and end, so that a member put in between can't
        // shift the values behind it unnoticed.
        Assert.Equal(
            (0, 18, 79),
            ((int)SoundType.None, (int)SoundType.SFX_DecorationObjectFinished, (int)SoundType.SFX_Kitchen_Match_Level_Harvest_BGM));
    }

    [Fact]
    public void MusicChangesAtOnceAndGoesOnWhenItIsTheSame()
    {
        using var driver = new StageDriver();
        var sound = GameManager.Sound;
        var map = sound.PlayMusic("BGM_Map");
        // The same music is already playing, so it goes on and no new id is given.
        Assert.Equal(0, sound.PlayMusic("BGM_Map"));
        var levels = sound.PlayMusic("BGM_Levels");
        Assert.Equal((false, true), (IsPlaying(map), IsPlaying(levels)));

        sound.MuteMusic(true);
        // A request while muted is refused and doesn't become the current music. That is why
        // BGM_Levels still counts as the same after unmuting, and why Names lists BGM_Map once.
        Assert.Equal(0, sound.PlayMusic("BGM_Map"));
        Assert.True(IsPlaying(levels), "muted music goes on unheard");
        sound.MuteMusic(false);
        Assert.Equal(0, sound.PlayMusic("BGM_Levels"));

        sound.StopMusic(1);
        // Stopped music is no longer current, so the same name starts again.
        Assert.NotEqual(0, sound.PlayMusic("BGM_Levels"));
        Assert.Equal(["BGM_Map", "BGM_Levels", "BGM_Levels"], Names(driver));
    }

    [Fact]
    public void PiecesOfOneNameTakeTurnsAndGoOnWhereTheyStopped()
    {
        using var driver = new StageDriver();
        var sound = GameManager.Sound;
        sound.PlayMusic("BGM_Levels");
        driver.Advance(20);
        sound.PlayMusic("BGM_Levels_Hard");
        driver.Advance(5);
        var id = sound.PlayMusic("BGM_Levels")!.Value;
        // The first piece was left after 20 seconds and resumes there, not at 0.
        Assert.Equal(20, driver.Stage.Sound.PositionOf(id), .1f);

        // Once the piece has played to its end, the next one of the same name, BGM_Levels_2,
        // follows without a call.
        driver.AdvanceUntil(() => !IsPlaying(id), limit: 300);
        driver.Advance(1);
        Assert.Equal(["BGM_Levels", "BGM_Levels_Hard", "BGM_Levels", "BGM_Levels_2"], Names(driver));
        sound.StopMusic(0);
        driver.Advance(1);
        // After a stop no further piece follows by itself.
        Assert.Equal(4, driver.Stage.Sound.Played.Count);
        Assert.Equal(5, driver.Stage.Sound.PositionOf(sound.PlayMusic("BGM_Levels_Hard")!.Value), .1f);
    }

    /// <summary>
    /// The first piece depends on the saved level: at 8 BGM_Levels begins with number 4 and BGM_Map
    /// with number 2, while tests that leave the level alone begin with the unnumbered piece.
    /// </summary>
    [Fact]
    public void AShortSittingBeginsWithAnotherPieceThanTheLast()
    {
        using var driver = new StageDriver();
        GameManager.PlayerData.NowLevel = 8;
        GameManager.Sound.PlayMusic("BGM_Levels");
        GameManager.Sound.PlayMusic("BGM_Map");
        Assert.Equal(["BGM_Levels_4", "BGM_Map_2"], Names(driver));
    }

    [Fact]
    public void MusicThatComesLaterGivesWayAndAnAdvertBringsNothingBackThatWasEnded()
    {
        using var driver = new StageDriver();
        var sound = GameManager.Sound;
        sound.PlayMusicLater("Glacier_Bgm", 1);
        driver.Advance(0.9f);
        // Comes a tenth of a second before the delayed music is due and cancels it, so Glacier_Bgm
        // is missing from the list below.
        sound.PlayMusic("SFX_Wheel_Bgm");
        driver.Advance(1);
        sound.StopMusic(0);
        // This delayed start is still pending when the advert begins. It must survive the humming
        // and play once the advert is over.
        sound.PlayMusicLater("SFX_Merge_Bgm", 1);

        sound.IsSuspended = true;
        sound.HumMusic();
        Assert.Equal("BGM_Map", sound.CurrentBgMusicName);
        sound.IsSuspended = false;
        // The music was stopped before the advert, so the humming leaves nothing behind.
        Assert.Null(sound.CurrentBgMusicName);
        driver.Advance(1.1f);
        Assert.Equal(["SFX_Wheel_Bgm", "BGM_Map", "SFX_Merge_Bgm"], Names(driver));

        sound.StopMusic(0);
        sound.IsSuspended = true;
        sound.HumMusic();
        // Music asked for during the advert replaces the humming and stays current afterwards.
        sound.PlayMusic("Glacier_Bgm");
        sound.IsSuspended = false;
        Assert.Equal("Glacier_Bgm", sound.CurrentBgMusicName);
    }

    [Fact]
    public void APieceThatBeginsDuringAnAdvertIsAsSoftAsTheOthers()
    {
        float soft = Hear(isAdvert: true), full = Hear(isAdvert: false);
        // Both runs play the same piece over the same stretch, so the ratio is the softening
        // alone: 0.7 of the full loudness during an advert.
        Assert.Equal(.7f, soft / full, .001f);

        static float Hear(bool isAdvert)
        {
            using var driver = new StageDriver();
            var (ear, sound) = (new Ear(driver), GameManager.Sound);
            if (isAdvert)
            {
                sound.IsSuspended = true;
                sound.HumMusic();
            }
            sound.PlayMusic("Glacier_Bgm");
            // The first two seconds are left out of the result, so that the way the piece begins
            // doesn't blur the comparison.
            ear.Hear(2);
            return ear.Hear(3);
        }
    }

    [Fact]
    public void AfterAnAdvertMusicAndLoopsGoOnButNoHalfFanfare()
    {
        using var driver = new StageDriver();
        var sound = GameManager.Sound;
        // One sound of each kind: music, a looping effect and an effect that plays once. The last
        // is dropped when the advert ends, the other two continue.
        int? music = sound.PlayMusic("BGM_Map"), clock = sound.PlayAudio("FPX_Clock_Ticking", loop: true), fanfare = sound.PlayAudio("WIN");
        driver.Advance(.5f);
        sound.IsSuspended = true;
        driver.Advance(1);
        var stoodAt = driver.Stage.Sound.PositionOf(music!.Value);
        var tap = sound.PlayAudio("SFX_Click");
        driver.Advance(5);
        // The click has finished within five seconds, so sounds started during the advert aren't
        // held back.
        Assert.False(IsPlaying(tap), "the advert's own button is heard at once");
        sound.IsSuspended = false;
        Assert.Equal((true, true, false), (IsPlaying(music), IsPlaying(clock), IsPlaying(fanfare)));
        // Exactly equal, as the position must stand still for the five seconds between.
        Assert.Equal(stoodAt, driver.Stage.Sound.PositionOf(music!.Value));
    }

    [Fact]
    public void MusicComesAndGoesGentlyWithThePlayersSwitch()
    {
        using var driver = new StageDriver();
        var (ear, sound, player) = (new Ear(driver), GameManager.Sound, GameManager.PlayerData);
        sound.PlayMusic("SFX_Wheel_Bgm");
        ear.Hear(2);
        var full = ear.Hear(2);
        player.MusicMuted = true;
        sound.FollowSettings();
        // Three steps of a fade: above a quarter at first, then at most half, then silence after
        // 0.4 seconds in all. A sudden cut would already fail in the first range.
        Assert.InRange(ear.Hear(.15f), full / 4, full);
        Assert.InRange(ear.Hear(.15f), full / 100, full / 2);
        ear.Hear(.1f);
        Assert.Equal(0, ear.Hear(1));

        player.MusicMuted = false;
        sound.FollowSettings();
        // Asked for again after the switch. The music then rises from at most a quarter of its
        // loudness back to about full, with a wide range because the passage heard differs.
        sound.PlayMusic("SFX_Wheel_Bgm");
        Assert.InRange(ear.Hear(.2f), 0, full / 4);
        Assert.InRange(ear.Hear(3), full / 2, full * 1.5f);
    }

    /// <summary>
    /// Both ways out of a level, by the home button after a win and by Escape after a loss, must
    /// lead back to the map's music.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void WhoeverLeavesALevelDuringItsFanfareHearsTheMapGoOn(bool wins)
    {
        using var game = new LevelGame(8);
        var (driver, map) = (game.Driver, GameManager.Sound.CurrentBgMusicName);
        // Gives the map music a position of about 10 seconds. A later position above 10 then shows
        // that it resumed rather than started over.
        driver.Advance(10);
        game.Enter();
        Assert.NotEqual(map, GameManager.Sound.CurrentBgMusicName);
        if (wins)
        {
            game.Panel.CheckWin(isForce: true);
            driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GameWellDonePanel)), 15);
            GameManager.UI.GetUIForm<GameWellDonePanel>()!.OnHomeButtonClick();
        }
        else
        {
            while (!game.Panel.IsGameLose) game.FillBar(1);
            game.PassWarnings("Close");
            driver.Advance(1);
            driver.Escape();
        }
        game.ReachMap();
        driver.Advance(3);
        var music = driver.Stage.Sound.Played.Last(played => played.Group == SoundComponent.Music);
        Assert.Equal(map, GameManager.Sound.CurrentBgMusicName);
        // The piece may carry a number, as in BGM_Map_2, so only the beginning of its name is
        // compared.
        Assert.StartsWith(map!, music.Name);
        Assert.True(driver.Stage.Sound.PositionOf(music.Id) > 10);
    }

    [Fact]
    public void AnotherSavedGameBringsItsOwnSwitches()
    {
        using var game = new LevelGame(8);
        var (sound, player) = (GameManager.Sound, GameManager.PlayerData);
        var map = sound.CurrentBgMusicName;
        RestoredGame.TakeOver(() => player.MusicMuted = player.AudioMuted = true);
        Assert.Equal((null, 0), (sound.CurrentBgMusicName, sound.PlayAudio("WIN")));
        RestoredGame.TakeOver(() => player.MusicMuted = player.AudioMuted = false);
        // The map music returns without a call to PlayMusic; taking over the saved game is enough
        // to apply its switches.
        Assert.Equal(map, sound.CurrentBgMusicName);
        Assert.NotEqual(0, sound.PlayAudio("WIN"));
    }

    [Fact]
    public void ACompleteAreaPlaysTheHappyTrack()
    {
        using var driver = new StageDriver();
        var table = Directory.CreateDirectory(Path.Combine(driver.Stage.DataFolder, "Tables"));
        File.WriteAllText(
            Path.Combine(table.FullName, "SmallMap.json"),
            """{ "decorateItem": [ { "ID": 11, "Belong": 1, "Cost": 6, "RequireString": "" } ] }""");
        // The folder has to be among the assets before ReadNow can find the table written above.
        driver.Stage.Assets.AddFolder(driver.Stage.DataFolder);
        GameManager.DataTable.CreateDataTable<DTDecorateItem>().ReadNow("SmallMap");
        var player = GameManager.PlayerData;
        GameManager.Sound.PlayBgMusic(player.BGMusicName);
        // Without this stop the second request could count as the same music and start nothing.
        GameManager.Sound.StopMusic(0);
        // Sets the table's single item, which completes the area. The same request then plays
        // HappyBgMusicName.
        DecorationModel.Instance.SetDecorationType(player.DecorationAreaID, 0, 1);
        GameManager.Sound.PlayBgMusic(player.BGMusicName);
        Assert.Equal([player.BGMusicName, player.HappyBgMusicName], Names(driver));
    }

    [Fact]
    public void EffectsAreMutedAndLimitedByGroup()
    {
        using var driver = new StageDriver();
        var sound = GameManager.Sound;
        sound.MuteAudio(true);
        // PlaySound answers MutedId when muted, where the other two answer 0.
        Assert.Equal(
            (0, 0, SoundComponent.MutedId),
            (sound.PlayAudio("WIN"), sound.PlayUISound("SFX_Click"), sound.PlaySound("WIN", SoundComponent.Sound)));
        Assert.NotEqual(0, sound.PlayMusic("BGM_Map"));
        sound.MuteAudio(false);

        // The group takes eight sounds at once: the ninth gets 0, while PlayAudio still finds room
        // in another group. Stopping one of the eight makes room again further down.
        var ids = Enumerable.Range(1, 9).Select(i => sound.PlayUISound($"merge_{i}")).ToList();
        Assert.All(ids[..8], id => Assert.True(IsPlaying(id)));
        Assert.Equal(0, ids[8]);
        Assert.NotEqual(0, sound.PlayAudio("LOSE"));

        sound.ForbidSound("SFX_Click", true);
        // A forbidden name, an empty name and an unknown group are each refused with 0 and without
        // an error, as the last line checks.
        Assert.Equal((0, 0, 0), (sound.PlayUISound("SFX_Click"), sound.PlayUISound(""), sound.PlaySound("WIN", "Elsewhere")));
        sound.StopAudio(ids[0]!.Value);
        Assert.NotEqual(0, sound.PlayUISound("merge_9"));
        Expect.Nothing(driver.Errors);
    }

    [Fact]
    public void ParametersReturnToThePoolAsNew()
    {
        using var driver = new StageDriver();
        var parameters = PlaySoundParams.Create();
        parameters.loop = true;
        parameters.pitch = 2;
        // PlayAudio gives the parameters back to the pool, so a caller must not use them after
        // this call. The next Create returns the same object with its defaults restored.
        GameManager.Sound.PlayAudio("SFX_Click", parameters);
        var next = PlaySoundParams.Create();
        Assert.Same(parameters, next);
        Assert.Equal((false, 1f, 100f), (next.loop, next.pitch, next.maxDistance));
    }

    [Fact]
    public void AMissingSoundNamesWhoeverAskedForIt()
    {
        using var driver = new StageDriver();
        Assert.Equal((0, 0), (GameManager.Sound.PlayAudio("SFX_Nothing"), GameManager.Sound.PlayUISound("SFX_Nothing")));
        // Two failed requests for one missing sound leave a single error, which ends with the
        // class and method that asked.
        Assert.EndsWith($"{nameof(SoundTests)}.{nameof(AMissingSoundNamesWhoeverAskedForIt)}", Assert.Single(driver.Errors));
    }

    /// <summary>
    /// Throws if the id is null, so a test fails here when the call gave no id.
    /// </summary>
    static bool IsPlaying(int? id) => Stage.Current.Sound.IsPlaying(id!.Value);

    static IEnumerable<string> Names(StageDriver driver) => driver.Stage.Sound.Played.Select(played => played.Name);
}
