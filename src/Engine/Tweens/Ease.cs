/*
 * Turns the share of time that has passed into the share of the way done. At splits the enum's
 * number into a curve family and a direction; In holds the accelerating curves, and the other
 * directions are made by mirroring them.
 */
namespace Velmora.Engine;

/// <summary>
/// The order is part of the arithmetic in At. OutBack is 17, so (17 - 1) / 3 picks family 5 and (17
/// - 1) % 3 = 1 picks Out.
/// </summary>
public enum Ease
{
    Linear,
    InSine, OutSine, InOutSine,
    InQuad, OutQuad, InOutQuad,
    InCubic, OutCubic, InOutCubic,
    InQuart, OutQuart, InOutQuart,
    InExpo, OutExpo, InOutExpo,
    InBack, OutBack, InOutBack,
    InElastic, OutElastic, InOutElastic,
    InBounce, OutBounce, InOutBounce,
}

public static class Eases
{
    const float DefaultOvershoot = 1.70158f;

    /// <summary>Where a movement stands when a share of its time has passed.</summary>
    public static float At(this Ease ease, float time, float overshoot = DefaultOvershoot)
    {
        if (ease == Ease.Linear) return time;
        var family = (int)(ease - 1) / 3;
        return ((int)(ease - 1) % 3) switch
        {
            0 => In(family, time, overshoot),
            1 => 1 - In(family, 1 - time, overshoot),
            _ => time < 0.5f ? In(family, time * 2, overshoot) / 2 : 1 - In(family, 2 - time * 2, overshoot) / 2,
        };
    }

    static float In(int family, float t, float overshoot) => family switch
    {
        0 => 1 - MathF.Cos(t * MathF.PI / 2),
        1 => t * t,
        2 => t * t * t,
        3 => t * t * t * t,
        4 => t <= 0 ? 0 : MathF.Pow(2, 10 * (t - 1)),
        5 => t * t * ((overshoot + 1) * t - overshoot),
        6 => t is <= 0 or >= 1 ? t : -MathF.Pow(2, 10 * (t - 1)) * MathF.Sin((t - 1.075f) * 2 * MathF.PI / 0.3f),
        _ => 1 - Bounce(1 - t),
    };

    /// <summary>
    /// Each arm shifts t before it is squared, so the parabolas meet at 1 where one bounce ends.
    /// </summary>
    static float Bounce(float t) => t switch
    {
        < 1 / 2.75f => 7.5625f * t * t,
        < 2 / 2.75f => 7.5625f * (t -= 1.5f / 2.75f) * t + 0.75f,
        < 2.5f / 2.75f => 7.5625f * (t -= 2.25f / 2.75f) * t + 0.9375f,
        _ => 7.5625f * (t -= 2.625f / 2.75f) * t + 0.984375f,
    };
}
