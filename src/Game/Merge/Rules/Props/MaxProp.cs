namespace Velmora.Game.Merge;

/// <summary>A thing whose making may bring a bubbled one with it.</summary>
public class MaxProp : PropLogic
{
    protected internal override void OnGeneratedByMerge()
    {
        if (Board.Tables.Bubbles.GetDataRow(PropId) is not { } row) return;
        if (Stage.Current.Random.Next(100) >= row.GenerateBubbleProbability) return;
        if (Board.Grid.GetNearestEmptySquare(Square) is not { } square) return;
        Board.GenerateProp(row.GenerateBubble, square, Arrival.OutOfProp, Square, BubbleLogic.Id);
    }
}
