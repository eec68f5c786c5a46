namespace Velmora.Game.Merge;

/// <summary>A tap turns the last gem of its route into points, as long as there are stages to pay.</summary>
public sealed class GemProp(int points) : PropLogic
{
    public const int Green = 30, Blue = 50, Red = 80;

    public int Points => points;

    /// <summary>It waits while a stage that is reached hasn't been paid.</summary>
    public override bool WantsTap => IsLastOfRoute && Stages is { Current: not null, IsReached: false };

    protected override string OwnAdvice => WantsTap || Stages.Current == null ? base.OwnAdvice : "DigMerge.Advice_Gem";

    MineStages Stages => new(Board.Tables.Stages);

    protected internal override void OnClick()
    {
        if (!WantsTap) return;
        Board.ReleaseProp(this);
        MineStages.Points += points;
        Board.Tell(new GemCollected(this));
    }
}
