namespace Velmora.Game.Merge;

/// <summary>Hard rock over a thing. It breaks at a dig or a merge beside it; over a treasure it takes its neighbours along.</summary>
public sealed class ClodLogic : PropAttachmentLogic
{
    public const int Id = 5;

    public override CoverHold Hold => CoverHold.Petrifies;

    protected internal override void OnOperationOccurAround(PropOperation operation)
    {
        Open(MineIds.ComesOutFree(Prop.PropId) ? 0 : WebLogic.Id);
        if (MineIds.IsTreasure(Prop.PropId)) Prop.Board.TellNeighbours(Prop.Square, PropOperation.Dig);
    }
}
