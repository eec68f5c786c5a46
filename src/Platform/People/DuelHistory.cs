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

    /// <param name="answer">Hears the player's flags, and the plan of the last rival if that was a made-up one.</param>
    public void AskForEarlier(DuelSeat running, Action<long[], RivalPlan?> answer) => store.Read(Path, duels =>
    {
        string[] earlier = [.. (duels.Values?.Keys ?? []).Where(duel => duel != running.Path)];
        long[] results = [.. earlier.Select(duel => duels.Values.Map(duel).Whole("Flags"))];
        if (DuelSeat.At(earlier.MaxBy(duel => duels.Values.Map(duel).Whole("Time")) ?? "") is not { } last) answer(results, null);
        else store.Read(last.After.PlanPath, plan => answer(results, RivalPlan.Read(plan.Values)));
    });
}
