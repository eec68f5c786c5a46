namespace Velmora.Game.UI;

/// <summary>What a button gives back to the finger: a sound, and a very short vibration where the device has one.</summary>
public static class TapFeedback
{
    public const string ClickSound = nameof(SoundType.SFX_Click);

    /// <summary>An empty name is silent.</summary>
    public static void Give(string sound)
    {
        if (sound != "") GameManager.Sound.PlayAudio(sound);
        EngineUtility.PlayerVibrator(EVibatorType.VeryShort);
    }
}
