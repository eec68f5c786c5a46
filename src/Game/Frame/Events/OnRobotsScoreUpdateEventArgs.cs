namespace Velmora.Game.Frame;

public enum RobotType { BalloonRiseRobot }

/// <summary>The shown score of a simulated rival, the sender, has changed.</summary>
public sealed class OnRobotsScoreUpdateEventArgs : GameEventArgs<OnRobotsScoreUpdateEventArgs>
{
    public RobotType RobotType { get; private set; }

    public static OnRobotsScoreUpdateEventArgs Create(RobotType robotType)
    {
        var args = Acquire();
        args.RobotType = robotType;
        return args;
    }

    public override void Clear() { }
}
