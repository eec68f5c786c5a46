/*
 * Accepts the balloon race's update calls and does nothing with them.
 */
namespace Velmora.Game.Frame;

/// <summary>The balloon race.</summary>
public sealed class BalloonRiseActivityManager : TaskManagerBase
{
    public void Update(float elapseSeconds, float realElapseSeconds) { }
}
