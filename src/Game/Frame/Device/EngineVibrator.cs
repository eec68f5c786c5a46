namespace Velmora.Game.Frame;

public enum EVibatorType { VeryShort, Short, Medium, Heavy, Success, Failure }

/// <summary>
/// Makes the device vibrate, where it can. Buttons and boards call <see cref="EngineUtility.PlayerVibrator"/>, which asks the player's
/// wishes.
/// </summary>
public static class EngineVibrator
{
    public static void PlayerVibrator(EVibatorType type)
    {
        var (milliseconds, strength) = type switch
        {
            EVibatorType.VeryShort => (40, 50),
            EVibatorType.Short => (50, 60),
            EVibatorType.Medium => (150, 255),
            EVibatorType.Heavy => (500, 255),
            _ => (900, 255),
        };
        if (Outside.Device.CanVibrate) Outside.Device.Vibrate(milliseconds, strength);
    }
}
