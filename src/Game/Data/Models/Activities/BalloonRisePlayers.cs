namespace Velmora.Game.Data;

/// <summary>One of the five who race in their balloons.</summary>
public abstract class BalloonRisePlayerBase
{
    public string? SerialNumber;
    public string? Name;
    public int Avatar;

    /// <summary>When the shown score last changed: between equal scores the earlier one leads.</summary>
    public DateTime UpdateTime;

    public int Rank;

    /// <summary>The score that the race last showed.</summary>
    public int RecordScore;

    protected float RealScore;

    /// <summary>The height that is shown, and kept: whole, and never above the target.</summary>
    public int Score
    {
        get => Math.Clamp((int)MathF.Round(RealScore), 0, BalloonRiseModel.Instance.StageTarget);
        set => RealScore = value;
    }

    public abstract bool IsRobot { get; }

    public abstract bool IsSelf { get; }
}

public sealed class BalloonRisePlayer : BalloonRisePlayerBase
{
    public override bool IsRobot => false;

    public override bool IsSelf => true;
}
