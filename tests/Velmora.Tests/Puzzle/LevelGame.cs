using Velmora.Game.LevelFlow;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Tests;

/// <summary>The whole game, in which levels are played through real taps.</summary>
sealed class LevelGame : IDisposable
{
    static readonly TotalItemType[] Rescues =
    [
        TotalItemType.Prop_Absorb, TotalItemType.Prop_Grab, TotalItemType.Prop_Back, TotalItemType.Prop_ChangePos,
    ];

    readonly Rng luck = new(1);

    /// <summary>Who has lost tries other ways: the same taps would end in the same full bar again and again.</summary>
    float boldness;

    /// <param name="content">A folder with files that take the place of the game's own.</param>
    /// <param name="level">The player's; props that come earlier are known, and there are three of each.</param>
    /// <param name="changesScale">Undo, crane and continue act on the board.</param>
    public LevelGame(int level = 1, string? content = null, bool changesScale = false)
    {
        Driver = new(new StageOptions { Now = new(2026, 5, 4, 10, 0, 0), Seed = 1, Data = "", Content = content ?? Assets.FindContent() });
        Driver.Stage.Assets.AddFolder(Assets.FindContent());
        if (changesScale)
            File.WriteAllText(Path.Combine(Driver.Stage.DataFolder, "remote-settings.json"), """{ "ItemFunction_Change_Scale": true }""");
        GameManager.StartGame();
        ReachMap();
        PlayerBehaviorModel.Instance.RecordHelpFirstGuide(); // the map leaves the player alone
        if (level == 1) return;
        GameManager.PlayerData.NowLevel = level;
        foreach (var prop in Props) GameManager.PlayerData.AddItemNum(prop, 3);
    }

    /// <summary>Only begins the start, on data that may be somebody's.</summary>
    public LevelGame(StageOptions options)
    {
        Driver = new(options);
        GameManager.StartGame();
    }

    /// <summary>Plays the levels of a game that somebody else has started.</summary>
    public LevelGame(StageDriver driver) => Driver = driver;

    public TotalItemData[] Props { get; } =
    [
        TotalItemData.Prop_Back, TotalItemData.Prop_ChangePos, TotalItemData.Prop_Absorb, TotalItemData.Prop_Grab,
    ];

    public StageDriver Driver { get; }

    public DavoZuzadPanel Panel => GameManager.UI.GetUIForm<DavoZuzadPanel>()!;

    public PuzzlePlay Play => Panel.Play;

    /// <summary>The map is the player's.</summary>
    public static bool IsOnMap => GameManager.Procedure is { CurrentProcedure: ProcedureMap, ProcedureSkipType: ProcedureSkipType.None };

    /// <summary>Neither won nor lost.</summary>
    public bool IsPlaying => GameManager.UI.GetUIForm<DavoZuzadPanel>() is { IsGameWin: false, IsGameLose: false };

    /// <summary>What was reported under a name.</summary>
    public static int Reports(string name) => ((LocalAnalytics)Outside.Analytics).Events.Count(e => e.Name == name);

    /// <summary>When the level's time stands still and when it goes on.</summary>
    public static List<CommonEventType> ListenToClock()
    {
        List<CommonEventType> heard = [];
        GameManager.Event.Subscribe(CommonEventArgs.EventId, (_, args) =>
        {
            if (((CommonEventArgs)args).Type is var type and (CommonEventType.PauseLevelTime or CommonEventType.ContinueLevelTime))
                heard.Add(type);
        });
        return heard;
    }

    public void Dispose() => Driver.Dispose();

    public void ReachMap()
    {
        Driver.PassMapSteps();
        Driver.AdvanceUntil(() => GameManager.Process.Count == 0, 60, "the end of the map's steps");
    }

    /// <summary>From the map into the player's level, until all its tiles have fallen.</summary>
    public void Enter()
    {
        ProcedureUtil.ProcedureMapToGame(); // past the menu, which would hand out boosters
        WaitForLevel();
    }

