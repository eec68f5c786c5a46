namespace Velmora.Game.Merge;

/// <summary>A tap turns the last gem of its route into points, as long as a stage wants them.</summary>
public sealed class GemProp(int points) : PropLogic
{
    public const int Green = 30, Blue = 50, Red = 80;

    public int Points => points;

    public override bool WantsTap => IsLastOfRoute && new MineStages(Board.Tables.Stages).TakesPoints;

    protected internal override void OnClick()
    {
        if (!WantsTap) return;
        MineStages.Points += points;
        Board.ReleaseProp(this);
        Board.Tell(new GemCollected(this));
    }
}
