namespace Velmora.Game.Data;

/// <summary>A rival in the balloon race. Every few minutes it may rise, and pressure may gather until its balloon pops.</summary>
public sealed class BalloonRiseRobotPlayer : BalloonRisePlayerBase
{
    const int GradesOfFirstStage = 3, GradesOfSecondStage = 4;
    const int AvatarCount = 9;
    const float ShortestPause = 60, LongestRisePause = 240, LongestPauseAway = 360, LongestPopPause = 120;
    const float RisePerMinute = 0.05f, LeastRise = 1 / 14f;

    /// <summary>In a hundred: rivals are unluckier while the player trails.</summary>
    const int PressureChance = 20, KindPressureChance = 75, TrailingRank = 4;

    static readonly float[] gradeBonuses = [0.7f, 0.85f, 1, 1.5f, 1.8f, 2];

    /// <summary>How often each grade is drawn, from the weakest on.</summary>
    static readonly int[] gradeShares = [20, 20, 15, 15, 15, 15];

    /// <summary>1 to 6: the strength.</summary>
    public int RobotGrade;

    /// <summary>The moment up to which this rival has played.</summary>
    public DateTime SaveTime;

    /// <summary>The pressure so far: the balloon pops when it exceeds the height.</summary>
    public float SubtractScore;

    float m_AddTimeCounter, m_AddTriggerTime = Chance.Float(ShortestPause, LongestRisePause);
    float m_SubtractTimeCounter, m_SubtractTriggerTime = Chance.Float(ShortestPause, LongestPopPause);

    public override bool IsRobot => true;

    public override bool IsSelf => false;

    static BalloonRiseModel Race => BalloonRiseModel.Instance;

    static Rng Chance => Stage.Current.Random;

    bool HasArrived => Score >= Race.StageTarget;

    float Bonus => gradeBonuses.ElementAtOrDefault(RobotGrade - 1);

    public void InitRobot(string name)
    {
        SerialNumber = "robot";
        Name = name;
        do Avatar = Chance.Next(AvatarCount);
        while (Avatar == GameManager.PlayerData.HeadPortrait);
        UpdateTime = SaveTime = Dates.Now;
        RealScore = RecordScore = 0;
        RobotGrade = GetRandomGrade();
    }

    public void UpdateByTime(float seconds)
    {
        if (!HasArrived && (m_AddTimeCounter += seconds) >= m_AddTriggerTime) TryToRise();
        if (!HasArrived && (m_SubtractTimeCounter += seconds) >= m_SubtractTriggerTime) TryToPop();
    }

    /// <summary>Plays the time in which the game was away. Nobody pops meanwhile.</summary>
    public void CheckTimeAfterLoad()
    {
        var now = Dates.Now;
        var end = now < Race.Data.stageEndTime ? now : Race.Data.stageEndTime;
        var shown = Score;
        while ((end - SaveTime).TotalSeconds >= m_AddTriggerTime && !HasArrived)
            Rise(SaveTime.AddSeconds(m_AddTriggerTime), LongestPauseAway);
        if (Score != shown) Announce();
    }

    void TryToRise()
    {
        var shown = Score;
        Rise(Dates.Now, LongestRisePause);
        if (Score != shown) Announce();
        Race.SaveToLocal();
    }

    void Rise(DateTime when, float longestPause)
    {
        RealScore += CalculateScore(m_AddTriggerTime);
        SaveTime = when;
        (m_AddTimeCounter, m_AddTriggerTime) = (0, Chance.Float(ShortestPause, longestPause));
    }

    void TryToPop()
    {
        SubtractScore = CalculateSubtractScore();
        SaveTime = Dates.Now;
        (m_SubtractTimeCounter, m_SubtractTriggerTime) = (0, Chance.Float(ShortestPause, LongestPopPause));
        if (SubtractScore > RealScore && RealScore != 0)
        {
            SubtractScore = RealScore = 0;
            Announce();
        }
        Race.SaveToLocal();
    }

    /// <summary>Every second try brings nothing.</summary>
    float CalculateScore(float seconds) => Chance.Next(2) == 0 ? 0 : seconds * RisePerMinute / 60 + LeastRise + Bonus;

    float CalculateSubtractScore()
    {
        var leader = Race.BalloonRisePlayerDatas[0];
        var playerTrails = Race.Rank >= TrailingRank && Race.Score != leader.Score;
        return SubtractScore + (Chance.Next(100) < (playerTrails ? KindPressureChance : PressureChance) ? Bonus : 0);
    }

    void Announce()
    {
        UpdateTime = SaveTime;
        GameManager.Event.Fire(this, OnRobotsScoreUpdateEventArgs.Create(RobotType.BalloonRiseRobot));
        if (HasArrived) Race.CheckIsFinishStage = true;
    }

    /// <summary>Later stages bring stronger rivals.</summary>
    static int GetRandomGrade()
    {
        var strongest = Race.Data.stage switch { 1 => GradesOfFirstStage, 2 => GradesOfSecondStage, _ => gradeShares.Length };
        var draw = Chance.Next(gradeShares.Take(strongest).Sum());
        var grade = 0;
        while (draw >= gradeShares[grade]) draw -= gradeShares[grade++];
        return grade + 1;
    }
}