    /// <summary>Presses a button once it is there and takes taps, and waits for what it starts.</summary>
    public void Press(string button, float wait = 0.5f)
    {
        Driver.AdvanceUntil(() => Driver.Stage.Root.Descendants().Any(node => node.Name == button && CanPress(node)), 15, button);
        Driver.Tap(Driver.Stage.Root.Descendants().First(node => node.Name == button && CanPress(node)));
        Driver.Advance(wait);
    }

    /// <summary>From the won board to its page, and through the present that it may bring, until its buttons wait for the player.</summary>
    public void ReachWellDone()
    {
        Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(GameWellDonePanel)), 15, "the page of the won level");
        var home = GameManager.UI.GetUIForm<GameWellDonePanel>()!.Find("Home")!;
        for (var tries = 0; tries < 60 && (!CanPress(home) || RewardManager.Instance.IsShowing); tries++)
        {
            Driver.Advance(0.5f);
            if (GameManager.UI.GetUIForm("GetBGPanel") is { } background) GameManager.UI.HideUIForm(background);
            else if (RewardManager.Instance.IsShowing) Driver.Tap(Vector2.Zero);
        }
    }

    /// <summary>Turns the warning pages of whoever shows them, until the retry menu is up.</summary>
    public void PassWarnings(string button = "Quit")
    {
        while (!GameManager.UI.HasUIForm(nameof(LevelPlayMenu))) Press(button);
    }

    public void WaitForLevel()
    {
        Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(DavoZuzadPanel)) && Panel.Active, 10, "the level");
        Driver.Advance(2.6f); // by then everything new has shown itself
        for (var steps = 0; (Introduction != null || !Panel.Interactable) && steps < 60; steps++) FollowIntroduction();
        Driver.AdvanceUntil(() => Panel.Interactable && Play.Board.Tiles.All(tile => !View(tile).IsMoving()), 10, "the last tile");
    }

    /// <summary>What introduces something and waits for the player.</summary>
    public static Node? Introduction =>
        RewardManager.Instance.RewardPanel as SkillUnlockRewardPanel ?? GameManager.UI.GetUIForm<CommonGuideMenuByFinger>()
            ?? GameManager.UI.GetUIForm<CommonGuideMenu>()
            ?? GameManager.UI.GetUIForm<ElementUnlockPanel>()
            ?? (Node?)GameManager.UI.GetUIForm<GameFirstTryPanel>();

    /// <summary>Does what an introduction asks for: presses its button, or where its hand points, or anywhere.</summary>
    public void FollowIntroduction()
    {
        if (Introduction is { } news)
        {
            if (news.Descendants().FirstOrDefault(node => node is CandyButton { ActiveInTree: true, Interactable: true }) is { } button)
                Driver.Tap(button);
            else if (news is SkillUnlockRewardPanel) Driver.Tap(news.Find("Claim")!.CanvasPosition);
            else Driver.Tap(news.Find<GuideHand>() is { ActiveInTree: true } hand ? hand.CanvasPosition : new(0, 800));
        }
        Driver.Advance(0.4f);
    }

    public TileItem View(TileItemData tile) => Panel.Find<BoardView>()!.Tiles[tile];

    public void Tap(TileItemData tile, float wait = 0.1f)
    {
        Driver.Tap(View(tile));
        Driver.Advance(wait);
    }

    /// <summary>Puts different kinds into the bar, so that nothing clears.</summary>
    public void FillBar(int count)
    {
        for (; count > 0; count--) Tap(Open().MinBy(tile => Play.Bar[tile.TileID].Count)!);
    }

    /// <summary>Uses a prop and waits until the screen takes taps again.</summary>
    public void Use(TotalItemType prop)
    {
        Driver.Tap(prop.ToString());
        Driver.Advance(0.1f);
        Driver.AdvanceUntil(() => Panel.Interactable, 5, "the end of the prop's show");
    }

    /// <summary>Plays as people do, with props when it gets tight and coins when it went wrong, to the win.</summary>
    public void Win()
    {
        while (!Panel.IsGameWin)
        {
            if (Panel.IsGameLose)
            {
                Driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(ShopBuyItemPanel)), 5, "the offer to continue");
                Driver.Advance(1.1f);
                Driver.Tap("Continue");
                Driver.AdvanceUntil(() => !Panel.IsGameLose, 5, "the level going on");
                boldness += 5;
            }
            else
            {
                Move();
            }
            Driver.Advance(0.1f);
        }
    }

    /// <summary>The next tile, or a prop when it gets tight.</summary>
    /// <param name="badly">Towards a full bar.</param>
    public void Move(bool badly = false)
    {
        if (badly && Open().MinBy(tile => Play.Bar[tile.TileID].Count) is { } odd) Tap(odd);
        else if (Play.Bar.OpenCount >= Play.TileCellNum - 2 && Rescues.Any(CanUse)) Use(Rescues.First(CanUse));
        else if ((Play.IsSettled || Play.Bar.OpenCount < 4) && Open().MaxBy(Appeal) is { } tile) Tap(tile);
    }

    /// <summary>Until nothing moves any more.</summary>
    public void Rest() => Driver.Advance(4);

    /// <summary>At rest every tile stands where the rules have it, and answers the finger if it lies open.</summary>
    public void CheckPlaces()
    {
        Rest();
        if (!IsPlaying) return;
        foreach (var tile in Play.Board.Tiles) Check(tile, BoardView.PlaceOf(tile.Place!), "Board", isOpen: !tile.IsBeCover);
        foreach (var (tile, _) in Play.HoldingRow.Tiles)
            Check(tile, HoldingRowView.PlaceOf(tile, Play.HoldingRow), "HoldingRow", isOpen: true);
        var slot = 0;
        foreach (var tile in Play.Bar.Tiles) Check(tile, Panel.Find<SlotBarView>()!.SlotPlace(slot++), "BarTiles", isOpen: false);
    }

    /// <summary>
    /// The middle of every open tile is the finger's, whatever falls, flies or parts around it. Of a pile in the holding row, that is the
    /// topmost.
    /// </summary>
    public void CheckReach()
    {
        if (!IsPlaying || !Panel.Interactable || Introduction != null) return;
        if (GameManager.UI.IsHasFormInGroup(nameof(UIFormType.PopupUI))) return;
        Expect.Nothing(
            from tile in Play.ReachableTiles
            let view = View(tile)
            where view.Interactable
            let hit = Driver.Stage.Input.HitTest(view.CanvasPosition)
            where hit?.IsBelow(view) != true
            select $"The tile at {tile.Layer}, {tile.MapID} lies under {hit?.Name}");
    }

    bool CanPress(Node node) => node.ActiveInTree && node.SelfAndAncestors().All(above => above.Interactable)
        && Driver.Stage.Input.HitTest(node.CanvasPosition)?.SelfAndAncestors().Contains(node) == true;

    void Check(TileItemData tile, Vector2 place, string parent, bool isOpen)
    {
        var view = View(tile);
        var distance = MathF.Round(Vector2.Distance(place, view.Position), 2);
        var scale = parent == "BarTiles" ? TileItem.BarScale : 1;
        Assert.Equal((0f, parent, isOpen, 0f, scale), (distance, view.Parent!.Name, view.Interactable, view.Rotation, view.Scale));
    }

    IEnumerable<TileItemData> Open() => Play.ReachableTiles
        .Where(tile =>
            View(tile).Interactable && !tile.IsDark && tile.AttachLogic is not { DisableClick: true, AttachId: not AttachIds.Glue });

    bool CanUse(TotalItemType prop) =>
        Array.Find([.. Panel.SkillList], skill => skill.Prop.TotalItemType == prop) is { IsCanUse: true } skill
            && GameManager.PlayerData.CheckNum(skill.Prop);

    /// <summary>What completes a kind, then what lays most tiles open.</summary>
    float Appeal(TileItemData tile)
    {
        var missing = 3 - Play.Bar[tile.TileID].Count % 3;
        var open = Open().Count(other => other.TileID == tile.TileID);
        var freed = tile.Place?.Below.Count(below => below.IsCoveredOnce) ?? 0;
        return (open >= missing && missing <= Play.TileCellNum - Play.Bar.OpenCount ? 100 - 20 * missing : 0) + freed * 5 + open
            + luck.Float() * boldness;
    }
}
