/*
 * Lists what the developer window offers, section by section, and holds the actions behind several
 * of the buttons. The window's constructor walks the sections in the order given here and lays out
 * their rows; the actions run only on a press. Spending, clearing lives and wiping the saved data
 * work on the shared player and stage, so the order of their steps matters.
 */
using static Velmora.Game.UI.DeveloperTools;

namespace Velmora.Game.UI;

partial class OperationsWindow
{
    /// <summary>
    /// Shared by the button that gives props and the one that clears them; clearing adds two boosts
    /// on top.
    /// </summary>
    static readonly TotalItemData[] Props =
        [
            TotalItemData.Prop_Absorb, TotalItemData.Prop_AddOneStep, TotalItemData.Prop_Back, TotalItemData.Prop_ChangePos,
            TotalItemData.Prop_Grab,
        ];

    /// <summary>
    /// Features stand between Date and Device, and OfType drops those whose DeveloperRows is null.
    /// The Account row looks at the user id when pressed, not when the list is built.
    /// </summary>
    static IEnumerable<DeveloperSection> Sections() =>
    [
        new("Player",
        [
            Giver("+100000 coins", 100_000, TotalItemData.Coin),
            new DeveloperButton("+50 stars", () => AddStars(50)),
            Giver("+100 props", 100, Props),
            new DeveloperButton("Clear coins", () => Spend(TotalItemData.Coin)),
            new DeveloperButton("Clear lives", ClearLives),
            new DeveloperButton("Clear props", () => Spend([.. Props, TotalItemData.MagnifierBoost, TotalItemData.FireworkBoost])),
            new DeveloperButton("Clear all Saved Data", ClearAllSavedData),
            Opener("Account", () =>
                GameManager.UI.ShowUIForm(string.IsNullOrEmpty(Player.UserID) ? nameof(SignInPanel) : nameof(ConnectAccountPanel))),
            Opener("Delete game", () => GameManager.UI.ShowUIForm(nameof(DeleteAccountMenu))),
        ]),
        new("Date",
        [
            Skip("+1 hour", TimeSpan.FromHours(1)),
            Skip("+1 day", TimeSpan.FromDays(1)),
            Skip("+1 week", TimeSpan.FromDays(7)),
        ]),
        .. Features.All.Select(feature => feature.DeveloperRows).OfType<DeveloperSection>(),
        new("Device",
        [
            new DeveloperButton("Other content host", DownloadUrlManager.ForceUseRussiaCDN),
            Opener("Download test", () => GameManager.UI.ShowUIForm(nameof(DownloadAbBundleMenuManager))),
            new DeveloperButton("Free memory", FreeMemory),
            new DeviceIdField(),
        ]),
    ];

    /// <summary>As if the game had been put away for so long. The next start is on the real date again.</summary>
    static DeveloperButton Skip(string caption, TimeSpan time) => new(caption, () =>
    {
        Stage.Current.Clock.Skip(time);
        Log.Info($"It is {StoredDate.Write(Dates.Now)}");
    });

    static void Spend(params TotalItemData[] items)
    {
        // Comes before the counts are read, as each count decides how much is used up.
        Player.SyncAllItemData();
        foreach (var item in items)
        {
            // Uses up the whole count at once, 7 of 7 for example; an item at zero or below is
            // skipped.
            if (Player.GetItemNum(item) is > 0 and var count) Player.UseItem(item, count);
        }
    }

    static void ClearLives()
    {
        Spend(TotalItemData.Life);
        // Spending lives doesn't touch a running infinite-life period, so its end is set to the
        // present.
        Stage.Current.Settings.SetString(Constant.PlayerData.InfiniteLifeEndTime, StoredDate.Write(Dates.Now));
        GameManager.Task.AddSaveDataTask();
    }

    /// <summary>The records in memory go too, or they would be written again.</summary>
    static void ClearAllSavedData()
    {
        // The store is emptied and flushed first, then the state in memory; the interface is
        // rebuilt last, when the new player exists.
        Stage.Current.Settings.DeleteAll();
        Stage.Current.Settings.Flush();
        ModelUtil.ForgetModels();
        GameManager.DataNode.Clear();
        GameManager.Task.OnReset();
        GameManager.Task.OnInit();
        Player.Init(); // a new player, with lives to play
        RebuildUI();
    }

    static void FreeMemory()
    {
        GameManager.UI.StartUnloadingUnusedAssets();
        // Blocks until managed objects without references are collected; assets are handled by the
        // call before.
        GC.Collect();
    }

    /// <summary>Kept while the window is open, to copy from and to.</summary>
    sealed class DeviceIdField : Node
    {
        public DeviceIdField()
        {
            // PlaceRows sizes only buttons, so this node sets its own size: 84 high leaves 12 free
            // in a row of 96, as buttons do.
            Size = new(990, 84);
            Children =
            [
                new Shape(990, 84, SKColors.White) { Radius = 14 },
                new TextField(TextLook.Plain(Palette.Ink), 36, TextLook.Plain(DeveloperLook.Line))
                {
                    Size = new(940, 84), Hint = "Device id",
                },
            ];
        }
    }
}
