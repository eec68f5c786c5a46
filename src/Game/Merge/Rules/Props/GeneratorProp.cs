namespace Velmora.Game.Merge;

/// <summary>A thing with contents: each tap hands out one of them, drawn at random, and the last one breaks it.</summary>
public class GeneratorProp : MaxProp
{
    const string ContentsKey = "CanGenerateProps";

    List<int> contents = [];

    /// <summary>What is still inside, one entry a thing.</summary>
    public IReadOnlyList<int> Contents => contents;

    public override bool WantsTap => contents.Count > 0;

    protected override string OwnAdvice => WantsTap ? "Merge.Advice_Open" : base.OwnAdvice;

    /// <summary>True: on a full board it keeps its things. Otherwise they go into the storage.</summary>
    protected virtual bool NeedsRoom => false;

    protected internal override void OnClick()
    {
        if (contents.Count == 0) return;
        if (NeedsRoom && Board.Grid.FirstEmptySquare == null)
        {
            Board.Tell(new BoardIsFull());
            return;
        }

        var index = Stage.Current.Random.Next(contents.Count);
        Board.ThrowOut(contents[index], Square);
        contents.RemoveAt(index);
        Board.Tell(new ContentHandedOut(this));
        if (contents.Count == 0) OnCanGeneratePropsEmpty();
    }

    protected internal override void Settle(Settlement settlement, int propId, PropSavedData data)
    {
        foreach (var inside in ReadContents(settlement.Activity.Tables, propId, data)) settlement.AddProp(inside);
    }

    /// <summary>What a new one holds.</summary>
    protected virtual IEnumerable<int> FullContents(MergeTables tables, int propId) => tables.Generators.GetDataRow(propId)?.Things ?? [];

    /// <summary>It bursts, which the covers beside it feel like a dig.</summary>
    protected virtual void OnCanGeneratePropsEmpty()
    {
        Board.TellNeighbours(Square, PropOperation.Dig);
        Board.ReleaseProp(this);
    }

    protected override void Save(PropSavedData data) => data.SetData(ContentsKey, string.Join('+', contents));

    protected override void Load(PropSavedData data) => contents = ReadContents(Board.Tables, PropId, data);

    List<int> ReadContents(MergeTables tables, int propId, PropSavedData data) => data.GetData(ContentsKey) is { } saved
        ? [.. saved.Split('+').Select(piece => int.TryParse(piece, out var id) ? id : 0).Where(id => id > 0)]
        : [.. FullContents(tables, propId)];
}
