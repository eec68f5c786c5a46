namespace Velmora.Game.Frame;

/// <summary>What the frame asks of features that aren't there yet. Each line goes when its feature arrives.</summary>
static class ComingFeatures
{
    /// <summary>Found for the dig game.</summary>
    public static int PickaxesOfLastLevel => 0;
}
