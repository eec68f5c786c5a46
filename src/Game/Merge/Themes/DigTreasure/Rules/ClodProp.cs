namespace Velmora.Game.Merge;

/// <summary>
/// Takes as many digs as its level says, and each throws something out. A dig has two moments: the pickaxe is paid and raised,
/// and it lands. Raised pickaxes are saved with the clod, so none is lost in between.
/// </summary>
public sealed class ClodProp : PropLogic
{
    const string DigsLeftKey = "LastDigNum", RaisedKey = "Raised";

    int raised;

    /// <summary>Those that aren't paid for yet.</summary>
    public int DigsLeft { get; private set; }

    public bool CanBeDug => DigsLeft > 0 && !IsPetrified;

    public override bool IsImmovable => true;

    public override string AssetName => Landed == 0 ? base.AssetName : $"{base.AssetName}_Dug{Landed}";

    int TotalDigs => PropIds.LevelOf(PropId);

    int Landed => TotalDigs - DigsLeft - raised;

    /// <summary>Pays for a dig. False, and nothing is spent, where it can't be dug or there is no pickaxe.</summary>
    public bool Raise()
    {
        if (!CanBeDug || MergeManager.PlayerData.MergeEnergyBoxNum < 1) return false;
        Board.Do(() =>
        {
            MergeManager.PlayerData.SubtractMergeEnergyBoxNum(1);
            (DigsLeft, raised) = (DigsLeft - 1, raised + 1);
        });
        return true;
    }

    /// <summary>The oldest of the raised pickaxes comes down.</summary>
    public void Land()
    {
        if (raised == 0 || !IsOnBoard) return;
        Board.Do(() =>
        {
            var outputs = Board.Tables.DigOutputs.GetDataRow(PropId)?.Outputs.ElementAtOrDefault(Landed) ?? [];
            raised--;
            foreach (var propId in outputs)
            {
                Board.ThrowOut(propId, Square);
                MineCollection.Add(propId); // also where it went straight into the storage
            }
            BreakIfSpent();
            Board.Tell(new ClodDug(this));
        });
    }

    public void LandAll()
    {
        while (raised > 0) Land();
        BreakIfSpent();
    }

    protected override void Save(PropSavedData data)
    {
        data.SetData(DigsLeftKey, DigsLeft);
        if (raised > 0) data.SetData(RaisedKey, raised);
    }

    protected override void Load(PropSavedData data)
    {
        DigsLeft = Math.Clamp(data.GetNumber(DigsLeftKey) ?? TotalDigs, 0, TotalDigs);
        raised = Math.Clamp(data.GetNumber(RaisedKey) ?? 0, 0, TotalDigs - DigsLeft);
    }

    void BreakIfSpent()
    {
        if (Landed < TotalDigs || !IsOnBoard) return;
        Board.Do(() =>
        {
            Board.TellNeighbours(Square, PropOperation.Dig);
            Board.ReleaseProp(this);
        });
    }
}
