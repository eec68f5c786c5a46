using Velmora.Game.Map;
using Velmora.Game.Puzzle;

namespace Velmora.Tests;

/// <summary>What happened to a player: a line for each evening, when each room was entered and what it paid, and all faults.</summary>
sealed class Diary(string name)
{
    const int ContinuePrice = 900;

    readonly List<string> evenings = ["day\tlevel\tcoins\tprops\tstars\tareas\tattempts\tlost\tstranded"];
    readonly SortedDictionary<string, Room> rooms = [];
    readonly Dictionary<string, int> unasked = [];
    readonly HashSet<Type> seenForms = [];
    UIForm? front;
    object? lastLost;
    int attempts, losses, stranded, coins, items;

    public List<string> Faults { get; } = [];

    public int Level { get; private set; }

    int Day => evenings.Count;

    static PlayerDataComponent Player => GameManager.PlayerData;

    static int Props => Purse.Count(item => item is >= TotalItemType.Prop_Back and <= TotalItemType.Prop_Grab);

    public void Watch(Wanderer player)
    {
        if (player.Driver.Lines.Count > 0) Faults.AddRange(Trial.TakeFaults(player));
        if (player.Front == null) return;
        foreach (var form in GameManager.UI.GetAllLoadedUIForms().Append(player.Front)) seenForms.Add(form.GetType());
        if (player.Front == front && front is DavoZuzadPanel && !RewardManager.Instance.IsShowing) return;
        if (RewardManager.Instance.RewardPanel is { } panel) seenForms.Add(panel.GetType());
        Book(Trial.RoomOf(player.Front));
        if (player.Front is not { } now || now == front) return;
        front = now;
        if (GameManager.Process.Count > 0 && now is not MapTopPanelManager) unasked[now.Name] = unasked.GetValueOrDefault(now.Name) + 1;
        seenForms.UnionWith(now.Descendants().Where(node => node is UIForm { ActiveInTree: true }).Select(node => node.GetType()));
        if (GameManager.UI.GetUIForm<DavoZuzadPanel>()?.PanelData is not { IsGivenUp: true } level || level == lastLost) return;
        (lastLost, losses) = (level, losses + 1);
        if (!ProcedureUtil.MayPlay && Player.CoinNum < ContinuePrice) stranded++;
    }

    public void CloseDay(Wanderer player)
    {
        (Level, attempts) = (Player.NowLevel, attempts + player.Boards.Attempts);
        var (stars, areas) = (ItemModel.Instance.GetItemTotalNum(TotalItemType.Star), StoryBelongings.Read().Chests);
        evenings.Add(string.Join('\t', Day, Level, Player.CoinNum, Props, stars, areas, attempts, losses, stranded));
        var nagging = $"Shown most by the map's steps: {string.Join(' ', unasked.OrderByDescending(form => form.Value).Take(12))}";
        Trial.Report($"{name}-forms-never-seen", typeof(UIForm).Assembly.GetTypes()
            .Where(type => type.IsSubclassOf(typeof(UIForm)) && !type.IsAbstract && !seenForms.Any(type.IsAssignableFrom))
            .Select(type => type.FullName!).Order());
        Trial.Report(name, [.. evenings, "", .. rooms.Select(room => $"{room.Key}: {room.Value}"), "", nagging, "", .. Faults]);
    }

    /// <summary>What has come or gone is put down to the room that the player is in.</summary>
    void Book(string key)
    {
        if (!rooms.TryGetValue(key, out var room)) rooms[key] = room = new(Player.NowLevel);
        room.Days.Add(Day);
        var (coinsNow, itemsNow) = (Player.CoinNum, Purse.Count(item => item is not (TotalItemType.Coin or TotalItemType.Life)));
        room.CoinsPaid += Math.Max(0, coinsNow - coins);
        room.CoinsTaken += Math.Max(0, coins - coinsNow);
        room.ItemsPaid += Math.Max(0, itemsNow - items);
        (coins, items) = (coinsNow, itemsNow);
    }

    sealed class Room(int firstLevel)
    {
        public readonly SortedSet<int> Days = [];
        public int CoinsPaid, CoinsTaken, ItemsPaid;

        public override string ToString() => $"from level {firstLevel}, on {Days.Count} days until day {Days.Max}, "
            + $"paid {CoinsPaid} coins and {ItemsPaid} other things, took {CoinsTaken} coins";
    }
}
