namespace Velmora.Game;

/// <summary>What a button gives back to the finger: a sound, and a very short vibration where the device has one.</summary>
public sealed class TapFeedback
{
    public const string ClickSound = "SFX_Click";

    static TapFeedback Instance => Stage.Current.Single<TapFeedback>();

    /// <summary>The sound service and the device fill these in when they start.</summary>
    public Action<string>? PlaySound { get; set; }

    public Action? Vibrate { get; set; }

    /// <summary>An empty name is silent.</summary>
    public static void Give(string sound)
    {
        if (sound != "") EngineUtility.InvokeSafely(Instance.PlaySound, sound);
        EngineUtility.InvokeSafely(Instance.Vibrate);
    }
}
