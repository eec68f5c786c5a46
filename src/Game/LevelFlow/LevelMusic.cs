namespace Velmora.Game.LevelFlow;

/// <summary>What plays in a level and on the pages around it. Hard levels are a little tenser.</summary>
static class LevelMusic
{
    const string Hard = "BGM_Levels_Hard";
    const float FanfareSeconds = 1.8f;

    /// <summary>Fanfares and coins are louder than tiles, and music keeps its distance from both.</summary>
    const float ShareAmongFanfares = 1.2f;

    static string Ordinary => GameManager.PlayerData.HappyBgMusicName;

    static string Name =>
        !ProcedureUtil.IsCalendarLevel && DTLevelUtil.GetLevelHard(GameManager.PlayerData.RealLevel(0)) != LevelHardness.Normal
            ? Hard
            : Ordinary;

    public static void Play() => GameManager.Sound.PlayMusic(Name);

    /// <summary>Once a lost level has been mourned.</summary>
    public static void PlayAfter(float seconds) => GameManager.Sound.PlayMusicLater(Name, seconds);

    /// <summary>The fanfare of a won level's page, and what plays after it.</summary>
    public static void Celebrate()
    {
        GameManager.Sound.PlayAudio(nameof(SoundType.WIN));
        PlayOrdinaryAfter(FanfareSeconds);
    }

    /// <summary>Once the fanfare or the lament of a page is over.</summary>
    public static void PlayOrdinaryAfter(float seconds) => GameManager.Sound.PlayMusicLater(Ordinary, seconds, ShareAmongFanfares);
}
