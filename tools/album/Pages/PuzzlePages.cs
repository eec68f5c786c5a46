/*
 * Plays real levels up to the moment each page shows. Open takes the game from the map into a
 * level with props in hand and the introductions marked as seen, and returns the panel that the
 * other helpers tap on. TapAny, FillBar and Take choose tiles in different ways and share one Tap,
 * which finds the tile's view on the board. ShowElements alone goes without the map and lays a
 * small board of its own. The popup pages reuse Open, OpenGold and FillBar.
 */
using Velmora.Game.Ads;
using Velmora.Game.Decoration;
using Velmora.Game.Puzzle;
using Velmora.Game.Shop;

namespace Velmora.Album.Pages;

/// <summary>The level screen from the first drop to the win, with every prop and element, and how a level ends.</summary>
public sealed class PuzzlePages : AlbumPages
{
    public override IEnumerable<Page> Pages =>
    [
        new("level-1", driver => Open(driver, 1)),
        new("level-drop", driver => Open(driver, 40, seconds: 1.15f)) { Seconds = 0 },
        new("level-play", driver => TapAny(driver, Open(driver, 128), 5)),
        new("level-match", driver =>
        {
            // Three equal tiles go to the bar, and the short wait after them stops the page while
            // the match is still under way.
            Take(driver, Open(driver, 36), 3);
            driver.Advance(0.25f);
        }) { Seconds = 0.3f },
        new("level-tall-piles", driver => Open(driver, 135)),
        new("level-wide", driver =>
        {
            Open(driver, 128);
            GameManager.PlayerData.BGImageIndex = ThemeRules.StoryIds + 23;
        }) { Seconds = 1, Size = (1920, 1080) },
        new("level-ice", driver => Open(driver, 11)),
        new("level-glue", driver => Open(driver, 21)),
        new("level-gold", driver => OpenGold(driver, isNew: false)),
        new("level-gold-crumbled", driver => // one was taken in time
        {
            var panel = OpenGold(driver, isNew: false);
            // Takes one uncovered tile that carries AttachLogic_3. The four tiles after it come
            // from OpenTiles, which leaves out tiles with an attachment, so the other gold is not
            // touched.
            Tap(driver, panel, panel.Play.Board.Tiles.First(tile => tile is { IsBeCover: false, AttachLogic: AttachLogic_3 }));
            TapAny(driver, panel, 4);
            driver.Tap(nameof(TotalItemType.Prop_ChangePos)); // some of the others lie covered now
            driver.Advance(2);
        }),
        new("level-elements", ShowElements),
        new("level-nearly-full", driver => FillBar(driver, Open(driver, 90), 6)),
        new("level-held", driver =>
        {
            var panel = Open(driver, 75);
            // Puts tiles of differing kinds in the bar first, so that the grab prop has something
            // to take out.
            FillBar(driver, panel, 5);
            driver.Tap(nameof(TotalItemType.Prop_Grab));
            driver.Advance(2);
        }) { Seconds = 1.5f },
        new("level-undo", driver =>
        {
            FillBar(driver, Open(driver, 48), 3);
            driver.Advance(0.5f);
            driver.Tap(nameof(TotalItemType.Prop_Back));
        }) { Seconds = 0.7f },
        new("level-magnet", driver =>
        {
            FillBar(driver, Open(driver, 52), 2);
            driver.Tap(nameof(TotalItemType.Prop_Absorb));
        }) { Seconds = 1.6f },
        new("level-shuffle", driver =>
        {
            Open(driver, 66);
            driver.Tap(nameof(TotalItemType.Prop_ChangePos));
        }) { Seconds = 1.1f },
        new("level-fireworks", driver =>
        {
            var panel = Open(driver, 54);
            panel.UseBoost(TotalItemType.FireworkBoost);
            panel.UseBoost(TotalItemType.Prop_AddOneStep);
            driver.Advance(1);
            // UseBoost has put firework tiles on the board, and a second has passed; the first one
            // that is not covered is tapped. First throws if there is none.
            driver.Tap(panel.Find<BoardView>()![panel.Play.Board.Tiles.First(tile =>
                tile is { IsBeCover: false, TileID: DavoZuzadUtil.FireworkTileID })]);
        }) { Seconds = 0.7f },
        new("level-lost", driver => LoseLevel(driver)),
        new("level-lost-advert", driver => LoseLevel(driver, hasAdverts: true)),
        new("level-lost-warning", driver =>
        {
            LoseLevel(driver);
            driver.Advance(1);
            driver.Tap("Close");
        }),
        new("quit-question", driver => ShowPage(driver, nameof(TopSureQuitPanel), null)),
    ];

    /// <summary>All that can lie on a tile, side by side.</summary>
    static void ShowElements(StageDriver driver)
    {
        // Needed here because this page never goes through ReachMap, which the level pages rely on
        // to start the game.
        GameManager.CreateServices();
        // The outer keys are layers and the inner ones places. A value is a tile, with its
        // attachment after an underscore where it has one, so "3" is a bare tile and "2_5" is tile
        // 2 with attachment 5.
        const string tiles = """
            { "AllLayerTileDict": {
                "1": { "97": "2_5", "99": "3_6", "101": "4_5", "103": "5_4", "105": "6_1", "107": "7_2", "109": "8_2",
                       "129": "17_3", "131": "2_1", "133": "3", "135": "4", "137": "20" },
                "2": { "102": "5" } } }
            """;
        // The fixed seed makes the page come out the same on each run.
        var play = new PuzzlePlay(DavoZuzad_LevelData.FromJson(tiles), [], new Rng(1));
        driver.Stage.Root.Add(new BoardView()).Lay(play, 1, dropsIn: false, play.Press);
    }

