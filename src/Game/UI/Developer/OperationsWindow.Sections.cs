namespace Velmora.Game;

partial class OperationsWindow
{
    static readonly TotalItemData[] Props =
        [TotalItemData.Prop_Absorb, TotalItemData.Prop_AddOneStep, TotalItemData.Prop_Back, TotalItemData.Prop_ChangePos, TotalItemData.Prop_Grab];

    static IEnumerable<(string Title, Node[] Rows)> Sections() =>
    [
        ("Level",
        [
            new NumberChooser(_ => "Open Target Level", Player.NowLevel, 1, OpenLevel),
            Opener("Level editor", DavoZuzad_LevelTypePanel.Open),
            new DeveloperButton("Level Win", () => Board?.CheckWin(isForce: true)),
            new DeveloperButton("Level Lose", () => Board?.CheckLose(isForce: true)),
            new DeveloperButton("Calendar time limit", () => DavoZuzadUtil.OpenCalendarTimeLimitTest ^= true) { IsLit = () => DavoZuzadUtil.OpenCalendarTimeLimitTest },
            .. DavoZuzad_LevelData.Folders.Select(LevelSet),
        ]),
        ("Player",
        [
            Add("+100000 coins", 100_000, TotalItemData.Coin),
            new DeveloperButton("+50 stars", () => AddStars(50)),
            Add("+100 props", 100, Props),
            new DeveloperButton("Clear coins", () => Spend(TotalItemData.Coin)),
            new DeveloperButton("Clear lives", ClearLives),
            new DeveloperButton("Clear props", () => Spend([.. Props, TotalItemData.MagnifierBoost, TotalItemData.FireworkBoost])),
            new DeveloperButton("Clear all Saved Data", ClearAllSavedData),
            Opener("Account", () => GameManager.UI.ShowUIForm(string.IsNullOrEmpty(Player.UserID) ? nameof(SignInPanel) : nameof(ConnectAccountPanel))),
            Opener("Delete game", () => GameManager.UI.ShowUIForm(nameof(DeleteAccountMenu))),
        ]),
        ("Date",
        [
            Skip("+1 hour", TimeSpan.FromHours(1)),
            Skip("+1 day", TimeSpan.FromDays(1)),
            Skip("+1 week", TimeSpan.FromDays(7)),
        ]),
        ("Map",
        [
            new NumberChooser(area => $"Restore up to area {area}", Player.DecorationAreaID, 1, MoveToArea),
            Opener("Rating", () => GameManager.UI.ShowUIForm(nameof(EvaluationMenu))),
        ]),
        ("Cards", CardRows()),
        ("Activities", ActivityRows()),
        ("Adverts",
        [
            Switch("Native interstitial", "IsForceOpenNativeInterstitial"),
            Switch("Native rewarded", "IsForceOpenNativeReward"),
            Switch("KV", "LocalOpenKV"),
            Switch("Yandex", "IsCanLocalUseYandex", isOn => Log.Info($"IsCanLocalUseYandex = {isOn}")),
            new DeveloperButton("Clear Remove Ads State", ToggleAds) { IsLit = () => Player.IsRemoveAds },
            new DeveloperButton("KV test", () => GameManager.DataNode.SetData("IsOpenKVTest", true)) { IsLit = () => GameManager.DataNode.GetData("IsOpenKVTest", false) },
        ]),
        ("Device",
        [
            new DeveloperButton("Other content host", DownloadUrlManager.ForceUseRussiaCDN),
            Opener("Download test", () => GameManager.UI.ShowUIForm(nameof(DownloadAbBundleMenuManager))),
            new DeveloperButton("Free memory", FreeMemory),
            new DeviceIdField(),
        ]),
    ];

    /// <summary>The level screen, while it can be seen.</summary>
    static DavoZuzadPanel? Board => GameManager.UI.GetUIForm<DavoZuzadPanel>() is { ActiveInTree: true } panel ? panel : null;

    static void OpenLevel(int level)
    {
        Player.NowLevel = level;
        GameManager.DataNode.SetData("NowLevel", level);
        RebuildUI();
    }

