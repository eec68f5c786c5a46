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
        get => Math.Clamp((int)MathF.Round(RealScore), 0, BalloonRiseModel.Instance.Data.stageTarget);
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

public sealed class BalloonRiseRobotPlayer : BalloonRisePlayerBase
{
    const int AvatarCount = 9;

    /// <summary>How often each grade is drawn, from the weakest on.</summary>
    static readonly int[] gradeShares = [20, 20, 15, 15, 15, 15];

    /// <summary>1 to 6: the strength.</summary>
    public int RobotGrade;

    /// <summary>The moment up to which this rival has played.</summary>
    public DateTime SaveTime;

    public float SubtractScore;

    public override bool IsRobot => true;

    public override bool IsSelf => false;

    public void InitRobot(string name)
    {
        SerialNumber = "robot";
        Name = name;
        Avatar = Stage.Current.Random.Next(AvatarCount);
        UpdateTime = SaveTime = Stage.Current.Clock.Now;
        RealScore = RecordScore = 0;
        RobotGrade = GetRandomGrade();
    }

    /// <summary>Later stages bring stronger rivals.</summary>
    static int GetRandomGrade()
    {
        var strongest = BalloonRiseModel.Instance.Data.stage switch { 1 => 3, 2 => 4, _ => gradeShares.Length };
        var draw = Stage.Current.Random.Next(gradeShares.Take(strongest).Sum());
        var grade = 0;
        while (draw >= gradeShares[grade]) draw -= gradeShares[grade++];
        return grade + 1;
    }
}
