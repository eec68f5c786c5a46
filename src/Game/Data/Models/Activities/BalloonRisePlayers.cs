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

    protected float RealScore;

    /// <summary>The score that the race last showed. From a damaged one a balloon would be on its way for days.</summary>
    public int RecordScore { get => OnCourse(field); set; }

    /// <summary>The height that is shown, and kept: whole, and never above the target.</summary>
    public int Score { get => OnCourse((int)MathF.Round(RealScore)); set => RealScore = value; }

    public abstract bool IsRobot { get; }

    public abstract bool IsSelf { get; }

    static int OnCourse(int height) => Math.Clamp(height, 0, BalloonRiseModel.Instance.StageTarget);
}

public sealed class BalloonRisePlayer : BalloonRisePlayerBase
{
    public override bool IsRobot => false;

    public override bool IsSelf => true;
}