    /// <summary>Shows another screen, and this window leaves the view of it.</summary>
    static DeveloperButton Opener(string caption, Action open) => new(caption, () =>
    {
        GameManager.GetGameComponent<DebuggerComponent>()!.ShowFullWindow = false;
        open();
    });

    /// <summary>Which set of level files is played.</summary>
    static DeveloperButton LevelSet(string name) =>
        new(name, () => DavoZuzad_LevelData.ChooseFolder(name)) { IsLit = () => DavoZuzad_LevelData.ChosenFolder() == name };

    /// <summary>As if the game had been put away for so long. The next start is on the real date again.</summary>
    static DeveloperButton Skip(string caption, TimeSpan time) => new(caption, () =>
    {
        Stage.Current.Clock.Skip(time);
        Log.Info($"It is {StoredDate.Write(Stage.Current.Clock.Now)}");
    });

    static void AddStars(int count)
    {
        Player.AddItemNum(TotalItemData.Star, count);
        GameManager.Event.Fire(null, StarNumRefreshEventArgs.Create());
    }

    static void Spend(params TotalItemData[] items)
    {
        Player.SyncAllItemData();
        foreach (var item in items)
        {
            if (Player.GetItemNum(item) is > 0 and var count) Player.UseItem(item, count);
        }
    }

    static void ClearLives()
    {
        Spend(TotalItemData.Life);
        Stage.Current.Settings.SetString(Constant.PlayerData.InfiniteLifeEndTime, StoredDate.Write(Stage.Current.Clock.Now));
        GameManager.Task.AddSaveDataTask();
    }

    /// <summary>The records in memory go too, or they would be written again.</summary>
    static void ClearAllSavedData()
    {
        Stage.Current.Settings.DeleteAll();
        Stage.Current.Settings.Flush();
        ModelUtil.ForgetModels();
        GameManager.DataNode.Clear();
        GameManager.Task.OnReset();
        GameManager.Task.OnInit();
        Player.Init(); // a new player, with lives to play
        RebuildUI();
    }

    /// <summary>Everything before that area is restored, rewarded and told.</summary>
    static void MoveToArea(int area)
    {
        AddStars(50);
        var decoration = DecorationModel.Instance;
        decoration.Data.decorateIDTypeDic.Clear();
        decoration.Data.areaGetRewardDic.Clear();
        decoration.SetDecorationAreaID(area);
        area = Player.DecorationAreaID; // there is a last one
        var story = StoryModel.Instance;
        foreach (var item in GameManager.DataTable.Get<DTDecorateItem>().decorateItem.Where(item => item.Belong < area)) decoration.Data.decorateIDTypeDic[item.ID] = 1;
        for (var earlier = 1; earlier < area; earlier++)
        {
            decoration.Data.areaGetRewardDic[earlier] = true;
            for (var built = 0; built <= decoration.GetTargetAreaMaxDecorationCount(earlier); built++) story.Data.RecordShowStoryIDs.Add($"{earlier}_{built}");
        }
        decoration.SaveToLocal();
        story.SaveToLocal();
        decoration.SetDecorationOperatingAreaID(area);
        RebuildUI();
    }

    static void ToggleAds()
    {
        Player.IsRemoveAds = !Player.IsRemoveAds;
        if (Player.IsRemoveAds) return;
        GameManager.Ads.Init();
        GameManager.Ads.RequestAds();
    }

    static void FreeMemory()
    {
        GameManager.UI.StartUnloadingUnusedAssets();
        GC.Collect();
    }

    /// <summary>Kept while the window is open, to copy from and to.</summary>
    sealed class DeviceIdField : Node
    {
        public DeviceIdField()
        {
            Size = new(990, 84);
            Children =
            [
                new Shape(990, 84, SKColors.White) { Radius = 14 },
                new TextField(TextLook.Plain(Palette.Ink), 36, TextLook.Plain(DeveloperLook.Line)) { Size = new(940, 84), Hint = "Device id" },
            ];
        }
    }
}
