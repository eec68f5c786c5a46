namespace Velmora.Game.Frame;

/// <summary>What the frame asks of features that aren't there yet. Each line goes when its feature arrives.</summary>
static class ComingFeatures
{
    public static bool ClimbBeanstalkHasStarted => false;

    /// <summary>Its popups must run before the level button moves.</summary>
    public static bool ClimbBeanstalkLocksProcess => false;

    /// <summary>Found for the dig game.</summary>
    public static int PickaxesOfLastLevel => 0;
}
