namespace Velmora.Game.LevelFlow;

/// <summary>Behind the pages of a won level: violet, and for a super-hard one a sunrise.</summary>
sealed class WinSky : Node
{
    const float LightY = 420;

    readonly FestiveSky violet = new("5B2BC9 B872E8 9A5CDB 4A2A96 2C1A6B", LightY, clouds: false);
    readonly FestiveSky sunrise = new("8E1B5E E8505B F58A4B A82A62 4A1448", LightY, clouds: false);

    public WinSky() => (Stretch, Children) = (true, [violet, sunrise]);

    public int Hardness
    {
        set
        {
            sunrise.Active = value == LevelHardness.SuperHard;
            violet.Active = !sunrise.Active;
        }
    }
}
