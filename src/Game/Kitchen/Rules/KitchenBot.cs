namespace Velmora.Game.Kitchen;

/// <summary>
/// Plays as an attentive person does: a tap every 0.8 seconds, and at each a fifth of the tiles overlooked. It finishes what it
/// has begun, cooks what is ordered, and clears the highest columns in between. The levels are tuned against it.
/// </summary>
public sealed class KitchenBot(KitchenPlay play, Rng random, float tapSeconds = KitchenBot.Brisk)
{
    /// <summary>Seconds from tap to tap: the pace that the levels are tuned for, and one that must still get by.</summary>
    public const float Brisk = 0.8f, Slow = 1.5f;

    const double Overlooked = 0.2;
    const float StepSeconds = 0.1f;

    /// <summary>Until it is won or lost, also on after a loss. Answers the seconds that it took.</summary>
    public float PlayOut()
    {
        var stepsPerTap = (int)MathF.Round(tapSeconds / StepSeconds);
        if (play.Phase == KitchenPhase.Opening) play.Open();
        var steps = 0;
        while (play is { IsLost: false, Phase: not KitchenPhase.Won })
        {
            play.Advance(StepSeconds);
            if (++steps % stepsPerTap == 0 && Choose() is { } tile) play.Tap(tile);
        }
        return steps * StepSeconds;
    }

    /// <summary>How many of these levels a slow hand loses, and how many of those it wins by going on once.</summary>
    public static (int Lost, int Saved) CountSaved(DTKitchenTaskDatas task, DTKitchenLevelDatas level, int levels)
    {
        var (lost, saved) = (0, 0);
        for (var seed = 0; seed < levels; seed++)
        {
            var play = new KitchenPlay(task, level, 0, new(seed));
            var bot = new KitchenBot(play, new(seed), Slow);
            bot.PlayOut();
            if (!play.IsLost) continue;
            lost++;
            play.Continue();
            bot.PlayOut();
            if (!play.IsLost) saved++;
        }
        return (lost, saved);
    }

    /// <summary>Null: better to wait.</summary>
    public FoodTile? Choose()
    {
        if (!play.IsRunning) return null;
        var wanted = play.Counter.Customers.Where(customer => customer.HasOrdered).SelectMany(customer => customer.NeededFoods).ToList();
        var kinds = Look().GroupBy(seen => seen.Tile.Kind).Select(kind => (Seen: kind.ToList(), Worth: WorthOf([.. kind], wanted)));
        var best = kinds.Where(kind => kind.Worth > 0).OrderByDescending(kind => kind.Worth).FirstOrDefault();
        return best.Seen?.MaxBy(seen => seen.ColumnTop).Tile;
    }

    IEnumerable<(FoodTile Tile, float ColumnTop)> Look() =>
        from column in play.Belt.Columns
        from place in column.Index()
        where play.Belt.HeightOf(place.Index) > Belt.Mouth && !random.Chance(Overlooked)
        select (place.Item, play.Belt.HeightOf(column.Count - 1));

    /// <summary>Ranks in steps of ten; within a rank, kinds that are begun and kinds from high columns come first.</summary>
    float WorthOf(List<(FoodTile Tile, float ColumnTop)> seen, List<int> wanted)
    {
        var kind = seen[0].Tile.Kind;
        var held = play.Bar.HeldOf(kind);
        var missing = ChosenBar.SetSize - held;
        var room = ChosenBar.Slots - play.Bar.Held;
        var height = (seen.Max(tile => tile.ColumnTop) - play.Belt.Top) / Belt.RowHeight;
        if (seen.Count >= missing && missing <= room) return (wanted.Contains(kind) ? 40 : 30) + 4 * held + height;

        // no set in sight: a single tile is worth a slot only to keep the belt off the line
        return play.IsWarning && room > 1 && height == 0 ? 10 + held : 0;
    }
}
