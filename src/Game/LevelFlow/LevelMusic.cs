namespace Velmora.Game.LevelFlow;

/// <summary>What plays in a level and on the pages around it.</summary>
static class LevelMusic
{
    static string Name => GameManager.PlayerData.HappyBgMusicName;

    public static void Play() => GameManager.Sound.PlayMusic(Name);

    /// <summary>Once a lost level has been mourned.</summary>
    public static void PlayAfter(float seconds) => GameManager.Sound.PlayMusicLater(Name, seconds);

    /// <summary>Softly, once the fanfare or the lament of a page is over.</summary>
    public static void PlayBedAfter(float seconds) => GameManager.Sound.PlayMusicLater(Name, seconds, SoundExtension.Bed);
}
