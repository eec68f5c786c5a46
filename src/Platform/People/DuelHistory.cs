namespace Velmora.Platform;

/// <summary>How this game's player did in their last duels.</summary>
sealed class DuelHistory(IDocuments store, Town town)
{
    const int Remembered = 8;

    string Path => $"Simulated/Players/{town.Player}";

    public void Note(DuelSeat seat, long flags) => store.Transact(Path, duels =>
    {
        var kept = (duels?.Keys ?? [])
            .Where(duel => duel != seat.Path)
            .OrderByDescending(duel => duels.Map(duel).Whole("Time"))
            .Take(Remembered)
            .ToDictionary(duel => duel, duel => duels![duel]);
        kept[seat.Path] = new Dictionary<string, object> { ["Time"] = town.Seconds, ["Flags"] = flags };
        return DocumentChange.Set(Path, kept);
    }, _ => { });

    public void AskForResults(DuelSeat running, Action<long[]> answer) => store.Read(Path, duels =>
        answer([.. (duels.Values?.Keys ?? []).Where(duel => duel != running.Path).Select(duel => duels.Values.Map(duel).Whole("Flags"))]));
}
