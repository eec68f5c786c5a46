/*
 * Keeps one player's record over many days of play. OpenDay hooks it to the driver of that day,
 * whose every step then compares the purse with the one before and books the difference to the
 * room in charge. Every few steps it also looks at the forms on screen, from which the careers
 * learn of rounds and lost levels are counted. CloseDay turns the running totals into an evening
 * and reports everything so far, so each day needs OpenDay first and CloseDay last.
 */
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>
/// What happened to a player: a line for each evening, the rounds of each pastime, what each room paid and took, all faults.
/// </summary>
sealed class Diary(string name)
{
    const int ContinuePrice = 900, FramesBetweenLooks = 3;

    readonly List<Evening> evenings = [];
    readonly Career[] careers = [.. Pastime.All.Select(pastime => new Career(pastime))];
    readonly SortedDictionary<string, Account> accounts = [];
    UIForm? front;
    /// <summary>
    /// The level data of the loss counted last, kept so that one loss isn't counted again when
    /// another form comes to the front.
    /// </summary>
    object? lastLost;
    int[] purse = [];
    int attempts, losses, stranded, frames;

    public List<string> Faults { get; } = [];

    public HashSet<Type> SeenForms { get; } = [];

    public Arrivals Arrivals { get; } = new();

    public IReadOnlyList<Evening> Evenings => evenings;

    /// <summary>
    /// The day being played: evenings holds only closed days, so with two of them this is 3.
    /// </summary>
    int Day => evenings.Count + 1;

    static PlayerDataComponent Player => GameManager.PlayerData;

    public IEnumerable<string> BrokenPromises =>
        careers.SelectMany(career => career.BrokenPromises(evenings.Count).Select(promise => $"{name}: {promise}: {career}"));

    public void OpenDay(Wanderer player)
    {
        // Read before the first step, or whatever changed since the last watched frame would be
        // booked to a room.
        purse = Purse.Read();
        player.Driver.Stepped += WatchFrame;
        player.Driver.Stepped += () => Arrivals.Watch(player.Driver);
    }

    /// <summary>After each of the player's steps.</summary>
    public void Watch(Wanderer player)
    {
        if (player.Driver.Lines.Count > 0) Faults.AddRange(Trial.TakeFaults(player));
        if (player.IsIdle) Array.ForEach(careers, career => career.LookAtEntrance());
    }

    public void CloseDay(Wanderer player)
    {
        attempts += player.Boards.Attempts;
        var (stars, areas) = (ItemModel.Instance.GetItemTotalNum(TotalItemType.Star), StoryBelongings.Read().Chests);
        // Attempts, losses and stranded are totals since the first day, not this day's share.
        evenings.Add(new(Day, Player.NowLevel, Player.CoinNum, Purse.Count(Purse.IsProp), stars, areas, attempts, losses, stranded));
        foreach (var career in careers.Where(career => career.Pastime.IsDaily)) career.EndRound();
        Trial.Report(name,
        [
            Evening.Heading, .. evenings.Select(evening => evening.Line), "", $"{new Balance(evenings)}", .. Arrivals.Account, "",
            .. careers.Select(career => $"{career}"), "", .. accounts.Select(room => $"{room.Key}: {room.Value}"), "",
            .. new UnseenForms(SeenForms).Account, "", .. Faults,
        ]);
    }

    void WatchFrame()
    {
        // Until this group exists there are no forms to look at, and the purse isn't compared
        // either.
        if (GameManager.UI.GetUIGroup(UIFormType.PopupUI) == null) return;
        if (frames++ % FramesBetweenLooks == 0) LookAround();
        var before = purse;
        purse = Purse.Read();
        // Compared in every frame, unlike the forms, so that a change is booked to the room in
        // charge when it happened.
        if (!purse.AsSpan().SequenceEqual(before)) Book(Pastime.RoomInCharge, Purse.Change(before, purse));
    }

    void LookAround()
    {
        SeenForms.UnionWith(GameManager.UI.GetAllLoadedUIForms().Where(form => form.ActiveInTree).Select(form => form.GetType()));
        if (Sight.Front is { } now && now != front) See(front = now);
    }

    void See(UIForm form)
    {
        SeenForms.UnionWith(form.Descendants().Where(node => node is UIForm { ActiveInTree: true }).Select(node => node.GetType()));
        foreach (var career in careers) career.See(form, Day);
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>()?.PanelData is not { IsGivenUp: true } level || level == lastLost) return;
        (lastLost, losses) = (level, losses + 1);
        // Stranded means that no new level may be started and fewer than 900 coins are left to
        // continue this one.
        if (!ProcedureUtil.MayPlay && Player.CoinNum < ContinuePrice) stranded++;
    }

    void Book(string room, Dictionary<TotalItemType, int> change)
    {
        if (!accounts.TryGetValue(room, out var account)) accounts[room] = account = new();
        // Props are netted within a frame: three gained and one used count as two paid and none
        // taken.
        var (coins, props) = (change.GetValueOrDefault(TotalItemType.Coin), change.Sum(item => Purse.IsProp(item.Key) ? item.Value : 0));
        account.CoinsPaid += Math.Max(0, coins);
        account.CoinsTaken += Math.Max(0, -coins);
        account.PropsPaid += Math.Max(0, props);
        account.PropsTaken += Math.Max(0, -props);
        // A room without a pastime has an account but no career, so nothing is paid there.
        if (Purse.IsPrize(change)) Array.Find(careers, career => career.Pastime.Room == room)?.Pay();
    }

    sealed class Account
    {
        public int CoinsPaid, CoinsTaken, PropsPaid, PropsTaken;

        public override string ToString() => $"paid {CoinsPaid} coins and {PropsPaid} props, took {CoinsTaken} and {PropsTaken}";
    }
}