    /// <summary>Starts the whole game at a level and goes in, with some of every prop.</summary>
    internal static DavoZuzadPanel OpenGold(StageDriver driver, bool isNew) => Open(driver, 654, () =>
    {
        // Both activities end three days after the stage's present time, so they are still running
        // when the level opens. This is done in the callback, after the map is reached, because
        // the clock may have moved by then.
        TilePassModel.Instance.EndTime = driver.Stage.Clock.Now.AddDays(3);
        (GoldCollectionModel.Instance.ShowedFirstMenu, GoldCollectionModel.Instance.EndTime) = (true, TilePassModel.Instance.EndTime);
        CommonModel.Instance.SetNewPlayerForGoldCollection(isNew);
        // Must name the same level that is passed to Open, or the level entered would not be the
        // gold one.
        GameManager.DataTable.Get<DTLevelID>().SetAsSpecialGoldTile(654);
    });

    /// <summary>
    /// The callback runs after the props and flags are set and before the level is entered, so it
    /// can overrule either. The seconds let the tiles settle: 1.15 catches them still falling,
    /// while the default of 3.2 is for a board at rest.
    /// </summary>
    internal static DavoZuzadPanel Open(StageDriver driver, int level, Action? prepare = null, float seconds = 3.2f)
    {
        ReachMap(driver);
        var player = GameManager.PlayerData;
        player.NowLevel = level;
        var count = 4;
        foreach (var prop in (TotalItemData[])
        [
            TotalItemData.Prop_Back, TotalItemData.Prop_ChangePos, TotalItemData.Prop_Absorb, TotalItemData.Prop_Grab,
        ])
        {
            // Up to level 20 the props are given but not recorded as unlocked, which leaves their
            // introduction to come.
            if (level > 20) player.RecordSkillUnlock(prop.TotalItemType);
            // The count falls after each use, so the four props get 4, 3, 2 and 1 in the order
            // listed and their numbers can be told apart.
            player.AddItemNum(prop, count--);
        }
        // introductions have pages of their own
        foreach (var hardness in new[] { 1, 2 }) driver.Stage.Settings.SetInt($"IsFirstTryPanelPopup_{hardness}", 1);
        foreach (var element in new[] { AttachIds.Ice, AttachIds.Glue }) driver.Stage.Settings.SetInt($"IsElementPanelPopup_{element}", 1);
        prepare?.Invoke();
        ProcedureUtil.ProcedureMapToGame();
        // Entering a level takes time, so this runs until the panel is active, with 30 as the
        // limit and the text to name what was awaited.
        driver.AdvanceUntil(() => GameManager.UI.GetUIForm(nameof(DavoZuzadPanel)) is { Active: true }, 30, "the level");
        driver.Advance(seconds);
        return GameManager.UI.GetUIForm<DavoZuzadPanel>()!;
    }

    static void LoseLevel(StageDriver driver, bool hasAdverts = false)
    {
        var panel = Open(driver, 12);
        if (hasAdverts) driver.FillAdverts();
        // Leaves one cell free; the forced check then ends the level without the last tile.
        FillBar(driver, panel, panel.Play.TileCellNum - 1);
        panel.CheckLose(isForce: true);
        driver.AdvanceUntil(() => GameManager.UI.HasUIForm(nameof(ShopBuyItemPanel)));
    }

    static void ShowPage(StageDriver driver, string form, object? data)
    {
        Open(driver, 1);
        GameManager.UI.ShowUIForm(form, userData: data);
    }

    static void TapAny(StageDriver driver, DavoZuzadPanel panel, int count)
    {
        // The open tiles are read again for each tap, because taking one can uncover others. First
        // throws if none is left.
        for (; count > 0; count--) Tap(driver, panel, OpenTiles(panel).First());
    }

    /// <summary>Different kinds, so that nothing clears.</summary>
    internal static void FillBar(StageDriver driver, DavoZuzadPanel panel, int count)
    {
        // Picks the open tile whose kind is rarest in the bar: with one each of two kinds there, a
        // third kind counts 0 and is chosen. This holds only while enough kinds lie open, and at
        // least one tile must.
        for (; count > 0; count--) Tap(driver, panel, OpenTiles(panel).MinBy(tile => panel.Play.Bar[tile.TileID].Count)!);
    }

    /// <summary>Tiles of one kind.</summary>
    static void Take(StageDriver driver, DavoZuzadPanel panel, int count)
    {
        // Takes the kind with the most open tiles and fixes the choice before the first tap. If
        // fewer than count are open, only those are tapped.
        foreach (var tile in OpenTiles(panel).GroupBy(tile => tile.TileID).MaxBy(kind => kind.Count())!.Take(count).ToList())
            Tap(driver, panel, tile);
    }

    /// <summary>
    /// Evaluated anew on each use. Tiles with an attachment are left out, so the helpers tap plain
    /// tiles only.
    /// </summary>
    static IEnumerable<TileItemData> OpenTiles(DavoZuzadPanel panel) =>
        panel.Play.Board.Tiles.Where(tile => tile is { IsBeCover: false, AttachLogic: null });

    static void Tap(StageDriver driver, DavoZuzadPanel panel, TileItemData tile)
    {
        driver.Tap(panel.Find<BoardView>()![tile]);
        driver.Advance(0.1f);
    }
}
