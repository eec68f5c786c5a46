namespace Velmora.Game.Frame;

public enum PkGameStatus { None, Playing, Over }

public enum PkGameOverStatus { Win, Lose, Deuce }

/// <summary>The duel.</summary>
public sealed class PkGameModel
{
    public static PkGameModel Instance => Stage.Current.Single<PkGameModel>();

    public bool IsActivityOpen => false;

    public bool IsCanOpenByLevel => false;

    public bool IsCanOpenByTime => false;

    public bool IsHaveAutoOpenPanel { get; set; }

    public int PkItemFlyNum => 0;

    public PkGameStatus PkGameStatus => PkGameStatus.None;

    public PkGameOverStatus PkGameOverStatus => PkGameOverStatus.Deuce;

    /// <summary>The state in which the last level began.</summary>
    public PkGameStatus RecordEnterGameStatus { get; set; }

    public void RemoveListen() { }

    /// <summary>The points that a won level brings.</summary>
    public int Win() => 0;

    public void Lose() { }

    /// <summary>Asks how the rival is doing.</summary>
    public void GetTargetDataByService() { }

    /// <summary>Whether there is something new to say about the score, and what.</summary>
    public bool IsShowGameOverGuideText(int points, out int code)
    {
        code = 0;
        return false;
    }
}
