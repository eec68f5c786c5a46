namespace Velmora.Game.Merge;

// where new things come from: energy boxes and the storage
partial class MergeComponent
{
    /// <summary>The chances are those of the main route's first, second, … thing; what they leave goes to the first.</summary>
    /// <param name="draw">From 0 to 1.</param>
    public static int PickByWeight(IReadOnlyList<float> weights, float draw)
    {
        for (var i = 0; i < weights.Count; i++)
        {
            draw -= weights[i];
            if (draw <= 0 && weights[i] > 0) return PropIds.FirstMain + i;
        }
        return PropIds.FirstMain;
    }

    /// <summary>Turns an energy box into a thing. Where nothing comes of it, nothing is spent.</summary>
    /// <param name="wished">Taken if it is empty.</param>
    public PropLogic? OpenBox(Square? wished = null)
    {
        if (MergeManager.PlayerData.MergeEnergyBoxNum < 1 || FindRoom(wished) is not { } square) return null;
        var weights = Tables.Weights.GetDataRow(MergeModel.Instance.CurrentMaxMergeStage + 1)?.GenerateWeights ?? [];
        Do(() =>
        {
            var prop = GenerateProp(PickByWeight(weights, Stage.Current.Random.Float()), square, Arrival.OutOfSupply);
            if (prop != null) MergeManager.PlayerData.SubtractMergeEnergyBoxNum(1);
        });
        return square.FilledProp;
    }

    /// <summary>Takes the newest thing out of the storage.</summary>
    public PropLogic? WithdrawProp()
    {
        if (MergeManager.PlayerData.StoredProps is not [.., var stored] || FindRoom(null) is not { } square) return null;
        Do(() =>
        {
            MergeManager.PlayerData.RemoveLastStorePropId();
            GenerateProp(stored.PropId, square, Arrival.OutOfStorage, data: stored.SavedData);
        });
        return square.FilledProp;
    }

    Square? FindRoom(Square? wished)
    {
        var square = wished is { IsFree: true } ? wished : Grid.FirstEmptySquare;
        if (square == null) Tell(new BoardIsFull());
        return square;
    }
}
